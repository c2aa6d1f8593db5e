/** The bot check's API, which its script adds to the page. */
export interface Turnstile {
  render: (
    container: HTMLElement,
    options: {
      sitekey: string;
      callback: (token: string) => void;
      'expired-callback': () => void;
      'error-callback': (code?: string) => void;
    },
  ) => string;
  reset: (id: string) => void;
  remove: (id: string) => void;
}

/**
 * Callers share one promise, which `??=` stores before it settles, so simultaneous calls add the
 * script once.
 */
export function createTurnstileLoader(present: () => Turnstile | undefined, addScript: () => Promise<unknown>) {
  let loading: Promise<Turnstile> | undefined;
  const load = async () => {
    // If the check is already on the page, the script isn't added again.
    const ready = present();
    if (ready) return ready;
    await addScript();
    const loaded = present();
    if (!loaded) throw new Error('The script brought no check.');
    return loaded;
  };
  return () => {
    loading ??= load().catch(error => {
      // Forgetting the failed promise lets the next call try again, while the rethrown error still
      // reaches everyone who waited for this one.
      loading = undefined;
      throw error;
    });
    return loading;
  };
}

interface Options {
  load: () => Promise<Turnstile>;
  siteKey: string;
  container: () => HTMLElement | null;
  /** Null means that the previous token has expired. */
  onToken: (token: string | null) => void;
  onError: (code: string) => void;
}

export function openTurnstileCaptcha({ load, siteKey, container, onToken, onError }: Options) {
  let isClosed = false;
  // Set only after rendering. Until then, `reset` does nothing and `close` only prevents the
  // rendering.
  let shown: { turnstile: Turnstile; id: string } | undefined;

  load().then(
    turnstile => {
      // The container is looked up after loading, because it may appear or disappear in the
      // meantime. Without it nothing is rendered.
      const place = container();
      if (isClosed || !place) return;
      const id = turnstile.render(place, {
        sitekey: siteKey,
        callback: onToken,
        'expired-callback': () => onToken(null),
        'error-callback': code => {
          console.warn('[Turnstile] challenge error:', code);
          onToken(null);
          // The code is optional, so a missing or empty one is reported as 'challenge-error'.
          onError(code || 'challenge-error');
        },
      });
      shown = { turnstile, id };
    },
    (error: Error) => {
      console.warn('[Turnstile] script load failed:', error.message);
      if (!isClosed) onError('script-load-failed');
    },
  );

  return {
    /** Requests a new token after the last one was used or rejected. */
    reset() {
      if (!shown) return;
      shown.turnstile.reset(shown.id);
      onToken(null);
    },
    close() {
      // Must come before the check of `shown`: if the script is still loading, this flag is what
      // stops the later rendering and the report of a load failure.
      isClosed = true;
      if (!shown) return;
      shown.turnstile.remove(shown.id);
      // A second `close` then finds nothing to remove, and `reset` no longer uses the removed id.
      shown = undefined;
      onToken(null);
    },
  };
}
