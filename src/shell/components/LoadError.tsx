import { useAppTranslation } from '@/localisation';
import { Button, Column, Text } from '@/theme';

/** In the place of something that did not arrive. */
export function LoadError({ title, onTryAgain }: { title?: string; onTryAgain: () => void }) {
  const { t } = useAppTranslation();

  return (
    <Column alignItems="center" gap={16} padding={24}>
      <Text role="alert" textAlign="center" fontSize="$2" color="#16233E">
        {title ??
          t(
            'werehavingsometroblecommunicatingwithvelkaropleasemakesureyourdeviceisconnectedtotheinternetandtryagain',
          )}
      </Text>
      <Button paddingHorizontal={28} onPress={onTryAgain}>
        {t('common.tryAgain')}
      </Button>
    </Column>
  );
}
