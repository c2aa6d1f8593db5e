import type { ImageProps, ImageSource } from 'expo-image';
import { type SyntheticEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isOffline, onBackOnline } from '@/helpers/device/window/watchOnline';
import { watchNearlyInView } from '@/helpers/look/inView';
import { transformImageUrl } from '@/helpers/media/mediaUrls';

/** A plain `<img>` is used, because pages contain hundreds of pictures. */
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
  cachePolicy: _cache,
  autoplay: _autoplay,
  ...rest
}: ImageProps) {
  const picture = useRef<HTMLImageElement>(null);
  const url = urlOf(source);
  const fade = typeof transition === 'number' ? transition : (transition?.duration ?? 0);

  const isLazy = loading === 'lazy';
  useLayoutEffect(() => {
    const { current } = picture;
    if (!url || !current) return;
    if (fade && !current.complete) current.style.visibility = 'hidden';
    if (!isLazy) return;
    const stop = watchNearlyInView(current, isNear => {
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
  // Clipping with `overflow: hidden` is slow in browsers, so it is used only where it is needed.
  const isCut = blurRadius || Object.keys(StyleSheet.flatten(style) ?? {}).some(name => name.endsWith('Radius'));
  return (
    <View {...rest} style={[isCut ? styles.cut : undefined, style]}>
      {url && (
        <img
          // A new key for each picture, so that the old one is not visible while the new one loads.
          key={`${recyclingKey} ${url}`}
          ref={picture}
          src={isLazy ? undefined : url}
          alt={accessibilityLabel}
          decoding="async"
          fetchPriority={priority === 'normal' || !priority ? 'auto' : priority}
          draggable={false}
          onLoad={arrive}
          onError={({ currentTarget }) => {
            // Hides the browser's icon for a broken picture.
            currentTarget.style.visibility = 'hidden';
            if (!currentTarget.dataset.tries) onError?.({ error: `Failed to load image from url: ${url}` });
            reloadAfterNetworkError(currentTarget, url);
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
 * Shows pictures outside the visible area together, after they are decoded: each single one would cause a new page
 * layout and delay scrolling.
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

function reloadAfterNetworkError(picture: HTMLImageElement, url: string) {
  const tries = Number(picture.dataset.tries ?? 0);
  let stop = () => {};
  const ask = () => {
    stop();
    if (picture.isConnected) picture.src = url;
  };
  if (isOffline()) stop = onBackOnline(ask);
  else if (tries < WAITS_MS.length) setTimeout(ask, WAITS_MS[tries]);
  picture.dataset.tries = `${tries + 1}`;
}

function urlOf(source: ImageProps['source']): string | undefined {
  const [first] = [source].flat() as (ImageSource | string | undefined)[];
  return transformImageUrl(typeof first === 'string' ? first : first?.uri) || undefined;
}

/**
 * Draws the picture's shape in one colour: a coloured shadow is visible while the picture itself is moved out of the
 * frame.
 */
const tint = (url: string, color: string, fit: string, position: string) => {
  const mask = `url("${url}") ${position} / ${fit === 'fill' ? '100% 100%' : fit} no-repeat`;
  return { objectPosition: '-99999px 0', backgroundColor: color, mask, WebkitMask: mask };
};

const styles = StyleSheet.create({ cut: { overflow: 'hidden' } });
