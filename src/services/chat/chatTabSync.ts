/*
 * Tells other tabs when the newest messages of a chat have changed, and runs `catchUp` when
 * another tab reports the chat that is current here. Changes of the store and of the chat's state
 * both lead to `look`, which compares content keys.
 */
import { openChannelBetweenTabs } from '@/helpers/device/window/otherTabs';
import { createObservable } from '@/helpers/flow/observable';
import type { ChatSession } from './chatSession';
import { createStoryContentKey, type MessageList } from './messages/messages';

const heard = createObservable('');
const tabs = openChannelBetweenTabs<string>('chats', chatId => heard.set(chatId));

interface Options {
  isUnsaved: (message: MessageList[number]) => boolean;
  catchUp: () => Promise<void>;
}

export function syncChatAcrossTabs(
  { chatId, messages, state, isCurrent, watch }: ChatSession,
  { isUnsaved, catchUp }: Options,
) {
  let isTelling = false;
  let known: string | null = null;
  let seen: MessageList | null = null;

  function look() {
    const list = messages.get();
    // During a reply or with unsaved messages, `known` keeps the old key, so the change is told
    // once the list has settled.
    if (isTelling || !list.length || !state.get().hasNewest || list.some(isUnsaved)) return;
    if (list === seen) return;
    seen = list;
    const now = createStoryContentKey(list.slice(0, 10));
    // The first key is only a baseline; loading a chat tells nobody.
    if (known !== null && now !== known) tabs.tell(chatId);
    known = now;
  }

  const ends = [
    watch(
      ({ chat }) => [chat.streaming || chat.localStreaming],
      now => {
        isTelling = now;
        look();
      },
    ),
    state.subscribe(look),
    heard.subscribe(() => {
      if (heard.get() === chatId && isCurrent()) void catchUp();
    }),
  ];
  return () => {
    for (const end of ends) end();
  };
}
