/*
 * Works out what the dialog about missing credits shows, from the response data, the user's
 * balances and the edition. It keeps no state. The balance in the response takes precedence, and
 * the user's own balances are the fallback.
 */
import type { EditionProfile } from '@/config/editions';
import { baseUnitsToCredits, type NumberLike, parseAmount } from '@/helpers/text/decimal';
import type { UserProfile } from '@/types/user';

export type BalanceShortfall = {
  /** All values except "paid" mean free credits; "auto" also allows free models. */
  balanceType?: 'paid' | 'free' | 'auto' | (string & {});
  /** Estimated cost in base units (one base unit is 100 credits). */
  estimated?: NumberLike;
  /**
   * Null counts as 0; if it is missing, the user's balance is used.
   */
  available?: NumberLike;
  /**
   * If set, the requirement and the offers to buy or earn are left out.
   */
  dailyFreeLimitHit?: boolean;
  /** Whether the chat can continue with another model. */
  changeModel?: boolean;
};

type Asked = { data?: BalanceShortfall; chatId?: string };
type Balances = Pick<UserProfile, 'freeBalance' | 'paidBalance' | 'reservedFreeBalance' | 'reservedPaidBalance'>;
type Edition = Pick<EditionProfile, 'earn' | 'freeModels'>;

export function balanceInfo({ data = {}, chatId }: Asked, user: Balances | null, edition: Edition) {
  const isPaid = data.balanceType === 'paid';
  const limitHit = Boolean(data.dailyFreeLimitHit);
  const estimated = parseAmount(data.estimated);
  const takesFreeModels = edition.freeModels && data.balanceType === 'auto';
  // An estimate of 0.125 is 12.5 credits and shows as 13, while a balance of 0.129 is 12.9 and
  // shows as 12, so rounding can't hide a shortage. A negative balance shows as 0.
  return {
    isPaid,
    limitHit,
    /** In whole credits: the required amount is rounded up, the balance down. */
    requirement:
      !limitHit && estimated > 0 && Number.isFinite(estimated)
        ? {
            required: Math.ceil(baseUnitsToCredits(estimated)),
            available: Math.max(0, Math.floor(baseUnitsToCredits(available(data, isPaid, user)))),
          }
        : null,
    offersTopUp: !limitHit,
    offersEarning: Boolean(edition.earn) && !limitHit && !isPaid,
    modelSwitch:
      chatId && data.changeModel === true
        ? {
            label: takesFreeModels && !limitHit ? 'balanceInfo.changeToFree' : 'balanceInfo.changeModel',
            route: `/chats/${chatId}/llms${takesFreeModels ? '?type=free' : ''}` as const,
          }
        : null,
  };
}

/**
 * Paid credits also count towards a request for free ones, but not the reverse. With 1.5 free and
 * 1.25 paid left, the result is 2.75, or 1.25 if isPaid. It can be negative; the caller limits it.
 */
function available(data: BalanceShortfall, isPaid: boolean, user: Balances | null) {
  const told = data.available === null ? 0 : parseAmount(data.available);
  if (Number.isFinite(told)) return told;
  const paid = amount(user?.paidBalance) - amount(user?.reservedPaidBalance);
  return isPaid ? paid : amount(user?.freeBalance) - amount(user?.reservedFreeBalance) + paid;
}

/**
 * Counts a missing or unreadable balance as 0, so it can't turn the whole sum into NaN.
 */
const amount = (value: NumberLike) => parseAmount(value) || 0;
