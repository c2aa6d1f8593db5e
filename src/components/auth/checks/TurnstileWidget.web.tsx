/*
 * Renders the Turnstile challenge in browsers and passes its tokens and errors on to the parent.
 * `Check` opens the challenge in its own container after mounting, and closes it on unmount or
 * when the site key changes. Without a site key nothing is rendered and `isBotCheckRequired` is
 * false, so a form that asks for it doesn't wait for a token.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import envConfig from '@/config/env';
import { createTurnstileLoader, openTurnstileCaptcha, type Turnstile } from '@/helpers/identity/turnstile';
import type { TurnstileProps } from './TurnstileWidget';

const siteKey = envConfig.turnstileSiteKey;

export const isBotCheckRequired = Boolean(siteKey);

/**
 * The first function reads the global that the script sets, the second adds the script to the
 * page. `render=explicit` in its URL keeps the script from rendering widgets by itself.
 */
const load = createTurnstileLoader(
  () => (window as { turnstile?: Turnstile }).turnstile,
  () =>
    new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = 'https://challenges.cloudflare.com/turnstile/v0/api.js?render=explicit';
      script.async = true;
      script.onload = resolve;
      script.onerror = () => reject(new Error('The script could not be loaded.'));
      document.head.append(script);
    }),
);

/** To restart the check after an error, give the component a new `key`. */
export function TurnstileWidget(props: TurnstileProps) {
  return siteKey ? <Check {...props} siteKey={siteKey} /> : null;
}

function Check({ ref, siteKey, onToken, onError }: TurnstileProps & { siteKey: string }) {
  const container = useRef<View>(null);
  const check = useRef<ReturnType<typeof openTurnstileCaptcha>>(null);
  // Effect events call the latest callbacks. If the callbacks were dependencies of the effect
  // instead, a parent that passes new functions on each render would close and reopen the
  // challenge each time.
  const tellToken = useEffectEvent(onToken);
  const tellError = useEffectEvent((code: string) => onError?.(code));

  useImperativeHandle(ref, () => ({ reset: () => check.current?.reset() }), []);
  useEffect(() => {
    const opened = openTurnstileCaptcha({
      load,
      siteKey,
      container: () => container.current as unknown as HTMLElement | null,
      onToken: token => tellToken(token),
      onError: code => tellError(code),
    });
    check.current = opened;
    return opened.close;
  }, [siteKey]);

  return <View ref={container} style={styles.check} />;
}

const styles = StyleSheet.create({
  check: { alignSelf: 'center', minHeight: 65 },
});
