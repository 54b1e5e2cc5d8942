import { type ConfigPlugin, withAndroidManifest, withInfoPlist } from 'expo/config-plugins';

/** By the names of their variables. */
type Values = Record<string, string | undefined>;
type Options = { isForOperator: boolean; android: Values; ios: Values };

/**
 * An operator's build for phones stops without these. Asked for only as a native project is made:
 * a browser's build and updates over the air need none of them.
 */
const withNothingForgotten: ConfigPlugin<Options> = (config, { isForOperator, android, ios }) => {
  if (!isForOperator) return config;
  config = withAndroidManifest(config, project => requireAll(android, project));
  return withInfoPlist(config, project => requireAll(ios, project));
};

function requireAll<Project>(values: Values, project: Project) {
  const missing = Object.keys(values).filter(name => !values[name]);
  if (!missing.length) return project;
  // What has been made of the project by now would otherwise be taken for a whole one.
  throw new Error(`Set ${missing.join(' and ')}, then run "npx expo prebuild --clean".`);
}

export default withNothingForgotten;
