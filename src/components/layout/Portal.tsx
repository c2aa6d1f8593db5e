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
import { LAYERS, type Layer } from '@/constants/layers';
import { createObservable } from '@/helpers/flow/observable';
import { webStyle } from '@/helpers/look/webStyle';
import { PageContext } from './pageContext';

interface Plane {
  /** Its name in `LAYERS`, or one of the heights listed there. */
  layer: Layer | number;
  children: ReactNode;
}
type Page = ComponentProps<typeof PageContext>['value'];

interface Entry extends Plane {
  id: string;
  /** That it belongs to: it is out of sight together with it. */
  page?: Page;
}

const entries = createObservable<readonly Entry[]>([]);

function draw(entry: Entry) {
  const others = entries.get();
  const at = others.findIndex(other => other.id === entry.id);
  entries.set(at < 0 ? [...others, entry] : others.with(at, entry));
}
const erase = (id: string) => entries.set(entries.get().filter(entry => entry.id !== id));

/**
 * Draws its children above all screens, at their place in the order of everything that floats. They are drawn under the
 * root: what a provider below it offers has to be handed to them, but for the page that they belong to. Where another page
 * lies over that one, they wait below it with it.
 */
export function Portal({ layer, children }: Plane) {
  const id = useId();
  const page = useContext(PageContext);
  useLayoutEffect(() => draw({ id, layer, children, page }), [id, layer, children, page]);
  useEffect(() => () => erase(id), [id]);
  return null;
}

let floated = 0;

/** A portal for what no component owns. It stays until the returned function is called. */
export function float(layer: Layer, children: ReactNode) {
  const id = `floated ${++floated}`;
  draw({ id, layer, children });
  return () => erase(id);
}

/** Where portals come out. It is mounted once, beside the global layers: only neighbours can be put in order. */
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
    <Floating layer={layer} isHidden={!isInFront}>
      <PageContext value={page}>{children}</PageContext>
    </Floating>
  );
}

/** A whole-window plane at one layer's height. Touches pass through wherever nothing is drawn on it. */
export function Floating({ layer, isHidden = false, children }: Plane & { isHidden?: boolean }) {
  const zIndex = typeof layer === 'number' ? layer : LAYERS[layer];
  return (
    <View aria-hidden={isHidden || undefined} style={[styles.plane, { zIndex }, isHidden && styles.hidden]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // A field may take the focus while its sheet still slides in: the browser must not scroll the page towards it.
  plane: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none', ...webStyle({ overflow: 'clip' }) },
  // It keeps its measures, and how far it was scrolled.
  hidden: { opacity: 0, pointerEvents: 'none', ...webStyle({ visibility: 'hidden' }) },
});
