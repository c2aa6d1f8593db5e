/*
 * Picks the art for a chat from the latest reply's pictures, the cover and what was shown before.
 */
import { useState } from 'react';
import { useAppSelector } from '@/redux/store';
import {
  type ChatArt,
  chooseNextChatArt,
  findChatCoverPicture,
  findLastReplyPicture,
  hasReplyWithoutPictures,
} from './chatArt';

export function useChatArt(): ChatArt {
  const foreground = useAppSelector(({ chat }) => findLastReplyPicture(chat, 'foreground'));
  const background = useAppSelector(({ chat }) => findLastReplyPicture(chat, 'background'));
  const isBare = useAppSelector(({ chat }) => hasReplyWithoutPictures(chat));
  const cover = useAppSelector(({ chat }) => findChatCoverPicture(chat.chatInfo));
  const [shown, setShown] = useState<ChatArt>({});
  const next = chooseNextChatArt(shown, { foreground, background, isBare, cover });
  // Setting state while rendering ends only because an unchanged choice returns the same object; a
  // fresh equal one would loop.
  if (next !== shown) setShown(next);
  return next;
}
