import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { table } from '../../../kit/table';
import type { Ending, Option } from '../../../world/story';
import { readMessage } from '../reading';
import { advised } from './advice';
import { guessing } from './choices';
import type { Person } from './person';
import { topicsOf } from './telling';
import type { Written } from './written';

const culprit = '(?:killer|murderer|poisoner|thief|culprit|traitor|guilty one|one who did (?:it|this))';
const crime =
  '(?:did (?:it|this)|(?:has |have )?(?:killed|murdered|poisoned|stole|stolen|drowned|strangled|shot|stabbed|pushed|betrayed|framed)\\b|put (?:the )?\\p{L}+ in\\b)';

/** Whoever says these says that it was somebody. `{x}` is whoever that is. */
const verdicts = [
  `\\bit(?: was| is|'s been| has been|'s|s) (?:all |only |always )?(?:(?:the|our) [\\p{L} ]{3,30},? )?{x}(?!'s|,? (?:who|that) (?!${crime}))`,
  `{x}(?:,? (?:you|he|she))? ${crime}`,
  `{x} (?:is|are|was|were) (?:the |our |a )?(?:${culprit}|guilty|to blame|responsible)`,
  `\\b(?:the|our) ${culprit} (?:is|was) {x}`,
  `(?<!\\b(?:your|my|his|her|their|the|good|by) )\\b(?:accuse|blame|arrest|charge|name|denounce) {x}`,
];

const verdictsOn = (who: string) => verdicts.map(said => said.replace('{x}', () => `(?:${who})`)).join('|');

/** What is denied, asked, only thought of or told of others accuses nobody: "Your name is cleared". */
const unsaid =
  /\?|\b(?:not|never|nobody|no one|innocent|clear(?:ed|s)?|if|unless|whether|maybe|perhaps|might|could|would|who|wonder|say|says|thinks|thought|suspect|afraid|sorry|pretend)\b|\b(?:is|was|did|do|does|has|have|had|could|would|wo|ca|are|were)n'?t\b/;
const unsure = /\b(?:think|believe|guess|reckon|bet|suppose|feel)\b/;

/** Whatever is said to one person alone is no verdict. */
const privately =
  /\b(?:aside|quietly|whisper|whispers|under my breath|in private|alone|between (?:us|you and me)|to one side)\b/;

const openly = /\b(?:everybody|everyone|ladies|gentlemen|constable|all of you|out loud|loudly|point)\b/;

const plainly = (text: string) => text.toLowerCase().replaceAll('’', "'");
const namesFor = ({ name, short, role }: Person) =>
  [name, short, ...(role.alias ? [`the ${role.alias}`] : []), ...name.split(' ').filter(word => word.length > 3)].map(
    one => one.toLowerCase(),
  );
/** "Reverend Ade" answers to "Ade". */
const calling = ({ short }: Person) => short.split(' ').at(-1)!;
const isNamedIn = (person: Person, text: string) =>
  new RegExp(`(?<!\\p{L})(?:${namesFor(person).map(escapeRegExp).join('|')})(?!\\p{L})`, 'u').test(text);

