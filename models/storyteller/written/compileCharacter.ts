/*
 * Turns an author's description, summary and example dialogue into a compiled character who can
 * answer questions, keep secrets and show habits. compileCharacter settles name, voice and pronoun
 * first, because rewriting a sentence in the character's own words needs them. Statements under
 * known section headings are stored next; the others, and whatever those sections hand back, go
 * through the labels or through learn. All these steps add to the same person and role objects.
 * The summary and the dialogue follow, and the clean-up for wordless and closed characters has to
 * come last, since it works on the finished answers.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { Character } from '@/types/character';
import { table } from '../../../kit/table';
import type { SampleCharacter } from '../../../world/story';
import { genderImpliedByWords, pronounIn, upperFirst } from '../../language/pronouns';
import { narrationNameOf } from '../names';
import { isLivingBeing, isVerb } from '../reading';
import { isCharacterSectionHeading, storeSentenceBySection } from './characterSections';
import type { CompiledCharacter, Secret } from './compiledCharacter';
import { baseFormOfPresentVerb, type SentenceSubject } from './grammaticalPerson';
import { isInPastTense, isSecret, isSecretsHeading, isStorytellerInstruction, mainWordsOf } from './statementKinds';
import { labelToSentence, removeTitlePeriods, type Statement, splitAuthorText, splitEnumeration } from './statements';
import {
  addSpeaker,
  createCharacterVoice,
  parseExampleDialogue,
  toCharactersOwnWords,
  toOwnWordsAsObject,
} from './voice';

const looks =
  /\b(?:hair|eyes|beard|glasses|scar|tattoos?|freckles|tall|skinny|muscular|slim|wears?|wearing|dressed|skin|moustache|ears?|uniform|build|looks like)\b/i;
const speech =
  /\b(?:speaks?|talks) (?:in|with|like|very|slowly|softly|quietly|fast|loudly|too|a lot|only in)\b|\bvoice\b|\baccent\b|\bsays? [“‘]|\bswears?\b|\bcalls (?:everyone|everybody|people|you|them)\b|\bstutters?\b|\bwhispers\b/i;
/**
 * The trait has to follow the verb directly or after words like “very”: “Odo is quite shy” fits,
 * “Odo is a shy man” does not.
 */
const temper =
  /^(?:\p{Lu}\p{L}+|he|she|they|it)(?:’s| is| are| can be| seems) (?:(?:a bit|very|quite|really|always|usually|often|also|not|both|so) )*(?:gruff|dry|kind|shy|greedy|cowardly|loyal|calm|polite|caring|funny|brave|quiet|loud|grumpy|cheerful|cold|warm|sarcastic|stubborn|proud|nervous|clever|smart|gentle|rude|strict|serious|playful|arrogant|charming|patient|practical|tired|friendly|honest|cunning|confident|anxious|moody|witty|sweet|tough|lazy|curious|flirty|bitter|lonely|soft|protective|ambitious|cheeky|blunt|reserved|wise)\b/iu;
/**
 * Under these labels whole sentences are expected, so a missing subject is still added; other
 * labels keep their text as it is.
 */
const ofPast = /^(?:past|back|histor|story|life|secret)/;
/**
 * The next word has to begin with a small letter, which keeps names such as “Will Marsh” out, and
 * a question mark anywhere later rules the text out.
 */
const subjectless =
  /^(?:(?:Only|Left|Came|Moved|Worked|Killed|Stole|Found|Served|Born|Once|Is|Has|Does|Can|Will|Won’t|Can’t|Doesn’t|Isn’t|Never|Always|Wants|Claims|Says|Knows|Keeps|Hides|Has|Lives|Works|Runs|Draws|Talks|Hates|Loves|Eats|Drinks|Likes|Speaks|Believes|Thinks|Owns|Owes|Saw|Lost|Grew|Was|Used) )(?!.*\?)\p{Ll}/u;
