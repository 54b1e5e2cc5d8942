import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { FlatList, KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { BelowBackButton, UniversalBackButton, useShownBackButton } from '@/shell/back-button';
import { LinkText } from '@/shell/components/LinkText';
import { Notice } from '@/shell/components/Notice';
import { PageContainer } from '@/shell/components/PageContainer';
import { Button, Column, Icon, Input, Row, Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';
import { getResponsiveFontSize } from '@/theme/textScaling';

import { MembershipInfoItem, MembershipSkeleton } from '../list/MembershipInfoItem';
import { useFoundMemberships } from './useFoundMemberships';
import { useNearbySystems } from './useNearbySystems';

/** What the rider looks for: memberships of a name, or those of the systems around. */
type Wish = { text: string } | { systemGids: string[] };

const untouched: Wish = { text: '' };

export function MembershipSearchScreen() {
  useShownBackButton();
  const [wish, setWish] = useState<Wish>(untouched);
  const systemGids = 'systemGids' in wish ? wish.systemGids : undefined;
  const text = 'text' in wish ? wish.text : '';
  const pattern = useSettled(text);

  const { handleFindNearest, isLooking } = useNearbySystems({
    // The rider may have begun to type by then.
    onFirst: found => setWish(now => (now === untouched ? { systemGids: found } : now)),
    onFound: found => setWish({ systemGids: found }),
  });
  const { memberships, isLoading, hasFailed, tryAgain } = useFoundMemberships(
    systemGids ? { systemGids } : { pattern },
  );

  function whyEmpty() {
    if (hasFailed) return <Notice text="Couldn't load memberships" onRetry={tryAgain} />;
    if (isLoading || (text && text !== pattern)) {
      return Array.from({ length: 8 }, (_, row) => <MembershipSkeleton key={row} />);
    }
    if (systemGids) return <Hint>No memberships found near your location</Hint>;
    if (text) return <Hint>{`No memberships found for "${text}"`}</Hint>;
    return <Hint>Start typing or tap &apos;Find nearby&apos; to browse memberships</Hint>;
  }

  return (
    <PageContainer>
      <UniversalBackButton />
      <BelowBackButton>
        <KeyboardAvoidingView behavior="padding" style={styles.page}>
          <Column gap={16} paddingHorizontal={20} paddingBottom={16}>
            <Text
              look="headline"
              accessibilityRole="header"
              lineHeight={getResponsiveFontSize('h3') * 1.3}
            >
              Add a New Membership
            </Text>
            <View>
              <Input
                accessibilityLabel="Membership Name"
                placeholder="Membership Name"
                value={text}
                onChangeText={typed => setWish({ text: typed })}
                returnKeyType="search"
                autoCapitalize="none"
                autoCorrect={false}
                paddingLeft={44}
                borderColor={brand.line}
                borderRadius={12}
                backgroundColor={brand.pale}
                style={styles.field}
              />
              <View pointerEvents="none" style={styles.glass}>
                <Icon name="search" color={brand.hint} size={20} />
              </View>
            </View>
            <Row alignItems="center" gap={16}>
              <NearbyButton isOn={!!systemGids} isLooking={isLooking} onPress={handleFindNearest} />
              {systemGids && (
                <LinkText
                  accessibilityRole="button"
                  color={brand.muted}
                  fontSize={getResponsiveFontSize('regular')}
                  onPress={() => setWish({ text: '' })}
                >
                  Clear
                </LinkText>
              )}
            </Row>
          </Column>
          <FlatList
            data={isLoading ? [] : memberships}
            keyExtractor={({ id }) => id}
            renderItem={({ item: { id, name, logo_url } }) => (
              <MembershipInfoItem
                title={name ?? ''}
                logoUrl={logo_url}
                showLines={false}
                onPress={() => router.push({ pathname: '/membership/add/[id]', params: { id } })}
              />
            )}
            ListEmptyComponent={<Column gap={8}>{whyEmpty()}</Column>}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.results}
          />
        </KeyboardAvoidingView>
      </BelowBackButton>
    </PageContainer>
  );
}

const PAUSE_IN_TYPING_MS = 500;

/** The text as it stood at the last pause in typing. */
function useSettled(text: string) {
  const [settled, setSettled] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), PAUSE_IN_TYPING_MS);
    return () => clearTimeout(timer);
  }, [text]);
  return settled;
}

type NearbyButtonProps = { isOn: boolean; isLooking: boolean; onPress: () => void };

function NearbyButton({ isOn, isLooking, onPress }: NearbyButtonProps) {
  const color = isOn ? 'white' : pink;
  const label = isOn ? 'Showing nearby' : 'Find nearby';
  return (
    <Button
      accessibilityLabel={label}
      aria-busy={isLooking}
      disabled={isLooking}
      onPress={onPress}
      backgroundColor={isOn ? pink : 'white'}
      borderColor={pink}
      borderRadius={22}
      style={isLooking && { opacity: 0.6 }}
    >
      <Row alignItems="center" gap={8}>
        {isLooking ? (
          <Spinner color={color} />
        ) : (
          <Icon name="location-outline" color={color} size={16} />
        )}
        <Text look="label" color={color}>
          {label}
        </Text>
      </Row>
    </Button>
  );
}

const Hint = ({ children }: { children: string }) => (
  <Text look="body" textAlign="center" paddingVertical={32}>
    {children}
  </Text>
);

const pink = '#D946AA';

const styles = StyleSheet.create({
  page: { flex: 1 },
  field: { outlineColor: brand.teal },
  glass: { position: 'absolute', left: 14, height: '100%', justifyContent: 'center' },
  results: { gap: 8, paddingTop: 4, paddingBottom: 32, paddingHorizontal: 20 },
});
