/*
 * Checks how an event moves the state of one ad format between wanted, loaded and closed while the
 * other format keeps its state.
 */
import { type AdStates, heard } from './ads';

test('an event concerns the format that it names, and no other', () => {
  const loading = { isWanted: true, isLoaded: false };
  const before: AdStates = { rewarded: loading, rewardedInterstitial: loading };
  const loaded = heard(before, 'REWARDED_INTERSTITIAL_LOADED');
  expect(loaded).toEqual({ rewarded: loading, rewardedInterstitial: { isWanted: true, isLoaded: true } });
  // toBe compares identity: an event that changes nothing must hand back the same object, not an
  // equal copy.
  expect(heard(loaded, 'REWARDED_INTERSTITIAL_EARNED_REWARD')).toBe(loaded);
  expect(heard(loaded, 'REWARDED_INTERSTITIAL_ERROR')).toEqual(before);
  expect(heard(loaded, 'REWARDED_INTERSTITIAL_CLOSED').rewardedInterstitial).toEqual({
    isWanted: false,
    isLoaded: false,
  });
  expect(heard(before, 'BANNER_LOADED')).toBe(before);
});
