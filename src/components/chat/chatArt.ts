import type { ChatSliceState } from '@/redux/chatSlice';
import { selectedChoice } from '@/services/chat/messages/messages';
import type { ChatInfo } from '@/types/chat';
import type { MediaRef } from '@/types/common';

type Layer = 'foreground' | 'background';

const picturesOf = ({ streamingMessage, latestMessage }: ChatSliceState) => {
  const live = selectedChoice(streamingMessage)?.mediaSnapshots;
  return live?.length ? live : (selectedChoice(latestMessage)?.mediaSnapshots ?? []);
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
