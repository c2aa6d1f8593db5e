import { type Any, standIn } from './native';

export interface Node {
  tag: number;
  view: string;
  props: Any;
  handle: Any;
  children: Node[];
}

function collectNodes(node: Node, found: Node[] = []) {
  found.push(node);
  for (const child of node.children) collectNodes(child, found);
  return found;
}

export const textOf = (node: Node) =>
  collectNodes(node)
    .map(({ props }) => props.text ?? '')
    .join('');

/** `onDrawn` is called after each change of the rendered views. */
export function createScreen(size: { width: number; height: number }, onDrawn: () => void) {
  let drawn: Node[] = [];
  let tell: (handle: Any, event: string, value: object) => void;
  const told = new Set<number>();
  const nodes = () => drawn.flatMap(node => collectNodes(node));

  function measure() {
    const { width, height } = size;
    const insets = { top: 30, bottom: 24, left: 0, right: 0 };
    for (const { tag, view, props, handle } of nodes()) {
      // A tag gets its layout event once. Clones keep their tag, so later commits don't repeat the
      // event until resize clears the set.
      if (told.has(tag)) continue;
      if (view === 'RNCSafeAreaProvider') tell(handle, 'topInsetsChange', { insets, frame: { x: 0, y: 0, ...size } });
      else if (props.onLayout) tell(handle, 'topLayout', { layout: { x: 0, y: 0, width, height: height * 0.7 } });
      else continue;
      told.add(tag);
    }
  }

  const renderer = standIn({
    createNode: (tag: number, view: string, _root: number, props: Any, handle: Any): Node => ({
      tag,
      view,
      props: props ?? {},
      handle,
      children: [],
    }),
    cloneNode: (node: Node) => ({ ...node }),
    cloneNodeWithNewChildren: (node: Node, children: Node[] = []) => ({ ...node, children }),
    cloneNodeWithNewProps: (node: Node, props: object) => ({ ...node, props: { ...node.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (node: Node, props: object) => ({
      ...node,
      children: [],
      props: { ...node.props, ...props },
    }),
    createChildSet: () => [],
    // Builds a new array instead of pushing, because cloneNode copies shallowly and a clone shares
    // its children array with the node it came from. A push would also change the tree that is
    // already drawn.
    appendChild: (parent: Node, child: Node) => Object.assign(parent, { children: [...parent.children, child] }),
    appendChildToSet: (set: Node[], child: Node) => void set.push(child),
    registerEventHandler: (handler: typeof tell) => (tell = handler),
    unstable_getCurrentEventPriority: () => 16,
    completeRoot(_root: number, set: Node[]) {
      drawn = set;
      onDrawn();
      // Layout events are sent after the current call has returned, so that they can't start an
      // update in the middle of a commit.
      setTimeout(measure);
    },
  });

  return {
    renderer,
    nodes,
    resize(next: typeof size) {
      Object.assign(size, next);
      told.clear();
      measure();
    },
    text: () => drawn.map(textOf).join(' '),
  };
}
