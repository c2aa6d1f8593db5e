import { createHash } from 'node:crypto';
import { literally } from '@/helpers/text/literally';
import type { StorylineSnapshot } from '@/types/storyline';
import { withArticle } from '../../language/pronouns';
import type { Option, Role, Scene, Tale } from '../../world/story';
import type { Memory } from '../memory';
import { calledName } from '../names';
import { type Turn, textOf } from '../turn';
import { compileAbroad, isTakenApart } from './abroad';
import { clockIn } from './clock';
import { asTheyStand, dealingsOf, hintsFor, isLocked } from './earned';
import { endOf, guessing } from './ending';
import { turns } from './keys';
import { isAway } from './lore';
import { type Note, noteOf } from './notes';
import { type Person, personOf, type Secret, spelledOut } from './people';
import { addressing } from './player';
import { hasVerb, isOfPeople, readPlot, whole } from './plot';
import { stage } from './scenes';
import { playScript, scriptIn } from './script';
import { asSentence, statementsOf } from './statements';
import { limitsIn } from './stats';
import { type Stranger, strangersIn, withStrangers } from './strangers';
import { isShutBy, topicsOf } from './telling';
import { spoken } from './voice';

export interface Written {
  people: Person[];
  /** What their author says to whoever tells the story. */
  directions: string[];
  tale: Tale;
  roles: Role[];
  /** What is so all the time, and what is there to be found. */
  notes: Note[];
  /** What happens, to be found again by whoever looks for it. */
  events: Note[];
  /** What its author has written of: nobody makes anything up about that. */
  topics: ReadonlySet<string>;
  /** Whoever is told of without a part. */
  strangers: Stranger[];
  /** What speaks for whoever names somebody: without some of it, nobody believes them. */
  proofs: string[];
}

/** As many are enough. */
const PROVEN = 2;
/** No story is over before as many replies. */
const RIPE = 6;

/** Who answers in a story without anybody else in it. */
const silence: Role = {
  key: 'silence',
  name: 'The silence',
  isSilent: true,
  summary: '',
  about: '',
  does: ['Nobody answers.', 'It stays quiet.', 'Your own voice sounds strange here.', 'There is only you.'],
  knows: {},
};

/** What people say who would rather not. */
const refusals = [
  'I’d rather not talk about that.',
  'Ask me something else.',
  'No. And tomorrow it will be no as well.',
  'Why do you want to know that?',
];

/** Whoever keeps something says what their author has them say before they tell it, or begins to, and stops. */
function keepSecrets(person: Person, place: number) {
  const { secrets, voice, evasions, short } = person;
  for (const [i, secret] of secrets.entries()) {
    const refusal = refusals[(place + i) % refusals.length]!;
    const hints = hintsFor(secret, person, place + i);
    secret.hints = evasions[i] ? [evasions[i], ...hints.slice(-1)] : hints;
    secret.refusal = spoken(voice.isFormal ? refusal.replace('I’d', 'I would') : refusal, short);
  }
}

/** As many stories are kept ready at once. */
const MOST_KEPT = 200;
const kept = new Map<string, Written>();

/** Everything that a tale is made from. */
const textsOf = ({ characterSnapshots = [], ...story }: StorylineSnapshot) => [
  story.languageCode,
  story.promptPlot || story.plot || story.plotSummary,
  story.firstMessages,
  story.statSchema,
  story.toolSettings,
  story.codex?.map(({ title, category, hidden, assets }) => [title, category, hidden, assets]),
  characterSnapshots.map(({ _id, name, descriptionSummary, description, promptDescription, exampleDialogue }) => [
    _id,
    name,
    descriptionSummary,
    description,
    promptDescription,
    exampleDialogue,
  ]),
];

/**
 * The tale of a story that somebody has written: its scenes, people and endings, made from its texts alone. It is made once,
 * and anew when they change.
 */
