import { useEffect, useState } from 'react';
import { selectPlayer } from '@/redux/playerSlice';
import { useAppSelector } from '@/redux/store';

const LEFT_ALONE_MS = 8000;
const OPENED_BY_STORY_MS = 4000;

/** Whether the player is open on a page that normally shows only its handle. */
export function useIsPlayerOpened(path: string) {
  const [touched, setTouched] = useState<{ path: string; forMs: number } | null>(null);
  const playingChat = useAppSelector(state => {
    const { isPlaying, context } = selectPlayer(state);
    return isPlaying && context?.type === 'story' ? context.id : null;
  });
  const isStreaming = useAppSelector(({ chat }) => chat.streaming || chat.localStreaming);
  const [shownChat, setShownChat] = useState<string | null>(null);
  // While a reply is streaming, the player stays closed, because it would cover the text.
  if (playingChat !== shownChat && !(playingChat && isStreaming)) {
    setShownChat(playingChat);
    if (playingChat) setTouched({ path: `/chats/${playingChat}`, forMs: OPENED_BY_STORY_MS });
  }
  const isOut = touched?.path === path;
  const touch = () => setTouched({ path, forMs: LEFT_ALONE_MS });
  useEffect(() => {
    if (!touched) return;
    const goBack = setTimeout(setTouched, touched.forMs, null);
    return () => clearTimeout(goBack);
  }, [touched]);
  return {
    isOut,
    toggle: () => (isOut ? setTouched(null) : touch()),
    whileTouched: isOut ? { onTouchStart: touch, onMouseEnter: touch, onMouseDown: touch, onFocus: touch } : {},
  };
}
