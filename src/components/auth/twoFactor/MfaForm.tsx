/*
 * Shows the second step of signing in, between the password and the finished login. The whole
 * secondFactor object goes to MfaChallengeForm, which works with it directly. A notice appears if
 * passkeyElsewhere is set, and isBlocked disables both the form and the way back.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { MfaChallengeForm } from '@/components/kit/stepUp/MfaChallengeForm';
import { TextLink } from '@/components/kit/TextLink';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { AuthDialogState } from '../useAuthDialog';

export function MfaForm({ secondFactor, isBlocked, backToLogin }: AuthDialogState) {
  const { t } = useTranslation();
  return (
    <>
      {secondFactor.ways.passkeyElsewhere && <Text style={styles.notice}>{t('twoFactor.passkeyOnlySignIn')}</Text>}
      <MfaChallengeForm answer={secondFactor} disabled={isBlocked} />
      <TextLink label={t('twoFactor.back')} disabled={isBlocked} onPress={backToLogin} />
    </>
  );
}

const styles = StyleSheet.create({
  notice: { ...TEXT_SIZES[14], color: palette.blueGray[200], textAlign: 'center' },
});
