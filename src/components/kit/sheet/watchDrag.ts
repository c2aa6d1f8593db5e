import { ignoreClick } from '@/helpers/device/touch/ignoreClick';

const MIN_DRAG = 6;
/** A finger that has rested this long before it lets go throws nothing. */
const STALE_MS = 80;

interface DragListener {
  onStart: () => void;
  /** How far the pointer has come, downwards. */
  onMove: (pull: number) => void;
  /** With the velocity a second at which it let go. */
  onEnd: (velocity: number) => void;
}

/** Follows a mouse, pen or finger that takes hold of an element and moves it up or down. */
export function watchDrag(element: HTMLElement, { onStart, onMove, onEnd }: DragListener) {
  let held: { pointerId: number; startY: number; isDragging: boolean } | null = null;
  let trail: { y: number; at: number }[] = [];

  const down = ({ pointerId, clientY, isPrimary, button }: PointerEvent) => {
    if (!isPrimary || button !== 0) return;
    held = { pointerId, startY: clientY, isDragging: false };
    trail = [];
    // A quick mouse leaves the element with its first move.
    window.addEventListener('pointermove', move);
    window.addEventListener('pointerup', end);
    window.addEventListener('pointercancel', end);
  };
  const move = ({ pointerId, clientY, timeStamp }: PointerEvent) => {
    if (held?.pointerId !== pointerId) return;
    if (!held.isDragging) {
      if (Math.abs(clientY - held.startY) < MIN_DRAG) return;
      held.isDragging = true;
      onStart();
    }
    trail = [...trail.filter(({ at }) => timeStamp - at < STALE_MS), { y: clientY, at: timeStamp }];
    onMove(clientY - held.startY);
  };
  const end = ({ pointerId, timeStamp }: PointerEvent) => {
    if (held?.pointerId !== pointerId) return;
    const { isDragging } = held;
    letGo();
    if (!isDragging) return;
    ignoreClick();
    onEnd(velocityOf(trail, timeStamp));
  };
  const letGo = () => {
    held = null;
    window.removeEventListener('pointermove', move);
    window.removeEventListener('pointerup', end);
    window.removeEventListener('pointercancel', end);
  };

  element.addEventListener('pointerdown', down);
  return () => {
    element.removeEventListener('pointerdown', down);
    letGo();
  };
}

export function velocityOf(trail: readonly { y: number; at: number }[], now: number) {
  const recent = trail.filter(({ at }) => now - at < STALE_MS);
  const [first, last] = [recent[0], recent.at(-1)];
  return first && last && last.at > first.at ? (1000 * (last.y - first.y)) / (last.at - first.at) : 0;
}
