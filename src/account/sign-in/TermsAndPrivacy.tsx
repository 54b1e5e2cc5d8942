import { router, type Href } from 'expo-router';

import { LinkText } from '@/shell/components/LinkText';
import { Row, Text } from '@/theme';

export function TermsAndPrivacy() {
  return (
    <Row flexWrap="wrap" justifyContent="center" alignSelf="center" columnGap={4} maxWidth="80%">
      <Text look="note" color="white" textAlign="center">
        By Continuing, you accept the
      </Text>
      <Link to="/legal/partner/tos">Terms of Service</Link>
      <Text look="note" color="white">
        and
      </Text>
      <Link to="/legal/partner/privacy">Privacy Policy</Link>
    </Row>
  );
}

function Link({ to, children }: { to: Href; children: string }) {
  return (
    <LinkText color="white" onPress={() => router.navigate(to)}>
      {children}
    </LinkText>
  );
}
