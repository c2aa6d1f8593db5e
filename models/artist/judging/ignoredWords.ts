/*
 * Finds the words of a prompt that leave no trace in the picture and words them for the user. Each
 * word passes a chain of exits, from plain word lists to tests with the `PictureChecker`, and the
 * first that applies ends the search for that word. What gets through is reported together with
 * its noun, its clause or its subject, so that it can be understood alone. Positions found in
 * `spoken` are also used in `text` and in the parts, so their offsets must agree.
 */
import { accessoryByWord } from '../../../art/things/dressing';
import { thingHeight, usualPositionOfThing } from '../../../art/things/thingProperties';
import { hypernymsOfNoun } from '../../language/hypernyms';
import { findWordMeanings } from '../../language/meanings';
import { wordClassFrequenciesOf } from '../../language/wordClasses';
import { findDrawingForNoun, isKnownWord, lookUpSingularWord } from '../reading/wordMeanings';
import { colourByWord, garmentByWord, placeByWord, skinColourByWord, weatherByWord } from '../words';
import { isOwn, isStateImpliedByAction, SOFT_FURNISHINGS } from './lostDescriptions';
import type { PictureChecker } from './pictureChecker';
import { type PromptPart, type SplitPrompt, TRAILING_ADVERBS } from './promptParts';
import { isFiniteVerb, toGerund } from './verbs';
import { addSubjectToPhrase } from './verdictTexts';
import { THINGS_IMPLIED_BY_PLACE } from './visibilityWords';

/**
 * The lists start and end with a line break; without `trim`, the empty string would become an
 * entry.
 */
const set = (text: string) => new Set(text.trim().split(/\s+/));

const CONNECTING_WORDS = set(`
  the his her its their your our some any this that these those and but nor with without near under underneath beneath beside besides next while during
  through from across behind inside outside before after against around about along above over below into onto upon for are was were been being who whom whose which
  she they you him them one two three four five six seven eight nine ten down out off away not towards toward between among amid past like than then there here
  surrounded where when what how why too very just even still again also both each every other others another same own all many several few lot lots much more most until because
  lies sits stands hangs rests leans
  everywhere somewhere anywhere has have had having does did doing get gets getting can could will would should may might must let lets please want wants need needs
`);
/**
 * An entry silences its word everywhere, before its part or the picture is looked at. Entries are
 * compared with whole lower-case words, and since a hyphen doesn't end a word, "middle-aged" is a
 * single entry.
 */
const WORDS_WITHOUT_VISIBLE_EFFECT = set(`
  little small tiny big large great huge tall short long young old new fresh full half whole rich poor good nice fine beautiful pretty handsome cute sweet cool awesome epic
  amazing stunning gorgeous wonderful perfect simple plain clean soft hard gentle quiet silent alone lone single solo busy brave famous important favourite favorite best
  already again twenties thirties forties fifties sixties seventies eighties typical classic classical traditional modern real realistic photorealistic detailed ultra super quality masterpiece resolution high low deep wide close far
  picture image photo photograph photography portrait painting drawing illustration artwork art artist render rendering shot view scene scenery landscape composition concept character
  style styles styled background foreground setting atmosphere atmospheric mood moody vibe vibes feel feeling aesthetic cinematic dramatic mysterious mystical magical magic fantasy
  cozy cosy warm cold light lights lighting lit bright dark dim natural steam film movie medium mid way side left right middle centre center front back top bottom corner edge end
  time day moment today wearing holding standing looking showing falling wooden stone brick dressed called named something somebody someone everything nothing thing things
  piece pile bunch group pair couple set kind sort type together
  first second third last final main middle-aged adult teenage teenager grown
  bedtime birthday christmas heavy wind spell spells herself himself itself themselves living skinned tanned
  endless infinite towering late sci fi scifi happy
  wise elegant secret cursed forgotten strange gruff determined enchanted legendary noble humble proud fierce stoic graceful charming evil wicked cunning clever curious mad crazy
  innocent powerful mighty strong weak fast slow dangerous fearless loyal royal sacred divine eternal lost hidden distant nearby remote local foreign exotic rare special unique
  barred muddy dusty empty crowded round curved oval grand futuristic gothic octane unreal engine sharp focus bokeh minimalist poster posters logo icon sticker artstation trending herd flock pack swarm school
  maybe perhaps see sees saw always never sometimes loving beloved dear stylish fashionable casual formal modest luxurious expensive cheap everyday ordinary normal usual police glass
  torchlight drawn raised made barefoot covered sails fairy tale fairytale thatched log double decker oil military gypsy vintage retro steampunk victorian medieval rustic
  ancient antique oriental tropical open closed colourful colorful ground floor seen year years bit body head face hand hands arm arms leg legs eye eyes neck shoulder
  shoulders
`);
/**
 * The pattern is tied to the end of a clause: "pastel colours" matches, "colours of autumn"
 * doesn't.
 */
