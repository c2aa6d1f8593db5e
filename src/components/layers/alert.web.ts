import { createElement } from 'react';
import { float } from '@/components/layout/Portal';
import type { AlertButton, AlertOptions } from './alert';

/** The same dialog as on the phone, since the browser's toolkit has none. Its look comes with the other layers that speak. */
export async function alert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) {
  const look = await import('./speaking').catch(() => null);
  if (!look) return window.alert([title, message].filter(Boolean).join('\n\n'));
  const onGone = () => remove();
  const remove = float('alert', createElement(look.AlertDialog, { title, message, buttons, options, onGone }));
}
