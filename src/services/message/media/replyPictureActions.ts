/*
 * Regenerates, edits locally and deletes single pictures of a reply, keeping the chat on the
 * screen in step with the server. A ReplyLocation says which choice is meant, and each change goes
 * through chat.updateChoice. Regeneration marks the picture, sends the request and then puts in
 * the result; if the response may have been lost, it polls the server for the new picture before
 * reporting an error. Deletion asks the server first and changes the list afterwards.
 */
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { setToast } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { idOfLastChatWithFinishedMedia } from '@/services/chat/adaptation/replyMediaChanges';
import type { Chat } from '@/services/chat/chat';
import { isSameId } from '@/services/chat/messages/messages';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { showRequestError } from '@/services/requestErrors';
import type { MediaSnapshot, MessageChoice } from '@/types/message';
import { removePictureFromList, updatePictureInList } from './replyMedia';

export interface ReplyLocation {
  chat: Pick<Chat, 'chatId' | 'updateChoice'>;
  messageId: string;
  choiceId: string;
}

const url = ({ chat, messageId, choiceId }: ReplyLocation, mediaId: string) =>
  `chats/${chat.chatId}/messages/${messageId}/choices/${choiceId}/media/${mediaId}`;

/**
 * The update is passed as a function, so it works on the list as it is at that moment. Two
 * pictures regenerated at the same time would otherwise overwrite each other's result.
 */
const change = ({ chat, messageId, choiceId }: ReplyLocation, mediaId: string, changes: Partial<MediaSnapshot>) =>
  chat.updateChoice(messageId, choiceId, ({ mediaSnapshots }) => ({
    mediaSnapshots: updatePictureInList(mediaSnapshots, mediaId, changes),
  }));

export async function regenerateChoiceMedia(place: ReplyLocation, mediaId: string, prompt?: string, images?: string[]) {
  change(place, mediaId, { _isRegenerating: true });
  try {
    // An empty prompt is left out, but an empty images array is truthy and is sent.
    const body = { ...(prompt && { prompt }), ...(images && { images }) };
    const answer = await api.post<{ media?: MediaSnapshot }, { media?: MediaSnapshot }>(
      `${url(place, mediaId)}/regenerate`,
      body,
      { timeoutMs: LONG_REQUEST_TIMEOUT_MS },
    );
    // The media may be in data or directly in the answer. The flag comes after the spread so that
    // it is cleared whatever the server sends, and an answer without media leaves the old picture.
    change(place, mediaId, { ...(answer.data?.media ?? answer.media), _isRegenerating: false });
    store.dispatch(setToast({ message: 'Image regenerated' }));
  } catch (reason) {
    const { status, message } = asApiError(reason);
    // Status 409: another window has already requested the picture, so this one waits for the same result.
    const isUnderway = status === 409;
    if (isUnderway && message) showMessage(message, 'info');
    // Without a status, or with 404 or 409, the picture may still arrive. Status 500 or 402, for
    // example, goes straight to the error.
    const mayCome = !status || status === 404 || isUnderway;
    const pictures = mayCome ? await lookForNewPicture(place, mediaId) : undefined;
    // The server's list replaces the whole local one, including its _isRegenerating flags.
    if (pictures) return place.chat.updateChoice(place.messageId, place.choiceId, { mediaSnapshots: pictures });
    change(place, mediaId, { _isRegenerating: false });
    // For 409 the server's message was already shown above, so no error follows.
    if (isUnderway) return;
    showRequestError(reason, { chatId: place.chat.chatId, otherwise: 'Regeneration failed' });
  } finally {
    // Runs after success, failure and the early returns alike.
    idOfLastChatWithFinishedMedia.set(place.chat.chatId);
  }
}

/**
 * Five looks with four pauses of 4000 ms take at least 16 seconds if the old picture stays in the
 * list.
 */
const LOOKS = 5;
const LOOK_INTERVAL_MS = 4000;

/** Searches for the new picture after a lost response, so that the user doesn't pay for another one. */
async function lookForNewPicture({ choiceId }: ReplyLocation, mediaId: string) {
  for (let look = 0; look < LOOKS; look++) {
    if (look) await new Promise(resolve => setTimeout(resolve, LOOK_INTERVAL_MS));
    const answer = await api.get<MessageChoice>(`message-choices/${choiceId}`).catch(() => null);
    const pictures = answer?.data.mediaSnapshots;
    // A failed request or an answer without pictures ends the search instead of using up the
    // remaining looks.
    if (!pictures) return undefined;
    // A regenerated picture has a new _id, so the absence of the old one shows that it is
    // finished.
    if (!pictures.some(({ _id }) => isSameId(_id, mediaId))) return pictures;
  }
  return undefined;
}

/** The server may still finish the picture, and then it appears when the chat is opened again. */
export const removePictureLocally = ({ chat, messageId, choiceId }: ReplyLocation, mediaId: string) =>
  chat.updateChoice(messageId, choiceId, ({ mediaSnapshots }) => ({
    mediaSnapshots: removePictureFromList(mediaSnapshots, mediaId),
  }));

export const updatePictureLocally = (place: ReplyLocation, picture: MediaSnapshot) =>
  change(place, picture._id, picture);

export async function deleteReplyPicture(place: ReplyLocation, mediaId: string) {
  // If this request fails, the error skips the next line and the picture stays in the list.
  await api.delete(url(place, mediaId));
  removePictureLocally(place, mediaId);
}

export async function askToDeletePicture(place: ReplyLocation, mediaId: string) {
  const message = i18n.t('chat.removeLightNovelImage');
  if (!(await askConfirmation({ message, confirmText: i18n.t('common.remove') }))) return;
  try {
    await deleteReplyPicture(place, mediaId);
  } catch (error) {
    showMessage(asApiError(error).message || i18n.t('audioGen.error.delete'), 'error');
  }
}
