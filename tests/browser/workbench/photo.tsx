import { useMutation } from '@tanstack/react-query';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { Button, Text, View } from 'react-native';

import { i18n } from '@/localisation';
import { useAuth } from '@/services/auth';
import { compressImage, uploadReportPhoto } from '@/services/photos';
import { useProcedures } from '@/services/procedures';

const category = 'early_end_photo';

export default function Photo() {
  const { rentalId } = useLocalSearchParams<{ rentalId: string }>();
  const procedures = useProcedures();
  const { user } = useAuth();
  const [outcome, setOutcome] = useState('nothing');
  const askForAddress = useMutation(procedures.getEndRentalImageUploadUrlV2.mutationOptions());
  const confirmUploadMutation = useMutation(
    procedures.confirmDataImage.mutationOptions({ onSuccess: () => setOutcome('stored') }),
  );

  async function upload() {
    const { data } = await askForAddress.mutateAsync({
      rental_id: rentalId,
      language: i18n.language,
      url: '/image/data/upload-url',
      category,
    });
    await uploadReportPhoto({
      compressedPhotoURL: await compressImage(drawPhoto(), rentalId),
      uploadURL: data?.upload_url ?? '',
      imageId: data?.image_id ?? '',
      rentalId,
      category,
      user,
      language: i18n.language,
      confirmUploadMutation,
      onError: () => setOutcome('failed'),
    });
  }

  return (
    <View>
      <Text>The photo: {outcome}</Text>
      <Button title="Upload" onPress={upload} />
    </View>
  );
}

function drawPhoto() {
  const canvas = document.createElement('canvas');
  canvas.width = 4000;
  canvas.height = 3000;
  canvas.getContext('2d')?.fillRect(0, 0, 2000, 3000);
  return canvas.toDataURL('image/jpeg');
}
