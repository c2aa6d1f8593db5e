/*
 * Shows the store's current message in a bar near the top of the window and takes it away again.
 * The store decides whether the bar is visible; local state only keeps it drawn while it slides
 * out. The timer and the cross both dispatch `hideSnackbar`, so both ways of closing take the same
 * path: the store changes, the bar gets its leaving style, and a second timer removes it.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { PressableElement } from '@/components/kit/PressableElement';
import { editorTabsBottomY, topBannerHeight } from '@/components/layout/coveredTopHeight';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { hideSnackbar } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import type { Severity } from '@/types/requests';
import { getReactKeyForRequest } from './getReactKeyForRequest';

const COLOURS: Record<Severity, string> = {
  success: palette.green[475],
  info: palette.green[475],
  warning: palette.orange[500],
  error: palette.red[500],
};
/**
 * Sets both the length of the transition and the delay before the bar is removed, so that it isn't
 * cut off while it slides.
 */
const SLIDE_MS = 250;
const TOP = 60;
const GAP = 10;

export function GlobalSnackbar() {
  const dispatch = useAppDispatch();
  const snackbar = useAppSelector(state => state.app.snackbar);
  const { visible, message, severity } = snackbar;
  // The last visible request. Hiding puts another object in the store, and a key made from that
  // one would mount the bar again instead of letting it slide out.
  const [shown, setShown] = useState(snackbar);
  if (visible && shown !== snackbar) setShown(snackbar);
  const [isDrawn, setIsDrawn] = useState(visible);
  if (visible && !isDrawn) setIsDrawn(true);

  // Each message is a new object, and restarts the timer.
  useEffect(() => {
    // A message that arrives during the slide clears this timer through the cleanup, so the bar
    // stays drawn for it.
    if (!snackbar.visible) {
      const timer = setTimeout(() => setIsDrawn(false), SLIDE_MS);
      return () => clearTimeout(timer);
    }
    // A duration of 0 keeps the bar until it is dismissed.
    if (!(snackbar.duration > 0)) return;
    const timer = setTimeout(() => dispatch(hideSnackbar()), snackbar.duration);
    return () => clearTimeout(timer);
  }, [snackbar, dispatch]);

  const { t } = useTranslation();
  const covered = useSyncExternalStore(topBannerHeight.subscribe, topBannerHeight.get, topBannerHeight.get);
  const tabs = useSyncExternalStore(editorTabsBottomY.subscribe, editorTabsBottomY.get, editorTabsBottomY.get);
  // This return has to follow the hooks above, which must run in the same order on each render.
  if (!isDrawn) return null;
  // The lowest edge wins: with a banner of 80 and tabs at 0, the top is max(60, 90, 10) = 90.
  return (
    <View style={[styles.place, { top: Math.max(TOP, covered + GAP, tabs + GAP) }]}>
      <TransitionView
        // The key makes screen readers announce a repeated message again.
        key={getReactKeyForRequest(shown)}
        role="alert"
        aria-live={severity === 'error' ? 'assertive' : 'polite'}
        style={[styles.bar, { backgroundColor: COLOURS[severity] ?? COLOURS.success }, !visible && styles.leaving]}
      >
        <Text style={styles.message}>{message}</Text>
        <PressableElement
          label={t('common.dismissNotification')}
          hitSlop={10}
          onPress={() => dispatch(hideSnackbar())}
          style={styles.close}
        >
          <Text style={styles.cross}>✕</Text>
        </PressableElement>
      </TransitionView>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16, alignItems: 'center', pointerEvents: 'box-none' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    maxWidth: 400,
    minHeight: 48,
    paddingLeft: 16,
    borderRadius: 12,
    boxShadow: `0 8px 28px ${palette.blackAlpha[50]}`,
  },
  leaving: {
    opacity: 0,
    transform: [{ translateY: -100 }],
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: `${SLIDE_MS}ms`,
  } as ViewStyle,
  message: { ...TEXT_SIZES[15], flex: 1, paddingVertical: 12, color: palette.navy[950], fontWeight: '600' },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  cross: { ...TEXT_SIZES[16], color: palette.navy[950], fontWeight: 'bold' },
});
