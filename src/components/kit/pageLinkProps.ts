import { type Href, router } from 'expo-router';
import type { GestureResponderEvent, PressableProps } from 'react-native';
import { IS_WEB } from '@/constants/platform';

/** In browsers the element becomes a real link, which can also be opened in a new tab. */
export function pageLinkProps(href: string, onPress?: PressableProps['onPress']) {
  const open = onPress ?? (() => router.push(href as Href));
  if (!IS_WEB) return { onPress: open };
  // The browser opens links to other sites by itself.
  if (!href.startsWith('/')) return { href, onPress: onPress ?? undefined };
  const press = (event: GestureResponderEvent) => {
    const { metaKey, ctrlKey, shiftKey } = event as unknown as MouseEvent;
    if (metaKey || ctrlKey || shiftKey) return;
    event.preventDefault();
    open(event);
  };
  return { href, onPress: press };
}
