/*
 * Lets the user type an amount in dollars, or pick a bonus tier, and buy credits for it. The text
 * is the only source: amount and quote are derived from it on each render, so they cannot drift
 * apart. Typing and tier buttons both end in that text, and buying turns the parsed amount into a
 * product for `onBuy`.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CustomizeTextInput } from '@/components/kit/form/CustomizeTextInput';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { formatLocalNumber } from '@/helpers/text/format';
import { buildCustomTopupProduct, getRevenueMonsterPrice, quoteCustomTopup } from '@/helpers/wallet/topup';
import type { CustomTopupTerms, Product } from '@/types/wallet';
import { limitAmountDigits, parseTopUpAmount } from './topUpAmount';

interface Props {
  terms: CustomTopupTerms;
  products: readonly Product[];
  onBuy: (product: Product) => void;
}

/**
 * Whole amounts go without decimals, others get two: 20 gives "20", 12.5 gives "12.50".
 */
const dollars = (amount: number) => (Number.isInteger(amount) ? String(amount) : amount.toFixed(2));
/**
 * Rounding hides floating-point remainders: 0.07 * 100 is slightly more than 7 and still gives
 * "+7%".
 */
const percent = (rate: number) => `+${Math.round(rate * 100)}%`;

export function CustomTopup({ terms, products, onBuy }: Props) {
  const { t } = useTranslation();
  const { minUsd, maxUsd, bonusTiers = [] } = terms;
  const [text, setText] = useState('');
  /** Key of the uncontrolled field; increasing it replaces the text. */
  const [given, setGiven] = useState(0);
  // Null means that there is no amount to buy; it then hides the quote and disables the button.
  const amount = parseTopUpAmount(text, terms);
  const quote = amount === null ? null : quoteCustomTopup(amount, terms);
  const prices = products.map(getRevenueMonsterPrice);
  // `toReversed` copies, so the tiers in the terms keep their order. Tiers outside the allowed
  // range are left out, and so are those whose amount equals the price of a listed product. With
  // limits of 5 and 100, a tier from 200 is not shown.
  const tiers = bonusTiers
    .toReversed()
    .filter(({ fromUsd }) => fromUsd >= minUsd && fromUsd <= maxUsd && !prices.includes(fromUsd));

  // Sets the text from code. The new key remounts the field, which is what makes it display a text
  // that the user did not type.
  const put = (next: string) => {
    setText(next);
    setGiven(given + 1);
  };
  // When cleaning changes nothing, only the state is updated and the field keeps its cursor.
  // Otherwise the field already shows the rejected characters and has to be replaced by one
  // holding the clean text.
  const type = (typed: string) => {
    const clean = limitAmountDigits(typed);
    if (clean === typed) setText(clean);
    else put(clean);
  };
  // The check is needed although the button is disabled without an amount, because submitting from
  // the keyboard also arrives here.
  const buy = () => {
    if (amount !== null) onBuy(buildCustomTopupProduct(amount, terms));
  };
  // The field takes focus only after a replacement: at first `given` is 0 and the keyboard stays
  // closed, while a remounted field must regain the focus that its predecessor lost. The quote is
  // a polite live region, so screen readers announce it as the amount changes.
  return (
    <View style={styles.panel}>
      <StyledText accessibilityRole="header" size="title">
        {t('store.customTopupTitle')}
      </StyledText>
      <Text style={styles.hint}>
        {t('store.customTopupHint', { min: `US$${dollars(minUsd)}`, max: `US$${dollars(maxUsd)}` })}
      </Text>
      <View style={styles.row}>
        <Text aria-hidden style={styles.currency}>
          US$
        </Text>
        <CustomizeTextInput
          key={given}
          autoFocus={given > 0}
          value={text}
          onChangeText={type}
          onSubmitEditing={buy}
          keyboardType="decimal-pad"
          placeholder={dollars(minUsd)}
          accessibilityLabel={t('store.customTopupTitle')}
          style={styles.field}
        />
        <PillButton label={t('store.customTopupBuy')} disabled={amount === null} onPress={buy} style={styles.buy} />
      </View>
      {quote && (
        <View aria-live="polite" style={styles.quote}>
          <Text style={styles.gets}>
            {t('store.customTopupQuote', { amount: formatLocalNumber(quote.arcane + quote.bonusArcane) })}
            {quote.bonusArcane > 0 &&
              ` ${t('store.customTopupBonus', { amount: formatLocalNumber(quote.bonusArcane) })}`}
          </Text>
          {quote.bonusRate > 0 && <Text style={styles.badge}>{percent(quote.bonusRate)}</Text>}
        </View>
      )}
      {tiers.length > 0 && (
        <View style={styles.tiers}>
          {tiers.map(({ fromUsd, rate }) => {
            // Compares rates instead of amounts, so a tier also lights up for amounts above its
            // start. If a tier from 50 has rate 0.1 and 60 is quoted at 0.1, that tier is
            // selected. Without a quote the left side is undefined and no tier matches.
            const isReached = quote?.bonusRate === rate;
            return (
              <PressableElement
                key={fromUsd}
                label={`US$${dollars(fromUsd)}, ${percent(rate)}`}
                accessibilityState={{ selected: isReached }}
                onPress={() => put(dollars(fromUsd))}
                style={[styles.tier, isReached && styles.reached]}
              >
                <StyledText size="label">${dollars(fromUsd)}</StyledText>
                <Text style={styles.rate}>{percent(rate)}</Text>
              </PressableElement>
            );
          })}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 12,
    padding: 18,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.darkNavyAlpha[80],
  },
  hint: { ...TEXT_STYLES.text, marginTop: -8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  currency: { ...TEXT_SIZES[16], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Medium' },
  field: { flex: 1, minWidth: 60 },
  buy: { minWidth: 92 },
  quote: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  gets: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.white },
  badge: {
    ...TEXT_SIZES[13],
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: palette.gold[400],
    color: palette.navy[950],
    fontWeight: 'bold',
  },
  tiers: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tier: {
    flexGrow: 1,
    minWidth: 64,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  reached: { borderColor: palette.gold[400], backgroundColor: palette.whiteAlpha[12] },
  rate: { ...TEXT_SIZES[13], color: palette.gold[400] },
});
