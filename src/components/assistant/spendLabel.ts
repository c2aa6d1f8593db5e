/*
 * Words the price of a reply from its free and paid shares, leaving out a share of zero and
 * joining two with a plus sign.
 */
import type { TFunction } from 'i18next';
import { roundTo } from '@/helpers/text/decimal';

export function spendLabel(t: TFunction, { free = 0, paid = 0 }: { free?: number; paid?: number } = {}, total = 0) {
  const said = (key: string, amount: number) => (amount > 0 ? [t(key, { amount: roundTo(amount, 2) })] : []);
  const parts = [...said('agent.spentMana', free), ...said('agent.spentArcane', paid)];
  // Without a positive share, the total is worded as 'agent.spentMana'; if that is 0 too, the
  // result is an empty string.
  return (parts.length ? parts : said('agent.spentMana', total)).join(' + ');
}
