/*
 * Keeps both card shapes drawn far outside the screen and turns one of them into a PNG file on
 * request. The parent calls capture through its ref, which looks up the ViewShot of that shape in
 * frames.
 */
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import ViewShot, { type ViewShotRef } from 'react-native-view-shot';
import { palette } from '@/constants/palette';
import type { ShareCardShape } from '@/services/detail/sharing';
import { ShareCard } from './ShareCard';
import type { ShareCardsProps } from './ShareCards.types';

/**
 * A shape missing from this list has no frame, so capturing it would be rejected.
 */
const SHAPES: readonly ShareCardShape[] = ['9x16', '4x5'];
const SETTLE_MS = 100;

/** Renders the share cards off screen, so that their images are loaded before the user shares one. */
export function CapturableShareCards({ ref, ...card }: ShareCardsProps) {
  // React fills an entry when its ViewShot mounts and sets it to null when it unmounts.
  const frames = useRef<Partial<Record<ShareCardShape, ViewShotRef | null>>>({});
  useImperativeHandle(ref, () => ({
    async capture(shape) {
      await new Promise(done => setTimeout(done, SETTLE_MS));
      // A missing frame, a missing capture method and an empty result all end in the error below.
      const file = await frames.current[shape]?.capture?.();
      if (!file) throw new Error('The card is not drawn');
      return file;
    },
  }));
  return (
    <View aria-hidden style={styles.hidden}>
      {SHAPES.map(shape => (
        <ViewShot
          key={shape}
          ref={frame => {
            frames.current[shape] = frame;
          }}
          options={{ format: 'png', quality: 1, result: 'tmpfile' }}
          style={styles.frame}
        >
          <ShareCard {...card} shape={shape} />
        </ViewShot>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { position: 'absolute', top: -9999, left: -9999, opacity: 0, pointerEvents: 'none' },
  frame: { backgroundColor: palette.black },
});
