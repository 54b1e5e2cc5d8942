import { useMutation } from '@tanstack/react-query';

import { useAppTranslation } from '@/localisation';
import { changeMembership, useIsMembershipChanging } from '@/offer';
import { useProcedures, type UserMembershipFilter } from '@/services/procedures';
import type { UserMembership } from '@/services/records';
import { useSubmit } from '@/shell/components/useSubmit';
import { showToast } from '@/shell/toast';

import { useFetchUserMemberships } from '../helpers/useFetchUserMemberships';
import { changeRenewalOnce, type RenewalAction } from './changeRenewalOnce';

type RenewalOptions = {
  membershipId: string;
  userMembership: UserMembership | undefined;
  /** The query that finds `userMembership`. */
  userMembershipFilter: UserMembershipFilter;
  /** The membership's id in the request that turns the renewal on. */
  renewMembershipId: string;
  onChanged: () => void;
};

/** Lets members turn the renewal of their membership off and on. */
export function useRenewal({
  membershipId,
  userMembership,
  userMembershipFilter,
  renewMembershipId,
  onChanged,
}: RenewalOptions) {
  const { t } = useAppTranslation();
  const procedures = useProcedures();
  const fetchUserMemberships = useFetchUserMemberships();
  const { mutateAsync } = useMutation(procedures.userMembershipActions.mutationOptions());

  const isChanging = useIsMembershipChanging(membershipId);
  const { submit: changeRenewal } = useSubmit(async (action: RenewalAction) => {
    const target = action === 'cancel' ? userMembership?.id : renewMembershipId;
    if (!target) return;
    await changeMembership(membershipId, () =>
      changeRenewalOnce({
        action,
        fetchUserMembership: async () => (await fetchUserMemberships(userMembershipFilter))[0],
        send: () => mutateAsync({ membershipId: target, action }),
      }),
    );
    onChanged();
    const [title, message] =
      action === 'cancel'
        ? [t('membershipcanceled'), t('yourmembershiphasbeencanceled')]
        : [t('membershiprenewed'), t('successfullyrenewedmembership')];
    showToast({ type: 'success', title, message, visibilityTime: 3_000 });
  });

  return { changeRenewal, isChanging };
}
