import type { AccessibilityProps } from 'react-native';
import { IS_WEB } from '@/constants/platform';

/** Says that a navigation button leads to where the user already is, in the words of the platform. */
export const currentPlace = (isCurrent: boolean): AccessibilityProps =>
  IS_WEB
    ? ({ 'aria-current': isCurrent ? 'page' : undefined } as object)
    : { accessibilityState: { selected: isCurrent } };
