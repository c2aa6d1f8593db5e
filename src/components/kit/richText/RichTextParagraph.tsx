import { Text, type TextStyle } from 'react-native';
import type { RichTextBlockProps } from './blockProps';
import { Emoji } from './Emoji';
import {
  computeLineHeight,
  computeMaxLineWidth,
  mergeNestedTextStyle,
  type RichTextStyles,
  textBlockStyles,
  useRichTextStyles,
} from './richTextStyles';
import type { FormattedTextRun } from './richTextTree';

export function RichTextParagraph({ block: { tag, style, runs } }: RichTextBlockProps<'text'>) {
  const { text, marks } = useRichTextStyles();
  const own = mergeNestedTextStyle(mergeNestedTextStyle(text, textBlockStyles[tag]), style);
  const looks = runs.map(run => lookOf(run, marks));
  return (
    <Text
      role={tag[0] === 'h' ? 'heading' : undefined}
      style={[own, lineOf(looks, own), { maxWidth: computeMaxLineWidth(text) }]}
    >
      {runs.map((run, i) => (
        <Letters key={i} run={run} look={looks[i]} />
      ))}
    </Text>
  );
}

function Letters({ run: { text, emoji }, look }: { run: FormattedTextRun; look: TextStyle | undefined }) {
  const letters = emoji ? <Emoji code={text} /> : text;
  return look ? <Text style={look}>{letters}</Text> : letters;
}

function lookOf({ marks }: FormattedTextRun, looks: RichTextStyles['marks']): TextStyle | undefined {
  if (!marks.length) return undefined;
  // Highlighted text has its own colour, because other text colours are not readable on the highlight.
  const highlight = marks.some(({ tag }) => tag === 'mark') && looks.mark;
  const tags = marks.map(({ tag }) => tag);
  // Emphasis inside dialogue keeps the dialogue's colour, because the colour for thoughts is weaker.
  const isStressed = tags.includes('em') && tags.includes('q');
  const stress = isStressed && { ...looks.em, color: looks.q.color };
  return Object.assign({}, ...marks.flatMap(({ tag, style }) => [looks[tag], style]), stress, highlight);
}

/** The line height depends on the largest text in the paragraph. */
function lineOf(looks: (TextStyle | undefined)[], { fontSize = 0 }: TextStyle): TextStyle | undefined {
  const largest = Math.max(...looks.map(look => look?.fontSize ?? fontSize));
  return largest === fontSize ? undefined : { lineHeight: computeLineHeight(largest) };
}
