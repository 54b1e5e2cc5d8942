import { router } from 'expo-router';

/** The rider goes on with the rental. */
export function openRide(id: string) {
  router.replace({ pathname: '/rentalDetails/active/[id]', params: { id } });
}
