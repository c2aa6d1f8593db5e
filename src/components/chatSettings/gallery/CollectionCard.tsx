/*
 * Provides the building blocks of the chat gallery: a card with a header and progress bar, a
 * wrapping grid of picture tiles, and a placeholder for loading. They hold no data of their own,
 * so the caller supplies counts, pictures and the tile width. The caller must work that width out
 * from the gap and padding exported here, since the grid wraps and does not stretch its tiles.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { setToast } from '@/redux/appSlice';
import { useAppDispatch } from '@/redux/store';
import type { MediaRecord } from '@/types/media';
import { LockedTile, MediaTile } from './MediaTile';

interface CardProps {
  picture: ReactNode;
  title?: string;
  line: string;
  /** Number of unlocked pictures, and of all pictures. */
  found?: { count: number; total: number };
  /**
   * Placed at the right end of the header, after the pill with the counts.
   */
  action?: ReactNode;
  children: ReactNode;
}

/**
 * Leaving out found removes both the pill and the bar, which lets a caller put its own progress
 * bar among the children. A total of 0 hides both as well.
 */
export const CollectionCard = ({ picture, title, line, found, action, children }: CardProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <View style={styles.picture}>{picture}</View>
      <View style={styles.words}>
        {Boolean(title) && (
          <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        )}
        <StyledText size="note">{line}</StyledText>
      </View>
      {found !== undefined && found.total > 0 && (
        <View style={styles.pill}>
          <Ionicons aria-hidden name="lock-open" size={12} color={palette.goldenrod} />
          <Text style={styles.pillText}>{`${found.count}/${found.total}`}</Text>
        </View>
      )}
      {action}
    </View>
    {found && <CollectionProgressBar {...found} />}
    {children}
  </View>
);

export function CollectionProgressBar({ count, total }: { count: number; total: number }) {
  // Avoids dividing by zero, where 0 / 0 would give a width of "NaN%".
  if (!total) return null;
  // Rounded to whole percents and capped, so the fill cannot be wider than its track: 1 of 3 gives
  // 33, and 7 of 5 gives 100 rather than 140.
  const share = Math.min(100, Math.round((count / total) * 100));
  return (
    <View style={styles.track}>
      <View {...highContrastFillProps} style={[styles.done, { width: `${share}%` }]} />
    </View>
  );
}

interface GridProps {
  heading?: string;
  media: readonly MediaRecord[];
  /**
   * Only a number, because there is no record to show for a locked picture. Each one becomes a
   * placeholder tile after the real ones.
   */
  locked?: number;
  hint?: string;
  /**
   * Compared with String(_id), so these must be the ids in string form.
   */
  unlockedIds?: readonly string[];
  tileWidth: number;
  onOpen: (media: MediaRecord) => void;
}

/**
 * Pressing a real tile hands its record to onOpen, while pressing a locked one shows hint as a
 * toast. Pass a hint whenever locked is above 0, since the default is an empty text. Locked tiles
 * are interchangeable, so their index is enough as a key.
 */
export function TileGrid({ heading, media, locked = 0, hint = '', unlockedIds = [], tileWidth, onOpen }: GridProps) {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.group}>
      {heading !== undefined && <Text style={styles.heading}>{heading}</Text>}
      <View style={styles.grid}>
        {media.map(one => (
          <MediaTile
            key={one._id}
            media={one}
            width={tileWidth}
            unlocked={unlockedIds.includes(String(one._id))}
            onPress={() => onOpen(one)}
          />
        ))}
        {Array.from({ length: locked }, (_, i) => (
          <LockedTile key={i} width={tileWidth} onPress={() => dispatch(setToast({ message: hint }))} />
        ))}
      </View>
    </View>
  );
}

/**
 * Uses the same card, header and grid styles as a loaded card, which keeps the layout steady when
 * content replaces it. Its tiles are 3:4, so a width of 90 gives a height of 120.
 */
export function CardSkeleton({ tileWidth }: { tileWidth: number }) {
  const { t } = useTranslation();
  return (
    <View role="status" aria-label={t('common.loading')} style={styles.card}>
      <View style={styles.head}>
        <Skeleton width={40} height={40} borderRadius={12} />
        <View style={styles.words}>
          <Skeleton width="50%" height={16} />
          <Skeleton width="30%" height={12} />
        </View>
      </View>
      <View style={styles.grid}>
        {[0, 1, 2, 3].map(key => (
          <Skeleton key={key} width={tileWidth} height={(tileWidth * 4) / 3} borderRadius={8} />
        ))}
      </View>
    </View>
  );
}

/**
 * GalleryCollection subtracts this gap and the padding below when it sizes tiles, so changing
 * either value here also changes the tile width there.
 */
export const TILE_GAP = 6;
export const COLLECTION_CARD_PADDING = 12;

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: COLLECTION_CARD_PADDING,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[8],
    backgroundColor: palette.navy[650],
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: {
    width: 40,
    height: 40,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[8],
  },
  words: { flex: 1, gap: 3 },
  title: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Poppins-Medium' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[8],
  },
  pillText: { ...TEXT_SIZES[13], color: palette.goldenrod, fontFamily: 'Roboto-Medium', fontVariant: ['tabular-nums'] },
  track: { height: 4, overflow: 'hidden', borderRadius: 99, backgroundColor: palette.whiteAlpha[12] },
  done: { height: '100%', backgroundColor: palette.goldenrod },
  group: { gap: 8 },
  heading: { ...TEXT_SIZES[13], color: palette.whiteAlpha[70], fontFamily: 'Roboto-Medium' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: TILE_GAP },
});
