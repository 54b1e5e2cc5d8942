import { router, type Href } from 'expo-router';

import { getResponsiveFontSize } from '@/theme/textScaling';
import { LinkText } from '@/shell/components/LinkText';
import { Row, Text } from '@/theme';

const fontSize = getResponsiveFontSize('small');

export function TermsAndPrivacy() {
  return (
    <Row flexWrap="wrap" justifyContent="center" alignSelf="center" columnGap={4} maxWidth="80%">
      <Text color="white" textAlign="center" fontSize={fontSize}>
        By Continuing, you accept the
      </Text>
      <Link to="/legal/partner/tos">Terms of Service</Link>
      <Text color="white" fontSize={fontSize}>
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
