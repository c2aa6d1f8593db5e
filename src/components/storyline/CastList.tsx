/*
 * Shows the cast of a storyline as a horizontal line of tiles on narrow layouts and as a grid with
 * a title on wide ones. Both take the same items and build their tiles through `tileOf`, which
 * ties each tile to its page and to the switch for the whole cast. The grid also measures its own
 * width to find the number of columns and folds away what exceeds two rows.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactElement, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { SectionTitle } from '@/components/detail/SectionTitle';
import { PressableElement } from '@/components/kit/PressableElement';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { STORYLINE_CHARACTER_ITEM_TOTAL_WIDTH, STORYLINE_CHARACTER_LIST_HEIGHT } from '@/constants/measures';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import {
  type CastGridItem,
  createCastItemKey,
  getCastGridLayout,
  listCastOfStoryline,
} from '@/services/storyline/cast';
import type { Storyline } from '@/types/storyline';
import { CastTile, type TileSize } from './CastTile';

interface Props {
  storyline: Storyline;
  /**
   * Gives the address a tile leads to, so the list itself knows no routes.
   */
  pageOf: (item: CastGridItem) => string;
}

export function CastList({ storyline, pageOf }: Props) {
  const { isWideLayout } = useLayoutContext();
  // Goes only from false to true: a tile can ask for the whole cast, and nothing here shortens it
  // again.
  const [showsAll, setShowsAll] = useState(false);
  const { items, total } = listCastOfStoryline(storyline, showsAll);
  // An empty cast leaves no title or gap behind. The check comes after the hooks, which must run
  // in each render.
  if (!items.length) return null;
  // Without a size, as in the line below, the choice is left to `CastTile`; the grid passes one.
  const tileOf = (item: CastGridItem, size?: TileSize) => (
    <CastTile
      key={createCastItemKey(item)}
      item={item}
      size={size}
      href={pageOf(item)}
      onShowAll={() => setShowsAll(true)}
    />
  );
  if (isWideLayout) return <CastGrid items={items} total={total} tileOf={tileOf} />;
  // Fixed widths let the list compute positions without measuring: item 3 starts at three times
  // the item width. This holds because `styles.place` gives each tile that same width, so the two
  // must change together.
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={items}
      keyExtractor={createCastItemKey}
      getItemLayout={(_data, index) => ({
        index,
        length: STORYLINE_CHARACTER_ITEM_TOTAL_WIDTH,
        offset: STORYLINE_CHARACTER_ITEM_TOTAL_WIDTH * index,
      })}
      renderItem={({ item }) => <View style={styles.place}>{tileOf(item)}</View>}
      style={styles.line}
      contentContainerStyle={styles.lineContent}
    />
  );
}

interface GridProps {
  items: CastGridItem[];
  /**
   * Shown beside the title. It is passed separately and need not equal the number of items.
   */
  total: number;
  tileOf: (item: CastGridItem, size: TileSize) => ReactElement;
}

function CastGrid({ items, total, tileOf }: GridProps) {
  const { t } = useTranslation();
  const { isTabletLayout } = useLayoutContext();
  // Zero until the first layout event, so the first render gets its columns from a width of 0.
  const [blockWidth, setBlockWidth] = useState(0);
  // Independent of `showsAll` above: that one changes which items arrive, this one how many of
  // them are drawn.
  const [isExpanded, setIsExpanded] = useState(false);
  const { columns, ...size } = getCastGridLayout(blockWidth, isTabletLayout);
  // With 4 columns, 8 items fill two rows and need no button, while a ninth brings it up.
  const isLong = items.length > 2 * columns;
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    // A width of 0 is ignored as well, which keeps the last usable layout.
    const { width } = nativeEvent.layout;
    // Ignores tiny differences, which would cause endless layout updates.
    if (width > 0 && Math.abs(width - blockWidth) > 2) setBlockWidth(width);
  };
  return (
    <View onLayout={measure} style={styles.block}>
      <SectionTitle title={t('storylines.casts')} count={total} style={styles.title} />
      <View style={styles.grid}>
        {(isExpanded ? items : items.slice(0, 2 * columns)).map(item => tileOf(item, size))}
      </View>
      {isLong && (
        <PressableElement
          accessibilityState={{ expanded: isExpanded }}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.more}
        >
          <Text style={styles.moreText}>{t(isExpanded ? 'common.showLess' : 'common.showAll')}</Text>
          <Ionicons aria-hidden name={isExpanded ? 'chevron-up' : 'chevron-down'} size={16} color={palette.blue[100]} />
        </PressableElement>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexGrow: 0, height: STORYLINE_CHARACTER_LIST_HEIGHT, marginBottom: 14 },
  lineContent: { paddingHorizontal: 12 },
  place: { width: STORYLINE_CHARACTER_ITEM_TOTAL_WIDTH },
  block: { marginBottom: 16 },
  title: { marginBottom: 10, paddingHorizontal: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: 12 },
  more: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginTop: 4,
  },
  moreText: { ...TEXT_SIZES[14], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
});
