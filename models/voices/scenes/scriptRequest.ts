/*
 * Turns a short description of a spoken scene into a structured request, and decides whether a
 * text is such a description or words to be spoken as they stand. Regular expressions pick the
 * kind of script, and that kind then steers how speakers are counted and how the topic is trimmed.
 * Speakers are found by walking over the words and looking up nouns for persons, while topic,
 * activity, place and name are each cut out of the text by their own pattern. Both exported
 * functions share the pattern table, whose order decides which kind wins.
 */
import { findQuotations } from '../../language/quotes';
import { getNounWithAdjectives, isPluralPersonNoun, toSingularPersonNoun } from './persons';

/**
 * Text that isn't found becomes an empty string, also for a speaker without a description. `doing`
 * is filled only when there is no topic.
 */
export interface ScriptRequest {
  form: ScriptKind;
  /** Descriptions of the speakers. */
  people: string[];
  /** Topic of the script, in words that can stand after "about", "of" and "for". */
  topic: string;
  /** What the speakers are doing, in words that can stand after "we are". */
  doing: string;
  /** Place of the scene, such as "in a lighthouse". */
  place: string;
  /** Name of the thing that the script is about, such as an advertised product. */
  name: string;
  /** Lines that the script must contain word for word. */
  lines: string[];
  isShort: boolean;
  isLong: boolean;
}

/**
 * Keys are tried from top to bottom and the first match wins, so moving an entry changes results:
 * "a villain apologizes" is a `threat`, because that key stands before `apology`. The patterns
 * expect lower-case text and have no `g` flag, so repeated `test` calls keep no position between
 * them.
 */
