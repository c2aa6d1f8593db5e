import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useReturnSelectionToOpener } from '@/components/kit/useReturnSelectionToOpener';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { showMessage } from '@/services/dialogs';
import type { MusicTrack } from '@/types/music';

/** Lets another screen pick a song: `pick<MusicTrack>('/creation/music-gallery?mode=select')`. */
export function usePickTrackForOtherScreen() {
  const { t } = useTranslation();
  const { mode } = useRouteParams<{ mode?: string }>();
  const handBack = useReturnSelectionToOpener<MusicTrack>();
  const [isPicking] = useState(mode === 'select' && handBack !== null);
  if (!isPicking || !handBack) return null;
  return {
    /** Route parameters for opening a folder. They let the user pick a song there too. */
    params: { mode },
    take(track: MusicTrack) {
      if (track.media?.url) handBack(track);
      else showMessage(t('gallery.error.mediaNotReady'), 'warning');
    },
  };
}
