/*
 * Deletes and edits story media on the server and keeps the shown list and the chat's replies in
 * step. A delete removes the picture from the list first and puts it back on failure, while an
 * edit changes the list only once the new picture is known. Both show the app's loading state
 * during the request and report errors themselves, so callers needn't catch them.
 */
import { i18n } from '@/config/i18n';
import { MANA_MULTIPLIER } from '@/constants/money';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { isNoResponseError } from '@/helpers/net/networkError';
import { deleteRecordIfExists } from '@/helpers/net/retries';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { removeMediaFromReply, replaceEditedMediaInReply } from '@/helpers/story/mediaOfReply';
import { setLoading } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { publishReplyMediaChange } from '@/services/chat/adaptation/replyMediaChanges';
import { showMessage } from '@/services/dialogs';
import { showRequestError } from '@/services/requestErrors';
import type { MediaRecord } from '@/types/media';

type SetItems = (change: (shown: readonly MediaRecord[]) => readonly MediaRecord[]) => void;

/**
 * The finally clears the loading state after a failure too, before the caller's catch shows its
 * message.
 */
async function whileLoading<T>(work: () => Promise<T>) {
  store.dispatch(setLoading(true));
  try {
    return await work();
  } finally {
    store.dispatch(setLoading(false));
  }
}

export async function deleteStoryMedia(chatId: string, media: MediaRecord, setItems: SetItems) {
  let place = 0;
  setItems(shown => {
    place = shown.findIndex(({ _id }) => _id === media._id);
    return shown.filter(({ _id }) => _id !== media._id);
  });
  try {
    await whileLoading(() => deleteRecordIfExists(`chats/${chatId}/storyMedia/${media._id}`));
    publishReplyMediaChange({ chatId, mediaId: media._id, make: choice => removeMediaFromReply(choice, media._id) });
  } catch (error) {
    // A picture that wasn't in the list has place -1, which toSpliced would count from the end, so
    // it is raised to 0.
    setItems(shown => shown.toSpliced(Math.max(0, place), 0, media));
    showMessage(userErrorMessage(error), 'error');
  }
}

interface Edited {
  media: MediaRecord;
  cost?: { totalCost?: number };
}

/** Signed URLs differ with each request, so only the part before the query is compared. */
const fileOf = (url = '') => url.split('?')[0];
/**
 * Five looks have four waits between them, so 12 seconds of waiting at most, besides the requests.
 */
const LOOKS = 5;
const LOOK_EVERY_MS = 3000;

/** If only the response was lost, the picture is already edited and must not be edited and paid for again. */
async function findEdited({ _id, url }: MediaRecord): Promise<Edited | null> {
  for (let look = 0; look < LOOKS; look++) {
    if (look) await new Promise(resolve => setTimeout(resolve, LOOK_EVERY_MS));
    // A failed look counts as no answer yet, and the loop goes on.
    const answer = await api.get<{ media?: MediaRecord }>(`media/${_id}`).catch(() => null);
    const media = answer?.data?.media;
    if (media?.url && fileOf(media.url) !== fileOf(url)) return { media };
  }
  return null;
}

async function askForEdit(media: MediaRecord, editPrompt: string) {
  try {
    const path = `media/${media._id}/edit-replace`;
    return (await api.post<Edited>(path, { editPrompt }, { timeoutMs: LONG_REQUEST_TIMEOUT_MS })).data;
  } catch (error) {
    // Other errors mean that the server did answer, so they are rethrown without looking. If the
    // looks find nothing, the first error is thrown.
    const found = isNoResponseError(error) && (await findEdited(media));
    if (found) return found;
    throw error;
  }
}

/** Returns nothing if the edit was refused. */
export async function editStoryMedia(chatId: string, media: MediaRecord, editPrompt: string, setItems: SetItems) {
  const { _id } = media;
  try {
    const data = await whileLoading(() => askForEdit(media, editPrompt));
    // An edit found by looking carries no cost, so its message names none.
    const cost = ((data.cost?.totalCost ?? 0) * MANA_MULTIPLIER).toFixed(2);
    showMessage(data.cost ? i18n.t('galleryTab.imageEditedSuccess', { cost }) : i18n.t('editCharacter.imageEdited'));
    // Fields from the server win, and those it leaves out keep their shown values.
    setItems(shown => shown.map(one => (one._id === _id ? { ...one, ...data.media } : one)));
    publishReplyMediaChange({ chatId, mediaId: _id, make: choice => replaceEditedMediaInReply(choice, data.media) });
    return data.media;
  } catch (error) {
    showRequestError(error, { chatId });
  }
}