export function writtenTale(storyline: StorylineSnapshot): Written {
  const key = createHash('sha256')
    .update(JSON.stringify(textsOf(storyline)))
    .digest('base64');
  const known = kept.get(key);
  const written = known ?? compile(storyline);
  // Whatever was told last is kept longest.
  kept.delete(key);
  kept.set(key, written);
  if (kept.size > MOST_KEPT) kept.delete(kept.keys().next().value!);
  return written;
}

/** "Jonah plays bass and is in love", as somebody is all the time. */
const saysWho =
  /^\p{Lu}\p{L}+(?: \p{Lu}\p{L}+)? (?:is (?!looking|waiting|coming|standing|going)|has (?:had|been|an?|the|no)\b|plays|works|wants|loves|hates|owns|runs|keeps|lives|needs|knows|owes|can’t|never)\b/u;

/** What somebody wants is theirs to say, wherever it stands. */
const wishes = /^\p{Lu}\p{L}+(?: \p{Lu}\p{L}+)? (?:wants|loves|hates|fears|owes|misses|dreams)\b/u;

/** What a plot says of its people belongs to them, as if it stood in their own description. */
function withNotes(cast: readonly Cast[], plot: string): Cast[] {
  let last: string | undefined;
  const all = statementsOf(plot).map(one => {
    const text = whole(one.text);
    const named = cast.find(({ name = '' }) => text.includes(calledName({ name })));
    if (named) last = calledName({ name: named.name ?? '' });
    // "He won’t admit it unless …" goes for whoever was told of last.
    return { ...one, text: isShutBy(text) && last ? text.replace(/^(?:He|She|They)\b/, () => last!) : text };
  });
  // Before anything happens, a plot says who is who.
  const about = all.filter(
    ({ label = '', block, text }) =>
      isOfPeople(label) ||
      cast.some(one => isLabel(one, label)) ||
      (block === all[0]?.block && saysWho.test(text)) ||
      wishes.test(text) ||
      isShutBy(text),
  );
  return cast.map(one => {
    const { name = '' } = one;
    const short = calledName({ name });
    const isTheirs = (text: string) => text.startsWith(name) || text.startsWith(short);
    const own = about.flatMap(({ text, label = '', block }) => {
      if (isLabel(one, label)) return asSentence(short, text);
      const goesOn =
        /^(?:He|She|They|It|His|Her|Their)\b/.test(text) &&
        about.some(other => other.block === block && isTheirs(other.text));
      return isTheirs(text) || goesOn ? text : [];
    });
    const described = one.promptDescription || one.description || one.descriptionSummary || '';
    // "Vera, smuggler, knows the way out" says two things of her.
    const told = own.map(text =>
      text.replace(
        /^(\p{Lu}\p{L}+\.?(?: \p{Lu}\p{L}+){0,2}), (?:an? |the )?(\p{Ll}[\p{Ll} ]{2,30}), (\p{Ll}+s .+)$/u,
        (_, who, job, does) => `${who} is ${withArticle(job)}. ${who} ${does}`,
      ),
    );
    return own.length
      ? { ...one, description: undefined, promptDescription: [described, told.join('\n')].join('\n\n') }
      : one;
  });
}

type Cast = NonNullable<StorylineSnapshot['characterSnapshots']>[number];

const isLabel = ({ name = '' }: Cast, label: string) =>
  label !== '' && [name.toLowerCase(), calledName({ name }).toLowerCase()].includes(label);
