import { router, useLocalSearchParams } from 'expo-router';
import { useEffect } from 'react';
import { ScrollProvider } from '@/components/shell/ScrollProvider';
import { useAppSelector } from '@/redux/store';
import { isLive } from '@/services/chat/archive';
import { ArchivedChat } from './ArchivedChat';
import { ChatProvider } from './ChatContext';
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
  const { restart, update } = useLocalSearchParams<{ restart?: string; update?: string }>();
  const status = useAppSelector(state => state.chat.chatInfo?.history?.archiveStatus);
  const isLoaded = useAppSelector(state => state.chat.chatInfo?._id === chatId);

  // Other screens ask for a fresh start or for the newest version of the story by a parameter, once.
  useEffect(() => {
    if (!restart) return;
    router.setParams({ restart: undefined });
    void chat.restart();
  }, [chat, restart]);
  useEffect(() => {
    if (!update || !isLoaded) return;
    router.setParams({ update: undefined });
    void chat.askUpdateToLatest();
  }, [chat, update, isLoaded]);

  return <ChatProvider value={chat}>{isLive(status) ? <ChatLayout list={list} /> : <ArchivedChat />}</ChatProvider>;
}
