import type { SampleCharacter } from '../../../world/story';
import { upperFirst } from '../../language/pronouns';
import { splitSentencesKeepingMarkup } from '../../language/sentences';
import { baseFormOf, isLivingBeing, isNoun, isVerb, meaningfulWordsOf, parseMessage } from '../reading';
import { type Turn, textOfMessage } from '../turn';
import type { CompiledCharacter, Secret } from './compiledCharacter';
import { findExpressedAttitudes } from './playerAttitudes';
import { isSameOrRelatedWord, mainWordsOf } from './statementKinds';
import { isTalkConditionMet } from './talkConditions';
import { addSpeaker } from './voice';

/** Finds the subject of a secret: "the true jar". The character reacts when the player mentions it. */
const named =
  /(?<![\p{L}’])((?:[Tt]he|his|her|their) )(?:(?!who|that|was|is|has|had|were|are)\p{Ll}+ )?((?!who|that|was|is|has|had|same|last|only|out|away|back|down|off|into|from|with|herself|himself|themselves|itself)\p{Ll}{3,})(?= ?(?:[.,;:]|$|(?:in|on|of|to|from|and|with|is|was|has|had|for|at|who|that|because|so|when|before|after|behind|under|out|up|down|into)\b))/gu;

const hollow =
  /^(?:the|an?|his|her|their) (?:there|wrong|right|today|tonight|truth|reason|secret|thing|way|fact|night|day|time|one|rest|end|same)$/;

/** In "Their mother rang" the last word is a verb. */
const isPast = (word: string) =>
  baseFormOf(word) !== word && isVerb(baseFormOf(word)) && !isNoun(word) && !word.endsWith('s');

const men = /^(?:father|dad|brother|husband|son|uncle|boyfriend|grandpa)$/;
const women = /^(?:mother|mum|mom|sister|wife|daughter|aunt|girlfriend|grandma)$/;
const kin = new RegExp(`${men.source}|${women.source}`);

/** Returns the pronoun for a thing or person. */
const calledSo = (thing: string) => {
  const word = thing.split(' ').at(-1)!;
  if (men.test(word)) return 'him';
  if (women.test(word)) return 'her';
  return /(?:[^sui]s|people|men|women|children)$/.test(word) || isLivingBeing(word) ? 'them' : 'it';
};

/** Returns the hints before a secret is told: first a reaction to its subject, then a last refusal. */
export function hintsBeforeSecret(
  { about }: Pick<Secret, 'about'>,
  { short, voice }: CompiledCharacter,
  place: number,
): string[] {
  if (voice.isBroken || voice.isByName)
    return [`${short} shakes their head, and looks somewhere else.`, addSpeaker('Not now.', short)];
  const things = [...about.matchAll(named)]
    .map(([, whose = '', thing = '']) => `${kin.test(thing) && !/the/i.test(whose) ? 'my' : 'the'} ${thing}`)
    .filter((thing, i, all) => !hollow.test(thing) && !isPast(thing.replace(/^\S+ /, '')) && all.indexOf(thing) === i);
  const starts = things.map(
    thing =>
      `“${thing[0]!.toUpperCase()}${thing.slice(1)}?” says ${short}. “What about ${calledSo(thing)}?” It comes a little too quickly.`,
  );
  const second = [
    `“Not here,” says ${short}. “Not now.”`,
    `“Nobody has asked me that before,” says ${short}. It is no answer, and both of you know it.`,
    `“If I told you that, you would look at me differently,” says ${short}.`,
    `${short} opens their mouth, and shuts it again.`,
    `“Let’s leave that where it is,” says ${short}.`,
    `“You ask a lot of questions,” says ${short}, and looks at the door.`,
    `“That’s nothing for today,” says ${short}.`,
    `${short} laughs, a little too late. “What an idea.”`,
  ];
  return [
    ...(starts.length ? starts : [`“Who has been talking to you?” says ${short}, and does not wait for an answer.`]),
    second[(place + about.length) % second.length]!,
  ];
}

