import { AppState, type AppStateStatus } from 'react-native';
import { store } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';
import type { ChatSession } from './chatSession';

const HEARTBEAT_MS = 30_000;

interface Options {
  /** The application is back; a reply was being told when it left, or nothing was. */
  onReturn: (wasTelling: boolean) => void;
  /** The story has a newer end than the page shows. */
  onMore: () => void;
}

/** Tells the server that the player is in the chat, as long as the application is in front. */
export function keepPresence({ api, path, isCurrent, branch, messages }: ChatSession, { onReturn, onMore }: Options) {
  let app: AppStateStatus = AppState.currentState;
  let wasStreaming = false;

  async function sendPresence(inChatAt: string | null) {
    const status = store.getState().chat.chatInfo?.history?.archiveStatus;
    if (status && status !== 'hot') return null;
    const answer = await api.put<ChatInfo | undefined>(path(), { inChatAt }).catch(() => null);
    return answer?.data;
  }
  async function arrive() {
    const chat = await sendPresence(new Date().toISOString());
    const [newest] = messages.get();
    // A server that doesn't ask for the branch answers as it likes.
    if (!newest || !chat?.latestMessage || branch() === undefined || chat._chatHistoryId !== branch()) return;
    if (endOf(chat.latestMessage) !== endOf(newest)) onMore();
  }

  const changes = AppState.addEventListener('change', next => {
    const before = app;
    app = next;
    if (before === 'active' && next !== 'active') {
      const { streaming, localStreaming } = store.getState().chat;
      wasStreaming = streaming || localStreaming;
      void sendPresence(null);
    } else if (before !== 'active' && next === 'active') {
      onReturn(wasStreaming);
      wasStreaming = false;
      void arrive();
    }
  });
  void arrive();
  const heartbeat = setInterval(() => app === 'active' && isCurrent() && void arrive(), HEARTBEAT_MS);

  return () => {
    clearInterval(heartbeat);
    changes.remove();
    void sendPresence(null);
  };
}

/** The same for two records of a message that end with the same reply. */
const endOf = ({ _id, choices }: Message) => `${_id} ${choices.at(-1)?._id}`;
