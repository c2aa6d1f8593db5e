/*
 * Draws the column at the side of a desktop page, with the brand, the navigation entries, credit
 * balances and a badge for getting the app. Whether it is collapsed is kept in the settings state,
 * and that one flag sets the width and is handed down to the entries and badges, which then drop
 * their texts. Page entries get their active state from the path, while the notifications entry
 * gets it from its panel. The fold button dispatches the change, and the column is drawn again
 * from the store.
 */
import purpleCrystal from '@assets/vesk/purpleCrystal.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { router, usePathname } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CreditBalanceButton } from '@/components/kit/credit/CreditBalanceButton';
import { useOpenCreditStore } from '@/components/kit/credit/useOpenCreditStore';
import { Picture } from '@/components/kit/Picture';
import { SITE } from '@/config/platform';
import { SIDEBAR_COLLAPSED_WIDTH, SIDEBAR_WIDTH } from '@/constants/layout';
import { gradients, palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import { toggleSidebarCollapsed } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { AppStoreBadges } from '../install/AppStoreBadges';
import { InstallAppBadge } from '../install/InstallAppBadge';
import { MenuIcon } from '../MenuIcon';
import { NavigationButton } from '../NavigationButton';
import { isActiveEntry, type NavEntry, PROFILE_TAB_ENTRY, SIDEBAR_ENTRIES } from '../navigation';
import { openHome } from '../openHome';
import { SiteLogo } from '../SiteLogo';
import { TabGlyph } from '../tabs/TabGlyph';
import { UserPicture } from '../UserPicture';
import { useNotificationsLabel } from '../useNotificationsLabel';
import { NotificationsPanel } from './NotificationsPanel';
import { SidebarEntry } from './SidebarEntry';
import { type PanelAnchor, useNotificationsPanel } from './useNotificationsPanel';

/**
 * Opens the panel at a fixed place, 20 px from the top and right edges, and does so at once
 * because nothing has to be measured. `NotificationsPanel` uses the same numbers for its spinner
 * when it has no anchor.
 */
const atWindowCorner = (open: (anchor: PanelAnchor) => void) => open({ right: 20, top: 20 });

export function DesktopSidebar() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const path = usePathname();
  // Read from the store rather than local state, so other components can see the same value.
  const collapsed = useAppSelector(state => state.setting.sidebarCollapsed);
  const unread = useAppSelector(state => state.app.notifications.total);
  // Gives both the panel's props and the handler for the notifications entry, so the highlighted
  // entry and the open panel can't disagree.
  const { panel, toggle } = useNotificationsPanel(atWindowCorner);
  // The store entry is opened through this function, although it also carries an `href` like the
  // page entries.
  const openStore = useOpenCreditStore();
  const notificationsLabel = useNotificationsLabel();

  // Builds the props shared by entries that lead to a page, to be spread into a `SidebarEntry`.
  // The result has no `key` and no icon, which the caller must add. `painted` is set here, so an
  // active page entry has a gradient label, while the store and notifications entries turn white.
  const entry = ({ name, labelKey, route }: NavEntry) => {
    const active = isActiveEntry(name, path);
    return {
      label: t(labelKey),
      active,
      painted: true,
      collapsed,
      href: route,
      onPress: () => {
        // An entry that is already active stays where it is instead of navigating again.
        if (!active) router.navigate(route);
      },
    };
  };
  // Used for the music icon, which is an Ionicon and has to be given its colour; the other entries
  // in the list use `TabGlyph`, which takes `focused` instead.
  const icon = (active: boolean) => (active ? palette.blue[100] : palette.white);

  // The notifications entry has no `href`, because it toggles a panel and leads to no page. Its
  // visible label is the plain title, while its accessibility label comes from
  // `useNotificationsLabel`. The balances are left out of the collapsed column, and
  // `SITE.appDownloads` chooses between the store badges and the install badge, so the two are
  // never shown together.
  return (
    <LinearGradient
      colors={gradients.navyToDeepBlue}
      style={[styles.column, { width: collapsed ? SIDEBAR_COLLAPSED_WIDTH : SIDEBAR_WIDTH }]}
    >
      <View style={[styles.brand, collapsed && styles.collapsedBrand]}>
        <NavigationButton label={t('common.home')} href="/" onPress={openHome} style={styles.logo}>
          <SiteLogo iconSize={36} logoSize={collapsed ? undefined : (SITE.logo ?? { width: 140, height: 27 })} />
        </NavigationButton>
        <NavigationButton
          label={t(collapsed ? 'common.expandSidebar' : 'common.collapseSidebar')}
          hitSlop={6}
          onPress={() => dispatch(toggleSidebarCollapsed())}
          style={styles.fold}
        >
          <MenuIcon open={!collapsed} />
        </NavigationButton>
      </View>

      <View role="navigation" style={styles.entries}>
        {SIDEBAR_ENTRIES.map(item => {
          // Kept in a variable because the icon needs `row.active` as well as the entry itself.
          const row = entry(item);
          return (
            <SidebarEntry key={item.name} {...row}>
              {item.name === 'music' ? (
                <Ionicons
                  name={row.active ? 'musical-notes' : 'musical-notes-outline'}
                  size={22}
                  color={icon(row.active)}
                />
              ) : (
                <TabGlyph name={item.name} focused={row.active} size={24} />
              )}
            </SidebarEntry>
          );
        })}
        <SidebarEntry
          label={t('common.arcaneStore')}
          active={path.startsWith('/store')}
          collapsed={collapsed}
          href="/store"
          onPress={openStore}
        >
          <Picture source={purpleCrystal} style={styles.crystal} />
        </SidebarEntry>
        <SidebarEntry
          label={t('notification.title')}
          accessibilityLabel={notificationsLabel}
          active={panel.visible}
          unread={unread}
          collapsed={collapsed}
          onPress={toggle}
        >
          <Ionicons name="notifications" size={24} color={palette.white} />
        </SidebarEntry>
        <SidebarEntry {...entry(PROFILE_TAB_ENTRY)}>
          <UserPicture size={24} focused={isActiveEntry(PROFILE_TAB_ENTRY.name, path)} />
        </SidebarEntry>
      </View>

      {!collapsed && (
        <View style={styles.balances}>
          <CreditBalanceButton credit="free" crystal="left" style={styles.balance} />
          <CreditBalanceButton credit="paid" crystal="left" style={styles.balance} />
        </View>
      )}
      {SITE.appDownloads ? <AppStoreBadges collapsed={collapsed} /> : <InstallAppBadge collapsed={collapsed} />}
      <NotificationsPanel {...panel} />
    </LinearGradient>
  );
}

/**
 * `entries` takes all the height that is left, which pushes the balances and the badge to the
 * bottom. When collapsed, the brand row becomes a column, so that the logo and the fold button fit
 * below each other.
 */
const styles = StyleSheet.create({
  column: {
    height: '100%',
    gap: 16,
    paddingVertical: 20,
    paddingHorizontal: 12,
    borderRightWidth: 1,
    borderRightColor: palette.whiteAlpha[8],
    ...webStyle({ transition: 'width 180ms ease-out' }),
  },
  brand: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  collapsedBrand: { flexDirection: 'column', gap: 12 },
  logo: { padding: 2 },
  fold: { width: 32, height: 32, justifyContent: 'center' },
  entries: { flex: 1, gap: 4 },
  crystal: { width: 26, height: 26 },
  balances: { flexDirection: 'row', gap: 12, paddingHorizontal: 4 },
  balance: { flex: 1 },
});
