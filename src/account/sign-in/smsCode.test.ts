import { editCode } from './smsCode';

test.each([
  { edits: ['1', '12', '123'], shows: '123', completed: [] },
  { edits: ['123', '1234', '12345'], shows: '1234', completed: ['1234'] },
  { edits: ['12 34 56'], shows: '1234', completed: ['1234'] },
  { edits: ['1234', '123', '1234'], shows: '1234', completed: ['1234', '1234'] },
  { edits: ['١', '١٢٣٤'], shows: '1234', completed: ['1234'] },
  // The phone may fill in the code from a second SMS over the first one.
  { edits: ['1234', '5678'], shows: '5678', completed: ['1234', '5678'] },
])('typing $edits shows $shows and completes $completed', ({ edits, shows, completed }) => {
  let code = '';
  const completedCodes: string[] = [];
  for (const typed of edits) {
    const edited = editCode(code, typed, 4);
    code = edited.code;
    if (edited.isJustCompleted) completedCodes.push(code);
  }
  expect({ shows: code, completed: completedCodes }).toEqual({ shows, completed });
});
