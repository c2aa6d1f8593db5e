/*
 * Provides the frame for a notice to creators and the icon lines that can stand in it. The card
 * puts a picture beside a title, an optional tag, a text and whatever children it is given.
 * CreatorNoticeRow is meant for those children and turns into a link when it has an address.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { openExternalPage } from '@/helpers/device/window/externalPage';
import type { Glyph } from '@/types/glyph';

interface Props {
  picture: ReactNode;
  title: string;
  text: string;
  tag?: string;
  /**
   * Stands below the text, in the same column, so it does not reach under the picture.
   */
  children?: ReactNode;
  /**
   * Applied after the frame's own style and so wins over it, for example to let cards in a row
   * share the width.
   */
  style?: StyleProp<ViewStyle>;
}

export const CreatorNoticeCard = ({ picture, title, text, tag, children, style }: Props) => (
  <LinearGradient colors={gradients.salmonToBlueAlpha70} start={START} end={END} style={[styles.frame, style]}>
    <View style={styles.card}>
      {picture}
      <View style={styles.words}>
        <View style={styles.head}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {tag && <Text style={styles.tag}>{tag}</Text>}
        </View>
        <Text style={styles.text}>{text}</Text>
        {children}
      </View>
    </View>
  </LinearGradient>
);

export function CreatorNoticeRow({ glyph, text, address }: { glyph: Glyph; text: string; address?: string }) {
  // The content is built once and then put into either wrapper, so lines with and without a link
  // look alike apart from the text style.
  const row = (
    <>
      <GlyphIcon glyph={glyph} size={18} color={palette.pink[250]} />
      <Text style={[styles.row, address ? styles.link : null]}>{text}</Text>
    </>
  );
  // An empty address counts as none and gives a plain line that cannot be pressed.
  return address ? (
    <PressableElement
      accessibilityRole="link"
      onPress={() => void openExternalPage(address)}
      style={[styles.line, styles.pressed]}
    >
      {row}
    </PressableElement>
  ) : (
    <View style={styles.line}>{row}</View>
  );
}

/**
 * The gradient runs from the top left corner to the bottom right one. These constants may stand
 * below the component because they are read when it renders, after the module has loaded.
 */
const START = { x: 0, y: 0 };
const END = { x: 1, y: 1 };

/**
 * The visible border is the gradient showing through the frame's padding of 1. The card's radius
 * is smaller by the same 1, which keeps the border even around the corners. `pressed` gives link
 * lines a minimum height of 44 as a target for fingers.
 */
const styles = StyleSheet.create({
  frame: { padding: 1, borderRadius: 20 },
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 20 - 1,
    backgroundColor: palette.navy[750],
  },
  words: { flex: 1, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...TEXT_SIZES[16], flexShrink: 1, color: palette.white, fontFamily: 'Poppins-Medium' },
  tag: {
    ...TEXT_SIZES[11],
    flexShrink: 0,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    color: palette.navy[750],
    backgroundColor: palette.gold[500],
    fontFamily: 'Roboto-Bold',
  },
  text: { ...TEXT_SIZES[14], color: palette.blueGray[200] },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pressed: { minHeight: 44 },
  row: { ...TEXT_SIZES[14], flex: 1, color: palette.white },
  link: { color: palette.blue[100], fontFamily: 'Roboto-Medium' },
});
