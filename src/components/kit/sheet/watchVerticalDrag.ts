import { ignoreClickAfterDrag } from '@/helpers/device/touch/ignoreClick';

const MIN_DRAG = 6;
/** If the finger rests for this time in ms before it is lifted, the velocity is 0. */
const STALE_MS = 80;

interface DragListener {
  onStart: () => void;
  /** Vertical distance in pixels from the start, positive downwards. */
  onMove: (pull: number) => void;
  /** Velocity at the end of the drag, in pixels per second. */
  onEnd: (velocity: number) => void;
}

export function watchVerticalDrag(element: HTMLElement, { onStart, onMove, onEnd }: DragListener) {
  let held: { pointerId: number; startY: number; isDragging: boolean } | null = null;
  let trail: { y: number; at: number }[] = [];

  const down = ({ pointerId, clientY, isPrimary, button }: PointerEvent) => {
    if (!isPrimary || button !== 0) return;
    held = { pointerId, startY: clientY, isDragging: false };
    trail = [];
    // Listens on the window, because a fast mouse leaves the element immediately.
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
    ignoreClickAfterDrag();
    onEnd(computeDragVelocity(trail, timeStamp));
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

export function computeDragVelocity(trail: readonly { y: number; at: number }[], now: number) {
  const recent = trail.filter(({ at }) => now - at < STALE_MS);
  const [first, last] = [recent[0], recent.at(-1)];
  return first && last && last.at > first.at ? (1000 * (last.y - first.y)) / (last.at - first.at) : 0;
}
