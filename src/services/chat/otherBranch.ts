import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { placeNamedIn, shownBranch } from '@/helpers/net/chatPlaces';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import { askSelection } from '@/services/ask';
import type { ChatInfo } from '@/types/chat';

type Place = NonNullable<ReturnType<typeof placeNamedIn>>;

/** One question a chat, however many calls were refused. */
const questions = new Map<string, Promise<void>>();

/**
 * On another device another branch of this story was opened. Resolves when the one that is played here is open again, and
 * rejects when the player goes over to the other, or leaves it at that.
 */
export async function askForBranch(address = '') {
  const place = placeNamedIn(address);
  // Whatever was begun in a branch that the player has left here, too, is over.
  if (!place || shownBranch(place.chatId) !== place.branch) throw new Error('This branch was left.');
  const { chatId } = place;
  const question = questions.get(chatId) ?? ask(place).finally(() => questions.delete(chatId));
  questions.set(chatId, question);
  return question;
}

/** Answers whether the branch is open again; one that was deleted elsewhere can't be. */
async function reopen({ chatId, branch }: Place) {
  try {
    await api.put(`chats/${chatId}`, { _chatHistoryId: branch });
    return true;
  } catch (error) {
    if (asApiError(error).status !== 404) throw error;
    return false;
  }
}

async function ask({ chatId, branch }: Place) {
  const way = await askSelection({
    title: i18n.t('chat.otherBranch.question'),
    options: [
      { key: 'here', title: i18n.t('chat.otherBranch.here') },
      { key: 'there', title: i18n.t('chat.otherBranch.there') },
    ],
  });
  const isBack = way === 'here' && (await reopen({ chatId, branch }));
  if (isBack) return;
  if (way) {
    // An open chat hears that it has moved, and shows the other branch.
    const { data } = await api.get<ChatInfo>(`chats/${chatId}`);
    if (store.getState().chat.chatInfo?._id === chatId) store.dispatch(setChatInfo(data));
  }
  throw new Error('This branch was left.');
}
