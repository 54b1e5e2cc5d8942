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
import { useMembershipSearch } from './useMembershipSearch';
import { useNearbySystems } from './useNearbySystems';

/** `text` is what the rider has typed; empty while the memberships of `systemGids` are shown. */
type Search = { text: string; systemGids?: string[] };

const initialSearch: Search = { text: '' };

export function MembershipSearchScreen() {
  useShownBackButton();
  const [search, setSearch] = useState(initialSearch);
  const { text, systemGids } = search;
  const debouncedText = useDebounced(text);
  const isStillTyping = !!text && text !== debouncedText;

  const { handleFindNearest, isLooking } = useNearbySystems({
    // Must not replace a search that the rider has started meanwhile.
    onFoundAutomatically: found =>
      setSearch(latest => (latest === initialSearch ? { text: '', systemGids: found } : latest)),
    onFound: found => setSearch({ text: '', systemGids: found }),
  });
  const { memberships, isLoading, hasFailed, tryAgain } = useMembershipSearch(
    systemGids ? { systemGids } : { pattern: debouncedText },
  );

  function renderEmptyList() {
    if (hasFailed) return <Notice text="Couldn't load memberships" onRetry={tryAgain} />;
    if (isLoading || isStillTyping) {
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
            <SearchField text={text} onChangeText={typed => setSearch({ text: typed })} />
            <Row alignItems="center" gap={16}>
              <NearbyButton
                isActive={!!systemGids}
                isLooking={isLooking}
                onPress={handleFindNearest}
              />
              {systemGids && (
                <LinkText
                  accessibilityRole="button"
                  color={brand.secondaryText}
                  fontSize={getResponsiveFontSize('regular')}
                  onPress={() => setSearch({ text: '' })}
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
            ListEmptyComponent={<Column gap={8}>{renderEmptyList()}</Column>}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.results}
          />
        </KeyboardAvoidingView>
      </BelowBackButton>
    </PageContainer>
  );
}

const DEBOUNCE_MS = 500;

function useDebounced(text: string) {
  const [debounced, setDebounced] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setDebounced(text), DEBOUNCE_MS);
    return () => clearTimeout(timer);
  }, [text]);
  return debounced;
}

type SearchFieldProps = { text: string; onChangeText: (text: string) => void };

function SearchField({ text, onChangeText }: SearchFieldProps) {
  return (
    <View>
      <Input
        accessibilityLabel="Membership Name"
        placeholder="Membership Name"
        value={text}
        onChangeText={onChangeText}
        returnKeyType="search"
        autoCapitalize="none"
        autoCorrect={false}
        paddingLeft={44}
        borderColor={brand.line}
        borderRadius={12}
        backgroundColor={brand.paleGray}
        style={styles.field}
      />
      <View pointerEvents="none" style={styles.searchIcon}>
        <Icon name="search" color={brand.faintText} size={20} />
      </View>
    </View>
  );
}

type NearbyButtonProps = { isActive: boolean; isLooking: boolean; onPress: () => void };

function NearbyButton({ isActive, isLooking, onPress }: NearbyButtonProps) {
  const color = isActive ? 'white' : pink;
  const label = isActive ? 'Showing nearby' : 'Find nearby';
  return (
    <Button
      accessibilityLabel={label}
      aria-busy={isLooking}
      disabled={isLooking}
      onPress={onPress}
      backgroundColor={isActive ? pink : 'white'}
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
  searchIcon: { position: 'absolute', left: 14, height: '100%', justifyContent: 'center' },
  results: { gap: 8, paddingTop: 4, paddingBottom: 32, paddingHorizontal: 20 },
});
