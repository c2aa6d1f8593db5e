/*
 * Chooses the art to show from the pictures of the replies and the chat's cover, taking into
 * account what is shown already.
 */
import { useState } from 'react';
import { useAppSelector } from '@/redux/store';
import {
  type ChatArt,
  chatCoverPicture,
  chooseNextChatArt,
  findLastReplyPicture,
  hasReplyWithoutPictures,
} from './chatArt';

export function useArt(): ChatArt {
  const foreground = useAppSelector(({ chat }) => findLastReplyPicture(chat, 'foreground'));
  const background = useAppSelector(({ chat }) => findLastReplyPicture(chat, 'background'));
  const isBare = useAppSelector(({ chat }) => hasReplyWithoutPictures(chat));
  const cover = useAppSelector(({ chat }) => chatCoverPicture(chat.chatInfo));
  const [shown, setShown] = useState<ChatArt>({});
  const next = chooseNextChatArt(shown, { foreground, background, isBare, cover });
  // Setting state during render makes React render again at once. This settles only because an
  // unchanged choice returns the same object.
  if (next !== shown) setShown(next);
  return next;
}
