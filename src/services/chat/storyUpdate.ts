/*
 * Offers an update when the story of a chat is outdated, but only to the user whose ID the
 * storyline carries. Agreeing leads to `askUpdateToLatest`, which may warn a second time;
 * declining either question postpones the update on the server. Both outcomes reload the chat
 * afterwards. The caller has to call `stop` to end the watching.
 */
import { i18n } from '@/config/i18n';
import { palette } from '@/constants/palette';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import { userErrorMessage } from '@/helpers/net/errorText';
import { setLoading } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { askConfirmation } from '@/services/dialogs';
import type { ChatSession } from './chatSession';

const askForUpdate = (question: string) =>
  askConfirmation({
    message: i18n.t(question),
    confirmText: i18n.t('chat.update'),
    cancelText: i18n.t('chat.later'),
    confirmStyle: { color: palette.white, fontWeight: 'normal' },
    cancelStyle: { color: palette.white },
  });

export function offerStoryUpdate(
  { api, path, messages, watch }: ChatSession,
  { reload }: { reload: () => Promise<void> },
) {
  // Reloads only after the request has succeeded. An error from either is shown here, so callers
  // can await this without catching.
  async function work(request: () => Promise<unknown>) {
    store.dispatch(setLoading(true));
    try {
      await request();
      await reload();
    } catch (error) {
      showSystemAlert(userErrorMessage(error));
    } finally {
      store.dispatch(setLoading(false));
    }
  }
  const updateToLatestNow = () => work(() => api.put(path('latest')));
  const postponeUpdate = () => work(() => api.put(path(), { updateLater: true }));

  /** Ask first if the chat has more than its opening message, because that would be lost. */
  async function askUpdateToLatest() {
    // With one message or none there is nothing to lose and the update starts at once; from two
    // on, the player has to agree.
    if (messages.get().length <= 1 || (await askForUpdate('chat.updateWarning'))) return updateToLatestNow();
    return postponeUpdate();
  }

  // The branch is watched although the callback doesn't use it, so that moving to another outdated
  // branch counts as a change too. Once the chat has `updateLater`, the offer is off.
  const stop = watch(
    ({ chat: { chatInfo }, auth: { user } }) => [
      chatInfo?.updateStatus === 'outdated' &&
        !chatInfo.updateLater &&
        Boolean(user) &&
        chatInfo.storylineSnapshot?._userId === user?._id,
      chatInfo?._chatHistoryId,
    ],
    async (isOffered, _branch) => {
      if (!isOffered) return;
      if (await askForUpdate('chat.updateAvailable')) await askUpdateToLatest();
      else await postponeUpdate();
    },
  );

  return { askUpdateToLatest, stop };
}
