/*
 * Turns a prompt into a sketch, or applies a text to an existing one. `read` runs `readAs` once
 * and, if two people in a new picture do something with each other, a second time with that shared
 * action. `readAs` cleans the text, splits it into phrases and walks through them in order, while
 * `who`, `group` and `subjects` remember whom the next phrase may refer to. After the loop,
 * actions, poses and places are settled. Those steps depend on their order, because later ones
 * read and overwrite fields that earlier ones set.
 */
import type { PoseName } from '../../../art/bodies/body';
import { dice } from '../../../art/lib/light';
import { accessoryByWord, findAnimalHeadArea } from '../../../art/things/dressing';
import {
  seatPositionByThing,
  thingHeight,
  thingsHeldWithBothHands,
  usualPositionOfThing,
} from '../../../art/things/thingProperties';
import { findFirstPronoun } from '../../language/pronouns';
import { wordClassFrequenciesOf } from '../../language/wordClasses';
import { type ActDefinition, actDefinitions } from '../acts/acts';
import { addDragonFire, arrangeAnimalAction } from '../acts/animalActions';
import { findAction } from '../acts/reading';
import { applyMood as inTone } from '../applyMood';
import { equipped } from '../attributes';
import type { PersonAppearancePreset } from '../fantasyRaces';
import { thingByWord } from '../nouns';
import type { PairActionName } from '../pairActions';
import type { PromptPhrase } from '../phrase';
import { splitIntoPhrases } from '../phrases';
import { guessPlaceFromActivity } from '../placeFromActivity';
import { splitContentAndFormat } from '../promptFormat';
import { findExplicitPairAction, findPairAction } from '../sharedActionWords';
import { simplifyWording } from '../simplifyWording';
import { splitPromptAndSpeech } from '../splitPromptAndSpeech';
import { translateToEnglish } from '../translateToEnglish';
import { findNamesInText, findUnknownNoun, isFemaleName } from '../unknownWords';
import { simplifyPrompt } from '../wording';
import * as words from '../words';
import { addActionToSketch, isActImpossibleOnMount } from './acting';
import { addRiddenThing, readActionsInPhrase } from './actions';
import {
  moveActorToStartOfList,
  placePersonAtForge,
  readLoadCarriedByTwoPeople,
  readLyingPose,
  readPersonNestledAgainstAnimal,
  readPersonSeizedByFlyingAnimal,
  readUmbrellaOverTwoPeople,
  seatPeople,
  setReadingByLamplight,
} from './actorPoses';
import { readArrangementDetails } from './arrangementDetails';
import { completeSketch } from './completeSketch';
import {
  CLOTHES_COLOURS,
  createCrowd,
  createRandomPerson,
  isDescriptionOfPerson,
  matchSkinToHair,
  readPersonAppearance,
} from './faces';
import { arrangePair, isAffectionatePair, readRidingLesson, readTwoRidersOnOneMount } from './pairing';
import { findPlaceInPhrase, findPlacesOfAction, readPlaceTimeAndWeather } from './scenery';
import { readSimultaneousActions } from './simultaneousActions';
import { createEmptySketch, hashPrompt, type Sketch, type SketchPerson, type SubjectsBeforePhrase } from './sketch';
import { applyLandscapeParts } from './terrain';
import { WORKSTATION_THINGS } from './thingPositions';
import { applyThingStates } from './thingStates';
import { readLooksOfListedThings, readThingsInPhrase } from './thingsInPhrase';
import { applyRecognizedTown } from './towns';
import {
  chooseAnimalAccessoryForClothes,
  findDrawingForNoun,
  findPersonKind,
  GENERIC_PERSON_WORDS,
  hasAnimalWord,
  hasPersonWord,
  isClothingWord,
  isKnownNoun,
  isKnownWord,
  isLastSubjectPerson,
  isMainNoun,
  lookUpSingularWord,
  WORDS_REQUESTING_ADDITIONS,
} from './wordMeanings';

const OWN = new Set(['its', 'her', 'his', 'their']);
const KIN =
  /^(?:mother|father|mum|mom|dad|sister|brother|son|daughter|baby|babies|friend|child|children|parents?|twin)s?$/;
const COUPLE = /^(?:couples?|lovers|parents|newlyweds|spouses)$/;
const HER = new Set(['she', 'her', 'hers']);
const HIM = new Set(['he', 'him', 'his']);
const GOING = /^(?:runn|walk|flee|rush|sprint|hurry|storm|march)ing$/;
/**
 * The limit applies where a phrase adds its people: a count of ten gives five.
 */
const MAX_PEOPLE = 5;
const FAR =
  /\b(?:at|by|near) the (?:far |other |very |dark )?end of (?:an?|the|this|his|her) (?:[\w-]{2,12} ){0,3}(?:corridor|hallway|hall|passage|tunnel|street|lane|alley|road|path|bridge|aisle|avenue)\b|\b(?:standing|stands|waiting|walking|figure|silhouette|alone|lurking) (?:far away|far off|in the (?:far )?distance)\b/i;
const ARMED = { dress: 'armour', colour: '#5A6478', trim: '#B8C2D4' } as const;
const HELD_UP =
  /\b(?:(?:over|above) (?:his|her|their|the) heads?|overhead|high|up to the|into the air|triumph\w{0,8})\b/i;
