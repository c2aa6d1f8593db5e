import { isEquivalent } from '@/helpers/flow/equivalence';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';

/** What somebody may change of their own record. A picture is a fresh upload, one of their own media, or null: none. */
export interface ProfileChanges {
  username?: string;
  bio?: string;
  cover?: string | null;
  backgroundCover?: string | null;
  nsfw?: boolean;
  receiveGifts?: boolean;
  partnerSharingOptOut?: boolean;
  optOutAITraining?: boolean;
  _defaultCharacterId?: string | null;
  claimNoticeSeen?: true;
  sisterWelcomeSeen?: true;
}

/** How often the record was changed from here: what was read before a change knows nothing of it. */
let changes = 0;

/** For whatever else changes the record on the server: an answer that knows nothing of it does not take it back here. */
export async function whileChangingProfile<T>(work: () => Promise<T>) {
  changes++;
  try {
    return await work();
  } finally {
    changes++;
  }
}

/** Whoever has signed out in the meantime stays signed out. */
const receive = (profile: UserProfile | undefined) => {
  if (profile?._id && store.getState().auth.user?._id === profile._id) store.dispatch(setCurrentUser(profile));
};

/** Changes the signed-in user's record; it shows everywhere as soon as the server has it. */
export const changeProfileOn = (server: Pick<ApiClient, 'put' | 'get'>, change: ProfileChanges) =>
  whileChangingProfile(async () => {
    const { data } = await server.put<UserProfile>('auth/profile', change).catch(async error => {
      // The answer may have been lost, now or the time before: a name that is the new one already cannot be changed again.
      const answer = await server.get<UserProfile>('auth/profile').catch(() => null);
      if (answer?.data && isIn(answer.data, change)) return answer;
      throw error;
    });
    receive(data);
  });

const isIn = (profile: UserProfile, change: ProfileChanges) =>
  Object.entries(change).every(([key, value]) => isEquivalent(profile[key as keyof UserProfile], value));

/** Reads the signed-in user's record anew; fails when it does not come. */
export async function readProfile(server: Pick<ApiClient, 'get'>) {
  const before = changes;
  const { data } = await server.get<UserProfile>('auth/profile');
  if (changes === before) receive(data);
}

/** The same for the balances above all. Without an answer what is known stays. */
export const refreshProfile = (server: Pick<ApiClient, 'get'>) => readProfile(server).catch(() => {});
