import { isEquivalent } from '@/helpers/flow/equivalence';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';

/** An image is the path of a new upload or the id of the user's own media; null removes it. */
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

/** Older versions of the profile that arrive during the request are ignored. */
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

export async function reloadProfile(server: Pick<ApiClient, 'get'>) {
  const before = changes;
  const { data } = await server.get<UserProfile>('auth/profile');
  if (changes === before) receive(data);
}

export const refreshProfile = (server: Pick<ApiClient, 'get'>) => reloadProfile(server).catch(() => {});
