/*
 * Describes the full-screen ad formats and derives their states from ad events. The reducer splits
 * an event name into prefix and moment, finds the format by prefix and returns a copy with that
 * one entry replaced.
 */
import type { FullScreenAdKind } from '@/services/ads/adsService';
import type { AdEvent } from '@/services/ads/adUnit';

export const FULL_SCREEN_AD_FORMATS: readonly { kind: FullScreenAdKind; prefix: string; load: string; show: string }[] =
  [
    { kind: 'interstitial', prefix: 'INTERSTITIAL', load: 'Load Interstitial', show: 'Show Interstitial' },
    { kind: 'rewarded', prefix: 'REWARDED', load: 'Load Rewarded Ad', show: 'Show Rewarded Ad' },
    {
      kind: 'rewardedInterstitial',
      prefix: 'REWARDED_INTERSTITIAL',
      load: 'Load Rewarded Interstitial',
      show: 'Show Rewarded Interstitial',
    },
    { kind: 'appOpen', prefix: 'APP_OPEN', load: 'Load App-Open Ad', show: 'Show App-Open Ad' },
  ];

/** `isWanted`: the ad unit exists and loads an ad. `isLoaded`: the ad can be shown. */
export type FullScreenAdStates = Partial<Record<FullScreenAdKind, { isWanted: boolean; isLoaded: boolean }>>;

export function applyAdEvent(states: FullScreenAdStates, event: AdEvent): FullScreenAdStates {
  // The end anchor makes the lazy group grow until a known moment ends the name:
  // REWARDED_INTERSTITIAL_LOADED gives REWARDED_INTERSTITIAL and LOADED. Without a match both
  // values are undefined.
  const [, prefix, moment] = /^(.+?)_(LOADED|ERROR|CLOSED)$/.exec(event) ?? [];
  const format = FULL_SCREEN_AD_FORMATS.find(one => one.prefix === prefix);
  // Returning the same object for other events, such as BANNER_LOADED, lets React skip a render.
  if (!format) return states;
  // An error leaves the ad wanted but not loaded; closing it clears both flags.
  return { ...states, [format.kind]: { isWanted: moment !== 'CLOSED', isLoaded: moment === 'LOADED' } };
}
