import { AndroidConfig } from 'expo/config-plugins';

/** A release build looks through all libraries at once, for which the template's limits are too low. */
export default AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin([
  {
    propName: 'org.gradle.jvmargs',
    propValueGetter: () => '-Xmx4g -XX:MaxMetaspaceSize=1536m',
  },
]);
