import { createObservable } from '../flow/observable';
import { escapeRegExp } from '../text/escapeRegExp';
import { asApiError } from './apiTypes';
import { formatQueryString } from './buildUrl';

/** A branch is an alternative continuation of the story. */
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

/** ID of the chat that has switched to another branch, for example on another device. */
export const idOfChatWithChangedBranch = createObservable('');

const chatsWithBranchDialog = new Set<string>();

/**
 * Keeps the current branch while the player chooses one, even if the chat is loaded again. Returns the function to end
 * this.
 */
export function keepBranchDuringBranchChoice(chatId: string) {
  chatsWithBranchDialog.add(chatId);
  return () => void chatsWithBranchDialog.delete(chatId);
}

/** Undefined if the server doesn't expect the branch in requests. */
export const getShownBranch = (chatId: string) => places.get(chatId)?.branch;

export interface BranchRequestOptions {
  /** ID of the branch that the request is for; by default, the branch that the page shows. */
  branch?: string;
  /**
   * ID of the last message or reply that the page knows. The server refuses the call if the story has continued since.
   */
  after?: string;
}

/**
 * Adds the branch to the path of a chat request. Another device may have opened a different branch, and without this
 * parameter the server would write to that one. Long operations keep the path that they started with.
 */
export function addBranchToPath(path: string, { branch, after }: BranchRequestOptions = {}) {
  const place = places.get(CHAT.exec(path)?.[1] ?? '');
  if (!place) return path;
  const wants = (name: string) => place.expects.includes(name) && !new RegExp(`[?&]${escapeRegExp(name)}=`).test(path);
  const query = formatQueryString({
    branch: wants('branch') ? (branch ?? place.branch) : undefined,
    after: wants('after') ? after : undefined,
  });
  return query ? `${path}${path.includes('?') ? '&' : '?'}${query}` : path;
}

/** Whether a call was refused because the story has newer messages than this page. */
export const isChatOutdatedError = (error: unknown) => asApiError(error).data === 'STORY_WENT_ON';

/** Whether a call was refused because another branch of the chat is open. */
export const isOtherBranchOpenError = (error: unknown) => asApiError(error).data === 'OTHER_BRANCH';

export function parseBranchFromUrl(address: string) {
  const chatId = CHAT.exec(address)?.[1];
  const branch = /[?&]branch=([^&]+)/.exec(address)?.[1];
  return chatId && branch ? { chatId, branch: decodeURIComponent(branch) } : null;
}

export function updateBranchFromResponse(method: string, path: string, answer: unknown, sent?: unknown) {
  if (movePlace(method, path, sent)) return;
  const isShown = method === 'GET' ? /^\/?chats\/[^/?]+$/.test(path) : method === 'POST' && path === 'chats';
  const chat = isShown ? (answer as { data?: Known | null } | null)?.data : null;
  if (!chat?._id || !chat._chatHistoryId || chatsWithBranchDialog.has(chat._id)) return;
  const before = places.get(chat._id);
  if (chat.expects?.length) places.set(chat._id, { branch: chat._chatHistoryId, expects: chat.expects });
  else places.delete(chat._id);
  if (method === 'GET' && before && before.branch !== chat._chatHistoryId) idOfChatWithChangedBranch.set(chat._id);
}

/**
 * Stores the new branch as soon as the user opens it, because further requests are sent before the chat has been
 * reloaded.
 */
function movePlace(method: string, path: string, sent: unknown) {
  const [, chatId = '', isNew] = /^\/?chats\/([^/?]+)(\/branch)?(?:\?|$)/.exec(path) ?? [];
  const place = places.get(chatId);
  const branch = (sent as Known | undefined)?._chatHistoryId;
  if (method === 'POST' && isNew) return places.delete(chatId);
  if (method !== 'PUT' || !branch || !place) return false;
  places.set(chatId, { ...place, branch });
  return true;
}
