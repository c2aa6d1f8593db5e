/*
 * Names the model of a reply and gives its cost, with the parent's children between the two. The
 * line goes through stages: empty but of full height while text is revealed or a streaming reply
 * has no usage yet, then an amount marked with ~ while the reply is open, and at last the final
 * sum. A spinner stands in for the amount when the text is finished but the cost is still due.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { READING_FONT } from '@/components/kit/look/readingFont';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { getCachedPromptPercent, listReplyUsageRecords, sumUsageCosts } from '@/services/message/messageCosts';
import type { MessageChoice } from '@/types/message';

interface Props {
  choice: MessageChoice | undefined;
  children?: ReactNode;
}

export function ReplyModelAndCost({ choice, children }: Props) {
  const { t } = useTranslation();
  const isGuest = useAppSelector(({ auth }) => Boolean(auth.user?.isAnonymous));
  const isStreaming = useAppSelector(({ chat }) => chat.streaming);
  const isRevealing = useAppSelector(({ chat }) => chat.localStreaming);
  // Only the first usage supplies the name, the paid flag and the memory warning, while the
  // amounts are summed over the reply's usage records.
  const usage = choice?.llmUsages?.[0];
  const isOpen = isStreaming || Boolean(choice?.streaming);
  // The text has finished, yet the choice is still marked as streaming, so the cost isn't settled.
  // Guests and replies with an unpaid usage skip this wait.
  const isSyncing =
    !isStreaming && choice?.streaming && choice.finishReason === 'stop' && !isGuest && (!usage || usage.paid);
  // The cost is known only at the end. Its space is reserved, so that the text doesn't move.
  if (isRevealing || (isStreaming && choice?.streaming && !usage))
    return <View aria-hidden style={[styles.line, styles.place]} />;
  // Must come after the placeholder, which also has to appear for a choice without usage.
  if (!choice || !(usage || isSyncing)) return null;

  const { credits, coins } = sumUsageCosts(listReplyUsageRecords(choice));
  // `paid` only refers to paid credits, but the reply may also have used free credits.
  const isFree = isGuest || !credits || !(coins.length || usage?.paid);
  // Stays 0 while the reply is open, which keeps the percentage off the line until the end.
  const cached = isOpen ? 0 : getCachedPromptPercent(choice.llmUsages);
  // One count above 0 is enough, and a missing count is taken as 0.
  const hasForgotten = Boolean(usage && ((usage.trimmedMessages ?? 0) > 0 || (usage.trimmedChapters ?? 0) > 0));
  const forgotten = hasForgotten && <Text style={styles.warning}> ({t('chat.memoryLost')})</Text>;
  return (
    <View style={styles.line}>
      <View style={styles.teller}>
        {usage?.llmSnapshot?.name && <MaterialCommunityIcons name="feather" size={12} color={palette.whiteAlpha[50]} />}
        <Text numberOfLines={1} style={[styles.text, styles.name]}>
          {usage?.llmSnapshot?.name}
        </Text>
      </View>
      {children}
      <View style={styles.cost}>
        {isSyncing ? (
          <>
            <Spinner color={palette.whiteAlpha[60]} />
            <Text style={styles.text}>{t('chat.syncingCost')}</Text>
          </>
        ) : isFree ? (
          <Text style={styles.text}>
            {t('chat.free')}
            {forgotten}
          </Text>
        ) : (
          <>
            <View style={styles.coins}>
              <CreditCoins coins={coins} size={12} />
            </View>
            <Text style={styles.text}>
              <Text style={[styles.amount, isOpen && styles.growing]}>
                {isOpen && '~'}
                {plain(credits).slice(0, EMPHASIZED_CHARACTERS)}
              </Text>
              {plain(credits).slice(EMPHASIZED_CHARACTERS)}
              {cached > 0 && ` (${cached}%)`}
              {forgotten}
            </Text>
          </>
        )}
      </View>
    </View>
  );
}

/** Avoids the exponent notation of small numbers, such as "1e-7". */
const plain = (credits: number) => String(Number(credits.toFixed(4)));
/**
 * Counts characters, the decimal point included: 12.3456 is split into a brighter 12.3 and a plain
 * 456. The ~ is added outside this count.
 */
const EMPHASIZED_CHARACTERS = 4;

/**
 * Shared by the text and the placeholder: 6 of padding and 16 of line make 22, so nothing moves
 * when the cost replaces the empty line.
 */
const LINE = 16;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15, paddingTop: 6 },
  place: { minHeight: 6 + LINE },
  teller: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: {
    ...TEXT_SIZES[12],
    flexShrink: 1,
    color: palette.whiteAlpha[60],
    fontFamily: READING_FONT,
    fontStyle: 'italic',
  },
  cost: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 5 },
  text: { ...TEXT_SIZES[11], color: palette.whiteAlpha[50], lineHeight: LINE, fontVariant: ['tabular-nums'] },
  amount: { color: palette.whiteAlpha[60] },
  coins: { opacity: 0.6 },
  growing: { color: palette.pink[250] },
  warning: { color: palette.orange[300] },
});
