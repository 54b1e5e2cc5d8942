import { type ConfigPlugin, withAndroidManifest, withInfoPlist } from 'expo/config-plugins';

type EnvironmentVariables = Record<string, string | undefined>;
type Options = {
  isForOperator: boolean;
  android: EnvironmentVariables;
  ios: EnvironmentVariables;
};

/**
 * Stops an operator's build for phones if one of these variables is missing. Checked only when a
 * native project is generated, because web builds and over-the-air updates do not need them.
 */
const withRequiredSettings: ConfigPlugin<Options> = (config, { isForOperator, android, ios }) => {
  if (!isForOperator) return config;
  config = withAndroidManifest(config, project => requireAll(android, project));
  return withInfoPlist(config, project => requireAll(ios, project));
};

function requireAll<Project>(variables: EnvironmentVariables, project: Project) {
  const missing = Object.keys(variables).filter(name => !variables[name]);
  if (!missing.length) return project;
  // "--clean", because this error leaves a half-generated project behind.
  throw new Error(`Set ${missing.join(' and ')}, then run "npx expo prebuild --clean".`);
}

export default withRequiredSettings;
