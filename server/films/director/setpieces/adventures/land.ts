import { idsOf, isAll, type Reader } from '../reading';

/** Duels, chases and trains. */

const ARMED =
  /^(?:samurai|ronin|swords(?:wo)?m[ae]n|ninja|cowboy|cowgirl|gunslinger|sheriff|outlaw|bandit|marshal|gunman|duellist|duelist|kensei|warrior)$/;
/** "Two samurai face each other in tall grass." */
export const standoff: Reader = reading => {
  const fighters = reading.alive.filter(one => one.named.kind === 'person' && ARMED.test(one.named.noun));
  const ids = [...new Set(fighters.flatMap(one => one.ids))];
  const others = reading.alive.filter(one => one.named.kind !== 'part' && !one.ids.every(id => ids.includes(id)));
  const faces = reading.event(/^(?:face|fight|duel|stand|stare|look|meet|circle|battle|clash|confront|wait|compete)$/);
  // "A samurai duel": with somebody like him.
  const isDuel = reading.says(/\b(?:duel|stand-?off|show-?down|shoot-?out|high noon)\b/i);
  if (
    (ids.length !== 2 && !(ids.length === 1 && isDuel)) ||
    others.length ||
    (!faces && !isDuel) ||
    !reading.says(
      /\b(?:each other|one another|face to face|vs\.?|versus|against|duel\w*|stand-?off|show-?down|opposite|fac(?:e|ing) off|high noon|fight\w*|enem(?:y|ies)|opponents?|rivals?)\b/i,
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
  const isChase = reading.says(
    /\b(?:car|motor ?bike|motor ?cycle|truck|police|taxi|highway|high-speed) (?:chase|race|pursuit)\b|\b(?:chase|race) (?:in|with|between|of) (?:\w+ )?(?:cars|motor ?bikes|motor ?cycles)\b|\brac(?:e|ing) cars?\b[^.]{0,30}\b(?:slid\w*|drift\w*|skid\w*|corner)\b|\b(?:police|cop) cars? chas\w+|\bget-?away (?:car|van)\b|\bcars? chas\w+ (?:an?|the) \w* ?cars?\b/i,
  );
  if (!isChase || reading.says(/\b(?:toy|remote|snails?|horses?|pixel|on foot|cat|dog)\b/i)) return undefined;
  // "The getaway car doesn't start"
  if (reading.told.events.some(({ isNot }) => isNot)) return undefined;
  const riders = reading.alive.filter(
    one =>
      one.named.kind === 'person' &&
      !/^(?:police|cop|policeman|officer|driver|racer|biker|gang)s?$/.test(one.named.noun),
  );
  if (riders.flatMap(({ ids }) => ids).length > 2 || reading.alive.some(one => one.named.kind === 'animal'))
    return undefined;
  if (
    !isAll(
      reading,
      [],
      /^(?:chase|race|drift|slide|skid|drive|speed|knock|fall|explode|follow|pursue|fly|go|turn|be|crash|hit|blow|escape|flee|ride|smash|tip|shoot|get|overturn|hunt|swerve)$/,
    )
  )
    return undefined;
  return {
    pose: 'carchase',
    by: idsOf(riders).slice(0, 1),
    to: idsOf(riders).slice(1, 2),
    events: reading.events,
    shows: reading.told.named
      .filter(
        ({ noun }) =>
          CARS.test(noun) ||
          /^(?:chase|race|explosion|bomb|fireball|neon|light|rain|fruit|stand|stall|market|cart|drone|police|cop|policeman|siren|smoke|dust|corner|bend|skyscraper|street|city|headlight|driver|racer|biker|officer|highway|tyre|tire|road)s?$/.test(
            noun,
          ),
      )
      .map(({ id }) => id),
    place: 'road',
    isFixed: reading.isAnywhere,
  };
};

/** "A train going over a high bridge in the mountains." */
export const railway: Reader = reading => {
  const train = reading.named(/^(?:(?:steam |old |night |express )?train|locomotive|steam engine)$/);
  const goes =
    train &&
    reading.event(
      /^(?:go|cross|travel|ride|drive|pass|roll|steam|chug|move|race|wind|run|rush|puff|come|speed|snake)$/,
      one => one.by.includes(train.id),
    );
  if (
    !goes ||
    reading.alive.some(one => one.named.kind !== 'part') ||
    reading.says(
      /\b(?:miniature|toy|model|(?<!lit |lighted |glowing |bright )windows?|station|platform|tunnel|under ?water|sea|sky|space|stars?|city|hand|village)\b/i,
    )
  )
    return undefined;
  if (
    !reading.says(
      /\b(?:bridge|viaduct|mountains?|valley|snow\w*|forest|hills?|countryside|fields?|canyon|gorge|autumn|winter|landscape)\b/i,
    ) ||
    !isAll(reading, [goes], /^(?:fly|rise|be|glow|fall|steam|smoke|shine|whistle|snow)$/)
  )
    return undefined;
  return {
    pose: 'railway',
    by: [],
    events: reading.events,
    shows: reading.called(
      /^(?:.*train|locomotive|engine|bridge|viaduct|smoke|steam|spark|chimney|mountain|snow|tree|wood|light|valley|river|sun|moon|star|forest|sunset|window)s?$/,
    ),
    place: 'mountains',
    isFixed: true,
  };
};
