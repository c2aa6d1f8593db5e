/*
 * Renders a horizontal shelf of storyline cards with a title and a link to all of them. `Shelf`
 * takes its look and query from a fixed definition and `CategoryShelf` builds them from a
 * category; both hand their title as children to `ShelfFrame`. The frame loads the items, chooses
 * between skeleton, nothing and the card row, and handles navigation.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type Href, useRouter } from 'expo-router';
import { memo, type ReactElement, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { getCategoryTheme } from '@/components/feed/categoryTheme';
import { SectionGenderBadge } from '@/components/feed/SectionGenderBadge';
import { PAGE_BACKGROUND_COLOUR } from '@/components/kit/BodyContainer';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { lightenForText } from '@/components/kit/look/readableColours';
import { Picture } from '@/components/kit/Picture';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import type { StorylineCategory } from '@/constants/explore';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { FeedItem } from '@/types/feed';
import { useSectionLayout } from '../useSectionLayout';
import { CardRow } from './CardRow';
import { SeeAllArrow } from './SeeAllArrow';
import { ShelfExploreLink } from './ShelfExploreLink';
import { SHELF_PADDING_STYLE, ShelfSkeleton } from './ShelfSkeleton';
import {
  createCategoryShelf,
  SHELF_DEFINITIONS,
  type ShelfDefinition,
  type ShelfIcon,
  type ShelfName,
} from './shelfDefinitions';
import { useShelfContent } from './useShelfContent';

interface Common {
  nsfw: boolean;
  refreshTrigger: number;
}

export const Shelf = memo(function Shelf({ name, ...common }: Common & { name: ShelfName }) {
  const { t } = useTranslation();
  const { titleFontSize } = useSectionLayout();
  const { isWideLayout } = useLayoutContext();
  // The fields taken out here only affect the header and the explore link. What remains in `row`
  // goes to the frame, which uses it for loading, navigation and the card row.
  const { noteKey, gradient, direction = 'vertical', icon, seeAllLabel, ...row } = SHELF_DEFINITIONS[name];
  return (
    <ShelfFrame
      row={row}
      seeAllLabel={seeAllLabel ? t(seeAllLabel) : t('a11y.viewAllOf', { name: t(row.titleKey) })}
      rest={
        noteKey && (look => <ShelfExploreLink note={t(noteKey)} icon={<Icon {...icon} size={56} />} onPress={look} />)
      }
      {...common}
    >
      <Icon {...icon} />
      <View style={[styles.words, noteKey && (isWideLayout ? styles.beside : styles.above)]}>
        <LinearGradientText
          accessibilityRole="header"
          text={t(row.titleKey)}
          fontSize={titleFontSize}
          fontFamily="Poppins-Bold"
          colors={gradients[gradient]}
          segments={5}
          direction={direction}
        />
        {noteKey && (
          <Text numberOfLines={1} style={[styles.note, isWideLayout && styles.wideNote]}>
            {t(noteKey)}
          </Text>
        )}
      </View>
    </ShelfFrame>
  );
});

/**
 * Has no note and passes no `rest`, so a short category shelf leaves the free space empty.
 */
export const CategoryShelf = memo(function CategoryShelf({
  category,
  ...common
}: Common & { category: StorylineCategory }) {
  const { t } = useTranslation();
  const { titleFontSize } = useSectionLayout();
  const { icon, color } = getCategoryTheme(category);
  const name = t(`storylineEdit.categoryOptions.${category}`);
  const row = createCategoryShelf(category);
  // Category colours are lightened before they are used for the title and the icon, so that both
  // stay readable and match.
  const tint = lightenForText(color);
  return (
    <ShelfFrame row={row} seeAllLabel={t('a11y.viewAllOf', { name })} {...common}>
      <MaterialCommunityIcons name={icon} size={22} color={tint} style={SHELF_ICON_STYLE} />
      <Text
        accessibilityRole="header"
        numberOfLines={2}
        style={[styles.title, styles.upward, { color: tint, fontSize: titleFontSize }]}
      >
        {t(row.titleKey, { category: name })}
      </Text>
    </ShelfFrame>
  );
});

type FrameRow = Omit<ShelfDefinition, 'noteKey' | 'gradient' | 'icon' | 'seeAllLabel'>;

