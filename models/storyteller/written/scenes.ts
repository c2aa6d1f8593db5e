import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { StorylineSnapshot } from '@/types/storyline';
import type { StoryBystander, StoryScene } from '../../../world/story';
import { upperFirst } from '../../language/pronouns';
import { baseFormOf, isRelatedWord, isVerb } from '../reading';
import { type CompiledCharacter, isDeadOrMissing } from './compiledCharacter';
import { isEventHeading } from './headings';
import type { PlotStatement } from './plot';
import { isInPastTense, mainWordsOf, shareContainedIn } from './statementKinds';
import { hasVerb, splitAuthorText } from './statements';
import { addSpeaker, toCharactersOwnWords } from './voice';

const LONGEST = 320;
const LONGEST_HISTORY = 640;
const SHORT = 60;
const TOGETHER = 3;
/** Maximum number of scenes and of revelations. Further ones are merged, so that the story reaches its end. */
const MOST = 8;
const MAX_TRUTHS = 5;

/** Returns the character that a sentence is about, by name or by an unambiguous pronoun. */
function subjectOf(text: string, people: readonly CompiledCharacter[]): CompiledCharacter | undefined {
  const at = ({ meant }: CompiledCharacter) =>
    Math.min(...meant.names.map(name => text.indexOf(name)).filter(place => place >= 0));
  const [named] = people.filter(one => at(one) < Number.POSITIVE_INFINITY).sort((a, b) => at(a) - at(b));
  if (named) return named;
  const [, said = ''] = /\b(he|his|him|she|her)\b/i.exec(text) ?? [];
  const pronoun = said && (/^h(?:e|is|im)$/i.test(said) ? 'he' : 'she');
  const meant = people.filter(one => one.meant.pronoun === pronoun);
  return meant.length === 1 ? meant[0] : undefined;
}

/** Returns the character whose name begins the sentence. */
const subjectIn = (text: string, people: readonly CompiledCharacter[]) =>
  people.find(({ meant }) => meant.names.some(name => text.startsWith(`${name} `)));

interface Told {
  text: string;
  /** The character who tells it. */
  by?: CompiledCharacter;
  beats: PlotStatement[];
}

const goesOn = /^(?:It|He|She|They|His|Her|Their|Its|There|Then|The \p{L}+|This|That|But|And|So)\b/u;

/** Returns the sentence in the words of the character it is about; undefined if it is better narrated. */
function saidBy(
  text: string,
  people: readonly CompiledCharacter[],
  isTruth: boolean,
): { by: CompiledCharacter; text: string } | undefined {
  const by =
    subjectOf(text, people) ??
    // Without a name, a secret about the past is told by a character only in a small cast.
    (isTruth && isInPastTense(text) && people.length < 3 ? people.find(({ voice }) => !voice.isFormal) : undefined);
  if (
    !by ||
    text.split(' ').length < 3 ||
    mainWordsOf(text).some(word => by.unknown.some(topic => isRelatedWord(topic, word)))
  )
    return undefined;
  const isTheirs = by.meant.names.some(name => text.startsWith(`${name} `));
  // Events are narrated, unless they are a character's own past.
  if (!isTruth && !isTheirs && !by.meant.names.some(name => text.startsWith(`${name}’s `))) return undefined;
  if (!isTruth && !isInPastTense(text) && !/^\p{L}+ (?:still|secretly|really|never) /u.test(text)) return undefined;
  // Present actions are narrated, not spoken. An action on the player can only be told by its author, and so can
  // reasons.
  const isReason = isTruth && isTheirs && /\b(?:because|so that|in order to)\b/.test(text);
  if (
    !isReason &&
    !isInPastTense(text) &&
    (isTheirs || !isTruth) &&
    !(
      isTheirs &&
      /^\p{L}+ (?:still|also|never|really|has|knows|is)\b/u.test(text) &&
      !/\b(?:hides|infected|pretends|lying)\b/.test(text)
    )
  )
    return undefined;
  if (/\byou\b/i.test(text) && !isTheirs) return undefined;
  const others = people.filter(one => one !== by).map(({ name }) => name);
  const own = toCharactersOwnWords(text, by.meant, by.voice, others);
  return own ? { by, text: own } : undefined;
}

const framed =
  /^(?:The (?:real )?truth is(?: that)?|In truth|In reality|The secret is(?: that)?|Secretly|Actually),? /i;

/**
 * The truth is no longer unknown once it has been told: ", and Clara doesn’t know that Viktor had a son" is removed.
 */
