import AsyncStorage from '@react-native-async-storage/async-storage';
import { sourceTokens, tokensInUse } from '@/helpers/story/storyMemory';
import { setArcs, setChapters, setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { Arc, Chapter } from '@/types/chat';
import type { Message } from '@/types/message';
import type { ChatSession } from '../chatSession';

/** Above this many messages a story without chapters is worth turning into some. */
const LONG_STORY = 80;
/** With fewer tokens left, the story will soon no longer fit. */
const LOW_CONTEXT = 1000;

/** What the newest reply would need to remember, counting summaries in place of the messages that they cover. */
export function usedContext(latest: Message | null, chapters: readonly Chapter[], arcs: readonly Arc[]) {
  const choice = latest?.choices[latest.choiceIndex ?? 0];
  const read = choice?.llmUsages?.[0]?.estimatedFullInputTokens ?? 0;
  return chapters.length ? read - sourceTokens(chapters) + tokensInUse(chapters, arcs) : read;
}

/** Knows the chat's chapters and arcs, and advises to use them before the story outgrows its model. */
export function adviseOnMemory({ chatId, api, path, change, isOpen, watch }: ChatSession) {
  let messageCount = 0;
  /** The branch whose chapters and arcs are in the store. */
  let loadedBranch: string | undefined;
  /** The limit at which the warning was shown last. */
  let warnedAt: number | null = null;

  async function loadChaptersAndArcs(branch: string) {
    try {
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
    const { contextLimit } = chatInfo.llm;
    // The player's own limit makes no model read more than it can.
    const limit = Math.min(Math.trunc(Number(chatInfo.settings?.contextLimitOverride)) || contextLimit, contextLimit);
    if (warnedAt !== null && limit > warnedAt) warnedAt = null;
    const used = usedContext(latestMessage, chapters, arcs);
    const left = limit - used;
    if (used <= 0 || left <= 0 || left >= LOW_CONTEXT || warnedAt !== null) return;
    warnedAt = limit;
    change({ prompt: 'context-low' });
  }

  async function checkSummaryRecommendation() {
    const { chatInfo } = store.getState().chat;
    if (!chatInfo || messageCount <= LONG_STORY || chatInfo.chapterCount) return;
    const isDismissed = await AsyncStorage.getItem(dismissedKey(chatId));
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
        if (!count || count === messageCount) return;
        messageCount = count;
        void checkSummaryRecommendation();
      },
    ),
  ];

  return {
    checkSummaryRecommendation: () => void checkSummaryRecommendation(),
    /** The chat has grown by so many messages since its record was read. */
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

/** The player does not want to hear of chapters in this chat again. */
export const dismissSummaryRecommendation = (chatId: string) =>
  AsyncStorage.setItem(dismissedKey(chatId), 'true').catch(() => {});
