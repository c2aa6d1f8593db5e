/*
 * Goes back, or replaces the current screen with a fallback if there is no history.
 */
import { type Href, router } from 'expo-router';

export function goBack(fallback: Href = '/') {
  if (router.canGoBack()) router.back();
  else router.replace(fallback);
}