/** Sentences that only list character traits: "She is bossy, vain and always hungry". */
const onlyLike =
  /^(?:\p{Lu}\p{L}+|He|She|They|It)(?:’s| is| are) (?!.*\b(?:an?|the|in|on|at|of|from|with|to|who|that|\p{L}+ing|\d+|there|here|married|dead|afraid|scared|infected|alive)\b)[^.]{3,80}\.?$/u;
const habit =
  /\b(?:always|often|constantly|tends to|likes to|has a habit of|when (?:he|she|they|it)(?:’s| is| are)? \p{L}+)\b|\b(?:hums|fidgets|fiddles|taps|bites|chews|counts|plays with|twirls|rubs|whistles|sighs|mutters|winks)\b/iu;
const kin =
  /\b(?:mother|father|mum|mom|dad|parents?|brother|sister|son|daughter|wife|husband|children|kids|family|grandmother|grandfather|uncle|aunt)\b/i;

/**
 * Tested one after another in compileCharacter, so the order there decides for a label that fits
 * twice: “loves and hates” counts as dislikes.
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

/** In words: longer habits can't be narrated as a small action. */
const LONGEST_HABIT = 13;

const evasive =
  /\b(?:not|n’t|rather not) (?:\p{L}+ ){0,3}(?:talk|discuss|speak)\b|\bask (?:me )?(?:something|anything) else\b|\bnone of your\b|\bnever mind\b|\bforget it\b|\bchange the subject\b/iu;

/**
 * “tea, cats and old maps.” gives “tea”, “cats” and “old maps”.
 */
const listOf = (text: string) => text.replace(/\.$/, '').split(/, (?:and )?| and |; /);
/** Adds the base form of verbs, so that "I draw doors" answers a question with "drawing". */
const keysOf = (text: string, names: readonly string[], more = '') =>
  [
    ...mainWordsOf(text, names).flatMap(word => {
      const verb = baseFormOfPresentVerb(word);
      return verb !== word && isVerb(verb) ? [word, verb] : word;
    }),
    ...(more ? [more] : []),
  ].join('|');

/** Titles that are part of the usual name: "Father Coral" is never just "Father". */
const ranked =
  /^(?:Father|Mother|Sister|Uncle|Grandma|Grandpa|Queen|King|Prince|Princess|Baron|Baroness|Count|Judge|Sheriff|Deputy|Officer|Detective|Agent|Nurse|Saint|Mayor|Widow|Reverend|Pastor|Duke|Duchess|Emperor|Empress|Farmer|Coach|President|General|Major|Constable|Big|Black|Little) \p{Lu}/u;

/**
 * After these titles the first name is used, after the others in ranked the last name: “Father Tom
 * Reed” becomes “Father Tom”, “Judge Ann Whitlock” becomes “Judge Whitlock”.
 */
const ofFamily =
  /^(?:Father|Mother|Sister|Brother|Uncle|Aunt|Grandma|Grandpa|Reverend|Pastor|Saint|Queen|King|Prince|Princess)$/;

/** Returns the usual name of a character with a title: "Ade" for "Reverend Ade", but "Judge Whitlock". */
function calledFor(name: string): string {
  const [job = '', ...others] = name.split(' ');
  // "Ambassador Fontaine" has no first name.
  const isJob = others.length === 1 && isLivingBeing(job.toLowerCase()) && narrationNameOf({ name }) === job;
  if (isJob) return name;
  if (!ranked.test(name)) return narrationNameOf({ name });
  const [rank = '', ...own] = name.split(' ');
  // A title with a single name stays whole, and so does a name with “of”, “the” or “and”, which
  // has no last name to pick.
  return own.length < 2 || / (?:of|the|and) /.test(name)
    ? name
    : `${rank} ${ofFamily.test(rank) ? own[0] : own.at(-1)}`;
}

