import { useQuery } from '@tanstack/react-query';

import type { StationImage } from '@/services/records';

import { useProcedures } from './ProceduresProvider';

type OptionalText = string | null | undefined;

/** Without a phone number or a token nobody is signed in, and the query stays disabled. */
type StationArguments = [
  phone: OptionalText,
  token: OptionalText,
  stationId: OptionalText,
  options?: { enabled?: boolean },
];

const STALE_TIME_MS = 300_000;

function stationQuery(...[phone, token, stationId, { enabled = true } = {}]: StationArguments) {
  return [
    { stationId: stationId ?? '' },
    { enabled: Boolean(enabled && phone && token && stationId), staleTime: STALE_TIME_MS },
  ] as const;
}

export function useStationIcon(...station: StationArguments) {
  return useQuery(useProcedures().stationIcon.queryOptions(...stationQuery(...station)));
}

export function useStationGallery(...station: StationArguments) {
  return useQuery(useProcedures().stationGallery.queryOptions(...stationQuery(...station)));
}

export function useStationBanner(...station: StationArguments) {
  return useQuery(useProcedures().stationBanner.queryOptions(...stationQuery(...station)));
}

export function useStationImages(...station: StationArguments) {
  return useQuery(useProcedures().stationImages.queryOptions(...stationQuery(...station)));
}

export const getGalleryUrls = (images: readonly StationImage[] | null | undefined) =>
  (images ?? []).flatMap(({ url }) => url || []);

export const getStationIconUrl = (icon: StationImage | null | undefined, fallback: string) =>
  icon?.url || fallback;
