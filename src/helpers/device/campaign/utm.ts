/*
 * Reads campaign and click parameters from a query or an address, keeps one set of them on the
 * device and attaches them to analytics events. The extract functions produce a `UtmParams`
 * object, which `storeUTMParams` writes to AsyncStorage under a single key. Conversion events read
 * it back through `attribution`, while screen views read the stored set directly. `saveUTMToUser`
 * sends the stored set to the server for accounts that have none yet. A failed read counts as
 * having no parameters.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';
import { analytics } from '@/config/analytics';
import { api } from '@/helpers/net/api';
import type { UserProfile } from '@/types/user';
import { readUserUtm } from './userUtm';

const STORAGE_KEY = 'utm_parameters';
const DAY = 24 * 60 * 60 * 1000;

const CAMPAIGN_KEYS = ['utm_source', 'utm_medium', 'utm_campaign', 'utm_term', 'utm_content'] as const;
const CLICK_KEYS = ['gclid', 'fbclid', 'rdt_cid', 'twclid', 'ttclid'] as const;
const KEYS = [...CAMPAIGN_KEYS, ...CLICK_KEYS];

type UtmKey = (typeof KEYS)[number];

export type UtmParams = Partial<Record<UtmKey | 'captured_at', string>>;

type Query = Record<string, string | string[] | null | undefined>;
type Values = Record<string, unknown>;

/**
 * `captured_at` isn't one of `KEYS`, so a record holding only a capture time counts as empty.
 */
const isEmpty = (params: UtmParams) => !KEYS.some(key => params[key]);

/** The web version doesn't ask for tracking consent. */
export const isWebTrackingAllowed = () => true;
export const onWebTrackingAllowed = (action: () => void) => action();

export function extractUTMFromQueryParams(query: Query | null | undefined): UtmParams {
  // A repeated parameter arrives as an array, of which the first value counts. An empty string
  // becomes undefined, so that the `??` fallback below can apply.
  const textOf = (name: string) => [query?.[name]].flat()[0] || undefined;
  const params: UtmParams = {};
  for (const key of KEYS) {
    // `{ ref: 'spring' }` yields `{ utm_campaign: 'spring' }`; a non-empty `utm_campaign` wins
    // over `ref`.
    const value = textOf(key) ?? (key === 'utm_campaign' ? textOf('ref') : undefined);
    if (value) params[key] = value;
  }
  return params;
}

export function extractUTMParams(address: string | null | undefined): UtmParams {
  try {
    // `new URL` throws on a relative or malformed address, which ends as an empty result.
    // `Object.fromEntries` keeps the last value of a repeated parameter.
    return address ? extractUTMFromQueryParams(Object.fromEntries(new URL(address).searchParams)) : {};
  } catch {
    return {};
  }
}

export async function getStoredUTMParams(): Promise<UtmParams> {
  try {
    // The first fallback covers a missing entry, the second a stored JSON `null`.
    return (JSON.parse((await AsyncStorage.getItem(STORAGE_KEY)) ?? '{}') as UtmParams | null) ?? {};
  } catch {
    return {};
  }
}

/** If the parameters are unchanged, the original capture time stays. */
export async function storeUTMParams(params: UtmParams) {
  if (isEmpty(params)) return;
  const stored = await getStoredUTMParams();
  if (KEYS.every(key => stored[key] === params[key])) return;
  // The new set replaces the stored one as a whole: keys that it lacks are dropped, not merged.
  const record: UtmParams = { ...params, captured_at: new Date().toISOString() };
  await AsyncStorage.setItem(STORAGE_KEY, JSON.stringify(record)).catch(() => {});
}

export const clearUTMParams = () => AsyncStorage.removeItem(STORAGE_KEY).catch(() => {});

export function logUTMToAnalytics(params: UtmParams) {
  if (isEmpty(params)) return;
  analytics.logEvent('utm_campaign_tracked', { ...params, platform: Platform.OS });
  // The capture time goes out with the event but is kept out of the user properties.
  const { captured_at: _, ...properties } = params;
  analytics.setUserProperties(properties);
}

/** Campaign data from the server takes precedence over data captured on this device. */
async function attribution(): Promise<Values> {
  const known = readUserUtm() ?? {};
  // The user's record has names without the prefix: `utm_source` is looked up as `source`, while
  // `gclid` stays as it is.
  const ofUser = KEYS.map(key => [key, known[key.replace('utm_', '')]] as const);
  // One non-empty value is enough to choose this source, and the two sources are never mixed.
  if (ofUser.some(([, value]) => value)) return Object.fromEntries(ofUser);
  const stored = await getStoredUTMParams();
  return isEmpty(stored) ? {} : stored;
}

export async function logConversionWithUTM(event: string, values: Values = {}) {
  // `values` comes last, so a caller's field replaces an attribution field of the same name.
  analytics.logEvent(event, { ...(await attribution()), ...values });
}

export const logLoginWithUTM = (method = 'email') => logConversionWithUTM('login', { method });
export const logSignUpWithUTM = (method = 'email') => logConversionWithUTM('sign_up', { method });

interface PurchasedItem {
  quantity?: number;
  [field: string]: unknown;
}

/**
 * A value that doesn't start with a number, such as "free", is logged as 0. Items without a
 * quantity count as one: quantities 2 and undefined give an `item_count` of 3.
 */
export const logPurchaseWithUTM = (
  value: number | string,
  currency: string | null | undefined,
  items: PurchasedItem[] = [],
) =>
  logConversionWithUTM('purchase', {
    value: Number.parseFloat(String(value)) || 0,
    currency: String(currency || 'USD'),
    items,
    item_count: items.reduce((count, item) => count + (item.quantity || 1), 0),
    transaction_id: `${Date.now()}_${Math.random().toString(36).slice(2, 11)}`,
  });

export async function trackPageViewWithUTM(screenName: string, extra: Values = {}) {
  const stored = await getStoredUTMParams();
  analytics.logScreenView({ screen_name: screenName, screen_class: screenName, ...stored, ...extra });
}

/**
 * Resolves to true only if the server reports success and doesn't report that the data already
 * existed; a failed request gives false.
 */
export async function saveUTMToUser(profile: Pick<UserProfile, 'utm' | 'createdAt'>) {
  if (profile.utm) return false;
  // An account 23 hours old passes, one of exactly 24 hours doesn't. Without a creation date the
  // age isn't checked.
  if (profile.createdAt && Date.now() - Date.parse(profile.createdAt) >= DAY) return false;
  const stored = await getStoredUTMParams();
  if (isEmpty(stored)) return false;
  try {
    const captured = Object.fromEntries(KEYS.filter(key => stored[key]).map(key => [key, stored[key]]));
    const { data } = await api.post<{ success?: boolean; alreadyExists?: boolean }>('/users/utm', captured);
    return data?.success === true && data.alreadyExists !== true;
  } catch {
    return false;
  }
}
