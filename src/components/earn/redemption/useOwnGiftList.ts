/*
 * Loads the user's gifts page by page for PagedList and gives each gift a stable identity.
 */
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { api } from '@/helpers/net/api';
import type { GiftAllocation } from '@/types/redemption';

interface Options {
  userId: string | undefined;
  pageSize: number;
  /** Loads only the newest gifts. */
  isShort?: boolean;
}

/**
 * Falls back from one id to the other and then to the creation time.
 */
const idOf = ({ _id, id, createdAt }: GiftAllocation) => _id ?? id ?? createdAt;

export const useOwnGiftList = ({ userId, pageSize, isShort = false }: Options) =>
  usePagedList<GiftAllocation>({
    key: `${userId} ${pageSize}`,
    enabled: userId !== undefined,
    idOf,
    async load(page = 1, signal) {
      const { data } = await api.get('auth/gifts', { params: { page, pageSize }, signal });
      // With 3 pages in total, page 2 gives next 3 and page 3 gives undefined, which ends the
      // list. A missing total counts as one page.
      const isLast = isShort || page >= (data?.totalPages ?? 1);
      return { items: data?.data ?? [], next: isLast ? undefined : page + 1 };
    },
  });

/**
 * The index is the last resort, for a gift without any id or date.
 */
export const getGiftListKey = (gift: GiftAllocation, i: number) => String(idOf(gift) ?? i);
