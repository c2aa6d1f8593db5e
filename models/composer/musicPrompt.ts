/*
 * Turns a free-text song description into musical settings by matching word patterns.
 * parseMusicPrompt translates and lowercases the description, then works on three views of it:
 * `match` is the whole text, `text` loses each instrument once it is recognized, and `outside`
 * lacks the "about ..." phrases. Tables and global patterns go through
 * findWantedOrUnwantedMention, so that "no piano" counts as unwanted, while the other patterns
 * only test for presence. The first chosen genre fills in the tempo range and the mode where the
 * prompt leaves them open. isInstrumentalRequested is a separate question that callers ask with
 * the raw description.
 */
import type { Drum, Instrument } from '../../world/songs/instruments';
import { translateSongDescription } from './abroad';
import { findGenreSettings } from './genres';
import { findWantedOrUnwantedMention, type PromptPattern } from './promptMatching';
import { chooseGenresForPrompt } from './requestedGenres';
import { detectTextLanguage } from './songLanguages';

export interface MusicPrompt {
  /**
   * The first genre supplies the usual tempo range and mode.
   */
  genres: readonly string[];
  /** Tempo in beats per minute. */
  tempo: number;
  /** Minimum, usual and maximum tempo of the genre, in beats per minute. */
  pace: readonly [number, number, number];
  /** Whether the prompt asks for a slow (-1) or a fast (1) song; 0 if it doesn't say. */
  lean: number;
  /** The prompt gives the tempo as a number, so both versions have this tempo. */
  isTempoAsked: boolean;
  /**
   * Undefined if neither the prompt nor its mood decides and the genre allows either.
   */
  mode?: 'major' | 'minor';
  /**
   * A capital letter with an optional # or b: "b flat minor" gives "Bb".
   */
  tonic?: string;
  /** Beats per bar; undefined if the genre decides. */
  beats?: 3 | 5;
  /** Energy of the music, from -1 (hardly any instruments) to 1 (all instruments). */
  energy: number;
  wanted: readonly Instrument[];
  drums: readonly Drum[];
  /** Whether there are drums; undefined if the genre decides. */
  hasDrums?: boolean;
  unwanted: readonly Instrument[];
  /** Only the requested instruments play. */
  isAlone: boolean;
  /** Whether the music becomes louder or softer until its end. */
  arc?: 'grows' | 'fades';
  hurries?: boolean;
  /**
   * From 20 to 300, or undefined if the prompt gives no length.
   */
  seconds?: number;
  /**
   * Undefined in a duet, even if the prompt mentions a female or male voice.
   */
  singer?: 'female' | 'male';
  /** Additional singers: in a duet, two singers take turns; a crowd sings only the chorus. */
  company?: 'duet' | 'crowd';
  /**
   * 'verse' needs both a verse and a chorus in the prompt; otherwise, wanted screaming gives
   * 'all'.
   */
  screams?: 'verse' | 'all';
  /** The instruments slowly go out of tune, and the pitch drops. */
  wilts?: boolean;
}

/**
 * The order matters, because the words of a row are blanked before the next row is tried.
 * "Electric guitar" has to reach the leadGuitar row before the plain guitar row, or the prompt
 * would select both.
 */
