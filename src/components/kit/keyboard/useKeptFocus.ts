import type { Ref } from 'react';
import type { View } from 'react-native';

/** Only browsers take the focus away from a button that rests. */
export const useKeptFocus = (ref: Ref<View> | undefined, _isResting: boolean, _isBusy: boolean) => ref;
