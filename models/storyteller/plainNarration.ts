import { table } from '../../kit/table';
import type { CommonActionKind, PlayerActionKind } from '../../world/story';
import { isCountry } from '../language/countries';
import { hypernymsOfNoun, verbCategoriesOf } from '../language/hypernyms';
import { writeDigitsAsWords } from '../language/numbers';
import { upperFirst } from '../language/pronouns';
import {
  baseFormOf,
  isIdiomWithoutAction,
  isNoun,
  isVerb,
  type ParsedMessage,
  removeActionSubject,
  thirdPersonSingularOf,
} from './reading';
import { verbFollowedByUsPattern } from './reading/clause';

/**
 * The kind of event that results from each action, unless the action is done to a person. Only actions that improve a
 * thing are "made": "It is better than it was" makes no sense for a door that was opened.
 */
const moments: Partial<Record<PlayerActionKind, CommonActionKind>> = {
  go: 'gone',
  follow: 'gone',
  swim: 'gone',
  climb: 'gone',
  jump: 'gone',
  hide: 'gone',
  leave: 'left',
  look: 'looked',
  count: 'looked',
  smell: 'looked',
  listen: 'looked',
  take: 'taken',
  steal: 'taken',
  wear: 'taken',
  hold: 'taken',
  give: 'given',
  feed: 'given',
  clean: 'made',
  plant: 'made',
  make: 'made',
  paint: 'made',
  write: 'made',
  break: 'broken',
  burn: 'broken',
  throw: 'broken',
  drop: 'broken',
  wet: 'broken',
  fight: 'hurt',
  tease: 'hurt',
  touch: 'held',
  embrace: 'held',
  help: 'held',
  taste: 'eaten',
  eat: 'eaten',
  drink: 'eaten',
  rest: 'rested',
  sit: 'rested',
  wait: 'rested',
  think: 'rested',
  ignore: 'rested',
  cry: 'rested',
  stunt: 'played',
  music: 'played',
  perform: 'played',
  play: 'played',
  laugh: 'played',
  gesture: 'played',
  body: 'played',
  pretend: 'played',
  magic: 'played',
  shout: 'played',
  teach: 'kind',
  address: 'kind',
};

const eventsForPeople = new Set<CommonActionKind>(['held', 'given', 'hurt', 'kind']);

export function reactionKindOfAction(
  actionKind: PlayerActionKind,
  isToSomebody: boolean,
  hasThing = false,
): CommonActionKind | undefined {
  // "Leave" with an object doesn't mean to go away: "Leave the door open".
  if (actionKind === 'leave' && hasThing) return undefined;
  const reactionKind = moments[actionKind];
  if (isToSomebody && reactionKind === 'broken') return 'hurt';
  // "It comes away easily" doesn't fit a person.
  if (isToSomebody && reactionKind === 'taken') return 'held';
  if (isToSomebody && /^(?:cover|clean|warm|loosen)$/.test(actionKind)) return 'held';
  if (isToSomebody && actionKind === 'trade') return 'given';
  return isToSomebody || (reactionKind && !eventsForPeople.has(reactionKind)) ? reactionKind : undefined;
}

const plainVerbs: Record<string, string> = table({
  chuck: 'throw',
  lob: 'throw',
  fling: 'throw',
  hurl: 'throw',
  nick: 'take',
  swipe: 'take',
  grab: 'take',
  snatch: 'take',
  pinch: 'take',
  pet: 'stroke',
  bonk: 'hit',
  whack: 'hit',
  smack: 'hit',
  hoover: 'clean',
});

const ending = /^(?:kill|murder|shoot|stab|strangle|choke|behead|slay|poison|drown|hang|burn|eat|devour|roast|cook)$/;

/** Whether the action would remove a character for good; such actions are only attempted. */
export const isDeadlyAction = ({ clause }: ParsedMessage): boolean =>
  clause !== undefined &&
  (ending.test(clause.verb) ||
    (/^(?:push|throw|shove|kick|toss)$/.test(clause.verb) &&
      /^(?:off|down|over|out|out of)$/.test(clause.place?.preposition ?? clause.particle ?? '')));

