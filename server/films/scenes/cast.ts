import { skullOf } from '../../drawing/dressing';
import { handheld, movers, tallOf } from '../../drawing/habits';
import { meantBy } from '../../drawing/models';
import { drawnAs, read } from '../../drawing/reading';
import { isHerName } from '../../drawing/unknown';
import { colours, hours, people, places, weathers } from '../../drawing/words';
import { mensNames, womensNames } from '../../language/firstNames';
import { isAlive, isCreature } from '../doers';
import { looksOfNamed } from '../storyfolk';
import { kinOf } from './kin';
import { isWorn } from './looks';
import {
  ANYBODY,
  ANYTHING,
  BODY,
  CANYON,
  COUNTS,
  CROWD,
  isPlural,
  LARGE_GROUP,
  NATURE,
  PARTS,
  STAGES,
  singular,
} from './nouns';
import { isPiece, isPieceOf } from './parts';
import { type Phrase, PRONOUNS } from './phrases';
import { sillOf } from './premises';
import { propFor } from './props';
import { reflected } from './reflections';
import { type Named, rolesFor } from './roles';
import type { Role } from './script';
import { VEHICLE } from './verbs/told';
import { isPerson } from './world';

/** Finds out of whom and of what a wish speaks: what is named again is still the same. */

export interface Referent {
  /** Those who are meant, by their place in the cast. */
  roles: readonly number[];
  /** A part of the land, of the sky or of somebody, in the words of the wish. */
  land?: string;
  part?: string;
  /** Nobody here can draw it. */
  strange?: string;
}

/** As a wish is put where time stands still for all of them. */
const MOTIONLESS = 'motionless';
const ASLEEP = /\b(?:sleeping|asleep|dead|dying|unconscious|fallen)\b/;
/** "A steering wheel", "a wooden leg": a thing of its own. */
const isWhole = (words: readonly string[]) => {
  const drawing = words.length > 1 ? drawnAs(words.join(' ')) : undefined;
  return drawing !== undefined && drawing === drawnAs(words.at(-1)!);
};
/** Something stands or lies on these. */
export const SERVING = /^(?:nest|tray|plate|table|desk|breadtray|mugtray|bowl)$/;
const CLOTHES = /^(?:jacket|coat|shirt|dress|lapel|collar|uniform|suit|trousers|pants|skirt|apron|sweater)$/;
/** Whoever goes to one of these comes to its door. */
const HOUSES =
  /^(?:castle|palace|fortress|church|lighthouse|cottage|mansion|cabin|hut|temple|tower|inn|tavern|barn|house)$/;
const TRADE = /.{3}(?:er|or|ist|eer|smith|man|monger|keeper|maid|ician)$/;
const BEAST =
  /^(?:otter|badger|beaver|lobster|oyster|panther|rooster|condor|viper|adder|computer|printer|toaster|trailer|mirror|motor|reactor|tractor|scanner|flower|weather|corner|letter|number|danger|anger|laughter|thunder|shutter|banner|elevator|generator|meteor|river|tower|water|fire|winter|summer|creeper|caterpillar|humour|paper|monitor|calculator|container|poster|marker|charger|boiler|hanger|folder|wrapper|timer|roller|slipper|zipper|ruler|feather|leather|copper|silver|butter|pepper|dinner|supper|counter|shower|cover|border|propeller|crater|glacier|vapor|harbor|armor|color|razor|sensor|manor|cider|planter|saucer|blister|cluster|glitter|timber|lumber|rubber|cancer|order|power|tower)$/;
const PLACED = /^(?:behind|beside|around|next to|in front of|above)$/;
/** They have a face, and so people say "he" and "she" of them. */
const FIGURE = /^(?:teddybear|doll|snowman|scarecrow|statue|robot|manikin|gingerbread|plush|puppet)$/;
const SWIMS = /^(?:mermaid|merman|shark|whale|dolphin|swimmer|diver|octopus|kraken|serpent|turtle)$/;
/** Whose crew has no ship. */
const ROBBING = /\b(?:heist|robbery|robber|bank|burglar|thief)\b/;
const CAVE = /^(?:cave|cavern|tunnel|mine|lair|den|burrow)$/;
/** Several only by their word, or in one drawing. */
const TOGETHER =
  /^(?:doors|gates|curtains|windows|headlights|noodles|fries|chips|crisps|beans|peas|lentils|oats|cornflakes|nachos|leftovers|snacks|groceries|scissors|binoculars|headphones|handcuffs)$/;
/** Who takes off their shoes has one in their hand. */
const PAIR = /^(?:shoes|boots|gloves|mittens|socks|slippers|sandals|skates|heels)$/;
/** What is said of somebody's clothes comes before what is known of them. */
const wearing = (who: string, worn: string) => `${/^ (?:in|wearing) /.test(worn) ? who.split(' in ')[0] : who}${worn}`;
/** "A green hand", "a bony finger" */
const isLooked = (words: readonly string[]) => words.slice(0, -1).every(word => drawnAs(word) === undefined);
const NOTHING: Referent = { roles: [] };

