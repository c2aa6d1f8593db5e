import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { table } from '../../../kit/table';
import type { SampleCharacter, SampleStoryEnding, StoryContent, StoryOption, StoryScene } from '../../../world/story';
import { splitSentencesKeepingMarkup } from '../../language/sentences';
import type { Memory } from '../memory';
import { baseFormOf, isVerb, meaningfulWordsOf } from '../reading';
import { type Turn, textOfMessage } from '../turn';
import { type CompiledCharacter, isDeadOrMissing, type Secret } from './compiledCharacter';
import type { CompiledStory } from './compiledStory';
import { findFinalCountdown } from './countdownStats';
import { type EndingStat, findCurrentStage, findReachedEnding, TOLD_TEXT_TAIL_LENGTH } from './course';
import { findActingMinorCharacters } from './minorCharacters';
import { uneventfulReplyPhrases } from './nonEnglishStory';
import { guessCulpritPattern } from './plotOptions';
import { isPlayerLeavingAlone } from './rewriteMessage';
import {
  collectPlayerBehaviour,
  createCurrentRole,
  isRefusingAllSecrets,
  speakingMannerPattern,
} from './secretTelling';
import { isSameOrRelatedWord, mainWordsOf } from './statementKinds';
import { hasVerb } from './statements';
import { isTalkConditionMet } from './talkConditions';

export { rewriteMessageForParser as accusedIn } from './rewriteMessage';

/**
 * Whether the text describes a state without an event: "The Book Room. Black water", "Underneath it all is the
 * telephone".
 */
function isState(text: string): boolean {
  const [first = ''] = text.split(/(?<=[.!?]) /);
  const [verb = ''] = first.toLowerCase().split(' ');
  const isOrder = isVerb(verb) && baseFormOf(verb) === verb && /\byou\b/.test(first);
  const isNamed = !hasVerb(first.replace(/[.,;:!?]/g, ''));
  return (
    isOrder ||
    isNamed ||
    /^(?:Underneath|Beneath|Behind) it all\b|\bone (?:person|thing) at a time\b|^The \p{Ll}+ (?:runs|lasts|goes) from\b/u.test(
      first,
    )
  );
}

/** Number of proofs that are needed for an accusation. */
const PROVEN = 2;
/** Minimum number of replies before an ending. */
const RIPE = 6;
/** After this many replies an ending action always counts, even if secrets are still untold. */
const LONG_ENOUGH = 8;

/** Actions that can't be undone, and so end the story at once. */
const final = /^(?:resign|marry|kill|destroy|quit|surrender|abdicate|blow up|detonate|jump off|sign)\b/i;

/** Introductions for a character's confession. */
const leads = [
  '{a} waits until nobody else can hear you.',
  '“There is something that you should know,” says {a}.',
  '{a} has not looked at you for a while. Now {a} does.',
  '“I can’t carry this around any longer,” says {a}.',
];

/** Whether the story has told at least a part of the text. */
export const isPartlyTold = (text: string, memory: Memory) =>
  memory.repeated(text) ||
  (!text.includes('“') && splitSentencesKeepingMarkup(text).some(one => one.length > 24 && memory.mentioned(one))) ||
  (text.startsWith('“') &&
    splitSentencesKeepingMarkup(text.replace(/” says [^.“”]+\. “/g, ' ').replace(/[“”]/g, '')).some(
      one => one.length > 24 && memory.mentioned(one.replace(/[.,]$/, '')),
    ));

const alsoCalled: Record<string, string[]> = table({ mother: ['mum', 'mom'], father: ['dad'] });

const waiting = [
  'Nobody hurries you.',
  'It gets quiet.',
  'Somebody looks at you, and away again.',
  'It can’t be put off for much longer.',
];

