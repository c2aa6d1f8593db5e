import { i18n } from '@/config/i18n';
import { AUTO_GEN_OPTIONS, computeNextAutoGenModes } from '@/constants/autoGenModes';
import { setAutoGenWarningAccepted, setVideoAutoGenWarningAccepted } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { askConfirmation } from '@/services/ask';
import { changeChatSettings } from '@/services/settings/chatSettings';
import type { AutoGenMode } from '@/types/chat';

const modesNow = () => store.getState().chat.chatInfo?.settings?.autoGenModes;

export function applyAutoGenModeChange(mode: AutoGenMode) {
  const chatId = store.getState().chat.chatInfo?._id;
  if (!chatId) return;
  const autoGenModes = computeNextAutoGenModes(modesNow(), mode);
  void changeChatSettings(chatId, { autoGenModes }, { immediate: true, undo: true });
}

/** Asks about what a mode costs, once on this device; true when it may be switched on. */
export async function acceptPriceOfMode(mode: AutoGenMode) {
  const warning = warningOf(mode);
  if (!warning) return true;
  const confirmText = i18n.t('chatInput.autoGenConfirmButton');
  if (!(await askConfirmation({ message: warning.message, confirmText }))) return false;
  store.dispatch(warning.accept(true));
  return true;
}

/** Switches one of the media that every reply is turned into. */
export async function toggleAutoGenMode(mode: AutoGenMode) {
  if (modesNow()?.includes(mode) || (await acceptPriceOfMode(mode))) applyAutoGenModeChange(mode);
}

function warningOf(mode: AutoGenMode) {
  const { videoAutoGenWarningAccepted, autoGenWarningAccepted } = store.getState().setting.chat;
  if (mode === 'video') {
    if (videoAutoGenWarningAccepted) return null;
    return { message: i18n.t('videoGeneration.confirm.autoGen'), accept: setVideoAutoGenWarningAccepted };
  }
  if (autoGenWarningAccepted) return null;
  return {
    message: i18n.t('chatInput.autoGenConfirmMessage', { mode: labelOfMode(mode) }),
    accept: setAutoGenWarningAccepted,
  };
}

/** A mode that this version does not know shows by its own name. */
export function labelOfMode(mode: AutoGenMode) {
  const option = AUTO_GEN_OPTIONS.find(one => one.mode === mode);
  return option ? i18n.t(option.labelKey) : mode;
}
