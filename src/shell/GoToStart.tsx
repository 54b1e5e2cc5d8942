import { Redirect } from 'expo-router';

/** An address without a screen of its own leads to the start. */
export function GoToStart() {
  return <Redirect href="/" />;
}
