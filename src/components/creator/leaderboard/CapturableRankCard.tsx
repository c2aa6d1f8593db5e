/*
 * Wraps RankCard in a ViewShot and gives the parent a single method, capture, through the ref. The
 * parent gets a temporary PNG file and never touches the ViewShot itself.
 */
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import ViewShot, { type ViewShotRef } from 'react-native-view-shot';
import { i18n } from '@/config/i18n';
import { RankCard } from './RankCard';
import type { CapturableRankCardProps } from './RankCard.types';

/** Renders the card off screen, so that its images are loaded before the user shares it. */
export function CapturableRankCard({ ref, ...card }: CapturableRankCardProps) {
  const frame = useRef<ViewShotRef>(null);
  useImperativeHandle(ref, () => ({
    async capture() {
      const file = await frame.current?.capture?.();
      // Thrown if the frame is not mounted or yields no file, so that callers never receive an
      // empty result and can handle it like other failures.
      if (!file) throw new Error(i18n.t('common.shareRefNotAvailable'));
      return file;
    },
  }));
  return (
    <View aria-hidden style={styles.hidden}>
      <ViewShot ref={frame} options={{ format: 'png', quality: 1, result: 'tmpfile' }}>
        <RankCard {...card} />
      </ViewShot>
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { position: 'absolute', top: -9999, left: -9999, opacity: 0, pointerEvents: 'none' },
});
