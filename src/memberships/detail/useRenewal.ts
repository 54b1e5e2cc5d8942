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
  userMembershipFilter: UserMembershipFilter;
  /** The membership's id in the request that turns the renewal on. */
  renewMembershipId: string;
  onChanged: () => void;
};

const successTexts = {
  cancel: { title: 'membershipcanceled', message: 'yourmembershiphasbeencanceled' },
  renew: { title: 'membershiprenewed', message: 'successfullyrenewedmembership' },
} as const;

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
  const userMembershipActions = useMutation(procedures.userMembershipActions.mutationOptions());

  const isChanging = useIsMembershipChanging(membershipId);
  const { submit: changeRenewal } = useSubmit(async (action: RenewalAction) => {
    // To cancel, the server needs the id of the rider's own record; to renew, the membership's id.
    const id = action === 'cancel' ? userMembership?.id : renewMembershipId;
    if (!id) return;
    await changeMembership(membershipId, () =>
      changeRenewalOnce({
        action,
        fetchUserMembership: async () => (await fetchUserMemberships(userMembershipFilter))[0],
        send: () => userMembershipActions.mutateAsync({ membershipId: id, action }),
      }),
    );
    onChanged();
    const { title, message } = successTexts[action];
    showToast({ type: 'success', title: t(title), message: t(message), visibilityTime: 3_000 });
  });

  return { changeRenewal, isChanging };
}
