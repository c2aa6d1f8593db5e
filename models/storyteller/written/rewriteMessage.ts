import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { table } from '../../../kit/table';
import type { SampleStoryEnding, StoryOption } from '../../../world/story';
import { parseMessage } from '../reading';
import { findAdvisedOption } from './advisedOption';
import type { CompiledCharacter } from './compiledCharacter';
import type { CompiledStory } from './compiledStory';
import { guessCulpritPattern } from './plotOptions';
import { mainWordsOf } from './statementKinds';

const culprit = '(?:killer|murderer|poisoner|thief|culprit|traitor|guilty one|one who did (?:it|this))';
const crime =
  '(?:did (?:it|this)|(?:has |have )?(?:killed|murdered|poisoned|stole|stolen|drowned|strangled|shot|stabbed|pushed|betrayed|framed)\\b|put (?:the )?\\p{L}+ in\\b)';

/** Accusations. `{x}` is the accused character. */
const verdicts = [
  `\\bit(?: was| is|'s been| has been|'s|s) (?:all |only |always )?(?:(?:the|our) [\\p{L} ]{3,30},? )?{x}(?!'s|,? (?:who|that) (?!${crime}))`,
  `{x}(?:,? (?:you|he|she))? ${crime}`,
  `{x} (?:is|are|was|were) (?:the |our |a )?(?:${culprit}|guilty|to blame|responsible)`,
  `\\b(?:the|our) ${culprit} (?:is|was) {x}`,
  `(?<!\\b(?:your|my|his|her|their|the|good|by) )\\b(?:accuse|blame|arrest|charge|name|denounce) {x}`,
];

const verdictsOn = (who: string) => verdicts.map(said => said.replace('{x}', () => `(?:${who})`)).join('|');

/** Negations, questions and guesses are no accusations: "Your name is cleared". */
const unsaid =
  /\?|\b(?:not|never|nobody|no one|innocent|clear(?:ed|s)?|if|unless|whether|maybe|perhaps|might|could|would|who|wonder|say|says|thinks|thought|suspect|afraid|sorry|pretend)\b|\b(?:is|was|did|do|does|has|have|had|could|would|wo|ca|are|were)n'?t\b/;
const unsure = /\b(?:think|believe|guess|reckon|bet|suppose|feel)\b/;

/** An accusation in private doesn't end the story. */
const privately =
  /\b(?:aside|quietly|whisper|whispers|under my breath|in private|alone|between (?:us|you and me)|to one side)\b/;

const openly = /\b(?:everybody|everyone|ladies|gentlemen|constable|all of you|out loud|loudly|point)\b/;

const plainly = (text: string) => text.toLowerCase().replaceAll('’', "'");
const namesFor = ({ name, short, role }: CompiledCharacter) =>
  [name, short, ...(role.alias ? [`the ${role.alias}`] : []), ...name.split(' ').filter(word => word.length > 3)].map(
    one => one.toLowerCase(),
  );
/** Returns the name without a title: "Ade" for "Reverend Ade". */
const calling = ({ short }: CompiledCharacter) => short.split(' ').at(-1)!;
const isNamedIn = (person: CompiledCharacter, text: string) =>
  new RegExp(`(?<!\\p{L})(?:${namesFor(person).map(escapeRegExp).join('|')})(?!\\p{L})`, 'u').test(text);

