module.exports = api => {
  api.cache(true);
  // A browser would otherwise start by running every component that `react-native` has.
  const web = { disableImportExportTransform: false, lazyImports: () => true };
  return { presets: [['babel-preset-expo', { web }]] };
};
