/*
 * Shows a scrollable row of tabs with the selected tab's pane below, or a skeleton while loading.
 * The selection is an index kept in state; it is brought back into range when the tabs change and
 * then picks from the non-empty children by position.
 */
import { Children, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Skeleton } from '@/components/kit/Skeleton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  tabs?: readonly { label: string }[];
  /**
   * Read on the first render only. An index beyond the tabs falls back to the first one.
   */
  initialTab?: number;
  /** One child per tab, in order; empty children are ignored. A single child is shown for every tab. */
  children?: ReactNode;
  loading?: boolean;
}

export function CustomTabs({ tabs = [], initialTab = 0, children, loading = false }: Props) {
  const [chosen, setChosen] = useState(initialTab);
  // Returns before the range check, so a start index of 2 isn't reset to 0 while the tabs are
  // still missing.
  if (loading) return <TabsSkeleton count={tabs.length || 3} />;

  const active = chosen < tabs.length ? chosen : 0;
  // Setting state during render makes React render again at once, and the condition stops it from
  // looping. Without this line the old index would stay stored, and its tab would select itself
  // again if the list grew back.
  if (active !== chosen) setChosen(active);
  // `Children.toArray` already drops null, undefined and booleans; the filter adds 0 and '', which
  // `count && <Pane />` can leave behind. Children a, false, c thus become two panes, and tab 1
  // shows c.
  const panes = Children.toArray(children).filter(pane => pane !== 0 && pane !== '');
  // The fallback to `panes[0]` lets a single child serve every tab. It also applies to any tab
  // beyond the last pane.
  return (
    <View>
      <View style={styles.line}>
        <ScrollView
          horizontal
          role="tablist"
          bounces={false}
          directionalLockEnabled
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        >
          {tabs.map(({ label }, i) => (
            <PressableElement
              key={i}
              label={label}
              accessibilityRole="tab"
              accessibilityState={{ selected: i === active }}
              onPress={() => setChosen(i)}
              style={[styles.tab, i === active && styles.active]}
            >
              <Text style={[styles.label, i === active && styles.activeLabel]}>{label}</Text>
            </PressableElement>
          ))}
        </ScrollView>
      </View>
      {panes[active] ?? panes[0]}
    </View>
  );
}

/**
 * The widths double as React keys, so they must differ from each other.
 */
const TabsSkeleton = ({ count }: { count: number }) => (
  <View>
    <View style={[styles.row, styles.waiting]}>
      {Array.from({ length: count }, (_, i) => (
        <Skeleton key={i} width={80} height={20} />
      ))}
    </View>
    <View style={styles.lines}>
      {(['100%', '90%', '95%', '80%'] as const).map(width => (
        <Skeleton key={width} width={width} height={15} />
      ))}
    </View>
  </View>
);

/**
 * Every tab has a 2 wide bottom border, transparent unless active, so selecting one changes a
 * colour and doesn't shift the labels.
 */
const styles = StyleSheet.create({
  line: { marginHorizontal: 12, borderBottomWidth: 1, borderBottomColor: palette.whiteAlpha[12] },
  row: { flexDirection: 'row', gap: 16 },
  tab: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderBottomWidth: 2,
    borderBottomColor: palette.transparent,
  },
  active: { borderBottomColor: palette.pink[600] },
  label: { ...TEXT_SIZES[13], color: palette.blueGray[250], fontFamily: 'Roboto-Medium', fontWeight: '500' },
  activeLabel: { color: palette.whiteAlt },
  waiting: { paddingHorizontal: 12, paddingTop: 12, paddingBottom: 13 },
  lines: { gap: 8, padding: 12 },
});
