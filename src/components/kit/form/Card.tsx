/*
 * Draws a box with a gradient rim whose content can be folded away. The open state comes from the
 * parent if `isOpen` is given and from local state otherwise. The same head is either wrapped in a
 * button with a chevron or, in a card that doesn't fold, shown plainly if there is a title.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { GradientColors } from '../look/GradientBorderBackground';
import { PressableElement } from '../PressableElement';
import { StyledText } from '../StyledText';

interface Props {
  title?: string;
  icon?: ReactNode;
  /**
   * One line under the title. A collapsible card shows it only while closed.
   */
  summary?: string;
  description?: string;
  collapsible?: boolean;
  startsOpen?: boolean;
  /** Makes the card controlled: `isOpen` sets its state, and `onToggle` is called when the title is pressed. */
  isOpen?: boolean;
  onToggle?: () => void;
  /**
   * Drawn only in the head of a collapsible card.
   */
  badge?: string;
  frame?: GradientColors;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function Card({
  title,
  icon,
  summary,
  description,
  collapsible,
  startsOpen,
  isOpen: isOpened,
  onToggle,
  badge,
  frame = gradients.blueGrayBorder,
  children,
  style,
}: Props) {
  // Without `startsOpen`, a collapsible card begins closed and any other card open. `startsOpen`
  // counts at the first render only.
  const [isOpenHere, setOpen] = useState(startsOpen ?? !collapsible);
  // `??` lets a `false` from the parent close the card, where `||` would fall back to the local
  // state.
  const isOpen = isOpened ?? isOpenHere;
  const head = (
    <>
      {icon}
      <View style={[styles.words, icon !== undefined && styles.besideIcon]}>
        <StyledText accessibilityRole="header" size="title">
          {title}
        </StyledText>
        {Boolean(summary) && !(collapsible && isOpen) && (
          <Text numberOfLines={1} style={styles.summary}>
            {summary}
          </Text>
        )}
      </View>
    </>
  );
  // With `onToggle`, a press leaves the local state alone, so the parent has to change `isOpen`
  // for the card to react. Closed content is unmounted, so the children lose their own state when
  // the card closes.
  return (
    <LinearGradient colors={frame} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} style={[styles.frame, style]}>
      <View style={styles.card}>
        {collapsible ? (
          <PressableElement
            accessibilityState={{ expanded: isOpen }}
            onPress={onToggle ?? (() => setOpen(!isOpen))}
            style={styles.head}
          >
            {head}
            {badge !== undefined && <Text style={styles.badge}>{badge}</Text>}
            <Ionicons aria-hidden name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={palette.blue[100]} />
          </PressableElement>
        ) : (
          title !== undefined && <View style={styles.head}>{head}</View>
        )}
        {isOpen && (
          <View style={[styles.content, title === undefined && styles.alone]}>
            {Boolean(description) && <Text style={styles.description}>{description}</Text>}
            {children}
          </View>
        )}
      </View>
    </LinearGradient>
  );
}

/**
 * The frame's padding of 1 leaves a rim of the gradient uncovered, and the card's radius is
 * smaller by the same pixel so that both curves stay parallel.
 */
const styles = StyleSheet.create({
  frame: { padding: 1, borderRadius: 16 },
  card: { borderRadius: 16 - 1, backgroundColor: palette.navy[650] },
  head: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 18,
    paddingVertical: 12,
  },
  words: { flex: 1, gap: 2 },
  besideIcon: { alignItems: 'flex-start' },
  summary: { ...TEXT_SIZES[14], color: palette.whiteAlpha[70] },
  badge: {
    ...TEXT_SIZES[12],
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: palette.blue[375],
    color: palette.white,
    fontFamily: 'Roboto-Medium',
  },
  content: { gap: 24, paddingHorizontal: 18, paddingTop: 4, paddingBottom: 20 },
  alone: { paddingTop: 18 },
  description: { ...TEXT_SIZES[14], color: palette.whiteAlpha[70] },
});
