import type { EndRentalParams } from '@/rental/routes';
import type { PhotoUploader, RentalPhoto } from '@/services/photos';
import type { Mutations } from '@/services/procedures';
import type { Rental } from '@/services/records';
import type { StoredReport } from '@/services/rental-reports';

/** Everything that one ending needs, as the screen hands it in. */
export type Ending = {
  rental: Rental;
  /** What is known of this return, with all that was reported and still counts. */
  params: EndRentalParams & StoredReport;
  /** The returned unit; missing where no photo is wanted. */
  photo?: Pick<RentalPhoto, 'uri' | 'condition'>;
  photos: PhotoUploader;
  /** Names the unit in what is told under another screen. */
  titled: (title: string) => string;
  findPlace: () => Promise<{ lat: number; lng: number } | null | undefined>;
  request: (input: Mutations['endRental']['input']) => Promise<unknown>;
  /** A kayak's rider may still owe the check of its start. */
  setRentalEnded: (rentalGid: string) => Promise<void>;
};
