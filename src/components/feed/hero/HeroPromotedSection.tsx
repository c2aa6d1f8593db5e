/*
 * Shows the promoted storylines as a paged carousel in which the end of one video leads to the
 * next card. The carousel reports the page it settles on; that number chooses the card that may
 * play and tells `usePromotedStorylines` when to load more. The arrows and the end of a video move
 * the carousel through its handle, and the new position comes back through `onSettle`. Mute is
 * kept here and not in the cards, so the choice carries over from one video to the next.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useIsFocused, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useHasKeyboardFocusInside } from '@/components/kit/keyboard/useHasKeyboardFocusInside';
import { useReducedMotion } from '@/components/kit/motion/useReducedMotion';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { useIsAppActive } from '@/components/kit/useIsAppActive';
import { useIsVideoAutoplayDisabled } from '@/components/kit/video/useIsVideoAutoplayDisabled';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useScrollSubscription } from '@/components/layout/ScrollProvider';
import { CARD_CONSTANTS } from '@/constants/layout';
import { palette } from '@/constants/palette';
import { onVolumeRaised } from '@/helpers/device/volumeKeys';
import { showSnackbar } from '@/redux/appSlice';
import { markHeroVideoWatched } from '@/redux/settingSlice';
import { useAppDispatch } from '@/redux/store';
import { rememberPressedCard } from '@/services/detail/pressedCard';
import { trackImpressions } from '@/services/feeds/impressions';
import type { Storyline } from '@/types/storyline';
import { ROW_PADDING } from '../shelves/CardRow.types';
import { Carousel } from '../shelves/Carousel';
import type { CarouselHandle } from '../shelves/Carousel.types';
import { pagedCarouselLayout } from '../shelves/carouselLayouts';
import { PaginationDot } from '../shelves/PaginationDot';
import { computeHeroLayout, HERO_ARROW_WIDTH } from './computeHeroLayout';
import { HeroCard, type WatchedStorySnapshot } from './HeroCard';
import { HeroSkeleton } from './HeroSkeleton';
import { usePromotedStorylines } from './usePromotedStorylines';

interface Props {
  nsfw: boolean;
  /**
   * A change to a value above 0 reloads the storylines; 0 does nothing.
   */
  refreshTrigger: number;
  /** Width in pixels of the page without the sidebar. */
  width: number;
}

const SHELF_EDGE = ROW_PADDING + CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS / 2;
const SIGN_EDGE = 17;

/**
 * Extra scroll distance after the card's own height before the section counts as out of view. With
 * a height of 340, playback is allowed up to an offset just under 420.
 */
const SCROLL_BEFORE_VIDEO_STOPS_PX = 80;

/**
 * Don't wrap this component in `memo`: React then doesn't update its effect events, and the carousel stops at the first
 * video.
 */
