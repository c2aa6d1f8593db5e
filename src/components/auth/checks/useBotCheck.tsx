/*
 * Gives a form its bot check: the element to render, the proof to send with the request, and a
 * test of whether the form may be sent. The widget's latest token decides both the proof and the
 * test, and a null from the widget takes it away again. Where no check is required, `passes`
 * returns true, `element` is false and `proof` stays empty.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { showMessage } from '@/services/dialogs';
import { isBotCheckRequired, type TurnstileHandle, TurnstileWidget } from './TurnstileWidget';

/** Each token is valid for one request. */
export function useBotCheck() {
  const { t } = useTranslation();
  const widget = useRef<TurnstileHandle>(null);
  const [token, setToken] = useState<string | null>(null);
  const [hasFailed, setFailed] = useState(false);
  const [generation, setGeneration] = useState(0);

  const takeToken = (next: string | null) => {
    setToken(next);
    // A new token shows that the challenge works again, so the error goes. A null leaves the error
    // as it is.
    if (next) setFailed(false);
  };
  const retry = () => {
    setFailed(false);
    setToken(null);
    // The new `key` mounts a fresh widget. The old token was dropped above, because it belongs to
    // the discarded one.
    setGeneration(generation + 1);
  };
  return {
    proof: token ? { turnstileToken: token } : {},
    /** Returns whether the form may be sent; if not, shows the user what is missing. */
    passes() {
      if (!isBotCheckRequired || token) return true;
      showMessage(t('authModal.snackbar.completeChallenge'), 'warning');
      return false;
    },
    // A form that stays open after a request needs this to get another token. Without a mounted
    // widget it does nothing.
    reset: () => widget.current?.reset(),
    element: isBotCheckRequired && (
      <View style={styles.check}>
        <TurnstileWidget key={generation} ref={widget} onToken={takeToken} onError={() => setFailed(true)} />
        {hasFailed && (
          <>
            <Text role="alert" style={styles.problem}>
              {t('common.browserVerificationFailed')}
            </Text>
            <PillButton quiet label={t('humanCheck.retry')} onPress={retry} />
          </>
        )}
      </View>
    ),
  };
}

const styles = StyleSheet.create({
  check: { gap: 12 },
  problem: { ...TEXT_SIZES[14], color: palette.blueGray[200], textAlign: 'center' },
});
