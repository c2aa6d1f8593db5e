import type { ViewProps } from 'react-native';

/** Nothing to do on phones: touch events always stay with the element where they began. */
export const capturePointerProps: Pick<ViewProps, 'onPointerDown'> = {};
