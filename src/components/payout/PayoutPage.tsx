/*
 * Lays out the payout screens in two forms chosen by isWideLayout. Wide windows put children in a
 * main column with the optional side card next to it; narrow ones scroll children alone and pin
 * foot below the scroll area. Neither form shows both side and foot, so a caller puts its buttons
 * in both.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { Card } from '@/components/kit/form/Card';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { gradients, palette } from '@/constants/palette';
import { MAX_WIDTH } from '@/constants/window';

interface Props {
  children: ReactNode;
  side: { title: string; content: ReactNode } | null;
  /** Stays at the bottom of narrow windows. */
  foot?: ReactNode;
}

export function PayoutPage({ children, side, foot }: Props) {
  // The two forms hold children at different depths, so crossing the width limit remounts them.
  // State that must survive a resize belongs in the caller.
  const { isWideLayout } = useLayoutContext();
  // The foot's bottom padding is the larger of this inset and 16: an inset of 34 gives 34, an
  // inset of 0 gives 16.
  const { bottom } = useSafeAreaInsets();
  return (
    <BodyContainer>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={isWideLayout ? styles.wide : styles.narrow}
      >
        {isWideLayout ? (
          <>
            <View style={styles.main}>{children}</View>
            {side && (
              <Card title={side.title} frame={gradients.softPinkFadeToBlue} style={styles.side}>
                {side.content}
              </Card>
            )}
          </>
        ) : (
          children
        )}
      </ScrollView>
      {!isWideLayout && foot && (
        <View style={[styles.foot, { paddingBottom: Math.max(bottom, 16) }]}>
          <View style={styles.footContent}>{foot}</View>
        </View>
      )}
    </BodyContainer>
  );
}

/**
 * Both columns have their full size from 600 + 420 + 24 gap + 48 padding = 1092. Below that they
 * shrink in proportion to their bases: 102 too few takes 60 from main and 42 from side.
 */
const styles = StyleSheet.create({
  narrow: { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center', gap: 16, padding: 16, paddingBottom: 32 },
  wide: {
    width: '100%',
    maxWidth: DETAIL_DESKTOP_MAX_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
  },
  main: { flexGrow: 0, flexShrink: 1, flexBasis: 600, gap: 16 },
  side: { flexGrow: 0, flexShrink: 1, flexBasis: 420 },
  foot: {
    paddingTop: 14,
    paddingHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[750],
  },
  footContent: { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center', gap: 10 },
});
