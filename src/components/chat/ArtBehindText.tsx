import { type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { useScrollSubscription } from '@/components/layout/ScrollProvider';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import { useArtEdge, useEdgeMotion } from './ArtAbove';
import { ArtLayers } from './ArtLayers';
import { useMessagesHidden } from './ChatContext';
import type { Art } from './chatArt';

/** Takes how far down the list the story begins that is to be read. */
export type TextEdge = RefObject<((start: number) => void) | null>;

/** The art out of focus wherever text lies over it: the lines of a face would be read along with the words. */
export function ArtBehindText({ art, edge }: { art: Art; edge: TextEdge }) {
  const { height } = useWindowDimensions();
  const isHidden = useMessagesHidden();
  const artEnd = useArtEdge();
  const motion = useEdgeMotion(artEnd);
  const [edgeAt, setEdge] = useState(0);
  const place = useRef({ start: 0, scrolled: 0 });
  const move = (change: Partial<typeof place.current>) => {
    const { start, scrolled } = Object.assign(place.current, change);
    setEdge(Math.round(Math.min(height, Math.max(0, start - scrolled))));
  };
  useImperativeHandle(edge, () => start => move({ start }));
  useScrollSubscription(({ nativeEvent }) => move({ scrolled: nativeEvent.contentOffset?.y ?? 0 }));
  if (isHidden) return null;
  // Sharp below the art's edge, it would show between the lines.
  const top = Math.max(0, edgeAt - FADE, artEnd - FADE);
  // Below the art the place alone gives the light: whoever stands in it would be a stain behind the words.
  const light = artEnd > 0 && art.background?.url ? { background: art.background } : art;
  return (
    <TransitionView style={[styles.place, motion, { top }, top > 0 && SOFT_TOP]}>
      <TransitionView style={[styles.art, motion, { top: -top, height }]}>
        <ArtLayers {...light} isSoft="lit" />
      </TransitionView>
    </TransitionView>
  );
}

/** Over this height the art goes out of focus, above the first line. */
const FADE = 40;
const SOFT_TOP = webStyle({ maskImage: `linear-gradient(to bottom, transparent, black ${FADE}px)` });

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  art: { position: 'absolute', left: 0, right: 0, backgroundColor: palette.black },
});
