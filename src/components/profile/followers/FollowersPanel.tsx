/*
 * Lists the followers of a creator, or the people the signed-in user follows, page by page. `load`
 * evens out the different endpoints and answer fields of the two modes for `usePagedList`, and
 * `PagedList` draws the entries as rows or, on desktop, as cards in three columns. Without a user
 * the list stays disabled until sign-in has settled, and then a sign-in prompt takes its place.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PagedList } from '@/components/kit/lists/PagedList';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { Skeleton } from '@/components/kit/Skeleton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { PAGE_SIZE_MD, SKELETON_DATA } from '@/constants/lists';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api, globalApi } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { FollowerRow, type FollowerUser } from './FollowerRow';

/**
 * The mode decides which person is read, `follower` or `following`. `isFollowing` belongs to the
 * entry and is copied into the person as `followed` for the row.
 */
interface FollowEntry {
  _id: string;
  isFollowing?: boolean;
  isSelf?: boolean;
  follower?: FollowerUser;
  following?: FollowerUser;
}

interface Props {
  /** Creator whose followers are listed; "following" always lists the signed-in user's. */
  creatorId?: string;
  mode?: 'followers' | 'following';
  showTitle?: boolean;
  /** The list reloads when this number changes. */
  refreshKey?: number;
}

export function FollowersPanel({ creatorId, mode = 'followers', showTitle = false, refreshKey = 0 }: Props) {
  const { t } = useTranslation();
  const { isDesktopLayout } = useLayoutContext();
  const ownId = useAppSelector(state => state.auth.user?._id);
  const isSettled = useAppSelector(state => state.auth.signInSettled);
  const isFollowing = mode === 'following';
  // The key names what is listed, such as `u1 c2 0` for a creator's followers and `u1 true 0` for
  // the user's own followings. `creatorId` is left out of the second form because that request
  // doesn't depend on it.
  const list = usePagedList<FollowEntry>({
    key: `${ownId} ${isFollowing || creatorId} ${refreshKey}`,
    enabled: ownId !== undefined && (isFollowing || creatorId !== undefined),
    async load(page = 1, signal) {
      const params = { page, pageSize: PAGE_SIZE_MD };
      const { data } = isFollowing
        ? await globalApi.get<Answer>('userFollowers/own', { params: { ...params, type: mode }, signal })
        : await api.get<Answer>(`userFollowers/${creatorId}`, { params, signal });
      // An answer without the expected array counts as an empty page.
      const items = (isFollowing ? data?.userFollowers : data?.followers) ?? [];
      // Of three pages, page 2 leads to 3, and page 3 gives undefined, which ends the list.
      // Without `totalPages` the first page is also the last.
      return { items, next: page < (data?.totalPages ?? 1) ? page + 1 : undefined };
    },
  });
  // This return has to stay below the hooks, since React needs the same hooks to run on every
  // render.
  if (!ownId && isSettled)
    return <SignInPrompt text={t(isFollowing ? 'follow.signIn' : 'follow.signInForFollowers')} />;

  // Also serves as the list's `key`, so a change of layout mounts a new list. React Native's
  // `FlatList` doesn't allow `numColumns` to change while it is mounted.
  const columns = isDesktopLayout ? 3 : 1;
  const emptyText = isFollowing ? 'follow.emptyFollowing' : creatorId === ownId ? 'follow.emptyOwn' : 'follow.empty';
  return (
    <PagedList
      key={columns}
      list={list}
      numColumns={columns}
      renderItem={({ item }) => {
        // An entry without its person still takes up a cell, which is left empty.
        const person = isFollowing ? item.following : item.follower;
        return (
          <View style={isDesktopLayout ? styles.cell : styles.line}>
            {person && (
              <FollowerRow
                person={{ ...person, followed: item.isFollowing }}
                isSelf={Boolean(item.isSelf)}
                isCard={isDesktopLayout}
              />
            )}
          </View>
        );
      }}
      ListHeaderComponent={
        showTitle ? (
          <Text accessibilityRole="header" style={styles.title}>
            {t(isFollowing ? 'profile.following' : 'profile.follower')}
          </Text>
        ) : null
      }
      waiting={
        <View role="status" aria-label={t('loadingModal.loading')}>
          {SKELETON_DATA.map(({ _id }) => (
            <View key={_id} style={styles.waiting}>
              <Skeleton variant="circle" width={50} />
              <Skeleton width="50%" height={16} maxWidth={200} />
            </View>
          ))}
        </View>
      }
      empty={t(emptyText)}
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * Each field is optional, so `load` fills in the defaults: no entries and a single page.
 */
interface Answer {
  followers?: FollowEntry[];
  userFollowers?: FollowEntry[];
  totalPages?: number;
}

/**
 * The width of `cell` belongs to the three desktop columns and has to change together with
 * `columns`.
 */
const styles = StyleSheet.create({
  list: { width: '100%', maxWidth: 1040, alignSelf: 'center', padding: 10, paddingBottom: 60 },
  title: { ...TEXT_SIZES[22], padding: 6, paddingBottom: 14, color: palette.white, fontFamily: 'Poppins-Bold' },
  cell: { width: '33.33%', paddingHorizontal: 6, paddingBottom: 12 },
  line: { width: '100%' },
  waiting: { height: 80, flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 8 },
});
