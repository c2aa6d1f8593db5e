/*
 * Takes a partly filled sketch and makes its parts agree: seat, station, pose, place, hour and the
 * list of things. The rules change the sketch in place, one after another, and each reads what the
 * ones before it left, so moving a rule can change the result. Early rules mainly settle the
 * people, and later ones choose a place or an hour where none is set and drop things that the
 * place already covers. `??=` marks a default that must not replace a value found before. At the
 * end the list is cut to its maximum length and sorted by side.
 */
import { canFaceViewer } from '../../../art/creatures/kinds/animalDrawings';
import type { PlaceName } from '../../../art/places/scenes/places';
import type { DrawnThing as Drawn } from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { thingHeight, usualPositionOfThing } from '../../../art/things/thingProperties';
import { MAX_SKETCH_THINGS, type Sketch, type SketchThing } from './sketch';

export function completeSketch(sketch: Sketch) {
  sketch.people = sketch.people.map(one => (one.build === 'child' && one.beard ? { ...one, beard: undefined } : one));
  // `seat` stays as it was on entry, while `sketch.seat` is cleared or replaced by rules below. A
  // rule about the present seat has to read `sketch.seat`.
  const { people, seat } = sketch;
  // Looks at `sketch.things` anew on each call, so the answer can change from one rule to the next
  // as things are removed or renamed.
  const has = (name: Drawn['name']) => sketch.things.some(one => one.name === name);
  if (!people.length || (seat && !has(seat))) sketch.seat = undefined;
  if (people.length === 1 && people[0]!.fin && !sketch.pose && !sketch.act && !sketch.seat && !sketch.place) {
    sketch.things.push({ name: 'rock' });
    Object.assign(sketch, { pose: 'sit', seat: 'rock' });
  }
  if (seat && seat === sketch.station) {
    sketch.seat = undefined;
    if (sketch.pose === 'sit') sketch.pose = undefined;
  }
  // Comes after the rules that clear the seat, because riding makes no sense once the mount is
  // gone.
  if (!people.length || (sketch.pose === 'ride' && !sketch.seat)) sketch.pose = undefined;
  if (sketch.pose === 'run' && sketch.things.some(({ name }) => INSTRUMENTS.has(name))) sketch.pose = undefined;
  if (people.length && sketch.seat)
    sketch.things = sketch.things.map(one =>
      one.how === 'held' && one.on === sketch.seat ? { ...one, how: undefined, on: undefined, isHeld: true } : one,
    );
  if (people.length > 2 && !sketch.act && /^(?:table|desk)$/.test(sketch.station ?? '')) {
    // Three people at a table with a cup on it become a 'dine' act holding the cup. Loose things
    // lower than 0.3 count as served too. Their `on` is stripped because the table leaves the list
    // as well, and the removal goes by name, so a second thing of the same name disappears with
    // the first.
    const served = sketch.things.filter(one => one.on === sketch.station || (!one.on && thingHeight(one.name) < 0.3));
    sketch.act = { name: 'dine', things: served.map(({ on: _, ...one }) => one), verb: 'sitting' };
    sketch.things = sketch.things.filter(
      one => !served.some(({ name }) => name === one.name) && one.name !== sketch.station,
    );
    Object.assign(sketch, { pose: undefined, station: undefined });
  }
  if (people.length && sketch.pose === 'run' && !sketch.seat)
    sketch.things = sketch.things.map(one =>
      /^(?:dog|hound|wolf|fox|horse|cat|tomcat|deer)$/.test(one.name) && !one.on && !one.isHeld && !one.gait
        ? { ...one, gait: 'run' }
        : one,
    );
  if (sketch.station === 'campfire' && /^(?:dance|run|walk)$/.test(sketch.pose ?? '')) sketch.station = undefined;
  const boat = sketch.things.find(({ name, on }) => /^(?:rowboat|canoe|sailboat)$/.test(name) && !on);
  if (boat && people.length === 1 && !sketch.seat && !sketch.act && /^(?:sea|lake)$/.test(sketch.place ?? '')) {
    sketch.seat = boat.name;
    sketch.pose = undefined;
  }
  // A closed car would hide the people in it.
  if (people.length && sketch.seat === 'car') {
    sketch.things = sketch.things.map(one => (one.name === 'car' ? { ...one, name: 'convertible' } : one));
    sketch.seat = 'convertible';
  }
  // Somebody on a seat is carried by it, so the person's own flight and the pose are both dropped.
  if (sketch.isFlying && (sketch.seat || !people.length)) {
    sketch.isFlying = undefined;
    sketch.pose = undefined;
  }
  if (
    sketch.things.some(({ behind }) => behind === undefined) &&
    sketch.things.some(({ name, behind }) => name === 'door' && behind)
  )
    sketch.place ??= 'wall';
  if (sketch.sheet && sketch.sheet !== 'map' && !people.length && !sketch.things.length && !sketch.lines)
    sketch.sheet = undefined;
  if (sketch.sheet === 'pattern' && !sketch.things.length) sketch.sheet = undefined;
  if (has('vase') || has('bouquet')) {
    // In "a bouquet of roses on a piano", the roses become part of the bouquet, which then stands on the piano.
    const laid = sketch.things.find(({ name, on }) => FLOWERS.has(name) && on && on !== 'vase' && on !== 'bouquet');
    // `laid` has to be found before this filter, which removes the loose flowers. With a rose on a
    // piano and a bouquet, the rose goes and the bouquet takes over its `on` and `how`. A bouquet
    // beside a vase goes too.
    sketch.things = sketch.things
      .filter(
        ({ name }) =>
          !FLOWERS.has(name) && !(name === 'bouquet' && sketch.things.some(one => one.name.endsWith('vase'))),
      )
      .map(one =>
        laid && !one.on && /^(?:vase|bouquet)$/.test(one.name) ? { ...one, on: laid.on, how: laid.how } : one,
      );
  }
  if (sketch.place === 'meadow' && sketch.things.length > 1)
    sketch.things = sketch.things.filter(({ name }) => name !== 'bouquet');
  if (
    (sketch.place === 'city' || sketch.place === 'street') &&
    sketch.things.length > 1 &&
    sketch.things.every(({ name, on }) => name === 'table' || on === 'table')
  ) {
    sketch.place = 'cafefront';
    sketch.hour ??= 'day';
  }
  if (
    has('table') &&
    !people.length &&
    !sketch.place &&
    sketch.things.length > 1 &&
    sketch.things.every(({ name }) => name === 'table' || usualPositionOfThing(name) === 'table')
  ) {
    sketch.place = 'tabletop';
    // The table has become the place, so it leaves the list and the links to it are removed;
    // otherwise `on` would name a missing thing. Links to other things are kept.
    sketch.things = sketch.things
      .filter(({ name }) => name !== 'table')
      .map(({ on, ...one }) => (on === 'table' ? one : { ...one, on }));
  }
  // Without any ordinary things Math.max gives -Infinity, and the rule does nothing. Otherwise a
  // giant animal is scaled up to match the tallest one: beside a thing 4 high, an animal 0.5 high
  // gets 4 / 0.8 = 5. The floor of 0.8 keeps small animals from getting far larger factors.
  const largest = Math.max(...sketch.things.filter(one => !one.isGiant).map(one => thingHeight(one.name)));
  if (largest > 1.2)
    sketch.things = sketch.things.map(one =>
      one.isGiant && findAnimalHeadArea(one.name)
        ? { ...one, size: Math.max(one.size ?? 1, largest / Math.max(0.8, thingHeight(one.name))) }
        : one,
    );
  // A loose fish near a cat or dog becomes a fishbowl. One that is held or otherwise tied to
  // another thing stays a fish, and so does any fish in a picture with a place or an act.
  if (sketch.things.length + people.length > 1 && !sketch.place && !sketch.act)
    sketch.things = sketch.things.map(one =>
      one.name === 'fish' &&
      !one.on &&
      !one.isHeld &&
      !one.how &&
      !one.gait &&
      sketch.things.some(({ name }) => name === 'cat' || name === 'dog')
        ? { ...one, name: 'fishbowl' }
        : one,
    );
  const [sitter] = sketch.things;
  if (sketch.isNear && !people.length && sketch.things.length === 1 && !sitter!.gait && canFaceViewer(sitter!.name))
    sketch.things = [{ ...sitter!, gait: 'face' }];
  const catcher =
    has('fish') && !people.length && sketch.things.find(one => one.name !== 'fish' && findAnimalHeadArea(one.name));
  if (catcher && !/^(?:cat|dog|tomcat|penguin|pelican)$/.test(catcher.name))
    sketch.place ??= usualPositionOfThing(catcher.name) === 'sky' || catcher.gait === 'run' ? 'lake' : 'shore';
  const shades = sketch.things.find(
    ({ name, on }) => name === 'spectacles' && /^(?:shark|whale|dolphin)$/.test(on ?? ''),
  );
  if (shades)
    sketch.things = sketch.things
      .filter(one => one !== shades)
      .map(one => (one.name === shades.on ? { ...one, wear: ['sunglasses'] } : one));
  if (has('phoenix') && sketch.things.length === 1 && !people.length && !sketch.sheet)
    sketch.things = sketch.things.map(one => (one.gait || one.on ? one : { ...one, gait: 'run', isAloft: true }));
  // The first of these rules that applies sets the hour. For a dragon beside a streetlamp, without
  // people, that is dusk, and the lamp rule, which needs an empty hour, then does nothing.
  if ((has('phoenix') || has('dragon') || has('firebreath')) && !people.length && !sketch.sheet) sketch.hour ??= 'dusk';
  if (has('comet') && !sketch.sheet) sketch.hour ??= 'night';
  if (has('streetlamp') && !sketch.hour && !sketch.sheet) {
    sketch.hour = 'night';
    sketch.place ??= people.length ? 'street' : undefined;
  }
  if (/^(?:kitchen|restaurant|cafe|office|classroom|library|bedroom|hospital)$/.test(sketch.place ?? ''))
    sketch.things = sketch.things.filter(({ name, on }) => name !== 'campfire' || on);
  if (INDOORS.test(sketch.place ?? ''))
    sketch.things = sketch.things.filter(({ name, on, size = 1 }) => thingHeight(name) < 2.3 || on || size < 1);
  // In "a basketball player dribbling the ball", both words mean the same ball.
  if (has('basketball') || has('football')) sketch.things = sketch.things.filter(({ name }) => name !== 'ball');
  if (has('island')) sketch.things = sketch.things.filter(({ name }) => name !== 'palm');
  if (sketch.things.some(({ name }) => thingHeight(name) >= 2.3) || (sketch.place && HOUSES.has(sketch.place)))
    sketch.things = sketch.things.filter(({ name }) => name !== 'window');
  if (/^(?:gasstation|market|station|road|harbour|fairground)$/.test(sketch.place ?? ''))
    sketch.things = sketch.things.filter(({ name }) => name !== 'window');
  // The INDOORS filter has already run when this room is chosen, but it would have found nothing
  // to remove: a thing 1.3 or higher prevents the choice, and that filter starts at 2.3.
  if (
    (has('window') || has('door')) &&
    !sketch.place &&
    (people.length || sketch.things.length > 1) &&
    !sketch.things.some(({ name }) => thingHeight(name) >= 1.3)
  )
    sketch.place = 'livingroom';
  if (
    sketch.place === 'windowsill' &&
    sketch.things.some(({ name }) => findAnimalHeadArea(name) && thingHeight(name) > 0.5)
  )
    sketch.place = undefined;
  // A hand beside other things would have no body.
  if (people.length || (sketch.things.length > 1 && !sketch.things.some(({ on }) => on === 'hand')))
    sketch.things = sketch.things.filter(({ name }) => name !== 'hand');
  // Must come before the lookup below: 'ruins' lists the tombstone as one of its own things, so a
  // plain one is then removed from the list.
  if (has('tombstone') && people.length + sketch.things.length > 1 && !sketch.sheet) sketch.place ??= 'ruins';
  const own = sketch.place && usualThingsByPlace[sketch.place];
  // Saves the wardrobe's colour before the next filter can drop the wardrobe. This is why a colour
  // protects other things there but not a wardrobe: its colour lives on in `furniture`.
  if (own) sketch.furniture = sketch.things.find(({ name }) => name === 'wardrobe')?.colour ?? sketch.furniture;
  // Drops things that the place is listed as having, unless the sketch says something special
  // about them or depends on them. In a cafe with a table, a cup on it and a chair, the chair
  // goes, but the table stays because the cup stands on it. Without the last test such a cup would
  // rest on a missing thing.
  if (own)
    sketch.things = sketch.things.filter(
      one =>
        !own.includes(one.name) ||
        one.isAloft ||
        (one.name === 'logbook' && people.length > 0) ||
        (one.colour && one.name !== 'wardrobe') ||
        Boolean(one.on) ||
        one.name === sketch.seat ||
        one.name === sketch.station ||
        sketch.things.some(({ on }) => on === one.name),
    );
  // Beside anything else, lightning turns into weather. Alone and without a place it stays a
  // thing, or the picture would be empty.
  if (has('lightning') && (sketch.place || people.length || sketch.things.length > 1)) {
    sketch.isStormy = true;
    sketch.things = sketch.things.filter(({ name }) => name !== 'lightning');
  }
  // Comes after the filters above, since any of them may have taken away the thing the person
  // stands at.
  if (sketch.station && !has(sketch.station)) sketch.station = undefined;
  if (sketch.weather === 'embers' && sketch.isNear && !sketch.place) sketch.accent ??= '#F2842E';
  if (sketch.place === 'desert')
    sketch.things = sketch.things.map(one => (one.name === 'cactus' && !one.on ? { ...one, name: 'saguaro' } : one));
  if (sketch.things.some(({ name, isHurdle }) => isHurdle && name === 'moon')) {
    sketch.place = 'night';
    sketch.things = sketch.things.map(one => (one.name === 'moon' ? { ...one, size: 5 } : one));
  }
  if (
    has('moon') &&
    seat !== 'moon' &&
    !sketch.things.some(({ on }) => on === 'moon') &&
    !sketch.place &&
    !sketch.sheet &&
    people.length + sketch.things.length > 1 &&
    !has('star')
  ) {
    sketch.place = 'meadow';
    sketch.hour ??= 'night';
  }
  if (sketch.place) sketch.accent ??= sketch.things.find(one => one.name === 'moon')?.colour;
  if (sketch.place === 'clouds' && !people.length)
    sketch.things = sketch.things.map(one => (one.on ? one : { ...one, isAloft: true }));
  if (sketch.place && OUTDOORS.has(sketch.place))
    sketch.things = sketch.things.map(one => (one.name === 'window' && !one.on ? { ...one, name: 'cabin' } : one));
  if (has('skyisland') && !people.length) {
    // Has to read the place before it becomes 'clouds': a place 'castle' turns into a castle
    // thing. `above` is searched after the push so that it can find this new building, and `one
    // === above` works because filter passes on the same objects.
    const built = sketch.place && BUILT_ON[sketch.place];
    if (built && !has(built)) sketch.things.push({ name: built });
    sketch.place = 'clouds';
    const above = sketch.things.find(({ name }) =>
      /^(?:castle|castletower|temple|lighthouse|windmill|church|wizardtower|mansion|treehouse)$/.test(name),
    );
    sketch.things = sketch.things
      .filter(({ name }) => !/^(?:house|cottage|oak|fir|cloud|island)$/.test(name))
      .map(one =>
        one === above
          ? { ...one, on: 'skyisland' }
          : above && one.name === 'skyisland'
            ? { ...one, less: [...(one.less ?? []), 'house'] }
            : one,
      );
  }
  if (seat && people.length === 1 && has('tobaccopipe')) sketch.gesture ??= 'sip';
  const [only] = sketch.things;
  // A flat thing is shown from above. A key left alone on a tabletop passes by the count of one;
  // several flat things pass only if the first still lies on something. An empty list leaves
  // `only` undefined, which makes the whole test fail.
  const isFlat = only && sketch.things.every(one => FLAT.has(one.name)) && (sketch.things.length === 1 || only.on);
  if (isFlat && !people.length && (sketch.place === 'tabletop' || (!sketch.place && only.on && !sketch.sheet)))
    sketch.place = 'tableabove';
  if (!people.length && sketch.things.some(({ on }) => on === 'broom')) {
    sketch.things = sketch.things.map(one => (one.name === 'broom' ? { ...one, gait: 'run', isAloft: true } : one));
    sketch.place ??= 'night';
  }
  sketch.things = sketch.things.map(one =>
    BLADES.has(one.name) && /^(?:anvil|table|desk|bed)$/.test(one.on ?? '') ? { ...one, turn: 90 } : one,
  );
  sketch.things = sketch.things.map(one => (one.name === 'surfboard' && one.on ? { ...one, gait: 'run' } : one));
  if (sketch.things.length > 1 && (sketch.place === 'sea' || sketch.place === 'mountains'))
    sketch.things = sketch.things.filter(
      ({ name }) => name !== 'rock' || sketch.things.some(({ on }) => on === 'rock'),
    );
  if (sketch.seat && (FLOWERS.has(sketch.seat) || /^(?:mushroom|leaf|lotus)$/.test(sketch.seat)))
    sketch.place ??= sketch.seat === 'lotus' ? 'lake' : 'meadow';
  // Read again here because the seat may have become a rock, a boat or the convertible since the
  // top of the function.
  const { seat: mount } = sketch;
  // In "riding an owl over a sleeping town", the owl is awake. Only this drawing of an owl can fly.
  sketch.things = sketch.things.map(one =>
    one.name === mount && one.isAloft ? { ...one, gait: 'run', ...(mount === 'owl' && { name: 'tawny' }) } : one,
  );
  // The seat has to follow the new name, or it would no longer match any thing.
  if (mount === 'owl' && sketch.things.some(({ name }) => name === 'tawny')) sketch.seat = 'tawny';
  if (mount === 'broom' || mount === 'surfboard') {
    const how = { gait: 'run' as const, ...(mount === 'broom' ? { isAloft: true } : { isSwimming: true }) };
    sketch.things = sketch.things.map(one => (one.name === mount ? { ...one, ...how } : one));
    if (mount === 'surfboard') Object.assign(sketch, { place: 'sea', isRough: true, hour: sketch.hour ?? 'day' });
  }
  const order = ({ side }: SketchThing) => (side === 'left' ? 0 : side === 'right' ? 2 : 1);
  // The cut comes first, so the earliest things in the list survive whatever their side. The sort
  // then puts left before unmarked before right and keeps the order within each group: a on the
  // right, b unmarked and c on the left end up as c, b, a.
  sketch.things = sketch.things.slice(0, MAX_SKETCH_THINGS).sort((a, b) => order(a) - order(b));
  sketch.missing = [...new Set(sketch.missing)];
}

