import { createObservable } from '@/helpers/flow/observable';

/** Debug option, fixed at build time: cards flash when they are counted as seen. */
export const IMPRESSION_DEBUG = process.env.EXPO_PUBLIC_IMPRESSION_DEBUG === 'true';

const FLASH_MS = 1000;
const flashing = createObservable<ReadonlySet<string>>(new Set());

export const subscribeImpressionDebug = flashing.subscribe;
export const isFlashing = (id: string) => flashing.get().has(id);

export function markVisibleIds(ids: readonly string[]) {
  if (!IMPRESSION_DEBUG) return;
  flashing.set(new Set([...flashing.get(), ...ids]));
  setTimeout(() => flashing.set(new Set([...flashing.get()].filter(id => !ids.includes(id)))), FLASH_MS);
}
