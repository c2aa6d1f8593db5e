/*
 * Probes the media host and, while it does not answer, swaps its address for the fallback host in
 * the values passed in. One flag, `active`, drives this: a probe sets it, rewriting reads it, and
 * AsyncStorage keeps it across app starts. While the flag is set, a timer repeats the probe each
 * minute so that the app returns to the media host; a return to the foreground also probes.
 * Without a fallback host nothing is probed or rewritten.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';
import { normalizeOrigin } from '@/config/origin';
import { SITE } from '@/config/platform';
import { isPictureReachable } from './mediaProbe';

const STORAGE_KEY = 'mediaHostFallbackActive';
/** Small image that always exists on the media host, requested to check whether the host is available. */
const PROBE_PATH = 'default-characters/male/1.%20Male.jpg';
const PROBE_INTERVAL = 60_000;
const MAX_DEPTH = 32;

type Options = {
  host: string;
  fallbackHost: string | null;
  probe?: (url: string) => Promise<boolean>;
};

/** While the media host is down, media URLs in server responses are changed to the fallback host. */
export function createMediaHostMonitor({ host, fallbackHost, probe = isPictureReachable }: Options) {
  const primary = `${normalizeOrigin(host)}/`;
  const fallback = fallbackHost && `${normalizeOrigin(fallbackHost)}/`;
  let active = false;
  let probing: Promise<void> | null = null;
  let timer: ReturnType<typeof setInterval> | undefined;

  function setActive(value: boolean) {
    // Storage, timer and log change only when the state flips, so repeated failed probes never
    // stack a second timer.
    if (value === active) return;
    active = value;
    AsyncStorage.setItem(STORAGE_KEY, value ? '1' : '0').catch(() => {});
    clearInterval(timer);
    if (value) {
      console.warn(`[mediaFallback] ${host} unreachable — serving media from ${fallbackHost}`);
      timer = setInterval(probeMediaHost, PROBE_INTERVAL);
    } else {
      console.info(`[mediaFallback] ${host} reachable — serving media from CDN`);
    }
  }

  function probeMediaHost(): Promise<void> {
    if (!fallback) return Promise.resolve();
    // Concurrent callers share the probe that is under way. It is cleared once settled, so the
    // next call sends a new request.
    probing ??= probe(primary + PROBE_PATH)
      .catch(() => false)
      .then(healthy => {
        probing = null;
        setActive(!healthy);
      });
    return probing;
  }

  function rewrite(value: unknown, depth: number): unknown {
    // The replacement is a function because `replaceAll` would interpret `$` sequences in a plain
    // string.
    if (typeof value === 'string') return value.includes(primary) ? value.replaceAll(primary, () => fallback!) : value;
    // The depth limit also ends the recursion on objects that contain themselves.
    if (typeof value !== 'object' || value === null || depth > MAX_DEPTH) return value;
    const container = value as Record<string, unknown>;
    for (const key of Object.keys(container)) container[key] = rewrite(container[key], depth + 1);
    return value;
  }

  return {
    isMediaFallbackActive: () => active,
    probeMediaHost,
    /** Changes the given object itself. */
    rewriteMediaUrls: <T>(value: T) => (active ? (rewrite(value, 0) as T) : value),
    async start() {
      if (!fallback) return;
      AppState.addEventListener('change', state => {
        if (state === 'active') probeMediaHost();
      });
      const stored = await AsyncStorage.getItem(STORAGE_KEY).catch(() => null);
      // The stored state applies before the first probe answers, so early responses already use
      // the fallback.
      if (stored === '1') setActive(true);
      await probeMediaHost();
    },
  };
}

export const {
  isMediaFallbackActive,
  probeMediaHost,
  rewriteMediaUrls,
  start: startMediaHostMonitor,
} = createMediaHostMonitor(SITE.media);

startMediaHostMonitor();
