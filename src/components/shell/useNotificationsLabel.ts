/*
 * Builds the translated notifications label and adds the count only above zero, as in
 * "Notifications, 150 unread".
 */
import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/redux/store';

export function useNotificationsLabel() {
  const { t } = useTranslation();
  const unread = useAppSelector(state => state.app.notifications.total);
  return unread > 0 ? `${t('notification.title')}, ${unread} ${t('notification.unread')}` : t('notification.title');
}
