import { VIDEO_BG_VISIBILITY_THRESHOLD } from '@/constants/lists';

type Changed = (isInView: boolean) => void;

/** One observer for all that want to know the same. */
function createWatch(share = 0) {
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
    /** Looks farther from now on. */
    widen(margin: string) {
      observer.disconnect();
      observer = observe({ rootMargin: margin, scrollMargin: margin } as IntersectionObserverInit);
      for (const element of watchers.keys()) observer.observe(element);
    },
  };
}

/** Calls back whenever any of an element comes into view or leaves it; answers how to stop. */
export const { watch: watchInView } = createWatch();

/** The same for enough of it to be worth moving, told only while nothing scrolls. */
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
const mostly = createWatch(VIDEO_BG_VISIBILITY_THRESHOLD);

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

const near = createWatch();
/** The same for what is seen or, once somebody scrolls, soon will be: a page that only opens loads nothing in advance. */
export const watchNearView = near.watch;
document.addEventListener('scroll', () => near.widen('500px 300px'), { capture: true, once: true, passive: true });
