import type { Character } from '@/types/character';
import type { MediaEntry } from '@/types/media';
import type { MessageChoice } from '@/types/message';
import { badRequest } from '../kit/errors';
import type { Branch, Play } from './records';

/** One passage of a reply as it could be staged: who speaks, and where. */
export interface Moment {
  text: string;
  speaker?: Character;
  background?: MediaEntry;
  figure?: MediaEntry;
}

const isShown = ({ url, hidden, type }: MediaEntry) => Boolean(url) && !hidden && type !== 'video';

const TITLES = /^(the|mr|mrs|ms|miss|dr|lady|lord|sir|captain|master|mistress|old|young|brother|sister)\.?$/i;
const QUOTED = /[“"„«「][^”“»」"]*[”“»」"]?/g;

/** What somebody is called in a story: by any of their names, or as "the Winter King" when they are introduced so. */
function callsOf({ name = '', descriptionSummary = '' }: Character) {
  const [, introduced] = /^(?:The |An? )?(\p{Lu}[\p{L}’'-]+(?: \p{Lu}[\p{L}’'-]+)+)/u.exec(descriptionSummary) ?? [];
  return [
    ...name.split(/\s+/).filter(word => word.length > 1 && !TITLES.test(word)),
    ...(introduced ? [introduced] : []),
  ];
}

/** Where a name stands as words of its own; -1 for nowhere. */
function placeOf(call: string, text: string) {
  const isLetter = (char: string | undefined) => char !== undefined && /\p{L}/u.test(char);
  let at = text.indexOf(call);
  while (at >= 0 && (isLetter(text[at - 1]) || isLetter(text[at + call.length]))) at = text.indexOf(call, at + 1);
  return at;
}

const firstPlaceOf = (person: Character, text: string) =>
  Math.min(
    ...callsOf(person)
      .map(call => placeOf(call, text))
      .filter(at => at >= 0),
    Number.POSITIVE_INFINITY,
  );

/** Whoever of the cast is named first. */
export const namedIn = (text: string, cast: readonly Character[]) =>
  cast
    .map(person => ({ person, at: firstPlaceOf(person, text) }))
    .filter(({ at }) => at < Number.POSITIVE_INFINITY)
    .sort((a, b) => a.at - b.at)[0]?.person;

/** What is told of a passage, without what people say, write or think in it. */
export const toldIn = (text: string) => text.replace(QUOTED, ' … ').replace(/\*[^*]+\*/g, ' … ');

const HE = /\b(he|him|his)\b/i;
const SHE = /\b(she|her|hers)\b/i;

/** Whoever "he" or "she" is: the one who was spoken of last, else the first of the cast whom others call so. */
export function meantIn(text: string, cast: readonly Character[], last?: Character) {
  const told = toldIn(text);
  const word = [HE, SHE].find(one => one.test(told));
  if (!word) return undefined;
  const isCalledSo = ({ description = '', descriptionSummary = '' }: Character) => {
    const about = `${descriptionSummary} ${description}`;
    const other = word === HE ? SHE : HE;
    const [own, others] = [about.search(word), about.search(other)];
    return own >= 0 && (others < 0 || own < others);
  };
  return last && isCalledSo(last) ? last : cast.find(isCalledSo);
}

/**
 * Who of the cast says something in a passage. A name that is only called out is not the speaker's; "she says" is said of
 * whoever spoke last.
 */
export function speakerIn(text: string, cast: readonly Character[] = [], last?: Character) {
  const told = text.replace(QUOTED, ' … ');
  if (told === text) return undefined;
  return namedIn(told, cast) ?? (/\b(he|she|they)\b/i.test(told) ? (meantIn(text, cast, last) ?? last) : undefined);
}

/** The people of a story, and whoever has come into it since. */
export const castOf = ({ storylineSnapshot, storyCharacters = [] }: Play): Character[] => [
  ...(storylineSnapshot?.characterSnapshots ?? []),
  ...storyCharacters,
];

/** Cuts a reply into passages and finds a place and a face for each among the story's own pictures. */
export function momentsOf({ play }: Branch, { content = '', mediaSnapshots = [] }: MessageChoice): Moment[] {
  const { media = [] } = play.storylineSnapshot ?? {};
  const cast = castOf(play);
  const places = media.filter(entry => entry.compositionType === 'background' && isShown(entry));
  const told = mediaSnapshots.findLast(({ compositionType }) => compositionType === 'background');
  const start = Math.max(
    0,
    places.findIndex(({ url }) => url === told?.url),
  );
  const passages = content
    .split(/\n{2,}/)
    .map(passage => passage.trim())
    .filter(passage => /\p{L}/u.test(passage) && !/^\d+\. /.test(passage));
  if (!passages.length) throw badRequest('There is nothing to show in this reply.');
  let last: Character | undefined;
  return passages.map((text, i) => {
    const speaker = speakerIn(text, cast, last);
    last = speaker ?? last;
    return {
      text,
      speaker,
      background: places[(start + Math.floor(i / 4)) % places.length],
      figure: speaker?.media?.find(entry => entry.compositionType === 'foreground' && isShown(entry)),
    };
  });
}
