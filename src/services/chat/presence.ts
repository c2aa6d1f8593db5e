import { AppState, type AppStateStatus } from 'react-native';
import { store } from '@/redux/store';
import type { ChatDesk } from './desk';

const HEARTBEAT_MS = 30_000;

interface Options {
  /** The application is back; a reply was being told when it left, or nothing was. */
  onReturn: (wasTelling: boolean) => void;
}

/** Tells the server that the player is in the chat, as long as the application is in front. */
export function keepPresence({ api, path, isCurrent }: ChatDesk, { onReturn }: Options) {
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
      onReturn(wasStreaming);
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
