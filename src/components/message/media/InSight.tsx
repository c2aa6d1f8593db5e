import { type ReactNode, useEffect, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { MeetsArt } from '@/components/chat/ArtAbove';
import { useChat } from '@/components/chat/ChatContext';

interface Props {
  isMade?: boolean;
  /** It is there, and somebody wants to see it. */
  isWanted?: boolean;
  children: ReactNode;
}

/**
 * Has its place in sight when it begins to be made, or is wanted again: whoever asks for it at the end of a reply may have
 * other pictures before them, and would see nothing happen.
 */
export function InSight({ isMade = false, isWanted = false, children }: Props) {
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
    <MeetsArt>
      <View ref={place}>{children}</View>
    </MeetsArt>
  );
}

const BELOW_HEADER = 140;
/** The list follows its end for a while when that moves, and takes the reader along. */
const LOOKS_MS = [50, 600, 1200];
