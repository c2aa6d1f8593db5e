import { VIDEO_BG_VISIBILITY_THRESHOLD } from '@/constants/lists';

type Changed = (isInView: boolean) => void;

function createSharedObserver(share = 0) {
  const watchers = new Map<Element, Changed>();
  const observe = (options: IntersectionObserverInit = {}) =>
    new IntersectionObserver(
      entries => {
        for (const { target, isIntersecting, intersectionRatio } of entries) {
          watchers.get(target)?.(isIntersecting && intersectionRatio >= share);
        }
      },
      { threshold: share, ...options },
    );
  let observer = observe();
  return {
    watch(node: unknown, changed: Changed) {
      const element = node as Element;
      watchers.set(element, changed);
      observer.observe(element);
      return () => {
        watchers.delete(element);
        observer.unobserve(element);
      };
    },
    /** Also counts elements as visible that are within this distance (a CSS margin) of the visible area. */
    widen(margin: string) {
      observer.disconnect();
      observer = observe({ rootMargin: margin, scrollMargin: margin } as IntersectionObserverInit);
      for (const element of watchers.keys()) observer.observe(element);
    },
  };
}

export const { watch: watchInView } = createSharedObserver();

/** Calls back when enough of an element is visible to play its animation, but not during scrolling. */
export function watchMostlyInView(node: unknown, changed: Changed) {
  let isInView = false;
  const tell = () => changed(isInView);
  const stop = mostly.watch(node, now => {
    isInView = now;
    atRest(tell);
  });
  return () => {
    stop();
    waiting.delete(tell);
  };
}
const mostly = createSharedObserver(VIDEO_BG_VISIBILITY_THRESHOLD);

const REST = 200;
const waiting = new Set<() => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

function atRest(work: () => void) {
  if (!timer) return work();
  waiting.add(work);
}
function scrolled() {
  clearTimeout(timer);
  timer = setTimeout(() => {
    timer = undefined;
    const due = [...waiting];
    waiting.clear();
    for (const work of due) work();
  }, REST);
}
document.addEventListener('scroll', scrolled, { capture: true, passive: true });

const near = createSharedObserver();
/**
 * Like `watchInView`, but includes elements just outside the visible area. It starts after the first scroll, so that
 * opening a page doesn't preload anything.
 */
export const watchNearlyInView = near.watch;
document.addEventListener('scroll', () => near.widen('500px 300px'), { capture: true, once: true, passive: true });
