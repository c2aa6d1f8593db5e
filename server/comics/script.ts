import type { Character } from '@/types/character';
import type { MediaEntry } from '@/types/media';
import { type Moment, namedIn } from '../chats/moments';
import { moodIn } from '../storyteller/media';

/** One picture of a reply that is drawn or filmed: who and what is seen, what is said and told. */
export interface Cut {
  place?: MediaEntry;
  /** The player is spoken of, and stands in the picture as a shape. */
  hasPlayer?: boolean;
  people: { person: Character; mood?: string }[];
  speech: string[];
  caption?: string;
  noise?: string;
  isLoud: boolean;
  /** The words it was made from: they say what it is like there. */
  told: string;
}

const QUOTED = /[“"„«「]([^”"“»」]+)[”"“»」]?/g;
const SAYING =
  /\b(says?|said|asks?|asked|answers?|answered|adds?|added|whispers?|whispered|calls?|murmurs?|shouts?|shouted|replies|replied|cries|sagt|fragt|ruft|flüstert|antwortet|dice|pregunta|susurra|responde)\b/i;

/** What is heard of what a passage tells. */
const NOISES: readonly (readonly [RegExp, string])[] = [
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

const LONGEST_CAPTION = 115;
const LONGEST_SPEECH = 120;

const plain = (text: string) =>
  text
    .replace(/[*_#~`]|<[^<>]*>/g, '')
    .replace(/\s+/g, ' ')
    .trim();
const sentencesOf = (text: string) =>
  text.match(/[^.!?…。！？]+[.!?…。！？]*["”’)]*\s*/g)?.map(one => one.trim()) ?? [];

/** Sentences in parts that are no longer than this, unless one is. */
function parts(text: string, longest: number) {
  const found: string[] = [];
  for (const sentence of sentencesOf(text)) {
    const longer = found.length ? `${found.at(-1)} ${sentence}` : sentence;
    if (found.length && longer.length <= longest) found[found.length - 1] = longer;
    else found.push(shortened(sentence, longest * 1.3));
  }
  return found;
}

const shortened = (text: string, longest: number) =>
  text.length <= longest
    ? text
    : `${text.slice(0, text.lastIndexOf(' ', longest) || longest).replace(/[,;:–—]$/, '')} …`;

/** Cuts the moments of a reply into pictures, as many as there is room for, in the order in which they are told. */
export function cutsOf(moments: readonly Moment[], cast: readonly Character[], room: number): Cut[] {
  let last: Character | undefined;
  const all = moments.flatMap(moment => {
    const cuts = cutsOfMoment(moment, text => {
      last = personIn(text, cast, last);
      return last;
    });
    last = moment.speaker ?? last;
    return cuts;
  });
  // What only tells gives way to what is said, the later parts of a long passage first.
  const rank = ({ speech }: Cut, i: number) => (speech.length ? 0 : i === 0 ? 1 : all[i - 1]!.speech.length ? 2 : 3);
  const kept = new Set(
    all
      .map((cut, i) => ({ cut, rank: rank(cut, i) * 100 + i }))
      .sort((a, b) => a.rank - b.rank)
      .slice(0, room)
      .map(({ cut }) => cut),
  );
  return all.filter(cut => kept.has(cut));
}

const SHE = /\b(she|her|herself|woman|girl)\b/i;
const HE = /\b(he|his|him|himself|man|boy)\b/i;

/** Whoever a text is about: by their name, else whoever "he" or "she" has to be. */
function personIn(text: string, cast: readonly Character[], last?: Character) {
  const named = namedIn(text, cast);
  if (named) return named;
  const gender = SHE.test(text) ? 'female' : HE.test(text) ? 'male' : undefined;
  const fits = (one?: Character) => one && (one.gender ?? one.voices?.[0]?.gender ?? gender)?.toLowerCase() === gender;
  return gender && (fits(last) ? last : cast.find(fits));
}

function cutsOfMoment(
  { text, speaker, background: place }: Moment,
  find: (text: string) => Character | undefined,
): Cut[] {
  const said = [...text.matchAll(QUOTED)].map(([, words = '']) => plain(words).replace(/,$/, '.')).join(' ');
  const told = sentencesOf(plain(text.replace(QUOTED, ' … '))).map(one => one.replace(/^[\s,;:….–—-]+/, ''));
  // "… says Finn" goes on from what was said, and stands in the balloon's tail.
  const isTag = (one: string) => Boolean(said) && (/^\p{Ll}/u.test(one) || (SAYING.test(one) && one.length < 60));
  const telling = told.filter(one => /\p{L}{2}/u.test(one) && !isTag(one)).join(' ');
  const mood = moodIn(text);
  const isLoud = /!/.test(said) && (/!.*!/.test(said) || /\b(shouts?|roars?|screams?|yells?)\b/i.test(text));
  const noise = NOISES.find(([words]) => words.test(telling || text))?.[1];
  const seen = (person?: Character) => (person ? [{ person, mood }] : []);

  if (!said) {
    return parts(telling, LONGEST_CAPTION).map((caption, i): Cut => {
      const people = seen(find(caption));
      return {
        place,
        people,
        hasPlayer: !people.length && /\byour?\b/i.test(caption),
        speech: [],
        caption,
        noise: i ? undefined : noise,
        isLoud: false,
        told: text,
      };
    });
  }
  const people = seen(speaker ?? find(text.replace(QUOTED, ' ')));
  const speeches = parts(said, LONGEST_SPEECH);
  return speeches
    .filter((_, i) => i % 2 === 0)
    .map((first, i): Cut => {
      const second = speeches[i * 2 + 1];
      const caption = i === 0 && telling && !second ? parts(telling, LONGEST_CAPTION)[0] : undefined;
      return { place, people, speech: second ? [first, second] : [first], caption, isLoud, told: text };
    });
}