/** If the author uses the last name alone more often, it is the usual name: "Rose" for "Calamity Rose". */
function calledAs(name: string, usual: string, about: string): string {
  const last = name.split(' ').at(-1)!;
  if (last === name || !/^\p{Lu}\p{Ll}{2,}$/u.test(last) || /^(?:Mrs?|Ms|Miss|Dr|Aunt|Uncle|The)\b/.test(usual))
    return usual;
  // Full names are removed first, so that only separate uses count. The letter checks on both
  // sides keep “Rose” from being found in “Roseanne”.
  const count = (one: string) =>
    about.replaceAll(name, '').split(new RegExp(`(?<!\\p{L})${escapeRegExp(one)}(?!\\p{L})`, 'u')).length - 1;
  // The last name must be more frequent than the usual name and than its first word; a tie changes
  // nothing.
  return count(last) > count(usual) && count(last) > count(usual.split(' ')[0]!) ? last : usual;
}

/** Returns the name without its title: "Odo" for "Master Odo". */
const byRank = (name: string): string[] => {
  const [, own = ''] =
    /^(?:Master|Lord|Lady|Captain|Sir|Dr|Doctor|Professor|Miss|Mr|Mrs|Ms|Princess|Prince|Queen|King|Father|Sister|Brother|Aunt|Uncle|Old|Little|Big|Grandma|Grandpa)\.? (\p{Lu}\p{L}{2,})$/u.exec(
      name,
    ) ?? [];
  const [, rank = ''] =
    /^(Duchess|Duke|Queen|King|Baron|Baroness|Count|Countess|Captain|Ambassador|Professor|Doctor|Mayor|Judge|Sheriff|Bishop|Chancellor) \p{Lu}/u.exec(
      name,
    ) ?? [];
  // “Captain Odo” gives “Odo” and “the Captain”, but “Judge Ann Whitlock” only “the Judge”,
  // because a name on its own is taken only from a title with one word after it.
  return [...(own ? [own] : []), ...(rank ? [`the ${rank}`] : [])];
};

/** Changes names in capitals to normal spelling: "JOSUNE". */
export const capitalsToNormalSpelling = (name: string) =>
  /\p{Lu}{3}/u.test(name) && !/\p{Ll}/u.test(name)
    ? name.replace(/(?<=\p{L})\p{Lu}+/gu, rest => rest.toLowerCase())
    : name;

const titles: Record<string, string> = table({
  dr: 'doctor',
  doctor: 'doctor',
  prof: 'professor',
  professor: 'professor',
  captain: 'captain',
  general: 'general',
  colonel: 'colonel',
  sergeant: 'sergeant',
  inspector: 'inspector',
  nurse: 'nurse',
  king: 'king',
  queen: 'queen',
  prince: 'prince',
  princess: 'princess',
  mayor: 'mayor',
  father: 'father',
  detective: 'detective',
});

/**
 * Returns a description by which a character can be addressed before their name is known: "the cook", "Owner of the
 * Miramar".
 */
function aliasIn(summary: string | null | undefined, name: string): { alias?: string } {
  const title = titles[/^(\p{L}+)\.? /u.exec(name)?.[1]?.toLowerCase() ?? ''];
  const [, job = ''] =
    /^(?:the |an? )?(?:\p{Ll}+ ){0,2}?(\p{L}{3,})(?=$|[.,]| (?:of|in|at|from|with|who|on|for)\b)/iu.exec(
      summary ?? '',
    ) ?? [];
  const called = job.toLowerCase();
  // Some summaries consist only of a job: "The vicar. New."
  const isSaidAlone = /^the \p{L}+[.,]/iu.test(summary ?? '');
  const isJob = isSaidAlone || isLivingBeing(called) || /(?:er|or|ist|man|woman|ess|smith|keeper)$/.test(called);
  // “Captain Odo” with the summary “Baker at the harbour” gives “captain|baker”. The set prevents
  // “nurse|nurse” when title and job agree.
  const alias = [...new Set([title, isJob && called].filter(Boolean))].join('|');
  return alias ? { alias } : {};
}

/** Changes a description so that the player is "you". */
type Addressed = (text: string) => string;

