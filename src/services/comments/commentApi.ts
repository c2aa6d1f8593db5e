/*
 * Wraps the comment endpoints in functions that return plain values instead of responses. Lists,
 * threads and replies are read through `globalApi`, changes go through `api`, and a list can be
 * read through `api` as well when it must be fresh. The subject, a storyline or character, is
 * added to list requests and new comments; its absence also changes the page size, the edit URL
 * and how a deletion is reported. Most changes return the record from the response or undefined,
 * so callers must manage without one. Failed requests reject, as nothing is caught here.
 */
import { COMMENTS_PAGE_SIZE, type CommentSort, REPLIES_PAGE_SIZE } from '@/constants/comments';
import { PAGE_SIZE_SM } from '@/constants/lists';
import type { ApiClient } from '@/helpers/net/apiTypes';
import type { CommentGif, UserComment, UserCommentThread, VoteType } from '@/types/comment';

export interface CommentSubject {
  _storylineId?: string;
  _characterId?: string;
}

export interface CommentContent {
  content: string;
  spoiler: boolean;
  gif: CommentGif | null;
}

export interface CommentApiClients {
  api: Pick<ApiClient, 'get' | 'post' | 'put' | 'delete'>;
  globalApi: Pick<ApiClient, 'get'>;
}

interface Page {
  data?: UserComment[];
  totalCount?: number;
}
type Kept = (UserComment & { data?: UserComment }) | undefined;

/** The changed comment in a response. Some servers wrap it in another object, others don't return it. */
const recordIn = (data: Kept) => {
  // Handles both { data: comment } and a bare comment. An object without an `_id`, such as a mere
  // status, counts as no record.
  const record = data?.data ?? data;
  return record?._id ? record : undefined;
};

/**
 * Leaves out `gif` entirely when there is none, instead of sending null.
 */
const sent = ({ content, spoiler, gif }: CommentContent) => ({ content, spoiler, ...(gif && { gif }) });

/** Without `about`, the calls use the URLs of the page that shows a single thread. */
export function createCommentApi({ api, globalApi }: CommentApiClients, about?: CommentSubject) {
  // Must be the size used for the replies already shown, because page numbers only fit together if
  // all pages have the same length.
  const repliesPerPage = about ? REPLIES_PAGE_SIZE : PAGE_SIZE_SM;
  return {
    /** After the user has commented, the main server is asked, because the others get new comments later. */
    async list(page: number, sort: CommentSort, signal: AbortSignal, isFresh = false) {
      const params = { ...about, page, pageSize: COMMENTS_PAGE_SIZE, sort };
      const { data } = await (isFresh ? api : globalApi).get<Page>('userComments/table', { params, signal });
      return { comments: data?.data ?? [], total: data?.totalCount ?? 0 };
    },
    thread: async (id: string, signal?: AbortSignal) =>
      (await globalApi.get<UserCommentThread | undefined>(`userComments/${id}/thread`, { signal })).data,
    async replies(id: string, page: number, sort: CommentSort) {
      // The sort order is sent only together with a subject; on a single thread's page the
      // argument has no effect.
      const params = { page, pageSize: repliesPerPage, ...(about && { sort }) };
      const { data } = await globalApi.get<Page>(`userComments/${id}/replies`, { params });
      const total = data?.totalCount ?? 0;
      // Pages count from 0. With 5 replies per page and 13 in total, page 1 leaves more to load
      // (10 < 13), but page 2 doesn't (15 < 13 is false).
      const hasMore = (page + 1) * repliesPerPage < total;
      // `paging.page` is the next page to request, not the one just loaded.
      return { replies: data?.data ?? [], paging: { page: page + 1, total, hasMore } };
    },
    say: async (words: CommentContent, _userId: string) =>
      recordIn((await api.post<Kept>('userComments', { ...sent(words), ...about, _userId })).data),
    reply: async (id: string, words: CommentContent) =>
      recordIn((await api.post<Kept>(`userComments/${id}/reply`, sent(words))).data),
    vote: async (_id: string, vote: VoteType) =>
      recordIn((await api.post<Kept>('userComments/vote', { _id, vote })).data),
    // Only the text can be edited; the spoiler mark has its own call, and the GIF isn't sent.
    edit: async (id: string, content: string) =>
      recordIn((await api.put<Kept>(`userComments/${id}${about ? '/edit' : ''}`, { content })).data),
    async remove(id: string) {
      type Removed = { data?: { totalDeletedCount?: number; contentReplaced?: boolean } };
      const { data } = await api.delete<Removed | undefined>(`userComments/${id}`);
      // A missing count or a count of 0 is taken as 1, the comment itself. Without a subject the
      // comment always keeps its place, whatever the server says about `contentReplaced`.
      return { count: data?.data?.totalDeletedCount || 1, keepsPlace: !about || Boolean(data?.data?.contentReplaced) };
    },
    markSpoiler: async (id: string, spoiler: boolean) =>
      recordIn((await api.put<Kept>(`userComments/${id}/spoiler`, { spoiler })).data),
    // Unlike the other changes, this resolves to the raw response and not to a comment.
    pin: (id: string, pinned: boolean) => api.put(`userComments/${id}/pin`, { pinned }),
  };
}