/** Nobody doubts what a Marcus is. */
const isSurely = (noun: string) => [noun, `${noun}s`].some(name => mensNames.has(name) !== womensNames.has(name));

/** `isHers` says of the only name in a wish whether it is a woman's, as far as that is told. */
export function createCast(seed: number, isHers?: boolean) {
  const roles: Role[] = [];
  /** Who was spoken of, the last one at the end. */
  const told: number[][] = [];
  const lands: string[] = [];

  const land = (words: string): Referent => {
    if (
      !/^(?:background|foreground|corner|bend|curve|distance|horizon|time|moment|world|way|side|camera|viewer|spells?|magic|curse|ash|ashes|avalanche|landslide|mudslide|rockslide|rockfall|lava|magma|earthquake|quake|explosion|life|death|end|dust|flour|glitter|sugar|powder|confetti)$/.test(
        words,
      )
    )
      lands.push(words);
    return { roles: [], land: words };
  };
  /** Somebody of whom only a thing was named. */
  let owner: Phrase | undefined;
  /** Named only to say where something is: "under the door". */
  const minor = new Set<number>();
  /** Nobody has named them yet: "his" jacket. */
  const implied = new Set<number>();
  /** A part that was named last: "it breaks" is said of that. */
  let piece: Referent | undefined;
  const mention = (ids: readonly number[]): Referent => {
    piece = undefined;
    if (ids.length) told.push([...ids]);
    return { roles: ids };
  };
  const last = (test: (role: Role, id: number) => boolean, except: readonly number[] = []) =>
    told.findLast(ids => ids.length === 1 && !except.includes(ids[0]!) && test(roles[ids[0]!]!, ids[0]!));

  // A robot or a ghost may be "it", too.
  const isIt = ({ noun, name }: Role) =>
    FIGURE.test(name) || /^(?:robot|monster|creature|ghost|baby|zombie|skeleton|alien|android|spirit)$/.test(noun);

  /** What a wish says of that; a troll that is only drawn as a woman may be "he" as well. */
  const sexOf = ({ name, noun, she, told }: Role) =>
    name === 'person' &&
    noun !== 'couple' &&
    people.get(noun)?.she === undefined &&
    !/\b(?:fe)?male\b/.test(told) &&
    !isSurely(noun)
      ? undefined
      : she;

  /** "A vampire …, he": only by that is it known that he is a man. */
  function sexed(ids: readonly number[], she: boolean) {
    const role = ids.length === 1 ? roles[ids[0]!]! : undefined;
    const isUnsure =
      role && isPerson(role) && !role.isCrowd && !/^(?:person|couple)$/.test(role.noun) && sexOf(role) === undefined;
    if (isUnsure && !/\b(?:wo)?man\b/.test(role.told))
      Object.assign(role, { she, told: role.told.replace(/^an? /, she ? 'a female ' : 'a male ') });
    return ids;
  }

  function pronoun(word: string, subject: readonly number[], lead = ''): Referent {
    // "A couple … she": one of them.
    const halfOf = (she: boolean) => {
      const ids = roles.flatMap((role, id) => (isPerson(role) && !role.isCrowd && role.she === she ? id : []));
      return ids.length === 1 ? ids : undefined;
    };
    const person = (she: boolean) =>
      last(role => isCreature(role.name) && sexOf(role) === she, subject) ??
      // "A soldier waves, a woman runs and she falls": the woman, who is surely one.
      (subject.some(id => sexOf(roles[id]!) === she)
        ? undefined
        : last(role => isCreature(role.name) && sexOf(role) === undefined, subject)) ??
      halfOf(she) ??
      // Whoever did something before does this as well, if it may be them.
      (subject.some(id => isCreature(roles[id]!.name) && sexOf(roles[id]!) !== !she)
        ? undefined
        : (last(role => isCreature(role.name) && sexOf(role) !== !she, subject) ?? last(isIt, subject)));
    // "He smiles, men with guns behind him": nobody else is there whom that could mean.
    const own = (she: boolean) =>
      PLACED.test(lead) && subject.length === 1 && isPerson(roles[subject[0]!]!) && sexOf(roles[subject[0]!]!) !== !she
        ? subject
        : [];
    if (/^(?:he|him)$/.test(word)) return mention(sexed(person(false) ?? own(false), false));
    if (/^(?:she|her)$/.test(word)) return mention(sexed(person(true) ?? own(true), true));
    // "A vampire sees himself": that he is a man is said by that.
    if (/^(?:him|her)self$/.test(word)) return { roles: sexed(subject, word === 'herself') };
    if (/self$|selves$/.test(word)) return { roles: subject };
    // "They" who do something are those who have been named, and not the tower.
    const everybody = roles.flatMap((role, id) => (isPerson(role) && !role.isCrowd ? id : []));
    if (/^(?:they|both|we)$/.test(word) && !told.some(ids => ids.length > 1) && everybody.length > 1)
      return mention(everybody);
    if (/^(?:we|us)$/.test(word) && !everybody.length) return add({ told: 'a friend', noun: 'friend' }, 2);
    if (/^(?:they|them|both|all|we|us)$/.test(word))
      return mention(
        told.findLast(ids => ids.length > 1) ??
          last(role => !isPerson(role), subject) ??
          roles.flatMap((role, id) => (isPerson(role) ? id : [])),
      );
    if (word === 'it' && piece) return piece;
    if (word === 'it')
      return mention(
        last((role, id) => (!isPerson(role) || isIt(role)) && !role.isScenery && !minor.has(id), subject) ??
          // "It hums, and it shakes"
          (/^(?:before)?$/.test(lead) && subject.length === 1 && !isAlive(roles[subject[0]!]!.name)
            ? subject
            : undefined) ??
          last(role => !isPerson(role) && !role.isScenery, subject) ??
          last(role => !isPerson(role), subject) ??
          // "Mixes potions and it explodes"
          (/^(?:before)?$/.test(lead)
            ? told.findLast(ids => ids.every(id => !isCreature(roles[id]!.name)))
            : undefined) ??
          [],
      );
    if (/^(?:everybody|everyone)$/.test(word)) return crowd();
    // Whoever tells it is the same each time.
    const teller = /^(?:i|me|you)$/.test(word) ? roles.findIndex(({ noun }) => noun === 'person') : -1;
    if (teller >= 0) return mention([teller]);
    if (/^(?:somebody|someone|i|me|you)$/.test(word)) return add({ told: 'a person', noun: 'person' }, 1);
    return NOTHING;
  }

  /** "He grabs her wrist": there is a woman, though nobody has named her. */
  function whose(she: boolean, subject: readonly number[], isObject: boolean, part: string) {
    // "With a parrot on his shoulder": no parrot has shoulders.
    const isHuman = /^(?:shoulders?|lap|knees?|arms?|hands?|cheeks?|hair)$/.test(part) && !subject.length;
    const owner = isHuman ? last(role => isPerson(role) && sexOf(role) !== !she) : undefined;
    const known = owner ? sexed(owner, she) : pronoun(she ? 'her' : 'him', subject).roles;
    const [doer] = subject;
    const isOther = doer !== undefined && isPerson(roles[doer]!) && sexOf(roles[doer]!) === !she;
    const noun = she ? 'woman' : 'man';
    if (known.length || !isObject || !isOther) return known;
    const added = add({ told: `a ${noun}`, noun }, 1).roles;
    for (const id of added) implied.add(id);
    return added;
  }

  /** "His reflection": he is seen again in a mirror. */
  function reflection({ article, of }: Phrase, subject: readonly number[]): Referent {
    if (article === 'no') return NOTHING;
    const whose = of
      ? meant({ ...of, lead: 'of' }).roles
      : /^(?:his|her)$/.test(article)
        ? pronoun(article === 'her' ? 'her' : 'him', []).roles
        : [];
    const owner = [...whose, ...subject, roles.findIndex(isPerson)].find(
      id => id >= 0 && isPerson(roles[id]!) && roles[id]!.reflects === undefined,
    );
    if (owner === undefined) return { roles: [], strange: 'reflection' };
    const known = roles.findIndex(({ reflects }) => reflects === owner);
    return mention([known < 0 ? roles.push(reflected(roles[owner]!, owner)) - 1 : known]);
  }

  /** Whoever else is there: those who are named already, or some who only now are. */
  function crowd(noun = 'person', looks = ''): Referent {
    const isCourt =
      lands.some(one => /\b(?:throne|court|hall|castle|palace)\b/.test(one)) ||
      roles.some(role => /^(?:king|queen|prince|princess)$/.test(role.noun));
    const isStill = looks === MOTIONLESS;
    const isSchool = lands.some(one => /\b(?:school|classroom)\b/.test(one));
    const kind = noun !== 'person' ? noun : isCourt ? 'courtier' : isStill && isSchool ? 'student' : noun;
    return add(
      {
        told: `a ${isStill ? '' : looks} ${kind}`,
        noun,
        isCrowd: true,
        ...(ASLEEP.test(looks) && { isAsleep: true }),
        ...(isStill && { isStill }),
      },
      isStill ? 8 : 4,
    );
  }

  function add(role: Named, count: number): Referent {
    // The film has flames of its own for it.
    const told = role.isAflame ? role.told.replace(/\b(?:burning|blazing|flaming) /, '') : role.told;
    const all = rolesFor({ ...role, told }, count, seed);
    if (!all) return { roles: [], strange: role.told };
    const ids = all.map(one => roles.push(one) - 1);
    return role.isTool ? { roles: ids } : mention(ids);
  }

  /** Whoever is meant by these words, `subject` being those who do something to them. */
  function meant(phrase: Phrase, subject: readonly number[] = []): Referent {
    const { article, words, looks, of, lead, worn = '', spot } = phrase;
    const head = words.at(-1) ?? '';
    // "With no rider"
    if (article === 'no' && words.length) return NOTHING;
    if (words.length === 1 && PRONOUNS.test(head)) {
      const isHer = /^(?:she|her)$/.test(head);
      // "I kiss her": that is somebody else, and nobody has said who.
      const isOther =
        /^(?:him|her)$/.test(head) &&
        subject.length > 0 &&
        (lead === '' ? phrase.isObject : /^(?:with|at|to|towards|against)$/.test(lead));
      if (isOther && roles.every(({ name }, id) => !isCreature(name) || subject.includes(id)))
        return add({ told: isHer ? 'a woman' : 'a man', noun: isHer ? 'woman' : 'man' }, 1);
      const known = pronoun(head, subject, lead);
      const isNamed = roles.some(({ name, she }) => isCreature(name) && (she === undefined || she === isHer));
      if (known.roles.length || isNamed || !(isHer || /^(?:he|him)$/.test(head))) return known;
      // "The hacker's phone rings, he": it is the hacker.
      // Only by that is it known whether "a blacksmith" is a man.
      const unsure = roles.findLastIndex(
        role =>
          isPerson(role) &&
          !role.isCrowd &&
          people.get(role.noun)?.she === undefined &&
          !isSurely(role.noun) &&
          !/\b(?:fe)?male\b/.test(role.told),
      );
      if (unsure >= 0) {
        const role = roles[unsure]!;
        Object.assign(role, { she: isHer, told: role.told.replace(/^an? /, isHer ? 'a female ' : 'a male ') });
        return subject.includes(unsure) ? known : mention([unsure]);
      }
      // "A teddy bear waves, balloons behind him"
      const figure = roles.findLastIndex(({ name }) => FIGURE.test(name));
      if (figure >= 0) return mention([figure]);
      if (owner) {
        const whose = owner;
        owner = undefined;
        return meant({ ...whose, lead, article: 'the', of: undefined }, subject);
      }
      // "He gives her a rose": nobody has said who she is.
      const noun = isHer ? 'woman' : 'man';
      return add({ told: `a ${noun}`, noun }, 1);
    }
    if (!words.length) {
      // "One of them", "the other"
      const isDoer = /^(?:|before)$/.test(lead) && !phrase.isObject;
      const group =
        (isDoer
          ? (told.findLast(ids => ids.length > 1 && isPerson(roles[ids[0]!]!)) ??
            told.findLast(ids => ids.length > 1 && isAlive(roles[ids[0]!]!.name)))
          : undefined) ?? told.findLast(ids => ids.length > 1);
      // "The others laugh": whoever else is there.
      if (!group && article === 'other' && phrase.looks === 'others') return crowd();
      if (article === 'each') return { roles: subject.length > 1 ? subject : (group ?? []) };
      // "Wakes up" names nobody.
      if (!group || !article) return NOTHING;
      if (/^(?:other|another)$/.test(article)) return { roles: group.filter(id => !subject.includes(id)).slice(0, 1) };
      return article === 'one' ? { roles: group.slice(-1) } : mention(group);
    }
    // "An orc army": many orcs.
    if (words.length > 1 && /^(?:army|horde|gang|pack|squad|troop|fleet|herd|flock|swarm)$/.test(head))
      return meant(
        { ...phrase, article: /^(?:gang|pack|squad)$/.test(head) ? 'four' : 'many', words: words.slice(0, -1) },
        subject,
      );
    // "Turns green" names nothing.
    if (words.length === 1 && !article && lead === '' && phrase.isObject && colours.has(head)) return NOTHING;
    const one = singular(head);
    if (one === 'reflection') return reflection(phrase, subject);
    const isOfPerson = of !== undefined && people.has(singular(of.words.at(-1) ?? ''));
    const isBurning = words.some(word => /^(?:burning|blazing|flaming)$/.test(word));
    if (CANYON.test(one) && /^(?:in|inside|through|along|across|down|at|from)$/.test(lead)) return land('canyonbed');
    // "The mast of a ship", "its roof"
    if (spot && lead === '' && isPiece(spot)) {
      const { roles: ids } = meant({ ...phrase, spot: undefined }, subject);
      if (ids.length && isPieceOf(spot, roles[ids[0]!]!)) {
        piece = { roles: ids, part: spot };
        return piece;
      }
    }
    // "A page" may as well carry somebody's train.
    const isServant =
      one === 'page' &&
      !of &&
      (/^an?$/.test(article) || article in COUNTS || roles.some(({ noun }) => noun === 'page'));
    if (isPiece(one) && !isWhole(words) && !isServant) {
      const owned = of && !isOfPerson ? meant({ ...of, lead: 'of' }, subject).roles : undefined;
      const ids = owned?.length ? owned : last(role => isPieceOf(one, role));
      if (ids?.length && isPieceOf(one, roles[ids[0]!]!)) {
        // Whoever sits on a branch is on the tree.
        if (/^(?:on|onto|from|in|up|to|under|behind|over)$/.test(lead)) return mention(ids);
        piece = { roles: ids, part: one };
        return piece;
      }
    }
    if (head === 'pages' && !isServant) return { roles: add({ told: 'a book', noun: 'book' }, 1).roles, part: one };
    // Whatever is on a branch is in a tree.
    if (one === 'branch' && /^(?:on|onto|from|off|in|down from)$/.test(lead)) {
      const tree = last(role => isPieceOf('branch', role));
      return tree ? mention(tree) : add({ told: 'a tree', noun: 'tree' }, 1);
    }
    // Whoever comes out of a cave is seen before it.
    const isMouth =
      /^(?:out of|from|out from|before|outside|towards?)$/.test(lead) && !lands.some(told => CAVE.test(told));
    if (CAVE.test(one) && (isMouth || (lead === '' && one === 'tunnel'))) {
      const known = last(role => role.name === 'cavemouth');
      return known ? mention(known) : add({ told: 'a cavemouth', noun: one }, 1);
    }
    // Whoever gets onto a roof from below gets onto a house.
    if (
      /^roof(?:top)?$/.test(one) &&
      /^(?:onto|up onto|up to|on top)$/.test(lead) &&
      !lands.some(told => /roof/.test(told))
    ) {
      const house = last(role =>
        /^(?:house|cottage|cabin|barn|castletower|church|car|bus|train|truck)$/.test(role.name),
      );
      return house ? mention(house) : add({ told: 'a house', noun: 'house' }, 1);
    }
    // Whoever stands under a bridge sees its arches.
    if (
      one === 'bridge' &&
      /^(?:under|underneath|below|beneath)$/.test(lead) &&
      !roles.some(({ name }) => /ship$/.test(name))
    )
      return land('riverbridge');
    // All of it is played on these.
    if (STAGES.test(one) && !/^(?:behind|towards?|beside|before|near)$/.test(lead)) {
      // "The castle stairs" are in the castle.
      if (words.length > 1 && places.has(words.at(-2)!)) land(words.at(-2)!);
      return land(
        /^(?:across|along)$/.test(lead) && /^roof/.test(one)
          ? 'roofs of a city'
          : /^(?:over|above)$/.test(lead) && /^roof/.test(one)
            ? 'roofs of a village'
            : /^stair/.test(one)
              ? 'stairs'
              : one,
      );
    }
    // Nobody has an island beside them.
    if (one === 'island' && !/^(?:on|onto)$/.test(lead)) {
      land('beach');
      return add({ told: `a ${words.join(' ')}`, noun: one, isFar: true, isScenery: true }, 1);
    }
    if (/^(?:other|one)$/.test(one))
      return meant(
        { ...phrase, article: one === 'other' ? 'other' : 'one', words: [], looks: head === 'others' ? head : looks },
        subject,
      );
    if (
      /^(?:ship|galleon|boat)$/.test(one) &&
      (/^(?:bow|stern|helm|deck)$/.test(spot ?? '') ||
        // Whoever is in the water sees all of the ship.
        (lead === 'on' && one !== 'boat' && !roles.some(role => SWIMS.test(role.noun))))
    )
      return land('shipdeck');
    if (one === 'fire' && (article || /^(?:by|around|near|beside|into)$/.test(lead))) {
      const burning = last(({ name }) => /^(?:campfire|fireplace)$/.test(name));
      return burning ? mention(burning) : add({ told: 'a campfire', noun: 'fire' }, 1);
    }
    const isChest =
      one === 'chest' &&
      (!/^(?:his|her|their|its)$/.test(article) ||
        words.some(word => /^(?:treasure|wooden|iron|toy|war|old|locked)$/.test(word)));
    if (isChest) return add({ told: `a ${words.join(' ')}`, noun: 'chest' }, 1);
    // "Her shoulder" is somebody's.
    // A snowman's carrot nose is a carrot.
    const isThing = words.length > 1 && tallOf(drawnAs(words.at(-2)!) as never) <= 0.2 && drawnAs(words.at(-2)!);
    if (BODY.test(head) && isThing) return meant({ ...phrase, words: words.slice(0, -1) }, subject);
    const isOfSomebody = (lead !== '' || phrase.isObject) && (of?.isName || isOfPerson);
    // "Through his ribs", which nobody eats.
    // "Pins a medal on his jacket": he has that on.
    const isOnClothes = /^(?:his|her)$/.test(article) && /^(?:on|onto|over|all over)$/.test(lead) && CLOTHES.test(head);
    const isBody = isOnClothes || BODY.test(head) || (/^ribs?$/.test(head) && /^(?:his|her|its|their)$/.test(article));
    // "A turkey leg" is nobody's.
    if (isBody && /^an?$/.test(article) && words.length > 1 && !of && phrase.isObject && !isLooked(words))
      return { roles: [], strange: words.join(' ') };
    // What is on her lap is on that of whoever does it.
    const isOwn =
      /^(?:lap|knees?|shoulders?)$/.test(head) &&
      /^on/.test(lead) &&
      subject.length === 1 &&
      isPerson(roles[subject[0]!]!) &&
      article === (roles[subject[0]!]!.she ? 'her' : 'his');
    if (isBody && (isOfSomebody || !(of && drawnAs(head))))
      return {
        roles: of
          ? meant(of).roles
          : isOwn
            ? subject
            : /^(?:his|her)$/.test(article)
              ? whose(article === 'her', subject, phrase.isObject === true, head)
              : article === 'other'
                ? meant({ ...phrase, words: [], lead: 'on' }, subject).roles
                : [],
        part: head,
      };
    if (isOfPerson && !told.flat().some(id => roles[id]!.noun === of.words.at(-1))) owner = of;
    // "The bedroom wall" is that of a place.
    // Whoever stands on the wall of a castle stands on that.
    const isRampart =
      one === 'wall' &&
      /^(?:on|atop|onto|from)$/.test(lead) &&
      /^(?:castle|city|town|fortress|palace)$/.test(words.at(-2) ?? '');
    if (isRampart) {
      land(/^(?:city|town)$/.test(words.at(-2)!) ? 'city' : 'courtyard');
      return add({ told: 'a wall', noun: 'wall' }, 1);
    }
    if (one === 'wall' && words.length > 1 && places.has(words.at(-2)!)) {
      const place = land(words.at(-2)!);
      if (!/^(?:over|up|onto|from|off|behind|down)$/.test(lead)) return place;
    }
    // "The tavern door" is in a tavern.
    const room = words.at(-2) ?? '';
    if (
      /^(?:door|floor|table|counter|bed|clock|fireplace|chair|stove)$/.test(one) &&
      places.has(room) &&
      !lands.includes(room)
    )
      land(room);
    if (
      propFor(words.join(' ')) &&
      (/^(?:hoop|nightwindow|evidenceboard|saffronscale|palacebalcony|drawer|fly|mosquito|box|photograph|photo|painting|picture)$/.test(
        one,
      ) ||
        !(one === 'wall' ? /^(?:in|on|at|against|from|off)$/ : /^(?:in|on|at|against|through)$/).test(lead))
    ) {
      const same = article === 'the' ? again(words, one, article, subject) : undefined;
      if (same) return mention(same);
      return add(
        {
          told: words.join(' '),
          noun: one,
          ...(isBurning && { isAflame: true }),
          ...(words.includes('floating') && { isFloating: true }),
        },
        /^(?:locker|cryopod)$/.test(one) ? (COUNTS[article] ?? 1) : 1,
      );
    }
    // "The floor of a tavern", "a field of sunflowers": both are there.
    const rest = of?.words.at(-1);
    if (of && rest && (NATURE.test(head) || places.has(head)) && !drawnAs(head)) {
      // It is grown with them as far as one sees.
      const grown = `${head} of ${of.words.join(' ').replace(/([^aeou])ys$/, '$1ies')}`;
      if (isPlural(rest) && read(grown).field) return land(grown);
      if (places.has(rest) || places.has(singular(rest))) land(of.words.join(' '));
      else if (drawnAs(singular(rest)) && !people.has(singular(rest)) && isPlural(rest))
        add(
          { told: `a ${[...of.words.slice(0, -1), singular(rest)].join(' ')}`, noun: singular(rest), isScenery: true },
          // A field has no end.
          /field|meadow|garden/.test(head) ? 12 : 4,
        );
    }
    const car = of && PARTS[one]?.test('car') ? meant({ ...of, lead: 'of' }, subject).roles : [];
    if (car.length && (VEHICLE.test(roles[car[0]!]!.name) || sillOf(roles[car[0]!]!.name)))
      return { roles: car, part: one };
    const isNew = /^(?:an?|another|two|three|four|five|some|many|several)$/.test(article);
    // "A couple … she": one of them.
    const half = /^(?:man|woman)$/.test(one) && words.length === 1 && !subject.some(id => roles[id]!.noun === one);
    const pair = half ? roles.findIndex(({ noun, told }) => noun === 'couple' && told === `a ${one}`) : -1;
    if (pair >= 0) return mention([pair]);
    // "The lamp" of a lighthouse is none that stands beside it.
    const whole = isNew ? undefined : last(role => PARTS[one]?.test(role.name) === true);
    if (whole && !words.slice(0, -1).some(word => drawnAs(word))) return { roles: whole, part: one };
    if (
      CROWD.test(head) &&
      (isPlural(head) || /^(?:crowd|crew|audience)$/.test(head)) &&
      !roles.some(({ noun }) => noun === one) &&
      article !== 'two'
    )
      return crowd(
        /^(?:people|crowd|audience|guests)$/.test(head)
          ? 'person'
          : head === 'crew'
            ? ROBBING.test(words.join(' '))
              ? 'thief'
              : 'sailor'
            : one,
        words.slice(0, -1).join(' '),
      );
    // "She pins a medal on his jacket and a man salutes": it is him.
    const meantBefore = words.length === 1 ? [...implied].find(id => roles[id]!.noun === one) : undefined;
    if (meantBefore !== undefined) {
      implied.delete(meantBefore);
      return mention([meantBefore]);
    }
    const known = isNew ? undefined : again(words, one, article, subject);
    if (known) return mention(known);
    const kin = kinOf(one, article, roles[subject[0] ?? -1]);
    if (kin) return add(kin, COUNTS[article] ?? (isPlural(head) ? 3 : 1));
    // Whoever is on a planet has it below them.
    const isBelow = /^(?:on|onto)$/.test(lead) && /^(?:planet|moon|asteroid)$/.test(one);
    if (NATURE.test(head) || isBelow) return land(words.join(' '));
    const isDrawn = words.some(word => drawnAs(singular(word)) !== undefined);
    // Bread comes out of an oven, and not out of a kitchen.
    const isLand = (places.has(head) || places.has(one)) && !/^(?:oven|stove|throne)$/.test(one);
    const isStanding =
      isDrawn &&
      drawnAs(one) !== undefined &&
      /^(?:on|onto|over|off|off from|from|behind|beside|to|towards|at|)$/.test(lead);
    // Somebody is on the way there.
    // On a hill, with a castle behind: that is no part of the hill.
    const isElsewhere = lands.length > 0 && !lands.some(told => told.endsWith(one));
    const isAhead =
      /^(?:towards?|up to)$/.test(lead) ||
      (/^(?:to|against)$/.test(lead) && HOUSES.test(one)) ||
      (/^(?:behind|over|above)$/.test(lead) && HOUSES.test(one) && isElsewhere);
    if (isLand && isAhead && meantBy(`a ${one}`, seed))
      return add(
        {
          told: `a ${one}`,
          noun: one,
          isScenery: true,
          ...(isBurning && { isAflame: true }),
        },
        1,
      );
    if ((isLand && !isStanding) || ((hours.has(head) || weathers.has(head)) && !people.has(one)))
      return land(words.join(' '));
    // "Snow falls on Tehran": that is nobody.
    if (phrase.isName && /^(?:on|over|in|across|above)$/.test(lead) && !subject.length && !looksOfNamed(head))
      return NOTHING;
    if (!isDrawn && !people.has(one) && (phrase.isName || looksOfNamed(head)))
      return add(
        {
          told: wearing(
            looksOfNamed(head) ?? ((isHers ?? (isHerName(words[0]!) || isHerName(head))) ? 'a woman' : 'a man'),
            worn,
          ),
          noun: one,
        },
        1,
      );
    // A messenger, an usher: whoever does it is somebody.
    if (!isDrawn && !people.has(one) && lead === '' && !phrase.isObject && TRADE.test(one) && !BEAST.test(one))
      return add({ told: 'a man', noun: one }, COUNTS[article] ?? 1);
    if (!isDrawn && !people.has(one)) return { roles: [], strange: words.join(' ') };
    if (CROWD.test(head) && (!COUNTS[article] || /^(?:many|hundreds|thousands|dozens)$/.test(article)))
      return crowd(head === 'people' || head === 'crowd' ? 'person' : one, words.slice(0, -1).join(' '));
    const drawing = drawnAs(one);
    // "A tray with glasses": they stand on it.
    const bearer = roles[told.at(-1)?.[0] ?? -1]?.name ?? '';
    const isServed =
      lead === 'with' &&
      (SERVING.test(bearer) || (/^(?:bench|sofa|armchair|chair|bed)$/.test(bearer) && !roles.some(isPerson)));
    const isTool =
      (lead === 'with' &&
        !isServed &&
        drawing !== undefined &&
        drawing !== 'person' &&
        (tallOf(drawing) < 0.5 || handheld.has(drawing)) &&
        !movers.has(drawing)) ||
      /^(?:arrow|bullet)$/.test(one);
    // "Kids with glow sticks", "four friends with sparklers"
    const areAllWith = isTool && isPlural(head) && !COUNTS[article] && !TOGETHER.test(head) && !PAIR.test(head);
    const isGroup =
      /^(?:group|pack|crowd|herd|flock|bunch|gang|army|swarm|horde|team|school|family|band|pile|row|line|column|fleet|queue|handful|trio)\b/.test(
        looks,
      );
    // "They draw their swords": each has one.
    const isEach =
      (article === 'their' || (/^(?:his|her)$/.test(article) && isPlural(head) && subject.length > 1)) &&
      drawing !== undefined &&
      tallOf(drawing as never) < 0.5 &&
      skullOf(drawing) === undefined;
    const count =
      isTool || isEach || (/^(?:his|her)$/.test(article) && PAIR.test(head))
        ? 1
        : (COUNTS[article] ??
          (LARGE_GROUP.test(looks)
            ? 6
            : isGroup
              ? 3
              : /^(?:pair|couple)/.test(looks)
                ? 2
                : looks
                  ? 1
                  : isPlural(head) && !TOGETHER.test(head) && !PAIR.test(head) && (drawing !== head || head === 'cards')
                    ? /^(?:daisy|rose|tulip|sunflower|lily|poppy|mushroom)$/.test(drawing ?? '')
                      ? 6
                      : 3
                    : 1));
    const description = [...words.slice(0, -1), one].join(' ');
    const added = add(
      {
        told: `a ${description}${worn}`,
        noun: one,
        ...(isTool && { isTool }),
        ...(areAllWith && { isEach: true }),
        ...(drawnAs(one) && ASLEEP.test(words.join(' ')) && !/flower|rose|tree|plant/.test(one) && { isAsleep: true }),
        ...(isBurning && { isAflame: true }),
        ...(words.some(word => /^(?:floating|hovering|levitating)$/.test(word)) && { isFloating: true }),
      },
      count,
    );
    // "Grabs a tourist's hat": he has it on.
    const isOfNamed = of?.isName && drawnAs(of.words.at(-1)!.toLowerCase()) === undefined;
    const isOwned =
      phrase.isObject && lead === '' && of && (isOfPerson || isOfNamed) && !drawnAs(of.words.at(-1)!.concat(one));
    if (isOwned && added.roles.every(id => roles[id]!.high < 0.76 && !isAlive(roles[id]!.name))) {
      const [whose] = meant({ ...of, lead: 'of' }, subject).roles;
      if (whose !== undefined && !subject.includes(whose))
        for (const id of added.roles) roles[id]![isWorn(one) ? 'wornBy' : 'heldBy'] = whose;
    }
    if (
      /^(?:under|on|in|at|by|near|beside|behind|from|out of|past|over|through|along|across|around|towards?|above)$/.test(
        lead,
      )
    )
      for (const id of added.roles) minor.add(id);
    return added;
  }

  /** Somebody who has been named before, by the same word or a wider one. */
  function again(words: readonly string[], one: string, article: string, subject: readonly number[]) {
    // "His opponent" is somebody else.
    if (/^(?:his|her|their)$/.test(article) && ANYBODY.test(one) && subject.some(id => roles[id]!.noun === one))
      return undefined;
    const how = words.slice(0, -1);
    // What somebody has in their hand is meant as well.
    const tools = roles.flatMap((role, id) => (role.isTool ? [[id]] : []));
    const named = [...tools, ...told].filter(ids => ids.some(id => roles[id]!.noun === one));
    const same =
      named.findLast(ids => how.every(word => roles[ids[0]!]!.told.includes(word))) ??
      (how.length ? undefined : named.at(-1));
    // "A man smiles, men with guns behind him": these are others.
    if (same?.length === 1 && !article && isPlural(words.at(-1)!) && people.has(one)) return undefined;
    // "A fox and a rabbit … the rabbit" is only that one.
    if (same) return isPlural(words.at(-1)!) ? same : same.filter(id => roles[id]!.noun === one).slice(0, 1);
    // "An old monk sweeps, … old man still sweeping": in a hurry nobody writes "the".
    const [age = ''] = how;
    if (!article && ANYBODY.test(one) && /^(?:old|young|little)$/.test(age) && words.length === 2) {
      const older = last(role => isPerson(role) && !role.isCrowd && role.told.split(' ').includes(age));
      if (older) return older;
    }
    if (article !== 'the' && article !== 'this' && article !== 'that') return undefined;
    const name = drawnAs(one);
    if (ANYBODY.test(one)) {
      const she = people.get(one)?.she;
      return last(role => isPerson(role) && (she === undefined || role.she === undefined || role.she === she), subject);
    }
    if (name === 'person') return undefined;
    return (
      last(role => role.name === name) ??
      (ANYTHING.test(one) && words.length === 1
        ? last(
            // A squid is no ship.
            role =>
              !isPerson(role) &&
              !role.isScenery &&
              movers.has(role.name) &&
              isAlive(role.name) === /^(?:animal|creature|beast|monster|bird|thing)$/.test(one),
          )
        : undefined)
    );
  }

  return { roles, lands, meant, add, mention };
}

export type Cast = ReturnType<typeof createCast>;