const unaware = /,? (?:and|but) [^,.]{2,30} (?:doesn’t|does not|don’t|do not) (?:yet )?know\b[^.]*\.$/u;

/** Groups related sentences, up to the length of a reply. */
function gathered(beats: readonly PlotStatement[], people: readonly CompiledCharacter[], isTruth: boolean): Told[] {
  const all: Told[] = [];
  const plain = (text: string) => (isTruth ? upperFirst(text.replace(framed, '').replace(unaware, '.')) : text);
  // Built once, because a plot can be a single paragraph of a thousand sentences.
  const first = new Map<number, string>();
  for (const { block, text } of beats) if (!first.has(block)) first.set(block, text);
  /** In "He is the train driver" the pronoun may mean a person outside the cast. */
  const isOfOther = ({ text, block }: PlotStatement) => {
    const before = first.get(block) ?? text;
    return isTruth && /^(?:He|She|They|It)\b/.test(text) && before !== text && !subjectIn(before, people);
  };
  const speeches = new Map(
    beats.map(beat => [
      beat,
      isEventHeading(beat.label) || beat.isHistory || isOfOther(beat)
        ? undefined
        : saidBy(plain(beat.text), people, isTruth),
    ]),
  );
  const tellers = new Map<number, CompiledCharacter>();
  for (const [{ block }, speech] of speeches) if (speech && !tellers.has(block)) tellers.set(block, speech.by);
  /** The character who tells one sentence of a secret also tells the others. */
  const tellerOf = ({ block, text }: PlotStatement) => {
    const by = isTruth && !/\byou\b/i.test(text) ? tellers.get(block) : undefined;
    // "He knew within the week" can't be told by a woman about herself.
    const [, about = ''] = /^(He|She)\b/.exec(text) ?? [];
    if (about && by?.meant.pronoun !== about.toLowerCase()) return undefined;
    if (!by || by.meant.names.some(name => text.includes(name))) return undefined;
    // "He broke the radio" becomes "I broke the radio".
    const own = about
      ? toCharactersOwnWords(
          text.replace(/^(?:He|She)\b/, () => by.short),
          by.meant,
          by.voice,
          people.filter(one => one !== by).map(({ name }) => name),
        )
      : plain(text);
    return own ? { by, text: own } : undefined;
  };
  for (const beat of beats) {
    const bare = plain(beat.text);
    const speech = speeches.get(beat) ?? (beat.isHistory ? undefined : tellerOf(beat));
    const last = all.at(-1);
    const before = last?.beats.at(-1);
    const isSame =
      last &&
      last.by === speech?.by &&
      (last.beats.length < TOGETHER || beat.isHistory === true) &&
      last.text.length + beat.text.length < (beat.isHistory ? LONGEST_HISTORY : LONGEST) &&
      before!.block === beat.block &&
      !beat.when &&
      (isTruth ||
        goesOn.test(beat.text) ||
        isEventHeading(beat.label) ||
        // Example: "Everyone is happy. Nobody sleeps."
        (!speech && Math.min(last.text.length, beat.text.length) < SHORT));
    const text = speech?.text ?? bare;
    if (isSame) {
      last.text += ` ${text}`;
      last.beats.push(beat);
    } else all.push({ text, by: speech?.by, beats: [beat] });
  }
  return all;
}

/** Merges neighbouring scenes until the story is short enough for one session. */
function shortened(all: Told[], max: number): Told[] {
  const told = [...all];
  /** Returns the length of a scene together with the next one. */
  const withNext = (i: number) => {
    const [one, next] = [told[i], told[i + 1]];
    return one && next && one.by === next.by && !next.beats[0]!.when
      ? one.text.length + next.text.length
      : Number.POSITIVE_INFINITY;
  };
  const sizes = told.map((_, i) => withNext(i));
  while (told.length > max) {
    let at = 0;
    for (let i = 1; i < sizes.length; i++) if (sizes[i]! < sizes[at]!) at = i;
    if (!(sizes[at]! < 1200)) break;
    const [one, other] = [told[at]!, told[at + 1]!];
    told.splice(at, 2, { text: `${one.text} ${other.text}`, by: one.by, beats: [...one.beats, ...other.beats] });
    sizes.splice(at, 1);
    sizes[at] = withNext(at);
    if (at > 0) sizes[at - 1] = withNext(at - 1);
  }
  return told;
}

