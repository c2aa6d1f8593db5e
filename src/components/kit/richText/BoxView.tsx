/*
 * Renders a container and passes its text style down through context, where nested views pick it
 * up and may extend it in turn. Other entries of the context, such as the mark styles, are carried
 * over unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import type { RichTextBlockProps } from './blockProps';
import { getTextDirectionStyle } from './direction';
import { mergeNestedTextStyle, RichTextStylesContext, useRichTextStyles } from './richTextStyles';

export function BoxView({ block, draw }: RichTextBlockProps<'box'>) {
  // A blockquote has a fixed layout and takes just the text part of `style`; for other tags the
  // box part applies too.
  const { tag, style, children } = block;
  const look = useRichTextStyles();
  return (
    <RichTextStylesContext value={{ ...look, text: mergeNestedTextStyle(look.text, style?.text) }}>
      {tag === 'blockquote' ? (
        <View style={[styles.quote, getTextDirectionStyle(block)]}>
          <View style={styles.line} />
          <View style={styles.quoted}>{draw(children)}</View>
        </View>
      ) : (
        <View style={[styles.box, style?.box]}>{draw(children)}</View>
      )}
    </RichTextStylesContext>
  );
}

const styles = StyleSheet.create({
  box: { flexShrink: 1 },
  quote: { flexDirection: 'row', marginHorizontal: 10, backgroundColor: palette.blackAlpha[30] },
  line: { width: 2, backgroundColor: palette.orange[600] },
  quoted: { flex: 1, minWidth: 0, paddingHorizontal: 10 },
});
