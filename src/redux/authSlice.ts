import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { UserProfile } from '@/types/user';

export interface UserSliceState {
  user: UserProfile | null;
  /**
   * Sign-in has been settled once since the start: `user` null now means signed out (or a profile that could not be
   * loaded), no longer "not known yet". A screen opened by its address waits for this, not for a user.
   */
  signInSettled: boolean;
  /** A failed guest sign-in, waiting to be shown once. */
  authError: { title?: string; message: string } | null;
}

const initialState: UserSliceState = { user: null, signInSettled: false, authError: null };

/** Named `user`, mounted as `auth`: readers find the user at `auth.user`. */
const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setCurrentUser: (state, { payload }: PayloadAction<UserProfile | null>) => {
      state.user = payload;
      state.signInSettled = true;
    },
    settleSignIn: state => {
      state.signInSettled = true;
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

export const { setCurrentUser, settleSignIn, updateUserCounts, setAuthError, clearAuthError } = userSlice.actions;
export default userSlice.reducer;
