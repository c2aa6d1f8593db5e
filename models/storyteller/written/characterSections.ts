import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { upperFirst, withArticle } from '../../language/pronouns';
import { baseFormOf, findActionVerb, isLivingBeing, isVerb } from '../reading';
import type { CompiledCharacter } from './compiledCharacter';
import { baseFormOfPresentVerb } from './grammaticalPerson';
import { isStorytellerInstruction, mainWordsOf } from './statementKinds';
import type { Statement } from './statements';
import { closed, lowercaseFirstLetter } from './statements';
import { findTalkConditions, isSecretHandlingDescription } from './talkConditions';
import { addSpeaker } from './voice';

/** Kinds of sections in a character description, recognized by their headings. */
const parts = {
  keys: /\bmakes? (?:\p{L}+ )?(?:tell|talk|speak|open up|say)\b|how to (?:win|open|reach)/iu,
  secret: /\bsecrets?\b|\bhid(?:es|den|ing)\b/i,
  knows: /\bknows?\b|^knowledge/i,
  manner: /\b(?:personality|manners?|behaviou?r|prompt|habits?|how (?:he|she|they) (?:speaks?|talks?|acts?))\b/i,
  looks: /^(?:description|appearance|looks)$/i,
};

export const isCharacterSectionHeading = (label = '') => Object.values(parts).some(part => part.test(label));

/** In characters: maximum length of one spoken answer. */
const LONGEST = 300;

