/*
 * Switches the media that a chat creates for every new reply on and off. Switching a mode on first
 * asks the player to accept the cost, while switching it off takes effect at once. The acceptance
 * is kept in the settings of the store, and the new list of modes is saved with the settings of
 * the chat.
 */
import { i18n } from '@/config/i18n';
import { AUTO_GEN_OPTIONS, computeNextAutoGenModes } from '@/constants/autoGenModes';
import { api } from '@/helpers/net/api';
import { setAutoGenWarningAccepted, setVideoAutoGenWarningAccepted } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { askConfirmation } from '@/services/dialogs';
import { changeChatSettings } from '@/services/settings/chatSettings';
import type { AutoGenMode } from '@/types/chatSettings';
import type { AdaptationKind } from '../chat';
import { createAdaptationPrices } from './adaptationPrices';

/**
 * Created once for the module, so the model lists fetched here serve all chats.
 */
const quotes = createAdaptationPrices({ api });

/**
 * The exact values are kept in the type. Once 'video' is ruled out, the compiler knows that the
 * lookup in `quotes` can't give 'videoScene', which has no price function.
 */
export const ADAPTATION_OF_AUTO_GEN_MODE = {
  narration: 'tts',
  music: 'music',
  manga: 'manga',
  lightnovel: 'lightNovel',
  'visual-novel': 'visualNovel',
  video: 'videoScene',
} as const satisfies Record<AutoGenMode, AdaptationKind>;

const modesNow = () => store.getState().chat.chatInfo?.settings?.autoGenModes;

export function applyAutoGenModeChange(mode: AutoGenMode) {
  const chatId = store.getState().chat.chatInfo?._id;
  if (!chatId) return;
  const autoGenModes = computeNextAutoGenModes(modesNow(), mode);
  void changeChatSettings(chatId, { autoGenModes }, { immediate: true, undo: true });
}

/** Resolves to true if the mode may be enabled. */
export async function confirmAutoGenPrice(mode: AutoGenMode) {
  // There are two acceptances: one for video and one shared by the other modes. Whoever has
  // accepted music isn't asked about manga.
  const { videoAutoGenWarningAccepted, autoGenWarningAccepted } = store.getState().setting.chat;
  const confirmText = i18n.t('chatInput.autoGenConfirmButton');
  if (mode === 'video') {
    if (videoAutoGenWarningAccepted) return true;
    if (!(await askConfirmation({ message: i18n.t('videoGeneration.confirm.autoGen'), confirmText }))) return false;
    store.dispatch(setVideoAutoGenWarningAccepted(true));
    return true;
  }
  if (autoGenWarningAccepted) return true;
  const offer = await quotes[ADAPTATION_OF_AUTO_GEN_MODE[mode]]();
  const question = i18n.t('chatInput.autoGenConfirmMessage', { mode: autoGenModeLabel(mode) });
  // Without a price the question is shown alone.
  const message = [question, offer?.line].filter(Boolean).join('\n\n');
  if (!(await askConfirmation({ message, confirmText }))) return false;
  store.dispatch(setAutoGenWarningAccepted(true));
  return true;
}

export async function toggleAutoGenMode(mode: AutoGenMode) {
  if (modesNow()?.includes(mode) || (await confirmAutoGenPrice(mode))) applyAutoGenModeChange(mode);
}

export function autoGenModeLabel(mode: AutoGenMode) {
  const option = AUTO_GEN_OPTIONS.find(one => one.mode === mode);
  // A mode without an option is shown under its raw name.
  return option ? i18n.t(option.labelKey) : mode;
}
