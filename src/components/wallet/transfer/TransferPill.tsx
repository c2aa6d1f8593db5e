/*
 * Offers the credit that waits in the sister edition as a pill with a coin, the amount and the
 * sister's name. The status is loaded for signed-in users who aren't guests, in editions that
 * accept transfers. Pressing the pill only opens the dialog, which makes the transfer itself and
 * then has the status loaded again through `reload`.
 */
import sisterCoin from '@assets/arcane-nuvo.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { Press } from '@/components/kit/Press';
import { useRecord } from '@/components/kit/useRecord';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { SISTER_CURRENCY } from '@/services/wallet/transfer';
import type { SisterTransferStatus } from '@/types/wallet';
import { SISTER_NAME, SisterTransferModal } from './SisterTransferModal';

/** Offers to bring paid credit over from the sister edition, to whoever has some there. */
export function TransferPill() {
  // A guest's ID is dropped here, which both disables the request below and makes the component
  // render nothing.
  const userId = useAppSelector(({ auth: { user } }) => (user?.isAnonymous ? undefined : user?._id));
  const [isOpen, setOpen] = useState(false);
  const { value: status, reload } = useRecord<SisterTransferStatus | null>({
    key: userId ?? '',
    enabled: SITE.transferIn && userId !== undefined,
    load: async signal => (await api.get<SisterTransferStatus | null>('sister-transfer', { signal })).data,
  });
  // This runs before the check for a missing status, so the empty object is needed: destructuring
  // null would throw.
  const { eligible, canTransferIn, sisterAvailable = 0, sisterName } = status ?? {};
  // Either flag being false or missing turns the amount into 0, whatever the server says is
  // available.
  const amount = eligible && canTransferIn ? sisterAvailable : 0;
  // This return must stay below the hooks, because React needs them to run in the same order on
  // every render.
  if (!userId || !status) return null;
  const name = `Bring in from ${sisterName || SISTER_NAME}`;
  const units = `+${amount.toLocaleString()} ${SISTER_CURRENCY}`;
  return (
    <>
      {amount > 0 && (
        <Press onPress={() => setOpen(true)} style={styles.pill}>
          <Picture source={sisterCoin} style={styles.coin} />
          <View style={styles.words}>
            <Text style={styles.units}>{units}</Text>
            <Text style={styles.name}>{name}</Text>
          </View>
          <Ionicons aria-hidden name="arrow-forward" size={16} color={palette.white} />
        </Press>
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
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 22,
    backgroundColor: palette.purple[475],
  },
  coin: { width: 24, height: 24 },
  words: { flexShrink: 1 },
  units: { color: palette.white, fontFamily: 'Roboto-Medium', fontSize: 13 },
  name: { color: palette.white, fontSize: 11.5 },
});
