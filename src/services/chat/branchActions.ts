/*
 * Implements what a user can do with a branch of a chat: open, rename, archive, restore, delete it
 * or copy its settings. The actions that need confirmation ask first. Then they send the request,
 * and bring the list, the screen and the store in line with the result. Archiving and restoring
 * show the new status before the server answers and correct it afterwards. Since dialogs and
 * requests take time, the screen and the list are read again through `now` rather than kept from
 * the start.
 */
import { router } from 'expo-router';
import { i18n } from '@/config/i18n';
import { palette } from '@/constants/palette';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { isNoResponseError } from '@/helpers/net/networkError';
import { deleteRecordIfExists, retryIfNoResponse } from '@/helpers/net/retries';
import { setLoading } from '@/redux/appSlice';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { askConfirmation, showMessage } from '@/services/dialogs';
import { flushChatSettings } from '@/services/settings/chatSettings';
import type { ArchiveStatus, ChatHistory, ChatInfo } from '@/types/chat';
import type { OnSettingsUpdate } from '@/types/settingsTabs';
import { isBranchStatusChanging, loadArchiveStatusOfBranch, normalizeArchiveStatus, restoreBranch } from './branches';

export interface BranchListCallbacks {
  chatInfo: ChatInfo;
  onSettingsUpdate: OnSettingsUpdate;
  /** Called before the current branch changes; resolves to false if that must not happen. */
  onLeaveBranch: (how?: { isGone?: boolean }) => Promise<boolean>;
  onChangeHistory: (history: Pick<ChatHistory, '_id'>) => Promise<unknown>;
  /** Called when a branch other than the current one was deleted. */
  onDeleteChatHistory: () => unknown;
  /**
   * Also called when no branch that can be opened is left after a deletion.
   */
  onDeleteLastHistory: () => void;
}

interface BranchList {
  items: readonly ChatHistory[];
  change: (historyId: string, changes: Partial<ChatHistory>) => void;
  refresh: () => Promise<unknown>;
}

interface Tools {
  api: ApiClient;
  ask: typeof askConfirmation;
  say: typeof showMessage;
  alert: (message: string) => void;
  /** Returns the screen and its list as they are now, because they may have changed while a dialog was open. */
  now: () => { screen: BranchListCallbacks; list: BranchList };
}

const isPlayable = ({ archiveStatus }: ChatHistory) => normalizeArchiveStatus(archiveStatus) === 'hot';

const RED = { color: palette.red[275] };

