/*
 * Draws the top of a profile, with background picture, avatar, name, counts, bio and gifts, for
 * the signed-in user or for somebody else. The person shown is `profileUser` or else the user in
 * the store, and most branches depend on that person, on `isOwnProfile` and on whether sign-in has
 * settled. One `menu` state says which of the three menus is open, so opening one replaces
 * another. A choice in the settings menu goes through `choose`, which leads to the sign-in dialog,
 * sharing, the background menu or another page.
 */
import defaultCover from '@assets/vesk/defaultCover.png';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type Href, router } from 'expo-router';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GiftsRow } from '@/components/detail/gifts/GiftsRow';
import { IconButton } from '@/components/kit/IconButton';
import { TEXT_ON_PICTURE_STYLE } from '@/components/kit/look/textOnPicture';
import type { MenuButtonRect } from '@/components/kit/menu/menuPosition';
import { useMenuButtonPosition } from '@/components/kit/menu/useMenuButtonPosition';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { Skeleton } from '@/components/kit/Skeleton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { TEXT_SIZES } from '@/constants/textSizes';
import { fontSizeToFitEach } from '@/helpers/look/fontSizeToFit';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { useAppSelector } from '@/redux/store';
import { openSignInDialog } from '@/services/auth/fullAccount';
import { shareProfile } from '@/services/detail/sharing';
import { goBack } from '@/services/goBack';
import type { PublicUser, ReceivedGift } from '@/types/common';
import type { UserProfile } from '@/types/user';
import { AvatarCoverModal, BackgroundCoverModal } from './PictureMenu';
import { ProfileAvatar } from './ProfileAvatar';
import { SettingsDropdown, type SettingsItem } from './SettingsDropdown';
import { StatItem } from './StatItem';

/**
 * The public fields are optional, while the id, the two counts and the referral come from
 * `UserProfile` as declared there. This lets the header take both another creator's public data
 * and the user from the store.
 */
export type ProfileHeaderUser = Partial<Omit<PublicUser, '_id'>> &
  Pick<UserProfile, '_id' | 'storylineCount' | 'characterCount' | 'referral'> & { giftsReceived?: ReceivedGift[] };

interface Props {
  /** Defaults to the signed-in user. */
  profileUser?: ProfileHeaderUser | null;
  /**
   * True gives the settings button and a pressable avatar, false the "more" and follow buttons.
   * The header doesn't compare ids, so the caller has to pass false for another person's profile.
   */
  isOwnProfile?: boolean;
  onFollowToggle?: (() => void) | null;
  isFollowLoading?: boolean;
  showBackButton?: boolean;
  /**
   * Receives the button's rectangle in window coordinates, so that the caller can place its own
   * menu by it.
   */
  onMorePress?: ((anchor: MenuButtonRect) => void) | null;
  isCreatorPage?: boolean;
  /**
   * Without a handler the count is shown as plain text that can't be pressed; the same goes for
   * the next two.
   */
  onFollowerPress?: (() => void) | null;
  onStorylinePress?: (() => void) | null;
  onCharacterPress?: (() => void) | null;
}

/**
 * `background` has no button of its own: it is reached through the `cover` item of the settings
 * menu.
 */
type Menu = 'settings' | 'avatar' | 'background' | null;

