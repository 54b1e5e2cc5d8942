// The Bluetooth state comes from these on Android only. Built by Xcode 27, the second would end the
// app at its start on iPhones older than iOS 18.
module.exports = {
  dependencies: {
    'react-native-bluetooth-state-manager': { platforms: { ios: null } },
    'react-native-nitro-modules': { platforms: { ios: null } },
  },
};
