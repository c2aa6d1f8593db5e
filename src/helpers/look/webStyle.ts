import type { CSSProperties } from 'react';
import { IS_WEB } from '@/constants/platform';

/** CSS that only browsers support, such as transitions; ignored on phones. */
export const webStyle = (style: CSSProperties): object => (IS_WEB ? style : {});
