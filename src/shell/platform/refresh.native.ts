import { RefreshControl as NativeRefreshControl } from 'react-native';

import type { PullToRefresh } from './refresh.types';

export const RefreshControl: PullToRefresh = NativeRefreshControl;
