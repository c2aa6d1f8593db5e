/*
 * Draws the editor's tab bar and publishes the window position of its lower edge in
 * `editorTabsBottomY`. The chosen tab belongs to the parent: a press only calls `onChange`, and
 * the highlight moves when `value` comes back changed. Layout feeds `edge`, and an effect copies
 * it to the shared value only while the screen is focused.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useIsFocused } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { editorTabsBottomY } from '@/components/layout/coveredTopHeight';
import { palette } from '@/constants/palette';
import { FixedBarEdgeGradient } from '../look/FixedBarEdgeGradient';
import { PressableElement } from '../PressableElement';
import { StyledText } from '../StyledText';

export interface EditorTab<Key extends string> {
  key: Key;
  title: string;
  icon: keyof typeof Ionicons.glyphMap;
  /**
   * Adds a dot to the icon and the word for "incomplete" to the accessible label, as the dot alone
   * can't be read aloud.
   */
  isIncomplete?: boolean;
}

interface Props<Key extends string> {
  tabs: readonly EditorTab<Key>[];
  value: Key;
  onChange: (key: Key) => void;
}

/**
 * `EditorFrame` derives the width of its column from this as well, which keeps fields and tabs
 * aligned.
 */
export const EDITOR_TABS_WIDTH = 720;

export function EditorTabs<Key extends string>({ tabs, value, onChange }: Props<Key>) {
  const { t } = useTranslation();
  const bar = useRef<View>(null);
  // Distance in pixels from the top of the window to the bar's lower edge; 0 until it has been
  // measured.
  const [edge, setEdge] = useState(0);
  const isFocused = useIsFocused();
  // A screen can stay mounted beneath another one, so unmounting alone would not clear the value.
  // Losing focus runs the cleanup, which sets it to 0, and regaining focus publishes the stored
  // edge again without a new layout.
  useEffect(() => {
    if (!isFocused) return;
    editorTabsBottomY.set(edge);
    // Also runs before each new edge is published, so the value passes through 0 when the bar
    // moves.
    return () => editorTabsBottomY.set(0);
  }, [edge, isFocused]);
  // `onLayout` reports a position relative to the parent, hence the separate measurement in window
  // coordinates. A bar at y = 100 with a height of 58 gives an edge of 158.
  return (
    <View
      ref={bar}
      role="tablist"
      onLayout={() => bar.current?.measureInWindow((_x, y, _width, height) => setEdge(y + height))}
      style={styles.bar}
    >
      {tabs.map(({ key, title, icon, isIncomplete }) => {
        const isChosen = key === value;
        const colour = isChosen ? palette.pink[250] : palette.blueGray[200];
        return (
          <PressableElement
            key={key}
            label={isIncomplete ? `${title}, ${t('form.incomplete')}` : title}
            accessibilityRole="tab"
            accessibilityState={{ selected: isChosen }}
            onPress={() => onChange(key)}
            style={[styles.tab, isChosen && styles.chosen]}
          >
            <View>
              <Ionicons aria-hidden name={icon} size={22} color={colour} />
              {isIncomplete && <View style={styles.dot} />}
            </View>
            <StyledText size="small" numberOfLines={1} style={{ color: colour }}>
              {title}
            </StyledText>
          </PressableElement>
        );
      })}
      <FixedBarEdgeGradient side="below" />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    flexDirection: 'row',
    alignSelf: 'center',
    width: '100%',
    maxWidth: EDITOR_TABS_WIDTH,
    borderBottomWidth: 1,
    borderBottomColor: palette.whiteAlpha[12],
  },
  tab: {
    flex: 1,
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    paddingTop: 4,
    borderBottomWidth: 2,
    borderBottomColor: palette.transparent,
  },
  chosen: { borderBottomColor: palette.pink[250] },
  dot: {
    position: 'absolute',
    top: 3,
    right: -8,
    width: 9,
    height: 9,
    borderRadius: 99,
    backgroundColor: palette.red[275],
  },
});
