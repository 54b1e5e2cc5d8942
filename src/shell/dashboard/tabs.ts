import { usePathname } from 'expo-router';
import type { ComponentType } from 'react';

import { BrandMarkIcon, LocationPinIcon, PersonIcon, ScanFrameIcon } from '../components/tabIcons';
import { goHome, type TabPath } from '../goHome';

type Tab = { path: TabPath; Icon: ComponentType<{ color: string; size: number }> };

export const tabs = {
  scan: { path: '/scan', Icon: ScanFrameIcon },
  home: { path: '/', Icon: BrandMarkIcon },
  map: { path: '/map', Icon: LocationPinIcon },
  account: { path: '/profile', Icon: PersonIcon },
} satisfies Record<string, Tab>;

export type TabName = keyof typeof tabs;
export const tabNames = Object.keys(tabs) as TabName[];

export function useOpenTab() {
  const currentPath = usePathname();

  return (name: TabName) => {
    const { path } = tabs[name];
    // A press on the open scan tab opens it anew, without the code that it was opened with.
    if (path !== currentPath || name === 'scan') goHome(path);
  };
}
