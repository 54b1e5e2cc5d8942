import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';

import { LocationCheckMap, ServiceArea } from '@/maps/service-area';
import { useAuth } from '@/services/auth';
import { useShownBackButton } from '@/shell/back-button';

/** The small map of a return, which expands into that of the service area. */
export default function Map() {
  const { system } = useLocalSearchParams<{ system: string }>();
  const { loading } = useAuth();
  const [isExpanded, expand] = useState(false);
  useShownBackButton();
  if (loading) return null;

  return isExpanded ? (
    <ServiceArea system_id={system} onClose={() => expand(false)} />
  ) : (
    <View style={{ padding: 16 }}>
      <LocationCheckMap systemId={system} onExpandPress={() => expand(true)} />
    </View>
  );
}
