/*
 * Arranges the parts of a creation screen for two kinds of window. On a wide layout the form
 * scrolls in a pane of its own, with the result and the recent runs beside it. On a narrow one
 * everything stands in a single scrolling column, with the result above the form and the actions
 * at its foot. The skeleton is built from the same layout, so placeholders and real content share
 * their places.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { FormScrollViewContext } from '@/components/kit/form/formScroller';
import { Skeleton } from '@/components/kit/Skeleton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DESKTOP_CONTENT_MAX_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { MAX_WIDTH } from '@/constants/window';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';

interface Props {
  banner?: ReactNode;
  result: ReactNode;
  /**
   * Rendered on wide layouts only; the narrow column leaves it out.
   */
  recent?: ReactNode;
  form: ReactNode;
  actions: ReactNode;
  isBusy?: boolean;
}

export function StudioLayout({ banner, result, recent, form, actions, isBusy = false }: Props) {
  const { isWideLayout } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  useEffect(() => {
    // On narrow windows the progress appears above the form, so the page scrolls to it. On wide windows it is already
    // visible.
    const frame = requestAnimationFrame(() => isBusy && !isWideLayout && scroller.current?.scrollTo({ y: 0 }));
    // A frame asked for under an earlier state is dropped when `isBusy` or the layout changes, or
    // when the screen goes away.
    return () => cancelAnimationFrame(frame);
  }, [isBusy, isWideLayout]);
  // The same column serves both layouts. On a narrow one its bottom padding is 0 because the foot
  // brings its own, 12 plus the safe area.
  const column = (
    <ScrollView
      ref={scroller}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[
        styles.column,
        !isWideLayout && styles.narrow,
        { paddingBottom: isWideLayout ? 32 + bottom : 0 },
      ]}
    >
      {!isWideLayout && result}
      <FormScrollViewContext value={scroller}>{form}</FormScrollViewContext>
      {isWideLayout ? actions : <View style={[styles.foot, { paddingBottom: 12 + bottom }]}>{actions}</View>}
    </ScrollView>
  );
  return (
    <BodyContainer>
      {banner}
      {isWideLayout ? (
        <View style={styles.panes}>
          <View style={styles.formPane}>{column}</View>
          <View style={styles.resultPane}>
            <View style={styles.result}>{result}</View>
            {recent}
          </View>
        </View>
      ) : (
        column
      )}
    </BodyContainer>
  );
}

/**
 * Heights of the five placeholder inputs, from top to bottom. The list never changes, so the index
 * can serve as the key.
 */
const FIELDS = [48, 140, 48, 48, 48];

export const StudioSkeleton = () => (
  <StudioLayout
    result={<Skeleton width="100%" height={180} borderRadius={16} />}
    form={FIELDS.map((height, i) => (
      <View key={i} style={styles.field}>
        <Skeleton width={140} height={18} borderRadius={6} />
        <Skeleton width={220} height={12} />
        <Skeleton width="100%" height={height} borderRadius={12} />
      </View>
    ))}
    actions={<Skeleton width="100%" height={48} borderRadius={99} />}
  />
);

/**
 * The form pane starts at this width and may shrink to 340 when the row is tight; the result pane
 * takes what is left.
 */
const FORM_WIDTH = 460;

/**
 * `foot` reaches out by the 16 of padding that the column has and adds the same inside, so its
 * gradient covers the full width while the actions stay in line with the form.
 */
const styles = StyleSheet.create({
  column: { gap: 24, padding: 16 },
  narrow: { gap: 16, paddingTop: 8, width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center' },
  foot: {
    marginHorizontal: -16,
    paddingTop: 20,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
    ...gradientStyle('to bottom', `${palette.navy[575]}00`, `${palette.navy[575]} 40%`),
    ...webStyle({ position: 'sticky', bottom: 0, zIndex: 1 }),
  },
  panes: {
    flex: 1,
    flexDirection: 'row',
    width: '100%',
    maxWidth: DESKTOP_CONTENT_MAX_WIDTH,
    alignSelf: 'center',
  },
  formPane: {
    width: FORM_WIDTH,
    flexShrink: 1,
    minWidth: 340,
    borderRightWidth: 1,
    borderRightColor: palette.whiteAlpha[10],
  },
  resultPane: { flex: 1, gap: 16, padding: 16 },
  result: { flex: 1 },
  field: { gap: 8 },
});
