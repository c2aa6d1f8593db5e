/*
 * Turns a character record into a Person: a role with answers keyed by topic, and lists of what
 * that person keeps back, evades or doesn’t know. The description is split into statements, and
 * those that lean on the sentence before are joined to it. Statements under a known label go
 * straight to their place; the rest pass a chain of tests in which the first match mostly ends the
 * matter. Lines of example dialogue are filed last, over what the description gave. All steps
 * write into the same role and arrays, changed in place.
 */
import { literally } from '@/helpers/text/literally';
import type { Character } from '@/types/character';
import { genderOfWords, pronounIn } from '../../language/pronouns';
import type { Role } from '../../world/story';
import { calledName } from '../names';
import { isVerb } from '../reading';
import type { Meant } from './persons';
import { type Statement, statementsOf, withoutStops } from './statements';
import { isDirection, isOver, isSecret, topicsOf } from './telling';
import { inOwnWords, type Line, linesOf, spoken, type Voice, voiceOf } from './voice';

/** Somebody of a written story, as their author describes them. */
export interface Person {
  role: Role;
  name: string;
  short: string;
  /**
   * The names by which a plot’s sentences are matched to this person, and the pronoun by which a
   * following "She" is traced back to them.
   */
  meant: Meant & { name: string };
  voice: Voice;
  /**
   * Kept whole besides being sorted into the role, because a reply first looks here for a line
   * whose question resembles the one asked.
   */
  lines: Line[];
  /** What they keep to themselves until the story comes there, as they would say it or as it is told. */
  secrets: { about: string; told: string; evaded?: string }[];
  /** What has to be shown to them or named before they talk. */
  unlockedBy: string[];
  /** What they don’t know themselves. */
  unknown: string[];
  /** How they change the subject, in lines of their author’s. */
  evasions: string[];
}

const looks =
  /\b(?:hair|eyes|beard|glasses|scar|tattoos?|freckles|tall|skinny|muscular|slim|wears?|wearing|dressed|skin|moustache|ears?|uniform|build|looks like)\b/i;
const speech =
  /\b(?:speaks?|talks) (?:in|with|like|very|slowly|softly|quietly|fast|loudly|too|a lot|only in)\b|\bvoice\b|\baccent\b|\bsays? [“‘]|\bswears?\b|\bcalls (?:everyone|everybody|people|you|them)\b|\bstutters?\b|\bwhispers\b/i;
/**
 * Tied to the start of the sentence, so that it judges the person alone: "She is very kind" fits,
 * "Her brother is kind" doesn’t.
 */
const temper =
  /^(?:\p{Lu}\p{L}+|he|she|they|it)(?:’s| is| are| can be| seems) (?:(?:a bit|very|quite|really|always|usually|often|also|not|both|so) )*(?:gruff|dry|kind|shy|greedy|cowardly|loyal|calm|polite|caring|funny|brave|quiet|loud|grumpy|cheerful|cold|warm|sarcastic|stubborn|proud|nervous|clever|smart|gentle|rude|strict|serious|playful|arrogant|charming|patient|practical|tired|friendly|honest|cunning|confident|anxious|moody|witty|sweet|tough|lazy|curious|flirty|bitter|lonely|soft|protective|ambitious|cheeky|blunt|reserved|wise)\b/iu;
/** "She is bossy, vain and always hungry": nothing but what somebody is like. */
const onlyLike =
  /^(?:\p{Lu}\p{L}+|He|She|They|It)(?:’s| is| are) (?!.*\b(?:an?|the|in|on|at|of|from|with|to|who|that|\p{L}+ing|\d+|there|here|married|dead|afraid|scared|infected|alive)\b)[^.]{3,80}\.?$/u;
const habit =
  /\b(?:always|often|constantly|tends to|likes to|has a habit of|when (?:he|she|they|it)(?:’s| is| are)? \p{L}+)\b|\b(?:hums|fidgets|fiddles|taps|bites|chews|counts|plays with|twirls|rubs|whistles|sighs|mutters|winks)\b/iu;
