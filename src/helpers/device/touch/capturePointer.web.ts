/** For what can be dragged: a mouse that is quicker than the page would leave it behind. */
export const capturePointer = {
  onPointerDown({ nativeEvent }: { nativeEvent: PointerEvent }) {
    const { target, pointerId, pointerType } = nativeEvent;
    if (pointerType === 'mouse') (target as Element).setPointerCapture(pointerId);
  },
};
