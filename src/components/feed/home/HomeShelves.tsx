/*
 * Builds everything above the grid of newest stories, in stages, so that the top of the page
 * appears first. The first render holds the link to a story under way, the carousel and the
 * promoted section, with skeletons below. A deferred render then replaces the skeletons with
 * `Shelves`, where each shelf waits for its own delay. The filter and the refresh counter are
 * passed down to all of the sections that load content.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useRouter } from 'expo-router';
import { memo, Suspense, useDeferredValue, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { lazyComponent } from '@/components/kit/lazyComponent';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useCardGrid } from '@/components/layout/useCardGrid';
import { useWidthWithoutSidebar } from '@/components/layout/useWidthWithoutSidebar';
import { CARD_CONSTANTS } from '@/constants/layout';
import { gradients, palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { HeroPromotedSection } from '../hero/HeroPromotedSection';
import { SectionGenderBadge } from '../SectionGenderBadge';
import { CardBadgeLegend } from '../shelves/CardBadgeLegend';
import { CarouselSection } from '../shelves/CarouselSection';
import { canSeeFeaturedShelves } from '../shelves/featuredShelfAudience';
import { LazyShelf } from '../shelves/LazyShelf';
import { SeeAllArrow } from '../shelves/SeeAllArrow';
import { CategoryShelf, SHELF_ICON_STYLE, Shelf } from '../shelves/Shelf';
import { ShelfSkeleton } from '../shelves/ShelfSkeleton';
import type { ShelfName } from '../shelves/shelfDefinitions';
import { useSectionLayout } from '../useSectionLayout';
import { getRandomCategories } from './categories';
import { useContinueStoryHeight } from './continueStoryHeight';

/**
 * `refreshTrigger` starts at 0 and goes up by one with each refresh. `width` serves the carousel
 * and the promoted section only, which is why `Shelves` does without it.
 */
interface Props {
  nsfw: boolean;
  refreshTrigger: number;
  width: number;
}

/** Not loaded for visitors, who have no stories in progress. */
const UnderWay = lazyComponent(async () => (await import('./ContinueStoryCard')).ContinueStoryCard);

/**
 * Continues the 150 ms steps of the category shelves: three categories start at 850, 1000 and
 * 1150, and the next shelf at 1300. The times are fixed, so with fewer categories there is a gap
 * and the later shelves don't move up.
 */
const SHELVES_WITH_DELAY_MS: [ShelfName, number][] = [
  ['mostMessage', 1300],
  ['mostLike', 1450],
  ['lucky', 1600],
  ['gameMaster', 1750],
  ['visualNovel', 1900],
];

/**
 * The props are two numbers and a boolean, so `memo` can skip the shelves when `HomeScreen`
 * renders again for new cards or a change in loading. An object or inline function as a prop would
 * undo that.
 */
export const HomeShelves = memo(function HomeShelves({ width, ...common }: Props) {
  const { windowHeight } = useLayoutContext();
  // Selects a boolean, so other changes to the user don't render this part again.
  const isSignedIn = useAppSelector(state => state.auth.user !== null);
  // At 0 no height is set and the box fits its content. A card that turns up unexpectedly is
  // therefore still visible, and sets the flag that reserves its height next time.
  const underWay = useContinueStoryHeight();
  // False in the first render, then true in a deferred one, so mounting the shelves doesn't hold
  // up the top of the page. Until then a box as high as the window, with its overflow hidden,
  // stands in for them.
  const isRestDue = useDeferredValue(true, false);
  return (
    <View>
      <View style={[styles.underWay, underWay > 0 && { height: underWay }]}>
        {isSignedIn && (
          <Suspense fallback={null}>
            <UnderWay />
          </Suspense>
        )}
      </View>
      <CarouselSection width={width} {...common} />
      <HeroPromotedSection width={width} {...common} />
      {isRestDue ? (
        <Shelves {...common} />
      ) : (
        <View style={{ height: windowHeight, overflow: 'hidden' }}>
          <ShelfSkeleton />
          <ShelfSkeleton />
        </View>
      )}
    </View>
  );
});

function Shelves(common: Omit<Props, 'width'>) {
  const user = useAppSelector(state => state.auth.user);
  const isSignInSettled = useAppSelector(state => state.auth.signInSettled);
  // Decides the order at the top. Those who may see it get "featured" first, and "weekly" follows
  // only if they are signed in; the others get "weekly" in first place.
  const first = canSeeFeaturedShelves(user) ? 'featured' : 'weekly';
  const hidden = useAppSelector(state => state.setting.hiddenCategories);
  // The draw is random, so it is memoised; otherwise each render would swap the shelves. Hidden
  // categories are removed after drawing and not replaced: with one of three hidden, two shelves
  // remain. Changing the hidden list draws anew.
  const categories = useMemo(() => getRandomCategories().filter(category => !hidden.includes(category)), [hidden]);
  // The first shelf is keyed by its name, so a change from "weekly" to "featured" after signing in
  // mounts a new shelf and carries no state over.
  return (
    <>
      {/* One place until it is known who is there: a second one would stay empty for some. */}
      <LazyShelf delay={250} isWaiting={!user && !isSignInSettled}>
        <Shelf key={first} name={first} {...common} />
      </LazyShelf>
      {first === 'featured' && <CardBadgeLegend />}
      {user && first === 'featured' && (
        <LazyShelf delay={400}>
          <Shelf name="weekly" {...common} />
        </LazyShelf>
      )}
      <LazyShelf delay={550}>
        <Shelf name="trending" {...common} />
      </LazyShelf>
      {categories.map((category, i) => (
        <LazyShelf key={category} delay={850 + 150 * i}>
          <CategoryShelf category={category} {...common} />
        </LazyShelf>
      ))}
      {SHELVES_WITH_DELAY_MS.map(([name, delay]) => (
        <LazyShelf key={name} delay={delay}>
          <Shelf name={name} {...common} />
        </LazyShelf>
      ))}
      <NewestTitle />
    </>
  );
}

/**
 * The heading of the grid that `HomeScreen` draws right below, which is why it comes last among
 * the shelves.
 */
function NewestTitle() {
  const { t } = useTranslation();
  const router = useRouter();
  const { titleFontSize } = useSectionLayout();
  // Uses the same side margin as the grid. Half of the cards' horizontal margins is added, so the
  // title lines up with the edge of the first card, not with its outer margin.
  const { side } = useCardGrid(useWidthWithoutSidebar());
  return (
    <View style={[styles.title, { paddingLeft: side + CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS / 2 }]}>
      <Ionicons
        accessibilityLabel={t('a11y.discoverIcon')}
        name="sparkles"
        size={20}
        color={palette.orange[225]}
        style={SHELF_ICON_STYLE}
      />
      <LinearGradientText
        accessibilityRole="header"
        text={t('home.discover.title')}
        fontSize={titleFontSize}
        fontFamily="Poppins-Bold"
        colors={gradients.peachToRose}
        segments={5}
        direction="vertical"
        style={styles.name}
      />
      <SectionGenderBadge />
      <View style={styles.space} />
      <SeeAllArrow
        label={t('a11y.viewAllStorylines')}
        onPress={() => router.push('/explore?type=storyline&sortType=createdAt')}
      />
    </View>
  );
}

/**
 * `space` takes up the free width, which pushes the arrow to the far end of the title row.
 */
const styles = StyleSheet.create({
  underWay: { justifyContent: 'center' },
  title: { height: 44, flexDirection: 'row', alignItems: 'center', marginTop: 10 },
  name: { marginLeft: 8 },
  space: { flex: 1 },
});