export function narrateAsDoneByCharacter(narratedLine: string, name: string): string {
  const [, verb = '', rest = ''] = /^You (\p{L}+)(?!\p{L})(.*)$/u.exec(narratedLine) ?? [];
  return `${name} ${thirdPersonSingularOf(verb)}${rest}`;
}

const verbsWithObject =
  /^(?:take|give|hand|offer|show|bring|put|place|lay|set|hold|carry|throw|drop|break|smash|tear|burn|open|close|shut|lock|unlock|cover|wrap|fill|pour|tie|untie|hug|kiss|hit|push|pull|lift|raise|lower|feed|buy|sell|find|fetch|get|make|build|fix|mend|cut|touch|stroke|pat|wear|steal|pocket|keep|catch|hang|stick|use|press|poke|tickle|comfort|help|save|wake|kill|slap|stab|plug|unplug|switch|turn|christen|name|swap|trade|write|draw|read|paint|carry|drag|bring|send|keep)$/;

/** Verbs without a direct object: in "sit down love" the last word is an address. */
const alone =
  /^(?:sit|stand|kneel|lie|listen|look|wait|go|come|sleep|nap|rest|nod|smile|laugh|giggle|cry|weep|sob|bow|wave|shrug|pretend|apologise|apologize|fall|stay|breathe|sneeze|cough|yawn|blink|faint|stare|peek|peer|tiptoe|crouch|duck|swim)$/;
const formsOfAddress = /^(?:love|dear|darling|honey|sweetheart|mate|buddy|pal|sir|madam|baby|please|lol)$/;
/** "With my hands up" describes a posture, not a tool. */
const limbs = /^(?:hands?|arms?|eyes?|head|feet|foot|legs?|mouth)$/;

const noThing =
  /^(?:bit|lot|way|thing|one|ones|kind|sort|same|rest|lol|ok|there|here|much|more|other|others|self|else|of|not|never)$/;

/** Texts that are named in the narration ("You write a letter"); other text is narrated as "it". */
const writings =
  /^(?:letter|note|name|list|word|message|song|poem|story|book|number|line|report|diary|answer|question|sign|date|address|recipe|contract|confession|speech|sum|page|chapter|entry|review|cheque|ticket)s?$/;

type Clause = NonNullable<ParsedMessage['clause']>;
type Phrase = NonNullable<Clause['object']>;

const isUsableUnchanged = (phrase: Phrase | undefined): phrase is Phrase => (phrase ? isTellable(phrase) : false);

const isTellable = (phrase: Phrase): boolean =>
  phrase.isSure &&
  !noThing.test(phrase.head) &&
  phrase.said.split(' ').length < 6 &&
  !/[^\p{L}\d ’{}-]|\b(?:he|she|it|that|there|who|what|whatever|whoever)’s\b/u.test(phrase.said) &&
  (isNoun(phrase.head) || !/(?:ly|ing|ed|n’t)$/.test(phrase.head) || phrase.said.includes(' '));

const nounsWithoutArticle = /^(?:stage|goal|bed|deck|board|shore|land|fire|top|foot|school|church|line|sight|time)$/;

const LONGEST = 13;

