/*
 * Shows a pill with the credit that can be brought over from the sister edition, and opens the
 * transfer dialog when it is pressed. The transfer status from the server drives both: it decides
 * whether the pill appears and is handed on to the dialog. After a transfer the dialog asks for a
 * reload, which brings the pill up to date.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { formatLocalNumber } from '@/helpers/text/format';
import { useAppSelector } from '@/redux/store';
import { SISTER_EDITION_CURRENCY } from '@/services/wallet/sisterCreditTransfer';
import type { SisterTransferStatus } from '@/types/wallet';
import { SISTER_EDITION_NAME, SisterTransferModal } from './SisterTransferModal';

export function SisterCreditTransferButton() {
  // Guests are treated like people who aren't signed in: without an ID, nothing is requested and
  // nothing is shown.
  const userId = useAppSelector(({ auth: { user } }) => (user?.isAnonymous ? undefined : user?._id));
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const { value: status, reload } = useServerRecord<SisterTransferStatus | null>({
    key: userId ?? '',
    enabled: SITE.transferIn && userId !== undefined,
    load: async signal => (await api.get<SisterTransferStatus | null>('sister-transfer', { signal })).data,
  });
  const { eligible, canTransferIn, sisterAvailable = 0, sisterName } = status ?? {};
  // Credit counts only if both flags are set. With 500 available but `canTransferIn` false, the
  // amount is 0 and the pill stays hidden.
  const amount = eligible && canTransferIn ? sisterAvailable : 0;
  if (!userId || !status) return null;
  const name = t('sisterTransfer.bringIn', { sister: sisterName || SISTER_EDITION_NAME, applyPostProcessor: false });
  const units = `+${formatLocalNumber(amount)} ${SISTER_EDITION_CURRENCY}`;
  // The dialog is rendered outside the amount check. If a transfer takes everything, the reload
  // lowers the amount to 0 and removes the pill, but the dialog stays mounted and can still close
  // normally.
  return (
    <>
      {amount > 0 && (
        <PressableElement onPress={() => setOpen(true)} style={styles.pill}>
          <View style={styles.line}>
            <Text style={styles.units}>{units}</Text>
            <Ionicons aria-hidden name="arrow-forward" size={13} color={palette.white} />
          </View>
          <Text style={styles.name}>{name}</Text>
        </PressableElement>
      )}
      <SisterTransferModal
        visible={isOpen}
        onClose={() => setOpen(false)}
        status={status}
        onTransferred={() => void reload()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 44,
    maxWidth: '100%',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 8,
    paddingVertical: 7,
    borderRadius: 16,
    backgroundColor: palette.purple[475],
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  units: { ...TEXT_SIZES[13], color: palette.white, fontFamily: 'Roboto-Medium' },
  name: { ...TEXT_SIZES[12], color: palette.white, textAlign: 'center' },
});
