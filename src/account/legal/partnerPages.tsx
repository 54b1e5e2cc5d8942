import { useQuery } from '@tanstack/react-query';

import { useProcedures } from '@/services/procedures';
import { settings } from '@/services/settings';

import { LegalPage } from './LegalPage';

// From the settings, because the sign-up screen links to these pages, and nobody is signed in there.
const partner = { partner_old_id: settings.PARTNER_ID };

export function PartnerPrivacyScreen() {
  const procedures = useProcedures();
  const { data, isPending } = useQuery(procedures.partnerPrivacy.queryOptions(partner));
  return <LegalPage title="Privacy Policy" html={data} loading={isPending} />;
}

export function PartnerTermsScreen() {
  const procedures = useProcedures();
  const { data, isPending } = useQuery(procedures.partnerTos.queryOptions(partner));
  return <LegalPage title="Terms of Service" html={data} loading={isPending} />;
}
