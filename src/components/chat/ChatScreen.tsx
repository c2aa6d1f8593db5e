/*
 * Decides what the chat route shows: nothing until the lock state is known, the lock screen, or
 * the page itself. The page loads the chat and shares it through `ChatProvider`, then shows the
 * signed-out view, the layout or the archived view. `RouteRequests` sits inside the same provider,
 * because it turns URL parameters into calls on the loaded chat.
 */
import { router } from 'expo-router';
import { useEffect } from 'react';
import { ChatLockScreen } from '@/components/chatDialogs/ChatLockScreen';
import { useBiometricGate } from '@/components/kit/useBiometricGate';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { ScrollProvider } from '@/components/layout/ScrollProvider';
import { useAppSelector } from '@/redux/store';
import { isBranchUnarchived } from '@/services/chat/archive';
import { ArchivedChat } from './ArchivedChat';
import { ChatProvider, useChat, useChatState } from './ChatContext';
import { ChatLayout } from './ChatLayout';
import { SignedOutChat } from './SignedOutChat';
import { useLoadChatScreen } from './useLoadChatScreen';

export function ChatScreen() {
  const { _chatId } = useRouteParams<{ _chatId: string }>();
  const { locked, isKnown, unlock, label } = useBiometricGate('chats', 'Unlock chat');
  // Both early returns leave `ChatPage` unmounted, so its loading hook does not run before the
  // gate is open.
  if (!isKnown) return null;
  if (locked) return <ChatLockScreen unlock={unlock} label={label} />;
  // The key mounts a new page for another chat id, so that no component state carries over between
  // chats.
  return (
    <ScrollProvider key={_chatId}>
      <ChatPage chatId={_chatId} />
    </ScrollProvider>
  );
}

function ChatPage({ chatId }: { chatId: string }) {
  const { chat, list } = useLoadChatScreen(chatId);
  const status = useAppSelector(state => state.chat.chatInfo?.history?.archiveStatus);
  // A missing user counts as signed out only once sign-in has settled; before that the signed-out
  // view would flash.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  return (
    <ChatProvider value={chat}>
      <RouteRequests />
      {isSignedOut ? <SignedOutChat /> : isBranchUnarchived(status) ? <ChatLayout list={list} /> : <ArchivedChat />}
    </ChatProvider>
  );
}

/**
 * Handles URL parameters with which other screens restart the chat or update it to the story's newest version. Each is
 * used once.
 */
function RouteRequests() {
  const { restart, askUpdateToLatest } = useChat();
  const params = useRouteParams<{ restart?: string; update?: string }>();
  const isLoaded = useChatState(state => state.messages !== null);
  useEffect(() => {
    if (!params.restart) return;
    // Cleared before the call, so that a later run of the effect finds no parameter and does not
    // restart again.
    router.setParams({ restart: undefined });
    void restart();
  }, [restart, params.restart]);
  useEffect(() => {
    // Unlike a restart, the update waits for the messages. The parameter stays in the URL until
    // `isLoaded` runs the effect again.
    if (!params.update || !isLoaded) return;
    router.setParams({ update: undefined });
    void askUpdateToLatest();
  }, [askUpdateToLatest, params.update, isLoaded]);
  return null;
}
