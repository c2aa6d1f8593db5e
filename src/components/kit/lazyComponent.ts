import { type ComponentType, lazy, useEffect, useEffectEvent } from 'react';
import { i18n } from '@/config/i18n';
import { loadUntilSuccess } from '@/helpers/flow/loadUntilSuccess';
import { showMessage } from '@/services/dialogs';
import { offerReloadForNewVersion } from '@/services/updates/newBuild';

/**
 * Loading is repeated while there is no connection, because React's own `lazy` would store the error and crash the
 * page.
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

/** Used if the component's code no longer exists on the server after an update. */
function Replaced({ visible = true, onClose }: { visible?: boolean; onClose?: () => void }) {
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (visible) void offerReloadForNewVersion().then(close);
  }, [visible]);
  return null;
}
