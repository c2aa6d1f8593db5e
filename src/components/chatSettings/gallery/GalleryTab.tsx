/*
 * Feeds the gallery of one chat from two sources, a collection record and a paged list of story
 * media, and passes both on with the handlers that delete and edit pictures. Both requests wait
 * for a signed-in user and start afresh under a new key when the chat or user changes. A chat
 * update reloads the two together, while deletes and edits change the paged list in place through
 * its setItems.
 */
import { useState } from 'react';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { ChatGalleryCollection, StoryMediaPage } from '@/types/gallery';
import type { MediaRecord } from '@/types/media';
import { useReloadOnChatUpdate } from '../useReloadOnChatUpdate';
import { GalleryCollection } from './GalleryCollection';
import { type GalleryFilter, STORY_MEDIA_FILTER_PARAMS } from './galleryRules';
import { deleteStoryMedia, editStoryMedia } from './storyMedia';

const PAGE_SIZE = 24;

export function GalleryTab({ chatInfo: { _id: chatId } }: { chatInfo: ChatInfo }) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const [filter, setFilter] = useState<GalleryFilter>('all');
  // Keeps the last filter that shows generated media, so that returning to it needs no new request.
  const [made, setMade] = useState<GalleryFilter>('all');
  const path = `chats/${chatId}`;

  const collection = useServerRecord({
    key: `${chatId} ${userId}`,
    enabled: Boolean(userId),
    load: async signal => (await api.get<ChatGalleryCollection>(`${path}/gallery/collection`, { signal })).data,
  });
  const creations = usePagedList<MediaRecord>({
    key: `${chatId} ${userId} ${made}`,
    enabled: Boolean(userId),
    load: async (page = 1, signal) => {
      const params = { page, pageSize: PAGE_SIZE, ...STORY_MEDIA_FILTER_PARAMS[made] };
      const { data } = await api.get<StoryMediaPage>(`${path}/storyMedia`, { params, signal });
      // Page 1 with hasNext true gives next 2; undefined marks the end of the list.
      return { items: data.data, total: data.totalCount, next: data.hasNext ? page + 1 : undefined };
    },
  });
  useReloadOnChatUpdate(() => {
    void collection.reload();
    void creations.refresh();
  });
  return (
    <GalleryCollection
      chatId={chatId}
      filter={filter}
      onChangeFilter={next => {
        setFilter(next);
        // Picking 'background', which has no entry, leaves made at its last value, say 'video', so
        // the list key stays the same.
        if (STORY_MEDIA_FILTER_PARAMS[next]) setMade(next);
      }}
      collection={collection}
      creations={creations}
      onDeleteCreation={async media => {
        await deleteStoryMedia(chatId, media, creations.setItems);
        // deleteStoryMedia handles a failed request itself, so the collection is reloaded after a
        // failure too.
        await collection.reload();
      }}
      onEditCreation={(media, prompt) => editStoryMedia(chatId, media, prompt, creations.setItems)}
    />
  );
}
