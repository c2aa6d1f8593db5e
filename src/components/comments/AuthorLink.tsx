import type { ReactNode } from 'react';
import { Press } from '@/components/kit/Press';
import type { UserComment } from '@/types/comment';

interface Props {
  comment: UserComment;
  /** Screen readers hear the way to somebody once. */
  isSilent?: boolean;
  children: ReactNode;
}

/** Leads to whoever has said something, unless they are gone or would not be named. */
export function AuthorLink({ comment: { user, anonymous }, isSilent, children }: Props) {
  const id = anonymous ? null : user?._id;
  if (!id) return children;
  return (
    <Press href={`/creator/${id}`} aria-hidden={isSilent} tabIndex={isSilent ? -1 : 0} hitSlop={6}>
      {children}
    </Press>
  );
}
