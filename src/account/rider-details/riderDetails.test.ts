import { getDetailError } from './riderDetails';

test.each([
  { email: 'nora@riders.example ', problem: undefined },
  { email: 'nora quill@riders.example', problem: 'pleaseenteravalidemail' },
])('"$email": $problem', ({ email, problem }) => {
  expect(getDetailError('email', email)).toBe(problem);
});
