import { AndroidConfig } from 'expo/config-plugins';

/** A release build for Android needs more memory than Expo's template allows. */
export default AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin([
  {
    propName: 'org.gradle.jvmargs',
    propValueGetter: () => '-Xmx4g -XX:MaxMetaspaceSize=1536m',
  },
]);
