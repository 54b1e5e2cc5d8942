// Icons wait for their font, and would be drawn once more when a test is no longer looking.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
