/**
 * Backgrounds of each story by file name suffix ('' is the default), with a description and the scenes that take place
 * there. 'last' is the scene without a name, 'second' the second opening. All other scenes use the default.
 */
type Place = readonly [shows: string, scenes?: string];

/**
 * Suffixes and scene names are separate sets of words, even where they coincide. In 'hollin-moor'
 * the scene 'lake' has the suffix 'mist', whereas in 'broken-sky' both are 'lake'. Scene names are
 * divided by single spaces, so a name of two words needs a hyphen, like 'half-time'. A place
 * without scenes, such as 'dawn' in 'borrowed-winters', is never chosen for a named scene, and its
 * picture has to be asked for by suffix. Keep '' first in each story, as the scene lookup depends
 * on it. The keys are typed as plain strings, so a misspelled story or suffix still compiles.
 */
export const locationsByStory: Readonly<Record<string, Readonly<Record<string, Place>>>> = {
  amayadori: {
    '': ['A bench in the rain under a white clock, with a cat and a box on it'],
    shelves: ['Four hundred umbrellas, and an envelope at the top of the ladder', '傘 封筒'],
    rails: ['The last train in the rain, with an open door and a red umbrella', '電車 last'],
  },
  'borrowed-winters': {
    '': ['The throne of ice, and courtiers who turn to look'],
    close: ['A crown with a winter in it, held up by two hands', 'last'],
    dawn: ['The palace at dawn across a lake, shaped like a crown'],
    dusk: ['Behind a pillar, with a sack full of silver, and a guard on the other side', 'sorrel'],
    lamplight: ['The room where the Winter King keeps their shoes', 'shoes'],
    mist: ['A bridge of ice that ends in the mist, with one small boot on it'],
    night: ['A balcony under the northern lights, with one red shoe'],
    noon: ['A primrose between the flagstones, and a heel above it', 'thaw'],
    snow: ['The palace from above in falling snow, built like a snowflake'],
    storm: ['A signpost in a snowstorm, most of which says winter'],
  },
  'broken-sky': {
    '': ['The hall of Azure Peak, with the testing stone'],
    lake: ['A sword in a frozen lake at midnight, and white flowers cut into the ice', 'lake'],
    root: ['A great root that grows up to a hole in the sky', 'tuesday last'],
  },
  'fallow-road': {
    '': ['A muddy football pitch in the rain, with half a crossbar'],
    'dressing-room': ['The dressing room, with a bucket under the leak', 'half-time'],
    goal: ['The goal under one floodlight, a ball and two boots', 'posts penalty last'],
  },
  ferrywoman: {
    '': ['Green steps in the fog, with those who come down to the boat'],
    boat: ['The ferry in the middle of the river at night, seen from above', 'gas far-bank'],
    bridge: ['The river on fire at sunset, seen from under the bridge', 'sunday last'],
  },
  'flat-nine': {
    '': ["The night porter's desk, with nine lights, a red telephone, and a hand that holds out a key"],
    landing: ['The landing of the ninth floor, with a carpet that breathes, seen from the lift', 'lift'],
    nine: [
      'A tidy sitting room under black water, where men in caps hold up a cracked wall, and an armchair waits',
      'wall milo last',
    ],
  },
  'four-miles': {
    '': ['The deck of a canal boat on a sunny morning'],
    aqueduct: ['A canal boat high up on an aqueduct', 'jar'],
    tunnel: ['Two pairs of feet on the ceiling of a canal tunnel', 'tunnel'],
  },
  'hollin-moor': {
    '': ['The corridor of the night school, with portraits that have turned round'],
    close: ['An open drawer with a ledger in it, and a pie', 'ledger'],
    dawn: ['The refectory at dawn, with thirty cups of cocoa', 'cocoa'],
    dusk: ['The great stairs at dusk, and somebody small on the jetty outside', 'last'],
    lamplight: ['Thirty doors without walls, and a green one that stands open', 'doors isaure'],
    mist: ['The lake from above, with a jetty, a pair of boots and the moon in the water', 'lake'],
    night: ['A gate on the moor, with the school behind it and nothing beside it'],
    noon: ['The same portraits by day, and a mop'],
    snow: ['The school bell in the snow, with its tongue frozen'],
    storm: ['The dormitory from above in a thunderstorm, with everybody asleep'],
  },
  'house-count': {
    '': ['The hall of the house, with a tall clock that says nine, and four pairs of shoes'],
    nursery: [
      'A nursery with a small bed, and a doll that has its hands over its eyes, and whose shadow has not',
      'nursery',
    ],
    supper: ['A table laid for four, and under it a small foot that swings', 'supper'],
    gate: ['The house with its hands over its eyes, and a path to the gate that comes back', 'gate'],
  },
  interpreter: {
    '': ['A round table from above, with ten microphones and a mouth'],
    washroom: ["The men's room on the third floor, with two taps and two words", 'recess'],
    hotel: ['A hotel room at two in the morning, with a red telephone, and somebody outside the window', 'boy sister'],
  },
  'kestrel-bridge': {
    '': ['The inside of a fast car, with the city ahead'],
    market: ['The night market from above, with a car between its stalls', 'market'],
    bridge: ['The bridge from high up at sunset, with a seagull and blinking lights', 'last'],
  },
  'last-horse': {
    '': ['The harbour without its sea, with boats lying on their sides'],
    street: ['A plate of mussels at a window, and drowned houses outside', 'doors'],
    church: ['The drowned church, with its bell rope, and the sea listening at the window', 'rope boots nobody-stops'],
  },
  'last-season': {
    '': ["The stage, seen from the prompter's box"],
    wings: ['The stage from far above, with a crown lying in the light', 'pause'],
    'dressing-room': ['A dressing room with a mirror full of lights, and a crown among the powder', 'fool last'],
  },
  lindenau: {
    '': ['A clockmaker’s shop with its walls full of clocks'],
    markt: ['The market place of Lindenau at dusk, with a tower clock that lacks an hour', 'stadt turm'],
    schublade: ['An open drawer, with a sunny afternoon in it', 'last'],
  },
  luciernaga: {
    '': ['A circus tent on a football pitch, among fireflies, with a goat before it'],
    pista: ['The ring, with a goat and almost nobody on the benches', 'publico apagar last'],
    escalerilla: [
      'The ring from the top of the ladder, with a tightrope, eleven people and a goat',
      'escalerilla salto',
    ],
  },
  'map-draws-back': {
    '': ['The deck of a ship, with a chart on the capstan'],
    town: ['A harbour town that is still being drawn', 'town'],
    beach: ['A beach under a sky of paper, with one word on it', 'last'],
  },
  'milk-round': {
    '': ['A sleeping street at three in the morning, with a word from every window'],
    twelve: ['The kitchen of number twelve, with an old calendar, one boot and the way down', 'twelve'],
    under: ['A huge face asleep under the street, and a crate of milk', 'under'],
  },
  'ninth-log': {
    '': ['The round room of a lighthouse, from above, with eight logbooks and a gap'],
    lamp: ['The lamp room of the lighthouse in the rain', 'coat'],
    cottage: ["The keeper's cottage, with thirty calendars", 'cottage'],
  },
  'no-such-monday': {
    '': ['A ship seen through a noose, and an apple on a red rail'],
    brig: [
      'A red rail between two days: the town by night on one side, a brig at sunrise on the other',
      'brig paper gale',
    ],
    quay: ['The crowded quay under a clock at a minute to eight', 'seventh'],
  },
  'old-iron': {
    '': ["The inside of a robot's head, with levers and a doily"],
    ridge: ['Old robots on a ridge at sunset, one with a nest on its head', 'ines'],
    tower: ['A thin white tower that bends down to read the bunting', 'hum last'],
  },
  'orrin-deep': {
    '': ['A city that hangs in the dark like a chandelier, and a lamp that is out'],
    pym: ["Old Pym's ten jars of oil, one of which is water, and the dark as a customer", 'second'],
    wall: ['The far wall of the city, whose lamps make a letter', 'voice counting please'],
  },
  'plum-third': {
    '': ['A repair shop with its tools drawn on the wall, and three things that wait their turn'],
    corner: ['The shop on the corner in the rain', 'suit'],
    bench: ['The workbench in winter, with a parcel', 'bag last'],
  },
  'quiet-between': {
    '': ['A white ward of sleeping people aboard a ship'],
    wood: ['An apple tree under a glass roof in space, with its roots among the wires', 'seeds cup'],
    airlock: ['The airlock, with one suit and one pair of metal hands', 'last'],
  },
  'quiet-fist': {
    '': ['A gate at the top of two thousand steps, among red leaves'],
    doors: ['A round mirror in a hall with paper doors, and a fist in it', 'mirror threshold'],
    bridge: ['A red bridge with the village behind it, and forty men before it', 'last'],
  },
  'room-zero': {
    '': ['A white room with two chairs, a window onto itself and a shadow of two faces'],
    corridor: ['A white corridor with forty doors, and a red car in the light at its end', 'register corridor'],
    stairs: ['Brown stairs in a white room, with a coat under them and a lit door at the top', 'stairs last'],
  },
  'saffron-clerk': {
    '': ['Ten camels with nine numbers, and a pair of scales'],
    road: ['Silkworms that look out of a cane, and riders before the sun', 'silkworms riders'],
    camp: ['A fire in the desert at night, seen from a tent', 'margin girl'],
    pass: ['A mountain pass in the snow, with two camels that go different ways', 'last'],
  },
  'school-of-losing': {
    '': ['A walled practice yard in the evening, with a shoe in the air, and chalk where people fell'],
    names: ['A wall with every defeat in chalk, behind the washing', 'names'],
    arena: ['The arena, with ten thousand people', 'arena'],
  },
  'second-shadow': {
    '': ["The king's bed, full of books underneath, and a cup on the floor beside the shadow of a crown"],
    council: ['The council chamber, with seven chairs, eight cups, and a dagger under the table', 'council page'],
    sill: ['A ring on a window sill, above a square full of hats, and a dog in a crown', 'last'],
  },
  'second-violin': {
    '': ['A music stand with an old score, two bows and two chairs'],
    cold: ['A violin with icicles, and two gloves that do not match, at its neck and its bow', 'cold supper'],
    last: ['The full hall on the last evening', 'last'],
  },
  'seven-minutes': {
    '': ['A royal bedchamber by day'],
    night: ['The same bedchamber by night', 'rehearsal'],
    dusk: ['The castle under a sun that has gone out, with two banners', 'dusk'],
  },
  'small-sun': {
    '': ['A stairwell at midnight, from above, with a queue down into the snow'],
    bathroom: ['A bath with eleven guests in it', 'queue pen'],
    sun: ['A balcony at night, and a small sun', 'pilot'],
  },
  'snow-line': {
    '': ['The dining car in the snow, with five cards that say the same, and weapons on a napkin'],
    berth: ['A sleeping compartment with two feet, a label and a hole in the floor', 'berth alive'],
    outside: ['The train in its snowdrift at dawn, and a wolf', 'last'],
  },
  'storm-called-mildred': {
    '': ['A classroom with weather in it'],
    roof: ['A watering can and two boots above the clouds, and a street far below', 'roof'],
    step: ['A gate where the ground stops, high above the sea', 'step'],
  },
  'tamarind-house': {
    '': ['An open front door, with the river coming in'],
    kitchen: ['A kitchen with a red iron wheel on its wall, and the river in it', 'clause pilot pipe'],
    standing: ['A block of flats that stands on two legs in the river', 'standing'],
  },
  'thorn-ambassador': {
    '': ['An armchair that has become a tree, and a document that goes out of the door'],
    garden: ['A clipped garden, in which one bush has put up a hand', 'garden'],
    forest: ['An old oak that looks at one, and axes at its foot', 'axes'],
  },
  tideglass: {
    '': ['The listening room of a station under the ice, with an empty chair'],
    viewport: ['A round window with a huge eye behind it', 'face'],
    ice: ['The station under the ice, and a huge eye below it', 'last'],
  },
  'upper-marl': {
    '': ['A village hall with nineteen chairs and a loudspeaker'],
    exchange: ['A telephone exchange in a broom cupboard, with a face round every hole', 'exchange'],
    green: ['A furniture van with four men and five cups, and a row of suitcases', 'nine'],
  },
  'used-dragon': {
    '': ['A yard under flags, with a dragon for sale'],
    lane: ['Geese in a line, and a dragon on top of the church', 'home geese last'],
    pub: ['The village pub, with a fire', 'bonnet mum'],
  },
  'velvet-knives': {
    '': ['A back room seen through a skylight, with four cards on the table'],
    alley: ["An alley behind a butcher's in the rain, with a pig of red light and a small dog in a coat", 'alley'],
    roof: ['A roof forty storeys up, with a rope', 'roof'],
    vault: ['A vault, with a playing card where the diamond was, and small footprints', 'vault'],
  },
  'villain-probation': {
    '': ['A bakery at five in the morning'],
    close: ['A trough of dough that has risen, and smiles', 'dough'],
    dawn: ['The bakery from the street, at dawn, and a shadow with horns'],
    dusk: ['The yard behind the bakery, with the washing, and somebody with horns in the tub'],
    lamplight: ['The oven, and fire up the whole back wall', 'fire'],
    mist: ['Somebody with horns, very large in the mist above the street'],
    night: ['The flour store at night, with horns behind the sacks, and a mouse'],
    noon: ['The shop, with its counter full of cakes, and a small customer', 'customer generals'],
    snow: ['The bakery in the snow'],
    storm: ['A dark tower in a thunderstorm'],
  },
  'wrong-window': {
    '': ['A courtyard in the rain, with one lit window across it'],
    close: ['A lit window full of letters, one of which has come off', 'right-window'],
    dawn: ['The courtyard in the morning, with a ladder', 'ladder'],
    dusk: ['The roofs at dusk'],
    lamplight: ['A kitchen table with a cake that leans, measured like a building', 'baking'],
    mist: ['Two lit windows in the mist, and five letters on the line between them'],
    night: ['A kitchen table from above, with a letter on it and two cups', 'porto'],
    noon: ['The letter boxes, with a pan in one and its lid in another', 'letter-boxes'],
    snow: ['The courtyard in the snow, with a heart in it'],
    storm: ['A dark house in a thunderstorm, with its stairs lit like lightning'],
  },
};

