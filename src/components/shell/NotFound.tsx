/*
 * Redirects to the start page `/` as soon as it renders.
 */
import { Redirect } from 'expo-router';

export function NotFound() {
  return <Redirect href="/" />;
}
