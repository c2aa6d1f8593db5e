import { createElement } from 'react';
import { showFloatingContent } from '@/components/layout/Portal';
import type { AlertButton, AlertOptions } from './showPlatformAlert';

/**
 * Replaces the system's dialog, which React Native Web doesn't have. Its component is loaded with the other dialogs in
 * `speaking.ts`.
 */
export async function showPlatformAlert(
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) {
  const look = await import('./speaking').catch(() => null);
  if (!look) return window.alert([title, message].filter(Boolean).join('\n\n'));
  const onGone = () => remove();
  const remove = showFloatingContent(
    'alert',
    createElement(look.AlertDialog, { title, message, buttons, options, onGone }),
  );
}
