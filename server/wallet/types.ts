import type { GatewayOrder, PaymentProvider } from '@/types/wallet';
import type { Row } from '../../kit/row';

/** A payment that somebody has begun. */
export interface Order extends Row, GatewayOrder {
  _userId: string;
  provider: PaymentProvider;
  productId: string;
  priceUsd: number;
  /** In base units, without the bonus. */
  credit: number;
  bonus: number;
  returnUrl: string;
  /** Opens its pay page. */
  secret: string;
  /** It was paid, and the gateway has yet to say so. */
  isSettling?: boolean;
}
