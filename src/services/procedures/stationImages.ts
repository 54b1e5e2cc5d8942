import { useQuery } from '@tanstack/react-query';

import type { StationImage } from '@/services/records';

import { useProcedures } from './ProceduresProvider';

type Text = string | null | undefined;
type Arguments = [phone: Text, token: Text, stationId: Text, options?: { enabled?: boolean }];

const STALE_TIME_MS = 300_000;

function stationQuery(...[phone, token, stationId, { enabled = true } = {}]: Arguments) {
  return [
    { stationId: stationId ?? '' },
    { enabled: Boolean(enabled && phone && token && stationId), staleTime: STALE_TIME_MS },
  ] as const;
}

export function useStationIcon(...station: Arguments) {
  return useQuery(useProcedures().stationIcon.queryOptions(...stationQuery(...station)));
}

export function useStationGallery(...station: Arguments) {
  return useQuery(useProcedures().stationGallery.queryOptions(...stationQuery(...station)));
}

export function useStationBanner(...station: Arguments) {
  return useQuery(useProcedures().stationBanner.queryOptions(...stationQuery(...station)));
}

export function useStationImages(...station: Arguments) {
  return useQuery(useProcedures().stationImages.queryOptions(...stationQuery(...station)));
}

export const getGalleryUrls = (images: readonly StationImage[] | null | undefined) =>
  (images ?? []).flatMap(({ url }) => url || []);

export const getStationIconUrl = (icon: StationImage | null | undefined, fallback: string) =>
  icon?.url || fallback;
