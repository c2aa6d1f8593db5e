/*
 * Turns a wish about windows across a courtyard into a script, or gives undefined if it tells of
 * something else. `oppositeIn` brings written words into one form and asks a few patterns whether
 * such a scene is meant; then `stepsIn` cuts the text into poses and `peopleIn` finds who is
 * there. Beats name roles by their index in one growing list, so its order matters: backdrop,
 * people, frames, then what the deeds add. Times are shared out last, when all beats are known.
 * `angleAcross` reads from the finished roles whether one window or two must fit into the picture.
 */
import { clausesIn } from '../clauses';
import { forms } from '../verbs';
import { withWritings, writingIn } from '../written';
import type { Angle, Look } from './angle';
import { APART, PANE } from './facades';
import { propFor } from './props';
import type { Beat, Role, Script } from './script';

/**
 * Whoever tapes letters to a window, holds up a sign there or waves is seen by somebody on the other side of a courtyard: a
 * house in which the lights are on, and its people behind the glass.
 */

const PANES = '(?:windows?|glass|window ?panes?|panes?)';
/**
 * Shared by TAPES, SEEN, SAYS and the acts `show` and `tape`. Its group must stay non-capturing:
 * SAYS puts its parts back by number, and one more group would shift them.
 */
const PAPER =
  '(?:letters?|notes?|papers?|sheets?|signs?|messages?|cards?|postcards?|cardboard|box|posters?|drawings?|pictures?|photos?|hearts?|poems?|words)';
/** From one house to another. */
const ACROSS =
  /\bacross (?:the|a|an|our|from) (?:[\w-]{2,12} ){0,2}(?:courtyard|yard|street|road|alley|way)\b|\b(?:on|from) the other side of (?:the|a|an) (?:[\w-]{2,12} ){0,2}(?:courtyard|yard|street|alley)\b|\bwindows? (?:opposite|facing|across)\b|\b(?:opposite|facing|neighbou?ring) windows?\b|\btwo (?:[\w-]{2,12} ){0,2}windows\b/i;
const TAPES = new RegExp(
  `\\b(?:tap(?:e|es|ing|ed)|stick(?:s|ing)?|glu(?:e|es|ing)|hold(?:s|ing)?(?: up)?|hang(?:s|ing)?(?: up)?|pin(?:s|ning)?|press(?:es|ing)?|attach(?:es|ing)?|puts?|putting) [^.;]{0,50}?(?:${PAPER}|it|them|writing-[a-p]+x)(?: up)? [^.;]{0,60}?\\b(?:to|on|onto|at|against|in|up|by|behind|from|through) (?:the |his |her |an? |their |my )?(?:[\\w-]{2,12} )?${PANES}\\b`,
  'i',
);
/** "Letters taped to the glass", "they wave from their windows" */
const SEEN = new RegExp(
  `\\b${PAPER} (?:is |are )?(?:taped|stuck|glued|pinned|hanging) (?:to|on|in|at|against) (?:the |his |her |an? )?${PANES}\\b|\\b(?:wav(?:e|es|ing)|smil(?:e|es|ing)|look(?:s|ing)?) (?:to|at) (?:each other|me|us|her|him) (?:from|at|in|through|out of) (?:the |his |her |their |an? )?windows?\\b`,
  'i',
);
const WINDOW = new RegExp(`\\b${PANES}\\b`, 'i');
/** These windows are in no house across the way. */
const ELSEWHERE =
  /\b(?:train|tram|bus|car|taxi|plane|ship|boat|spaceship|rocket|pod|cryopod|capsule|station|shop|store|cafe|café|bakery|bookshop|diner|bar|tower|castle|prison|cell|submarine|tank|aquarium|hospital|school|classroom|office|lighthouse|church|cabin|hut|forest|field|stained|climbs?|jumps?|falls?|breaks?|flies|crawls?|smash(?:es)?|shatters?|burns?|steps?|runs?|dragon)\b/i;

