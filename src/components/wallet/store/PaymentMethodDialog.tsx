/*
 * Asks the user how to pay for the chosen product and reports the chosen method through
 * `onChoose`; it starts no payment itself. The dialog keeps no state: a non-null product opens it,
 * and the parent closes it by passing null again. Methods are split by provider so that
 * `revenue-monster` comes first, and each becomes a button that compares the product's price with
 * its own limits. A button outside its limits is disabled and says why.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import type { PaymentMethod, PaymentMethodsAndExchangeRate } from '@/helpers/wallet/paymentMethods';
import {
  formatRevenueMonsterPrice,
  formatRevenueMonsterUsdPrice,
  getRevenueMonsterPrice,
} from '@/helpers/wallet/topup';
import type { Product } from '@/types/wallet';

interface Props {
  /**
   * Null means closed. The body is rendered only when there is a product, so the price helpers
   * never receive null.
   */
  product: Product | null;
  /**
   * A null `usdMyrRate` leaves out the converted price after the dollar price. With an empty
   * `options` list the dialog shows the price and no buttons.
   */
  terms: PaymentMethodsAndExchangeRate;
  onClose: () => void;
  onChoose: (method: PaymentMethod) => void;
}

/**
 * Always prints two decimals, so a limit of 5 reads `US$5.00`.
 */
const usd = (amount: number) => `US$${amount.toFixed(2)}`;
const isOfHouse = ({ provider }: PaymentMethod) => provider === 'revenue-monster';

export function PaymentMethodDialog({ product, terms: { options, usdMyrRate }, onClose, onChoose }: Props) {
  const { t } = useTranslation();
  // The list below puts the house methods first and these after them, and both groups keep their
  // order from `options`. The labels also fill the note above the buttons, which is left out when
  // this list is empty.
  const others = options.filter(method => !isOfHouse(method));
  return (
    <ReusableModal
      visible={product !== null}
      onClose={onClose}
      title={t('store.paymentChoiceTitle')}
      autoHeight
      maxWidth={460}
    >
      {product && (
        <View style={styles.body}>
          <Text style={styles.price}>
            US{formatRevenueMonsterUsdPrice(product)}
            {usdMyrRate && <Text style={styles.ringgit}> = {formatRevenueMonsterPrice(product, usdMyrRate)}</Text>}
          </Text>
          {others.length > 0 && (
            <Text style={styles.note}>
              {t('store.paymentChoiceCardNote', { options: others.map(({ label }) => label).join(', ') })}
            </Text>
          )}
          {[...options.filter(isOfHouse), ...others].map(method => (
            <MethodButton
              key={method.key}
              method={method}
              price={getRevenueMonsterPrice(product) ?? 0}
              onPress={() => onChoose(method)}
            />
          ))}
        </View>
      )}
    </ReusableModal>
  );
}

interface MethodProps {
  method: PaymentMethod;
  /**
   * In US dollars, because it is compared with the dollar limits of the method. The dialog passes
   * 0 when the product has no price, and 0 falls under every positive minimum, so such methods are
   * disabled.
   */
  price: number;
  onPress: () => void;
}

function MethodButton({ method, price, onPress }: MethodProps) {
  const { t } = useTranslation();
  const { label, minPriceUsd, maxPriceUsd, provider, glyph, icons } = method;
  // Both limits are inclusive: with a minimum of 5, a price of 5 is accepted and 4.99 is not.
  const isUnder = price < minPriceUsd;
  // A null maximum means there is no upper limit. The check must come first, because a number
  // compared with null is compared with 0, which would put every positive price over the limit.
  const isOver = maxPriceUsd !== null && price > maxPriceUsd;
  // A broken limit takes precedence over the crypto fee note, so a price of 3 with a minimum of 5
  // shows the minimum even for `nowpayments`. For other providers within their limits the value is
  // `false`, which hides the line and keeps the note out of the accessibility label.
  const note = isUnder
    ? t('store.payMinimum', { amount: usd(minPriceUsd) })
    : isOver
      ? t('store.payMaximum', { amount: usd(maxPriceUsd) })
      : provider === 'nowpayments' && t('store.payCryptoFeeNote');
  return (
    <PressableElement
      label={note ? `${label} ${note}` : label}
      disabled={isUnder || isOver}
      onPress={onPress}
      style={[styles.method, (isUnder || isOver) && styles.off]}
    >
      <View style={styles.words}>
        <StyledText numberOfLines={2} size="label">
          {label}
        </StyledText>
        {note && <Text style={styles.limit}>{note}</Text>}
      </View>
      {glyph && (
        <View style={styles.glyph}>
          <Ionicons aria-hidden name={glyph} size={20} color={palette.blue[800]} />
        </View>
      )}
      {icons.map(icon => (
        <Picture key={icon} source={icon} contentFit="contain" style={styles.brand} />
      ))}
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  body: { gap: 10, padding: 16, paddingTop: 0 },
  price: { ...TEXT_SIZES[24], color: palette.white, fontFamily: 'Roboto-Bold', fontWeight: 'bold' },
  ringgit: { ...TEXT_SIZES[18], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular', fontWeight: 'normal' },
  note: { ...TEXT_STYLES.text, marginBottom: 4 },
  method: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 60,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  off: { opacity: 0.45 },
  words: { flex: 1, gap: 2 },
  limit: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80] },
  glyph: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  brand: { width: 40, height: 26 },
});
