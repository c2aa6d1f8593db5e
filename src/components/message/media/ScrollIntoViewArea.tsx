import { type ReactNode, useEffect, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { MediaThatPushesChatArtAway } from '@/components/chat/chatArtArea';

interface Props {
  isMade?: boolean;
  /** The content is ready, and the user has opened it. */
  isWanted?: boolean;
  children: ReactNode;
}

/** Without scrolling, new content may be hidden behind other pictures at the end of the reply. */
export function ScrollIntoViewArea({ isMade = false, isWanted = false, children }: Props) {
  const { scrollBy, mediaSeen } = useChat();
  const { height } = useWindowDimensions();
  const place = useRef<View>(null);
  const isToBeSeen = isMade || isWanted;
  useEffect(() => {
    if (!isToBeSeen) return;
    const look = () =>
      place.current?.measureInWindow((_x, top) => {
        if (top < 0 || top > height / 2) scrollBy(top - BELOW_HEADER);
      });
    const timers = LOOKS_MS.map(wait => setTimeout(look, wait));
    return () => timers.forEach(clearTimeout);
  }, [isToBeSeen, height, scrollBy]);
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(mediaSeen, LOOKS_MS.at(-1)! + 100);
    return () => clearTimeout(timer);
  }, [isWanted, mediaSeen]);
  return (
    <MediaThatPushesChatArtAway>
      <View ref={place}>{children}</View>
    </MediaThatPushesChatArtAway>
  );
}

const BELOW_HEADER = 140;
/** In ms: checks several times, because the list may still be scrolling to its end. */
const LOOKS_MS = [50, 600, 1200];
