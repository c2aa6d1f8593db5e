/*
 * Draws the bar across the top of a desktop page, with the logo, the main tabs, search, credit
 * balances, the notifications bell and the profile button. The path decides which entry is active,
 * and the window width decides how much each part shows. The bell's position is measured at the
 * moment it is pressed, and the panel opens below it. The panel's state lives in
 * `useNotificationsPanel`; this component passes it on and supplies the measuring.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { router, usePathname } from 'expo-router';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditBalanceButton } from '@/components/kit/credit/CreditBalanceButton';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { NotificationBadge } from '@/components/notification/NotificationBadge';
import { SITE } from '@/config/platform';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { HeaderSearch } from '../HeaderSearch';
import { NavigationButton } from '../NavigationButton';
import { isActiveEntry, MAIN_TABS, PROFILE_TAB_ENTRY } from '../navigation';
import { openHome } from '../openHome';
import { SiteLogo } from '../SiteLogo';
import { ScrollHidingBar } from '../tabs/ScrollHidingBar';
import { TabGlyph } from '../tabs/TabGlyph';
import { UserPicture } from '../UserPicture';
import { useNotificationsLabel } from '../useNotificationsLabel';
import { NotificationsPanel } from './NotificationsPanel';
import { type PanelAnchor, useNotificationsPanel } from './useNotificationsPanel';

/**
 * Shared by the hiding bar and the row inside it, so that the distance the bar is given stays
 * equal to the height that is drawn.
 */
const HEADER_HEIGHT = 60;
/**
 * A site without a compact logo of its own gets this size instead.
 */
const logo = SITE.logoCompact ?? { width: 140, height: 28 };
/**
 * Minimum window widths in pixels. At 1000 the bar has the logo and a 200 px search field but no
 * tab labels; at 800 the logo goes too, and at 700 the search field as well.
 */
const ROOM_FOR_LABELS = 1200;
const ROOM_FOR_LOGO = 900;
const ROOM_FOR_SEARCH = 720;

export function DesktopHeaderBar() {
  const { t } = useTranslation();
  const path = usePathname();
  const { windowWidth } = useLayoutContext();
  // Only the credit balances depend on this here; the bell stays visible, and pressing it signed
  // out opens the sign-in dialog.
  const signedIn = useAppSelector(state => state.auth.user !== null);
  const unread = useAppSelector(state => state.app.notifications.total);

  // Refers to the view around the bell and its badge, since that view is what gets measured.
  const bell = useRef<View>(null);
  // Turns the bell's window coordinates into distances from the right and top edges, with a gap of
  // 8 px below it. In a window 1440 px wide, a bell at x 1300, y 8 that is 44 px square gives
  // right 96 and top 60. The result arrives in a callback, and without a mounted bell `open` is
  // not called at all.
  const belowBell = (open: (anchor: PanelAnchor) => void) =>
    bell.current?.measureInWindow((x, y, width, height) =>
      open({ right: windowWidth - x - width, top: y + height + 8 }),
    );
  const { panel, toggle } = useNotificationsPanel(belowBell);

  // Adds labels and padding to the tabs and widens the search field from 200 to 300 px.
  const roomy = windowWidth >= ROOM_FOR_LABELS;
  const profileActive = isActiveEntry(PROFILE_TAB_ENTRY.name, path);
  // `useNotificationsLabel` is a hook called inside this JSX, so its button must stay
  // unconditional and no early return may come before it.
  return (
    <ScrollHidingBar height={HEADER_HEIGHT} style={styles.bar}>
      <LinearGradient role="navigation" colors={gradients.navyToDeepBlue} style={styles.row}>
        <NavigationButton label={t('common.home')} href="/" onPress={openHome}>
          <SiteLogo iconSize={32} logoSize={windowWidth >= ROOM_FOR_LOGO ? logo : undefined} />
        </NavigationButton>

        <View style={styles.centre}>
          {MAIN_TABS.map(({ name, labelKey, route }) => {
            const active = isActiveEntry(name, path);
            const label = t(labelKey);
            return (
              <NavigationButton
                key={name}
                label={label}
                active={active}
                href={route}
                onPress={() => {
                  // Pressing the active tab does nothing, so the page the user is on stays as it
                  // is.
                  if (!active) router.navigate(route);
                }}
                style={[styles.item, roomy && styles.roomyItem]}
              >
                <TabGlyph name={name} focused={active} size={22} />
                {roomy &&
                  (active ? (
                    <LinearGradientText text={label} fontSize={14} fontFamily="Poppins-Medium" fontWeight="500" />
                  ) : (
                    <Text style={styles.label}>{label}</Text>
                  ))}
              </NavigationButton>
            );
          })}
        </View>

        <View style={styles.cluster}>
          {windowWidth >= ROOM_FOR_SEARCH && <HeaderSearch width={roomy ? 300 : 200} />}
          {signedIn && (
            <>
              <CreditBalanceButton credit="free" crystal="left" />
              <CreditBalanceButton credit="paid" crystal="left" />
            </>
          )}
          <View ref={bell}>
            <NavigationButton
              label={useNotificationsLabel()}
              active={panel.visible}
              onPress={toggle}
              style={styles.round}
            >
              <Ionicons name="notifications" size={22} color={palette.white} />
            </NavigationButton>
            <NotificationBadge count={unread} style={styles.badge} />
          </View>
          <NavigationButton
            label={t(PROFILE_TAB_ENTRY.labelKey)}
            active={profileActive}
            href={PROFILE_TAB_ENTRY.route}
            onPress={() => {
              // Same rule as for the tabs: no navigation when the profile entry is already active.
              if (!profileActive) router.navigate(PROFILE_TAB_ENTRY.route);
            }}
            style={styles.round}
          >
            <UserPicture size={32} glyphSize={22} focused={profileActive} />
          </NavigationButton>
        </View>
      </LinearGradient>
      <NotificationsPanel {...panel} />
    </ScrollHidingBar>
  );
}

/**
 * The bar is taken out of the layout and lies over the page, so it needs the `zIndex` and the page
 * gets no space from it. `marginLeft: 'auto'` keeps the right-hand cluster at the edge once the
 * centre has reached its maximum width.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 100 },
  row: {
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: palette.whiteAlpha[8],
  },
  centre: { flexGrow: 1, maxWidth: 1056, flexDirection: 'row', gap: 12 },
  item: { height: 44, minWidth: 44, justifyContent: 'center', gap: 8 },
  roomyItem: { paddingHorizontal: 14 },
  label: { ...TEXT_SIZES[14], color: palette.whiteAlpha[60], fontFamily: 'Poppins-Medium' },
  cluster: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: 'auto' },
  badge: { top: 4, right: 2 },
  round: { width: 44, height: 44, borderRadius: 99, justifyContent: 'center' },
});
