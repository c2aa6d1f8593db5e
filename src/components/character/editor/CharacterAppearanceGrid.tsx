/*
 * Lays out a character's appearances as a four-column grid of tiles, headed by a title and the
 * number of looks. The component holds no choice of its own: the parent passes chosenId in, and a
 * tap goes back out through onChoose. The add tile comes first, then the cover if there is one,
 * then the looks in the order given. The sole state is the measured width, from which the size of
 * the cells follows.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { AddTile, MediaTile, MediaTileIcon } from '@/components/kit/writing/media/MediaTile';
import { palette } from '@/constants/palette';
import type { MediaEntry } from '@/types/media';

/**
 * Stands in for a look's _id when the cover is meant, both in chosenId and in onChoose, so a
 * parent has to handle this value beside real ids.
 */
export const COVER_APPEARANCE_KEY = 'cover';

interface Props {
  looks: readonly MediaEntry[];
  coverUrl?: string;
  defaultId?: string;
  chosenId?: string;
  onChoose: (id: string) => void;
  onAdd: () => void;
}

const COLUMNS = 4;
const GAP = 8;
const RATIO = 9 / 16;

export function CharacterAppearanceGrid({ looks, coverUrl, defaultId, chosenId, onChoose, onAdd }: Props) {
  const { t } = useTranslation();
  // Stays 0 until onLayout reports a size. The grid is held back until then, because a width of 0
  // would give cells of (0 - 24) / 4 = -6.
  const [width, setWidth] = useState(0);
  // Rounded down so that four cells and three gaps fit one row: a width of 350 gives 81, and 4 *
  // 81 + 24 = 348. Rounding up to 82 would need 352 and wrap the fourth tile.
  const cell = { width: Math.floor((width - (COLUMNS - 1) * GAP) / COLUMNS) };
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.looks}>
      <View style={styles.head}>
        <StyledText size="title" accessibilityRole="header">
          {t('loadout.yourAppearances')}
        </StyledText>
        {looks.length > 0 && <StyledText size="label">{looks.length}</StyledText>}
      </View>
      {width > 0 && (
        <View style={styles.grid}>
          <View style={cell}>
            <AddTile ratio={RATIO} label={t('loadout.addAppearance')} onPress={onAdd} />
          </View>
          {coverUrl !== undefined && (
            <View style={cell}>
              <MediaTile
                entry={{
                  _id: COVER_APPEARANCE_KEY,
                  url: coverUrl,
                  description: t('loadout.cover'),
                  compositionType: 'appearance',
                }}
                ratio={RATIO}
                isChosen={chosenId === COVER_APPEARANCE_KEY}
                onPress={() => onChoose(COVER_APPEARANCE_KEY)}
              >
                <Star />
              </MediaTile>
            </View>
          )}
          {looks.map(look => (
            <View key={look._id} style={cell}>
              <MediaTile entry={look} ratio={RATIO} isChosen={chosenId === look._id} onPress={() => onChoose(look._id)}>
                {look._id === defaultId && <Star />}
              </MediaTile>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const Star = () => (
  <View style={styles.star}>
    <MediaTileIcon icon="star" color={palette.goldenrod} />
  </View>
);

const styles = StyleSheet.create({
  looks: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: 14 },
  star: { position: 'absolute', top: 6, right: 6 },
});