/** Adds the missing subject: "Corrects your grammar", "Used to sell carpets". */
export function addMissingSubject(text: string, short: string): string {
  if (/^Born\b/.test(text)) return `${short} was ${lowercaseFirstLetter(text)}`;
  const [first = '', second = ''] = text.replace(/[.,!?]/g, '').split(' ');
  const does = baseFormOfPresentVerb(first.toLowerCase());
  const isDoing =
    /^(?:Has|Is|Does|Can(?:not|’t)?|Will|Won’t|Was|Used|Never|Came|Left|Went|Took|Made|Gave|Knows|Keeps|Wants|Owns|Finds|Calls|Corrects|Straightens)$/.test(
      first,
    ) ||
    (/s$/.test(first) &&
      does !== first.toLowerCase() &&
      (isVerb(does) || findActionVerb(`${does} it`) !== undefined)) ||
    (/ed$/.test(first) && isVerb(baseFormOf(first.toLowerCase()))) ||
    (baseFormOf(first.toLowerCase()) !== first.toLowerCase() &&
      isVerb(baseFormOf(first.toLowerCase())) &&
      !/(?:s|ing)$/.test(first));
  return isDoing && (second === '' || /^[\p{Ll}\d{“]|^\p{Lu}/u.test(second))
    ? `${short} ${lowercaseFirstLetter(text)}`
    : text;
}

/** Verbs that describe nothing visible. */
const unseen =
  /^(?:be|is|has|have|want|know|speak|say|think|believe|seem|sound|hate|love|like|get|become|need|mean|can(?:not|’t)?|does(?:n’t)?|never|will|won’t|should|must|gets|handle|handles|hides?|used|was|had|feel|expect|wish|remember|understand|die)$/;

/** Turns "Pours tea into cups that are already full" into a small visible action. */
function habitOf(text: string, { short, meant }: CompiledCharacter): string | undefined {
  const they = meant.pronoun ?? 'they';
  const [, rest = ''] =
    new RegExp(
      `^(?:(?:Today|Tonight|These days|Now|At times|Sometimes),? )?(?:${[short, upperFirst(they), they].map(escapeRegExp).join('|')}) (.+)$`,
      'u',
    ).exec(text) ?? [];
  const [first = ''] = rest.replace(/^(?:still|always|often|sometimes|constantly) /, '').split(/[ ,.]/);
  const isNow = /^\p{Ll}+s$/u.test(first) && baseFormOfPresentVerb(first) !== first;
  if (!rest || !isNow || unseen.test(baseFormOfPresentVerb(first)) || unseen.test(first)) return undefined;
  // Conditions and consequences are left out: only the action itself is visible.
  const [seen = ''] = rest.split(/,? (?:when|if|until|unless|because|except|then|and then) |, but |[,;:] (?=says\b|“)/);
  const words = seen.replace(/,? (?:says?|worries|adds)\b[^,]*“[^”]*”.*$/u, '').replace(/[.,;:]$/, '');
  return words.split(' ').length > 1 && !/“[^”]*$|\bsays?\b/.test(words) ? `${short} ${words}.` : undefined;
}

/** Returns quoted phrases that the character often says: `says "ooh, that's clever"`. */
const sayings = (text: string) =>
  [
    ...text.matchAll(
      /(?:\b(?:says?|asks?|mutters?|adds?|shouts?|whispers?) |: )“([^”]{8,90})”(?! (?:where|instead|for|to mean))/g,
    ),
  ].map(([, said = '']) => upperFirst(said.replace(/,$/, '')));

const kin =
  /^(?:(?:One|Two|Three|An?|His|Her) )?(?:sons?|daughters?|wife|husband|brothers?|sisters?|child|children|twins?|mother|father)\b/i;

const isUnknown =
  /\b(?:does(?: not|n’t) (?:yet )?know|has(?: not|n’t) (?:yet )?(?:put|noticed|realised|realized|seen|understood)) ?(.*)$/u;

interface Tools {
  /** Returns the sentence in the character's own words, or undefined. */
  own: (text: string) => string | undefined;
  /** Returns a secret in the character's own words, or undefined. */
  ownSecret: (text: string) => string | undefined;
  say: (text: string) => string;
  names: readonly string[];
  appearance: string[];
}

/**
 * Stores a sentence according to its section. Returns the text if it still has to be handled like any other sentence.
 */
export function storeSentenceBySection(
  person: CompiledCharacter,
  { text: written, label = '', block }: Statement,
  tools: Tools,
): string | undefined {
  const { role, short, name, secrets, keys, unknown } = person;
  const { own, say, appearance } = tools;
  const text = addMissingSubject(written, short);
  const names = [...tools.names, name];
  if (parts.secret.test(label) || parts.keys.test(label)) {
    const isListed = !parts.secret.test(label);
    // Headings that introduce a trigger: "Learning about the surge. Everything changes for him."
    if (isListed && person.keyBlock === block) return undefined;
    const found = findTalkConditions(written, names, isListed);
    if (found) {
      keys.push(...found);
      person.keyBlock = block;
    }
    // Future reactions: "He’ll cry", "Accusing her will only make her fold things".
    const isThen = /^(?:\S+|\S+ing \p{L}+)(?:’ll| will| would)\b/u.test(written);
    const before = secrets.at(-1);
    if (
      before &&
      before.block === block &&
      /\b(?:won’t|will not|never|does(?:n’t| not)) (?:tell|say|admit|talk|speak|show)s?\b.* (?:unless|until|before) /.test(
        text,
      )
    )
      before.isShut = true;
    if (found || isListed || isThen || isUnknown.test(text) || isSecretHandlingDescription(text)) return undefined;
    // A claim is no secret, because the character tells it openly.
    if (/^\S+ (?:says|claims|insists|swears|pretends) (?:that )?\p{L}/u.test(text)) return text;
    if (person.keyBlock === block && /^You\b/.test(written)) return undefined;
    const last = secrets.at(-1);
    const said = tools.ownSecret(text);
    // Adds the next sentence to the same secret.
    if (last && last.block === block && last.about.length + text.length < LONGEST) {
      last.about += ` ${text}`;
      // "They only met once" becomes "We only met once", because the speaker is one of the two.
      const both =
        /^They (?:only |never |both |once |have(?:n’t)? |had(?:n’t)? |were |are |met |got |used |spoke )/.test(text);
      const whole = both ? (said ?? text).replace(/^They\b/, 'We') : (said ?? text);
      last.parts!.push(whole);
      last.isOwn &&= said !== undefined || both;
    } else
      secrets.push({
        about: text,
        told: '',
        hints: [],
        refusal: '',
        block,
        parts: [said ?? text],
        isOwn: said !== undefined,
      });
    const secret = secrets.at(-1)!;
    secret.told = secret.isOwn
      ? say(secret.parts!.join(' '))
      : `${secret.about.replace(/^(?:He|She|They)\b/, () => short)} It takes ${short} a while to say it, and then it is said.`;
    return undefined;
  }
  if (parts.knows.test(label)) {
    const [, not = ''] = isUnknown.exec(text) ?? [];
    if (not || /\bcan(?:’t|not) (?:say|tell)\b/.test(text)) {
      unknown.push(...mainWordsOf(not, names));
      return undefined;
    }
    const whole = text
      .replace(/^(?:\S+ knows )?[Tt]hat (?=the |an? |\p{Lu})/u, '')
      .replace(/^\S+ (?:knows|believes|thinks) that (?=\p{Lu}|the )(.+?)(?:, because (?:he|she|they) .*)?$/u, '$1')
      .replace(/(?<=, (?:and )?)that (?=he |she |they |it |the )/g, '');
    // "How the Gate drops" only names a topic, without any information.
    if (/^(?:How|Who|What|When|Where|Why|Every|Everything|All|Also|Which|The \p{L}+ (?:under|of|in)\b)/u.test(whole)) {
      person.skipped = block;
      return undefined;
    }
    // A pronoun can't be resolved if the previous sentence was skipped.
    if (person.skipped === block && /\b(?:them|it|those)\b/.test(whole) && !/\b\p{Lu}/u.test(whole.slice(1)))
      return undefined;
    const told = own(upperFirst(whole));
    const before = Object.keys(role.knows).at(-1);
    const isNext =
      before !== undefined && person.knownBlock === block && role.knows[before]!.length < LONGEST - text.length;
    if (isNext && person.known) {
      delete role.knows[before];
      person.known.push(told ?? closed(upperFirst(whole)));
    } else person.known = [told ?? closed(upperFirst(whole))];
    person.knownBlock = block;
    const topics = mainWordsOf(whole, names);
    const line = say(person.known.join(' '));
    role.knows[[...(isNext ? before.split('|') : []), ...topics].join('|')] = line;
    if (isNext) person.knowing.pop();
    person.knowing.push(line);
    return undefined;
  }
  if (parts.manner.test(label)) {
    for (const said of sayings(written)) role.does.push(addSpeaker(said, short));
    const seen =
      isStorytellerInstruction(text) || /\b(?:should|never|not to)\b/.test(text) ? undefined : habitOf(text, person);
    if (seen) role.does.push(seen);
    return undefined;
  }
  const isOfWork = (item: string, isItem = false) => {
    const [job = ''] = lowercaseFirstLetter(item).split(/ (?:at|in|of|for|from|on|with) |,/);
    const word = job.split(' ').at(-1)!;
    const isJob =
      (!isItem || /^an? /.test(item)) &&
      (isLivingBeing(word) || /(?:[^aeiou]er|or|ist|man|woman|widow|nurse|clerk|bursar|keeper)$/.test(word));
    if (!isJob) return false;
    const since = /\bfor \p{L}+ years\b/u.test(item) ? 'I’ve been' : 'I’m';
    const told = say(
      `${since} ${/^(?:The|An?) /i.test(item) ? lowercaseFirstLetter(item) : withArticle(lowercaseFirstLetter(item))}.`,
    );
    role.asked!.who ??= told;
    role.knows[[...mainWordsOf(item, names), 'job', 'work', 'do for a living'].join('|')] = told;
    return true;
  };
  // Appearance is visible; facts about a character's past are told by the character.
  const bare = text
    .replace(new RegExp(`^(?:He|She|They|It|${escapeRegExp(short)}|${escapeRegExp(name)}) is `), '')
    .replace(/\.$/, '');
  const isAboutThem = text === written && !/^(?:He|She|They|It|Nobody)\b/.test(text) && !text.startsWith(short);
  const [, age = '', more = ''] =
    /^(?:In (?:his|her|their) )?(\d{1,3}|\p{L}+(?:ties|ty(?:-\p{L}+)?))(?:, | and |$)(.*)$/iu.exec(bare) ?? [];
  if (age && !/^(?:In|pretty|empty|dirty)/i.test(bare)) {
    role.asked!.age ??= say(`I’m ${lowercaseFirstLetter(age)}.`);
    for (const item of more.split(', ').filter(Boolean)) if (!isOfWork(item, true)) appearance.push(item);
    return undefined;
  }
  if (isAboutThem && kin.test(bare)) {
    role.asked!.family ??= say(
      `I have ${/^(?:one|two|three|an?)\b/i.test(bare) || /^\p{L}+s\b/u.test(bare) ? lowercaseFirstLetter(bare) : withArticle(lowercaseFirstLetter(bare))}.`,
    );
    role.knows[[...mainWordsOf(bare, names), 'family', 'children'].join('|')] = role.asked!.family!;
    return undefined;
  }
  if (isAboutThem && !/\b(?:is|are|was|were|has|have|had)\b/.test(bare)) {
    if (!isOfWork(bare)) appearance.push(lowercaseFirstLetter(bare));
    return undefined;
  }
  // "Nobody knows why" contains no information.
  if (/^(?:Nobody|No one) (?:else )?knows (?:what|who|where|why|how)\b/.test(text)) return undefined;
  return text;
}
