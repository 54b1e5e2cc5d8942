import { router, type Href } from 'expo-router';

import { LinkText } from '@/shell/components/LinkText';
import { Row, Text } from '@/theme';

export function TermsAndPrivacy() {
  return (
    <Row flexWrap="wrap" justifyContent="center" alignSelf="center" columnGap={4} maxWidth="80%">
      <Text look="note" color="white" textAlign="center">
        By Continuing, you accept the
      </Text>
      <WhiteLink to="/legal/partner/tos">Terms of Service</WhiteLink>
      <Text look="note" color="white">
        and
      </Text>
      <WhiteLink to="/legal/partner/privacy">Privacy Policy</WhiteLink>
    </Row>
  );
}

function WhiteLink({ to, children }: { to: Href; children: string }) {
  return (
    <LinkText color="white" onPress={() => router.navigate(to)}>
      {children}
    </LinkText>
  );
}
