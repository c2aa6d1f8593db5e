/*
 * Chooses the message and the pictures that the media area of a chat shows. Both hooks remember in
 * state what was shown before and pass it to a chooser, so the result depends on earlier renders
 * as well as on the store. That memory is updated during rendering, guarded by a comparison that
 * stops the repetition.
 */
import night from '@assets/vesk/defaultCover.png';
import { Asset } from 'expo-asset';
import { useState } from 'react';
import { useChatState } from '@/components/chat/ChatContext';
import {
  type ChatArt,
  chooseNextChatArt,
  findChatCoverPicture,
  isPictureWaitingForText,
} from '@/components/chat/chatArt';
import { useAppSelector } from '@/redux/store';
import { selectedChoice } from '@/services/chat/messages/messages';
import { findMessageForMediaPanel, hasMediaInChoice } from '@/services/message/media/replyMedia';
import type { Message, MessageChoice } from '@/types/message';

/**
 * One shared array, so that a missing list is the same object in each render.
 */
const NO_MESSAGES: Message[] = [];

export function useMessageWithShownMedia(makingId?: string) {
  const messages = useChatState(state => state.messages) ?? NO_MESSAGES;
  const viewedId = useAppSelector(({ chat }) => chat.viewedMessageId);
  const toldId = useAppSelector(({ chat }) => chat.streamingMessage?._id);
  const [before, setBefore] = useState<Message>();
  const shown = findMessageForMediaPanel({ messages, viewedId, toldId, makingId, before });
  // Remembers the last message with media. While another chat is loading, the list is empty and the message is
  // forgotten.
  const kept = !messages.length ? undefined : hasMediaInChoice(selectedChoice(shown)) ? shown : before;
  if (kept !== before) setBefore(kept);
  return messages.length ? shown : undefined;
}

export function useReplyForegroundAndBackgroundPictures(choice?: MessageChoice): ChatArt {
  const cover = useAppSelector(({ chat }) => findChatCoverPicture(chat.chatInfo));
  const isKnown = useAppSelector(({ chat }) => chat.chatInfo !== null);
  const isAhead = useAppSelector(({ chat }) => isPictureWaitingForText(chat, choice));
  const [shown, setShown] = useState<ChatArt>({});
  // The newest picture of a layer that has a url; later entries without one are skipped. While the
  // picture is ahead of the text, both layers count as absent.
  const last = (layer: string) =>
    isAhead
      ? undefined
      : choice?.mediaSnapshots?.findLast(({ compositionType, url }) => compositionType === layer && url);
  const reply = { foreground: last('foreground'), background: last('background') };
  const next = chooseNextChatArt(shown, { ...reply, isBare: false, cover });
  // Rendering settles only once `chooseNextChatArt` returns `shown` itself, so it must not build a
  // new object when nothing changes.
  if (next !== shown) setShown(next);
  // The night picture waits until the chat info is known, so it does not flash up before a cover.
  // It is not stored in `shown` and so never counts as the previous picture.
  return isKnown && !next.foreground?.url && !next.background?.url ? nightArt() : next;
}

let shownNight: ChatArt | undefined;
/** Cached, because a new object would start the fade-in again. */
function nightArt() {
  shownNight ??= { background: { url: Asset.fromModule(night as unknown as number).uri } };
  return shownNight;
}
