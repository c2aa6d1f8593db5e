import { type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { useScrollSubscription } from '@/components/layout/ScrollProvider';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import { useAreMessagesHidden } from './ChatContext';
import { CrossfadingChatArt } from './CrossfadingChatArt';
import type { ChatArt } from './chatArt';
import { useArtBottomTransitionStyle, useArtBottomY } from './chatArtArea';
import { useColourBehindPanels } from './colours';

/**
 * Function that is called with the y position in the list, in pixels, at which the visible part of the story begins.
 */
export type VisibleStoryTopSetterRef = RefObject<((start: number) => void) | null>;

/**
 * Background of the text: one dark colour if the art has its own area above the story, otherwise the blurred art,
 * because sharp details make text hard to read.
 */
export function StoryTextBackground({ art, edge }: { art: ChatArt; edge: VisibleStoryTopSetterRef }) {
  const { height } = useWindowDimensions();
  const isHidden = useAreMessagesHidden();
  const artEnd = useArtBottomY();
  const motion = useArtBottomTransitionStyle(artEnd);
  const backgroundColor = useColourBehindPanels();
  const [edgeAt, setEdge] = useState(0);
  const place = useRef({ start: 0, scrolled: 0 });
  const move = (change: Partial<typeof place.current>) => {
    const { start, scrolled } = Object.assign(place.current, change);
    setEdge(Math.round(Math.min(height, Math.max(0, start - scrolled))));
  };
  useImperativeHandle(edge, () => start => move({ start }));
  useScrollSubscription(({ nativeEvent }) => move({ scrolled: nativeEvent.contentOffset?.y ?? 0 }));
  if (isHidden) return null;
  if (artEnd > 0) return <TransitionView style={[styles.place, motion, { top: artEnd, backgroundColor }]} />;
  const top = Math.max(0, edgeAt - BLUR_FADE_HEIGHT_PX);
  return (
    <View style={[styles.place, { top }, top > 0 && SOFT_TOP]}>
      <View style={[styles.art, { top: -top, height }]}>
        <CrossfadingChatArt {...art} isSoft />
      </View>
    </View>
  );
}

const BLUR_FADE_HEIGHT_PX = 40;
const SOFT_TOP = webStyle({ maskImage: `linear-gradient(to bottom, transparent, black ${BLUR_FADE_HEIGHT_PX}px)` });

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  art: { position: 'absolute', left: 0, right: 0, backgroundColor: palette.black },
});
