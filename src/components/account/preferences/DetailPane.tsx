/*
 * Shows one preference section under a header with its icon, title, optional back button and
 * search field. The section key picks the body: the settings, the blocked users, or the list of
 * hidden content for the remaining keys. Search text takes two routes: for blocked users it goes
 * to the shared blocked object, for hidden content it stays in local state and is passed down as a
 * prop.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SearchField } from '@/components/kit/form/SearchField';
import { GlyphIcon } from '@/components/kit/Glyph';
import { IconButton } from '@/components/kit/IconButton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatLabelWithinSentence } from '@/helpers/text/letterCase';
import { BlockedUserList } from './BlockedUserList';
import { ContentPreferenceSettings } from './ContentPreferenceSettings';
import { HiddenContentList } from './HiddenContentList';
import { PREFERENCE_SECTIONS, type PreferenceSectionKey } from './preferenceSections';
import type { BlockedUsers } from './useBlockedUsers';

interface Props {
  section: PreferenceSectionKey;
  blocked: BlockedUsers;
  /** Returns to the list of sections; null when that list is visible. */
  onBack: (() => void) | null;
}

export function DetailPane({ section, blocked, onBack }: Props) {
  const { t } = useTranslation();
  const { isDesktopLayout: isWide } = useLayoutContext();
  // Used by the hidden-content sections. In the blocked section it stays empty, since typing there
  // calls blocked.search instead.
  const [term, setTerm] = useState('');
  // The assertion relies on PREFERENCE_SECTIONS holding an entry for each section key; without
  // one, find returns undefined and the destructuring throws.
  const { label, icon } = PREFERENCE_SECTIONS.find(({ key }) => key === section)!;
  const isBlocked = section === 'blocked';
  // The title grows and shrinks to take the space left in the header. On a narrow layout the
  // search field asks for the full width, so the wrapping header places it on a line of its own
  // below the title; on a wide one it is 260 points wide beside it.
  return (
    <View style={[styles.pane, isWide && styles.card]}>
      <View style={styles.head}>
        {onBack && <IconButton icon="chevron-back" label={t('common.back')} onPress={onBack} style={styles.back} />}
        <View style={styles.tile}>
          <GlyphIcon glyph={icon} size={20} color={palette.blue[100]} />
        </View>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {t(label)}
        </Text>
        {section !== 'settings' && (
          <SearchField
            label={t('contentPreferences.searchType', { type: formatLabelWithinSentence(t(label)) })}
            onChangeText={isBlocked ? blocked.search : setTerm}
            style={isWide ? styles.search : styles.wholeLine}
          />
        )}
      </View>
      {section === 'settings' ? (
        <ContentPreferenceSettings />
      ) : section === 'blocked' ? (
        <BlockedUserList blocked={blocked} />
      ) : (
        // The key resets the scroll position and page when the search term changes.
        <HiddenContentList key={term} section={section} term={term} />
      )}
    </View>
  );
}

/**
 * The card frame is added on wide layouts, where the pane stands next to the list; a narrow pane
 * has just the gap between its parts.
 */
const styles = StyleSheet.create({
  pane: { gap: 16 },
  card: {
    minHeight: 420,
    padding: 20,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[8],
    backgroundColor: palette.whiteAlpha[4],
  },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  back: { marginLeft: -10, marginRight: -8 },
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: palette.blueAlpha[20],
  },
  title: { ...TEXT_SIZES[18], flexGrow: 1, flexShrink: 1, color: palette.white, fontFamily: 'Poppins-Bold' },
  search: { width: 260 },
  wholeLine: { width: '100%' },
});
