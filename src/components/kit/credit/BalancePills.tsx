import { useTranslation } from 'react-i18next';
import { CreditBalanceButton } from './CreditBalanceButton';

type Props = { freeMarginRight?: number; paidMarginRight?: number; disabled?: boolean };

/** The user's free and paid balance. The parent has to arrange them in a row. */
export function BalancePills({ freeMarginRight = 16, paidMarginRight = 8, disabled }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <CreditBalanceButton
        credit="free"
        crystal="right"
        label={t('balanceInfo.mana')}
        disabled={disabled}
        style={{ marginRight: freeMarginRight }}
      />
      <CreditBalanceButton
        credit="paid"
        crystal="right"
        label={t('balanceInfo.arcane')}
        disabled={disabled}
        style={{ marginRight: paidMarginRight }}
      />
    </>
  );
}
