import Ionicons from '@expo/vector-icons/Ionicons';
import { useRouter } from 'expo-router';
import { memo, Suspense, useDeferredValue, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { lazyComponent } from '@/components/kit/lazyComponent';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useBodyWidth } from '@/components/layout/useBodyWidth';
import { useCardGrid } from '@/components/layout/useCardGrid';
import { CARD_CONSTANTS } from '@/constants/layout';
import { gradients, palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { HeroPromotedSection } from '../hero/HeroPromotedSection';
import { SectionGenderBadge } from '../SectionGenderBadge';
import { seesFeatured } from '../shelves/audienceOfShelves';
import { CarouselSection } from '../shelves/CarouselSection';
import { SeeAllArrow } from '../shelves/SeeAllArrow';
import { CategoryShelf, SHELF_ICON, Shelf } from '../shelves/Shelf';
import { ShelfPlace } from '../shelves/ShelfPlace';
import { ShelfSkeleton } from '../shelves/ShelfSkeleton';
import { SignLegend } from '../shelves/SignLegend';
import type { ShelfName } from '../shelves/shelves';
import { useSectionLayout } from '../useSectionLayout';
import { getRandomCategories } from './categories';
import { useUnderWayPlace } from './underWayPlace';

interface Props {
  nsfw: boolean;
  refreshTrigger: number;
  width: number;
}

/** Not loaded for visitors, who have no stories in progress. */
const UnderWay = lazyComponent(async () => (await import('./UnderWay')).UnderWay);

/** Shelves below the categories, with the index at which each begins. */
const LATER: [ShelfName, number][] = [
  ['mostMessage', 1300],
  ['mostLike', 1450],
  ['lucky', 1600],
  ['gameMaster', 1750],
  ['visualNovel', 1900],
];

/** Sections above the newest stories. Each one loads separately, and is hidden if it fails. */
export const HomeShelves = memo(function HomeShelves({ width, ...common }: Props) {
  const { windowHeight } = useLayoutContext();
  const isSignedIn = useAppSelector(state => state.auth.user !== null);
  const underWay = useUnderWayPlace();
  // Renders the sections below the first screen later.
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
  const first = seesFeatured(user) ? 'featured' : 'weekly';
  const hidden = useAppSelector(state => state.setting.hiddenCategories);
  const categories = useMemo(() => getRandomCategories().filter(category => !hidden.includes(category)), [hidden]);
  return (
    <>
      {/* One place until it is known who is there: a second one would stay empty for some. */}
      <ShelfPlace delay={250} isWaiting={!user && !isSignInSettled}>
        <Shelf key={first} name={first} {...common} />
      </ShelfPlace>
      {first === 'featured' && <SignLegend />}
      {user && first === 'featured' && (
        <ShelfPlace delay={400}>
          <Shelf name="weekly" {...common} />
        </ShelfPlace>
      )}
      <ShelfPlace delay={550}>
        <Shelf name="trending" {...common} />
      </ShelfPlace>
      {categories.map((category, i) => (
        <ShelfPlace key={category} delay={850 + 150 * i}>
          <CategoryShelf category={category} {...common} />
        </ShelfPlace>
      ))}
      {LATER.map(([name, delay]) => (
        <ShelfPlace key={name} delay={delay}>
          <Shelf name={name} {...common} />
        </ShelfPlace>
      ))}
      <NewestTitle />
    </>
  );
}

function NewestTitle() {
  const { t } = useTranslation();
  const router = useRouter();
  const { titleFontSize } = useSectionLayout();
  const { side } = useCardGrid(useBodyWidth());
  return (
    <View style={[styles.title, { paddingLeft: side + CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS / 2 }]}>
      <Ionicons
        accessibilityLabel={t('a11y.discoverIcon')}
        name="sparkles"
        size={20}
        color={palette.orange[225]}
        style={SHELF_ICON}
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

const styles = StyleSheet.create({
  underWay: { justifyContent: 'center' },
  title: { height: 44, flexDirection: 'row', alignItems: 'center', marginTop: 10 },
  name: { marginLeft: 8 },
  space: { flex: 1 },
});
