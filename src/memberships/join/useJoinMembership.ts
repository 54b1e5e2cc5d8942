import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useNavigation } from 'expo-router';
import { useRef } from 'react';

import { useAppTranslation } from '@/localisation';
import { changeMembership, isOver, useIsMembershipChanging } from '@/offer';
import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { noAnswerIn } from '@/services/inTime';
import { pause } from '@/services/pause';
import { readJoinError, useProcedures, type AddUserMembershipBody } from '@/services/procedures';
import type { AttachedDocument, Membership, UserMembership } from '@/services/records';
import { uploadDocumentsAction } from '@/services/rest';
import { finishInBackground } from '@/services/tracking';
import { useBackButton } from '@/shell/back-button';
import { useSubmit } from '@/shell/components/useSubmit';
import { showErrorToast, showToast } from '@/shell/toast';

import { useFreshMemberships } from '../helpers/useFreshMemberships';
import { verifyEmailRoute } from '../verify-email/verifyEmailRoute';
import { joinOnce } from './joinOnce';
import { getJoinMethod } from './joinRules';
import { tellRefusal } from './tellRefusal';

type Answers = Pick<
  AddUserMembershipBody,
  'email' | 'full_name' | 'password' | 'membership_price_id'
>;

type Joining = {
  membership: Membership;
  /** What the rider has picked so far. */
  documents: readonly AttachedDocument[];
  /** Without a card, a purchase that fails most likely failed for want of one. */
  hasCard: boolean;
};

/** So long a toast can be read before the screen goes on. */
const READING_MS = 1_500;

/** Sends the rider's answers, stores the documents, tells what came of it and leaves the screen. */
export function useJoinMembership({ membership, documents, hasCard }: Joining) {
  const { t } = useAppTranslation();
  const { user } = useAuth();
  const { handleBack } = useBackButton();
  const navigation = useNavigation();
  const procedures = useProcedures();
  const cache = useQueryClient();
  const fetchMemberships = useFreshMemberships();
  const unsettled = useRef<readonly UserMembership[]>(undefined);
  const addUserMembership = useMutation(
    procedures.addUserMembership.mutationOptions({
      onSuccess: () => void cache.invalidateQueries(procedures.userMembership.pathFilter()),
    }),
  );

  const isChanging = useIsMembershipChanging(membership.id);
  const method = getJoinMethod(membership);
  const userId = user.metadata.id ?? undefined;

  /** Requests that wait for a code or an administrator are not among the active memberships. */
  async function findHeld() {
    const status = method === 'email' || method === 'admin' ? undefined : 'active';
    const query = { limit: 100, user_id: userId, membership_id: membership.id, status } as const;
    const held = await fetchMemberships(query);
    return held.filter(record => !record.rejected_on && !isOver(record));
  }

  /** A request that an administrator has not said yes or no to yet. */
  async function findWaiting() {
    if (method !== 'admin') return undefined;
    const held = await findHeld().catch(() => []);
    return held.find(({ approved_on, canceled_on }) => !approved_on && !canceled_on)?.id;
  }

  function send(answers: Answers) {
    const { id: membership_id, name } = membership;
    const takesDocuments = method !== 'email' && method !== 'password' && documents.length > 0;
    return addUserMembership.mutateAsync({
      body: { membership_id, membership_name: name ?? undefined, user_id: userId, ...answers },
      documents: takesDocuments ? [...documents] : undefined,
    });
  }

  async function storeDocuments(userMembershipId: string | undefined) {
    if (!documents.length) return true;
    try {
      if (!userMembershipId) throw new Error('The new membership has no id');
      await finishInBackground(uploadDocumentsAction(user, userMembershipId, documents));
      return true;
    } catch (error) {
      void Analytics.track('Membership Document Upload Error', {
        membership_id: membership.id,
        ...failureDetails(error),
      });
      return false;
    }
  }

  const { submit, isSubmitting } = useSubmit(async (answers: Answers) => {
    const { email } = answers;
    let id: string | undefined;
    try {
      const isPaid = method === 'purchase';
      id = await changeMembership(membership.id, () =>
        joinOnce({ findHeld, send: () => send(answers), isPaid, email, unsettled }),
      );
    } catch (error) {
      if (noAnswerIn(error)) throw error;
      const refusal = readJoinError(error);
      // A request that waits may have lost its documents: these take their place.
      id = refusal === 'duplicate' ? await findWaiting() : undefined;
      if (!id) {
        tellRefusal(refusal, membership);
        if (method !== 'purchase' || hasCard || refusal) return;
        await pause(READING_MS);
        showErrorToast(t('erroraddingpaymentmethod'));
        return;
      }
    }

    const areStored = await storeDocuments(id);
    if (email && id) {
      const { id: membershipId, name } = membership;
      const params = { id, email, membershipId, membershipName: name ?? '', userId };
      if (navigation.isFocused()) {
        verifyEmailRoute.open({ ...params, fullName: answers.full_name }, 'push');
      }
    } else {
      const isRequest = method === 'admin';
      showToast({
        type: 'success',
        position: 'top',
        visibilityTime: 3_000,
        title: t(isRequest ? 'requestsent' : 'success'),
        message: t(isRequest ? 'yourrequesttojoinmembership' : 'successfullyaddedthemembership'),
      });
      await pause(READING_MS);
      if (navigation.isFocused()) handleBack();
    }
    if (!areStored) showErrorToast(t('errorcontactsupport'));
    return 'left';
  });

  return { join: submit, isJoining: isSubmitting || isChanging };
}
