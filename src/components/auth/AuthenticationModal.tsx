/*
 * Shows the sign-in dialog while the store's authModalVisible flag is set, but not before a guest
 * has agreed to leave the guest account. Control passes inwards through three layers: visibility,
 * confirmation, dialog. Each layer mounts the next one when its own condition is met, so the state
 * of the inner layers is dropped at closing and built anew at the next opening. The innermost
 * layer takes everything from useAuthDialog: its mode picks both the texts and the form, and the
 * form receives the whole state as props.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { hideAuthModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import {
  confirmLeavingGuestAccount,
  isGuestAccountLossUnconfirmed,
  resetGuestAccountLossConfirmation,
} from '@/services/auth/leaveGuestAccount';
import { AuthSheet } from './AuthSheet';
import { LoginForm } from './LoginForm';
import { RegisterForm } from './RegisterForm';
import { SignInMethodPicker } from './SignInMethodPicker';
import { MfaForm } from './twoFactor/MfaForm';
import { type AuthDialogView, useAuthDialog } from './useAuthDialog';

export function AuthenticationModal() {
  const isVisible = useAppSelector(state => state.app.authModalVisible);
  return isVisible && <ConfirmGuestDataLoss />;
}

/** A guest who signs in to another account loses their guest data. */
function ConfirmGuestDataLoss() {
  const dispatch = useAppDispatch();
  // The function itself is passed, so React calls it once on mounting. If it gives false, the
  // dialog is rendered at once and no question is asked.
  const [isWaiting, setWaiting] = useState(isGuestAccountLossUnconfirmed);
  useEffect(() => {
    if (isWaiting)
      void confirmLeavingGuestAccount().then(isAgreed => (isAgreed ? setWaiting(false) : dispatch(hideAuthModal())));
  }, [isWaiting, dispatch]);
  // The reset function is returned as the cleanup of the effect, so it runs on unmounting and not
  // on mounting.
  useEffect(() => resetGuestAccountLossConfirmation, []);
  return !isWaiting && <AuthenticationDialog />;
}

const TEXTS: Record<AuthDialogView, [title: string, subtitle: string]> = {
  social: ['authModal.title', 'authModal.signInSubtitle'],
  login: ['authModal.title', 'authModal.signInSubtitle'],
  register: ['authModal.title', 'authModal.signUpSubtitle'],
  mfa: ['twoFactor.signInVerifyTitle', 'twoFactor.signInVerifySubtitle'],
};

/**
 * Needs an entry for every view that TEXTS has, because both are read with the same mode.
 */
const FORMS = { social: SignInMethodPicker, login: LoginForm, register: RegisterForm, mfa: MfaForm };

function AuthenticationDialog() {
  const { t } = useTranslation();
  const dialog = useAuthDialog();
  const [title, subtitle] = TEXTS[dialog.mode];
  const ModeForm = FORMS[dialog.mode];
  return (
    <AuthSheet
      visible
      title={t(title)}
      subtitle={t(subtitle)}
      dismissDisabled={dialog.isBlocked || dialog.social.isHeld}
      onClose={dialog.close}
    >
      <ModeForm {...dialog} />
    </AuthSheet>
  );
}
