/*
 * Renders a music genre as a pressable chip, by default linking to the genre's page, with a
 * picture or an icon before its name. The name lookup is exported separately for use without a
 * chip.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { TFunction } from 'i18next';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { genreLabel } from '@/constants/musicGenres';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

/**
 * A slug without a translation falls back to genreLabel. Post-processors are switched off for this
 * lookup.
 */
export const getGenreName = (slug: string, t: TFunction) =>
  t(`music.genres.${slug}`, { defaultValue: genreLabel(slug), applyPostProcessor: false });

interface Props {
  slug: string;
  href?: string;
  /**
   * Replaces the translated genre name when given.
   */
  label?: string;
  /**
   * Compared with undefined when drawn, so a count of 0 is still shown.
   */
  count?: number;
  /**
   * Takes precedence over icon, which is drawn only without a picture.
   */
  imageUrl?: string;
  icon?: ComponentProps<typeof MaterialCommunityIcons>['name'];
  isLarge?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function GenreChip({
  slug,
  href = `/music/genre/${slug}`,
  label,
  count,
  imageUrl,
  icon,
  isLarge = false,
  style,
}: Props) {
  const { t } = useTranslation();
  return (
    <PressableElement href={href} style={[styles.chip, isLarge && styles.large, imageUrl && styles.pictured, style]}>
      {imageUrl ? (
        <Picture
          source={imageUrl}
          contentFit="cover"
          loading="lazy"
          style={[styles.picture, isLarge && styles.largePicture]}
        />
      ) : (
        icon && <MaterialCommunityIcons aria-hidden name={icon} size={18} color={palette.white} />
      )}
      <Text numberOfLines={isLarge ? 3 : 2} style={[styles.text, isLarge && styles.largeText]}>
        {label ?? getGenreName(slug, t)}
        {count !== undefined && <Text style={styles.count}>{`  ${count}`}</Text>}
      </Text>
    </PressableElement>
  );
}

/**
 * Picture sizes match the chip heights, 44 and 84, and pictured removes the left padding, so the
 * image fills the chip's left end. The hidden overflow clips it to the rounded corners.
 */
const styles = StyleSheet.create({
  chip: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    overflow: 'hidden',
    paddingHorizontal: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  large: { height: 84, gap: 12, paddingHorizontal: 10, borderRadius: 16 },
  largePicture: { width: 84, height: 84 },
  largeText: TEXT_SIZES[18],
  pictured: { paddingLeft: 0 },
  picture: { width: 44, height: 44 },
  text: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
  count: { color: palette.whiteAlpha[60] },
});
