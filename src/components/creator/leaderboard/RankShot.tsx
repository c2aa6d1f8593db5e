import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import ViewShot, { type ViewShotRef } from 'react-native-view-shot';
import { i18n } from '@/config/i18n';
import { RankCard } from './RankCard';
import type { RankShotProps } from './RankCard.types';

/** The card of a place on the board, drawn out of sight so that its pictures are there when it is asked for. */
export function RankShot({ ref, ...card }: RankShotProps) {
  const frame = useRef<ViewShotRef>(null);
  useImperativeHandle(ref, () => ({
    async capture() {
      const file = await frame.current?.capture?.();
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
