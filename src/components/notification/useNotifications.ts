/*
 * Provides the paged notification list for one tab, plus the actions to open a notice and to mark
 * all as read. Loading the first page also tells the server that the notifications were seen. Both
 * actions change the server first and then refresh the list, so what is shown comes from the
 * server and not from a local edit.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import type { NotificationCategory } from '@/constants/notifications';
import { api, globalApi } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { openNotificationPage } from '@/services/notificationLinks';
import type { Notification } from '@/types/notification';

interface Options {
  pageSize: number;
  enabled: boolean;
  /** Marks notifications as seen after every reload, not only after the first. */
  alwaysSeen?: boolean;
  /** Called when the user opens a notification. */
  onLeave?: () => void;
}

type Answer = { notifications?: Notification[]; totalPages?: number } | undefined;

export function useNotifications({ pageSize, enabled, alwaysSeen = false, onLeave }: Options) {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const [tab, setTab] = useState<NotificationCategory>('all');
  // A ref, because noting this must not cause a render.
  const isSeen = useRef(false);
  // Without a signed-in user nothing is loaded, whatever the caller asks for.
  const isOn = enabled && userId !== undefined;

  // The key joins user and tab, so another account or category doesn't share a key with this list.
  const list = usePagedList<Notification>({
    key: `${userId} ${tab}`,
    enabled: isOn,
    // Falls back from _id to id, and finally to the object itself, which then counts as its own
    // identity.
    idOf: notice => notice._id ?? (notice as { id?: string }).id ?? notice,
    load: async (page = 1, signal) => {
      const { data } = await globalApi.get<Answer>('notifications', { params: { page, pageSize, type: tab }, signal });
      // Notifications are marked as seen only after they have loaded, because new ones would otherwise not be
      // highlighted.
      if (page === 1 && (alwaysSeen || !isSeen.current)) {
        // Set before the request is sent, and a failure is ignored, so without alwaysSeen it is
        // sent once per mounted hook.
        isSeen.current = true;
        void api.put('notifications/read/general').catch(() => {});
      }
      // With 3 pages in total, page 1 leads to 2 and page 3 ends the list. A missing total counts
      // as 1.
      return { items: data?.notifications ?? [], next: page < (data?.totalPages ?? 1) ? page + 1 : undefined };
    },
  });

  async function open(notice: Notification) {
    // The page opens before the request, so the user doesn't wait for the server. onLeave is
    // skipped if no page was opened.
    if (openNotificationPage(notice)) onLeave?.();
    try {
      await api.put(`notifications/read/${notice._id}`);
    } catch {
      return showMessage(t('notification.handlePressFailed'), 'error');
    }
    await list.refresh();
  }

  async function markAll() {
    try {
      const { data } = await api.put<{ modified?: number; message?: string } | undefined>('notifications/read/all');
      // A count of 0 or none gives a warning, preferably in the server's words, and the list is
      // still refreshed.
      if (data?.modified) showMessage(t('notification.allMarkedAsRead'));
      else showMessage(data?.message || t('notification.noNotificationsToUpdate'), 'warning');
    } catch {
      return showMessage(t('notification.markAllFailed'), 'error');
    }
    await list.refresh();
  }

  return { tab, setTab, list, open, markAll, isOn };
}
