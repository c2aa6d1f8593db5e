/*
 * Draws a row of tab titles that can scroll sideways. The parent owns the chosen key; this
 * component keeps only the measured width of the row and how far it is scrolled. From these it
 * works out whether tabs are hidden on the right, which adds a fade and an arrow that scrolls to
 * the end. A change of the chosen tab scrolls the row towards it.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import { LinearGradientText } from '../look/LinearGradientText';
import { PressableElement } from '../PressableElement';
import type { TabPagesProps } from './TabPages.types';

/**
 * Used when no width is passed; an undefined titleWidth from TabPages also gives this default.
 */
const TAB_WIDTH = 100;

export function TabTitles<Key extends string>({
  tabs,
  value,
  onChange,
  before,
  width = TAB_WIDTH,
  widest,
}: Omit<TabPagesProps<Key>, 'render'> & { width?: number }) {
  const row = useRef<ScrollView>(null);
  // Width of the visible part, 0 until the first layout, so no arrow appears before it is known.
  const [room, setRoom] = useState(0);
  const [scrolled, setScrolled] = useState(0);
  // Five tabs of 100 in a room of 320 leave 180 hidden, so the arrow shows; scrolled to 180,
  // nothing is left and it goes. A remainder of up to 8 pixels doesn't count.
  const hasMore = room > 0 && tabs.length * width - room - scrolled > 8;
  const at = tabs.findIndex(({ key }) => key === value);
  useEffect(() => {
    // Leaves room for one tab before the chosen one: index 3 with width 100 scrolls to 200.
    // Indexes 0 and 1, and -1 for an unknown value, scroll to 0.
    row.current?.scrollTo({ x: Math.max(0, at - 1) * width, animated: true });
  }, [at, width]);
  // The arrow is kept from screen readers and the Tab key, as it only scrolls and chooses nothing.
  return (
    <View style={styles.bar}>
      {before}
      <ScrollView
        ref={row}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.x)}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
        style={[widest !== undefined && [styles.centred, { maxWidth: widest }], hasMore && styles.fading]}
      >
        {tabs.map(({ key, title, icon }) => (
          <PressableElement
            key={key}
            label={title}
            accessibilityRole="tab"
            accessibilityState={{ selected: key === value }}
            onPress={() => onChange(key)}
            style={[styles.tab, { minWidth: width }, key === value && styles.chosen]}
          >
            {icon && (
              <Ionicons
                aria-hidden
                name={icon}
                size={18}
                color={key === value ? palette.blue[100] : palette.blueGray[200]}
              />
            )}
            <LinearGradientText
              aria-hidden
              text={title}
              numberOfLines={1}
              fontSize={14}
              colors={key === value ? gradients.blueToSalmon : [palette.blueGray[200], palette.blueGray[200]]}
            />
          </PressableElement>
        ))}
      </ScrollView>
      {hasMore && (
        <View aria-hidden style={styles.more}>
          <PressableElement
            tabIndex={-1}
            onPress={() => row.current?.scrollToEnd({ animated: true })}
            style={styles.arrow}
          >
            <Ionicons name="chevron-forward" size={20} color={palette.white} />
          </PressableElement>
        </View>
      )}
    </View>
  );
}

/**
 * An unchosen tab has a transparent bottom border, so choosing it changes a colour and not the
 * layout.
 */
const styles = StyleSheet.create({
  centred: { marginHorizontal: 'auto' },
  bar: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderBottomColor: palette.whiteAlpha[12] },
  fading: webStyle({ maskImage: 'linear-gradient(to right, black calc(100% - 84px), transparent calc(100% - 30px))' }),
  more: { position: 'absolute', top: 0, right: 0 },
  arrow: { width: 36, height: 46, alignItems: 'center', justifyContent: 'center' },
  tab: {
    height: 46,
    flexDirection: 'row',
    gap: 7,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderBottomWidth: 2,
    borderBottomColor: palette.transparent,
  },
  chosen: { borderBottomColor: palette.pink[250] },
});
