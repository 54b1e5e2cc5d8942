import { useMutation, useQuery } from '@tanstack/react-query';

import { useAppTranslation } from '@/localisation';
import { changeMembership, useIsMembershipChanging } from '@/offer';
import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import { useSubmit } from '@/shell/components/useSubmit';
import { showToast } from '@/shell/toast';

import { useFreshMemberships } from '../helpers/useFreshMemberships';
import { changeRenewal, type RenewalAction } from './changeRenewal';

type RenewalOptions = {
  membershipId: string;
  /** The id that a renewal names. */
  renewMembershipId: string;
  onChanged: () => void;
};

/** The rider's own record of a membership, if they are a member, and what they can do about it. */
export function useRenewal({ membershipId, renewMembershipId, onChanged }: RenewalOptions) {
  const { t } = useAppTranslation();
  const { user } = useAuth();
  const procedures = useProcedures();
  const fetchHeld = useFreshMemberships();
  const { mutateAsync } = useMutation(procedures.userMembershipActions.mutationOptions());

  const query = {
    limit: 1,
    user_id: user.metadata.id ?? undefined,
    membership_id: membershipId,
    status: 'active',
  } as const;
  const ownRecord = useQuery(procedures.userMembership.queryOptions({ query }));
  const held = ownRecord.data?.data?.[0];

  const isChanging = useIsMembershipChanging(membershipId);
  const { submit: change } = useSubmit(async (action: RenewalAction) => {
    const target = action === 'cancel' ? held?.id : renewMembershipId;
    if (!target) return;
    await changeMembership(membershipId, () =>
      changeRenewal({
        action,
        findHeld: async () => (await fetchHeld(query))[0],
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

  return { ownRecord, held, change, isChanging };
}
