/*
 * Wraps its children in a link to the comment author's page, or returns them bare if there is no
 * author to show.
 */
import type { ReactNode } from 'react';
import { PressableElement } from '@/components/kit/PressableElement';
import type { UserComment } from '@/types/comment';

interface Props {
  comment: UserComment;
  /** Hidden from screen readers, because another link leads to the same author. */
  isSilent?: boolean;
  children: ReactNode;
}

export function AuthorLink({ comment: { user, anonymous }, isSilent, children }: Props) {
  // An anonymous comment must not link to its author, even when the user is present in the data.
  const id = anonymous ? null : user?._id;
  if (!id) return children;
  return (
    <PressableElement href={`/creator/${id}`} aria-hidden={isSilent} tabIndex={isSilent ? -1 : 0} hitSlop={6}>
      {children}
    </PressableElement>
  );
}
