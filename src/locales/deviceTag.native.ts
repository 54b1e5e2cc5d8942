import { getLocales } from 'expo-localization';

export const readDeviceTag = () => getLocales()[0].languageTag;

/** The language that the phone was set to when the app started, such as "de-AT". */
export const deviceTag = readDeviceTag();
