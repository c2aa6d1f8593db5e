import { i18n } from '@/config/i18n';
import { AUTO_GEN_OPTIONS, computeNextAutoGenModes } from '@/constants/autoGenModes';
import { api } from '@/helpers/net/api';
import { setAutoGenWarningAccepted, setVideoAutoGenWarningAccepted } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { askConfirmation } from '@/services/ask';
import { changeChatSettings } from '@/services/settings/chatSettings';
import type { AutoGenMode } from '@/types/chatSettings';
import type { AdaptationKind } from '../chat';
import { createQuotes } from './quotes';

const quotes = createQuotes({ api });

export const MADE_BY = {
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

/** Asks once per device whether the player accepts the costs; resolves to true if the mode may be enabled. */
export async function acceptPriceOfMode(mode: AutoGenMode) {
  const { videoAutoGenWarningAccepted, autoGenWarningAccepted } = store.getState().setting.chat;
  const confirmText = i18n.t('chatInput.autoGenConfirmButton');
  if (mode === 'video') {
    if (videoAutoGenWarningAccepted) return true;
    if (!(await askConfirmation({ message: i18n.t('videoGeneration.confirm.autoGen'), confirmText }))) return false;
    store.dispatch(setVideoAutoGenWarningAccepted(true));
    return true;
  }
  if (autoGenWarningAccepted) return true;
  const offer = await quotes[MADE_BY[mode]]();
  const question = i18n.t('chatInput.autoGenConfirmMessage', { mode: labelOfMode(mode) });
  const message = [question, offer?.line].filter(Boolean).join('\n\n');
  if (!(await askConfirmation({ message, confirmText }))) return false;
  store.dispatch(setAutoGenWarningAccepted(true));
  return true;
}

/** Turns one automatic medium on or off. */
export async function toggleAutoGenMode(mode: AutoGenMode) {
  if (modesNow()?.includes(mode) || (await acceptPriceOfMode(mode))) applyAutoGenModeChange(mode);
}

/** A mode that this version doesn't know is shown by its own name. */
export function labelOfMode(mode: AutoGenMode) {
  const option = AUTO_GEN_OPTIONS.find(one => one.mode === mode);
  return option ? i18n.t(option.labelKey) : mode;
}
