import { router, useLocalSearchParams } from 'expo-router';
import { useEffect } from 'react';
import { ScrollProvider } from '@/components/shell/ScrollProvider';
import { useAppSelector } from '@/redux/store';
import { isLive } from '@/services/chat/archive';
import type { OpenChat } from '@/services/chat/createChat';
import { ArchivedChat } from './ArchivedChat';
import { ChatProvider, useChat, useChatState } from './ChatContext';
import { ChatLayout } from './ChatLayout';
import { useOpenChat } from './useOpenChat';

/** One chat, played turn by turn. */
export function ChatScreen() {
  const { _chatId } = useLocalSearchParams<{ _chatId: string }>();
  return (
    <ScrollProvider key={_chatId}>
      <ChatPage chatId={_chatId} />
    </ScrollProvider>
  );
}

function ChatPage({ chatId }: { chatId: string }) {
  const { chat, list } = useOpenChat(chatId);
  const status = useAppSelector(state => state.chat.chatInfo?.history?.archiveStatus);
  return (
    <ChatProvider value={chat}>
      <RouteRequests />
      {isLive(status) ? <ChatLayout list={list} /> : <ArchivedChat />}
    </ChatProvider>
  );
}

/** Other screens ask for a fresh start, or for the newest version of the story, by a parameter that holds once. */
function RouteRequests() {
  const { restart, askUpdateToLatest } = useChat() as OpenChat;
  const params = useLocalSearchParams<{ restart?: string; update?: string }>();
  const isLoaded = useChatState(state => state.messages !== null);
  useEffect(() => {
    if (!params.restart) return;
    router.setParams({ restart: undefined });
    void restart();
  }, [restart, params.restart]);
  useEffect(() => {
    if (!params.update || !isLoaded) return;
    router.setParams({ update: undefined });
    void askUpdateToLatest();
  }, [askUpdateToLatest, params.update, isLoaded]);
  return null;
}
