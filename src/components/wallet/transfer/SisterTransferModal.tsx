/*
 * Shows a dialog that moves credit from the sister edition to this one. The outer component
 * settles the sister's name and provides the frame, while the inner form holds the typed text and
 * sends the transfer. The amount, its validity, the error message and the button's label are all
 * derived from that text on each render, so they can't disagree. After a successful transfer the
 * parent is told first, and then the dialog closes.
 */
import sisterCoin from '@assets/arcane-nuvo.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { useFormSubmission } from '@/components/kit/form/useFormSubmission';
import { DialogForm, FormDialog } from '@/components/kit/modal/FormDialog';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { SubmitButton } from '@/components/kit/SubmitButton';
import { SITE } from '@/config/platform';
import { CREDIT_CURRENCY_ICONS } from '@/constants/creditIcons';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatLocalNumber } from '@/helpers/text/format';
import { SISTER_EDITION_CURRENCY, transferCreditFromSisterEdition } from '@/services/wallet/sisterCreditTransfer';
import type { SisterTransferStatus } from '@/types/wallet';

export const SISTER_EDITION_NAME = 'VELMORA NUVO';

interface Props {
  visible: boolean;
  onClose: () => void;
  /**
   * May be missing or null, for example before the status has loaded. The form then offers 0
   * credits, so no amount is valid.
   */
  status?: SisterTransferStatus | null;
  onTransferred?: () => void;
}

/** Credits are transferred one to one; this can't be undone. */
export function SisterTransferModal({ visible, onClose, status, ...rest }: Props) {
  const { t } = useTranslation();
  // `||` rather than `??`, so that an empty name from the server also falls back to the default.
  const sister = status?.sisterName || SISTER_EDITION_NAME;
  return (
    <FormDialog
      visible={visible}
      title={t('sisterTransfer.bringIn', { sister, applyPostProcessor: false })}
      onClose={onClose}
    >
      <Transfer {...rest} sister={sister} status={status ?? undefined} onClose={onClose} />
    </FormDialog>
  );
}

interface TransferProps extends Pick<Props, 'onClose' | 'onTransferred'> {
  sister: string;
  status?: SisterTransferStatus;
}

function Transfer({ sister, status, onClose, onTransferred }: TransferProps) {
  const { t } = useTranslation();
  // Kept as text, because an empty field and a typed 0 differ: the first shows the exchange rate
  // as a hint, the second an error.
  const [text, setText] = useState('');
  const { isSending, send } = useFormSubmission();
  const { sisterAvailable: available = 0, sisterUsername } = status ?? {};
  const paid = SITE.currency.paid;
  // The input handler strips everything but digits, so this is a whole number and can't be
  // negative or NaN. A pasted "1,250" becomes 1250, but "12.5" becomes 125. Empty text gives 0,
  // which isn't valid.
  const amount = Number(text);
  const inSisterCurrency = (units: number) => `${formatLocalNumber(units)} ${SISTER_EDITION_CURRENCY}`;
  const isValid = amount >= 1 && amount <= available;
  // An empty field isn't reported as a mistake, although it can't be sent. With 50 available, "80"
  // gives the message about too much, "0" gives the other one, and "50" gives none, since the
  // limit itself is allowed.
  const problem =
    !text || isValid
      ? null
      : amount > available
        ? t('sisterTransfer.tooMuch', { amount: inSisterCurrency(available), applyPostProcessor: false })
        : t('sisterTransfer.notWhole');
  const move = () =>
    send(async () => {
      // The validity is checked here too, so a submission that doesn't come from the disabled
      // button can't send a wrong amount. If the transfer returns a falsy result, the dialog stays
      // open with the typed amount, ready for another attempt.
      if (!isValid || !(await transferCreditFromSisterEdition(amount))) return;
      // Called only after success, and before closing. Both places that open this dialog use it to
      // reload the status, because the available amount has changed.
      onTransferred?.();
      onClose();
    });
  return (
    <DialogForm onSubmit={move}>
      <View style={styles.way}>
        <Side coin={sisterCoin} currency={SISTER_EDITION_CURRENCY} place={sister} />
        <Ionicons aria-hidden name="arrow-forward" size={22} color={palette.white} />
        <Side coin={CREDIT_CURRENCY_ICONS.paid} currency={paid} place={SITE.name} />
      </View>
      <View style={styles.available}>
        <Text style={styles.quiet}>
          {t('sisterTransfer.available', { sister, applyPostProcessor: false })}
          {sisterUsername && ` (@${sisterUsername})`}
        </Text>
        <View style={styles.sum}>
          <Picture source={sisterCoin} style={styles.smallCoin} />
          <Text style={styles.figure}>{formatLocalNumber(available)}</Text>
          <Text style={styles.quiet}>{SISTER_EDITION_CURRENCY}</Text>
        </View>
      </View>
      <View style={styles.row}>
        <EditInput
          title={t('sisterTransfer.amount')}
          value={text}
          onChangeText={typed => setText(typed.replace(/\D/g, ''))}
          problem={problem ? { message: problem, takesCursor: false } : null}
          foot={
            !problem && (
              <Text style={[styles.quiet, styles.hint]}>
                {text
                  ? t('sisterTransfer.willReceive', { amount: `${formatLocalNumber(amount)} ${paid}` })
                  : `1 ${SISTER_EDITION_CURRENCY} = 1 ${paid}`}
              </Text>
            )
          }
          inputProps={{
            placeholder: '0',
            keyboardType: 'number-pad',
            editable: !isSending,
          }}
          containerStyles={styles.field}
        />
        <PillButton
          quiet
          label={t('common.max')}
          disabled={isSending || available < 1}
          onPress={() => setText(String(available))}
          style={styles.max}
        />
      </View>
      <SubmitButton
        label={t('sisterTransfer.move', {
          amount: isValid ? inSisterCurrency(amount) : SISTER_EDITION_CURRENCY,
          applyPostProcessor: false,
        })}
        busy={isSending}
        disabled={!isValid}
      />
      <Text style={[styles.quiet, styles.warning]}>
        {t('sisterTransfer.oneWay', { currency: paid, sister, applyPostProcessor: false })}
      </Text>
    </DialogForm>
  );
}

/**
 * One end of the transfer: the currency's coin, its name and the edition it belongs to. `coin` is
 * a number because React Native refers to bundled images by asset ID.
 */
const Side = ({ coin, currency, place }: { coin: number; currency: string; place: string }) => (
  <View style={styles.side}>
    <Picture source={coin} style={styles.coin} />
    <Text style={styles.currency}>{currency}</Text>
    <Text style={styles.quiet}>{place}</Text>
  </View>
);

const styles = StyleSheet.create({
  way: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly', gap: 8 },
  side: { flex: 1, alignItems: 'center', gap: 3 },
  coin: { width: 48, height: 48 },
  currency: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Roboto-Medium' },
  available: { alignItems: 'center', gap: 6, padding: 12, borderRadius: 12, backgroundColor: palette.whiteAlpha[6] },
  sum: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  smallCoin: { width: 26, height: 26 },
  figure: { ...TEXT_SIZES[24], color: palette.white, fontFamily: 'Roboto-Bold', fontVariant: ['tabular-nums'] },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  field: { flex: 1 },
  max: { marginTop: 29 },
  hint: { flex: 1 },
  quiet: { ...TEXT_SIZES[13], color: palette.blueGray[200] },
  warning: { textAlign: 'center' },
});
