/*
 * Lays out media tiles in two ways, each ending with a tile for adding. `PictureGrid` gives all
 * tiles one crop ratio, which makes even rows and suits a `FlatList`; `IllustrationGrid` keeps
 * each picture's own ratio and stacks the tiles in columns of uneven length. Both take the number
 * of columns from the window and share a header with the crop choice and the number of entries.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import type { MediaEntry } from '@/types/media';
import { OptionButton } from '../../form/OptionButton';
import { StyledText } from '../../StyledText';
import {
  arrangeMasonryColumns,
  CROP_ASPECT_RATIOS,
  CROP_KEYS,
  CROP_RATIO_LABELS,
  CROP_TRANSLATION_KEYS,
  type PictureCrop,
} from './crops';
import { AddTile, MediaTile } from './MediaTile';

interface Props {
  entries: readonly MediaEntry[];
  onPress: (entry: MediaEntry) => void;
  onAdd: () => void;
}

/**
 * The markers are strings, so `typeof` is enough to tell them from media entries in the same list.
 */
const ADD = 'add';
/**
 * Fills up the last row; its cell is drawn without content.
 */
const EMPTY = 'empty';
type Cell = MediaEntry | typeof ADD | typeof EMPTY;

/**
 * Narrow layouts get 3 columns, or 6 from a width of 600. Wide ones get 6, then 8 from 1200 and 10
 * from 1600.
 */
function useColumns() {
  const { isWideLayout, isDesktopLayout, windowWidth } = useLayoutContext();
  if (!isWideLayout && !isDesktopLayout) return windowWidth >= 600 ? 6 : 3;
  return windowWidth >= 1600 ? 10 : windowWidth >= 1200 ? 8 : 6;
}

/**
 * Without `onCrop` the ratio can't be changed, and the header names it as text.
 */
export function PictureGrid({
  entries,
  onPress,
  onAdd,
  crop,
  onCrop,
}: Props & { crop: PictureCrop; onCrop?: (crop: PictureCrop) => void }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const columns = useColumns();
  const cells: Cell[] = [...entries, ADD];
  // Cells share the row's width equally, so a row that isn't full would stretch its tiles. With 7
  // entries and 3 columns, the tile for adding makes 8 cells and one empty cell makes 9.
  while (cells.length % columns) cells.push(EMPTY);
  const ratio = CROP_ASPECT_RATIOS[crop];
  // A `FlatList` can't change `numColumns` while mounted, so the column count is its `key` and a
  // new count builds a new list. The index in the cell keys keeps several empty cells apart.
  return (
    <FlatList
      key={columns}
      data={cells}
      numColumns={columns}
      keyExtractor={(cell, i) => (typeof cell === 'string' ? `${cell} ${i}` : cell._id)}
      ListHeaderComponent={<Head count={entries.length} crop={crop} onCrop={onCrop} />}
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.list, { paddingBottom: 40 + bottom }]}
      renderItem={({ item }) => (
        <View style={styles.cell}>
          {item === ADD && <AddTile ratio={ratio} label={t('media.addPhotoVideo')} onPress={onAdd} />}
          {typeof item !== 'string' && <MediaTile entry={item} ratio={ratio} onPress={() => onPress(item)} />}
        </View>
      )}
    />
  );
}

/**
 * An entry whose width or height is missing or zero counts as square, which also avoids a division
 * by zero. A picture of 1600 by 800 gives 2.
 */
const ownRatio = (cell: MediaEntry | typeof ADD) =>
  cell === ADD ? 0.75 : cell.width && cell.height ? cell.width / cell.height : 1;

/**
 * The columns have no common rows, so this uses a plain `ScrollView`, which mounts all tiles at
 * once. The tile for adding is placed last and lands in whichever column is shortest by then.
 */
export function IllustrationGrid({ entries, onPress, onAdd }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const columns = arrangeMasonryColumns([...entries, ADD] as const, useColumns(), ownRatio);
  return (
    <ScrollView contentContainerStyle={[styles.list, { paddingBottom: 40 + bottom }]}>
      <Head count={entries.length} />
      <View style={styles.row}>
        {columns.map((cells, i) => (
          <View key={i} style={[styles.cell, styles.column]}>
            {cells.map(cell =>
              cell === ADD ? (
                <AddTile key={cell} ratio={ownRatio(cell)} label={t('media.addPhotoVideo')} onPress={onAdd} />
              ) : (
                <MediaTile key={cell._id} entry={cell} ratio={ownRatio(cell)} onPress={() => onPress(cell)} />
              ),
            )}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Has three forms: without `crop` it says that sizes are free, with `crop` and `onCrop` it offers
 * the choice, and with `crop` alone it just names the ratio.
 */
function Head({ count, crop, onCrop }: { count: number; crop?: PictureCrop; onCrop?: (crop: PictureCrop) => void }) {
  const { t } = useTranslation();
  const { isWideLayout, isDesktopLayout } = useLayoutContext();
  const isWide = isWideLayout || isDesktopLayout;
  // Narrow layouts show the short form, such as "9:16"; the buttons still carry the full words as
  // their label.
  const wordsOf = (key: PictureCrop) => (isWide ? t(CROP_TRANSLATION_KEYS[key]) : CROP_RATIO_LABELS[key]);
  return (
    <View style={styles.head}>
      <Ionicons name="eye-outline" size={18} color={palette.blue[100]} accessibilityLabel={t('media.previewLabel')} />
      <View role="radiogroup" aria-label={t('media.previewLabel')} style={styles.crops}>
        {crop === undefined ? (
          <StyledText size="note">{t('media.previewFreeSize')}</StyledText>
        ) : onCrop ? (
          CROP_KEYS.map(key => (
            <OptionButton
              key={key}
              label={t(CROP_TRANSLATION_KEYS[key])}
              text={wordsOf(key)}
              accessibilityRole="radio"
              accessibilityState={{ checked: key === crop }}
              isChosen={key === crop}
              onPress={() => onCrop(key)}
            />
          ))
        ) : (
          <StyledText size="note">{wordsOf(crop)}</StyledText>
        )}
      </View>
      <StyledText size="label" style={styles.count}>
        {count}
      </StyledText>
    </View>
  );
}

/**
 * One value for the gaps between rows, between columns and inside a column, so both grids are
 * spaced alike.
 */
const GAP = 8;

/**
 * `minWidth: 0` lets a cell shrink below the width of its content, so long words can't make one
 * column wider than the others.
 */
const styles = StyleSheet.create({
  list: { gap: GAP, padding: 12 },
  row: { flexDirection: 'row', gap: GAP },
  cell: { flex: 1, minWidth: 0 },
  column: { gap: GAP },
  head: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10, paddingBottom: 4 },
  crops: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  count: {
    overflow: 'hidden',
    minWidth: 32,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 99,
    backgroundColor: palette.blueAlpha[20],
    textAlign: 'center',
  },
});
