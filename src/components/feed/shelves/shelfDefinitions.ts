/*
 * Describes the shelves of the home feed as plain data: how each looks, what it requests and where
 * its arrow leads. A shelf gets its stories in one of two ways, either from a path of its own or
 * from the search with `params`, and `useShelfContent` chooses between them by whether `path` is
 * set. The fixed shelves are entries of one record, while category shelves are built on demand
 * from a category. The request and the search page behind the arrow are described separately, so a
 * change to one usually needs the same change in the other.
 */
import type Ionicons from '@expo/vector-icons/Ionicons';
import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ImageSourcePropType } from 'react-native';
import type { StorylineCategory } from '@/constants/explore';
import { type GradientName, palette } from '@/constants/palette';
import type { QueryParams } from '@/helpers/net/apiTypes';
import type { FeedSource } from '@/types/feed';

/**
 * The three forms have no common tag and are told apart by the property they contain: `picture`,
 * `ionicon` or `glyph`. A picture brings a translation key instead of a size and colour. The glyph
 * names are checked against the icon set they belong to, so a name from the other set fails to
 * compile unless both sets have it.
 */
export type ShelfIcon =
  | { picture: ImageSourcePropType; labelKey: string }
  | { ionicon: keyof typeof Ionicons.glyphMap; size: number; color: string }
  | { glyph: keyof typeof MaterialCommunityIcons.glyphMap; size: number; color: string };

export interface ShelfDefinition {
  /**
   * Differs between the entries of `SHELF_DEFINITIONS`, but all category shelves share one value.
   */
  source: FeedSource;
  titleKey: string;
  /** Translation key of an explanation, if the title is not clear to new users. */
  noteKey?: string;
  /** Colours of the title, from top to bottom by default. */
  gradient: GradientName;
  direction?: 'horizontal' | 'vertical';
  icon: ShelfIcon;
  /** Search parameters. Shelves with a path of their own have only one page. */
  params?: QueryParams;
  /**
   * Takes precedence over the search: if it is set, the request carries just the audience and the
   * NSFW setting, and `params` is not sent.
   */
  path?: string;
  /** Query of the search page that shows all stories of the shelf. */
  seeAll: string;
  /** Translation key of the arrow's accessible name, if the title alone doesn't describe the shelf. */
  seeAllLabel?: string;
  /**
   * Takes effect only together with `path`. Shelves that use the search get their order from
   * `sortType`, because shuffling page by page would not mix the whole list.
   */
  isShuffled?: boolean;
  showCategory?: boolean;
  staysWhenEmpty?: boolean;
  /** Whether the list reports which cards users have seen, in addition to the reports of the cards themselves. */
  reportsSeen?: boolean;
  /**
   * Passed to `loadHomeFeed` with each request of the shelf. It is plain English text, not a
   * translation key.
   */
  failure: string;
}

/**
 * A name added here needs an entry in `SHELF_DEFINITIONS` too, since the record's type demands one
 * for each name.
 */
export type ShelfName =
  'weekly' | 'featured' | 'trending' | 'mostMessage' | 'mostLike' | 'lucky' | 'gameMaster' | 'visualNovel';

/**
 * For shelves that use the search, `seeAll` repeats `params` as text after `type=storyline`: `{
 * sortType: 'random', dmV2: true }` becomes `sortType=random&dmV2=true`. Keep the two in step, or
 * the arrow opens a page with other stories than the shelf. The weekly shelf has no `params`, so
 * its `seeAll` names a sort type that stands for its path.
 */