const STYLE_WORDS = /\b(?:styles?|aesthetic|colou?rs?|tones?|palette|look|art)$/i;
/**
 * These words are still tested when they are the head of a part or stand before "painting", where
 * other words are passed over.
 */
const UNSUPPORTED_STYLES =
  /^(?:anime|ghibli|pixar|disney|chibi|cubis[mt]|surrealis[mt]|vaporwave|synthwave|low-?poly|isometric|rococo|baroque|hologra(?:m|phic)|graffiti)$/;
/**
 * Pairs of a thing and a word that adds nothing to it: "red" for a scarf isn't reported even if
 * the picture stays the same without it.
 */
const OWN_COLOURS: [RegExp, RegExp][] = [
  [/^(?:scarf|tie|bow ?tie)$/, /^red$/],
  [/^crown$/, /^(?:gold|golden|yellow)$/],
  [/^(?:hat|top ?hat|cap)$/, /^black$/],
  [SOFT_FURNISHINGS, /^(?:velvet|silk|silken|satin)$/],
];
const ADVERB = /ly$/;
const METAL = /^(?:gold|golden|silver|bronze|copper|brass)$/;
const METALLIC = /^(?:coins?|earrings?|rings?|crowns?|jewell?ery|chains?|necklaces?|keys?)$/;

/**
 * A word without any known frequency gives 0 > 0 and so counts as a noun here.
 */
const isVerbOrAdjective = (word: string) => {
  const { noun = 0, verb = 0, adjective = 0 } = wordClassFrequenciesOf(word);
  return verb + adjective > noun;
};

/**
 * Stricter than `isVerbOrAdjective`: with noun 10, verb 6 and adjective 6, that one is true (12 >
 * 10), but this one needs 6 > 16 and is false unless the word ends in "ing" or "ed" and is mostly
 * a verb.
 */
const isAdjectiveOrParticiple = (word: string) => {
  const { noun = 0, verb = 0, adjective = 0 } = wordClassFrequenciesOf(word);
  return adjective > noun + verb || (/(?:ing|ed)$/.test(word) && verb > noun);
};

/**
 * Words drawn as a person give undefined, so that they don't pass for a thing that specifies
 * another.
 */
const nounOf = (word: string) => {
  const name = findDrawingForNoun(word);
  return name === 'person' ? undefined : name;
};

