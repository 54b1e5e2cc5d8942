import { settings } from '@/services/settings';

export const { baseUserUrl, baseUrlV7 } = settings.REST_B;

export { jsonOptions as fetchOptionsV2 } from './jsonOptions';
