/*
 * Keeps the user's star changes on top of the records, so that a star can change before the server
 * answers and without the record being replaced.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { playSelectionHaptic } from '@/helpers/device/touch/haptics';
import { api } from '@/helpers/net/api';
import { showMessage } from '@/services/dialogs';
import type { MediaRecord } from '@/types/media';

/** Changes show at once, and are reverted if the server refuses them. */
export function useStarredMedia(onStarChange?: (id: string, starred: boolean) => void) {
  const { t } = useTranslation();
  // By item id; an entry here wins over the `starred` field of the record, even if that is stale.
  const [given, setGiven] = useState<Record<string, boolean>>({});
  // A ref, because it must block a second press at once, before the next render.
  const pending = useRef(new Set<string>());
  const isStarred = ({ _id, starred = false }: MediaRecord) => given[_id] ?? starred;

  async function toggle(item: MediaRecord) {
    const { _id } = item;
    // Overlapping requests for one item could arrive in the wrong order; other items are not held
    // up.
    if (pending.current.has(_id)) return;
    pending.current.add(_id);
    const starred = !isStarred(item);
    playSelectionHaptic();
    setGiven(now => ({ ...now, [_id]: starred }));
    try {
      await api.post(`media/${_id}/star`, { starred });
      onStarChange?.(_id, starred);
      showMessage(t(`mediaViewer.${starred ? 'starred' : 'unstarred'}`));
    } catch (error) {
      console.error('Star toggle error:', error);
      // Goes back to the value shown before the press.
      setGiven(now => ({ ...now, [_id]: !starred }));
      showMessage(t('mediaViewer.starError'), 'error');
    }
    pending.current.delete(_id);
  }
  return { isStarred, toggle };
}
