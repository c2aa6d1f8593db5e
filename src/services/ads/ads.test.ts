/*
 * Checks the consent state against a fake service that records the names of its calls, and the ad
 * events against a fake ad whose moments the test sends by hand. The last table checks which
 * verification options are built for which input.
 */
import type { AdEventName, AdsService } from './adsService';
import { createAdVerificationOptions, loadFullScreenAd } from './adUnit';
import { createAdsConsent } from './consent';

/**
 * An `Error` passed as either argument makes the matching call reject, while its name is still
 * recorded. Passing undefined as the first argument keeps the default, so consent can be readable
 * although gathering it fails.
 */
function fakeService(
  consent: { canRequestAds: boolean } | Error = { canRequestAds: true },
  gathered: string | Error = 'OBTAINED',
) {
  const calls: string[] = [];
  const answer = <T>(name: string, value: T | Error) => {
    calls.push(name);
    return value instanceof Error ? Promise.reject(value) : Promise.resolve(value);
  };
  const service: AdsService = {
    updateConsent: () => answer('update', undefined),
    gatherConsent: () => answer('gather', gathered),
    readConsent: () => answer('read', consent instanceof Error ? consent : { ...consent, hasPrivacyOptions: false }),
    initialize: () => answer('initialize', undefined),
    resetConsent: () => answer('reset', undefined),
    getUserChoices: () => answer('choices', {}),
    showPrivacyOptions: () => answer('form', undefined),
    createAd: () => {
      throw new Error('No ad is wanted here.');
    },
  };
  return { service, calls };
}

// The consent code logs the failures that some rows provoke, so the console is silenced.
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

describe('ads consent', () => {
  const failure = new Error('offline');
  // Each row builds its own service, so `calls` is not shared between rows. A row without
  // `consentStatus` leaves that field unchecked.
  it.each([
    ['given', fakeService(), { canRequestAds: true, consentStatus: 'OBTAINED', error: null }],
    [
      'refused',
      fakeService({ canRequestAds: false }),
      { canRequestAds: false, consentStatus: 'OBTAINED', error: null },
    ],
    [
      'given earlier, but the new request fails',
      fakeService(undefined, failure),
      { canRequestAds: true, error: failure },
    ],
    ['its status can’t be read', fakeService(failure), { canRequestAds: false, error: failure }],
  ])('is requested once, and ads are allowed only if it was given: %s', async (_, { service, calls }, outcome) => {
    const consent = createAdsConsent(async () => service);
    // The second start comes while the first is still waiting and must join it: 'gather' is
    // counted once, not twice.
    await Promise.all([consent.start(), consent.start()]);
    expect(consent.get()).toMatchObject({ isConsentReady: true, isLoading: false, ...outcome });
    expect(calls.includes('initialize')).toBe(outcome.canRequestAds);
    expect(calls.filter(name => name === 'gather')).toHaveLength(1);
  });

  it('is never requested in editions without ads', async () => {
    const consent = createAdsConsent(() => null);
    await consent.start();
    expect(consent.get()).toMatchObject({ isConsentReady: true, canRequestAds: false, isLoading: false });
  });

  it('is cleared by a reset, and shows the privacy form only if there are privacy options', async () => {
    const { service, calls } = fakeService();
    const consent = createAdsConsent(async () => service);
    await consent.start();
    await consent.showPrivacyOptions();
    await consent.reset();
    // The fake reports no privacy options, so asking for the form stops after reading the consent.
    expect(calls).not.toContain('form');
    expect(consent.get()).toMatchObject({ isConsentReady: false, canRequestAds: false, consentStatus: null });
  });
});

it('reports ad events by ad type, and loads the next ad after one was closed', () => {
  // Holds the listener that `loadFullScreenAd` registers. Leaving puts an empty function back,
  // which is why the final 'loaded' adds no event.
  let tell: (moment: AdEventName, details?: unknown) => void = () => {};
  let loads = 0;
  const events: unknown[] = [];
  const unit = loadFullScreenAd(
    {
      createAd: () => ({
        load: () => void loads++,
        show() {},
        listen(hear) {
          tell = hear;
          return () => {
            tell = () => {};
          };
        },
      }),
    },
    { kind: 'rewardedInterstitial', onEvent: (...event) => events.push(event) },
  );
  tell('loaded');
  tell('earned', { amount: 1 });
  tell('closed');
  // One load comes from creating the unit and one from the close.
  expect(loads).toBe(2);
  tell('error', 'none');
  unit.leave();
  tell('loaded');
  expect(events).toEqual([
    ['REWARDED_INTERSTITIAL_LOADED'],
    ['REWARDED_INTERSTITIAL_EARNED_REWARD', { reward: { amount: 1 } }],
    ['REWARDED_INTERSTITIAL_CLOSED'],
    ['REWARDED_INTERSTITIAL_ERROR', { error: 'none' }],
  ]);
});

// The second row shows `ssvOptions` replacing `ad_type`. In the third there is no user, so
// `customData` is dropped and only `ssvOptions` remains.
it.each([
  [
    'rewarded',
    { userId: 'u', customData: { type: 'a' } },
    { userId: 'u', ad_type: 'rewarded', customData: '{"type":"a"}' },
  ],
  ['rewarded', { userId: 'u', ssvOptions: { ad_type: 'mine' } }, { userId: 'u', ad_type: 'mine', customData: '{}' }],
  ['rewarded', { ssvOptions: { a: 1 }, customData: { b: 2 } }, { a: 1 }],
  ['interstitial', { userId: 'u' }, undefined],
] as const)('creates the server verification options of a "%s" ad from %j', (kind, given, sent) =>
  expect(createAdVerificationOptions(kind, given)).toEqual(sent),
);
