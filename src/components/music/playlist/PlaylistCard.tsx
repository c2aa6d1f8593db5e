/*
 * Draws a collection as a card with a square cover, its kind, content warnings, title and a line
 * of facts. By default the card links to the collection's page; given isPicked, it acts as a
 * checkbox in a selection list instead. An optional round play button lies over the cover and
 * follows the player's state for this collection.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CardLink } from '@/components/feed/CardLink';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { fontSizeToFitLine } from '@/helpers/look/fontSizeToFit';
import { toLocalUpperCase } from '@/helpers/text/letterCase';
import type { MusicPlaylist } from '@/types/music';
import { ContentWarningBadges } from '../badges';
import { CollectionCover } from '../Cover';
import { joined, releaseTypeLabel } from '../collections';
import { RoundPlayButton } from '../RoundPlayButton';
import { useIsCollectionInPlayer, usePlayButton } from '../usePlayButton';

export const PLAYLIST_CARD_WIDTH = 150;
/**
 * Room for the words under the cover, added to the width to get the height: a default card is 150
 * + 52 = 202 high.
 */
export const PLAYLIST_CARD_TEXT_HEIGHT = 52;
export const CARD_HOVER_BORDER_WIDTH = 7;

interface Props {
  item: MusicPlaylist;
  /**
   * Runs on a press in both forms of the card, next to the navigation when the card is a link.
   */
  onPress?: (item: MusicPlaylist) => void;
  onPlay?: (item: MusicPlaylist) => Promise<void>;
  width?: number;
  /** For selection lists: whether the card is selected. The card then doesn't open its page. */
  isPicked?: boolean;
  disabled?: boolean;
}

export function PlaylistCard({ item, onPress, onPlay, width = PLAYLIST_CARD_WIDTH, isPicked, disabled }: Props) {
  const { t } = useTranslation();
  const kind = releaseTypeLabel(item, t);
  // A missing track count is shown as 0.
  const facts = joined(item.user?.username, t('music.playlist.trackCount', { count: item.trackCount ?? 0 }));
  // The test is for undefined, not for false: an unpicked card in a selection list still has to be
  // a checkbox and must not navigate. The play button is a sibling laid over the link rather than
  // its child, so the two are separate press targets. Its top is width - 48, which is 102 on a
  // default card.
  return (
    <View style={{ width }}>
      <CardLink
        {...(isPicked === undefined
          ? { href: `/music/playlist/${item._id}` }
          : { accessibilityRole: 'checkbox', accessibilityState: { checked: isPicked, disabled }, disabled })}
        onPress={() => onPress?.(item)}
        accessibilityLabel={`${item.title}, ${kind}, ${facts}`}
        halo={CARD_HOVER_BORDER_WIDTH}
        style={[styles.card, { width, height: width + PLAYLIST_CARD_TEXT_HEIGHT }]}
      >
        <CollectionCover item={item} size={width} />
        <Text style={styles.kind}>{toLocalUpperCase(kind)}</Text>
        <View style={styles.warnings}>
          <ContentWarningBadges nsfw={item.nsfw} explicit={item.explicit} />
        </View>
        <Text
          numberOfLines={1}
          style={[styles.title, { fontSize: fontSizeToFitLine(item.title ?? '', width / 6.3, 14) }]}
        >
          {item.title}
        </Text>
        <Text numberOfLines={1} style={styles.facts}>
          {facts}
        </Text>
      </CardLink>
      {onPlay && <PlayButton item={item} onPlay={onPlay} top={width - 48} />}
    </View>
  );
}

/**
 * A component of its own because it needs hooks, which can't be called conditionally inside the
 * card; cards without onPlay don't mount it and so don't watch the player.
 */
function PlayButton({
  item,
  onPlay,
  top,
}: {
  item: MusicPlaylist;
  onPlay: (item: MusicPlaylist) => Promise<void>;
  top: number;
}) {
  // press is taken out because the round button expects it as onPress; the remaining props
  // describe how the button looks.
  const { press, ...look } = usePlayButton(useIsCollectionInPlayer(item._id), () => onPlay(item));
  return <RoundPlayButton {...look} title={item.title} onPress={press} style={[styles.play, { top }]} />;
}

const styles = StyleSheet.create({
  card: { borderRadius: 12 },
  kind: {
    ...TEXT_SIZES[11],
    position: 'absolute',
    top: 8,
    left: 8,
    overflow: 'hidden',
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: palette.blackAlpha[70],
    color: palette.white,
    fontFamily: 'Roboto-Bold',
    lineHeight: 17,
    letterSpacing: 0.4,
  },
  warnings: { position: 'absolute', top: 8, right: 8, flexDirection: 'row', gap: 4 },
  title: { ...TEXT_SIZES[14], marginTop: 8, color: palette.white, fontFamily: 'Roboto-Medium' },
  facts: { ...TEXT_SIZES[12], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
  play: { position: 'absolute', right: 4 },
});
