import { editBox, erasePreviousBox, readCode } from './codeBoxes';

const boxesOf = (shown: string) => shown.split('').map(character => character.replace('_', ''));

test.each([
  { when: 'a digit is typed', shown: '1___', index: 1, text: '2', after: '12__', focus: 2 },
  { when: 'the last digit is typed', shown: '123_', index: 3, text: '4', after: '1234', focus: 3 },
  { when: 'a dot is typed', shown: '12__', index: 2, text: '.', after: '12__', focus: 2 },
  { when: 'a box is emptied', shown: '12__', index: 1, text: '', after: '1___', focus: 1 },
  {
    when: 'a long code is pasted',
    shown: '____',
    index: 2,
    text: '123456',
    after: '1234',
    focus: 3,
  },
  { when: 'two digits are pasted', shown: '1234', index: 2, text: '56', after: '56__', focus: 3 },
  {
    when: 'a digit is typed after one',
    shown: '1234',
    index: 3,
    text: '49',
    after: '1239',
    focus: 3,
  },
  {
    when: 'a digit is typed before one',
    shown: '1234',
    index: 0,
    text: '91',
    after: '9234',
    focus: 1,
  },
  {
    when: 'a code is pasted in Arabic digits',
    shown: '____',
    index: 0,
    text: '٤٢٠٧',
    after: '4207',
    focus: 3,
  },
  {
    when: 'a Devanagari digit is typed after one',
    shown: '4___',
    index: 0,
    text: '4२',
    after: '2___',
    focus: 1,
  },
])('when $when, $shown becomes $after', ({ shown, index, text, after, focus }) => {
  expect(editBox(boxesOf(shown), index, text)).toEqual({ boxes: boxesOf(after), focus });
});

test('backspace goes on in the box before an empty one', () => {
  expect(erasePreviousBox(boxesOf('12__'), 2)).toEqual({ boxes: boxesOf('1___'), focus: 1 });
  expect(erasePreviousBox(boxesOf('12__'), 1)).toBeUndefined();
  expect(erasePreviousBox(boxesOf('____'), 0)).toBeUndefined();
});

test('there is a code once all boxes are full', () => {
  expect(readCode(boxesOf('12_4'))).toBeUndefined();
  expect(readCode(boxesOf('1234'))).toBe('1234');
});