/** Returns a secret whose condition the player has just met. */
function openedBy(
  typed: string,
  people: readonly CompiledCharacter[],
  present: readonly string[],
  memory: Memory,
): Secret | undefined {
  const said = typed.toLowerCase();
  const isNamed = ({ name, short }: CompiledCharacter) =>
    [short, ...name.split(' ')].some(one => one.length > 2 && said.includes(one.toLowerCase()));
  for (const person of people) {
    if (person.isGuilty) continue;
    const secret = person.secrets.find(({ told, about }) => !memory.repeated(told) && !memory.repeated(about));
    if (!typed || !secret || isDeadOrMissing(person)) continue;
    // Friendly words count for their listener; things that are shown count for all characters.
    const isMeant = isNamed(person) || (!people.some(isNamed) && memory.newest.includes(person.short));
    const isThere = present.includes(person.role.key) || isMeant || memory.all.includes(`” says ${person.short}`);
    // A question to another character doesn't count.
    if (!isThere || (!isMeant && /\?/.test(typed) && people.some(isNamed))) continue;
    if (
      person.keys.some(
        key => (isMeant || key.topics.length > 0) && isTalkConditionMet(isMeant ? key : { ...key, marks: [] }, typed),
      )
    )
      return secret;
  }
  return undefined;
}

/** Number of replies before characters tell something unasked. */
const PATIENT = 4;
/** Number of replies before a secret is told unasked. */
const RIPENED = 10;
/** Number of replies without progress before the player finds something by chance. */
const CURIOUS = 2;
/** Number of matching words that ask for the whole truth. */
const SURELY = 3;
/** Messages of players who look around or search for clues. */
const lookingRound =
  /\b(?:look|search|poke|have a look|wander|walk|ask|snoop|nose)\b.{0,12}\b(?:a?round|about|everywhere|everything|the place)\b|\b(?:clues?|evidence|anything (?:odd|strange|else|out of place|unusual|suspicious)|investigate)\b/i;

interface Pending {
  typed: string;
  isRepeated: boolean;
  scenes: readonly StoryScene[];
  people: readonly CompiledCharacter[];
  proofs: readonly string[];
  memory: Memory;
  isHere: (person: CompiledCharacter) => boolean;
  /** Whether the last act is the ending. */
  hasEnd: boolean;
  /** Lines for replies without an event. */
  calm: readonly string[];
}

/**
 * Delays scenes that the player should ask for or discover, as long as the player is busy. Small actions of the
 * characters fill the time.
 */
function inTime(
  acts: StoryScene[][],
  { typed, isRepeated, scenes, people, proofs, memory, isHere, calm, hasEnd }: Pending,
) {
  const quiet = memory.since(scenes.map(({ text }) => text));
  const said = [...meaningfulWordsOf(typed)];
  const hits = ({ on = '' }: StoryScene) =>
    on.split('|').filter(topic => said.some(word => isSameOrRelatedWord(word, topic))).length;
  const isCalled = (scene: StoryScene) => hits(scene) > 0;
  const isTheirs = ({ text }: StoryScene) =>
    people.some(({ knowing, secrets }) =>
      [...knowing, ...secrets.map(({ told }) => told)].some(told => text.endsWith(told)),
    );
  /** A thing can't be "back on its hook" while the player is holding it. */
  const isHandled = ({ text, on = '' }: StoryScene) =>
    on !== '' &&
    /\b(?:on|in|under|behind) (?:its|his|her|their) \p{L}+/u.test(text) &&
    new RegExp(
      `\\b(?:take|hold|open|unscrew|fill|put|keep|pocket|smell|lift)\\b[^.!?]* ${escapeRegExp(on.split('|')[0]!)}\\b`,
      'i',
    ).test(`${memory.all.slice(-1200)} ${typed}`);
  /** Scenes without an event, which don't depend on the player's action. */
  const isStill = ({ text, ask, roll }: StoryScene) =>
    !ask && !roll && (/^You come across\b/.test(text) || (!/[“\n]/.test(text) && isState(text)));
  const isHeld = (scene: StoryScene) =>
    !memory.told(scene.text) &&
    (isHandled(scene) ||
      // A thing in the player's hands can't be found by chance.
      (/^You come across\b/.test(scene.text) && isCalled(scene)) ||
      (isStill(scene) && (quiet < CURIOUS + 1 || isState(scene.text)) && !isCalled(scene)) ||
      (scene.isKept && memory.count < RIPENED && hits(scene) < SURELY) ||
      (isTheirs(scene) || (scene.isKept && hits(scene) < SURELY)
        ? quiet < PATIENT
        : proofs.includes(scene.text) && quiet < PATIENT && !lookingRound.test(typed)));
  // If the player only continues or repeats an action, the story goes on by itself.
  if (!typed || isRepeated) return { acts, isCalm: false };
  const left = acts.map(act => act.filter(scene => !isHeld(scene))).filter(act => act.length > 0);
  const isNext = (hasEnd ? left.slice(0, -1) : left).some(act => act.some(({ text }) => !memory.told(text)));
  if (left.flat().length === acts.flat().length) return { acts: left, isCalm: false };
  const does = people.flatMap(person => (isHere(person) && !isDeadOrMissing(person) ? person.role.does : []));
  const beat = [...does.filter(text => !text.includes('“') && !speakingMannerPattern.test(text)), ...calm].find(
    text => !memory.repeated(text),
  );
  if (!beat && !calm.length) return { acts: left, isCalm: !isNext };
  // The ending waits until the remaining scenes have been told.
  return beat
    ? {
        acts: hasEnd ? [...left.slice(0, -1), [{ text: beat }], ...left.slice(-1)] : [...left, [{ text: beat }]],
        isCalm: !isNext,
      }
    : { acts, isCalm: false };
}

