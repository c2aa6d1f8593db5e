/*
 * Shows a modal bot check while the store demands one, and reports the outcome through
 * `humanCheck.end`. The widget hands its token to `verify`, which posts it to the server. If the
 * server accepts it, the check ends with true; if not, the problem is shown and the widget comes
 * back. Closing the modal ends the check with false, so the requests that wait for it learn that
 * it was dismissed.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { FramedCard } from '@/components/kit/look/FramedCard';
import { AnimatedModal } from '@/components/kit/modal/AnimatedModal';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { useAppSelector } from '@/redux/store';
import { humanCheck } from '@/services/auth/requiredChecks';
import { TurnstileWidget } from './TurnstileWidget';

/** A request that needs the bot check waits for its result. */
export function HumanCheckModal() {
  const isDemanded = useAppSelector(state => state.app.demands.humanCheck);
  // `HumanCheck` is mounted only while the demand lasts, so its busy flag, problem text and
  // generation start afresh with the next demand.
  return isDemanded && <HumanCheck />;
}

const dismiss = () => humanCheck.end(false);

function HumanCheck() {
  const { t } = useTranslation();
  const isUnmounted = useIsUnmounted();
  const [isBusy, setBusy] = useState(false);
  const [problem, setProblem] = useState<string | null>(null);
  // Serves as the widget's `key`: a higher number makes React discard the widget and mount a new
  // one, which restarts the challenge.
  const [generation, setGeneration] = useState(0);

  const verify = async (turnstileToken: string | null) => {
    // There is nothing to send without a token. A problem that is already on the screen stays
    // there, because the state isn't touched yet.
    if (!turnstileToken) return;
    // The spinner now takes the widget's place, so the widget unmounts. After a refusal it mounts
    // again, even though `generation` hasn't changed.
    setBusy(true);
    setProblem(null);
    try {
      await api.post('auth/verifyHuman', { turnstileToken });
      // The user may have closed the modal during the request. By then other requests may wait for
      // a new check, and ending that one with true would let them through on an old answer.
      if (!isUnmounted()) humanCheck.end(true);
    } catch (error) {
      // The server has refused the answer. The user can try again, because the widget loads with a new challenge.
      setBusy(false);
      setProblem(asApiError(error).message || t('common.browserVerificationFailed'));
    }
  };

  return (
    <AnimatedModal
      transparent
      disableBackdropDismiss
      modal={{ onClose: dismiss }}
      label={t('humanCheck.title')}
      style={styles.area}
    >
      <FramedCard frame={gradients.pinkNavyBlue} style={styles.card} contentStyle={styles.content}>
        <IconButton icon="close" label={t('common.close', 'Close')} onPress={dismiss} style={styles.close} />
        <Ionicons aria-hidden name="shield-checkmark-outline" size={36} color={palette.blue[100]} />
        <Text accessibilityRole="header" style={styles.title}>
          {t('humanCheck.title')}
        </Text>
        <Text style={styles.text}>{t('humanCheck.description')}</Text>
        {isBusy ? (
          <Spinner alone style={styles.busy} />
        ) : (
          <TurnstileWidget
            key={generation}
            onToken={verify}
            onError={() => setProblem(t('common.browserVerificationFailed'))}
          />
        )}
        {problem && (
          <Text role="alert" style={styles.problem}>
            {problem}
          </Text>
        )}
        {problem && !isBusy && (
          <PillButton
            quiet
            label={t('humanCheck.retry')}
            style={styles.retry}
            onPress={() => {
              // This also hides the retry button, which appears only together with a problem.
              setProblem(null);
              setGeneration(generation + 1);
            }}
          />
        )}
      </FramedCard>
    </AnimatedModal>
  );
}

const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: palette.blackAlpha[60],
  },
  card: { width: 360 },
  content: { alignItems: 'center', gap: 12, padding: 24 },
  close: { position: 'absolute', top: 4, right: 4, zIndex: 1 },
  title: { ...TEXT_SIZES[18], color: palette.white, fontWeight: 'bold', textAlign: 'center' },
  text: { ...TEXT_SIZES[15], color: palette.blueGray[200], textAlign: 'center' },
  busy: { height: 65 },
  problem: { ...TEXT_SIZES[14], color: palette.red[275], textAlign: 'center' },
  retry: { minWidth: 160 },
});
