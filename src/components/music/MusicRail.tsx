/*
 * Draws the music sidebar: a close button, the hub's sections and, below them, the recent
 * collections. The caller says which section is active and may handle a choice itself; otherwise
 * `goToMusicSection` does. The recent collections come from `useRecentCollections`, and each of
 * their rows works out from the current path whether its own page is open. Opening a collection
 * and playing it are separate targets in a row.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router, usePathname } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { SIDEBAR_WIDTH } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { toLocalUpperCase } from '@/helpers/text/letterCase';
import { useAppSelector } from '@/redux/store';
import type { MusicPlaylist } from '@/types/music';
import { CollectionCover } from './Cover';
import { joined, releaseTypeLabel } from './collections';
import { goToMusicSection, MUSIC_HUB_SECTIONS, type MusicHubNavigationProps } from './musicHubSections';
import { RowPlayButton } from './RowPlayButton';
import { useRecentCollections } from './useRecentCollections';

export function MusicRail({ active, onSelect = goToMusicSection }: MusicHubNavigationProps) {
  const { t } = useTranslation();
  const { list, isLoading } = useRecentCollections();
  // The heading and the list follow different conditions. The heading shows while loading or when
  // there are items, so it disappears if loading ends with nothing. The skeleton shows only while
  // there is nothing to list, so a load that happens with items present leaves them in place.
  return (
    <View style={styles.rail}>
      <View style={styles.head}>
        <IconButton icon="close" label={t('common.close')} onPress={() => router.replace('/')} />
        <StyledText accessibilityRole="header" size="title">
          {t('common.music')}
        </StyledText>
      </View>
      <View role="navigation" style={styles.sections}>
        {MUSIC_HUB_SECTIONS.map(({ key, titleKey, icon }) => {
          // At most one section matches if the keys are unique, and none does when `active` is
          // absent from the list.
          const isActive = key === active;
          const color = isActive ? palette.blue[100] : palette.blueGray[100];
          // The filled icon marks the active section and the outlined one the others, so a
          // section's icon name must also exist in Ionicons with `-outline` added. Otherwise the
          // inactive state has no picture.
          return (
            <PressableElement
              key={key}
              accessibilityState={isActive ? { selected: true } : undefined}
              onPress={() => onSelect(key)}
              style={[styles.section, isActive && styles.active]}
            >
              <Ionicons aria-hidden name={isActive ? icon : `${icon}-outline`} size={21} color={color} />
              <Text style={[styles.sectionText, { color }]}>{t(titleKey)}</Text>
            </PressableElement>
          );
        })}
      </View>
      {(isLoading || list.length > 0) && (
        <Text accessibilityRole="header" style={styles.recents}>
          {toLocalUpperCase(t('music.hub.recents'))}
        </Text>
      )}
      {isLoading && !list.length ? (
        <RecentsSkeleton />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {list.map(item => (
            <RailRow key={item._id} item={item} />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

function RailRow({ item }: { item: MusicPlaylist }) {
  const { t } = useTranslation();
  // `as const` keeps the type a path pattern instead of widening it to `string`, which the
  // router's typed paths can check.
  const path = `/music/playlist/${item._id}` as const;
  // The path name excludes the query, so the row stays marked when the page was opened with
  // parameters such as `?playTrack=`.
  const isOpen = usePathname() === path;
  // For the user's own collections the name comes from the store, so it follows a change there
  // even if the item still carries an older one. Others, and signed-out users, get undefined here
  // and fall back to the name in the item. Selecting just the string avoids a render on unrelated
  // changes to the user.
  const ownName = useAppSelector(({ auth }) =>
    auth.user && auth.user._id === item._userId ? auth.user.username : undefined,
  );
  // The play button is a sibling of the pressable area, not a child, so pressing it doesn't also
  // open the page.
  return (
    <View style={[styles.row, isOpen && styles.active]}>
      <PressableElement
        onPress={() => router.push(path)}
        aria-current={isOpen ? 'page' : undefined}
        style={styles.open}
      >
        <CollectionCover item={item} size={40} />
        <View style={styles.words}>
          <Text numberOfLines={1} style={[styles.name, isOpen && styles.openName]}>
            {item.title}
          </Text>
          <Text numberOfLines={1} style={styles.facts}>
            {joined(releaseTypeLabel(item, t), ownName ?? item.user?.username)}
          </Text>
        </View>
      </PressableElement>
      <RowPlayButton item={item} />
    </View>
  );
}

/**
 * Borrows the `open` and `words` styles of the real rows, so that little moves when they arrive.
 * Title widths alternate to look like text: 116 for row 0, 84 for row 1, 116 for row 2. Sixteen
 * rows may be taller than the rail, and `overflow: 'hidden'` in `waiting` cuts off the rest.
 */
const RecentsSkeleton = () => (
  <View style={styles.waiting}>
    {Array.from({ length: 16 }, (_, i) => (
      <View key={i} style={styles.open}>
        <Skeleton width={40} height={40} borderRadius={6} />
        <View style={styles.words}>
          <Skeleton width={i % 2 ? 84 : 116} height={12} />
          <Skeleton width={64} height={10} />
        </View>
      </View>
    ))}
  </View>
);

/**
 * `minWidth: 0` on `open` and `words` lets them become narrower than their text on the web, so a
 * long title is shortened instead of pushing the play button out of the rail.
 */
const styles = StyleSheet.create({
  rail: {
    width: SIDEBAR_WIDTH,
    height: '100%',
    paddingTop: 16,
    borderRightWidth: 1,
    borderRightColor: palette.whiteAlpha[8],
    backgroundColor: palette.navy[750],
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  sections: { gap: 2, paddingTop: 12, paddingHorizontal: 10 },
  section: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 12, borderRadius: 8 },
  sectionText: { ...TEXT_SIZES[15], fontFamily: 'Roboto-Medium' },
  active: { backgroundColor: palette.blueAlpha[10] },
  recents: {
    ...TEXT_SIZES[12],
    paddingTop: 22,
    paddingBottom: 8,
    paddingHorizontal: 22,
    color: palette.blueGray[200],
    fontFamily: 'Roboto-Medium',
    letterSpacing: 0.8,
  },
  list: { gap: 2, paddingHorizontal: 10, paddingBottom: 110 },
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: 8 },
  open: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 7 },
  words: { flex: 1, minWidth: 0, gap: 2 },
  name: { ...TEXT_SIZES[14], color: palette.blueGray[100], fontFamily: 'Roboto-Medium' },
  openName: { color: palette.blue[100] },
  facts: { ...TEXT_SIZES[12], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
  waiting: { flex: 1, gap: 2, overflow: 'hidden', paddingHorizontal: 10 },
});