/** In "a forest lake" and "a pumpkin pie", the first noun only specifies the second. */
function isOnlySpecifier(
  word: string,
  { head, text }: PromptPart,
  witness: PictureChecker,
  at: Pick<PromptPart, 'from' | 'to'>,
): boolean {
  // Some compounds are listed as one word, so "top" and "hat" are also looked up as "tophat".
  // Before a place, a word counts as a specifier if it is mostly a noun or names weather.
  if (
    placeByWord.has(word) ||
    (placeByWord.has(head) && (!isVerbOrAdjective(word) || weatherByWord.has(word))) ||
    lookUpSingularWord(garmentByWord, word + head) ||
    nounOf(word + head)
  )
    return true;
  // A place without an entry gives undefined and moves on to the next test.
  if (!placeByWord.has(head) && THINGS_IMPLIED_BY_PLACE[witness.place]?.test(head)) return true;
  // In "a fishing boat", "fishing" only says what kind of boat it is; in "a crying baby", "crying" must be visible.
  if (/ing$/.test(word) && (!isVerbOrAdjective(word) || findWordMeanings(`${word} ${head}`).length)) return true;
  const name = nounOf(head);
  // For a small thing, or one that usually stands on a table, another drawable noun before it
  // tells just the variety, as with the pumpkin in the pie.
  if (nounOf(word) && name && (usualPositionOfThing(name) === 'table' || thingHeight(name) < 0.3)) return true;
  if (
    /^(?:jazz|pop|rock|soul|blues|folk|country|lounge|cabaret)$/.test(word) &&
    /^(?:singer|musician|band)s?$/.test(head)
  )
    return true;
  // In "a bank robber", "bank" doesn't change how the robber looks.
  if (findDrawingForNoun(head) === 'person' && (skinColourByWord.has(word) || nounOf(word))) return true;
  // Two words with a meaning of their own as a pair are one term, so the first isn't missed
  // separately.
  if (findWordMeanings(`${word} ${head}`).length) return true;
  if (accessoryByWord.has(head) && nounOf(word)) return true;
  if (METAL.test(word) && METALLIC.test(head)) return true;
  // As the last resort, the word is checked as if it were a noun of its own at its place in the
  // prompt. Colours are kept out because `findIgnoredWords` tests them by exchanging them. Only a
  // definite `true` counts.
  return (
    !colourByWord.has(word) && witness.shows({ kind: 'noun', lead: '', clause: 0, ...at, head: word, text }) === true
  );
}

const PICTURE = /^(?:paintings?|drawings?|illustrations?|photos?|photographs?|pictures?|images?|artworks?|sketch)$/;
const isAbstract = (word: string) => {
  // A word without known hypernyms isn't called abstract, since nothing is known about it.
  const kinds = hypernymsOfNoun(word);
  return kinds.length > 0 && !kinds.includes('physical entity') && !isVerbOrAdjective(word);
};

/**
 * Whether two words ask for the same, as in "a spooky haunted house". Removing one of them doesn't change the picture,
 * but removing both does.
 */
function isSaidTwice({ kind, head, text: own, to }: PromptPart, text: string, witness: PictureChecker): boolean {
  // The start is counted back from the end of the part. "spooky haunted house" has 20 characters,
  // so with `to` at 30 it starts at 10, and the 14 characters before the noun are "spooky
  // haunted".
  const from = to - own.length;
  const before = text.slice(from, to - head.length).trimEnd();
  const words = [...before.matchAll(/\S+/g)];
  // Exactly two words must stand before the head. The picture has to change without both and stay
  // the same without either one.
  return (
    kind === 'noun' &&
    words.length === 2 &&
    own.endsWith(head) &&
    witness.changes({ from, to: from + before.length }) &&
    words.every(({ 0: word, index }) => !witness.changes({ from: from + index, to: from + index + word.length }))
  );
}

