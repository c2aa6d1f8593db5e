import { CreditBalanceButton } from './CreditBalanceButton';

type Props = { freeMarginRight?: number; paidMarginRight?: number; disabled?: boolean };

/** The parent has to arrange the two buttons in a row. */
export function BalancePills({ freeMarginRight = 16, paidMarginRight = 8, disabled }: Props) {
  return (
    <>
      <CreditBalanceButton credit="free" crystal="right" disabled={disabled} style={{ marginRight: freeMarginRight }} />
      <CreditBalanceButton credit="paid" crystal="right" disabled={disabled} style={{ marginRight: paidMarginRight }} />
    </>
  );
}
