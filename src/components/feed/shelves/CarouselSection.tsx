/*
 * Shows a row of random characters as a carousel that moves by itself, with a title, one line of
 * text about the active card, pagination dots and a play or pause button. The
 * `useRandomCharacters` hook loads the people, and placeholder cards take their place until there
 * are any. The carousel reports where it has settled through `onSettle`; that position becomes
 * `index`, from which the brightness, the text line, the dots and the meaning of a press are
 * derived. Presses on nearby cards go back to the carousel through its ref.
 */
import { useIsFocused, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { useHasKeyboardFocusInside } from '@/components/kit/keyboard/useHasKeyboardFocusInside';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { useContentList } from '@/components/kit/lists/useContentList';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { useReducedMotion } from '@/components/kit/motion/useReducedMotion';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useRefresh } from '@/components/layout/RefreshProvider';
import { DESKTOP_BREAKPOINT } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { TEXT_SIZES } from '@/constants/textSizes';
import { createRandomSeed } from '@/helpers/flow/seed';
import { gradientStyle, radialGradientStyle } from '@/helpers/look/gradientStyle';
import { watchInView } from '@/helpers/look/inView';
import { webStyle } from '@/helpers/look/webStyle';
import { isValidObjectId } from '@/helpers/text/localised';
import { estimateCharactersInLines, takeSentencesThatFit } from '@/helpers/text/sentences';
import { useAppSelector } from '@/redux/store';
import { rememberPressedCard } from '@/services/detail/pressedCard';
import { initialRandomFeedSeed, loadHomeFeed, randomCharactersQuery } from '@/services/feeds/homeFeeds';
import type { FeedItem } from '@/types/feed';
import { createCardContent } from '../createCardContent';
import { Carousel } from './Carousel';
import type { CarouselHandle } from './Carousel.types';
import { CAROUSEL_CARD_SIZE, CAROUSEL_MOVE_MS, CarouselCard } from './CarouselCard';
import { CarouselSideDecoration } from './CarouselSideDecoration';
import { computeCarouselCardBrightness, fannedCarouselLayout } from './carouselLayouts';
import { PaginationDot } from './PaginationDot';

interface Props {
  nsfw: boolean;
  refreshTrigger: number;
  /** Width in pixels of the page without the sidebar. */
  width: number;
}

/** Windows of at least this size (in pixels) have more space around the carousel, and still show the first shelf. */
const AIRY_FROM = { width: 720, height: 820 };
/** Maximum text width in pixels; longer lines are hard to read while the cards move. */
const MAX_LINE = 760;
/**
 * Two-digit alpha values are appended to this colour in the styles below, as in `${LIGHT}1F`, so
 * it has to stay a six-digit hex colour.
 */
const LIGHT = palette.pink[250];
const COUNT = 20;
/**
 * Cards and dots use `_id` as their key, so the placeholders need distinct ids. The list is
 * created once, outside the component, and keeps its identity between renders.
 */
const PLACEHOLDERS: FeedItem[] = Array.from({ length: COUNT }, (_, i) => ({ _id: `placeholder-${i}` }));
const INTERVAL = 4000;

