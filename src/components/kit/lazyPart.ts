import { type ComponentType, lazy } from 'react';
import { i18n } from '@/config/i18n';
import { say } from '@/services/ask';

const RETRY_MS = 3000;

/**
 * A part whose code comes when it is first shown. Without a connection it is asked for until it comes: React would
 * remember the failure, and take the whole page down.
 */
// biome-ignore lint/suspicious/noExplicitAny: as React's own `lazy` has it, for components of all kinds
export function lazyPart<Part extends ComponentType<any>>(load: () => Promise<Part>) {
  const come = async (isFirst: boolean): Promise<Part> => {
    try {
      return await load();
    } catch {
      if (isFirst) say(i18n.t('common.noConnection'), 'error');
      await new Promise(resolve => setTimeout(resolve, RETRY_MS));
      return come(false);
    }
  };
  return lazy(async () => ({ default: await come(true) }));
}
