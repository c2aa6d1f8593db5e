/*
 * Steers one rewarded ad from the daily check to leaving the page, without knowing about React.
 * After start has checked the status and any confirmation, it sets isWanted; the page then mounts
 * the ad and passes its events to hear. The steps share one timer and the isOver flag, which makes
 * sure that the page is left at most once.
 */
import { MAX_BALANCE_FOR_AD_REWARDS } from '@/constants/money';
import { type Clock, systemClock } from '@/helpers/flow/clock';
import { createObservable } from '@/helpers/flow/observable';
import { userErrorMessage } from '@/helpers/net/errorText';
import type { AdEvent } from '@/services/ads/adUnit';
import type { askConfirmation, showMessage as speak } from '@/services/dialogs';
import type { AdWatchStatus } from '@/types/earn';

interface Tools {
  readStatus: () => Promise<AdWatchStatus | undefined>;
  /** The user's free credits in base units (one base unit is 100 credits); NaN if unknown. */
  freeBalance: number;
  ask: typeof askConfirmation;
  say: typeof speak;
  t: (key: string, values?: Record<string, unknown>) => string;
  setLoading: (isLoading: boolean) => void;
  show: () => void;
  leave: () => void;
  clock?: Clock;
}

const READING_MS = 1000;
const SHOW_AFTER_MS = 100;
/** Timeout for loading an ad. Without the user's consent the ad service never reports a failure. */
const TIMEOUT_MS = 20_000;

/**
 * 5400 seconds give 1 hour and 30 minutes. The negated comparison also sends NaN to the "soon"
 * text, along with zero and negative values.
 */
function nextAd({ secondsUntilNextAd: seconds = 0 }: AdWatchStatus, t: Tools['t']) {
  if (!(seconds > 0)) return t('profile.ads.availableSoon');
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  return t('profile.ads.timeUntil', {
    hours,
    hoursUnit: t('profile.ads.hour', { count: hours }),
    minutes,
    minutesUnit: t('profile.ads.minute', { count: minutes }),
  });
}

export function createRewardedAdFlow(tools: Tools) {
  const { ask, say, t, setLoading, clock = systemClock } = tools;
  const isWanted = createObservable(false);
  // An unknown balance counts as not full, so the user isn't asked and gets the success message.
  const isFull = Number.isFinite(tools.freeBalance) && tools.freeBalance >= MAX_BALANCE_FOR_AD_REWARDS;
  // Holds the reading pause, the loading timeout or the delay before showing, one at a time, so
  // clearing it cancels whatever is pending.
  let timer: unknown;
  let isLoaded = false;
  let isOver = false;

  // The flag is set first, so an error followed by a close event leaves only once.
  function end() {
    if (isOver) return;
    isOver = true;
    clock.clear(timer);
    setLoading(false);
    tools.leave();
  }
  function endWithoutAd() {
    if (isOver) return;
    say(t('profile.ads.noAds'), 'warning');
    end();
  }
  const endAfterReadingTime = () => {
    timer = clock.set(end, READING_MS);
  };

  // Resolves to true only if the flow may go on. A refusal or a failed check is explained to the
  // user here, so the caller only has to end the visit.
  async function mayWatch() {
    setLoading(true);
    try {
      const status = (await tools.readStatus()) ?? {};
      // Only an explicit false blocks the ad; an empty status lets it through. If the page has
      // closed meanwhile, the result is false and no message appears.
      if (isOver || status.canWatchAd !== false) return !isOver;
      const { limit, timeWindow } = status;
      const nextAvailable = nextAd(status, t);
      say(t('profile.ads.limitReachedMessage', { limit, hours: timeWindow?.hours, nextAvailable }), 'error');
    } catch (error) {
      if (!isOver) say(t('profile.ads.limitCheckError', { error: userErrorMessage(error) }), 'warning');
    } finally {
      if (!isOver) setLoading(false);
    }
    return false;
  }

  return {
    isWanted,

    async start() {
      if (!(await mayWatch())) return isOver || endAfterReadingTime();
      if (isFull && !(await ask({ message: t('profile.ads.atManaLimit') }))) return end();
      // The page may have closed while the question was open.
      if (isOver) return;
      setLoading(true);
      // Set before the ad is requested, so that even an immediate loaded event finds this timer
      // and replaces it with its own.
      timer = clock.set(endWithoutAd, TIMEOUT_MS);
      isWanted.set(true);
    },

    hear(event: AdEvent) {
      if (event.endsWith('_LOADED') && !isLoaded && !isOver) {
        isLoaded = true;
        clock.clear(timer);
        setLoading(false);
        // Uses the shared timer, so an error or closing within these 100 ms cancels the showing.
        timer = clock.set(tools.show, SHOW_AFTER_MS);
      }
      if (event.endsWith('_EARNED_REWARD')) {
        if (isFull) say(t('profile.ads.noReward'), 'info');
        else say(t('profile.ads.success'));
      }
      if (event.endsWith('_ERROR')) endWithoutAd();
      if (event.endsWith('_CLOSED')) end();
    },

    /** Called when the page has already been closed, so unlike `end` it doesn't go back. */
    stop() {
      if (isOver) return;
      isOver = true;
      clock.clear(timer);
      setLoading(false);
    },
  };
}
