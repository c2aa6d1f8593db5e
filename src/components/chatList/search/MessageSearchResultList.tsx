/*
 * Lists found messages as pressable rows and loads further pages as the end comes near. The owner
 * supplies the paged list and decides what an empty one shows; choosing a row hands the whole hit
 * back. Each row shows the number, sender, date and an extract of its message.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import type { usePagedList } from '@/components/kit/lists/usePagedList';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import type { Message } from '@/types/message';

export interface MessageSearchResult extends Pick<Message, '_id' | 'role' | 'createdAt'> {
  /**
   * Shown when there is no snippet, or nothing is left of it without its markers.
   */
  content: string;
  /** The text around the match, which is enclosed in `**`. */
  snippet?: string;
  /** Index of the message, counted from the start of the chat. */
  messageIndex?: number;
  /**
   * This and `indexInPage` are not used for display; they travel with the hit to `onChoose`.
   */
  messagesPage: number;
  indexInPage?: number;
}

interface Props {
  list: ReturnType<typeof usePagedList<MessageSearchResult>>;
  onChoose: (hit: MessageSearchResult) => void;
  /**
   * Shown whenever there are no items, which includes loading and failure, so the owner has to
   * tell these cases apart.
   */
  empty: ReactNode;
}

/**
 * More is loaded when the end is within half a visible length of the list. With `handled`, a tap
 * on a row counts at once while the keyboard is open instead of merely closing it.
 */
export const MessageSearchResultList = ({ list, onChoose, empty }: Props) => (
  <FlatList
    data={list.items as MessageSearchResult[]}
    keyExtractor={({ _id }) => _id}
    renderItem={({ item }) => <Hit hit={item} onPress={() => onChoose(item)} />}
    ItemSeparatorComponent={Line}
    ListEmptyComponent={<View style={styles.empty}>{empty}</View>}
    ListFooterComponent={<ListFooter list={list} />}
    onEndReached={list.loadMore}
    onEndReachedThreshold={0.5}
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    contentContainerStyle={styles.list}
  />
);

const Line = () => <View style={styles.line} />;

/**
 * Compares the index with undefined because the first message has index 0 and must appear as #1.
 * The snippet loses its markers: "the **red** door" is shown as "the red door".
 */
function Hit({ hit, onPress }: { hit: MessageSearchResult; onPress: () => void }) {
  const { t } = useTranslation();
  const { role, createdAt, content, snippet, messageIndex } = hit;
  // Every role other than `user` is labelled as the AI.
  const isPlayer = role === 'user';
  // A hit without `createdAt` keeps an empty date, whose `flex` still fills the rest of the line.
  return (
    <PressableElement onPress={onPress} style={styles.hit}>
      <View style={styles.words}>
        <View style={styles.head}>
          {messageIndex !== undefined && <Text style={styles.number}>#{messageIndex + 1}</Text>}
          <Text style={[styles.who, isPlayer && styles.you]}>{t(isPlayer ? 'search.you' : 'search.ai')}</Text>
          <Text numberOfLines={1} style={styles.date}>
            {createdAt && new Date(createdAt).toLocaleString(undefined, { dateStyle: 'medium', timeStyle: 'short' })}
          </Text>
        </View>
        <Text numberOfLines={3} style={styles.text}>
          {snippet?.replaceAll('**', '') || content}
        </Text>
      </View>
      <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />
    </PressableElement>
  );
}

/**
 * `list` and `empty` both grow, so that a message in place of the rows is centred in the full
 * height. Digits of equal width keep the message numbers steady from row to row.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 32 },
  empty: { flexGrow: 1, justifyContent: 'center', padding: 24 },
  line: { height: 1, marginLeft: 16, backgroundColor: palette.whiteAlpha[8] },
  hit: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16, paddingVertical: 14 },
  words: { flex: 1, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  number: { ...TEXT_STYLES.small, fontVariant: ['tabular-nums'] },
  who: { ...TEXT_SIZES[12], color: palette.blue[100], fontFamily: 'Roboto-Medium', textTransform: 'uppercase' },
  you: { color: palette.pink[250] },
  date: { ...TEXT_STYLES.small, flex: 1, textAlign: 'right' },
  text: { ...TEXT_SIZES[15], color: palette.whiteAlpha[90] },
});