/** Returns the player's numeric stats, and whether they are at their limits. */
const valuesOf = ({ storyline, characterState, player }: Turn): EndingStat[] =>
  (storyline.statSchema ?? []).flatMap(({ name, type, min = 0, max, defaultValue, description = '' }) => {
    const now = Number(characterState?.[player._id]?.stats?.find(one => one.name === name)?.base ?? defaultValue);
    return type === 'number'
      ? { name, about: description, isLowest: now <= min, isHighest: max !== undefined && now >= max }
      : [];
  });

const firstOf = (text: string) => splitSentencesKeepingMarkup(text)[0] ?? '';

/** Whether the player's message already contains the action in the text: "You look at the cage". */
function isDoneBy(text: string, typed: string): boolean {
  const [, does = ''] =
    /^You (.+?)(?: and (?:find|see|hear|discover|meet|realise|realize|notice)\b.*)?[.!]$/u.exec(firstOf(text)) ?? [];
  const about = mainWordsOf(does);
  const said = [...meaningfulWordsOf(typed)];
  return (
    !typed.includes('?') &&
    about.length > 0 &&
    about.filter(topic => said.some(word => isSameOrRelatedWord(word, topic))).length >= about.length * 0.6
  );
}

/** Removes that action from the text, so that only its result is told. */
function withoutDeed(text: string, typed: string): string {
  const rest = text.slice(firstOf(text).length).trim();
  return rest && isDoneBy(text, typed) ? rest : text;
}

