/*
 * Draws small imitations of browser controls out of plain views and icons, to illustrate the steps
 * of the install guide. Nothing in them reacts to a press. Each drawing marks the one control the
 * reader has to find, using the shared `lit` styles, and leaves the rest dimmed. Captions of
 * marked entries come in as translated labels, while the neighbouring entries are fixed English
 * text.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SITE_URL } from '@/config/platform';
import { TEXT_SIZES } from '@/constants/textSizes';

// Colours of the browser's interface, independent of the application's theme.
const INK = '#1C1C1E';
const DIMMED = '#6E6E76';
/**
 * Used only for the border around the control to find.
 */
const ACCENT = '#7C3AED';

type IconName = ComponentProps<typeof Ionicons>['name'];

const address = SITE_URL.replace(/^\w+:\/\//, '').replace(/^www\./, '');

/**
 * `lit` changes only the colour here; the border comes from the container, so callers set both.
 */
const Icon = ({ name, lit = false, size = 18 }: { name: IconName; lit?: boolean; size?: number }) => (
  <Ionicons name={name} size={size} color={lit ? INK : DIMMED} />
);

export const MoreButtonMock = () => (
  <View style={styles.bar}>
    <View style={styles.round}>
      <Icon name="chevron-back" />
    </View>
    <View style={styles.address}>
      <Icon name="reader-outline" size={15} />
      <Text numberOfLines={1} style={styles.site}>
        {address}
      </Text>
      <Icon name="refresh" size={15} />
    </View>
    <View style={[styles.round, styles.lit]}>
      <Icon lit name="ellipsis-horizontal" />
    </View>
  </View>
);

/**
 * One menu line. The icon is a node and not a name, so that a caller can wrap it, as the boxed
 * plus sign in AddToHomeRowMock does.
 */
function Row({ icon, text, lit = false }: { icon: ReactNode; text: string; lit?: boolean }) {
  return (
    <View style={[styles.row, lit && styles.lit]}>
      {icon}
      <Text numberOfLines={1} style={[styles.rowText, lit && styles.litText]}>
        {text}
      </Text>
    </View>
  );
}

export const MenuRowsMock = ({ label }: { label: string }) => (
  <View style={styles.menu}>
    <Row lit icon={<Icon lit name="share-outline" />} text={label} />
    <Row icon={<Icon name="bookmark-outline" />} text="Add to Bookmarks" />
    <Row icon={<Icon name="book-outline" />} text="Add Bookmark to..." />
  </View>
);

/**
 * The icon name serves as React key in ViewMoreMock, so each entry needs its own icon, different
 * from 'chevron-down' too.
 */
const ACTIONS: readonly [IconName, string][] = [
  ['copy-outline', 'Copy'],
  ['bookmark-outline', 'Add to Bookmarks'],
  ['glasses-outline', 'Add to Reading List'],
];

export const ViewMoreMock = ({ label }: { label: string }) => (
  <View style={styles.actions}>
    {[...ACTIONS, ['chevron-down', label] as const].map(([icon, caption], i) => {
      // The label is appended after the fixed actions, so its index equals their count: with three
      // actions, index 3 is marked. Adding an action moves the mark along.
      const lit = i === ACTIONS.length;
      return (
        <View key={icon} style={styles.action}>
          <View style={[styles.round, lit && styles.lit]}>
            <Icon name={icon} lit={lit} />
          </View>
          <Text numberOfLines={2} style={[styles.caption, lit && styles.litText]}>
            {caption}
          </Text>
        </View>
      );
    })}
  </View>
);

export const AddToHomeRowMock = ({ label }: { label: string }) => (
  <View style={styles.menu}>
    <Row icon={<Icon name="create-outline" />} text="Add to Quick Note" />
    <Row icon={<Icon name="search" />} text="Find on Page" />
    <Row
      lit
      icon={
        <View style={styles.plus}>
          <Icon lit name="add" size={14} />
        </View>
      }
      text={label}
    />
  </View>
);

/**
 * `row` and `round` have fixed heights, and React Native counts borders as part of the size. The 2
 * px border of `lit` therefore does not make a marked control taller than its neighbours.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  round: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: '#FFFFFF',
  },
  address: {
    flex: 1,
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 99,
    backgroundColor: '#FFFFFF',
  },
  site: { ...TEXT_SIZES[13], flexShrink: 1, color: INK, fontWeight: 'bold' },
  menu: { gap: 2, padding: 4, borderRadius: 12, backgroundColor: '#FFFFFF' },
  row: { height: 36, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 10, borderRadius: 8 },
  rowText: { ...TEXT_SIZES[14], flex: 1, color: DIMMED },
  lit: { borderWidth: 2, borderColor: ACCENT },
  litText: { color: INK, fontWeight: '600' },
  actions: { flexDirection: 'row', gap: 6 },
  action: { flex: 1, alignItems: 'center', gap: 4 },
  caption: { ...TEXT_SIZES[11], color: DIMMED, textAlign: 'center' },
  plus: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    borderWidth: 1.5,
    borderColor: INK,
  },
});
