/*
 * Converts comic panels to text that can be edited, and back again. Parsing separates the
 * paragraphs that are panels from those that are instructions for the page, and the latter are
 * then applied to the finished panels one after another. The way back is not exact: people are
 * looked up again by name or description, and all in a panel share one mood.
 */
import type { Character } from '@/types/character';
import type { MediaEntry } from '@/types/media';
import { faceMoods } from '../../../art/heads/moods';
import { findQuotations, replaceQuotedSpeech } from '../../language/quotes';
import { findTimeAndWeather } from '../../language/sky';
import { firstMentionedCharacter } from '../../passages/cast';
import { findPersonInDescription, isUnnamedStranger } from '../../passages/mentionedPeople';
import { findMoodInText } from '../../storyteller/media';
import type { ComicMoment } from './script';

/**
 * Editable text of a comic page: one paragraph per panel, with the visible people in brackets, such as "[Finn, laugh,
 * DRIP!] The last is a boy. “Hullo.”" A paragraph with only brackets applies to the whole page: "[Make it snow.]"
 */
export function formatManuscript(cuts: readonly ComicMoment[], directions: readonly string[] = []): string {
  const panels = cuts.map(({ people, speech, caption, isCaptionLast, noise, hasPlayer }) => {
    const seen = people.flatMap(({ person, mood }) => [
      isUnnamedStranger(person) ? person.description : person.name,
      mood,
    ]);
    const heads = [...seen, hasPlayer && 'you', noise && `${noise}!`].filter(Boolean).join(', ');
    const said = speech.map(text => `“${text}”`);
    // The order of caption and speech in the text is what tells the parser whether the caption
    // comes last.
    const words = isCaptionLast ? [...said, caption] : [caption, ...said];
    return [heads && `[${heads}]`, ...words].filter(Boolean).join(' ');
  });
  return [...panels, ...directions.map(text => `[${text}]`)].join('\n\n');
}

const DIRECTION = /^\[([^\]]*)\]\s*/;
/**
 * Finds words of three or more capitals before an exclamation mark: "DRIP!" gives "DRIP", without
 * the mark that formatting adds. A match cannot begin in the middle of a run of such words.
 */
const NOISE = /(?<!\p{Lu}{3} )\b(\p{Lu}{3,}(?: \p{Lu}{3,})*)!/u;

/** Returns null if the text doesn't have the format of `formatManuscript`. */
export function parseManuscript(text: string, cast: readonly Character[], place?: MediaEntry, sky = '') {
  const paragraphs = text.split(/\n{2,}/).flatMap(one => one.trim() || []);
  if (!paragraphs.some(one => one.startsWith('['))) return null;
  const directions: string[] = [];
  const cuts = paragraphs.flatMap((paragraph): ComicMoment[] => {
    const [match = '', heads = ''] = DIRECTION.exec(paragraph) ?? [];
    const words = paragraph.slice(match.length).trim();
    // Brackets without words make no panel, but an instruction for the whole page.
    if (!words) {
      directions.push(heads);
      return [];
    }
    const speech = findQuotations(words).map(({ words: said }) => said.trim());
    const caption = replaceQuotedSpeech(words, '').replace(/\s+/g, ' ').trim();
    const mood = moodOf(heads);
    // Only two quotations are kept as speech; further ones are lost, as the caption has been
    // cleared of them too. Loudness still considers all of them, and needs both an exclamation
    // mark and anger.
    return [
      {
        place,
        people: peopleIn(heads, cast).map(person => ({ person, mood })),
        speech: speech.slice(0, 2),
        caption: caption || undefined,
        isCaptionLast: Boolean(caption) && findQuotations(words)[0]?.start === 0,
        noise: NOISE.exec(heads)?.[1],
        hasPlayer: /\byou\b/.test(heads),
        isLoud: speech.some(said => said.endsWith('!')) && mood === 'anger',
        told: `${sky}. ${findTimeAndWeather(words)}`,
      },
    ];
  });
  // Instructions alone are not a page, so they give null as well.
  return cuts.length ? { cuts, directions } : null;
}

/**
 * Named people come first, in the order of the cast and not of the brackets. Then each part
 * between commas that starts with a word such as "a" or "two" is read as a description.
 */
const peopleIn = (heads: string, cast: readonly Character[]) => [
  ...cast.filter(({ name }) => name && heads.includes(name)),
  ...heads
    .split(',')
    .flatMap(one => (/^\s*(?:an?|one|two|another) /i.test(one) ? (findPersonInDescription(one.trim()) ?? []) : [])),
];

/**
 * The name of a mood in the text wins over one that is inferred from it; among several names, the
 * order of `faceMoods` decides.
 */
const moodOf = (text: string) => Object.keys(faceMoods).find(mood => text.includes(mood)) ?? findMoodInText(text);

/**
 * Each instruction works on the result of the one before, so a later mood or line replaces an
 * earlier one.
 */
export const applyWholePageInstructions = (
  cuts: readonly ComicMoment[],
  directions: readonly string[],
  cast: readonly Character[],
) => directions.reduce<readonly ComicMoment[]>((now, direction) => directedBy(direction, now, cast), cuts);

function directedBy(direction: string, cuts: readonly ComicMoment[], cast: readonly Character[]): ComicMoment[] {
  const said = findQuotations(direction)[0]?.words.trim();
  // Without the quotation, so that spoken words change neither the mood nor who is meant.
  const plain = replaceQuotedSpeech(direction, ' ');
  const meant = firstMentionedCharacter(plain, cast);
  const mood = moodOf(plain);
  const isMeant = ({ people }: ComicMoment) => !meant || people.some(({ person }) => person._id === meant._id);
  // New words go to one panel: the first with speech where the meant person is seen, or else the
  // first with that person. If nobody is named, every panel qualifies; if the person is in none,
  // the words are dropped.
  const speaker = cuts.find(cut => cut.speech.length > 0 && isMeant(cut)) ?? cuts.find(isMeant);
  // Returns copies. The mood changes only for the person meant, or for everybody if nobody is
  // named, while the instruction is added to `told` in every panel.
  return cuts.map(cut => ({
    ...cut,
    people: cut.people.map(one => (mood && (!meant || one.person._id === meant._id) ? { ...one, mood } : one)),
    speech: said && cut === speaker ? [said] : cut.speech,
    told: `${cut.told} ${plain}`,
  }));
}