/** Creates a character from the author's texts: what they tell, do and hide, and how they speak. */
export function compileCharacter(
  character: Partial<Character> & { _id: string },
  addressed: Addressed,
  cast: readonly string[],
  /** Other texts about the character. They may be the only ones with a pronoun. */
  elsewhere = '',
): CompiledCharacter {
  const name = character.name ?? 'Somebody';
  // Removes the period in "Ms. Ember", which would look like the end of a sentence.
  const usual = capitalsToNormalSpelling(removeTitlePeriods(calledFor(removeTitlePeriods(name))));
  const { promptDescription: forTeller, description: forReaders } = character;
  // The public description often repeats a part of the private one.
  const isPart = forTeller && forReaders && forTeller.includes(forReaders.trim());
  // Uses `usual` for the placeholder, because `short` is only found by counting names in this
  // finished text. The summary is a fallback for characters without any description.
  const about = (
    [...new Set([forTeller, isPart ? undefined : forReaders].filter(Boolean))].join('\n\n') ||
    character.descriptionSummary ||
    ''
  ).replaceAll('{{char}}', () => usual);
  const short = calledAs(name, usual, `${about}\n${elsewhere}`);
  const said = parseExampleDialogue(character.exampleDialogue, name);
  const voice = createCharacterVoice(name, said, about);
  const words = about.toLowerCase().match(/[\p{L}/-]+/gu) ?? [];
  // Needs both a machine word and a sentence that begins with “It”; otherwise a woman who owns a
  // robot would become “it”.
  const isThing =
    /\b(?:computer|robot|ai|machine|android|ship’s computer)\b/i.test(about) && /(?:^|[.!?] )It\b/.test(about);
  // The first source with a result wins: the character's own text, then words that imply a gender,
  // then other texts, and “they” in the own text last.
  const pronoun: SentenceSubject['pronoun'] = isThing
    ? 'it'
    : (pronounIn(about) ??
      genderImpliedByWords(words) ??
      pronounIn(elsewhere) ??
      (/\bthey\b/i.test(about) ? 'they' : undefined));
  const meant = {
    name,
    names: [removeTitlePeriods(name), name, capitalsToNormalSpelling(name), short, ...byRank(name)].filter(
      (one, i, all) => one && all.indexOf(one) === i,
    ),
    pronoun,
  };
  const others = cast.filter(one => one !== name);
  const role: SampleCharacter = {
    key: character._id,
    name,
    ...(short !== narrationNameOf({ name }) && { called: short }),
    ...aliasIn(character.descriptionSummary, name),
    summary: character.descriptionSummary ?? '',
    about: splitAuthorText(about.slice(0, 4000))
      .map(({ text }) => addressed(text))
      .join(' '),
    does: [],
    knows: {},
    asked: {},
    says: {},
  };
  const person: CompiledCharacter = {
    role,
    name,
    short,
    meant,
    voice,
    lines: said,
    secrets: [],
    keys: [],
    knowing: [],
    reasons: [],
    worries: [],
    unknown: [],
    evasions: [],
  };
  const say = (text: string) => addSpeaker(text, short);
  const own = (text: string) => toCharactersOwnWords(text, meant, voice, others);
  // Secrets may also be about something done to the character.
  const ownSecret = (text: string) => own(text) ?? toOwnWordsAsObject(text);
  const appearance: string[] = [];

  // “Tall, dark hair, a limp.” becomes three statements, each passed through labelToSentence.
  // Labelled text, text with a subject and lists with an item of six words or more stay whole.
  const listed = (one: Statement): Statement[] => {
    const items = one.text.replace(/\.$/, '').split(/, (?:and )?/);
    const isList =
      !one.label &&
      items.length > 1 &&
      items.every(item => item.split(' ').length < 6) &&
      !/^(?:He|She|They|It|You|I|There|\p{Lu}\p{Ll}+ (?:is|was|has|had)) /u.test(one.text) &&
      !one.text.startsWith(short);
    return isList ? items.map(item => ({ ...one, text: `${labelToSentence(short, item)}.` })) : [one];
  };
  /** Adds the missing subject: "Keeps the only key", "Won’t talk". */
  const withSubject = (text: string) =>
    subjectless.test(text) && !/^(?:Yes|This|Less|Always|Perhaps|Was)\b/.test(text)
      ? `${short} ${text[0]!.toLowerCase()}${text.slice(1)}`
      : text;
  // With a separate heading for secrets, learn goes by the headings alone; without one, it judges
  // each sentence by text and label.
  person.areSecretsApart = splitAuthorText(about).some(({ label = '' }) => isSecretsHeading(label));
  const isOfSheet = ({ label }: Statement) => isCharacterSectionHeading(label);
  const all = splitAuthorText(about).flatMap(splitEnumeration);
  // What a section doesn't use comes back as text and loses its label, so that the loop below
  // treats it like any other sentence and not by the old heading.
  const sheet = all.filter(isOfSheet).flatMap(one => {
    const left = storeSentenceBySection(
      person,
      { ...one, text: addressed(one.text) },
      { own, ownSecret, say, names: others, appearance },
    );
    return left ? { ...one, text: left, label: undefined } : [];
  });
  for (const { text, label = '' } of joined(
    [...all.filter(one => !isOfSheet(one)).flatMap(listed), ...sheet].map(one => ({
      ...one,
      text: addressed(one.label && !ofPast.test(one.label) ? one.text : withSubject(one.text)),
    })),
    pronoun === 'they',
  )) {
    const bare = text.replace(/\.$/, '');
    if (labels.age.test(label)) role.asked!.age ??= say(voice.isBroken ? text : `I’m ${bare}.`);
    else if (labels.temper.test(label)) hears(role, text, short);
    else if (labels.looks.test(label)) appearance.push(bare);
    else if (labels.dislikes.test(label))
      role.knows[keysOf(text, [name], 'hate|dislike|afraid')] = say(`${upperFirst(listOf(text).join('. '))}.`);
    else if (labels.likes.test(label))
      role.knows[
        keysOf(
          text,
          [name],
          'what do you like|what are you into|for fun|like|love|enjoy|hobby|hobbies|favourite|favorite|free time',
        )
      ] = say(
        listOf(text)
          .map(one => own(`${upperFirst(one)}.`) ?? `${upperFirst(one)}.`)
          .join(' '),
      );
    else if (labels.job.test(label)) role.knows['job|work|do for a living|what do you do'] = say(text);
    else learn(person, text, label, own, say, appearance);
  }
  // Characters can tell public facts about themselves.
  for (const { text } of splitAuthorText(character.descriptionSummary)) {
    // Only sentences with “he” or “she” in some form are tried here, and ??= keeps an answer that
    // the description has already given.
    const said = /\b(?:he|she|his|her|him)\b/i.test(text) && !isSecret(text) ? own(addressed(text)) : undefined;
    const keys = keysOf(text, [name]);
    if (said && keys) role.knows[keys] ??= say(said);
  }
  if (appearance.length)
    role.knows[`${short.toLowerCase()}&look|what do you look like|appearance`] =
      `{Who} lets you look. ${upperFirst(appearance.join(', '))}.`;
  // Example: "He doesn’t talk, he is a goat."
  if (
    /\b(?:does(?:n’t| not)|can(?:’t|not)|never) (?:talk|speak)s?(?:[.,;]| at all\b| and\b| because\b)/.test(
      about.replaceAll("'", '’'),
    )
  )
    Object.assign(role, { isSilent: true, isWordless: true });
  // An answer to a player's line is stored under the main words and under the whole line in plain
  // form: “Where’s the key?” adds “where's the key”. It replaces an earlier answer with the same
  // keys. Lines without a player's line become actions, evasions or an alibi.
  for (const line of said) {
    if (line.to)
      role.knows[
        [
          ...mainWordsOf(line.to, [name]),
          line.to
            .toLowerCase()
            .replace(/[^\p{L}\d’' ]/gu, '')
            .replaceAll('’', "'")
            .trim(),
        ].join('|')
      ] = line.told;
    else if (!line.said) role.does.push(line.told);
    else if (evasive.test(line.said)) person.evasions.push(line.told);
    else {
      if (/\bI was (?:in|at|on|with|home)\b/.test(line.said))
        role.knows['where were you|where you were|alibi'] = line.told;
      else role.does.push(line.told);
    }
  }
  delete role.knows[''];
  // Characters who can't speak need no spoken lines.
  if (role.isWordless)
    Object.assign(role, { knows: {}, asked: {}, says: {}, does: role.does.filter(text => !text.includes('“')) });
  // "Won't talk about last night unless somebody protects him" makes everything he has witnessed a secret.
  if (person.isShut && !person.secrets.length)
    for (const [keys, told] of Object.entries(role.knows))
      if (/\bI (?:saw|heard|know|found|watched|followed|was there)\b/.test(told)) {
        // The statement moves from answers to secrets, so it can't be told freely as well.
        // Object.entries has already copied the pairs, so deleting during the loop skips none.
        person.secrets.push(kept(told, told));
        delete role.knows[keys];
      }
  return person;
}

/** Joins sentences that can't be understood alone: "They’re in a shoebox" after "the letters". */
function joined(statements: readonly Statement[], areThey: boolean): Statement[] {
  const all: Statement[] = [];
  for (const one of statements) {
    const last = all.at(-1);
    // `before` is what stands between the subject and “them” or “their”. If it holds a plural that
    // is no verb, as “boys” in “He tells the boys their names”, the pronoun refers to that, and
    // the sentence can stand alone.
    const [, before] = /^(?:He|She)\b(.*?)\b(?:them|their)\b/.exec(one.text) ?? [];
    const isOpen =
      (/^(?:They(?:’re)?|It(?:’s)?|That|Those|These|This|All of them)\b/.test(one.text) &&
        !/^It (?:is|has|never|believes|speaks|calls|wants|knows)\b/.test(one.text)) ||
      // In "He collects their boots" the pronoun refers to the previous sentence.
      (before !== undefined &&
        !(before.match(/(?<!\p{Ll})\p{Ll}+s\b|\bevery\p{L}+|\ball\b/gu) ?? []).some(word => !isVerb(word)));
    // For a character called “they”, a sentence with “They” is about the character and not about
    // the previous sentence. Different labels or blocks are never joined.
    if (last && last.label === one.label && last.block === one.block && isOpen && !(areThey && /^They/.test(one.text)))
      last.text += ` ${one.text}`;
    else all.push({ ...one });
  }
  return all;
}

/** Adds the visible habits in a text to the character's actions. */
function hears(role: SampleCharacter, text: string, short: string) {
  if (habit.test(text) && /^(?:he|she|they|it) /i.test(text)) role.does.push(text.replace(/^\p{L}+/u, () => short));
}

const kept = (about: string, told: string): Secret => ({ about, told, hints: [], refusal: '' });

/**
 * The order of the tests matters, because a branch that fits usually returns. Conditions, secrets
 * and storyteller notes have to be caught before the last part, which makes an open answer of
 * whatever is left.
 */
function learn(
  person: CompiledCharacter,
  text: string,
  label: string,
  own: (text: string) => string | undefined,
  say: (text: string) => string,
  appearance: string[],
) {
  const { role, short, name, secrets, keys, unknown, meant } = person;
  const condition = /\b(?:unless|until|only (?:if|when|after)) (.+?)\.?$/i.exec(text)?.[1];
  const isKept =
    /\b(?:will not|won’t|never|refuses? to|would rather \p{L}+ than|does(?: not|n’t)(?: want to| like to)?|only|can(?:not|’t)) (?:\p{L}+ ){0,3}(?:talks?|tells?|speaks?|admits?|reveals?|says?|mentions?|discuss)\b/iu.test(
      text,
    );
  // “She won’t talk unless you mention the ferry” stores no fact but keys for the main words of
  // the condition, and closes the character with isShut.
  if (condition && isKept) {
    const isKind = /\b(?:kind|nice|friendly|gentle|polite|trusts?|honest|helps?|helped|likes?)\b/;
    // Any one of the subjects in the condition is enough.
    const topics = mainWordsOf(condition, [name, 'player', 'user']).filter(topic => !isKind.test(topic));
    keys.push(...topics.map(topic => ({ topics: [topic], marks: [] })));
    // Words about kindness are no topics, so “until she trusts you” adds a key with the marks
    // “kind” and “honest”. If the condition names honesty, only “honest” is listed.
    if (isKind.test(condition))
      keys.push({ topics: [], marks: /honest/.test(condition) ? ['honest'] : ['kind', 'honest'] });
    person.isShut = true;
    return;
  }
  // "She does not speak of it" makes the previous sentence a secret.
  const last = isKept && Object.keys(role.knows).at(-1);
  // Keys keep the order in which they were added, so the last one leads to the newest answer. It
  // is deleted there, or the secret could still be asked for openly.
  if (last && /\b(?:of|about) (?:it|that|this|them)\b/.test(text)) {
    secrets.push(kept(role.knows[last]!, role.knows[last]!));
    delete role.knows[last];
    return;
  }
  const forgotten =
    /\b(?:can(?:not|’t)|does(?: not|n’t)|no longer) (?:remembers?|knows?|recall) (?:how|what|who|why|where|that|anything about|about|his|her|their) ?(.+?)(?: and |,|\.|$)/i.exec(
      text,
    )?.[1];
  // From “He can’t remember where the boat sank” the main words of “the boat sank” are kept as
  // unknown.
  if (forgotten) {
    unknown.push(...mainWordsOf(forgotten, [name]));
    return;
  }
  // The character isn't aware of this, so it must not become something they tell.
  if (/\b(?:doesn’t|does not) (?:yet )?know (?:that )?(?:he|she|it|they|the|his|her|\p{Lu}\p{L}*)\b/u.test(text))
    return;
  const behind =
    /^(.{15,}?),? (?:but|and) (?:(?:he|she|they|it) )?(?:will not|won’t|never|refuses|would rather|does(?: not|n’t)|can(?:not|’t)) /iu.exec(
      text,
    )?.[1];
  // “She saw the mayor that night but won’t tell anyone” makes a secret of the part before “but”,
  // which needs at least 15 characters.
  if (isKept && behind && !speech.test(text)) {
    const told = own(`${behind}.`);
    secrets.push(kept(behind, told ? say(told) : `${behind}.`));
    return;
  }
  // Descriptions of speech, temper and lying tell the storyteller how to play the character; as
  // answers, they would make the character recite them.
  if (
    isKept ||
    isStorytellerInstruction(text, label) ||
    (speech.test(text) && !/\b(?:says|claims) (?:that )?(?:he|she|they|it)\b/i.test(text)) ||
    temper.test(text) ||
    onlyLike.test(text) ||
    /\b(?:lies|lying) (?:about|to|when)\b/.test(text)
  )
    return;
  // A claim is told as it is, whether it is true or not.
  const claimed =
    /^(?:[Hh]e|[Ss]he|[Tt]hey|[Ii]t|\p{Lu}\p{L}+) (?:says|claims|insists|swears|tells (?:everyone|everybody|people|you)) (?:that )?(?=(?:he|she|they|it|there|the|an?|his|her|their|nobody|everybody|nothing|\p{Lu}\p{L}+) )(.{8,})$/u.exec(
      text,
    )?.[1];
  if (claimed) {
    const said = own(upperFirst(claimed));
    // A claim that can't be put in the character's own words is dropped, because falling through
    // would state it as a fact.
    if (said) role.knows[keysOf(claimed, [name], 'what did you see|what happened|where were you')] = say(said);
    return;
  }
  // "The driver." names a job; "Big, cheerful." only lists traits.
  const isFragment =
    !/\b(?:is|are|was|were|has|have|had|will|can|do|does|did)\b|’s\b/.test(text) &&
    !text
      .split(' ')
      .slice(1)
      .some(word => isVerb(word.replace(/[.,]$/, '')));
  // “The driver.” is tried as “Odo is the driver.” and fills the answer to who they are, unless
  // one exists.
  if (isFragment && /^(?:The|An?) /.test(text)) {
    const job = own(`${short} is ${text[0]!.toLowerCase()}${text.slice(1)}`);
    if (job) role.asked!.who ??= say(job);
    return;
  }
  if (isFragment && !label) return;
  const told = own(text);
  const pronouns = meant.pronoun ? [meant.pronoun] : ['she', 'he', 'they'];
  const named = text.replace(new RegExp(`^(?:${pronouns.map(escapeRegExp).join('|')})\\b`, 'i'), () => short);
  if (person.areSecretsApart ? isSecretsHeading(label) : isSecret(text, label)) {
    secrets.push(kept(text, told ? say(told) : named));
    return;
  }
  if (looks.test(text) && !/\b(?:lost|because|since|gave|from)\b/.test(text)) {
    // Answers questions about visible things: "What’s that key round your neck?"
    if (told && /\bwears? \b/.test(text)) role.knows[keysOf(text, [name])] ??= say(told);
    // “She has red hair.” leaves “red hair”, which fits the list of looks.
    appearance.push(text.replace(/\.$/, '').replace(/^(?:he|she|they|it|\p{Lu}\p{L}+) (?:is|has|wears) /iu, ''));
    return;
  }
  // There is no return here, so a habit is both shown and told. “He always taps the table when he
  // is nervous.” becomes the action “Odo taps the table.”; results with fewer than three words, or
  // with LONGEST_HABIT words or more, are left out.
  if (habit.test(text) && !isInPastTense(text) && !/\byou\b/.test(text)) {
    const does = text
      .replace(/^When (?:he|she|they|it)(?:’s| is| are)? [^,]{2,30}?,? (?=(?:he|she|they|it) )/i, '')
      .replace(/^(?:he|she|they|it)\b/i, () => short)
      .replace(/ (?:when|while|whenever) (?:he|she|they|it)\b[^.]*/i, '')
      .replace(/ (?:always|often|constantly|usually) /, ' ');
    if (
      does.startsWith(short) &&
      does.split(' ').length > 2 &&
      does.split(' ').length < LONGEST_HABIT &&
      !/^\S+ (?:is|was|has)\b/.test(does)
    )
      role.does.push(does);
  }
  // Without own words the answer is narrated, and the name at its beginning turns into a pronoun,
  // because the sentence before it already has the character as its subject.
  const answer = told
    ? say(told)
    : `{Who} tells you. ${told === undefined && meant.pronoun ? text.replace(new RegExp(`^${escapeRegExp(short)}\\b`), () => upperFirst(meant.pronoun!)) : named}`;
  const past =
    /back|histor|past/.test(label) || /\b(?:came|moved|arrived|started|works? (?:at|in|for|as))\b/.test(text);
  // Facts about the past also answer general questions such as “your story”. Plain assignment lets
  // a later fact replace an earlier one with the same keys.
  role.knows[keysOf(text, [name], past ? 'doing here|how long have you been|your past|your story' : '')] = answer;
  // The same answer also serves the fixed questions, where the first fitting fact stays.
  if (/\byears old\b|\bis \d{1,3}\b/.test(text)) role.asked!.age ??= answer;
  if (kin.test(text)) role.asked!.family ??= answer;
  if (/\b(?:afraid|scared|fears?|terrified)\b/i.test(text)) role.asked!.fear ??= answer;
  if (/\b(?:wants?|dreams? of|hopes?|wishes|longs)\b/i.test(text)) role.asked!.want ??= answer;
  if (!role.asked!.who && /\b(?:has been|works?|runs?|owns?|teach\p{L}*|is (?:the|an?)|used to be)\b/u.test(text))
    role.asked!.who = answer;
}
