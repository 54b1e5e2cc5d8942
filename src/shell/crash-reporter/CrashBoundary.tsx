import { Component, type ErrorInfo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { brand } from '@/theme/brand';

import { crashReporter } from './crashReporter';

/** When a component throws while rendering, an error text replaces the whole app until it is restarted. */
export class CrashBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    crashReporter.report(error, componentStack);
  }

  override render() {
    return this.state.hasFailed ? <ErrorView /> : this.props.children;
  }
}

export function ErrorView() {
  return (
    <View style={styles.page}>
      <Text style={styles.text}>There was a unexpected error.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: 'white',
  },
  text: {
    fontFamily: 'MontserratMedium',
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
    color: brand.navy,
  },
});