const FORMS = {
  story:
    /\b(?:bedtime|fairy ?tales?|fables?|legends?|once upon|tell(?:s|ing)? .{0,40}\b(?:story|tale)|(?:short|little|children's) story)\b/,
  advert: /\b(?:ads?|advert\w*|commercials?|promo\w*|jingle|infomercial|slogan)\b/,
  trailer: /\b(?:trailer|teaser)\b/,
  commentary: /\b(?:(?:sports?|live|match|football|soccer|race) comment\w*|commentat\w*|commentary|play-by-play)\b/,
  notice:
    /\b(?:announcements?|announc(?:es|ing) (?:a|the) (?:train|flight|delay|stop|next)\w*|loudspeaker|tannoy|intercom)\b/,
  support:
    /\b(?:customer (?:support|service|care)|(?:tech|technical) support|help ?(?:desk|line)|hotline|call cent(?:er|re))\b/,
  order:
    /\b(?:order(?:s|ing) (?:an?|some|the|his|her|their|food|coffee|pizza|dinner|lunch|drinks?)|drive-?thr\w+|tak(?:es?|ing) (?:an?|the|his|her|their) orders?)\b/,
  news: /\b(?:news\w*|bulletin|headlines?|forecast|reporters?|reports? (?:on|about|from)|reporting)\b/,
  calm: /\b(?:meditat\w*|relax\w*|breathing exercise|hypnos\w*|asmr|mindful\w*|fall(?:ing)? asleep|lullaby)\b/,
  message: /\b(?:voice ?mail|answering machine|voice message|phone message|leav(?:es?|ing) a message)\b/,
  greeting:
    /\b(?:happy birthday|birthday (?:message|greeting|wish\w*)|congratulat\w*|greetings?|thank(?:s|ing)? (?:you )?(?:message|note|speech)|get well)\b/,
  threat: /\b(?:villain\w*|evil|threat\w*|dark lord|revenge|ransom)\b/,
  speech:
    /\b(?:speech|toast|motivat\w*|pep talk|sermon|rall(?:y|ies)|eulogy|encourag\w*|inspir\w*|address(?:es|ing))\b/,
  show: /\b(?:podcasts?|radio (?:show|host)|talk show|(?:show|video|channel) intro\w*|welcomes? (?:the )?(?:listeners|viewers|audience))\b/,
  apology: /\b(?:apolog\w*|says? sorry|saying sorry|forgive\w*|make up)\b/,
  interview: /\b(?:interview\w*|interrogat\w*|question(?:s|ing)?|cross-?examin\w*)\b/,
  parting:
    /\b(?:break(?:s|ing)? up|goodbyes?|farewell|part(?:s|ing) ways|divorc\w*|leav(?:es|ing) (?:for good|forever|each other))\b/,
  quarrel:
    /\b(?:argu\w*|fight(?:s|ing)?|quarrel\w*|yell(?:s|ing)?|shout(?:s|ing)?|debat\w*|disagree\w*|accus\w*|bicker\w*|blam(?:es?|ing)|scold\w*|negotiat\w*)\b/,
  reunion: /\b(?:reunion|reunit\w*|meet(?:s|ing)? again|after .{0,20}\byears?)\b/,
  love: /\b(?:dates?|dating|flirt\w*|propos(?:es?|ing|al)|in love|confess\w* (?:his|her|their) (?:love|feelings)|love confessions?|confessions? of love|romantic|romance|crush|ask(?:s|ing)? .{0,30}\b(?:out|to the (?:dance|prom|ball)))\b/,
  scare: /\b(?:horror|scary|creepy|haunted|ghosts?|monsters?|terrif\w*|spooky|nightmare)\b/,
  jokes: /\b(?:stand-?up|comedians?|tell(?:s|ing)? (?:\w{1,12} )?jokes?)\b/,
  lesson: /\b(?:explain(?:s|ing)?|teach(?:es|ing)?|lesson|tutorial|lecture|how to|instructions?|documentary)\b/,
} as const;
/**
 * `chat` and `alone` have no pattern. They are the fallbacks when no key matches, chosen by the
 * number of speakers.
 */
export type ScriptKind = keyof typeof FORMS | 'chat' | 'alone';
const forms = Object.keys(FORMS) as (keyof typeof FORMS)[];

/**
 * Membership lowers the minimum to one speaker and makes `peopleIn` ignore listeners. It sets no
 * maximum: "two reporters" still gives two people.
 */
const FORMS_WITH_ONE_SPEAKER = new Set<ScriptKind>([
  'story',
  'advert',
  'trailer',
  'news',
  'calm',
  'message',
  'greeting',
  'threat',
  'commentary',
  'notice',
  'speech',
  'show',
  'scare',
  'jokes',
  'lesson',
  'alone',
]);

const TOGETHER =
  /\b(?:chat(?:s|ting)?|talk(?:s|ing)?|conversation|dialogue|discuss\w*|gossip\w*|catch(?:es|ing)? up|meet(?:s|ing)?|plan(?:s|ning)?|banter|each other|together|between|whisper(?:s|ing)?)\b/;

/**
 * Values stay within `MAX_PEOPLE`, which is why "four" also gives 3.
 */
const NUMBERS = new Map([
  ['two', 2],
  ['2', 2],
  ['couple', 2],
  ['pair', 2],
  ['twins', 2],
  ['three', 3],
  ['3', 3],
  ['trio', 3],
  ['four', 3],
  ['4', 3],
  ['several', 3],
  ['some', 2],
]);

const MAX_PEOPLE = 3;
const LONGEST_TOPIC = 90;

export function parseScriptRequest(instruction: string, voices: number): ScriptRequest {
  // Asides in parentheses are dropped first, so that their words can't choose the form or add
  // speakers. Matching of names needs capitals, so `text` keeps its case and `told` is the
  // lower-case copy.
  const text = instruction
    .replace(/\([^()]{0,80}\)/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();
  const told = text.toLowerCase();
  const form = forms.find(one => FORMS[one].test(told));
  const isAlone = form !== undefined && FORMS_WITH_ONE_SPEAKER.has(form);
  const people = peopleIn(told, isAlone);
  // An interview that mentions one person lacks its other side, so the questioner is put in front:
  // "interview with a baker" gives reporter, then baker.
  if (/\binterview\w* (?:with|of|by)\b/.test(told) && people.length === 1)
    people.unshift(/\bjob\b/.test(told) ? 'manager' : 'reporter');
  const isTalk = TOGETHER.test(told) && !/\btalk(?:s|ing)? to (?:himself|herself|themsel)/.test(told);
  // A known form needs two speakers unless it is a form for one. Without a form, a word such as
  // "chatting" asks for two.
  const least = (form ? !isAlone : isTalk) ? 2 : 1;
  // Missing speakers are added without a description, up to `voices` or the minimum, but never
  // beyond three.
  while (people.length < Math.max(voices, least) && people.length < MAX_PEOPLE) people.push('');
  const place = placeIn(text);
  // The name is cut off here because `nameIn` returns it separately: "a robot called Max" leaves
  // "a robot" as the topic.
  const [about = ''] = topicOf(text).split(/ (?:called|named) /);
  // A trailer for a film about dragons is about the dragons, so "film" is removed from the topic.
  const topic = form === 'trailer' ? about.replace(/ (?:film|movie|series|show)\b/i, '') : about;
  return {
    form: form ?? (people.length > 1 ? 'chat' : 'alone'),
    people,
    topic: topic.trim(),
    doing: topic ? '' : findActivity(text),
    // A place that belongs to the topic is left out, such as "on a cat".
    place: topic.includes(place.replace(/^\w+ /, '')) ? '' : place,
    name: nameIn(text),
    lines: findQuotations(instruction).map(({ words }) => words.trim()),
    isShort: /\b(?:short|brief|quick|10 seconds|few lines)\b/.test(told) && !/\bshort (?:story|film)\b/.test(told),
    isLong: /\b(?:long|detailed|(?:two|three|2|3) minutes?)\b/.test(told),
  };
}

const WORDS_BEFORE_LISTENERS = /\b(?:to|for|with|[a-z]{2,14}ing|(?:tell|give|read|explain|warn|thank)s?)\b/;

/** "3 friends" are three speakers. */
function peopleIn(text: string, isAlone: boolean): string[] {
  // Persons after "about" belong to the topic and don't speak. "Customer" in "customer support"
  // names a service, so it is removed before nouns are looked up.
  const [all = ''] = text
    .replace(/\bcustomer (?=support|service|care)/, '')
    .split(/\b(?:about|over|regarding|called|named)\b/);
  // With one speaker, the text after a verb or "to" tends to name listeners: "a captain speaking
  // to passengers" is cut to "a captain".
  const [cast = ''] = isAlone ? all.split(WORDS_BEFORE_LISTENERS) : [all];
  const words = cast.match(/[\p{L}\d'-]+/gu) ?? [];
  const people: string[] = [];
  let last = -1;
  for (const [at, word] of words.entries()) {
    const one = toSingularPersonNoun(word);
    // If another noun for a person follows, the speaker is that person: in "a police officer's son", it is the son.
    if (!one || people.length >= MAX_PEOPLE || toSingularPersonNoun(words[at + 1] ?? '')) continue;
    const described = getNounWithAdjectives(words, at);
    // In "a ghost tour guide", only the guide speaks, so the ghost is removed.
    if (last > at - described.split(' ').length) people.pop();
    last = at;
    const before = words.slice(Math.max(0, at - 4), at);
    const many = isPluralPersonNoun(word) || one === 'couple' || one === 'pair' || one === 'twin';
    // The noun itself is checked first, then up to four words before it, nearest first. In "two
    // old sailors", "sailors" and "old" have no number, so "two" gives 2. A plural without a
    // number counts as two, and a singular noun adds one speaker whatever number precedes it.
    const [count = many ? 2 : 1] = [word, ...before.toReversed()].flatMap(number => NUMBERS.get(number) ?? []);
    // "Couple" and "pair" tell how many speak but not who, so their speakers stay undescribed.
    const about = one === 'couple' || one === 'pair' ? '' : described.replace(word, () => one).replace(/^\d+ /, '');
    for (let i = 0; i < (many ? count : 1) && people.length < MAX_PEOPLE; i++) people.push(about);
  }
  return people;
}

/**
 * Cuts at the first sentence end or phrase about manner, ending or listeners, so "a storm while
 * cooking" becomes "a storm". The length limit applies afterwards and can cut inside a word.
 */
const cutBeforeNextClause = (text: string) =>
  (
    text.split(
      /[.;!?]| and @audio|,? (?:in a (?:calm|happy|sad|funny|dramatic|scary)|while|but|so that|ending|ends|with lots|to (?:an?|the|his|her|their|kids|children|beginners|somebody|someone))\b/i,
    )[0] ?? ''
  )
    .slice(0, LONGEST_TOPIC)
    .replace(/["“”]/g, '')
    .trim();

/** The most reliable patterns come first. */
const ABOUT: readonly RegExp[] = [
  /\breport(?:s|ing)? (?:on|from) (.+)/i,
  /\b(?:about|regarding|concerning|discuss(?:es|ing)?|debat(?:es|ing)|on the topic of) (.+)/i,
  /\b(?:over (?!there|here|the phone|again)|who (?:both )?wants? (?!to\b)|explain(?:s|ing)? )(.+)/i,
  /\b(?:scold|blam|accus|apolog|thank)\w* (?:[a-z]{1,12} ){0,4}?(?:for|of) (.+)/i,
  /\b(?:ads?|advert\w*|commercials?|promo\w*|jingle|trailer|intro\w*|speech|forecast|comment(?:ary|ator)|reading) (?:for|of|on) (.+)/i,
];

/**
 * The order of the patterns decides, not the position in the text: for "an ad for a film about
 * dragons", the "about" pattern comes before the "ad for" pattern and gives "dragons".
 */
const topicOf = (text: string) => cutBeforeNextClause(ABOUT.map(words => words.exec(text)?.[1]).find(Boolean) ?? '');

function findActivity(text: string): string {
  const words = text.split(' ');
  // The first word and the last are skipped, so an activity has at least two words, as in "lost at
  // sea". The case-sensitive test passes over capitalized names that end in "ing". The excluded
  // nouns are compared as prefixes, so "ringing" is passed over too.
  const at = words.findIndex(
    (word, i) =>
      i > 0 &&
      i < words.length - 1 &&
      (/^(?!king|thing|evening|morning|during|wedding|spring|string|ring|feeling|building)[a-z]{2,14}ing$/.test(word) ||
        /^(?:lost|stuck|trapped|stranded|locked|caught|late|alone|hidden)$/.test(word)),
  );
  return at < 0 ? '' : cutBeforeNextClause(words.slice(at).join(' '));
}

/**
 * The lookahead rejects phrases of manner such as "in a calm voice", which look like places.
 */
const PLACES =
  /\b((?:in|at|on|inside|under|aboard|outside) (?:an?|the|their|his|her) (?!(?:calm|happy|sad|funny|story|show|voice|way|style|script|date|phone|end|topic)\b)[a-z' -]{3,40})/i;

function placeIn(text: string): string {
  const [, found = ''] = PLACES.exec(text) ?? [];
  // The pattern is greedy and runs into the next clause, so "in a lighthouse during a storm" is
  // cut back to "in a lighthouse".
  return (found.split(/ (?:about|who|while|where|and|when|with|during|before|after|called|to|for)\b/)[0] ?? '').trim();
}

/**
 * There is no `i` flag, since capitals or digits mark where a name goes on: "called Star Brew for"
 * gives "Star Brew". At most four words are taken.
 */
const nameIn = (text: string) =>
  (/\b(?:called|named) ["“]?((?:[\p{Lu}\d][\p{L}\d'’&-]{0,20} ?){1,4})/u.exec(text)?.[1] ?? '').trim();

/** Matches verbs of complete sentences. A text that contains them is read aloud as it is, and not used as a prompt. */
const TOLD =
  /\b(?:is|are|was|were|has|had|have|did|does|said|says|went|came|[a-z]{2,20}(?<!\b(?:call|nam|animat|retir|tir|bor))ed)\b/;

/**
 * Holds stems, and the optional "t" or "n" covers doubled consonants as in "chatting" and
 * "planning".
 */
const SPEAKING =
  /\b(?:talk|chat|argu|discuss|gossip|whisper|tell|read|announc|explain|greet|welcom|interview|question|debat|quarrel|fight|guid|plan|apologi[sz]|negotiat|meet|break|complain|jok|flirt|giv|warn|comfort|scold|narrat|comment|report|present|introduc)[tn]?(?:ing|e?s|e)?\b/;

const ASKED =
  /^(?:please )?(?:write|create|make|generate|give)\b.{0,60}\b(?:scripts?|dialogues?|conversations?|scenes?|speech|ads?|stor(?:y|ies)|monologues?|podcast|trailer|messages?|news|meditation|talk|jokes?|interview)\b/;

const NAMES_KIND_OF_SCRIPT =
  /^(?:\w{1,20} ){0,3}(?:ads?|advert|commercial|trailer|podcast|intro|meditation|report|monologue|dialogue|conversation|interview|voicemail|announcement|jokes?|battle|argument|fight|quarrel|debate|discussion|talk|chat|date|toast|speech|call|scene|commentary) (?:for|about|on|of|with|between|by)\b/;

/**
 * Whether a text only describes a script that has to be written, as in "two sailors talking about a storm". Otherwise
 * it is the script itself.
 */
export function isScriptRequest(text: string): boolean {
  const told = text.trim().toLowerCase().replace(/\.$/, '');
  // One final full stop was removed above, so punctuation found here lies inside the text. That,
  // or words such as "I" and "you", marks spoken lines. This check runs before the others, so
  // "write a dialogue for my friends" is not a request.
  if (told.length > 300 || /[.!?…:“"\n]|\b(?:i|i'm|we|you|let's|my|your|our|us)\b/.test(told)) return false;
  if (ASKED.test(told) || NAMES_KIND_OF_SCRIPT.test(told)) return true;
  // A participle right after the first word is an adjective, so it is removed before looking for
  // verbs. Otherwise "a wounded soldier begging for help" would count as a complete sentence.
  if (!/^(?:an?|one|two|three|four|\d|some|several|the)\b/.test(told) || TOLD.test(told.replace(/^\w+ \w+ed /, '')))
    return false;
  const words = told.match(/[\p{L}'-]+/gu) ?? [];
  // A person directly followed by an "-ing" word is enough, except after "the", where a verb of
  // speaking or a known form is also required.
  const isBusy =
    !told.startsWith('the') &&
    words.some((word, i) => toSingularPersonNoun(word) && /^\w{2,14}ing$/.test(words[i + 1] ?? ''));
  return (
    isBusy ||
    (words.some(word => toSingularPersonNoun(word)) && SPEAKING.test(told)) ||
    forms.some(form => FORMS[form].test(told))
  );
}
