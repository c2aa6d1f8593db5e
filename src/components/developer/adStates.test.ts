/*
 * Checks that an advertisement event updates just the format it names, and that events without
 * effect return the very same object.
 */
import { applyAdEvent, type FullScreenAdStates } from './adStates';

test('an ad event changes only the state of the ad format that it names', () => {
  const loading = { isWanted: true, isLoaded: false };
  // Both formats are present because one prefix begins with the other: a loose match on REWARDED
  // would change the wrong entry.
  const before: FullScreenAdStates = { rewarded: loading, rewardedInterstitial: loading };
  const loaded = applyAdEvent(before, 'REWARDED_INTERSTITIAL_LOADED');
  expect(loaded).toEqual({ rewarded: loading, rewardedInterstitial: { isWanted: true, isLoaded: true } });
  expect(applyAdEvent(loaded, 'REWARDED_INTERSTITIAL_EARNED_REWARD')).toBe(loaded);
  expect(applyAdEvent(loaded, 'REWARDED_INTERSTITIAL_ERROR')).toEqual(before);
  expect(applyAdEvent(loaded, 'REWARDED_INTERSTITIAL_CLOSED').rewardedInterstitial).toEqual({
    isWanted: false,
    isLoaded: false,
  });
  expect(applyAdEvent(before, 'BANNER_LOADED')).toBe(before);
});
