/*
 * Gives music section headings a copy of the shared title style.
 */
import { TEXT_STYLES } from '@/constants/textSizes';

export const MUSIC_SECTION_TITLE_STYLE = { ...TEXT_STYLES.title } as const;
