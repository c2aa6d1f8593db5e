/*
 * Draws a table as flex rows inside a horizontal scroller, so that wide tables scroll instead of
 * being squeezed. Each cell draws its blocks through draw, inside a context that holds the text
 * style of that cell.
 */
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import type { RichTextBlockProps } from './blockProps';
import { getTextDirectionStyle } from './direction';
import { mergeNestedTextStyle, RichTextStylesContext, useRichTextStyles } from './richTextStyles';
import type { TableCell } from './richTextTree';

export function TableView({ block, draw }: RichTextBlockProps<'table'>) {
  const direction = getTextDirectionStyle(block);
  // The line belongs on the side that faces the next cell, which is the left one in right-to-left
  // tables. The last cell of a row gets none, because the frame draws the outer edge.
  const line = direction ? styles.lineLeft : styles.lineRight;
  return (
    <ScrollView horizontal style={styles.frame} contentContainerStyle={styles.content}>
      <View role="table" style={[styles.table, direction]}>
        {block.rows.map(({ head, cells }, i) => (
          <View key={i} role="row" style={[styles.row, i > 0 && styles.lineAbove, head && styles.head]}>
            {cells.map((cell, j) => (
              <CellView key={j} cell={cell} draw={draw} line={j < cells.length - 1 ? line : undefined} />
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

type CellProps = { cell: TableCell; line: ViewStyle | undefined } & Pick<RichTextBlockProps<'table'>, 'draw'>;

function CellView({ cell: { head, span, style, children }, line, draw }: CellProps) {
  const look = useRichTextStyles();
  // Bold comes first, so that a font weight in the cell's own style replaces it. Paragraphs inside
  // pick up the merged style through the context.
  const text = mergeNestedTextStyle(look.text, { ...(head && { fontWeight: 'bold' }), ...style?.text });
  return (
    <RichTextStylesContext value={{ ...look, text }}>
      <View
        role={head ? 'columnheader' : 'cell'}
        style={[styles.cell, { width: NARROWEST_COLUMN * span, flexGrow: span }, line, style?.box]}
      >
        {draw(children)}
      </View>
    </RichTextStylesContext>
  );
}

/**
 * A cell with span 3 starts 240 wide and takes three shares of the free width, so it lines up with
 * three single cells in a row with the same total span.
 */
const NARROWEST_COLUMN = 80;
const lineColour = palette.whiteAlpha[20];

const styles = StyleSheet.create({
  frame: {
    flexGrow: 0,
    marginVertical: 10,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[30],
    borderRadius: 4,
  },
  content: { minWidth: '100%' },
  table: { flexGrow: 1 },
  row: { flexDirection: 'row' },
  head: { backgroundColor: palette.whiteAlpha[10] },
  cell: { padding: 8 },
  lineAbove: { borderTopWidth: 1, borderTopColor: lineColour },
  lineLeft: { borderLeftWidth: 1, borderLeftColor: lineColour },
  lineRight: { borderRightWidth: 1, borderRightColor: lineColour },
});
