import { useTranslation } from 'react-i18next';
import { BalancePill } from './BalancePill';

type Props = { freeMarginRight?: number; paidMarginRight?: number; disabled?: boolean };

/** The two balances beside each other; the caller's row lays them out. */
export function BalancePills({ freeMarginRight = 16, paidMarginRight = 8, disabled }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <BalancePill
        credit="free"
        crystal="right"
        label={t('balanceInfo.mana')}
        disabled={disabled}
        style={{ marginRight: freeMarginRight }}
      />
      <BalancePill
        credit="paid"
        crystal="right"
        label={t('balanceInfo.arcane')}
        disabled={disabled}
        style={{ marginRight: paidMarginRight }}
      />
    </>
  );
}
