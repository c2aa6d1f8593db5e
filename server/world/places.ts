/**
 * The places of a story by the end of their file's name ('' is where it begins): what is to be seen there, and which scenes
 * of the tale play there. 'last' is the scene without a name, 'second' another opening. All others play where it began.
 */
type Place = readonly [shows: string, scenes?: string];

/**
 * The outer key is the story's slug and the inner key is the ending of the picture's file name, so
 * renaming either one also changes the path that placeFile builds. Scene names are separated by
 * exactly one space, and a hyphen belongs to the name: 'gas far-bank' is two scenes, 'gas' and
 * 'far-bank'. List a scene under one place only within a story, because placeIn stops at the first
 * match. A place without a scene list, such as 'dawn' in 'borrowed-winters', is a picture that
 * placeIn does not choose for any named scene.
 */
export const places: Readonly<Record<string, Readonly<Record<string, Place>>>> = {
  amayadori: {
    '': ['A small wooden station in the rain, with a white clock and a dry bench'],
    shelves: ['The shelves of the lost property office, up to the ceiling', '傘 封筒'],
    rails: ['The line at night, and the light of one last train', '電車 last'],
  },
  'borrowed-winters': {
    '': ['The hall of ice, with the throne at its end'],
    close: ['The crown on its cushion, beside a tall window', 'last'],
    dawn: ['The palace in the snow at dawn'],
    dusk: ['Behind the pillars, with a sack that chimes', 'sorrel'],
    lamplight: ['The room where the Winter King keeps their shoes', 'shoes'],
    mist: ['A bridge of ice that ends in the mist'],
    night: ['A balcony under the northern lights'],
    noon: ['The hall of ice in the thaw, with a primrose in it', 'thaw'],
    snow: ['The palace yard in falling snow'],
    storm: ['The mountain pass in a snowstorm'],
  },
  'broken-sky': {
    '': ['The hall of Azure Peak, with the testing stone'],
    lake: ['The frozen lake at midnight', 'lake'],
    root: ['A great root that grows up to a hole in the sky', 'tuesday last'],
  },
  'fallow-road': {
    '': ['A muddy football pitch in the rain, with half a crossbar'],
    'dressing-room': ['The dressing room, with a bucket under the leak', 'half-time'],
    goal: ['The goal under one floodlight', 'posts penalty last'],
  },
  ferrywoman: {
    '': ['Green steps down to the river, a lantern and a boat in the fog'],
    boat: ['The bow of the ferry in the middle of the river at night', 'gas far-bank'],
    bridge: ['The bridge at sunset, with the river on fire below', 'sunday last'],
  },
  'flat-nine': {
    '': ["The night porter's desk, and a board of nine lights"],
    landing: ['The landing on the eighth floor, seen from the lift', 'lift'],
    nine: ['A tidy sitting room under black water, with a crack in its wall', 'wall milo last'],
  },
  'four-miles': {
    '': ['The deck of a canal boat on a sunny morning'],
    aqueduct: ['A canal boat high up on an aqueduct', 'jar'],
    tunnel: ['The mouth of a canal tunnel, with a lantern', 'tunnel'],
  },
  'hollin-moor': {
    '': ['The corridor of the night school, longer than by day'],
    close: ['A desk with a ledger, a feather and a candle', 'ledger'],
    dawn: ['The refectory at dawn, with thirty cups of cocoa', 'cocoa'],
    dusk: ['The great stairs at dusk', 'last'],
    lamplight: ['A hall full of doors without walls', 'doors isaure'],
    mist: ['The lake in the mist, with a jetty', 'lake'],
    night: ['The gates of the school on the moor, under the moon'],
    noon: ['The same corridor by day, empty and polished'],
    snow: ['The school yard in the snow'],
    storm: ['The dormitory in a thunderstorm'],
  },
  'house-count': {
    '': ['The hall of the house, with a tall clock and the stairs'],
    nursery: ['A nursery with a fire and a small bed', 'nursery'],
    supper: ['A table laid by candlelight, with one plate too many', 'supper'],
    gate: ['The house on the hill, seen from its gate', 'gate'],
  },
  interpreter: {
    '': ['A long conference table with microphones and two flags'],
    washroom: ["The men's room on the third floor", 'recess'],
    hotel: ['A hotel room at two in the morning, with a red telephone', 'boy sister'],
  },
  'kestrel-bridge': {
    '': ['The inside of a fast car, with the city ahead'],
    market: ['The night market, two metres wide', 'market'],
    bridge: ['The bridge at sunset, with lights blinking on its railing', 'last'],
  },
  'last-horse': {
    '': ['The harbour without its sea, with boats lying on their sides'],
    street: ['A drowned street on the bottom of the sea', 'doors'],
    church: ['The drowned church, with its bell rope', 'rope boots nobody-stops'],
  },
  'last-season': {
    '': ["The stage, seen from the prompter's box"],
    wings: ['Behind the stage, by the pass door', 'pause'],
    'dressing-room': ['A dressing room with a mirror full of lights', 'fool last'],
  },
  lindenau: {
    '': ['A clockmaker’s shop with its walls full of clocks'],
    markt: ['The market place of Lindenau at dusk, with the tower', 'stadt turm'],
    schublade: ["A child's room in the light of the afternoon", 'last'],
  },
  luciernaga: {
    '': ['A circus tent on a football pitch, among fireflies'],
    pista: ['The ring, with a goat and almost nobody on the benches', 'publico apagar last'],
    escalerilla: ['The long ladder up to the tightrope', 'escalerilla salto'],
  },
  'map-draws-back': {
    '': ['The deck of a ship, with a chart on the capstan'],
    town: ['A harbour town that is only drawn', 'town'],
    beach: ['A drawn beach under a sky of paper', 'last'],
  },
  'milk-round': {
    '': ['A sleeping street at three in the morning, with a crate of milk'],
    twelve: ['The kitchen of number twelve, and the way down', 'twelve'],
    under: ['The hollow under the street, and somebody huge asleep', 'under'],
  },
  'ninth-log': {
    '': ['The round room of a lighthouse, with a cold stove and eight logbooks'],
    lamp: ['The lamp room of the lighthouse in the rain', 'coat'],
    cottage: ["The keeper's cottage, with thirty calendars", 'cottage'],
  },
  'no-such-monday': {
    '': ['The quay of Marram, with a new gallows'],
    brig: ['The deck of a brig, with the town beyond', 'brig paper gale'],
    quay: ['The crowded quay, seen from the water', 'seventh'],
  },
  'old-iron': {
    '': ["The inside of a robot's head, with levers and a doily"],
    ridge: ['A ridge with rusted robots on it', 'ines'],
    tower: ['A thin white tower that walks on the water', 'hum last'],
  },
  'orrin-deep': {
    '': ['A landing of the great stair, above a hanging city'],
    pym: ["Old Pym's oil shop, with the dark in its doorway", 'second'],
    wall: ['The wall below the last lit step, with letters of light', 'voice counting please'],
  },
  'plum-third': {
    '': ['A repair shop with a bell over its door'],
    corner: ['The shop on the corner in the rain', 'suit'],
    bench: ['The workbench in winter, with a parcel', 'bag last'],
  },
  'quiet-between': {
    '': ['A white ward of sleeping people aboard a ship'],
    wood: ['A wood under a glass roof, with the stars above', 'seeds cup'],
    airlock: ['The airlock, with one suit', 'last'],
  },
  'quiet-fist': {
    '': ['A gate at the top of two thousand steps, among red leaves'],
    doors: ['A hall with paper doors', 'mirror threshold'],
    bridge: ['A red bridge by torchlight, with smoke over the village', 'last'],
  },
  'room-zero': {
    '': ['A white room with two chairs and a window onto itself'],
    corridor: ['A white corridor, with one yellow door', 'register corridor'],
    stairs: ['Brown stairs up to a door with light around it', 'stairs last'],
  },
  'saffron-clerk': {
    '': ['The yard of a caravanserai at dawn, with camels and scales'],
    road: ['The road through the desert, with a river and far dust', 'silkworms riders'],
    camp: ['A fire in the desert at night, beside a tent', 'margin girl'],
    pass: ['A mountain pass where two roads part, in the snow', 'last'],
  },
  'school-of-losing': {
    '': ['A walled practice yard in the evening'],
    names: ['A wall of names behind the laundry', 'names'],
    arena: ['The arena, with ten thousand people', 'arena'],
  },
  'second-shadow': {
    '': ["The king's bedchamber in the morning"],
    council: ['The council chamber, with seven chairs', 'council page'],
    sill: ['A tall window, with a ring on its sill', 'last'],
  },
  'second-violin': {
    '': ['The stage of a concert hall, set for a rehearsal'],
    cold: ['The cold, empty hall, seen from the stage', 'cold supper'],
    last: ['The full hall on the last evening', 'last'],
  },
  'seven-minutes': {
    '': ['A royal bedchamber by day'],
    night: ['The same bedchamber by night', 'rehearsal'],
    dusk: ['The castle under a sun that has gone out', 'dusk'],
  },
  'small-sun': {
    '': ['A hall at midnight, with light in the letterbox'],
    bathroom: ['A bathroom with somebody in every corner', 'queue pen'],
    sun: ['A balcony at night, and a small sun', 'pilot'],
  },
  'snow-line': {
    '': ['The dining car, with snow up to its windows'],
    berth: ['A sleeping compartment with a hole in its floor', 'berth alive'],
    outside: ['The train in its snowdrift at dawn', 'last'],
  },
  'storm-called-mildred': {
    '': ['A classroom with weather in it'],
    roof: ['The roof of the school, above the clouds', 'roof'],
    step: ['A gate where the ground stops, high above the sea', 'step'],
  },
  'tamarind-house': {
    '': ['A stairwell with the river in it'],
    kitchen: ['A kitchen with a red iron wheel on its wall', 'clause pilot pipe'],
    standing: ['A block of flats that stands on two legs in the river', 'standing'],
  },
  'thorn-ambassador': {
    '': ['An office in which the chair has put out leaves'],
    garden: ['A clipped garden before a country house', 'garden'],
    forest: ['The edge of the forest', 'axes'],
  },
  tideglass: {
    '': ['The listening room of a station under the ice'],
    viewport: ['A round window with a huge eye behind it', 'face'],
    ice: ['The station between the ice and the deep', 'last'],
  },
  'upper-marl': {
    '': ['A village hall with nineteen chairs and a loudspeaker'],
    exchange: ['A telephone exchange in a broom cupboard', 'exchange'],
    green: ['The village in the evening, with a furniture van', 'nine'],
  },
  'used-dragon': {
    '': ['A yard where beasts are sold, under flags'],
    lane: ['A village lane with geese in a line', 'home geese last'],
    pub: ['The village pub, with a fire', 'bonnet mum'],
  },
  'velvet-knives': {
    '': ['A back room under a skylight, with four cards on the table'],
    alley: ["An alley behind a butcher's, in the rain", 'alley'],
    roof: ['A roof forty storeys up, with a rope', 'roof'],
    vault: ['A vault, with a playing card where the diamond was', 'vault'],
  },
  'villain-probation': {
    '': ['A bakery at five in the morning'],
    close: ['A trough of dough that has risen, and smiles', 'dough'],
    dawn: ['The bakery from the street, at dawn'],
    dusk: ['The yard behind the bakery, with the washing'],
    lamplight: ['The oven, and fire up the whole back wall', 'fire'],
    mist: ['The street in the mist, with the milk van'],
    night: ['The flour store at night'],
    noon: ['The shop, with its counter full of cakes', 'customer generals'],
    snow: ['The bakery in the snow'],
    storm: ['A dark tower in a thunderstorm'],
  },
  'wrong-window': {
    '': ['A courtyard in the rain, with one lit window across it'],
    close: ['A lit window full of letters', 'right-window'],
    dawn: ['The courtyard in the morning, with a ladder', 'ladder'],
    dusk: ['The roofs at dusk'],
    lamplight: ['A kitchen with everything for a cake', 'baking'],
    mist: ['The courtyard in the mist'],
    night: ['A kitchen table at night, with a letter on it', 'porto'],
    noon: ['The hall with the letter boxes', 'letter-boxes'],
    snow: ['The courtyard in the snow, with a heart in it'],
    storm: ['The stairs in a thunderstorm'],
  },
};

/** The file of a place, below the world's pictures. */
export const placeFile = (slug: string, place: string) => `scenes/${slug}${place && `-${place}`}.webp`;

/** Where a scene plays, by its name. */
export function placeIn(slug: string, scene: string): string {
  // Goes through the story's places in the order they are written and takes the first whose list
  // holds the scene. Splitting the list before the comparison makes whole names match and not
  // parts of them: in 'ferrywoman', 'sunday' leads to the bridge, while 'sun' finds nothing. The
  // default for a missing list keeps split from being called on undefined, and the empty object
  // does the same service for a slug that has no places, so neither case throws.
  const found = Object.entries(places[slug] ?? {}).find(([, [, scenes = '']]) => scenes.split(' ').includes(scene));
  // When no place lists the scene, the picture of the story's beginning is used, so a new scene
  // needs an entry only if it plays somewhere else. For 'broken-sky', the scene 'tuesday' is found
  // under 'root' and gives scenes/broken-sky-root.webp, while a scene that is not listed gives
  // scenes/broken-sky.webp. The result is only a path: an unknown slug also gets one, and whether
  // the picture exists is not checked here.
  return placeFile(slug, found?.[0] ?? '');
}
