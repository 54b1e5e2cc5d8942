import { router, usePathname, useSegments, type Href } from 'expo-router';
import type { ComponentType } from 'react';

import { BrandMarkIcon, LocationPinIcon, PersonIcon, ScanFrameIcon } from '../components/tabIcons';

type Tab = {
  path: string;
  /** The address "/" alone would be the app's start. */
  href: Href;
  Icon: ComponentType<{ color: string; size: number }>;
};

export const tabs = {
  scan: { path: '/scan', href: '/(dashboard)/scan', Icon: ScanFrameIcon },
  home: { path: '/', href: '/(dashboard)', Icon: BrandMarkIcon },
  map: { path: '/map', href: '/(dashboard)/map', Icon: LocationPinIcon },
  account: { path: '/profile', href: '/(dashboard)/profile', Icon: PersonIcon },
} satisfies Record<string, Tab>;

export type TabName = keyof typeof tabs;
export const tabNames = Object.keys(tabs) as TabName[];

export function useOpenTab() {
  const currentPath = usePathname();
  const [group] = useSegments();

  return (name: TabName) => {
    const { path, href } = tabs[name];
    // Scanning again drops the code that the scan tab was opened with.
    if (path === currentPath && name !== 'scan') return;

    // The memberships have the same tabs, and lie over the dashboard.
    if (group !== '(dashboard)') router.dismissTo(href);
    // Home stays below the one other tab: a back press leads there, and no map or camera is left
    // running underneath.
    if (path !== currentPath) router.dismissTo(tabs.home.href);
    router.navigate(href);
  };
}
