import { useQueries } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useProcedures } from '@/services/procedures';
import type { HardwareUnit } from '@/services/records';
import { ClearableInput } from '@/shell/components/ClearableInput';
import { SHEET_PADDING } from '@/shell/components/StableBottomSheet';
import { Button, Column, Icon, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { findUnits, toSearchText } from './findUnits';
import { HardwareRow, SkeletonRow } from './HardwareRow';
import { StationHeader } from './StationHeader';

type StationHardwareSheetProps = {
  /** The stations' gids. The picture is the first station's. */
  stationIds: readonly string[];
  locationName?: string | null;
  systemName?: string | null;
  operatingHours: string;
  onClose: () => void;
};

/** Lists the units that can be rented at a station, or at several stations of the same place. */
export function StationHardwareSheet({
  stationIds,
  onClose,
  ...station
}: StationHardwareSheetProps) {
  const { units, isLoading } = useAvailableUnits(stationIds);
  const [searchText, setSearchText] = useState('');

  function handleRent({ id }: HardwareUnit) {
    if (!id) return;
    onClose();
    router.push({ pathname: '/hardware/[id]', params: { id } });
  }

  function handleScan() {
    onClose();
    router.push('/scan');
  }

  return (
    <>
      <StationHeader {...station} stationId={stationIds[0]} />
      <UnitCountDivider count={isLoading ? undefined : units.length} />
      {!isLoading && units.length > 0 && (
        <ClearableInput
          accessibilityLabel="Unit number"
          placeholder="#"
          keyboardType="number-pad"
          returnKeyType="search"
          value={searchText}
          onChangeText={typed => setSearchText(toSearchText(typed))}
          backgroundColor={brand.paleGray}
        />
      )}
      {isLoading ? (
        [0, 1, 2].map(row => <SkeletonRow key={row} />)
      ) : (
        <FlatList
          data={findUnits(units, searchText)}
          keyExtractor={({ id }, index) => id || String(index)}
          renderItem={({ item }) => <HardwareRow hardware={item} onRent={handleRent} />}
          ListEmptyComponent={<NoUnits onScan={handleScan} />}
          keyboardShouldPersistTaps="handled"
          style={styles.list}
          contentContainerStyle={styles.rows}
        />
      )}
    </>
  );
}

function UnitCountDivider({ count }: { count: number | undefined }) {
  return (
    <Row alignItems="center" minHeight={40}>
      <View style={styles.line} />
      {count !== undefined && (
        <Text
          fontSize={12}
          fontWeight={600}
          color="#64748B"
          textTransform="uppercase"
          paddingHorizontal={12}
        >
          Available Units ({count})
        </Text>
      )}
      <View style={styles.line} />
    </Row>
  );
}

function NoUnits({ onScan }: { onScan: () => void }) {
  return (
    <Column alignItems="center" gap={12} paddingVertical={16}>
      <Icon name="alert-circle-outline" size={40} color="#94A3B8" />
      <Text color={brand.secondaryText}>No units available right now</Text>
      <Button onPress={onScan}>
        <Row alignItems="center" gap={8}>
          <Icon name="qr-code-outline" size={20} color="white" />
          <Text color="white" fontWeight={600}>
            Try scanning QR instead
          </Text>
        </Row>
      </Button>
    </Column>
  );
}

/** The units of all stations, in the order of the stations. */
function useAvailableUnits(stationIds: readonly string[]) {
  const procedures = useProcedures();
  return useQueries({
    queries: stationIds.map(stationId =>
      procedures.allHardware.queryOptions(
        {
          params: {
            state: 'active',
            location_id: stationId,
            availability: true,
            order_by: 'number',
            order: 'asc',
          },
        },
        { enabled: Boolean(stationId) },
      ),
    ),
    combine: answers => ({
      units: answers
        .flatMap(({ data }) => data?.data ?? [])
        .filter(({ availability }) => availability === true),
      isLoading: answers.some(({ isLoading }) => isLoading),
    }),
  });
}

const styles = StyleSheet.create({
  line: { flex: 1, height: 1, backgroundColor: '#E2E8F0' },
  // Extends the list over the sheet's padding, to the edge of the screen.
  list: { marginBottom: -SHEET_PADDING },
  rows: { paddingTop: 8, paddingBottom: SHEET_PADDING },
});
