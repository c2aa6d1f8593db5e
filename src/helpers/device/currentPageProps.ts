/*
 * Marks the current page for assistive technology, with `aria-current` on the web and the selected
 * state elsewhere.
 */
import type { AccessibilityProps } from 'react-native';
import { IS_WEB } from '@/constants/platform';

export const currentPageAccessibilityProps = (isCurrent: boolean): AccessibilityProps =>
  IS_WEB
    ? ({ 'aria-current': isCurrent ? 'page' : undefined } as object)
    : { accessibilityState: { selected: isCurrent } };
