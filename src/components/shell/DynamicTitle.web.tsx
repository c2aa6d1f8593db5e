import { usePathname } from 'expo-router';
import { useEffect } from 'react';
import { SITE_NAME, withSiteName } from '@/config/platform';
import { pageTitle } from './pageTitle';

/** Sets the window's title for the current path. Some pages later replace it with the name of their content. */
export function DynamicTitle() {
  const title = pageTitle(usePathname());
  useEffect(() => {
    document.title = title ? withSiteName(title) : SITE_NAME;
  }, [title]);
  return null;
}