function compile(storyline: StorylineSnapshot): Written {
  if (!isTakenApart(storyline.languageCode)) {
    const { tale, roles } = compileAbroad(storyline);
    return {
      tale,
      roles: roles.length ? roles : [silence],
      people: [],
      directions: [],
      notes: [],
      events: [],
      strangers: [],
      proofs: [],
      topics: new Set(),
    };
  }
  const written = storyline.promptPlot || storyline.plot || storyline.plotSummary || '';
  const all = (storyline.characterSnapshots ?? []).map(one => ({
    ...one,
    name: spelledOut(one.name ?? '') || undefined,
  }));
  const speeches = scriptIn(written, all);
  const cast = speeches ? all : withNotes(all, written);
  const names = cast.map(({ name = '' }) => name);
  const address = addressing([], false);
  const told = statementsOf(written).map(({ text }) => text);
  const people = cast.map(one => {
    const isTheirs = (text: string) => text.startsWith(`${calledName({ name: one.name ?? '' })} `);
    return personOf(one, address, names, told.filter(isTheirs).join(' '));
  });
  const opening = [storyline.firstMessages ?? []].flat().join('\n');
  const plot = readPlot(
    written.replaceAll('{{char}}', () => people[0]?.short ?? ''),
    opening,
    people,
  );
  const script = speeches && playScript(speeches, people, opening);
  if (script) Object.assign(plot, { beats: [], ways: script.ways, finale: script.finale, directions: [] });
  // Who did it is not told before the player has said so.
  const isGuessed = plot.ways.some(way => guessing.test(way.do));
  const culprits = people.filter(({ short }) => plot.ways.some(way => guessing.test(way.do) && way.do.includes(short)));
  const staged = stage(plot.beats, people, storyline, isGuessed, culprits, whoIsThere(people, opening));
  const { truths, found, clues, account } = staged;
  // Whoever did it does not come and say so.
  const confessions = staged.confessions.filter(
    ({ text }) => !culprits.some(({ secrets }) => secrets.some(({ told }) => told === text)),
  );
  const scenes = script ? script.scenes : staged.scenes;
  const strangers = script
    ? []
    : strangersIn(
        plot.beats.map(({ text }) => text),
        names,
      );
  const clock = clockIn(storyline.statSchema ?? []);
  // "It is enough that someone calls their mother by her name."
  for (const { name, kin } of strangers)
    for (const { keys } of people)
      for (const key of keys)
        if (kin && key.isName && key.topics.includes(kin)) key.topics = [name.split(' ').at(-1)!.toLowerCase()];
  const end = endOf({
    ...plot,
    finale: plot.finale || clock?.told || '',
    people,
    after: isGuessed ? (account.length ? account : truths.map(({ text }) => text)) : [],
    hidden: truths.flatMap(({ text }) => (text.startsWith('“') ? [] : text)),
  });
  const notes = [
    ...plot.beats.flatMap(({ kind, text, label = '' }) =>
      kind === 'known' &&
      (hasVerb(text) || text.split(' ').length > WORDY) &&
      !/\byou\b/i.test(text) &&
      !people.some(({ meant }) => meant.names.some(name => text.includes(name) && !text.includes(`${name}’s`)))
        ? // "THE PLAN" stands above it, and not in it.
          { ...noteOf(text, names), topics: [...topicsOf(text, names), ...topicsOf(label)] }
        : [],
    ),
    ...(isGuessed ? [] : found).map(text => noteOf(text, names, true)),
  ];
  withStrangers([...scenes, ...truths, ...confessions, end.scene], strangers);
  const others = scenes.flatMap(scene => scene.others ?? []);
  if (others.length) end.scene.others ??= others;
  if (isGuessed)
    for (const person of people)
      person.secrets = person.secrets.filter(({ told }) => !truths.some(one => one.text === told));
  for (const [i, person] of people.entries()) {
    keepSecrets(person, i);
    // The dead are told of, and say nothing.
    if (isAway(person)) person.role.isSilent = true;
  }
  const present = whoIsThere(people, opening);
  const acts = [
    ...(clues.length ? [clues] : []),
    ...inReach(scenes),
    ...inReach([...(isGuessed ? [] : truths), ...confessions]),
    [end.scene],
  ];
  if (!people.length) for (const scene of acts.flat()) scene.others = [...(scene.others ?? []), silence];
  const tale: Tale = {
    ...(!people.length && { others: [silence] }),
    air: [],
    pace: 2,
    acts,
    always: [...scenes.flatMap(({ ask = [] }) => ask.filter(way => way.isWhole)), ...end.always],
    endings: [...end.endings, ...limitsIn(plot.directions, storyline.statSchema ?? []).map(({ ending }) => ending)],
    recap: plot.premise,
    with: present,
  };
  return {
    tale,
    roles: people.length ? people.map(({ role }) => role) : [silence],
    people,
    directions: plot.directions,
    notes,
    strangers,
    proofs:
      isGuessed && clues.length ? [...clues.map(({ text }) => text), ...people.flatMap(({ knowing }) => knowing)] : [],
    topics: new Set(topicsOf([written, opening, ...people.map(({ role }) => role.about)].join(' '), names)),
    events: plot.beats.flatMap(({ kind, text }) =>
      kind === 'happens' && !/\b(?:you|then|now|suddenly|finally)\b/i.test(text) && hasVerb(text)
        ? { ...noteOf(text, []), isLasting: lasting.test(text) }
        : [],
    ),
  };
}