/** Don't wrap this component in `memo`: React then doesn't update its effect events. */
export function CarouselSection({ nsfw, refreshTrigger, width }: Props) {
  const { t } = useTranslation();
  const router = useRouter();
  const isFocused = useIsFocused();
  const user = useAppSelector(state => state.auth.user);
  const { windowHeight } = useLayoutContext();
  const { items: people, loading, error } = useRandomCharacters(nsfw, refreshTrigger);
  const { triggerRefresh } = useRefresh();
  const carousel = useRef<CarouselHandle>(null);
  const section = useRef<View>(null);
  // Changes only through `onSettle`, so the highlighted dot, the active card and the text line
  // keep their state until the carousel reports a new position.
  const [current, setCurrent] = useState(0);
  const [isInView, setIsInView] = useState(true);
  // The section is rendered while the people load, so the ref is already set when this effect runs
  // after mounting. What `watchInView` returns becomes the effect's cleanup.
  useEffect(() => watchInView(section.current, setIsInView), []);
  const isStill = useReducedMotion();
  // Stays undefined until the button is pressed. Until then the reduced motion setting decides
  // whether the carousel is paused; afterwards the user's choice wins, even if that setting
  // changes.
  const [chosen, setPaused] = useState<boolean>();
  const isPaused = chosen ?? isStill;
  const isVisited = useHasKeyboardFocusInside(section);
  // One failing condition is enough to stop autoplay: another screen has the focus, the section is
  // out of view, the user paused it, or keyboard focus is inside and the cards shouldn't move away
  // from it.
  const isMoving = isFocused && isInView && !isPaused && !isVisited;

  const isWide = IS_WEB && width >= DESKTOP_BREAKPOINT;
  // Both dimensions have to be large enough, so a wide but low window gets the compact spacing.
  // `isTight` looks at the width alone, which means that a window can be neither airy nor tight.
  const isAiry = width >= AIRY_FROM.width && windowHeight >= AIRY_FROM.height;
  const isTight = width < AIRY_FROM.width;
  const spacing = isWide ? 84 : 78;
  // The number of cards visible on each side of the active one. The divisor equals the wide
  // `spacing`, so change them together. A wide page of 1200 pixels gives (600 - 60) / 84 = 6.4, so
  // 6 cards; the result stays between 3 and 7. The carousel's `windowSize` is then 6 * 2 + 3 = 15:
  // the active card, 6 on each side, and one more at each end for cards that are fading in or out.
  const visible = isWide ? Math.min(7, Math.max(3, Math.floor((width / 2 - 60) / 84))) : 2;
  const shown = people.length ? people : PLACEHOLDERS;
  // A refresh can return fewer people than before: with `current` at 19 and 12 new items, the
  // index becomes 11. `shown` is never empty, because an empty list is replaced by the
  // placeholders.
  const index = Math.min(current, shown.length - 1);
  const { summary = '' } = createCardContent(shown[index]!, { type: 'character', user });

  // The active card opens its detail page, and a card one or two places away is moved to the
  // centre instead. Presses further out do nothing. The distance goes around the loop, so with 20
  // cards and index 0, pressing card 19 steps by -1 rather than 19.
  function press(item: FeedItem, at: number) {
    const distance = getShortestLoopDistance(at - index, shown.length);
    if (distance === 0) {
      // The card is remembered before the navigation starts. The route is opened only for ids that
      // pass the check, since placeholder cards can be pressed too.
      rememberPressedCard(item);
      if (isValidObjectId(item._id)) router.push(`/characters/${item._id}`);
    } else if (Math.abs(distance) <= 2) {
      carousel.current?.step(distance);
    }
  }

  const isMissing = !people.length && !loading;
  // A load that ends without people and without an error removes the section, while an error keeps
  // the title and shows the message with its retry button. This return has to stay below the
  // hooks, which must run in the same order in every render.
  if (isMissing && !error) return null;
  return (
    <View ref={section} style={styles.section}>
      {isAiry && !isWide && <CarouselSideDecoration width={width} />}
      <View style={[styles.texts, isAiry && styles.airyTexts, isTight && styles.tightTexts]}>
        <LinearGradientText
          accessibilityRole="header"
          text={t('home.carousel.title')}
          fontSize={22}
          fontFamily="Poppins-Bold"
          style={styles.title}
        />
        <Text style={[styles.subtitle, isAiry && styles.airySubtitle]}>{t('home.carousel.subtitle')}</Text>
      </View>
      {isMissing ? (
        // If this first section fails, others probably failed too, so the whole page is reloaded.
        <LoadErrorMessage error={error} retry={() => triggerRefresh('index')} />
      ) : (
        <>
          <View role="toolbar" aria-label={t('home.carousel.title')} style={isAiry && styles.stage}>
            <Carousel
              ref={carousel}
              data={shown}
              keyOf={({ _id }) => _id}
              renderItem={(item, at) => (
                <CarouselCard
                  item={item}
                  isActive={at === index}
                  light={computeCarouselCardBrightness(getShortestLoopDistance(at - index, shown.length), visible)}
                  onPress={() => press(item, at)}
                />
              )}
              width={width}
              height={CAROUSEL_CARD_SIZE.height + 20}
              reach={CAROUSEL_CARD_SIZE.width}
              place={fannedCarouselLayout(spacing, visible)}
              windowSize={visible * 2 + 3}
              loop
              duration={CAROUSEL_MOVE_MS}
              autoplayInterval={people.length && isMoving ? INTERVAL : undefined}
              onSettle={setCurrent}
            />
          </View>
          {!isTight && (
            <Text numberOfLines={1} style={[styles.line, isAiry && styles.airyLine]}>
              {takeSentencesThatFit(
                summary,
                estimateCharactersInLines(Math.min(width - 40, MAX_LINE), isAiry ? 15 : 13, 1),
              )}
            </Text>
          )}
          <View style={[styles.dots, isAiry && styles.airyDots, isTight && styles.tightDots]}>
            {shown.map(({ _id }, at) => (
              <PaginationDot key={_id} isActive={at === index} />
            ))}
            <IconButton
              icon={isPaused ? 'play' : 'pause'}
              label={t(isPaused ? 'home.carousel.play' : 'home.carousel.pause')}
              size={12}
              color={palette.whiteAlpha[70]}
              onPress={() => setPaused(!isPaused)}
              style={styles.pause}
            />
          </View>
        </>
      )}
    </View>
  );
}

