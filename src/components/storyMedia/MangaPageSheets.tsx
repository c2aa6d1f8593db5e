/*
 * Offers two ways to change a manga page, both built on MediaPromptSheet and both ending in
 * onRegenerate with a prompt and picture URLs. Regenerating starts from the prompt and pictures
 * the page was made with, while editing starts with an empty prompt and the references listed for
 * the page.
 */
import { useTranslation } from 'react-i18next';
import {
  createReferencesFromOriginalImages,
  formatEnglishOrdinal,
  listMangaPageReferences,
  listSelectedReferencePictureUrls,
} from '@/services/message/media/mediaReferences';
import type { MangaPage, MangaScene } from '@/types/message';
import { MediaPromptSheet } from './MediaPromptSheet';

interface Props {
  scene: MangaScene;
  page: MangaPage;
  onClose: () => void;
  /**
   * The images are the ones left selected, not changes to an earlier list.
   */
  onRegenerate: (prompt: string, images: string[]) => void;
}

export function MangaPageRegenerateSheet({ scene, page, onClose, onRegenerate }: Props) {
  const { t } = useTranslation();
  const words = (key: string) => t(`chatSettings.playMode.${key}`, { pageNumber: page.pageNumber });
  const { prompt, images = [] } = page.genInput ?? {};
  // Selected keys are compared with positions in images, so references must be keyed by index:
  // with '0' and '2' chosen out of three, the first and third URLs are sent. Going by position
  // also keeps two equal URLs apart.
  return (
    <MediaPromptSheet
      place={`redraw_${scene._id}_${page.pageNumber}`}
      title={words('editPage')}
      action={words('regenerate')}
      prompt={prompt}
      promptTitle={words('prompt')}
      references={createReferencesFromOriginalImages(images)}
      referencesTitle={words('referenceImagesRemove')}
      nameOf={formatEnglishOrdinal}
      isInPlace
      onClose={onClose}
      onSubmit={(text, chosen) =>
        onRegenerate(
          text,
          images.filter((_, i) => chosen.has(`${i}`)),
        )
      }
    />
  );
}

export function MangaPageEditSheet({ scene, page, onClose, onRegenerate }: Props) {
  const { t } = useTranslation();
  const words = (key: string) => t(`chatSettings.playMode.${key}`, { pageNumber: page.pageNumber });
  const references = listMangaPageReferences(scene, page);
  // The prefix of the draft key differs from the other sheet's, so the two texts for one page
  // don't mix.
  return (
    <MediaPromptSheet
      place={`edit_${scene._id}_${page.pageNumber}`}
      title={words('editPage')}
      action={words('editPageButton')}
      promptTitle={words('prompt')}
      placeholder={words('editPagePlaceholder')}
      references={references}
      referencesTitle={words('referenceImages')}
      nameOf={formatEnglishOrdinal}
      onClose={onClose}
      onSubmit={(text, chosen) => onRegenerate(text, listSelectedReferencePictureUrls(references, chosen))}
    />
  );
}
