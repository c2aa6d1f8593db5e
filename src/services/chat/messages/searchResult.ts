import type { MessageJumpTarget } from '@/types/requests';

type Show = (target: MessageJumpTarget) => unknown;

/** The chat that is in front, and the message that another one is to open at. */
let open: { chatId: string; show: Show } | null = null;
let waiting: { chatId: string; target: MessageJumpTarget } | null = null;

/**
 * The open chat waits here for the message that a search, the saved messages or a chapter lead to. The function returned
 * ends it, unless another chat has taken the place.
 */
export function setSearchResultCallback(chatId: string, show: Show) {
  const mine = { chatId, show };
  open = mine;
  return () => {
    if (open === mine) open = null;
  };
}

/** Shows a message in its chat. False when that is not open: then it shows the message as soon as it is. */
export function showSearchResult(chatId: string, target: MessageJumpTarget): boolean {
  const isOpen = open?.chatId === chatId;
  waiting = isOpen ? null : { chatId, target };
  if (isOpen) open?.show(target);
  return isOpen;
}

/** The message that a chat which opens just now was opened for. */
export function takeSearchResult(chatId: string): MessageJumpTarget | null {
  const target = waiting?.chatId === chatId ? waiting.target : null;
  waiting = null;
  return target;
}
