/*
 * Shows the messages behind a chapter summary as a read-only list. The record comes from
 * useServerRecord, and the render then settles on one outcome in a fixed order: spinner, error
 * with a retry, empty notice, or list. Messages pass the isShown filter before the emptiness
 * check, so a chapter whose messages are all filtered out gets the empty notice rather than a
 * blank list.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { Spinner } from '@/components/kit/Spinner';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { loadSummarySource, type SummarySourceMessage } from '@/services/chat/memory/summaryEdits';

interface Props {
  chatId: string;
  /** Chapter whose messages are shown; without it, the messages for the next chapter are shown. */
  chapterId?: string;
}

/** Player turns without text, such as "continue", are listed too. */
const isShown = ({ content, role, type = 'normal' }: SummarySourceMessage) =>
  Boolean(content) || (role === 'user' && type !== 'normal');

export function SourceMessages({ chatId, chapterId }: Props) {
  const { t } = useTranslation();
  const text = (key: string, values?: object) => t(`chatSettings.memory.${key}`, values as Record<string, unknown>);
  // The key joins both ids, so another chapter of the same chat gets a record of its own. Without
  // a chapterId the key ends in the word "undefined", which still gives one steady key per chat.
  const { value, isLoading, error, reload } = useServerRecord({
    key: `${chatId} ${chapterId}`,
    load: signal => loadSummarySource(chatId, chapterId, signal),
  });
  if (isLoading) {
    return (
      <View role="status" style={styles.loading}>
        <Spinner color={palette.pink[250]} />
        <Text style={styles.quiet}>{text('customReadLoading')}</Text>
      </View>
    );
  }
  if (error) return <ListLoadError error={error} retry={reload} />;
  // A missing value becomes an empty list here instead of failing in the filter below.
  const { messages = [], messagesFrom: from, messagesTo: to } = value ?? {};
  const shown = messages.filter(isShown);
  if (!shown.length) return <Text style={styles.quiet}>{text('customReadEmpty')}</Text>;
  // The bounds are compared with undefined because 0 is a valid start. Positions count from zero
  // and are shown from one, so 0 to 9 reads as 1 to 10. A message without an index falls back to
  // its place in the filtered list.
  return (
    <View style={styles.list}>
      {from !== undefined && to !== undefined && (
        <Text style={styles.quiet}>{text('customReadChapterHint', { from: from + 1, to: to + 1 })}</Text>
      )}
      {shown.map(({ index, role, content, type, characterName }, i) => (
        <View key={index ?? i} style={[styles.message, i > 0 && styles.next]}>
          <Text style={styles.label}>
            <Text style={styles.number}>{(index ?? i) + 1}</Text>
            {role === 'user' && ` · ${characterName || text('customReadYou')}`}
          </Text>
          {content ? (
            <CustomMarkdown fontSize={14}>{content}</CustomMarkdown>
          ) : (
            <Text style={styles.turn}>
              {type === 'continue' ? text('customReadContinue') : text('customReadControlTurn', { type })}
            </Text>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  quiet: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60] },
  list: { gap: 12 },
  message: { gap: 2 },
  next: { paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: palette.whiteAlpha[20] },
  label: { ...TEXT_STYLES.small, letterSpacing: 0.5, textTransform: 'uppercase' },
  number: { color: palette.pink[250] },
  turn: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60], fontStyle: 'italic' },
});
