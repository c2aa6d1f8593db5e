import { type Href, router, useFocusEffect } from 'expo-router';
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { api } from '@/helpers/net/api';
import { setInlineSettingsOpen } from '@/redux/chatSlice';
import { store, useAppDispatch, useAppSelector } from '@/redux/store';
import { createChat } from '@/services/chat/createChat';
import { goBack } from '@/services/goBack';

/** What the message list lets others do with it. */
export interface ListHandle {
  scrollToEnd(options: { animated: boolean }): void;
  scrollToOffset(options: { offset: number; animated: boolean }): void;
  scrollBy(distance: number): void;
  /** Scrolls to the end unless the reader has scrolled away from it. */
  stayAtEnd(): void;
}

/** The chat of this screen: loaded as soon as somebody is signed in, and left with the screen. */
export function useOpenChat(chatId: string) {
  const list = useRef<ListHandle | null>(null);
  const isSignedIn = useAppSelector(state => Boolean(state.auth.user));
  const dock = useDock();
  const [chat] = useState(() => createChat({ chatId, api, screen: handsOf(list, dock) }));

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

/** Where there is room, the settings stand beside the chat: from the beginning, unless the player wants them away. */
function useDock() {
  const { isInlineSettingsCapable } = useLayoutContext();
  const dispatch = useAppDispatch();
  const hasRoom = useRef(isInlineSettingsCapable);
  useEffect(() => {
    hasRoom.current = isInlineSettingsCapable;
  }, [isInlineSettingsCapable]);
  useEffect(() => {
    dispatch(setInlineSettingsOpen(store.getState().setting.chat?.alwaysShowSettings ?? true));
    return () => void dispatch(setInlineSettingsOpen(false));
  }, [dispatch]);
  return () => {
    if (hasRoom.current) dispatch(setInlineSettingsOpen(true));
    return hasRoom.current;
  };
}

const handsOf = (list: RefObject<ListHandle | null>, dockSettings: () => boolean) => ({
  scrollToEnd: () => list.current?.scrollToEnd({ animated: false }),
  scrollToStart: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  scrollBy: (distance: number) => list.current?.scrollBy(distance),
  stayAtEnd: () => list.current?.stayAtEnd(),
  push: (route: Href) => router.push(route),
  replace: (route: Href) => router.replace(route),
  back: () => goBack('/chats'),
  dockSettings,
});
