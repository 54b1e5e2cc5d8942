import { useAppTranslation } from '@/localisation';
import { settings } from '@/services/settings';
import { PageContainer } from '@/shell/components/PageContainer';
import { brand } from '@/theme/brand';

import { vexoMiniLogo } from '../helpers/vexoMiniLogo';
import { MembershipDetailComponent } from './MembershipDetailComponent';

const benefits = [
  { text: 'free12hours', icon: require('@/assets/images/vexo/bike.png') as number },
  { text: 'percentoff', icon: require('@/assets/images/vexo/ebike.png') as number },
  { text: 'free120minutes', icon: require('@/assets/images/vexo/kayak.png') as number },
] as const;

/** Vexo, the membership valid in all systems. Its name and benefits here are the app's, not the server's. */
export function VexoMembershipDetail({ id }: { id: string }) {
  const { t } = useAppTranslation();
  return (
    <PageContainer>
      <MembershipDetailComponent
        membershipId={id}
        renewMembershipId={settings.VEXO_ID}
        customMembershipName={t('vexoNameLong')}
        customMembershipColor={brand.navy}
        customLogo={vexoMiniLogo}
        isLocalLogo
        customBenefits={benefits.map(({ text, icon }) => ({
          title: t(text),
          subtitle: '',
          additionalInfo: '',
          icon,
        }))}
      />
    </PageContainer>
  );
}
