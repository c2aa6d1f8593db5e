/*
 * Lists the words of a wish that leave no trace in its pictures. Each word that may tell of looks
 * is taken out or swapped, the text is drawn again with the same seed, and if nothing differs the
 * word is reported. Roles are compared by their models and settings by what is read from them,
 * through the same search. Marks on the skin and stuff lying about are tried separately, since
 * that search passes over them.
 */
import { modelOf } from '../../drawing/models';
import { blank, isNoun, read } from '../../drawing/reading';
import { colours, dresses, people, places, wears } from '../../drawing/words';
import { table } from '../../kit/table';
import { set } from '../clauses';
import { looksOfNamed } from '../storyfolk';
import { singular } from './nouns';
import { propFor } from './props';
import type { Role, Script } from './script';

/** What a wish says of looks and no drawing shows: a word without which everything is drawn the same. */

const SMALL = set(`, a an the his her its their in with on of and wearing holding carrying very without`);
/** These go without saying, or are played and not drawn. */
const FELT =
  set(`pouring slow fast quick tiny happy angry scary creepy crazy pretty fancy cosy cozy lonely friendly magic funny sexy moody ugly silly rainy
  stormy windy dying living sleeping hidden waiting standing sitting walking running flying approaching passing fallen
  wounded frightened terrified exhausted excited worried surprised bored tired shocked haunted cursed enchanted beloved
  hungry thirsty early every twenty any heavy open loving charming missing cunning busy city country sunny royal local real locked closed kneeling bubbling birthday golden empty
  final special normal retired married divorced engaged widowed trained talented gifted experienced medieval magical mystical tropical`);
/** "Bloody", "cracked", "glowing", "wooden" */
const LOOKS = /(?:.{3}y|.{2}ed|.{3}ing|.{3}en|.{3}al)$|^(?:torn|worn|wet|bald|bare|naked|pregnant|blind|drunk)$/;

/** What these are by nature is seen, though it needs no word. */
const NATURAL = table<Readonly<Record<string, RegExp>>>({
  wooden:
    /^(?:cabin|hut|barn|boat|rowboat|canoe|ship|longship|sailboat|raft|bridge|table|desk|chair|stool|bench|door|gate|chest|treasure|box|barrel|fence|cart|wagon|carriage|ladder|bed|shelf|bookshelf|wardrobe|cupboard|sign|spoon|staff|crate|bow|bucket|cross|floor|house|cottage|wheel|mast|deck|dock|pier|sword|horse)$/,
  golden:
    /^(?:crown|tiara|treasure|coins?|ring|key|trophy|throne|chalice|goblet|lamp|bell|locket|medal|wheat|retriever)$/,
  wedding:
    /^(?:rings?|dress|gown|cake|veil|bells?|guests?|photo|picture|bouquet|suit|day|night|photographer|singer|planner|party|band|car)$/,
  ringed: /^(?:planet|saturn)$/,
  sunken: /^(?:ship|galleon|city|town|treasure|temple|ruins|wreck)$/,
  leafy: /^(?:tree|forest|oak|bush|wood|woods)$/,
  grassy: /^(?:meadow|hill|field|hills|plain|valley)$/,
  sandy: /^(?:beach|desert|dune|dunes|shore)$/,
  rocky: /^(?:cliff|mountain|mountains|coast|shore|canyon|peak)$/,
  winged: /^(?:dragon|angel|fairy|pegasus|griffin|demon|bat)$/,
  horned: /^(?:demon|devil|bull|minotaur|viking|unicorn|goat)$/,
  hooded: /^(?:monk|reaper|assassin|cultist)$/,
  bearded: /^(?:wizard|dwarf|viking|santa)$/,
  armored: /^(?:knight|paladin|crusader|soldier|robot|tank)$/,
  armoured: /^(?:knight|paladin|crusader|soldier|robot|tank)$/,
  pointed: /^(?:hat|ears|tower)$/,
  pointy: /^(?:hat|ears)$/,
  hairy: /^(?:werewolf|yeti|bear|ape|gorilla|monkey|spider|troll)$/,
  furry: /^(?:cat|dog|bear|rabbit|fox|wolf|kitten|puppy|squirrel|hamster|yeti|monster)$/,
  feathered: /^(?:bird|owl|eagle|griffin|phoenix|parrot)$/,
  scaly: /^(?:dragon|snake|fish|lizard|crocodile)$/,
  metallic: /^(?:robot|android|spaceship|rocket|car|door)$/,
  curly: /^(?:sheep|lamb|poodle)$/,
  steaming: /^(?:cup|soup|coffee|tea|cauldron|train)$/,
  crashing: /^waves?$/,
  bubbling: /^(?:cauldron|potion|swamp)$/,
  glowing: /^(?:lantern|lamp|candle|fire|embers|moon|stars|fireflies|lava|window|windows)$/,
  burning: /^(?:candle|fire|torch|campfire|fireplace)$/,
  flaming: /^(?:torch|phoenix|fire)$/,
  rolling: /^(?:hills|waves)$/,
  stony: /^(?:bridge|path|castle)$/,
  shiny: /^(?:armou?r|coin|coins|car|crown|sword|ring|knight)$/,
});

