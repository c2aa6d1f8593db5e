/*
 * The form where a user types or scans a gift code and redeems it. Both ways end in send, which
 * refuses if there is no event or no code and otherwise calls redeem from useRedeemCode. When a
 * gift arrives, the form shows a message and then passes the gift to its parent through onGift.
 */
import giftPicture from '@assets/redemption-gift.png';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Form } from '@/components/kit/form/Form';
import { FormField } from '@/components/kit/form/FormField';
import { GlyphIcon } from '@/components/kit/Glyph';
import { IconButton } from '@/components/kit/IconButton';
import { Picture } from '@/components/kit/Picture';
import { SubmitButton } from '@/components/kit/SubmitButton';
import { palette } from '@/constants/palette';
import { showMessage } from '@/services/dialogs';
import { pick } from '@/services/pickerNavigation';
import type { GiftAllocation } from '@/types/redemption';
import { useRedeemCode, useShowGiftMessage } from './useRedeemCode';

interface Props {
  /** Null if there is no event, undefined while loading. */
  event: object | null | undefined;
  /**
   * Called for new gifts and also for gifts that the user already had.
   */
  onGift: (allocation: GiftAllocation) => void;
  isSmall?: boolean;
}

export function RedeemForm({ event, onGift, isSmall = false }: Props) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const tell = useShowGiftMessage();
  // Runs before redeem resolves, so the message and the parent's refresh start before the field is
  // cleared.
  const { isBusy, redeem } = useRedeemCode((allocation, isNew) => {
    tell(allocation, isNew);
    onGift(allocation);
  });
  // Only null blocks the form. While the event is loading, or if it couldn't be loaded, it's
  // undefined and the code is still sent, leaving the decision to the server.
  const isClosed = () => {
    if (event === null) showMessage(t('redemption.noActiveEvent.body'), 'warning');
    return event === null;
  };
  async function send(wanted: string) {
    if (isClosed()) return;
    if (!wanted) return showMessage(t('redemption.messages.enterCode'), 'error');
    // The code stays in the field after a failure, so the user can correct it or try again.
    if (await redeem(wanted)) setCode('');
  }
  // The event is checked before the scanner opens, so nobody scans a card in vain.
  async function scan() {
    if (isClosed()) return;
    const scanned = await pick<string>('/redemption-centre/qr-scanner');
    // Null means that nothing was picked. An empty string, as from a link with an empty code, goes
    // on to send, which asks for a code.
    if (scanned === null) return;
    setCode(scanned);
    // The text is passed along because code still holds the value from the render in which scan
    // began, despite setCode.
    await send(scanned);
  }
  const size = isSmall ? 90 : 150;
  return (
    <Form onSubmit={() => void send(code)} style={styles.form}>
      <Picture source={giftPicture} contentFit="contain" style={{ width: size, height: size, alignSelf: 'center' }} />
      <View style={styles.row}>
        <View style={styles.field}>
          <FormField label={t('redemption.placeholder')} value={code} onChangeText={setCode} autoCapitalize="none" />
        </View>
        <IconButton
          icon={<GlyphIcon glyph={['community', 'qrcode-scan']} size={24} color={palette.white} />}
          label={t('redemption.scanQrCode')}
          onPress={scan}
          style={styles.scan}
        />
      </View>
      <SubmitButton height={50} label={t(isBusy ? 'redemption.redeeming' : 'redemption.button')} busy={isBusy} />
    </Form>
  );
}

const styles = StyleSheet.create({
  form: { gap: 14 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  field: { flex: 1 },
  scan: { width: 56, height: 56, borderRadius: 12, backgroundColor: palette.whiteAlpha[8] },
});
