import { AndroidConfig, withAndroidStyles, type ConfigPlugin } from 'expo/config-plugins';

/**
 * Phones of Xiaomi and others that are set to dark recolour apps without a dark look. White areas may then keep
 * their white while the texts on them become white, too.
 */
const withoutForcedDarkMode: ConfigPlugin = config =>
  withAndroidStyles(config, styles => {
    styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:forceDarkAllowed',
      value: 'false',
      targetApi: '29',
    });
    return styles;
  });

export default withoutForcedDarkMode;
