/*
 * Recognises five scenes at home or at a table: arm wrestling, coming down the stairs, a nap, an
 * evening on the sofa and somebody in bed. Each reader tests the raw text as well as the parsed
 * events, because postures and places often stand in words that no event carries. It then decides
 * who takes the leading place in by and who goes into to, and adds the things and further events
 * that fit the scene. The readers stay private and leave the module only through the ordered list
 * at the end.
 */
import {
  allOf,
  besides,
  castOf,
  companyOf,
  doersOf,
  idOf,
  idsOf,
  isAlive,
  isPerson,
  notIn,
  type Reader,
} from './reading';

/** What is seen at home in the evening: on the sofa, in bed, at a table where somebody has to win, and on the stairs. */

const SMALL_TALK =
  /^(?:laugh|smile|be|sit|lie|have|look|cry|stay|talk|hold|cuddle|snuggle|breathe|snore|yawn|dream|sleep|doze|fall|rest|lean|nap|share|eat|huddle|curl|hug|giggle|scream|hide|jump)$/;

const SOFA = /^(?:sofa|couch|settee|armchair|loveseat)$/;
const SHOWN =
  /^(?:film|movie|tv|television|show|series|cartoon|blanket|popcorn|sofa|couch|settee|shoulder|match|game|book|story|stories|album|photo album|scarf|needles?|wool|yarn|knitting|fire|fireplace|stop|head|lap|night|evening|chest|belly|duvet|pillow|arm|arms|screen|cream|ice ?cream|heart|spoon|chocolate|popcorn)s?$/;

/**
 * Covers a painted moustache as well as drawing on him, her or dad; either one switches the nap to
 * its painted form, which picks its people differently.
 */
const PAINTS =
  /\b(?:moustaches?|mustaches?|(?:paint|draw)\w* (?:on )?(?:his|her|him|dad\w*|my dad\w*)|make-?up|lipstick)\b/i;