/** "Halden says it was a meteor" gives Halden this answer, whether it is true or not. */
function claims(text: string, people: readonly CompiledCharacter[]) {
  const [, who = '', said = ''] =
    /^([^.]{2,60}?),? (?:says|claims|insists|pretends|tells you|swears|thinks|believes) (?:that )?(.+)$/.exec(text) ??
    [];
  const by = people.find(({ meant }) => meant.names.some(name => who.includes(name)));
  const own = by && !said.startsWith('“') && toCharactersOwnWords(upperFirst(said), by.meant, by.voice, []);
  const keys = [
    ...mainWordsOf(said),
    ...(/\b\d{4}\b/.test(said) ? ['what happened', 'what year', 'what day'] : ['what happened']),
  ];
  // "She says it" contains no claim.
  if (own && keys[0] !== 'what happened') by.role.knows[keys.join('|')] = addSpeaker(own, by.short);
}

/** "She leaves a plate there, and will not say for whom" gives her this answer. */
function refuses(text: string, people: readonly CompiledCharacter[]) {
  if (!/\b(?:will not|won’t|refuses to|does not|doesn’t) (?:say|tell|talk|explain)\b/.test(text)) return;
  const by = subjectOf(text, people);
  const keys = mainWordsOf(
    text,
    people.map(({ name }) => name),
  ).join('|');
  if (by && keys)
    by.role.knows = { [keys]: addSpeaker('That is my business. And it stays that.', by.short), ...by.role.knows };
}

/** Adds minor characters who are mentioned in the scene, with facts from their codex entries. */
function peopled(text: string, { codex = [] }: StorylineSnapshot): Pick<StoryScene, 'others'> {
  const others = (codex ?? []).flatMap(({ title, category }): StoryBystander[] => {
    if (!/^(?:character|creature)$/.test(category ?? '') || !/^\p{Lu}/u.test(title) || !text.includes(title)) return [];
    const alias = new RegExp(`\\bthe (\\p{Ll}+) ${escapeRegExp(title)}\\b`, 'iu').exec(text)?.[1];
    return [{ name: title, alias, does: [], knows: {} }];
  });
  return others.length ? { others } : {};
}

const riddles = [
  {
    text: '“I have a neck and no head, two arms and no hands. What am I?”',
    answer: 'a shirt',
    keys: 'shirt|coat|jacket|sweater|jumper',
  },
  {
    text: '“The more you take of them, the more you leave behind. What are they?”',
    answer: 'footsteps',
    keys: 'step|steps|footsteps|footprints',
  },
  { text: '“I run all day and never leave my bed. What am I?”', answer: 'a river', keys: 'river|stream|brook|creek' },
];

/** Adds a riddle if the plot mentions one without its text. */
function riddled(text: string): Partial<StoryScene> {
  if (!/\briddles?\b/i.test(text) || text.includes('“')) return {};
  const { text: riddle, answer, keys } = riddles[text.length % riddles.length]!;
  return {
    text: `${text}\n\n${riddle}`,
    ask: [
      { do: `Answer: ${answer}.`, on: keys, so: 'That is the answer. Nobody says so, but you are let through.' },
      {
        do: 'Say that you don’t know.',
        on: 'do not know|no idea|give up|pass',
        so: 'It is quiet for a long time. Then you are let through all the same, and nobody explains why.',
      },
    ],
    things: { 'riddle|question|again': `It is said again, more slowly. ${riddle}` },
    otherwise: 'Nobody waits for the answer any longer.',
  };
}

const danger =
  /\b(?:grabs?|attacks?|traps?|chas(?:es?|ing)|falls?|collaps\p{L}+|explod\p{L}+|fire|burning|storm|monsters?|ambush\p{L}*|fights?|shoots?|shooting|knife|poison\p{L}*|pit|guards?|wolves|pursu\p{L}+|dangerous|deadly|drown\p{L}*|bites?)\b/iu;

const disaster = /\b(?:attacks?|explod\p{L}+|ambush\p{L}*|storm|shoots?|flood\p{L}*|avalanche|burns? down)\b/iu;

