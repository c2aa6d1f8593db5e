/*
 * Shows one short message near the bottom of the screen, fades it out and then clears it from the
 * store. A toast has two phases, shown and leaving. Its timeout or a press starts the second
 * phase, and the end of the fade dispatches `setToast(null)`.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { setToast } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import type { ToastRequest } from '@/types/requests';
import { getReactKeyForRequest } from './getReactKeyForRequest';

const FADE_MS = 300;

export function ToastModal() {
  const toast = useAppSelector(state => state.app.toast);
  return toast && <Toast key={getReactKeyForRequest(toast)} toast={toast} />;
}

export function Toast({ toast: { message, timeout } }: { toast: ToastRequest }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [isLeaving, setIsLeaving] = useState(false);
  // One effect runs both phases: when `isLeaving` changes, the first timer is cleared and the
  // second starts. By default the fade begins after 2000 ms and the toast leaves the store after
  // about 2300 ms. A timeout of 0 also means 2000.
  useEffect(() => {
    const timer = isLeaving
      ? setTimeout(() => dispatch(setToast(null)), FADE_MS)
      : setTimeout(() => setIsLeaving(true), timeout || 2000);
    // This also runs when a new toast replaces this one; otherwise the old fade would end by
    // clearing the new toast.
    return () => clearTimeout(timer);
  }, [isLeaving, timeout, dispatch]);

  // An empty message is left out of the label, so that it doesn't begin with the separator.
  return (
    <View style={styles.place}>
      <TransitionView role="alert" aria-live="polite" style={[styles.fade, isLeaving && styles.leaving]}>
        <PressableElement
          label={[message, t('common.dismissNotification')].filter(Boolean).join('. ')}
          onPress={() => setIsLeaving(true)}
          style={styles.pill}
        >
          <Text numberOfLines={2} style={styles.message}>
            {message}
          </Text>
        </PressableElement>
      </TransitionView>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 50, left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  fade: { maxWidth: 250, transitionProperty: 'opacity', transitionDuration: `${FADE_MS}ms` } as ViewStyle,
  leaving: { opacity: 0 },
  pill: {
    minHeight: 50,
    justifyContent: 'center',
    paddingHorizontal: 22,
    paddingVertical: 8,
    borderRadius: 99,
    backgroundColor: palette.white,
    boxShadow: `0 8px 28px ${palette.blackAlpha[50]}`,
  },
  message: { ...TEXT_SIZES[15], color: palette.navy[750], fontWeight: '600', textAlign: 'center' },
});
