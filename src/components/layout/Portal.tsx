import {
  type ComponentProps,
  type ReactNode,
  useContext,
  useEffect,
  useId,
  useLayoutEffect,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { LAYER_Z_INDEXES, type LayerName } from '@/constants/layers';
import { createObservable } from '@/helpers/flow/observable';
import { webStyle } from '@/helpers/look/webStyle';
import { PageContext } from './pageContext';

interface Plane {
  /** A name in `LAYER_Z_INDEXES`, or one of its values. */
  layer: LayerName | number;
  children: ReactNode;
}
type Page = ComponentProps<typeof PageContext>['value'];

interface Entry extends Plane {
  id: string;
  /** The page that the content belongs to. It is hidden while another page covers that page. */
  page?: Page;
}

const entries = createObservable<readonly Entry[]>([]);

function draw(entry: Entry) {
  const others = entries.get();
  const at = others.findIndex(other => other.id === entry.id);
  entries.set(at < 0 ? [...others, entry] : others.with(at, entry));
}
const erase = (id: string) => entries.set(entries.get().filter(entry => entry.id !== id));

/** The children can't use the context providers around this component, except the one for the page. */
export function Portal({ layer, children }: Plane) {
  const id = useId();
  const page = useContext(PageContext);
  useLayoutEffect(() => draw({ id, layer, children, page }), [id, layer, children, page]);
  useEffect(() => () => erase(id), [id]);
  return null;
}

let floated = 0;

/** Returns a function that removes the content. */
export function showFloatingContent(layer: LayerName, children: ReactNode) {
  const id = `floated ${++floated}`;
  draw({ id, layer, children });
  return () => erase(id);
}

/** Mount it once, next to the global layers, because only siblings can be ordered by `zIndex`. */
export function PortalHost() {
  return useSyncExternalStore(entries.subscribe, entries.get).map(({ id, ...entry }) => <Owned key={id} {...entry} />);
}

function Owned({ page, layer, children }: Omit<Entry, 'id'>) {
  const isInFront = useSyncExternalStore(
    tell => {
      const stops = [page?.addListener('focus', tell), page?.addListener('blur', tell)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    () => page?.isFocused() ?? true,
  );
  return (
    <FullWindowLayer layer={layer} isHidden={!isInFront}>
      <PageContext value={page}>{children}</PageContext>
    </FullWindowLayer>
  );
}

export function FullWindowLayer({ layer, isHidden = false, children }: Plane & { isHidden?: boolean }) {
  const zIndex = typeof layer === 'number' ? layer : LAYER_Z_INDEXES[layer];
  return (
    <View aria-hidden={isHidden || undefined} style={[styles.plane, { zIndex }, isHidden && styles.hidden]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // A field can get the focus during its sheet's opening animation; the browser must not scroll the page to it.
  plane: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none', ...webStyle({ overflow: 'clip' }) },
  // Hidden content keeps its size and scroll position.
  hidden: { opacity: 0, pointerEvents: 'none', ...webStyle({ visibility: 'hidden' }) },
});
