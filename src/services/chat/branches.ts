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

/** The archive status of a branch; a branch without one is live. */
export const normalizeArchiveStatus = (status: ArchiveStatus | '' | undefined): ArchiveStatus => status || 'hot';

/** Whether a branch is on its way to cold storage or back: until it arrives it can neither be opened nor moved. */
export const isInFlight = (history: Partial<ChatHistory> | undefined) =>
  ['archiving', 'restoring'].includes(normalizeArchiveStatus(history?.archiveStatus));

/** Makes another branch of a chat the one that is played. */
export async function switchBranch(server: ApiClient, { chatId, historyId }: BranchRef) {
  await flushChatSettings(chatId);
  await retryIfNoResponse(() => server.put(`chats/${chatId}`, { _chatHistoryId: historyId }));
}

/** Brings a branch back from cold storage; answers how far that is. */
export async function restoreBranch(server: ApiClient, { chatId, historyId }: BranchRef): Promise<ArchiveStatus> {
  const path = `chats/${chatId}/histories/${historyId}/restore`;
  const { data } = await server.post<Partial<ChatHistory> | null>(path);
  return data?.archiveStatus || 'restoring';
}

/** Where the server has the branch; undefined when nobody can say. */
export async function statusOfBranch(server: Pick<ApiClient, 'get'>, { chatId, historyId }: BranchRef) {
  const path = `chats/${chatId}/histories/${historyId}/status`;
  const answer = await server.get<Partial<ChatHistory> | null>(path).catch(() => null);
  return answer?.data?.archiveStatus;
}

interface Options {
  /** The branches in flight, as the list has them at that moment. */
  read: () => BranchRef[];
  write: (branch: BranchRef, archiveStatus: ArchiveStatus) => void;
  server: Pick<ApiClient, 'get'>;
  clock?: Clock;
}

/** Asks again and again where the branches in flight are. The function returned ends it. */
export function followBranches({ read, write, server, clock = systemClock }: Options) {
  /** Which round has told of a branch last: a slow answer must not undo a newer one. */
  const told = new Map<string, number>();

  async function ask(branch: BranchRef, round: number) {
    const { historyId } = branch;
    const status = await statusOfBranch(server, branch);
    if (!status || (told.get(historyId) ?? 0) > round) return;
    told.set(historyId, round);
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