export function ProfileHeader({
  profileUser,
  isOwnProfile = true,
  onFollowToggle,
  isFollowLoading = false,
  showBackButton = false,
  onMorePress,
  isCreatorPage = false,
  onFollowerPress,
  onStorylinePress,
  onCharacterPress,
}: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { isDesktopLayout, isTabletLayout, isWideLayout, windowHeight } = useLayoutContext();
  const own = useAppSelector(state => state.auth.user);
  const isSettled = useAppSelector(state => state.auth.signInSettled);
  // Null is treated like undefined, and both fall back to the store's user. `user` is therefore
  // empty only when neither source has one, which the code below takes as "not signed in" or,
  // before `isSettled`, as "not known yet".
  const user: ProfileHeaderUser | null = profileUser ?? own;
  // The settings menu clears this only while it still equals 'settings'. Choosing `cover` sets it
  // to 'background', and a closing call from the dropdown after that must not shut the menu that
  // has just been opened.
  const [menu, setMenu] = useState<Menu>(null);
  const close = () => setMenu(null);
  // The position is used twice: it places the settings menu and later the background menu, which
  // opens from it and has no button to measure.
  const settings = useMenuButtonPosition(() => setMenu('settings'));
  const avatar = useMenuButtonPosition(() => setMenu('avatar'));

  const more = useRef<View>(null);
  // The rectangle is measured at the press, as scrolling may have moved the button since it was
  // laid out. It arrives in a callback, and `onMorePress` is called from there.
  const openMore = () =>
    more.current?.measureInWindow((pageX, pageY, width, height) => onMorePress?.({ pageX, pageY, width, height }));

  // The menu opens when there is no user or the layout isn't desktop. On desktop, the creator page
  // only changes its `panel` parameter and stays where it is, and other screens push the creator
  // page. For the id 7 that is `/creator/7`, or `/creator/7?panel=accountSettings` for a guest.
  const openSettings = () => {
    const hasPage = user && isDesktopLayout;
    if (!hasPage) settings.openMoreMenu();
    else if (isCreatorPage) router.setParams({ panel: 'accountSettings' });
    // Guests rarely have published works, so their page opens with the account settings.
    else router.push(`/creator/${user._id}${own?.isAnonymous ? '?panel=accountSettings' : ''}`);
  };
  // The order of the checks matters. Without a user, every item leads to sign-in, so the lines
  // below can rely on `user._id`.
  const choose = (item: SettingsItem) => {
    if (!user) return void openSignInDialog();
    if (item === 'share') return void shareProfile({ ...user, username: user.username ?? '' });
    if (item === 'cover') return setMenu('background');
    // `share` and `cover` have returned by now, so the type of `item` is narrowed to exactly these
    // keys. A new menu item needs either a branch above or an entry here.
    const pages = {
      viewProfile: `/creator/${user._id}`,
      setting: '/account/setting',
      creatorSettings: '/account/creatorSettings',
    };
    router.push(pages[item] as Href);
  };

  // Built once and placed in one of two spots: in the top bar if there is a back button, otherwise
  // beside the name. In the bar it waits for a user. Beside the name it is there without one too,
  // and choosing an item then opens sign-in.
  const menuButton = isOwnProfile ? (
    <View ref={settings.button}>
      <IconButton
        icon="settings-outline"
        label={t('profile.openSettings')}
        onPress={openSettings}
        style={styles.round}
      />
    </View>
  ) : (
    <View ref={more}>
      <IconButton icon="ellipsis-vertical" label={t('common.moreOptions')} onPress={openMore} style={styles.round} />
    </View>
  );

  // The condition groups as `(user || isSettled) ? … : '…'`. A user without a name gets the
  // default name at once, while with no user the dots stay until sign-in has settled, so the
  // default name doesn't flash up before the real one.
  const name = user || isSettled ? user?.username || t('profile.initialUserName') : '…';
  // The order here is the order on screen, and `labels` below is read by the same index. `as
  // const` keeps the names literal for the translation keys, such as `profile.follower`.
  const counts = [
    { name: 'follower', value: user?.followerCount, press: onFollowerPress },
    { name: 'storylineCount', value: user?.storylineCount, press: onStorylinePress },
    { name: 'characterCount', value: user?.characterCount, press: onCharacterPress },
  ] as const;
  const labels = counts.map(({ name }) => t(`profile.${name}`));
  // The three labels share one size so that they match in the row. `StatItem` ignores it in the
  // desktop layout.
  const labelSize = fontSizeToFitEach(labels, 10, 12.5);
  const avatarSize = isWideLayout ? 128 : 96;
  // Without a cover of the user's own, a wide header shows the default picture from its top. On
  // the web a second copy is laid over the right side, where its narrower box sets the scale.
  const isBroadNight = isWideLayout && !user?.backgroundCover;
  // Visitors see little below the header, so the background picture is higher.
  const isStranger = isOwnProfile && isSettled && !user;
  const share = isTabletLayout && isStranger ? 0.46 : 0.3;
  // In a window 1000 high, a share of 0.3 gives 300, which is raised to 320, and 0.46 gives 460.
  // Layouts that aren't wide use 280 whatever the window. The result is a minimum to which the top
  // inset is added, so a long bio can still make the header grow.
  const height = isWideLayout ? Math.max(320, Math.round(share * windowHeight)) : 280;
  return (
    <View style={[styles.hero, { minHeight: height + top, paddingTop: top + 12 }]}>
      <Picture
        source={user?.backgroundCover || defaultCover}
        alt={t('profile.backgroundOf', { username: user?.username || 'User' })}
        contentFit="cover"
        contentPosition={isBroadNight ? 'top' : user?.backgroundCover ? 'center' : MOON_ABOVE}
        style={StyleSheet.absoluteFill}
      />
      {isBroadNight && IS_WEB && <Picture source={defaultCover} contentFit="cover" style={styles.moon} />}
      <View style={[StyleSheet.absoluteFill, user?.backgroundCover ? styles.veil : styles.nightVeil]} />
      {showBackButton && (
        <View style={styles.bar}>
          <IconButton
            icon="chevron-back"
            label={t('common.back')}
            onPress={() => goBack('/explore')}
            style={styles.round}
          />
          {user && menuButton}
        </View>
      )}
      <View style={[styles.row, isOwnProfile && styles.level]}>
        <View style={styles.portrait}>
          <View ref={avatar.button}>
            <ProfileAvatar
              size={avatarSize}
              url={user?.cover?.url}
              username={user?.username}
              hasPen={user !== null && !isCreatorPage}
              onPress={isOwnProfile ? () => (user ? avatar.openMoreMenu() : void openSignInDialog()) : undefined}
            />
          </View>
          {!isOwnProfile && user && !user.blocked && (
            <PillButton
              label={t(
                isFollowLoading ? 'loadingModal.loading' : user.followed ? 'profile.following' : 'profile.follow',
              )}
              quiet={user.followed}
              disabled={isFollowLoading}
              onPress={() => onFollowToggle?.()}
              height={44}
              style={{ width: Math.max(avatarSize, 112) }}
              labelStyle={styles.follow}
            />
          )}
        </View>
        <View style={styles.about}>
          <View style={styles.nameRow}>
            <View style={styles.name}>
              {user?.verifiedCreator && (
                <View role="img" aria-label={t('profile.verified')}>
                  <MaterialCommunityIcons name="check-decagram" size={20} color={palette.blue[350]} />
                </View>
              )}
              <Text
                accessibilityRole="header"
                numberOfLines={2}
                style={[styles.username, isWideLayout && styles.largeUsername]}
              >
                {name}
              </Text>
            </View>
            {!showBackButton && menuButton}
          </View>
          {user ? (
            <>
              <View style={styles.counts}>
                {counts.map(({ name, value, press }, at) => (
                  <StatItem
                    key={name}
                    value={value ?? 0}
                    label={labels[at]!}
                    labelSize={labelSize}
                    isDesktop={isDesktopLayout}
                    onPress={press}
                  />
                ))}
              </View>
              {Boolean(user.bio) && (
                <Text numberOfLines={4} style={styles.bio}>
                  {user.bio}
                </Text>
              )}
            </>
          ) : !isSettled ? (
            <Skeleton width={180} height={44} borderRadius={99} />
          ) : (
            <PillButton label={t('profile.loginSignup')} onPress={openSignInDialog} style={styles.login} />
          )}
        </View>
      </View>
      <GiftsRow gifts={user?.giftsReceived} />

      <SettingsDropdown
        visible={menu === 'settings'}
        onClose={() => setMenu(now => (now === 'settings' ? null : now))}
        onItemPress={choose}
        position={settings.position}
        isCreatorPage={isCreatorPage}
      />
      {isOwnProfile && user && (
        <>
          <AvatarCoverModal visible={menu === 'avatar'} onClose={close} anchor={avatar.position} />
          <BackgroundCoverModal visible={menu === 'background'} onClose={close} anchor={settings.position} />
        </>
      )}
    </View>
  );
}

