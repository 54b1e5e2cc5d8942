/**
 * Adds code behind a known line of the native project. Stops the build if that line is missing, as
 * after a change of Expo's template.
 */
export function insertAfter(source: string, line: string | RegExp, addition: string) {
  if (source.includes(addition)) return source;
  const changed = source.replace(line, found => found + addition);
  if (changed === source) throw new Error(`No ${line} in the native project, to add:${addition}`);
  return changed;
}
