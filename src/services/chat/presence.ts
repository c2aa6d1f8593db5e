import { AppState, type AppStateStatus } from 'react-native';
import { store } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';
import type { ChatSession } from './chatSession';

const HEARTBEAT_MS = 30_000;

interface Options {
  /**
   * Called when the player returns to the application; `wasTelling` is true if a reply was streaming when they left it.
   */
  onReturn: (wasTelling: boolean) => void;
  /** Called when the server has newer messages than the page shows. */
  onMore: () => void;
}

/** Tells the server that the player is in the chat, while the application is in the foreground. */
export function reportPresence({ api, path, isCurrent, branch, messages }: ChatSession, { onReturn, onMore }: Options) {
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
    // The server may have returned another branch, whose messages can't be compared.
    if (!newest || !chat?.latestMessage || branch() === undefined || chat._chatHistoryId !== branch()) return;
    if (createLastReplyKey(chat.latestMessage) !== createLastReplyKey(newest)) onMore();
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

const createLastReplyKey = ({ _id, choices }: Message) => `${_id} ${choices.at(-1)?._id}`;
