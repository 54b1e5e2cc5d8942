import { router, type Href } from 'expo-router';

import { LinkText } from '@/shell/components/LinkText';
import { Column, Row, Text } from '@/theme';

export function TermsAndPrivacy() {
  return (
    <Column alignSelf="center" maxWidth="80%">
      <Text look="note" color="white" textAlign="center">
        By Continuing, you accept the
      </Text>
      {/* Large text puts the links below each other. This gap keeps their touch areas apart. */}
      <Row flexWrap="wrap" justifyContent="center" columnGap={4} rowGap={32}>
        <WhiteLink to="/legal/partner/tos">Terms of Service</WhiteLink>
        <Text look="note" color="white">
          and
        </Text>
        <WhiteLink to="/legal/partner/privacy">Privacy Policy</WhiteLink>
      </Row>
    </Column>
  );
}

function WhiteLink({ to, children }: { to: Href; children: string }) {
  return (
    <LinkText color="white" onPress={() => router.navigate(to)}>
      {children}
    </LinkText>
  );
}
