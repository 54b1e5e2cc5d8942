// Only Android needs these two, to read the state of Bluetooth. On iPhones older than iOS 18,
// react-native-nitro-modules 0.34 crashes the app at its start if it was built with Xcode 27:
// https://github.com/margelo/nitro/issues/1652
module.exports = {
  dependencies: {
    'react-native-bluetooth-state-manager': { platforms: { ios: null } },
    'react-native-nitro-modules': { platforms: { ios: null } },
  },
};
