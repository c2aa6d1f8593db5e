/*
 * Lays out the preferences screen as a list of sections and a detail pane. A wide layout shows
 * both side by side; a narrow one swaps between them through showsDetail. The blocked users are
 * loaded here because the list needs their count and the pane their rows.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DetailPane } from './DetailPane';
import { NavList } from './NavList';
import type { PreferenceSectionKey } from './preferenceSections';
import { useBlockedUsers } from './useBlockedUsers';

export function ContentPreferences() {
  const { isDesktopLayout: isWide } = useLayoutContext();
  const [section, setSection] = useState<PreferenceSectionKey>('settings');
  // Choosing a section sets this on wide layouts too, so if the layout then turns narrow, the
  // chosen section stays in view instead of the list.
  const [showsDetail, setShowsDetail] = useState(false);
  const blocked = useBlockedUsers();
  const toList = () => setShowsDetail(false);
  // Hardware back is taken over just while a section covers the list on a narrow layout.
  useAndroidHardwareBack(showsDetail && !isWide, toList);

  const choose = (key: PreferenceSectionKey) => {
    setSection(key);
    setShowsDetail(true);
    // The blocked search belongs to the hook called above, so remounting the pane does not clear
    // it; this call does.
    blocked.search('');
  };
  const list = <NavList active={isWide ? section : null} blockedCount={blocked.count} onChoose={choose} />;
  const pane = (
    // The key resets the search when the section changes.
    <DetailPane key={section} section={section} blocked={blocked} onBack={isWide ? null : toList} />
  );
  return (
    <BodyContainer>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {isWide ? (
          <View style={styles.row}>
            <View style={styles.list}>{list}</View>
            <View style={styles.pane}>{pane}</View>
          </View>
        ) : showsDetail ? (
          pane
        ) : (
          list
        )}
      </ScrollView>
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 1040, alignSelf: 'center', padding: 16, paddingBottom: 40 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 24 },
  list: { width: 248 },
  pane: { flex: 1 },
});
