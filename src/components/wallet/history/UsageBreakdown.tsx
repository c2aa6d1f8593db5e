/*
 * Loads the usages behind one transaction and lists them with model, purpose, cost and coin. The
 * view goes through three stages in a fixed order: a load error with a retry, a spinner while
 * there is no value, then the lines or a note that there are none.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { Spinner } from '@/components/kit/Spinner';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { globalApi } from '@/helpers/net/api';
import { formatCredits } from '@/helpers/text/format';
import type { TransactionUsage } from '@/types/wallet';
import { getCreditPurposeName } from './getCreditPurposeName';
import { rowStyles } from './rowStyles';

export function UsageBreakdown({ transactionId }: { transactionId: string }) {
  const { t } = useTranslation();
  // Keyed by the transaction, so the record belongs to this id alone. The signal is handed to the
  // request so that it can be aborted.
  const { value, error, reload } = useServerRecord<TransactionUsage[]>({
    key: transactionId,
    async load(signal) {
      const { data } = await globalApi.get(`userTransactions/${transactionId}/usages`, { signal });
      // A response without usages becomes an empty array. That is truthy, so the component goes on
      // to the "no details" text instead of staying on the spinner.
      return data?.usages ?? [];
    },
  });
  // Checked before the value, because a failed first load has no value either and would otherwise
  // show the spinner with no way to retry.
  if (error) return <ListLoadError error={error} retry={reload} />;
  if (!value) {
    return (
      <View role="status" aria-label={t('transaction.usageDetails')} style={styles.waiting}>
        <Spinner />
      </View>
    );
  }
  return (
    <View style={styles.lines}>
      {value.map(usage => (
        <Usage key={usage._id} {...usage} />
      ))}
      {!value.length && <Text style={rowStyles.quiet}>{t('transaction.noUsageDetails')}</Text>}
    </View>
  );
}

function Usage({ modelName, type, totalCost, balanceTypes = [], balanceDistribution }: TransactionUsage) {
  // Either source is enough to count as paid, so a cost split between both kinds shows the paid
  // coin. A missing distribution gives Number(undefined), which is NaN, and NaN > 0 is false; the
  // usage then shows as free unless `balanceTypes` says otherwise.
  const isPaid = balanceTypes.includes('paid') || Number(balanceDistribution?.fromPaid) > 0;
  return (
    <View style={styles.line}>
      <View style={rowStyles.words}>
        {Boolean(modelName) && <Text style={styles.model}>{modelName}</Text>}
        <Text style={rowStyles.quiet}>{getCreditPurposeName(type)}</Text>
      </View>
      <Text style={styles.cost}>{`- ${formatCredits(totalCost)}`}</Text>
      <CreditCoins coins={[isPaid ? 'paid' : 'free']} size={14} />
    </View>
  );
}

/**
 * The left margin of 54 is the 42 of the row's coin plus the row's gap of 12, so the lines start
 * under the row's words.
 */
const styles = StyleSheet.create({
  waiting: { minHeight: 52, justifyContent: 'center' },
  lines: { marginLeft: 54, marginBottom: 10 },
  line: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: palette.whiteAlpha[12],
  },
  model: { ...TEXT_SIZES[14], color: palette.white },
  cost: { ...TEXT_SIZES[14], color: palette.red[355], fontVariant: ['tabular-nums'] },
});