/** Number of friendly or hostile messages after the first hint that make a character talk. */
const ENOUGH = 2;
/** Number of player messages that are considered. */
const LATELY = 40;

/** Summarizes how the player has treated the characters, and what they have mentioned. */
export function collectPlayerBehaviour({ messages }: Pick<Turn, 'messages'>) {
  const said = messages.filter(({ role, type }) => role === 'user' && type !== 'ooc').slice(-LATELY);
  const texts = said.map(textOfMessage);
  const marks = texts.map(text => findExpressedAttitudes(parseMessage(text)));
  const count = (mark: string) => marks.filter(all => all.includes(mark)).length;
  return { texts, kind: count('kind') + count('honest'), hard: count('rude') + count('pressing') };
}

type Dealings = ReturnType<typeof collectPlayerBehaviour>;

/** Whether the player already knows the secret: "You filled it with clover honey, didn’t you?" */
const isNamed = ({ about }: Secret, { texts }: Dealings, names: readonly string[]) => {
  const topics = mainWordsOf(about, names);
  const words = [...meaningfulWordsOf(texts.at(-1) ?? '')];
  const hits = topics.filter(topic => words.some(word => isSameOrRelatedWord(word, topic))).length;
  return hits >= 2 && hits >= topics.length * 0.5;
};

/** Whether the player has shown, said or given what makes the character talk. */
const isUnlocked = (
  { keys, name }: CompiledCharacter,
  { texts }: Pick<Dealings, 'texts'>,
  names: readonly string[] = [],
) => {
  const isCalled = (text: string, one: string) => text.toLowerCase().includes(one.toLowerCase().split(' ')[0]!);
  return texts.some(text => {
    // Friendly words count only for the character who hears them.
    const isForOther = !isCalled(text, name) && names.some(one => one !== name && isCalled(text, one));
    return keys.some(key => ((key.topics.length > 0 && !key.isAsked) || !isForOther) && isTalkConditionMet(key, text));
  });
};

/** Whether the character refuses to tell any secret for now. */
export const isRefusingAllSecrets = (person: CompiledCharacter, dealings: Dealings) =>
  person.isShut === true && !isUnlocked(person, dealings);

/** Returns the line for each secret at this point: a hint, a refusal or the secret itself. */
export function currentSecretLines(
  person: CompiledCharacter,
  dealings: Dealings,
  isTold: (text: string) => boolean,
  names: readonly string[],
): { secret: Secret; line: string }[] {
  const { secrets } = person;
  const isShut = isRefusingAllSecrets(person, dealings);
  const isOpen = isUnlocked(person, dealings, names);
  const said = [...meaningfulWordsOf(dealings.texts.at(-1) ?? '')];
  return secrets.map(secret => {
    const starts = secret.hints.slice(0, -1);
    const isHinted = secret.hints.some(isTold);
    const start = starts.find(hint =>
      mainWordsOf(hint.split('?')[0]!).some(topic => said.some(word => isSameOrRelatedWord(word, topic))),
    );
    // The first hint needs a subject that the player has mentioned.
    const left = [
      ...(isHinted || !start ? [] : [start]),
      ...secret.hints.slice(-1),
      ...(starts.some(isTold) ? [] : [secret.refusal]),
    ].filter(hint => hint && !isTold(hint));
    const isEarned =
      !person.isGuilty &&
      (isOpen ||
        isNamed(secret, dealings, names) ||
        (!isShut &&
          !secret.isShut &&
          (!left.length || (isHinted && (dealings.kind >= ENOUGH || dealings.hard >= ENOUGH)))));
    return { secret, line: isEarned || isTold(secret.told) ? secret.told : (left[0] ?? secret.refusal) };
  });
}

