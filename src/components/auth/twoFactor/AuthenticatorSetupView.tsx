/*
 * Shows the authenticator setup step: the link or QR code, the secret for typing by hand, and a
 * form for the first code. The data comes from the current view of the setup state, and the typed
 * code goes to activateTotp. While a request runs, isBusy locks the form and the text links.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FormField } from '@/components/kit/form/FormField';
import { DialogNotice } from '@/components/kit/modal/DialogNotice';
import { MAX_CODE_LENGTH } from '@/components/kit/stepUp/MfaChallengeForm';
import { TextLink } from '@/components/kit/TextLink';
import { FONT_FAMILY_MONO } from '@/constants/chatText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { copyTextAndShowResult } from '@/services/copyTextAndShowResult';
import { AuthenticatorSetupLink } from './AuthenticatorSetupLink';
import { PasswordOrCodeForm } from './PasswordOrCodeForm';
import type { TwoFactorSetupControls } from './useTwoFactorSetup';

export function AuthenticatorSetupView({ state: { view, isBusy }, activateTotp, back }: TwoFactorSetupControls) {
  const { t } = useTranslation();
  // otpauthUri and secret exist only on the "totp" view. For another view the empty object makes
  // both undefined, so the link and the secret block disappear while the notice and the code form
  // still render.
  const { otpauthUri, secret } = view.name === 'totp' ? view : {};
  // The guard narrows secret to a string for the copy call; without a secret, pressing does
  // nothing.
  const copy = () => secret && copyTextAndShowResult(secret, t('twoFactor.secretCopied'));
  return (
    <>
      <DialogNotice
        icon="phone-portrait-outline"
        title={t('twoFactor.authenticatorApp')}
        text={t('twoFactor.scanQr')}
      />
      {otpauthUri && <AuthenticatorSetupLink address={otpauthUri} />}
      {secret && (
        <View style={styles.key}>
          <Text style={styles.hint}>{t('twoFactor.cantScan')}</Text>
          <Text selectable style={styles.secret}>
            {secret}
          </Text>
          <TextLink label={t('twoFactor.copySecret')} disabled={isBusy} onPress={copy} />
        </View>
      )}
      <PasswordOrCodeForm
        Field={FormField}
        kind="code"
        label={t('twoFactor.enterCodeToConfirm')}
        maxLength={MAX_CODE_LENGTH}
        submitLabel={t('twoFactor.turnOn')}
        busy={isBusy}
        onSubmit={activateTotp}
      />
      <TextLink label={t('twoFactor.back')} disabled={isBusy} onPress={back} />
    </>
  );
}

const styles = StyleSheet.create({
  key: { alignItems: 'center', gap: 4 },
  hint: { ...TEXT_SIZES[14], color: palette.blueGray[200] },
  secret: { ...TEXT_SIZES[14], color: palette.white, fontFamily: FONT_FAMILY_MONO, textAlign: 'center' },
});
