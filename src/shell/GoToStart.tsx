import { Redirect } from 'expo-router';

/** For addresses that have no screen of their own. */
export function GoToStart() {
  return <Redirect href="/" />;
}
