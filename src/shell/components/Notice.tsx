import { StyleSheet } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { Button, Column, Icon, Text } from '@/theme';
import { brand } from '@/theme/brand';

type NoticeProps = {
  /** Without it, the notice says that the server could not be reached. */
  text?: string;
  /** Adds a "Try again" button. */
  onRetry?: () => void;
};

/** Takes the place of a screen, or a part of one, that failed to load or has nothing to show. */
export function Notice({ text, onRetry }: NoticeProps) {
  const { t } = useAppTranslation();
  return (
    <Column style={styles.page}>
      <Icon
        name={onRetry ? 'cloud-offline-outline' : 'information-circle-outline'}
        color={brand.teal}
        size={48}
      />
      <Text
        accessibilityRole={onRetry && 'alert'}
        color={brand.text}
        fontSize={15}
        lineHeight={22}
        textAlign="center"
      >
        {text ||
          t(
            'werehavingsometroblecommunicatingwithvelkaropleasemakesureyourdeviceisconnectedtotheinternetandtryagain',
          )}
      </Text>
      {onRetry && <Button onPress={onRetry}>{t('common.tryAgain')}</Button>}
    </Column>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
});
