import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { Button, Text, View } from 'react-native';

import { homeQueries } from '@/ride/home/homeQueries';
import { useAuth } from '@/services/auth';
import { useEndRentalMutation, useProcedures } from '@/services/procedures';

export default function Rentals() {
  const { user, loading } = useAuth();
  return loading ? null : <RentalsOf key={user.phone} />;
}

function RentalsOf() {
  const queries = homeQueries(useProcedures());
  const active = useQuery(queries.active);
  const stats = useQuery(queries.stats);
  const history = useInfiniteQuery(queries.history);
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
