/*
 * Shows the newest visual novel of a reply as a button that replays it, with its cost and a second
 * button for its options. While that visual novel is unfinished, a spinner and another label take
 * the place of the play icon. If the chat is not streaming at that time, an effect polls for the
 * result.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { openVisualNovelOptions, pollVisualNovel } from '@/services/message/media/visualNovel';
import { listReplyUsageRecords, sumUsageCosts } from '@/services/message/messageCosts';
import type { Message, MessageChoice } from '@/types/message';

interface Props {
  message: Message;
  choice: MessageChoice;
}

export function VisualNovelRow({ message, choice: { _id: choiceId, visualNovels = [] } }: Props) {
  const { t } = useTranslation();
  const chat = useChat();
  const newest = visualNovels.at(-1);
  // Also true when there is no visual novel at all, which keeps the selector below from reading
  // the id of an undefined `newest`.
  const isMade = !newest?.streaming;
  // Polls an unfinished visual novel whose stream this page no longer receives, for example after a reload.
  const followed = useAppSelector(state => (isMade || state.chat.streaming ? undefined : newest._id));
  // Does nothing while `followed` is undefined. Otherwise the return value of `pollVisualNovel` is
  // the cleanup: polling stops on unmount, when the visual novel is finished or when the chat
  // starts to stream, and begins anew for another id.
  useEffect(() => {
    if (followed) return pollVisualNovel({ chat, messageId: message._id, choiceId }, followed);
  }, [chat, message._id, choiceId, followed]);
  // Placed after the hooks, which must run even for a reply without visual novels.
  if (!newest) return null;
  // The number covers all visual novels of this choice, including earlier ones that can no longer
  // be replayed from this row.
  const { credits } = sumUsageCosts(visualNovels.flatMap(listReplyUsageRecords));
  // The coin icons, unlike the number beside them, describe the newest visual novel alone.
  const { coins } = sumUsageCosts(listReplyUsageRecords(newest));
  return (
    <View style={styles.row}>
      <PressableElement onPress={() => chat.replayVisualNovel(newest)} style={[styles.button, styles.replay]}>
        {isMade ? <Ionicons aria-hidden name="play" size={18} color={palette.white} /> : <Spinner />}
        <Text numberOfLines={1} style={styles.label}>
          {t(isMade ? 'chatInput.replayVisualNovel' : 'visualNovel.beingMade')}
        </Text>
        <CreditCoins coins={coins} />
        <Text style={styles.cost}>{credits}</Text>
      </PressableElement>
      <PressableElement
        label={t('chat.visualNovelOptions')}
        onPress={() => void openVisualNovelOptions(newest)}
        style={[styles.button, styles.options]}
      >
        <Ionicons name="ellipsis-vertical" size={18} color={palette.white} />
      </PressableElement>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginTop: 12 },
  button: { height: 44, flexDirection: 'row', alignItems: 'center', borderRadius: 12, backgroundColor: '#423f3e' },
  replay: { flex: 1, gap: 8, paddingHorizontal: 14 },
  options: { width: 44, justifyContent: 'center' },
  label: { ...TEXT_SIZES[15], flex: 1, color: palette.white, fontWeight: '600' },
  cost: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], fontVariant: ['tabular-nums'] },
});
