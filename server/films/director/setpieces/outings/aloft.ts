/*
 * Recognises hot air balloons over a landscape, a balloon or lantern let go into the sky, and a
 * street lit with lanterns. Ballooning refuses party balloons and people who would be in the
 * basket; letting accepts a release, or a lone balloon or lantern in a fitting mood; lightening
 * needs both lanterns and a street or market. The results are marked as standing alone and whole,
 * and the hour follows from the scene.
 */
import { groundIn, isDrawn } from '../../../takes/setpieces/lands/reading';
import { castOf, doersOf, everybody, idOf, isAlive, type Reader, seenIn } from '../reading';
import { drawnIn, isGivenTo } from './reading';

/** What is in the air: hot air balloons, lanterns, and a balloon that somebody has let go of. */

const SHAPE = /balloons?\b[^,.;]{0,24}\b(?:like|shape of|form of) (?:an? |the )?(\p{L}+)(?: (\p{L}+))?/iu;
const LIFT =
  /^(?:rise|float|fly|drift|soar|hover|pass|glide|sail|shape|see|land|go|move|take|lift|sink|be|look|wander|race)$/;

/** "Hot air balloons over a valley", "one like a teapot", "seen from the basket". */
const ballooning: Reader = reading => {
  const { told, text } = reading;
  const plain = text.toLowerCase();
  // Takes one or two words after "like" or "shape of", because the noun may be the second. "A
  // balloon like a teapot" gives just "teapot": the empty second group is filtered out before the
  // named things are searched.
  const words = SHAPE.exec(text)?.slice(1).filter(Boolean) ?? [];
  const shape = told.named.find(({ noun }) => words.includes(noun));
  // "Balloons over the desert": nobody holds them.
  const isAbove =
    /ball?oons?\b/.test(plain) && /\bover\b/.test(plain) && reading.events.every(({ verb }) => LIFT.test(verb));
  // "Air balloon" settles it. Otherwise the balloons must be over something, with only gentle
  // verbs, and be either plural or shaped: "balloons over the desert" passes, "a balloon over the
  // desert" doesn't.
  const isHot = /\bair ?ball?oons?\b/.test(plain) || (isAbove && (shape !== undefined || /ball?oons\b/.test(plain)));
  if (!isHot || /\b(?:red|birthday|party|children['’]?s?) ball?oons?\b/.test(plain)) return undefined;
  // Whoever is up there is seen in the basket.
  if (told.named.some(one => one !== shape && isAlive(one) && !isGivenTo(reading, one))) return undefined;
  // Only a balloon with a shape has a part to play here; plain ones leave `by` empty.
  const by = shape ? castOf(reading, [shape.id]).slice(0, 1) : [];
  // Mountains are the fallback. The ground isn't returned; it only decides which nouns isDrawn
  // accepts as part of the landscape.
  const ground = groundIn(plain) ?? 'mountains';
  const shown = told.named.filter(
    one =>
      one === shape ||
      /^(?:airballoon|balloon|baloon|air balloon|shape|form|basket|valley|cappadocia|place|hill|morning|early|.*festival)$/.test(
        one.noun,
      ) ||
      isDrawn(ground, one.noun.toLowerCase(), plain),
  );
  return {
    pose: 'ballooning',
    by,
    events: seenIn(reading, LIFT),
    shows: shown.map(idOf),
    drawn: castOf(reading, shown.map(idOf)).filter(id => !by.includes(id)),
    hour: 'dawn',
    isAlone: true,
    isWhole: true,
  };
};

const LIGHT = /^(?:balloon|lantern|sky lantern|paper lantern)$/;
const LEAVES = /^(?:let|release|lose|free|launch|drop|send)$/;
const LOOKS =
  /^(?:watch|look|drift|fly|float|rise|soar|go|cry|weep|wave|see|smile|disappear|vanish|sail|climb|join|stand|escape|hug|comfort|hold|console)$/;
const SAD = /\b(?:sad|lonely|melanchol\w+|goodbye|heartbreaking|cry\w*|tears?)\b/i;

/** "Lets go of his red balloon", "paper lanterns over a river", "something sad with a balloon". */
const letting: Reader = reading => {
  const { told } = reading;
  const thing = told.named.find(({ noun, name }) => LIGHT.test(noun) || LIGHT.test(name));
  if (!thing) return undefined;
  const isLantern = /lantern/.test(thing.noun);
  // A release needs a doer and must concern this very balloon or lantern. "Lets go of her hand"
  // beside a balloon doesn't count.
  const event = reading.events.find(
    one => LEAVES.test(one.verb) && (one.what.includes(thing.id) || one.to.includes(thing.id)) && one.by.length > 0,
  );
  // "And a couple watches": they stand below it.
  const watches = isLantern ? reading.event(/^(?:watch|look|see|admire)$/) : undefined;
  // Those who merely watch lanterns don't count as present, so a scene with only a watching couple
  // still passes as empty.
  const nobody = !told.named.some(one => isAlive(one) && !watches?.by.includes(one.id));
  // Without a release nobody may be there, and the mood must come from the words: water, sky,
  // night or great numbers for lanterns, sadness or goodbye for a balloon. "A red balloon" alone
  // gives undefined.
  if (
    !event &&
    !(nobody && (isLantern ? reading.says(/\b(?:lake|river|sea|sky|night|hundreds|thousands)\b/i) : reading.says(SAD)))
  )
    return undefined;
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  // A release whose doer has no place in the cast can't be shown, so the scene is given up.
  if (event && !by.length) return undefined;
  const comforts = reading.event(/^(?:hug|comfort|hold|console)$/);
  // Watchers are used only if nobody lets go; otherwise whoever comforts is taken, without the one
  // who let go. If neither is there, the list is empty.
  const to =
    watches && !event
      ? doersOf(reading, watches)
      : comforts
        ? doersOf(reading, comforts).filter(id => !by.includes(id))
        : [];
  // Undefined if the thing isn't in the cast, which is why it is added to the list below only
  // after a check.
  const [what] = castOf(reading, [thing.id]);
  const found = drawnIn(
    reading,
    /^(?:balloon|.*lantern|hundred|hundreds|thousands|other|river|lake|sea|water|sky|air|roof|rooftop|house|town|city|village|night|thing|fair|something)s?$/,
    [...by, ...to, ...(what === undefined ? [] : [what])],
  );
  return {
    pose: 'letting',
    by,
    to: to.slice(0, 2),
    what,
    ...found,
    events: reading.events.filter(({ verb }) => LEAVES.test(verb) || LOOKS.test(verb)),
    hour: isLantern ? 'night' : 'dusk',
    isAlone: true,
    isWhole: true,
  };
};

/** "Lanterns are lit in a narrow street, and the kids run." */
const lightening: Reader = reading => {
  const { told } = reading;
  const hasLanterns = told.named.some(({ noun, name }) => /lanterns?$/.test(noun) || /lanterns?$/.test(name));
  if (!hasLanterns || !reading.says(/\b(?:street|alley|lane|market|bazaar|old town)\b/i)) return undefined;
  const own = seenIn(reading, /^(?:light|kindle|hang|run|play|glow|shine|laugh|walk|go|turn|come|switch)$/);
  // All that happens must suit the street: if seenIn keeps two of three events, 2 < 3 and the
  // scene is refused.
  if (own.length < reading.events.length) return undefined;
  // Nobody is required here, so an empty street with lanterns still makes the scene; of a larger
  // company the first five are used.
  const by = everybody(reading).slice(0, 5);
  const found = drawnIn(
    reading,
    /lantern|^(?:street|alley|lane|market|bazaar|ramadan|night|town|old town|house|light)$/i,
    by,
  );
  return { pose: 'lightening', by, ...found, events: own, hour: 'night', isAlone: true, isWhole: true };
};

export const aloft: readonly Reader[] = [ballooning, letting, lightening];