export function createBranchActions({ api, ask, say, alert, now }: Tools) {
  // Reads the chat anew on each call, so `isCurrent` and `pathOf` follow the chat that is shown at
  // that moment.
  const chat = () => now().screen.chatInfo;
  const isCurrent = ({ _id }: ChatHistory) => _id === chat()._chatHistoryId;
  const pathOf = ({ _id }: ChatHistory) => `chats/${chat()._id}/histories/${_id}`;
  const nameOf = ({ name }: ChatHistory) => name || chat().storylineSnapshot?.title || '';

  const confirm = (branch: ChatHistory, question: string, button: string, confirmStyle?: typeof RED) =>
    ask({
      message: i18n.t(`chatSettings.history.${question}`, { name: nameOf(branch) }),
      confirmText: i18n.t(`chatSettings.history.${button}`),
      confirmStyle,
    });

  // Shows the status `on` at once, then the one that the server reports. Resolves to whether the
  // change was made, even if its response was lost; otherwise the old status comes back and the
  // error is shown.
  async function changeStatusOptimistically(
    branch: ChatHistory,
    on: 'archiving' | 'restoring',
    send: () => Promise<ArchiveStatus | undefined>,
  ) {
    const { _id: chatId } = chat();
    const before = normalizeArchiveStatus(branch.archiveStatus);
    const show = (archiveStatus: ArchiveStatus) => now().list.change(branch._id, { archiveStatus });
    show(on);
    try {
      // The answer may contain no status; then `on` stays.
      show((await send()) || on);
      return true;
    } catch (error) {
      // Without a response it is unknown whether the request was processed, so the actual status
      // is loaded. After a real refusal this is skipped, and `found` is false.
      const found =
        isNoResponseError(error) && (await loadArchiveStatusOfBranch(api, { chatId, historyId: branch._id }));
      show(found || before);
      // A different status proves that the request got through: if `before` is `archived` and the
      // server now says `hot`, the restore worked and no error is shown. If it still says
      // `archived`, the error is reported.
      if (found && found !== before) return true;
      say(userErrorMessage(error), 'error');
      return false;
    }
  }

  async function archive(branch: ChatHistory) {
    if (!(await confirm(branch, 'archiveChatHistoryConfirm', 'archive'))) return;
    // Remembered now, because another branch may be open by the time the request is done.
    const wasCurrent = isCurrent(branch);
    if (wasCurrent && !(await now().screen.onLeaveBranch())) return;
    const isGone = await changeStatusOptimistically(branch, 'archiving', async () => {
      // Runs inside `send`, so that a failure to save also puts the old status back, and the
      // settings are saved before the branch is archived.
      if (wasCurrent) await flushChatSettings(chat()._id);
      return (await api.post<Partial<ChatHistory> | undefined>(`${pathOf(branch)}/archive`)).data?.archiveStatus;
    });
    if (isGone && wasCurrent) router.replace('/chats');
  }

  async function restore(branch: ChatHistory) {
    if (!(await confirm(branch, 'restoreChatHistoryConfirm', 'restore'))) return;
    await changeStatusOptimistically(branch, 'restoring', () =>
      restoreBranch(api, { chatId: chat()._id, historyId: branch._id }),
    );
  }

  /** The visible list is not enough: it may be filtered, or contain only branches that can't be opened. */
  async function findBranchToOpenAfterDelete() {
    const params = { page: 1, pageSize: 50, sortBy: 'createdAt', sortOrder: 'desc', period: 'all' };
    const path = `chats/${chat()._id}/histories`;
    // A failed request counts as no branch found.
    const answer = await api.get<{ data?: ChatHistory[] }>(path, { params }).catch(() => null);
    return answer?.data.data?.find(isPlayable);
  }

  // Shows the loading indicator until the next branch is open or an error is reported, since
  // `finally` also runs after the early returns.
  async function remove(branch: ChatHistory) {
    if (!(await confirm(branch, 'deleteChatHistoryConfirm', 'delete', RED))) return;
    store.dispatch(setLoading(true));
    try {
      const wasCurrent = isCurrent(branch);
      // Unsaved settings must be saved before the current branch is deleted; otherwise they would be written to the
      // next one.
      if (wasCurrent) await flushChatSettings(chat()._id);
      const gone = await deleteRecordIfExists<{ chatDeleted?: boolean }>(pathOf(branch), api);
      // Read after the request, so the next branch is chosen from the list as it is now.
      const { screen, list } = now();
      if (gone?.chatDeleted) return screen.onDeleteLastHistory();
      if (!wasCurrent) {
        await list.refresh();
        // Awaited here, so that a failure reaches the `catch` below and the loading indicator
        // stays on until the screen is done.
        return await screen.onDeleteChatHistory();
      }
      // The result is ignored: the branch no longer exists, so the screen can't refuse to leave
      // it.
      await screen.onLeaveBranch({ isGone: true });
      // Takes the first suitable branch of the visible list, and asks the server only if there is
      // none.
      const next =
        list.items.find(other => other._id !== branch._id && isPlayable(other)) ??
        (await findBranchToOpenAfterDelete());
      if (next) await screen.onChangeHistory(next);
      else screen.onDeleteLastHistory();
    } catch (error) {
      alert(userErrorMessage(error));
    } finally {
      store.dispatch(setLoading(false));
    }
  }

  // Resolves to whether the name was saved. Sending the same name twice has the same result as
  // sending it once, so the request can be repeated after a lost response.
  async function rename(branch: ChatHistory, name: string) {
    try {
      await retryIfNoResponse(() => api.put(pathOf(branch), { name }));
    } catch (error) {
      alert(userErrorMessage(error));
      return false;
    }
    const { chatInfo: open } = store.getState().chat;
    // The store holds the name of the open branch only, so it must not be touched for other
    // branches.
    if (open?._id === chat()._id && open._chatHistoryId === branch._id) {
      store.dispatch(setChatInfo({ ...open, history: { ...open.history, name } }));
    }
    now().list.change(branch._id, { name });
    // Not awaited: the row already has the new name, and the caller needn't wait for the reload.
    void now().list.refresh();
    return true;
  }

  async function copySettings(branch: ChatHistory) {
    // Honor mode belongs to each branch, so it is not copied.
    const { honorMode: _, ...settings } = branch.chatSnapshot?.settings ?? {};
    if (!(await confirm(branch, 'copySettingsConfirm', 'copy'))) return;
    if (!Object.keys(settings).length) return say(i18n.t('chatSettings.history.copySettingsEmpty'), 'error');
    // If the settings are not accepted, the model and the voice are left alone too, and no success
    // message appears.
    if (!(await now().screen.onSettingsUpdate(settings, true, true))) return;
    const isWhole = await copyModelAndVoice(branch);
    say(i18n.t(`chatSettings.history.${isWhole ? 'copySettingsDone' : 'copySettingsWithoutModel'}`));
  }

  /** Resolves to whether both were copied: a model may have been removed, or not be available to this user. */
  async function copyModelAndVoice({ chatSnapshot: { _llmId, _narratorTTSVoiceId } = {} }: ChatHistory) {
    // A voice of null is a value that can be copied; only undefined means that the snapshot has
    // none.
    if (!_llmId || _narratorTTSVoiceId === undefined) return false;
    const path = `chats/${chat()._id}`;
    const answer = await retryIfNoResponse(() => api.put<ChatInfo>(path, { _llmId, _narratorTTSVoiceId })).catch(
      () => null,
    );
    // The user may have opened another chat in the meantime, which this answer must not replace.
    if (answer?.data && store.getState().chat.chatInfo?._id === answer.data._id)
      store.dispatch(setChatInfo(answer.data));
    // Only a failed request gives null, so an answer without a body still counts as copied.
    return answer !== null;
  }

  let isEntering = false;
  async function open(branch: ChatHistory) {
    if (isBranchStatusChanging(branch)) return say(i18n.t('chatSettings.history.branchBusy'), 'info');
    // A branch that can't be played is offered for restoration and isn't opened afterwards.
    if (!isPlayable(branch)) return restore(branch);
    // Ignores a second press while the branch is opening, which would navigate back twice and close the chat.
    if (isEntering) return;
    isEntering = true;
    try {
      const { screen } = now();
      if (await screen.onLeaveBranch()) await screen.onChangeHistory(branch);
    } finally {
      // Reset even if leaving is refused or fails; otherwise no branch could be opened any more.
      isEntering = false;
    }
  }

  return { open, rename, copySettings, archive, restore, remove, nameOf };
}