const INSTRUMENTS: readonly PromptPattern<Instrument>[] = [
  [/\b(?:electric pianos?|rhodes|wurlitzer|e-?piano)\b/g, 'electricPiano'],
  [/\b(?:felt|muted|distant) pianos?\b/g, 'feltPiano'],
  [/\bpianos?\b/g, 'piano'],
  [/\bharpsichords?\b/g, 'harpsichord'],
  [/\b(?:celesta|glockenspiel)\b/g, 'celesta'],
  [/\b(?:music|musical) box(?:es)?\b/g, 'musicBox'],
  [/\b(?:bells?|chimes?)\b/g, 'bells'],
  [/\bvib(?:raphones?|es)\b/g, 'vibraphone'],
  [/\b(?:marimbas?|xylophones?)\b/g, 'marimba'],
  [/\b(?:kalimbas?|mbiras?|thumb pianos?)\b/g, 'kalimba'],
  [/\bsteel (?:drums?|pans?)\b/g, 'steelDrum'],
  [/\b(?:singing bowls?|gongs?)\b/g, 'bowl'],
  [/\b(?:nylon|classical|spanish|flamenco)(?:-string)? guitars?\b/g, 'nylonGuitar'],
  [/\bukuleles?\b/g, 'ukulele'],
  [/\b(?:distorted|heavy|crunchy|overdriven) guitars?\b|\bpower chords?\b/g, 'powerChord'],
  [/\b(?:electric|lead|rock) guitars?\b|\bguitar solos?\b/g, 'leadGuitar'],
  [/\b(?:bass guitars?|electric bass|(?:funky|slap(?:ped)?) bass)\b/g, 'electricBass'],
  [/\bguitars?\b/g, 'guitar'],
  [/\bbanjos?\b/g, 'banjo'],
  [/\bharps?\b/g, 'harp'],
  [/\b(?:lutes?|ouds?|mandolins?|sitars?|bouzoukis?)\b/g, 'lute'],
  [/\b(?:kotos?|shamisens?|guzhengs?)\b/g, 'koto'],
  [/\bpizzicato\b/g, 'pizzicato'],
  [/\b(?:upright|double|acoustic) bass(?:es)?\b(?! (?:drum|pedal|kick))|\bcontrabass\b/g, 'uprightBass'],
  [/\b(?:808s?|sub[- ]?bass)\b/g, 'subBass'],
  [/\b(?:violins?|fiddles?)\b/g, 'violin'],
  [/\b(?:cellos?|violas?)\b/g, 'cello'],
  [/\b(?:strings|string section|orchestra)\b/g, 'strings'],
  [/\b(?:shakuhachis?|bamboo flutes?|pan ?flutes?)\b/g, 'shakuhachi'],
  [/\b(?:tin |penny )?whistles?\b|\bwhistling\b|\bocarinas?\b/g, 'whistle'],
  [/\b(?:flutes?|recorders?)\b/g, 'flute'],
  [/\b(?:clarinets?|oboes?|bassoons?|woodwinds?)\b/g, 'clarinet'],
  [/\bsax(?:ophones?|es)?\b/g, 'saxophone'],
  [/\btrumpets?\b|\bcornets?\b|\bbrass\b/g, 'trumpet'],
  [/\b(?:french )?horns?\b|\btrombones?\b|\btubas?\b/g, 'horns'],
  [/\b(?:accordions?|bandoneons?|concertinas?|hurdy-gurdy)\b/g, 'accordion'],
  [/\bharmonicas?\b|\bblues harp\b/g, 'harmonica'],
  [/\b(?:church|pipe) organs?\b/g, 'churchOrgan'],
  [/\b(?:organs?|hammond)\b/g, 'organ'],
  [/\bbag ?pipes?\b/g, 'bagpipe'],
  [/\b(?:choirs?|choral|chants?|chanting)\b/g, 'choir'],
  [/\btheremins?\b/g, 'theremin'],
  [/\b(?:synth |ambient |warm )?pads?\b/g, 'pad'],
  [/\b(?:arps?|arpeggios?|arpeggiated)\b/g, 'synthPluck'],
  [/\b(?:8-?bit|chip ?tunes?|game ?boy|square waves?)\b/g, 'square'],
  [/\b(?:synths?|synthesi[sz]ers?)\b/g, 'synthLead'],
];

/**
 * Sifted before the instruments, so "cow bells" selects the cowbell and not also the bells. A row
 * can add several names: stomping gives softKick and clap.
 */
const DRUMS: readonly PromptPattern<Drum>[] = [
  [/\b(?:foot )?stomp\w*\b/g, 'softKick', 'clap'],
  [/\b(?:vinyl|crackl\w+|old records?)\b/g, 'crackle'],
  [/\btaikos?\b|\bwar drums?\b/g, 'taiko'],
  [/\b(?:congas?|bongos?)\b/g, 'conga'],
  [/\btambourines?\b/g, 'tambourine'],
  [/\b(?:shakers?|maracas)\b/g, 'shaker'],
  [/\b(?:hand ?claps?|clapping|claps)\b/g, 'clap'],
  [/\b(?:frame drums?|bodhr[aá]ns?)\b/g, 'frameDrum'],
  [/\bcow ?bells?\b/g, 'cowbell'],
  [/\bwood ?blocks?\b/g, 'woodblock'],
  [/\bbrush(?:es|ed drums?)\b/g, 'brush'],
];
/** A prompt for a song about rain doesn't ask for the noise of rain. */
const BACKGROUND_NOISES: readonly PromptPattern<Drum>[] = [
  [/\brain(?:fall|drops|y)?\b/g, 'rain'],
  [/\b(?:waves|surf|ocean sounds?)\b/g, 'waves'],
];
/**
 * Stops at punctuation: "a song about rain, with waves" loses "about rain" but keeps the waves.
 */
