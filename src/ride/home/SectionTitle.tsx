import { Text } from '@/theme';

export function SectionTitle({ children }: { children: string }) {
  return (
    <Text
      accessibilityRole="header"
      marginTop={12}
      marginBottom={12}
      fontWeight={700}
      fontSize={20}
      color="#16233E"
    >
      {children}
    </Text>
  );
}
