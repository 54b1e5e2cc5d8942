import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { Button, Text, View } from 'react-native';

import { usePhotoUploader } from '@/services/photos';

export default function Photo() {
  const { rentalId } = useLocalSearchParams<{ rentalId: string }>();
  const photos = usePhotoUploader();
  const [outcome, setOutcome] = useState('nothing');

  async function upload() {
    const photo = { rentalId, uri: drawPhoto(), category: 'early_end_photo' };
    const { arrived } = await photos.upload(photo);
    setOutcome(arrived ? 'stored' : 'failed');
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
