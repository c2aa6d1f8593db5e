import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  index: number;
  ref?: Ref<View>;
}

/** FlashList reuses rows, so this sorts them for the keyboard and screen readers, which follow the document's order. */
export function AccessibleRowOrderCell({ index, ref, ...row }: Props) {
  const place = useRef<View>(null);
  useImperativeHandle(ref, () => place.current!, []);
  useLayoutEffect(() => {
    const element = place.current as unknown as HTMLElement;
    element.dataset.row = String(index);
    queueMicrotask(() => element.parentElement && putInOrder(element.parentElement));
  }, [index]);
  return <View {...row} ref={place} />;
}

const placeOf = (row: Element) => Number((row as HTMLElement).dataset.row);

/**
 * Moving a row in the document would reset its focus, text selection and video position, so the other rows are moved
 * around it.
 */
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
