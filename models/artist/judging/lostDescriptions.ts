/*
 * Collects the describing words that a shown part of the prompt has lost in the picture, as
 * phrases ready to be quoted. findLostDescriptions passes over parts that are hidden or astray,
 * and lostOf takes the others apart word by word. For each word isLost first looks for evidence in
 * the sketch, such as fabrics, states or features of people. What remains counts as lost if it is
 * of a kind that ought to be visible and the plan stays the same without it. Words that fit none
 * of the patterns are left unreported.
 */
import { findAnimalHeadArea } from '../../../art/things/dressing';
import type { SketchPerson } from '../reading/sketch';
import { findDrawingForNoun } from '../reading/wordMeanings';
import { colourByWord } from '../words';
import type { PictureChecker } from './pictureChecker';
import type { PromptPart, SplitPrompt } from './promptParts';
import { BODY_PART_WORDS } from './visibilityWords';
import type { WeightedPart } from './visibleShare';

const CLOTH = /^(?:leather|silk|silken|velvet|lace|denim|woollen|woolen|satin|fur-lined|embroidered|patchwork)$/;
export const SOFT_FURNISHINGS = /^(?:pillows?|cushions?|curtains?|drapes|blankets?|sofas?|couch|armchairs?)$/;
const STATE =
  /^(?:chained|shackled|tied|caged|dead|dying|fallen|defeated|slain|broken|cracked|torn|tattered|flooded|melting|rusty|rusted|bloody|bloodstained|winged|veiled|masked|tattooed|striped|spotted|dotted|checkered|plaid|graffiti|graduation|thorns|bones|skulls|mechanical|clockwork|prosthetic|one-armed|one-legged|one-eyed|two-headed|three-headed|transparent|translucent|spiral|shattered|haunted|drunk|drunken|wounded|injured|sprained|bleeding|blind|blindfolded|messy|cluttered|crumbling|ruined|destroyed|pregnant|muddy|soaked|shaved|hairy|crooked|upside-down|anime|manga)$/;
const MADE = /^(?:wooden|metal|iron|robot|robotic|bionic|cybernetic|artificial|hook|claw|peg|multiple)$/;
const COUNT = /^(?:three|four|five|six|seven|eight|nine|ten|many|several)$/i;
const HALF_ANIMAL_PEOPLE =
  /^(?:m[ae]n|wom[ae]n|girls?|boys?|people|person|knights?|kings?|queens?|warriors?|wizard|witch|pirates?)$/;
const FIRE = /^(?:burning|blazing|flaming)$/;
const BURNS =
  /^(?:candles?|torch(?:es)?|campfires?|bonfires?|fires?|fireplace|lanterns?|lamps?|match(?:es)?|logs?|incense)$/;
const SHAPED =
  /^(?:wings|ears|tail|horns|masks?|crowns?|eggs?|costume|pelt|skull|statues?|tattoos?|mascot|onesie|helmet)$/;
/**
 * Each row ties words to a test on one person. Skin colours are compared as strings, character by
 * character, so a value beginning with "#F1" passes as pale and one beginning with "#C6" does not.
 * This relies on uppercase hex digits, since lowercase letters sort after uppercase ones.
 */
const OWN: [RegExp, (one: SketchPerson) => boolean][] = [
  [/^(?:silky|silken|shiny|glossy|shining|sleek|flowing)$/, ({ isBones }) => !isBones],
  [/^(?:bald|shaven|shaved)$/, ({ hair }) => hair === 25 || hair === 28],
  [/^(?:buns?|updo)$/, ({ hair }) => [14, 26, 36, 38, 45].includes(hair)],
  [/^tight$/, ({ hair }) => [14, 26, 31, 36, 38, 42, 45].includes(hair)],
  [/^straight$/, ({ hair }) => [10, 16, 21, 23, 32, 40, 41].includes(hair)],
  [/^(?:polka|dots?|dotted)$/, ({ pattern }) => pattern === 'dots'],
  [/^(?:crooked|hooked)$/, ({ look }) => look?.nose === 'beak' || look?.nose === 'hooked'],
  [/^topknot$/, ({ hair }) => hair === 36],
  [/^bearded$/, ({ beard, look }) => Boolean(beard ?? look?.beard)],
  [/^(?:winged|horned|hooded|crowned|masked|veiled)$/, ({ wear = [] }) => wear.length > 0],
  [/^(?:pale|white-skinned)$/, ({ skin }) => skin > '#E0'],
  [/^(?:armou?red|armou?r-clad)$/, ({ dress }) => dress === 'armour'],
  [/^(?:fanged|tusked)$/, ({ teeth }) => Boolean(teeth)],
  [/^(?:homeless|poor)$/, ({ dress, isTorn }) => dress === 'rags' || Boolean(isTorn)],
  [/^grim$/, ({ isBones }) => Boolean(isBones)],
  [/^(?:undead|rotting|decaying)$/, ({ isDead, isBones }) => Boolean(isDead ?? isBones)],
  [/^(?:short|stocky|sturdy|small)$/, ({ build }) => build === 'dwarf' || build === 'imp' || build === 'small'],
  [/^(?:hulking|burly|brutish|massive|ugly|hunched)$/, ({ build }) => build === 'hulk' || build === 'imp'],
];
/**
 * One person with the feature is enough, even if the word describes somebody else in the prompt.
 */
