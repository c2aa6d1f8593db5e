/*
 * Lists the songs of one genre, or of all genres, page by page with a choice of three sort orders.
 * The route gives the genre and the first sort order; after that the tabs change the order in
 * local state. Genre, order and the mature content setting make up the list's key, so a change to
 * one of them stands for a different list.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { PagedList } from '@/components/kit/lists/PagedList';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { usePageBottomPadding } from '@/components/layout/usePageBottomPadding';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { musicNsfwParams } from '@/services/music/playbackReport';
import type { MusicTrack } from '@/types/music';
import { EmptyMusicList } from './EmptyMusicList';
import { getGenreName } from './GenreChip';
import { SongRow } from './SongRow';

/**
 * Also the measure for whether another page may follow, so the request and the check in `load`
 * have to use the same number.
 */
const PAGE_SIZE = 40;
/**
 * The order here is the order of the tabs. Each name is sent to the server as it is and also ends
 * a translation key, such as `music.sort.hot`, so a new entry needs a translation too.
 */
const SORTS = ['hot', 'top', 'new'] as const;
type Sort = (typeof SORTS)[number];

export function MusicGenreScreen() {
  const { t } = useTranslation();
  const end = usePageBottomPadding();
  const params = useRouteParams<{ genre?: string; sort?: string }>();
  // `all` is a route value, not a genre. It becomes undefined, which also picks the general title.
  const genre = params.genre === 'all' ? undefined : params.genre;
  // Checked against the known orders, so `sort=old` or a missing value starts with `hot`. This
  // runs only on the first render; later changes of the route parameter do not move the tab.
  const [sortBy, setSortBy] = useState<Sort>(() => SORTS.find(sort => sort === params.sort) ?? 'hot');
  const nsfw = useAppSelector(state => state.setting.nsfw);
  // An undefined genre joins as an empty part: all songs sorted by `hot` give `,hot,false`.
  const list = usePagedList<MusicTrack>({
    key: [genre, sortBy, nsfw].join(),
    // A first call without a page number starts at page 1.
    async load(page = 1, signal) {
      const query = { sortBy, genre, page, pageSize: PAGE_SIZE, ...musicNsfwParams() };
      const { data } = await api.get<{ tracks?: MusicTrack[] }>('music/tracks/discover', { params: query, signal });
      const items = data?.tracks ?? [];
      // A full page suggests there is more: 40 items ask for the next page, 39 end the list. If
      // the total is an exact multiple of 40, one more request returns nothing and ends it.
      return { items, next: items.length >= PAGE_SIZE ? page + 1 : undefined };
    },
  });
  // Each row also receives the items loaded so far through `among`, so that list grows with every
  // page. Title and tabs are the list's header and scroll away with it.
  return (
    <BodyContainer avoidKeyboard={false}>
      <PagedList
        list={list}
        renderItem={({ item }) => <SongRow track={item} among={list.items} />}
        ListHeaderComponent={
          <View style={styles.head}>
            <Text accessibilityRole="header" style={styles.title}>
              {genre ? getGenreName(genre, t) : t('music.genre.allSongs')}
            </Text>
            <View role="tablist" style={styles.sorts}>
              {SORTS.map(sort => (
                <PressableElement
                  key={sort}
                  accessibilityRole="tab"
                  accessibilityState={{ selected: sort === sortBy }}
                  onPress={() => setSortBy(sort)}
                  style={[styles.sort, sort === sortBy && styles.chosen]}
                >
                  <Text style={[styles.sortText, sort === sortBy && styles.chosenText]}>{t(`music.sort.${sort}`)}</Text>
                </PressableElement>
              ))}
            </View>
          </View>
        }
        waiting={<Spinner alone size="large" style={styles.waiting} />}
        empty={<EmptyMusicList text={t('music.genre.noSongs')} />}
        contentContainerStyle={{ paddingBottom: end }}
      />
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  head: { gap: 14, paddingTop: 18, paddingBottom: 10, paddingHorizontal: 16 },
  title: { ...TEXT_SIZES[24], color: palette.white, fontFamily: 'Poppins-Bold' },
  sorts: { flexDirection: 'row', gap: 8 },
  sort: {
    minWidth: 64,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  chosen: { borderColor: palette.blue[100], backgroundColor: palette.blue[100] },
  sortText: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Medium' },
  chosenText: { color: palette.navy[900] },
  waiting: { marginTop: 48 },
});
