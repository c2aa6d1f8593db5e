/*
 * Loads a visual novel by its history id and answers two questions about it: whether it is closed
 * to the reader, and whether its language differs from the app's.
 */
import { i18n } from '@/config/i18n';
import type { LoadRecord } from '@/helpers/flow/recordLoader';
import { globalApi } from '@/helpers/net/api';
import type { VisualNovelBook } from '@/types/visualNovel';

export const loadVisualNovel =
  (historyId: string): LoadRecord<VisualNovelBook> =>
  async signal => {
    const { data } = await globalApi.get<VisualNovelBook>(`visual-novel/${historyId}`, { signal });
    return data;
  };

/**
 * A private novel that still comes with chapters counts as available.
 */
export const isVisualNovelUnavailable = ({ visibility, visualNovels }: VisualNovelBook) =>
  visibility === 'private' && !visualNovels?.length;

/**
 * Gives null when the languages match or either is unknown; a language without a translated name
 * is shown by its code.
 */
export function foreignLanguageOfNovel({ languageCode }: VisualNovelBook) {
  if (!languageCode || !i18n.language || languageCode === i18n.language) return null;
  return i18n.t(`common.languages.${languageCode}`, languageCode);
}
