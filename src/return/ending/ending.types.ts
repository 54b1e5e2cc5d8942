import type { EndRentalParams } from '@/rental/routes';
import type { PhotoStore, RentalPhoto } from '@/services/photos';
import type { Mutations } from '@/services/procedures';
import type { Rental } from '@/services/records';

/** Everything that one ending needs, as the screen hands it in. */
export type Ending = {
  rental: Rental;
  /** What the screen was opened with. */
  params: EndRentalParams;
  /** The returned unit; missing where no photo is wanted. */
  photo?: Pick<RentalPhoto, 'uri' | 'condition'>;
  photos: PhotoStore;
  /** Where the photo of an early end is kept, once an earlier try has stored it. */
  earlyEndPhotoUrl: { current?: string };
  findPlace: () => Promise<{ lat: number; lng: number } | null | undefined>;
  request: (input: Mutations['endRental']['input']) => Promise<unknown>;
  /** A kayak's rider may still owe the check of its start. */
  setRentalEnded: (rentalGid: string) => Promise<void>;
};
