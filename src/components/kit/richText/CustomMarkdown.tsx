import { memo, useMemo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { DEFAULT_MARKDOWN_FONT_SIZE } from '@/constants/chatText';
import { palette } from '@/constants/palette';
import { Blocks } from './Blocks';
import { inside, LookContext, markStyles, measure, splitStyle } from './look';
import { createParser } from './parse';
import { useChatTextColors } from './useChatTextColors';

interface Props {
  /** Markdown with inline HTML. */
  children?: string | null;
  /** Shown selected: on black. */
  selected?: boolean;
  style?: StyleProp<TextStyle>;
  /** For text that may still grow, or was written in haste: what is left open is closed. */
  autoWrapDialogue?: boolean;
  /** What the narration player says. Its passage is highlighted. */
  trackPlayerState?: { state?: string; currentChunkText?: string } | null;
  /** Neither closes anything nor tells speech apart. */
  simple?: boolean;
  fontSize?: number;
  noShadow?: boolean;
  textColor?: string;
  /** In the colours that the reader has chosen. */
  applyTextColors?: boolean;
}

/** Every story and chat text: typeset from its known elements, never as markup. */
export const CustomMarkdown = memo(function CustomMarkdown({
  children,
  selected = false,
  style,
  autoWrapDialogue = false,
  trackPlayerState,
  simple = false,
  fontSize = DEFAULT_MARKDOWN_FONT_SIZE,
  noShadow = false,
  textColor,
  applyTextColors = false,
}: Props) {
  const colors = useChatTextColors(applyTextColors);
  const own = splitStyle(StyleSheet.flatten(style) ?? {});
  const look = {
    text: inside(inside({ color: textColor ?? (applyTextColors ? colors.narration : palette.white) }, { fontSize }), {
      ...(!noShadow && SHADOW),
      ...own.text,
    }),
    marks: markStyles(colors),
  };

  const growing = autoWrapDialogue && !simple;
  const size = look.text.fontSize!;
  const parse = useMemo(() => createParser({ growing, speech: !simple, fontSize: size }), [growing, simple, size]);
  const isRead = trackPlayerState?.state !== 'ended';
  const spoken = isRead ? trackPlayerState?.currentChunkText : undefined;
  const blocks = useMemo(() => parse(children ?? '', spoken), [parse, children, spoken]);

  if (!blocks.length) return null;
  return (
    <LookContext value={look}>
      <View style={[selected && styles.selected, { maxWidth: measure(look.text) }, own.box]}>
        <Blocks blocks={blocks} />
      </View>
    </LookContext>
  );
}, isSame);

/** Callers write their style in place, a new object at every drawing. */
function isSame(before: Props, after: Props) {
  const names = Object.keys({ ...before, ...after }) as (keyof Props)[];
  return names.every(
    name => before[name] === after[name] || (name === 'style' && describe(before) === describe(after)),
  );
}

const describe = ({ style }: Props) => JSON.stringify(StyleSheet.flatten(style) ?? {});

const SHADOW: TextStyle = {
  textShadowColor: palette.black,
  textShadowOffset: { width: 1, height: 1 },
  textShadowRadius: 1,
};

const styles = StyleSheet.create({ selected: { backgroundColor: palette.black } });
