import type { ViewProps } from 'react-native';

/** A finger keeps what it has touched. */
export const capturePointer: Pick<ViewProps, 'onPointerDown'> = {};
