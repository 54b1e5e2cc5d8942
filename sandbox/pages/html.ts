/** Text that is markup already. */
export class Html {
  constructor(readonly text: string) {}
}

type Part = string | number | undefined | Html | Html[];

/** Markup with everything put into it escaped, except what is markup itself. */
export function html(texts: TemplateStringsArray, ...parts: Part[]) {
  return new Html(texts.reduce((all, text, index) => all + markup(parts[index - 1]) + text));
}

function markup(part: Part): string {
  if (part instanceof Html) return part.text;
  if (Array.isArray(part)) return part.map(({ text }) => text).join('');
  return String(part ?? '').replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);
}