const ABOUT = /\babout [^,.;:!?\n]*/g;
/**
 * Tested after both tables have blanked their words, so "steel drums" alone isn't a request for
 * drums in general.
 */
const ANY_DRUMS = /\b(?:drums?|drum kit|percussion|beats?|drumming)\b/g;

/**
 * A row counts once, however many of its words occur, and the rows add up: "happy party song"
 * gives light 1 + 0.7 = 1.7 and energy 0.2 + 0.8 = 1. The lookarounds skip phrases that say
 * nothing about the mood, such as "cold coffee" or "driving home".
 */
const MOODS: readonly (readonly [words: RegExp, light: number, energy: number])[] = [
  [/\b(?:happy|joy(?:ful|ous)?|cheerful|sunny|playful|fun|bright|carefree|merry|sweet|cute|warm)\b/g, 1, 0.2],
  [/\b(?:hopeful|uplifting|heartwarming|optimistic|romantic|tender|loving|love|peaceful|serene)\b/g, 1, -0.1],
  [/\b(?:triumphant|victorious|heroic|glorious|majestic|celebrat\w+|party|festive)\b/g, 0.7, 0.8],
  [/\b(?:funeral|memorial|passed away|breakup|break-up|miss (?:you|him|her|my)|hospital|dementia)\b/g, -1, -0.5],
  [
    /\b(?:sad|melanchol\w+|sorrow\w*|mournful|heartbr\w+|lonely|longing|grie\w+|wistful|bittersweet|gloomy)\b/g,
    -1,
    -0.4,
  ],
  [
    /\b(?:(?<!of the )dark|ominous|eerie|creepy|haunt\w+|sinister|scary|spooky|myster\w+|moody|bleak|ice-cold|cold(?! (?:coffee|tea|beer|pizza|feet|hands|water|shower)))\b/g,
    -1,
    -0.1,
  ],
  [/\b(?:angry|furious|rage|aggressive|brutal|menacing|tense|suspense\w*|dramatic|intense)\b/g, -1, 0.7],
  [/\b(?:battle|fight|war|chase|combat|boss (?:music|theme))\b/g, -0.8, 0.9],
  [
    /\b(?:energetic|driving(?! (?:to|through|home|in|at|around|across|down|along|away|a|my|the|all))|powerful|epic|explosive|huge|loud|wild|upbeat|danceable|anthemic)\b/g,
    0,
    0.7,
  ],
  [/\b(?:calm|soft|gentle|quiet|relax\w*|chill|dreamy|sleepy|lullaby|minimal\w*|sparse|intimate|soothing)\b/g, 0, -0.7],
];

/**
 * Has no g flag because it is used with test(), which would otherwise continue from the previous
 * match and give changing results. The patterns with a g flag are meant for matchAll and replace.
 */
const GROWS =
  /\b(?:(?:starts?|starting|begins?|beginning) (?:\w+ )?(?:quiet|soft|slow|calm|small|gentl)\w*|(?:quiet(?:ly)?|soft(?:ly)?|calm) (?:at first|first)|builds?(?: up)?|crescendo|gets? (?:\w+ )?(?:huge|big|bigger|loud|louder)|grow(?:s|ing)?(?: louder| bigger)|then (?:huge|loud|big|explodes?))\b/;
const FADES =
  /\b(?:fad(?:es?|ing) (?:out|away)|ends? (?:\w+ )?(?:soft|quiet|calm)\w*|gets? (?:quieter|softer|calmer))\b/;

/**
 * "Gets faster" sets this but not the lean, since FAST only accepts the whole word "fast".
 */
