import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { TextLink } from '../TextLink';
import type { AuthDialog } from '../useAuthDialog';
import { MfaChallengeForm } from './MfaChallengeForm';

/** After the right password: the second factor. */
export function MfaForm({ secondFactor, isBlocked, backToLogin }: AuthDialog) {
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
  notice: { color: palette.blueGray[200], fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
