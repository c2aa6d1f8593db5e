import type { MessageJumpTarget } from '@/types/requests';

type Show = (target: MessageJumpTarget) => unknown;

/** `open` is the chat that has the focus; `waiting` is the message that another chat shows when it opens. */
let open: { chatId: string; show: Show } | null = null;
let waiting: { chatId: string; target: MessageJumpTarget } | null = null;

/**
 * Registers the open chat to show messages chosen in the search, the saved messages or a chapter. The returned function
 * removes the registration, unless another chat has replaced it.
 */
export function setSearchResultCallback(chatId: string, show: Show) {
  const mine = { chatId, show };
  open = mine;
  return () => {
    if (open === mine) open = null;
  };
}

/** Shows a message in its chat. Returns false if the chat is not open; it then shows the message when it opens. */
export function showMessageInChat(chatId: string, target: MessageJumpTarget): boolean {
  const isOpen = open?.chatId === chatId;
  waiting = isOpen ? null : { chatId, target };
  if (isOpen) open?.show(target);
  return isOpen;
}

/** The message to show in a chat that is opening; null if there is none. */
export function takeMessageToShow(chatId: string): MessageJumpTarget | null {
  const target = waiting?.chatId === chatId ? waiting.target : null;
  waiting = null;
  return target;
}