/**
 * Whoever is named here counts as `she` in `peopleIn` and is found again by `isHer`, so a new word
 * works in both.
 */
const NOUNS_OF_HER =
  'woman|girl|lady|wife|girlfriend|grandma|grandmother|granny|mother|sister|daughter|queen|princess|widow|witch|nurse|dancer';
const NOUNS =
  `${NOUNS_OF_HER}|man|guy|boy|dude|gentleman|husband|boyfriend|grandpa|grandfather|father|brother|son|king|prince|neighbou?r|stranger|person|engineer|writer|poet|soldier|teenager|student|vampire|wizard|detective|clown|astronaut|cat|dog|kid|child` as const;
const LOOKS =
  'jumper|sweater|pullover|cardigan|hoodie|coat|jacket|dress|shirt|suit|hat|cap|glasses|hair|beard|moustache|pyjamas|pajamas|nightgown|robe|scarf|uniform|apron|vest|tie|crown|freckles|braids|bun|curls|earrings';
/**
 * Gives article, up to two words before the noun, the noun, and what is worn: “a man with glasses
 * and a beard” ends in “ with glasses and a beard”. `matchAll` throws without the g flag.
 */
const SOMEBODY = new RegExp(
  `(?<![\\p{L}-])(?:(an?|the|my|his|her|our|some|one|another) )?((?:[\\p{L}-]{2,12} ){0,2}?)(${NOUNS})(?![\\p{L}-])((?: (?:in|with|wearing) (?:an? |his |her )?(?:[\\p{L}-]{2,12} ){0,3}?(?:${LOOKS})(?! (?:for|to)\\b)(?: and (?:an? )?(?:[\\p{L}-]{2,12} ){0,2}?(?:${LOOKS}))?){0,2})`,
  'giu',
);
/**
 * Words caught before a noun that don't describe anybody: “to the man” has “to the” there, and
 * only “a man” is left.
 */
const PLAIN = /^(?:a|the|my|his|her|our|some|one|another|and|then|as|is|of|to|in|at|from|love|that|there|other|same)$/i;

/**
 * `long` is a weight and no number of seconds: `oppositeIn` divides it by the sum of all lengths.
 */
type Act = readonly [said: RegExp, pose: string, long: number];
/**
 * Follows its verb directly, with one short word between at most. “Puts a letter in her hand” is
 * therefore no `palm`, though that act is tried before `tape` and knows “puts” as well.
 */
const HAND =
  '(?:his |her |their |a |the |both |one |my )?(?:[\\w-]{2,8} )?(?:hands?|palms?|fingers|fingertips|forehead)';
