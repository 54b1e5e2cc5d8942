import { useQuery } from '@tanstack/react-query';
import { Button, Text, View } from 'react-native';

import { i18n } from '@/localisation';
import { useAuth } from '@/services/auth';
import {
  activeRentalsInput,
  completedRentalsInput,
  rentalStatsInput,
  useEndRentalMutation,
  useProcedures,
  useRentalPages,
} from '@/services/procedures';

export default function Rentals() {
  const { user, loading } = useAuth();
  return loading ? null : <RentalsOf key={user.phone} />;
}

function RentalsOf() {
  const procedures = useProcedures();
  const active = useQuery(procedures.rental.queryOptions(activeRentalsInput()));
  const stats = useQuery(procedures.getRentalStats.queryOptions(rentalStatsInput(i18n.language)));
  const history = useRentalPages(completedRentalsInput());
  const rental = active.data?.data?.[0];
  const end = useEndRentalMutation(rental);
  const pages = history.data?.pages.map(({ data }) => data?.length ?? 0) ?? [];

  return (
    <View>
      <Text>Active: {active.data?.data?.length ?? '…'}</Text>
      <Text>Ended: {stats.data?.total_ended_rentals ?? '…'}</Text>
      <Text>Pages: {pages.join(' + ') || '…'}</Text>
      <Text>{end.error ? `Refused: ${end.error.message}` : end.status}</Text>
      <Button
        title="End"
        onPress={() => rental?.id && end.mutate({ rental_id: rental.id, body: { type: 'user' } })}
      />
    </View>
  );
}
