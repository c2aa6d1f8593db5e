import type { ViewProps } from 'react-native';

/** A finger keeps what it has touched. */
export const heldPointer: Pick<ViewProps, 'onPointerDown'> = {};
