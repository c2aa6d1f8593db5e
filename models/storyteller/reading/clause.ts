/*
 * Turns the words after a verb into an `ActionClause`, with its noun phrases reworded for the
 * narrator. `joined` first fuses or drops wordings that single-word lookups would misread;
 * `parseActionClause` then moves one cursor from left to right, over the particle, the object or
 * two objects, and finally the phrases that prepositions introduce. Each stretch of words goes
 * through `parseNounPhrase`, and where that returns undefined the slot stays empty. The word lists
 * are in small letters, so the text has to be too.
 */
import { table } from '../../../kit/table';
import { isLivingBeing, isMassNoun, isNoun } from './nouns';
import type { ParserContext } from './parserContext';
import { baseFormOf, isVerb } from './verbs';

/**
 * A parsed action. "I dry my hands on his coat" is the verb "dry" with the object "your hands" and the place "on his
 * coat". Pronouns are changed to the narrator's view: the player is "you", the listener `{who}`.
 */
export interface ActionClause {
  verb: string;
  particle?: string;
  object?: ParsedNounPhrase;
  /** The second object: "half the sandwich" in "I give her a blanket and half the sandwich". */
  also?: ParsedNounPhrase;
  /** The receiver: "Rook" in "I give Rook the hat". */
  to?: ParsedNounPhrase & { preposition?: string };
  place?: ParsedNounPhrase & { preposition: string };
  tool?: ParsedNounPhrase;
  /** Phrases such as "with my toothbrush in my mouth", which are neither a tool nor a place. */
  isManner?: boolean;
  /** The receiver comes before the object: "I feed the box a crisp". */
  isDouble?: boolean;
  /** The name that a thing is given: "Kevin" in "I call it Kevin". */
  givenName?: string;
  /** The person to whom the thing belongs: "Rook" in "I take Rook's hand". */
  owner?: ParsedNounPhrase;
}

export interface ParsedNounPhrase {
  /** The phrase as the narration uses it: "the lamp", "your hands", "his coat". */
  narratedText: string;
  /** As the player wrote it: "a lamp". */
  said: string;
  /** The main noun of the phrase. */
  head: string;
  isMany: boolean;
  /** Whether it is a person or an animal. */
  isSomebody: boolean;
  /** False if the words may not be a noun phrase at all. */
  isSure: boolean;
}

const prepositions = new Set(
  'on in into onto at under behind over through out_of off to with from by around round across along against among amongst between above below beside near inside outside past towards toward upon beneath within in_front_of up down about for like until before after without as during using via'.split(
    ' ',
  ),
);
const particles = new Set('up down off on out over away back in open shut together apart around round home'.split(' '));
/**
 * The prepositions that can fill `place`. A phrase after one that is neither here nor "with",
 * "using", "to" or "for", such as "about", is read and then dropped, so that its words don't end
 * up elsewhere.
 */
const places = new Set(
  'on in into onto at under behind over through out_of off around round across along against among amongst between above below beside near inside outside past towards toward upon beneath within in_front_of up down'.split(
    ' ',
  ),
);
/**
 * Words that begin another clause. The cursor stops at them and the rest is left unread, apart
 * from an "and" that adds a second object and a "that" which points at a noun.
 */
const ends = new Set(
  'and or but that who which whatever because while when if so then until till than where why how whether not is are was were i'.split(
    ' ',
  ),
);
const later =
  /^(?:\p{L}+wards?|(?:in|out)doors|(?:up|down)stairs|always|sometimes|sideways|straight|barefoot|alone|aloud|loud|again|now|here|there|too|instead|please|first|hard|twice|once|anyway|myself|yet|immediately|myself|everywhere|also|already|forever|\p{L}{3,}ly|today|tonight|goodnight|goodbye|awake|asleep|sorry)$/u;
