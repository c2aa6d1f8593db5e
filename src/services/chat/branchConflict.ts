import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { getShownBranch, keepBranchDuringBranchChoice, parseBranchFromUrl } from '@/helpers/net/chatBranches';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { askSelection } from '@/services/dialogs';
import type { ChatInfo } from '@/types/chat';

type Place = NonNullable<ReturnType<typeof parseBranchFromUrl>>;

/** The player is asked only once, even if several calls were refused. */
const openQuestionsByChat = new Map<string, Promise<void>>();

/**
 * Asks the player which branch to use, because another device has opened a different branch of this chat. Resolves when
 * the branch of this device is open again, and rejects otherwise.
 */
export async function resolveBranchConflict(address = '') {
  const place = parseBranchFromUrl(address);
  // The player has left this branch on this device too, so the call is cancelled.
  if (!place || getShownBranch(place.chatId) !== place.branch) throw new Error('This branch was left.');
  const { chatId } = place;
  const question = openQuestionsByChat.get(chatId) ?? ask(place).finally(() => openQuestionsByChat.delete(chatId));
  openQuestionsByChat.set(chatId, question);
  return question;
}

/** Fails if the branch was deleted on another device. */
async function reopenBranch({ chatId, branch }: Place) {
  try {
    return (await api.put<ChatInfo | undefined>(`chats/${chatId}`, { _chatHistoryId: branch })).data;
  } catch (error) {
    if (asApiError(error).status !== 404) throw error;
    return null;
  }
}

const shownChat = (chatId: string) => {
  const { chatInfo } = store.getState().chat;
  return chatInfo?._id === chatId ? chatInfo : null;
};

async function ask(place: Place) {
  const { chatId, branch } = place;
  const before = shownChat(chatId);
  const showIfBranchChanged = (chat: ChatInfo | null | undefined) => {
    const shown = shownChat(chatId);
    if (chat && shown && shown._chatHistoryId !== chat._chatHistoryId) store.dispatch(setChatInfo(chat));
  };
  const leavePlace = keepBranchDuringBranchChoice(chatId);
  try {
    const way = await askSelection({
      title: i18n.t('chat.otherBranch.question'),
      options: [
        { key: 'here', title: i18n.t('chat.otherBranch.here') },
        { key: 'there', title: i18n.t('chat.otherBranch.there') },
      ],
    });
    const chat = way === 'here' ? await reopenBranch(place) : null;
    if (chat !== null) return showIfBranchChanged(chat?._chatHistoryId === branch ? chat : before);
    if (!way) showIfBranchChanged(before);
    else {
      leavePlace();
      // The player has chosen the other device's branch. Loading the chat makes its screen show that branch.
      const { data } = await api.get<ChatInfo>(`chats/${chatId}`);
      if (shownChat(chatId)) store.dispatch(setChatInfo(data));
    }
  } finally {
    leavePlace();
  }
  throw new Error('This branch was left.');
}
