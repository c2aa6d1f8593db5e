/*
 * Keeps an observable state of whether ads may be requested, and fills it by asking a service that
 * is obtained on demand. A run updates, gathers and reads the consent in that order, then
 * initializes ads if they are allowed. Service failures in a run are put into `error`, while the
 * other actions only log theirs and give null.
 */
import { createObservable } from '@/helpers/flow/observable';
import type { AdsService } from './adsService';

interface AdsConsent {
  /** True when the consent check has finished, so that `canRequestAds` is valid. */
  isConsentReady: boolean;
  canRequestAds: boolean;
  consentStatus: string | null;
  isLoading: boolean;
  error: unknown;
}

const say = (what: string, error: unknown) => console.error(`[AdsConsent] Error ${what}:`, error);

/** `getService` returns null in editions without ads. */
export function createAdsConsent(getService: () => Promise<AdsService> | null) {
  const state = createObservable<AdsConsent>({
    isConsentReady: false,
    canRequestAds: false,
    consentStatus: null,
    isLoading: true,
    error: null,
  });
  const change = (changes: Partial<AdsConsent>) => state.set({ ...state.get(), ...changes });

  async function initialize(service: AdsService) {
    try {
      const { canRequestAds } = await service.readConsent();
      // Initialized before the state changes, so nobody sees `canRequestAds` as true while the
      // service is still starting.
      if (canRequestAds) await service.initialize();
      change({ canRequestAds });
    } catch (error) {
      say('initializing ads', error);
      change({ error, canRequestAds: false });
    }
  }

  async function attempt<T>(what: string, work: (service: AdsService) => Promise<T>) {
    try {
      const service = await getService();
      return service && (await work(service));
    } catch (error) {
      say(what, error);
      return null;
    }
  }

  let started: Promise<void> | null = null;
  async function gather() {
    const coming = getService();
    if (!coming) return change({ isConsentReady: true, canRequestAds: false, isLoading: false });
    change({ isLoading: true, error: null });
    let service: AdsService | null = null;
    try {
      // If obtaining the service fails, `service` stays null and reading is skipped. If only a
      // later request fails, the consent is still read.
      service = await coming;
      await service.updateConsent();
      change({ consentStatus: await service.gatherConsent() });
    } catch (error) {
      say('gathering consent', error);
      change({ error });
    }
    change({ isConsentReady: true });
    // Consent from an earlier session may still be valid.
    if (service) await initialize(service);
    change({ isLoading: false });
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    gather,
    // Repeated calls share the first run, even after a reset; `gather` runs the steps anew.
    start: () => (started ??= gather()),
    reset: () =>
      attempt('resetting consent', async service => {
        await service.resetConsent();
        change({ isConsentReady: false, canRequestAds: false, consentStatus: null });
      }),
    getUserChoices: () => attempt('getting user choices', service => service.getUserChoices()),
    showPrivacyOptions: () =>
      attempt('showing privacy options', async service => {
        if ((await service.readConsent()).hasPrivacyOptions) await service.showPrivacyOptions();
      }),
  };
}
