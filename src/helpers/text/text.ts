import { AVATAR_COLORS } from '@/constants/looks';
import { palette } from '@/constants/palette';

/** One plain line out of story text: stage directions, pictures, tags and markdown signs are left out. */
export const messagePreviewText = (text: string | null | undefined) =>
  withoutLinks(
    withoutDirections(text ?? '')
      .replace(/<\/?br\s*\/?>/gi, ' ')
      .replace(/<[^<>]*>/g, ''),
  )
    .replace(/[#>*_`~]+/g, '')
    .replace(/\s+/g, ' ')
    .trim();

/** Each direction reaches from its opening tag to the next closing one; without that it is text like any other. */
const withoutDirections = (text: string) =>
  text
    .split(/<\/t\s*>/i)
    .map((part, i, parts) => (i < parts.length - 1 ? part.replace(/<t(?:\s[^<>]*)?>[\s\S]*$/i, ' ') : part))
    .join('');

/** Without the pictures of markdown; of its links the words stay. */
export const withoutLinks = (text: string) =>
  text.replace(/!\[[^[\]]*\]\([^()]*\)/g, '').replace(/\[([^[\]]*)\]\([^()]*\)/g, '$1');

/** Markdown where only plain text can stand: its lines and lists stay, its signs go. */
export const withoutMarks = (text: string) =>
  withoutLinks(text)
    .replace(/\*+(?=\S)|(?<=\S)\*+|`|\b__|__\b/g, '')
    .replace(/^#+ /gm, '');

const RANK_COLORS = [palette.gold[550], palette.gray[200], palette.orange[800]];

export const getRankColor = (rank: number) => RANK_COLORS[rank - 1] ?? palette.blue[225];

export const getOrdinalSuffix = (rank: number) => ['st', 'nd', 'rd'][rank - 1] ?? 'th';

/** The background of a letter avatar: always the same one for a name, a row's own without a name. */
export function getAvatarColor(name: string | null | undefined, index = 0) {
  const sum = name ? name.split('').reduce((total, unit) => total + unit.charCodeAt(0), 0) : index;
  return AVATAR_COLORS[sum % AVATAR_COLORS.length]!;
}
