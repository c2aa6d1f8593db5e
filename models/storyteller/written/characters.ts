/*
 * Sorts an author's free text about a character into what a story can use: facts, looks, reactions
 * to a subject and conditions for secrets. parseStoryCharacter first settles the name and pronoun,
 * because the example dialogue and the sentences after it need them. Each sentence then gets its
 * subject, is addressed to the player and goes through add, which fills the lists of one shared
 * result object. The role is put in last, since it needs only the joined text and the dialogue.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { Character } from '@/types/character';
import type { SampleCharacter } from '../../../world/story';
import { findFirstPronoun, genderImpliedByWords, lowerFirst, upperFirst } from '../../language/pronouns';
import { narrationNameOf } from '../names';
import { isAnimal, isLivingBeing } from '../reading';
import type { StoryFact } from './facts';
import { addressSentenceToPlayer } from './plot';
import { isSentence, kindOfStatement } from './statementKinds';
import { type StoryTextSentence, splitAuthorText, splitTextIntoSentences, toTypographicQuotes } from './statements';
import { isThirdPerson } from './verbForms';

/** A line from the author's example dialogue, and the player's line that it answers. */
interface ExampleLine {
  to: string;
  narration: string;
}

export interface ParsedStoryCharacter {
  role: SampleCharacter;
  short: string;
  names: string[];
  pronoun?: 'he' | 'she';
  looks: string[];
  facts: StoryFact[];
  lines: ExampleLine[];
  /** Reactions to a subject: "Gets quiet when someone mentions Ines". */
  cues: { topic: string; narration: string }[];
  /** What the player has to do before the character tells secrets. */
  conditions: string[];
}

/** Adds the speaker after the first sentence: “Yes,” says Edith. “It’s hot.” */
export function addSpeakerToLine(said: string, name: string): string {
  // Inner quotes become single ones, so that the double quotes added below stay the only ones
  // around speech.
  const text = said
    .trim()
    .replace(/\s+/g, ' ')
    .replace(/“([^“”]*)”/g, '‘$1’');
  const [first = text, ...rest] = splitTextIntoSentences(text);
  // “Yes.” becomes “Yes,” and “Yes” also gets a comma, while “Really?” keeps its mark.
  const begun = first.replace(/\.$/, ',').replace(/(?<=[^.!?,…])$/, ',');
  return `“${begun}” says ${name}.${rest.length ? ` “${rest.join(' ')}”` : ''}`;
}

/**
 * Reads one row at a time. A player's row is only remembered in `to`; the next row of the
 * character takes it and clears it, so a second answer in a row has an empty `to`. Of several
 * player rows in succession, the last one counts.
 */
function parseExampleDialogue(
  written: string | null | undefined,
  { short, pronoun }: Pick<ParsedStoryCharacter, 'short' | 'pronoun'>,
) {
  const lines: ExampleLine[] = [];
  let to = '';
  // A replacement function is used because a plain string would give special meaning to a dollar
  // sign in the name.
  for (const row of (written ?? '').replaceAll('{{char}}', () => short).split('\n')) {
    const text = toTypographicQuotes(row.replace(/<[^<>]*>/g, '')).trim();
    const [, speakerName = '', rest = text] = /^([^:“*]{1,40}):\s*(.+)$/s.exec(text) ?? [];
    if (/^(?:\{\{user\}\}|you|user|(?:the )?player)$/i.test(speakerName)) {
      to = rest.replace(/[“”*]/g, '');
      continue;
    }
    if (!/\p{L}/u.test(rest)) continue;
    const isQuoted = rest.includes('“');
    // Splitting with a capturing group puts the text between asterisks at the odd positions. For
    // Edith, “*rubs her neck* It’s hot.” ends as: Edith rubs her neck. “It’s hot.”
    const pieces = rest.split(/\*([^*]+)\*/).map((piece, i) => ({ piece: piece.trim(), isAction: i % 2 === 1 }));
    const sentences = pieces
      .filter(({ piece }) => piece)
      .map(({ piece, isAction }, i) => {
        const isBare = /^“[^“”]+”$/.test(piece);
        // In a row that has quotes, text that is not one single quote is finished narration and
        // stays as it is.
        if (!isAction && isQuoted && !isBare) return piece;
        if (!isAction)
          return i ? `“${piece.replace(/[“”]/g, '')}”` : addSpeakerToLine(piece.replace(/[“”]/g, ''), short);
        const sentence = /[.!?…]$/.test(piece) ? piece : `${piece}.`;
        // In "*rubs his neck*" the subject is missing.
        const isOpen = isThirdPerson(sentence.split(' ')[0]!);
        const [first = '', ...others] = sentence.split(' ');
        const named = i || first.toLowerCase() !== pronoun ? sentence : [short, ...others].join(' ');
        return isOpen ? `${short} ${lowerFirst(sentence)}` : upperFirst(named);
      });
    lines.push({ to, narration: sentences.join(' ') });
    to = '';
  }
  return lines;
}

