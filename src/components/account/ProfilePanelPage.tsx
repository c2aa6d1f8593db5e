/*
 * Shows its children as a page of their own, or on a desktop layout redirects to the profile that
 * has the panel beside it. Without any user id there is no profile to go to, so the children are
 * shown there too.
 */
import { type Href, Redirect } from 'expo-router';
import type { ReactNode } from 'react';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import type { ProfilePanel } from '@/constants/content';
import { useAppSelector } from '@/redux/store';

interface Props {
  panel: ProfilePanel;
  /** Defaults to the signed-in user. */
  userId?: string;
  params?: Record<string, string>;
  children: ReactNode;
}

export function ProfilePanelPage({ panel, userId, params, children }: Props) {
  const { isDesktopLayout } = useLayoutContext();
  const ownId = useAppSelector(state => state.auth.user?._id);
  const id = userId ?? ownId;
  if (!isDesktopLayout || !id) return children;
  // `params` is spread last, so a `panel` key in it would replace the prop. With `action` given,
  // the query reads `panel=accountSettings&action=...`, escaped by `URLSearchParams`.
  return <Redirect href={`/creator/${id}?${new URLSearchParams({ panel, ...params })}` as Href} />;
}
