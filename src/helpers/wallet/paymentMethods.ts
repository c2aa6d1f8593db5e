/*
 * Turns the server's list of payment methods into options with a provider, icons and a label.
 * fetchRevenueMonsterOptions requests the list and passes each entry to methodOf, which looks up
 * its key in METHODS and its brands in BRANDS. Keys without a row are left out, so a method that
 * only the server knows doesn't appear until it has a row here. The exchange rate and the terms
 * for custom amounts are passed on unchanged, or as null if absent.
 */
import alipay from '@assets/payment_icons/alipay.png';
import alipayplus from '@assets/payment_icons/alipayplus.png';
import boost from '@assets/payment_icons/boost.png';
import duitnow from '@assets/payment_icons/duitnow.png';
import fpx from '@assets/payment_icons/fpx.png';
import grabpay from '@assets/payment_icons/grabpay.png';
import mae from '@assets/payment_icons/mae.png';
import mastercard from '@assets/payment_icons/mastercard.png';
import shopeepay from '@assets/payment_icons/shopeepay.png';
import tng from '@assets/payment_icons/tng.png';
import visa from '@assets/payment_icons/visa.png';
import wechatpay from '@assets/payment_icons/wechatpay.png';
import { table } from '@/constants/table';
import type { CustomTopupTerms, PaymentProvider } from '@/types/wallet';
import type { ApiClient } from '../net/apiTypes';

export interface PaymentMethod {
  key: string;
  provider: PaymentProvider;
  glyph: 'logo-paypal' | 'logo-bitcoin' | null;
  minPriceUsd: number;
  maxPriceUsd: number | null;
  icons: readonly number[];
  label: string;
}

interface Offered {
  key: string;
  brands?: string[];
  wallets?: string[];
  minPriceUsd?: number;
  maxPriceUsd?: number;
}

export interface PaymentMethodsAndExchangeRate {
  options: PaymentMethod[];
  /**
   * Ringgit per US dollar. Without it, formatRevenueMonsterPrice returns "MYR" in place of an
   * amount.
   */
  usdMyrRate: number | null;
  customTopup: CustomTopupTerms | null;
}

/**
 * A row has either a fixed name, such as "PayPal", or a translation key in text.
 */
type Row = { provider: PaymentProvider; glyph: PaymentMethod['glyph'] } & ({ name: string } | { text: string });
const house = { provider: 'revenue-monster', glyph: null } as const;

const METHODS: Readonly<Record<string, Row>> = table({
  card: { ...house, text: 'store.payCard' },
  fpx: { ...house, text: 'store.payFpx' },
  duitnow: { ...house, name: 'DuitNow QR' },
  ewallet: { ...house, text: 'store.payEwallet' },
  paypal: { provider: 'paypal', glyph: 'logo-paypal', name: 'PayPal' },
  crypto: { provider: 'nowpayments', glyph: 'logo-bitcoin', text: 'store.payCrypto' },
});

const BRANDS: Readonly<Record<string, readonly number[]>> = table({
  card: [visa, mastercard],
  fpx: [fpx],
  duitnow: [duitnow],
  tng: [tng],
  grabpay: [grabpay],
  shopeepay: [shopeepay],
  boost: [boost],
  mae: [mae],
  alipayplus: [alipayplus],
  alipay: [alipay],
  wechatpay: [wechatpay],
});

/**
 * The keys come from the server, so only own members count: "toString" gives undefined, not an
 * inherited function.
 */
const known = <T>(table: Readonly<Record<string, T>>, key: string) =>
  Object.hasOwn(table, key) ? table[key] : undefined;

function methodOf({ key, brands = [], wallets = [], minPriceUsd, maxPriceUsd }: Offered, t: (key: string) => string) {
  const row = known(METHODS, key);
  if (!row) return [];
  const { provider, glyph } = row;
  const name = 'name' in row ? row.name : t(row.text);
  // For example, "duitnow" with the wallets A and B is labelled "DuitNow QR (A, B)". Unknown
  // brands add no icon, and a maximum of 0 becomes null, like a missing one.
  const method: PaymentMethod = {
    key,
    provider,
    glyph,
    minPriceUsd: minPriceUsd || 0,
    maxPriceUsd: maxPriceUsd || null,
    icons: brands.flatMap(brand => known(BRANDS, brand) ?? []),
    label: wallets.length ? `${name} (${wallets.join(', ')})` : name,
  };
  return [method];
}

/** If the request fails, card payment is still offered. */
export async function fetchRevenueMonsterOptions(
  server: Pick<ApiClient, 'get'>,
  t: (key: string) => string,
): Promise<PaymentMethodsAndExchangeRate> {
  type Terms = { options?: Offered[]; usdMyrRate?: number; customTopup?: CustomTopupTerms };
  const { data } = await server
    .get<Terms | null>('purchases/revenue-monster/methods')
    .catch((): { data: Terms | null } => ({ data: null }));
  // An empty list is treated like a failed request.
  const offered = data?.options?.length ? data.options : [{ key: 'card', brands: ['card'] }];
  return {
    options: offered.flatMap(one => methodOf(one, t)),
    usdMyrRate: data?.usdMyrRate ?? null,
    customTopup: data?.customTopup ?? null,
  };
}
