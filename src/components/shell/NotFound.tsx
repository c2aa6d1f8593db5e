import { Redirect } from 'expo-router';

/** Unknown paths redirect to the home page. */
export function NotFound() {
  return <Redirect href="/" />;
}
