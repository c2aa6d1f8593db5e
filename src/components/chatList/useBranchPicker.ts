/*
 * Drives a picker for the branches of a chat: it loads and searches them, and opens, switches to
 * or restores the one the user chooses. A choice goes through `choose`, which allows one action at
 * a time. Branches whose archive status is still changing are polled, and each new status is
 * written into the loaded rows and passed on to the caller.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { useSearchText } from '@/components/kit/form/useSearchText';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { i18n } from '@/config/i18n';
import { PAGE_SIZE_SM } from '@/constants/lists';
import { api } from '@/helpers/net/api';
import { asApiError, isCanceledError } from '@/helpers/net/apiTypes';
import { setLoading } from '@/redux/appSlice';
import { useAppDispatch } from '@/redux/store';
import { isBranchStatusChanging, normalizeArchiveStatus, restoreBranch, switchBranch } from '@/services/chat/branches';
import { showMessage } from '@/services/dialogs';
import type { ArchiveStatus, ChatHistory, ChatInfo } from '@/types/chat';
import { usePollBranchArchiving } from './usePollBranchArchiving';

interface HistoryPage {
  data?: ChatHistory[];
  hasNext?: boolean;
}

interface Options {
  onClose: () => void;
  onMoved?: (historyId: string, archiveStatus: ArchiveStatus) => void;
}

const NEWEST_FIRST = { pageSize: PAGE_SIZE_SM, sortBy: 'createdAt', sortOrder: 'desc', period: 'all' };

export function useBranchPicker(chat: ChatInfo, { onClose, onMoved }: Options) {
  const dispatch = useAppDispatch();
  const chatId = chat._id;
  // The chat may come with its branch filled in or with just the branch's id.
  const currentId = chat.history?._id ?? chat._chatHistoryId;
  const { text, setText, term, isTyping } = useSearchText({ pauseWhenEmpty: 0 });
  const [busyId, setBusyId] = useState<string | null>(null);

  // Loading waits while the user is typing. A new term then changes the key and so starts a new
  // list.
  const list = usePagedList<ChatHistory>({
    key: `${chatId} ${term}`,
    enabled: !isTyping,
    async load(page = 1, signal) {
      const params = { ...NEWEST_FIRST, page, search: term || undefined };
      const url = `chats/${chatId}/histories`;
      const { data: answer } = await api.get<HistoryPage>(url, { params, signal }).catch(complain);
      const items = answer.data ?? [];
      // A further page needs both `hasNext` and a full page. A page that comes back short ends the
      // list even if the server reports more.
      return { items, next: answer.hasNext && items.length >= PAGE_SIZE_SM ? page + 1 : undefined };
    },
  });

  // Replaces the row by a changed copy, so that React sees the new status. The caller is told even
  // if the branch isn't among the loaded rows.
  function move(historyId: string, archiveStatus: ArchiveStatus) {
    list.setItems(rows => rows.map(row => (row._id === historyId ? { ...row, archiveStatus } : row)));
    onMoved?.(historyId, archiveStatus);
  }
  // Worked out anew in each render, so a branch leaves the polling as soon as `move` has given it
  // a settled status.
  const moving = list.items.filter(isBranchStatusChanging).map(({ _id }) => ({ chatId, historyId: _id }));
  usePollBranchArchiving(moving, ({ historyId }, archiveStatus) => move(historyId, archiveStatus));

  /** The chat screen hides the loading overlay once it has loaded the branch. */
  function open() {
    dispatch(setLoading(true));
    onClose();
    router.navigate({ pathname: '/chats/[_chatId]', params: { _chatId: chatId, restart: 'true' } });
  }

  // Restoring only starts here and the picker stays open. The status in the answer goes into the
  // row, and if it is a changing one, polling follows it from there.
  async function restore(historyId: string) {
    move(historyId, await restoreBranch(api, { chatId, historyId }));
    showMessage(i18n.t('chat.pickerRestoreStarted'), 'info');
  }

  // The overlay goes up before the request. On failure it must come down here, as no chat screen
  // will open to hide it; the rethrown error skips `open` and reaches `choose`.
  async function play(historyId: string) {
    dispatch(setLoading(true));
    await switchBranch(api, { chatId, historyId }).catch(error => {
      dispatch(setLoading(false));
      throw error;
    });
    open();
  }

  async function choose(history: ChatHistory) {
    const { _id, archiveStatus } = history;
    // Ignores the press while another choice is running or while this branch is moving in or out
    // of the archive.
    if (busyId || isBranchStatusChanging(history)) return;
    const isArchived = normalizeArchiveStatus(archiveStatus) === 'archived';
    // The current branch is already active, so it opens without a request. If it is archived, it
    // has to be restored like any other.
    if (!isArchived && _id === currentId) return open();
    setBusyId(_id);
    // `fail` turns the error into a message and so swallows it, which lets the next line free the
    // picker.
    await (isArchived ? restore(_id) : play(_id)).catch(fail);
    setBusyId(null);
  }

  // Tests the typed text and not the delayed term, so the current branch loses its place at the
  // top with the first letter.
  const items = text ? list.items : withFirst(list.items, currentId);
  return { histories: { ...list, items }, text, setText, currentId, busyId, choose };
}

/**
 * Moves the given branch to the front and keeps the order of the rest: a, b, c with b becomes b,
 * a, c. If it isn't loaded yet, the order stays as it was.
 */
const withFirst = (histories: readonly ChatHistory[], id: string) => [
  ...histories.filter(({ _id }) => _id === id),
  ...histories.filter(({ _id }) => _id !== id),
];

const fail = (error: unknown) => showMessage(asApiError(error).message || i18n.t('common.somethingWentWrong'), 'error');

/**
 * Cancelled requests are normal when the search changes, so they aren't logged. The error is
 * thrown on in both cases; the return type `never` keeps the awaited answer free of undefined.
 */
function complain(error: unknown): never {
  if (!isCanceledError(error)) console.error('Error fetching chat histories:', error);
  throw error;
}
