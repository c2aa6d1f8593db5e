/*
 * Keeps `isRefreshing` true from the pull until the refresh has settled, and shows an error
 * message if it resolves to false.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { showMessage } from '@/services/dialogs';

export function usePullToRefresh(refresh: () => Promise<boolean>) {
  const { t } = useTranslation();
  const [isRefreshing, setIsRefreshing] = useState(false);
  async function pull() {
    setIsRefreshing(true);
    if (!(await refresh())) showMessage(t('common.somethingWentWrong'), 'error');
    setIsRefreshing(false);
  }
  return { isRefreshing, pull };
}
