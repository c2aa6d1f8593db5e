/*
 * Serves the notifications route in two ways. In the desktop layout it opens the notifications
 * panel through the store and leaves the route at once; otherwise it shows a full page with tabs
 * and a paged list that can be pulled to refresh. On that page useNotifications owns the tab and
 * the list, and both the pull gesture and the reload for new notifications go through the same
 * list.refresh.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import { FlashList } from '@shopify/flash-list';
import { Stack, useIsFocused, useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { AccessibleRowOrderCell } from '@/components/kit/lists/AccessibleRowOrderCell';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { PAGE_SIZE_MD, SKELETON_DATA } from '@/constants/lists';
import { palette } from '@/constants/palette';
import { setOpenNotificationsPanel } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { askConfirmation } from '@/services/dialogs';
import { MarkAllReadButton } from './MarkAllReadButton';
import { NotificationItem } from './NotificationItem';
import { NotificationTabs } from './NotificationTabs';
import { SkeletonNotificationCard } from './SkeletonNotificationCard';
import { useNotifications } from './useNotifications';
import { useReloadOnNewNotifications } from './useReloadOnNewNotifications';

/** Used in narrow windows; wide windows show the notifications in a panel. */
export function NotificationListScreen() {
  // The choice is made on each render, so widening the window while the page is open also switches
  // to the panel.
  const { isDesktopLayout } = useLayoutContext();
  return isDesktopLayout ? <ToPanel /> : <NotificationList />;
}

/** Wide windows show notifications in a panel over the previous page instead of on a page. */
function ToPanel() {
  const dispatch = useAppDispatch();
  const router = useRouter();
  // The panel's flag lives in the store, so it outlasts this page. The page then removes itself;
  // when there is nothing to go back to, for example after opening the route directly, it is
  // replaced by the home route.
  useEffect(() => {
    dispatch(setOpenNotificationsPanel(true));
    if (router.canGoBack()) router.back();
    else router.replace('/');
  }, [dispatch, router]);
  return null;
}

function NotificationList() {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  // True only once sign-in has settled without a user, so the prompt doesn't flash while the
  // sign-in state is still unknown.
  const isNobody = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  // Remembers whether the page has ever had focus. A page that is mounted in the background loads
  // nothing until it is first visited, and it stays enabled after losing focus again.
  const [wasSeen, setWasSeen] = useState(isFocused);
  // Setting state during render is fine here because the condition is false from then on, so it
  // happens at most once.
  if (isFocused && !wasSeen) setWasSeen(true);
  const { tab, setTab, list, open, markAll, isOn } = useNotifications({ pageSize: PAGE_SIZE_MD, enabled: wasSeen });
  useReloadOnNewNotifications(isOn, list.refresh);
  const { isRefreshing, pull } = usePullToRefresh(list.refresh);
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render.
  if (isNobody) return <SignInPrompt text={t('notification.signIn')} />;

  // Marks everything as read only after the user agrees in the dialog.
  const ask = async () => {
    const question = {
      message: t('notification.markAllConfirmation'),
      confirmText: t('notification.markAllRead'),
      cancelText: t('common.cancel'),
      confirmStyle: { color: palette.white },
    };
    if (await askConfirmation(question)) await markAll();
  };
  // The header button is set from here, so it isn't added while the sign-in prompt is shown. An
  // empty list shows skeletons while loading, then an error with a retry, and the empty message
  // only if neither applies. Rows without an id use their index as the key.
  return (
    <BodyContainer>
      <Stack.Screen options={{ headerRight: () => <MarkAllReadButton onPress={ask} /> }} />
      <NotificationTabs selected={tab} onSelect={setTab} />
      <FlashList
        data={list.items}
        keyExtractor={({ _id }, i) => _id ?? `notification-${i}`}
        CellRendererComponent={AccessibleRowOrderCell}
        renderItem={({ item }) => <NotificationItem notification={item} onPress={open} />}
        ListEmptyComponent={
          list.loading ? (
            <View>
              {SKELETON_DATA.map(({ _id }) => (
                <SkeletonNotificationCard key={_id} />
              ))}
            </View>
          ) : list.error ? (
            <LoadErrorMessage error={list.error} retry={list.retry} />
          ) : (
            <EmptyListMessage picture={curious} text={t('notification.empty')} />
          )
        }
        ListFooterComponent={<ListFooter list={list} />}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.1}
        refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={pull} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </BodyContainer>
  );
}

/**
 * Leaves space below the last row.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: 48 },
});
