/*
 * Shows the top bar with the logo, the two credit balances and the notification bell on layouts
 * other than desktop. The bar is placed over the screen and includes the top safe area in its
 * height. The bell reads the sign-in state and the unread count from the store, and the
 * notifications panel gets its props from a hook in the bar.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CreditBalanceButton } from '@/components/kit/credit/CreditBalanceButton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { NotificationBadge } from '@/components/notification/NotificationBadge';
import { SITE, SITE_NAME } from '@/config/platform';
import { HEADER_CONTENT_HEIGHT } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { openSignInDialog } from '@/services/auth/fullAccount';
import { NotificationsPanel } from './desktop/NotificationsPanel';
import { useNotificationsPanel } from './desktop/useNotificationsPanel';
import { NavigationButton } from './NavigationButton';
import { SiteLogo } from './SiteLogo';
import { ScrollHidingBar } from './tabs/ScrollHidingBar';
import { useNotificationsLabel } from './useNotificationsLabel';

interface Props {
  styles?: StyleProp<ViewStyle>;
}

/**
 * The layout is checked here and the rest is in Bar, so on desktop none of the bar's hooks run.
 * The prop is renamed because the stylesheet of this module is also called styles.
 */
export function MainHeader({ styles: style }: Props) {
  return useLayoutContext().isDesktopLayout ? null : <Bar style={style} />;
}

function Bar({ style }: { style?: StyleProp<ViewStyle> }) {
  const { top } = useSafeAreaInsets();
  const { panel } = useNotificationsPanel();

  // A site without its own compact logo size gets 140 by 27. If its logo includes the icon, this
  // is scaled by 0.8 to 112 by 21.6.
  const logo = SITE.logoCompact ?? { width: 140, height: 27 };
  const scale = SITE.logoWithIcon ? 0.8 : 1;
  // The top inset is added to the height and again as padding, so the row keeps its full content
  // height: an inset of 47 makes the bar 47 pixels taller and starts the row 47 pixels lower.
  return (
    <ScrollHidingBar height={HEADER_CONTENT_HEIGHT + top} backOnFocus style={[styles.bar, { paddingTop: top }, style]}>
      <View style={styles.row}>
        <View accessible accessibilityRole="image" accessibilityLabel={SITE_NAME} style={styles.brand}>
          <SiteLogo iconSize={32} logoSize={{ width: logo.width * scale, height: logo.height * scale }} />
        </View>
        <View style={styles.entries}>
          <CreditBalanceButton credit="free" crystal="right" />
          <CreditBalanceButton credit="paid" crystal="right" />
          <Bell />
        </View>
      </View>
      <NotificationsPanel {...panel} />
    </ScrollHidingBar>
  );
}

/**
 * Visitors without a user get the sign-in dialog instead of the list. The badge lies beside the
 * button, not in it, and is given the total from the store.
 */
function Bell() {
  const signedIn = useAppSelector(state => state.auth.user !== null);
  const unread = useAppSelector(state => state.app.notifications.total);
  return (
    <View>
      <NavigationButton
        label={useNotificationsLabel()}
        onPress={() => {
          if (signedIn) router.navigate('/notification/list');
          else void openSignInDialog();
        }}
        style={styles.bell}
      >
        <Ionicons name="notifications" size={28} color={palette.white} />
      </NavigationButton>
      <NotificationBadge count={unread} style={styles.badge} />
    </View>
  );
}

/**
 * The bar is positioned absolutely and takes no space in the layout, so the content below it has
 * to leave room for it.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, backgroundColor: palette.navy[750] },
  row: {
    height: HEADER_CONTENT_HEIGHT,
    marginHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
  },
  brand: { flexShrink: 1 },
  entries: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  badge: { top: 4, right: -4 },
  bell: { width: 44, height: 44, marginRight: -8, justifyContent: 'center' },
});
