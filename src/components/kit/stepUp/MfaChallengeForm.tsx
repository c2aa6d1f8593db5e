/*
 * Draws the ways to answer a second-factor challenge: a passkey button, a code field with its
 * submit button, and a link to recovery codes. It holds no state itself: typed text and presses go
 * to the answer object from useMfaChallenge, whose ways decide what appears. A failed code comes
 * back as a higher attempt number and an emptied code.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { Divider } from '../Divider';
import { Form } from '../form/Form';
import { FormField } from '../form/FormField';
import { PillButton } from '../PillButton';
import { SubmitButton } from '../SubmitButton';
import { TextLink } from '../TextLink';
import type { MfaChallengeState } from './useMfaChallenge';

/**
 * One limit for both kinds of code, since the same field takes them.
 */
export const MAX_CODE_LENGTH = 16;

interface Props {
  answer: MfaChallengeState;
  disabled?: boolean;
  /**
   * Adds a line of text above the field, except while a recovery code is asked for.
   */
  prompt?: boolean;
}

/**
 * The key of the field contains the recovery flag and the attempt, so a change of either mounts a
 * new field and autoFocus works again. With a passkey on offer, the field for the first app code
 * doesn't take the focus.
 */
export function MfaChallengeForm({ answer, disabled = false, prompt = false }: Props) {
  const { t } = useTranslation();
  const { ways, code, isBusy } = answer;
  const isBlocked = disabled || isBusy;
  return (
    <>
      {ways.passkey && (
        <PillButton
          label={t('twoFactor.usePasskey')}
          icon={<Ionicons aria-hidden name="finger-print" size={20} color={palette.white} />}
          onPress={answer.usePasskey}
          disabled={isBlocked}
        />
      )}
      {ways.passkey && ways.code && <Divider text={t('twoFactor.orEnterCode')} />}
      {ways.code && (
        <Form onSubmit={answer.verify} style={styles.form}>
          {prompt && !ways.recovery && <Text style={styles.prompt}>{t('twoFactor.enterCode')}</Text>}
          <FormField
            key={`${ways.recovery} ${answer.attempt}`}
            {...(ways.recovery ? RECOVERY : APP)}
            label={t(ways.recovery ? 'twoFactor.recoveryPlaceholder' : 'twoFactor.codePlaceholder')}
            accessibilityLabel={t('twoFactor.enterCode')}
            value={code}
            onChangeText={answer.setCode}
            maxLength={MAX_CODE_LENGTH}
            editable={!isBlocked}
            autoFocus={!ways.passkey || ways.recovery || answer.attempt > 0}
          />
          <SubmitButton
            label={t('twoFactor.verify')}
            quiet={ways.passkey}
            busy={isBusy}
            disabled={isBlocked || !code.trim()}
          />
        </Form>
      )}
      {ways.mayAskForRecovery && (
        <TextLink label={t('twoFactor.useRecoveryCode')} disabled={isBlocked} onPress={answer.askForRecovery} />
      )}
    </>
  );
}

const APP = { kind: 'code' } as const;
const RECOVERY = { kind: 'text', autoCapitalize: 'characters', autoComplete: 'off' } as const;

const styles = StyleSheet.create({
  form: { gap: 12 },
  prompt: { ...TEXT_SIZES[15], color: palette.white, fontWeight: '600' },
});
