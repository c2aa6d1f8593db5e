/*
 * Loads the chapter and arc summaries of a chat and returns them from the Redux store, together
 * with loading state and the model that writes each kind. The load runs once a user is known, and
 * again when the user object is replaced. Its results are read from the store, not from the load
 * itself. A ref records whether somebody is waiting for the summaries, and this decides if a
 * branch conflict may be put to the user or is merely reported as an error.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { addBranchToPath, isOtherBranchOpenError } from '@/helpers/net/chatBranches';
import { listChaptersWithoutArc } from '@/helpers/story/storyMemory';
import { chooseSummaryModelKey, findSummaryModel } from '@/helpers/story/summaryCost';
import { useAppSelector } from '@/redux/store';
import { resolveBranchConflict } from '@/services/chat/branchConflict';
import { loadSummaries } from '@/services/chat/memory/summaries';
import { ARC_SUMMARY_KIND, CHAPTER_SUMMARY_KIND } from '@/services/chat/memory/summaryKinds';
import type { ChatInfo } from '@/types/chat';
import type { LlmModel } from '@/types/llm';

export function useChatMemory(
  { _id: chatId, _chatHistoryId, settings, messageCount }: ChatInfo,
  models: readonly LlmModel[],
  isOpen: boolean,
) {
  const chapters = useAppSelector(({ chat }) => chat.chapters);
  const arcs = useAppSelector(({ chat }) => chat.arcs);
  const user = useAppSelector(({ auth }) => auth.user);
  /** Whether the user is waiting for the summaries. Only then may the load ask which branch to open. */
  const isAwaited = useRef(isOpen);
  const { error, isLoading, reload } = useServerRecord({
    key: `${chatId} ${_chatHistoryId}`,
    enabled: user !== null,
    load: async () => {
      const read = () =>
        Promise.all([loadSummaries(CHAPTER_SUMMARY_KIND, chatId), loadSummaries(ARC_SUMMARY_KIND, chatId)]);
      try {
        await read();
      } catch (error) {
        // A load in the background passes the conflict on as an error, so no question appears
        // while the memory is closed.
        if (!isOtherBranchOpenError(error) || !isAwaited.current) throw error;
        // If the conflict isn't resolved, the load fails with its first error. That keeps the
        // error recognizable as a branch conflict, so onOpen can try again.
        await resolveBranchConflict(addBranchToPath(`chats/${chatId}`)).catch(() => Promise.reject(error));
        await read();
      } finally {
        // Permission to ask lasts for one load, whether it succeeds or fails; retry and onOpen
        // grant it anew.
        isAwaited.current = false;
      }
      return true;
    },
  });
  // The profile is reloaded after a summary run, so the summaries are reloaded with it.
  const known = useRef(user);
  const lookAgain = useEffectEvent(reload);
  useEffect(() => {
    // The first user after null is skipped, since that change already enables the load above.
    if (known.current && user && known.current !== user) void lookAgain();
    known.current = user;
  }, [user]);

  const retry = () => {
    isAwaited.current = true;
    return reload();
  };
  const onOpen = useEffectEvent(() => {
    // A running load reads the ref only when it fails, so setting it now still lets that load ask.
    if (isLoading) isAwaited.current = true;
    else if (error && isOtherBranchOpenError(error)) void retry();
  });
  useEffect(() => {
    if (isOpen) onOpen();
  }, [isOpen]);

  const writer = (kind: 'chapter' | 'arc') => {
    const key = chooseSummaryModelKey(kind, settings, models);
    return { key, model: findSummaryModel(models, key) };
  };
  // The error and loading state are reported only while there is nothing to show, so a failed or
  // slow reload doesn't hide summaries that are already there.
  return {
    chatId,
    branchId: _chatHistoryId,
    messageCount,
    settings,
    models,
    chapters,
    arcs,
    uncovered: listChaptersWithoutArc(chapters, arcs),
    writer: { chapter: writer('chapter'), arc: writer('arc') },
    error: chapters.length || arcs.length ? null : error,
    isLoading: isLoading && !chapters.length && !arcs.length,
    reload: retry,
  };
}

export type ChatMemory = ReturnType<typeof useChatMemory>;
