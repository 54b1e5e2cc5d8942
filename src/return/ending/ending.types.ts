import type { EndRentalParams } from '@/rental/routes';
import type { PhotoUploader, RentalPhoto } from '@/services/photos';
import type { Mutations } from '@/services/procedures';
import type { Rental } from '@/services/records';
import type { StoredReport } from '@/services/rental-reports';

/** Everything that `endRental` needs. */
export type EndingContext = {
  rental: Rental;
  /** The parameters of the return screen, and everything that the rider has reported for this rental. */
  params: EndRentalParams & StoredReport;
  /** Shows the returned unit. Missing if no photo is wanted or the camera does not work. */
  returnPhoto?: Pick<RentalPhoto, 'uri' | 'condition'>;
  uploader: PhotoUploader;
  /** From `useUnitNamePrefix`: adds the unit's name to a toast's title if another screen is open. */
  withUnitName: (title: string) => string;
  findEndCoordinates: () => Promise<{ lat: number; lng: number } | null | undefined>;
  sendEndRequest: (input: Mutations['endRental']['input']) => Promise<unknown>;
  /** Drops the hull check that a kayak's rider may still owe for this rental. */
  dropHullCheck: (rentalGid: string) => Promise<void>;
};