const FACED =
  /\b(?:facing|fighting|watching|chasing|behind|beside|attacking|following|against|next to|in front of|around) (?:him|her|it|them)\b/i;

/** With `before`, only the mentioned details of an existing picture change. */
export function read(
  said: string,
  before: Sketch = createEmptySketch(),
  seed = hashPrompt(said),
  areActing = false,
): Sketch {
  const prompt = before.people.length || before.things.length ? said : simplifyPrompt(said).text;
  const sketch = readAs(prompt, before, seed, areActing);
  // The rest is about how people act together, so it needs a new picture with at least two of
  // them.
  if (!areActing || before.people.length || sketch.people.length < 2) return sketch;
  const english = translateToEnglish(prompt);
  // In "a knight sleeping while a thief steals his sword", the two people do different things.
  const isAsleep = /\b(?:sleep|nap|snor|doz)\w{1,4} (?:[\w-]{1,12} ){0,6}(?:while|as) /i.test(prompt);
  const meeting = isAsleep ? undefined : findExplicitPairAction(english);
  // In "a man digs while another points a gun at him", the two people do different things.
  const isMeanwhile =
    /^(?:threaten|drench|slap|rob)$/.test(meeting ?? '') && /\b(?:while|whilst) (?:an?|the|his|her) /i.test(english);
  const met = isMeanwhile ? undefined : meeting;
  // Each clause is read into an empty sketch by `readAs` and not by `read`, so a clause isn't
  // searched for simultaneous actions again.
  if (!met) readSimultaneousActions(sketch, english, clause => readAs(clause, createEmptySketch(), seed, true));
  readUmbrellaOverTwoPeople(sketch);
  if (!met || !sketch.act || sketch.people.length !== 2) return sketch;
  // If two people do something with each other, this action is used instead of what a single person does.
  const pair = readAs(prompt, before, seed, areActing, met);
  // The second reading may find a different number of people; the first result is kept then.
  return pair.people.length === 2 ? pair : sketch;
}

/**
 * Both `met` and `isRiding` switch off the search for a single person's action. `met` also becomes
 * the pair's action in `together`.
 */