/** Adds a dice roll to dangerous scenes, if the story uses dice. */
function dared(text: string, { toolSettings, statSchema }: StorylineSnapshot): Pick<StoryScene, 'roll'> {
  // Events that don't affect the player need no roll.
  if (!/\byou\b/i.test(text) && !disaster.test(text)) return {};
  const hasDice = toolSettings?.some(({ toolId, mode }) => toolId === 'dice-roll' && mode !== 'default-off');
  if (!hasDice || !danger.test(text) || /\briddles?\b/i.test(text)) return {};
  const numbers = (statSchema ?? []).filter(({ type }) => type === 'number');
  const health = numbers.find(({ name }) => /health|^hp$|life|stamina|energy|wound/i.test(name));
  const skill = numbers.find(({ name }) =>
    /agil|dext|strength|speed|reflex|luck|courage|skill|stealth|fitness|power/i.test(name),
  );
  const hurt = health && Math.max(1, Math.round(((health.max ?? 20) - (health.min ?? 0)) / 6));
  return {
    roll: {
      for: 'Get through it unhurt',
      dc: 11,
      stat: skill?.name,
      win: 'You get through it unhurt.',
      lose: 'You get through it, but not unhurt.',
      ...(health && hurt && { loseChange: { why: 'Hurt', stats: { [health.name]: -hurt } } }),
    },
  };
}

interface Staged {
  scenes: StoryScene[];
  /** Scenes that reveal the background. */
  truths: StoryScene[];
  /** Scenes in which characters tell their secrets. */
  confessions: StoryScene[];
  /** Facts that no character tells, but that can be found earlier. */
  found: string[];
  /** Clues, in any order. */
  clues: StoryScene[];
  /** The explanation told after the ending. */
  account: string[];
}

/** In characters: maximum length of the explanation. */
const LONGEST_ACCOUNT = 700;

/** Returns the author's sentences about what the culprit did. */
function accountOf(beats: readonly PlotStatement[], culprits: readonly CompiledCharacter[]): string[] {
  const blocks = new Map<number, PlotStatement[]>();
  for (const beat of beats) blocks.set(beat.block, [...(blocks.get(beat.block) ?? []), beat]);
  const all = [...blocks.values()]
    .filter(block => block.some(({ text }) => isInPastTense(text)) && block.length > 1)
    .map(block => block.flatMap(({ text }) => (/\byou\b/i.test(text) || /^If\b/.test(text) ? [] : text)).join(' '));
  let left = LONGEST_ACCOUNT;
  // Example: "Who did it: the pianist, Leo Marsh."
  const whole = (text: string) => {
    const [first = ''] = text.split(/(?<=[.!?]) /);
    return /^(?:The|An?) /.test(first) && !hasVerb(first.replace(/[.,]/g, ''))
      ? `It was ${first[0]!.toLowerCase()}${text.slice(1)}`
      : text;
  };
  return all
    .filter(text => {
      if (culprits.length && !culprits.some(({ short }) => text.includes(short))) return false;
      left -= text.length;
      return left > 0;
    })
    .map(whole);
}

/** Narrates a clue as something the player notices: "Foxgloves freshly cut down by the bins." */
export function narrateClue(sentences: readonly string[]): string {
  const [first = '', ...rest] = sentences;
  const isWhole =
    hasVerb(first.split(/[,;]/)[0]!) || /^(?:In|On|Under|Behind|Beside|Above|Below|Inside|At|Near) /.test(first);
  const small = /^(?:(?:The|An?|His|Her|Their|Some|One|Two) |\p{Lu}\p{Ll}+s? \p{Ll})/u.test(first)
    ? first.replace(/^\p{Lu}/u, letter => letter.toLowerCase())
    : first;
  const text = isWhole ? first : `You notice ${small}`;
  return [/[.!?…]$/.test(text) ? text : `${text}.`, ...rest.slice(0, 1)].join(' ');
}

const LEAST = 5;

/** Introductions for facts that no character tells. */
const pieced = [
  'It comes out in pieces, and not from one mouth.',
  'Nobody says it all at once. You put it together by yourself.',
  'By now you have heard enough to see the rest.',
  'Some of it you had guessed already.',
];

/** Returns what characters tell about themselves unasked: in turns, and their wishes first. */
function unasked(people: readonly CompiledCharacter[]): string[] {
  const all = people.map(({ role: { asked = {} }, secrets }) => {
    const kept = new Set(secrets.map(({ told }) => told));
    const told = new Set([asked.want, asked.fear]);
    return [...told].filter((text): text is string => Boolean(text?.startsWith('“')) && !kept.has(text!));
  });
  const longest = Math.max(0, ...all.map(({ length }) => length));
  return Array.from({ length: longest }, (_, i) => all.flatMap(one => one[i] ?? [])).flat();
}

const LEAST_THINGS = 3;
const MAX_THINGS = 4;

