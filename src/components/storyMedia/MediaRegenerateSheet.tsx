/*
 * Opens MediaPromptSheet for an existing picture, filled with its prompt and reference images.
 * References are matched by their position in `referenceImages`, which ties the selection back to
 * the stored list on submit.
 */
import { useTranslation } from 'react-i18next';
import { createReferencesFromOriginalImages, formatEnglishOrdinal } from '@/services/message/media/mediaReferences';
import type { MediaSnapshot } from '@/types/message';
import { MediaPromptSheet } from './MediaPromptSheet';

interface Props {
  media: MediaSnapshot;
  onClose: () => void;
  /** `images` contains the remaining references, if the user has removed any. */
  onRegenerate: (prompt: string, images?: string[]) => void;
}

export function MediaRegenerateSheet({ media, onClose, onRegenerate }: Props) {
  const { t } = useTranslation();
  const { _id, imageGenUsageSnapshot, imagePrompt, description, referenceImages = [] } = media;
  // The prompt is chained with `||`, so an empty string falls through to the next source just as a
  // missing value does.
  return (
    <MediaPromptSheet
      place={`redraw_${_id}`}
      title={t('chat.editAndRegenerate')}
      action={t('chat.regenerate')}
      prompt={imageGenUsageSnapshot?.prompt || imagePrompt || description}
      references={createReferencesFromOriginalImages(referenceImages)}
      referencesTitle={t('mediaViewer.generation.referenceImages')}
      nameOf={formatEnglishOrdinal}
      isInPlace
      onClose={onClose}
      onSubmit={(prompt, chosen) => {
        // Keys are list positions as strings: with three images and '0' and '2' chosen, the first
        // and third are kept, in their old order.
        const kept = referenceImages.filter((_, i) => chosen.has(`${i}`));
        // Undefined means that nothing was removed; removing all of them gives an empty array,
        // which the caller can tell apart.
        onRegenerate(prompt, kept.length < referenceImages.length ? kept : undefined);
      }}
    />
  );
}
