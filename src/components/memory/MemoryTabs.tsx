/*
 * Draws a row of equally wide tabs and marks the chosen one. It keeps no state: a press reports
 * the tab's key through `onChange`, and the highlight moves only when the parent passes that key
 * back as `value`. The text in `news` is visible just as an exclamation mark, while screen readers
 * get the words.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

/**
 * `Key` is the caller's own union of names, so `value` and `onChange` accept no other strings.
 * Keys must be unique within the row because React uses them too.
 */
interface Tab<Key> {
  key: Key;
  title: string;
  icon?: ComponentProps<typeof Ionicons>['name'];
  /** Text for screen readers about new content in the tab. */
  news?: string;
}

/**
 * `ref` is an ordinary prop here and reaches the outer view, so the parent can locate the whole
 * row.
 */
interface Props<Key> {
  tabs: readonly Tab<Key>[];
  value: Key;
  onChange: (key: Key) => void;
  ref?: React.Ref<View>;
}

export const MemoryTabs = <Key extends string>({ tabs, value, onChange, ref }: Props<Key>) => (
  <View ref={ref} role="tablist" style={styles.track}>
    {tabs.map(({ key, title, icon, news }) => {
      // Shared by icon and title so that both change together. Pressing the chosen tab calls
      // `onChange` as well, with the key it already has.
      const color = key === value ? palette.white : palette.whiteAlpha[60];
      return (
        <PressableElement
          key={key}
          label={news && `${title}, ${news}`}
          accessibilityRole="tab"
          accessibilityState={{ selected: key === value }}
          onPress={() => onChange(key)}
          style={[styles.tab, key === value && styles.chosen]}
        >
          {icon && <Ionicons aria-hidden name={icon} size={17} color={color} />}
          <Text style={[styles.title, { color }]}>{title}</Text>
          {news && (
            <Text aria-hidden style={styles.mark}>
              !
            </Text>
          )}
        </PressableElement>
      );
    })}
  </View>
);

/**
 * The inner radius is the track's 12 minus its padding of 4, which makes the two curves run
 * parallel; change them together. The mark is a circle because its width and height are equal, and
 * a line height of the same 18 px centres the character vertically.
 */
const styles = StyleSheet.create({
  track: { flexDirection: 'row', padding: 4, borderRadius: 12, backgroundColor: palette.whiteAlpha[6] },
  tab: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 12 - 4,
  },
  chosen: { backgroundColor: 'rgba(206,176,246,0.2)' },
  title: { ...TEXT_SIZES[15], fontFamily: 'Roboto-Medium' },
  mark: {
    ...TEXT_SIZES[12],
    width: 18,
    height: 18,
    lineHeight: 18,
    overflow: 'hidden',
    borderRadius: 99,
    backgroundColor: palette.goldenrod,
    color: palette.black,
    fontFamily: 'Roboto-Bold',
    textAlign: 'center',
  },
});
