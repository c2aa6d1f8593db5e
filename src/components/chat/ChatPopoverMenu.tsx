/*
 * Draws the menu that opens at a pressed message: a row of generation buttons, a row of actions, a
 * tooltip and an arrow. The buttons are data in two tables, and `draw` turns each entry into an
 * element, disabled according to the chat settings or the flags from the parent. The position is
 * computed from the press and the free part of the window. The menu performs no action itself but
 * passes the pressed button's key to `onPress`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ComponentProps, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useMenuFocus } from '@/components/kit/keyboard/useMenuFocus';
import { PressableElement } from '@/components/kit/PressableElement';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { TutorialTarget } from '@/components/tutorial/TutorialTarget';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { MAX_WIDTH } from '@/constants/window';
import { useAppSelector } from '@/redux/store';
import type { MessageMenuAction } from '@/services/chat/chat';
import type { AutoGenMode } from '@/types/chatSettings';
import { ARROW_HEIGHT, ARROW_WIDTH, computeMessageMenuPosition, MENU_WIDTH } from './messageMenuPosition';

/**
 * The property name tells which icon font the glyph belongs to. TypeScript can thus check the
 * glyph name against that font, and `ButtonIcon` can choose the component.
 */
type Icon =
  { ion: ComponentProps<typeof Ionicons>['name'] } | { mci: ComponentProps<typeof MaterialCommunityIcons>['name'] };

interface MenuButton {
  key: MessageMenuAction;
  icon: Icon;
  /** Translation key; by default `chatPopover.tooltip.` followed by the button's name. */
  tooltip?: string;
}

/**
 * `mode` is the value looked up in `disabledAutoGenModes`, while `key` is what `onPress` receives.
 * They are not interchangeable: `visualNovel` has the mode `visual-novel`, and `tts` has
 * `narration`. The array order is the order on screen.
 */
const GENERATE: readonly (MenuButton & { mode: AutoGenMode })[] = [
  { key: 'tts', mode: 'narration', icon: { mci: 'account-voice' } },
  { key: 'lightNovel', mode: 'lightnovel', icon: { ion: 'image' } },
  { key: 'manga', mode: 'manga', icon: { mci: 'book-open-variant' } },
  { key: 'visualNovel', mode: 'visual-novel', icon: { mci: 'book-open-page-variant' } },
  { key: 'music', mode: 'music', icon: { ion: 'musical-notes' } },
  { key: 'videoScene', mode: 'video', icon: { mci: 'movie-open' } },
];

const ACTIONS: readonly MenuButton[] = [
  { key: 'info', icon: { ion: 'information-circle-outline' } },
  { key: 'edit', icon: { ion: 'create-outline' } },
  { key: 'delete', icon: { ion: 'trash-outline' } },
  { key: 'branch', icon: { ion: 'git-branch-outline' } },
  { key: 'copy', icon: { ion: 'copy-outline' } },
  { key: 'save', icon: { ion: 'bookmark-outline' } },
  { key: 'report', icon: { ion: 'flag-outline' }, tooltip: 'dropdownMenu.report' },
];
/**
 * Replaces the `save` entry when the message is already saved. It keeps the same key, so React
 * keeps the element and `onPress` receives `save` in both cases; the receiver has to tell saving
 * from unsaving.
 */
const SAVED: MenuButton = { key: 'save', icon: { ion: 'bookmark' }, tooltip: 'chatPopover.tooltip.unsave' };
/**
 * Disabled only while `honorMode` is on. The other actions do not depend on it.
 */
const HONOR_LOCKED: readonly MessageMenuAction[] = ['edit', 'delete', 'branch'];

interface Props {
  /** Window coordinates of the press. */
  popover: { x: number; y: number };
  /**
   * Called with the key only. The menu does not close itself afterwards.
   */
  onPress: (key: MessageMenuAction) => void;
  /**
   * Key of the button drawn on green. Any non-empty value also changes the input of the position
   * calculation, even if no button has that key.
   */
  highlightKey?: string | null;
  isSaved: boolean;
  honorMode?: boolean;
  canReport?: boolean;
}