function readAs(
  prompt: string,
  before: Sketch,
  seed: number,
  areActing: boolean,
  met?: PairActionName,
  isRiding = false,
): Sketch {
  const isNew = !before.people.length && !before.things.length;
  // A new prompt is translated into English; a change of an existing picture is read as typed.
  const typed = isNew ? translateToEnglish(prompt) : prompt;
  // Several versions of the text are in use: `typed` is only translated, `said` is simplified
  // first, `scene` has no speech or format words, and `text` is `scene` without the action that
  // was found. Later steps choose between them on purpose, because a word may be missing in one of
  // them.
  const said = isNew ? translateToEnglish(simplifyWording(prompt)) : prompt;
  const { wish: meant, speech } = isNew ? splitPromptAndSpeech(prompt) : { wish: prompt };
  const {
    scene,
    strange: unseen,
    isMainStrange,
    ...manner
  } = isNew ? splitContentAndFormat(meant, isKnownNoun, findDrawingForNoun) : asItIs(prompt);
  const hasNameAtStart = findNamesInText(scene).first !== undefined;
  // The parameter `before` is the text in front of a verb here, not the earlier sketch. A name at
  // the start counts as the one who acts unless an animal was mentioned.
  const whoDoes = (before: string) => isLastSubjectPerson(before) || (hasNameAtStart && !hasAnimalWord(before));
  const done = isNew && areActing && !met && !isRiding ? findAction(scene, whoDoes, hasPersonWord) : undefined;
  // Matches a marker in the simplified text: "grownwith red-poppies" gives the colour "red" and
  // the crop "poppies". The colour may be absent.
  const grown = isNew ? /\bgrownwith (?:(\w*)-)?(\w+)/.exec(scene) : null;
  const text = (done?.rest ?? scene).replace(grown?.[0] ?? '\n\n', () => ' ');
  // The arrays are copied, so that pushing to them doesn't change `before`. Unknown words are
  // collected afresh for each text and not carried over.
  const sketch: Sketch = {
    ...before,
    ...manner,
    people: [...before.people],
    things: [...before.things],
    missing: [...unseen],
    isMainMissing: isMainStrange,
    ...(isMainStrange && { impossible: unseen[0] }),
    ...(speech && { speech }),
  };
  const crop = grown && lookUpSingularWord(thingByWord, grown[2]!);
  const tone = words.colourByWord.get(grown?.[1]?.toLowerCase() ?? '');
  // A bouquet stands for flowers of no named kind: red ones are poppies and other colours are
  // daisies. Without a colour, no field is drawn.
  const flower = crop === 'bouquet' ? tone && (grown?.[1] === 'red' ? 'poppy' : 'daisy') : crop;
  if (flower) sketch.field = { name: flower, ...(tone && { colour: tone }) };
  // One generator serves the whole reading, so an extra draw anywhere shifts the later choices for
  // the same seed.
  const random = dice(seed);
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  const isGrey =
    /\bblack (?:and|&) white\b|\bmonochrome\b|\bgr[ae]yscale\b|\b(?:one|single) colou?r\b|\bonly (?:\w+ )?black lines\b/i.test(
      text,
    );
  if (isGrey) sketch.look = 'grey';
  // "Portrait" doesn't count right after words such as "painting a" or "holding the", where it is
  // an object in the picture and not its framing.
  if (
    /\b(?:half[- ]length|bust|head and shoulders|(?<!\b(?:painting|drawing|holding|hanging|sketching) (?:an? |the |his |her )?)portrait|close[- ]?up|head ?shot|selfie|avatar)\b/i.test(
      text,
    )
  )
    sketch.isNear = true;
  // In a grey picture, the words for the style are replaced by a comma. Otherwise "black" and
  // "white" would be read as colours of the people and things next to them.
  const phrases = splitIntoPhrases(
    isGrey
      ? text.replace(/\bblack (?:and|&) white\b|\b(?:one|single) colou?r\b|\bonly (?:\w+ )?black lines\b/gi, ',')
      : text,
    tokens => tokens.some(isKnownNoun),
  );
  const all = new Set(phrases.flatMap(({ tokens, opens }) => [...tokens, ...opens]));
  const isMore = [...WORDS_REQUESTING_ADDITIONS].some(word => all.has(word));
  // Without a word that asks for an addition, a text about a picture with people changes those
  // people and adds nobody.
  const isRevision = before.people.length > 0 && !isMore;
  // The pronoun may have been cut out with the action or the format, so the full translated text
  // is the second source.
  const pronoun = findFirstPronoun(text) ?? (isNew ? findFirstPronoun(typed) : undefined);
  const isNameless = !phrases.some(({ tokens }) => findPersonKind(tokens));
  const hasThings = phrases.some(
    ({ tokens, isLess }) =>
      !isLess && tokens.some((token, i) => lookUpSingularWord(thingByWord, token) && isMainNoun(tokens, i)),
  );
  // The first named place is used: "a village in the mountains" is a village.
  const placesInText = phrases.flatMap(phrase => findPlaceInPhrase(phrase) ?? []);
  // The place that belongs to an action counts only if the text names none.
  const places = done && !placesInText.length ? findPlacesOfAction(done.said) : placesInText;
  const trades = phrases.flatMap(({ tokens }) => tokens.flatMap(token => words.workplaceByOccupation.get(token) ?? []));
  // A wall is often just a part of the scene, so it is the place only if it is the single one and
  // no occupation suggests another.
  const named = places.filter(one => one !== 'wall' || (places.length === 1 && !trades.length));
  // The aurora is something in the sky. It sets the hour if none is given, and leaves the list if
  // another place is there to be the setting.
  if (named.includes('aurora')) {
    sketch.hasAurora = true;
    sketch.hour ??= 'night';
    if (named.length > 1) named.splice(named.indexOf('aurora'), 1);
  }
  if (named.length === 1 && /^(?:living)?room$/.test(named[0]!) && trades[0] === 'den') named[0] = 'den';
  if (sketch.sheet === 'map') sketch.sights = [...new Set(named)];
  // Mountains named first give way to water: with ['mountains', 'lake'], the place is the lake. A
  // cliff together with the sea or a lighthouse makes it the sea.
  const isCoast = named[0] === 'mountains' && all.has('cliff') && (named.includes('sea') || all.has('lighthouse'));
  const isValley = named[0] === 'mountains' && named.includes('lake');
  sketch.place = (isCoast ? 'sea' : isValley ? 'lake' : named[0]) ?? sketch.place;
  if (named.includes('jungle') && named[0] !== 'jungle') Object.assign(sketch, { isLush: true, sights: ['jungle'] });
  const isInStream =
    /\bin (?:an?|the) (?:[\w-]+ )?(?:river|stream|brook|creek)\b/i.test(text) && !isLastSubjectPerson(text);
  // A lake with a forest, or a subject other than a person in a stream, is drawn as a forest with
  // a pond.
  if (named[0] === 'lake' && (named.includes('forest') || isInStream)) {
    sketch.place = 'forest';
    sketch.hasPond = true;
  }
  // This comes after the forest rule, so a cave wins if all three are named.
  if (named.includes('cave') && named.includes('lake')) {
    sketch.place = 'cave';
    sketch.hasPond = true;
    sketch.sights = ['lake'];
  }
  // The index of the person being described, or -1 if there is nobody. A new text starts with the
  // last person, a revision with the first.
  let who = before.people.length - 1;
  if (isRevision) who = 0;
  // `known` is the number of things that were there before this text, and `last` is what a
  // following phrase refers to.
  const subjects: SubjectsBeforePhrase = {
    known: before.things.length,
    last: who >= 0 ? { of: 'people', at: who } : undefined,
  };
  let lastKind = '';
  const titles: string[] = [];
  /** Indexes of people who were named together, such as "two women with red hair". */
  let group = [who];

  // Puts a new object in the list and doesn't edit the old one. Readers that were handed the
  // person therefore keep a snapshot, and nothing happens if `who` is -1.
  const change = (changes: Partial<SketchPerson>) => {
    const person = sketch.people[who];
    if (person) sketch.people[who] = { ...person, ...changes };
  };
  // Makes one person the subject of what follows. The three trackers must move together, or a
  // later detail would go to somebody else.
  const mean = (at: number) => {
    who = at;
    group = [at];
    subjects.last = { of: 'people', at };
    subjects.main = subjects.last;
  };
  // Adds a person and makes them the current subject. The sex comes from the kind or the name,
  // then from a pronoun. Next, the second of two people is the opposite of the first if that one
  // had a title. Chance decides last.
  const add = (kind: Partial<SketchPerson> & Pick<PersonAppearancePreset, 'her' | 'isHe'>, gender = kind.she) => {
    const [first] = sketch.people;
    const isOther = sketch.people.length === 1 && first?.she !== undefined && titles[0] !== undefined;
    const { she: _, her, isHe, ...his } = kind;
    // The chance of a woman: 0 for kinds that are men, 0.2 for bearded kinds and 0.5 otherwise.
    const odds = isHe ? 0 : kind.beard ? 0.2 : 0.5;
    const isShe = gender ?? (pronoun ? pronoun === 'she' : isOther && !isHe ? !first.she : random() < odds);
    const worn = isShe && her ? her : his;
    const somebody = createRandomPerson(pick, isShe);
    const taken = sketch.people.map(({ colour }) => colour);
    // A new person avoids clothing colours already in use, so that people can be told apart. If
    // none is free, the colour repeats.
    if (taken.includes(somebody.colour))
      somebody.colour = CLOTHES_COLOURS.find(one => !taken.includes(one)) ?? somebody.colour;
    // The order of the spreads matters: the kind overrides random features, and the corrections
    // for a woman override the kind. `isGuessed` marks a sex decided by other than name, kind or
    // pronoun, which later words such as "beard" may correct.
    sketch.people.push({
      ...somebody,
      skin: matchSkinToHair(somebody.skin, worn.hairColour),
      ...worn,
      ...(isShe && { beard: undefined }),
      ...(isShe && worn.dress === 'tunic' && !worn.wear && { dress: 'gown' as const }),
      she: isShe,
      ...(gender === undefined && !pronoun && { isGuessed: true }),
    });
    mean(sketch.people.length - 1);
  };
  if (isNew && phrases.some(({ tokens }) => tokens.some(isClothingWord))) sketch.isDressed = true;
  const names = findNamesInText(text);
  // A person is made for a name only if its words have no meaning of their own and the picture has
  // no people yet.
  if (names.first && !isKnownWord(names.first) && !isKnownWord(names.second ?? '') && !before.people.length)
    add({}, pronoun ? undefined : isFemaleName(names.first));
  /** The prompt began with a name, so the first description belongs to that person, as in "Elena, the heroine". */
  let isUnknown = sketch.people.length > before.people.length;

  const isColourNamed = phrases.some(({ tokens }) => tokens.some(token => words.colourByWord.has(token)));
  for (const [at, phrase] of phrases.entries()) {
    // "A rabbit family" is read as three rabbits: ["rabbit", "family"] becomes ["rabbit",
    // "three"]. The tokens are changed in place, so steps that look back at this phrase see the
    // number, too.
    const kin = phrase.tokens.findIndex(
      (token, i) => /^famil/.test(token) && lookUpSingularWord(thingByWord, phrase.tokens[i - 1] ?? ''),
    );
    if (kin > 0) phrase.tokens.splice(kin, 1, 'three');
    const { tokens, opens, isLess, after } = phrase;
    // Words such as "somebody" make a person only if the whole text names no kind of person and no
    // thing that could be the subject.
    const isAnybody = isNameless && !sketch.people.length && !hasThings && tokens.some(words.isPersonWord);
    const kind = findPersonKind(tokens) ?? (isAnybody ? {} : undefined);
    const title =
      tokens.find((token, i) => isMainNoun(tokens, i) && lookUpSingularWord(words.personKindByWord, token)) ?? '';
    // "No people" removes everyone, and the rest of the phrase is skipped because it has nobody to
    // describe.
    if (isLess && (kind || tokens.some(token => GENERIC_PERSON_WORDS.has(token)))) {
      sketch.people = [];
      who = -1;
      continue;
    }
    // An animal's role is shown by a thing that it wears: "my dog as a king" gets a crown.
    const { main } = subjects;
    const dressedUp =
      kind && opens.includes('as') && main?.of === 'things'
        ? (chooseAnimalAccessoryForClothes(kind) ?? ('cap' as const))
        : undefined;
    // In "a bear cub and its mother", the mother is a bear, too.
    const animal = main?.of === 'things' ? sketch.things[main.at]! : undefined;
    const isKin =
      kind &&
      animal &&
      findAnimalHeadArea(animal.name) &&
      KIN.test(title) &&
      opens.some(word => (sketch.people.length ? word === 'its' : OWN.has(word)));
    // The relative is a copy of the animal, so it shares its looks; a young one gets size 0.6.
    if (isKin) sketch.things.push({ ...animal, size: /^(?:baby|son|daughter|child)/.test(title) ? 0.6 : 1 });
    else if (dressedUp && main) sketch.things[main.at] = { ...sketch.things[main.at]!, wear: [dressedUp] };
    else if (kind) {
      const { she, her, isHe: _, ...his } = kind;
      const worn = (she ?? sketch.people[who]?.she) && her ? her : his;
      // A final "s" means several people, unless the word itself is in the table, as a word like
      // "princess" can be.
      const isMany = title.endsWith('s') && !words.personKindByWord.has(title);
      // The largest number wins: "three kings" gives max(2, 3, 1) = 3, and "kings" alone gives 2.
      const count = Math.max(isMany ? 2 : 1, ...tokens.map(token => words.numbers.get(token) ?? 1));
      // The last person whose sex doesn't contradict the noun. A guessed sex is no contradiction
      // if a comma follows, since the noun may then correct it.
      const known = sketch.people.findLastIndex(
        one => she === undefined || one.she === undefined || one.she === she || (one.isGuessed && after === ','),
      );
      // In "a robot feeding the child", the child is another person.
      const isObject =
        /^(?:to|at|with|for|from)$/.test(opens[0] ?? '') || isParticiple(phrases[at - 1]?.tokens.at(-1) ?? '');
      // "The" or "as" can refer to somebody already there, but not after "and" and not for more
      // people than exist. The noun must also repeat the last one, follow "as", or bring no
      // clothes of its own and not be an object.
      const isKnown =
        !isUnknown &&
        (opens.includes('the') || opens.includes('as')) &&
        !opens.includes('and') &&
        known >= 0 &&
        count <= sketch.people.length &&
        (title === lastKind || opens.includes('as') || (!Object.keys(worn).length && !isObject));
      // Two nouns in a row can describe one person, as in "a woman, a pirate".
      const isSame =
        count === 1 &&
        after === ',' &&
        subjects.last?.of === 'people' &&
        subjects.last.at === who &&
        who >= before.people.length - (isRevision ? 1 : 0) &&
        known === who &&
        who >= 0 &&
        title !== lastKind &&
        !(done?.before.includes(lastKind) && !done.before.includes(title)) &&
        !(KIN.test(title) && KIN.test(lastKind)) &&
        // In "a king yawning, a jester dancing", two people do something.
        !sketch.people[who]?.beast &&
        !(tokens.some(isParticiple) && phrases.slice(0, at).some(one => one.tokens.some(isParticiple))) &&
        !FACED.test(text) &&
        !phrases.slice(at, at + 3).some(({ opens, tokens }) => opens.includes('and') && findPersonKind(tokens));
      const same = opens.includes('the') && count === 1 ? titles.indexOf(title) : -1;
      // The order of these cases matters: the same title again, then the description of a named
      // person, then another word for somebody known, then a revision, and last new people.
      if (isNew && same >= 0 && sketch.people[same]) mean(same);
      else if (isUnknown && count === 1 && isSameOne(phrase)) {
        // The person made for the name is built anew from the kind, so the description doesn't add
        // a second one.
        sketch.people.pop();
        add(kind);
      } else if (isKnown || isSame) {
        // In "two boys as pirates", "pirates" describes the boys.
        if (opens.includes('as') && isMany && count === sketch.people.length)
          sketch.people = sketch.people.map(one => ({ ...one, ...worn, ...(one.she && { beard: undefined }) }));
        mean(known);
        const isShe = she ?? sketch.people[who]?.she;
        const { isGuessed, she: wasShe } = sketch.people[who] ?? {};
        // The noun contradicts a guess, as when "a pirate" turns out to be "a woman". Hair and
        // lashes are chosen again to match, and the sex is no longer a guess.
        if (isGuessed && she !== undefined && she !== wasShe) {
          const { hair, lashes } = createRandomPerson(pick, she);
          change({ hair, lashes, isGuessed: undefined });
        }
        change({ ...worn, ...(isShe && { beard: undefined, lashes: true }), ...(she !== undefined && { she }) });
      } else if (isRevision) {
        // A revision adds nobody; the noun only selects a person and changes their clothes.
        if (known >= 0) mean(known);
        if (Object.keys(worn).length) change(worn);
      } else {
        const first = sketch.people.length;
        // Until now the pose of the sketch was that of the only person. It is copied to them
        // before others join, so that it stays theirs.
        if (first === 1 && sketch.pose) sketch.people[0] = { ...sketch.people[0]!, pose: sketch.pose };
        for (let i = 0; i < count && sketch.people.length < MAX_PEOPLE; i++) {
          // In a couple, each person after the first gets the sex opposite to the one before.
          add(kind, i && COUPLE.test(title) ? !sketch.people.at(-1)!.she : kind.she);
          const { dress, colour } = sketch.people[who]!;
          // Pirates or princes in a group have clothes of different colours; uniforms and the coats of doctors are alike.
          if (i && !isColourNamed && VARIED_CLOTHES.test(dress) && !BLACK_OR_WHITE.test(colour))
            change({ colour: CLOTHES_COLOURS[i % CLOTHES_COLOURS.length] });
          // Twins share one object. That is harmless as long as changes replace a person in the
          // list, as `change` does.
          if (i && tokens.some(token => /^twins?$/.test(token))) sketch.people[who] = sketch.people[who - 1]!;
        }
        // The people just added: if one was there and two came, this is [1, 2].
        group = [...sketch.people.keys()].slice(first);
      }
      // The first title stays, so "the knight" still finds this person after another noun has
      // described them.
      titles[who] ??= title;
      lastKind = title;
      isUnknown = false;
    } else if (
      opens.some(word => HER.has(word) || HIM.has(word)) &&
      !(opens.length > 1 && /^(?:him|her)$/.test(opens.at(-1)!) && words.feelingByWord.has(tokens[0]!))
    ) {
      const isHer = opens.some(word => HER.has(word));
      // A pronoun points to the last person of that sex. After "with", as in "with her dog", the
      // subject stays the same.
      const meant = sketch.people.findLastIndex(one => one.she === isHer);
      if (meant >= 0 && !opens.includes('with')) mean(meant);
    }
    if (
      subjects.last?.of === 'people' &&
      words.moodByWord.has(tokens[0] ?? '') &&
      opens.some(word => /^(?:is|are|who)$/.test(word))
    )
      readPersonAppearance(tokens.slice(0, 1), isLess, sketch.people[who], change, pick);
    // In "two women, one is crying, the other laughs", each description belongs to one of them.
    const [first, ...rest] = group;
    // For the group [0, 1], "one" selects [1], and "the other" in a later phrase then selects [0].
    if (rest.length && !kind && (tokens[0] === 'one' || phrases[at - 1]?.tokens.join() === 'one'))
      group = rest.slice(-1);
    else if (
      rest.length === 0 &&
      sketch.people.length === 2 &&
      (tokens[0] === 'other' || phrases[at - 1]?.tokens.join() === 'other')
    )
      group = [first === 0 ? 1 : 0];
    const isAbout = isDescriptionOfPerson(tokens, kind !== undefined, opens);
    // A feeling after a comma applies to all people before it, as in "a grandmother and her grandson, laughing".
    const isOfAll =
      sketch.people.length > 1 &&
      (tokens.includes('both') || (phrase.after === ',' && !opens.length)) &&
      tokens.some(token => words.feelingByWord.has(token)) &&
      !tokens.some(isKnownNoun);
    // Something worn after an animal was mentioned belongs to the animal: in "a girl and a cat
    // with a hat", the girl must not get the hat.
    const spoken = subjects.last?.of === 'things' ? sketch.things[subjects.last.at] : undefined;
    const isBeasts =
      !kind &&
      spoken !== undefined &&
      Boolean(findAnimalHeadArea(spoken.name)) &&
      /^(?:with|wearing|in)$/.test(opens[0] ?? '') &&
      tokens.some(token => accessoryByWord.has(token));
    // What is held isn't worn, so those phrases are skipped unless they name a person. `who` has
    // to be set for each one, because `change` writes to that index.
    if (isAbout && !isBeasts && (kind || !opens.includes('holding')))
      for (const one of isOfAll ? [...sketch.people.keys()] : group) {
        who = one;
        readPersonAppearance(tokens, isLess, sketch.people[who], change, pick);
      }
    // A phrase that isn't about the person may still end in their feeling. Only that last word is
    // passed on, so its other words don't change the person.
    const lastWord = tokens.at(-1)!;
    if (
      !isAbout &&
      subjects.last?.of !== 'things' &&
      sketch.people[who] &&
      /ing$/.test(lastWord) &&
      words.feelingByWord.has(lastWord)
    )
      readPersonAppearance([lastWord], isLess, sketch.people[who], change, pick);
    // The text opens with a place, and not with "in" or "at" a place, so the place itself is the
    // subject.
    const isSetting = !opens.some(word => ['in', 'on', 'at', 'by'].includes(word));
    if (isNew && isSetting && !sketch.people.length && !sketch.things.length && findPlaceInPhrase(phrase))
      sketch.isPlace = true;
    if (readLooksOfListedThings(phrase, sketch, subjects)) continue;
    readThingsInPhrase(phrase, sketch, subjects, isRevision);
    // In "a girl bumps into a soldier and runs away", only the girl runs.
    const isOfFirst =
      opens[0] === 'and' &&
      GOING.test(tokens[0] ?? '') &&
      group[0] === 1 &&
      !phrases[at - 1]!.tokens.some(isParticiple);
    readActionsInPhrase(tokens, opens, sketch, subjects, isOfFirst ? [0] : group);
    if (isOfFirst) sketch.people[1] = { ...sketch.people[1]!, pose: 'stand' };
    readPlaceTimeAndWeather(phrase, isLess, sketch, Boolean(sketch.people[who]), change);
    // In "a herd of cows", only the cows must be drawable, so "herd" is not reported as unknown.
    const strange =
      isLess || phrases[at + 1]?.opens.includes('of')
        ? []
        : findUnknownNoun(phrase, at === 0, isKnownWord).filter(one => !names.all.has(one));
    const isFirst = !sketch.people.length && !sketch.things.length && !phrases.slice(0, at).some(findPlaceInPhrase);
    // An unknown noun before anything drawable was found is probably the main subject, so it is
    // marked as such and not just listed.
    if (strange.length && isFirst) sketch.isMainMissing = true;
    sketch.missing.push(...strange);
  }
  // The action can't be done on a mount, so the text is read again with `isRiding`. That leaves
  // `done` undefined, so the second reading can't come back here.
  if (done && isActImpossibleOnMount(sketch, done.act)) return readAs(prompt, before, seed, areActing, met, true);
  const { rider = 0 } = subjects;
  if (isNew) moveActorToStartOfList(sketch, rider);
  if (isNew) applyThingStates(sketch, said, scene);
  if (isNew && !done) addRiddenThing(sketch, translateToEnglish(text));
  // With people, only dragon fire is added here; the actions of animals are arranged if there is
  // nobody else to act.
  if (isNew)
    sketch.things = sketch.people.length
      ? addDragonFire(sketch.things, translateToEnglish(scene))
      : arrangeAnimalAction(sketch.things, translateToEnglish(scene), word => lookUpSingularWord(thingByWord, word));
  if (sketch.lines && /\b(?:at|on) (?:the )?(?:bottom|foot)|below|underneath\b/i.test(prompt))
    sketch.isTitledBelow = true;
  // Several rules set the mouth and the later one wins: a crowd that is both angry and cheering
  // laughs.
  if (
    isNew &&
    /\b(?:crowd(?:ed|s)?|every(?:body|one)|audience|busy|packed|bustling|army|troops|legion|crew|full of people|lots of people|many people)\b/i.test(
      text,
    )
  )
    sketch.crowd = createCrowd(seed, /\btorch(?:es)?\b/i.test(typed) ? { name: 'torch' } : undefined).map(one => ({
      ...one,
      ...(/\b(?:angry|furious|enraged)\b/i.test(text) && { mouth: 'anger' }),
      ...(/\b(?:army|armies|troops|legion|battle)\b/i.test(typed) && {
        ...ARMED,
        wear: ['helmet' as const],
      }),
      ...(/\bcrowd (?:is |are )?danc/i.test(text) && { pose: 'dance' as const }),
      ...(/\b(?:laugh|cheer|celebrat|happy|applau|clap)\w*/i.test(typed) && { mouth: 'laugh' }),
    }));
  // A punch, kick or fight between exactly two people is drawn as a pair, so it must not go to the
  // branch for a single actor.
  const isMet =
    done !== undefined &&
    sketch.people.length === 2 &&
    /^(?:punch|kick|fight)$/.test(done.act) &&
    Boolean(findPairAction(scene));
  // A kite that isn't on something turns into an action. It leaves the list of things, or it would
  // be drawn twice, and the other pose is cleared.
  const kite =
    areActing && !done && sketch.people.length ? sketch.things.find(one => one.name === 'kite' && !one.on) : undefined;
  if (kite) {
    sketch.things = sketch.things.filter(one => one !== kite);
    sketch.act = { name: 'kite', things: [kite], verb: 'flying' };
    sketch.place ??= 'meadow';
    Object.assign(sketch, { pose: undefined, isFlying: undefined });
  } else if (done && sketch.people.length && !isMet) {
    // In "a witch and a knight. The knight is kneeling", only the knight kneels.
    const clause = /[^.,;]*$/.exec(done.before)![0].toLowerCase();
    // `clause` is what follows the last full stop, comma or semicolon before the action. The space
    // after the title keeps "the king " from matching "the kingfisher". If no title is found, the
    // index is -1 and the whole text is used.
    const doer = titles.findIndex(title => title && clause.includes(`the ${title} `));
    moveActorToStartOfList(sketch, doer);
    addActionToSketch(
      sketch,
      doer < 0 ? done : { ...done, before: clause },
      part => read(part, createEmptySketch(), seed),
      trades[0],
    );
  } else if (isNew && (sketch.people.length === 2 || (sketch.people.length === 3 && /\bwhile\b/i.test(text)))) {
    // The sources go from certain to vague: the action found by `read`, an explicit one in the
    // full text, one found in the remaining text, and last a sign of affection.
    sketch.together =
      met ??
      findExplicitPairAction(typed) ??
      findPairAction(translateToEnglish(isMet ? scene : text)) ??
      isAffectionatePair(sketch, text);
    arrangePair(sketch, { text, rider: subjects.rider, isPlaced: named.length > 0 });
  }
  if (isNew && sketch.people.length === 2 && sketch.seat) readRidingLesson(sketch, typed, subjects.rider);
  // Two people in a balloon or on a motorcycle can't kneel or fight.
  if (sketch.seat && seatPositionByThing[sketch.seat]) sketch.together = undefined;
  // Diving needs free hands, so someone who holds a thing with both hands soars instead. In space,
  // a remaining dive becomes drifting.
  if (sketch.pose === 'dive' && sketch.things.some(one => one.isHeld && thingsHeldWithBothHands.has(one.name)))
    sketch.pose = 'soar' as PoseName;
  if (sketch.pose === 'dive' && sketch.place === 'space') sketch.pose = 'adrift' as PoseName;
  // A thing that needs both hands is raised above the head only if the text says so; otherwise the
  // lifting pose is dropped for the sketch and for each person.
  if (!HELD_UP.test(text) && sketch.things.some(one => one.isHeld && thingsHeldWithBothHands.has(one.name))) {
    const eased = (pose?: PoseName) => (pose === 'lift' ? undefined : pose);
    sketch.pose = eased(sketch.pose);
    sketch.people = sketch.people.map(one => ({ ...one, pose: eased(one.pose) }));
  }
  if (isNew && areActing) {
    readLyingPose(sketch, text);
    setReadingByLamplight(sketch, text);
    seatPeople(sketch, text);
    readPersonSeizedByFlyingAnimal(sketch, translateToEnglish(text));
    readPersonNestledAgainstAnimal(sketch, translateToEnglish(typed));
    readLoadCarriedByTwoPeople(sketch, translateToEnglish(typed));
    readUmbrellaOverTwoPeople(sketch);
  }
  if (FAR.test(text)) sketch.isDistant = true;
  if (
    /\b(?:full[- ]?body|head to toe|bare ?foot|shoes|boots|sneakers|wellingtons|wellies|heels|slippers|trainers|sandals|standing on (?:an?|the|his|her))\b/i.test(
      text,
    )
  )
    sketch.isWholly = true;
  if (/\b(?:each other|one another|face to face)\b/i.test(text) && !sketch.together) sketch.isFacing = true;
  if (/\b(?:towards?|approach\w{0,4}) (?:each other|one another)\b/i.test(text)) sketch.isMeeting = true;
  if (all.has('goalkeeper') && isNew) {
    sketch.things = sketch.things.map(one => (one.name === 'ball' ? { ...one, name: 'football' } : one));
    sketch.things.push({ name: 'goalnet' });
    sketch.isBare = true;
    sketch.place ??= 'meadow';
  }
  // A larger thing already fills the scene, so no workplace is added around it. The seat doesn't
  // count unless it is on the water, and neither do things that belong to a workplace.
  const hasRoom = !sketch.things.some(
    ({ name }) =>
      thingHeight(name) >= 0.3 &&
      (name !== sketch.seat || usualPositionOfThing(name) === 'water') &&
      name !== 'blast' &&
      name !== 'window' &&
      !WORKSTATION_THINGS.has(name),
  );
  // Such weather would look wrong inside a workplace, so it keeps the scene outdoors. A workplace
  // at sea or in space is accepted anyway.
  const isOutside =
    /^(?:snow|rain|leaves|petals|fog)$/.test(sketch.weather ?? '') && !/^(?:sea|space)$/.test(trades[0] ?? '');
  // An occupation suggests a place but doesn't replace one that is already set.
  if (hasRoom && !isOutside) sketch.place ??= trades[0];
  const [home] = phrases.flatMap(({ tokens }) =>
    tokens.flatMap(token => lookUpSingularWord(words.homePlaceByRole, token) ?? []),
  );
  if (hasRoom && sketch.weather === 'rain' && sketch.people.length && !/\b(?:cyberpunk|neon)\b/i.test(text))
    sketch.place ??= home;
  // Roles with a home of their own belong to an older world, so the places below are swapped for
  // older ones: a living room becomes a hut, and a street a lane or a frontier town.
  const isOlden = isNew && home !== undefined;
  if (isOlden && sketch.place === 'livingroom' && !sketch.things.some(({ name }) => name === 'sofa'))
    sketch.place = 'hut';
  if (isOlden && sketch.place === 'street') sketch.place = home === 'desert' ? 'frontier' : 'lane';
  if (isOlden && sketch.place === 'kitchen') sketch.place = 'hut';
  if (isOlden && sketch.place === 'rooftop' && all.has('balcony')) sketch.place = 'balcony';
  if (sketch.together === 'fight' && sketch.people[0]?.dress === 'armour' && sketch.crowd)
    sketch.crowd = sketch.crowd.map(one => ({
      ...one,
      ...ARMED,
      mouth: 'anger',
    }));
  // This completes changed pictures, too. The steps after it apply only to new ones, so a small
  // change doesn't rearrange the picture.
  completeSketch(sketch);
  if (!isNew) return sketch;
  readTwoRidersOnOneMount(sketch, text);
  readArrangementDetails(sketch, said.toLowerCase());
  applyLandscapeParts(sketch, typed);
  if (!areActing) return inTone(sketch, said);
  applyRecognizedTown(sketch, typed);
  const { isGreen }: Partial<ActDefinition> = sketch.act ? actDefinitions[sketch.act.name] : {};
  // A meadow that the text didn't name is just the default for an action, unless the action
  // belongs on grass. It may give way to a better guess.
  const isAnywhere = sketch.act && sketch.place === 'meadow' && !named.length && !isGreen;
  const haunt = isAnywhere || !sketch.place ? guessPlaceFromActivity(said, sketch) : undefined;
  // The default is removed only once there is a guess, so the sketch isn't left without a place.
  if (isAnywhere && haunt) sketch.place = undefined;
  if (isOlden && haunt?.place === 'kitchen') haunt.place = 'hut';
  return inTone(placePersonAtForge(equipped(haunt ? { ...sketch, haunt } : sketch, said.toLowerCase())), said);
}

const VARIED_CLOTHES = /^(?:coat|cloak|tunic|gown|fur)$/;
/**
 * Matches colours that start with 1, such as '#1A1014', or whose three parts are all bright, such
 * as '#F4F2F6'. '#D8342E' fails at its second part.
 */
const BLACK_OR_WHITE = /^#(?:1|[d-f].[d-f].[d-f])/i;

/**
 * Whether a name and a description belong to one person. They do in "Elena, the heroine", but not in "Elena waits while
 * the heroine sleeps".
 */
const isSameOne = ({ opens, after }: PromptPhrase) =>
  after === ',' || opens.every(word => /^(?:an?|the|is|was|as)$/.test(word));

/**
 * The ending alone isn't enough, since nouns such as "king" share it; the word must be more
 * frequent as a verb. An unknown word compares 0 with 0 and is no participle.
 */
function isParticiple(word: string): boolean {
  const { verb = 0, noun = 0 } = wordClassFrequenciesOf(word);
  return /ing$/.test(word) && verb > noun;
}

/**
 * For a change, the text is passed on whole and no format is returned, so the style of the
 * existing picture stays.
 */
const asItIs = (scene: string): ReturnType<typeof splitContentAndFormat> => ({ scene, strange: [] });
