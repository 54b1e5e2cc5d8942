import { useMutation } from '@tanstack/react-query';

import { useAppTranslation } from '@/localisation';
import { changeMembership, useIsMembershipChanging } from '@/offer';
import { useProcedures, type UserMembershipFilter } from '@/services/procedures';
import type { UserMembership } from '@/services/records';
import { useSubmit } from '@/shell/components/useSubmit';
import { showToast } from '@/shell/toast';

import { useFreshMemberships } from '../helpers/useFreshMemberships';
import { changeRenewal, type RenewalAction } from './changeRenewal';

type RenewalOptions = {
  membershipId: string;
  held: UserMembership | undefined;
  /** Asks the server for `held`. */
  heldFilter: UserMembershipFilter;
  /** The id that a renewal names. */
  renewMembershipId: string;
  onChanged: () => void;
};

/** What a member can do about their membership. */
export function useRenewal({
  membershipId,
  held,
  heldFilter,
  renewMembershipId,
  onChanged,
}: RenewalOptions) {
  const { t } = useAppTranslation();
  const procedures = useProcedures();
  const fetchHeld = useFreshMemberships();
  const { mutateAsync } = useMutation(procedures.userMembershipActions.mutationOptions());

  const isChanging = useIsMembershipChanging(membershipId);
  const { submit: change } = useSubmit(async (action: RenewalAction) => {
    const target = action === 'cancel' ? held?.id : renewMembershipId;
    if (!target) return;
    await changeMembership(membershipId, () =>
      changeRenewal({
        action,
        findHeld: async () => (await fetchHeld(heldFilter))[0],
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

  return { change, isChanging };
}
