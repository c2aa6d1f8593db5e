/*
 * Decides which pictures accompany the chat. Pictures come from the streaming reply once it has
 * some, otherwise from the latest message, and are withheld while their text is still appearing.
 * `chooseNextChatArt` then combines the reply's pictures with those already shown and the cover.
 */
import type { ChatSliceState } from '@/redux/chatSlice';
import { isSameId, selectedChoice } from '@/services/chat/messages/messages';
import type { ChatInfo } from '@/types/chat';
import type { MediaRef } from '@/types/common';
import type { MessageChoice } from '@/types/message';

type Layer = 'foreground' | 'background';

/**
 * Text appears word by word, so a picture must not be shown before its own paragraph: it would reveal what happens
 * next.
 */
export const isPictureWaitingForText = (
  { streaming, localStreaming, picturesAhead }: ChatSliceState,
  choice: MessageChoice | undefined,
) => (streaming || localStreaming) && picturesAhead !== null && isSameId(picturesAhead.choiceId, choice?._id);

const picturesOf = (chat: ChatSliceState) => {
  const live = selectedChoice(chat.streamingMessage);
  const choice = live?.mediaSnapshots?.length ? live : selectedChoice(chat.latestMessage);
  // A waiting picture yields an empty list, not the previous reply's pictures; `chooseNextChatArt`
  // keeps what is shown.
  return isPictureWaitingForText(chat, choice) ? [] : (choice?.mediaSnapshots ?? []);
};

export const findLastReplyPicture = (chat: ChatSliceState, layer: Layer): MediaRef | undefined =>
  picturesOf(chat).findLast(({ compositionType }) => compositionType === layer);

export const hasReplyWithoutPictures = ({ streamingMessage, streaming, latestMessage }: ChatSliceState) =>
  !streamingMessage && !streaming && latestMessage !== null && !selectedChoice(latestMessage)?.mediaSnapshots?.length;

export const findChatCoverPicture = (chat: ChatInfo | null): MediaRef | undefined =>
  chat?.storylineSnapshot?.cover ?? chat?.storylineSnapshot?.characterSnapshots?.[0]?.cover;

export interface ChatArt {
  foreground?: MediaRef;
  background?: MediaRef;
}

export function chooseNextChatArt(shown: ChatArt, reply: ChatArt & { isBare: boolean; cover?: MediaRef }): ChatArt {
  // A bare reply brings back the cover, even over a shown character. Otherwise the cover only
  // fills an empty foreground.
  const foreground = reply.foreground ?? (reply.isBare ? reply.cover : (shown.foreground ?? reply.cover));
  const background = reply.background ?? shown.background;
  // Returns the same object if nothing changed, so callers can compare by identity. Pictures are
  // compared by reference too: an equal copy counts as a change.
  return foreground === shown.foreground && background === shown.background ? shown : { foreground, background };
}
