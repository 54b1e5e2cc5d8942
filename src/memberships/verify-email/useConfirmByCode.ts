import { useMutation, useQueryClient } from '@tanstack/react-query';

import { isWrongEmailCode, useProcedures } from '@/services/procedures';

import { useFetchUserMemberships } from '../helpers/useFetchUserMemberships';
import type { VerifyEmailParams } from './verifyEmailRoute';

/** Returns a function that lets the server check the code from the rider's e-mail. */
export function useConfirmByCode({ id, email = '', membershipId, userId = '' }: VerifyEmailParams) {
  const procedures = useProcedures();
  const cache = useQueryClient();
  const fetchUserMemberships = useFetchUserMemberships();
  const verifyCode = useMutation(procedures.verifyMembershipEmailCode.mutationOptions());

  async function isConfirmed() {
    const query = { limit: 100, user_id: userId, membership_id: membershipId };
    const records = await fetchUserMemberships(query).catch(() => []);
    return records.some(record => record.id === id && !!record.approved_on);
  }

  return async function confirmByCode(auth_code: string) {
    try {
      await verifyCode.mutateAsync({ userMembershipId: id, body: { auth_code, email } });
      void cache.invalidateQueries(procedures.userMembership.pathFilter());
      return 'confirmed';
    } catch (error) {
      // The server may have accepted a correct code although its answer got lost.
      if (await isConfirmed()) return 'confirmed';
      return isWrongEmailCode(error) ? 'wrong code' : 'failed';
    }
  };
}
