import type { ChatSliceState } from '@/redux/chatSlice';
import { isSameId, selectedChoice } from '@/services/chat/messages/messages';
import type { ChatInfo } from '@/types/chat';
import type { MediaRef } from '@/types/common';
import type { MessageChoice } from '@/types/message';

type Layer = 'foreground' | 'background';

/** Words appear one after another: a picture that was seen before its own would give away what is still to be told. */
export const isAheadOfWords = (
  { streaming, localStreaming, picturesAhead }: ChatSliceState,
  choice: MessageChoice | undefined,
) => (streaming || localStreaming) && picturesAhead !== null && isSameId(picturesAhead.choiceId, choice?._id);

const picturesOf = (chat: ChatSliceState) => {
  const live = selectedChoice(chat.streamingMessage);
  const choice = live?.mediaSnapshots?.length ? live : selectedChoice(chat.latestMessage);
  return isAheadOfWords(chat, choice) ? [] : (choice?.mediaSnapshots ?? []);
};

/** The last picture that the newest reply brings for a layer. */
export const artOfReply = (chat: ChatSliceState, layer: Layer): MediaRef | undefined =>
  picturesOf(chat).findLast(({ compositionType }) => compositionType === layer);

/** The newest reply is told, and brought no pictures at all. */
export const isWithoutArt = ({ streamingMessage, streaming, latestMessage }: ChatSliceState) =>
  !streamingMessage && !streaming && latestMessage !== null && !selectedChoice(latestMessage)?.mediaSnapshots?.length;

export const coverOf = (chat: ChatInfo | null): MediaRef | undefined =>
  chat?.storylineSnapshot?.cover ?? chat?.storylineSnapshot?.characterSnapshots?.[0]?.cover;

export interface Art {
  foreground?: MediaRef;
  background?: MediaRef;
}

/** The scene stays until another takes its place; the figure gives way to the cover where a reply has none. */
export function nextArt(shown: Art, reply: Art & { isBare: boolean; cover?: MediaRef }): Art {
  const foreground = reply.foreground ?? (reply.isBare ? reply.cover : (shown.foreground ?? reply.cover));
  const background = reply.background ?? shown.background;
  return foreground === shown.foreground && background === shown.background ? shown : { foreground, background };
}
