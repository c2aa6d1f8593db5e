import { AVATAR_COLORS } from '@/constants/looks';
import { palette } from '@/constants/palette';

export * from './dates';
export * from './grades';

/** One plain line out of story text: stage directions, pictures, tags and markdown signs are left out. */
export const messagePreviewText = (text: string | null | undefined) =>
  (text ?? '')
    .replace(/<t(?:\s[^>]*)?>[\s\S]*?<\/t\s*>/gi, ' ')
    .replace(/<\/?br\s*\/?>/gi, ' ')
    .replace(/<[^>]*>/g, '')
    .replace(/!\[[^\]]*\]\([^)]*\)/g, '')
    .replace(/\[([^\]]*)\]\([^)]*\)/g, '$1')
    .replace(/[#>*_`~]+/g, '')
    .replace(/\s+/g, ' ')
    .trim();

const RANK_COLORS = [palette.gold[550], palette.gray[200], palette.orange[800]];

export const getRankColor = (rank: number) => RANK_COLORS[rank - 1] ?? palette.blue[225];

export const getOrdinalSuffix = (rank: number) => ['st', 'nd', 'rd'][rank - 1] ?? 'th';

/** The background of a letter avatar: always the same one for a name, a row's own without a name. */
export function getAvatarColor(name: string | null | undefined, index = 0) {
  const sum = name ? name.split('').reduce((total, unit) => total + unit.charCodeAt(0), 0) : index;
  return AVATAR_COLORS[sum % AVATAR_COLORS.length]!;
}