const BUILT_ON: Partial<Record<PlaceName, Drawn['name']>> = { castle: 'castle', temple: 'temple' };

const INDOORS =
  /^(?:laboratory|livingroom|bedroom|kitchen|bathroom|corridor|library|office|classroom|hospital|cafe|gym|workshop|den|hall|ballroom|chamber|dungeon|room|hut|staircase|attic|basement|prison|poolhall)$/;
const INSTRUMENTS = new Set<string>(
  'guitar electricguitar violin flute harmonica trumpet saxophone accordion'.split(' '),
);
const FLAT = new Set<string>([
  'pocketwatch',
  'letter',
  'chart',
  'key',
  'compass',
  'ring',
  'die',
  'cards',
  'katana',
  'cutlass',
  'sword',
  'dagger',
]);
const BLADES = new Set<string>(['sword', 'katana', 'cutlass', 'dagger', 'knife', 'axe', 'staff', 'rifle']);

/**
 * Listing a name here makes completeSketch remove a plain thing of that name from the place, so a
 * name belongs here only if the place can stand in for it.
 */
export const usualThingsByPlace: Partial<Record<PlaceName, readonly Drawn['name'][]>> = {
  kitchen: ['wardrobe', 'window', 'fridge', 'vase'],
  livingroom: ['sofa', 'window', 'rug', 'palm'],
  staircase: ['stairs', 'window', 'mirror'],
  hut: ['window', 'fireplace', 'barrel'],
  throneroom: ['window', 'throne'],
  hall: ['window'],
  ballroom: ['window', 'mirror'],
  tentroom: ['tent', 'rug', 'lantern'],
  attic: ['window', 'logbook', 'bookstack', 'box', 'treasure'],
  castle: ['castletower', 'castle', 'door'],
  ruins: ['tombstone'],
  bedroom: ['bed', 'window', 'rug', 'desklamp'],
  classroom: ['desk', 'chair', 'clock'],
  office: ['desk', 'computer', 'window'],
  bathroom: ['bathtub', 'mirror', 'window'],
  hospital: ['bed', 'window'],
  library: ['bookshelf', 'logbook'],
  cafe: ['table', 'chair', 'window'],
  restaurant: ['table', 'chair', 'window', 'candle', 'wine'],
  barnroom: ['barn', 'table', 'bench'],
  cafefront: ['table', 'chair', 'window', 'cup', 'bench'],
  bakery: ['table', 'window', 'oven', 'breadtray'],
  tableabove: ['table', 'desk'],
  den: ['computer', 'desk', 'laptop', 'television', 'chair'],
  market: ['basket', 'table'],
  street: ['sign'],
  musicroom: ['window'],
  trainhall: ['clock', 'train', 'bench'],
  airport: ['airplane', 'window', 'chair', 'bench'],
  halt: ['clock', 'bench', 'sign', 'streetlamp', 'window'],
  station: ['clock', 'train', 'bench'],
  prison: ['window', 'bed'],
  moonscape: ['earth', 'moon', 'planet'],
};

const HOUSES = new Set<PlaceName>(['village', 'city', 'street', 'castle', 'fishingvillage', 'cafefront']);
const OUTDOORS = new Set<PlaceName>(['forest', 'mountains', 'meadow', 'snowfield', 'desert', 'lake', 'wheatfield']);

const FLOWERS = new Set<string>(['sunflower', 'daisy', 'tulip', 'lily', 'rose', 'lavender', 'orchid']);
