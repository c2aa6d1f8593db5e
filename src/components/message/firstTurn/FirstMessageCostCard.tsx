/*
 * Shows the estimated price of the first reply on a card: credits or a free label, the model's
 * name and the expected tokens. The figures come from one estimate for the story and the chosen
 * scenario, so another scenario gives a new estimate on the next render. A badge and the note
 * stored in the storyline snapshot follow when they apply.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { palette } from '@/constants/palette';
import { formatNumber } from '@/helpers/text/format';
import { estimateFirstReply, isRecommended } from '@/services/message/costs';
import type { OpenStory } from '../useOpenStory';

/** What the first reply will cost with the chat's model and the chosen opening scene. */
export function FirstMessageCostCard({ story, scenario }: { story: OpenStory; scenario: number }) {
  const { t } = useTranslation();
  // Worked out anew on each render and not kept in state, so it cannot lag behind the chosen
  // scenario.
  const estimate = estimateFirstReply(story, scenario);
  const { llm, storylineSnapshot } = story;
  // Both are needed below: the estimate for the figures, the model for its name and its free and
  // premium flags. Without either there is no card. The free flag is looked at first, so a model
  // that is free shows no coins even if it is also premium.
  if (!estimate || !llm) return null;
  const { tokensIn, tokensOut, credits } = estimate;
  // Only the incoming count goes through formatNumber; the outgoing one is written as it is. Both
  // carry a tilde because they are estimates.
  const tokens = `~${formatNumber(tokensIn)} ${t('chat.tokensIn')} · ~${tokensOut} ${t('chat.tokensOut')}`;
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Text style={styles.label}>{t('chat.estimatedFirstMessageCost')}</Text>
        {llm.free ? (
          <Text style={styles.free}>{t('chat.free')}</Text>
        ) : (
          <View style={styles.price}>
            <CreditCoins coins={llm.premium ? ['paid'] : ['free', 'paid']} />
            <Text style={styles.amount}>~{credits}</Text>
          </View>
        )}
      </View>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.model}>
          {llm.name}
        </Text>
        <Text style={styles.tokens}>{tokens}</Text>
      </View>
      {isRecommended(story) && (
        <View style={styles.badge}>
          <Ionicons name="star" size={13} color={GREEN} />
          <Text style={styles.free}>{t('chat.recommendedByCreator')}</Text>
        </View>
      )}
      {Boolean(storylineSnapshot?.defaultLlmNote) && (
        <Text style={styles.note}>{storylineSnapshot?.defaultLlmNote}</Text>
      )}
    </View>
  );
}

/**
 * Has to stand above the styles, which read it as soon as the module loads. The component may use
 * it from further up because its body runs later.
 */
const GREEN = '#4ade80';

const styles = StyleSheet.create({
  card: {
    gap: 4,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.blackAlpha[40],
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1, color: palette.whiteAlpha[80], fontSize: 13 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  amount: { color: palette.whiteAlpha[80], fontSize: 13, fontVariant: ['tabular-nums'] },
  free: { color: GREEN, fontSize: 13, fontWeight: '600' },
  model: { flexShrink: 1, color: palette.whiteAlpha[70], fontSize: 12 },
  tokens: { color: palette.whiteAlpha[70], fontSize: 12, fontVariant: ['tabular-nums'] },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  note: { color: palette.whiteAlpha[70], fontSize: 13, lineHeight: 18, fontStyle: 'italic' },
});
