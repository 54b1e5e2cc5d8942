import { openOverHome } from '@/shell/goHome';

/** The rider goes on with the rental. The ride that the return was opened from does not stay below. */
export const openRide = (id: string) => openOverHome('rentalDetails/active', '[id]', { id });
