import type { Ref } from 'react';
import type { View } from 'react-native';

/** Only browsers remove the focus from disabled buttons. */
export const useKeepFocusWhileDisabled = (ref: Ref<View> | undefined, _isResting: boolean, _isBusy: boolean) => ref;
