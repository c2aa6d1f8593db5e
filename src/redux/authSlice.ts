import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { UserProfile } from '@/types/user';

export interface UserSliceState {
  user: UserProfile | null;
  /**
   * It is known who is there: `user` null now means signed out, no longer "not known yet". A screen opened by its
   * address waits for this, not for a user. Somebody whose profile is still asked for is not known.
   */
  signInSettled: boolean;
  /** Somebody is signed in, but their profile has not come: why. */
  authError: AuthError | null;
  /** Nobody is signed in because that was ended from elsewhere: what belongs to them waits. */
  isEndedElsewhere?: true;
}

export interface AuthError {
  title?: string;
  message: string;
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
      state.authError = null;
      delete state.isEndedElsewhere;
    },
    endedElsewhere: (): UserSliceState => ({
      user: null,
      signInSettled: true,
      authError: null,
      isEndedElsewhere: true,
    }),
    /** `isFinal`: the server has refused the profile; otherwise it is asked for again, and nobody is taken for a visitor. */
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

/** Whether it is known what whoever is there has: a visitor has nothing, somebody signed out from elsewhere has what waits for them. */
export const isBalanceKnown = ({ auth }: { auth: UserSliceState }) =>
  auth.signInSettled && !auth.authError && !auth.isEndedElsewhere;

export const { setCurrentUser, endedElsewhere, missProfile, updateUserCounts, setAuthError, clearAuthError } =
  userSlice.actions;
export default userSlice.reducer;
