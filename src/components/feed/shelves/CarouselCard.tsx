/*
 * Draws one card of a carousel: a cover in a bright frame, with the name at the foot of the active
 * card. A spinner covers the card until its picture has loaded, and a dark layer on top dims it
 * according to its brightness. The card keeps only the loaded picture in its state; whether it is
 * active and how bright it is come from the parent.
 */
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { webStyle } from '@/helpers/look/webStyle';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import { getLocalisedField } from '@/helpers/text/localised';
import type { FeedItem } from '@/types/feed';

export const CAROUSEL_CARD_SIZE = { width: 120, height: 165 };
/**
 * Also the length of the fade between brightness levels in browsers.
 */
export const CAROUSEL_MOVE_MS = 600;

interface Props {
  item: FeedItem;
  isActive: boolean;
  /** Brightness from 0 to 1; lower for cards that are farther from the centre. */
  light: number;
  onPress: () => void;
}

/**
 * Memoised, so a card renders again only if one of its props changes. This saves work only if the
 * parent passes the same onPress function each time.
 */
export const CarouselCard = memo(function CarouselCard({ item, isActive, light, onPress }: Props) {
  const { t } = useTranslation();
  const cover = coverCardUrl(item.cover);
  // Address of the picture that has loaded, not just a flag: if the card gets another item, the
  // old address no longer matches and the spinner returns without a reset.
  const [loaded, setLoaded] = useState<string | null>();
  // Used for the label, the picture's description and the visible text; an item without a name
  // gets a general title.
  const name = getLocalisedField(item, 'name') || t('title.character');
  // The label already contains the name, so the visible name is hidden from screen readers to
  // avoid reading it twice. The dark layer's opacity is the inverse of the brightness: 0.7 gives a
  // layer of 0.3. It comes last to lie above the picture and the name.
  return (
    <PressableElement
      label={t(isActive ? 'common.cardToOpen' : 'common.cardOf', { name })}
      aria-current={isActive || undefined}
      onPress={onPress}
      style={[styles.frame, isActive && styles.active]}
    >
      <View style={styles.card}>
        {cover && (
          <Picture
            source={cover}
            alt={t('common.coverOf', { name })}
            contentFit="cover"
            cachePolicy="memory-disk"
            transition={250}
            onLoad={() => setLoaded(cover)}
            style={StyleSheet.absoluteFill}
          />
        )}
        {(!cover || loaded !== cover) && <Spinner color={palette.whiteAlpha[20]} style={StyleSheet.absoluteFill} />}
        {isActive && loaded === cover && (
          <View aria-hidden style={styles.foot}>
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
          </View>
        )}
      </View>
      <View aria-hidden style={[styles.dusk, { opacity: 1 - light }]} />
    </PressableElement>
  );
});

/**
 * The frame is a gradient that shows through 2 pixels of padding, so the inner card's radius is 2
 * smaller to keep the corners parallel. The dark layer ignores the pointer, or it would take the
 * presses meant for the card.
 */
const styles = StyleSheet.create({
  frame: {
    ...CAROUSEL_CARD_SIZE,
    padding: 2,
    borderRadius: 16,
    ...gradientStyle('to bottom', palette.gray[375], palette.white, palette.gray[375]),
  },
  dusk: {
    ...StyleSheet.absoluteFill,
    borderRadius: 16,
    backgroundColor: palette.blue[800],
    pointerEvents: 'none',
    ...webStyle({ transition: `opacity ${CAROUSEL_MOVE_MS}ms` }),
  },
  active: { boxShadow: `0 6px 24px ${palette.brandBlueAlpha[60]}` },
  card: { flex: 1, overflow: 'hidden', borderRadius: 16 - 2, backgroundColor: palette.navy[425] },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: 22,
    paddingBottom: 7,
    paddingHorizontal: 6,
    ...gradientStyle('to bottom', palette.blackAlpha[0], palette.blackAlpha[80]),
  },
  name: {
    ...TEXT_SIZES[13],
    color: palette.white,
    fontFamily: 'Roboto-Medium',
    lineHeight: 15,
    textAlign: 'center',
    ...webStyle({ textWrap: 'balance' }),
  },
});