function ShelfFrame({
  row,
  seeAllLabel,
  nsfw,
  refreshTrigger,
  rest,
  children,
}: Common & {
  row: FrameRow;
  seeAllLabel: string;
  /**
   * Creates the content for the free space beside a few cards; the frame supplies the press
   * handler. The empty string is allowed because `noteKey && …` yields the key itself when it is
   * empty.
   */
  rest?: '' | ((look: () => void) => ReactElement);
  children: ReactNode;
}) {
  const router = useRouter();
  const { items, isLoading, hasFailed, isLoadingMore, loadMore, retry } = useShelfContent(row, nsfw, refreshTrigger);
  const { isDesktopLayout } = useLayoutContext();
  // Items without an id can't be opened. The shelf's source goes along in the address as `src`.
  const open = ({ _id }: FeedItem) => _id && router.push(`/storylines/${_id}?src=${row.source}`);
  // The cast is needed because the query is only known at run time, so the typed routes can't
  // check it.
  const seeAll = () => router.push(`/explore?${row.seeAll}` as Href);
  // With 4 cards on a desktop layout the explore link may fill the row; with 5 it doesn't. While
  // more cards are loading or after a failure, that end of the row is needed for the spinner or
  // the retry button.
  const isShort = isDesktopLayout && items.length <= FEW && !isLoadingMore && !hasFailed;

  if (isLoading) return <ShelfSkeleton isLoading />;
  // A failed shelf without items is removed even if it has `staysWhenEmpty`, so the retry button
  // appears only after cards that have already loaded. An empty shelf that stays keeps its header
  // and, on desktop, can show the explore link.
  if (!items.length && (hasFailed || !row.staysWhenEmpty)) return null;
  return (
    <View style={styles.shelf}>
      <View style={styles.header}>
        <View style={styles.name}>
          {children}
          <SectionGenderBadge />
        </View>
        <SeeAllArrow label={seeAllLabel} onPress={seeAll} />
      </View>
      <CardRow
        items={items}
        source={row.source}
        reportsSeen={row.reportsSeen ?? false}
        showCategory={row.showCategory}
        ground={PAGE_BACKGROUND_COLOUR}
        rest={isShort && rest ? rest(() => router.push('/explore')) : undefined}
        isLoadingMore={isLoadingMore}
        retry={hasFailed ? retry : undefined}
        onPress={open}
        onEndReached={loadMore}
      />
    </View>
  );
}

/** This number of cards or fewer leaves more than a third of a wide window free. */
const FEW = 4;

/**
 * The kinds of icon are told apart by the property they have, and whatever has neither `picture`
 * nor `glyph` is an Ionicon. A picture keeps its fixed size, so the `size` of 56 for the explore
 * link changes only the font icons.
 */
function Icon(icon: ShelfIcon) {
  const { t } = useTranslation();
  if ('picture' in icon) return <Picture source={icon.picture} alt={t(icon.labelKey)} style={styles.picture} />;
  return 'glyph' in icon ? (
    <MaterialCommunityIcons name={icon.glyph} size={icon.size} color={icon.color} style={SHELF_ICON_STYLE} />
  ) : (
    <Ionicons name={icon.ionicon} size={icon.size} color={icon.color} style={SHELF_ICON_STYLE} />
  );
}

/**
 * The minimum width equals the width of a picture icon, so titles start at the same place after
 * narrower glyphs.
 */
export const SHELF_ICON_STYLE = { minWidth: 25, textAlign: 'center' } as const;

/**
 * The header height has to match `HEADER` in ShelfSkeleton, and the padding is shared with it. If
 * they differ, the page moves when a shelf replaces its skeleton.
 */
const styles = StyleSheet.create({
  shelf: SHELF_PADDING_STYLE,
  header: { height: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 16 },
  name: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, fontFamily: 'Poppins-Bold' },
  upward: { alignSelf: 'flex-end', marginBottom: 5 },
  words: { flexShrink: 1 },
  above: { marginBottom: 10 },
  beside: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  note: { ...TEXT_SIZES[12], flexShrink: 1, color: palette.whiteAlpha[70], fontFamily: 'Roboto-Regular' },
  wideNote: TEXT_SIZES[14],
  picture: { width: 25, height: 25 },
});