const pronouns: Record<string, string> = table({
  it: 'it',
  this: 'it',
  that: 'it',
  everything: 'everything',
  something: 'something',
  some: 'some',
  everyone: 'everybody',
  everybody: 'everybody',
  you: '{who}',
  me: 'you',
  us: 'you',
  myself: 'yourself',
});
const pronounsForQuantities: Record<string, string> = table({
  one: 'it',
  another: 'it',
  two: 'them',
  three: 'them',
  both: 'them',
});
const possessivePronouns: Record<string, string> = table({ hers: 'hers', theirs: 'theirs', mine: 'yours' });
const owners: Record<string, string> = table({
  my: 'your',
  our: 'your',
  your: '{who}’s',
  his: 'his',
  her: 'her',
  its: 'its',
  their: 'their',
});
const pointing =
  /^(?:the|an?|this|that|these|those|some|any|another|every|all|both|half|each|one|two|three|four|five|six|seven|eight|nine|ten|twelve|twenty|thirty|forty|fifty|sixty|hundred|\d{1,6}|a_few|more)$/;

const many = /^(?:people|children|men|women|feet|teeth|geese|mice|police|sheep|trousers|clothes|glasses)$/;
const isPlural = (noun: string) =>
  many.test(noun) || (/[^suia]s$/.test(noun) && !/^(?:gas|lens|bus|yes|christmas)$/.test(noun));

/** In "turn off the iron" the iron is the object; in "jump off the roof" the roof is a place. */
const phrasal =
  /^(?:pick|put|take|turn|switch|throw|blow|tear|cut|hold|lift|fold|tape|roll|clean|wipe|wash|dry|pull|push|tie|lock|shut|close|open|pack|fill|pour|hang|set|lay|write|draw|break|knock|kick|dig|give|hand|pass|bring|carry|eat|drink|wrap|cover|wake|cheer|warm|heat|light|burn|mix|stir|zip|button|tidy|sweep|polish|unwrap|hide|chop|saw|snap|rip|shake|wring|let|get|try|plug|pump|crank|wind|start|scrub|dust|count|measure|read|call|ring|follow|chase|toss|chuck|fling|drop|hoover|mop|stack|pile|load|pin|nail|stick|glue|sew|patch|hammer|screw|squeeze|drag|haul|move|slide|shove)$/;

/**
 * After these a verb that isn't in `moving` owns the particle, even if `phrasal` lacks it.
 * `moving` keeps "jump off the roof" from being read as "jump off" with an object.
 */
const parting = /^(?:up|off|out|away|back|apart|together)$/;
const moving =
  /^(?:go|walk|run|jump|climb|fall|step|crawl|swim|ride|slide|roll|hop|leap|dive|fly|sail|sneak|creep|wander|skip|march|get|come|swing|drive|peek|peer|look|lean|slip|row|race|hang|bounce|skate|float|spin)$/;

/**
 * A number that counts within its phrase doesn't start a new one. In "my two dogs" the "two"
 * follows "my"; if it counted as a start, the phrase would be cut to "my", which has no noun and
 * gives undefined.
 */
const isNumberOfNoun = (words: readonly string[], at: number) =>
  /^(?:one|two|three|four|five|six|seven|eight|nine|ten|twelve|\d+)$/.test(words[at]!) &&
  (at === words.length - 1 ||
    words[at - 1] === 'number' ||
    /^(?:the|my|his|her|your|their|last|first|next|other|only)$/.test(words[at - 1]!));

const adjectivesOfResult =
  /^(?:small|big|tight|flat|clean|dry|shut|smooth|straight|short|thin|open|apart|neat|warm|hot|cold|shiny|wet|loose|free|empty|full)$/;

const LONGEST_PHRASE = 4;