/**
 * Creates scenes from codex entries about several things with a history: "The sugar bowl broke while he was dancing".
 */
function keepsakes({ codex }: StorylineSnapshot): StoryScene[] {
  for (const { assets, hidden, unlockable, spoiler } of codex ?? []) {
    if (hidden || unlockable || spoiler) continue;
    const content = (assets ?? []).flatMap(asset => (asset.type === 'text' ? asset.content : [])).join('\n');
    const found = splitAuthorText(content, false).flatMap(({ text }): StoryScene[] => {
      const [article = '', ...words] = text.split(' ');
      const at = words.findIndex((word, i) => i > 0 && i < 4 && (/^(?:was|were)$/.test(word) || isPast(word)));
      if (!/^(?:The|His|Her)$/.test(article) || at < 1 || !words.slice(0, at).every(word => /^\p{Ll}+$/u.test(word)))
        return [];
      const thing = words.slice(0, at).join(' ');
      const it = /[^s]s$/.test(thing) ? 'They' : 'It';
      return [
        {
          text: `You come across ${article.toLowerCase()} ${thing}. ${it} ${words.slice(at).join(' ')}`,
          recap: text,
          on: thing.split(' ').at(-1),
        },
      ];
    });
    if (found.length >= LEAST_THINGS) return found.slice(0, MAX_THINGS);
  }
  return [];
}

const isPast = (word: string) => baseFormOf(word) !== word && isVerb(baseFormOf(word)) && !/(?:s|ing)$/.test(word);

/** Fills a short plot with scenes in which the characters introduce themselves. */
function filled(
  scenes: StoryScene[],
  people: readonly CompiledCharacter[],
  toCome: number,
  things: readonly StoryScene[],
): StoryScene[] {
  const present = people.filter(person => !isDeadOrMissing(person));
  const [first] = present;
  if (!first) return scenes;
  const spare = (text: string): StoryScene => ({ text: text.replace(/\{a\}/gi, () => first.short) });
  // Knowledge that the author has given to characters is always told, however long the story is.
  const known = present.flatMap(({ knowing }) => knowing);
  const gaps = unasked(present)
    .filter(text => !known.includes(text))
    .slice(0, Math.max(0, LEAST - scenes.length - toCome - known.length))
    .map(spare);
  const all = scenes.flatMap(scene => [scene, ...gaps.splice(0, 1)]);
  const lines = known.map(spare);
  const mixed = things.flatMap((thing, i) => [thing, ...lines.slice(i, i + 1)]);
  return [...all, ...gaps, ...mixed, ...lines.slice(things.length)];
}

/** Events with a condition are offered as options. If the player ignores them, they happen later. */
function withWays(
  all: readonly Told[],
  sceneOf: (told: Told) => StoryScene,
  keysOf: (text: string) => string,
): StoryScene[] {
  const scenes: StoryScene[] = [];
  for (const one of all) {
    const scene = sceneOf(one);
    const when = one.beats[0]!.when;
    const before = scenes.at(-1);
    if (!when || !before || before.ask) scenes.push(scene);
    else {
      const way = `${upperFirst(when)}.`;
      before.ask = [
        { do: way, on: keysOf(when), so: scene.text, isWhole: true },
        {
          do: 'Leave it for now.',
          on: 'leave it|not now|ignore it|go back|do nothing',
          so: 'You leave it for now. It does not leave you.',
        },
      ];
      before.otherwise = scene.text;
    }
  }
  return scenes;
}

