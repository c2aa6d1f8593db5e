/*
 * Follows the archive status of the open branch and requests its restoration. While the status is
 * neither live nor `archiving`, the chat is fetched at a fixed interval and put in the store,
 * where the watcher sees a new status, stops the timer and reports a branch that is live again.
 * `stop` ends both the watcher and the timer.
 */
import { i18n } from '@/config/i18n';
import { asApiError } from '@/helpers/net/apiTypes';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { ChatInfo } from '@/types/chat';
import type { ChatSession } from './chatSession';

const POLL_MS = 5000;

/**
 * A missing status counts as live.
 */
export const isBranchUnarchived = (status: string | undefined) => !status || status === 'hot';

export function pollArchivedBranch(session: ChatSession, { onLive }: { onLive: () => void }) {
  const { api, path, change, screen, isOpen, watch } = session;
  let timer: ReturnType<typeof setInterval> | undefined;
  // Starts as true, so that a branch that is live from the beginning doesn't trigger `onLive`.
  let wasLive = true;

  function leave() {
    clearInterval(timer);
    screen.replace('/chats');
  }

  async function look(branch: string | undefined) {
    const answer = await api.get<ChatInfo>(path()).catch(() => null);
    const current = store.getState().chat.chatInfo;
    // The answer is dropped if another branch was opened while it was on its way.
    if (answer && isOpen() && current?._chatHistoryId === branch) store.dispatch(setChatInfo(answer.data));
  }

  const end = watch(
    ({ chat: { chatInfo } }) => [chatInfo?._chatHistoryId, chatInfo?.history?.archiveStatus],
    (branch, status) => {
      clearInterval(timer);
      if (isBranchUnarchived(status)) {
        change({ isRestoring: false });
        if (!wasLive && branch) onLive();
        wasLive = true;
        return;
      }
      wasLive = false;
      if (status === 'archiving') return leave();
      timer = setInterval(() => void look(branch), POLL_MS);
    },
  );

  return {
    async restoreArchivedChat() {
      const branch = store.getState().chat.chatInfo?._chatHistoryId;
      if (!branch) return;
      change({ isRestoring: true });
      try {
        // After a successful request, `isRestoring` stays true until the watcher sees a live
        // status.
        await api.post(path(`histories/${branch}/restore`));
      } catch (error) {
        change({ isRestoring: false });
        showMessage(asApiError(error).message || i18n.t('recycleBin.restoreFailed'), 'error');
      }
    },
    stop() {
      end();
      clearInterval(timer);
    },
  };
}
