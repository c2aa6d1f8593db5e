/*
 * Creates one chat object for a screen and ties it to the screen's life: entered once a user is
 * signed in, left on sign-out or unmount, and told about each change of focus. The chat acts on
 * the screen through a set of functions for scrolling, navigation and the settings panel. The
 * returned list ref has to be attached to the message list, since scroll calls do nothing while it
 * is empty.
 */
import { type Href, router, useFocusEffect } from 'expo-router';
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { api } from '@/helpers/net/api';
import { setInlineSettingsOpen } from '@/redux/chatSlice';
import { store, useAppDispatch, useAppSelector } from '@/redux/store';
import { createChat } from '@/services/chat/createChat';
import { goBack } from '@/services/goBack';

export interface MessageListHandle {
  scrollToEnd(options: { animated: boolean }): void;
  scrollToOffset(options: { offset: number; animated: boolean }): void;
  scrollBy(distance: number): void;
  /** Scrolls to the end unless the reader has scrolled away from it. */
  stayAtEnd(): void;
}

export function useLoadChatScreen(chatId: string) {
  const list = useRef<MessageListHandle | null>(null);
  const isSignedIn = useAppSelector(state => Boolean(state.auth.user));
  const dock = useDockedSettings();
  // The initializer runs only on the first render, so a later change of `chatId` doesn't create
  // another chat.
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

function useDockedSettings() {
  const { isInlineSettingsCapable } = useLayoutContext();
  const dispatch = useAppDispatch();
  // The chat keeps the function from the first render, which must therefore read the current
  // layout from a ref.
  const hasRoom = useRef(isInlineSettingsCapable);
  useEffect(() => {
    hasRoom.current = isInlineSettingsCapable;
  }, [isInlineSettingsCapable]);
  useEffect(() => {
    // Only a stored false keeps the panel closed; a missing setting counts as true.
    dispatch(setInlineSettingsOpen(store.getState().setting.chat?.alwaysShowSettings ?? true));
    return () => void dispatch(setInlineSettingsOpen(false));
  }, [dispatch]);
  return () => {
    if (hasRoom.current) dispatch(setInlineSettingsOpen(true));
    return hasRoom.current;
  };
}

const handsOf = (list: RefObject<MessageListHandle | null>, dockSettings: () => boolean) => ({
  scrollToEnd: () => list.current?.scrollToEnd({ animated: false }),
  scrollToStart: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  scrollBy: (distance: number) => list.current?.scrollBy(distance),
  stayAtEnd: () => list.current?.stayAtEnd(),
  push: (route: Href) => router.push(route),
  replace: (route: Href) => router.replace(route),
  back: () => goBack('/chats'),
  dockSettings,
});
