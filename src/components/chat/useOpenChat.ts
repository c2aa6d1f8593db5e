import { type Href, router, useFocusEffect } from 'expo-router';
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { createChat } from '@/services/chat/createChat';
import { goBack } from '@/services/goBack';

/** What the message list lets others do with it. */
export interface ListHandle {
  scrollToEnd(options: { animated: boolean }): void;
  scrollToOffset(options: { offset: number; animated: boolean }): void;
}

/** The chat of this screen: loaded as soon as somebody is signed in, and left with the screen. */
export function useOpenChat(chatId: string) {
  const list = useRef<ListHandle | null>(null);
  const isSignedIn = useAppSelector(state => Boolean(state.auth.user));
  const [chat] = useState(() => createChat({ chatId, api, screen: handsOf(list) }));

  useEffect(() => {
    if (!isSignedIn) return;
    chat.enter();
    return chat.leave;
  }, [chat, isSignedIn]);

  useFocusEffect(
    useCallback(() => {
      chat.setFocused(true);
      return () => chat.setFocused(false);
    }, [chat]),
  );

  return { chat, list };
}

const handsOf = (list: RefObject<ListHandle | null>) => ({
  scrollToEnd: () => list.current?.scrollToEnd({ animated: false }),
  scrollToStart: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  push: (route: Href) => router.push(route),
  replace: (route: Href) => router.replace(route),
  back: () => goBack('/chats'),
  dockSettings: () => false,
});
