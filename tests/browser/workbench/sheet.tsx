import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { Button, View } from 'react-native';

import { StationHardwareSheet } from '@/maps/station-sheet';
import { StableBottomSheet } from '@/shell/components/StableBottomSheet';

export default function Sheet() {
  const { stations } = useLocalSearchParams<{ stations: string }>();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  return (
    <View style={{ flex: 1 }}>
      <Button title="Open" onPress={() => setOpen(true)} />
      <StableBottomSheet isOpen={isOpen} onClose={close} sheetHeight={460}>
        {isOpen && (
          <StationHardwareSheet
            stationIds={stations.split(',')}
            locationName="Union Depot"
            operatingHours="Daily 12 AM - 12 AM"
            onClose={close}
          />
        )}
      </StableBottomSheet>
    </View>
  );
}
