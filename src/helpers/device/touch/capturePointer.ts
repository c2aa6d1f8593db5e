import type { ViewProps } from 'react-native';

/** Touch events always stay with the element where they began. */
export const capturePointerProps: Pick<ViewProps, 'onPointerDown'> = {};
