/*
 * Draws the side column of the wide profile: the creator over the cover picture, three counts, and
 * a menu that depends on whose profile it is. Presses on counts and entries go to the page object,
 * through showPanel for panels and showType for works. The highlights are worked out from the
 * panel and type it holds, so the column keeps no selection of its own; its only local state is
 * which picture menu is open. The user may be absent while loading or after an error, and the
 * parts then use fallbacks or stay empty.
 */
import defaultCover from '@assets/vesk/defaultCover.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { GiftsRow } from '@/components/detail/gifts/GiftsRow';
import { IconButton } from '@/components/kit/IconButton';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { useMenuButtonPosition } from '@/components/kit/menu/useMenuButtonPosition';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { CREATOR_TAB, PROFILE_PANEL, type ProfilePanel } from '@/constants/content';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { formatMessageCount } from '@/helpers/text/format';
import { goBack } from '@/services/goBack';
import { AvatarCoverModal, BackgroundCoverModal } from '../PictureMenu';
import { ProfileAvatar } from '../ProfileAvatar';
import type { CreatorPage } from './useCreatorPage';

/**
 * The text is a translation key and not finished wording, because the lists below are built once
 * at load, outside any component that has a translator.
 */
type Entry = [panel: ProfilePanel, icon: ComponentProps<typeof Ionicons>['name'], text: string];

/**
 * The menu on the user's own profile, with settings in place of reporting and blocking.
 */
const OWN_ENTRIES: readonly Entry[] = [
  [PROFILE_PANEL.SHARE, 'share-social-outline', 'profile.shareProfile'],
  [PROFILE_PANEL.ACCOUNT_SETTINGS, 'key-outline', 'profile.accountSettings'],
  [PROFILE_PANEL.CREATOR_SETTINGS, 'settings-outline', 'profile.creatorSettings'],
];
/**
 * The menu on someone else's profile. Its block entry turns into unblocking for a creator who is
 * already blocked.
 */
const ENTRIES: readonly Entry[] = [
  [PROFILE_PANEL.SHARE, 'share-social-outline', 'common.share'],
  [PROFILE_PANEL.REPORT, 'flag-outline', 'dropdownMenu.report'],
  [PROFILE_PANEL.BLOCK, 'ban-outline', 'dropdownMenu.blockCreator'],
];

