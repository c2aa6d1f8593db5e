import { type Clock, systemClock } from '@/helpers/flow/clock';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { retryIfNoResponse } from '@/helpers/net/retries';
import { flushChatSettings } from '@/services/settings/chatSettings';
import type { ArchiveStatus, ChatHistory } from '@/types/chat';

const ASK_EVERY_MS = 6000;

export interface BranchRef {
  chatId: string;
  historyId: string;
}

/** The archive status of a branch; branches without one are live. */
export const normalizeArchiveStatus = (status: ArchiveStatus | '' | undefined): ArchiveStatus => status || 'hot';

/** Whether a branch is being archived or restored; until that is finished, it can't be opened or moved. */
export const isBranchStatusChanging = (history: Partial<ChatHistory> | undefined) =>
  ['archiving', 'restoring'].includes(normalizeArchiveStatus(history?.archiveStatus));

export async function switchBranch(server: ApiClient, { chatId, historyId }: BranchRef) {
  await flushChatSettings(chatId);
  await retryIfNoResponse(() => server.put(`chats/${chatId}`, { _chatHistoryId: historyId }));
}

export async function restoreBranch(server: ApiClient, { chatId, historyId }: BranchRef): Promise<ArchiveStatus> {
  const path = `chats/${chatId}/histories/${historyId}/restore`;
  const { data } = await server.post<Partial<ChatHistory> | null>(path);
  return data?.archiveStatus || 'restoring';
}

/** The archive status on the server; undefined if it is unknown. */
export async function loadArchiveStatusOfBranch(server: Pick<ApiClient, 'get'>, { chatId, historyId }: BranchRef) {
  const path = `chats/${chatId}/histories/${historyId}/status`;
  const answer = await server.get<Partial<ChatHistory> | null>(path).catch(() => null);
  return answer?.data?.archiveStatus;
}

interface Options {
  /** Returns the branches that are being archived or restored now. */
  read: () => BranchRef[];
  write: (branch: BranchRef, archiveStatus: ArchiveStatus) => void;
  server: Pick<ApiClient, 'get'>;
  clock?: Clock;
}

export function pollBranchStatuses({ read, write, server, clock = systemClock }: Options) {
  /** A slow response must not overwrite the status from a newer one. */
  const lastRoundByBranch = new Map<string, number>();

  async function ask(branch: BranchRef, round: number) {
    const { historyId } = branch;
    const status = await loadArchiveStatusOfBranch(server, branch);
    if (!status || (lastRoundByBranch.get(historyId) ?? 0) > round) return;
    lastRoundByBranch.set(historyId, round);
    write(branch, status);
  }

  let timer: unknown;
  const wait = (round: number) => {
    timer = clock.set(() => {
      wait(round + 1);
      for (const branch of read()) void ask(branch, round);
    }, ASK_EVERY_MS);
  };
  wait(1);
  return () => clock.clear(timer);
}