/** Words of such a text that could as well be missing. */
function idle(told: string, isTold: (word: string) => boolean, pictureOf: (told: string) => string) {
  // Commas become words of their own, so that one of them can end a phrase just as "with" does.
  const words = told.replace(/,/g, ' , ').split(/\s+/).filter(Boolean);
  const whole = pictureOf(told);
  // True if the picture stays the same with another word in this place. Only this place changes,
  // so the same word further on is kept. A colour has to pass twice: "green" may be missing from
  // an alien without any change, but if purple makes a difference, colours are drawn there and it
  // is not reported. Purple itself is tried against yellow, as swapping it for itself would prove
  // nothing.
  const instead = (at: number, other: string) =>
    pictureOf(words.map((word, i) => (i === at ? other : word)).join(' ')) === whole;
  return words.flatMap((word, at) => {
    const one = word.toLowerCase();
    // These cheap tests come first, since each look at a picture means drawing or reading the text
    // again. Whatever neither has the shape of such a word nor is a colour is never reported:
    // "wooden" goes on, "old" does not.
    if (
      SMALL.has(one) ||
      FELT.has(one) ||
      isTold(one) ||
      isNoun(one) ||
      places.has(one) ||
      !(LOOKS.test(one) || colours.has(one))
    )
      return [];
    // Aliens are green anyway.
    if (!instead(at, '') || (colours.has(one) && !instead(at, one === 'purple' ? 'yellow' : 'purple'))) return [];
    const rest = words.slice(at + 1);
    const end = rest.findIndex(other => SMALL.has(other));
    // The last word before the next small one is what the look belongs to: in "torn old coat with
    // a hat" that is the coat, which gives "torn (the coat)". If a small word follows at once
    // there is none, and the word is reported alone.
    const [what] = (end < 0 ? rest : rest.slice(0, end)).slice(-1);
    if (what && NATURAL[one]?.test(what.toLowerCase())) return [];
    return [what ? `${one} (the ${what})` : one];
  });
}

const MARKS = /\b(?:scars?|freckles|tattoos?|wrinkles)\b/g;
/**
 * LOOKS does not fit these words, so they need a test of their own. The mark gives way to "hair"
 * instead of nothing, which keeps the phrase around it whole; if the model is the same either way,
 * the mark is not drawn.
 */
const marksOf = ({ told }: Role, seed: number) =>
  (told.match(MARKS) ?? []).filter(
    mark => JSON.stringify(modelOf(told, seed)) === JSON.stringify(modelOf(told.replace(mark, 'hair'), seed)),
  );

/**
 * Models are compared as text because two separate objects would never be equal, even with the
 * same content.
 */
const looksOf = ({ told, noun }: Role, seed: number) =>
  // Nobody has asked for what is known of them anyway.
  propFor(told) || told === looksOfNamed(noun)
    ? []
    : idle(
        told,
        word => word === noun || people.has(word) || dresses.has(singular(word)) || wears.has(singular(word)),
        text => JSON.stringify(modelOf(text, seed)),
      );

/** What lies on the ground or is in the air there. */
const STUFF = /^(?:mud|dirt|blood|hail|ash|ashes|confetti|feathers|puddles?|slime|oil|rubble|junk|trash|garbage)$/;

const placeOf = ({ setting }: Script, seed: number) => {
  // What is listed as missing is emptied on both sides, so that only a difference in the rest of
  // the reading counts.
  const pictureOf = (text: string) => JSON.stringify({ ...read(text, blank(), seed), missing: [] });
  // None of this stuff has the shape LOOKS asks for, so it is taken out here word by word and
  // reported without a thing it belongs to.
  const stuff = setting
    .split(/[\s,]+/)
    .filter(word => STUFF.test(word) && pictureOf(setting) === pictureOf(setting.replace(word, '')));
  // Forests that one flies over are wooded hills here, whatever they were called.
  return [...idle(setting, word => word === 'wooded', pictureOf), ...stuff];
};

/**
 * Roles told in the same words are drawn once for each scene, and the set drops what several
 * scenes have in common. "Torn (the coat)" and "torn (the hat)" remain two entries, in the order
 * in which they were first found.
 */
export const unseenIn = (scripts: readonly Script[], seed = 7): string[] => [
  ...new Set(
    scripts.flatMap(script => [
      ...[...new Map(script.roles.map(role => [role.told, role])).values()].flatMap(role => [
        ...looksOf(role, seed),
        ...marksOf(role, seed),
      ]),
      ...placeOf(script, seed),
    ]),
  ),
];
