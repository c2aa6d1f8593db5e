/*
 * Asks the server for a step-up challenge, lets the user answer it with the second factor and
 * hands the resulting token to the owner. StepUp requests the challenge on mounting and keeps it
 * in state; useMfaChallenge works on that state, and MfaChallengeForm shows the hook's result. A
 * user who has yet to enrol gets a notice and a way to the settings instead of the form. If the
 * request fails, the error is shown and the dialog closes.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { LAYERS } from '@/constants/layers';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/api';
import { asApiError } from '@/helpers/apiTypes';
import { say } from '@/services/ask';
import type { MfaChallenge } from '@/types/signIn';
import { MfaChallengeForm } from './MfaChallengeForm';
import { TextLink } from './TextLink';
import { useMfaChallenge } from './useMfaChallenge';

interface Props {
  visible: boolean;
  /** Also called when no challenge could be had, and before leaving for the settings of the second factor. */
  onClose: () => void;
  /** The dialog stays open until its owner closes it. */
  onVerified: (stepUpToken: string) => void;
}

/** Asks for a fresh proof by the second factor; every opening is a new challenge. */
export function StepUpMfaModal({ visible, ...rest }: Props) {
  const { t } = useTranslation();
  return (
    <ReusableModal
      visible={visible}
      autoHeight
      zIndex={LAYERS.auth}
      maxWidth={440}
      title={t('twoFactor.stepUpTitle')}
      onClose={rest.onClose}
    >
      <View style={styles.body}>
        <StepUp {...rest} />
      </View>
    </ReusableModal>
  );
}

function StepUp({ onClose, onVerified }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  // Null means that the request is still running, and the spinner is shown for it.
  const [challenge, setChallenge] = useState<MfaChallenge | null>(null);
  // Stands before the early returns, as a hook must, so it also runs with null while the challenge
  // is on its way.
  const answer = useMfaChallenge(challenge, ({ stepUpToken }) => onVerified(stepUpToken!));

  // An effect event sees the current onClose and answer without making them dependencies. As
  // dependencies, a new onClose function from the parent would start another challenge in the
  // middle of an answer.
  const begin = useEffectEvent(async () => {
    try {
      const { data } = await api.post<MfaChallenge | null>('auth/mfa/step-up', {});
      // Covers a null answer, a missing list and an empty list of methods: with nothing else to
      // offer, the form turns to recovery.
      if (!data?.methods?.length) answer.askForRecovery();
      // A null answer is stored as an empty object, because null would keep the spinner on the
      // screen for good.
      setChallenge(data ?? {});
    } catch (error) {
      say(asApiError(error).message || t('common.error', 'Error'), 'error');
      onClose();
    }
  });
  useEffect(() => {
    void begin();
  }, []);

  // Closes before navigating, so the dialog does not stay open over the settings page.
  const setUp = () => {
    onClose();
    router.push('/account/setting');
  };

  if (!challenge) return <ActivityIndicator color={palette.white} style={styles.waiting} />;
  if (challenge.enrollmentRequired) {
    return (
      <>
        <Notice icon="shield-checkmark-outline" text={t('twoFactor.enrolRequiredBody')} />
        <PillButton label={t('twoFactor.setUpNow')} onPress={setUp} />
      </>
    );
  }
  // With recovery offered and no passkey, the notice and the link to the settings frame the form.
  // If passkey is offered too, the plain subtitle is shown.
  const isElsewhere = answer.ways.recovery && !answer.ways.passkey;
  return (
    <>
      {isElsewhere ? (
        <Notice icon="finger-print" text={t('twoFactor.passkeyNotOnThisDevice')} />
      ) : (
        <Text style={styles.text}>{t('twoFactor.stepUpSubtitle')}</Text>
      )}
      <MfaChallengeForm answer={answer} />
      {isElsewhere && <TextLink label={t('twoFactor.setUpNow')} disabled={answer.isBusy} onPress={setUp} />}
    </>
  );
}

/**
 * Both uses share the heading enrolRequiredTitle; just the icon and the body text differ.
 */
function Notice({ icon, text }: { icon: ComponentProps<typeof Ionicons>['name']; text: string }) {
  const { t } = useTranslation();
  return (
    <View style={styles.notice}>
      <Ionicons aria-hidden name={icon} size={40} color={palette.blue[100]} />
      <Text accessibilityRole="header" style={styles.heading}>
        {t('twoFactor.enrolRequiredTitle')}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, padding: 20, paddingTop: 4 },
  waiting: { height: 120 },
  notice: { alignItems: 'center', gap: 8 },
  heading: { color: palette.white, fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  text: { color: palette.blueGray[200], fontSize: 15, lineHeight: 22, textAlign: 'center' },
});
