/*
 * Draws the bottom tab bar of the music pages from the shared list of hub sections. The parent
 * says which section is active, and a press only reports the section's key, so the bar keeps no
 * state of its own.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { goToMusicSection, MUSIC_HUB_SECTIONS, type MusicHubNavigationProps } from './musicHubSections';

/** Height in pixels without the safe area. */
export const MUSIC_NAV_CONTENT_HEIGHT = 56;

/**
 * Without `onSelect` a press goes to the section through `goToMusicSection`; a parent can pass its
 * own handler instead. The safe area is added below the tabs, so an inset of 34 makes 90 pixels
 * plus the border.
 */
export function MusicBottomNav({ active, onSelect = goToMusicSection }: MusicHubNavigationProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="navigation" style={[styles.bar, { paddingBottom: bottom }]}>
      {MUSIC_HUB_SECTIONS.map(({ key, shortKey, icon }) => {
        // If `active` matches no section, no tab is highlighted.
        const isActive = key === active;
        // Shared by icon and text. The inactive icon is the same name with `-outline` added, so a
        // section's icon needs both variants in Ionicons.
        const color = isActive ? palette.blue[100] : palette.blueGray[200];
        return (
          <PressableElement
            key={key}
            accessibilityState={isActive ? { selected: true } : undefined}
            onPress={() => onSelect(key)}
            style={styles.tab}
          >
            <Ionicons aria-hidden name={isActive ? icon : `${icon}-outline`} size={22} color={color} />
            <Text style={[styles.text, { color }]}>{t(shortKey)}</Text>
          </PressableElement>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: palette.whiteAlpha[8],
    backgroundColor: palette.navy[750],
  },
  tab: { flex: 1, height: MUSIC_NAV_CONTENT_HEIGHT, alignItems: 'center', justifyContent: 'center', gap: 3 },
  text: { ...TEXT_SIZES[12], fontFamily: 'Roboto-Medium' },
});