/**
 * “She’s got a key” becomes “Edith has got a key”, “She’s tired” becomes “Edith is tired”, “Her
 * coat is torn” becomes “Edith’s coat is torn” and “Keeps bees in town” becomes “Edith keeps bees
 * in town”. Without a known pronoun, “it” is taken as the subject.
 */
function addSubjectName(text: string, short: string, pronoun: ParsedStoryCharacter['pronoun']): string {
  const [first = '', second = '', third = ''] = text.split(' ');
  const subject = first.toLowerCase().replace(/’s$/, '');
  if (subject === (pronoun ?? 'it'))
    return `${short}${text.slice(subject.length).replace(/^’s (got|been)?/, (_, had) => (had ? ` has ${had}` : ' is '))}`;
  if (/^(?:His|Her)$/.test(first) && findFirstPronoun(first) === pronoun)
    return `${short}’s${text.slice(first.length)}`;
  const isOpen =
    (isThirdPerson(first) && /^[\p{Ll}\d“]/u.test(second) && !/^(?:and|or|of|with)$/.test(second)) ||
    (/^(?:Always|Never|Often|Sometimes|Usually|Secretly)$/.test(first) && isThirdPerson(second) && third !== '');
  return isOpen ? `${short} ${lowerFirst(text)}` : text;
}

const somebody = '(?:someone|somebody|anyone|anybody|you|people|they|\\{\\{user\\}\\}|the player)';
const mentioning = `(?:when(?:ever)?|if) ${somebody} (?:mentions?|asks? (?:(?:him|her|them) )?about|talks? about|brings? up)`;
/**
 * The reaction stands before the subject here, and after it in cueBefore: “When you mention the
 * mill, she goes pale.”
 */
const cueAfter = new RegExp(`^(.+?),? ${mentioning} ([^,.;]+)\\.$`, 'iu');
const cueBefore = new RegExp(`^${mentioning} ([^,.;]+?),? (?:he|she) ([^,;]+)\\.$`, 'iu');

/**
 * Prefers a noun from the first sentence, such as “teacher” in “A retired teacher from the
 * village”. Otherwise age and pronoun decide: “12, shy” with “she” gives “girl|kid”. Without a
 * noun or a pronoun there is no alias.
 */
function findNounAsAlias(intro: string, pronoun: ParsedStoryCharacter['pronoun']): { alias?: string } {
  const [, noun = ''] =
    /^(?:(?:the|an?) )?(?:\p{Ll}+ ){0,2}?(\p{Ll}{3,})(?=[,.]| (?:of|at|from|in|with)\b)/iu.exec(intro) ?? [];
  const alias = noun.toLowerCase();
  if (/^(?:boy|girl)$/.test(alias)) return { alias: `${alias}|kid` };
  if (isLivingBeing(alias) || /(?:er|man|woman)$/.test(alias)) return { alias };
  const isChild = /^(?:\p{L}+ )?(?:[3-9]|1\d|six|seven|eight|nine|ten|eleven|twelve|\p{L}+teen)\b/iu.test(intro);
  const isYoung = /^(?:2\d|twenty)/i.test(intro);
  const nouns = { he: isChild ? 'boy|kid' : isYoung ? 'young man' : 'man', she: isChild ? 'girl|kid' : 'woman' };
  return pronoun ? { alias: nouns[pronoun] } : {};
}

