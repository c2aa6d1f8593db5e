import { i18n } from '@/config/i18n';
import { MANA_MULTIPLIER } from '@/constants/money';
import { api } from '@/helpers/net/api';
import { deleteForGood } from '@/helpers/net/twice';
import { whatFailed } from '@/helpers/net/whatFailed';
import { withEdited, withoutMade } from '@/helpers/story/madeMedia';
import { setLoading } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { say } from '@/services/ask';
import { tellMadeMedia } from '@/services/chat/adaptation/madeMedia';
import { tellRefusal } from '@/services/refusals';
import type { MediaRecord } from '@/types/media';

type SetItems = (change: (shown: readonly MediaRecord[]) => readonly MediaRecord[]) => void;

async function whileLoading<T>(work: () => Promise<T>) {
  store.dispatch(setLoading(true));
  try {
    return await work();
  } finally {
    store.dispatch(setLoading(false));
  }
}

/** Takes something made for a reply away at once; what the server keeps comes back to its place. */
export async function deleteStoryMedia(chatId: string, media: MediaRecord, setItems: SetItems) {
  let place = 0;
  setItems(shown => {
    place = shown.findIndex(({ _id }) => _id === media._id);
    return shown.filter(({ _id }) => _id !== media._id);
  });
  try {
    await whileLoading(() => deleteForGood(`chats/${chatId}/storyMedia/${media._id}`));
    tellMadeMedia({ chatId, mediaId: media._id, make: choice => withoutMade(choice, media._id) });
  } catch (error) {
    setItems(shown => shown.toSpliced(Math.max(0, place), 0, media));
    say(whatFailed(error), 'error');
  }
}

/** Has a picture changed by a description; answers it as it is then, or nothing when it was refused. */
export async function editStoryMedia(chatId: string, { _id }: MediaRecord, editPrompt: string, setItems: SetItems) {
  try {
    const { data } = await whileLoading(() =>
      api.post<{ media: MediaRecord; cost?: { totalCost?: number } }>(`media/${_id}/edit-replace`, { editPrompt }),
    );
    const cost = ((data.cost?.totalCost ?? 0) * MANA_MULTIPLIER).toFixed(2);
    say(i18n.t('galleryTab.imageEditedSuccess', { cost }));
    setItems(shown => shown.map(one => (one._id === _id ? { ...one, ...data.media } : one)));
    tellMadeMedia({ chatId, mediaId: _id, make: choice => withEdited(choice, data.media) });
    return data.media;
  } catch (error) {
    tellRefusal(error, { chatId });
  }
}
