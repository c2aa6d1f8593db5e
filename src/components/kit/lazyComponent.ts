import { type ComponentType, lazy, useEffect, useEffectEvent } from 'react';
import { i18n } from '@/config/i18n';
import { loadUntilSuccess } from '@/helpers/flow/loadUntilSuccess';
import { showMessage } from '@/services/ask';
import { offerNewBuild } from '@/services/updates/newBuild';

/**
 * A part whose code comes when it is first shown. Without a connection it is asked for until it comes: React would
 * remember the failure, and take the whole page down.
 */
// biome-ignore lint/suspicious/noExplicitAny: as React's own `lazy` has it, for components of all kinds
export const lazyComponent = <Part extends ComponentType<any>>(load: () => Promise<Part>) =>
  lazy(
    () =>
      new Promise<{ default: Part }>(resolve => {
        loadUntilSuccess(load, {
          onHere: part => resolve({ default: part }),
          onFailure: () => showMessage(i18n.t('common.noConnection'), 'error'),
          onReplaced: () => resolve({ default: Replaced as unknown as Part }),
        });
      }),
  );

/** In the place of a part that is gone: whoever opens it learns why it does not come, each time. */
function Replaced({ visible = true, onClose }: { visible?: boolean; onClose?: () => void }) {
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (visible) void offerNewBuild().then(close);
  }, [visible]);
  return null;
}
