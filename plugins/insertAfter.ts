/** Fails when Expo's template has changed, so that no build goes out without what a plugin adds. */
export function insertAfter(text: string, place: string | RegExp, addition: string) {
  if (text.includes(addition)) return text;
  const changed = text.replace(place, found => found + addition);
  if (changed === text) throw new Error(`No ${place} in the native project, to add:${addition}`);
  return changed;
}
