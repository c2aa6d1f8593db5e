/*
 * Fills the hero area with the selected picture or video and reports swipes as gallery positions.
 * With an open, non-empty gallery, native platforms get a horizontal paging list; on the web the
 * selected page sits in a draggable wrapper instead. Both call onSwipe with an index and leave the
 * selection to the parent, which passes it back as selected. In the other direction, the parent
 * moves the native list through the ref. Outside the pager, a missing selection shows the default
 * cover.
 */
import noCover from '@assets/vesk/defaultCover.png';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  PanResponder,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { createPicturePlaceholderStyle } from '@/components/kit/look/createPicturePlaceholderStyle';
import { Picture } from '@/components/kit/Picture';
import { useLatestValue } from '@/components/kit/useLatestValue';
import { InlineVideo } from '@/components/kit/video/InlineVideo';
import { LoopingVideoCover } from '@/components/kit/video/LoopingVideoCover';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { TEXT_SIZES } from '@/constants/textSizes';
import { capturePointerProps } from '@/helpers/device/touch/capturePointer';
import { ignoreClickAfterDrag } from '@/helpers/device/touch/ignoreClick';
import { webStyle } from '@/helpers/look/webStyle';
import { getStillPictureUrl } from '@/services/detail/heroGallery';
import { getPressedCardCover } from '@/services/detail/pressedCard';
import type { HeroGalleryEntry } from '@/types/detailPage';

/**
 * Only the native pager fills this handle, so the ref is null while the gallery is closed and on
 * the web; callers must allow for that.
 */
export interface HeroMediaHandle {
  show: (position: number) => void;
}

interface Props {
  ref?: Ref<HeroMediaHandle>;
  gallery: readonly HeroGalleryEntry[];
  selected?: HeroGalleryEntry | null;
  /** The gallery is open, so a swipe changes the picture. */
  isPaged: boolean;
  /** Shown for videos without a preview image. */
  coverUrl?: string;
  /** Distance in pixels between the name and the lower edge. */
  nameBottom?: number;
  onSwipe: (position: number) => void;
}

export function HeroMedia(props: Props) {
  const { gallery, selected, isPaged, coverUrl, nameBottom } = props;
  if (isPaged && gallery.length && !IS_WEB) return <Pager {...props} />;
  if (!selected) return <Picture source={noCover} contentFit="cover" style={StyleSheet.absoluteFill} />;
  // The key remounts the page for another entry; without it ProgressivePicture would keep the
  // picture it looked up for the previous one.
  const page = <Page key={selected._id} entry={selected} coverUrl={coverUrl} nameBottom={nameBottom} />;
  return IS_WEB ? <Turned {...props}>{page}</Turned> : page;
}

/** Browsers have no pager for the mouse, so a swipe or drag changes the picture. */
function Turned({ gallery, selected, onSwipe, children }: Props & { children: ReactNode }) {
  const [x] = useState(() => new Animated.Value(0));
  // The pan responder is created once, so it fetches this callback through turn() at the end of a
  // drag to use the current gallery and selection. Dragging left moves forward: at index 2, a dx
  // of -60 gives 2 - (-1) = 3, while 60 gives 1. Drags of 40 px or less and positions beyond
  // either end change nothing.
  const turn = useLatestValue((dx: number) => {
    const next = findGalleryIndex(gallery, selected) - Math.sign(dx);
    if (Math.abs(dx) > MIN_SWIPE_DISTANCE_PX && gallery[next]) onSwipe(next);
  });
  const [pan] = useState(() => {
    const end = (dx: number) => {
      ignoreClickAfterDrag();
      turn()(dx);
      Animated.spring(x, { toValue: 0, useNativeDriver: false }).start();
    };
    return PanResponder.create({
      // Claims the gesture only when it is mainly horizontal: dx 12 with dy 5 is taken, dx 12 with
      // dy 20 is left to vertical scrolling.
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dx) > SLOP && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => x.setValue(dx / 4),
      onPanResponderRelease: (_, { dx }) => end(dx),
      // An interrupted drag ends with distance 0, so the picture springs back and the entry stays.
      onPanResponderTerminate: () => end(0),
    });
  });
  return (
    <Animated.View
      {...pan.panHandlers}
      {...capturePointerProps}
      style={[StyleSheet.absoluteFill, styles.turned, { transform: [{ translateX: x }] }]}
    >
      {children}
    </Animated.View>
  );
}

const SLOP = 10;
const MIN_SWIPE_DISTANCE_PX = 40;

