/*
 * Shows a collapsible danger zone from which the user can delete the account. leaveForGood asks
 * for confirmation, lets withStepUp obtain a proof of identity, deletes the account on the server,
 * and then signs out and goes home. isOpen only controls the visible body, while isBusy covers the
 * time from the confirmation to the end of the attempt.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { useStepUp } from '@/components/kit/stepUp/useStepUp';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import { asApiError } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { deleteAccount } from '@/services/auth/credentials';
import { createIdentityProofBody } from '@/services/auth/stepUp';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { signOutAndOpenHome } from './signOutAndOpenHome';

/**
 * These are translation keys under "profile."; the const assertion keeps them as literal types, so
 * the template key built from them stays narrow. Each key also serves as the React key and must be
 * unique.
 */
const LOSSES = ['deleteWarning1', 'deleteWarning2', 'deleteWarning3'] as const;

export function DeleteAccountSection() {
  const { t } = useTranslation();
  // stepUpModal is rendered outside the collapsible body, so folding the section during a step-up
  // does not unmount it.
  const { withStepUp, stepUpModal } = useStepUp();
  const [isOpen, setOpen] = useState(false);
  const [isBusy, setBusy] = useState(false);

  const leaveForGood = async () => {
    const isMeant = await askConfirmation({
      message: t('profile.confirmDeleteAccount'),
      confirmText: t('common.confirm'),
      cancelText: t('common.cancel'),
      confirmStyle: { color: palette.red[275] },
    });
    // Declining ends here, before isBusy is set and before any request is made.
    if (!isMeant) return;
    setBusy(true);
    try {
      // withStepUp supplies the proof as a list of arguments, which is passed on unchanged to
      // createIdentityProofBody to build the request body.
      await withStepUp((...proof) => deleteAccount(createIdentityProofBody(...proof)));
      // Local data is deleted only after the server has deleted the account.
      await signOutAndOpenHome();
      // Shown after the move to the home page. A failed deletion jumps to the catch block and
      // skips both the sign-out and this message.
      showMessage(t('profile.accountDeleted'));
    } catch (error) {
      // A cancelled step-up is the user's own choice and shows no alert. Other errors are turned
      // into readable text.
      if (!asApiError(error).cancelled) showSystemAlert(userErrorMessage(error));
    }
    // Reached after success and after failure alike, because the catch block does not rethrow.
    setBusy(false);
  };
  return (
    <View style={styles.zone}>
      <PressableElement accessibilityState={{ expanded: isOpen }} onPress={() => setOpen(!isOpen)} style={styles.head}>
        <Ionicons aria-hidden name="alert-circle-outline" size={22} color={palette.red[275]} />
        <Text style={styles.title}>{t('profile.dangerZone')}</Text>
        <Ionicons aria-hidden name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={palette.red[275]} />
      </PressableElement>
      {isOpen && (
        <View style={styles.body}>
          <Text style={styles.warning}>{t('profile.deleteWarningTitle')}</Text>
          <Text style={styles.text}>{t('profile.deleteWarningText')}</Text>
          {LOSSES.map(key => (
            <View key={key} style={styles.loss}>
              <Ionicons aria-hidden name="close-circle" size={18} color={palette.red[275]} />
              <Text style={styles.text}>{t(`profile.${key}`)}</Text>
            </View>
          ))}
          <PillButton
            label={t('profile.deleteMyAccount')}
            fill={gradients.coralToRed}
            rim={gradients.coralToRed}
            busy={isBusy}
            onPress={leaveForGood}
            style={styles.button}
          />
        </View>
      )}
      {stepUpModal}
    </View>
  );
}

const styles = StyleSheet.create({
  zone: {
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.red[275],
    backgroundColor: palette.whiteAlpha[4],
  },
  head: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 16 },
  title: { ...TEXT_SIZES[16], flex: 1, color: palette.red[275], fontFamily: 'Roboto-Medium' },
  body: { gap: 10, paddingHorizontal: 16, paddingBottom: 16 },
  warning: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Roboto-Medium' },
  loss: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { ...TEXT_STYLES.text, flexShrink: 1 },
  button: { marginTop: 8 },
});
