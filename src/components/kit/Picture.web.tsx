import type { ImageProps, ImageSource } from 'expo-image';
import { type SyntheticEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isOffline, watchOnline } from '@/helpers/device/window/watchOnline';
import { watchNearView } from '@/helpers/look/inView';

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
    if (fade && !current.complete) current.style.opacity = '0';
    if (!isLazy) return;
    const stop = watchNearView(current, isNear => {
      if (!isNear) return;
      stop();
      current.style.opacity = fade ? '0' : '';
      current.src = url;
    });
    return stop;
  }, [url, fade, isLazy]);

  function arrive({ currentTarget }: SyntheticEvent<HTMLImageElement>) {
    currentTarget.style.opacity = '1';
    currentTarget.style.visibility = '';
    const { currentSrc, naturalWidth: width, naturalHeight: height } = currentTarget;
    onLoad?.({ cacheType: 'none', source: { url: currentSrc, width, height, mediaType: null } });
  }
  const position =
    typeof contentPosition === 'string'
      ? contentPosition
      : `50% ${(contentPosition && 'top' in contentPosition && contentPosition.top) || '50%'}`;
  return (
    <View {...rest} style={[styles.frame, style]}>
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
            transition: fade ? `opacity ${fade}ms` : undefined,
            filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
            ...(tintColor && tint(url, String(tintColor), contentFit, position)),
          }}
        />
      )}
    </View>
  );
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
  return (typeof first === 'string' ? first : first?.uri) || undefined;
}

/** The shape of the picture in one colour: its own pixels are pushed out of the frame. */
const tint = (url: string, color: string, fit: string, position: string) => {
  const mask = `url("${url}") ${position} / ${fit === 'fill' ? '100% 100%' : fit} no-repeat`;
  return { objectPosition: '-99999px 0', backgroundColor: color, mask, WebkitMask: mask };
};

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
