import { createObservable } from '@/helpers/flow/observable';
import type { AdsService } from './adsService';

interface AdsConsent {
  /** The question has been asked, where there is one: what `canRequestAds` says counts. */
  isConsentReady: boolean;
  /** People have agreed, and the service is ready. */
  canRequestAds: boolean;
  consentStatus: string | null;
  isLoading: boolean;
  error: unknown;
}

const say = (what: string, error: unknown) => console.error(`[AdsConsent] Error ${what}:`, error);

/** Whether ads may be shown: people are asked first, where the law wants it. `getService`: null where there are no ads. */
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
      if (canRequestAds) await service.initialize();
      change({ canRequestAds });
    } catch (error) {
      say('initializing ads', error);
      change({ error, canRequestAds: false });
    }
  }

  /** For what only reads the consent, or opens a form about it. */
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
      service = await coming;
      await service.updateConsent();
      change({ consentStatus: await service.gatherConsent() });
    } catch (error) {
      say('gathering consent', error);
      change({ error });
    }
    change({ isConsentReady: true });
    // An earlier answer may still count.
    if (service) await initialize(service);
    change({ isLoading: false });
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    gather,
    /** Gathers the consent once: at the start of the application, or for the first ad. */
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
