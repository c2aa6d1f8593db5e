import { AppState, type AppStateStatus } from 'react-native';
import { store } from '@/redux/store';
import type { ChatDesk } from './desk';

const HEARTBEAT_MS = 30_000;

interface Options {
  /** The application is back, and a reply was being told when it left. */
  onReturnToReply: () => void;
}

/** Tells the server that the player is in the chat, as long as the application is in front. */
export function keepPresence({ api, path, isCurrent }: ChatDesk, { onReturnToReply }: Options) {
  let app: AppStateStatus = AppState.currentState;
  let wasStreaming = false;

  function sendPresence(inChatAt: string | null) {
    const status = store.getState().chat.chatInfo?.history?.archiveStatus;
    if (!status || status === 'hot') api.put(path(), { inChatAt }).catch(() => {});
  }
  const arrive = () => sendPresence(new Date().toISOString());

  const changes = AppState.addEventListener('change', next => {
    const before = app;
    app = next;
    if (before === 'active' && next !== 'active') {
      const { streaming, localStreaming } = store.getState().chat;
      wasStreaming = streaming || localStreaming;
      sendPresence(null);
    } else if (before !== 'active' && next === 'active') {
      if (wasStreaming) onReturnToReply();
      wasStreaming = false;
      arrive();
    }
  });
  arrive();
  const heartbeat = setInterval(() => app === 'active' && isCurrent() && arrive(), HEARTBEAT_MS);

  return () => {
    clearInterval(heartbeat);
    changes.remove();
    sendPresence(null);
  };
}
