/*
 * Lists the two kinds of second factor, an authenticator app and passkeys, each in its own card
 * with its current status. What is shown derives from `status`, and the buttons call the setup
 * actions passed in with it. Those actions change the shared state, which then renders this view
 * again or replaces it. Every button is disabled while an action is running.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { passkeysSupported } from '@/helpers/identity/passkey';
import { TwoFactorMethodCard } from './TwoFactorMethodCard';
import type { TwoFactorSetupControls } from './useTwoFactorSetup';

/**
 * `state` is taken out and the remaining props, which are the actions, are gathered in `control`.
 */
export function TwoFactorMethodsView({ state: { status, isBusy }, ...control }: TwoFactorSetupControls) {
  const { t } = useTranslation();
  // A status without a recovery code count is shown as zero codes left.
  const { enrolled, remainingRecoveryCodes = 0, passkeys } = status;
  // Without passkey support the add button is hidden and the hint changes, but existing passkeys
  // stay listed and can still be removed.
  const canAdd = passkeysSupported();
  // A pending passkey does not count as a factor yet. With the app off and one pending passkey
  // this is false, so the note about new codes stays hidden; once that passkey is confirmed it
  // becomes true. The passkey badge, by contrast, counts pending entries too.
  const hasFactor = enrolled || passkeys.some(({ pending }) => !pending);
  return (
    <>
      <Text style={styles.text}>{t('twoFactor.subtitle')}</Text>
      <TwoFactorMethodCard
        icon="phone-portrait-outline"
        title={t('twoFactor.authenticatorApp')}
        badge={t(enrolled ? 'twoFactor.on' : 'twoFactor.off')}
        isOn={enrolled}
        hint={
          enrolled
            ? t('twoFactor.recoveryLeft', { count: remainingRecoveryCodes })
            : t('twoFactor.authenticatorAppHint')
        }
      >
        <PillButton
          quiet={enrolled}
          height={44}
          label={t(enrolled ? 'twoFactor.turnOff' : 'twoFactor.setUp')}
          disabled={isBusy}
          onPress={enrolled ? control.turnOffTotp : control.setUpTotp}
        />
        {hasFactor && <Text style={styles.note}>{t(enrolled ? 'twoFactor.newCodesAgain' : 'twoFactor.newCodes')}</Text>}
      </TwoFactorMethodCard>
      <TwoFactorMethodCard
        icon="finger-print"
        title={t('twoFactor.passkey')}
        badge={passkeys.length > 0 ? String(passkeys.length) : t('twoFactor.off')}
        isOn={passkeys.length > 0}
        hint={t(canAdd ? 'twoFactor.passkeyHint' : 'twoFactor.passkeysWebOnly')}
      >
        {passkeys.map(({ credentialId, name, pending }) => (
          <View key={credentialId} style={styles.row}>
            <Text numberOfLines={2} style={styles.name}>
              {pending ? `${name} · ${t('twoFactor.passkeyUnverified')}` : name}
            </Text>
            <IconButton
              icon="trash-outline"
              label={t('twoFactor.remove')}
              onPress={() => control.removePasskey(credentialId)}
              size={20}
              color={palette.red[275]}
              disabled={isBusy}
            />
          </View>
        ))}
        {canAdd && (
          <PillButton height={44} label={t('twoFactor.addPasskey')} disabled={isBusy} onPress={control.addPasskey} />
        )}
      </TwoFactorMethodCard>
    </>
  );
}

/**
 * `name` takes the free width of a row and so keeps the remove buttons aligned at the right edge.
 */
const styles = StyleSheet.create({
  text: { ...TEXT_SIZES[15], color: palette.blueGray[200] },
  note: { ...TEXT_SIZES[14], color: palette.blueGray[200] },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingLeft: 4 },
  name: { ...TEXT_SIZES[15], flex: 1, color: palette.white },
});
