/*
 * Loads the dialog when it is first needed and floats it in the `alert` layer. If loading fails,
 * the browser's plain alert shows the title and the message.
 */
import { createElement } from 'react';
import { showFloatingContent } from '@/components/layout/Portal';
import type { AlertButton, AlertOptions } from './showPlatformAlert';

/** React Native Web doesn't have the system's dialog, so this replaces it. */
export async function showPlatformAlert(
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) {
  const look = await import('./speaking').catch(() => null);
  if (!look) return window.alert([title, message].filter(Boolean).join('\n\n'));
  // Calls `remove` through a function, because `remove` gets its value only after the element is
  // created.
  const onGone = () => remove();
  const remove = showFloatingContent(
    'alert',
    createElement(look.AlertDialog, { title, message, buttons, options, onGone }),
  );
}