/** A shorter line without a verb is only a name. */
const WORDY = 7;

/** What can still be seen the next time somebody looks. */
const lasting = /\b(?:is|are|has|have|hangs?|stands?|lies|been|keeps?|again and again)\b/;

/** Whoever the opening has do something is there; if it names nobody, whoever comes first. Sandwiches "from Eunice" bring nobody. */
function whoIsThere(people: readonly Person[], opening: string): string[] {
  const named = people.filter(
    person =>
      !isAway(person) &&
      [...person.meant.names, ...surnameOf(person, people)].some(name =>
        new RegExp(
          `(?<!\\b(?:from|of|about|for|called|named|by) (?:\\p{L}+ )?)(?<!\\p{L})${literally(name)}(?!\\p{L})`,
          'u',
        ).test(opening),
      ),
  );
  return (named.length ? named : people.filter(one => !isAway(one)).slice(0, 1)).map(({ role }) => role.key);
}

/** "Mr Dace" is nobody else, where only one of them is called that. */
const surnameOf = ({ name }: Person, people: readonly Person[]): string[] => {
  const last = name.split(' ').at(-1)!;
  return last !== name && people.filter(one => one.name.endsWith(` ${last}`)).length === 1 ? [last] : [];
};

/** How somebody comes to what they have kept. */
const leads = [
  '{a} waits until nobody else can hear you.',
  '“There is something that you should know,” says {a}.',
  '{a} has not looked at you for a while. Now {a} does.',
  '“I can’t carry this around any longer,” says {a}.',
];

/** As many scenes lie open beside each other: the player's words say which of them comes first. */
const OPEN = 3;
/** These go on with what was told just before. */
const goesOn = /^(?:It|He|She|They|His|Her|Their|Its|Then|This|That|But|And|So|Later|Finally|At last|Suddenly)\b/;

function inReach(scenes: readonly Scene[]): Scene[][] {
  const acts: Scene[][] = [];
  for (const [i, scene] of scenes.entries()) {
    const act = acts.at(-1);
    const isNext = !scene.on || goesOn.test(scene.text) || scenes[i - 1]?.ask || scene.ask;
    if (act && act.length < OPEN && !isNext) act.push(scene);
    else acts.push([scene]);
  }
  return acts;
}

