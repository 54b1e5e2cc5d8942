import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useProcedures } from '@/services/procedures';
import type { LegacyId } from '@/services/records';
import { TopFade, useBackAction, useShownBackButton } from '@/shell/back-button';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { Notice } from '@/shell/components/Notice';
import { PageContainer } from '@/shell/components/PageContainer';
import { HtmlPage } from '@/shell/html-page/HtmlPage';

type WebViewScreenProps = {
  systemOldId: LegacyId;
  onBack: () => void;
  /** Only for riders who must agree before they can rent. */
  agreement?: {
    /** What the rider is about to do, such as "Biking". */
    productName: string;
    onAgree: () => void;
    isLoading: boolean;
  };
};

/** Gives screen readers something to read at the very end: they do not scroll to empty space. */
const endMarker = '<div role="img" aria-label="End of the agreement" style="height: 100px"></div>';

/** A system's terms of service. "I Agree" works once the rider has scrolled to their end. */
export function WebViewScreen({ systemOldId, onBack, agreement }: WebViewScreenProps) {
  const [hasSeenEnd, setSeenEnd] = useState(false);
  const procedures = useProcedures();
  const terms = useQuery(procedures.systemTos.queryOptions({ system_id: systemOldId }));

  useShownBackButton();
  useBackAction(onBack);

  if (terms.isError && !terms.data) {
    return <Notice text={terms.error.message} onRetry={() => void terms.refetch()} />;
  }
  return (
    <PageContainer loading={terms.isPending}>
      {terms.data?.trim() ? (
        <View style={styles.page}>
          <HtmlPage
            title="Terms of Service"
            html={`<div style="margin: max(25%, 110px) 16px 0">${terms.data}</div>${endMarker}`}
            onEndReached={agreement && (() => setSeenEnd(true))}
          />
          <TopFade />
        </View>
      ) : (
        <Notice text="No terms of service available for this device" />
      )}
      {agreement && (
        <BottomHeaderDual
          onlyShowText
          headerText={
            hasSeenEnd
              ? `${agreement.productName} has risks, User assumes all risks.`
              : 'Read the full agreement to continue'
          }
          primaryButtonText="I Agree"
          primaryButtonDisabled={!hasSeenEnd}
          isLoadingPrimary={agreement.isLoading}
          onPrimaryButtonPress={agreement.onAgree}
          secondaryButtonText="I Disagree"
          onSecondaryButtonPress={onBack}
        />
      )}
    </PageContainer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
