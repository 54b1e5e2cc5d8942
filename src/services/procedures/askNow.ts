import { wasSilence } from '@/services/inTime';

/** For an answer that somebody waits for: without a network they are told within moments. */
export const askNow = {
  staleTime: 0,
  networkMode: 'always',
  retry: (failures: number, error: unknown) => failures < 2 && !wasSilence(error),
  retryDelay: 500,
} as const;
