import { auth } from '@/config/firebase';
import { api } from '@/helpers/net/api';
import { isSignInEndedError } from '@/helpers/net/errorProtocol';
import { isNoResponseError } from '@/helpers/net/networkError';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';

interface NewPassword {
  old: string;
  password: string;
  stepUpToken: string | null;
}

/** If the response is lost, `hasHappened` checks whether the server made the change. */
async function runUnrepeatableChange(change: () => Promise<unknown>, hasHappened: () => Promise<boolean>) {
  try {
    await change();
  } catch (error) {
    if (!isNoResponseError(error) || !(await hasHappened().catch(() => false))) throw error;
  }
}

export const changePassword = ({ old, password, stepUpToken }: NewPassword) =>
  runUnrepeatableChange(
    () => api.put('auth/password', { oldPassword: old, currentPassword: old, newPassword: password, stepUpToken }),
    async () => {
      const usernameOrEmail = store.getState().auth.user?.email;
      // The response was lost, so signing in with the new password shows whether it was saved.
      if (usernameOrEmail) await api.post('auth/login', { usernameOrEmail, password });
      return Boolean(usernameOrEmail);
    },
  );

export const sendEmailChangeCode = (email: string) => api.post('auth/sendEmailChangeVerification', { email });

interface NewEmail {
  email: string;
  code: string;
  password: string;
  stepUpToken: string | null;
}

export const changeEmail = ({ email, code, password, stepUpToken }: NewEmail) =>
  runUnrepeatableChange(
    () => api.put('auth/email', { newEmail: email, code, currentPassword: password, stepUpToken }),
    async () => (await api.get<UserProfile>('auth/profile')).data.email?.toLowerCase() === email.toLowerCase(),
  );

/** The caller has to sign out on this device. */
export const deleteAccount = (proof?: object) =>
  runUnrepeatableChange(
    () => api.delete('auth/profile', { data: proof }),
    async () => auth.currentUser?.getIdToken(true).then(() => false, isSignInEndedError) ?? true,
  );
