/*
 * Registers the device's push token with the server for a user and removes it again. `register`
 * checks the permission first, asks for it only on request, then sends the token, which stays in a
 * closure variable for the delete request of `unregister`. Errors in these requests are logged and
 * not passed on to the caller. `push` is the instance for the app, built from its real modules.
 */
import { i18n } from '@/config/i18n';
import { devicePushNotifications } from '@/config/notification';
import { getDeviceId } from '@/helpers/identity/secureStorage';
import { api } from '@/helpers/net/api';
import type { ApiClient } from '@/helpers/net/apiTypes';
import type { PushFacility } from '@/types/push';
import type { UserProfile } from '@/types/user';

/** "blocked": the user can only allow notifications in the device's settings. */
export type PushPermission = 'unsupported' | 'granted' | 'askable' | 'blocked';

interface Options {
  facility: PushFacility;
  api: Pick<ApiClient, 'put' | 'delete'>;
  getDeviceId: () => Promise<string>;
  getLanguage: () => string | undefined;
}

type Owner = Pick<UserProfile, '_id'> | null | undefined;

const PLATFORM = 'android';

export function createPushRegistration({ facility, api, getDeviceId, getLanguage }: Options) {
  let token = '';
  return {
    async getState(): Promise<PushPermission> {
      if (!facility.isAvailable) return 'unsupported';
      const { status, canAskAgain } = await facility.getPermission();
      // A status such as 'undetermined' counts as askable as long as the system allows another
      // dialog.
      return status === 'granted' ? 'granted' : canAskAgain ? 'askable' : 'blocked';
    },

    /**
     * The system's permission dialog only opens with `prompt`. Resolves to the permission; a failed registration is
     * repeated at the next start.
     */
    async register(user: Owner, { prompt = false } = {}) {
      if (!facility.isAvailable) return;
      let { status } = await facility.getPermission();
      if (status !== 'granted' && prompt) ({ status } = await facility.askPermission());
      if (status !== 'granted') return status;
      try {
        const installationId = await getDeviceId();
        // Stored before the request, so `unregister` knows the token even if the server didn't
        // confirm it.
        token = await facility.getToken();
        const languageCode = getLanguage() || 'en';
        const device = { token, platform: PLATFORM, installationId, _id: user?._id, languageCode };
        await api.put('auth/notificationToken', device);
      } catch (error) {
        console.error('Error getting device push token:', error);
      }
      // Still 'granted' if the token or the request failed, because it describes the permission
      // and not the registration.
      return status;
    },

    /** Must be called before signing out, because the request needs the user's session. */
    async unregister(user: Owner) {
      if (!facility.isAvailable) return;
      try {
        const installationId = await getDeviceId();
        await api.delete('auth/notificationToken', {
          data: { _id: user?._id, platform: PLATFORM, installationId, token },
        });
      } catch (error) {
        console.error('Error unregistering push token:', error);
      }
    },
  };
}

export const push = createPushRegistration({
  facility: devicePushNotifications,
  api,
  getDeviceId,
  // A function, so each registration sends the language chosen at that time.
  getLanguage: () => i18n.language,
});
