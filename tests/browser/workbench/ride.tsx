import { useState } from 'react';
import { Button, Text, View } from 'react-native';

import { useLiveActivities } from '@/services/ongoing-rental';
import { ensureRentalPermissions } from '@/services/permissions';
import type { Rental } from '@/services/records';

const rental: Rental = {
  id: 'R1',
  start: { time: '2025-03-03T10:00:00' },
  end_by: '2025-03-03T15:00:00',
  hardware: { hardware_product_name: 'kayak', number: 12 },
};

export default function Ride() {
  const [access, setAccess] = useState('unknown');
  const [rentals, setRentals] = useState([rental]);
  useLiveActivities(rentals);

  async function askForLocation() {
    const { success, result } = await ensureRentalPermissions();
    setAccess(`${result.status}, ${success ? 'enough to ride' : 'not enough'}`);
  }

  return (
    <View>
      <Text>Location: {access}</Text>
      <Button title="Ask for location" onPress={askForLocation} />
      <Button title="End" onPress={() => setRentals([])} />
    </View>
  );
}
