import { baseUserUrl } from './restA';

/** The address of a system's picture, which image components can load without authorization. */
export function systemBannerAddress(systemGid: string) {
  return `${baseUserUrl}/system/banner/${encodeURIComponent(systemGid)}/banner.png`;
}
