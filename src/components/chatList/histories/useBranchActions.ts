import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { palette } from '@/constants/palette';
import { systemAlert } from '@/helpers/device/systemAlert';
import { api } from '@/helpers/net/api';
import { deleteForGood } from '@/helpers/net/twice';
import { whatFailed } from '@/helpers/net/whatFailed';
import { setLoading } from '@/redux/appSlice';
import { setChatInfo } from '@/redux/chatSlice';
import { store, useAppDispatch } from '@/redux/store';
import { askConfirmation, say } from '@/services/ask';
import { isInFlight, normalizeArchiveStatus, restoreBranch } from '@/services/chat/branches';
import { flushChatSettings } from '@/services/settings/chatSettings';
import type { ChatHistory } from '@/types/chat';
import type { HistoriesProps } from './ChatHistories';
import type { useBranches } from './useBranches';

const isPlayable = ({ archiveStatus }: ChatHistory) => normalizeArchiveStatus(archiveStatus) === 'hot';

const RED = { color: palette.red[275] };

/** What a player does with one branch of a chat. Each asks where something could be lost, and says what failed. */
export function useBranchActions(
  {
    chatInfo,
    onSettingsUpdate,
    onLeaveBranch,
    onChangeHistory,
    onDeleteChatHistory,
    onDeleteLastHistory,
  }: HistoriesProps,
  { list, refresh, setStatus }: Pick<ReturnType<typeof useBranches>, 'list' | 'refresh' | 'setStatus'>,
) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { _id: chatId, _chatHistoryId: currentId, storylineSnapshot } = chatInfo;
  const pathOf = ({ _id }: ChatHistory) => `chats/${chatId}/histories/${_id}`;
  const nameOf = ({ name }: ChatHistory) => name || storylineSnapshot?.title || '';

  const ask = (branch: ChatHistory, question: string, confirm: string, confirmStyle?: typeof RED) =>
    askConfirmation({
      message: t(`chatSettings.history.${question}`, { name: nameOf(branch) }),
      confirmText: t(`chatSettings.history.${confirm}`),
      confirmStyle,
    });

  /** Shows at once where the branch is going; when the server refuses, it was never under way. */
  async function move(branch: ChatHistory, on: 'archiving' | 'restoring', send: () => Promise<typeof on | undefined>) {
    const before = normalizeArchiveStatus(branch.archiveStatus);
    setStatus(branch._id, on);
    try {
      setStatus(branch._id, (await send()) || on);
      return true;
    } catch (error) {
      setStatus(branch._id, before);
      say(whatFailed(error), 'error');
      return false;
    }
  }

  async function archive(branch: ChatHistory) {
    if (!(await ask(branch, 'archiveChatHistoryConfirm', 'archive'))) return;
    const isCurrent = branch._id === currentId;
    if (isCurrent && !(await onLeaveBranch())) return;
    const isGone = await move(branch, 'archiving', async () => {
      if (isCurrent) await flushChatSettings(chatId);
      const { data } = await api.post<{ archiveStatus?: 'archiving' } | undefined>(`${pathOf(branch)}/archive`);
      return data?.archiveStatus;
    });
    if (isGone && isCurrent) router.replace('/chats');
  }

  async function restore(branch: ChatHistory) {
    if (!(await ask(branch, 'restoreChatHistoryConfirm', 'restore'))) return;
    await move(
      branch,
      'restoring',
      () => restoreBranch(api, { chatId, historyId: branch._id }) as Promise<'restoring'>,
    );
  }

  async function newestOther() {
    const params = { page: 1, pageSize: 50, sortBy: 'createdAt', sortOrder: 'desc', period: 'all' };
    const answer = await api.get<{ data?: ChatHistory[] }>(`chats/${chatId}/histories`, { params }).catch(() => null);
    return answer?.data.data?.find(isPlayable);
  }

  async function remove(branch: ChatHistory) {
    if (!(await ask(branch, 'deleteChatHistoryConfirm', 'delete', RED))) return;
    dispatch(setLoading(true));
    try {
      const isCurrent = branch._id === currentId;
      // Afterwards they would land in the branch that takes its place.
      if (isCurrent) await flushChatSettings(chatId);
      const gone = await deleteForGood<{ chatDeleted?: boolean }>(pathOf(branch));
      if (gone?.chatDeleted) return onDeleteLastHistory();
      if (!isCurrent) {
        await refresh();
        return await onDeleteChatHistory();
      }
      await onLeaveBranch({ isGone: true });
      const next = list.items.find(one => one._id !== branch._id && isPlayable(one)) ?? (await newestOther());
      if (next) await onChangeHistory(next);
      else onDeleteLastHistory();
    } catch (error) {
      systemAlert(whatFailed(error));
    } finally {
      dispatch(setLoading(false));
    }
  }

  async function rename(branch: ChatHistory, name: string) {
    try {
      await api.put(pathOf(branch), { name });
    } catch (error) {
      systemAlert(whatFailed(error));
      return false;
    }
    const { chatInfo: now } = store.getState().chat;
    if (now?._id === chatId && now._chatHistoryId === branch._id) {
      dispatch(setChatInfo({ ...now, history: { ...now.history, name } }));
    }
    list.setItems(rows => rows.map(row => (row._id === branch._id ? { ...row, name } : row)));
    void refresh();
    return true;
  }

  async function copySettings(branch: ChatHistory) {
    // Whether a branch is played for honor is its own affair.
    const { honorMode: _, ...settings } = branch.chatSnapshot?.settings ?? {};
    if (!(await ask(branch, 'copySettingsConfirm', 'copy'))) return;
    if (!Object.keys(settings).length) return say(t('chatSettings.history.copySettingsEmpty'), 'error');
    if (await onSettingsUpdate(settings, true, true)) say(t('chatSettings.history.copySettingsDone'));
  }

  async function open(branch: ChatHistory) {
    if (isInFlight(branch)) return say(t('chatSettings.history.branchBusy'), 'info');
    if (normalizeArchiveStatus(branch.archiveStatus) === 'archived') return restore(branch);
    return (await onLeaveBranch()) && onChangeHistory(branch);
  }

  return { open, rename, copySettings, archive, restore, remove, nameOf };
}
