/*
 * Maps story statistics to a label key and a colour, and compares a snapshot's version with the
 * current one. Both statistics share one table of grades, searched from the highest row down, and
 * differ only in the column they read.
 */
import { palette } from '@/constants/palette';

export type EngagementGrade = { ratio: number; label: string; color: string };

// Columns: grade, minimum engagement depth, minimum replayability, colour.
const GRADES = [
  ['Godlike', 500, 2, palette.red[475]],
  ['Goated', 300, 1.7, palette.purple[475]],
  ['VeryHigh', 150, 1.5, palette.green[475]],
  ['High', 75, 1.3, palette.green[400]],
  ['Moderate', 40, 1.1, palette.white],
  ['Low', Number.NEGATIVE_INFINITY, Number.NEGATIVE_INFINITY, palette.white],
] as const;

const grader =
  (statistic: 'engagement' | 'replayability', column: 1 | 2) =>
  (ratio: number | null | undefined): EngagementGrade => {
    // Zero means that there is no data, not a low grade.
    if (!ratio) return { ratio: 0, label: `stats.${statistic}NoData`, color: palette.whiteAlpha[50] };
    // Limits are inclusive: a replayability of 1.5 is VeryHigh. The last row starts at negative
    // infinity, so a row is always found.
    const [grade, , , color] = GRADES.find(row => ratio >= row[column])!;
    return { ratio, label: `stats.${statistic}${grade}`, color };
  };

export const getEngagementDepth = grader('engagement', 1);
export const getReplayability = grader('replayability', 2);

type Versioned = { version?: number | string; deleted?: boolean } | null | undefined;

const UPDATE_COLORS = { latest: palette.limeAlpha[80], outdated: palette.red[550], unknown: palette.gray[400] };

export function getUpdateStatus(snapshot: Versioned, current: Versioned) {
  const known = current && !current.deleted;
  // The comparison is strict, so versions 2 and "2" count as different and give "outdated".
  const updateStatus = known ? (snapshot?.version === current.version ? 'latest' : 'outdated') : 'unknown';
  return { updateStatus, color: UPDATE_COLORS[updateStatus] } as const;
}
