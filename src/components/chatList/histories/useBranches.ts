/*
 * Supplies the branches of a chat page by page, along with their query, the search and the size of
 * the bin. Query and search term form the parameters, which are part of the list key. Branches in
 * the middle of archiving or restoring are polled, and each status that arrives is written back
 * into its row. The current branch is moved to the top just before the result is returned.
 */
import { useState } from 'react';
import { useSearchText } from '@/components/kit/form/useSearchText';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { i18n } from '@/config/i18n';
import { PAGE_SIZE_SM } from '@/constants/lists';
import { api } from '@/helpers/net/api';
import { isBranchStatusChanging, normalizeArchiveStatus } from '@/services/chat/branches';
import { showMessage } from '@/services/dialogs';
import type { ArchiveStatus, ChatHistory, ChatInfo } from '@/types/chat';
import { usePollBranchArchiving } from '../usePollBranchArchiving';
import { createBranchRequestParams, createDefaultBranchQuery } from './branchQuery';

interface HistoryPage {
  data?: ChatHistory[];
  hasNext?: boolean;
  totalCount?: number;
}

/**
 * Messages for the two statuses in which a move can end; the statuses in between have none.
 */
const ARRIVED: Partial<Record<ArchiveStatus, string>> = {
  archived: 'chatSettings.history.archiveDone',
  hot: 'chatSettings.history.restoreDone',
};

export function useBranches({ _id: chatId, _chatHistoryId: currentId }: ChatInfo) {
  const [query, setQuery] = useState(createDefaultBranchQuery);
  const { text, setText, term, isTyping } = useSearchText({ pauseWhenEmpty: 0 });
  const params = createBranchRequestParams(query, term);
  const path = `chats/${chatId}/histories`;
  const list = usePagedList<ChatHistory>({
    key: `${chatId} ${currentId} ${JSON.stringify(params)}`,
    enabled: !isTyping,
    // The next page is counted from the one asked for: page 1 with `hasNext` leads to page 2, and
    // without it the list ends.
    async load(page = 1, signal) {
      const { data } = await api.get<HistoryPage>(path, {
        params: { ...params, page, pageSize: PAGE_SIZE_SM },
        signal,
      });
      return { items: data.data ?? [], next: data.hasNext ? page + 1 : undefined, total: data.totalCount };
    },
  });
  const bin = useServerRecord({
    key: `${chatId} ${currentId}`,
    // The count is the number of entries in the answer, or 0 if it carries no data.
    load: async signal => (await api.get<{ data?: ChatHistory[] }>(`${path}/trash`, { signal })).data.data?.length ?? 0,
  });
  // Reloads the bin and the list together, since deleting or recovering a branch alters both. The
  // returned promise covers the list alone.
  const refresh = () => {
    void bin.reload();
    return list.refresh();
  };
  useOnReturnToScreen(refresh);

  // Patches a loaded row in place without a request; an id that is not loaded changes nothing.
  const change = (historyId: string, changes: Partial<ChatHistory>) =>
    list.setItems(rows => rows.map(row => (row._id === historyId ? { ...row, ...changes } : row)));
  const moving = list.items.filter(isBranchStatusChanging).map(({ _id }) => ({ chatId, historyId: _id }));
  usePollBranchArchiving(moving, ({ historyId }, status) => {
    // The old status has to be read before `change` overwrites it, as it tells which way the
    // branch was moving.
    const before = normalizeArchiveStatus(list.items.find(({ _id }) => _id === historyId)?.archiveStatus);
    const text = ARRIVED[status];
    // A move is announced when it reaches its own goal: from `restoring` that is `hot`, otherwise
    // `archived`. A branch that goes from `archiving` back to `hot` is therefore updated without a
    // message.
    const isThere = status === (before === 'restoring' ? 'hot' : 'archived');
    if (text && isThere) showMessage(i18n.t(text));
    change(historyId, { archiveStatus: status });
  });

  // Looks among the loaded rows only, so a current branch on a later page comes to the top once
  // that page is there.
  const current = list.items.filter(({ _id }) => _id === currentId);
  const items = [...current, ...list.items.filter(({ _id }) => _id !== currentId)];
  return { list: { ...list, items }, refresh, change, text, setText, query, setQuery, binned: bin.value ?? 0 };
}