const napping: Reader = reading => {
  const { told, text } = reading;
  if (!/\b(?:asleep|sleep\w*|nap\w*|dozes?|dozing|snor\w*)\b/i.test(text)) return undefined;
  const isOnThem =
    /\b(?:on|across) (?:his|her|their|the|my)(?: \p{L}+['’]?s?)? (?:chest|belly|tummy|stomach|lap)\b/iu.test(text);
  const isPainted = PAINTS.test(text);
  // Only the painted form has to find out who sleeps. It searches what is told of each one
  // together with the nouns it is bound to, so somebody bound to a sofa is found even if their own
  // words don't mention it. Ids serve as indexes into told.named here.
  const [sleeper] = isPainted
    ? castOf(
        reading,
        told.named
          .filter(one =>
            /\b(?:asleep|sleeping|sofa|couch|nap\w*|snor\w*)\b/i.test(
              `${one.told} ${one.bonds.map(({ id }) => told.named[id]!.noun).join(' ')}`,
            ),
          )
          .map(idOf),
      ).filter(isPerson(reading))
    : [];
  // "On him" is whoever sleeps there.
  const everyone = allOf(reading, sleeper === undefined ? [] : [sleeper]);
  const kids = castOf(
    reading,
    reading.called(/^(?:kid|child|children|son|daughter|girl|boy|brother|sister|friend|wife)$/),
  );
  // The painted form keeps the first of everyone and the first child, friend or wife who is
  // somebody else. With everyone [3, 5, 7] and kids [3, 7] this gives [3, 7].
  const all = isPainted ? [...everyone.slice(0, 1), ...kids.filter(id => id !== everyone[0])].slice(0, 2) : everyone;
  const isSofa = told.named.some(({ noun }) => SOFA.test(noun) || noun === 'hammock');
  // A sofa or hammock alone is enough for just one sleeper. Two need somebody lying on the other,
  // or paint; three or none are refused.
  if (!(isOnThem || isPainted || (isSofa && all.length === 1)) || all.length > 2 || !all.length) return undefined;
  // The taller one is the one slept on: heights 0.3 and 1.7 give the second as big, whatever the
  // order of telling. Sorting works in place, so it is done on a copy. The painted form keeps its
  // order, as the sleeper already comes first.
  const [big, small] = isPainted
    ? all
    : [...all].sort((a, b) => reading.company.cast[b]!.high - reading.company.cast[a]!.high);
  // Compared with undefined instead of tested for truth, because these ids are indexes into the
  // cast and 0 is a valid one.
  if (big === undefined || !isPerson(reading)(big)) return undefined;
  const shows = reading.called(SHOWN);
  // The pattern for events joins SMALL_TALK with a second list. Both halves keep their own ^ and
  // $, so a verb has to match one of them in full.
  return {
    pose: 'napping',
    by: [big],
    to: small === undefined ? [] : [small],
    drawn: [...castOf(reading, shows), ...everyone].filter(notIn(all)),
    shows: [...shows, ...(isPainted ? reading.called(/^(?:moustache|mustache|face|man|pen|marker|beard)$/) : [])],
    events: besides(reading, [], new RegExp(`${SMALL_TALK.source}|^(?:come|return|arrive|kick|take|drop|paint|draw)$`)),
    place: 'living room',
  };
};

const cosy: Reader = reading => {
  const { told, text } = reading;
  const isSofa = told.named.some(({ noun }) => SOFA.test(noun));
  // Looking or following counts only if a film, show or television is among what, to or where of
  // the event.
  const watches = reading.event(/^(?:watch|see|look|follow)$/, one =>
    [...one.what, ...one.to, ...one.where.map(({ id }) => id)].some(id =>
      /^(?:film|movie|tv|television|show|series|cartoon|horror ?film|horror ?movie)$/.test(told.named[id]!.noun),
    ),
  );
  // Up to 30 characters may stand between the resting word and "on his shoulder", but no end of a
  // sentence, so two separate sentences don't make one lean.
  const leans =
    /\b(?:asleep|sleeps?|head|rests?|leans?|nods? off|dozes?)\b[^.!?]{0,30}\b(?:on|against) (?:his|her|their|my|the|\p{L}+['’]s)(?: \p{L}+['’]?s?)? shoulder\b/iu.test(
      text,
    );
  const knits = reading.event(/^knit$/);
  const reads = isSofa ? reading.event(/^(?:read|look)$/) : undefined;
  const sits = isSofa ? reading.event(/^(?:sit|cuddle|snuggle|huddle|lie|sleep|curl|share|fall|eat|cry)$/) : undefined;
  // Watching goes first, then leaning, reading and sitting. If the text tells of a shoulder but no
  // verb fits it, the choice falls through to the sofa events, which are undefined when no sofa is
  // named.
  const event =
    watches ?? (leans ? reading.event(/^(?:fall|sleep|lean|rest|nod|doze|put|lay|knit)$/) : undefined) ?? reads ?? sits;
  // A sofa with something in told.sights is enough when no event fits.
  if (!event && !(isSofa && told.sights.length)) return undefined;
  // Words of other places, such as cinema, bench or roof, and of wilder doings refuse the scene
  // even when a sofa is named.
  if (
    /\b(?:behind (?:the|a|our) (?:sofa|couch)|jumps?|cinema|theat(?:er|re)|drive-?in|alien|robot|hoover|through the window|bench|park|roof\w*|gondola|beach|hill|ferris ?wheel|roof ?top|roof|boat|pier|porch|grass)\b/i.test(
      text,
    )
  )
    return undefined;
  const all = allOf(reading, event ? companyOf(reading, event) : []);
  // One is enough for watching, eating, crying or being alone; otherwise it takes two, so somebody
  // who merely reads on a sofa is refused. Five is the limit, and at least one has to be a person.
  if (
    all.length <
      (watches || /\b(?:eats?|eating|ice ?cream|cr(?:y|ies|ying)|alone|broken heart)\b/i.test(text) ? 1 : 2) ||
    all.length > 5 ||
    !all.some(isPerson(reading))
  )
    return undefined;
  const shows = reading.called(SHOWN);
  // The first takes by and all the rest to. A vehicle, a castle or a hospital in the text turns
  // isFixed off.
  return {
    pose: 'cosy',
    by: all.slice(0, 1),
    to: all.slice(1),
    drawn: castOf(reading, shows).filter(notIn(all)),
    shows,
    events: besides(
      reading,
      [...(event ? [event] : []), ...(knits ? [knits] : [])],
      new RegExp(`${SMALL_TALK.source}|^(?:watch|read|miss|listen|see|turn|pull|put|cover|let|notice|fly|go|eat)$`),
    ),
    place: 'living room',
    isFixed: !/\b(?:bus|train|tram|plane|subway|metro|ferry|coach|cabin|castle|hospital|spaceship|ship)\b/i.test(text),
  };
};

/**
 * Up to two words may stand before bed, as in "into her little bed". The u flag is needed for
 * \p{L}, which also takes letters with accents.
 */
const BED =
  /\b(?:in|into|to|by|beside|at|on) (?:\p{L}+ )?(?:\p{L}+ )?bed(?:side)?\b|\btucks?\b|\bbedtime\b|\bhospital\b[^.!?]*\b(?:beside|reads?|holds?|visits?)\b/iu;
const bedside: Reader = reading => {
  const { told, text } = reading;
  // Needed because the two free words in BED also fit "in the flower bed", which has to be refused
  // here.
  if (
    !BED.test(text) ||
    /\bunder (?:the|his|her|my|a) bed|bunk|flower bed|river bed|jump\w*|dragon|empty|makes? (?:the|his|her|its)\b/i.test(
      text,
    )
  )
    return undefined;
  const people = idsOf(reading.alive);
  if (!people.length || people.length > 2) return undefined;
  // Looks for somebody living who is bound by in or on to a bed. That is stronger evidence of who
  // lies there than the order of telling.
  const lies = told.named.find(
    one => isAlive(one) && one.bonds.some(({ how, id }) => /^(?:in|on)$/.test(how) && told.named[id]!.noun === 'bed'),
  );
  const tucked = reading.event(
    /^(?:tuck|read|kiss|tell|sing|bring|visit|hold|stroke|surprise|serve|give|wake)$/,
    one => doersOf(reading, one).length > 0,
  );
  const visitor = tucked
    ? doersOf(reading, tucked)
    : reading.event(/^(?:sit|stand|wait)$/, one => /\bbed(?:side)?\b/.test(one.told))
      ? doersOf(reading, reading.event(/^(?:sit|stand|wait)$/)!)
      : [];
  // Whoever is told to be in bed gets it, unless they are the visitor. Otherwise it goes to those
  // who aren't visiting: people [0, 1] with visitor [0] give [1]. Somebody alone gets the bed even
  // as the doer.
  const own =
    lies && !castOf(reading, [lies.id]).some(id => visitor.includes(id))
      ? castOf(reading, [lies.id])
      : people.length > 1
        ? people.filter(notIn(visitor))
        : people;
  const by = own.slice(0, 1);
  // The list is empty when both people count as visitors, so its length is tested before its first
  // entry is read.
  if (!by.length || !isPerson(reading)(by[0]!)) return undefined;
  const friends = people.filter(notIn(by));
  const scares = /\b(?:knock\w*|noise|wardrobe|closet|blanket|covers|scared|afraid|thunder|storm|footsteps?)\b/i.test(
    text,
  );
  const sleeps = /\b(?:asleep|sleeps?|sick|ill|dying|dream\w*|awake)\b/i.test(text);
  // Somebody alone in bed needs a fright or a word of sleep or illness in the text; with company
  // the scene stands without either.
  if (!friends.length && !scares && !sleeps) return undefined;
  const shows = reading.called(
    /^(?:bed|wardrobe|closet|blanket|cover|covers|eyes?|window|sill|windowsill|newspaper|book|story|bedtime story|letter|noise|something|pillow|nose|forehead|chin|duvet|thunder|storm|footstep|hand|goodnight|lullaby|song|fever|breakfast|tray|tea|soup|medicine|coffee)s?$/,
  );
  return {
    pose: 'bedside',
    by,
    to: friends.slice(0, 1),
    drawn: castOf(reading, shows).filter(notIn([...by, ...friends])),
    shows,
    events: besides(
      reading,
      [],
      /^(?:knock|pull|look|sleep|read|sit|smile|kiss|tuck|tell|sing|bring|lie|be|land|fly|come|wait|hold|wake|hide|hear|listen|stare|cry|dream|fall|say|cover|watch|stroke|close|stay|cough|peek|snore|rest|visit|stand|rise|have|play|surprise|serve|give|make|eat|laugh)$/,
    ),
    place: /\b(?:hospital|nurse|clinic)\b/i.test(text) ? 'hospital' : 'bedroom',
    isFixed: !/\b(?:tent|ship|castle|cabin|hospital)\b/i.test(text),
  };
};

const wrestling: Reader = reading => {
  const { told, text } = reading;
  if (!/\barm[- ]?wrestl\w*|\bwrestl\w* at (?:a|the) table\b/i.test(text)) return undefined;
  const all = allOf(reading);
  if (all.length < 2) return undefined;
  const wins = told.events.find(one => /^(?:win|beat|defeat|triumph)$/.test(one.verb));
  const loses = told.events.find(one => /^lose$/.test(one.verb));
  // The doer of a winning verb leads. Failing that, it is whoever doesn't lose: with [0, 1] and 0
  // losing, 1 goes into by and 0 into to. Without either verb the order of telling decides.
  const [winner] = wins ? doersOf(reading, wins) : loses ? all.filter(notIn(doersOf(reading, loses))) : all;
  // Takes the first of all when the winning or losing event leaves no winner, so by is filled in
  // any case.
  const first = winner ?? all[0]!;
  return {
    pose: 'wrestling',
    by: [first],
    to: all.filter(id => id !== first).slice(0, 1),
    drawn: castOf(reading, told.named.filter(one => !isAlive(one)).map(idOf)).filter(notIn(all)),
    shows: told.named.filter(one => one.kind !== 'person' && one.kind !== 'animal').map(idOf),
    events: besides(
      reading,
      [],
      /^(?:wrestle|fight|win|lose|break|beat|cheer|laugh|cry|collapse|crack|shout|look|watch|defeat|sit|be|smash|have|do|go|dance|celebrate|triumph|split)$/,
    ),
    place: 'tavern',
  };
};

const descending: Reader = reading => {
  const { text } = reading;
  // The stairs have to stand in the words of the event itself, not just somewhere in the text, and
  // exactly one may come down. Two words fit in between, as in "down the long marble stairs".
  const event = reading.event(
    /^(?:come|walk|go|descend|run|step|glide|float|appear|stride)$/,
    one =>
      /\b(?:down (?:the|a|our|his|her) (?:\p{L}+ ){0,2}(?:stairs?|staircase|steps)|downstairs)\b/iu.test(one.told) &&
      doersOf(reading, one).length === 1,
  );
  if (
    !event ||
    /\b(?:zombies?|fights?|sword|carr(?:y|ies|ying)|suitcase|box|basement|cellar|carriage|falls?|slides?)\b/i.test(text)
  )
    return undefined;
  const by = doersOf(reading, event);
  const friends = allOf(reading).filter(notIn(by));
  // Somebody has to be there besides the one coming down, and all of them have to be persons; a
  // dog at the foot of the stairs refuses the scene.
  if (!friends.length || ![...by, ...friends].every(isPerson(reading))) return undefined;
  const shows = reading.called(
    /^(?:stairs?|staircase|steps?|prom|night|dress|gown|ball|foot|bottom|word|speech|hall)$/,
  );
  return {
    pose: 'descending',
    by,
    to: friends.slice(0, 1),
    drawn: castOf(reading, shows).filter(notIn([...by, ...friends])),
    shows,
    events: besides(
      reading,
      [],
      /^(?:come|walk|go|descend|run|step|glide|float|appear|stride|forget|say|cry|tear|weep|smile|wait|look|see|stand|be|stare|want|wear|speak|gasp|blush|laugh|drop|faint|take|hold|reach|turn|wipe|watch)$/,
    ),
    place: 'living room',
    isFixed: !/\b(?:castle|palace|manor|ship)\b/i.test(text),
  };
};

/**
 * One wish can fit several of these: two on a sofa, one asleep on the other's lap, suit both
 * napping and cosy. The order counts wherever the first match is taken.
 */
export const hearth: readonly Reader[] = [wrestling, descending, napping, cosy, bedside];
