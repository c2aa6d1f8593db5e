import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { PAYOUT_STATUS_CONFIG, PAYOUT_STATUS_DEFAULT } from '@/constants/looks';
import { startCase } from '@/helpers/text/words';
import type { Glyph } from '@/types/glyph';
import type { Transaction } from '@/types/wallet';
import { dollarsOf } from '../ledger/entries';
import { dateOf, inShort } from './figures';
import { Badge, Figure, Row, Section, Summary } from './pieces';

export function PayoutDetail({ entry }: { entry: Transaction }) {
  const { t } = useTranslation();
  const { status, createdAt, notes, payoutAccountSnapshot = {} } = entry.payout!;
  const { accountName, accountType = 'crypto', crypto = {}, wise = {} } = payoutAccountSnapshot;
  const { icon, color } = PAYOUT_STATUS_CONFIG[status] ?? PAYOUT_STATUS_DEFAULT;
  const isCrypto = accountType === 'crypto';
  const type = isCrypto
    ? `${t('editPayoutAccount.accountTypes.crypto')} (${crypto.cryptoType || 'XRP'})`
    : t('editPayoutAccount.accountTypes.wise');
  return (
    <>
      <Summary>
        <Figure unit={t('creation.usd')} value={inShort(dollarsOf(entry))} />
        <Badge
          icon={['ion', icon] as Glyph}
          color={color}
          text={startCase(t(`payoutDetail.statusTypes.${status}`, { defaultValue: status }))}
        />
      </Summary>
      <Section icon={['ion', 'wallet']} title={t('payoutDetail.accountDetails')}>
        {accountName && <Row caption={t('payoutDetail.accountName')} value={accountName} />}
        <Row caption={t('payoutDetail.accountType')} value={type} />
        {isCrypto && crypto.destinationTag && (
          <Row caption={t('payoutDetail.destinationTag')} value={crypto.destinationTag} />
        )}
        {isCrypto && crypto.address && (
          <Row caption={t('payoutDetail.address')}>
            <StyledText selectable numberOfLines={1} ellipsizeMode="middle" style={styles.address}>
              {crypto.address}
            </StyledText>
          </Row>
        )}
        {accountType === 'wise' && wise.email && <Row caption={t('payoutDetail.wiseEmail')} value={wise.email} />}
        <Row caption={t('payoutDetail.date')} value={dateOf(createdAt)} />
      </Section>
      {notes && (
        <Section icon={['ion', 'document-text']} title={t('payoutDetail.notes')}>
          <StyledText style={styles.notes}>{notes}</StyledText>
        </Section>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  address: { fontFamily: 'monospace' },
  notes: { paddingVertical: 12 },
});
