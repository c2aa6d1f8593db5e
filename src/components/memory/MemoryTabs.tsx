import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';

interface Tab<Key> {
  key: Key;
  title: string;
  icon?: ComponentProps<typeof Ionicons>['name'];
  /** Text for screen readers about new content in the tab. */
  news?: string;
}

interface Props<Key> {
  tabs: readonly Tab<Key>[];
  value: Key;
  onChange: (key: Key) => void;
  ref?: React.Ref<View>;
}

export const MemoryTabs = <Key extends string>({ tabs, value, onChange, ref }: Props<Key>) => (
  <View ref={ref} role="tablist" style={styles.track}>
    {tabs.map(({ key, title, icon, news }) => {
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

const styles = StyleSheet.create({
  track: { flexDirection: 'row', padding: 4, borderRadius: 14, backgroundColor: palette.whiteAlpha[6] },
  tab: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 10,
  },
  chosen: { backgroundColor: 'rgba(206,176,246,0.2)' },
  title: { fontFamily: 'Roboto-Medium', fontSize: 15 },
  mark: {
    width: 18,
    height: 18,
    overflow: 'hidden',
    borderRadius: 9,
    backgroundColor: palette.goldenrod,
    color: palette.black,
    fontFamily: 'Roboto-Bold',
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
  },
});
