/*
 * Lets the user turn earnings in dollars into credits, with a live preview of the result. The
 * typed text is the one source: amount, credits, validity and error message are worked out from it
 * on each render. Confirming runs the conversion under a loading layer, and only a reported
 * success informs the parent and closes the sheet.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PillButton } from '@/components/kit/PillButton';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { SheetBody } from '@/components/kit/sheet/SheetBody';
import { MANA_MULTIPLIER, MIN_CONVERSION_AMOUNT } from '@/constants/money';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import { formatNumber } from '@/helpers/text/format';
import { cleanTypedAmountWithCents, parseDollars } from '@/helpers/wallet/typedMoney';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import { convertEarningsToCredits } from '@/services/wallet/earnings';
import { DollarField } from './DollarField';
import { truncateToCents } from './truncateToCents';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** In dollars. */
  availableEarnings?: number;
  onSuccess?: () => void;
}

/**
 * The sheet is unmounted while hidden, so every opening starts with an empty field.
 */
export const ConvertEarningsModal = ({ visible, ...rest }: Props) => visible && <ConvertSheet {...rest} />;

/**
 * A missing balance counts as 0, which makes any positive amount invalid.
 */
function ConvertSheet({ onClose, availableEarnings: available = 0, onSuccess }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  // Remembers that the amount came from the Max button, which matters only for the message about
  // the minimum.
  const [isAll, setAll] = useState(false);
  const dollars = parseDollars(text);
  const credits = formatNumber(roundTo(baseUnitsToCredits(dollars), 4));
  // Both sides are rounded to 4 decimals, so that floating-point noise such as 0.30000000000000004
  // against 0.3 doesn't reject the full balance.
  const isValid = roundTo(dollars, 4) >= MIN_CONVERSION_AMOUNT && roundTo(dollars, 4) <= roundTo(available, 4);
  // An amount of 0 normally gives no message, so an untouched form shows no error. After Max it
  // does, because a balance of 0 would otherwise leave the button without visible effect.
  const isTooLittle = dollars < MIN_CONVERSION_AMOUNT && (dollars > 0 || isAll);
  // The minimum is checked first: an amount that is both below it and above the balance gets the
  // message about the minimum.
  const problem = isTooLittle
    ? t('earnings.convert.errorMinAmount', { min: MIN_CONVERSION_AMOUNT })
    : dollars > available
      ? t('earnings.convert.errorExceedsBalance')
      : null;

  function type(typed: string) {
    setText(cleanTypedAmountWithCents(typed));
    // Emptying the field by hand after Max therefore doesn't bring up the message about the
    // minimum.
    setAll(false);
  }
  function takeAll() {
    // toFixed alone would round 12.346 to 12.35, more than is available, so the balance goes
    // through truncateToCents first.
    setText(truncateToCents(available).toFixed(2));
    setAll(true);
  }
  async function convert() {
    // Repeats the condition of the confirm button, so the function doesn't depend on the button
    // being disabled.
    if (!isValid) return;
    // Carries the result out of the callback. It stays false if the conversion throws or reports
    // failure, and the sheet then remains open with the amount still in it.
    let isDone = false;
    await runWithLoadingLayer(
      async () => {
        isDone = await convertEarningsToCredits(dollars);
      },
      { otherwise: t('earnings.convert.errorFailed') },
    );
    if (!isDone) return;
    // The parent hears of the success before the sheet closes.
    onSuccess?.();
    onClose();
  }
  return (
    <ReusableModal
      visible
      autoHeight
      title={t('earnings.convert.title')}
      onClose={onClose}
      maxWidth={480}
      showConfirmButton
      confirmButtonText={t('earnings.convert.confirmButton')}
      isConfirmDisabled={!isValid}
      onConfirm={() => void convert()}
    >
      <SheetBody>
        <View style={styles.card}>
          <View style={styles.line}>
            <GlyphIcon glyph={['ion', 'wallet-outline']} size={18} color={palette.blue[100]} />
            <StyledText>{t('earnings.convert.availableBalance')}</StyledText>
          </View>
          <Text style={styles.figure}>{`$${available.toFixed(4)}`}</Text>
          <View style={[styles.line, styles.apart]}>
            <StyledText size="note">{t('creation.usd')}</StyledText>
            <StyledText size="note">{t('earnings.convert.conversionRate', { rate: MANA_MULTIPLIER })}</StyledText>
          </View>
        </View>
        <StyledText size="label">{t('earnings.convert.amountLabel')}</StyledText>
        <DollarField
          label={t('earnings.convert.amountLabel')}
          placeholder="0.00"
          value={text}
          onChangeText={type}
          problem={problem}
          end={<PillButton quiet height={40} label={t('earnings.convert.max')} onPress={takeAll} />}
        />
        <View style={[styles.card, styles.preview]}>
          <StyledText>{t('earnings.convert.youWillReceive')}</StyledText>
          <View style={styles.line}>
            <CreditCoins coins={['paid']} size={30} />
            <Text style={styles.figure}>{credits}</Text>
          </View>
          <StyledText size="note">{t('creation.arcane')}</StyledText>
        </View>
      </SheetBody>
    </ReusableModal>
  );
}

/**
 * Tabular figures have equal widths, so the preview doesn't shift sideways as its digits change.
 */
const styles = StyleSheet.create({
  card: { gap: 6, padding: 16, borderRadius: 16, backgroundColor: palette.whiteAlpha[6] },
  preview: { alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  apart: { justifyContent: 'space-between' },
  figure: { ...TEXT_SIZES[28], color: palette.white, fontFamily: 'Poppins-Bold', fontVariant: ['tabular-nums'] },
});
