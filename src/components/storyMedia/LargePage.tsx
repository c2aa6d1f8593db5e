/*
 * Shows one comic page in a full-screen viewer, enlarged at first, and switches between that and
 * the whole page at each press. The size is worked out from the window and the page's proportions,
 * and two nested scroll views let the enlarged page move in both directions.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useViewerSize, ViewerButton, ViewerFrame } from '@/components/kit/modal/ViewerFrame';
import { Picture } from '@/components/kit/Picture';
import { Portal } from '@/components/layout/Portal';
import type { MediaRef } from '@/types/common';

interface Props {
  media: MediaRef;
  label: string;
  onClose: () => void;
}

/** So that the smallest letters of a page can be read on a phone. */
const ENLARGED = 2.2;

/** A page of a comic as large as it reads well, to be moved about; a press shows the whole of it. */
export const LargePage = (props: Props) => (
  <Portal layer="sheet">
    <Viewer {...props} />
  </Portal>
);

/**
 * A page of unknown size is treated as 2:3; only the proportion of the two numbers matters.
 */
function Viewer({ media: { url, width: pageWidth = 2, height: pageHeight = 3 }, label, onClose }: Props) {
  const { t } = useTranslation();
  const { width, height, isInset } = useViewerSize();
  const insets = useSafeAreaInsets();
  const [isLarge, setLarge] = useState(true);
  // The greatest width at which the whole page fits. In a 390 by 844 window a 2:3 page could be
  // 562 wide by height, so the width of 390 decides; enlarged, it becomes 858 wide and 1287 high.
  const whole = Math.min(width, (height * pageWidth) / pageHeight);
  const size = { width: whole * (isLarge ? ENLARGED : 1), aspectRatio: pageWidth / pageHeight };
  // Names what the next press will do, not the present state.
  const turn = t(`chatSettings.playMode.${isLarge ? 'wholePage' : 'enlargePage'}`);
  return (
    <ViewerFrame label={label} onClose={onClose}>
      <ScrollView horizontal contentContainerStyle={styles.across}>
        <ScrollView style={{ height }} contentContainerStyle={styles.down}>
          <Pressable accessibilityRole="button" accessibilityLabel={turn} onPress={() => setLarge(!isLarge)}>
            <Picture alt={label} source={{ uri: url }} contentFit="contain" style={size} />
          </Pressable>
        </ScrollView>
      </ScrollView>
      <View style={[styles.bar, { top: isInset ? 12 : insets.top + 8 }]}>
        <ViewerButton icon="close" label={t('common.close', 'Close')} onPress={onClose} />
      </View>
    </ViewerFrame>
  );
}

/**
 * The minimum sizes centre a page smaller than the window, yet let a larger one grow and scroll.
 */
const styles = StyleSheet.create({
  across: { minWidth: '100%', justifyContent: 'center' },
  down: { minHeight: '100%', justifyContent: 'center' },
  bar: { position: 'absolute', right: 12 },
});
