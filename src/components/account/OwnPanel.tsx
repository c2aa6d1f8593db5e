import { type Href, Redirect } from 'expo-router';
import type { ReactNode } from 'react';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import type { ProfilePanel } from '@/constants/content';
import { useAppSelector } from '@/redux/store';

interface Props {
  panel: ProfilePanel;
  /** Whose page; that of whoever is signed in unless given. */
  userId?: string;
  /** What else the panel is told. */
  params?: Record<string, string>;
  children: ReactNode;
}

/** A page of the phone that a wide window has beside somebody's profile. */
export function OwnPanel({ panel, userId, params, children }: Props) {
  const { isDesktopLayout } = useLayoutContext();
  const ownId = useAppSelector(state => state.auth.user?._id);
  const id = userId ?? ownId;
  if (!isDesktopLayout || !id) return children;
  return <Redirect href={`/creator/${id}?${new URLSearchParams({ panel, ...params })}` as Href} />;
}
