import type { CSSProperties } from 'react';
import { IS_WEB } from '@/constants/platform';

/** Style that only the browser knows, such as a transition; elsewhere nothing. */
export const webStyle = (style: CSSProperties): object => (IS_WEB ? style : {});
