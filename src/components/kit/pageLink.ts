import { type Href, router } from 'expo-router';
import type { GestureResponderEvent, PressableProps } from 'react-native';
import { IS_WEB } from '@/constants/platform';

/** For what leads to a page: in a browser it is a link, which opens in a tab of its own as well. */
export function pageLink(href: string, onPress?: PressableProps['onPress']) {
  const open = onPress ?? (() => router.push(href as Href));
  if (!IS_WEB) return { onPress: open };
  // The browser opens other sites by itself.
  if (!href.startsWith('/')) return { href, onPress: onPress ?? undefined };
  const press = (event: GestureResponderEvent) => {
    // Held keys mean a new tab or window: that is the browser's part.
    const { metaKey, ctrlKey, shiftKey } = event as unknown as MouseEvent;
    if (metaKey || ctrlKey || shiftKey) return;
    event.preventDefault();
    open(event);
  };
  return { href, onPress: press };
}
