/*
 * Shows what a model costs for input and output within one range of context lengths. The given
 * tier first goes through resolvePeakTier, and the result feeds both the price calculation and the
 * range heading. Each of the two prices then goes to its own ManaLabel with the same discount,
 * free and premium flags. Cache prices accompany the input price only.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { formatNumber } from '@/helpers/text/format';
import { pricesPerMillionTokens, resolvePeakTier } from '@/helpers/text/llmPrices';
import { useAppSelector } from '@/redux/store';
import type { LlmModel, LlmPriceTier } from '@/types/llm';
import { ManaLabel } from './ManaLabel';

interface Props {
  llm: LlmModel;
  tier: LlmPriceTier;
  isNarrow?: boolean;
}

/** Prices per million tokens for one range of context lengths. */
export function ModelPriceTier({ llm, tier: usual, isNarrow = false }: Props) {
  const { t } = useTranslation();
  // The narrow form leaves out cache prices whatever the setting says.
  const showsCaching = useAppSelector(({ setting }) => setting.chat.showCachingInfo) && !isNarrow;
  // The code below must read tier and not usual, or the prices would ignore the model's peak
  // hours.
  const tier = resolvePeakTier(usual, llm.peakHoursUtc)!;
  const { hasDiscount, input, output, cacheRead, cacheWrite } = pricesPerMillionTokens(llm, tier);
  // A wrapping row places both prices side by side only if it has room for two bases and the gap:
  // 300 + 16 + 300 = 616, or 416 in the narrow form. Otherwise the second price moves below the
  // first.
  const width = { flexBasis: isNarrow ? 200 : 300 };
  const shared = { hasDiscount, isFree: llm.free, isPremium: llm.premium };
  // A price of null becomes false and is filtered out, while a price of 0 keeps its line, because
  // the line is then a non-empty string.
  const caching = [
    cacheRead !== null && `${t('chatSettings.llms.cacheRead')}: ${cacheRead}`,
    cacheWrite !== null && `${t('chatSettings.llms.cacheWrite')}: ${cacheWrite}`,
  ].filter(Boolean);
  // The range heading appears only if the model has several tiers, so llm.prices must be set. A
  // missing start reads as 0 and a missing end as ∞.
  return (
    <View style={styles.tier}>
      {llm.prices!.length > 1 && (
        <StyledText size="note">
          {t('chatSettings.main.context')} {formatNumber(tier.contextFrom ?? 0)} -{' '}
          {tier.contextTo ? formatNumber(tier.contextTo) : '∞'}
        </StyledText>
      )}
      <View style={styles.pair}>
        <View style={[styles.price, width]}>
          <ManaLabel
            {...shared}
            label={isNarrow ? undefined : t('chatSettings.main.input')}
            value={input.value}
            originalValue={input.list}
            subtitle={t('chatSettings.main.perMillionInputTokens')}
            cacheInfo={showsCaching && !llm.free ? caching.join('\n') : undefined}
          />
        </View>
        <View style={[styles.price, width]}>
          <ManaLabel
            {...shared}
            label={isNarrow ? undefined : t('chatSettings.main.output')}
            value={output.value}
            originalValue={output.list}
            subtitle={t('chatSettings.main.perMillionOutputTokens')}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tier: { gap: 8 },
  pair: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8 },
  price: { flexGrow: 1 },
});
