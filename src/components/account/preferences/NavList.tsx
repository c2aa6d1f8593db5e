/*
 * Draws the grouped list of preference sections, each row with an icon, a label and, where it
 * applies, a count. Counts of hidden content come straight from the settings slice, while the
 * blocked count is handed in by the parent. A press merely reports the section's key through
 * onChoose; which row is highlighted is up to the parent through active.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SettingGroup } from '@/components/kit/form/SettingRow';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { CountBadge } from './CountBadge';
import { PREFERENCE_GROUPS, PREFERENCE_SECTIONS, type PreferenceSectionKey } from './preferenceSections';

interface Props {
  /** Section shown beside the list; null on narrow screens, where a section replaces the list. */
  active: PreferenceSectionKey | null;
  /**
   * Passed in because the blocked users are not read from the settings slice like the other
   * counts.
   */
  blockedCount: number;
  onChoose: (section: PreferenceSectionKey) => void;
}

export function NavList({ active, blockedCount, onChoose }: Props) {
  const { t } = useTranslation();
  const setting = useAppSelector(state => state.setting);
  // Partial because 'settings' has nothing to count and is left out.
  const counts: Partial<Record<PreferenceSectionKey, number>> = {
    storylines: setting.hiddenStorylineIds.length,
    categories: setting.hiddenCategories.length,
    tags: setting.hiddenTags.length,
    videos: setting.watchedHeroVideos.length,
    blocked: blockedCount,
  };
  // Rows follow the order of PREFERENCE_SECTIONS within each group, and a section whose group is
  // missing from PREFERENCE_GROUPS would not appear. The chevron and the selected state exclude
  // each other: with an active section the rows act as a selection, without one they lead on to
  // another view.
  return (
    <View style={styles.list}>
      <Text style={styles.intro}>{t('contentPreferences.intro')}</Text>
      {PREFERENCE_GROUPS.map(group => (
        <SettingGroup key={group} title={t(group)}>
          {PREFERENCE_SECTIONS.filter(section => section.group === group).map(({ key, label, icon }) => {
            // The badge is tested against undefined, not truthiness, so a section with 0 entries
            // still shows a 0 while 'settings' shows no badge.
            const count = counts[key];
            const isActive = key === active;
            return (
              <PressableElement
                key={key}
                accessibilityState={active ? { selected: isActive } : undefined}
                onPress={() => onChoose(key)}
                style={[styles.row, isActive && styles.active]}
              >
                <GlyphIcon glyph={icon} size={20} color={isActive ? palette.blue[100] : palette.white} />
                <Text numberOfLines={2} style={styles.label}>
                  {t(label)}
                </Text>
                {count !== undefined && <CountBadge count={count} />}
                {!active && <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />}
              </PressableElement>
            );
          })}
        </SettingGroup>
      ))}
    </View>
  );
}

/**
 * Each row reserves a 3-point left border in a transparent colour, so activating it changes the
 * colour without shifting the content.
 */
const styles = StyleSheet.create({
  list: { gap: 18 },
  intro: { ...TEXT_SIZES[15], color: palette.blueGray[200] },
  row: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderLeftWidth: 3,
    borderLeftColor: palette.transparent,
  },
  active: { borderLeftColor: palette.blue[100], backgroundColor: palette.blueAlpha[20] },
  label: { ...TEXT_SIZES[16], flex: 1, color: palette.white },
});
