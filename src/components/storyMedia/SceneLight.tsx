import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ArtLayers } from '@/components/chat/ArtLayers';
import type { Art } from '@/components/chat/chatArt';
import { READING_WIDTH } from '@/constants/layout';
import { IS_WEB } from '@/constants/platform';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { selectedChoice } from '@/services/chat/messages/messages';
import { useArtOf, useMessageBeside } from './useBeside';

/** The place gives the light: whoever stands in it would only be a stain. */
const lightOf = ({ foreground, background }: Art): Art => (background?.url ? { background } : { foreground });

/** Out of focus, a picture is pale at its edges: this part of its width has its full colours. */
const [FROM, TO] = [0.15, 0.82];

/** Where the picture beside the chat ends, it goes out of focus, and so over into the light behind the words. */
export function SceneEdge({ art, artWidth }: { art: Art; artWidth: number }) {
  // Without a mask it would hide the picture.
  if (!IS_WEB) return null;
  return (
    <>
      <View style={[StyleSheet.absoluteFill, EDGE]}>
        <View style={[styles.place, placed(artWidth, artWidth * (1 - 1 / TO), 1 / TO)]}>
          <ArtLayers {...lightOf(art)} isSoft />
        </View>
      </View>
      <View style={[StyleSheet.absoluteFill, DUSK]} />
    </>
  );
}

/**
 * The place of the story goes on behind the words, as in a mirror that stands where its picture ends: no edge is seen
 * between them. `isAround` lies over the grounds of the messages, and leaves the words alone.
 */
export function SceneLight({ artWidth, isAround = false }: { artWidth: number; isAround?: boolean }) {
  const art = useArtOf(selectedChoice(useMessageBeside()));
  const [width, setWidth] = useState(0);
  const stretch = width / (artWidth * (TO - FROM));
  const margin = Math.round((width - READING_WIDTH) / 2);
  if (isAround && !IS_WEB) return null;
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.light, isAround && around(Math.max(0, margin))]}
    >
      <View style={[styles.place, placed(artWidth, TO * artWidth * stretch, -stretch)]}>
        <ArtLayers {...lightOf(art)} isSoft={isAround || 'lit'} />
      </View>
    </View>
  );
}

/** The light is as weak there as where it goes on, behind the words. */
const DUSK = gradientStyle('to left', 'rgba(9,6,17,0.48)', 'rgba(9,6,17,0.2) 70px', 'rgba(9,6,17,0) 180px');

const placed = (width: number, translateX: number, scaleX: number): ViewStyle => ({
  width,
  transform: [{ translateX }, { scaleX }],
});

const EDGE = webStyle({ maskImage: 'linear-gradient(to left, black, transparent 64px)' });

/** Full beside the picture, and spent where the words begin; faint on their other side. */
const around = (margin: number) =>
  webStyle({
    maskImage: `linear-gradient(to right, black, rgb(0 0 0/0.55) ${margin * 0.4}px, rgb(0 0 0/0.15) ${margin * 0.8}px, transparent ${margin}px, transparent calc(100% - ${margin}px), rgb(0 0 0/0.3))`,
  });

const styles = StyleSheet.create({
  // Over the line that parts the two, which would be the only edge between them.
  light: { ...StyleSheet.absoluteFill, left: -StyleSheet.hairlineWidth, overflow: 'hidden', pointerEvents: 'none' },
  place: { position: 'absolute', top: 0, bottom: 0, left: 0, transformOrigin: 'left' },
});
