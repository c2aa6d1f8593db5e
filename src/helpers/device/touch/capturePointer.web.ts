/** Keeps a drag going when the mouse moves faster than the dragged element. */
export const capturePointerProps = {
  onPointerDown({ nativeEvent }: { nativeEvent: PointerEvent }) {
    const { target, pointerId, pointerType } = nativeEvent;
    if (pointerType === 'mouse') (target as Element).setPointerCapture(pointerId);
  },
};
