import type { GatewayOrder, PaymentProvider } from '@/types/wallet';
import type { Row } from '../../kit/row';

export interface CreditOrder extends Row, GatewayOrder {
  _userId: string;
  provider: PaymentProvider;
  productId: string;
  priceUsd: number;
  /** The bought credit without the bonus, in units of 100 credits. */
  credit: number;
  bonus: number;
  returnUrl: string;
  /** Part of the payment page's URL. */
  secret: string;
  /** Paid, but not yet confirmed by the gateway. */
  isSettling?: boolean;
}
