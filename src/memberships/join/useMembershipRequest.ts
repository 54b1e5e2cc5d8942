import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { changeMembership, isMembershipOver } from '@/offer';
import { useAuth } from '@/services/auth';
import { readJoinError, useProcedures, type AddUserMembershipBody } from '@/services/procedures';
import type { AttachedDocument, Membership, UserMembership } from '@/services/records';

import { useFetchUserMemberships } from '../helpers/useFetchUserMemberships';
import { joinOnce } from './joinOnce';
import { getJoinMethod } from './joinRules';

export type JoinForm = Pick<
  AddUserMembershipBody,
  'email' | 'full_name' | 'password' | 'membership_price_id'
>;

/** Returns a function that sends the form and documents, and resolves to the id of the rider's new record. */
export function useMembershipRequest(
  membership: Membership,
  documents: readonly AttachedDocument[],
) {
  const { user } = useAuth();
  const procedures = useProcedures();
  const cache = useQueryClient();
  const fetchUserMemberships = useFetchUserMemberships();
  const recordsBefore = useRef<readonly UserMembership[]>(undefined);
  const addUserMembership = useMutation(
    procedures.addUserMembership.mutationOptions({
      onSuccess: () => void cache.invalidateQueries(procedures.userMembership.pathFilter()),
    }),
  );
  const userId = user.metadata.id ?? undefined;
  const method = getJoinMethod(membership);
  /** Requests that wait for a code or for an administrator are not "active" yet. */
  const startsActive = method !== 'email' && method !== 'admin';

  /** The rider's records of this membership, without those that have ended or were rejected. */
  async function fetchCurrentRecords() {
    const query = {
      limit: 100,
      user_id: userId,
      membership_id: membership.id,
      status: startsActive ? 'active' : undefined,
    } as const;
    const records = await fetchUserMemberships(query);
    return records.filter(record => !record.rejected_on && !isMembershipOver(record));
  }

  /** The id of a request that still waits for its code or for an administrator. */
  async function findPendingRequest() {
    if (startsActive) return undefined;
    const records = await fetchCurrentRecords();
    return records.find(({ approved_on, canceled_on }) => !approved_on && !canceled_on)?.id;
  }

  async function sendForm(form: JoinForm & { resend?: true }) {
    const { id: membership_id, name } = membership;
    const takesDocuments = method !== 'email' && method !== 'password';
    const { id, data } = await addUserMembership.mutateAsync({
      body: { membership_id, membership_name: name ?? undefined, user_id: userId, ...form },
      documents: takesDocuments && documents.length ? [...documents] : undefined,
    });
    return data?.id ?? id ?? undefined;
  }

  return async function requestMembership(form: JoinForm) {
    try {
      return await changeMembership(membership.id, () =>
        joinOnce({
          fetchUserMemberships: fetchCurrentRecords,
          send: () => sendForm(form),
          isPurchase: method === 'purchase',
          email: form.email,
          recordsBefore,
        }),
      );
    } catch (error) {
      const isDuplicate = readJoinError(error) === 'duplicate';
      // Go on with the rider's earlier request: its documents may have got lost, and are uploaded again.
      const pendingId = isDuplicate ? await findPendingRequest() : undefined;
      if (!pendingId) throw error;
      // Its code may have gone to a mistyped address.
      if (method === 'email') await sendForm({ ...form, resend: true });
      return pendingId;
    }
  };
}
