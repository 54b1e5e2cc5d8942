import { editCode } from './smsCode';

test.each([
  { edits: ['1', '12', '123'], shows: '123', checked: [] },
  { edits: ['123', '1234', '12345'], shows: '1234', checked: ['1234'] },
  { edits: ['12 34 56'], shows: '1234', checked: ['1234'] },
  { edits: ['1234', '123', '1234'], shows: '1234', checked: ['1234', '1234'] },
  { edits: ['١', '١٢٣٤'], shows: '1234', checked: ['1234'] },
  // The phone fills in the code of a second message over the first.
  { edits: ['1234', '5678'], shows: '5678', checked: ['1234', '5678'] },
])('$edits shows $shows and checks $checked', ({ edits, shows, checked }) => {
  let code = '';
  const reported: string[] = [];
  for (const typed of edits) {
    const edited = editCode(code, typed, 4);
    code = edited.code;
    if (edited.isReady) reported.push(code);
  }
  expect({ shows: code, checked: reported }).toEqual({ shows, checked });
});
