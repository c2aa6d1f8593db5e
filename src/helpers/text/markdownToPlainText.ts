/*
 * Turns markdown messages into plain text and picks colours for ranks and avatars. A preview loses
 * its stage directions first, while their tags still exist, then other tags, links and signs, and
 * ends up as one line.
 */
import { AVATAR_COLORS } from '@/constants/looks';
import { palette } from '@/constants/palette';

export const messagePreviewText = (text: string | null | undefined) =>
  removeMarkdownLinks(
    withoutDirections(text ?? '')
      .replace(/<\/?br\s*\/?>/gi, ' ')
      .replace(/<[^<>]*>/g, ''),
  )
    .replace(/[#>*_`~]+/g, '')
    .replace(/\s+/g, ' ')
    .trim();

/** A stage direction ends at the next closing tag; without a closing tag, it is normal text. */
const withoutDirections = (text: string) =>
  text
    .split(/<\/t\s*>/i)
    .map((part, i, parts) => (i < parts.length - 1 ? part.replace(/<t(?:\s[^<>]*)?>[\s\S]*$/i, ' ') : part))
    .join('');

/**
 * Pictures go first, otherwise the link pattern would turn "![map](a.png)" into "!map".
 */
export const removeMarkdownLinks = (text: string) =>
  text.replace(/!\[[^[\]]*\]\([^()]*\)/g, '').replace(/\[([^[\]]*)\]\([^()]*\)/g, '$1');

/**
 * An asterisk with spaces on both sides stays, as do line breaks, so lists survive.
 */
export const removeMarkdown = (text: string) =>
  removeMarkdownLinks(text)
    .replace(/\*+(?=\S)|(?<=\S)\*+|`|\b__|__\b/g, '')
    .replace(/^#+ /gm, '');

const RANK_COLORS = [palette.gold[550], palette.gray[200], palette.orange[800]];

/**
 * Ranks start at 1; those outside 1 to 3 get the blue.
 */
export const getRankColor = (rank: number) => RANK_COLORS[rank - 1] ?? palette.blue[225];

export function getAvatarColor(name: string | null | undefined, index = 0) {
  const sum = name ? name.split('').reduce((total, unit) => total + unit.charCodeAt(0), 0) : index;
  return AVATAR_COLORS[sum % AVATAR_COLORS.length]!;
}