const HURRIES =
  /\b(?:gets?|getting|grows?|growing|becom(?:es?|ing)|then|always|and) (?:\w+ )?(?:faster|quicker)\b|\baccelerat\w+|\baccelerando\b|\bspeed(?:s|ing)? up\b/;
const FAST =
  /\b(?:fast|quick|up-?tempo|upbeat|allegro|presto|vivace|frantic|racing|energetic|driving(?! (?:to|through|home|in|at|around|across|down|along|away|a|my|the|all)))\b/g;
const SLOW = /\b(?:slow|slowly|down-?tempo|adagio|largo|lento|ballad|lullaby|laid-?back|sleepy)\b/g;

const SHE =
  /\b(?:female|wom[ae]n(?:'?s)?|girl(?:'?s)?)(?: \w+)? (?:voices?|vocals?|singers?|singing|sings?)\b|\bsoprano\b|\bsung by a (?:wom|girl)/;
const HE =
  /\b(?:male|m[ae]n(?:'?s)?|boy(?:'?s)?)(?: \w+)? (?:voices?|vocals?|singers?|singing|sings?|choir)\b|\bdeep voice\b|\b(?:baritone|tenor)\b|\bsung by a (?:man|boy)/;
const TWO =
  /\bduets?\b|\b(?:male|man|guy|boy)(?: voices?)? and (?:an? )?(?:female|wom[ae]n|girl)\b[^,.;]*\b(?:sing\w*|voices?|vocals?|together)\b|\b(?:female|wom[ae]n|girl)(?: voices?)? and (?:an? )?(?:male|man|guy|boy)\b[^,.;]*\b(?:sing\w*|voices?|vocals?|together)\b/;
const MANY =
  /\b(?:bunch|group|crowd|crew|class|team|gang|everyone|everybody|we all|all of us)\b[^,.;]*\bsing\w*|\bgang vocals\b|\b(?:men|sailors|friends|kids|children|people|fans) sing(?:ing)?\b|\bsing(?:ing)?[ -]?(?:along|together)\b|\bshant(?:y|ies)\b|\b(?:gospel|children's|men's) choir\b|\b(?:drinking|stadium|football) (?:song|anthem|chant)\b/;
/**
 * The lookahead skips screaming that belongs to the story, as in "she screams at me".
 */
const SCREAMED = /\b(?:scream(?:s|ing|ed)?|growl(?:s|ing|ed)?|shouted)\b(?! (?:at|about|my|his|her)\b)/g;
const WILTING = /\b(?:out of tune|detun\w+|off[- ]key|warped|wobbly tape)\b/;
/** Matches requests for a single instrument, such as "only piano". At this point, "_" has replaced the instruments. */
const ALONE = /\b(?:solo|only|just|nothing but|unaccompanied)(?: an?| the| one)?(?: \w+)? _/;

/**
 * Needs the i flag and both kinds of apostrophe, because isInstrumentalRequested doesn't normalize
 * the text as parseMusicPrompt does.
 */
