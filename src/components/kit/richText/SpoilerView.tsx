/*
 * Draws a fold as a pressable summary row with the content below it. Summary and content are both
 * lists of blocks that go through draw; without a summary, a translated label takes its place. The
 * content is mounted only while the fold is open, so closing it discards the state of the
 * components inside.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { PressableElement } from '../PressableElement';
import type { RichTextBlockProps } from './blockProps';
import { getTextDirectionStyle } from './direction';
import { useRichTextStyles } from './richTextStyles';

export function SpoilerView({ block, draw }: RichTextBlockProps<'fold'>) {
  const { t } = useTranslation();
  const { text } = useRichTextStyles();
  // The block supplies only the starting value. If a newly parsed block arrives while this
  // component stays mounted, the reader's choice is kept.
  const [isOpen, setIsOpen] = useState(block.open);
  return (
    <View style={[styles.frame, getTextDirectionStyle(block)]}>
      <PressableElement
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.summary}
      >
        <Ionicons
          aria-hidden
          name={isOpen ? 'chevron-down' : 'chevron-forward'}
          size={18}
          color={palette.whiteAlpha[60]}
        />
        <View style={styles.title}>
          {block.summary.length ? draw(block.summary) : <Text style={text}>{t('common.showMore')}</Text>}
        </View>
      </PressableElement>
      {isOpen && <View style={styles.content}>{draw(block.children)}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginVertical: 8, borderRadius: 6, backgroundColor: palette.blackAlpha[30] },
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 6,
  },
  title: { flex: 1, minWidth: 0 },
  content: { paddingHorizontal: 12, paddingBottom: 8 },
});