export function findIgnoredWords(taken: SplitPrompt, witness: PictureChecker, told: readonly string[]): string[] {
  const { text, spoken, parts, isTranslated } = taken;
  if (isTranslated) return [];
  const known = told.join(' ').toLowerCase();
  // A word has at least three characters and may contain hyphens; "heart shaped" is taken as one.
  // A word before an apostrophe is skipped, as in "girl's". The letter in the lookahead is needed
  // for this: without it, the search would step back and accept "gir".
  return [...spoken.matchAll(/\p{L}[\p{L}-]{2,}(?: shaped)?(?!['’\p{L}])/gu)].flatMap(({ 0: found, index }) => {
    const word = found.toLowerCase();
    if (
      CONNECTING_WORDS.has(word) ||
      WORDS_WITHOUT_VISIBLE_EFFECT.has(word) ||
      ADVERB.test(word) ||
      TRAILING_ADVERBS.test(word)
    )
      return [];
    // What was already reported as missing, also in its form with "ing", must not be reported a
    // second time.
    if (
      known.includes(word) ||
      known.includes(toGerund(word)) ||
      isStateImpliedByAction(word, witness) ||
      isOwn(word, witness)
    )
      return [];
    // A capital letter inside the prompt is taken as the sign of a name. At the very start it says
    // nothing, so that word is still tested.
    if (/^\p{Lu}/u.test(found) && index > 0) return [];
    const part = parts.find(one => one.from <= index && index < one.to);
    // A finite verb can end up in a noun part of several words. It is marked here because it would
    // otherwise be passed over as the head or as a specifier.
    const isDeed = part?.kind === 'noun' && part.text.includes(' ') && isFiniteVerb(word) && !isKnownWord(word);
    const isStyle = UNSUPPORTED_STYLES.test(word);
    // Heads of parts are passed over here, and so are the words of a part that should be absent
    // from the picture.
    if (part && (part.isLess || (part.head === word && !isDeed && !isStyle))) return [];
    const at = { from: index, to: index + found.length };
    // The central test: a word whose removal changes the picture has had its effect. It has to
    // come before `isSaidTwice`, which deals with words that change nothing alone.
    if (witness.changes(at)) return [];
    if (part && isSaidTwice(part, text, witness)) return [];
    // In "a romantic painting", "romantic" describes the style.
    if (part?.kind === 'noun' && PICTURE.test(part.head) && !isStyle && !colourByWord.has(word)) return [];
    // An abstract word before a person isn't reported, as it names nothing that could be seen on
    // them.
    if (part && findDrawingForNoun(part.head) === 'person' && isAbstract(word)) return [];
    // The pattern also matches an empty string, so `exec` can't return null here. A clause of up
    // to three words that ends in a style word is reported whole.
    const clause = /^[^,.;]*/.exec(text.slice(index))![0].trim();
    if (STYLE_WORDS.test(clause) && clause.split(' ').length < 4) return [clause];
    if (part && !isDeed && isOnlySpecifier(word, part, witness, at)) return [];
    if (part && /^beards?$/.test(part.head) && /^(?:thick|bushy|heavy)$/.test(word)) return [];
    if (part && OWN_COLOURS.some(([thing, tone]) => thing.test(part.head) && tone.test(word))) return [];
    // A colour can change nothing when removed because the thing has that colour anyway. If
    // another colour changes the picture, the word was understood. "green" is exchanged for "red",
    // since exchanging it for itself would prove nothing.
    if (colourByWord.has(word) && witness.differs(at, word === 'green' ? 'red' : 'green')) return [];
    // In "a robot that juggles balls", the verb is in the part of "balls", and the report reads
    // "that it juggles balls".
    if (
      part?.kind === 'noun' &&
      /s$/.test(word) &&
      isFiniteVerb(word) &&
      /\b(?:that|which|who) (?:\w{2,8} )?$/i.test(text.slice(0, index))
    )
      return [`that it ${word} ${part.head}`];
    // This wording needs a noun that is itself visible. Heads in "ss" or "us" are treated as
    // singular: "the dress is torn", but "the hats are torn".
    if (part?.kind === 'noun' && part.head !== word && isAdjectiveOrParticiple(word) && witness.shows(part))
      return [`that the ${part.head} ${/[^su]s$/.test(part.head) ? 'are' : 'is'} ${word}`];
    // Other words are reported with their noun. In a part with " of ", the head needn't belong to
    // the word, so a phrase such as "chased by a big dog" is taken from the text, or else a
    // subject is added.
    return part?.kind === 'noun' && part.head !== word && !part.text.includes(' of ')
      ? [`${found} ${part.head}`]
      : [
          /^\p{L}+ed by (?:(?:an?|the|his|her|some) )?(?:\p{L}+ ?){1,2}/u.exec(text.slice(index))?.[0].trim() ??
            addSubjectToPhrase(found, part ?? { from: index }, taken),
        ];
  });
}
