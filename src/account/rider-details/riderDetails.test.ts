import { getDetailError } from './riderDetails';

test.each([
  { email: 'nora@riders.example ', error: undefined },
  { email: 'nora quill@riders.example', error: 'pleaseenteravalidemail' },
])('the error of the e-mail address "$email" is $error', ({ email, error }) => {
  expect(getDetailError('email', email)).toBe(error);
});
