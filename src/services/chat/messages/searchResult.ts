import type { MessageJumpTarget } from '@/types/requests';

type Show = (target: MessageJumpTarget) => unknown;

let shownChat: { chatId: string; show: Show } | null = null;
let waiting: { chatId: string; target: MessageJumpTarget } | null = null;

/**
 * Registers the open chat, so that messages chosen in the search, the saved messages or a chapter are shown there.
 * Returns the function to unregister it.
 */
export function setSearchResultCallback(chatId: string, show: Show) {
  const mine = { chatId, show };
  shownChat = mine;
  return () => {
    if (shownChat === mine) shownChat = null;
  };
}

/** Shows a message in its chat. Returns false if the chat is not open; it then shows the message when it opens. */
export function showMessageInChat(chatId: string, target: MessageJumpTarget): boolean {
  const isOpen = shownChat?.chatId === chatId;
  waiting = isOpen ? null : { chatId, target };
  if (isOpen) shownChat?.show(target);
  return isOpen;
}

export function takeMessageToShow(chatId: string): MessageJumpTarget | null {
  const target = waiting?.chatId === chatId ? waiting.target : null;
  waiting = null;
  return target;
}
