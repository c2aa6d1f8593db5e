/*
 * Hosts the two-factor settings in a modal and picks the view for the current step. The modal
 * creates the controls once and hands them to `Content`, so the dismissal lock and the visible
 * step read the same state. `Content` starts loading when it mounts, then shows a spinner, the
 * recovery codes or the view named by the state.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { Spinner } from '@/components/kit/Spinner';
import { SheetBody } from '@/components/kit/sheet/SheetBody';
import { AuthenticatorSetupView } from './AuthenticatorSetupView';
import { ConfirmPasskeyView } from './ConfirmPasskeyView';
import { ConfirmPasswordView } from './ConfirmPasswordView';
import { RecoveryCodesView } from './RecoveryCodesView';
import { TwoFactorMethodsView } from './TwoFactorMethodsView';
import { type TwoFactorSetupControls, useTwoFactorSetup } from './useTwoFactorSetup';
import { VerifySecondFactorView } from './VerifySecondFactorView';

interface Props {
  visible: boolean;
  onClose: () => void;
  onChanged?: () => void;
}

export function TwoFactorModal({ visible, onClose, onChanged }: Props) {
  const { t } = useTranslation();
  const control = useTwoFactorSetup(onChanged);
  const { isBusy, recoveryCodes } = control.state;
  return (
    <ReusableModal
      visible={visible}
      autoHeight
      maxHeightPercent={0.92}
      maxWidth={480}
      title={t('twoFactor.title')}
      // Recovery codes are shown only once, so an accidental tap outside must not close the dialog.
      dismissDisabled={isBusy || recoveryCodes !== null}
      onClose={onClose}
    >
      <SheetBody>
        <Content {...control} />
      </SheetBody>
    </ReusableModal>
  );
}

/**
 * Keys are the values of `view.name`. Each view receives the same full set of controls, so a new
 * step needs an entry here and a component that accepts them.
 */
const VIEWS = {
  main: TwoFactorMethodsView,
  verify: VerifySecondFactorView,
  password: ConfirmPasswordView,
  totp: AuthenticatorSetupView,
  confirmPasskey: ConfirmPasskeyView,
};

function Content(control: TwoFactorSetupControls) {
  const { isLoading, recoveryCodes, view } = control.state;
  // The empty dependency list loads the settings once per mount of `Content`, not on each state
  // change.
  useEffect(() => {
    void control.open();
  }, []);
  if (isLoading) return <Spinner alone style={styles.loading} />;
  // Codes take precedence over `view`, so they stay on screen whatever step the state names until
  // they are cleared.
  if (recoveryCodes) return <RecoveryCodesView {...control} />;
  const View = VIEWS[view.name];
  return <View {...control} />;
}

const styles = StyleSheet.create({
  loading: { height: 240 },
});
