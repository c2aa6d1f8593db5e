/*
 * Turns the parts of a reply into comic panels. Each part is cut on its own: without speech, its
 * narration is packed into caption panels; with speech, the spoken words are packed into balloons
 * and panels first, and the opening narration gets the space left beside the first balloon or a
 * panel of its own. If this gives more panels than there is room for, a ranking decides which ones
 * go, and the rest stay in story order.
 */
import type { Character } from '@/types/character';
import type { MediaEntry } from '@/types/media';
import { keepVisibleNarration } from '../../language/narrationText';
import { splitSentencesKeepingMarkup } from '../../language/sentences';
import type { NarratedSentence, PassagePart } from '../../passages/moments';
import { findMoodInText } from '../../storyteller/media';

export interface ComicMoment {
  place?: MediaEntry;
  /**
   * A narration panel sets this only if it shows nobody else; a speech panel sets it when the
   * player is the speaker.
   */
  hasPlayer?: boolean;
  people: { person: Character; mood?: string }[];
  speech: string[];
  caption?: string;
  isCaptionLast?: boolean;
  /**
   * Reaches only the first panel of a part without speech.
   */
  noise?: string;
  isLoud: boolean;
  /** Description of the surroundings, such as "night. rain". */
  told: string;
}

/**
 * The first matching row wins, so the order matters: "The storm slams the door" gives SLAM, not
 * WHOOOSH. Stems such as "explo" have no closing word boundary, so they match "exploded" too.
 */
const SOUND_EFFECTS: readonly (readonly [RegExp, string])[] = [
  [/\b(thunder|lightning)/i, 'KRAKOOM'],
  [/\b(explo|blast|cannon)/i, 'BOOM'],
  [/\b(shatter|smash|crash)/i, 'CRASH'],
  [/\b(slams?|bangs?)\b/i, 'SLAM'],
  [/\b(knocks?|knocking)\b/i, 'KNOCK KNOCK'],
  [/\b(bells?|rings?|ringing)\b/i, 'DING'],
  [/\b(ticks?|ticking|clock)\b/i, 'TICK TOCK'],
  [/\b(roars?|growls?)\b/i, 'GRRRR'],
  [/\b(creaks?|groans?)\b/i, 'CREEEAK'],
  [/\b(splash|plunge)/i, 'SPLASH'],
  [/\b(drips?|dripping)\b/i, 'DRIP'],
  [/\b(hisses|hissing|steam)\b/i, 'HISSSS'],
  [/\b(crackl|flames?\b)/i, 'FWOOSH'],
  [/\b(train|engine)s?\b/i, 'VRRRRM'],
  [/\b(footsteps|runs|running)\b/i, 'TAP TAP TAP'],
  [/\b(wind|gust|storm)\b/i, 'WHOOOSH'],
];

/**
 * Limits how many sentences share one caption; a single sentence may be longer.
 */
const LONGEST_CAPTION = 115;
/** A long sentence has a panel for itself, because a shortened one might lose its meaning. */
const LONGEST_SENTENCE = 260;
/**
 * Limits how many sentences share one balloon. A single sentence may reach 1.3 times this, 156
 * characters, before it is shortened.
 */
const LONGEST_SPEECH = 120;
/** There must still be space for a face. */
const MAX_PANEL_CHARACTERS = 170;