const accusing =
  /^(?:it was|it(?:'s| is)|i (?:name|accuse|blame|arrest|say)|(?:i )?(?:think|know|believe|reckon|bet|tell)\b.*|.*\b(?:killer|murderer|poisoner|thief|culprit|guilty|did it|killed|murdered|poisoned|stole|responsible)\b.*)/;
const doubting = /\?|\b(?:not|n't|never|who|if|maybe|perhaps|might|could|innocent|says|said|ask)\b/;

/** Whoever says that it was somebody, in whatever words, names them: as the story offers it. */
export function accusedIn({ tale, people }: Written, typed: string, before: string): string | undefined {
  const ways = (tale.always ?? []).filter(way => guessing.test(way.do));
  if (!ways.length) return undefined;
  const bare = typed
    .toLowerCase()
    .replace(/[^\p{L} ]/gu, '')
    .trim();
  const isOffered = ways.some(way => before.includes(`. ${way.do}`));
  const alone = isOffered && people.find(({ name, short }) => [name, short].some(one => one.toLowerCase() === bare));
  if (alone) return ways.find(way => way.do.includes(alone.short))?.do;
  for (const sentence of typed
    .toLowerCase()
    .replaceAll('’', "'")
    .split(/(?<=[.!?])\s+/)) {
    const named = people.filter(({ short }) => sentence.includes(short.toLowerCase()));
    const isSaid =
      /\b(?:it was you|you did it|you killed|you poisoned|you murdered|did it|killed|murdered|poisoned|is (?:the|guilty)|it was|it's|accuse|arrest|blame|i name)\b/.test(
        sentence,
      );
    if (named.length !== 1 || !isSaid || !accusing.test(sentence) || doubting.test(sentence)) continue;
    return ways.find(way => way.do.includes(named[0]!.short))?.do;
  }
  return undefined;
}

const waiting = [
  'Nobody hurries you.',
  'It gets quiet.',
  'Somebody looks at you, and away again.',
  'It can’t be put off for much longer.',
];

/** What somebody tells because the player has just done, shown or said what opens their mouth. */
function openedBy(
  typed: string,
  people: readonly Person[],
  present: readonly string[],
  memory: Memory,
): Secret | undefined {
  const said = typed.toLowerCase();
  const isNamed = ({ name, short }: Person) =>
    [short, ...name.split(' ')].some(one => one.length > 2 && said.includes(one.toLowerCase()));
  for (const person of people) {
    const secret = person.secrets.find(({ told, about }) => !memory.repeated(told) && !memory.repeated(about));
    if (!typed || !secret || isAway(person)) continue;
    // Kind words are for whoever hears them; what is shown is seen by everybody.
    const isMeant = isNamed(person) || (!people.some(isNamed) && memory.newest.includes(person.short));
    const isThere = present.includes(person.role.key) || isMeant || memory.all.includes(`” says ${person.short}`);
    if (!isThere) continue;
    if (
      person.keys.some(key => (isMeant || key.topics.length > 0) && turns(isMeant ? key : { ...key, marks: [] }, typed))
    )
      return secret;
  }
  return undefined;
}

/** A story as it stands for one turn: what people say by now, and which ways are open that nobody has named. */
export function asItStands(
  { tale, people, roles, strangers, proofs }: Written,
  turn: Turn,
  memory: Memory,
): { tale: Tale; roles: Role[] } {
  const names = people.map(({ name }) => name);
  const dealings = dealingsOf(turn);
  const scenes = tale.acts.flat();
  const kin = strangers.flatMap(({ name, kin }) =>
    kin ? ([[name.split(' ').at(-1)!.toLowerCase(), kin]] as const) : [],
  );
  /** "Have you seen my sister?" asks about Clara. */
  const withKin = (role: Role): Role => ({
    ...role,
    knows: Object.fromEntries(
      Object.entries(role.knows).map(([keys, text]) => [
        [keys, ...kin.flatMap(([name, called]) => (keys.split('|').includes(name) ? called : []))].join('|'),
        text,
      ]),
    ),
  });
  const isLate = scenes.filter(({ text }) => memory.told(text)).length >= scenes.length / 2;
  /** Nobody blurts out what they have kept: they come to it, and not once more if they have told it already. */
  const secrets = people.flatMap(person => person.secrets.map(secret => ({ ...secret, person })));
  /** Once it is out what happened with the telephone, it can be broken. */
  const isRipe = ({ do: does }: Option) => {
    const things = topicsOf(does.replace(/^\S+ /, ''), names);
    return (
      memory.count >= RIPE &&
      secrets.some(({ told, about }) => memory.repeated(told) && topicsOf(about).some(topic => things.includes(topic)))
    );
  };
  /** An ending shows what was hidden only to whoever has not found it. */
  const untold = (text: string) =>
    text
      .split('\n\n')
      .filter((part, i) => !i || !memory.repeated(part))
      .join('\n\n');
  /** What only their own description tells stays with them; what the plot tells comes to light. */
  const isSilent = (person: Person) => isLocked(person, dealings);
  const acts = tale.acts.flatMap(act => {
    const left = act.flatMap((scene): Scene[] => {
      const secret = memory.told(scene.text) ? undefined : secrets.find(({ told }) => scene.text.endsWith(told));
      // What somebody has answered already needs no scene of its own.
      const line = scene.text.split('\n\n').at(-1)!;
      const isLine = line !== scene.text || line.startsWith('“');
      const isKnown =
        (isLine && memory.repeated(line)) ||
        (scene.recap !== undefined && scene.recap !== scene.text && memory.repeated(scene.recap));
      if (!scene.ask && !memory.told(scene.text) && isKnown) return [];
      if (!secret) return [scene];
      if (memory.repeated(secret.told) || memory.repeated(secret.about) || (!scene.on && isSilent(secret.person)))
        return [];
      const lead = leads[secrets.indexOf(secret) % leads.length]!.replaceAll('{a}', () => secret.person.short);
      return [{ ...scene, isKept: true, text: secret.told.startsWith('“') ? `${lead}\n\n${scene.text}` : scene.text }];
    });
    return left.length ? [left] : [];
  });
  /** Whoever the opening only speaks of comes when they are looked for, or have something to say. */
  const hasCome = ({ role, short }: Person) =>
    !tale.with?.length ||
    tale.with.includes(role.key) ||
    !memory.mentioned(short) ||
    dealings.texts.some(text => text.toLowerCase().includes(short.toLowerCase())) ||
    [`” says ${short}`, `You find ${short}`, `${short} has come by`].some(memory.mentioned);
  const typed = turn.messages.at(-1)?.role === 'user' ? textOf(turn.messages.at(-1)) : '';
  const opened = openedBy(typed, people, tale.with ?? [], memory);
  if (opened) acts.unshift([{ text: opened.told, recap: opened.about, on: topicsOf(typed).join('|') }]);
  const clock = clockIn(turn.storyline.statSchema ?? []);
  const left = turn.characterState?.[turn.player._id]?.stats?.find(({ name }) => name === clock?.name)?.base;
  const isLast = clock !== undefined && left !== undefined && Number(left) <= clock.at;
  const ending = tale.acts.at(-1)!;
  /** Whoever names somebody early has to have something to go by. */
  const isBelieved = !proofs.length || proofs.filter(memory.repeated).length >= PROVEN || memory.told(ending[0]!.text);
  const always = tale.always?.map(
    (way): Option =>
      isBelieved || !guessing.test(way.do)
        ? way
        : {
            do: way.do,
            on: way.on,
            isEarly: true,
            isWhole: true,
            so: `Everybody looks at ${way.do.replace(/^\S+ |\.$/g, '')}, and then at you. What speaks for it? You have next to nothing yet.`,
          },
  );
  return {
    tale: {
      ...tale,
      ...(((opened && !isLast) || (isLast && !memory.told(ending[0]!.text))) && { pace: 1 }),
      acts: isLast ? [ending] : acts,
      // While everything waits for the player, nothing else begins.
      air: memory.told(ending[0]!.text)
        ? waiting
        : people.flatMap(person =>
            isAway(person) || !hasCome(person) ? [] : person.role.does.filter(text => !text.includes('“')),
          ),
      endings: tale.endings.map(ending => ({ ...ending, text: untold(ending.text) })),
      always: always?.filter(way => way.isEarly || way.isWhole || isLate || isRipe(way)),
    },
    roles: people.length
      ? people.map(person => ({
          ...withKin(asTheyStand(person, dealings, memory.repeated, names)),
          ...(!hasCome(person) && { isSilent: true as const }),
        }))
      : roles,
  };
}
