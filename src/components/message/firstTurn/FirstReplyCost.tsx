/*
 * Folds the estimated price of the first reply into one header line that opens to show the model,
 * the tokens, a recommendation badge and a note. Whether it is open is local state, so it starts
 * closed and is forgotten on unmount. The estimate itself is worked out on each render from the
 * story and the scenario, whether the card is open or not.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { formatNumber } from '@/helpers/text/format';
import { estimateFirstReplyPrice, isChatModelRecommended } from '@/services/message/messageCosts';
import { MessageSectionHeader } from '../MessageSectionHeader';
import type { CurrentChatInfo } from '../useCurrentChatInfo';

interface Props {
  story: CurrentChatInfo;
  /**
   * Passed on to the estimate, so the price follows the chosen scenario.
   */
  scenario: number;
}

export function FirstReplyCost({ story, scenario }: Props) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // Stands after the hooks because the return below may end the render, and hooks must run in the
  // same order each time.
  const estimate = estimateFirstReplyPrice(story, scenario);
  if (!estimate) return null;
  const { credits, tokensIn, tokensOut } = estimate;
  // Unlike the estimate, the model is not required here. Without one the price is treated as
  // neither free nor premium: both kinds of coins are shown and the name stays empty.
  const { llm, storylineSnapshot } = story;
  // Used twice: alone as the visible text, and joined with the price for the header's label. With
  // 12 credits that label ends in ": ~12", with a free model in the translated word for free.
  const label = t('chat.estimatedFirstMessageCost');
  // An empty or missing note gives no line, since it is turned into a boolean before rendering.
  const note = storylineSnapshot?.defaultLlmNote;
  return (
    <View style={styles.card}>
      <MessageSectionHeader
        label={`${label}: ${llm?.free ? t('chat.free') : `~${credits}`}`}
        isOpen={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.header}
      >
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
        {llm?.free ? (
          <Text style={styles.free}>{t('chat.free')}</Text>
        ) : (
          <View style={styles.price}>
            <CreditCoins size={14} coins={llm?.premium ? ['paid'] : ['free', 'paid']} />
            <Text style={styles.amount}>~{credits}</Text>
          </View>
        )}
      </MessageSectionHeader>
      {isOpen && (
        <View style={styles.details}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.small}>
              {llm?.name}
            </Text>
            <Text style={styles.small}>
              ~{formatNumber(tokensIn)} {t('chat.tokensIn')} · ~{tokensOut} {t('chat.tokensOut')}
            </Text>
          </View>
          {isChatModelRecommended(story) && (
            <View style={styles.badge}>
              <Ionicons name="star" size={13} color={GREEN} />
              <Text style={styles.free}>{t('chat.recommendedByCreator')}</Text>
            </View>
          )}
          {Boolean(note) && <Text style={styles.note}>{note}</Text>}
        </View>
      )}
    </View>
  );
}

/**
 * Declared before the styles because they read it while the module loads.
 */
const GREEN = '#4ade80';

const styles = StyleSheet.create({
  card: { paddingHorizontal: 12, borderRadius: 12, backgroundColor: palette.blackAlpha[30] },
  header: { alignSelf: 'stretch' },
  label: { ...TEXT_STYLES.note, flexShrink: 1, marginRight: 'auto' },
  price: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  amount: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], fontVariant: ['tabular-nums'] },
  free: { ...TEXT_SIZES[13], color: GREEN, fontWeight: '600' },
  details: { gap: 4, paddingHorizontal: 2, paddingBottom: 12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  small: { ...TEXT_SIZES[12], flexShrink: 1, color: palette.whiteAlpha[70], fontVariant: ['tabular-nums'] },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  note: { ...TEXT_STYLES.note, fontStyle: 'italic' },
});