/** Returns undefined if the phrase is unclear. */
export function parseNounPhrase(words: readonly string[], parserContext: ParserContext): ParsedNounPhrase | undefined {
  const { findNameSpelling, isOfStory } = parserContext;
  const [first = ''] = words;
  // Looks for the start of a second phrase, of which nothing is kept here. "all the lamps" and
  // "half the sandwich" stay whole, because a word after "all", "both", "half" or "of" still
  // belongs to the first.
  const next = words.findIndex(
    (word, i) =>
      i > 0 && pointing.test(word) && !/^(?:of|all|both|half)$/.test(words[i - 1]!) && !isNumberOfNoun(words, i),
  );
  if (next > 0) return parseNounPhrase(words.slice(0, next), parserContext);
  if (!first || words.length > LONGEST_PHRASE + 1 || words.some(word => !/^[\p{L}\p{N}'-]+$/u.test(word)))
    return undefined;
  if (words.length === 1 && pronouns[first])
    return {
      narratedText: pronouns[first],
      said: pronouns[first],
      head: first,
      isMany: false,
      isSomebody: /^(?:you|everyone|everybody)$/.test(first),
      isSure: true,
    };
  if (words.length === 1 && pronounsForQuantities[first])
    return {
      narratedText: pronounsForQuantities[first],
      said: first,
      head: pronounsForQuantities[first],
      isMany: pronounsForQuantities[first] === 'them',
      isSomebody: false,
      isSure: true,
    };
  if (words.length === 1 && possessivePronouns[first])
    return {
      narratedText: possessivePronouns[first],
      said: possessivePronouns[first],
      head: first,
      isMany: false,
      isSomebody: false,
      isSure: true,
    };
  if (words.length === 1 && /^(?:him|her|them)$/.test(first))
    return { narratedText: first, said: first, head: first, isMany: first === 'them', isSomebody: true, isSure: true };
  // In "paint you pink" the object is "you".
  if (words.length > 1 && /^(?:it|you|me|him|them|everything|something|everybody|everyone|myself)$/.test(first))
    return /^something$/.test(first) ? undefined : parseNounPhrase([first], parserContext);
  // The part after "of" is parsed by itself and supplies the head, while the first word helps to
  // decide the plural: "one of the lamps" isn't many although "lamps" is. "both of you" becomes
  // "both of them" rather than "both of {who}".
  if (words[1] === 'of' && /^(?:one|some|all|both|two|three|half|each|any)$/.test(first)) {
    const group = parseNounPhrase(words.slice(2), parserContext);
    const narratedText = group && `${first} of ${group.narratedText === '{who}' ? 'them' : group.narratedText}`;
    return (
      group && {
        ...group,
        narratedText: narratedText!,
        said: narratedText!,
        isMany: /^(?:both|two|three)$/.test(first) || (group.isMany && !/^(?:one|half|each)$/.test(first)),
      }
    );
  }
  const isThing = (word: string) => isNoun(word) || isOfStory(word) || Boolean(findNameSpelling(word));
  // The head is sought before "of": in "a cup of tea" it is "cup", not "tea".
  const of = words.indexOf('of');
  const before = words.slice(0, of < 1 ? undefined : of);
  // In "fold the map small" the object is the map.
  if (
    of < 1 &&
    before.length > 2 &&
    isThing(before.at(-2)!) &&
    (adjectivesOfResult.test(before.at(-1)!) || (/ing$/.test(before.at(-1)!) && !isNoun(before.at(-1)!)))
  )
    return parseNounPhrase(words.slice(0, -1), parserContext);
  const head = before.at(-1)!;
  const [article, rest] =
    first in owners ? [owners[first]!, words.slice(1)] : pointing.test(first) ? [first, words.slice(1)] : ['', words];
  if (!rest.length) return undefined;
  const isName = Boolean(findNameSpelling(head));
  const isMany = isPlural(head) && !isName;
  // Owners inside the phrase are changed as well: in "the back of my coat" this part becomes "back
  // of your coat". Ordinals are never looked up as names, and apostrophes become curly only after
  // the lookups, which need the straight ones.
  const plain = rest
    .map(
      word =>
        owners[word] ??
        (word === 'me' ? 'you' : undefined) ??
        (/^(?:first|second|third|fourth|fifth|sixth|seventh|eighth|ninth|tenth)$/.test(word)
          ? undefined
          : findNameSpelling(word)) ??
        ownerName(word, findNameSpelling),
    )
    .join(' ')
    .replaceAll("'", '’');
  // What the player brings up as new is known once it is narrated: "a lamp" is said as "a lamp"
  // but narrated as "the lamp". Bare plurals and mass nouns get "the" too, while names and owned
  // things stay bare.
  const isNew = /^(?:an?|some|one|another|this|that)$/.test(article);
  const isOwned = rest.some(word => word.endsWith("'s"));
  const narratedText = isNew
    ? `the ${plain}`
    : /^(?:these|those)$/.test(article)
      ? `the ${plain}`
      : article
        ? `${article} ${plain}`
        : isName || isOwned || !(isMany || isMassNoun(head))
          ? plain
          : `the ${plain}`;
  // `isSure` needs a sign that this is a noun phrase: an article, an owner, a name, a mass noun or
  // a plural. Another bare singular, such as "lamp", is still returned, but as unsure.
  return {
    narratedText,
    said: article && article !== 'this' && article !== 'that' ? `${article} ${plain}` : article ? narratedText : plain,
    head,
    isMany,
    isSomebody: parserContext.people.includes(head) || isLivingBeing(head),
    isSure: Boolean(article) || isOwned || isMassNoun(head) || isName || (isMany && !later.test(head)),
  };
}

const ownerName = (word: string, findNameSpelling: ParserContext['findNameSpelling']) =>
  word.endsWith("'s") && findNameSpelling(word.slice(0, -2)) ? `${findNameSpelling(word.slice(0, -2))}'s` : word;

/** In "I make us both some tea" the word "us" is left out. */
export const verbFollowedByUsPattern =
  /^((?:i )?(?!give|lend|pass|hand|show|tell|bring|throw|let)\p{L}+) us\b(?: both| all)?/u;

/**
 * The order of these replacements counts. "a bit of the" has to become "some of the" before the
 * general "a bit of" turns into "some", and "upside down" is replaced before "down" could be taken
 * for a particle; "backwards" is then skipped as an adverb. A colour at the end goes, since it is
 * a result: "paint the door red" keeps only the door.
 */
const joined = (plain: string) =>
  plain
    .replace(
      /(?<!\b(?:an?|the|my|in|of)) (?:red|pink|blue|green|yellow|black|white|purple|orange|gold|brown|grey)$/,
      '',
    )
    .replace(/ for a (?:(?:little |short )?while|bit|little|moment|minute|second|sec)\b/g, '')
    .replace(/\bthe rest of (?=(?:the|my|his|her|this|that)\b)/g, '')
    .replace(verbFollowedByUsPattern, '$1 everybody')
    .replace(/\byou (?:all|lot|both|two)\b|\ball of you\b/g, 'everybody')
    .replace(/\bupside down\b/, 'backwards')
    .replace(/\bout loud\b/, 'aloud')
    .replace(/\bout of\b/g, 'out_of')
    .replace(/\bout (?=(?:the|my|a|his|her) (?:\w+ )?(?:window|door|hatch|gate|back|way)\b)/g, 'out_of ')
    .replace(/\bfrom (?:under|behind|inside|beneath|between|on) /g, 'from ')
    .replace(/\bin front of\b/g, 'in_front_of')
    .replace(/\bon top of\b/g, 'on')
    .replace(/\bnext to\b/g, 'beside')
    .replace(/ a (?:bit|little)$/, '')
    .replace(/\ba (?:bit|little) of (?=(?:the|my|his|her|your|their|this|that)\b)/g, 'some of ')
    .replace(/\ba (?:bit(?: of)?|little of)(?= )/g, 'some')
    .replace(/\ba little (?=(\p{L}+))/gu, (match, next: string) => (isMassNoun(next) ? 'some ' : match))
    .replace(/\b(?:very|really|quite) /g, '');

const giving =
  /^(?:give|hand|show|throw|pass|lend|send|offer|bring|buy|sell|tell|teach|feed|make|sing|read|write|cook|pour|get|fetch|draw|paint|knit|bake|toss|promise|owe|pay|play|build|order|find|leave|deal|call|name|play|whisper|sew|blow|wish|cut|slip|shoot|chuck|fling|crown)$/;

const money = /^(?:quid|pounds?|pence|pennies|euros?|dollars?|bucks|crowns?)$/;

const naming = /^(?:name|call|christen|nickname)$/;

const past =
  /^(?:taught|gave|made|wrote|sang|told|left|bought|brought|sent|found|knew|kept|drew|built|had|wore|loved|\p{L}{2,}[^e]ed)$/u;

/** In "a song my grandmother taught me" the last words describe the song; "me" is no receiver. */
const isAside = (words: readonly string[]) =>
  words.some(
    (word, i) => past.test(word) && (i === words.length - 1 || /^(?:me|us|you|him|her|them)$/.test(words[i + 1]!)),
  );

/**
 * Helps to tell "to" with a purpose from "to" with a receiver. The word must be a verb in its base
 * form and not a noun as well; "bed" is left out, so "to bed" is no purpose.
 */
const isWill = (word = '') => isVerb(word) && baseFormOf(word) === word && !isNoun(word) && word !== 'bed';

/**
 * `plain` must start with the verb, since its first word is dropped. `verb` decides how the others
 * are split: the same "off" is a particle after "turn" and a preposition after "jump".
 */
export function parseActionClause(verb: string, plain: string, parserContext: ParserContext): ActionClause {
  const words =
    joined(plain)
      .match(/[\p{L}\p{N}_'-]+/gu)
      ?.slice(1) ?? [];
  const clause: ActionClause = { verb };
  let at = 0;
  // Moves the shared cursor past the next noun phrase and returns its words. It stops before a
  // preposition, an adverb or the start of a clause, and returns an empty list if one comes first,
  // which `parseNounPhrase` answers with undefined. "that" is let through only at the start and
  // before a noun, as in "that lamp".
  const take = () => {
    const start = at;
    while (
      at < words.length &&
      !(ends.has(words[at]!) && !(at === start && words[at] === 'that' && isNoun(words[at + 1] ?? ''))) &&
      !(at > start && prepositions.has(words[at]!)) &&
      !(at === start && prepositions.has(words[at]!)) &&
      !later.test(words[at]!)
    )
      at++;
    return words.slice(start, at);
  };
  while (at < words.length && later.test(words[at]!)) at++;
  const next = words[at + 1];
  // These four need a narrower list of verbs to be particles: "put on the hat" has an object, "sit
  // on the chair" a place.
  const isOn = /^(?:on|in|over|around)$/.test(words[at] ?? '');
  const isParted =
    (isOn ? /^(?:put|try|switch|turn|plug|pull|hand|give|fill|let|call|have|kick)$/ : phrasal).test(verb) ||
    (parting.test(words[at] ?? '') && !moving.test(verb));
  if (particles.has(words[at] ?? '') && (!next || isParted || prepositions.has(next) || ends.has(next)))
    clause.particle = words[at++];
  let object = take();
  // In "his back" the last word is a noun, not a direction.
  while (
    object.length > 1 &&
    particles.has(object.at(-1)!) &&
    !(object.at(-1) === 'back' && /'s$|^(?:my|his|her|your|their|the)$/.test(object.at(-2)!))
  ) {
    // Trailing particles are all removed from the object, but only one is kept: "pull the door
    // open" leaves "the door" and "open". A particle found before the object takes precedence.
    const last = object.pop();
    clause.particle ??= last;
  }
  // Two objects, the receiver first: "I give Rook the hat", "I throw him the rope".
  const second = object.findIndex(
    (word, i) =>
      i > 0 &&
      (pointing.test(word) || word in owners || word in possessivePronouns) &&
      !isNumberOfNoun(object, i) &&
      !/^(?:all|both|half|of)$/.test(object[i - 1]!),
  );
  // Handles a receiver whose object has no article: "throw him rope" gives "him" as `to` and
  // leaves "rope". With an article, `second` has already marked the border.
  if (
    second < 0 &&
    object.length > 1 &&
    giving.test(verb) &&
    // "Call it Kevin" and "make it quick" have no receiver.
    !(object[0] === 'it' && !pointing.test(object[1]!)) &&
    !naming.test(verb) &&
    /^(?:him|her|them|everyone|everybody|you|it)$/.test(object[0]!) &&
    object[1] !== 'home'
  ) {
    clause.to = parseNounPhrase([object[0]!], parserContext);
    clause.isDouble = true;
    object = object.slice(1);
  }
  const isReceiver = (word: string) =>
    /^(?:him|her|them)$/.test(word) || parserContext.people.includes(word) || isLivingBeing(word);
  const isGiven = giving.test(verb) || (/^(?:take|carry)$/.test(verb) && isReceiver(object[second - 1] ?? ''));
  // If the verb can't take a receiver, or the rest is an aside, everything from the second phrase
  // on is dropped: "sing a song my grandmother taught me" has `second` at 2 and keeps "a song".
  if (second > 0 && (!isGiven || isAside(object.slice(second + 2)))) object = object.slice(0, second);
  else if (second > 0 && !object[second - 1]!.endsWith("'s") && !/^(?:all|both|of)$/.test(object[second - 1]!)) {
    clause.to = parseNounPhrase(object.slice(0, second), parserContext);
    clause.isDouble = true;
    object = object.slice(second);
  }
  if (
    giving.test(verb) &&
    object.length === 2 &&
    !clause.to &&
    isLivingBeing(object[0]!.replace(/s$/, '').replace('geese', 'goose'))
  ) {
    clause.to = parseNounPhrase(['the', object[0]!], parserContext);
    clause.isDouble = true;
    object = object.slice(1);
  }
  // Two words such as "my dog" are a thing without a name. "call the dog rex" has three, so "rex"
  // is the name, and "call it kevin" passes because "it" is no article.
  const isLastWordNewName = object.length > 2 || !(object[0]! in owners || pointing.test(object[0]!));
  if (naming.test(verb) && object.length > 1 && isLastWordNewName && !clause.to) {
    clause.givenName = object.at(-1)!.replace(/^./, letter => letter.toUpperCase());
    object = object.slice(0, -1);
  }
  if (object.length) clause.object = parseNounPhrase(object, parserContext);
  // In "take the hat and run", "run" isn't surely a thing, so the cursor goes back to "and", where
  // the loop below stops at once and leaves the second deed unread.
  if (clause.object && words[at] === 'and') {
    const place = at++;
    const also = parseNounPhrase(take(), parserContext);
    const isThing =
      also && (isNoun(also.head.replace(/s$/, '')) || parserContext.isOfStory(also.head) || money.test(also.head));
    if (also?.isSure && isThing) clause.also = also;
    else at = place;
  }
  while (at < words.length) {
    const preposition = words[at]!;
    if (ends.has(preposition)) break;
    at++;
    // In "to surprise everybody" a pronoun comes right after the word, so that word is taken for a
    // verb even if `isWill` doesn't know it. Everything from such a "to" on is a purpose and no
    // part of the action.
    const isReason =
      !pointing.test(words[at] ?? '') &&
      !parserContext.people.includes(words[at] ?? '') &&
      /^(?:him|her|them|me|us|it|everybody|everyone|people)$/.test(words[at + 1] ?? '');
    if (preposition === 'to' && (isWill(words[at]) || isReason)) break;
    if (!prepositions.has(preposition)) {
      if (particles.has(preposition)) clause.particle ??= preposition;
      continue;
    }
    const named = take();
    const phrase = preposition === 'between' ? undefined : parseNounPhrase(named, parserContext);
    if (!phrase) {
      // A preposition without a noun serves as a particle: "climb inside". If words did follow but
      // couldn't be read, it is passed over.
      if ((particles.has(preposition) || /^(?:in|out)side$/.test(preposition)) && !named.length)
        clause.particle ??= preposition;
      // "To build a boat" is a reason, not a receiver.
      if (preposition === 'to') break;
      continue;
    }
    // The first tool and the first receiver win. A place gives way to a later one only if it was
    // where the movement began: in "jump off the roof into the river" the river replaces the roof.
    // A place after a tool, with none before it, describes how the tool is held, so it sets
    // `isManner` instead.
    if (/^(?:with|using)$/.test(preposition)) clause.tool ??= phrase;
    else if (/^(?:to|for)$/.test(preposition)) clause.to ??= { ...phrase, preposition };
    else if (places.has(preposition) && clause.tool && !clause.place) clause.isManner = true;
    else if (places.has(preposition) && (!clause.place || /^(?:out of|off)$/.test(clause.place.preposition)))
      clause.place = { ...phrase, preposition: preposition.replaceAll('_', ' ') };
  }
  return clause;
}
