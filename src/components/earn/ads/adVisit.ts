import { AD_FREE_BALANCE_LIMIT } from '@/constants/money';
import { type Clock, systemClock } from '@/helpers/flow/clock';
import { createObservable } from '@/helpers/flow/observable';
import { errorText } from '@/helpers/net/errorText';
import type { AdEvent } from '@/services/ads/adUnit';
import type { askConfirmation, showMessage as speak } from '@/services/ask';
import type { AdWatchStatus } from '@/types/earn';

interface Tools {
  readStatus: () => Promise<AdWatchStatus | undefined>;
  /** Base units; NaN for an unknown balance. */
  freeBalance: number;
  ask: typeof askConfirmation;
  say: typeof speak;
  t: (key: string, values?: Record<string, unknown>) => string;
  /** The layer that covers everything. */
  setLoading: (isLoading: boolean) => void;
  show: () => void;
  leave: () => void;
  clock?: Clock;
}

const READING_MS = 1000;
const SHOW_AFTER_MS = 100;
/** So long an ad may take to come: without anybody's consent the service never says that there is none. */
const TIMEOUT_MS = 20_000;

/** When the next ad comes, in words. */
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

/** One ad, watched for credit: whether there is one left for today, whether it brings anything, the ad itself, and back. */
export function createAdVisit(tools: Tools) {
  const { ask, say, t, setLoading, clock = systemClock } = tools;
  const isWanted = createObservable(false);
  const isFull = Number.isFinite(tools.freeBalance) && tools.freeBalance >= AD_FREE_BALANCE_LIMIT;
  let timer: unknown;
  let isLoaded = false;
  let isOver = false;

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
  /** People should have read why before they are back. */
  const endSoon = () => {
    timer = clock.set(end, READING_MS);
  };

  async function mayWatch() {
    setLoading(true);
    try {
      const status = (await tools.readStatus()) ?? {};
      if (isOver || status.canWatchAd !== false) return !isOver;
      const { limit, timeWindow } = status;
      const nextAvailable = nextAd(status, t);
      say(t('profile.ads.limitReachedMessage', { limit, hours: timeWindow?.hours, nextAvailable }), 'error');
    } catch (error) {
      if (!isOver) say(t('profile.ads.limitCheckError', { error: errorText(error) }), 'warning');
    } finally {
      if (!isOver) setLoading(false);
    }
    return false;
  }

  return {
    /** Whether the ad should be loaded now. */
    isWanted,

    async start() {
      if (!(await mayWatch())) return isOver || endSoon();
      if (isFull && !(await ask({ message: t('profile.ads.atManaLimit') }))) return end();
      if (isOver) return;
      setLoading(true);
      timer = clock.set(endWithoutAd, TIMEOUT_MS);
      isWanted.set(true);
    },

    hear(event: AdEvent) {
      if (event.endsWith('_LOADED') && !isLoaded && !isOver) {
        isLoaded = true;
        clock.clear(timer);
        setLoading(false);
        timer = clock.set(tools.show, SHOW_AFTER_MS);
      }
      if (event.endsWith('_EARNED_REWARD')) {
        if (isFull) say(t('profile.ads.noReward'), 'info');
        else say(t('profile.ads.success'));
      }
      if (event.endsWith('_ERROR')) endWithoutAd();
      if (event.endsWith('_CLOSED')) end();
    },

    /** The page has gone by itself. */
    stop() {
      if (isOver) return;
      isOver = true;
      clock.clear(timer);
      setLoading(false);
    },
  };
}