/** Splits a spoken line into speaker and sentences: “I’m a nurse,” says Maureen. “He asked for the roof book.” */
const speech = /^“([^”]+?),?” says ([^.“”]{2,40})\.(?: “(.+)”)?$/s;

/** Returns only the sentences that answer the question. */
function narrowed(text: string, about: readonly string[]): string {
  const [, first = '', who = '', rest = ''] = speech.exec(text) ?? [];
  if (!rest) return text;
  const all = [/[.!?…]$/.test(first) ? first : `${first}.`, ...splitSentencesKeepingMarkup(rest)];
  const hits = all.map(
    one => mainWordsOf(one).filter(topic => about.some(word => isSameOrRelatedWord(word, topic))).length,
  );
  const max = Math.max(...hits);
  if (!max) return text;
  const chosen = all.filter(
    (one, i) => hits[i] === max || (hits[i - 1] === max && /^(?:It|He|She|They|That|This)\b/.test(one)),
  );
  return addSpeaker(
    chosen.join(' ').replace(/^(?:And|But|So) (\p{L})/u, (_, letter: string) => letter.toUpperCase()),
    who,
  );
}

/** Descriptions of a manner of speaking, which can't be narrated as a visible action. */
export const speakingMannerPattern =
  /\b(?:calls (?:everyone|everybody|people|you)|finishes (?:every|each)|comes to a subject|(?:speaks|talks) (?:little|a lot|less|loudly|in|with|like|constantly)|(?:says?|asks?|answers?) (?:[“‘]|so\b|precisely|only\b|little\b)|never (?:raises|swears|says)|counts people|changes? the (?:topic|subject)|easy to talk to)/;

/** Uses no regular expression, because a character can have thousands of entries. */
function isNameIn(key: string, text: string): boolean {
  const name = upperFirst(key);
  // An empty name would match everywhere and cause an endless loop.
  if (!name) return false;
  for (let at = text.indexOf(name); at >= 0; at = text.indexOf(name, at + 1))
    if (/[\p{Ll},] $/u.test(text.slice(0, at).slice(-2)) && !/^\p{L}/u.test(text.slice(at + name.length))) return true;
  return false;
}

/** Words that don't tell the subject of a question. */
const dull =
  /^(?:speaks?|spoken?|talk|told|tell|said|says?|asked|ask|kept|keep|quiet|sounds?|thing|things|know|known|knew|like|got|put|went|gone|half|clear|leave|left|seen|see|saw)$/;

/**
 * Returns the character's role at this point of the story. Secrets are not part of `knows`: they need a direct
 * question.
 */
export function createCurrentRole(
  person: CompiledCharacter,
  dealings: Dealings,
  kin: readonly string[],
): SampleCharacter {
  const { role, knowing, lines } = person;
  const isRehearsed = (text: string) => lines.some(({ told }) => told === text);
  // "Mum" also means the character with that name.
  const about = [...mainWordsOf(dealings.texts.at(-1) ?? ''), ...kin];
  return {
    ...role,
    says: { ...role.says, speech: [...(role.says?.speech ?? []), ...role.does.filter(text => text.includes('“'))] },
    knows: Object.fromEntries(
      // Other facts are found by the search in `Facts`.
      Object.entries(role.knows)
        .filter(([, text]) => knowing.includes(text) || isRehearsed(text))
        .map(([keys, text]) => {
          // Mentioning a name alone is no question about everything known of that character.
          const isMore =
            !keys.split('|').some(key => isNameIn(key, text) && about.includes(key)) ||
            keys
              .split('|')
              .some(
                key => !dull.test(key) && !isNameIn(key, text) && about.some(word => isSameOrRelatedWord(word, key)),
              );
          const asked = keys
            .split('|')
            .filter(key => !dull.test(key) && (isMore || !isNameIn(key, text)))
            .join('|');
          return [asked || keys, knowing.includes(text) ? narrowed(text, about) : text];
        }),
    ),
  };
}