const kin =
  /\b(?:mother|father|mum|mom|dad|parents?|brother|sister|son|daughter|wife|husband|children|kids|family|grandmother|grandfather|uncle|aunt)\b/i;

/**
 * Tested against a statement’s label without ignoring case, so labels have to come in lower case.
 */
const labels = {
  age: /^age/,
  looks: /appearance|looks|clothes|clothing|body|hair|eyes|height|outfit|species|gender|race/,
  temper: /personality|traits?|character|temper|speech|voice|speaking|manner|quirk/,
  likes: /^(?:likes|loves|hobb|interests|favou?rite)/,
  dislikes: /dislikes|hates|fears|afraid/,
  wants: /goal|wants|motivation|dream|desire/,
  job: /occupation|job|role|profession|work/,
};

const evasive =
  /\b(?:not|n’t|rather not) (?:\p{L}+ ){0,3}(?:talk|discuss|speak)\b|\bask (?:me )?(?:something|anything) else\b|\bnone of your\b|\bnever mind\b|\bforget it\b|\bchange the subject\b/iu;

/**
 * "Cats, tea and long walks." gives "Cats", "tea" and "long walks"; a comma followed by "and"
 * counts as one separator.
 */
const listOf = (text: string) => text.replace(/\.$/, '').split(/, (?:and )?| and |; /);
const upper = (text: string) => text.replace(/^\p{Ll}/u, letter => letter.toUpperCase());
/**
 * Joins the topics of a text into one key with "|" between the alternatives, with ready-made
 * questions at the end. Without topics or additions the key is empty.
 */
const keysOf = (text: string, names: readonly string[], more = '') =>
  [...topicsOf(text, names), ...(more ? [more] : [])].join('|');

/** Nobody is called "Father" alone who is Father Coral to everybody. */
const ranked =
  /^(?:Father|Mother|Sister|Uncle|Grandma|Grandpa|Queen|King|Prince|Princess|Baron|Baroness|Count|Judge|Sheriff|Deputy|Officer|Detective|Agent|Nurse|Saint|Big|Black|Little) \p{Lu}/u;

/** A description in which the player is "you". */
type Addressed = (text: string) => string;

