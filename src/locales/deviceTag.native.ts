import { getLocales } from 'expo-localization';

/** The language that the phone is set to, such as "de-AT". */
export const deviceTag = getLocales()[0].languageTag;