export function HeroPromotedSection({ nsfw, refreshTrigger, width }: Props) {
  const { t } = useTranslation();
  const router = useRouter();
  const dispatch = useAppDispatch();
  const layout = computeHeroLayout(width, useLayoutContext().layoutMode);
  const { isWide, pageWidth, height } = layout;

  const carousel = useRef<CarouselHandle>(null);
  const [settled, setSettled] = useState(0);
  const { heroes, hasMore, isLoading, isLoadingMore } = usePromotedStorylines(nsfw, refreshTrigger, settled);
  // The list can become shorter than the settled position, because watched stories are filtered
  // out of it. With `settled` at 4 and three cards left, the index becomes 2; with no cards it is
  // 0.
  const index = Math.min(settled, Math.max(0, heroes.length - 1));
  // Goes back to the first card while a first page or a reload is under way. The state is set
  // during rendering, so the check for 0 is needed to prevent an endless loop of renders.
  if (isLoading && settled !== 0) setSettled(0);

  const [isInView, setIsInView] = useState(true);
  useScrollSubscription(({ nativeEvent }) =>
    setIsInView((nativeEvent.contentOffset?.y ?? 0) < height + SCROLL_BEFORE_VIDEO_STOPS_PX),
  );
  // In this line and the next ones the hook stands on the left of `&&`, so it runs in each render.
  // On the right it could be skipped, which breaks React's rule that hooks run in the same order.
  const isSeen = useIsFocused() && isInView;
  // Playback also needs the app to be active, while impressions depend on `isSeen` alone.
  // Returning from the background therefore resumes the video without tracking the same card
  // again.
  const isActive = useIsAppActive() && isSeen;
  const savesData = useIsVideoAutoplayDisabled();
  const autoplayAllowed = !useReducedMotion() && !savesData;
  const [isMuted, setIsMuted] = useState(true);
  // The videos start without sound. If the user raises the volume, the sound is switched on.
  const waitsForSound = isMuted && isActive;
  // The value returned by `onVolumeRaised` serves as the cleanup of the effect. It runs as soon as
  // the sound is on or the card is no longer active.
  useEffect(() => {
    if (waitsForSound) return onVolumeRaised(() => setIsMuted(false));
  }, [waitsForSound]);

  const current = heroes[index];
  // Runs when another story becomes current and when the section comes back into view.
  useEffect(() => {
    if (isSeen && current) trackImpressions([current], 'home_hero');
  }, [isSeen, current]);

  // The user wants the next card, which is still loading.
  const [isWaiting, setIsWaiting] = useState(false);
  const isLast = index >= heroes.length - 1;
  // Finishes a step that was requested on the last loaded card. On card 5 of 5 the wish is kept
  // while a page loads; once there are more cards, the carousel steps and the wish is cleared. It
  // is also cleared if loading ends without a new card, so that a later page doesn't move the
  // carousel unexpectedly.
  useEffect(() => {
    if (isWaiting && !isLast) carousel.current?.step(1);
    if (!isLast || !isLoadingMore) setIsWaiting(false);
  }, [isWaiting, isLast, isLoadingMore]);

  // Serves both the forward arrow and the end of a video. On the last card with nothing loading it
  // does nothing.
  function goOn() {
    if (!isLast) carousel.current?.step(1);
    else if (isLoadingMore) setIsWaiting(true);
  }

  const section = useRef<View>(null);
  const isVisited = useHasKeyboardFocusInside(section);
  const [hasEnded, setHasEnded] = useState(false);
  // An effect event calls the `goOn` of the latest render, so it sees the current `isLast` and
  // `isLoadingMore` without being a dependency of the effect.
  const stepOn = useEffectEvent(goOn);
  useEffect(() => {
    // While keyboard focus is inside the section, the end of a video is only remembered, so the
    // card doesn't move away under the user. The step follows when the focus leaves. The flag is
    // cleared first, so one ending gives one step.
    if (!hasEnded || isVisited) return;
    setHasEnded(false);
    stepOn();
  }, [hasEnded, isVisited]);

  const open = (story: Storyline) => {
    rememberPressedCard(story);
    // A story without an `_id` has no page to open. The `src` value is the same name under which
    // the impressions are tracked.
    if (story._id) router.push(`/storylines/${story._id}?src=home_hero`);
  };
  function markWatched(snapshot: WatchedStorySnapshot) {
    dispatch(markHeroVideoWatched(snapshot));
    dispatch(showSnackbar({ message: t('hero.markedWatched'), severity: 'success' }));
  }

  // These returns must stay below all the hooks, which have to run in each render.
  if (isLoading) return <HeroSkeleton layout={layout} />;
  if (!heroes.length) return null;

  const hasArrows = heroes.length > 1;
  const size = isWide ? 34 : 20;
  // The row is centred and as wide as `layout.width`, which on desktop is 30 less than the page.
  // Half of that, 15, is subtracted so that the margin is measured from the edge of the page and
  // not from the edge of the row.
  const aside = { marginHorizontal: SHELF_EDGE - SIGN_EDGE - (width - layout.width) / 2 };
  const back = (
    <Arrow
      icon="chevron-back"
      label={t('hero.previousStoryline')}
      size={size}
      isOff={index === 0}
      onPress={() => carousel.current?.step(-1)}
    />
  );
  // Forward stays enabled on the last card as long as another page may come, and shows a spinner
  // while that page loads. Pressing it then records the wish to go on.
  const forward = (
    <Arrow
      icon="chevron-forward"
      label={t('hero.nextStoryline')}
      size={size}
      isOff={isLast && !hasMore}
      isBusy={isLast && isLoadingMore}
      onPress={goOn}
    />
  );
  // In the wide layout the arrows stand in columns beside the carousel; otherwise they share the
  // foot with the dots. `videoEnabled` is true for the current card even when it is out of view,
  // whereas `isActive` also needs the section to be visible and the app to be in use.
  return (
    <View ref={section} style={styles.section}>
      <View style={styles.row}>
        {isWide && hasArrows && (
          <View style={[styles.column, { height }]}>
            <View style={[styles.start, aside]}>{back}</View>
          </View>
        )}
        <Carousel
          ref={carousel}
          data={heroes}
          keyOf={({ _id }) => _id}
          renderItem={(item, at) => (
            <HeroCard
              item={item}
              layout={layout}
              videoEnabled={at === index}
              isActive={at === index && isActive}
              autoplayAllowed={autoplayAllowed}
              isMuted={isMuted}
              onToggleMute={() => setIsMuted(!isMuted)}
              onNavigate={open}
              onEnded={() => setHasEnded(true)}
              onMarkWatched={markWatched}
            />
          )}
          width={isWide ? pageWidth : width}
          height={height}
          reach={pageWidth}
          place={pagedCarouselLayout(pageWidth)}
          windowSize={3}
          onlyCurrent
          duration={500}
          onSettle={setSettled}
        />
        {isWide && hasArrows && (
          <View style={[styles.column, { height }]}>
            <View style={[styles.end, aside]}>{forward}</View>
          </View>
        )}
      </View>
      <View style={[styles.foot, { width: pageWidth }, isWide ? styles.wideFoot : styles.lowFoot]}>
        {!isWide && hasArrows && back}
        <View style={styles.dots}>
          {heroes.map(({ _id }, at) => (
            <PaginationDot key={_id} isActive={at === index} isLong />
          ))}
        </View>
        {!isWide && hasArrows && forward}
      </View>
    </View>
  );
}

interface ArrowProps {
  icon: 'chevron-back' | 'chevron-forward';
  label: string;
  size: number;
  isOff: boolean;
  /**
   * Replaces the icon with a spinner but doesn't disable the button.
   */
  isBusy?: boolean;
  onPress: () => void;
}

const Arrow = ({ icon, label, size, isOff, isBusy, onPress }: ArrowProps) => (
  <PressableElement
    label={label}
    disabled={isOff}
    accessibilityState={{ busy: isBusy }}
    onPress={onPress}
    style={[styles.arrow, isOff && styles.off]}
  >
    {isBusy ? <Spinner /> : <Ionicons name={icon} size={size} color={palette.white} />}
  </PressableElement>
);

/**
 * `wideFoot` lifts the dots over the bottom 20 of the cards. It takes no touches, so presses there
 * still reach the card.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center', marginTop: 4 },
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { width: HERO_ARROW_WIDTH, justifyContent: 'center' },
  start: { alignSelf: 'flex-start' },
  end: { alignSelf: 'flex-end' },
  foot: { height: 26, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  wideFoot: { height: 20, marginTop: -20, pointerEvents: 'none' },
  lowFoot: { marginBottom: -12 },
  dots: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: 5 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 99 },
  off: { opacity: 0.3 },
});
