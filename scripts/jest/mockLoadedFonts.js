// Icons render again once their font has loaded, which would be after the end of a test.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
