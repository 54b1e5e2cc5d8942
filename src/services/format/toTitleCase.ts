/** "Door is Locked" becomes "Door Is Locked". A word begins with its first letter or digit. */
export function toTitleCase(text: string | null | undefined) {
  return text
    ? text.replace(
        /([\p{L}\w])(\S*)/gu,
        (_word, first: string, rest: string) => first.toUpperCase() + rest.toLowerCase(),
      )
    : undefined;
}