/**
 * Position of the default picture in layouts that aren't wide; a user's own cover is centred
 * there. It can stand below the component because it is read only at render, when the module has
 * been evaluated.
 */
const MOON_ABOVE = { top: '62%' } as const;

/**
 * Both veils end in `palette.navy[750]`, so the text at the bottom has the same ground whatever
 * the picture. `nightVeil` appends `00` to that colour for a transparent start, which requires the
 * entry to be a six-digit hex string. The mask of `moon` fades in over the left half, 280 of 560,
 * and so hides the edge of the second picture. `bar` grows into the free height, which keeps the
 * back button at the top and the row at the bottom.
 */
const styles = StyleSheet.create({
  follow: { paddingHorizontal: 4 },
  hero: { justifyContent: 'flex-end', overflow: 'hidden' },
  moon: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 560,
    ...webStyle({ maskImage: 'linear-gradient(to right, transparent, black 50%)' }),
  },
  veil: gradientStyle(
    'to bottom',
    `${palette.blackAlpha[20]} 0%`,
    `${palette.blackAlpha[10]} 25%`,
    `${palette.navyAlpha[50]} 45%`,
    `${palette.navyAlpha[85]} 64%`,
    `${palette.navy[750]} 90%`,
  ),
  nightVeil: gradientStyle(
    'to bottom',
    `${palette.navy[750]}00 42%`,
    `${palette.navyAlpha[50]} 58%`,
    `${palette.navyAlpha[85]} 74%`,
    `${palette.navy[750]} 94%`,
  ),
  bar: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  round: { backgroundColor: palette.blackAlpha[40] },
  row: {
    width: '100%',
    maxWidth: DETAIL_DESKTOP_MAX_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 16,
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
  level: { alignItems: 'center' },
  portrait: { alignItems: 'center', gap: 12 },
  about: { flex: 1, gap: 6 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  username: {
    ...TEXT_ON_PICTURE_STYLE,
    ...TEXT_SIZES[22],
    flexShrink: 1,
    color: palette.white,
    fontFamily: 'Poppins-Bold',
  },
  largeUsername: TEXT_SIZES[28],
  counts: { flexDirection: 'row', gap: 20 },
  bio: { ...TEXT_SIZES[14], color: palette.whiteAlpha[90], ...webStyle({ textWrap: 'pretty' }) },
  login: { alignSelf: 'flex-start', minWidth: 180, marginTop: 6 },
});
