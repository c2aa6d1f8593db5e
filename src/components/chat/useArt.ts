import { useState } from 'react';
import { useAppSelector } from '@/redux/store';
import { type Art, artOfReply, coverOf, isWithoutArt, nextArt } from './chatArt';

export function useArt(): Art {
  const foreground = useAppSelector(({ chat }) => artOfReply(chat, 'foreground'));
  const background = useAppSelector(({ chat }) => artOfReply(chat, 'background'));
  const isBare = useAppSelector(({ chat }) => isWithoutArt(chat));
  const cover = useAppSelector(({ chat }) => coverOf(chat.chatInfo));
  const [shown, setShown] = useState<Art>({});
  const next = nextArt(shown, { foreground, background, isBare, cover });
  if (next !== shown) setShown(next);
  return next;
}
