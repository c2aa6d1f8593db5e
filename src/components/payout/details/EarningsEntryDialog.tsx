/*
 * Opens the dialog that fits a ledger entry. The entry is classified once, and the resulting kind
 * selects the title, the detail component and whether the dialog scrolls.
 */
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import type { Transaction } from '@/types/wallet';
import { type EntryDetailKind, getEntryDetailKind } from '../ledger/earningsEntries';
import { AdminBalanceChangeDetail } from './AdminBalanceChangeDetail';
import { EarningDetail } from './EarningDetail';
import { EarningsToCreditsDetail } from './EarningsToCreditsDetail';
import { GiftDetail } from './GiftDetail';
import { PayoutDetail } from './PayoutDetail';

/**
 * Being a Record over EntryDetailKind, the map fails type checking if a new kind has no component.
 * Components that ignore onClose still fit the type.
 */
const DETAILS: Record<EntryDetailKind, ComponentType<{ entry: Transaction; onClose: () => void }>> = {
  earning: EarningDetail,
  payout: PayoutDetail,
  transfer: EarningsToCreditsDetail,
  grant: AdminBalanceChangeDetail,
  gift: GiftDetail,
};

interface Props {
  /** Null closes the dialog. */
  entry: Transaction | null;
  onClose: () => void;
}

export function EarningsEntryDialog({ entry, onClose }: Props) {
  const { t } = useTranslation();
  const { isDesktopLayout } = useLayoutContext();
  // Nothing is rendered for a null entry, nor for one that has no detail kind.
  const kind = entry && getEntryDetailKind(entry);
  if (!entry || !kind) return null;
  const titles: Record<EntryDetailKind, string> = {
    earning: t('earningDetail.title'),
    payout: t('payoutDetail.title'),
    transfer: t('transferDetail.title'),
    grant: entry.purposeType === 'deduct-balance' ? t('deductedBalanceDetail.title') : t('grantedBalanceDetail.title'),
    gift: t('withdrawal.tip.details'),
  };
  // The capital letter matters: JSX would treat a lower-case name as a built-in element.
  const Detail = DETAILS[kind];
  const details = (
    <View style={styles.details}>
      <Detail entry={entry} onClose={onClose} />
    </View>
  );
  // Grants, and any kind on desktop, size the dialog to their content. Other kinds on smaller
  // layouts scroll within the dialog, which starts at 70 percent height.
  const isFitted = kind === 'grant' || isDesktopLayout;
  return (
    <ReusableModal
      visible
      title={titles[kind]}
      onClose={onClose}
      initialHeightPercent={0.7}
      autoHeight={isFitted}
      maxWidth={520}
    >
      {isFitted ? (
        details
      ) : (
        <ScrollView tabIndex={0} showsVerticalScrollIndicator={false}>
          {details}
        </ScrollView>
      )}
    </ReusableModal>
  );
}

const styles = StyleSheet.create({ details: { gap: 20, padding: 20, paddingTop: 4 } });
