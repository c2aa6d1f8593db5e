/*
 * Shows an incoming notification as a banner at the top of the screen and takes it away after a
 * while. The banner moves through phases: it rests until its time is up, is held while the user
 * drags it, and leaves when the time runs out, it is swiped away or it is opened. Only the end of
 * the leaving phase clears the notification from the store, which unmounts the banner.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type Href, router } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { topBannerHeight } from '@/components/layout/coveredTopHeight';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { gradients, palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { hideNotification } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { notificationPath } from '@/services/notificationLinks';
import type { Notification } from '@/types/notification';

import { NotificationItem } from './NotificationItem';
import { SwipeToDismiss } from './SwipeToDismiss';
import { DISMISS_SLIDE_MS } from './swipeToDismissRules';

/**
 * Used when the notification has no duration or a duration of 0.
 */
const DISPLAY_MS = 5000;

export function NotificationModal() {
  const { visible, notificationData } = useAppSelector(state => state.app.notifications);
  // Banner unmounts when hidden, so the next one starts with a fresh phase and timer.
  return visible && notificationData ? <Banner notification={notificationData as Notification} /> : null;
}

function Banner({ notification }: { notification: Notification }) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const { isDesktopLayout } = useLayoutContext();
  const [phase, setPhase] = useState<'resting' | 'held' | 'leaving'>('resting');
  // A newer notification replaces the text, but doesn't restart the timer.
  const [displayTime] = useState(notification.duration || DISPLAY_MS);

  // Each phase has at most one timer, and the cleanup cancels it when the phase changes. Holding
  // therefore stops the countdown, and letting go starts it again with the full time, not the
  // remainder.
  useEffect(() => {
    if (phase === 'held') return;
    const timer =
      phase === 'resting'
        ? setTimeout(() => setPhase('leaving'), displayTime)
        : setTimeout(() => {
            // Runs only after the slide has had time to finish; hiding earlier would cut the
            // animation off. A failed request is just logged, as the banner is gone by then.
            dispatch(hideNotification());
            api.delete('notifications').catch(error => console.error('Failed to clear notification data:', error));
          }, DISMISS_SLIDE_MS);
    return () => clearTimeout(timer);
  }, [phase, displayTime, dispatch]);

  const [height, setHeight] = useState(0);
  const place = top + 30;
  const isLeaving = phase === 'leaving';
  // Publishes how far down the banner reaches: an inset of 47 and a height of 80 give 47 + 30 + 80
  // = 157. A height of 0 means that it isn't measured yet. The cleanup sets the value back to 0 as
  // soon as the banner starts leaving.
  useEffect(() => {
    if (!height || isLeaving) return;
    topBannerHeight.set(place + height);
    return () => topBannerHeight.set(0);
  }, [place, height, isLeaving]);

  // Falls back to the notification list when there is no link.
  const open = ({ data }: Notification) => {
    router.push(notificationPath(data?.link || 'notification/list') as Href);
    setPhase('leaving');
  };
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.place, { top: place }, isDesktopLayout && styles.corner]}
    >
      <SwipeToDismiss
        isLeaving={isLeaving}
        onHold={() => setPhase('held')}
        onRelease={isAway => setPhase(isAway ? 'leaving' : 'resting')}
        style={styles.card}
      >
        <LinearGradient colors={gradients.whiteToBlue} style={styles.rim}>
          <View role="status" style={styles.body}>
            <NotificationItem isModal notification={notification} onPress={open} />
          </View>
        </LinearGradient>
      </SwipeToDismiss>
    </View>
  );
}

/**
 * With box-none the area beside the card lets touches through to the page.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16, alignItems: 'center', pointerEvents: 'box-none' },
  corner: { left: 'auto', width: 400 },
  card: { width: '100%', maxWidth: 480, borderRadius: 16, boxShadow: `0 12px 36px ${palette.blackAlpha[60]}` },
  rim: { padding: 1, borderRadius: 16 },
  body: { overflow: 'hidden', borderRadius: 16 - 1, backgroundColor: palette.navy[750] },
});
