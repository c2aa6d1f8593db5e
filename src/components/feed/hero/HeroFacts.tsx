/*
 * Draws the rows of facts about a storyline: counts, badges, tags and cast. The exported rows are
 * independent of one another, and each returns null when it has nothing to show, so no blank row
 * is left behind. Which stats, tag names and people appear, and in what order, is decided by the
 * list functions in `heroDetails`; the badges are read straight from the item. Badges and tags
 * share `Chip`, whose fixed height the styles at the end depend on.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { getCategoryTheme } from '@/components/feed/categoryTheme';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { darkenForWhiteText } from '@/components/kit/look/readableColours';
import { Picture } from '@/components/kit/Picture';
import { useReactions } from '@/components/kit/useReactions';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import { toLocalUpperCase } from '@/helpers/text/letterCase';
import { getLocalisedField } from '@/helpers/text/localised';
import { capitaliseWord } from '@/helpers/text/words';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import { formatShortCount, listEngagementStats, listHeroCast, listTagNames } from './heroDetails';

export function StatRow({ item, hideTips = false }: { item: Storyline; hideTips?: boolean }) {
  const { likeCount, collectCount } = useReactions('storyline', item);
  // The counts from `useReactions` are spread after the stored engagement, so they replace its
  // `likeCount` and `collectCount`. In the opposite order the stored figures would win and the row
  // would ignore the hook.
  const stats = listEngagementStats({ ...item.engagement, likeCount, collectCount }, hideTips);
  if (!stats.length) return null;
  return (
    <View style={styles.stats}>
      {stats.map(({ kind, icon, count }) => (
        <View key={kind} style={styles.stat}>
          <Ionicons name={icon} size={15} color={palette.whiteAlpha[70]} />
          <Text style={styles.statText}>{formatShortCount(count)}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The badges come in a fixed order: featured, visual novel, `_dmConfigId`, 18+.
 */
export function BadgeRow({ item }: { item: Storyline }) {
  const { t } = useTranslation();
  const { featured, visualNovelReady, _dmConfigId, nsfw } = item;
  // This test names the same four fields as the chips below. A new badge needs its field here too,
  // or a storyline with only that badge shows nothing.
  if (!featured && !visualNovelReady && !_dmConfigId && !nsfw) return null;
  return (
    <View style={styles.chips}>
      {featured && (
        <Chip color={palette.goldenrod} label={t('storylines.featured')}>
          <Ionicons name="star" size={12} color={palette.white} />
        </Chip>
      )}
      {visualNovelReady && (
        <Chip color={palette.purple[750]} label={t('visualNovel.visualNovel')}>
          <MaterialCommunityIcons name="book-open-page-variant" size={12} color={palette.white} />
        </Chip>
      )}
      {_dmConfigId && (
        <Chip color={palette.indigo[525]} label={t('sortModal.dmReadyShort')}>
          <MaterialCommunityIcons name="wizard-hat" size={12} color={palette.white} />
        </Chip>
      )}
      {nsfw && <Chip color={palette.red[600]} label="18+" />}
    </View>
  );
}

/**
 * Puts the category first in its theme colour and icon, then the tag names on a pale background.
 * `max` counts the category as well: with a category and a `max` of 4, at most three tag names
 * follow.
 */
export function TagChips({
  tags,
  category,
  max,
}: {
  tags?: Storyline['tagSnapshots'];
  category?: string;
  max: number;
}) {
  const { t } = useTranslation();
  // The second argument of `t` is the fallback text, so a category without a translation shows its
  // own capitalised name. The label is also passed on to `listTagNames`, which drops a tag with
  // the same text.
  const label = category ? t(`storylineEdit.categoryOptions.${category}`, capitaliseWord(category)) : '';
  const names = listTagNames(tags, category, label, max);
  // The row stays if either part has content, so a storyline without a category can still show its
  // tags.
  if (!category && !names.length) return null;
  const theme = getCategoryTheme(category);
  return (
    <View style={[styles.chips, styles.oneLine]}>
      {category && (
        <Chip color={theme.color} label={label}>
          <MaterialCommunityIcons name={theme.icon} size={12} color={palette.white} />
        </Chip>
      )}
      {names.map(name => (
        <Chip key={name} color={palette.whiteAlpha[10]} label={name} />
      ))}
    </View>
  );
}

/**
 * Only colours written with a leading # are darkened to keep the white label readable. Colours in
 * another notation are used unchanged.
 */
const Chip = ({ color, label, children }: { color: string; label: string; children?: ReactNode }) => (
  <View style={[styles.chip, { backgroundColor: color.startsWith('#') ? darkenForWhiteText(color) : color }]}>
    {children}
    <Text numberOfLines={1} style={styles.chipText}>
      {label}
    </Text>
  </View>
);

/**
 * Shows the cast as portraits with names. People without a cover keep the plain background of the
 * portrait, and a small person icon in the corner marks a persona.
 */
export function CastRow({ characters, personas }: { characters?: Character[]; personas?: Character[] }) {
  const { t } = useTranslation();
  // Duplicates are already removed here, so a person who is both character and persona appears
  // once, as a character, and the `_id` keys below don't collide.
  const cast = listHeroCast(characters, personas);
  if (!cast.length) return null;
  return (
    <View>
      <Text style={styles.castLabel}>{toLocalUpperCase(t('storylines.casts'))}</Text>
      <View style={styles.cast}>
        {cast.map(({ person, isPersona }) => (
          <View key={person._id} style={styles.person}>
            <View style={styles.portrait}>
              {person.cover?.url && (
                <Picture
                  source={coverCardUrl(person.cover)}
                  contentFit="cover"
                  contentPosition={CROP_POSITION_FOR_FACES}
                  style={StyleSheet.absoluteFill}
                />
              )}
              {isPersona && (
                <View style={styles.persona}>
                  <Ionicons name="person" size={9} color={palette.white} />
                </View>
              )}
            </View>
            <Text numberOfLines={1} style={styles.name}>
              {getLocalisedField(person, 'name')}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Two rows rely on clipping. `oneLine` is 24 high like a chip, so chips that wrap to a second line
 * are hidden whole; change both heights together. `cast` has room for one row: a portrait of 72, a
 * margin of 3 and 17 left for the name. In a row 360 wide, four people take 4 * 84 + 3 * 4 = 348,
 * and the fifth wraps out of sight.
 */
const styles = StyleSheet.create({
  stats: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  stat: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  statText: { ...TEXT_SIZES[12], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Medium' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  oneLine: { height: 24, overflow: 'hidden' },
  chip: {
    maxWidth: 140,
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 9,
    borderRadius: 99,
  },
  chipText: { ...TEXT_SIZES[11], flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
  castLabel: {
    ...TEXT_SIZES[11],
    marginBottom: 6,
    color: palette.whiteAlpha[60],
    fontFamily: 'Roboto-Bold',
    letterSpacing: 1,
  },
  cast: { height: 92, flexDirection: 'row', flexWrap: 'wrap', gap: 4, overflow: 'hidden' },
  person: { flexShrink: 0, width: 84 },
  portrait: { width: 54, height: 72, overflow: 'hidden', borderRadius: 8, backgroundColor: palette.blueAlpha[15] },
  persona: {
    position: 'absolute',
    top: 3,
    left: 3,
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.brandBlueAlpha[80],
  },
  name: { ...TEXT_SIZES[12], marginTop: 3, color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular' },
});