export const isOwn = (word: string, { sketch: { people } }: PictureChecker) =>
  OWN.some(([words, has]) => words.test(word) && people.some(has));

const isOfCloth = (word: string, { sketch: { people, things } }: PictureChecker) => {
  // "Silk", "silken" and "satin" share one fabric name, so "satin" is satisfied by a person or
  // thing of silk.
  const cloth = /^(?:silk|satin)/.test(word) ? 'silk' : word;
  return (
    people.some(({ fabric, apron }) => fabric === cloth || (apron && cloth === 'leather')) ||
    things.some(({ material }) => material === cloth)
  );
};

const MENDED = new Set<string>(['bandage', 'operate', 'inject', 'watchOver', 'spoon']);
/**
 * Some actions tell the state without drawing it on a body: "fallen" is answered by vanquish,
 * mourn or bear, and "injured" by an act of tending or by a worn bandage. "Wounded" is in both
 * groups, so either kind of evidence will do.
 */
export const isStateImpliedByAction = (word: string, { sketch }: PictureChecker) =>
  (/^(?:defeated|fallen|beaten|slain|dead|dying|unconscious|wounded)$/.test(word) &&
    /^(?:vanquish|mourn|bear)$/.test(sketch.together ?? '')) ||
  (/^(?:wounded|injured|hurt|bleeding|sick|ill)$/.test(word) &&
    (MENDED.has(sketch.together ?? '') || sketch.people.some(({ wear }) => wear?.includes('bandage'))));

const NEAR = /^(?:oasis|ash(?:es)?)$/;

/**
 * "Broken" has two rows on purpose of the lookup: isLost accepts any matching row, so either
 * isCracked or isRuined answers for it.
 */
const STATES: [
  RegExp,
  (
    | 'isCracked'
    | 'isTorn'
    | 'isRuined'
    | 'isFlooded'
    | 'isHaunted'
    | 'isRusty'
    | 'isMessy'
    | 'isBloody'
    | 'isMechanical'
    | 'isEaten'
  ),
][] = [
  [/^(?:rusty|rusted)$/, 'isRusty'],
  [/^(?:messy|cluttered)$/, 'isMessy'],
  [/^(?:bloody|bloodied|bloodstained)$/, 'isBloody'],
  [/^(?:mechanical|clockwork)$/, 'isMechanical'],
  [/^(?:half-eaten|bitten)$/, 'isEaten'],
  [/^broken$/, 'isCracked'],
  [/^broken$/, 'isRuined'],
  [/^haunted$/, 'isHaunted'],
  [/^(?:cracked|shattered)$/, 'isCracked'],
  [/^(?:torn|tattered|ragged)$/, 'isTorn'],
  [/^(?:ruined|destroyed|crumbling)$/, 'isRuined'],
  [/^flooded$/, 'isFlooded'],
];

