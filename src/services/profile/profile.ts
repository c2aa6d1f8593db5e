import { isEquivalent } from '@/helpers/flow/equivalence';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';

/** Fields of the profile that users can change. A picture is a new upload, one of their own media, or null for none. */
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

/** Number of changes made on this device; a profile that was requested before the last one is outdated. */
let changes = 0;

/** Runs another request that changes the profile, and ignores older versions of the profile that arrive meanwhile. */
export async function runProfileChangeRequest<T>(work: () => Promise<T>) {
  changes++;
  try {
    return await work();
  } finally {
    changes++;
  }
}

/** Stores a profile from the server, unless the user has signed out since the request. */
const receive = (profile: UserProfile | undefined) => {
  if (profile?._id && store.getState().auth.user?._id === profile._id) store.dispatch(setCurrentUser(profile));
};

/** Changes the user's profile; the new data are shown when the server has saved them. */
export const updateProfileOnServer = (server: Pick<ApiClient, 'put' | 'get'>, change: ProfileChanges) =>
  runProfileChangeRequest(async () => {
    const { data } = await server.put<UserProfile>('auth/profile', change).catch(async error => {
      // If the response was lost, the server refuses to change the name again, so the profile is compared first.
      const answer = await server.get<UserProfile>('auth/profile').catch(() => null);
      if (answer?.data && isIn(answer.data, change)) return answer;
      throw error;
    });
    receive(data);
  });

const isIn = (profile: UserProfile, change: ProfileChanges) =>
  Object.entries(change).every(([key, value]) => isEquivalent(profile[key as keyof UserProfile], value));

/** Reloads the user's profile; rejects if that fails. */
export async function reloadProfile(server: Pick<ApiClient, 'get'>) {
  const before = changes;
  const { data } = await server.get<UserProfile>('auth/profile');
  if (changes === before) receive(data);
}

/** Reloads the profile, mainly for the balances. If that fails, the old data stay. */
export const refreshProfile = (server: Pick<ApiClient, 'get'>) => reloadProfile(server).catch(() => {});
