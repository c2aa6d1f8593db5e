/*
 * Decides whether a reading tells a duel, a car chase, a drifting car or a train in a landscape,
 * and describes the picture if it does. Each reader first collects its evidence from words, events
 * and characters, gives up with undefined at the first condition that fails, and only then builds
 * the result. They don't call each other; the chase and the drift share the pattern for cars. The
 * duel checks its events with isAll and then hands on all of them, while the others pick theirs
 * through seenIn.
 */
import { idsOf, isAll, type Reader, seenIn } from '../reading';
import { heroesOf } from './reading';

/** Duels, chases and trains. */

const ARMED =
  /^(?:samurai|ronin|swords(?:wo)?m[ae]n|ninja|cowboy|cowgirl|gunslinger|sheriff|outlaw|bandit|marshal|gunman|duellist|duelist|kensei|warrior)$/;
/** "Two samurai face each other in tall grass." */
export const standoff: Reader = reading => {
  const fighters = reading.alive.filter(one => one.named.kind === 'person' && ARMED.test(one.named.noun));
  // "A samurai and his enemy": that is whom he is told with, however often one of them is named again.
  const foe =
    fighters[0] &&
    reading.alive.find(one => /^(?:enemy|opponent|rival|foe|nemesis)$/.test(one.named.noun) && !fighters.includes(one));
  // With a foe, the pair is the first id of the first fighter and the first id of the foe. Without
  // one, the ids of all fighters are joined, and the Set drops repeats: entries with [3] and [3,
  // 4] give [3, 4], so a samurai who is named twice doesn't fight himself.
  const ids = foe ? [fighters[0]!.ids[0]!, foe.ids[0]!] : [...new Set(fighters.flatMap(one => one.ids))];
  // Whoever lives and has an id outside the pair spoils the duel. Parts of a body don't count, nor
  // do further fighters. A foe with several ids does count, because only his first one is in the
  // pair.
  const others = reading.alive.filter(
    one => one.named.kind !== 'part' && !fighters.includes(one) && !one.ids.every(id => ids.includes(id)),
  );
  const faces = reading.event(
    /^(?:face|fight|duel|stand|stare|look|meet|circle|battle|clash|confront|wait|compete|draw|shoot)$/,
  );
  // "A samurai duel": with somebody like him.
  const isDuel =
    reading.says(/\b(?:duel|stand-?off|show-?down|shoot-?out|high noon)\b/i) ||
    (ids.length === 2 && reading.says(/\bone (?:of them )?(?:moves?|draws?|strikes?|blinks?)\b/i));
  // Two ids are a pair; a single one is enough only where the words say duel. "A samurai duel"
  // with ids [3] passes and later gives by [3] and an empty to. The last pattern asks for a sign
  // that they are against each other, so that two samurai who merely stand in a field aren't
  // taken.
  if (
    (ids.length !== 2 && !(ids.length === 1 && isDuel)) ||
    others.length ||
    (!faces && !isDuel) ||
    !reading.says(
      /\b(?:each other|one another|face to face|vs\.?|versus|against|duel\w*|stand-?off|show-?down|opposite|fac(?:e|ing) off|high noon|fight\w*|enem(?:y|ies)|opponents?|rivals?|same time|drawing|one (?:of them )?(?:moves?|draws?|strikes?|blinks?))\b/i,
    )
  )
    return undefined;
  if (
    !isAll(
      reading,
      faces ? [faces] : [],
      /^(?:draw|cut|stop|blow|move|strike|fall|roll|wait|shoot|fire|reach|pull|be|stand|stare|slash|unsheathe|look|sway|drift|die|kneel|clash|swing|win|bow)$/,
    )
  )
    return undefined;
  return {
    pose: 'standoff',
    by: ids.slice(0, 1),
    to: ids.slice(1),
    events: reading.events,
    shows: [
      ...reading.called(
        /^(?:grass|field|sword|katana|blade|tumbleweed|gun|pistol|revolver|holster|wind|sun|petal|leaf|leave|street|dust|move|nobody|person|hand|cut|moon|snow)s?$/,
      ),
    ],
    place: 'field',
    isFixed: reading.isAnywhere,
  };
};

const CARS =
  /^(?:(?:race |police |sports |black |red |getaway )?cars?|truck|van|taxi|convertible|vehicle|motorbike|motorcycle|motor ?bike|bike|cruiser)$/;
