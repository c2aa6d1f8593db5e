/** What a wish asks of the camera that no stage here shows: a stage is seen from the side. */

const MOVES =
  /\b(?:camera|drone|shot)\b[^.;,]{0,12}? ((?:circl|orbit|spin|rotat|roll|flip)(?:e?s|ing)\b(?: (?:around|round|about) (?:an?|the|him|her|it|them)\b(?: [\w-]{1,20})?)?)/gi;
const ANGLES =
  /\b(?:(?:from )?(?:low|high|dutch)[- ]angles?|fish-?eye(?: lens)?|first[- ]person|over[- ]the[- ]shoulder|360(?: ?°|[- ]degrees?)?|split[- ]screen|slow[- ]?mo(?:tion)?|from (?:high )?(?:above|below)|top[- ]down|bird['’]?s[- ]eye(?: view)?)(?![\w-])/gi;

export const unturnedIn = (wish: string): string[] => [
  ...[...wish.matchAll(MOVES)].map(([, move = '']) => `the camera ${move.trim()}`),
  ...[...wish.matchAll(ANGLES)].map(([angle]) => angle),
];
