import type { ViewProps } from 'react-native';

/** Only browsers need this: on phones, touch events always stay with the element where they began. */
export const capturePointerProps: Pick<ViewProps, 'onPointerDown'> = {};
