import { useAppTranslation } from '@/localisation';
import { ClearableInput } from '@/shell/components/ClearableInput';
import { Text } from '@/theme';

type CodeFieldProps = {
  code: string;
  isLocked: boolean;
  onChange: (code: string) => void;
  onSubmit: () => void;
};

export function CodeField({ code, isLocked, onChange, onSubmit }: CodeFieldProps) {
  const { t } = useAppTranslation();

  return (
    <>
      <Text
        look="label"
        color="white"
        textAlign="center"
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
      >
        {t('enterequipmentcode')}
      </Text>
      <ClearableInput
        accessibilityLabel={t('enterequipmentcode')}
        placeholder={t('enterqrcode')}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="go"
        editable={!isLocked}
        value={code}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        minHeight="$4.5"
        borderRadius="$5"
        backgroundColor="white"
      />
    </>
  );
}
