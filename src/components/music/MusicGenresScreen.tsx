/*
 * Loads the music genres once as a single record and shows them as a cloud of chips. Retrying
 * after an error and pulling down both go through the same `reload`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { Spinner } from '@/components/kit/Spinner';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { usePageBottomPadding } from '@/components/layout/usePageBottomPadding';
import { webStyle } from '@/helpers/look/webStyle';
import { api } from '@/helpers/net/api';
import type { MusicGenreSummary } from '@/types/music';
import { GenreChip } from './GenreChip';

export function MusicGenresScreen() {
  // The key is constant because the request depends on nothing the user can change.
  const { value, error, reload } = useServerRecord({
    key: '',
    // An empty response becomes an empty list, which still counts as loaded, so the spinner stops.
    load: async signal => (await api.get<MusicGenreSummary[]>('music/genres', { signal })).data ?? [],
  });
  const end = usePageBottomPadding();
  const { isWideLayout } = useLayoutContext();
  const { isRefreshing, pull } = usePullToRefresh(reload);
  // The toolbar role is set only once there are chips to group. Error and spinner appear only
  // while there is no value, so an error does not replace chips already loaded.
  return (
    <BodyContainer avoidKeyboard={false}>
      <ScrollView
        role={value ? 'toolbar' : undefined}
        refreshControl={<PullRefresh refreshing={isRefreshing} onRefresh={pull} />}
        contentContainerStyle={[styles.cloud, isWideLayout && styles.wide, { paddingBottom: end }]}
      >
        {!value && (error ? <LoadErrorMessage error={error} retry={reload} /> : <Spinner alone size="large" />)}
        {value?.map(genre => (
          <GenreChip key={genre.slug} {...genre} isLarge={isWideLayout} style={styles.chip} />
        ))}
      </ScrollView>
    </BodyContainer>
  );
}

/**
 * Native wraps the chips in rows, while the web styles use a grid. With 668 pixels inside the
 * padding three columns fit, since four need 690. `wide` has to come after `cloud` in the style
 * array to replace its column width.
 */
const styles = StyleSheet.create({
  cloud: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 10,
    padding: 16,
    ...webStyle({
      display: 'grid',
      gridTemplateColumns: 'repeat(auto-fill, minmax(165px, 1fr))',
      alignContent: 'start',
    }),
  },
  wide: { gap: 14, ...webStyle({ gridTemplateColumns: 'repeat(auto-fill, minmax(215px, 1fr))' }) },
  chip: { flexGrow: 1 },
});
