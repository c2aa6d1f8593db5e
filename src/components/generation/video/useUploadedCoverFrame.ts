/*
 * Turns the picture that the page was opened with into a first frame, once per mount. A web
 * address is passed on directly, while a local file is uploaded first.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { uploadVideoFrameToGallery } from '@/helpers/media/upload';
import { showMessage } from '@/services/dialogs';
import type { MediaRecord } from '@/types/media';

interface Options {
  /** Picture that the page was opened with. */
  url?: string;
  galleryId?: string;
  onBusy: (isBusy: boolean) => void;
  onReady: (frame: MediaRecord) => void;
}

export function useUploadedCoverFrame({ url, galleryId = '', onBusy, onReady }: Options) {
  const { t } = useTranslation();
  const isUnmounted = useIsUnmounted();
  const prepare = useEffectEvent(async () => {
    if (!url) return;
    // The empty `_id` marks a picture that has no media record, so the request refers to it by
    // URL.
    if (/^https?:\/\//.test(url)) return onReady({ _id: '', url, type: 'image' });
    onBusy(true);
    try {
      const file = { uri: url, fileName: 'frame.jpg', mimeType: 'image/jpeg', type: 'image' };
      const { _id, url: address } = await uploadVideoFrameToGallery(file, galleryId);
      if (!isUnmounted()) onReady({ _id, url: address, type: 'image' });
    } catch {
      if (!isUnmounted()) showMessage(t('videoGeneration.error.uploadFrame'), 'error');
    }
    // Runs after success and failure alike, and after `onReady`, so the form isn't released before
    // it has the frame.
    if (!isUnmounted()) onBusy(false);
  });
  useEffect(() => void prepare(), []);
}
