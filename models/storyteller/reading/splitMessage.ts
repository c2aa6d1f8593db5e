/*
 * Breaks a typed message into at most eight parts, each with its text, its listener and flags that
 * tell speech, questions, refusals and mere suppositions apart. A long chain of replacements first
 * writes quotation marks and semicolons into the text, and the loops then cut at these marks, at
 * sentence ends and between clauses. Each clause loses its form of address and its filler words
 * and is reworded as a plain action. The clauses must be handled in order, because the listener,
 * the subject and a running command are carried over from the previous one. Names that stand alone
 * are handed to the parts around them last, before questions are separated.
 */
import type { MessagePart } from './messagePart';
import { normalizeMessage } from './normalizeMessage';
import { isLivingBeing, isMassNoun, isNoun } from './nouns';
import { repeatOmittedVerb } from './omittedVerb';
import { tokens, trimmed } from './parserContext';
import { isQuestion } from './questions';
import { splitPartsIntoSeparateQuestions } from './separateQuestions';
import { baseFormOf, isVerb } from './verbs';

/**
 * A clause that opens with one of these words is taken as new without a look at the rest.
 */
const subject =
  /^(?:i|i'm|i'll|i'd|i've|we|we'll|we're|we've|you|you're|you'll|you've|you'd|he|he's|he'll|she|she's|she'll|they|they're|they've|they'll|it's|it|there's|there|let|let's|don't|please|that's|who|who's|whose|what|what's|where|where's|when|why|how|how's|which|is|are|was|were|do|does|did|can|could|will|would|should|shall|may|have|has|isn't|aren't|don't|didn't|everybody|everyone|nobody|somebody|no|yes|thanks|thank|sorry|hello|hi|hey|ok|not|never)$/;
/**
 * Removes an opening filler, but not if nothing would remain: "please" alone stays, and so does
 * "well done". "No" goes only before words that start a statement of their own, since elsewhere it
 * is the answer itself. One use removes one filler, so callers apply it twice to turn "and then i
 * run" into "i run".
 */
const leading =
  /^(?:(?:either way|(?:hang|hold) on(?=,| (?:i|he|she|you|we|they|it|is|are|what|who|why|where|how|did|do)\b)|and|but|then|so|well(?! done\b)|ok|okay|right|alright|fine|oh|hey|oi|now|also|anyway|actually|wow|come on|because|or|plus|maybe|please)\b(?! *$)[, ]*|(?:look|listen|wait)(?:, *| (?=(?:what|who|why|where|how|no|i|is|are|did|do|there|there's|that's|it's|he's|she's|they're|you're|you)\b))|no (?=(?:i|he|she|it|that|you|they|we|put|burn|get|that's|he's|she's|it's|i'm|i'll|what|who|where|why|how|when|what's|who's)\b)|i mean(?:t)? (?=(?:i|you|he|she|it|we|they|did|do|are|is|what|who)(?:'\w+)?\b)|(?:can|could|may) i (?:just )?ask,? +(?=\p{L})|(?:i want to know|i wonder|tell me|do you know),? (?=(?:who|what|where|why|when|how|if|whether)\b))/u;
/**
 * Matches the space where a second sentence starts without punctuation, as in "sit down i'm cold".
 * The lookbehinds rule out words that take a clause after them, such as "think" in "i think he's
 * cold", and a noun with its article, so that "the man i love" stays whole.
 */
const runOnSentenceStart =
  /(?<!\b(?:can|could|may|might|shall|should|will|would|must|do|did|am|have|that|think|thinks|know|knows|if|like|because|as|when|while|who|say|says|said|hope|mean|see|where|what|how|why|and|but|then|so|than|bet|until|till|before|after|wherever|whatever|whoever|the|whether|sure|sorry|glad|tell|tells))(?<=\p{L})(?<!\b(?:the|that|this|an?) \p{L}{1,16}) (?=(?:he's|she's|it's|i'm|they're|that's|there's|you're|i (?:feel|love|want|need|hate|think|am|will|go)) )/u;

/** Whether the next words are a separate clause: "and throw it", but not "and butter". */
function isClause(words: readonly string[], isAfterAnd: boolean, characterNames: readonly string[]): boolean {
  const [first = '', next = ''] = words;
  if (subject.test(first) || (first === 'high' && next === 'five')) return true;
  // A negated auxiliary verb before a pronoun begins a new clause: "Good morning, couldn't you sleep?"
  if (/^\p{L}{2,6}n't$/u.test(first) && /^(?:i|you|he|she|it|we|they)$/.test(next)) return true;
  if (first === 'back' && /^(?:away|off|out)$/.test(next)) return true;
  // In "and volley it" any word counts as a verb, because an object follows.
  const isDone = /^(?:it|them|him)$/.test(next) && /^\p{Ll}{3,}(?<!ed|ing|ly|s)$/u.test(first) && !isNoun(first);
  if (isDone && !/^(?:for|with|from|like|that|than|about|into|over|under)$/.test(first)) return true;
  // Only the base form can begin a clause without a subject, as a command does. Other verb forms
  // stay attached to the words before them.
  if (!isVerb(first) || baseFormOf(first) !== first) return false;
  // After "and" or "or", a word that is both noun and verb needs support from the next word. "And
  // butter the bread" is a clause because "the" follows; with nothing after it, "butter" stays an
  // item of the list.
  return (
    !isAfterAnd ||
    !isNoun(first) ||
    characterNames.includes(next) ||
    /^(?:the|an?|my|your|his|her|it|them|him|their|this|that|some|in|on|at|to|up|down|out|over|with|for|\p{L}+ly)$/u.test(
      next,
    )
  );
}

/**
 * Finds a run that ends right after the person told something, so that what follows is the content
 * and no new sentence.
 */
const isIncompleteCommand = (run: string) =>
  /(?:^|[,.;] *|\b(?:and|then|i) )(?:tell|ask|remind|warn|promise|show|write) (?:\p{L}+ ){0,2}\p{L}+$/u.test(run);

function runsOf(sentence: string): string[] {
  const runs: string[] = [];
  for (const run of sentence.split(runOnSentenceStart)) {
    // In "i tell her he's late" the text was cut before "he's". The piece is joined again with the
    // space that the split used up.
    if (isIncompleteCommand(runs.at(-1) ?? '')) runs[runs.length - 1] += ` ${run}`;
    else runs.push(run);
  }
  return runs;
}

const verbsThatAreAlsoNouns =
  /^(?:bow|charge|duck|dance|dive|swim|sleep|nap|rest|jump|run|walk|climb|wave|cry|laugh|smile|shout|scream|whistle|spin|skip|hop|wink|watch|pose)$/;
const complete =
  /\b(?:the|an?|my|your|his|her|their|this|that) (?:\p{L}+ )?\p{L}+$|\b(?:it|him|her|them|down|up|out|in|off|on|back|away|over)$/u;

/**
 * Clauses of purpose, time and place belong to the action before them, although their subject
 * would otherwise make them new ones. At the very start of a sentence there is nothing to attach
 * them to, and they stand alone.
 */
const dependentClause =
  /^so (?:that )?(?:(?:i|we|he|she|it|they|you|everybody|everyone) (?:can|could|can't|don't|doesn't|won't|will|may|might)|nobody)\b|^(?:when|where) (?:i|we|he|she|it|they|you|nobody|everybody|everyone|the)\b/;

/** "If she'd like to bunk off and get chips" is one proposal. */
const invited = /\bif (?:he|she|they)(?:'d| would) (?:like|want) to [^,.]{2,40}(?:, | )?$/;

/**
 * Cuts a sentence into pieces at commas, dashes, colons and conjunctions, then glues back each
 * piece that does not start a clause. Lists such as "bread, butter and jam" thereby survive with
 * their punctuation.
 */
function clausesOf(sentence: string, characterNames: readonly string[]): string[] {
  const found: string[] = [];
  // The capturing group keeps the separators as pieces of their own, and a comma is put between
  // runs in place of the lost space. Without them the glued text would run together.
  for (const piece of runsOf(sentence).flatMap((run, i) =>
    (i ? [', '] : []).concat(run.split(/(, *|(?<! ) +[-–—]+ +|: *| (?=(?:and|but|then) ))/)),
  )) {
    // Fillers are removed for the decision only. The stored piece keeps them, because later steps
    // still look for "and" or "then" at its start.
    const bare = piece.replace(leading, '').replace(leading, '');
    const isSeparator = !/\p{L}|\d/u.test(piece);
    const words = tokens(bare);
    const isNew =
      !isSeparator &&
      !(found.length && (dependentClause.test(piece) || invited.test(found.at(-1)!))) &&
      (isClause(words, /^(?:and|or)\b/.test(piece), characterNames) ||
        (words.length === 1 && verbsThatAreAlsoNouns.test(words[0]!) && complete.test(found.at(-1)?.trimEnd() ?? '')));
    // The first piece always opens a clause, even if it looks like none, so there is an entry to
    // append to afterwards.
    if (!found.length || isNew) found.push(piece);
    else found[found.length - 1] += piece;
  }
  // The cut can leave a conjunction dangling at the end of a clause; it is removed here, and
  // clauses with nothing left are dropped.
  return found.map(clause => trimmed(trimmed(clause).replace(/(?<=\p{L}),? (?:and|but|then)$/u, ''))).filter(Boolean);
}

/**
 * These join the characters' names when a listener is searched for, so "you two" can be addressed
 * like a person. Steps that need a real character check the known names instead.
 */
const formsOfAddress =
  'your majesty|your highness|my lord|my lady|sir|sire|madam|maam|miss|mister|lady|mate|love|honey|darling|dear|sweetheart|baby|guys|everyone|everybody|girls|boys|gentlemen|ladies|buddy|friend|handsome|pal|old girl|old man|little one|kid|you lot|you two|both of you|all of you'.split(
    '|',
  );

/**
 * Several greetings may follow one another. They are skipped to find the name behind them and put
 * back into the text afterwards, so "hello" is not lost with the name.
 */
const greetings =
  /^(?:(?:hey|hi|hello|ok|okay|so|oh|wait|well|and|but|no|yes|sorry|please|thanks|thank you|come on|oi|shh|good (?:morning|evening|night|afternoon|day))[, ]+)+(?=\p{L})/u;
const titles =
  /^(?:(?:mr|mrs|miss|ms|the|my|dear|dr|captain|lady|lord|elder|aunt|uncle|colonel|king|queen|old|young|poor|little) +)+(?=\p{L})/u;
/**
 * After a name without a comma, one of these words shows that the name is an address: the clause
 * starts anew with "you", "please" or "what".
 */
const begins =
  /^(?:you|you're|your|my|i|i'm|i'll|let's|please|don't|what|what's|what've|who|who's|who've|where|where's|where've|why|why's|why've|how|how's|how've|when|when's|are|do|did|does|can|could|would|will|is|it's|look|wait|we|there|that's|no|yes|sorry|thanks|thank|if|tell|say|honestly|seriously|darling|love|dear|mate|stop|come|listen|shh|oh|have|was|were|slow|calm|hurry|cheer|careful|watch|mind|shush|relax|quick|now|just|not|which|whose|should|may|any|aren't|isn't|didn't|doesn't|can't|won't|haven't|wasn't|weren't|wouldn't|couldn't|shouldn't)$/;
/** After these words a name is an object, not an address. */
const bound =
  /^(?:to|with|for|at|off|upon|of|some|any|more|another|from|in|on|by|and|or|than|about|like|love|hate|trust|over|under|behind|beside|near|after|into|onto|past|around|round|against|without|before|between|through|towards|is|are|was|be|been|being|become|called|named|you're|he's|she's|i'm|it's|that's|the|an?|my|your|his|her|their|this|that|mr|mrs|miss|see|tell|ask|call|mean|meant|not|did|does|has|as|give|poor|little|old|i|we|said|where's|who's|what's|how's|where|who)$/;

const titled = /^(?:mr|mrs|miss|dr|sir|madam)\b/;

/**
 * Looks for a name at the start of the clause first, then at its end. Returns the listener with
 * the name cut out of the text, or the clause unchanged when the name is part of what is said. The
 * text is empty if nothing but the name was there.
 */
function separateAddress(
  clause: string,
  characterNames: readonly string[],
): { to?: string; isFirst?: true; text: string } {
  const greeting = greetings.exec(clause)?.[0] ?? '';
  const after = clause.slice(greeting.length);
  // The clause is tried as it stands before its titles are removed, so that a name which includes
  // a title is found whole.
  for (const start of [after, after.replace(titles, '')]) {
    // The names come sorted from long to short, so "my lady" is found before "lady". A name must
    // end at a space, a comma or the end of the clause, or it would match the beginning of a
    // longer word.
    const name = characterNames.find(
      name => start === name || start.startsWith(`${name} `) || start.startsWith(`${name},`),
    );
    if (!name) continue;
    const rest = start.slice(name.length);
    // In "Love your hat" the word "love" is a verb, not an address.
    if (name === 'love' && rest && !rest.startsWith(',')) continue;
    const [next = ''] = tokens(rest);
    // Accepts "finn run" as a command to Finn. A final "s" points to a statement about him, and a
    // name that is also a common noun is too uncertain without a comma.
    const isVerbNext = isVerb(next) && baseFormOf(next) === next && !/[^su]s$/.test(next) && !isNoun(name);
    // A name before a verb is the subject, not an address: "Finn is cold" is about Finn.
    const isTold =
      /^ (?:is|are|was|were|has|have|had|will|can|could|would|does|did) (?!(?:you|your|i|my|we|he|she|it|they|the|that|this|there|any(?:body|one)|some(?:body|one)|every(?:body|one))\b)/.test(
        rest,
      ) || /^ (?:did|does|has|is|was) (?:it|this|that)$/.test(rest);
    // A comma, a typical opening word, a command or nothing at all after the name makes it an
    // address, unless the words read as a statement about the person. The flag for a name at the
    // front is set only if more text follows.
    if ((!next || rest.startsWith(',') || begins.test(next) || isVerbNext) && !isTold)
      return { to: name, ...(next && { isFirst: true }), text: trimmed(greeting + trimmed(rest)) };
  }
  const last = characterNames.find(name => clause.endsWith(` ${name}`));
  if (last) {
    // A title before the name belongs to the address: "thanks, old finn" leaves "thanks,". The
    // comma is kept on purpose, because the decision below depends on it.
    const before = clause
      .slice(0, -last.length)
      .trimEnd()
      .replace(/,? (?:mr|mrs|miss|dr|captain|lady|lord|elder|colonel|aunt|little|old|dear|poor|sweet|young)$/, found =>
        found.startsWith(',') ? ',' : '',
      );
    const [word = ''] = tokens(before).slice(-1);
    const isYours = /\b(?:you|your|yours|you're|you'll|yourself)\b/.test(before);
    // These phrases need no object, so a name after them can hardly be part of the sentence: "what
    // do you want finn", "hold on finn".
    const isCompleteWithoutName =
      (/^(?:what|who|where)\b/.test(before) && isYours) ||
      // In "Did you hear that Wren" the name is an address.
      (!isNoun(last.split(' ').at(-1)!) &&
        /^(?:what|who)(?:'s| is| was) (?:that|this)$|\byou (?:just )?\p{L}+ (?:that|this|it)$/u.test(before)) ||
      /^(?:(?:please|just|now|ok|come on) )?(?:smile|sit|listen|wait|run|breathe|relax|dance|jump|think|sleep|hide|duck|laugh|speak|talk|try|stop|look|stay)$|^(?:hold|come|go|hang) on$|^(?:hurry|cheer|get|shut) up$|^what(?:'s)? (?:just )?happen(?:ed|ing)$/.test(
        before,
      ) ||
      /^(?:well done|(?:great|good|nice|brilliant|lovely) \p{L}+)$/u.test(before);
    // In "Give it Pym" the name is the receiver, not an address.
    const isGiven =
      !/\b(?:how|what|where|who|why)\b/.test(before) &&
      /\b(?:give|hand|show|throw|pass|offer|feed|tell|bring|lend)\b.* (?:it|them|this|that)$/.test(before);
    // A word between an article and the name that is no noun describes the name, as in "i like the
    // brave finn", which talks about him and not to him.
    const isDescribedNoun =
      /\b(?:the|an?|my|your|his|her|their|this|that) (?!(?:too|now|then|here|there|again|alone|tonight|today|all|yet)$)\p{L}+$/u.test(
        before,
      ) && !isNoun(word);
    // A noun after "your" or "are there" is no address: "Who was your friend?", "Are there guards?"
    const isOwned = /\b(?:the|an?|my|your|his|their|our|its|any|no|some|other)$|^(?:is|are|was|were) there$/.test(
      before,
    );
    // The objections come first and overrule the rest. After that a comma before the name nearly
    // settles it. Without a comma, the clause must be complete by itself, or the word before the
    // name must not govern it and the clause must either speak to "you" or not end in a verb. A
    // title such as "sir" is accepted even after a verb.
    const isCalled =
      isGiven ||
      isDescribedNoun ||
      isOwned ||
      // In "What woman?" the noun is no address.
      (isNoun(last) && /^(?:what|which|whose)$/.test(before)) ||
      (characterNames.includes(word) && !before.endsWith(','))
        ? false
        : before.endsWith(',')
          ? !/\b(?:and|your|the|my),$/.test(before)
          : (isCompleteWithoutName && !/ (?:of|about|with|for)$/.test(before)) ||
            ((!bound.test(word) || (word === 'her' && isYours && !isNoun(last))) &&
              (isYours || !isVerb(word) || titled.test(last)));
    if (isCalled) return { to: last, text: trimmed(before) };
  }
  return { text: clause };
}

/**
 * Covers actions the player declines or denies. "You don't" is left out because it describes the
 * listener, "don't worry" because it comforts, and "never" before a past form because it reports:
 * "i never went" refuses nothing.
 */
const refused =
  /^(?:i |we |you (?!don't|do not|didn't))?(?:(?:really|just|still|also|would|'d) )*(?:(?:don't|do not)(?! (?:worry|cry|panic|be)\b)|won't|will not|wouldn't|can't(?! even\b)|cannot|can not|never(?! (?:said|went|had|met|knew|saw|been|got|did|was|were|thought|heard|told|\p{L}{3,}ed)\b)|refuse|(?:am|'m) not (?=\p{L}+ing\b)|'d rather not|rather not|not (?:now|today|yet|me|us|going|doing|happening|a chance|interested|this time)|no longer|neither|none)\b|^(?:nobody|no one) (?!should|can|is|needs|wants|was|knows)|^i'm not (?=\p{L}+ing\b)|^i'd rather not\b|^let's not\b/u;
/**
 * Marks actions that are only thought of. The test looks at the opening words alone, so it must
 * see the text after the fillers are gone.
 */
const supposed =
  /^(?:what if|if|only if|as long as|suppose|imagine|unless|maybe if|what would happen|as if|i (?:would|could|might|should) have|i wish|i dreamt)\b/;
export const isImaginedAction = (text: string) => supposed.test(text);

/**
 * Turns "finns coat" into "finn's coat" if the name is known. Other owners need an article or
 * possessive before them and must be living beings, and a noun or a word like "old" has to follow;
 * otherwise a plural or a verb in "s" would be changed.
 */
const restoreApostrophes = (text: string, names: readonly string[]) =>
  text.replace(
    /((?:the|my|that|this|his|her) (?:old |little )?)?\b(\p{L}{3,})s (?=(\p{L}+))/gu,
    (match, the: string | undefined, owner: string, next: string) =>
      (names.includes(owner) || (the && isLivingBeing(owner))) &&
      (isNoun(next) || /^(?:hand|own|old|little)/.test(next))
        ? `${the ?? ''}${owner}'s `
        : match,
  );

/**
 * Rewords common phrases as plain actions. The replacements run in order, each on the result of
 * the last, and most are anchored to the start, so fillers must be gone before. "Ask her name"
 * names no person, which leaves two spaces in "ask  what her name is"; the next replacement closes
 * the gap.
 */
const simplifyPhrases = (text: string) =>
  text
    .replace(/^don't you (?:dare|ever) /, "don't ")
    .replace(/^(i )?ask (?:(\p{L}+) )?(?:for )?(his|her|their) (name|age)$/u, '$1ask $2 what $3 $4 is')
    .replace('ask  what', 'ask what')
    // "The letters were me" means "the letters are mine"; "the ghost was me" means "it was me".
    .replace(
      /^(the|those|these|all the|your|his|her) (\p{L}+s) (?:were|are) (?:all |only |really |always )*(?:from |by )?me$/u,
      '$1 $2 are mine',
    )
    .replace(/^(?:the|that|your|his|her) \p{L}+ (?:was|is) (?:only |really |always )*me$/u, 'it was me')
    .replace(
      /^(i )?(?:go )?(?:and )?(?:look|see|check|find out) (?:who|what)(?:'s| is) (?:out |in |up |down |over )?(?:there|here)$/u,
      'i look around',
    )
    // "Make Bea and Ros a cup of tea each" means to make it for them.
    .replace(
      /^((?:i )?(?:make|pour|cook|brew|bake|buy|fetch|get|bring|give|hand)) (\p{L}+ and \p{L}+) ((?:an?|some|their|one|two) [^,]{2,60}?)(?: each| both)?$/u,
      (_, does: string, person: string, thing: string) =>
        `${does} ${thing} ${/(?:bring|give|hand)$/.test(does) ? 'to' : 'for'} ${person}`,
    )
    .replace(
      /^(i )?(?:take|have|grab|get|try) (?:an?|another|one) (?:(?:big|small|little|tiny|quick|huge|good|long|careful) )?(bite|sip|sniff|lick|nibble) (?:out )?(?:of|from|at) /,
      (_, i: string | undefined, does: string) => `${i ?? ''}${does === 'sniff' ? 'smell' : does} `,
    )
    .replace(
      /^(i )?go (?:and )?see (?!what|who|if|how|whether|where|why|for\b|to\b)(?=(\p{L}+))/u,
      (_, i: string | undefined, next: string) =>
        `${i ?? ''}look at ${isNoun(next) || isNoun(next.replace(/s$/, '')) ? 'the ' : ''}`,
    )
    // "Knocking on my door" means to knock.
    .replace(/^(\p{L}{2,})ing (?=(?:on|at|the|my|his|her|it|him|them|up|down|over)\b)/u, (match, stem: string) => {
      // Tries the three ways a verb may have got its "ing": "knock" unchanged, "tak" plus "e", and
      // "hitt" without its last letter. Words like "building", if known as nouns, stay as they
      // are.
      const verb = [stem, `${stem}e`, stem.slice(0, -1)].find(one => isVerb(one) && baseFormOf(one) === one);
      return verb && !isNoun(`${stem}ing`) ? `i ${verb} ` : match;
    })
    // "Let's give it a plaster" is an action, not only a proposal.
    .replace(
      /^let's (?=(?:give|put|wrap|tie|tape|hang|cover|clean|fill|draw|write|cook|bake|wash|paint|light|open) \p{L}+ \p{L})/u,
      'i ',
    )
    // In "Stay with it, hand on its foot" the word "hand" is a noun.
    .replace(/^(?:i )?(hands?|arms?|head) (?=(?:on|round|around|against|under) \p{L}+ \p{L})/u, 'i put my $1 ')
    // "I go make tea" means to make tea.
    .replace(/^(i )?go (?:and )?(?=(\p{L}+) \p{L})/u, (match, i: string | undefined, next: string) =>
      isVerb(next) &&
      baseFormOf(next) === next &&
      !/^(?:home|back|up|down|on|in|out|over|right|left|near|first|to|round|close)$/.test(next)
        ? (i ?? '')
        : match,
    )
    .replace(/^(i )?(?:go|try to go|want to go) (?:back )?(?:to )?(?:sleep|bed)\b/, '$1sleep')
    .replace(
      /^(i )?(?:go )?(?:and )?(?:have|take) a (?:quick |little |good |long )?(?=(?:lie down|sit down|look|rest|nap|listen|dance|cry)\b)/,
      '$1',
    )
    .replace(
      /\b(take|hold|lead|grab|seize) ([\p{L} ]{2,20}?) by the (hands?|arm)\b/u,
      (_, verb: string, person: string, hand: string) =>
        `${verb === 'lead' ? 'take' : verb} ${{ him: 'his', her: 'her', them: 'their', you: 'your' }[person] ?? `${person}'s`} ${hand}`,
    )
    .replace(
      /^(?:(?:i'm|i am) (?:just |now |still )?|(i )?keep (?:on )?)(?!com|go|dying|freez|kidd|starv|jok)(\p{L}+)ing\b(?! to\b)/u,
      (match, i: string | undefined, stem: string) => {
        // Finds the base form in the same way, so "i'm running" becomes "i run". "Keep walking"
        // without "i" becomes "walk" and remains a command. The stems shut out by the pattern,
        // such as "go" and "dying", do not describe a plain action here.
        const verb = [stem, `${stem}e`, stem.slice(0, -1)].find(one => isVerb(one) && baseFormOf(one) === one);
        return verb ? `${match.startsWith('keep') ? '' : (i ?? 'i ')}${verb}` : match;
      },
    )
    .replace(/^(?:i'm|i am) going (?=(?:home|back|out|in|up|down|away|over|inside|outside)\b)/, 'i go ');

const own =
  /^(?:eyes?|hands?|head|face|hair|ears?|nose|mouth|feet|foot|arms?|legs?|knees?|fingers?|shoes?|boots?|coat)$/;
/**
 * Completes clipped commands: "drop lamp" becomes "drop the lamp", "raise hand" becomes "raise my
 * hand". Without "i", the first word must not be a noun as well, since two nouns in a row may just
 * name a thing.
 */
const addMissingArticles = (text: string, names: readonly string[] = []) =>
  text.replace(
    /^(i )?(\p{L}+) (\p{L}+)(?=$| (?:away|off|on|up|down|in|out|and|with|to|at|over)\b)/u,
    (match, i: string | undefined, verb: string, noun: string) =>
      isVerb(verb) &&
      baseFormOf(verb) === verb &&
      isNoun(noun) &&
      noun !== 'home' &&
      // Names need no article: "Challenge Rose to a duel".
      !names.includes(noun) &&
      !isMassNoun(noun) &&
      !isLivingBeing(noun) &&
      (i || !isNoun(verb))
        ? `${i ?? ''}${verb} ${own.test(noun) ? 'my' : 'the'} ${noun}`
        : match,
  );

/**
 * The limit is applied to the finished list, so whatever goes beyond eight parts is dropped from
 * the end of the message.
 */
const maxParts = 8;

/**
 * Captures words spoken without quotation marks: "i shout we are here" gives "we are here". The
 * excluded openings mark reported speech, mere descriptions of speaking, or a single word, which
 * the next pattern handles.
 */
const unquotedSpeech =
  /^(?:i )?(?:say|shout|whisper|mouth|reply|answer|yell|call out) (?:(?:up|down|over|across|back|out) (?=(?:are|is|do|did|can|have|what|who|where|why|how|hello|hi|hey|i|i'm|you|we|it's)\b))?(?!to\b|that\b|nothing|it\b|back|something|yes to|no to|at\b|the\b|a\b|an\b|my\b|his\b|her\b|out\b|please|what|who|where|why|how|goodbye to|hello to|sorry to|thank you to|\p{L}+$)(.+)/u;

const shortly =
  /^(?:and )?(?:i )?(?:say|shout|whisper|yell|call out) (?!nothing|it|so|something|that|this|please|back|again|out|anything|everything|goodbye|hello|hi|sorry|thanks|yes|no)(\p{L}+)$/u;

/**
 * Tells whether a text without a subject reads as something to be done, so that a subject may be
 * put before it. Like the clause test, it takes an unknown word before "it", "them" or "him" for a
 * verb.
 */
const isWilled = (text: string) => {
  const [verb = ''] = text.split(' ');
  // "OK, toast" is no action.
  if (isMassNoun(text) || /^\p{L}+ (?:it|that|he|she|they) (?:is|was|will|are|were)\b/u.test(text)) return false;
  return (
    ((isVerb(verb) && baseFormOf(verb) === verb) || /^\p{Ll}{3,} (?:it|them|him)\b/u.test(text)) &&
    !/^(?:thank|tell me|give me|help me|show me|look at me)\b/.test(text)
  );
};

/** A verb after a request continues it: "Why don't you go with her and steer?" asks for both actions. */
function requestIn(text: string, before: MessagePart | undefined): string | undefined {
  // After "could you sit", the text "listen" becomes "could you listen", which lets it be
  // recognised as a request of the same kind.
  const [requestStart] = /^(?:why don't|can|could|will|would) you (?=\p{L})/u.exec(before?.text ?? '') ?? [];
  return requestStart && isWilled(text) ? `${requestStart}${text}` : undefined;
}

/**
 * Gives a clause the subject its predecessor had: after "i run", "hide" becomes "i hide", and
 * after "you sit", "wait" becomes "you wait". Requests are tried first. The completed text is
 * stored, so the next clause can inherit from it in turn. Texts that are not willed actions come
 * back unchanged.
 */
const addSubjectOfPreviousPart = (text: string, before: MessagePart | undefined) =>
  requestIn(text, before) ??
  (before &&
  /^you (?:sit|stay|stand|go|come|wait|take|hold|help)\b/.test(before.text) &&
  !before.isQuestion &&
  isWilled(text)
    ? `you ${text}`
    : before && /^(?:he|she|they) can\b/.test(before.text) && !before.isQuestion && isWilled(text)
      ? `${before.text.split(' ')[0]} can ${text}`
      : before && /^i\b/.test(before.text) && !before.isQuestion && isWilled(text)
        ? `i ${text}`
        : text);

/** `known` are the names by which characters can be addressed. */
export function splitMessage(typedText: string, known: readonly string[] = []): MessagePart[] {
  // Pronouns are taken out because they would be found in nearly every sentence. The order from
  // long to short is needed wherever the first matching name wins.
  const characterNames = [...known, ...formsOfAddress]
    .filter(name => !/^(?:it|he|she|him|her|they|them|you)$/.test(name))
    .sort((a, b) => b.length - a.length);
  const parts: MessagePart[] = [];
  let sentence = 0;
  let isBidding = false;
  // Holds the latest listener, so that later clauses of the same sentence can share it.
  let to: string | undefined;
  // "Iron" in "Iron Kuo's coming" is a part of the name, not a verb.
  const plainly = known
    .filter(name => /^\p{L}+ \p{L}+$/u.test(name) && isVerb(name.split(' ')[0]!))
    .reduce(
      (text, name) => text.replaceAll(name, () => name.split(' ')[1]!),
      // In "I write MOVE IN and hold it up" the capitals are what is written.
      normalizeMessage(
        typedText.replace(
          /(?:,? and|,)? (?:i )?(write|scribble|scrawl|paint) ((?:\p{Lu}[\p{Lu}']*(?: |(?=[,.!?]|$))){3,})(?=[,.!?]|$),?/gu,
          '; i $1 it: $2;',
        ),
      ).replace(/\bma'?am\b/g, 'madam'),
    );
  // The marks written here steer the loops below: a semicolon or full stop ends a sentence, and
  // double quotes enclose speech. Order matters. Quotes around single words and written texts are
  // dissolved first, and later steps add quotes that must survive until the split. A replacement
  // that adds quotes placed before those would risk losing them again.
  const read = repeatOmittedVerb(restoreApostrophes(plainly, known))
    // One or two quoted words inside a sentence are no speech.
    .replace(/(?<=\p{L} )"([^",.!?]{1,24})"(?= \p{L}|[?])/gu, '$1')
    // Written words are not spoken.
    .replace(
      /\b(write|scribble|scrawl|type|paint|carve|scratch) (?:down )?"([^"]{1,60})" ?(?=(?:on|in|into|across|under|over)\b)/gu,
      (_, verb: string, words: string) =>
        `${verb} ${words
          .replace(/[^\p{L}\d' ]+/gu, ' ')
          .replace(/ +/g, ' ')
          .trim()} `,
    )
    .replace(
      /\b(sign|note|card|banner|board|paper|label) ((?:that |which )?(?:says|reads|saying|reading)) "([^",.!?]{1,40})[.!?]?"/g,
      '$1 $2 $3',
    )
    .replace(
      /\bmake ((?:(?:the|mr|mrs|miss|dr|old|little) )?(\p{L}+)) (?=(?:burn|give|put|tell|open|say|read|write|promise|swear|hug|kiss|wash|clean|carry|hold|take|pay|wear|apologise)\b)/gu,
      (match, person: string, name: string) => (known.includes(name) ? `tell ${person} to ` : match),
    )
    // Text after an announcement such as "first lesson" is speech: "First lesson: drop it".
    .replace(
      /\b((?:first|next|second|last|new|only) (?:lesson|rule|tip|step|law)(?: is)?)(?:[:,] ?| )([^".!?;]{3,90})/g,
      '$1 "$2"',
    )
    // "The line is Blow, winds" quotes the line.
    .replace(/\b(the (?:next |first |last )?line(?:'s| is| goes))(?:: ?| )([^".!?;]{3,90})/g, '$1 "$2"')
    .replace(/[*_()[\]]/g, ' . ')
    // "Not you, Finn" is addressed to the others.
    .replace(/\b(?:no,? )?not you,? (?:the |mr |mrs |miss |dr )?(\p{L}+)(?=[,.!?;]|$)/gu, (match, name: string) =>
      characterNames.includes(name) ? '' : match,
    )
    // In "Sit down love, your poor hands" the word "love" is an address.
    .replace(
      /(?<!\b(?:my|in|of|the|i|an?|to|and|for|with|his|her|your|true|really)) (love|dear|darling|mate|honey|sweetheart), (?=your?\b)/g,
      ' $1; ',
    )
    // "Love" is an address in "Sit down love you've gone white" and "have a rest love. What is it?"
    .replace(
      /(?<!\b(?:my|in|of|the|i|you|we|they|an?|to|and|for|with|his|her|your|true|really|do|don't|would|make|fall|no)) (love|darling|mate|honey|sweetheart|hun|babe|pal)(?= (?:you|your|you're|you've|you'll|what|what's|are|do|did|have|it's|i'm|i'll|we're|we'll|that's|let's|come|don't|is)\b|[.!?])/g,
      ', $1;',
    )
    .replace(
      /(^|[.!?;] *)(?:i )?ask (?:the |mr |mrs |miss )?(\p{L}+)[,:] (?=\p{L})/gu,
      (match, start: string, name: string) => (known.includes(name) ? `${start}${name}, ` : match),
    )
    .replace(
      /((?:^|[.!?;]) ?(?:i )?(?:tell|ask|warn|promise|say|shout|whisper|answer|reply)(?: to)?(?: \p{L}+){0,4}): ?([^".!?;]{2,120})/gu,
      '$1 "$2"',
    )
    // A colon separates two statements: "Don't be hurt: the letters were me".
    .replace(
      /(^|[.!?;])([^.!?;:"]{3,160}\p{L}): ?(?=(?:i|i'm|i've|i'll|it|it's|he|he's|she|she's|you|you're|we|we're|they|there's|the|my|your|his|her|that) )/gu,
      (match, start: string, before: string) =>
        /\b(?:writ\p{L}+|notes?|signs?|message|says?|said|tell|ask|shout|reads?|call(?:ed)?|name|line|words?|list|title)\b/u.test(
          before.replace(/\bi(?: have|'ve got|'ve)? (?:something )?to tell you\b.*|\btell you something\b/, ''),
        )
          ? match
          : `${start}${before}; `,
    )
    .replace(
      /\b(shout|yell|whisper|call out|scream|reply|answer|mutter|mouth|say) (?:back |out |to (?:him|her|them|everybody|everyone) )?that (?=(?:i|i'm|i'll|we|we're|we'll|he|he's|she|she's|it|it's|they|they're|you|you're|there|there's|nobody|everybody|everything) )/g,
      '$1 ',
    )
    // "A brandy please Bela, and a chair" is addressed to Bela.
    .replace(
      /(^|[.!?;] *)(?! )([^.!?;]*?\b(?:please|thanks|thank you)),? (\p{L}+)(?=[,.!?;]|$)/gu,
      (match, start: string, said: string, name: string) => (known.includes(name) ? `${start}${name}, ${said}` : match),
    )
    .replace(
      /(?<!\p{L})(\p{L}+), (?:my )?(?:dear|love|darling|honey|sweetheart|mate|sir|madam|friend), /gu,
      (match, name: string) => (known.includes(name) ? `${name}, ` : match),
    )
    // Separates the name from the words around it: "Get up Tam your knee" is addressed to Tam.
    .replace(
      /(?<=\b(?:up|down|look|listen|on|here|back|in|out) )(\p{L}+) (?=(?:your|you|a|an|there's|it's|behind)\b)/gu,
      (match, name: string) => (known.includes(name) ? `; ${name}, ` : match),
    )
    // In "I run down, Theo don't move" the second part is addressed to Theo.
    .replace(/, (\p{L}+) (?=(\p{L}+(?:'\p{L}+)?))/gu, (match, name: string, next: string) =>
      known.includes(name) &&
      (/^(?:don't|please|you|you're|i|i'm|what|what's|where|where's|who|why|how|are|do|did|can)$/.test(next) ||
        (isVerb(next) && baseFormOf(next) === next && !isNoun(next) && next !== 'is'))
        ? `; ${name}, `
        : match,
    )
    // In "Get up, Finn, your knee must hurt" both parts are addressed to Finn.
    .replace(
      /, ((?:(?:my|dear|old|mr|mrs|miss|dr|captain) )?(\p{L}+)), (?=(\p{L}+))/gu,
      (match, address: string, name: string, next: string) =>
        characterNames.includes(name) && (begins.test(next) || subject.test(next)) ? `, ${address}; ` : match,
    );
  for (const [i, piece] of read.split('"').entries()) {
    // Splitting at the quotation mark puts quoted text at the odd places. If a closing mark is
    // missing, everything after the opening one counts as speech.
    const isQuoted = i % 2 === 1;
    for (const found of piece.match(/[^.!?;]+[.!?;]*/g) ?? []) {
      // The question mark belongs to the sentence as found, so it is noted before the end marks
      // are cut off. Below it is credited to the last clause only.
      const isAsked = found.includes('?');
      const clauses = clausesOf(found.replace(/(?<![.!?;])[.!?;]+$/, ''), characterNames);
      // Counts from 1 and goes up even if the sentence yields no clause. Only equality and order
      // of these numbers matter to the steps that use them.
      sentence++;
      for (const [at, clause] of clauses.entries()) {
        const spoken = clause.replace(leading, '');
        // In "I lay a plate and say dinner" the last word is spoken.
        const word = at > 0 || spoken.startsWith('i ') ? shortly.exec(spoken)?.[1] : undefined;
        const saying = isQuoted
          ? undefined
          : (unquotedSpeech.exec(spoken)?.[1] ?? (word && !characterNames.includes(word) ? word : undefined));
        // A verb after a shouted command is a command, too: "Shout sit down and listen".
        isBidding =
          at > 0 &&
          saying === undefined &&
          (isBidding ||
            (parts.at(-1)?.isQuoted === true && isWilled(parts.at(-1)!.text) && isWilled(clause.replace(leading, ''))));
        // With unquoted speech, the name is looked for in the spoken words: "i shout we need you
        // finn" gives the text "we need you" for Finn.
        const addressedText = separateAddress(saying ?? clause, characterNames);
        // A new sentence outside quotes starts without a listener, while later clauses and further
        // quoted sentences keep the last one.
        to = addressedText.to ?? (at || isQuoted ? to : undefined);
        // "And you are" must be replaced before the fillers are removed, as its "and" would
        // otherwise be gone and the question unrecognisable.
        const bare = addressedText.text
          .replace(/^and you are$/, 'who are you')
          .replace(leading, '')
          .replace(leading, '')
          .replace(/,? (?:anyway|by the way|(?<=\p{L} .+)this time)$/u, '')
          .replace(
            /\b(who(?:'s| is)) (?:that|this) (?!then\b|there\b|now\b|again\b|for\b|from\b|with\b|to\b)(?=\p{L})/u,
            '$1 the ',
          )
          .trim();
        // Articles come second because rewording may first bring verb and noun together: "i go
        // fetch lamp" becomes "i fetch lamp" and then "i fetch the lamp".
        const plain = addMissingArticles(simplifyPhrases(bare), characterNames);
        const isJoined = !addressedText.to && !isQuoted && (at > 0 || /^(?:and|then)\b/.test(clause));
        // Inherits a subject only without a new listener and outside quotes. A question keeps its
        // own wording.
        const text = isJoined && !isQuestion(plain) ? addSubjectOfPreviousPart(plain, parts.at(-1)) : plain;
        const isLast = at === clauses.length - 1;
        const isGreeting = /^(?:hello|hi|hey|hiya)(?: there)?$/.test(text);
        // A greeting is never a question, even as "hello?". An empty text counts as one if the
        // name was the whole sentence, as in "finn?".
        const isQuestionPart = isGreeting
          ? false
          : text
            ? isQuestion(text) || (isAsked && isLast)
            : isAsked && clauses.length === 1;
        // The raw result is stored at once because following clauses read the last entry. A
        // refusal is recorded only for parts that are no question, so "don't you like it?" refuses
        // nothing. Text without a letter or digit becomes empty, which marks a part that holds
        // just a name. Speech counts as quoted whether it had quotation marks, followed a verb of
        // saying, or continued a shouted command.
        parts.push({
          text: /[\p{L}\d]/u.test(text) ? text : '',
          to,
          ...(addressedText.isFirst && sentence > 1 && { isTurn: true as const }),
          isQuoted: isQuoted || saying !== undefined || isBidding,
          isQuestion: isQuestionPart,
          isRefused: !isQuestionPart && refused.test(text),
          isSupposed: isImaginedAction(text) || text.startsWith('pretend'),
          ...(/\b(?:writes?|note|letter|message|sign) (?:\p{L}+ ){0,4}?\p{L}*:/u.test(found) &&
            !at && { isWording: true as const }),
          sentence,
          isFirst: at === 0,
        });
      }
    }
  }
  // A name alone applies to the parts in its sentence and after it: in "Rip it up. Now hug, you two" the first part is
  // for another listener.
  const names = parts.filter(part => part.to && !part.text);
  // Parts with only a name have done their work and are dropped, except when the message has no
  // other part; then the empty one remains and the result is not empty.
  const partsWithText = parts.filter(part => part.text || parts.length === 1);
  const [first] = names;
  // A name that has a sentence to itself may also belong to what came before: in "Sit down. Finn."
  // the command is for Finn. A name asked as a question does not reach back like this.
  const isAlone = first && !first.isQuestion && !partsWithText.some(part => part.sentence === first.sentence);
  for (const part of partsWithText) {
    const own = names.find(({ sentence }) => sentence === part.sentence);
    // A listener found earlier is kept. Otherwise a name in the same sentence goes first, then the
    // nearest one in an earlier sentence, and last the lone name from further on.
    part.to ??= (
      own ??
      names.findLast(({ sentence }) => sentence < part.sentence) ??
      (isAlone ? first : undefined)
    )?.to;
  }
  // Runs after the listeners are settled, because separating questions fills in a listener only
  // where none is set.
  return splitPartsIntoSeparateQuestions(partsWithText).slice(0, maxParts);
}
