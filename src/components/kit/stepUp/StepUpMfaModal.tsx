/*
 * Asks the server for a step-up challenge, lets the user answer it in a modal and hands the
 * resulting token to the parent. StepUp loads the challenge when it mounts and shows a spinner
 * until then; useMfaChallenge processes the answers and MfaChallengeForm draws the inputs. If a
 * second factor has to be set up first, a notice with a button to the settings replaces the form.
 */
import { router } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { isKnownMfaMethod } from '@/services/auth/mfaChallenge';
import { showMessage } from '@/services/dialogs';
import type { MfaChallenge } from '@/types/signIn';
import { DialogNotice } from '../modal/DialogNotice';
import { PillButton } from '../PillButton';
import { ReusableModal } from '../ReusableModal';
import { Spinner } from '../Spinner';
import { SheetBody } from '../sheet/SheetBody';
import { TextLink } from '../TextLink';
import { useIsUnmounted } from '../useIsUnmounted';
import { MfaChallengeForm } from './MfaChallengeForm';
import { useMfaChallenge } from './useMfaChallenge';

interface Props {
  visible: boolean;
  /** Also called if no challenge could be loaded, and before the user goes to the two-factor settings. */
  onClose: () => void;
  /** Receives the token for the protected action. The parent then has to close the dialog. */
  onVerified: (stepUpToken: string) => void;
}

export function StepUpMfaModal({ visible, ...rest }: Props) {
  const { t } = useTranslation();
  return (
    <ReusableModal
      visible={visible}
      autoHeight
      zIndex={LAYER_Z_INDEXES.auth}
      maxWidth={440}
      title={t('twoFactor.stepUpTitle')}
      onClose={rest.onClose}
    >
      <SheetBody>
        <StepUp {...rest} />
      </SheetBody>
    </ReusableModal>
  );
}

function StepUp({ onClose, onVerified }: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  const [challenge, setChallenge] = useState<MfaChallenge | null>(null);
  const isUnmounted = useIsUnmounted();
  // Stores the challenge for rendering and also returns it, because a retry needs the new token
  // before the next render.
  const ask = async () => {
    const { data } = await api.post<MfaChallenge | null>('auth/mfa/step-up', {});
    // Without a method this app knows, it goes straight to recovery codes. The answer object is
    // declared further down, which works because ask runs only after the render.
    if (!data?.methods?.some(isKnownMfaMethod)) answer.askForRecovery();
    // An empty object, unlike null, ends the spinner.
    setChallenge(data ?? {});
    return data ?? {};
  };
  const renew = () =>
    ask().catch(error => {
      // The session has ended, so there is nothing left to confirm.
      if (asApiError(error).status === 401) onClose();
      // Passed on so that useMfaChallenge can still report the failure.
      throw error;
    });
  const answer = useMfaChallenge(challenge, ({ stepUpToken }) => onVerified(stepUpToken!), { renew });

  // As an effect event it sees the newest onClose, though the effect has no dependencies.
  const begin = useEffectEvent(async () => {
    try {
      await ask();
    } catch (error) {
      // After an unmount, neither a message nor onClose is due.
      if (isUnmounted()) return;
      showMessage(asApiError(error).message || t('common.somethingWentWrong'), 'error');
      onClose();
    }
  });
  useEffect(() => {
    void begin();
  }, []);

  const setUp = () => {
    // Closing comes first: useStepUp then cancels the waiting action before the screen changes.
    onClose();
    router.push('/account/setting');
  };

  if (!challenge) return <Spinner alone style={styles.waiting} />;
  if (challenge.enrollmentRequired) {
    return (
      <>
        <DialogNotice
          icon="shield-checkmark-outline"
          title={t('twoFactor.enrolRequiredTitle')}
          text={t('twoFactor.enrolRequiredBody')}
        />
        <PillButton label={t('twoFactor.setUpNow')} onPress={setUp} />
      </>
    );
  }
  // Recovery codes without a passkey: the notice then replaces the subtitle, and a link to the
  // settings follows the form.
  const isElsewhere = answer.ways.recovery && !answer.ways.passkey;
  return (
    <>
      {isElsewhere ? (
        <DialogNotice
          icon="finger-print"
          title={t('twoFactor.enrolRequiredTitle')}
          text={t('twoFactor.passkeyNotOnThisDevice')}
        />
      ) : (
        <Text style={styles.text}>{t('twoFactor.stepUpSubtitle')}</Text>
      )}
      <MfaChallengeForm answer={answer} prompt />
      {isElsewhere && <TextLink label={t('twoFactor.setUpNow')} disabled={answer.isBusy} onPress={setUp} />}
    </>
  );
}

const styles = StyleSheet.create({
  waiting: { height: 120 },
  text: { ...TEXT_SIZES[15], color: palette.blueGray[200], textAlign: 'center' },
});
