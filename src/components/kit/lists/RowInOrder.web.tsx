import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  index: number;
  ref?: Ref<View>;
}

/**
 * A list's `CellRendererComponent`. The list keeps its rows in the order in which they were made, and the keyboard and
 * screen readers would go through them like that; these put themselves where they are seen.
 */
export function RowInOrder({ index, ref, ...row }: Props) {
  const place = useRef<View>(null);
  useImperativeHandle(ref, () => place.current!, []);
  useLayoutEffect(() => {
    const element = place.current as unknown as HTMLElement;
    element.dataset.row = String(index);
    // All rows of the change have to be named first.
    queueMicrotask(() => element.parentElement && putInOrder(element.parentElement));
  }, [index]);
  return <View {...row} ref={place} />;
}

const placeOf = (row: Element) => Number((row as HTMLElement).dataset.row);

/** A row that is moved loses the focus, what is marked in it, and the place of its film: the others go around it. */
const isHeld = (row: Element) =>
  row.contains(document.activeElement) ||
  [...row.querySelectorAll<HTMLMediaElement>('audio, video')].some(({ paused }) => !paused) ||
  Boolean(getSelection()?.toString() && row.contains(getSelection()!.anchorNode));

export function putInOrder(list: Element) {
  const rows = [...list.children];
  if (rows.every((row, i) => !i || placeOf(rows[i - 1]!) <= placeOf(row))) return;
  const held = rows.filter(isHeld);
  let next: Element | null = null;
  for (const row of rows.sort((a, b) => placeOf(b) - placeOf(a))) {
    if (row.nextElementSibling !== next && !held.includes(row)) list.insertBefore(row, next);
    next = row;
  }
}
