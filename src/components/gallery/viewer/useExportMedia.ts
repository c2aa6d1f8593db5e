/*
 * Saves a media file to the device or copies a text, and tells the user how it went. The viewer
 * reads `busyId` to show which item is being downloaded.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { saveFile } from '@/helpers/device/share/share';
import { playSuccessHaptic } from '@/helpers/device/touch/haptics';
import { copyTextAndShowResult } from '@/services/copyTextAndShowResult';
import { showMessage } from '@/services/dialogs';
import type { MediaRecord } from '@/types/media';
import { createMediaFileName, isVideoMedia as isVideo } from './mediaDetails';

export function useExportMedia() {
  const { t } = useTranslation();
  const [busyId, setBusyId] = useState<string | null>(null);

  async function download(item: MediaRecord) {
    const url = item.originalUrl || item.url;
    // One download at a time for the whole hook: while any item is busy, further presses do
    // nothing.
    if (!url || busyId) return;
    setBusyId(item._id);
    try {
      await saveFile(url, createMediaFileName(item));
      playSuccessHaptic();
      showMessage(t(isVideo(item) ? 'mediaViewer.downloadSuccessVideo' : 'mediaViewer.downloadSuccess'));
    } catch (error) {
      console.error('Download error:', error);
      // The failure ends here as a message, so callers needn't catch anything.
      showMessage(`${t('mediaViewer.downloadError')}: ${(error as Error).message || 'Unknown error'}`, 'error');
    }
    // Reached after success and failure alike, which frees the button again.
    setBusyId(null);
  }
  const copy = (text: string, label: string) =>
    copyTextAndShowResult(text, t('mediaViewer.copiedToClipboard', { label }));
  return { busyId, download, copy };
}
