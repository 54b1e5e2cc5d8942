import { Text } from '@/theme';

export function SectionTitle({ children }: { children: string }) {
  return (
    <Text look="cardTitle" accessibilityRole="header" marginTop={12} marginBottom={12}>
      {children}
    </Text>
  );
}
