/** Lets the dragged element receive all pointer events, even if the mouse moves faster and leaves it. */
export const capturePointerProps = {
  onPointerDown({ nativeEvent }: { nativeEvent: PointerEvent }) {
    const { target, pointerId, pointerType } = nativeEvent;
    if (pointerType === 'mouse') (target as Element).setPointerCapture(pointerId);
  },
};