function Pager({ ref, gallery, selected, coverUrl, nameBottom, onSwipe }: Props) {
  const list = useRef<FlatList<HeroGalleryEntry>>(null);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  useImperativeHandle(ref, () => ({
    // Reaches pages that are not rendered yet, because getItemLayout supplies their offsets;
    // before the list has mounted the call does nothing.
    show: index => list.current?.scrollToIndex({ index, animated: true }),
  }));
  const settle = ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    // At an offset of 780 in a viewport 390 wide this reports page 2; rounding absorbs small
    // fractions.
    onSwipe(Math.round(contentOffset.x / layoutMeasurement.width));
  };
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout);
  // The list must not mount before the width is known: page offsets are multiples of it, and
  // initialScrollIndex applies only to the first render. The hooks stay above this return because
  // the width changes between renders.
  if (!width) return <View onLayout={measure} style={StyleSheet.absoluteFill} />;
  return (
    <FlatList
      ref={list}
      onLayout={measure}
      horizontal
      pagingEnabled
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      data={gallery}
      keyExtractor={({ _id }) => _id}
      getItemLayout={(_data, index) => ({ index, length: width, offset: width * index })}
      initialScrollIndex={Math.max(0, findGalleryIndex(gallery, selected))}
      renderItem={({ item }) => (
        <View style={{ width, height }}>
          <Page entry={item} coverUrl={coverUrl} nameBottom={nameBottom} />
        </View>
      )}
      onMomentumScrollEnd={settle}
      // A drag that ends without momentum triggers no momentum event.
      onScrollEndDrag={event => {
        if (!event.nativeEvent.velocity?.x) settle(event);
      }}
      style={StyleSheet.absoluteFill}
    />
  );
}

/**
 * Compares ids, so a separate object for the same entry is found. The result is -1 without a
 * match, which callers must handle before scrolling.
 */
export const findGalleryIndex = (gallery: readonly HeroGalleryEntry[], entry: HeroGalleryEntry | null | undefined) =>
  gallery.findIndex(({ _id }) => _id === entry?._id);

/** Real videos get player controls; loops and animated covers don't. */
export const isVideo = ({ _id, type, url, isLoop }: HeroGalleryEntry) =>
  type === 'video' && Boolean(url) && !isLoop && _id !== 'video-cover';

/**
 * Stacks its layers from back to front: the tone colour, the cover from the pressed card, the
 * actual media and the name. The lower layers stay visible until the media has loaded.
 */
const Page = ({
  entry,
  coverUrl,
  nameBottom,
}: { entry: HeroGalleryEntry } & Pick<Props, 'coverUrl' | 'nameBottom'>) => (
  <>
    {/* Until the picture is there, its colour is. */}
    <View style={[StyleSheet.absoluteFill, createPicturePlaceholderStyle(entry.tone)]} />
    <ProgressivePicture entry={entry} />
    {isVideo(entry) ? (
      <InlineVideo fillContainer autoPlay={IS_WEB} src={entry.url} poster={getStillPictureUrl(entry) ?? coverUrl} />
    ) : entry.type === 'video' && entry.url ? (
      <LoopingVideoCover
        isFirst
        videoUrl={entry.url}
        coverImage={getStillPictureUrl(entry) ?? coverUrl}
        point={entry.cover?.point}
      />
    ) : (
      <Picture
        source={entry.url}
        contentFit="cover"
        contentPosition={{ top: `${entry.point ?? 50}%` }}
        transition={250}
        style={StyleSheet.absoluteFill}
      />
    )}
    <CharacterNamePill name={entry.characterName} bottom={nameBottom} />
  </>
);

function ProgressivePicture({ entry }: { entry: HeroGalleryEntry }) {
  const [seen] = useState(() => getPressedCardCover(entry.url, entry.cover?.url));
  if (!seen) return null;
  // A point of 0 is kept, because ?? skips only null and undefined; with no point in either place
  // the picture is centred at 50%.
  const top = `${entry.point ?? entry.cover?.point ?? 50}%` as const;
  return <Picture source={seen} contentFit="cover" contentPosition={{ top }} style={StyleSheet.absoluteFill} />;
}

export function CharacterNamePill({ name, bottom = 16 }: { name?: string; bottom?: number }) {
  if (!name) return null;
  return (
    <View style={[styles.name, { bottom }]}>
      <Text numberOfLines={1} style={styles.nameText}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  turned: webStyle({ touchAction: 'pan-y pinch-zoom', userSelect: 'none' }),
  name: {
    position: 'absolute',
    zIndex: 1,
    maxWidth: '70%',
    alignSelf: 'center',
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
    pointerEvents: 'none',
  },
  nameText: { ...TEXT_SIZES[13], color: palette.white, fontWeight: '600' },
});
