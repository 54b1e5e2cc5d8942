import { problemIn } from './riderDetails';

test.each([
  { email: 'nora@riders.example ', problem: undefined },
  { email: 'nora quill@riders.example', problem: 'pleaseenteravalidemail' },
])('"$email": $problem', ({ email, problem }) => {
  expect(problemIn('email', email)).toBe(problem);
});