export function findLostDescriptions(
  { text, parts }: SplitPrompt,
  witness: PictureChecker,
  weighed: readonly WeightedPart[],
): string[] {
  // Expects a lowercase word and its offset in the whole prompt. The order matters: evidence that
  // excuses a word comes before the checks that declare it lost.
  const isLost = (word: string, head: string, from: number) => {
    if (/^(?:butterfly|dragonfly|fairy)$/.test(word) && witness.sketch.people.some(one => one.wingKind === 'gauze'))
      return false;
    // Cloth words are settled here and never reach the later tests. "Velvet curtains" is not
    // reported at all, while a "velvet" cloak needs a person or thing of that fabric.
    if (CLOTH.test(word)) return !SOFT_FURNISHINGS.test(head) && !isOfCloth(word, witness);
    // While one of these many-legged creatures is drawn, a count is excused, as "eight" in "eight
    // legs" would be.
    if (
      COUNT.test(word) &&
      witness.sketch.things.some(({ name }) => /^(?:spider|octopus|ant|crab|scorpion)$/.test(name))
    )
      return false;
    const { state, things } = witness.sketch;
    // The flag may sit on the sketch as a whole or on a single thing, and it need not be the thing
    // that the word describes.
    if (STATES.some(([words, name]) => words.test(word) && (state?.[name] || things.some(one => one[name]))))
      return false;
    if (FIRE.test(word) && state?.isBurning) return false;
    if (isStateImpliedByAction(word, witness) || isOwn(word, witness)) return false;
    // Without a cracked flag found above, the word is lost at once, and no comparison of plans is
    // made. Eggs go on to the general test.
    if (/^(?:cracked|shattered)$/.test(word) && !/^eggs?$/.test(head)) return true;
    // Fire words end here. "Burning candles" is fine because candles burn anyway, whereas a
    // "burning" house needs the burning village or a thing that burns or has tints.
    if (FIRE.test(word))
      return (
        witness.place !== 'burningvillage' &&
        !BURNS.test(head) &&
        !witness.sketch.things.some(({ isBurning, tints }) => isBurning || tints)
      );
    if (word === 'masked' && witness.sketch.people.some(({ wear }) => wear?.includes('mask'))) return false;
    if (head === 'chest' && witness.sketch.things.some(({ name }) => name === 'treasure')) return false;
    // Only combinations that a drawing could show are admitted. "Demon wings" qualifies because
    // "wings" is a SHAPED head, but a "dragon" tattoo and a "shepherd" boy are kept out of the
    // animal rule, where the word would be taken for a beast.
    const isSeen =
      STATE.test(word) ||
      (/^(?:robot|robotic|cyborg|zombie)$/.test(word) &&
        findAnimalHeadArea(findDrawingForNoun(head) ?? '') !== undefined) ||
      (BODY_PART_WORDS.test(head) && colourByWord.has(word) && !/^(?:golden|dark|light)$/.test(word)) ||
      ((MADE.test(word) || COUNT.test(word)) && BODY_PART_WORDS.test(head)) ||
      (SHAPED.test(head) && /^(?:butterfly|dragonfly|demon|devil|fairy)$/.test(word)) ||
      ((SHAPED.test(head) ||
        (HALF_ANIMAL_PEOPLE.test(head) && word !== 'shepherd' && !witness.sketch.people.some(({ beast }) => beast))) &&
        findAnimalHeadArea(findDrawingForNoun(word) ?? '') !== undefined &&
        !(word === 'dragon' && /^tattoos?$/.test(head)));
    // A visible kind of word is lost only if deleting exactly its characters leaves the plan
    // unchanged.
    return isSeen && !witness.changes({ from, to: from + word.length });
  };
  const lostOf = ({ kind, head, from, to, isLess, text: said }: PromptPart) => {
    if (kind === 'deed' || isLess) return [];
    const match = text.slice(from, to);
    // A shortage in number is reported with the words as typed, for example "three cats", and the
    // adjectives are then not examined.
    if (witness.lacksCount(match, head)) return [match];
    if (NEAR.test(head)) return witness.sketch.things.some(({ name }) => name === 'ashheap') ? [] : [said];
    // The match index is relative to the part, so from is added to get an offset in the prompt.
    // Counts are let through even when the part's own text lacks them.
    const lost = [...match.matchAll(/[\p{L}][\p{L}-]*/gu)].filter(
      ({ 0: word, index }) =>
        word.toLowerCase() !== head &&
        (said.includes(word) || COUNT.test(word)) &&
        isLost(word.toLowerCase(), head, from + index),
    );
    if (lost.some(([word]) => COUNT.test(word))) return [match];
    const next = lost[0] && /^\S+ (\p{L}+)/u.exec(match.slice(lost[0].index))?.[1];
    // A single lost word is quoted with its noun only: if "rusty" is lost from "old rusty sword",
    // the result is "rusty sword". If a body part follows the word, that is named instead of the
    // head. Two lost words, or a part of just two words, give the whole text.
    return lost.length === 1 && said.split(' ').length > 2 && said.endsWith(head)
      ? [`${lost[0]![0]} ${next && BODY_PART_WORDS.test(next) ? next : head}`]
      : lost.length
        ? [said]
        : [];
  };
  return parts.flatMap(part => {
    // Parts are matched by identity, so weighed must hold the same objects as parts, not copies.
    const found = weighed.find(one => one.part === part);
    // A part without a weight is skipped unless its head is one of these words. Parts that are
    // missing or astray are skipped too, so that their adjectives aren't listed on top.
    const isThere = found
      ? found.isShown && !found.isAstray
      : /^(?:glass|screen|lens|blade|sole|face)$/.test(part.head);
    return isThere ? lostOf(part) : [];
  });
}
