import { table } from '../../kit/table';

const set = (words: string) => new Set(words.trim().split(/\s+/));

/** What a wish says of how its film is to feel and look: nothing of that is there to be seen by itself. */

/** Colours in which all of it is seen. */
type Tint = 'red' | 'blue' | 'green' | 'pink' | 'purple' | 'gold';
export type Mood = Tint | 'grey' | 'noir' | 'old' | 'cosy' | 'sad' | 'eerie' | 'epic' | 'drawn' | 'dreamy' | 'neon';

/** These are said of a film and of nothing in it, wherever they stand alone. */
const FEELS = table<Readonly<Record<string, Mood | ''>>>({
  ...of('noir', 'noir'),
  ...of('grey', 'monochrome b&w greyscale grayscale silent 1910s 1920s 1930s'),
  ...of('old', 'vintage retro sepia nostalgic nostalgia vhs 35mm 16mm 8mm grainy y2k'),
  ...of('cosy', 'cosy cozy lofi lo-fi wholesome heartwarming cottagecore hygge wintry chill feelgood'),
  ...of('sad', 'moody melancholic melancholy melancholia heartbreaking somber sombre'),
  ...of('eerie', 'horror spooky creepy eerie scary grimdark ominous suspenseful thriller unsettling gritty'),
  ...of('epic', 'epic dramatic cinematic blockbuster thrilling intense heroic badass hype'),
  ...of('drawn', 'anime manga ghibli pixar disney cartoon cartoonish animated 2d 3d'),
  ...of('dreamy', 'dreamy dreamlike ethereal whimsical surreal romantic fairytale'),
  ...of('neon', 'synthwave vaporwave vapourwave chillwave cyberpunk'),
  ...of(
    '',
    `aesthetic asmr relaxing calming soothing uplifting emotional atmospheric realistic photorealistic photo-realistic
    hyperrealistic hyper-realistic ultra-realistic lifelike masterpiece detailed hyperdetailed ultra-detailed stunning
    gorgeous satisfying viral fantasy sci-fi scifi romance comedy drama 4k 8k uhd hd hdr 1080p 720p 60fps 24fps imax bokeh cgi`,
  ),
});
/** So may somebody be who is in it: they need a word for the film beside them. */
const SOFT = table<Readonly<Record<string, Mood | ''>>>({
  ...of('sad', 'sad gloomy lonely depressing cold bleak rainy'),
  ...of('cosy', 'warm happy cute soft sweet gentle winter autumn summer spring christmas'),
  ...of('eerie', 'dark haunted mysterious tense'),
  ...of('epic', 'action adventure war'),
  ...of('dreamy', 'magical magic pastel'),
  ...of('neon', 'neon futuristic'),
  ...of('old', 'old 1940s 1950s 1960s 1970s 1980s 1990s 80s 90s 70s 60s 50s'),
  ...of('noir', 'crime detective'),
  ...of(
    '',
    `funny beautiful nice cool peaceful calm quiet slow fast new official short quick long little final opening closing
    seamless perfect endless infinite live cover
    mystery western fairy tale high low best good great natural light lights colourful colorful
    bright vivid story studio ultra highly academia real music video game book novel`,
  ),
});
const TINTS = table<Readonly<Record<string, Tint>>>({
  red: 'red',
  crimson: 'red',
  scarlet: 'red',
  blue: 'blue',
  green: 'green',
  pink: 'pink',
  purple: 'purple',
  violet: 'purple',
  golden: 'gold',
  gold: 'gold',
  orange: 'gold',
});
const LOOKS = set(`style styled styling look looks vibe vibes mood moods feel feeling feelings aesthetics atmosphere
  lighting tone tones colours colors palette filter quality resolution cinematography`);
const KINDS = set(`film films movie movies video videos trailer teaser clip reel footage animation cinema movie-like
  shot scene sequence montage intro commercial tiktok loop looping looped gif cinemagraph wallpaper pov b-roll`);
const SMALL =
  set(`a an the my our very super so really kind of like in with and but make it feel looks should be little bit more everywhere else around
  please some as if for to this that from everything`);

type Word = 'feel' | 'soft' | 'look' | 'kind' | 'small' | undefined;
const isOwn = (words: Readonly<Record<string, unknown>>, word: string) => words[word] !== undefined;
const kindOf = (word: string): Word =>
  isOwn(FEELS, word)
    ? 'feel'
    : LOOKS.has(word)
      ? 'look'
      : KINDS.has(word)
        ? 'kind'
        : isOwn(SOFT, word) || isOwn(TINTS, word)
          ? 'soft'
          : SMALL.has(word)
            ? 'small'
            : undefined;

interface Token {
  word: string;
  kind: Word;
  from: number;
  to: number;
}

