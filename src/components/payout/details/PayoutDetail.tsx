/*
 * Shows the details of a payout: the amount with a status badge, then the receiving account and
 * the date, then the notes if there are some. The account data come from the snapshot stored with
 * the payout, and the account type in it decides which rows can appear. Rows without a value are
 * left out, while the account type and the date stay in place, so the section is not empty.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { PAYOUT_STATUS_CONFIG, PAYOUT_STATUS_DEFAULT } from '@/constants/looks';
import { startCase } from '@/helpers/text/words';
import type { Glyph } from '@/types/glyph';
import type { Transaction } from '@/types/wallet';
import { getEntryDollars } from '../ledger/earningsEntries';
import { EntryAmount, EntryBadge, EntryDetailRow, EntryDetailSection, EntrySummaryBox } from './entryDetailParts';
import { formatEntryDate, formatUpToFourDecimals } from './entryFormat';

export function PayoutDetail({ entry }: { entry: Transaction }) {
  const { t } = useTranslation();
  // The assertion holds only for entries that carry a payout, which are the ones for which
  // getEntryDetailKind returns "payout". Other entries would throw here, so check the kind before
  // rendering this component.
  const { status, createdAt, notes, payoutAccountSnapshot = {} } = entry.payout!;
  // The defaults let a payout without a snapshot render: it counts as a crypto account, its type
  // row ends in "(XRP)", and the rows for name, tag and address are absent. They replace undefined
  // but not null.
  const { accountName, accountType = 'crypto', crypto = {}, wise = {} } = payoutAccountSnapshot;
  // A status without its own entry in the table takes the default icon and colour, and its badge
  // shows the status itself in start case if no translation exists.
  const { icon, color } = PAYOUT_STATUS_CONFIG[status] ?? PAYOUT_STATUS_DEFAULT;
  // Also guards the tag and address rows, so crypto data in the snapshot stay hidden for another
  // account type.
  const isCrypto = accountType === 'crypto';
  const type = isCrypto
    ? `${t('editPayoutAccount.accountTypes.crypto')} (${crypto.cryptoType || 'XRP'})`
    : t('editPayoutAccount.accountTypes.wise');
  return (
    <>
      <EntrySummaryBox>
        <EntryAmount unit={t('creation.usd')} value={formatUpToFourDecimals(getEntryDollars(entry))} />
        <EntryBadge
          icon={['ion', icon] as Glyph}
          color={color}
          text={startCase(t(`payoutDetail.statusTypes.${status}`, { defaultValue: status }))}
        />
      </EntrySummaryBox>
      <EntryDetailSection icon={['ion', 'wallet']} title={t('payoutDetail.accountDetails')}>
        {accountName && <EntryDetailRow caption={t('payoutDetail.accountName')} value={accountName} />}
        <EntryDetailRow caption={t('payoutDetail.accountType')} value={type} />
        {isCrypto && crypto.destinationTag && (
          <EntryDetailRow caption={t('payoutDetail.destinationTag')} value={crypto.destinationTag} />
        )}
        {isCrypto && crypto.address && (
          <EntryDetailRow caption={t('payoutDetail.address')}>
            <StyledText selectable numberOfLines={1} ellipsizeMode="middle" style={styles.address}>
              {crypto.address}
            </StyledText>
          </EntryDetailRow>
        )}
        {accountType === 'wise' && wise.email && (
          <EntryDetailRow caption={t('payoutDetail.wiseEmail')} value={wise.email} />
        )}
        <EntryDetailRow caption={t('payoutDetail.date')} value={formatEntryDate(createdAt)} />
      </EntryDetailSection>
      {notes && (
        <EntryDetailSection icon={['ion', 'document-text']} title={t('payoutDetail.notes')}>
          <StyledText style={styles.notes}>{notes}</StyledText>
        </EntryDetailSection>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  address: { fontFamily: 'monospace' },
  notes: { paddingVertical: 12 },
});
