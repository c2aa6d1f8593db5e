import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { parseAmount } from '@/helpers/text/decimal';
import type { UserProfile } from '@/types/user';

export interface UserSliceState {
  user: UserProfile | null;
  /**
   * True once the session is known: `user` null then means signed out, not "still loading". It stays false while the
   * profile of a signed-in user is loading.
   */
  signInSettled: boolean;
  /** Why the profile of a signed-in user could not be loaded. */
  authError: AuthError | null;
  /**
   * True if the session was ended from another device or by the server; the user's local data is kept until they sign
   * in again.
   */
  isEndedElsewhere?: true;
}

export interface AuthError {
  title?: string;
  message: string;
}

const initialState: UserSliceState = { user: null, signInSettled: false, authError: null };

/** The slice is named `user` but mounted as `auth`, so the user is at `state.auth.user`. */
const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setCurrentUser: (state, { payload }: PayloadAction<UserProfile | null>) => {
      state.user = payload;
      state.signInSettled = true;
      state.authError = null;
      delete state.isEndedElsewhere;
    },
    endedElsewhere: (): UserSliceState => ({
      user: null,
      signInSettled: true,
      authError: null,
      isEndedElsewhere: true,
    }),
    /**
     * Called when the profile could not be loaded. With `isFinal`, the server has refused it; otherwise the request is
     * retried and the user stays signed in.
     */
    missProfile: (state, { payload }: PayloadAction<AuthError & { isFinal: boolean }>) => {
      const { isFinal, ...error } = payload;
      state.user = null;
      state.signInSettled = isFinal;
      state.authError = error;
    },
    updateUserCounts: (state, { payload }: PayloadAction<Partial<UserProfile>>) => {
      if (state.user) Object.assign(state.user, payload);
      else console.warn('⚠️ No user in state to update');
    },
    setAuthError: (state, { payload }: PayloadAction<UserSliceState['authError']>) => {
      state.authError = payload;
    },
    clearAuthError: state => {
      state.authError = null;
    },
  },
});

/**
 * False while the profile is loading, and after the session was ended remotely: the balance is then unknown, not zero.
 */
export const isBalanceKnown = ({ auth }: { auth: UserSliceState }) =>
  auth.signInSettled && !auth.authError && !auth.isEndedElsewhere;

/** Earnings in dollars that the user can withdraw. */
export const selectAvailableEarnings = ({ auth }: { auth: UserSliceState }) =>
  parseAmount(auth.user?.availableEarningsBalance) || 0;

export const {
  setCurrentUser,
  endedElsewhere: markSessionEndedRemotely,
  missProfile: setProfileLoadError,
  updateUserCounts,
  setAuthError,
  clearAuthError,
} = userSlice.actions;
export default userSlice.reducer;
