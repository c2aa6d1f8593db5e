import { type Href, router } from 'expo-router';

/** Back to the previous screen; a screen opened by a link has none, and leads to `fallback`. */
export function goBack(fallback: Href = '/') {
  if (router.canGoBack()) router.back();
  else router.replace(fallback);
}
