module.exports = api => {
  // Each module runs when it is first used. Otherwise the app would start by running every
  // component that `react-native` has. Tests need theirs in the order in which they are written.
  const lazily = { disableImportExportTransform: false, lazyImports: () => true };
  return { presets: [['babel-preset-expo', api.env('test') ? {} : lazily]] };
};
