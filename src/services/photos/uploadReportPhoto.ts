import { Analytics } from '@/services/analytics';
import type { SessionUser } from '@/services/auth/SessionUser';
import type { Mutations } from '@/services/procedures/contract';
import { uploadPhoto } from '@/services/rest/uploadPhoto';

type ReportPhoto = {
  compressedPhotoURL: string;
  /** Signed: whoever has it may store one photo there. */
  uploadURL: string;
  rentalId: string;
  imageId: string;
  category: string;
  note?: string;
  user: Pick<SessionUser, 'phone' | 'userToken'>;
  language: string;
  /** The caller's own `confirmDataImage` mutation, so that its reactions run too. */
  confirmUploadMutation: {
    mutateAsync: (input: Mutations['confirmDataImage']['input']) => Promise<unknown>;
  };
  onError?: (error: unknown) => void;
};

/** Stores a photo and then confirms it. It never fails: the rider goes on without the photo. */
export async function uploadReportPhoto({
  compressedPhotoURL,
  uploadURL,
  rentalId,
  imageId,
  category,
  note = '',
  user,
  language,
  confirmUploadMutation,
  onError,
}: ReportPhoto) {
  try {
    await uploadPhoto(uploadURL, compressedPhotoURL);
    await confirmUploadMutation.mutateAsync({
      body: { rental_id: rentalId, category, image_id: imageId, note },
      language,
    });
  } catch (error) {
    void Analytics.track('Report Photo Upload Error', {
      phone: user.phone,
      rentalId,
      error: (error instanceof Error && error.message) || 'Unknown error',
    });
    onError?.(error);
  }
}
