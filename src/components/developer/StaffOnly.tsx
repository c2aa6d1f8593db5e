/*
 * Shows its children to admins and testers, and sends others to the start page once it is known
 * who they are.
 */
import { Redirect } from 'expo-router';
import type { ReactNode } from 'react';
import { useAppSelector } from '@/redux/store';

export function StaffOnly({ children }: { children: ReactNode }) {
  // Until sign-in has settled or a user exists, nothing is rendered, so staff are not redirected
  // while the application starts.
  const isKnown = useAppSelector(({ auth }) => auth.signInSettled || Boolean(auth.user));
  const isStaff = useIsStaff();
  if (isStaff) return children;
  return isKnown && <Redirect href="/" />;
}

export const useIsStaff = () => useAppSelector(({ auth: { user } }) => Boolean(user?.admin || user?.tester));
