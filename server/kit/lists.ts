import type { Row } from './collection';
import { forbidden } from './errors';

interface Page<T> {
  data: T[];
  page: number;
  total: number;
  totalPages: number;
  hasNext: boolean;
}

/** One page of a list, counted from 1. */
export function pageOf<T>(list: T[], { page = 1, limit = 20 }: { page?: number; limit?: number }): Page<T> {
  const size = Math.min(Math.max(1, Math.trunc(limit)), 200);
  const current = Math.max(1, Math.trunc(page));
  const totalPages = Math.ceil(list.length / size);
  return {
    data: list.slice((current - 1) * size, current * size),
    page: current,
    total: list.length,
    totalPages,
    hasNext: current < totalPages,
  };
}

/** The record when it belongs to this user; refuses the call otherwise. */
export function owned<T extends Row & { _userId?: string }>(row: T, user: { _id: string }): T {
  if (row._userId !== user._id) throw forbidden();
  return row;
}

export const newestFirst = <T extends Row>(rows: T[]) =>
  [...rows].sort((a, b) => (b.createdAt ?? '').localeCompare(a.createdAt ?? ''));
