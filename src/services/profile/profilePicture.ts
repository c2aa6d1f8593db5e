/*
 * Changes a user's avatar or background picture and holds the state that a menu needs to follow
 * the change. `uploadPhoto` goes from the library permission to the picker, the upload and finally
 * the profile field, while `reset` writes null and `takeFromGallery` writes the id of an existing
 * record. Unless they stop earlier, these three end in `save`, which reports the outcome to the
 * user and returns it as a boolean. `running` holds the upload that can still be cancelled, so
 * `cancelUpload` has an effect from the start of `send` until the response has arrived.
 */
import { requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { i18n } from '@/config/i18n';
import { palette } from '@/constants/palette';
import { createObservable } from '@/helpers/flow/observable';
import { compressImageAsset, processUpload, type UploadFile, type UploadProgress } from '@/helpers/media/upload';
import { UserFacingError, userErrorMessage } from '@/helpers/net/errorText';
import type { MediaRecord } from '@/types/media';
import { askConfirmation, showMessage } from '../dialogs';
import { pick } from '../pickerNavigation';
import { pickMediaFromDevice } from '../uploads/deviceLibrary';
import { changeProfile } from './changeProfile';

/**
 * `as const` keeps the literal values, from which `ProfilePictureKind` and the upload types
 * accepted by `Device` are derived. A new kind needs the same keys, because the factory
 * destructures them.
 */
export const PROFILE_PICTURE_KINDS = {
  avatar: {
    field: 'cover',
    uploadType: 'userAvatarCover',
    aspect: [1, 1],
    texts: {
      title: 'profile.changeAvatarCover',
      upload: 'profile.uploadAvatarPhoto',
      reset: 'profile.deleteAvatar',
      question: 'profile.useDefaultAvatarConfirmation',
      confirm: 'profile.useDefaultAvatar',
      success: 'profile.avatarCoverSuccess',
      error: 'profile.avatarCoverError',
    },
  },
  background: {
    field: 'backgroundCover',
    uploadType: 'userBackgroundCover',
    aspect: [16, 9],
    texts: {
      title: 'profile.changeBackgroundCover',
      upload: 'profile.uploadCoverPhoto',
      reset: 'profile.useDefaultBackground',
      question: 'profile.useDefaultCoverConfirmation',
      confirm: 'profile.useDefaultCover',
      success: 'profile.backgroundCoverSuccess',
      error: 'profile.backgroundCoverError',
    },
  },
} as const;
export type ProfilePictureKind = keyof typeof PROFILE_PICTURE_KINDS;

interface State {
  /** True while the menu is hidden because another dialog is open. */
  isAway: boolean;
  work: 'upload' | 'reset' | null;
  /** Progress of the upload; null if it can't be cancelled any more. */
  percentage: number | null;
}
const IDLE: State = { isAway: false, work: null, percentage: null };

interface Device {
  mayRead: () => Promise<boolean>;
  choose: (aspect: [number, number]) => Promise<UploadFile | undefined>;
  /**
   * The outer promise resolves once the upload can be cancelled, the inner one with its result.
   * Wrapped in an object, the inner promise isn't awaited together with the outer one.
   */
  upload: (
    file: UploadFile,
    onProgress: (progress: UploadProgress) => void,
    type: (typeof PROFILE_PICTURE_KINDS)[ProfilePictureKind]['uploadType'],
  ) => Promise<{ promise: Promise<{ success: boolean; tempPath: string }>; cancel: () => void }>;
}

const device: Device = {
  mayRead: async () => (await requestMediaLibraryPermissionsAsync()).granted,
  choose: async crop => (await pickMediaFromDevice('image', { isMany: false, crop, quality: 0.8 }))[0],
  upload: async (file, onProgress, type) => processUpload(await compressImageAsset(file), onProgress, type),
};

/** iOS opens the picture library only after the menu's closing animation. */
const MENU_GOES_MS = 350;

/** Only one change runs at a time, and it continues when the menu is closed. */
export function createProfilePictureActions(picture: ProfilePictureKind, { mayRead, choose, upload }: Device = device) {
  const { field, uploadType, aspect, texts } = PROFILE_PICTURE_KINDS[picture];
  const state = createObservable(IDLE);
  const set = (changes: Partial<State>) => state.set({ ...state.get(), ...changes });
  let running: { cancel: () => void } | null = null;

  const fail = (error: unknown) => showMessage(`${i18n.t(texts.error)}: ${userErrorMessage(error)}`, 'error');
  const save = async (value: string | null) => {
    try {
      // The key depends on the kind: a reset of the background sends `{ backgroundCover: null }`,
      // an uploaded avatar `{ cover: tempPath }`.
      await changeProfile({ [field]: value });
      showMessage(i18n.t(texts.success));
      return true;
    } catch (error) {
      fail(error);
      return false;
    }
  };

  const choosePhoto = async () => {
    set({ isAway: true });
    try {
      await new Promise(resolve => setTimeout(resolve, MENU_GOES_MS));
      return await choose([...aspect]);
    } finally {
      // Also runs when the picker throws, otherwise the menu would stay hidden.
      set({ isAway: false });
    }
  };

  const send = async (photo: UploadFile) => {
    let isCancelled = false;
    // Does nothing until `upload` has returned the real function; a cancellation before that is
    // remembered in `isCancelled`.
    let stop = () => {};
    running = {
      cancel() {
        isCancelled = true;
        stop();
      },
    };
    const own = running;
    set({ work: 'upload', percentage: 0 });
    try {
      // A late report from a cancelled upload must not change the state of the next one, so only
      // the current upload may write. A missing or NaN percentage counts as 0.
      const show = ({ percentage }: UploadProgress) => running === own && set({ percentage: percentage || 0 });
      const { promise, cancel } = await upload(photo, show, uploadType);
      stop = cancel;
      // The user may have cancelled while the photo was still being compressed, when `stop` had no
      // effect yet.
      if (isCancelled) cancel();
      const { success, tempPath } = await promise;
      // A cancelled upload may still succeed, but its picture must not be saved.
      if (isCancelled) return undefined;
      if (!success) throw new UserFacingError(i18n.t('upload.failed'));
      // Marks the upload as finished, so that it can't be cancelled any more.
      running = null;
      // `work` stays 'upload' while the profile is saved, so no other upload or reset can start
      // meanwhile.
      set({ percentage: null });
      return tempPath;
    } catch (error) {
      // Cancelling can make the promise reject, which isn't an error to show.
      if (isCancelled) return undefined;
      running = null;
      throw error;
    }
  };

  return {
    subscribe: state.subscribe,
    get: state.get,

    /** All methods call `onDone` after the picture has changed. */
    async uploadPhoto(onDone: () => void) {
      if (state.get().work) return;
      try {
        if (!(await mayRead())) return void showMessage(i18n.t('profile.libraryPermissionError'), 'error');
        const photo = await choosePhoto();
        const path = photo && (await send(photo));
        // The upload was cancelled, and another one may already be running.
        if (!path) return;
        if (await save(path)) onDone();
      } catch (error) {
        fail(error);
      }
      // Also reached after an error in `send`, so that the next change isn't blocked.
      set({ work: null, percentage: null });
    },

    cancelUpload() {
      if (!running) return;
      running.cancel();
      running = null;
      set({ work: null, percentage: null });
      showMessage(i18n.t('profile.uploadCancelled'), 'info');
    },

    async reset(onDone: () => void) {
      if (state.get().work) return;
      set({ isAway: true });
      const isMeant = await askConfirmation({
        message: i18n.t(texts.question),
        confirmText: i18n.t(texts.confirm),
        cancelText: i18n.t('common.cancel'),
        confirmStyle: { color: palette.red[275] },
      });
      set({ isAway: false });
      if (!isMeant) return;
      set({ work: 'reset' });
      if (await save(null)) onDone();
      set({ work: null });
    },

    async takeFromGallery() {
      const media = await pick<MediaRecord[]>('/creation/gallery?mode=select');
      if (media?.[0]) await save(media[0]._id);
    },
  };
}
