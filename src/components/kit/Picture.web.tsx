import type { ImageProps, ImageSource } from 'expo-image';
import { type SyntheticEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isOffline, watchOnline } from '@/helpers/device/window/watchOnline';
import { watchNearView } from '@/helpers/look/inView';
import { transformImageUrl } from '@/helpers/media/mediaUrls';

/**
 * A cached picture. Without `alt` it is decoration, which screen readers pass over. Pages hold hundreds of them, and a
 * browser needs no more than its own element for each.
 */
export function Picture({
  source,
  alt,
  accessibilityLabel = alt ?? '',
  contentFit = 'cover',
  contentPosition = 'center',
  transition,
  recyclingKey,
  priority,
  loading,
  blurRadius,
  tintColor,
  onLoad,
  onError,
  style,
  // What only a device can choose.
  cachePolicy: _cache,
  autoplay: _autoplay,
  ...rest
}: ImageProps) {
  const picture = useRef<HTMLImageElement>(null);
  const url = urlOf(source);
  const fade = typeof transition === 'number' ? transition : (transition?.duration ?? 0);

  // All that happens to a picture happens to its element: nothing is drawn again when one is loaded or arrives.
  const isLazy = loading === 'lazy';
  useLayoutEffect(() => {
    const { current } = picture;
    if (!url || !current) return;
    if (fade && !current.complete) current.style.visibility = 'hidden';
    if (!isLazy) return;
    const stop = watchNearView(current, isNear => {
      if (!isNear) return;
      stop();
      current.style.visibility = 'hidden';
      current.src = url;
    });
    return stop;
  }, [url, fade, isLazy]);

  function arrive({ currentTarget }: SyntheticEvent<HTMLImageElement>) {
    if (isInWindow(currentTarget)) {
      currentTarget.style.visibility = '';
      if (fade) currentTarget.animate({ opacity: [0, 1] }, fade);
    } else if (currentTarget.style.visibility) showSoon(currentTarget);
    const { currentSrc, naturalWidth: width, naturalHeight: height } = currentTarget;
    onLoad?.({ cacheType: 'none', source: { url: currentSrc, width, height, mediaType: null } });
  }
  const position =
    typeof contentPosition === 'string'
      ? contentPosition
      : `50% ${(contentPosition && 'top' in contentPosition && contentPosition.top) || '50%'}`;
  // A picture ends with its element; a frame that cuts costs a browser more than the picture.
  const isCut = blurRadius || Object.keys(StyleSheet.flatten(style) ?? {}).some(name => name.endsWith('Radius'));
  return (
    <View {...rest} style={[isCut ? styles.cut : undefined, style]}>
      {url && (
        <img
          // Another picture in the same place must not show the old one until it comes.
          key={`${recyclingKey} ${url}`}
          ref={picture}
          src={isLazy ? undefined : url}
          alt={accessibilityLabel}
          decoding="async"
          fetchPriority={priority === 'normal' || !priority ? 'auto' : priority}
          draggable={false}
          onLoad={arrive}
          onError={({ currentTarget }) => {
            // The browser would draw a torn page in its place.
            currentTarget.style.visibility = 'hidden';
            if (!currentTarget.dataset.tries) onError?.({ error: `Failed to load image from url: ${url}` });
            askAgain(currentTarget, url);
          }}
          style={{
            position: 'absolute',
            width: '100%',
            height: '100%',
            objectFit: contentFit,
            objectPosition: position,
            filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
            ...(tintColor && tint(url, String(tintColor), contentFit, position)),
          }}
        />
      )}
    </View>
  );
}

function isInWindow(element: Element) {
  const { top, right, bottom, left } = element.getBoundingClientRect();
  return top < window.innerHeight && bottom > 0 && left < window.innerWidth && right > 0;
}

const unseen = new Set<HTMLImageElement>();

/**
 * Pictures that come where nobody looks yet appear together, once they are unpacked: for each, a browser arranges the
 * whole page anew, and scrolling would wait for what is still packed.
 */
async function showSoon(picture: HTMLImageElement) {
  await picture.decode().catch(() => {});
  if (!unseen.size) {
    setTimeout(() => {
      for (const { style } of unseen) style.visibility = '';
      unseen.clear();
    }, 150);
  }
  unseen.add(picture);
}

const WAITS_MS = [3000, 15_000, 60_000];

/** What did not come over a bad line is asked for a few times more, and as soon as there is a line again. */
function askAgain(picture: HTMLImageElement, url: string) {
  const tries = Number(picture.dataset.tries ?? 0);
  let stop = () => {};
  const ask = () => {
    stop();
    if (picture.isConnected) picture.src = url;
  };
  if (isOffline()) stop = watchOnline(ask);
  else if (tries < WAITS_MS.length) setTimeout(ask, WAITS_MS[tries]);
  picture.dataset.tries = `${tries + 1}`;
}

function urlOf(source: ImageProps['source']): string | undefined {
  const [first] = [source].flat() as (ImageSource | string | undefined)[];
  return transformImageUrl(typeof first === 'string' ? first : first?.uri) || undefined;
}

/** The shape of the picture in one colour: its own pixels are pushed out of the frame. */
const tint = (url: string, color: string, fit: string, position: string) => {
  const mask = `url("${url}") ${position} / ${fit === 'fill' ? '100% 100%' : fit} no-repeat`;
  return { objectPosition: '-99999px 0', backgroundColor: color, mask, WebkitMask: mask };
};

const styles = StyleSheet.create({ cut: { overflow: 'hidden' } });
