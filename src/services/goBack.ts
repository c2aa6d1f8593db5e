import { type Href, router } from 'expo-router';

/** Returns to the previous screen, or opens `fallback` if there is none (after opening a link). */
export function goBack(fallback: Href = '/') {
  if (router.canGoBack()) router.back();
  else router.replace(fallback);
}
