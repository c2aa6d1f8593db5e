/*
 * Shows a manga page in a full-screen viewer and switches between the whole page and an enlarged
 * area with each press. A press stores the touched point, the stored point makes the picture
 * larger, and a layout effect then scrolls that point to the middle. Pressing again clears the
 * point and returns to the whole page.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type GestureResponderEvent, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MediaViewerButton, MediaViewerFrame, useMediaViewerSize } from '@/components/kit/modal/MediaViewerFrame';
import { Picture } from '@/components/kit/Picture';
import { Portal } from '@/components/layout/Portal';
import type { MediaRef } from '@/types/common';

interface Props {
  media: MediaRef;
  label: string;
  onClose: () => void;
}

/** Enlargement at which the smallest text is legible on phones. */
const ENLARGED = 2.2;

export const ZoomableMangaPage = (props: Props) => (
  <Portal layer="sheet">
    <Viewer {...props} />
  </Portal>
);

/**
 * A page without stored dimensions is laid out with the ratio 2:3.
 */
function Viewer({ media: { url, width: pageWidth = 2, height: pageHeight = 3 }, label, onClose }: Props) {
  const { t } = useTranslation();
  const { width, height, isInset } = useMediaViewerSize();
  const insets = useSafeAreaInsets();
  /** Centre of the enlarged area; null without zoom. */
  const [point, setPoint] = useState<{ x: number; y: number } | null>(null);
  // Each scroll view handles one axis, so two nested ones are needed to move over the page in both
  // directions.
  const across = useRef<ScrollView>(null);
  const down = useRef<ScrollView>(null);
  // Runs after the enlarged size is committed, since there is nothing to scroll before that. For x
  // = 100 in a viewer 400 wide, the offset is 100 * 2.2 - 200 = 20, which puts the point in the
  // centre.
  useLayoutEffect(() => {
    if (!point) return;
    across.current?.scrollTo({ x: point.x * ENLARGED - width / 2, animated: false });
    down.current?.scrollTo({ y: point.y * ENLARGED - height / 2, animated: false });
  }, [point]);
  // Largest width at which the full page fits. For a 2:3 page, a viewer of 1200 by 900 gives
  // min(1200, 600) = 600, and one of 400 by 900 gives 400.
  const whole = Math.min(width, (height * pageWidth) / pageHeight);
  const size = { width: whole * (point ? ENLARGED : 1), aspectRatio: pageWidth / pageHeight };
  // Names what the next press will do, not the present state.
  const turn = t(`chatSettings.playMode.${point ? 'wholePage' : 'enlargePage'}`);
  // Coordinates are only taken from the unenlarged page, which is why the scroll effect multiplies
  // them by the enlargement.
  const press = ({ nativeEvent }: GestureResponderEvent) => setPoint(point ? null : pointOf(nativeEvent));
  return (
    <MediaViewerFrame label={label} onClose={onClose}>
      <ScrollView ref={across} horizontal contentContainerStyle={styles.across}>
        <ScrollView ref={down} style={{ height }} contentContainerStyle={styles.down}>
          <Pressable accessibilityRole="button" accessibilityLabel={turn} onPress={press}>
            <Picture alt={label} source={{ uri: url }} contentFit="contain" style={size} />
          </Pressable>
        </ScrollView>
      </ScrollView>
      <View style={[styles.bar, { top: isInset ? 12 : insets.top + 8 }]}>
        <MediaViewerButton icon="close" label={t('common.close', 'Close')} onPress={onClose} />
      </View>
    </MediaViewerFrame>
  );
}

/** Click and touch events have different coordinates. */
const pointOf = (event: GestureResponderEvent['nativeEvent'] & { offsetX?: number; offsetY?: number }) => ({
  x: event.offsetX ?? event.locationX,
  y: event.offsetY ?? event.locationY,
});

/**
 * The minimum sizes of 100% centre a page smaller than the viewer, yet let the content grow and
 * scroll once it is enlarged.
 */
const styles = StyleSheet.create({
  across: { minWidth: '100%', justifyContent: 'center' },
  down: { minHeight: '100%', alignItems: 'center', justifyContent: 'center' },
  bar: { position: 'absolute', right: 12 },
});