export const SHELF_DEFINITIONS: Record<ShelfName, ShelfDefinition> = {
  weekly: {
    source: 'home_weekly',
    titleKey: 'home.weeklyFeatured.title',
    gradient: 'goldToOrange',
    direction: 'horizontal',
    icon: { glyph: 'trophy-award', size: 20, color: '#F5C518' },
    path: 'storylines/weekly-featured',
    seeAll: 'type=storyline&sortType=weeklyFeatured',
    isShuffled: true,
    showCategory: true,
    reportsSeen: true,
    failure: 'Error fetching weekly featured:',
  },
  featured: {
    source: 'home_featured',
    titleKey: 'home.featured.title',
    gradient: 'goldToOrange',
    icon: { picture: require('@assets/fireFrame.png'), labelKey: 'a11y.featuredIcon' },
    params: { featured: true },
    seeAll: 'type=storyline&featured=true',
    seeAllLabel: 'a11y.viewAllFeatured',
    reportsSeen: true,
    failure: 'Error fetching featured data:',
  },
  trending: {
    source: 'home_trending',
    titleKey: 'home.trending.title',
    gradient: 'blueToLavender',
    icon: { picture: require('@assets/silverAward.png'), labelKey: 'a11y.trendingIcon' },
    params: { sortType: 'trending', period: 'today' },
    seeAll: 'type=storyline&sortType=trending&period=today',
    seeAllLabel: 'a11y.viewAllTrending',
    staysWhenEmpty: true,
    reportsSeen: true,
    failure: 'Error fetching trending data:',
  },
  mostMessage: {
    source: 'home_most_message',
    titleKey: 'home.mostMessageToday.title',
    gradient: 'tealToSky',
    icon: { ionicon: 'chatbubbles', size: 20, color: palette.cyan[300] },
    params: { sortType: 'calendarMostMessage', period: 'today' },
    seeAll: 'type=storyline&sortType=calendarMostMessage&period=today',
    reportsSeen: true,
    failure: 'Error fetching most message today data:',
  },
  mostLike: {
    source: 'home_most_like',
    titleKey: 'home.mostLikeToday.title',
    gradient: 'coralToSalmon',
    icon: { ionicon: 'heart', size: 20, color: palette.red[275] },
    params: { sortType: 'calendarMostLike', period: 'today' },
    seeAll: 'type=storyline&sortType=calendarMostLike&period=today',
    seeAllLabel: 'a11y.viewAllMostLiked',
    reportsSeen: true,
    failure: 'Error fetching most like today data:',
  },
  lucky: {
    source: 'home_lucky',
    titleKey: 'home.feelingLucky.title',
    gradient: 'greenToMint',
    icon: { glyph: 'clover', size: 20, color: palette.green[475] },
    params: { sortType: 'random' },
    seeAll: 'type=storyline&sortType=random',
    seeAllLabel: 'a11y.viewAllRandom',
    failure: 'Error fetching feeling lucky data:',
  },
  gameMaster: {
    source: 'home_dm_ready',
    titleKey: 'home.dmReady.title',
    noteKey: 'home.dmReady.note',
    gradient: 'indigoToPeriwinkle',
    icon: { glyph: 'wizard-hat', size: 20, color: palette.blue[225] },
    params: { sortType: 'random', dmV2: true },
    seeAll: 'type=storyline&sortType=random&dmV2=true',
    failure: 'Error fetching DM ready data:',
  },
  visualNovel: {
    source: 'home_vn_ready',
    titleKey: 'home.visualNovelReady.title',
    noteKey: 'home.visualNovelReady.note',
    gradient: 'purpleToLilac',
    icon: { ionicon: 'book', size: 20, color: palette.purple[500] },
    params: { sortType: 'random', visualNovelReady: true },
    seeAll: 'type=storyline&sortType=random&visualNovelReady=true',
    seeAllLabel: 'a11y.viewAllVisualNovel',
    failure: 'Error fetching visual novel ready data:',
  },
};

/**
 * Leaves out the gradient and the icon, which the caller has to supply before the result is a
 * complete definition. The category goes into the request, the query of the arrow and the failure
 * text, while the title key is the same for every category.
 */
export const createCategoryShelf = (category: StorylineCategory): Omit<ShelfDefinition, 'gradient' | 'icon'> => ({
  source: 'home_category',
  titleKey: 'home.dailyCategory.title',
  params: { category, sortType: 'trending', period: 'today' },
  seeAll: `type=storyline&category=${category}&sortType=trending&period=today`,
  reportsSeen: true,
  failure: `Error fetching category=${category} data:`,
});