/** Somebody as their author has them: what they tell of themselves, do and keep, and how they say it. */
export function personOf(
  character: Partial<Character> & { _id: string },
  addressed: Addressed,
  cast: readonly string[],
): Person {
  const name = character.name ?? 'Somebody';
  // "Ms. Ember" is called as texts about her are read.
  const short = withoutStops(ranked.test(name) ? name : calledName({ name }));
  // Equal descriptions count once, and the summary serves only if both are missing. The name is
  // put in by a function so that a "$" in it stays as written.
  const about = (
    [...new Set([character.promptDescription, character.description].filter(Boolean))].join('\n\n') ||
    character.descriptionSummary ||
    ''
  ).replaceAll('{{char}}', () => short);
  const said = linesOf(character.exampleDialogue, name);
  const voice = voiceOf(name, said, about);
  const words = about.toLowerCase().match(/[\p{L}/-]+/gu) ?? [];
  const isThing =
    /\b(?:computer|robot|ai|machine|android|ship’s computer)\b/i.test(about) && /(?:^|[.!?] )It\b/.test(about);
  // The order matters: a machine that is told of as "It" comes first, then a pronoun in the text,
  // then gendered words. A mere "they" comes last because it may mean other people.
  const pronoun: Meant['pronoun'] = isThing
    ? 'it'
    : (pronounIn(about) ?? genderOfWords(words) ?? (/\bthey\b/i.test(about) ? 'they' : undefined));
  // Empty names have to go: a plot’s sentences are searched with includes, and an empty name would
  // be found in all of them.
  const meant = {
    name,
    names: [withoutStops(name), name, short].filter((one, i, all) => one && all.indexOf(one) === i),
    pronoun,
  };
  const others = cast.filter(one => one !== name);
  // Only the first 4000 characters go into the running description, while the loop below learns
  // from the whole text. The empty maps and lists have to exist already, since later steps fill
  // them without checking.
  const role: Role = {
    key: character._id,
    name,
    ...(short !== calledName({ name }) && { called: short }),
    summary: character.descriptionSummary ?? '',
    about: statementsOf(about.slice(0, 4000))
      .map(({ text }) => addressed(text))
      .join(' '),
    does: [],
    knows: {},
    asked: {},
    says: {},
  };
  const person: Person = {
    role,
    name,
    short,
    meant,
    voice,
    lines: said,
    secrets: [],
    unlockedBy: [],
    unknown: [],
    evasions: [],
  };
  const say = (text: string) => spoken(text, short);
  const own = (text: string) => inOwnWords(text, meant, voice, others);
  const appearance: string[] = [];

  for (const { text, label = '' } of joined(
    statementsOf(about).map(one => ({ ...one, text: addressed(one.text) })),
    pronoun === 'they',
  )) {
    const bare = text.replace(/\.$/, '');
    if (labels.age.test(label)) role.asked!.age ??= say(voice.isBroken ? text : `I’m ${bare}.`);
    else if (labels.temper.test(label)) hears(role, text, short);
    else if (labels.looks.test(label)) appearance.push(bare);
    else if (labels.dislikes.test(label))
      role.knows[keysOf(text, [name], 'hate|dislike|afraid')] = say(`${upper(listOf(text).join('. '))}.`);
    else if (labels.likes.test(label))
      role.knows[
        keysOf(
          text,
          [name],
          'what do you like|what are you into|for fun|like|love|enjoy|hobby|hobbies|favourite|favorite|free time',
        )
      ] = say(
        listOf(text)
          .map(one => own(`${upper(one)}.`) ?? `${upper(one)}.`)
          .join(' '),
      );
    else if (labels.job.test(label)) role.knows['job|work|do for a living|what do you do'] = say(text);
    else learn(person, text, label, own, say, appearance);
  }
  // Written after the loop because labelled entries and single sentences both add to the list:
  // "tall" and "red hair" become "Tall, red hair."
  if (appearance.length)
    role.knows[`${short.toLowerCase()}&look|what do you look like|appearance`] =
      `{Who} lets you look. ${upper(appearance.join(', '))}.`;
  // A line with a question is filed under its topics and under the question itself, so "Where’s
  // the key?" also gives "where's the key". Lines without one are evasions, an alibi or something
  // to be seen doing.
  for (const line of said) {
    if (line.to)
      role.knows[
        [
          ...topicsOf(line.to, [name]),
          line.to
            .toLowerCase()
            .replace(/[^\p{L}\d’' ]/gu, '')
            .replaceAll('’', "'")
            .trim(),
        ].join('|')
      ] = line.told;
    else if (evasive.test(line.said)) person.evasions.push(line.told);
    else {
      if (/\bI was (?:in|at|on|with|home)\b/.test(line.said))
        role.knows['where were you|where you were|alibi'] = line.told;
      else role.does.push(line.told);
    }
  }
  // Statements without any topic all land under the empty key, each replacing the one before, so
  // what is left there answers no question.
  delete role.knows[''];
  return person;
}

/** "They’re in a shoebox" says nothing without the letters before it. */
function joined(statements: readonly Statement[], areThey: boolean): Statement[] {
  const all: Statement[] = [];
  for (const one of statements) {
    const last = all.at(-1);
    // What stands between the subject and "them" or "their". In "He collects their boots" that is
    // "collects", a verb and no plural noun, so the word must point to an earlier sentence.
    const [, before] = /^(?:He|She)\b(.*?)\b(?:them|their)\b/.exec(one.text) ?? [];
    const isOpen =
      (/^(?:They(?:’re)?|It(?:’s)?|That|Those|These|This|All of them)\b/.test(one.text) &&
        !/^It (?:is|has|never|believes|speaks|calls|wants|knows)\b/.test(one.text)) ||
      // "He collects their boots", and nobody in that sentence has any.
      (before !== undefined &&
        !(before.match(/(?<!\p{Ll})\p{Ll}+s\b|\bevery\p{L}+|\ball\b/gu) ?? []).some(word => !isVerb(word)));
    // Only neighbours with the same label and block are joined. For somebody called "they", an
    // opening "They" means the person and starts a statement of its own. The list holds copies, so
    // lengthening the last one leaves the input as it was.
    if (last && last.label === one.label && last.block === one.block && isOpen && !(areThey && /^They/.test(one.text)))
      last.text += ` ${one.text}`;
    else all.push({ ...one });
  }
  return all;
}

/** What a personality does to what is seen of somebody. */
function hears(role: Role, text: string, short: string) {
  if (habit.test(text) && /^(?:he|she|they|it) /i.test(text)) role.does.push(text.replace(/^\p{L}+/u, () => short));
}

function learn(
  { role, short, name, secrets, unlockedBy, unknown, meant }: Person,
  text: string,
  label: string,
  own: (text: string) => string | undefined,
  say: (text: string) => string,
  appearance: string[],
) {
  const condition = /\b(?:unless|until|only (?:if|when|after)) (.+?)\.?$/i.exec(text)?.[1];
  const isKept =
    /\b(?:will not|won’t|never|refuses? to|does(?: not|n’t)(?: want to| like to)?|only|can(?:not|’t)) (?:\p{L}+ ){0,3}(?:talks?|tells?|speaks?|admits?|reveals?|says?|mentions?|discuss)\b/iu.test(
      text,
    );
  // "She won’t talk until you show her the letter" yields the topics of "you show her the letter"
  // as what unlocks her, and no answer.
  if (condition && isKept) {
    unlockedBy.push(...topicsOf(condition, [name]));
    return;
  }
  const forgotten =
    /\b(?:can(?:not|’t)|does(?: not|n’t)|no longer) (?:remembers?|knows?|recall) (?:how|what|who|why|where|that|anything about|about|his|her|their) ?(.+?)(?: and |,|\.|$)/i.exec(
      text,
    )?.[1];
  if (forgotten) {
    unknown.push(...topicsOf(forgotten, [name]));
    return;
  }
  // The first part needs 15 characters: "He took the ledger from the safe, but he never talks
  // about it" leaves a secret, "He is shy and won’t talk" doesn’t and is dropped further down.
  const behind =
    /^(.{15,}?),? (?:but|and) (?:(?:he|she|they|it) )?(?:will not|won’t|never|refuses|does(?: not|n’t)|can(?:not|’t)) /iu.exec(
      text,
    )?.[1];
  // A manner of speaking is no secret, even if the sentence ends in "but never tells why".
  if (isKept && behind && !speech.test(text)) {
    const told = own(`${behind}.`);
    // Replies find a secret by its position in this list, so the order must not change once they
    // have begun to look things up.
    secrets.push({ about: behind, told: told ? say(told) : `${behind}.` });
    return;
  }
  // These sentences give no answer to any question; the role’s description still has them as far
  // as it reaches.
  if (
    isKept ||
    isDirection(text, label) ||
    (speech.test(text) && !/\b(?:says|claims) (?:that )?(?:he|she|they|it)\b/i.test(text)) ||
    temper.test(text) ||
    onlyLike.test(text) ||
    /\b(?:lies|lying) (?:about|to|when)\b/.test(text)
  )
    return;
  // What somebody claims is what they say, whatever is true.
  const claimed =
    /^(?:he|she|they|it|\p{Lu}\p{L}+) (?:says|claims|insists|swears|tells (?:everyone|everybody|people|you)) (?:that )?(?!so\b|no\b|yes\b|[“‘])(.{8,})$/iu.exec(
      text,
    )?.[1];
  if (claimed) {
    const said = own(upper(claimed));
    if (said) role.knows[keysOf(claimed, [name], 'what did you see|what happened|where were you')] = say(said);
    return;
  }
  // "The driver." says who somebody is; "Big, cheerful." only what they are like.
  const isFragment =
    !/\b(?:is|are|was|were|has|have|had|will|can|do|does|did)\b|’s\b/.test(text) &&
    !text
      .split(' ')
      .slice(1)
      .some(word => isVerb(word.replace(/[.,]$/, '')));
  // "The driver." becomes "Ember is the driver." and is then put in her own words, as the answer
  // to who she is unless there is one.
  if (isFragment && /^(?:The|An?) /.test(text)) {
    const job = own(`${short} is ${text[0]!.toLowerCase()}${text.slice(1)}`);
    if (job) role.asked!.who ??= say(job);
    return;
  }
  if (isFragment && !label) return;
  const told = own(text);
  const pronouns = meant.pronoun ? [meant.pronoun] : ['she', 'he', 'they'];
  const named = text.replace(new RegExp(`^(?:${pronouns.map(literally).join('|')})\\b`, 'i'), () => short);
  if (isSecret(text, label)) {
    secrets.push({ about: text, told: told ? say(told) : named });
    return;
  }
  // A scar "from the war" has a story behind it, so it goes on to become an answer instead of a
  // mere feature.
  if (looks.test(text) && !/\b(?:lost|because|since|gave|from)\b/.test(text)) {
    appearance.push(text.replace(/\.$/, '').replace(/^(?:he|she|they|it|\p{Lu}\p{L}+) (?:is|has|wears) /iu, ''));
    return;
  }
  // "She often hums when she is working." is shown as "Ember hums." There is no return here: the
  // full sentence becomes an answer as well.
  if (habit.test(text) && !isOver(text) && !/\byou\b/.test(text)) {
    const does = text
      .replace(/^When (?:he|she|they|it)(?:’s| is| are)? [^,]{2,30}?,? (?=(?:he|she|they|it) )/i, '')
      .replace(/^(?:he|she|they|it)\b/i, () => short)
      .replace(/ (?:when|while|whenever) (?:he|she|they|it)\b[^.]*/i, '')
      .replace(/ (?:always|often|constantly|usually) /, ' ');
    if (does.startsWith(short)) role.does.push(does);
  }
  // What can’t be put in the first person is narrated: "Ember keeps bees." turns into "{Who} tells
  // you. She keeps bees." if her pronoun is known.
  const answer = told
    ? say(told)
    : `{Who} tells you. ${told === undefined && meant.pronoun ? text.replace(new RegExp(`^${literally(short)}\\b`), () => upper(meant.pronoun!)) : named}`;
  const past =
    /back|histor|past/.test(label) || /\b(?:came|moved|arrived|started|works? (?:at|in|for|as))\b/.test(text);
  role.knows[keysOf(text, [name], past ? 'doing here|how long have you been|your past|your story' : '')] = answer;
  // One answer may serve several of these questions, and for each the earliest statement that fits
  // stays.
  if (kin.test(text)) role.asked!.family ??= answer;
  if (/\b(?:afraid|scared|fears?|terrified)\b/i.test(text)) role.asked!.fear ??= answer;
  if (/\b(?:wants?|dreams? of|hopes?|wishes|longs)\b/i.test(text)) role.asked!.want ??= answer;
  if (!role.asked!.who && /\b(?:has been|works?|runs?|owns?|teach\p{L}*|is (?:the|an?)|used to be)\b/u.test(text))
    role.asked!.who = answer;
}
