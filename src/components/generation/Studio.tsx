import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { FormScroller } from '@/components/kit/form/formScroller';
import { Skeleton } from '@/components/kit/Skeleton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DESKTOP_CONTENT_MAX_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { MAX_WIDTH } from '@/constants/window';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';

interface Props {
  /** Whom it is made for. */
  banner?: ReactNode;
  /** What was made: above the form, or beside it in a wide window. */
  result: ReactNode;
  /** What was made before; only where there is room. */
  recent?: ReactNode;
  form: ReactNode;
  actions: ReactNode;
  /** Leads to the head of the form, where it can be watched. */
  isBusy?: boolean;
}

/** The frame of every page on which something is made: a form, what comes of it, and what came before. */
export function Studio({ banner, result, recent, form, actions, isBusy = false }: Props) {
  const { isWideLayout } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  useEffect(() => {
    // What is watched has just come in above. Beside the form it is in sight, and so is what was pressed.
    const frame = requestAnimationFrame(() => isBusy && !isWideLayout && scroller.current?.scrollTo({ y: 0 }));
    return () => cancelAnimationFrame(frame);
  }, [isBusy, isWideLayout]);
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
      <FormScroller value={scroller}>{form}</FormScroller>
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

const FIELDS = [48, 140, 48, 48, 48];

/** Holds the place of the form while its models and folders are on their way. */
export const StudioSkeleton = () => (
  <Studio
    result={<Skeleton width="100%" height={180} borderRadius={16} />}
    form={FIELDS.map((height, i) => (
      <View key={i} style={styles.field}>
        <Skeleton width={140} height={18} borderRadius={6} />
        <Skeleton width={220} height={12} />
        <Skeleton width="100%" height={height} borderRadius={12} />
      </View>
    ))}
    actions={<Skeleton width="100%" height={48} borderRadius={25} />}
  />
);

const FORM_WIDTH = 460;

const styles = StyleSheet.create({
  column: { gap: 24, padding: 16 },
  // What one came to press is in sight beneath a form of the usual length.
  narrow: { gap: 16, paddingTop: 8, width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center' },
  // In sight however long the form is, and at its end where the browser can't hold it there.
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
