/*
 * Draws a column of tabs and reports the key of the tab that is pressed. The chosen tab lives with
 * the caller: value marks it, and onChange asks for another. Nothing here renders the page that
 * belongs to a tab, which is why render is left out of the props.
 */
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { PressableElement } from '../PressableElement';
import type { TabPagesProps } from './TabPages.types';

export const VerticalTabs = <Key extends string>({ tabs, value, onChange }: Omit<TabPagesProps<Key>, 'render'>) => (
  <View role="tablist" aria-orientation="vertical" style={styles.column}>
    {tabs.map(({ key, title }) => (
      <PressableElement
        key={key}
        label={title}
        accessibilityRole="tab"
        accessibilityState={{ selected: key === value }}
        onPress={() => onChange(key)}
        style={[styles.tab, key === value && styles.chosen]}
      >
        <Text style={[styles.title, key === value && styles.chosenTitle]}>{title}</Text>
      </PressableElement>
    ))}
  </View>
);

/**
 * The chosen styles come second in their arrays, so chosenTitle overrides the title's colour and
 * keeps its font and size.
 */
const styles = StyleSheet.create({
  column: { width: 230, gap: 6, paddingTop: 12, paddingLeft: 12 },
  tab: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 18, borderRadius: 12 },
  chosen: { backgroundColor: palette.whiteAlpha[8] },
  title: { ...TEXT_SIZES[15], color: palette.blueGray[200], fontFamily: 'Roboto-Medium' },
  chosenTitle: { color: palette.white },
});
