/*
 * Lists the creator's content page by page, with a header button that opens the sorting sheet. The
 * applied filters are the state that ties it together: they form part of the list's key, become
 * the query parameters and help decide the kind of each row. The sheet gets them as its starting
 * point and replaces them when the user applies new ones. Loading waits for a user id, and a
 * settled sign-in without a user shows the sign-in scene instead.
 */
import filterIcon from '@assets/filterIcon.png';
import { Stack } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EmptyScene } from '@/components/kit/EmptyScene';
import { IconButton } from '@/components/kit/IconButton';
import { PagedList } from '@/components/kit/lists/PagedList';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { Picture } from '@/components/kit/Picture';
import { SignInScene } from '@/components/kit/SignInScene';
import { Spinner } from '@/components/kit/Spinner';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DETAIL_DESKTOP_MAX_WIDTH } from '@/constants/layout';
import { PAGE_SIZE_MD } from '@/constants/lists';
import { globalApi } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { ContentStats } from '@/types/statistics';
import { ContentRow } from './ContentRow';
import { type ContentFilters, FIRST_FILTERS, paramsOf } from './contentFilters';
import { SortSheet } from './SortSheet';

/** All that a creator has made, by whatever they measure it. */
export function AllContentScreen() {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Waits for `signInSettled`, because a missing user may just mean that sign-in is still under
  // way. Without it, a signed-in creator could briefly see the request to sign in.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  const [filters, setFilters] = useState<ContentFilters>(FIRST_FILTERS);
  const [isSorting, setSorting] = useState(false);
  // The key names the account and the filters together, so pages loaded for one user or sort order
  // aren't filed under another.
  const list = usePagedList<ContentStats>({
    key: `${userId} ${JSON.stringify(filters)}`,
    enabled: userId !== undefined,
    // The first page has no offset and starts at 0. If 20 items arrive at offset 20 and more
    // remain, the next offset is 40. It counts the items received, not the limit, so a short page
    // leaves no gap. A response without a body counts as an empty last page.
    async load(offset = 0, signal) {
      const params = { ...paramsOf(filters), limit: PAGE_SIZE_MD, offset };
      const { items = [], hasMore = false } =
        (await globalApi.get('creator-stats/all-content', { params, signal })).data ?? {};
      return { items, next: hasMore ? offset + items.length : undefined };
    },
  });
  // This return has to stay below the hooks, since React needs them to run in the same order on
  // each render.
  if (isSignedOut) return <SignInScene text={t('creation.loginToView')} />;

  // The column count is also the list's `key`. React Native's `FlatList` can't change `numColumns`
  // while mounted, so a change of layout mounts a new list.
  const columns = isWideLayout ? 2 : 1;
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen
        options={{
          title: t('stats.content.allContentStats'),
          headerRight: () => (
            <IconButton
              icon={<Picture source={filterIcon} style={styles.icon} />}
              label={t('contentStats.openFilters')}
              onPress={() => setSorting(true)}
              style={styles.filter}
            />
          ),
        }}
      />
      <PagedList
        key={columns}
        list={list}
        numColumns={columns}
        renderItem={({ item, index }) => (
          <View style={isWideLayout ? styles.half : styles.whole}>
            <ContentRow
              item={item}
              kind={item.contentType ?? (filters.type === 'all' ? 'storyline' : filters.type)}
              rank={index + 1}
            />
          </View>
        )}
        waiting={<Spinner alone size="large" />}
        empty={<EmptyScene icon={['ion', 'document-outline']} text={t('topPerforming.noContent')} />}
        contentContainerStyle={styles.list}
      />
      {isSorting && <SortSheet filters={filters} onApply={setFilters} onClose={() => setSorting(false)} />}
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 24 },
  filter: { marginRight: 8 },
  list: { width: '100%', maxWidth: DETAIL_DESKTOP_MAX_WIDTH, alignSelf: 'center', paddingBottom: 60 },
  whole: { width: '100%', paddingHorizontal: 16 },
  half: { width: '50%', paddingHorizontal: 16 },
});
