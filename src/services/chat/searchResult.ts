import type { MessageJumpTarget } from '@/types/requests';

let callback: ((target: MessageJumpTarget) => void) | null = null;

/** The open chat waits here for the message that a search, the saved messages or a chapter lead to. */
export const setSearchResultCallback = (listener: typeof callback) => {
  callback = listener;
};

/** Answers whether a chat was there to show the message. */
export function showSearchResult(target: MessageJumpTarget) {
  callback?.(target);
  return callback !== null;
}