/** Returns the story for the current turn: what characters say by now, and which options are available. */
export function storyAtCurrentTurn(
  { tale, people, roles, strangers, proofs, stages, deadline, outcomes }: CompiledStory,
  turn: Turn,
  memory: Memory,
): { tale: StoryContent; roles: SampleCharacter[]; concludes?: SampleStoryEnding; isOpen?: boolean } {
  const names = people.map(({ name }) => name);
  const ownQuiet = uneventfulReplyPhrases(turn.storyline.languageCode);
  const dealings = collectPlayerBehaviour(turn);
  const scenes = tale.acts.flat();
  const kin = strangers.flatMap(({ name, kin }) =>
    kin ? ([[name.split(' ').at(-1)!.toLowerCase(), kin]] as const) : [],
  );
  /** "Have you seen my sister?" is a question about Clara. */
  const withKin = (role: SampleCharacter): SampleCharacter => ({
    ...role,
    knows: Object.fromEntries(
      Object.entries(role.knows).map(([keys, text]) => [
        [
          keys,
          ...kin.flatMap(([name, called]) =>
            keys.split('|').includes(name) ? [called, ...(alsoCalled[called] ?? [])] : [],
          ),
        ].join('|'),
        text,
      ]),
    ),
  });
  const kinIn = (text: string) => {
    const said = [...meaningfulWordsOf(text)].map(word =>
      /^(?:mum|mom|mam|mummy)$/.test(word) ? 'mother' : /^(?:dad|daddy|papa)$/.test(word) ? 'father' : word,
    );
    return kin.flatMap(([name, called]) => (said.includes(called) ? name : []));
  };
  const isLate = scenes.filter(({ text }) => memory.told(text)).length >= scenes.length / 2;
  /** A character introduces a secret, and doesn't tell it twice. */
  const secrets = people.flatMap(person => person.secrets.map(secret => ({ ...secret, person })));
  /** An option becomes available when the secret about its subject has been told. */
  const isRipe = ({ do: does }: StoryOption) => {
    const things = mainWordsOf(does.replace(/^\S+ /, ''), names);
    return (
      memory.count >= LONG_ENOUGH ||
      (memory.count >= RIPE &&
        secrets.some(
          ({ told, about }) => memory.repeated(told) && mainWordsOf(about).some(topic => things.includes(topic)),
        ))
    );
  };
  /** The ending doesn't repeat facts that the player has already found. */
  const untold = (text: string) =>
    text
      .split('\n\n')
      .filter((part, i) => !i || !memory.repeated(part))
      .join('\n\n');
  /** Secrets in a description stay with their character; those in the plot are revealed. */
  const isSilent = (person: CompiledCharacter) => isRefusingAllSecrets(person, dealings);
  const isOut = (text: string) => isPartlyTold(text, memory);
  const acts = tale.acts.flatMap(act => {
    const left = act.flatMap((scene): StoryScene[] => {
      const secret = memory.told(scene.text) ? undefined : secrets.find(({ told }) => scene.text.endsWith(told));
      // A fact that has been told as an answer needs no scene.
      const line = scene.text.split('\n\n').at(-1)!;
      const isLine = line !== scene.text || line.startsWith('“');
      const isSaid =
        (isLine && memory.repeated(line)) ||
        (scene.recap !== undefined && scene.recap !== scene.text && memory.repeated(scene.recap));
      if (!scene.ask && !memory.told(scene.text) && (isSaid || (proofs.includes(scene.text) && isOut(scene.text))))
        return [];
      if (!secret) return [scene];
      if (memory.repeated(secret.told) || memory.repeated(secret.about) || (!scene.on && isSilent(secret.person)))
        return [];
      const lead = leads[secrets.indexOf(secret) % leads.length]!.replaceAll('{a}', () => secret.person.short);
      return [{ ...scene, isKept: true, text: secret.told.startsWith('“') ? `${lead}\n\n${scene.text}` : scene.text }];
    });
    return left.length ? [left] : [];
  });
  const isHere = ({ role, short }: CompiledCharacter) =>
    !tale.with?.length ||
    tale.with.includes(role.key) ||
    [`” says ${short}`, `You find ${short}`, `${short} has come by`].some(memory.mentioned) ||
    stages.some(({ text }) => text.includes(short) && memory.mentioned(text.slice(-TOLD_TEXT_TAIL_LENGTH))) ||
    // A character who has done something visible is present.
    new RegExp(`(?:^|\\n|[.!?] )${escapeRegExp(short)} \\p{Ll}+s\\b`, 'u').test(memory.all.replace(/“[^“”]*”/g, ''));
  /**
   * Characters who are only mentioned in the opening enter when the player looks for them or when they have something
   * to say.
   */
  const hasCome = (person: CompiledCharacter) =>
    isHere(person) ||
    !memory.mentioned(person.short) ||
    dealings.texts.some(text => text.toLowerCase().includes(person.short.toLowerCase()));
  const typed = turn.messages.at(-1)?.role === 'user' ? textOfMessage(turn.messages.at(-1)) : '';
  const isAlone = isPlayerLeavingAlone(people, typed);
  const opened = openedBy(typed, people, tale.with ?? [], memory);
  const clock = findFinalCountdown(turn.storyline.statSchema ?? []);
  const left = turn.characterState?.[turn.player._id]?.stats?.find(({ name }) => name === clock?.name)?.base;
  const ending = tale.acts.at(-1)!;
  const isAtEnd = memory.told(ending[0]!.text);
  const course = findCurrentStage(
    { stages, deadline, proofs, isBare: tale.acts.length < 2 && !stages.length },
    memory,
    typed,
  );
  /** "You go down to the boiler room and find him" also happens when the player goes there first. */
  const isFound = stages.some(({ isNext }) => isNext) && course.isHalfway && isDoneBy(ending[0]!.text, typed);
  const isLast =
    !isAtEnd && (isFound || (clock !== undefined && left !== undefined && Number(left) <= clock.at) || course.isLast);
  const hasEnd = isAtEnd || !(course.isEarly || outcomes.length);
  const lately = [...dealings.texts.slice(-3), memory.newest].join(' ');
  const concludes =
    outcomes.length && (isLast || isAtEnd || (course.isThere && memory.count >= RIPE))
      ? findReachedEnding(outcomes, typed, lately, isLast || isAtEnd, valuesOf(turn))
      : undefined;
  const { acts: open, isCalm } = isLast
    ? { acts: [ending], isCalm: false }
    : course.isBusy
      ? { acts: [], isCalm: true }
      : inTime(hasEnd ? acts : acts.slice(0, -1), {
          hasEnd,
          typed,
          isRepeated: dealings.texts.slice(0, -1).includes(typed),
          scenes,
          people,
          proofs,
          memory,
          isHere,
          calm: ownQuiet ?? [],
        });
  /** An early accusation needs proofs. */
  const isBelieved =
    !proofs.length ||
    proofs.filter(proof => isPartlyTold(proof, memory)).length >= PROVEN ||
    memory.told(ending[0]!.text);
  /** At the last place all endings are available, even before the final question. */
  const atLast = course.isThere && stages.length > 0 && !isAtEnd ? (ending[0]!.ask ?? []) : [];
  const always = [...(tale.always ?? []), ...atLast.filter(way => !tale.always?.some(one => one.do === way.do))].map(
    (way): StoryOption => {
      const doubt = `Everybody looks at ${way.do.replace(/^\S+ |\.$/g, '')}, and then at you. What speaks for it? You have next to nothing yet.`;
      // A repeated accusation counts.
      return isBelieved || !guessCulpritPattern.test(way.do) || memory.repeated(doubt)
        ? way
        : { do: way.do, on: way.on, isEarly: true, isWhole: true, so: doubt };
    },
  );
  return {
    concludes,
    isOpen: (course.isEarly || isCalm) && !isLast && !isAtEnd,
    tale: {
      ...tale,
      // Characters who have just acted can be addressed.
      others: [
        ...(tale.others ?? []),
        ...findActingMinorCharacters(
          stages
            .filter(({ text }) => memory.mentioned(text.slice(-TOLD_TEXT_TAIL_LENGTH)))
            .slice(-2)
            .map(({ text }) => text),
          strangers,
        ),
      ],
      // The summary for players who have lost track is the newest event.
      recap: stages.findLast(({ text }) => memory.mentioned(text.slice(-TOLD_TEXT_TAIL_LENGTH)))?.text ?? tale.recap,
      ...(isCalm && !opened && { pace: 3 }),
      ...(((opened && !isLast) || (isLast && !memory.told(ending[0]!.text))) && { pace: 1 }),
      ...(course.next && !isLast && !opened && { pace: 1 }),
      acts:
        opened && !isLast
          ? [[{ text: opened.told, recap: opened.about, on: mainWordsOf(typed).join('|') }], ...open]
          : course.next && !isLast
            ? [
                [
                  {
                    text: course.next.isNext ? withoutDeed(course.next.text, typed) : course.next.text,
                    recap: course.next.text,
                  },
                ],
                ...open,
              ]
            : open,
      // During the final decision nothing else happens.
      air: memory.told(ending[0]!.text)
        ? (ownQuiet ?? waiting)
        : people.flatMap(person =>
            isDeadOrMissing(person) || !isHere(person)
              ? []
              : person.role.does.filter(text => !text.includes('“') && !speakingMannerPattern.test(text)),
          ),
      endings: tale.endings.map(ending => ({ ...ending, text: untold(ending.text) })),
      always: always.filter(way =>
        // An accusation must name a character: "Your name is cleared" doesn't.
        guessCulpritPattern.test(way.do)
          ? way.do === typed
          : way.isEarly ||
            way.isWhole ||
            atLast.includes(way) ||
            // Actions that can't be undone, such as resigning, end the story early.
            (memory.count >= RIPE && final.test(way.do)) ||
            (!course.isBusy && (isLate || isRipe(way))),
      ),
    },
    roles: people.length
      ? people.map(person => ({
          ...withKin(createCurrentRole(person, dealings, kinIn(typed))),
          ...(isAlone && { knows: {} }),
          ...(!hasCome(person) && { isSilent: true as const }),
        }))
      : roles,
  };
}
