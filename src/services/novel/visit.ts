import { i18n } from '@/config/i18n';
import type { LoadRecord } from '@/helpers/flow/record';
import { globalApi } from '@/helpers/net/api';
import type { VisualNovelBook } from '@/types/visualNovel';

/** Reads a visual novel for whoever has the link. */
export const loadBook =
  (historyId: string): LoadRecord<VisualNovelBook> =>
  async signal => {
    const { data } = await globalApi.get<VisualNovelBook>(`visual-novel/${historyId}`, { signal });
    return data;
  };

export const isClosed = ({ visibility, visualNovels }: VisualNovelBook) =>
  visibility === 'private' && !visualNovels?.length;

/** The language a novel was told in, where its reader reads another. */
export function otherLanguage({ languageCode }: VisualNovelBook) {
  if (!languageCode || !i18n.language || languageCode === i18n.language) return null;
  return i18n.t(`common.languages.${languageCode}`, languageCode);
}
