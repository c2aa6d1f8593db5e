import { usePathname } from 'expo-router';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { SITE_NAME } from '@/config/platform';
import { DEFAULT_PAGE_TITLE_KEY, getPageTitleKey } from './pageTitle';

/** Some pages later replace this title with the name of their content. */
export function DynamicTitle() {
  const { t } = useTranslation();
  const key = getPageTitleKey(usePathname());
  const title = key && t(key);
  useEffect(() => {
    document.title = !title ? SITE_NAME : key === DEFAULT_PAGE_TITLE_KEY ? title : `${title} - ${SITE_NAME}`;
  }, [title, key]);
  return null;
}