/** Creates the scenes of a plot. Characters tell their own actions; the rest is narrated. */
export function createScenesOfPlot(
  beats: readonly PlotStatement[],
  people: readonly CompiledCharacter[],
  storyline: StorylineSnapshot,
  isGuessed: boolean,
  /** The culprits, if the player has to find them. */
  culprits: readonly CompiledCharacter[] = [],
  /** Keys of the characters present from the beginning; the others enter with their first line. */
  present: readonly string[] = people.map(({ role }) => role.key),
  /** Number of other scenes that the story will have. */
  ahead = 0,
): Staged {
  const names = people.map(({ name }) => name);
  const keysOf = (text: string) => mainWordsOf(text, [...names, 'you']).join('|');
  const sceneOf = ({ text, by, beats }: Told): StoryScene => {
    const recap = beats.map(beat => beat.text).join(' ');
    const scene: StoryScene = {
      text: by
        ? addSpeaker(text, by.short)
        : upperFirst(
            text.replace(/^(?:And|But|So|Then|First|Firstly|Second|Secondly|Next|After that),? (?=\p{L})/u, ''),
          ),
      recap,
      on: keysOf(recap),
    };
    return by
      ? scene
      : { ...scene, ...peopled(scene.text, storyline), ...riddled(scene.text), ...dared(scene.text, storyline) };
  };
  const of = (...kinds: PlotStatement['kind'][]) => beats.filter(({ kind }) => kinds.includes(kind));
  const happening = shortened(
    gathered(of('happens'), people, false),
    Math.max(4, MOST - Math.ceil(of('truth').length / 2)),
  );
  for (const one of happening) if (one.by) one.by.role.knows[keysOf(one.text)] ??= sceneOf(one).text;
  for (const { text } of of('happens')) {
    claims(text, people);
    refuses(text, people);
  }
  const blocks = new Map<number, string[]>();
  // Observations are told by the witness.
  const isWitnessed = (text: string) =>
    /^(?:The \p{Ll}+|\p{Lu}\p{Ll}+)(?: (?:from|in|of|at) (?:the )?\p{L}+)? (?:has |had )?(?:saw|seen|heard|knows|says|said|noticed|remembers|told)\b/u.test(
      text,
    );
  for (const { text } of of('clue').filter(one => isWitnessed(one.text))) {
    const witness = people.find(({ meant }) => meant.names.some(name => text.startsWith(name)));
    const told =
      witness &&
      toCharactersOwnWords(
        text.replace(/^(\S+) (?:from|in|of|at) (?:the )?\p{L}+ /u, '$1 '),
        witness.meant,
        witness.voice,
        names,
      );
    if (!told) continue;
    const line = addSpeaker(told, witness.short);
    witness.knowing.push(line);
    witness.role.knows[keysOf(text)] ??= line;
  }
  for (const { block, text } of of('clue').filter(one => !isWitnessed(one.text)))
    blocks.set(block, [...(blocks.get(block) ?? []), text]);
  const clues = [...blocks.values()].map(sentences => {
    const recap = sentences.join(' ');
    return { text: narrateClue(sentences), recap, on: keysOf(recap) };
  });
  const truths = shortened(gathered(of('truth'), people, true), MAX_TRUTHS);
  // The truth about the culprit is no secret that a character can tell.
  for (const one of isGuessed ? [] : truths)
    one.by?.secrets.push({
      about: one.beats.map(({ text }) => text).join(' '),
      told: sceneOf(one).text,
      hints: [],
      refusal: '',
    });
  // Secrets that occur only in descriptions are revealed too, unless the plot already tells them.
  const own = people.flatMap(person => (isDeadOrMissing(person) ? [] : person.secrets.slice(0, TOGETHER)));
  const untold = truths.filter(({ by }) => !by);
  const plain = truths.map((one): StoryScene => {
    const { roll: _, ...scene } = sceneOf(one);
    const lead = people.length > 2 ? pieced[untold.indexOf(one)] : undefined;
    return { ...scene, isKept: true, ...(lead && { text: `${lead}\n\n${scene.text}` }) };
  });
  const rest = own
    .filter(
      ({ about, told }) =>
        isGuessed || !plain.some(({ text, recap = '' }) => text === told || shareContainedIn(about, recap) >= 0.5),
    )
    .map(({ about, told }): StoryScene => ({ text: told, recap: about }));
  const light = [...of('brings').map(({ text }): StoryScene => ({ text, recap: text, on: keysOf(text) })), ...plain];
  const toCome = ahead + clues.length + (isGuessed ? 0 : light.length + rest.length);
  const come = new Set(present);
  const comes = (scene: StoryScene): StoryScene => {
    const by = people.find(
      ({ short }) => scene.text.includes(`” says ${short}`) || scene.text.includes(`It takes ${short} a while`),
    );
    if (!by || come.has(by.role.key)) return scene;
    come.add(by.role.key);
    return { ...scene, text: `${by.short} has come by, and does not sit down.\n\n${scene.text}` };
  };
  return {
    clues,
    account: accountOf(of('truth'), culprits),
    scenes: filled(withWays(happening, sceneOf, keysOf), people, toCome, keepsakes(storyline)).map(comes),
    truths: light,
    confessions: rest,
    // Secrets about hidden things can also be found by searching.
    found: truths.flatMap(one => (one.by ? one.beats.map(({ text }) => text) : sceneOf(one).text)),
  };
}