const conditionForSecret =
  /\b(?:will not|won’t|never|refuses to|does(?: not|n’t)|only) (?:\p{L}+ ){0,2}(?:talks?|tells?|speaks?|admits?|says?|reveals?)\b.*?\b(?:unless|until|if|when|after) (.+)\.$|(?:will|’ll) tell (?:you|everything|the truth) if (.+)\.$/u;

/**
 * A short first sentence that names an animal is enough, as long as the text has no word for
 * talking: “A goat with one horn.” is silent.
 */
const isUnableToSpeak = (about: string, intro: string) =>
  /\b(?:does(?:n’t| not)|can(?:’t|not)|never) (?:talk|speak)s?\b(?! (?:to|about|of|with)\b)|\bmute\b/.test(about) ||
  (!/\b(?:talk|speak|say)(?:s|ing)?\b/.test(about) &&
    intro.split(' ').length < 8 &&
    intro
      .toLowerCase()
      .split(/[^\p{L}]+/u)
      .some(isAnimal));

const nameWithTitle =
  /^(?:Dr|Mr|Mrs|Ms|Miss|Lord|Lady|Sir|Captain|Aunt|Uncle|Inspector|Professor|Sergeant|Reverend|Colonel|Doctor|Nurse|Major|General|Sister|Brother|Father|King|Queen|Prince|Princess)\.? \p{L}+$/u;

export function parseStoryCharacter(character: Partial<Character> & { _id: string }): ParsedStoryCharacter {
  const { _id, name = 'Somebody', promptDescription, description, descriptionSummary } = character;
  const isPart = promptDescription && description && promptDescription.includes(description.trim());
  const texts = [promptDescription, isPart ? undefined : description].filter(Boolean);
  // A name in capitals counts as mere styling only if the description does not use that spelling
  // itself.
  const isNameInCapitals = !/\p{Ll}/u.test(name) && !texts.join(' ').includes(name);
  // "Dr. Ilse Marrow" is also called "Dr. Marrow".
  const title = name.replace(/^(\S+) \p{L}+ (?=\p{L}+$)/u, '$1 ');
  const called = nameWithTitle.test(title)
    ? title
    : isNameInCapitals
      ? upperFirst(narrationNameOf({ name }).toLowerCase())
      : undefined;
  const short = narrationNameOf({ name, called });
  const written = (texts.join('\n\n') || descriptionSummary || '').replaceAll('{{char}}', () => short);
  const all = splitAuthorText(written);
  const about = all.map(({ text }) => text).join(' ');
  const implied = genderImpliedByWords(about.toLowerCase().split(/[^\p{L}/-]+/u));
  const pronoun = findFirstPronoun(about) ?? (implied === 'they' ? undefined : implied);
  const person = { short, pronoun };
  const lines = parseExampleDialogue(character.exampleDialogue, person);
  // Example dialogue in which the character speaks outweighs a description that sounds silent.
  const isSilent =
    isUnableToSpeak(about, all[0]?.text ?? '') && !lines.some(({ narration }) => narration.includes('” says '));
  const names = [...new Set([short, name, short.split(' ').at(-1)!])];
  // The role stays undefined while add runs, so add must not read it.
  const found: ParsedStoryCharacter = {
    ...person,
    names,
    role: undefined!,
    looks: [],
    facts: [],
    lines,
    cues: [],
    conditions: [],
  };
  // The subject goes in first, because add compares the beginning of a sentence with the short
  // name.
  for (const one of all) {
    const text = addressSentenceToPlayer(addSubjectName(one.text, short, pronoun));
    if (text) add(found, { ...one, text }, name);
  }
  found.role = {
    key: _id,
    name,
    ...(called && { called }),
    summary: descriptionSummary ?? '',
    ...findNounAsAlias(all[0]?.text ?? '', pronoun),
    about,
    does: isSilent ? lines.map(({ narration }) => narration) : [],
    knows: {},
    ...(isSilent && { isSilent: true, isWordless: true }),
  };
  return found;
}

