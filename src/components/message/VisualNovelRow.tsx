/*
 * Shows one button that replays the newest visual novel of a reply and a smaller one that opens
 * its options. Both act on the last entry of the list, while the credits shown are added up over
 * the whole list.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { CreditCoins } from '@/components/kit/CreditCoins';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import { costOf, usagesOf } from '@/services/message/costs';
import { openVisualNovelOptions } from '@/services/message/visualNovel';
import type { MessageChoice } from '@/types/message';

/** Plays the visual novel that a reply has become, and leads to what else can be done with it. */
export function VisualNovelRow({ choice: { visualNovels = [] } }: { choice: MessageChoice }) {
  const { t } = useTranslation();
  const { replayVisualNovel } = useChat();
  // The last entry counts as the newest, so new ones must be appended. A choice without the list
  // falls back to an empty one, where at(-1) gives undefined and the row is left out.
  const newest = visualNovels.at(-1);
  if (!newest) return null;
  // With three novels the credits cover the usages of all three, but the coins below follow the
  // third alone.
  const { credits } = costOf(visualNovels.flatMap(usagesOf));
  const { coins } = costOf(usagesOf(newest));
  return (
    <View style={styles.row}>
      <Press onPress={() => replayVisualNovel(newest)} style={[styles.button, styles.replay]}>
        <Ionicons aria-hidden name="play" size={18} color={palette.white} />
        <Text numberOfLines={1} style={styles.label}>
          {t('chatInput.replayVisualNovel')}
        </Text>
        <CreditCoins coins={coins} />
        <Text style={styles.cost}>{credits}</Text>
      </Press>
      <Press
        label={t('chat.visualNovelOptions')}
        onPress={() => void openVisualNovelOptions(newest)}
        style={[styles.button, styles.options]}
      >
        <Ionicons name="ellipsis-vertical" size={18} color={palette.white} />
      </Press>
    </View>
  );
}

/**
 * The options button is 44 wide and 44 high, a square; the replay button takes the width that is
 * left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginTop: 12 },
  button: { height: 44, flexDirection: 'row', alignItems: 'center', borderRadius: 12, backgroundColor: '#423f3e' },
  replay: { flex: 1, gap: 8, paddingHorizontal: 14 },
  options: { width: 44, justifyContent: 'center' },
  label: { flex: 1, color: palette.white, fontSize: 15, fontWeight: '600' },
  cost: { color: palette.whiteAlpha[80], fontSize: 13, fontVariant: ['tabular-nums'] },
});
