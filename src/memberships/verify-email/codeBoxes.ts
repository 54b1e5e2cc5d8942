import { plainDigits } from '@/localisation/plainDigits';

/** The four boxes of a code. A box is empty or holds one character. */
export type CodeBoxes = readonly string[];

export const emptyBoxes: CodeBoxes = ['', '', '', ''];
const lastIndex = emptyBoxes.length - 1;

/** Returns the boxes after an edit, and the index of the box to focus next. */
export function editBox(boxes: CodeBoxes, index: number, edited: string) {
  // The number keypads of Android phones also have a blank, a dot, a comma and a hyphen.
  const text = plainDigits(edited).replace(/\W/g, '');
  const character = findTypedCharacter(boxes[index], text);
  if (character === undefined) {
    // A whole code was pasted or autofilled, no matter into which box: start at the first.
    return { boxes: boxes.map((_, position) => text[position] ?? ''), focus: lastIndex };
  }
  return {
    boxes: replaceBox(boxes, index, character),
    focus: character ? Math.min(index + 1, lastIndex) : index,
  };
}

const replaceBox = (boxes: CodeBoxes, index: number, text: string) =>
  boxes.map((old, position) => (position === index ? text : old));

/** What a box holds after one key press. Undefined if the text was pasted or autofilled. */
function findTypedCharacter(before = '', text: string) {
  if (text.length <= 1) return text;
  // In a full box, the new digit comes before or after the old one. Keep only the new one.
  if (before && text.length === 2) {
    if (text[0] === before) return text[1];
    if (text[1] === before) return text[0];
  }
}

/** Backspace in an empty box empties the one before it. */
export function erasePreviousBox(boxes: CodeBoxes, index: number) {
  if (index === 0 || boxes[index]) return undefined;
  return { boxes: replaceBox(boxes, index - 1, ''), focus: index - 1 };
}

export function readCode(boxes: CodeBoxes) {
  return boxes.every(character => character.length === 1) ? boxes.join('') : undefined;
}
