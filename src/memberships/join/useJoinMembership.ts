import { useNavigation } from 'expo-router';

import { useAppTranslation } from '@/localisation';
import { useIsMembershipChanging } from '@/offer';
import { Analytics, failureDetails } from '@/services/analytics';
import { useAuth } from '@/services/auth';
import { pause } from '@/services/pause';
import { readJoinError } from '@/services/procedures';
import type { AttachedDocument, Membership } from '@/services/records';
import { uploadDocumentsAction } from '@/services/rest';
import { settings } from '@/services/settings';
import { finishInBackground } from '@/services/tracking';
import { findNoAnswerError } from '@/services/withTimeout';
import { useBackButton } from '@/shell/back-button';
import { useSubmit } from '@/shell/components/useSubmit';
import { showErrorToast, showToast } from '@/shell/toast';

import { verifyEmailRoute } from '../verify-email/verifyEmailRoute';
import { getJoinMethod } from './joinRules';
import { showJoinError } from './showJoinError';
import { useMembershipRequest, type JoinForm } from './useMembershipRequest';

type JoinOptions = {
  membership: Membership;
  documents: readonly AttachedDocument[];
  /** If false, a toast blames the missing card when a purchase fails for no known reason. */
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
  const requestMembership = useMembershipRequest(membership, documents);
  const isChanging = useIsMembershipChanging(membership.id);
  const method = getJoinMethod(membership);

  async function showRefusal(error: unknown) {
    const reason = readJoinError(error);
    showJoinError(reason, membership);
    const mayLackCard = method === 'purchase' && !hasCard && !reason;
    if (mayLackCard) {
      await pause(READING_MS);
      showErrorToast(t('erroraddingpaymentmethod'));
    }
  }

  /** Resolves to whether the server has all documents. */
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
    const userId = user.metadata.id ?? undefined;
    const params = { id, email, membershipId, membershipName: name ?? '', userId, fullName };
    verifyEmailRoute.open(params, 'push');
  }

  async function showSuccessAndLeave() {
    const needsApproval = method === 'admin';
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
    let id: string | undefined;
    try {
      id = await requestMembership(form);
    } catch (error) {
      // The server did not answer: `useSubmit` shows the error's message.
      if (findNoAnswerError(error)) throw error;
      return showRefusal(error);
    }

    const areUploaded = await uploadDocuments(id);
    if (form.email && id) openEmailVerification(id, form.email, form.full_name);
    else await showSuccessAndLeave();
    if (!areUploaded) {
      showErrorToast(t('errorcontactsupport', { address: settings.SUPPORT_EMAIL }));
    }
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