/**
 * Participles and words such as “afraid” are excluded, so that “Edith is wounded and hides” is not
 * taken for a list of traits.
 */
const personalityPattern =
  /^\S+ (?:(?:speaks|talks|jokes|laughs|seems|knows about|calls)\b|is (?:a little |very |always )?(?!\p{L}+(?:ed|ing|en)\b|(?:an?|the|one|in|on|at|from|her|his|not|about|nearly|almost|also|only|afraid|dead|ill|due)\b)\p{Ll}+(?:,| and| to| but| with| rather)(?= |$))/u;

/**
 * Puts a sentence in at most one list, and the first test that fits decides. A sentence recognized
 * as a reaction or a condition returns before it could become a fact.
 */
function add({ short, looks, facts, cues, conditions }: ParsedStoryCharacter, one: StoryTextSentence, name: string) {
  const { label, block } = one;
  const text = one.text.replace(/(?<=\bwhen(?:ever)? )it(?:’s| is) mentioned\.$/, 'somebody mentions it.');
  // What the character likes or hates, with a label: "Likes: lemon cake".
  const taste = /\b(?:dislikes|hates|fears|likes|loves)$/.exec(label)?.[0];
  if (taste) {
    facts.push({ text: `${short} ${taste} ${lowerFirst(text)}`, block: `${name}-${block}` });
    return;
  }
  if (/\bage$/.test(label) && /^\d+\b/.test(text)) {
    facts.push({ text: `${short} is ${Number.parseInt(text, 10)}.`, block: `${name}-${block}` });
    return;
  }
  const [, does = '', after = ''] = cueAfter.exec(text) ?? [];
  const [, before = '', then = ''] = cueBefore.exec(text) ?? [];
  // If the text says "when somebody mentions it", the topic is the noun before "and": the fire in "She is ashamed of
  // the fire and gets angry when somebody mentions it".
  const [, topic = '', mood = ''] =
    (/^(?:it|this|that)$/.test(after) &&
      /(?<!\p{L})(\p{L}+)(?: (?:in|on|under|behind) \S{1,12} \p{L}{1,30})? and (\p{Ll}+s .{1,200})$/u.exec(does)) ||
    [];
  if (topic) cues.push({ topic: topic.toLowerCase(), narration: `${short} ${mood}.` });
  else if (after || before) {
    const narration = after ? `${does}.` : `${short} ${then}.`;
    if (narration.startsWith(`${short} `))
      cues.push({ topic: (after || before).replace(/^(?:the|an?|his|her) /i, '').toLowerCase(), narration });
  }
  if (after || before) return;
  const condition = conditionForSecret.exec(text)?.slice(1).find(Boolean);
  if (condition) {
    // Each alternative counts alone, and only its first part is kept: “you pay her or help her and
    // stay” gives “you pay her” and “help her”.
    conditions.push(...condition.split(/,? or (?:if |when )?/).map(one => one.split(' and ')[0]!));
    return;
  }
  // "He will never admit that he likes you" and "She is loyal, blunt and proud" are instructions for the storyteller,
  // not text for players.
  if (/\b(?:never|won’t|will not) (?:admits?|tells?|says?)\b/.test(text) || personalityPattern.test(text)) return;
  const kind = kindOfStatement(one);
  if (kind === 'ending' || kind === 'direction') return;
  // Without a label, a fragment counts as looks only until the first fact is stored.
  const isOfLooks = /\b(?:looks?|appearance|description)\b/.test(label) || (!label && !facts.length);
  if (!isSentence(text) || !new RegExp(`^${escapeRegExp(short)}(?:’s)? `).test(text)) {
    // Values such as "Age: 40" are not sentences, so they can't be told.
    if (kind === 'open' && isOfLooks && looks.length < 2) {
      looks.push(text);
      return;
    }
    if (!isSentence(text) || !/^(?:There|The|His|Her|It|An?)\b/.test(text)) return;
  }
  // Secrets are stored with the other facts and only marked as hidden.
  facts.push({ text, block: `${name}-${block}`, isHidden: kind === 'secret' });
}
