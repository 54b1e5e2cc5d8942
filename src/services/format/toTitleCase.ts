/** "Door (is LOCKED)" becomes "Door (Is Locked)". */
export function toTitleCase(text: string | null | undefined) {
  return text
    ? text.replace(
        /([\p{L}\w])(\S*)/gu,
        (_word, first: string, rest: string) => first.toUpperCase() + rest.toLowerCase(),
      )
    : undefined;
}