const WORDLESS =
  /\binstrumentals?\b(?! (?:break|bridge|intro|outro|part|solo))|\b(?:no|without(?: any)?) (?:lyrics|singers?|singing|vocals?|voices?|words|rapping)\b|\bno-vocals?\b|\bvocal-free\b|\b(?:nobody|no one) sings?\b|\b(?:no|without) [\w ]{1,30} (?:or|nor) (?:lyrics|singing|vocals?|voices?)\b|\bdon[’']?t want (?:any )?(?:lyrics|singing|vocals?|voices?|words)\b/i;
/**
 * An explicit request for no vocals wins over everything else. A typical background purpose only
 * counts if no word hints at a voice: "study music" is instrumental, "study music with soft
 * vocals" isn't. The two patterns declared below are read when the function runs, so it mustn't be
 * called before this module has finished loading.
 */
export function isInstrumentalRequested(description: string) {
  const english = translateSongDescription(description);
  return WORDLESS.test(english) || (BACKGROUND_MUSIC_PURPOSES.test(english) && !VOICED.test(english));
}

/** Background music has no singing unless the prompt asks for it. */
const BACKGROUND_MUSIC_PURPOSES =
  /\b(?:meditation|ambient|study(?:ing)?|sleep|background|relaxation|relaxing|spa|yoga|lobby|elevator|waiting|battle|boss|menu|menu screen) (?:music|sounds?|beats?|track|loop)\b|\blo-?fi beats?\b|\b(?:film|game|movie) (?:score|music)\b|\bsoundtrack for\b|\b(?:tavern|party|dinner|epic|fantasy) music\b|^(?:some )?music (?:like|for|as)\b|^(?:an? )?march\b/i;
/**
 * Singing bowls are an instrument, so "singing bowls" doesn't count as a voice.
 */
const VOICED =
  /\b(?:sing(?:s|ers?|ing(?! bowls?))?|sung|songs?|vocals?|voices?|lyrics|words|choir|rap\w*|chorus|verses?)\b/i;

/** Brightness and energy are usually between -1 and 1. */
export function measureMusicMood(description: string) {
  const text = description.toLowerCase();
  const found = MOODS.filter(([words]) => findWantedOrUnwantedMention(text, words) === 'wanted');
  const sum = (numbers: number[]) => numbers.reduce((total, one) => total + one, 0);
  return { light: sum(found.map(([, light]) => light)), energy: sum(found.map(([, , energy]) => energy)) };
}

/** Minimum, usual and maximum tempo of a waltz, in beats per minute. A slower waltz can't be danced. */
const WALTZ = [84, 112, 168] as const;

const NUMBERS = ['one', 'two', 'three', 'four', 'five'];
const [SHORTEST, MAX_LENGTH] = [20, 300];

/**
 * The lookahead makes sure that the music is short, and not something else, as in "a short story".
 */
const SHORT = /\bshort(?= *(?:$|[,.;]| and | song| piece| track| tune| jingle))/;
const SHORT_SECONDS = 85;
/** Returns undefined if the prompt gives no length. */
export function parseRequestedSeconds(text: string) {
  // Times that mark a moment aren't lengths, so "after 30 seconds" and "30 seconds later" don't
  // match. The text must already be in lower case.
  const [, amount, unit = ''] =
    /(?<!\b(?:in|after|every|last|the|only|than|within) )\b(\d{1,3}|one|two|three|four|five)[ -]?(seconds?|secs?|minutes?|mins?)\b(?! (?:late|early|later|ago|before|after))/.exec(
      text,
    ) ?? [];
  if (!amount) return SHORT.test(text) ? SHORT_SECONDS : undefined;
  // Number("three") is NaN, so the position in NUMBERS gives 3, and "three minutes" becomes 180
  // seconds. "10 minutes" is cut from 600 to 300, and "5 seconds" is raised to 20.
  const count = Number(amount) || NUMBERS.indexOf(amount) + 1;
  return Math.min(MAX_LENGTH, Math.max(SHORTEST, count * (unit.startsWith('m') ? 60 : 1)));
}

/** What the prompt leaves open is taken from the genre. */
export function parseMusicPrompt(description: string, slugs: readonly string[]): MusicPrompt {
  // Words are removed after they were recognized, so that "bass guitar" doesn't also select "guitar".
  let text = translateSongDescription(description).toLowerCase().replace(/[‘’]/g, "'");
  // Keeps the full wording for the checks below, since sift overwrites the words in `text`.
  const match = text;
  // Changes `text` as a side effect, so the order of the calls matters. The underscores are also
  // what ALONE looks for: "only piano" becomes "only _____".
  const sift = <Name>(table: readonly PromptPattern<Name>[]) => {
    const lists: Record<'wanted' | 'unwanted', Name[]> = { wanted: [], unwanted: [] };
    for (const [words, ...names] of table) {
      const how = findWantedOrUnwantedMention(text, words);
      if (how) lists[how].push(...names);
      text = text.replace(words, found => '_'.repeat(found.length));
    }
    return lists;
  };
  const drums = sift(DRUMS);
  const steel = sift(INSTRUMENTS);
  const anyDrums = findWantedOrUnwantedMention(text, ANY_DRUMS);
  const outside = match.replace(ABOUT, ' ');
  const around = BACKGROUND_NOISES.flatMap(([words, ...names]) =>
    findWantedOrUnwantedMention(outside, words) === 'wanted' ? names : [],
  );

  const { light, energy } = measureMusicMood(match);
  // Without a key in the prompt, exec returns null and the empty array leaves letter and kind
  // undefined.
  const [, letter, sign = '', kind] = /\b([a-g])(#| sharp|b| flat)?[ -](major|minor)\b/.exec(match) ?? [];
  const named = kind ?? /\b(major|minor) (?:key|chords?|scale)\b/.exec(match)?.[1];
  // The language is detected in the raw description, because `match` has already been translated.
  const genres = chooseGenresForPrompt(outside, slugs, match, detectTextLanguage(description) === 'fr');
  const { tempo, mode: usual } = findGenreSettings(genres[0]);
  // A lullaby keeps the tempo range of its genre, even in waltz time.
  const pace = /\bwaltz\w*\b/.test(outside) && !/\blullab/.test(outside) ? WALTZ : tempo;

  // Without a number this is NaN, which fails both comparisons. Tempos outside 40 to 240 are
  // ignored, not clamped.
  const asked = Number(/\b(\d{2,3}) ?(?:bpm|beats per minute)\b/.exec(match)?.[1]);
  const isTempoAsked = asked >= 40 && asked <= 240;
  // Asking for both fast and slow cancels out to 0, which leaves the tempo to the mood.
  const lean =
    (findWantedOrUnwantedMention(match, FAST) === 'wanted' ? 1 : 0) -
    (findWantedOrUnwantedMention(match, SLOW) === 'wanted' ? 1 : 0);
  const [slow, middle, fast] = pace;
  // Only a dark mood slows the song down; a light one doesn't speed it up.
  const mood = Math.max(-1, Math.min(1, energy)) * 0.5 + Math.max(-1, Math.min(0, light)) * 0.4;
  // An explicit wish overrides the mood and goes 90% of the way to the limit. Mood alone slows by
  // at most 65%.
  const push = lean ? lean * 0.9 : Math.max(-0.65, mood);
  // Scales the push by the distance to the limit on its side. For a waltz, "slow" gives 112 - 0.9
  // * 28 = 86.8, rounded to 87, and "fast" gives 112 + 0.9 * 56 = 162.4, rounded to 162.
  const beat = isTempoAsked ? asked : middle + push * (push > 0 ? fast - middle : middle - slow);
  // The duet is tested first, because "a man and a woman sing together" also matches MANY.
  const company = TWO.test(match) ? 'duet' : MANY.test(match) ? 'crowd' : undefined;
  const singer = SHE.test(match) ? 'female' : HE.test(match) ? 'male' : undefined;

  return {
    genres,
    tempo: Math.round(beat),
    pace,
    lean,
    isTempoAsked,
    mode:
      (named as MusicPrompt['mode']) ??
      (light > 0.3 ? 'major' : light < -0.3 ? 'minor' : usual === 'either' ? undefined : usual),
    tonic: letter && letter.toUpperCase() + (/#|sharp/.test(sign) ? '#' : /b|flat/.test(sign) ? 'b' : ''),
    beats: /\bwaltz\w*\b|\b3\/4\b|\bthree-four\b/.test(match)
      ? 3
      : /\b5\/4\b|\bfive-four\b|\bin five(?= *(?:$|[,.]| time))/.test(match)
        ? 5
        : undefined,
    energy: Math.max(-1, Math.min(1, energy)),
    wanted: steel.wanted,
    drums: [...drums.wanted, ...around],
    hasDrums: anyDrums ? anyDrums === 'wanted' : undefined,
    unwanted: steel.unwanted,
    arc: GROWS.test(match) ? 'grows' : FADES.test(match) ? 'fades' : undefined,
    hurries: HURRIES.test(match),
    isAlone: ALONE.test(text) && anyDrums !== 'wanted',
    seconds: parseRequestedSeconds(match),
    singer: company === 'duet' ? undefined : singer,
    company,
    screams:
      findWantedOrUnwantedMention(outside, SCREAMED) !== 'wanted'
        ? undefined
        : /\bchorus\b/.test(outside) && /\bverses?\b/.test(outside)
          ? 'verse'
          : 'all',
    wilts: WILTING.test(outside),
  };
}
