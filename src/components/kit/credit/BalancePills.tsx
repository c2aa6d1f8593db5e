import { CreditBalanceButton } from './CreditBalanceButton';

type Props = { freeMarginRight?: number; paidMarginRight?: number; disabled?: boolean };

/** The user's free and paid balance. The parent has to arrange them in a row. */
export function BalancePills({ freeMarginRight = 16, paidMarginRight = 8, disabled }: Props) {
  return (
    <>
      <CreditBalanceButton credit="free" crystal="right" disabled={disabled} style={{ marginRight: freeMarginRight }} />
      <CreditBalanceButton credit="paid" crystal="right" disabled={disabled} style={{ marginRight: paidMarginRight }} />
    </>
  );
}