/**
 * Turns a difference between two indexes into the signed shortest way around the loop. With 20
 * cards, 19 becomes -1 and -19 becomes 1, while 10 and -10 are equally far both ways and keep
 * their sign. One correction is enough because indexes in the list differ by less than `count`.
 */
function getShortestLoopDistance(distance: number, count: number) {
  if (distance > count / 2) return distance - count;
  return distance < -count / 2 ? distance + count : distance;
}

/** Characters from adult stories are never shown. */
function useRandomCharacters(nsfw: boolean, refreshTrigger: number) {
  const { language } = useTranslation().i18n;
  const seed = useRef('');
  const list = useContentList<FeedItem>({
    key: `${nsfw} ${language}`,
    async load(_, signal) {
      // Once a seed has been used, the next load creates a new random one, so a refresh asks for a
      // different selection although the list's key is the same. The seed is in a ref because
      // changing it shouldn't render anything.
      seed.current = seed.current ? createRandomSeed() : initialRandomFeedSeed;
      // A response without data counts as an empty list, which makes the section disappear instead
      // of showing an error.
      const { data = [] } = await loadHomeFeed(randomCharactersQuery(seed.current), signal);
      return { items: data };
    },
  });
  // The effect event calls the latest `refresh` without making it a dependency. Otherwise a new
  // function identity could start another load although `refreshTrigger` hasn't changed.
  const again = useEffectEvent(list.refresh);
  useEffect(() => {
    // A trigger of 0 means that no refresh has been requested, so mounting with it doesn't refresh
    // the list a second time.
    if (refreshTrigger > 0) void again();
  }, [refreshTrigger]);
  return list;
}

const styles = StyleSheet.create({
  section: {
    alignItems: 'center',
    ...gradientStyle('to bottom', `${LIGHT}00`, `${LIGHT}1F 60%`, `${LIGHT}00`),
  },
  texts: { alignItems: 'center', marginBottom: -2, paddingTop: 2, paddingHorizontal: 20 },
  airyTexts: { gap: 2, marginBottom: 0, paddingTop: 10, paddingBottom: 8 },
  tightTexts: { marginBottom: -5, paddingTop: 0 },
  title: { lineHeight: 30, textAlign: 'center', ...webStyle({ textWrap: 'balance' }) },
  subtitle: {
    ...TEXT_SIZES[13],
    flexShrink: 1,
    maxWidth: 560,
    color: palette.blueGray[200],
    fontFamily: 'Roboto-Regular',
    textAlign: 'center',
    ...webStyle({ textWrap: 'balance' }),
  },
  airySubtitle: TEXT_SIZES[14],
  line: {
    ...TEXT_SIZES[13],
    height: 18,
    marginTop: -5,
    paddingHorizontal: 20,
    color: palette.white,
    fontFamily: 'Roboto-Regular',
    textAlign: 'center',
  },
  airyLine: { ...TEXT_SIZES[15], height: 21, marginTop: -4 },
  dots: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 4, marginBottom: 8 },
  tightDots: { marginTop: -2, marginBottom: 6 },
  airyDots: { marginTop: 5, marginBottom: 14 },
  stage: radialGradientStyle('ellipse closest-side at 50% 58%', `${LIGHT}8C`, `${LIGHT}38 55%`, `${LIGHT}00`),
  pause: { position: 'absolute', left: '100%' },
});