const plain = (text: string) =>
  text
    .replace(/[*_#~`]|<[^<>]*>/g, '')
    .replace(/\s+/g, ' ')
    .trim();
/**
 * Fills groups greedily and in order, counting the spaces between sentences. With a limit of 10,
 * texts of 4, 5 and 3 letters give two groups, because 4 + 1 + 5 just fits. A sentence that
 * exceeds the limit by itself still gets a group, so callers have to check the length where it
 * matters.
 */
function joinSentences<Sentence extends { text: string }>(
  sentences: readonly Sentence[],
  longest: number,
): Sentence[][] {
  const found: Sentence[][] = [];
  for (const sentence of sentences) {
    const part = found.at(-1);
    if (part && together([...part, sentence]).length <= longest) part.push(sentence);
    else found.push([sentence]);
  }
  return found;
}

const together = (sentences: readonly { text: string }[]) => sentences.map(({ text }) => text).join(' ');

const shortened = (text: string, longest: number) =>
  text.length <= longest
    ? text
    : `${text.slice(0, text.lastIndexOf(' ', longest) || longest).replace(/[,;:–—]$/, '')} …`;

/** `room` is the maximum number of pictures. */
export function splitReplyIntoPictures(moments: readonly PassagePart[], room: number): ComicMoment[] {
  const all = moments.flatMap(cutsOfMoment);
  // Order in which pictures are kept if there are too many: speech first, then the beginning of the narration.
  const rank = ({ speech }: ComicMoment, i: number) =>
    speech.length ? 0 : i === 0 ? 1 : all[i - 1]!.speech.length ? 2 : 3;
  // The position breaks ties within a rank. With room for 2, a narration, a speech and another
  // narration score 100, 1 and 202, so the last one goes. The filter below then restores story
  // order.
  const kept = new Set(
    all
      .map((cut, i) => ({ cut, rank: rank(cut, i) * 100 + i }))
      .sort((a, b) => a.rank - b.rank)
      .slice(0, room)
      .map(({ cut }) => cut),
  );
  return all.filter(cut => kept.has(cut));
}

const clausesOf = (one: NarratedSentence): NarratedSentence[] =>
  one.text.length <= LONGEST_SENTENCE ? [one] : one.text.split(/(?<=[;—]) ?/).map(text => ({ ...one, text }));

const MAX_PEOPLE = 2;

function cutsOfMoment({
  text,
  speaker,
  isPlayer = false,
  said,
  told: sentences,
  place,
  sky = '',
}: PassagePart): ComicMoment[] {
  const plainTold = keepVisibleNarration(text);
  const mood = findMoodInText(text);
  const noise = SOUND_EFFECTS.find(([words]) => words.test(plainTold))?.[1];
  // Splitting can leave punctuation at the start of a clause, and a piece without two adjacent
  // letters, such as a lone dash, would make a meaningless caption.
  const telling = sentences
    .flatMap(clausesOf)
    .map(one => ({ ...one, text: plain(one.text).replace(/^[\s,;:….–—-]+/, '') }))
    .filter(one => /\p{L}{2}/u.test(one.text));
  const base = { place, told: sky };
  const toldAlone = (sentences: readonly NarratedSentence[], i: number): ComicMoment => {
    const people = [...new Set(sentences.flatMap(one => one.people))].slice(0, MAX_PEOPLE);
    return {
      ...base,
      people: people.map(person => ({ person, mood })),
      hasPlayer: !people.length && sentences.some(one => one.hasPlayer),
      speech: [],
      caption: shortened(together(sentences), LONGEST_SENTENCE),
      noise: i ? undefined : noise,
      isLoud: false,
    };
  };
  if (!said.length) return joinSentences(telling, LONGEST_CAPTION).map(toldAlone);
  const ended = (one: string, i: number) => (/^\p{Ll}/u.test(plain(said[i + 1] ?? '')) ? one : one.replace(/,$/, '.'));
  const words = said.map(plain).map(ended).join(' ');
  const isLoud = /!.*!/.test(words) || (/!/.test(words) && /\b(shouts?|roars?|screams?|yells?)\b/i.test(text));
  const balloons = joinSentences(asSentences(splitSentencesKeepingMarkup(words)), LONGEST_SPEECH).map(one =>
    shortened(together(one), LONGEST_SPEECH * 1.3),
  );
  const spoken = joinSentences(asSentences(balloons), MAX_PANEL_CHARACTERS);
  // Speech takes its space first: 100 characters in the first panel leave 70 for the caption.
  const room = Math.min(LONGEST_CAPTION, MAX_PANEL_CHARACTERS - together(spoken[0]!).length);
  const [caption = []] = joinSentences(telling, room);
  // False only if the first sentence alone is longer than the room. It then gets its own panel,
  // before or after the speech depending on `isAfter`.
  const isRoomy = together(caption).length <= room;
  const cuts = spoken.map(
    (sentences, i): ComicMoment => ({
      ...base,
      people: speaker ? [{ person: speaker, mood }] : [],
      hasPlayer: isPlayer,
      speech: sentences.map(one => one.text),
      ...(!i &&
        sentences.length === 1 &&
        caption.length > 0 &&
        isRoomy && { caption: together(caption), isCaptionLast: caption[0]!.isAfter }),
      isLoud,
    }),
  );
  if (isRoomy) return cuts;
  const alone = toldAlone(caption, 1);
  return caption[0]!.isAfter ? [...cuts, alone] : [alone, ...cuts];
}

const asSentences = (texts: readonly string[]) => texts.map(text => ({ text }));
