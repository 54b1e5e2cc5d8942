import { File } from 'expo-file-system';

/**
 * Not with `fetch`: on Android, that of expo 57 finds no file with "%20" in its URI. A picked document named
 * "Scan 03.05 Passport" is such a file, because its copy ends in what follows the last dot.
 */
export const readFile = (uri: string) => new File(uri).arrayBuffer();
