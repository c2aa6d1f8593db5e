import type { ChatHistory, ChatInfo } from '@/types/chat';
import type { Store } from '../collections';
import type { Branch, StoredChat } from './records';

/** A chat as the application reads it: the chat, its open branch and what that is played with, in one record. */
export function chatInfo(store: Store, { _id, _storylineId, _chatHistoryId, createdAt }: StoredChat): ChatInfo {
  const branch = store.branches.need(_chatHistoryId);
  const { play, messages, chapters } = branch;
  const storyline = store.storylines.get(_storylineId);
  const isOutdated = (storyline?.version ?? 0) > (play.storylineSnapshot?.version ?? 0);
  return {
    ...play,
    _id,
    _storylineId,
    storylineName: play.storylineSnapshot?.title,
    _chatHistoryId,
    history: historyOf(branch),
    messageCount: messages.length,
    chapterCount: chapters.length,
    latestMessage: messages.at(-1),
    llm: store.llms.get(play._llmId),
    narratorVoice: store.voices.get(play._narratorTTSVoiceId),
    updateStatus: isOutdated ? 'outdated' : undefined,
    createdAt,
    updatedAt: branch.updatedAt,
  };
}

export const historyOf = ({
  _id,
  name,
  archiveStatus,
  visualNovelVisibility,
  createdAt,
}: Branch): Partial<ChatHistory> & Pick<Branch, 'visualNovelVisibility'> => ({
  _id,
  name,
  archiveStatus,
  visualNovelVisibility,
  createdAt,
});