export function ChatPopoverMenu({
  popover,
  onPress,
  highlightKey = null,
  isSaved,
  honorMode = false,
  canReport = true,
}: Props) {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  const { isSplitCapable } = useLayoutContext();
  const switchedOff = useAppSelector(state => state.setting.chat.disabledAutoGenModes);
  const [hovered, setHovered] = useState<MenuButton | null>(null);
  const menu = useRef<View>(null);
  useMenuFocus(menu);

  // In the split layout the free area starts at the right edge of the art panel, for example at
  // 506.25 for a height of 900. This repeats the 9:16 sum of `ChatLayout`, so the two must change
  // together. Otherwise the area starts at 0 and is at most `MAX_WIDTH` wide.
  const place = computeMessageMenuPosition({
    ...popover,
    left: isSplitCapable ? (height * 9) / 16 : 0,
    right: isSplitCapable ? width : Math.min(width, MAX_WIDTH),
    isHighlighted: Boolean(highlightKey),
  });
  // The default applies when an entry has no `tooltip`: `copy` becomes `chatPopover.tooltip.copy`,
  // whereas `report` uses its own key. The result serves as both the accessibility label and the
  // tooltip text.
  const nameOf = ({ key, tooltip = `chatPopover.tooltip.${key}` }: MenuButton) => t(tooltip);
  // `report` depends on `canReport` alone, even in honor mode. With `honorMode` on, `edit` is
  // locked and `copy` is not.
  const isLocked = (key: MessageMenuAction) =>
    key === 'report' ? !canReport : honorMode && HONOR_LOCKED.includes(key);

  // Leaving a button clears the tooltip only if that button is still the hovered one. If the
  // pointer has already entered the next button, an unconditional reset would remove the new
  // tooltip. Focus shows the tooltip only when it came from the keyboard, so that a press does not
  // open it.
  const draw = (button: MenuButton, disabled: boolean) => (
    <TutorialTarget key={button.key} id={`popover:${button.key}`} borderRadius={12} inset={-1}>
      <PressableElement
        accessibilityRole="menuitem"
        label={nameOf(button)}
        disabled={disabled}
        onPress={() => onPress(button.key)}
        onHoverIn={() => setHovered(button)}
        onFocus={({ currentTarget }) => isByKeyboard(currentTarget) && setHovered(button)}
        onHoverOut={() => setHovered(now => (now === button ? null : now))}
        style={styles.button}
      >
        <View style={[styles.icon, button.key === highlightKey && styles.highlighted]}>
          <ButtonIcon icon={button.icon} color={disabled ? DIM : palette.white} />
        </View>
      </PressableElement>
    </TutorialTarget>
  );

  return (
    <>
      <View ref={menu} role="menu" style={[styles.menu, { left: place.left, top: place.top }]}>
        <TutorialTarget id="popoverGenerate" lockable={false} style={styles.row}>
          {GENERATE.map(button => draw(button, switchedOff.includes(button.mode)))}
        </TutorialTarget>
        <View style={styles.line} />
        <TutorialTarget id="popoverActions" lockable={false} style={styles.row}>
          {ACTIONS.map(button => draw(button.key === 'save' && isSaved ? SAVED : button, isLocked(button.key)))}
        </TutorialTarget>
        {hovered && (
          <View style={styles.tooltip}>
            <Text style={styles.tooltipText}>{nameOf(hovered)}</Text>
          </View>
        )}
      </View>
      <View
        style={[
          styles.arrow,
          place.isBelow ? styles.arrowUp : styles.arrowDown,
          { left: place.arrowLeft, top: place.arrowTop },
        ]}
      />
    </>
  );
}

/**
 * Browsers match `:focus-visible` when focus should be shown, typically after keyboard navigation.
 * A null target, or one without a `matches` method, as on native platforms, gives false.
 */
const isByKeyboard = (target: unknown) => (target as Partial<Element> | null)?.matches?.(':focus-visible') ?? false;

function ButtonIcon({ icon, color }: { icon: Icon; color: string }) {
  // Narrows the union, so that only `mci` remains below. Another icon font would need its own
  // branch here.
  if ('ion' in icon) return <Ionicons name={icon.ion} size={21} color={color} />;
  return <MaterialCommunityIcons name={icon.mci} size={22} color={color} />;
}

/**
 * Shared by the menu and its arrow, so that both look like one shape.
 */
const GROUND = '#444444';
const GREEN = '#80CA10';
const DIM = 'rgba(255,255,255,0.25)';

/**
 * The arrow is a box of zero size whose borders form a triangle. Its side borders are transparent;
 * a coloured top border points down, for a menu above the press, and a coloured bottom border
 * points up. The tooltip lies 32 above the menu's top edge, so `overflow: 'hidden'` on the menu
 * would cut it off.
 */
const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    zIndex: 980,
    width: MENU_WIDTH,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: GROUND,
    boxShadow: `0 8px 28px ${palette.blackAlpha[50]}`,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { minWidth: 42, height: 50, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  highlighted: { backgroundColor: GREEN, boxShadow: `0 0 12px ${GREEN}` },
  line: { height: 1, backgroundColor: 'rgba(255,255,255,0.15)' },
  arrow: {
    position: 'absolute',
    zIndex: 980,
    width: 0,
    height: 0,
    borderLeftWidth: ARROW_WIDTH / 2,
    borderRightWidth: ARROW_WIDTH / 2,
    borderLeftColor: palette.transparent,
    borderRightColor: palette.transparent,
    pointerEvents: 'none',
  },
  arrowDown: { borderTopWidth: ARROW_HEIGHT, borderTopColor: GROUND },
  arrowUp: { borderBottomWidth: ARROW_HEIGHT, borderBottomColor: GROUND },
  tooltip: {
    position: 'absolute',
    top: -32,
    alignSelf: 'center',
    maxWidth: 300,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
    backgroundColor: 'rgba(0,0,0,0.85)',
    pointerEvents: 'none',
  },
  tooltipText: { ...TEXT_SIZES[12], color: palette.white },
});
