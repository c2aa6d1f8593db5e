/*
 * Redraws or deletes single pictures of a reply and keeps the local chat in step with the server.
 * The local snapshots are changed through the chat's updateChoice, and the server is called under
 * a path built from the same place. Redrawing marks the picture first, then either merges in the
 * answer or, if the outcome is unclear, looks on the server for a replacement before reporting a
 * failure. Deleting goes the other way round: the server comes first and the local list follows.
 */
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { LONG_TIMEOUT_MS } from '@/helpers/net/transport';
import { setToast } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/ask';
import { lastDrawn } from '@/services/chat/adaptation/madeMedia';
import type { Chat } from '@/services/chat/chat';
import { isSameId } from '@/services/chat/messages/messages';
import { showRefusal } from '@/services/refusals';
import type { MediaSnapshot, MessageChoice } from '@/types/message';
import { withMedia, withoutMedia } from './media';

/** The reply whose pictures are changed. */
export interface Place {
  chat: Pick<Chat, 'chatId' | 'updateChoice'>;
  messageId: string;
  choiceId: string;
}

const url = ({ chat, messageId, choiceId }: Place, mediaId: string) =>
  `chats/${chat.chatId}/messages/${messageId}/choices/${choiceId}/media/${mediaId}`;

/**
 * Reads the snapshots inside the callback, so a change made during a long request isn't
 * overwritten with an older list.
 */
const change = ({ chat, messageId, choiceId }: Place, mediaId: string, news: Partial<MediaSnapshot>) =>
  chat.updateChoice(messageId, choiceId, ({ mediaSnapshots }) => ({
    mediaSnapshots: withMedia(mediaSnapshots, mediaId, news),
  }));

/** Redraws a picture with its own prompt or a new one. */
export async function regenerateChoiceMedia(place: Place, mediaId: string, prompt?: string, images?: string[]) {
  // Each way out below must end this mark, or the picture would appear to be in progress for good.
  change(place, mediaId, { _isRegenerating: true });
  try {
    // An empty prompt is left out, but an empty list of images is sent, because an empty array is
    // truthy.
    const body = { ...(prompt && { prompt }), ...(images && { images }) };
    const answer = await api.post<{ media?: MediaSnapshot }, { media?: MediaSnapshot }>(
      `${url(place, mediaId)}/regenerate`,
      body,
      { timeoutMs: LONG_TIMEOUT_MS },
    );
    // The media may be at either level of the answer. The flag comes after the spread so that it
    // wins over a value from the server.
    change(place, mediaId, { ...(answer.data?.media ?? answer.media), _isRegenerating: false });
    store.dispatch(setToast({ message: 'Image regenerated' }));
  } catch (reason) {
    const { status, message } = asApiError(reason);
    // Another window has already requested it, so this one waits for the same result.
    const isUnderway = status === 409;
    if (isUnderway && message) showMessage(message, 'info');
    // Without a status the request may still have reached the server, and a 404 can mean that the
    // old picture has already been replaced. Other errors are reported at once.
    const mayCome = !status || status === 404 || isUnderway;
    const pictures = mayCome ? await lookForNewPicture(place, mediaId) : undefined;
    // The server's list replaces the local one as a whole, which also removes the mark set at the
    // start.
    if (pictures) return place.chat.updateChoice(place.messageId, place.choiceId, { mediaSnapshots: pictures });
    change(place, mediaId, { _isRegenerating: false });
    // No refusal for a 409, since its message, if any, was already shown above.
    if (isUnderway) return;
    showRefusal(reason, { chatId: place.chat.chatId, otherwise: 'Regeneration failed' });
  } finally {
    // Runs after success, after failure and after both early returns.
    lastDrawn.set(place.chat.chatId);
  }
}

/**
 * The first look is immediate and four waits of 4 seconds follow, so the search lasts at least 16
 * seconds if the old picture stays.
 */
const LOOKS = 5;
const LOOK_INTERVAL_MS = 4000;

/** Only the response may be lost: the picture is searched before the user pays for another one. */
async function lookForNewPicture({ choiceId }: Place, mediaId: string) {
  for (let look = 0; look < LOOKS; look++) {
    if (look) await new Promise(resolve => setTimeout(resolve, LOOK_INTERVAL_MS));
    const answer = await api.get<MessageChoice>(`message-choices/${choiceId}`).catch(() => null);
    const pictures = answer?.data.mediaSnapshots;
    // A failed request or an answer without pictures ends the search at once, without using up the
    // remaining looks.
    if (!pictures) return undefined;
    // A redrawn picture has a new id, so the search succeeds when the old id is gone. An empty
    // list counts as well.
    if (!pictures.some(({ _id }) => isSameId(_id, mediaId))) return pictures;
  }
  return undefined;
}

/**
 * Removes the picture only on this device: the server may still finish it, and then it appears when the chat is opened
 * again.
 */
export const dropPicture = ({ chat, messageId, choiceId }: Place, mediaId: string) =>
  chat.updateChoice(messageId, choiceId, ({ mediaSnapshots }) => ({
    mediaSnapshots: withoutMedia(mediaSnapshots, mediaId),
  }));

/**
 * The picture's own id decides which entry is updated.
 */
export const keepPicture = (place: Place, picture: MediaSnapshot) => change(place, picture._id, picture);

/**
 * If the server refuses, the await throws before the local removal: the picture stays visible, and
 * the caller has to handle the error.
 */
export async function deletePicture(place: Place, mediaId: string) {
  await api.delete(url(place, mediaId));
  dropPicture(place, mediaId);
}

export async function askToDeletePicture(place: Place, mediaId: string) {
  const message = i18n.t('chat.removeLightNovelImage');
  // Anything but a confirmation leaves both the server and the local list unchanged.
  if (!(await askConfirmation({ message, confirmText: i18n.t('common.remove') }))) return;
  try {
    await deletePicture(place, mediaId);
  } catch (error) {
    showMessage(asApiError(error).message || 'Failed to delete', 'error');
  }
}
