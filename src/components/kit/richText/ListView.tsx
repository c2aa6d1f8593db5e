import { createContext, use } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { webStyle } from '@/helpers/look/webStyle';
import type { BlockProps } from './blockProps';
import { directionOf } from './direction';
import { measure, useLook } from './look';
import type { Block } from './tree';

/** The list, if any, that offers the reader a choice: its rows stand apart, each as a way of its own. */
export const WaysContext = createContext<Block | undefined>(undefined);

export const isNumbered = (block: Block) => block.kind === 'list' && block.start !== undefined;

export function ListView({ block, draw }: BlockProps<'list'>) {
  const { text } = useLook();
  const isChoice = use(WaysContext) === block;
  const { items, start } = block;
  return (
    <View role="list" style={[styles.list, isChoice && { maxWidth: measure(text) }, directionOf(block)]}>
      {items.map((item, i) => (
        <View key={i} role="listitem" style={[styles.item, isChoice && styles.way]}>
          <Text style={[text, styles.marker, isChoice && styles.number]}>
            {start === undefined ? '•' : isChoice ? start + i : `${start + i}.`}
          </Text>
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
  way: { gap: 12, marginVertical: 0, paddingVertical: 7 },
  // A sign to answer by, as on the faces of dice.
  number: {
    width: 28,
    height: 28,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: palette.pink[250],
    color: palette.navy[950],
    fontFamily: 'Roboto-Bold',
    fontSize: 15,
    fontWeight: 'bold',
    lineHeight: 28,
    textAlign: 'center',
    opacity: 1,
    ...webStyle({ textShadow: 'none' }),
  },
});
