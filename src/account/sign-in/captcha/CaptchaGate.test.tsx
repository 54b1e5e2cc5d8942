import { act, render } from '@testing-library/react-native';
import { createRef, type RefObject } from 'react';
import Recaptcha, {
  type RecaptchaProps,
  type RecaptchaRef,
} from 'react-native-recaptcha-that-works';

import { Analytics } from '@/services/analytics';
import { settings } from '@/services/settings';
import { showErrorToast } from '@/shell/toast';

import { CaptchaGate, type CaptchaGateHandle } from './CaptchaGate';

jest.mock('@/shell/toast', () => ({ showErrorToast: jest.fn() }));
jest.mock('react-native-recaptcha-that-works', () => ({
  __esModule: true,
  default: jest.fn(() => null),
}));

type Captcha = RecaptchaProps & { ref: RefObject<RecaptchaRef> };

const drawn = Recaptcha as unknown as jest.Mock<null, [Captcha]>;
const track = jest.spyOn(Analytics, 'track').mockResolvedValue();

// The real captcha calls `onClose` also before `onVerify` and `onError`.
test.each([
  {
    captcha: 'passes the rider',
    happens(captcha: Captcha) {
      captcha.onClose?.();
      captcha.onVerify('token');
    },
    token: 'token',
    event: ['Captcha Verified', { tokenLength: 5 }],
  },
  {
    captcha: 'is closed by the rider',
    happens: (captcha: Captcha) => captcha.onClose?.(),
    token: undefined,
  },
  {
    captcha: 'fails',
    happens(captcha: Captcha) {
      captcha.onClose?.();
      captcha.onError?.({ code: 7 });
    },
    token: undefined,
    event: ['Captcha Error', { error_details: { type: 'object', keys: ['code'], code: 7 } }],
    toast: 'Is this your number?',
  },
  {
    captcha: 'does not load',
    happens: () => jest.advanceTimersByTime(30_000),
    token: undefined,
    event: ['Captcha Error', {}],
    toast: { message: expect.stringContaining('connected to the internet') },
  },
])('a captcha that $captcha gives the token $token', async row => {
  jest.useFakeTimers();
  jest.replaceProperty(settings, 'IS_SANDBOX_CAPTCHA', false);
  track.mockClear();
  jest.mocked(showErrorToast).mockClear();
  const gate = createRef<CaptchaGateHandle>();
  render(<CaptchaGate ref={gate} screen="signin" errorMessage="Is this your number?" />);

  const [captcha] = drawn.mock.lastCall as [Captcha];
  const open = jest.fn();
  captcha.ref.current = { open, close: () => captcha.onClose?.() };

  const token = gate.current?.requestToken();
  expect(open).toHaveBeenCalled();
  act(() => row.happens(captcha));
  jest.runAllTimers();

  expect(await token).toBe(row.token);
  expect(track.mock.calls.slice(1)).toMatchObject(row.event ? [row.event] : []);
  expect(jest.mocked(showErrorToast).mock.calls).toMatchObject(row.toast ? [[row.toast]] : []);
});

test("with the sandbox's captcha, a phone gets the sandbox's own token", async () => {
  jest.useRealTimers();
  jest.replaceProperty(settings, 'IS_SANDBOX_CAPTCHA', true);
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ token: 'captcha-1' }));
  const gate = createRef<CaptchaGateHandle>();
  render(<CaptchaGate ref={gate} screen="signin" />);
  expect(await gate.current?.requestToken()).toBe('captcha-1');
});