export function ProfileColumn({ page }: { page: CreatorPage }) {
  const { t } = useTranslation();
  const { user, isOwnProfile, panel, type, showPanel, showType } = page;
  // The type has a value whichever panel is open, so a work count is highlighted only if the works
  // are showing too. With the followers open and the type STORYLINE, only the follower count is
  // highlighted.
  const isWork = panel === PROFILE_PANEL.CONTENT;
  // True only for the block entry of a blocked creator. That entry then reads as unblock and acts
  // at once, without opening a panel.
  const isBlocked = (key: ProfilePanel) => key === PROFILE_PANEL.BLOCK && user?.blocked;
  // The load error appears only while there is no user, so a failed reload does not disturb a
  // profile already on screen. The follow button is left out on the user's own profile and for
  // blocked creators. Before the user has loaded it is shown but disabled, since it isn't yet
  // known whether the creator is followed.
  return (
    <View style={styles.column}>
      <Person page={page} />
      {page.error !== null && !user && <ListLoadError error={page.error} retry={page.reload} />}
      <View style={styles.counts}>
        <Count
          value={user?.followerCount}
          label={t('profile.follower')}
          colors={gradients.whiteToPurple}
          isShown={panel === PROFILE_PANEL.FOLLOWERS}
          onPress={() => showPanel(PROFILE_PANEL.FOLLOWERS)}
        />
        <Count
          value={user?.storylineCount}
          label={t('profile.storylineCount')}
          colors={gradients.whiteToBlue}
          isShown={isWork && type === CREATOR_TAB.STORYLINE}
          onPress={() => showType(CREATOR_TAB.STORYLINE)}
        />
        <Count
          value={user?.characterCount}
          label={t('profile.characterCount')}
          colors={gradients.whiteToPink}
          isShown={isWork && type === CREATOR_TAB.CHARACTER}
          onPress={() => showType(CREATOR_TAB.CHARACTER)}
        />
      </View>
      <ScrollView style={styles.list} contentContainerStyle={styles.entries}>
        {!isOwnProfile && !user?.blocked && (
          <PillButton
            label={t(user?.followed ? 'profile.following' : 'profile.follow')}
            quiet={user?.followed}
            disabled={!user}
            onPress={page.follow}
            style={styles.follow}
          />
        )}
        {(isOwnProfile ? OWN_ENTRIES : ENTRIES).map(([key, icon, text]) => (
          <PressableElement
            key={key}
            accessibilityState={{ selected: key === panel }}
            onPress={() => (isBlocked(key) ? page.unblock() : showPanel(key))}
            style={[styles.entry, key === panel && styles.shown]}
          >
            <Ionicons aria-hidden name={icon} size={20} color={palette.white} />
            <Text style={styles.entryText}>{t(isBlocked(key) ? 'blockedlist.unblock' : text)}</Text>
          </PressableElement>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Shows the creator's pictures, name, bio and gifts, and on the user's own profile the menus for
 * changing the two pictures. One state value serves both menus, so they can't be open together.
 */
function Person({ page: { user, isOwnProfile } }: { page: CreatorPage }) {
  const { t } = useTranslation();
  const [menu, setMenu] = useState<'avatar' | 'background' | null>(null);
  // Each hook is tied to its button by the ref on the surrounding View. Its callback opens the
  // matching menu, and its position anchors that menu.
  const avatar = useMenuButtonPosition(() => setMenu('avatar'));
  const background = useMenuButtonPosition(() => setMenu('background'));
  const close = () => setMenu(null);
  // The cover and the veil come first and fill the whole area, so everything after them is painted
  // on top. An empty cover address falls back to the default picture, just like a missing one. On
  // someone else's profile the avatar gets no press handler, and the pencil and both menus are
  // left out. The bio waits for the user, because otherwise the text for a missing bio would
  // appear during loading.
  return (
    <View style={styles.hero}>
      <Picture source={user?.backgroundCover || defaultCover} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      <View style={styles.bar}>
        <IconButton
          icon="chevron-back"
          label={t('common.back')}
          onPress={() => goBack('/explore')}
          style={styles.round}
        />
        {isOwnProfile && (
          <View ref={background.button}>
            <IconButton
              icon="pencil"
              label={t('profile.backgroundCover')}
              onPress={background.openMoreMenu}
              style={styles.round}
            />
          </View>
        )}
      </View>
      <View style={styles.person}>
        <View ref={avatar.button}>
          <ProfileAvatar
            size={76}
            url={user?.cover?.url}
            username={user?.username}
            hasPen
            onPress={isOwnProfile ? avatar.openMoreMenu : undefined}
          />
        </View>
        <View style={styles.nameRow}>
          {user?.verifiedCreator && (
            <View role="img" aria-label={t('profile.verified')}>
              <MaterialCommunityIcons name="check-decagram" size={20} color={palette.blue[350]} />
            </View>
          )}
          <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
            {user?.username}
          </Text>
        </View>
      </View>
      {user && (
        <Text numberOfLines={5} style={[styles.bio, !user.bio && styles.noBio]}>
          {user.bio || t('profile.noBio')}
        </Text>
      )}
      <GiftsRow gifts={user?.giftsReceived} />
      {isOwnProfile && (
        <>
          <AvatarCoverModal visible={menu === 'avatar'} onClose={close} anchor={avatar.position} />
          <BackgroundCoverModal visible={menu === 'background'} onClose={close} anchor={background.position} />
        </>
      )}
    </View>
  );
}

interface CountProps {
  /**
   * Undefined until the user has loaded.
   */
  value?: number;
  label: string;
  colors: readonly string[];
  isShown: boolean;
  onPress: () => void;
}

/**
 * A missing value is shown as 0, so the three counts keep their places while the profile loads.
 * The parent decides about the highlight.
 */
const Count = ({ value = 0, label, colors, isShown, onPress }: CountProps) => (
  <PressableElement
    accessibilityState={{ selected: isShown }}
    onPress={onPress}
    style={[styles.count, isShown && styles.shown]}
  >
    <LinearGradientText text={formatMessageCount(value)} fontSize={18} colors={colors} />
    <LinearGradientText text={label} numberOfLines={1} fontSize={12} colors={colors} />
  </PressableElement>
);

/**
 * The hero takes spare height up to 620, while the list below only needs its content's height and
 * scrolls when room is short. The automatic margin under the bar pushes the buttons to the top and
 * the rest to the bottom. The veil runs upwards from solid navy, so the text stays readable over a
 * bright cover. Its suffixes are alpha digits, E6 being 230 of 255 or about 90%, so navy 750 has
 * to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  column: { width: '30%', borderRightWidth: 1, borderRightColor: palette.whiteAlpha[12] },
  hero: {
    flexGrow: 1,
    minHeight: 210,
    maxHeight: 620,
    justifyContent: 'flex-end',
    gap: 10,
    overflow: 'hidden',
    padding: 14,
  },
  veil: gradientStyle(
    'to top',
    palette.navy[750],
    `${palette.navy[750]}E6 120px`,
    `${palette.navy[750]}00 300px`,
    `${palette.navy[750]}00`,
  ),
  bar: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 'auto' },
  round: { backgroundColor: palette.blackAlpha[40] },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  nameRow: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...TEXT_STYLES.heading, flexShrink: 1 },
  bio: { ...TEXT_SIZES[14], color: palette.whiteAlpha[90] },
  noBio: { color: palette.whiteAlpha[70], fontStyle: 'italic' },
  counts: { flexDirection: 'row', gap: 4, padding: 6, borderBottomWidth: 1, borderBottomColor: palette.whiteAlpha[12] },
  count: { flex: 1, minHeight: 56, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  shown: { backgroundColor: palette.whiteAlpha[10] },
  list: { flexGrow: 0 },
  entries: { gap: 4, padding: 12 },
  follow: { marginBottom: 8 },
  entry: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderRadius: 12,
  },
  entryText: { ...TEXT_SIZES[15], color: palette.white },
});
