import { onReturnToApp } from '@/services/app-state';

// React Native 0.86 does not tell Hermes of a new time zone: after a flight, Hermes keeps the old one for the
// 32 periods in its cache (https://github.com/facebook/hermes/issues/1751). 100 random moments replace them all.
onReturnToApp(() => {
  for (let read = 0; read < 100; read++) new Date(Math.random() * Date.now()).getTimezoneOffset();
});