/**
 * Takes a suffix, not a scene name. For ('tideglass', 'ice') the result is
 * 'scenes/tideglass-ice.webp'. For an empty place the `&&` yields the empty string itself, so the
 * hyphen goes too and the result is 'scenes/tideglass.webp'. Nothing is looked up in the table: an
 * unknown story or suffix gives a path all the same, whether or not there is a picture for it. The
 * result is a bare path, which has not gone through createMediaRef as the pictures of gifts and
 * gifs have.
 */
export const getLocationPicturePath = (slug: string, place: string) => `scenes/${slug}${place && `-${place}`}.webp`;

/**
 * Goes from a scene to the suffix of its place, and leaves the spelling of the path to
 * getLocationPicturePath. For ('fallow-road', 'penalty') the search passes '' and 'dressing-room',
 * finds the name in 'posts penalty last', and returns 'scenes/fallow-road-goal.webp'. A scene that
 * no place lists gets the default picture of its story, so adding a scene to a story needs no
 * change here unless it has a background of its own. A suffix passed by mistake is not noticed
 * either: ('hollin-moor', 'mist') quietly gives the default.
 */
export function getLocationPictureOfScene(slug: string, scene: string): string {
  // Splitting first makes this a comparison of whole names: on the unsplit string, 'pen' would be
  // found inside 'penalty'. The first match wins, so a scene listed under two places of one story
  // would go to the earlier one. A place without scenes falls back to '', which splits into one
  // empty name and thus matches an empty `scene`. That gives the default picture only because ''
  // comes before the other places without scenes. A story that is not in the table is searched as
  // an empty object, and finds nothing.
  const found = Object.entries(locationsByStory[slug] ?? {}).find(([, [, scenes = '']]) =>
    scenes.split(' ').includes(scene),
  );
  // The first item of the found entry is its key, the suffix. Without a match it becomes '', so
  // the caller gets the default path, 'scenes/amayadori.webp' for instance, and never undefined or
  // an error.
  return getLocationPicturePath(slug, found?.[0] ?? '');
}
