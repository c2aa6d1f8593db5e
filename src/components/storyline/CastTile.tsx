/*
 * Draws one square of a storyline's cast grid, in one of several forms picked by the item's
 * `kind`. The `toggle` kind returns early as a dashed button that calls `onShowAll`. The other
 * kinds share one layout, in which a name, a corner mark and a tone are worked out first and
 * `Face` then fills the space above the name. A locked item passes no member on, so neither its
 * name nor its picture reaches the screen.
 */
import unknownFace from '@assets/mystery-character.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { LoopingVideoCover } from '@/components/kit/video/LoopingVideoCover';
import { STORYLINE_CHARACTER_ITEM_WIDTH, STORYLINE_CHARACTER_LIST_HEIGHT } from '@/constants/measures';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import { getLocalisedField } from '@/helpers/text/localised';
import type { CastGridItem, CastMember } from '@/services/storyline/cast';

interface Props {
  item: CastGridItem;
  /**
   * Applied last in the style lists, so it wins over any width or height set in the styles.
   */
  size?: TileSize;
  href: string;
  onShowAll: () => void;
}

export interface TileSize {
  width: number;
  height: number;
}

/**
 * A `character` has no entry here because it carries no mark. A new kind needs either an entry or
 * an exception where `mark` is computed.
 */
const MARKS = { persona: 'person', codex: 'book', locked: 'lock-closed' } as const;

export function CastTile({
  item,
  size = { width: STORYLINE_CHARACTER_ITEM_WIDTH, height: STORYLINE_CHARACTER_LIST_HEIGHT },
  href,
  onShowAll,
}: Props) {
  const { t } = useTranslation();
  const { kind } = item;
  if (kind === 'toggle') {
    return (
      <PressableElement onPress={onShowAll} style={[styles.tile, styles.toggle, size]}>
        <Ionicons aria-hidden name="book-outline" size={22} color={palette.blue[100]} />
        <Text style={styles.count}>+{item.count}</Text>
        <Text style={styles.toggleText}>{t('storylines.extendedCasts')}</Text>
      </PressableElement>
    );
  }
  // Works for the remaining kinds because `toggle` has already returned. Locked items get the
  // placeholder without their member being read.
  const name = kind === 'locked' ? '???' : getLocalisedField(item.member, 'name');
  const mark = kind === 'character' ? undefined : MARKS[kind];
  // Also the end colour of the fade, which appends `00` to it as alpha: `#112233` becomes
  // `#11223300`. A cover tone therefore has to be a six-digit hex colour, since `rgb(...)` with
  // `00` behind it is no colour.
  const tone = (kind !== 'locked' && item.member.cover?.tone) || palette.navy[900];
  return (
    <PressableElement
      label={name}
      {...(kind === 'locked' ? { disabled: true } : { href })}
      style={[styles.tile, kind !== 'persona' && styles.framed, size]}
    >
      <View style={[styles.card, { backgroundColor: tone }]}>
        {/* However many lines the name has, the face ends above them. */}
        <View style={styles.picture}>
          <Face
            member={kind === 'locked' ? undefined : item.member}
            stranger={kind === 'persona' ? null : unknownFace}
          />
          <View style={[styles.fade, gradientStyle('to bottom', `${tone}00`, tone)]} />
        </View>
        <Text numberOfLines={3} style={styles.name}>
          {name}
        </Text>
        {mark && (
          <View style={styles.mark}>
            <Ionicons name={mark} size={11} color={palette.white} />
          </View>
        )}
      </View>
    </PressableElement>
  );
}

/** `stranger` is the generic portrait for characters without a picture; personas have none. */
function Face({ member, stranger }: { member?: CastMember; stranger: number | null }) {
  // The background cover takes precedence over the card cover. The result serves twice, as the
  // cover image of the video and as the plain picture.
  const still = member?.backgroundCover || coverCardUrl(member?.cover);
  if (member?.videoCoverThumbnail?.url) {
    return (
      <LoopingVideoCover videoUrl={member.videoCoverThumbnail.url} coverImage={still} style={StyleSheet.absoluteFill} />
    );
  }
  return (
    <Picture
      source={still ?? stranger}
      contentFit="cover"
      contentPosition={CROP_POSITION_FOR_FACES}
      transition={200}
      style={StyleSheet.absoluteFill}
    />
  );
}

/**
 * `framed` shows its gradient only through the 1.5 of padding around the card. The card's radius
 * is the tile's less that padding, 12 - 1.5 = 10.5, which keeps the rim equally wide around the
 * corners.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: 12 },
  framed: { padding: 1.5, ...gradientStyle('135deg', ...gradients.blueToSalmon) },
  toggle: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 6,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: palette.blueAlpha[40],
    backgroundColor: palette.blueAlpha[8],
  },
  count: { ...TEXT_SIZES[18], color: palette.white, fontFamily: 'Poppins-Bold' },
  toggleText: { ...TEXT_SIZES[12], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Medium', textAlign: 'center' },
  card: { flex: 1, overflow: 'hidden', borderRadius: 12 - 1.5 },
  picture: { flex: 1, overflow: 'hidden' },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 12 },
  name: {
    ...TEXT_SIZES[12],
    paddingHorizontal: 4,
    paddingBottom: 5,
    color: palette.white,
    fontFamily: 'Roboto-Medium',
    textAlign: 'center',
  },
  mark: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.brandBlueAlpha[80],
  },
});
