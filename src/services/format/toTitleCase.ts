/** "Door is Locked" becomes "Door Is Locked". */
export function toTitleCase(text: string | null | undefined) {
  return text
    ? text.replace(/\w\S*/g, word => word[0]?.toUpperCase() + word.slice(1).toLowerCase())
    : undefined;
}
