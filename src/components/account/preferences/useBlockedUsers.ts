/*
 * Loads blocked users in pages, optionally filtered by a search term, and removes a user from the
 * list after unblocking. The user id and term form the list key, while the overall count is kept
 * apart from the filtered list.
 */
import { useState } from 'react';
import { useSearchText } from '@/components/kit/form/useSearchText';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { unblock } from '@/services/unblock';
import type { PublicUser } from '@/types/common';

export type BlockedUser = Pick<PublicUser, 'username' | 'cover'> & { _id: string };
interface Answer {
  users?: BlockedUser[];
  totalPages?: number;
  total?: number;
}

const PAGE_SIZE = 20;

export function useBlockedUsers() {
  const userId = useAppSelector(state => state.auth.user?._id);
  const { text, setText, term } = useSearchText();
  const [count, setCount] = useState(0);
  const { setItems, ...list } = usePagedList<BlockedUser>({
    key: `${userId} ${term}`,
    enabled: userId !== undefined,
    async load(page = 1, signal) {
      const params = { page, pageSize: PAGE_SIZE, ...(term && { search: term }) };
      const { data } = await api.get<Answer>('auth/block', { params, signal });
      // Without a total, the length of this page stands in for it.
      const { users = [], totalPages = 1, total = users.length } = data ?? {};
      // A search that finds 3 of 50 users must leave the count at 50.
      if (!term) setCount(total);
      return { items: users, total, next: page < totalPages ? page + 1 : undefined };
    },
  });

  const release = async ({ _id }: BlockedUser) => {
    // A falsy result leaves both the row and the count as they were.
    if (!(await unblock(_id))) return;
    setItems(users => users.filter(user => user._id !== _id));
    setCount(known => Math.max(0, known - 1));
  };
  return { ...list, count, text, search: setText, unblock: release };
}
export type BlockedUsers = ReturnType<typeof useBlockedUsers>;
