import type { ViewProps } from 'react-native';

/** Touch events always stay with the element where they began. */
export const capturePointer: Pick<ViewProps, 'onPointerDown'> = {};
