/*
 * Keeps the user's default chat settings in the Redux profile and saves them through one shared
 * settings writer. A change is shown in the store at once, then sent by the writer, whose answer
 * or rollback is shown the same way. Profile changes from elsewhere flow back into the writer
 * through a store subscription. A reset bypasses the writer's queue, but runs while the writer is
 * held, so that it can't overlap with a save.
 */
import { i18n } from '@/config/i18n';
import { BASE_DEFAULT_SETTINGS } from '@/constants/chatSettings';
import { onLeaveApplication } from '@/helpers/device/window/watchLeaving';
import { onBackOnline } from '@/helpers/device/window/watchOnline';
import { mergeThreeWay } from '@/helpers/flow/threeWayMerge';
import { api, sendKeepAlivePutRequest } from '@/helpers/net/api';
import { isNoResponseError } from '@/helpers/net/networkError';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { showRequestError } from '@/services/requestErrors';
import { watchReduxStore } from '@/services/watchReduxStore';
import type { ChatSettings } from '@/types/chatSettings';
import type { DefaultChatSettings, UserProfile } from '@/types/user';
import type { TtsVoice } from '@/types/voice';
import { createSettingsWriter, type SettingsChangeOptions, type SettingsWriter } from './settingsWriter';

/**
 * Undefined values are filtered out because spreading them would overwrite a default; null is
 * kept. The defaults are cloned so that callers can change nested lists without affecting later
 * calls.
 */
export function seedSettings(stored?: ChatSettings | null): ChatSettings {
  const chosen = Object.entries(stored ?? {}).filter(([, value]) => value !== undefined);
  return { ...structuredClone(BASE_DEFAULT_SETTINGS), ...Object.fromEntries(chosen) };
}

const defaultsOf = (user: UserProfile | null): DefaultChatSettings => ({
  ...user?.defaultChatSettings,
  settings: seedSettings(user?.defaultChatSettings?.settings),
});

const currentUser = () => store.getState().auth.user;
const show = (changes: Partial<UserProfile>) => {
  const user = currentUser();
  if (user) store.dispatch(setCurrentUser({ ...user, ...changes }));
};

let writer: SettingsWriter<DefaultChatSettings> | null = null;

/** A new writer for each user, because the defaults are stored in the user's profile. */
function writerOfUser() {
  // The first call creates the writer and its subscriptions; later calls return the same one, even
  // after another user has signed in. `owner` records whose settings it is handling.
  if (writer) return writer;
  const path = 'auth/profile';
  let owner = currentUser()?._id;
  const own = createSettingsWriter<DefaultChatSettings>({
    read: () => defaultsOf(currentUser()),
    show(defaultChatSettings) {
      if (currentUser()?._id === owner) show({ defaultChatSettings });
    },
    async send({ changes, before }, signal) {
      const body = { ...changes };
      // All default settings are sent together, so the latest ones are loaded first: another tab may have changed some.
      if (changes.settings) {
        const { data } = await api.get<UserProfile>(path, { signal });
        body.settings = mergeThreeWay(before.settings, defaultsOf(data).settings, changes.settings);
      }
      const { data } = await api.put<UserProfile | undefined>(path, { defaultChatSettings: body }, { signal });
      // Without a profile in the response, the writer goes on with its own merged settings.
      return data && defaultsOf(data);
    },
    sendLast: ({ changes }) => void sendKeepAlivePutRequest(path, { defaultChatSettings: changes }),
    // An error that came with a response is treated as final: the change is undone or set aside,
    // not retried on a timer.
    isRefusal: error => !isNoResponseError(error),
    onFailed(error, isRefused) {
      if (isRefused) showRequestError(error);
      else showMessage(i18n.t('chatSettings.savedLater'), 'error');
    },
  });
  writer = own;
  watchReduxStore(
    ({ auth }) => [auth.user],
    user => {
      // `drop` shows the old settings again through the host. `owner` is updated only afterwards,
      // so that `show` still sees a different user and doesn't write them into the new profile.
      if (user?._id !== owner) own.drop();
      else if (user) own.receive(defaultsOf(user));
      owner = user?._id;
    },
  );
  // Saves right away instead of waiting for the retry timer, whose delay can grow to a minute.
  onBackOnline(() => void own.flush());
  onLeaveApplication(isLast => (isLast ? own.flushLast() : void own.flush()));
  return own;
}

export const getDefaultSettingsSavingState = () => writerOfUser().isSaving;

export const changeDefaultChatSettings = (changes: DefaultChatSettings, options?: SettingsChangeOptions) =>
  writerOfUser().change(changes, { undo: true, ...options });

export const flushDefaultChatSettings = () => writerOfUser().flush();

export async function changeDefaultNarratorVoice(voice: TtsVoice | null) {
  const before = currentUser()?.defaultNarratorVoice ?? null;
  show({ defaultNarratorVoice: voice });
  const isSaved = await changeDefaultChatSettings({ _narratorTTSVoiceId: voice?._id ?? null }, { immediate: true });
  // The old voice returns only if the rejected one is still displayed, so a voice chosen in the
  // meantime stays.
  if (!isSaved && currentUser()?.defaultNarratorVoice?._id === voice?._id) show({ defaultNarratorVoice: before });
  return isSaved;
}

export async function resetDefaultChatSettings() {
  const own = writerOfUser();
  // Unsaved changes are dropped first, or they would be sent after the reset. The values kept for
  // a rollback are read after that, so they don't include the dropped changes.
  own.drop();
  const { defaultChatSettings, defaultNarratorVoice } = currentUser() ?? {};
  show({ defaultChatSettings: undefined, defaultNarratorVoice: null });
  try {
    await own.whileHeld(() => api.put('auth/profile', { defaultChatSettings: null }));
    return true;
  } catch (error) {
    show({ defaultChatSettings, defaultNarratorVoice });
    showRequestError(error);
    return false;
  }
}
