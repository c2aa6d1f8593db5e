import { type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useScrollSubscription } from '@/components/layout/ScrollProvider';
import { palette } from '@/constants/palette';
import { ArtLayers } from './ArtLayers';
import { ART_FADE, artFade, useArtRoom } from './artRoom';
import { useChatState } from './ChatContext';
import type { Art } from './chatArt';

/** Takes how far down the list the story begins that is to be read. */
export type TextEdge = RefObject<((start: number) => void) | null>;

/** The art out of focus wherever text lies over it: the lines of a face would be read along with the words. */
export function ArtBehindText({ art, edge }: { art: Art; edge: TextEdge }) {
  const { height } = useWindowDimensions();
  const isHidden = useChatState(({ visibility, temporaryHide }) => visibility === 'hide' || temporaryHide);
  const room = useArtRoom();
  const [edgeAt, setEdge] = useState(0);
  const place = useRef({ start: 0, scrolled: 0 });
  const move = (change: Partial<typeof place.current>) => {
    const { start, scrolled } = Object.assign(place.current, change);
    setEdge(Math.round(Math.min(height, Math.max(0, start - scrolled))));
  };
  useImperativeHandle(edge, () => start => move({ start }));
  useScrollSubscription(({ nativeEvent }) => move({ scrolled: nativeEvent.contentOffset?.y ?? 0 }));
  if (isHidden) return null;
  // Where the list has its own edge, the art goes out of focus with it.
  const top = room ? Math.max(room, room + edgeAt - ART_FADE) : edgeAt;
  return (
    <View style={[styles.place, { top }, room > 0 && artFade]}>
      <View style={[styles.art, { top: -top, height }]}>
        <ArtLayers {...art} isSoft />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  art: { position: 'absolute', left: 0, right: 0, backgroundColor: palette.black },
});
