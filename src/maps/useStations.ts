import { useQuery } from '@tanstack/react-query';

import { getStations } from '@/services/rest';

/** The stations that the rider may see, in the answer's `message`. */
export function useStations(phone: string, token: string) {
  return useQuery({ queryKey: ['stations', phone], queryFn: () => getStations(phone, token) });
}
