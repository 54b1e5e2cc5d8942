import { plainDigits } from '@/localisation/plainDigits';

/** The four boxes of a code. A box is empty or holds one character. */
export type CodeBoxes = readonly string[];

export const emptyBoxes: CodeBoxes = ['', '', '', ''];
const last = emptyBoxes.length - 1;

/** The boxes after the text of one of them has changed, and which one the rider goes on in. */
export function editBox(boxes: CodeBoxes, index: number, written: string) {
  const text = plainDigits(written);
  const typed = typedOver(boxes[index], text);
  if (typed === undefined) {
    // Pasted, or filled in by the phone: a whole code, whichever box received it.
    return { boxes: boxes.map((_, position) => text[position] ?? ''), focus: last };
  }
  return {
    boxes: put(boxes, index, typed),
    focus: typed ? Math.min(index + 1, last) : index,
  };
}

const put = (boxes: CodeBoxes, index: number, text: string) =>
  boxes.map((old, position) => (position === index ? text : old));

/** What one key leaves in a box; nothing when more than that has arrived. */
function typedOver(before = '', text: string) {
  if (text.length <= 1) return text;
  // A digit that is typed into a full box replaces the old one, on either side of it.
  if (before && text.length === 2) {
    if (text[0] === before) return text[1];
    if (text[1] === before) return text[0];
  }
}

/** Backspace in an empty box empties the one before it. */
export function eraseBefore(boxes: CodeBoxes, index: number) {
  if (index === 0 || boxes[index]) return undefined;
  return { boxes: put(boxes, index - 1, ''), focus: index - 1 };
}

/** The code, once every box holds its character. */
export function readCode(boxes: CodeBoxes) {
  return boxes.every(character => character.length === 1) ? boxes.join('') : undefined;
}
