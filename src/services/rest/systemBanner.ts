import { baseUserUrl } from './setA';

/** The picture of a system, for image views: it needs no authorization. */
export function systemBannerAddress(systemGid: string) {
  return `${baseUserUrl}/system/banner/${encodeURIComponent(systemGid)}/banner.png`;
}
