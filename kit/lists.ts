import type { Page } from '@/types/common';
import { forbidden } from './errors';
import type { Row } from './row';

interface Asked {
  page?: number;
  limit?: number;
}

/** Maximum page number; larger ones would overflow the integers of the database. */
const LAST_PAGE = 1e9;

export function getPageBounds({ page = 1, limit = 20 }: Asked) {
  const size = Math.min(Math.max(1, Math.trunc(limit)), 200);
  const current = Math.min(Math.max(1, Math.trunc(page)), LAST_PAGE);
  return { page: current, limit: size, skip: (current - 1) * size };
}

export function getPageOfList<T>(list: T[], asked: Asked): Page<T> {
  const { page: current, limit: size, skip } = getPageBounds(asked);
  const totalPages = Math.ceil(list.length / size);
  return {
    data: list.slice(skip, skip + size),
    page: current,
    total: list.length,
    totalPages,
    hasNext: current < totalPages,
  };
}

export function requireOwner<T extends Row & { _userId?: string }>(row: T, user: { _id: string }): T {
  if (row._userId !== user._id) throw forbidden();
  return row;
}

/** Expects rows in the order in which they were added, which decides between rows with the same time. */
export const sortNewestFirst = <T extends Row>(rows: T[]) =>
  rows.toReversed().sort((a, b) => (b.createdAt ?? '').localeCompare(a.createdAt ?? ''));