/** "I whisper to Maureen: he loved you" is addressed to Maureen. */
const sentencesIn = (typed: string) =>
  typed
    .replace(
      /(\bi (?:\p{L}+ly )?(?:whisper|murmur|mutter|say|call|nod|turn|lean) (?:\p{L}+ )?to [^.,:!?]{2,30}):(?= )/giu,
      '$1.',
    )
    .split(/(?<=[.!?…]["”]?)\s+|\n+/)
    .filter(Boolean);

const pointing = /\b(?:point|points|pointing|finger|nod|nods) (?:at|to|towards|on)\b/;

/** Returns the character whom the player accuses. */
function accused(people: readonly CompiledCharacter[], typed: string, isAsked: boolean): CompiledCharacter | undefined {
  const text = plainly(typed);
  if (!isAsked && privately.test(text)) return undefined;
  let listener: CompiledCharacter | undefined;
  for (const sentence of sentencesIn(text)) {
    const named = people.filter(person => isNamedIn(person, sentence));
    if (named.length === 1) listener = named[0];
    // Example: "I did say, it was Colin."
    const said = sentence.replace(
      /^(?:i (?:did say|said|told you|say|have said)|as i said|well|so|right)[,:]? (?:that )?/,
      '',
    );
    if (unsaid.test(said) || (!isAsked && unsure.test(said))) continue;
    const isSaidOf = (who: string[]) => new RegExp(verdictsOn(who.map(escapeRegExp).join('|')), 'u').test(said);
    const found = named.filter(person => isSaidOf(namesFor(person)));
    if (found.length === 1) return found[0];
    // "I walk over to Colin. I know that you did it" is said in private.
    const isAside = listener !== undefined && turning(listener).test(text) && !openly.test(text);
    if (listener && named.length < 2 && !isAside && isSaidOf(['you'])) return listener;
    // Example: "I point at Edith. It was her."
    if (listener && !named.length && pointing.test(text) && isSaidOf(['her', 'him', 'she', 'he'])) return listener;
  }
  return undefined;
}

const choosing =
  /\b(?:i'll|i will|i'd|i would|we'll|we will|let's|let us|i (?:choose|decide|pick|think)|tell|say|call|ok|okay|yes|then|rather|better|should)\b/;

/** In the final choice, a word that belongs to only one option selects it: "I'll tell them it was his heart." */
function chosen(ways: readonly StoryOption[], typed: string): StoryOption | undefined {
  const open = ways.filter(way => !guessCulpritPattern.test(way.do));
  const told = sentencesIn(plainly(typed)).filter(
    text =>
      !/\?(?<!\b(?:do|did|can|may|will|could) i\b[^?]{0,200}\?)|\b(?:not|never|if)\b|n't\b/.test(text) &&
      !/^(?:he|she|they|it|there|the)\b/.test(text) &&
      !/^(?:and |so |but )?(?:who|whose|what|where|when|why|how|which|is|are|was|were|do|does|did|can|could|has|have)\b/.test(
        text,
      ) &&
      // "My brother is cursed" is a statement and selects nothing.
      ((text.split(' ').length < 6 && !/\b(?:is|are|was|were|has|had|i want|i need)\b/.test(text)) ||
        choosing.test(text)) &&
      // A different action selects nothing.
      !(
        /^(?:i|we) (?!tell|say|choose|think|want|will|would|decide)/.test(text) && parseMessage(text).deed !== undefined
      ),
  );
  const said = mainWordsOf(told.join(' '));
  const found = open.filter(way => {
    const others = new Set(open.filter(one => one !== way).flatMap(one => mainWordsOf(one.do)));
    // A name alone selects nothing.
    const isName = (word: string) =>
      new RegExp(`(?<!^)\\b${escapeRegExp(word)}\\b`, 'iu').test(way.do.replace(/(?<!^)\b\p{Ll}+/gu, ''));
    return mainWordsOf(way.do).some(
      word => !others.has(word) && word.length > 3 && !isName(word) && said.includes(word),
    );
  });
  return found.length === 1 ? found[0] : undefined;
}

const MOSTLY = 0.7;
/** Recognizes an option by its outcome: "I carry the pot down the stairs" after letting her go. */
function comingTo(
  ways: readonly StoryOption[],
  endings: readonly SampleStoryEnding[],
  typed: string,
): StoryOption | undefined {
  if (/\?/.test(typed)) return undefined;
  const said = mainWordsOf(typed);
  const found = ways.filter(({ ending }) => {
    const told = mainWordsOf(ending === undefined ? '' : (endings[ending]?.text ?? '').split('\n')[0]!);
    return said.length > 1 && said.filter(word => told.includes(word)).length >= said.length * MOSTLY;
  });
  return found.length === 1 ? found[0] : undefined;
}

/** Polite phrases before a question, which are ignored. */
const polite =
  /(?:(?:forgive me|excuse me|pardon me|i'm sorry|sorry|with respect|if you don't mind|(?:just )?(?:one|a) (?:\p{L}+ )?(?:more )?(?:question|thing)|(?:just )?out of (?:interest|curiosity)|tell me honestly|be honest)(?:,? but|[,:]) ?)(?=(?:who|what|where|when|why|how|which|is|are|was|were|do|does|did|can|could|have|has)\b)/giu;

const turning = (person: CompiledCharacter) => {
  const callings = namesFor(person).map(escapeRegExp).join('|');
  return new RegExp(
    `\\b(?:(?:take|pull|draw|lead|call|get|catch|steer|wave|bring) (?:${callings}) (?:aside|over|away|outside|alone|to one side|by|into|out)|(?:go|walk|come|wander|cross|step|hurry|run|swim|get|move) (?:\\p{L}+ ){0,2}to (?:${callings})|(?:turn|whisper|lean|speak|talk|nod|smile) (?:\\p{L}+ )?(?:to|towards|at|with) (?:${callings})|(?:sit|stand|kneel|crouch|squat|settle)(?: down| back)? (?:next to|beside|with|by|opposite) (?:${callings})|(?:join|find|follow|visit|help|see|meet|greet) (?:${callings}))(?!'s|\\p{L})`,
    'u',
  );
};

/** Messages that ask a character for a confession in private. */
const confiding =
  /\bi know\b(?! (?:you|who|how|where|when|why|nothing|the way)\b)|\bi know (?:what|that|it was|you did)|\byou can (?:tell|trust|talk)\b|\b(?:confess|own up|get it off your chest|tell me (?:everything|the truth|what (?:really )?happened|what's wrong))\b|\bwhat (?:is it|are you (?:hiding|not telling))\b|\bgo easier\b/;
const consoling =
  /\byou (?:didn't|did not|never|haven't) (?:kill|hurt|do|done|murder|poison|killed)|\bit (?:wasn't|was not|isn't) (?:you|your (?:fault|doing))|\b(?:not your fault|nobody blames you|no one blames you|you(?:'re| are) (?:innocent|not to blame))/;

/** Adds the listener: after "I take Winnie aside" the sentence "You didn’t do it." is addressed to Winnie. */
function addressed(people: readonly CompiledCharacter[], typed: string): string {
  let listener: CompiledCharacter | undefined;
  let isTrusted = false;
  return sentencesIn(typed)
    .flatMap(sentence => {
      const text = plainly(sentence);
      const named = people.filter(person => isNamedIn(person, text));
      const isAlone =
        listener !== undefined && (named.length === 0 || named.includes(listener) || /\bi promise\b/.test(text));
      if (isAlone && (confiding.test(text) || consoling.test(text))) {
        if (isTrusted) return [];
        isTrusted = true;
        return consoling.test(text)
          ? `${calling(listener!)}, it was not your fault.`
          : `${calling(listener!)}, tell me the truth.${/\bi promise\b/.test(text) ? ' I promise.' : ''}`;
      }
      // The next sentences belong to the same private remark.
      if (isAlone && isTrusted && !/^(?:i|we) /.test(text)) return [];
      const met = named.find(person => turning(person).test(text));
      if (met) {
        listener = met;
        return sentence;
      }
      // When another character is named, the listener changes.
      if (named.length) listener = undefined;
      const isSpoken =
        !/^["“(*]/.test(sentence) &&
        !/^(?:i|we) (?!know|think|believe|hope|mean|won't|promise|swear|am|was|had|need|want|never)\b/.test(text);
      return listener &&
        isSpoken &&
        (/\?|\byou(?:r|rs)?\b|\byou'/.test(text) || /^i (?:know|promise|swear)\b/.test(text))
        ? `${calling(listener)}, ${sentence.replace(/^\p{Lu}(?=\p{Ll}|$)/u, letter => letter.toLowerCase())}`
        : sentence;
    })
    .join(' ');
}

const senses: Record<string, string> = table({
  sniff: 'smell',
  smell: 'smell',
  whiff: 'smell',
  sip: 'taste',
  taste: 'taste',
  bite: 'taste',
  nibble: 'taste',
  look: 'look at',
  peek: 'look at',
  peep: 'look at',
  listen: 'listen to',
});

/** Simplifies longer phrases for the parser. */
const wordings: [RegExp, (...found: string[]) => string][] = [
  // "Oh dear." is no address, and "I think" is no action.
  [
    /^(?:oh,? )?(?:dear(?: me| oh dear)?|my goodness|goodness(?: me)?|gosh|blimey|crikey|good grief|heavens)[.!,…]+ (?=\p{L})/iu,
    () => '',
  ],
  [/,? i (?:think|suppose|guess|reckon)(?=[.!]|$)/giu, () => ''],
  // "I have a careful sniff" becomes "I smell".
  [
    /\b(?:have|take|get|grab|sneak) (?:an?|another) (?:(?:\p{L}+,? )?\p{L}+ )?(sniff|smell|whiff|sip|taste|bite|nibble|look|peek|peep|listen)\b(?! (?:a?round|about|for|out|up|back|over|into|inside|in|through|behind|under)\b)(?: (?:of|at|to|from)\b)?(?=(?: (\p{L}+))?)/giu,
    (_, sense = '', next = '') =>
      `${senses[sense.toLowerCase()]}${next && !/^(?:and|but|then|before|while|as|in|with)$/i.test(next) ? '' : ' it'}`,
  ],
  [/(?<=^|[.!?] )i (?:won['’]?t|will not|can['’]?t|cannot) [^.!?]+[.!] (?=[^.!]+\?)/giu, () => ''],
  // Throwing a thing on the floor means to break it.
  [
    /\b(?:throw|hurl|fling|smash|slam|dash|chuck) ((?:the|my|her|his|that|this|your) (?:\p{L}+ )?\p{L}+) (?:down )?(?:on|onto|against|to|at) the (?:floor|wall|ground|stones?|rocks?|tiles)\b/giu,
    (_, thing = '') => `break ${thing}`,
  ],
  // "Hands up who touched it" becomes "Who touched it?"
  [
    /(?:(?<=^|[.!?] )(?:everyone|everybody|all of you),? )?\bhands up,? (?:if you|who(?:ever)?|everyone who|everybody who) ([^.!?]+)[.!?]?/giu,
    (_, did = '') => `Who ${did}?`,
  ],
  // Removes actions that the player doesn't do.
  [
    /(?<=^|[.!?] )i (?:don['’]?t|do not) (?!know|think|want|like|believe|care|trust|understand|mind|remember|have|need)[^.!?]+[.!] (?=i \p{L})/giu,
    () => '',
  ],
  // "I tell her that the tea didn’t kill him" comforts the character who made the tea.
  [
    /\bi (?:tell|assure|promise) (\p{Lu}\p{L}+) (?:\p{L}+ly )?(?:that )?[^.!?]{3,40} (?:did(?:n['’]?t| not)) (?:kill|hurt|harm|poison) (?:him|her|them|anyone|anybody)\b/giu,
    (_, who = '') => `${who}, it was not your fault`,
  ],
  // In "Do you want to move up here, free soup?" the word "free" is no verb.
  [/(?<=,) free (?=\p{L}+[.!?]?$)/iu, () => ' some '],
  // "Dive" means to swim down, not to jump.
  [/(?<=\bi )dive(?: in| down)?(?=[.!,]| and\b|$)/giu, () => 'swim down'],
  // "Climb to a room" means to go there, and "crouch beside" a character means to kneel, not to hide.
  [/(?<=\b(?:i|and|then) )climb (?=(?:back |up |down )?(?:to|into|aboard|out|down) )/giu, () => 'go '],
  [
    /(?<=\b(?:i|and|then) )(?:crouch|squat|duck) (?:down )?(?=(?:by|beside|next|in front|near|over) )/giu,
    () => 'kneel down ',
  ],
  // "Is that his cardigan you’re wearing?" is one question.
  [
    /(?= (?:that )?you)(?<=\b(?:is|are) (?:that|this|those|these|it) [^.!?]{3,40}) (?:that )?you['’]?re \p{L}+ing\?/giu,
    () => '?',
  ],
  // "I hug her a bit too long" is no request for shorter replies.
  [
    /(?= (?:a (?:bit|little) |far |much |slightly )?too )(?<=\bi [^.!?]{3,40}) (?:a (?:bit|little) |far |much |slightly )?too (?:long|short)\b/giu,
    () => ' for a while',
  ],
  [/(?<=^|[.!?] )back (?=(?:to|into|in|up|down|outside|inside) )/giu, () => 'I go back '],
  // "Your name is cleared" means "you are innocent".
  [
    /\b(your|his|her|\p{Lu}\p{L}+['’]s) name is (?:now )?(?:clear(?:ed)?|clean)\b/gu,
    (_, whose = '') =>
      whose === 'your' ? 'you are innocent' : `${{ his: 'he', her: 'she' }[whose] ?? whose.slice(0, -2)} is innocent`,
  ],
  [
    /\bi (?:won['’]?t|will not|will never|would never) (?:breathe|say|tell) (?:a word|a soul|anyone|anybody)(?: of (?:it|this|that)| about (?:it|this|that))?/giu,
    () => 'I promise',
  ],
  // The negation in "the nearest that isn’t burnt" or "nobody thinks on an empty stomach" is no refusal.
  [
    /(?= (?:that|which|who))(?<=\b(?:whatever|anything|something|one|nearest|first|next)\b[^,.!?]{0,24}) (?:that|which|who) (?:is|are|was|does|has)(?:n['’]?t| not) [^,.!?]+/giu,
    () => '',
  ],
  [/(?<=^|[.!?] )(?:well,? )?(?:nobody|no one) [^.!?]+[.!] (?=i \p{L})/giu, () => ''],
  // "Any footprints? Gloves?" are two questions, "Names? What are they called?" only one.
  [
    /(?<=^|[.!?] )any ([\p{L} ]{3,40}\?)(?: (\p{L}+)\?)?/giu,
    (_, first = '', other = '') => `Are there any ${first}${other && ` Are there any ${other.toLowerCase()}?`}`,
  ],
  [
    /^(?!(?:who|what|where|when|why|how|which|really|yes|no|coffee|tea|ready|ok|okay)\b)\p{L}+(?:, \p{L}+| \p{L}+)?\?+ (?=\p{L})/iu,
    () => '',
  ],
  // After "I smell it" the question what it smells of is redundant.
  [/(?=(?:what )?does )(?<=\b(smell|taste)\b[^?]{0,80}[.!] )(?:what )?does it (?:smell|taste)[^?]*\?/giu, () => ''],
];

const asked = (typed: string): string =>
  wordings.reduce(
    (text, [words, meant]) =>
      text.replace(words, (...found: (string | undefined)[]) => meant(...found.map(one => one ?? ''))),
    typed,
  );

/** Whether the player leaves alone, so that the other characters can't speak. */
export function isPlayerLeavingAlone(people: readonly CompiledCharacter[], typed: string): boolean {
  const text = plainly(typed);
  const goes =
    /(?:^|[.!?,;] |\band |\bthen )(?:i )?(?:\p{L}+ly )?(?:go|walk|run|step|climb|swim|dive|slip|sneak|head|wander|cross|hurry|row|drive|crawl|creep)\b(?: \p{L}+){0,3}? (?:to|into|out|outside|down|up|behind|across|through|upstairs|downstairs|round|around|over|in|on|under)\b(?! (?:to )?(?:him|her|them|everybody|everyone)\b)/u;
  return (
    goes.test(text) &&
    !/\b(?:back to the|together|with (?:him|her|them|me|you)|we|us|let's|you)\b/.test(text) &&
    !people.some(person => isNamedIn(person, text))
  );
}

/**
 * Rewrites the message into a form that the storyteller understands reliably: an accusation, an option, or a sentence
 * with its listener. Returns undefined if nothing changes.
 */
export function rewriteMessageForParser(
  { tale, people, petNames }: CompiledStory,
  written: string,
  before: string,
): string | undefined {
  // In "I give Annabel to Posy" the doll's name is replaced by "the doll".
  const typed = [...petNames].reduce(
    (text, [name, noun]) =>
      new RegExp(`\\b${escapeRegExp(noun)}\\b`, 'i').test(text)
        ? text
        : text.replace(new RegExp(`(?<!\\p{L})${escapeRegExp(name)}(?!\\p{L})`, 'giu'), () => `the ${noun}`),
    written,
  );
  const ways = (tale.always ?? []).filter(way => guessCulpritPattern.test(way.do));
  const last = tale.acts.at(-1)?.[0]?.ask ?? [];
  const isAsked = last.some(way => before.includes(`. ${way.do}`));
  const bare = plainly(typed)
    .replace(/[^\p{L} ]/gu, '')
    .trim();
  const named = people.filter(person => isNamedIn(person, bare));
  // After the question for the culprit, a name is an answer: "Well, Winnie, I suppose".
  const isName =
    isAsked &&
    named.length === 1 &&
    bare.split(' ').length < 6 &&
    !/^(?:and |so |but )?(?:i|we) (?!think|say|guess|suppose|choose|pick|name|accuse|blame|bet)/.test(bare) &&
    !unsaid.test(plainly(typed));
  const culprit = ways.length ? (isName ? named[0] : accused(people, typed, isAsked)) : undefined;
  const verdict = culprit && ways.find(way => culprit.meant.names.some(name => way.do.includes(name)));
  if (verdict) return verdict.do;
  // "I arrest him" is clear if only one option contains an arrest.
  const [, verb = ''] = /^(?:ok,? |then |so )?i (\p{Ll}+) (?:him|her|it|them)\b(?! \p{L})/u.exec(bare) ?? [];
  const same = last.filter(way => !/\belse\b/.test(way.do) && way.do.toLowerCase().startsWith(`${verb} `));
  if (isAsked && verb && same.length === 1) return same[0]!.do;
  const way = isAsked
    ? (chosen(last, typed) ?? findAdvisedOption(last, typed) ?? comingTo(last, tale.endings, typed))
    : undefined;
  if (way) return way.do;
  // "I go over to Wanda" doesn't select the option "Let her go".
  const stepping = isAsked && last.some(one => /^Let .+ go\.$/.test(one.do));
  const meant = stepping
    ? typed.replace(
        /^(\W*)I go (?=(?:back |over |up |down |out )?(?:to|into|in|home|over|up|down|out)\b)/iu,
        '$1I step ',
      )
    : typed;
  // "I don't know yet" doesn't select the option to say nothing.
  const undecided = isAsked
    ? meant.replace(/\bI (?:do not|don['’]t) know(?: yet| what to \p{L}+)?(?=[.!,]|$)/iu, 'I hesitate')
    : meant;
  const told = addressed(people, asked(undecided.replace(polite, '')));
  return told === written ? undefined : told;
}
