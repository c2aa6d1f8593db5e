import { memo, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { DEFAULT_MARKDOWN_FONT_SIZE } from '@/constants/chatText';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import { READING_FONT } from '../look/readingFont';
import { TextLink } from '../TextLink';
import { replaceBlankBlocksWithSourceText } from './blockText';
import { limitRenderedBlocks, MAX_INITIAL_ELEMENTS } from './initialBlocks';
import { RichTextBlocks } from './RichTextBlocks';
import { createRichTextParser } from './richTextParser';
import {
  computeLineHeight,
  createTextMarkStyles,
  RichTextStylesContext,
  splitTextAndLayoutStyle,
} from './richTextStyles';
import type { RichTextBlock } from './richTextTree';
import { useChatTextColors } from './useChatTextColors';

interface Props {
  /** Markdown, which may contain HTML. */
  children?: string | null;
  selected?: boolean;
  style?: StyleProp<TextStyle>;
  /** Closes open quotation marks and formatting, for text that is still streaming or was not formatted carefully. */
  autoWrapDialogue?: boolean;
  /** State of the narration player. The passage that it is reading is highlighted. */
  trackPlayerState?: { state?: string; currentChunkText?: string } | null;
  /** Plain mode: no automatic closing, and no highlighting of dialogue. */
  simple?: boolean;
  fontSize?: number;
  noShadow?: boolean;
  textColor?: string;
  /** For story text: uses the story font and the reader's text colours. */
  applyTextColors?: boolean;
  /** If invalid markup would hide the whole text, shows the text without markup. */
  neverBlank?: boolean;
}

/** Only known elements are displayed; the HTML itself is never inserted into the page. */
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
  neverBlank: isNeverBlank = false,
}: Props) {
  const colors = useChatTextColors(applyTextColors);
  const own = useOwnStyle(describe(style));
  const color = textColor ?? (applyTextColors ? colors.narration : undefined) ?? palette.white;
  const size = own.text.fontSize ?? fontSize;
  const look = useMemo(() => {
    const text = {
      color,
      fontSize: size,
      lineHeight: computeLineHeight(size),
      ...(applyTextColors && { fontFamily: READING_FONT }),
      ...(!noShadow && SHADOW),
      ...own.text,
    };
    return { text, marks: createTextMarkStyles(colors, size) };
  }, [color, size, noShadow, own, colors, applyTextColors]);
  const spoken = trackPlayerState?.state === 'ended' ? undefined : trackPlayerState?.currentChunkText;
  const source = children ?? '';
  const read = useBlocks(source, spoken, autoWrapDialogue && !simple, !simple, size);
  const whole = isNeverBlank ? replaceBlankBlocksWithSourceText(read, source) : read;
  const [portions, setPortions] = useState(1);
  const blocks = limitRenderedBlocks(whole, portions * MAX_INITIAL_ELEMENTS);

  if (!blocks.length) return null;
  return (
    <RichTextStylesContext value={look}>
      <View style={[styles.column, selected && styles.selected, own.box]}>
        {partsOf(blocks).map((part, i) => (
          <Part key={i} blocks={part} />
        ))}
        {blocks !== whole && <More onPress={() => setPortions(portions + 1)} />}
      </View>
    </RichTextStylesContext>
  );
}, isSame);

function More({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return <TextLink label={t('common.showMore')} onPress={onPress} />;
}

/**
 * While text is streaming, browsers measure only the last group of blocks on each change; without groups they would
 * measure all blocks.
 */
const Part = memo(
  function Part({ blocks }: { blocks: readonly RichTextBlock[] }) {
    return (
      <View>
        <RichTextBlocks blocks={blocks} />
      </View>
    );
  },
  (before, after) =>
    before.blocks.length === after.blocks.length && before.blocks.every((block, i) => block === after.blocks[i]),
);

const PART_LENGTH = 12;
const partsOf = (blocks: readonly RichTextBlock[]) =>
  Array.from({ length: Math.ceil(blocks.length / PART_LENGTH) }, (_, i) =>
    blocks.slice(i * PART_LENGTH, (i + 1) * PART_LENGTH),
  );

/** The parser is kept while the text grows, so that only the end has to be parsed again. */
function useBlocks(source: string, spoken: string | undefined, growing: boolean, speech: boolean, fontSize: number) {
  const parse = useMemo(() => createRichTextParser({ growing, speech, fontSize }), [growing, speech, fontSize]);
  return useMemo(() => parse(source, spoken), [parse, source, spoken]);
}

/** Callers pass a new style object on each render, so styles are compared by their content. */
function isSame(before: Props, after: Props) {
  const names = Object.keys({ ...before, ...after }) as (keyof Props)[];
  return names.every(
    name => before[name] === after[name] || (name === 'style' && describe(before.style) === describe(after.style)),
  );
}

const describe = (style: Props['style']) => JSON.stringify(StyleSheet.flatten(style) ?? {});
const useOwnStyle = (described: string) => useMemo(() => splitTextAndLayoutStyle(JSON.parse(described)), [described]);

const SHADOW: TextStyle = {
  textShadowColor: palette.black,
  textShadowOffset: { width: 1, height: 1 },
  textShadowRadius: 1,
};

const styles = StyleSheet.create({
  column: webStyle({ display: 'block', overflowY: 'clip' }),
  selected: { backgroundColor: palette.black, boxShadow: `0 0 10px 10px ${palette.black}` },
});