/** "I whisper to Maureen: he loved you" says it to her. */
const sentencesIn = (typed: string) =>
  typed
    .replace(
      /(\bi (?:\p{L}+ly )?(?:whisper|murmur|mutter|say|call|nod|turn|lean) (?:\p{L}+ )?to [^.,:!?]{2,30}):(?= )/giu,
      '$1.',
    )
    .split(/(?<=[.!?…]["”]?)\s+|\n+/)
    .filter(Boolean);

const pointing = /\b(?:point|points|pointing|finger|nod|nods) (?:at|to|towards|on)\b/;

/** Whoever the player says it was, in whatever words. */
function accused(people: readonly Person[], typed: string, isAsked: boolean): Person | undefined {
  const text = plainly(typed);
  if (!isAsked && privately.test(text)) return undefined;
  let listener: Person | undefined;
  for (const sentence of sentencesIn(text)) {
    const named = people.filter(person => isNamedIn(person, sentence));
    if (named.length === 1) listener = named[0];
    // "I did say, it was Colin."
    const said = sentence.replace(
      /^(?:i (?:did say|said|told you|say|have said)|as i said|well|so|right)[,:]? (?:that )?/,
      '',
    );
    if (unsaid.test(said) || (!isAsked && unsure.test(said))) continue;
    const isSaidOf = (who: string[]) => new RegExp(verdictsOn(who.map(escapeRegExp).join('|')), 'u').test(said);
    const found = named.filter(person => isSaidOf(namesFor(person)));
    if (found.length === 1) return found[0];
    // "I walk over to Colin. I know that you did it" is said to him alone.
    const isAside = listener !== undefined && turning(listener).test(text) && !openly.test(text);
    if (listener && named.length < 2 && !isAside && isSaidOf(['you'])) return listener;
    // "I point at Edith. It was her."
    if (listener && !named.length && pointing.test(text) && isSaidOf(['her', 'him', 'she', 'he'])) return listener;
  }
  return undefined;
}

const choosing =
  /\b(?:i'll|i will|i'd|i would|we'll|we will|let's|let us|i (?:choose|decide|pick|think)|tell|say|call|ok|okay|yes|then|rather|better|should)\b/;

/** While the last choice waits, a word that only one of its ways has chooses it: "I'll tell them it was his heart." */
function chosen(ways: readonly Option[], typed: string): Option | undefined {
  const open = ways.filter(way => !guessing.test(way.do));
  const told = sentencesIn(plainly(typed)).filter(
    text =>
      !/\?(?<!\b(?:do|did|can|may|will|could) i\b[^?]{0,200}\?)|\b(?:not|never|if)\b|n't\b/.test(text) &&
      !/^(?:he|she|they|it|there|the)\b/.test(text) &&
      !/^(?:and |so |but )?(?:who|whose|what|where|when|why|how|which|is|are|was|were|do|does|did|can|could|has|have)\b/.test(
        text,
      ) &&
      // "My brother is cursed" names what it is about, and chooses nothing.
      ((text.split(' ').length < 6 && !/\b(?:is|are|was|were|has|had|i want|i need)\b/.test(text)) ||
        choosing.test(text)) &&
      // Whoever does something else has not chosen yet.
      !(
        /^(?:i|we) (?!tell|say|choose|think|want|will|would|decide)/.test(text) && readMessage(text).deed !== undefined
      ),
  );
  const said = topicsOf(told.join(' '));
  const found = open.filter(way => {
    const others = new Set(open.filter(one => one !== way).flatMap(one => topicsOf(one.do)));
    // Somebody's name alone chooses nothing.
    const isName = (word: string) =>
      new RegExp(`(?<!^)\\b${escapeRegExp(word)}\\b`, 'iu').test(way.do.replace(/(?<!^)\b\p{Ll}+/gu, ''));
    return topicsOf(way.do).some(word => !others.has(word) && word.length > 3 && !isName(word) && said.includes(word));
  });
  return found.length === 1 ? found[0] : undefined;
}

const MOSTLY = 0.7;
/** "I carry the pot down the stairs" is what comes of letting her go. */
function comingTo(ways: readonly Option[], endings: readonly Ending[], typed: string): Option | undefined {
  if (/\?/.test(typed)) return undefined;
  const said = topicsOf(typed);
  const found = ways.filter(({ ending }) => {
    const told = topicsOf(ending === undefined ? '' : (endings[ending]?.text ?? '').split('\n')[0]!);
    return said.length > 1 && said.filter(word => told.includes(word)).length >= said.length * MOSTLY;
  });
  return found.length === 1 ? found[0] : undefined;
}

/** Politeness before a question is none of it. */
const polite =
  /(?:(?:forgive me|excuse me|pardon me|i'm sorry|sorry|with respect|if you don't mind|(?:just )?(?:one|a) (?:\p{L}+ )?(?:more )?(?:question|thing)|(?:just )?out of (?:interest|curiosity)|tell me honestly|be honest)(?:,? but|[,:]) ?)(?=(?:who|what|where|when|why|how|which|is|are|was|were|do|does|did|can|could|have|has)\b)/giu;

const turning = (person: Person) => {
  const callings = namesFor(person).map(escapeRegExp).join('|');
  return new RegExp(
    `\\b(?:(?:take|pull|draw|lead|call|get|catch|steer|wave|bring) (?:${callings}) (?:aside|over|away|outside|alone|to one side|by|into|out)|(?:go|walk|come|wander|cross|step|hurry|run|swim|get|move) (?:\\p{L}+ ){0,2}to (?:${callings})|(?:turn|whisper|lean|speak|talk|nod|smile) (?:\\p{L}+ )?(?:to|towards|at|with) (?:${callings})|(?:sit|stand|kneel|crouch|squat|settle)(?: down| back)? (?:next to|beside|with|by|opposite) (?:${callings})|(?:join|find|follow|visit|help|see|meet|greet) (?:${callings}))(?!'s|\\p{L})`,
    'u',
  );
};

/** Whoever says these to somebody alone wants to hear it from them. */
const confiding =
  /\bi know\b(?! (?:you|who|how|where|when|why|nothing|the way)\b)|\bi know (?:what|that|it was|you did)|\byou can (?:tell|trust|talk)\b|\b(?:confess|own up|get it off your chest|tell me (?:everything|the truth|what (?:really )?happened|what's wrong))\b|\bwhat (?:is it|are you (?:hiding|not telling))\b|\bgo easier\b/;
const consoling =
  /\byou (?:didn't|did not|never|haven't) (?:kill|hurt|do|done|murder|poison|killed)|\bit (?:wasn't|was not|isn't) (?:you|your (?:fault|doing))|\b(?:not your fault|nobody blames you|no one blames you|you(?:'re| are) (?:innocent|not to blame))/;

/** "I take Winnie aside. You didn’t do it." is said to Winnie: whoever the player has turned to is who they speak with. */
function addressed(people: readonly Person[], typed: string): string {
  let listener: Person | undefined;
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
      // What follows has been said with it.
      if (isAlone && isTrusted && !/^(?:i|we) /.test(text)) return [];
      const met = named.find(person => turning(person).test(text));
      if (met) {
        listener = met;
        return sentence;
      }
      // "I sit down next to her": whoever else is named takes over.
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

/** What people write who are in no hurry, as it is heard. */
const wordings: [RegExp, (...found: string[]) => string][] = [
  // "Oh dear." calls nobody, and "he was a fair man, I think" is not about thinking.
  [
    /^(?:oh,? )?(?:dear(?: me| oh dear)?|my goodness|goodness(?: me)?|gosh|blimey|crikey|good grief|heavens)[.!,…]+ (?=\p{L})/iu,
    () => '',
  ],
  [/,? i (?:think|suppose|guess|reckon)(?=[.!]|$)/giu, () => ''],
  // "I have a careful sniff" smells it.
  [
    /\b(?:have|take|get|grab|sneak) (?:an?|another) (?:(?:\p{L}+,? )?\p{L}+ )?(sniff|smell|whiff|sip|taste|bite|nibble|look|peek|peep|listen)\b(?! (?:a?round|about|for|out|up|back|over|into|inside|in|through|behind|under)\b)(?: (?:of|at|to|from)\b)?(?=(?: (\p{L}+))?)/giu,
    (_, sense = '', next = '') =>
      `${senses[sense.toLowerCase()]}${next && !/^(?:and|but|then|before|while|as|in|with)$/i.test(next) ? '' : ' it'}`,
  ],
  [/(?<=^|[.!?] )i (?:won['’]?t|will not|can['’]?t|cannot) [^.!?]+[.!] (?=[^.!]+\?)/giu, () => ''],
  // What is thrown on the floor is meant to break.
  [
    /\b(?:throw|hurl|fling|smash|slam|dash|chuck) ((?:the|my|her|his|that|this|your) (?:\p{L}+ )?\p{L}+) (?:down )?(?:on|onto|against|to|at) the (?:floor|wall|ground|stones?|rocks?|tiles)\b/giu,
    (_, thing = '') => `break ${thing}`,
  ],
  // "Hands up who touched it" asks everybody.
  [
    /(?:(?<=^|[.!?] )(?:everyone|everybody|all of you),? )?\bhands up,? (?:if you|who(?:ever)?|everyone who|everybody who) ([^.!?]+)[.!?]?/giu,
    (_, did = '') => `Who ${did}?`,
  ],
  // What is not done needs no answer beside what is.
  [
    /(?<=^|[.!?] )i (?:don['’]?t|do not) (?!know|think|want|like|believe|care|trust|understand|mind|remember|have|need)[^.!?]+[.!] (?=i \p{L})/giu,
    () => '',
  ],
  // "I tell her that the tea didn’t kill him" is a comfort to whoever made it.
  [
    /\bi (?:tell|assure|promise) (\p{Lu}\p{L}+) (?:\p{L}+ly )?(?:that )?[^.!?]{3,40} (?:did(?:n['’]?t| not)) (?:kill|hurt|harm|poison) (?:him|her|them|anyone|anybody)\b/giu,
    (_, who = '') => `${who}, it was not your fault`,
  ],
  // "Do you want to move up here, free soup?" frees nobody.
  [/(?<=,) free (?=\p{L}+[.!?]?$)/iu, () => ' some '],
  // Under water nobody lands on their feet.
  [/(?<=\bi )dive(?: in| down)?(?=[.!,]| and\b|$)/giu, () => 'swim down'],
  // Whoever climbs to a room goes there, and whoever crouches beside somebody hides from nobody.
  [/(?<=\b(?:i|and|then) )climb (?=(?:back |up |down )?(?:to|into|aboard|out|down) )/giu, () => 'go '],
  [
    /(?<=\b(?:i|and|then) )(?:crouch|squat|duck) (?:down )?(?=(?:by|beside|next|in front|near|over) )/giu,
    () => 'kneel down ',
  ],
  // "Is that his cardigan you’re wearing?" asks once.
  [
    /(?= (?:that )?you)(?<=\b(?:is|are) (?:that|this|those|these|it) [^.!?]{3,40}) (?:that )?you['’]?re \p{L}+ing\?/giu,
    () => '?',
  ],
  // "I hug her a bit too long" asks for no shorter replies.
  [
    /(?= (?:a (?:bit|little) |far |much |slightly )?too )(?<=\bi [^.!?]{3,40}) (?:a (?:bit|little) |far |much |slightly )?too (?:long|short)\b/giu,
    () => ' for a while',
  ],
  [/(?<=^|[.!?] )back (?=(?:to|into|in|up|down|outside|inside) )/giu, () => 'I go back '],
  // "Your name is cleared" names nobody.
  [
    /\b(your|his|her|\p{Lu}\p{L}+['’]s) name is (?:now )?(?:clear(?:ed)?|clean)\b/gu,
    (_, whose = '') =>
      whose === 'your' ? 'you are innocent' : `${{ his: 'he', her: 'she' }[whose] ?? whose.slice(0, -2)} is innocent`,
  ],
  [
    /\bi (?:won['’]?t|will not|will never|would never) (?:breathe|say|tell) (?:a word|a soul|anyone|anybody)(?: of (?:it|this|that)| about (?:it|this|that))?/giu,
    () => 'I promise',
  ],
  // "The nearest that isn’t burnt" refuses nothing, and neither does "nobody thinks on an empty stomach".
  [
    /(?= (?:that|which|who))(?<=\b(?:whatever|anything|something|one|nearest|first|next)\b[^,.!?]{0,24}) (?:that|which|who) (?:is|are|was|does|has)(?:n['’]?t| not) [^,.!?]+/giu,
    () => '',
  ],
  [/(?<=^|[.!?] )(?:well,? )?(?:nobody|no one) [^.!?]+[.!] (?=i \p{L})/giu, () => ''],
  // "Any footprints? Gloves?" asks twice whether there are any, and "Names? What are they called?" only once.
  [
    /(?<=^|[.!?] )any ([\p{L} ]{3,40}\?)(?: (\p{L}+)\?)?/giu,
    (_, first = '', other = '') => `Are there any ${first}${other && ` Are there any ${other.toLowerCase()}?`}`,
  ],
  [
    /^(?!(?:who|what|where|when|why|how|which|really|yes|no|coffee|tea|ready|ok|okay)\b)\p{L}+(?:, \p{L}+| \p{L}+)?\?+ (?=\p{L})/iu,
    () => '',
  ],
  // Whoever smells it need not ask what it smells of.
  [/(?=(?:what )?does )(?<=\b(smell|taste)\b[^?]{0,80}[.!] )(?:what )?does it (?:smell|taste)[^?]*\?/giu, () => ''],
];

const asked = (typed: string): string =>
  wordings.reduce(
    (text, [words, meant]) =>
      text.replace(words, (...found: (string | undefined)[]) => meant(...found.map(one => one ?? ''))),
    typed,
  );

/** Whether the player goes somewhere, and nobody with them: whoever stays behind says nothing there. */
export function isGoingAlone(people: readonly Person[], typed: string): boolean {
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
 * What the player's message comes to, where it says so less plainly than the storyteller hears: an accusation, the way that
 * it chooses, or the same with whoever it is said to.
 */
export function heardAs({ tale, people, petNames }: Written, written: string, before: string): string | undefined {
  // "I give Annabel to Posy" gives her the doll.
  const typed = [...petNames].reduce(
    (text, [name, noun]) =>
      new RegExp(`\\b${escapeRegExp(noun)}\\b`, 'i').test(text)
        ? text
        : text.replace(new RegExp(`(?<!\\p{L})${escapeRegExp(name)}(?!\\p{L})`, 'giu'), () => `the ${noun}`),
    written,
  );
  const ways = (tale.always ?? []).filter(way => guessing.test(way.do));
  const last = tale.acts.at(-1)?.[0]?.ask ?? [];
  const isAsked = last.some(way => before.includes(`. ${way.do}`));
  const bare = plainly(typed)
    .replace(/[^\p{L} ]/gu, '')
    .trim();
  const named = people.filter(person => isNamedIn(person, bare));
  // "Well, Winnie, I suppose" answers whoever asks for a name.
  const isName =
    isAsked &&
    named.length === 1 &&
    bare.split(' ').length < 6 &&
    !/^(?:and |so |but )?(?:i|we) (?!think|say|guess|suppose|choose|pick|name|accuse|blame|bet)/.test(bare) &&
    !unsaid.test(plainly(typed));
  const culprit = ways.length ? (isName ? named[0] : accused(people, typed, isAsked)) : undefined;
  const verdict = culprit && ways.find(way => culprit.meant.names.some(name => way.do.includes(name)));
  if (verdict) return verdict.do;
  // "I arrest him", where only one way arrests anybody.
  const [, verb = ''] = /^(?:ok,? |then |so )?i (\p{Ll}+) (?:him|her|it|them)\b(?! \p{L})/u.exec(bare) ?? [];
  const same = last.filter(way => !/\belse\b/.test(way.do) && way.do.toLowerCase().startsWith(`${verb} `));
  if (isAsked && verb && same.length === 1) return same[0]!.do;
  const way = isAsked
    ? (chosen(last, typed) ?? advised(last, typed) ?? comingTo(last, tale.endings, typed))
    : undefined;
  if (way) return way.do;
  // "I go over to Wanda" lets nobody go.
  const stepping = isAsked && last.some(one => /^Let .+ go\.$/.test(one.do));
  const meant = stepping
    ? typed.replace(
        /^(\W*)I go (?=(?:back |over |up |down |out )?(?:to|into|in|home|over|up|down|out)\b)/iu,
        '$1I step ',
      )
    : typed;
  // Whoever has no answer yet has not chosen to give none.
  const undecided = isAsked
    ? meant.replace(/\bI (?:do not|don['’]t) know(?: yet| what to \p{L}+)?(?=[.!,]|$)/iu, 'I hesitate')
    : meant;
  const told = addressed(people, asked(undecided.replace(polite, '')));
  return told === written ? undefined : told;
}
