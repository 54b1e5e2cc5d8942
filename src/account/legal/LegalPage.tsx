import { View } from 'react-native';

import { BelowBackButton, useShownBackButton } from '@/shell/back-button';
import { PageContainer } from '@/shell/components/PageContainer';
import { HtmlPage } from '@/shell/html-page/HtmlPage';

type LegalPageProps = { title: string; html?: string | null; loading: boolean };

export function LegalPage({ title, html, loading }: LegalPageProps) {
  useShownBackButton();

  return (
    <PageContainer loading={loading}>
      <BelowBackButton>
        <View style={{ flex: 1, paddingHorizontal: '4%' }}>
          <HtmlPage title={title} html={html ?? ''} />
        </View>
      </BelowBackButton>
    </PageContainer>
  );
}
