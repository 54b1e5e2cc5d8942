import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useProcedures } from '@/services/procedures';
import type { LegacyId } from '@/services/records';
import { SoftEdge, useBackAction, useShownBackButton } from '@/shell/back-button';
import { BottomHeaderDual } from '@/shell/components/BottomHeaderDual';
import { Notice } from '@/shell/components/Notice';
import { PageContainer } from '@/shell/components/PageContainer';
import { HtmlPage } from '@/shell/html-page/HtmlPage';

type WebViewScreenProps = {
  /** The system's legacy id. */
  systemOldId: LegacyId;
  onBack: () => void;
  /** Given where the rider must agree before going on. */
  agreement?: {
    /** What the rider is about to do, such as "Biking". */
    productName: string;
    onAgree: () => void;
    isLoading: boolean;
  };
};

/** Screen readers scroll only as far as there is something to read. */
const end = '<div role="img" aria-label="End of the agreement" style="height: 100px"></div>';

/** A system's terms of service. They can be agreed to once the rider has seen their end. */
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
            html={`<div style="margin: max(25%, 110px) 16px 0">${terms.data}</div>${end}`}
            onEndReached={agreement && (() => setSeenEnd(true))}
          />
          <SoftEdge />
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
