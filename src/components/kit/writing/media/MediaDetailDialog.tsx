/*
 * Centres `MediaDetail` in a modal panel on the sheet layer and derives the sizes of both from the
 * window. The entry id is the `key`, so showing another entry resets the chosen crop.
 */
import { StyleSheet, View } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { Portal } from '@/components/layout/Portal';
import { palette } from '@/constants/palette';
import { AnimatedModal } from '../../modal/AnimatedModal';
import { MediaDetail, type MediaDetailProps } from './MediaDetail';

/** Used in wide windows; narrow windows show `MediaItemPage` instead. */
export function MediaDetailDialog(props: MediaDetailProps & { label: string }) {
  const { windowWidth, windowHeight } = useLayoutContext();
  // Leaves at least 20 on each side: a window 500 wide gives a panel of 460.
  const width = Math.min(480, windowWidth - 40);
  // A limit, not a fixed height. In a window 800 high the panel can grow to 680, and the preview
  // inside takes 256 of it.
  const maxHeight = Math.min(windowHeight * 0.85, 700);
  return (
    <Portal layer="sheet">
      <AnimatedModal modal={{ onClose: props.onClose }} label={props.label} style={styles.place}>
        <View style={[styles.panel, { width, maxHeight }]}>
          <MediaDetail
            key={props.entryId}
            {...props}
            width={width}
            height={Math.min(Math.round(windowHeight * 0.32), 300)}
          />
        </View>
      </AnimatedModal>
    </Portal>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  panel: {
    overflow: 'hidden',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[650],
  },
});
