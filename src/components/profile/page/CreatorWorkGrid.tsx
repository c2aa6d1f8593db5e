/*
 * Shows a creator's works of the chosen type as a grid of cards below a header supplied by the
 * caller. The items, the type and the column sizes come from the page object, so the grid keeps no
 * list of its own. Pulling down runs the page's refresh, and reaching the end asks the list for
 * more.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Href, router } from 'expo-router';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CardGrid } from '@/components/feed/CardGrid';
import { ContentCard } from '@/components/feed/ContentCard';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import type { CreatorTab } from '@/constants/content';
import { PROFILE_CONTENT_SKELETON_ROWS } from '@/constants/lists';
import { palette } from '@/constants/palette';
import type { FeedItem } from '@/types/feed';
import type { CreatorPage } from './useCreatorPage';

/**
 * The route is the type with an s added: the type character and the id 42 lead to /characters/42.
 */
const open = (type: CreatorTab, { _id }: FeedItem) => router.push(`/${type}s/${_id}` as Href);

export function CreatorWorkGrid({ page, header }: { page: CreatorPage; header: ReactElement }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { isRefreshing, pull } = usePullToRefresh(page.refresh);
  const { list, type, grid } = page;
  const { items, loading, error } = list;
  // Placeholders fill whole rows, and only while an empty list loads, so cards already shown are
  // not replaced. The order of the footer checks matters: works of another type come first, then
  // the normal footer for a list that has items or is loading. The large error message and the
  // empty message are thus left for a list with nothing to show.
  return (
    <CardGrid
      items={items}
      placeholders={loading && !items.length ? grid.numColumns * PROFILE_CONTENT_SKELETON_ROWS : 0}
      columns={grid.numColumns}
      cardWidth={grid.cardWidth}
      type={type}
      onPress={item => open(type, item)}
      header={header}
      footer={
        page.more ? (
          <MoreWork {...page.more} page={page} />
        ) : items.length || loading ? (
          <ListFooter list={list} />
        ) : error ? (
          <LoadErrorMessage error={error} retry={list.retry} />
        ) : (
          <EmptyListMessage picture={curious} text={t('profile.noContent')} />
        )
      }
      padding={{ top: 0, bottom: 60 + bottom, side: grid.side }}
      hasScrollbar={useLayoutContext().isWideLayout}
      refreshing={isRefreshing}
      onRefresh={pull}
      onEndReached={() => void list.loadMore()}
    />
  );
}

/**
 * Previews works of another type under a heading that switches the page to it. The type here comes
 * from page.more and differs in source from page.type. At most two rows are shown: with 3 columns,
 * the first 6 items.
 */
function MoreWork({ type, items, page: { grid, showType } }: NonNullable<CreatorPage['more']> & { page: CreatorPage }) {
  const { t } = useTranslation();
  return (
    <View>
      <PressableElement accessibilityRole="link" onPress={() => showType(type)} style={styles.title}>
        <StyledText size="heading">{t(`profile.tabs.${type}`)}</StyledText>
        <Ionicons aria-hidden name="caret-forward" size={18} color={palette.white} />
      </PressableElement>
      <View style={styles.cards}>
        {items.slice(0, 2 * grid.numColumns).map(item => (
          <ContentCard key={item._id} item={item} type={type} width={grid.cardWidth} onPress={one => open(type, one)} />
        ))}
      </View>
    </View>
  );
}

/**
 * The rows come from wrapping, so the limit of two holds as long as numColumns cards of cardWidth
 * fit side by side.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 10, alignSelf: 'flex-start', minHeight: 52, padding: 8 },
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
});