/** "Car chase in the desert with explosions", "a race car sliding round a corner". */
export const carchase: Reader = reading => {
  // There are three ways by words alone and one by an event. The event needs a car on either side
  // of it: "the police chase a red car" has it in what, "a car chases him" in by. The noun is
  // looked up by id, since by and what hold places in the list of named things.
  const isChase =
    reading.says(
      /\b(?:car|truck|police|taxi|highway|high-speed|getaway|trolley|shopping cart) (?:chase|race|pursuit)s?\b/i,
    ) ||
    reading.says(
      /\b(?:chase|race|pursuit) (?:in|with|between|of|on) (?:\w+ )?(?:cars|trucks|taxis|shopping trolleys|trolleys|shopping carts)\b/i,
    ) ||
    reading.says(/\bget-?away (?:car|van)\b/i) ||
    (reading.says(/\bcars?\b/i) &&
      reading.event(/^(?:chase|pursue)$/, ({ by, what }) =>
        [...by, ...what].some(id => CARS.test(reading.told.named[id]!.noun)),
      ) !== undefined);
  // Words that make it another picture win over every sign above: "a toy car chase" matches the
  // first pattern and is still refused here.
  if (!isChase || reading.says(/\b(?:toy|remote|snails?|horses?|pixel|on foot)\b/i)) return undefined;
  // "The getaway car doesn't start"
  if (reading.told.events.some(({ isNot }) => isNot)) return undefined;
  // Drivers, racers and gangs aren't counted as riders, nor is anybody who isn't a person. "A car
  // chase with three racers" therefore has no riders at all, and by and to stay empty.
  const riders = heroesOf(reading).filter(
    one => one.named.kind === 'person' && !/^(?:driver|racer|gang)s?$/.test(one.named.noun),
  );
  // Ids are counted, not entries, since one entry such as "two thieves" can stand for two. The
  // result has room for one id in by and one in to, so a third rider would be lost without a word.
  if (riders.flatMap(({ ids }) => ids).length > 2) return undefined;
  return {
    pose: 'carchase',
    by: idsOf(riders).slice(0, 1),
    to: idsOf(riders).slice(1, 2),
    events: seenIn(
      reading,
      /^(?:chase|race|drift|slide|skid|drive|speed|knock|fall|explode|follow|pursue|fly|go|turn|be|crash|hit|blow|escape|flee|ride|smash|tip|shoot|get|overturn|hunt|swerve|run|wave|laugh|scream)$/,
    ),
    shows: reading.told.named
      .filter(
        ({ noun }) =>
          CARS.test(noun) ||
          /^(?:chase|race|explosion|bomb|fireball|neon|light|rain|fruit|stand|stall|market|cart|drone|police|cop|policeman|siren|smoke|dust|corner|bend|skyscraper|street|city|headlight|driver|racer|biker|officer|highway|tyre|tire|road|trolley|trolleys|shopping trolley|shopping cart|everybody|everyone|barrel|light)s?$/.test(
            noun,
          ),
      )
      .map(({ id }) => id),
    place: 'road',
    isFixed: reading.isAnywhere,
  };
};

/** "A sports car drifts round a corner, in a lot of smoke." */
export const drifting: Reader = reading => {
  // The pattern for cars has to match the whole noun. A car with a word in front that the pattern
  // doesn't list gets in by the end of its name instead, as "rally car" does.
  const car = reading.told.named.find(({ noun, name }) => CARS.test(noun) || /\bcar$/.test(name));
  const drifts = reading.event(/^(?:drift|slide|skid|swerve|spin)$/);
  // A drift inside a chase is left to carchase: "chas" with any ending covers chase, chased and
  // chasing. Ice and snow are refused as well, although cars slide there.
  if (!car || !drifts || reading.says(/\b(?:toy|ice|snow|police|chas\w+)\b/i)) return undefined;
  const drivers = heroesOf(reading);
  // No driver is fine and gives an empty by. More than one id is not, because by takes them all
  // here, without a slice.
  if (drivers.flatMap(({ ids }) => ids).length > 1) return undefined;
  return {
    pose: 'drifting',
    by: idsOf(drivers),
    what: reading.members([car.id])[0]?.ids[0],
    events: seenIn(reading, /^(?:drift|slide|skid|swerve|spin|drive|race|turn|go|smoke|fly|spark|speed|burn|screech)$/),
    shows: [
      car.id,
      ...reading.called(
        /^(?:corner|bend|curve|road|street|spark|smoke|neon|neon city|city|night|tokyo|tokyo vibes|vibe|light|tyre|tire|track|rain|asphalt)s?$/,
      ),
    ],
    place: 'road',
    isFixed: reading.isAnywhere,
  };
};

/** "A train going over a high bridge in the mountains." */
export const railway: Reader = reading => {
  // "Train going over a bridge": at the beginning nobody knows that it is one.
  const isTrain = reading.says(/\b(?:trains?|locomotive|steam engine)\b/i);
  // A hero in the wish means that it is about him and not the train, unless his name only comes
  // from the landscape, as with "highland" or "scottish". A window counts as a view from inside
  // unless it is lit: "a train with glowing windows" passes, "rain on the train window" doesn't.
  // Some landscape has to be named too, but "steam train" and "locomotive" are enough by
  // themselves.
  if (
    !isTrain ||
    heroesOf(reading).some(({ named }) => !/\b(?:highlands?|scottish|alps)\b/i.test(`${named.name} ${named.noun}`)) ||
    // From inside, and where it stops, it is another picture.
    reading.says(
      /\b(?:miniature|toy|model|(?<!lit |lighted |glowing |bright )windows?(?! (?:are )?(?:lit|light|glow|shin))|station|platform|tunnel|under ?water|space|city|hand|crash\w*|leaves without|miss(?:es|ed)?)\b/i,
    ) ||
    !reading.says(
      /\b(?:bridge|viaduct|mountains?|mountainous|valley|snow\w*|forest|hills?|countryside|fields?|canyon|gorge|autumn|winter|landscape|highlands|alps|alpine|meadows?|night|sunflowers?|sunset|sunrise|steam (?:train|locomotive)|locomotive)\b/i,
    )
  )
    return undefined;
  return {
    pose: 'railway',
    by: [],
    events: seenIn(
      reading,
      /^(?:go|cross|travel|ride|drive|pass|roll|steam|chug|move|race|wind|run|rush|puff|come|speed|snake|fly|rise|be|glow|fall|smoke|shine|whistle|snow|drift|trail|hang|climb|see|stretch|billow|leave|light)$/,
    ),
    shows: reading.called(
      /^(?:.*train|locomotive|engine|bridge|viaduct|smoke|steam|spark|chimney|mountain|snow|tree|wood|light|valley|river|sun|moon|star|forest|sunset|window|arch|stone|autumn|winter|[Hh]ighland|scottish|[Aa]lp|gorge|canyon|leaf|leave|cloud|sky|alp|field|meadow|hill|landscape|rail|track)s?$/,
    ),
    place: 'mountains',
    isFixed: true,
  };
};