const tokensOf = (part: string): Token[] =>
  [...part.matchAll(/black (?:and|&) white|[\p{L}\p{N}]+(?:['’&-][\p{L}\p{N}]+)*/giu)].map(({ 0: told, index }) => {
    const word = / /.test(told) ? 'monochrome' : told.toLowerCase();
    return { word, kind: kindOf(word), from: index, to: index + told.length };
  });

const isOfFilm = (tokens: readonly Token[]) => tokens.length > 0 && tokens.every(({ kind }) => kind);
/** "In blue light" */
const isTinted = (tokens: readonly Token[]) =>
  tokens.some(({ word }) => isOwn(TINTS, word)) && tokens.some(({ word }) => /^(?:light|lights|glow)$/.test(word));
const has = (tokens: readonly Token[], ...kinds: Word[]) => tokens.some(({ kind }) => kinds.includes(kind));

/** What leads from a film to what is in it: "a wholesome video of a grandma". */
const LEADS = /^(?:of|about|where|showing|with|featuring)$/;
/** Where words about the film begin at the end of what happens: "… in noir style". */
const ENDS = /^(?:in|with|like|as)$/;

/** Where in a part between two commas something else is told, and what of it is said of the film. */
function partedIn(part: string): { told: string; felt: readonly Token[] } {
  const tokens = tokensOf(part);
  // "Make it a little sad", "cold blue everywhere else"
  const isAsked = tokens.some(({ word }) => /^(?:make|everywhere)$/.test(word)) && has(tokens, 'soft');
  if (isOfFilm(tokens) && (isAsked || has(tokens, 'feel', 'look', 'kind') || (tokens.length > 2 && isTinted(tokens))))
    return { told: '', felt: tokens };
  const other = tokens.findIndex(({ kind }) => !kind);
  const before = tokens.slice(0, other < 0 ? tokens.length : other + 1);
  const lead = before.findLastIndex(
    ({ word }, i) =>
      LEADS.test(word) && i > 0 && before[i - 1]!.kind !== 'small' && has(before.slice(0, i), 'kind', 'look'),
  );
  const felt = before.slice(0, Math.max(0, lead));
  const end = tokens.findIndex(
    ({ word }, i) =>
      i > Math.max(1, lead) &&
      // "A girl, cinematic lighting" needs no word before it, and "anime style" none either.
      // "Watches a horror movie" is done by somebody.
      (ENDS.test(word) || (kindOf(word) === 'feel' && tokens[i - 1]!.kind !== 'small')) &&
      isOfFilm(tokens.slice(i)) &&
      (has(tokens.slice(i), 'feel') ||
        (has(tokens.slice(i), 'look') && has(tokens.slice(i), 'soft')) ||
        (word === 'in' && isTinted(tokens.slice(i)))),
  );
  const from = felt.length ? tokens[lead]!.to : 0;
  return {
    told: felt.length || end >= 0 ? part.slice(from, end < 0 ? undefined : tokens[end]!.from).trim() : part,
    felt: end < 0 ? felt : [...felt, ...tokens.slice(end)],
  };
}

/** "Dealing cards red light smoke": all of it is seen in that. */
const LIT =
  /(?<=\p{L}{3})(?<!\b(?:an?|the|his|her|its|this|that|in|under|one|by|with)),? ((?:dark |deep |dim )?(?:red|blue|green|pink|purple|violet|golden|orange)) light(?:ing)?(?=$|[,.;]| (?:smoke|fog|mist|rain|wind)\b)(?: |$)?/giu;

/** A wish without all that, the mood in which it is to be filmed, and the words that say so. */
export function withMood(told: string): { told: string; mood?: Mood; felt: string } {
  const wish = told.replace(LIT, ', $1 lighting, ');
  const parts = wish.split(/((?<!\d)[,.;:!\n]+(?:\s|$)| [-–—|] )/);
  const found = parts.filter((_, i) => i % 2 === 0).map(partedIn);
  const felt: Token[] = [];
  let kept = '';
  for (const [i, own] of found.entries()) {
    // "Dark, eerie atmosphere": the one says how the other is meant.
    const isBeside = [found[i - 1], found[i + 1]].some(one => one?.felt.length && !one.told);
    // "…, sad": said of nobody, at the end of what happens.
    const isLast = i > 0 && i === found.length - 1;
    const tokens = (isBeside || isLast) && !own.felt.length ? tokensOf(own.told) : [];
    const isFelt = isOfFilm(tokens);
    felt.push(...own.felt, ...(isFelt ? tokens : []));
    if (own.told && !isFelt) kept += `${own.told}${parts[2 * i + 1] ?? ''}`;
  }
  const moods = (words: Readonly<Record<string, Mood | ''>>, tokens: readonly Token[] = felt) =>
    tokens.flatMap(({ word }) => words[word] || []);
  // "A lofi girl", "an epic battle", but a vintage car is driven today.
  const spoken = moods(FEELS, tokensOf(kept)).filter(one => one !== 'old');
  const tints = felt.flatMap(({ word }) => TINTS[word] ?? []);
  // A red shoe in a crime novel is red.
  const isColoured = tokensOf(kept).some(({ word }) => isOwn(TINTS, word));
  const soft = moods(SOFT).filter(one => !isColoured || one !== 'noir');
  const [mood] = [...tints, ...moods(FEELS), ...soft, ...spoken];
  const isNothing = !/\p{L}/u.test(kept);
  return {
    told: isNothing ? wish : kept.trim().replace(/[,:;–—-]{1,3}$/, ''),
    ...(mood && !isNothing && { mood }),
    felt: felt.flatMap(({ word, kind }) => (kind === 'feel' ? word : [])).join(' '),
  };
}

function of(mood: Mood | '', words: string) {
  return Object.fromEntries(
    words
      .trim()
      .split(/\s+/)
      .map(word => [word, mood]),
  );
}
