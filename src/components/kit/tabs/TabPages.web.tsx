/*
 * Shows the page of the chosen tab below its titles or, with beside, next to a vertical list. A
 * page is rendered when its tab is first chosen and from then on only hidden, so its state
 * survives.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TabPagesProps } from './TabPages.types';
import { TabTitles } from './TabTitles';
import { VerticalTabs } from './VerticalTabs';

/** In browsers, hidden pages are not placed beside the visible one, because the keyboard focus could reach them. */
export function TabPages<Key extends string>({
  tabs,
  value,
  onChange,
  before,
  titleWidth,
  widest,
  beside = false,
  render,
}: TabPagesProps<Key>) {
  const [seen, setSeen] = useState<readonly Key[]>([value]);
  // The check ends the repeated render once the key is in the list. The list only grows, but a
  // page shows up only while its key is among the tabs.
  if (!seen.includes(value)) setSeen([...seen, value]);
  return (
    <View style={[styles.pages, beside && styles.beside]}>
      {beside ? (
        <VerticalTabs tabs={tabs} value={value} onChange={onChange} />
      ) : (
        <TabTitles tabs={tabs} value={value} onChange={onChange} before={before} width={titleWidth} widest={widest} />
      )}
      {tabs.map(
        ({ key }) =>
          (key === value || seen.includes(key)) && (
            <View key={key} role="tabpanel" style={key === value ? styles.page : styles.away}>
              {render(key)}
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
  beside: { flexDirection: 'row', gap: 20 },
  page: { flex: 1, minHeight: 0 },
  away: { display: 'none' },
});
