/** A text that contains HTML and must not be escaped. */
export class Html {
  constructor(readonly text: string) {}
}

type Value = string | number | undefined | Html | Html[];

/** Creates HTML from a template string. Inserted values are escaped, unless they are `Html`. */
export function html(texts: TemplateStringsArray, ...values: Value[]) {
  return new Html(texts.reduce((all, text, index) => all + toMarkup(values[index - 1]) + text));
}

function toMarkup(value: Value): string {
  if (value instanceof Html) return value.text;
  if (Array.isArray(value)) return value.map(({ text }) => text).join('');
  return String(value ?? '').replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);
}
