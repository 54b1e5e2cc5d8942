import type { ComponentType } from 'react';
import type { RefreshControlProps } from 'react-native';

/** Pull to refresh, for the `refreshControl` of a scroll view or list. */
export type PullToRefresh = ComponentType<RefreshControlProps>;
