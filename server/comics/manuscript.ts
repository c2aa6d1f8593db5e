import type { Character } from '@/types/character';
import type { MediaEntry } from '@/types/media';
import { moods } from '../../assets/src/world/moods';
import { namedIn } from '../chats/moments';
import { moodIn } from '../storyteller/media';
import type { Cut } from './script';

/**
 * What a page is drawn from, as its reader may change it: a paragraph for each panel, with whoever is seen in brackets.
 *
 *     [Finn, laugh, DRIP!] The last is a boy. “Hullo.”
 *
 * A paragraph of brackets alone is meant for the whole page: "[Make it snow.]"
 */
export function manuscriptOf(cuts: readonly Cut[], directions: readonly string[] = []): string {
  const panels = cuts.map(({ people, speech, caption, noise, hasPlayer }) => {
    const seen = people.flatMap(({ person: { name }, mood }) => [name, mood]);
    const heads = [...seen, hasPlayer && 'you', noise && `${noise}!`].filter(Boolean).join(', ');
    return [heads && `[${heads}]`, caption, ...speech.map(text => `“${text}”`)].filter(Boolean).join(' ');
  });
  return [...panels, ...directions.map(text => `[${text}]`)].join('\n\n');
}

const DIRECTION = /^\[([^\]]*)\]\s*/;
const QUOTED = /[“"„«「]([^”"“»」]+)[”"“»」]?/g;
const NOISE = /(?<!\p{Lu}{3} )\b(\p{Lu}{3,}(?: \p{Lu}{3,})*)!/u;

/** Reads such a text back, or nothing when it is not written like that. */
export function readManuscript(text: string, cast: readonly Character[], place?: MediaEntry) {
  const paragraphs = text.split(/\n{2,}/).flatMap(one => one.trim() || []);
  if (!paragraphs.some(one => one.startsWith('['))) return null;
  const directions: string[] = [];
  const cuts = paragraphs.flatMap((paragraph): Cut[] => {
    const [whole = '', heads = ''] = DIRECTION.exec(paragraph) ?? [];
    const words = paragraph.slice(whole.length).trim();
    if (!words) {
      directions.push(heads);
      return [];
    }
    const speech = [...words.matchAll(QUOTED)].map(([, said = '']) => said.trim());
    const caption = words.replace(QUOTED, '').replace(/\s+/g, ' ').trim();
    const mood = moodOf(heads);
    return [
      {
        place,
        people: cast.filter(({ name }) => name && heads.includes(name)).map(person => ({ person, mood })),
        speech: speech.slice(0, 2),
        caption: caption || undefined,
        noise: NOISE.exec(heads)?.[1],
        hasPlayer: /\byou\b/.test(heads),
        isLoud: speech.some(said => said.endsWith('!')) && mood === 'anger',
        told: words,
      },
    ];
  });
  return cuts.length ? { cuts, directions } : null;
}

const moodOf = (text: string) => Object.keys(moods).find(mood => text.includes(mood)) ?? moodIn(text);

/** The panels as some words want them: another mood, other words for somebody, another sky. */
export const directed = (cuts: readonly Cut[], directions: readonly string[], cast: readonly Character[]) =>
  directions.reduce<readonly Cut[]>((now, direction) => directedBy(direction, now, cast), cuts);

function directedBy(direction: string, cuts: readonly Cut[], cast: readonly Character[]): Cut[] {
  const [said] = [...direction.matchAll(QUOTED)].map(([, words = '']) => words.trim());
  const plain = direction.replace(QUOTED, ' ');
  const meant = namedIn(plain, cast);
  const mood = moodOf(plain);
  const isMeant = ({ people }: Cut) => !meant || people.some(({ person }) => person._id === meant._id);
  const speaker = cuts.find(cut => cut.speech.length > 0 && isMeant(cut)) ?? cuts.find(isMeant);
  return cuts.map(cut => ({
    ...cut,
    people: cut.people.map(one => (mood && (!meant || one.person._id === meant._id) ? { ...one, mood } : one)),
    speech: said && cut === speaker ? [said] : cut.speech,
    told: `${cut.told} ${plain}`,
  }));
}
