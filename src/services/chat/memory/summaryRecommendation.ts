/*
 * Decides when to advise the player to create summaries in an open chat session. Watchers on the
 * store load the chapters and arcs of the open branch, recheck the free context when something
 * that affects it changes, and follow the message count. The outcome is a prompt set through
 * change, either for a long chat without chapters or for a nearly full context. The closure
 * remembers the message count, the loaded branch and the last warning until stop ends the
 * watchers.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { countSummarisedTokens, countSummaryTokens } from '@/helpers/story/storyMemory';
import { setArcs, setChapters, setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { Arc, Chapter } from '@/types/chat';
import type { Message } from '@/types/message';
import type { ChatSession } from '../chatSession';

const MESSAGES_BEFORE_ADVICE = 80;
const MIN_FREE_TOKENS = 1000;

/** The tokens needed for the story after the newest reply; summaries replace the messages that they cover. */
export function countContextTokens(latest: Message | null, chapters: readonly Chapter[], arcs: readonly Arc[]) {
  // A reply without usage data gives 0 and, with chapters, possibly a negative result;
  // checkContextLow ignores both.
  const choice = latest?.choices[latest.choiceIndex ?? 0];
  const read = choice?.llmUsages?.[0]?.estimatedFullInputTokens ?? 0;
  return chapters.length ? read - countSummarisedTokens(chapters) + countSummaryTokens(chapters, arcs) : read;
}

export function recommendSummaries({ chatId, api, path, change, isOpen, watch }: ChatSession) {
  let messageCount = 0;
  // Until this equals the open branch, the stored chapters may belong to another one and would
  // give a wrong count.
  let loadedBranch: string | undefined;
  // The limit at which the player was warned, or null if a warning is still possible.
  let warnedContextLimit: number | null = null;

  async function loadChaptersAndArcs(branch: string) {
    try {
      // If either request fails, neither list is stored.
      const [chapters, arcs] = await Promise.all([
        api.get<{ chapters?: Chapter[] }>(path('chapters')),
        api.get<{ arcs?: Arc[] }>(path('arcs')),
      ]);
      if (!isOpen() || store.getState().chat.chatInfo?._chatHistoryId !== branch) return;
      loadedBranch = branch;
      store.dispatch(setChapters(chapters.data.chapters));
      store.dispatch(setArcs(arcs.data.arcs));
      checkContextLow();
    } catch (error) {
      console.error('Failed to load chapters/arcs:', error);
    }
  }

  function checkContextLow() {
    const { chatInfo, latestMessage, chapters, arcs } = store.getState().chat;
    if (!chatInfo?.llm?.contextLimit || !latestMessage || loadedBranch !== chatInfo._chatHistoryId) return;
    // An override of 6000 on a limit of 8000 gives 6000, and 9000 gives 8000. A missing, zero or
    // non-numeric override falls back to the model's limit.
    const { contextLimit } = chatInfo.llm;
    // The player can lower the model's context limit, but not raise it.
    const limit = Math.min(Math.trunc(Number(chatInfo.settings?.contextLimitOverride)) || contextLimit, contextLimit);
    // A raised limit gives room again, so the player may be warned once more.
    if (warnedContextLimit !== null && limit > warnedContextLimit) warnedContextLimit = null;
    const used = countContextTokens(latestMessage, chapters, arcs);
    const left = limit - used;
    // With a limit of 8000, 7400 used tokens leave 600 and prompt; 6900 leave 1100 and don't, nor
    // does a context that is already full.
    if (used <= 0 || left <= 0 || left >= MIN_FREE_TOKENS || warnedContextLimit !== null) return;
    warnedContextLimit = limit;
    change({ prompt: 'context-low' });
  }

  async function checkSummaryRecommendation() {
    const { chatInfo } = store.getState().chat;
    if (!chatInfo || messageCount <= MESSAGES_BEFORE_ADVICE || chatInfo.chapterCount) return;
    const isDismissed = await AsyncStorage.getItem(dismissedKey(chatId));
    // The chat may have been closed while the storage was read.
    if (!isDismissed && isOpen()) change({ prompt: 'summarization' });
  }

  const watches = [
    watch(
      ({ chat, auth }) => [auth.user?._id && chat.chatInfo?._chatHistoryId],
      branch => branch && void loadChaptersAndArcs(branch),
    ),
    watch(
      ({ chat: { chatInfo, latestMessage, chapters, arcs } }) => [
        latestMessage,
        chatInfo?.llm?.contextLimit,
        chatInfo?.settings?.contextLimitOverride,
        chapters,
        arcs,
      ],
      checkContextLow,
    ),
    watch(
      ({ chat }) => [chat.chatInfo?.messageCount],
      count => {
        // addMessages raises messageCount before it stores the same number, so its own change ends
        // here.
        if (!count || count === messageCount) return;
        messageCount = count;
        void checkSummaryRecommendation();
      },
    ),
  ];

  return {
    checkSummaryRecommendation: () => void checkSummaryRecommendation(),
    /** Counts messages that were added since the chat's record was loaded. */
    addMessages(count: number) {
      messageCount += count;
      const { chatInfo } = store.getState().chat;
      if (chatInfo?._id === chatId) store.dispatch(setChatInfo({ ...chatInfo, messageCount }));
    },
    stop() {
      for (const end of watches) end();
    },
  };
}

const dismissedKey = (chatId: string) => `summarization_modal_dismissed_${chatId}`;

/**
 * Only the presence of the value is checked later. A failed write is ignored, so the advice can
 * then appear again.
 */
export const dismissSummaryRecommendation = (chatId: string) =>
  AsyncStorage.setItem(dismissedKey(chatId), 'true').catch(() => {});
