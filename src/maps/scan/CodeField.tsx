import { Pressable, StyleSheet, View } from 'react-native';

import { useAppTranslation } from '@/localisation';
import { getResponsiveFontSize } from '@/services/textScaling';
import { Icon, Input, Text } from '@/theme';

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
        color="white"
        fontFamily="MontserratSemiBold"
        fontSize={getResponsiveFontSize('label')}
        textAlign="center"
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
      >
        {t('enterequipmentcode')}
      </Text>
      <View>
        <Input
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
          paddingRight="$4"
          borderWidth={0}
          borderRadius="$5"
          backgroundColor="white"
          style={styles.field}
        />
        {code !== '' && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Clear"
            disabled={isLocked}
            onPress={() => onChange('')}
            style={styles.clear}
          >
            <Icon name="close-circle" color="#6B7280" size={20} />
          </Pressable>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  field: { outlineColor: '#00B7BE' },
  clear: {
    position: 'absolute',
    right: 0,
    width: 44,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
