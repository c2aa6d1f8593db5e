import { Redirect } from 'expo-router';

/** A path that leads nowhere leads home. */
export function NotFound() {
  return <Redirect href="/" />;
}