/** What can be done at a window, by those words; the first that fits. */
const ACTS: readonly Act[] = [
  [
    /\b(?:lights?|lamps?)\b[^,;]{0,30}\b(?:goes|go|comes?|turns?|turned|switch(?:es|ed)?|is|are) (?:back )?on\b|\blights? up\b|\bturns? on (?:the|his|her) (?:light|lamp)\b/i,
    'lit',
    1,
  ],
  [
    /\b(?:lights?|lamps?)\b[^,;]{0,30}\b(?:goes|go|turns?|turned|switch(?:es|ed)?|is|are) (?:out|off|dark)\b|\b(?:turns?|switch(?:es)?) (?:off|out) (?:the|his|her) (?:light|lamp)\b/i,
    'unlit',
    1,
  ],
  [
    /\b(?:clos(?:e|es|ing)|draw(?:s|ing)?|shuts?|pull(?:s|ing)?) (?:the |his |her |their )?(?:curtains?|blinds?)\b(?! (?:open|back|aside))/i,
    'shut',
    1.2,
  ],
  [
    /\b(?:open(?:s|ing)?|part(?:s|ing)?|draw(?:s|ing)? back|pull(?:s|ing)?) (?:back |open )?(?:the |his |her |their )?(?:curtains?|blinds?)\b/i,
    'part',
    1.2,
  ],
  [
    new RegExp(
      `\\b(?:puts?|putting|press(?:es|ing)?|lays?|laying|lean(?:s|ing)?|plac(?:e|es|ing)|rests?|resting|touch(?:es|ing)?|holds?|holding) (?:up )?${HAND}\\b|\\btouch(?:es|ing)? (?:the )?${PANES}\\b`,
      'i',
    ),
    'palm',
    1.4,
  ],
  [
    new RegExp(
      `\\b(?:hold(?:s|ing)?|show(?:s|ing)?|rais(?:e|es|ing)|lift(?:s|ing)?)\\b[^.;]{0,50}\\b${PAPER}\\b|\\b(?:hold(?:s|ing)?|show(?:s|ing)?)\\b[^.;]{0,40}writing-|\\b(?:hold(?:s|ing)?|show(?:s|ing)?) (?:it|them) up\\b`,
      'i',
    ),
    'show',
    1.7,
  ],
  [
    new RegExp(
      `\\b(?:tap(?:e|es|ing|ed)|stick(?:s|ing)?|glu(?:e|es|ing)|hang(?:s|ing)?|pin(?:s|ning)?|attach(?:es|ing)?|puts?|putting|plac(?:e|es|ing))\\b[^.;]{0,60}\\b(?:${PAPER}|it|them|one)\\b|\\b(?:tap(?:e|es|ing)|stick(?:s|ing)?|puts?|hang(?:s|ing)?)\\b[^.;]{0,40}writing-`,
      'i',
    ),
    'tape',
    2,
  ],
  [/\bwav(?:e|es|ing)\b/i, 'wave', 1.2],
  [/\b(?:laugh|giggl)(?:s|es|ing)?\b/i, 'laugh', 1],
  [/\b(?:smil|grin|blush)(?:e|es|s|ing)?\b/i, 'smile', 0.8],
  [/\b(?:cry|cries|crying|weep|weeps|sob|sobs)\b/i, 'cry', 1],
  [/\b(?:read|reads|reading)\b/i, 'read', 1.2],
  [/\b(?:writ(?:e|es|ing)|draws?|drawing)\b/i, 'write', 1.4],
  [
    /\b(?:look|looks|looking|see|sees|seeing|notic(?:e|es|ing)|star(?:e|es|ing)|watch(?:es|ing)?|spots?|turns? (?:around|round)|gaz(?:e|es|ing))\b/i,
    'look',
    1,
  ],
  [/\b(?:stand|stands|standing|wait|waits|waiting|is|are|lives?|sits?|sitting|appears?|there['’]?s)\b/i, 'stand', 0.5],
];
/**
 * Fits only a piece made wholly of such words. “It is raining outside” is passed over, or its “is”
 * would make somebody stand there; “the light goes on” stays a step, as “goes” is not in the list.
 */
const SCENE =
  /^\W*(?:(?:and|it|its|it['’]s|is|are|with|the|a|an|in|at|on|all|still|outside|very|soft|softly|heavy|heavily|light|warm|cozy|cosy|quiet|rainy|dark|raining|snowing|pouring|night|evening|rain|snow|falls?|falling|courtyard|city|moody|romantic|sad|seen|from|opposite|my|window|windows|lit|one|only|other|glows?|glowing|mood|there) ?)*\W*$/i;
/**
 * What follows “and” is only looked at, so the next piece keeps its first word. A capturing group
 * here would make `split` put the separators among the pieces.
 */
const BREAKS =
  /[.!?;] |, | (?:and|but)(?: then)? (?=(?:i|he|she|they|it|we|the|a|an|one|both|then|finally|slowly|suddenly|[a-z]{3,9}(?:es|s|ing)?)\b)| (?:then|while|as|when|until) /i;

/**
 * Must be replaced before QUOTED is tried, which knows “cardboard” but no “box”. The article goes
 * with it.
 */
const CARTON = /\b(?:an? |the )?(?:pizza |cardboard |card)?box\b/gi;
/** "A letter on his window and it says I miss you" */
const SAYS = new RegExp(
  `\\b(${PAPER})( (?:to|on|onto|at|against|in) (?:the |his |her |an? |their )?${PANES})(?:,? and|,)? (?:it |which |that )?says:? ([^.;]{2,50})(?=$|[.;])`,
  'i',
);
/**
 * A sign: “Hello” becomes a sign that says Hello. The quotation must come right after the word and
 * have 1 to 40 characters.
 */
const QUOTED = /(?<=\b(?:sign|letter|note|paper|card|sheet|cardboard)),?:? ["“]([^"”]{1,40})["”]/gi;
/** Where the windows are is said by that, and nothing that is done. */
const BETWEEN =
  /\bfacing each other\b|\b(?:opposite|across from) each other\b|\bwith (?:an? |the )?[\w-]{2,12} marker\b|\bwith (?:an? |the )?(?:marker|pen|tape)\b|\bto be continued\b/gi;

/**
 * Only the first 40 characters count, where the doer mostly stands, and not somebody named far
 * behind the verb.
 */
const isHer = (words: string) => new RegExp(`\\b(?:she|her|${NOUNS_OF_HER})\\b`, 'i').test(words.slice(0, 40));
const isHis = (words: string) =>
  /\b(?:he|his|man|guy|boy|husband|king|neighbou?r|stranger|father)\b/i.test(words.slice(0, 40));

interface Somebody {
  told: string;
  she?: boolean;
}

/**
 * At most two people, in the order in which they are found; that order later decides who gets
 * which pane.
 */
function peopleIn(text: string) {
  const people: Somebody[] = [];
  for (const [, article = '', before = '', noun = '', looks = ''] of text.matchAll(SOMEBODY)) {
    // A verb may be caught before the noun, too: of “sees the man”, “sees” goes by its ending and
    // “the” by PLAIN.
    const own = before.split(' ').filter(word => word && !PLAIN.test(word) && !/(?:ing|es)$/.test(word));
    const she = new RegExp(`^(?:${NOUNS_OF_HER})$`, 'i').test(noun);
    // “The man” after “a man” is the same one, but “another man” is a new one. What he wears is
    // cut off first, as `told` has it behind the noun.
    const isAgain = people.some(one => one.told.split(/ (?:in|with|wearing) /)[0]!.endsWith(noun));
    if (isAgain && !/^(?:an?|another)$/i.test(article)) continue;
    people.push({ told: `a ${[...own, noun].join(' ')}${looks}`, she });
  }
  // "Two neighbours wave to each other"
  if (
    !people.length &&
    /\btwo (?:[\w-]{2,12} )?(?:neighbou?rs|people|strangers|lovers|friends)\b|\ba couple\b/i.test(text)
  )
    people.push({ told: 'a man', she: false }, { told: 'a woman', she: true });
  if (!people.length && /\b(?:he|his|him)\b/i.test(text)) people.push({ told: 'a man', she: false });
  // Pronouns only fill free places. In “she waves at him” nobody is named: the line above has put
  // the man first, and she comes second.
  if (people.length < 2 && !people.some(({ she }) => she) && /\b(?:she|her)\b/i.test(text))
    people.push({ told: 'a woman', she: true });
  if (people.length < 2 && people[0]?.she && /\b(?:he|him|his)\b/i.test(text))
    people.push({ told: 'a man', she: false });
  // As the one is drawn of whom most people think who wish for this.
  return people
    .slice(0, 2)
    .map(one => (one.told === 'a man' ? { ...one, told: 'a man with glasses in a green jumper' } : one));
}

/**
 * `more` is spread last and wins over the prop's values; so the backdrop can take back its pane
 * with undefined.
 */
const role = (told: string, pane: number, more: Partial<Role> = {}): Role => {
  const prop = propFor(told);
  return {
    told,
    noun: told,
    name: prop?.name ?? 'person',
    wide: prop?.wide ?? 0.5,
    high: prop?.high ?? 1,
    pane,
    ...more,
  };
};

/** Part of a wish, with what is done in it; nothing where that can't be seen there. */
function stepsIn(text: string) {
  const steps: { words: string; act: Act }[] = [];
  for (const words of text.split(BREAKS)) {
    if (!words?.trim() || SCENE.test(words)) continue;
    const act = ACTS.find(([said]) => said.test(words));
    // Something is done here that no act can show, so the whole wish is given up. An empty list is
    // different: nothing is done, and `oppositeIn` goes on.
    if (act) steps.push({ words, act });
    else if (clausesIn(words, forms).length) return undefined;
  }
  return steps;
}

/** The house across the courtyard, and all that happens at its windows, if the wish tells of nothing else. */
export function oppositeIn(told: string): Script | undefined {
  const wish = withWritings(
    told.replace(CARTON, 'cardboard').replace(SAYS, '$1 that says $3$2').replace(QUOTED, ' that says $1'),
  );
  if (!WINDOW.test(wish) || ![ACROSS, TAPES, SEEN].some(one => one.test(wish)) || ELSEWHERE.test(wish))
    return undefined;
  // Cut out for the steps only: `isTwo` below still needs “facing each other” from the whole wish.
  const steps = stepsIn(wish.replace(BETWEEN, ' '));
  if (!steps) return undefined;
  const people = peopleIn(wish);
  const isTwo =
    /\btwo (?:[\w-]{2,12} ){0,2}windows\b|\bfacing each other\b|\bin one\b.{3,80}\bin the other\b|\bboth windows\b/i.test(
      wish,
    ) ||
    (people.length > 1 && !/\btogether\b|\bnext to\b|\bbeside\b/i.test(wish));
  const panes = isTwo ? 2 : 1;
  // The backdrop has index 0 and people begin at 1, which `folk` relies on. Frames must come after
  // them.
  const roles: Role[] = [
    role(isTwo ? 'twowindows' : 'onewindow', -1, { isBackdrop: true, isScenery: true, pane: undefined }),
    ...people
      .slice(0, panes)
      .map(({ told, she }, i) => role(told, i, { she, name: 'person', noun: told.split(' ')[1]! })),
  ];
  for (let i = 0; i < panes; i++) roles.push(role('paneframe', i, { isScenery: true, isBackdrop: undefined }));
  const folk = people.slice(0, panes).map((_, i) => i + 1);
  // `push` returns the new length, so one less is the id of the role just added.
  const add = (one: Role) => roles.push(one) - 1;
  const beats: Omit<Beat, 'from' | 'till'>[] = [];
  // Runs beside `beats`, one length for each, or the times below would come out as NaN.
  const lengths: number[] = [];
  let last = folk.slice(0, 1);
  // The paper last shown or taped, for an “it” that comes later.
  let held: number | undefined;
  for (const { words, act } of steps) {
    const [, pose, long] = act;
    const isOurs = /^\W*(?:and )?(?:i|me|we)\b/i.test(words);
    if (/^(?:lit|unlit|shut|part)$/.test(pose)) {
      // “The light goes on in one” of two windows gives two beats, pane 0 and then pane 1.
      // Otherwise it happens at the pane of whoever acted last, or at pane 0 if nobody is there.
      const each =
        isTwo && /\b(?:one|other|both|each|two)\b/i.test(words)
          ? [0, 1]
          : [Math.max(0, roles[last[0] ?? 1]?.pane ?? 0)];
      for (const pane of each) {
        beats.push({
          deed: 'opposite',
          pose,
          by: [
            add(
              role(/lit/.test(pose) ? 'panedark' : 'panecurtain', pane, {
                isScenery: true,
                isAsleep: /^(?:lit|part)$/.test(pose),
              }),
            ),
          ],
        });
        lengths.push(long);
      }
      continue;
    }
    if (isOurs) {
      // Of what we do ourselves, only a wave is seen, as our own hand; the rest is passed over.
      if (pose !== 'wave') continue;
      beats.push({ deed: 'opposite', pose: 'own', by: [add(role('ownhand', 0, { isScenery: true }))] });
      lengths.push(long);
      continue;
    }
    if (!folk.length) continue;
    const found = folk.filter(id => (isHer(words) && roles[id]!.she) || (isHis(words) && !roles[id]!.she));
    // With a man as 1 and a woman as 2, “she smiles” gives 2 and “they wave” gives both. Where the
    // words fit nobody or both, whoever acted last goes on.
    const by = /\b(?:they|both|each other|each)\b/i.test(words) ? folk : found.length === 1 ? found : last;
    last = by;
    const own = /(?<=\p{Ll})(writing-[a-p]+x)/u.exec(words)?.[1];
    const isPaper = /^(?:tape|show|write)$/.test(pose);
    // “A woman holds up a sign and tapes it to the window”: the sign becomes role 3, after
    // backdrop, woman and frame, and “it” takes 3 again instead of a second sheet.
    const what = isPaper
      ? /\b(?:it|one|them)\b/.test(words) && held !== undefined && !own
        ? held
        : add(
            role(own && writingIn(`paper${own}`) ? `a paper${own}` : 'windowletter', roles[by[0]!]!.pane!, {
              isScenery: true,
            }),
          )
      : undefined;
    held = what ?? held;
    beats.push({ deed: 'opposite', pose, by, ...(what !== undefined && { what }) });
    // Standing takes next to no time beside other deeds; alone, it still fills the whole film,
    // since lengths are only shares.
    lengths.push(pose === 'stand' ? 0.001 : long);
  }
  // They hang there already.
  if (!beats.length && SEEN.test(wish) && !folk.length) {
    for (const [i, up] of [0.62, 0.12].entries())
      beats.push({
        deed: 'opposite',
        pose: 'hung',
        by: [add(role('windowletter', 0, { isScenery: true, nth: i, top: up }))],
      });
    lengths.push(1, 1);
  }
  if (!beats.length) return undefined;
  // Somebody stands in the dark until then.
  const whole = lengths.reduce((sum, one) => sum + one, 0) || 1;
  // Taping and closing curtains weigh 2 and 1.2 of 3.2: the first runs from 0.02 to 0.6325, the
  // second from there to 1.
  let from = 0.02;
  const timed = beats.map((beat, i): Beat => {
    const till = from + (lengths[i]! / whole) * 0.98;
    const one = { ...beat, from, till };
    from = till;
    return one;
  });
  const isDay = /\b(?:morning|noon|midday|sunny|daylight|by day|afternoon)\b/i.test(wish);
  return {
    setting: isDay ? 'livingroom' : 'livingroom, evening',
    ground: 'flat',
    lands: [],
    roles,
    beats: timed,
    omitted: [],
    asides: [],
    isOpposite: true,
    isNight: !isDay,
  };
}

/** As near as its windows allow, and slowly nearer. */
export function angleAcross({ roles }: Script, ratio: number): Angle {
  const isTwo = roles.some(({ name }) => name === 'twowindows');
  const wide = isTwo ? 2 * (APART + PANE.half) + 0.7 : 2.3;
  // For one window, a ratio of 1.15 gives 0.5, and exactly 2.3 units fit across; a ratio of 2
  // would give 0.87 and is held at 0.66.
  const unit = Math.min(ratio / wide, isTwo ? 0.5 : 0.66);
  // The middle of the panes is in the middle of the picture.
  const base = 0.5 + unit * ((PANE.sill + PANE.top) / 2 - 0.02);
  // 49 looks make 48 steps, so that the last one reaches the full zoom of 1.07.
  const path = Array.from({ length: 49 }, (_, i): Look => {
    const zoom = 1 + 0.07 * (i / 48);
    return { x: 0, y: 0, zoom, row: 0.5 };
  });
  return { unit, base, half: ratio / 2 / unit, from: 0, path };
}
