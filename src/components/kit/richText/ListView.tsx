/*
 * Lays out each item as a row with a marker and a content column, and leaves the nested blocks to
 * `draw`.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { RichTextBlockProps } from './blockProps';
import { getTextDirectionStyle } from './direction';
import { useRichTextStyles } from './richTextStyles';

export function ListView({ block, draw }: RichTextBlockProps<'list'>) {
  const { text } = useRichTextStyles();
  // An undefined `start` means bullets. Otherwise items count up from it: 3 gives `3.`, `4.`, and
  // 0 is a valid start.
  const { items, start } = block;
  return (
    <View role="list" style={[styles.list, getTextDirectionStyle(block)]}>
      {items.map((item, i) => (
        <View key={i} role="listitem" style={styles.item}>
          <Text style={[text, styles.marker]}>{start === undefined ? '•' : `${start + i}.`}</Text>
          <View style={styles.content}>{draw(item)}</View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginVertical: 8 },
  item: { flexDirection: 'row', gap: 6, marginVertical: 4 },
  marker: { minWidth: 14, fontVariant: ['tabular-nums'], opacity: 0.7 },
  content: { flex: 1, minWidth: 0 },
});
