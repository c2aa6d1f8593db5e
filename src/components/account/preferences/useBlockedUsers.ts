import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSearchText } from '@/components/kit/form/useSearchText';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { askConfirmation, say } from '@/services/ask';
import type { PublicUser } from '@/types/common';

export type BlockedUser = Pick<PublicUser, 'username' | 'cover'> & { _id: string };
interface Answer {
  users?: BlockedUser[];
  totalPages?: number;
  total?: number;
}

const PAGE_SIZE = 20;

/** Whom the reader has blocked, found by their names. */
export function useBlockedUsers() {
  const { t } = useTranslation();
  const userId = useAppSelector(state => state.auth.user?._id);
  const { text, setText, term } = useSearchText();
  const [count, setCount] = useState(0);
  const { setItems, ...list } = usePagedList<BlockedUser>({
    key: `${userId} ${term}`,
    enabled: userId !== undefined,
    async load(page = 1, signal) {
      const params = { page, pageSize: PAGE_SIZE, ...(term && { search: term }) };
      const { data } = await api.get<Answer>('auth/block', { params, signal });
      const { users = [], totalPages = 1, total = users.length } = data ?? {};
      if (!term) setCount(total);
      return { items: users, total, next: page < totalPages ? page + 1 : undefined };
    },
  });

  const unblock = async ({ _id }: BlockedUser) => {
    const isMeant = await askConfirmation({
      message: t('blockedlist.confirm'),
      confirmText: t('blockedlist.unblock'),
      cancelText: t('common.cancel'),
    });
    if (!isMeant) return;
    try {
      await api.put(`users/${_id}/unblock`);
      setItems(users => users.filter(user => user._id !== _id));
      setCount(known => Math.max(0, known - 1));
      say(t('blockedlist.unblocked'));
    } catch {
      say(t('blockedlist.unblockFailed'), 'error');
    }
  };
  return { ...list, count, text, search: setText, unblock };
}
export type BlockedUsers = ReturnType<typeof useBlockedUsers>;
