import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useRef } from 'react';

import { useAppTranslation } from '@/localisation';
import { changeMembership, isMembershipOver, useIsMembershipChanging } from '@/offer';
import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { pause } from '@/services/pause';
import { readJoinError, useProcedures, type AddUserMembershipBody } from '@/services/procedures';
import type { AttachedDocument, Membership, UserMembership } from '@/services/records';
import { uploadDocumentsAction } from '@/services/rest';
import { finishInBackground } from '@/services/tracking';
import { findNoAnswerError } from '@/services/withTimeout';
import { useBackButton } from '@/shell/back-button';
import { useSubmit } from '@/shell/components/useSubmit';
import { showErrorToast, showToast } from '@/shell/toast';

import { useFetchUserMemberships } from '../helpers/useFetchUserMemberships';
import { verifyEmailRoute } from '../verify-email/verifyEmailRoute';
import { joinOnce } from './joinOnce';
import { getJoinMethod } from './joinRules';
import { showJoinError } from './showJoinError';

/** What the rider has filled in or chosen. */
type JoinForm = Pick<
  AddUserMembershipBody,
  'email' | 'full_name' | 'password' | 'membership_price_id'
>;

type JoinOptions = {
  membership: Membership;
  /** What the rider has picked so far. */
  documents: readonly AttachedDocument[];
  /** If false, a purchase that fails without a reason is put down to the missing card. */
  hasCard: boolean;
};

/** Leaves riders time to read a toast before the next one comes or the screen closes. */
const READING_MS = 1_500;

/** Joins a membership: sends the form and the documents, shows the outcome and leaves the screen. */
export function useJoinMembership({ membership, documents, hasCard }: JoinOptions) {
  const { t } = useAppTranslation();
  const { user } = useAuth();
  const { handleBack } = useBackButton();
  const navigation = useNavigation();
  const procedures = useProcedures();
  const cache = useQueryClient();
  const fetchUserMemberships = useFetchUserMemberships();
  const recordsBefore = useRef<readonly UserMembership[]>(undefined);
  const addUserMembership = useMutation(
    procedures.addUserMembership.mutationOptions({
      onSuccess: () => void cache.invalidateQueries(procedures.userMembership.pathFilter()),
    }),
  );

  const isChanging = useIsMembershipChanging(membership.id);
  const userId = user.metadata.id ?? undefined;
  const method = getJoinMethod(membership);
  const isPaid = method === 'purchase';
  const needsApproval = method === 'admin';
  const takesDocuments = method !== 'email' && method !== 'password';

  /** The rider's records of this membership, without those that have ended or were rejected. */
  async function fetchCurrentRecords() {
    // Requests that wait for a code or for an administrator are not "active" yet.
    const startsActive = method !== 'email' && !needsApproval;
    const query = {
      limit: 100,
      user_id: userId,
      membership_id: membership.id,
      status: startsActive ? 'active' : undefined,
    } as const;
    const records = await fetchUserMemberships(query);
    return records.filter(record => !record.rejected_on && !isMembershipOver(record));
  }

  /** The id of a request that no administrator has decided on yet. */
  async function findPendingRequest() {
    if (!needsApproval) return undefined;
    const records = await fetchCurrentRecords().catch(() => []);
    return records.find(({ approved_on, canceled_on }) => !approved_on && !canceled_on)?.id;
  }

  function sendForm(form: JoinForm) {
    const { id: membership_id, name } = membership;
    return addUserMembership.mutateAsync({
      body: { membership_id, membership_name: name ?? undefined, user_id: userId, ...form },
      documents: takesDocuments && documents.length ? [...documents] : undefined,
    });
  }

  /** Answers the new record's id, or undefined once the rider has been shown why they cannot join. */
  async function requestMembership(
    form: JoinForm,
  ): Promise<{ id: string | undefined } | undefined> {
    try {
      const id = await changeMembership(membership.id, () =>
        joinOnce({
          fetchUserMemberships: fetchCurrentRecords,
          send: () => sendForm(form),
          isPaid,
          email: form.email,
          recordsBefore,
        }),
      );
      return { id };
    } catch (error) {
      if (findNoAnswerError(error)) throw error;
      const reason = readJoinError(error);
      // The documents of an earlier request may have got lost, so these are uploaded for it.
      const pendingId = reason === 'duplicate' ? await findPendingRequest() : undefined;
      if (pendingId) return { id: pendingId };

      showJoinError(reason, membership);
      const mayLackCard = isPaid && !hasCard && !reason;
      if (mayLackCard) {
        await pause(READING_MS);
        showErrorToast(t('erroraddingpaymentmethod'));
      }
      return undefined;
    }
  }

  /** Answers whether the server has all documents. */
  async function uploadDocuments(userMembershipId: string | undefined) {
    if (!documents.length) return true;
    try {
      if (!userMembershipId) throw new Error('The new membership has no id');
      await finishInBackground(uploadDocumentsAction(user, userMembershipId, documents));
      return true;
    } catch (error) {
      trackUploadError(membership.id, error);
      return false;
    }
  }

  function openEmailVerification(id: string, email: string, fullName: string | undefined) {
    if (!navigation.isFocused()) return;
    const { id: membershipId, name } = membership;
    const params = { id, email, membershipId, membershipName: name ?? '', userId, fullName };
    verifyEmailRoute.open(params, 'push');
  }

  async function showSuccessAndLeave() {
    showToast({
      type: 'success',
      position: 'top',
      visibilityTime: 3_000,
      title: t(needsApproval ? 'requestsent' : 'success'),
      message: t(needsApproval ? 'yourrequesttojoinmembership' : 'successfullyaddedthemembership'),
    });
    await pause(READING_MS);
    if (navigation.isFocused()) handleBack();
  }

  const { submit, isSubmitting } = useSubmit(async (form: JoinForm) => {
    const joined = await requestMembership(form);
    if (!joined) return;

    const areUploaded = await uploadDocuments(joined.id);
    if (form.email && joined.id) openEmailVerification(joined.id, form.email, form.full_name);
    else await showSuccessAndLeave();
    if (!areUploaded) showErrorToast(t('errorcontactsupport'));
    return 'navigated';
  });

  return { join: submit, isJoining: isSubmitting || isChanging };
}

function trackUploadError(membershipId: string, error: unknown) {
  void Analytics.track('Membership Document Upload Error', {
    membership_id: membershipId,
    ...failureDetails(error),
  });
}
