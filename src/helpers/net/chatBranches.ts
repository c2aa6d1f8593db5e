import { createObservable } from '../flow/observable';
import { escapeRegExp } from '../text/escapeRegExp';
import { queryText } from './address';
import { asApiError } from './apiTypes';

/** Where a page stands in a chat, and what the server wants to be told of that. */
interface ChatPlace {
  branch: string;
  expects: readonly string[];
}

interface Known {
  _id?: string;
  _chatHistoryId?: string;
  expects?: readonly string[];
}

const places = new Map<string, ChatPlace>();
const CHAT = /(?:^\/?|\/api\/)chats\/([^/?]+)/;

/** The chat that has turned out to be in another branch than this page knew. */
export const movedChat = createObservable('');

/** Chats whose player is being asked which branch to play. */
const asked = new Set<string>();

/**
 * Until the answer is there, the page stays in the branch that it shows, whatever is read of the chat meanwhile. Answers
 * the function that ends this.
 */
export function stayInPlace(chatId: string) {
  asked.add(chatId);
  return () => void asked.delete(chatId);
}

/** The branch of a chat that this page shows; undefined where the server does not care. */
export const shownBranch = (chatId: string) => places.get(chatId)?.branch;

export interface Moment {
  /** Where it is not the one that the page shows. */
  branch?: string;
  /** The newest message that the page knows, or its newest reply: the call is for a story that ends with it. */
  after?: string;
}

/**
 * The path of a call about a chat, with the branch it is meant for: on another device another one may be open by now, and
 * the server would write there. What goes on for longer keeps the path it began with.
 */
export function withBranch(path: string, { branch, after }: Moment = {}) {
  const place = places.get(CHAT.exec(path)?.[1] ?? '');
  if (!place) return path;
  const wants = (name: string) => place.expects.includes(name) && !new RegExp(`[?&]${escapeRegExp(name)}=`).test(path);
  const query = queryText({
    branch: wants('branch') ? (branch ?? place.branch) : undefined,
    after: wants('after') ? after : undefined,
  });
  return query ? `${path}${path.includes('?') ? '&' : '?'}${query}` : path;
}

/** Whether a call was refused because the story has more by now than the page knew. */
export const isStoryAhead = (error: unknown) => asApiError(error).data === 'STORY_WENT_ON';

/** Whether a call was refused because another branch of its chat is open by now. */
export const isOtherBranchOpen = (error: unknown) => asApiError(error).data === 'OTHER_BRANCH';

/** The chat and the branch that an address names. */
export function placeNamedIn(address: string) {
  const chatId = CHAT.exec(address)?.[1];
  const branch = /[?&]branch=([^&]+)/.exec(address)?.[1];
  return chatId && branch ? { chatId, branch: decodeURIComponent(branch) } : null;
}

/** Takes up where a chat is, from the answers that a page shows it by; who names a branch asks for something else. */
export function learnPlace(method: string, path: string, answer: unknown, sent?: unknown) {
  if (movePlace(method, path, sent)) return;
  const isShown = method === 'GET' ? /^\/?chats\/[^/?]+$/.test(path) : method === 'POST' && path === 'chats';
  const chat = isShown ? (answer as { data?: Known | null } | null)?.data : null;
  if (!chat?._id || !chat._chatHistoryId || asked.has(chat._id)) return;
  const before = places.get(chat._id);
  if (chat.expects?.length) places.set(chat._id, { branch: chat._chatHistoryId, expects: chat.expects });
  else places.delete(chat._id);
  if (method === 'GET' && before && before.branch !== chat._chatHistoryId) movedChat.set(chat._id);
}

/** Whoever opens another branch here is in it at once: the next calls come before the chat has been read again. */
function movePlace(method: string, path: string, sent: unknown) {
  const [, chatId = '', isNew] = /^\/?chats\/([^/?]+)(\/branch)?(?:\?|$)/.exec(path) ?? [];
  const place = places.get(chatId);
  const branch = (sent as Known | undefined)?._chatHistoryId;
  if (method === 'POST' && isNew) return places.delete(chatId);
  if (method !== 'PUT' || !branch || !place) return false;
  places.set(chatId, { ...place, branch });
  return true;
}