function isPartOmitted(text: string, narratedLine: string): boolean {
  if (/\bfrom (?:under|behind|inside|between|beneath|beside)\b/.test(text) && !narratedLine.includes(' from '))
    return true;
  const said = new Set(narratedLine.toLowerCase().split(/[^\p{L}]+/u));
  const way =
    /^(?:i )?(?:go|walk|run|step|come|climb|hurry|sneak|creep|rush|head) (?:back )?(outside|inside|upstairs|downstairs|north|south|east|west|home|ahead|away)\b/.exec(
      text,
    )?.[1];
  if (way && !said.has(way)) return true;
  if (/\basleep\b/.test(text) && !said.has('asleep')) return true;
  const [clause = ''] = text.split(/[,.;!?]| (?:because|so|if|when|while|until|till|before|after|and|but|then) /);
  return clause
    .replace(/^i /, '')
    .split(/[^\p{L}']+/u)
    .slice(1)
    .some(word => word.length > 3 && isNoun(word) && !/'|ly$/.test(word) && !noThing.test(word) && !said.has(word));
}

const omissibleWords =
  /^(?:your|yours|their|his|hers|just|really|very|quite|again|now|then|also|still|please|some|little|both|another|this|that|these|those|them|next|right|straight|quickly|quietly|slowly|gently|carefully|softly|\p{L}+ly|myself|around|round|here|there|with|from|into|onto|over|back|down|away|upon|front|inside|outside|till|until|much|more|most|lots|things?)$/u;

/** Whether the narration is complete: "You flash your torch" omits a part of "I flash my torch three times". */
export function isWholeActionNarrated(text: string, narratedLine: string): boolean {
  const [clause = ''] = text.split(
    /[,.;!?]| (?:because|so|if|when|while|until|till|before|after|and|but|then|whatever|whichever|just in case)(?= |$)/,
  );
  const known = new Set(
    narratedLine
      .toLowerCase()
      .replaceAll('’', "'")
      .split(/[^\p{L}\d']+/u),
  );
  return removeActionSubject(clause)
    .split(/[^\p{L}\d']+/u)
    .slice(1)
    .every(word => word.length < 4 || omissibleWords.test(word) || known.has(word) || word.startsWith('every'));
}

export const isImmovableThing = (noun: string) => hypernymsOfNoun(noun).some(kind => fixed.test(kind));
const fixed = /^(?:structure|body part|location|room|building|geological formation|barrier|way)$/;

export const skipAheadRequestPattern =
  /^(?:i |we |let's |please |just |can we |can you )*(?:skip|fast[- ]forward|cut|jump) (?:ahead |forward |straight |right )?(?:to (?:the (?:end|next|good|part|bit|final|last|morning|evening)|when|where|after|tomorrow|morning|next)\b|ahead\b|forward\b)/;

const titles = /\b(?:dr|mr|mrs|miss|elder|master|lady|lord|aunt|uncle|captain|ms)(?= \p{Lu})/gu;

const mirrored: Record<string, string> = table({
  my: 'your',
  me: 'you',
  us: 'you',
  myself: 'yourself',
  mine: 'yours',
  our: 'your',
  i: 'you',
  "i'm": 'you’re',
});
/** In "Block my ears" the first word is taken for a verb, unless it is one of these. */
const unknown =
  /^(?!(?:with|for|from|like|that|than|about|into|over|under|what|who|how|why|where|when|not|maybe|just|sorry|yes|all|both|half|even|only|also|then|and|but|because|near|past|through|off|out|was|were|are|has|had|did|does|can|could|will|would|should|must|there|here|this|these|those|some|any|such|without|against|behind|before|after|during|until|since|never|always|once|twice|wow|hey|hello|well)$)\p{Ll}{3,}(?<!ed|ing|ly|[^s]s)$/u;
const isDone = (verb: string, next = '') =>
  (isVerb(verb) && baseFormOf(verb) === verb) ||
  (!isNoun(verb) &&
    unknown.test(verb) &&
    // A word before "a" or "the" can be a verb that the dictionary doesn't contain.
    (/^(?:my|the|it|them|him|his|their|an?)$/.test(next) || verbCategoriesOf(verb).length > 0));

const incompleteEndings =
  /^(?:the|an?|my|his|her|your|their|to|of|for|with|and|or|but|at|from|that|if|as|like|because|into|onto|so|not|very|till|until)$/;
const verbsNotNarrated =
  /^(?:say|tell|ask|be|have|let|do|thank|love|hate|know|think|mean|want|need|like|see|hear|believe|trust|guess|hope|wish|miss|bet|swear|promise|remember|forget|understand|care|mind|agree|feel|call|get|come|welcome|please|last|help|write|scribble|scrawl|type|carve|scratch)$/;

/** Returns undefined unless the text is a short clause that begins with a verb. */
export function narratePlayerClause(
  text: string,
  findNameSpelling: (word: string) => string | undefined,
): string | undefined {
  const words = text
    .replace(/^i (?:just )?/, '')
    .replace(verbFollowedByUsPattern, '$1 everybody')
    // Shortens "whatever is nearest that isn't burnt" to "whatever is nearest".
    .replace(
      /(?= (?:that|which|who))(?<= (?:whatever|whichever|anything|something|the one) .{2,30}) (?:that|which|who) .*$/,
      '',
    )
    .replace(
      /, ?(?:whatever|which|though|if|as|just|like|with|\w+ by) .*$|(?<! (?:of|at|with|in)),? whatever(?:'s| is) .*$/,
      '',
    )
    .replace(/ (?:whatever happens|no matter what|just in case|(?:because|so|if|when|while|until|till) .*)$/, '')
    .replace(/(?<! (?:please|lol|now|then|too))(?: (?:please|lol|now|then|too))+$/, '')
    .split(' ');
  const [verb = ''] = words;
  if (isIdiomWithoutAction(words.join(' ')) || skipAheadRequestPattern.test(text)) return undefined;
  // Excludes "Nine it is, boss".
  if (/^(?:is|was|will|are|were)$/.test(words[2] ?? '') && /^(?:it|that|he|she|they)$/.test(words[1] ?? ''))
    return undefined;
  if (voicing.test(verb) && words.length > 3) return undefined;
  if (/^leave .* out of (?:it|this)$/.test(words.join(' '))) return undefined;
  if (
    words.length < 2 ||
    words.length > LONGEST ||
    !isDone(verb, words[1]) ||
    (verbsNotNarrated.test(verb) && !(verb === 'come' && words.includes('my')) && !isTaken(words, findNameSpelling))
  )
    return undefined;
  if (
    (incompleteEndings.test(words.at(-1)!) &&
      !/ (?:like|at|about|with|do) that$| (?:for|to|with|at|on|by|behind|beside|under|over|past|near|towards|after|off) her$/.test(
        text,
      )) ||
    words.some(word => !/^[\p{L}\p{N}'-]+$/u.test(word) || /^(?:you|your|you're|yours|u)$/.test(word))
  )
    return undefined;
  const named = (word: string) => {
    const owner = /^(.+)'s$/.exec(word)?.[1];
    return (
      findNameSpelling(word) ??
      (owner && findNameSpelling(owner) ? `${findNameSpelling(owner)}'s` : hasCapital(word) ? upperFirst(word) : word)
    );
  };
  return writeDigitsAsWords(
    `You ${words
      .map(word => mirrored[word] ?? named(word))
      .join(' ')
      .replace(/(?<= )'(?=\p{L})/gu, '‘')
      .replaceAll("'", '’')
      .replace(titles, title => upperFirst(title))}.`,
  );
}

/** Accepts verbs that are normally excluded: "have a look at it", "help Marian wash up". */
const isTaken = (words: readonly string[], findNameSpelling: (word: string) => string | undefined) =>
  /^do up /.test(words.join(' ')) ||
  /^do (?:an?|my|the|some|two|three|five|ten|twenty|fifty|a hundred) \p{L}{4,}/u.test(words.join(' ')) ||
  /^have (?:an?|another) (?:\p{L}+ )?(?:look|sniff|listen|taste|sip|bite|nap|rest|peek|drink|dance|stretch)\b/u.test(
    words.join(' '),
  ) ||
  (words[0] === 'write' && /^\p{Lu}{2,}$/u.test(findNameSpelling(words[1] ?? '') ?? '')) ||
  /^help whoever \p{L}+ /u.test(words.join(' ')) ||
  (words[0] === 'help' &&
    words.length > 2 &&
    (/^(?:him|her|them)$/.test(words[1]!) || findNameSpelling(words[1]!) !== undefined) &&
    isVerb(words[2]!) &&
    baseFormOf(words[2]!) === words[2]);

const calendar =
  /^(?:january|february|april|june|july|august|september|october|november|december|christmas|easter|(?:mon|tues|wednes|thurs|fri|satur|sun)day)$/;
const hasCapital = (word: string) => calendar.test(word) || isCountry(word);
const voicing = /^(?:sing|hum|whistle|recite)$/;
const songs =
  /^(?:it|songs?|tunes?|lullab(?:y|ies)|carols?|anthems?|hymns?|verses?|chorus|notes?|ballads?|poems?|duets?|arias?|melody|bars?|shanty|theme)$/;

function removeUnsurePhrases(clause: Clause): Clause {
  const { verb, object, tool } = clause;
  const isStray = object && ((alone.test(verb) && !object.isSomebody) || formsOfAddress.test(object.head));
  // In "Sit beside him with my bells on" the word "on" belongs to the bells.
  const isWorn = clause.particle === 'on' && /^(?:sit|stand|lie|kneel)$/.test(verb);
  const isManner =
    tool &&
    (clause.isManner ? !object : limbs.test(tool.head)) &&
    !/^(?:take|touch|hold|catch|cover|feel|wipe|dig|eat)$/.test(verb);
  return {
    ...clause,
    ...(isStray && { object: undefined }),
    ...(isManner && { tool: undefined }),
    ...(isWorn && { particle: undefined }),
  };
}

/**
 * Narrates an action as a plain sentence: "You give Finn your coat." Undefined if that can't be done reliably. With
 * `isStrict` the object must be named, "it" is not enough, and nothing may be omitted.
 */
export function narrateActionPlainly(
  { actionKind, clause: read, verb: typed, text }: ParsedMessage,
  isStrict = false,
): string | undefined {
  // These words change the action, but the narration would omit them: "Put the saddle on backwards".
  if (isStrict && /\b(?:one|backwards|sideways|inside out|upside down|twice|barefoot)\b/.test(text)) return undefined;
  // "I deserved that" is in the past.
  if (!actionKind || !read || /^(?!(?:feed|need|speed|bleed|weed|shred|embed)$)\p{L}{2,}ed$/u.test(read.verb))
    return undefined;
  if (read.verb === 'shake' && read.tool && read.tool.said === read.object?.said)
    return `You shake hands with ${read.tool.isSure ? '' : 'the '}${read.tool.said}.`;
  // "Get" and "free" are often no actions: "I get dizzy on a chair", "free rides for boys".
  if (
    /^(?:i )?(?:get (?!the\b|an?\b|my\b|his\b|her\b|their\b|your\b|some\b|it\b|them\b|up\b|down\b|in\b|out\b|off\b|on\b|back\b|over\b|to\b|into\b|under\b|behind\b)|free (?!the\b|him\b|her\b|them\b|it\b|my\b|an?\b)\p{Ll}+(?:s\b|$))/u.test(
      text,
    )
  )
    return undefined;
  if (/^(?:swap|trade)$/.test(read.verb) && read.object?.isSomebody) return `You swap with ${read.object.said}.`;
  const clause = removeUnsurePhrases(read);
  // "Lie there laughing" has a second verb, not an object.
  if (isStrict && read.object?.head.endsWith('ing') && !clause.object) return undefined;
  // In "Sing God Save the King" the king is not the object.
  if (voicing.test(read.verb) && clause.object && !songs.test(clause.object.head)) {
    if (isStrict) return undefined;
    clause.object = undefined;
  }
  let verb =
    (read.object?.isSomebody && /^pinch$/.test(clause.verb) ? undefined : plainVerbs[clause.verb]) ?? clause.verb;
  if (/^(?:grab|snatch|grip)$/.test(clause.verb) && clause.object && isImmovableThing(clause.object.head))
    verb = 'hold';
  if (!/^\p{L}+$/u.test(verb) || (typed && /^(?:be|have|let|say|do)$/.test(typed))) return undefined;
  if (verb === 'help' && !isUsableUnchanged(clause.object)) return isStrict ? undefined : 'You help.';
  const { isDouble, givenName } = clause;
  // Written words are narrated as "it", but "a letter" stays "a letter".
  const isWording = verb === 'write' && clause.object !== undefined && !writings.test(clause.object.head);
  const also = isUsableUnchanged(clause.also) ? ` and ${clause.also.said}` : '';
  const object = isWording
    ? 'it'
    : isUsableUnchanged(clause.object)
      ? clause.object.said + also
      : clause.object
        ? null
        : undefined;
  if (isStrict && verb === 'write' && !clause.object && /\bwrite (?!on\b|in\b|down\b|to\b)\p{L}/u.test(text))
    return undefined;
  // "Make it kinder" can't be shortened to "make it".
  if (isStrict && (object === null || (verb === 'make' && object === 'it'))) return undefined;
  const to = isUsableUnchanged(clause.to) && !isWording ? clause.to : undefined;
  const place =
    clause.place && (isTellable(clause.place) || nounsWithoutArticle.test(clause.place.said))
      ? clause.place
      : undefined;
  const isPut = /^(?:put|lay|place)$/.test(verb) && object && !place && !clause.particle && !to;
  const tool = isUsableUnchanged(clause.tool) ? clause.tool.said : undefined;
  // A sentence must not lose its receiver, tool or place: "Look for someone with blood on their sleeve" must not become
  // "look on a sleeve".
  const isCut = (clause.to && !to && !isWording) || (clause.tool && !tool) || (clause.place && !place);
  if (isStrict && (isCut || read.isManner)) return undefined;
  if (object === null && (!verbsWithObject.test(verb) || /^(?:embrace|fight|help|tease)$/.test(actionKind)))
    return undefined;
  const isEndingWithPreposition = clause.tool !== undefined && text.endsWith(` ${clause.particle}`);
  const particle = (isEndingWithPreposition ? undefined : clause.particle) ?? (isPut ? 'down' : undefined);
  // In "I keep the joker face down" the word "down" belongs to "face", not to the verb.
  if (isStrict && clause.particle && text.endsWith(` ${clause.particle}`) && (object?.split(' ').length ?? 0) > 2)
    return undefined;
  if (object === undefined && /^(?:try|taste)$/.test(verb) && /^(?:i )?\p{L}+ \p{L}/u.test(text)) return undefined;
  if (object === undefined && verbsWithObject.test(verb) && !particle && !place) return undefined;
  // In "Row back and get her" the player hasn't reached her yet.
  if (verb === 'get' && /^(?:him|her|them|it)$/.test(object ?? '') && !particle && !place && !to) return undefined;
  if (skipAheadRequestPattern.test(text)) return undefined;
  const isNoted = verb === 'write' && clause.particle === 'down' && object === undefined;
  const thing = object ?? (object === null || isNoted ? 'it' : undefined);
  const isShort = !thing || thing.split(' ').length < 3;
  const isPlaceFirst =
    place !== undefined &&
    to !== undefined &&
    text.indexOf(` ${place.preposition} `) < text.lastIndexOf(` ${to.preposition ?? 'to'} `);
  const words = [
    verb,
    ...(isDouble && to && thing
      ? /^(?:it|them)$/.test(thing)
        ? [thing, 'to', to.said]
        : [to.said, thing]
      : isShort
        ? [thing, particle]
        : [place ? undefined : particle, thing]),
    ...(!isDouble && !to && verb === 'give' ? ['to {who}'] : []),
    ...(place && isPlaceFirst ? [place.preposition, place.said] : []),
    ...(!isDouble && to ? [to.preposition ?? 'to', to.said] : []),
    ...(place && !isPlaceFirst ? [place.preposition, place.said] : []),
    ...(tool && !place ? ['with', tool] : []),
  ].filter(word => word !== undefined);
  if (/ (?:of|with|and|or|for|than|as)$/.test(thing ?? '')) return undefined;
  const narratedAction = [...words, ...(givenName && actionKind === 'christen' ? [givenName] : [])].join(' ');
  if (narratedAction.split(' ').length > LONGEST) return undefined;
  // "Set it going" can't be shortened to "set it".
  if (verb === 'set' && !place && !particle) return undefined;
  // If the sentence would omit a part such as "from under the raffle tickets", the player's own words are better.
  if (isStrict && !givenName && isPartOmitted(text, narratedAction)) return undefined;
  return writeDigitsAsWords(
    `You ${narratedAction.replace(/\p{L}+/gu, word => (hasCapital(word) ? upperFirst(word) : word)).replace(titles, title => upperFirst(title))}.`,
  );
}
