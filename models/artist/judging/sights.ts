/**
 * Holds the vocabulary that relates names of places and drawings to each other and to words of a
 * prompt. isAlike and nameOf wrap the private tables ALIKE and TWINS, while the other tables are
 * exported for direct lookup. SIGHTS is keyed by place and FITTINGS by thing, and both give
 * undefined for a name without an entry, which callers have to handle. Apart from MADE, which
 * searches inside a text in either case, the patterns are anchored and case-sensitive, so they
 * expect one lower-case word or short phrase. The lists are split at whitespace, so a name in them
 * can't contain a space.
 */
const set = (text: string) => new Set(text.trim().split(/\s+/));

/** What somebody is, whatever they wear. */
export const KINDS = ['machine', 'beast', 'isBones', 'isGhost', 'fin', 'isClown'] as const;
/** Where one is, one is in the others, too. */
const ALIKE = [
  'sea coast',
  'beach coast shore harbour',
  'sea beach harbour fishingvillage',
  'village fishingvillage burningvillage city',
  'eruption mountains inferno',
  'canaltown city lake street',
  'metropolis city street desert',
  'trainhall station halt',
  'underfoot beach desert snowfield',
  'skyislands clouds',
  'coastroad road coast sea beach street',
  'terrace rooftop balcony city',
  'labyrinth dungeon cave',
  'castlebridge castle bridgedeck courtyard',
  'alienworld mars space moonscape desert',
  'lanternstreet street lane village temple market',
  'dwarfgate mountains cave city castle',
  'frontier desert street village lane',
  'steamcity city',
  'innfront room lane village street',
  'neonstreet street city futurecity lane',
  'christmasmarket market village city street',
  'riverbridge lake shore bridgedeck forest meadow',
  'storefront shop shopfront street lane city library bakery cafefront',
  'fallencity city street',
  'desertcity city desert market castle',
  'futurecity city street',
  'elvencity city forest castle village',
  'sunkencity sunkentown underwater city sea',
  'cloudcity city clouds castle',
  'fishingvillage lane street market',
  'street lane city village alley',
  'farmyard village meadow',
  'castle hall staircase chamber',
  'meadow snowfield',
  'hut livingroom room village',
  'hilltop meadow mountains alp',
  'clifftop mountains alp coast sea',
  'rooftop balcony castle',
  'bamboo forest jungle',
  'dungeon prison cave chamber',
  'corridor staircase',
  'lake shore',
  'mountains alp snowfield',
  'forest forestpath jungle',
  'street city cafefront road',
  'hall castle churchroom',
  'space moonscape night',
  'night clouds',
  'overlook city village lane castle hilltop street meadow mountains',
  'courtyard castle hall chamber',
  'garden meadow',
  'surf beach sea coast',
  'ballroom hall stage castle throneroom chamber',
  'moor ruins meadow lake',
  'inferno mountains cave',
  'room cafe',
  'cafe cafefront restaurant',
  'shop shopfront bakery',
  'livingroom room bedroom',
  'shop market',
  'waterfall jungle forest',
  'underwater sea lake',
  'aurora snowfield lake',
].map(set);
/**
 * A place is alike to itself even if no group lists it; otherwise a single group must contain both
 * names. The order of the arguments and of the groups makes no difference, but likeness doesn't
 * carry over from group to group: "waterfall" is alike to "jungle", and "jungle" to "bamboo", yet
 * "waterfall" and "bamboo" share no group and give false. Adding a name to a group makes it alike
 * to all names in that group, not just to the first one, as "desert" and "city" are through the
 * group of "metropolis". To relate just two places, give them a group of their own.
 */
export const isAlike = (one: string, other: string) =>
  one === other || ALIKE.some(places => places.has(one) && places.has(other));

/** The same, seen from another side or in another place. */
const TWINS: Record<string, string> = {
  archbridge: 'bridge',
  cottage: 'house',
  chest: 'treasure',
  lockedchest: 'treasure',
  wiltedrose: 'rose',
  sarcophagus: 'mummy',
  envelope: 'letter',
  candlestub: 'candle',
  pirateflag: 'flag',
  cutlass: 'sword',
  katana: 'sword',
  stonebridge: 'bridge',
  balloons: 'balloon',
  mallard: 'duck',
  goldpot: 'goldpile',
  tome: 'logbook',
  ropebridge: 'bridge',
  viaduct: 'bridge',
  tomcat: 'cat',
  hound: 'dog',
  saguaro: 'cactus',
  canopy: 'umbrella',
  football: 'ball',
  bowlabove: 'bowl',
  cupabove: 'cup',
  coffee: 'cup',
  firebreath: 'campfire',
  jackolantern: 'pumpkin',
  convertible: 'car',
  sportscar: 'car',
  policecar: 'car',
  bulbcase: 'lightbulb',
  bottlecase: 'bottle',
  jarcase: 'jar',
  domecase: 'dome',
  globecase: 'crystalball',
};
/**
 * Replaces a variant by its common name and returns a name without an entry unchanged, so
 * "mallard" becomes "duck" and "duck" stays "duck". The table is read once and not followed
 * further, so each entry must point straight to the final name; no target is itself a key at
 * present, and mapping twice changes nothing. To compare two names, map both: "cutlass" and
 * "katana" then meet at "sword". FITTINGS needs the unmapped name, because it has separate entries
 * for these two: its pattern for "sword" accepts "pommel", but the one for "cutlass" doesn't.
 */
export const nameOf = (name: string) => TWINS[name] ?? name;
/** What people have to do something with comes with what they do. */
export const TOOLS: Record<string, string> = {
  rod: 'fishingrod',
  bow: 'bowandarrow',
  can: 'wateringcan',
  fiddle: 'violin',
  ladle: 'spoon',
  chalk: 'blackboard',
  counter: 'table',
  board: 'table',
  knitting: 'scarf',
  casket: 'coffin',
  casement: 'window',
  cliff: 'mountain',
  doorpanes: 'door',
  spiderwebs: 'spiderweb',
  tableedge: 'table',
  bookshelfedge: 'bookshelf',
  cagebars: 'cage',
  nets: 'net',
  jarglass: 'jar',
};
/** What such a place always shows, though it has no drawing of its own. */
export const SIGHTS: Partial<Record<string, RegExp>> = {
  sea: /^(?:waves?|water|boats?)$/,
  snowfield: /^(?:poles?|ice|hills?|mountains?|firs?|trees?|slopes?|winter)$/,
  beach: /^(?:island|waves?|sea|ocean|palms?|sand)$/,
  moonscape: /^(?:earth|stars?|moon|planet)$/,
  mars: /^(?:planet|desert|rocks?)$/,
  village: /^(?:church(?:es)?|steeples?|alps|mountains?|hills?|garden|houses?|roof(?:top)?s?|lights?|windows?)$/,
  city: /^(?:roof(?:top)?s?|lights?|windows?|buildings?|skyscrapers?|signs?)$/,
  street:
    /^(?:lamps?|shops?|roofs?|paris|london|caribbean|havana|cuba|mexico|pavement|lights?|windows?|buildings?|houses?|signs?|asphalt)$/,
  frontier: /^(?:westerns?|saloons?|towns?|streets?|houses?|shops?|signs?|desert|dust)$/,
  trench: /^(?:mud|earth|sand ?bags?|planks?|wires?|barbed wire)$/,
  waterfall: /^(?:rocks?|cliffs?|pools?|water|trees?|mist|lakes?|rivers?)$/,
  alley: /^(?:streets?|lamps?|walls?|windows?|bins?|trash ?cans?|bricks?|buildings?|houses?|doors?|puddles?)$/,
  farmyard: /^(?:barns?|farms?|farm ?houses?|houses?|fences?|hay|bales?|yard)$/,
  garden: /^(?:gates?|trees?|walls?|party|roses?|rose ?bush(?:es)?|hedges?|paths?|flowers?|arch|bushes|gravel|garden)$/,
  surf: /^(?:surf|waves?|foam|sea|water|beach|sand|ocean|shallows)$/,
  market: /^(?:towns?|cit(?:y|ies)|villages?|streets?|squares?|stalls?|stands?|fruits?|vegetables?|spices)$/,
  shop: /^(?:shops?|stores?|shelf|shelves|goods)$/,
  stage: /^(?:curtains?|spotlights?|lights?)$/,
  disco: /^(?:disco|mirror|balls?|lights?|spotlights?|floor|party|speakers?|club)$/,
  classroom: /^(?:blackboard|board|desks?|chairs?)$/,
  rooftop: /^(?:city|lights?|skyline|roofs?|buildings?|skyscrapers?|chimneys?)$/,
  windowsill: /^(?:windows?|window ?sills?|sills?|ledges?)$/,
  room: /^(?:bottles?|barrels?|lamps?)$/,
  forest: /^(?:trees?|firs?|pines?)$/,
  coast: /^(?:cliffs?|rocks?|sea|waves?|ocean)$/,
  shipbow: /^(?:bow|prow|front|ship|longship|galleon|yacht|boat|deck|sea)$/,
  shipdeck: /^(?:helm|ship|longship|galleon|yacht|boat|deck|sails?|wheel|sea)$/,
  lake: /^(?:trees?|mountains?|valley|hills?|water|river)$/,
  shore: /^(?:trees?|mountains?|water|rivers?|lakes?|ponds?|hills?)$/,
  overlook:
    /^(?:cit(?:y|ies)|towns?|villages?|valleys?|hills?|castles?|houses?|kingdoms?|rivers?|roofs?|walls?|lands?)$/,
  hall: /^(?:church(?:es)?|chapels?|cathedrals?|altars?|pews?|aisle|windows?|banners?|castles?|palaces?)$/,
  throneroom: /^(?:thrones?|castles?|palaces?|rooms?|windows?|banners?|columns?|carpets?|halls?)$/,
  station: /^(?:subway|metro|tube|trains?|tracks|platforms?)$/,
  courtyard: /^(?:castles?|walls?|gates?|towers?|banners?|stones?)$/,
  ballroom: /^(?:chandeliers?|mirrors?|candles?|windows?|palace|castle|floor)$/,
  inferno: /^(?:lava|fire|flames?|rocks?|volcano|ashes?|embers?)$/,
  moor: /^(?:fog|mist|reeds?|water|ponds?|grass|trees?)$/,
  castle: /^(?:gates?|doors?|towers?|walls?|hills?|mountains?|cliff|windows?|lights?)$/,
  meadow: /^(?:hills?|fields?|grass|garden|trees?|party)$/,
  livingroom: /^(?:cabin|hut|cottage|house|home|shack)$/,
  hut: /^(?:kitchens?|stoves?|tree ?house|burrow|den|hole|cabin|hut|cottage|house|home|shack|farmhouse|herbs?|jars?|fire|hearth)$/,
  clifftop: /^(?:cliffs?|rocks?|edge|valley|sea|ocean|waves?)$/,
  balcony: /^(?:towers?|battlements|walls?|parapets?|balcony|castle|palace|terrace|valley|mountains?)$/,
  dungeon: /^(?:chains?|bars?|torch(?:es|lights?)?|walls?|stones?|cell)$/,
  burningvillage: /^(?:fire|flames?|smoke|houses?)$/,
  chamber: /^(?:castle|palace|tower|windows?|room|chamber|fortress|keep|walls?|torch(?:es)?)$/,
  bridgedeck: /^(?:bridges?|rivers?|canals?|water|stream)$/,
  arena: /^(?:crowd|audience|sand|spectators)$/,
  stadium: /^(?:crowds?|audience|fans|spectators|grass|pitch|field|stands|floodlights?)$/,
  staircase: /^(?:stairs?|steps|staircase|mansion|castle|palace|house|hotel|villa|manor)$/,
  tentroom: /^(?:tents?|circus|rings?|stripes|cushions?|lights?|carpets?)$/,
  laboratory: /^(?:flasks?|potions?|bottles?|vials?|tubes?|beakers?|chemicals|experiments?)$/,
  gym: /^(?:ring|ropes)$/,
  tabletop: /^(?:steam|tables?|desk|counter)$/,
  sunkentown: /^(?:domes?|houses?|city)$/,
  starship:
    /^(?:bridges?|stations?|space ?stations?|spacestations?|spaceships?|starships?|ships?|panels?|windows?|stars?|planets?|screens?|lights?)$/,
  eruption:
    /^(?:volcano(?:es)?|lava|fire|smoke|ash(?:es)?|clouds?|mountains?|magma|eruptions?|rocks?|sparks?|embers?)$/,
  canaltown:
    /^(?:canals?|gondolas?|gondoliers?|boats?|houses?|palaces?|bridges?|water|venice|cit(?:y|ies)|reflections?)$/,
  airport: /^(?:airports?|airplanes?|planes?|gates?|seats?|windows?|terminals?|halls?|runways?)$/,
  halt: /^(?:stations?|platforms?|tracks?|rails?|bench(?:es)?|roofs?|signs?|lamps?|clocks?|shelters?)$/,
  trainhall: /^(?:trains?|stations?|platforms?|tracks|clocks?|bench(?:es)?|rails?|halls?)$/,
  riverbridge:
    /^(?:bridges?|rivers?|streams?|creeks?|brooks?|water|trees?|reflections?|banks?|arch(?:es)?|forests?|woods?)$/,
  neonstreet:
    /^(?:cit(?:y|ies)|streets?|alleys?|neon|signs?|lights?|holograms?|buildings?|skyscrapers?|billboards?|cars?|windows?|cables?|reflections?|towers?|skyline)$/,
  christmasmarket:
    /^(?:markets?|stalls?|stands?|huts?|trees?|lights?|snow|garlands?|towns?|cit(?:y|ies)|lamps?|stars?|christmas)$/,
  alienworld: /^(?:planets?|suns?|moons?|landscapes?|plants?|worlds?|rocks?|sk(?:y|ies)|stars?|mushrooms?|rings?)$/,
  lanternstreet:
    /^(?:streets?|lanterns?|houses?|shops?|alleys?|lights?|trees?|blossoms?|pagodas?|temples?|towns?|cit(?:y|ies)|villages?)$/,
  dwarfgate:
    /^(?:gates?|doors?|entrances?|mountains?|cit(?:y|ies)|halls?|kingdoms?|statues?|torch(?:es)?|lights?|rocks?|stones?|runes?|stairs?|steps|mines?)$/,
  metropolis:
    /^(?:cit(?:y|ies)|towns?|streets?|rivers?|bridges?|houses?|buildings?|skyscrapers?|skyline|lamps?|lanterns?|lights?|windows?|trees?|towers?|roofs?|pyramids?|deserts?|sand|dunes?|quays?|embankment|landmarks?|mountains?)$/,
  steamcity:
    /^(?:cit(?:y|ies)|gears?|towers?|pipes?|steam|smoke|chimneys?|buildings?|factor(?:y|ies)|cogs?|clockwork|brass|windows?|lights?)$/,
  innfront:
    /^(?:taverns?|inns?|pubs?|bars?|signs?|windows?|doors?|lights?|barrels?|houses?|roofs?|streets?|lamps?|outside)$/,
  fishingvillage: /^(?:lakes?|fjords?|sea|ocean|water|boats?|harbou?rs?|houses?|coast|shore|bay|piers?)$/,
  cave: /^(?:lairs?|dens?|caverns?|crystals?|rocks?|tunnels?|treasures?)$/,
  skyislands: /^(?:islands?|waterfalls?|houses?|trees?|sk(?:y|ies)|clouds?|landscapes?|villages?)$/,
  coastroad: /^(?:roads?|coasts?|sea|ocean|cliffs?|rocks?|beach(?:es)?|streets?)$/,
  terrace: /^(?:balcon(?:y|ies)|terraces?|cit(?:y|ies)|lights?|skyline|buildings?|plants?|flowers?|rails?|railings?)$/,
  labyrinth: /^(?:labyrinths?|mazes?|walls?|torch(?:es)?|torchlight|corridors?|stones?)$/,
  castlebridge: /^(?:castles?|bridges?|moats?|gates?|towers?|walls?|water)$/,
  underfoot: /^(?:sand|snow|grounds?|beach(?:es)?|deserts?|dunes?)$/,
  space: /^(?:planets?|stars?|moons?|galax(?:y|ies)|nebulas?|orbits?|earth|sun)$/,
  harbour: /^(?:boats?|ships?|piers?|water|sea|docks?|quays?)$/,
  lobby: /^(?:lobb(?:y|ies)|hotels?|foyers?|desks?|receptions?|columns?|chairs?|chandeliers?|carpets?|keys?)$/,
  tombhall:
    /^(?:temples?|tombs?|pyramids?|hieroglyphs?|hieroglyphics|columns?|torch(?:es)?|fires?|walls?|signs?|symbols?|interiors?|insides?|chambers?|halls?)$/,
  clockworks: /^(?:clocks?|gears?|cogs?|wheels?|insides?|interiors?|clockwork|pendulums?|towers?|machines?)$/,
  greatwall: /^(?:walls?|towers?|hills?|mountains?|china)$/,
  storefront:
    /^(?:shops?|stores?|streets?|books?|windows?|signs?|lamps?|lights?|houses?|flowers?|toys?|cakes?|bookshops?|bookstores?|doors?|corner|facade|diners?|restaurants?|hotels?|baker(?:y|ies)|caf[eé]s?|coffee|bread)$/,
  fallencity: /^(?:skyscrapers?|buildings?|streets?|towers?|houses?|ruins?|cars?|plants?|trees?|ivy|roads?)$/,
  desertcity:
    /^(?:domes?|towers?|minarets?|palaces?|gates?|walls?|palms?|houses?|roofs?|deserts?|sand|dunes?|lights?)$/,
  futurecity: /^(?:towers?|skyscrapers?|buildings?|cars?|bridges?|lights?|windows?|neon|signs?|streets?)$/,
  elvencity: /^(?:towers?|spires?|trees?|forests?|waterfalls?|bridges?|houses?|palaces?|lights?|mountains?)$/,
  sunkencity: /^(?:domes?|towers?|temples?|columns?|houses?|fish|palaces?|ruins?|lights?|windows?|sea|ocean)$/,
  cloudcity: /^(?:domes?|towers?|spires?|palaces?|castles?|houses?|clouds?|sky)$/,
};

/** What houses and vehicles always have, and a soup. */
export const PARTS = /^(?:windows?|doors?|roofs?|walls?|chimneys?|wheels?|sails?|branch(?:es)?)$/;
/** What some things always have on them, each by its own name. */
export const FITTINGS: Partial<Record<string, RegExp>> = {
  stonewall: /^walls?$/,
  chimneystack: /^chimneys?$/,
  rosevase: /^(?:vases?|flowers?)$/,
  tulipvase: /^(?:vases?|flowers?)$/,
  sunflowervase: /^(?:vases?|flowers?)$/,
  washtub: /^(?:bath|tubs?|bathtub|baby|water|foam|bubbles)$/,
  cradle: /^(?:bab(?:y|ies)|cribs?|cots?)$/,
  washline: /^(?:lines?|clothes ?lines?|laundry|clothes|shirts?|sheets?)$/,
  sill: /^(?:windows?|towers?|walls?|castles?|houses?)$/,
  homesill: /^(?:windows?|walls?|houses?|shutters?|curtains?|flowers?)$/,
  cord: /^(?:ropes?|vines?|cables?|chains?)$/,
  barbell: /^(?:weights?|dumbbells?|barbells?)$/,
  mast: /^(?:masts?|rigging|ropes?|poles?)$/,
  bough: /^(?:branch(?:es)?|trees?|boughs?)$/,
  hearth: /^(?:ovens?|furnaces?|fires?)$/,
  swordstone: /^(?:swords?|stones?|rocks?|excalibur|hilts?|blades?)$/,
  glassware: /^(?:wine|bottles?|glass(?:es)?|drinks?|beers?|tables?)$/,
  teacup: /^(?:tea|coffee|cups?|teapots?|pots?|tables?|milk|water)$/,
  stove: /^(?:stoves?|pots?|pans?|soup|stew|dinner|food|lunch|spoons?|kitchens?|meals?)$/,
  doorshut: /^(?:doors?|gates?|knockers?)$/,
  doorajar: /^(?:doors?|gates?|light)$/,
  keyhole: /^(?:doors?|locks?|gates?|keyholes?|cells?)$/,
  towrope: /^ropes?$/,
  spyglass: /^(?:telescopes?|spy ?glass(?:es)?)$/,
  fieldglass: /^(?:binoculars|field ?glass(?:es)?)$/,
  block: /^(?:wood|firewood|logs?|axes?|stumps?|trunks?)$/,
  bubbles: /^(?:soap|bubbles?)$/,
  lookingglass: /^(?:mirrors?|reflections?)$/,
  drops: /^(?:water|face|hands|river|drops)$/,
  overhang: /^(?:cliffs?|ledges?|rocks?|edges?|roofs?|buildings?|balcon(?:y|ies)|walls?|towers?)$/,
  bedabove: /^beds?$/,
  mapboard: /^(?:maps?|charts?|plans?|walls?|boards?|posters?|diagrams?)$/,
  trunk: /^(?:trees?|trunks?|oaks?|pines?|firs?|birch)$/,
  jetty: /^(?:piers?|docks?|jett(?:y|ies)|quays?|edges?|ends?|water|planks?)$/,
  brink: /^(?:cliffs?|rocks?|ledges?|edges?|canyons?|abyss|gorge)$/,
  graffiti: /^(?:graffitis?|walls?)$/,
  nail: /^(?:nails?|walls?|hammers?)$/,
  laptop: /^(?:keyboards?|screens?|computers?)$/,
  campfire: /^(?:fires?|flames?|logs|embers)$/,
  photoprint:
    /^(?:photos?|photographs?|pictures?|portraits?|polaroids?|family|wife|husband|children|friends?|mother|father|girlfriend|son|daughter)$/,
  island: /^(?:palms?|trees?|sand|beach)$/,
  isle: /^(?:islands?|palms?|trees?|sand|beach(?:es)?|waterfalls?|hills?)$/,
  church: /^(?:chapels?|church(?:es)?|steeples?|spires?|towers?)$/,
  treehouse: /^(?:trees?|oaks?|ladders?|ropes?|houses?|huts?|platforms?|branch(?:es)?|lanterns?)$/,
  ziggurat: /^(?:temples?|ruins?|pyramids?|stones?|stairs|steps)$/,
  parthenon: /^(?:temples?|ruins?|columns?|stones?)$/,
  greenhouse: /^(?:plants?|flowers?|trees?|ferns?)$/,
  cabin: /^(?:inns?|taverns?|pubs?|hotels?|lodges?|shacks?|huts?|cottages?)$/,
  chessboard: /^(?:chess|sets?|pieces|game|kings?|queens?|pawns?)$/,
  potion: /^(?:corks?|stoppers?|lids?|liquid|bottles?)$/,
  bottle: /^(?:corks?|stoppers?|labels?)$/,
  wine: /^(?:stems?|wine)$/,
  clock: /^(?:hands|dial|numbers|numerals)$/,
  pocketwatch: /^(?:hands|dial|numbers|numerals|chains?|lids?)$/,
  sword: /^(?:hilts?|blades?|pommels?|handles?|grips?)$/,
  cutlass: /^(?:hilts?|blades?|handles?|grips?)$/,
  katana: /^(?:hilts?|blades?|handles?|grips?)$/,
  axe: /^(?:handles?|blades?)$/,
  treasure: /^(?:locks?|lids?)$/,
  sack: /^(?:gold|coins?|money|loot|jewels?)$/,
  chart: /^(?:cross|x|compass rose|route|island)$/,
  ring: /^(?:stones?|gems?|jewels?|diamonds?)$/,
  necklace: /^(?:stones?|gems?|jewels?|pendants?|rub(?:y|ies)|chains?)$/,
  fireplace: /^(?:fires?|flames?|logs|mantel(?:piece)?)$/,
  vendingmachine: /^(?:drinks?|cans?|buttons?|snacks?|sodas?)$/,
  marketstand: /^(?:stalls?|awnings?|fruits?|goods)$/,
};
/**
 * These are words of the prompt, not names of drawings, and they include what comes with food
 * without being eaten, such as chopsticks and candles. The whole word must match, so "eggshell"
 * fails although it begins with "egg". Singular and plural both pass only where both are spelled
 * out or the "s" is optional: "onion" and "onions" match, while of "noodles" only the plural does.
 * A new topping therefore needs each form in which it is to be recognised. The pattern has no
 * global flag, so repeated tests don't influence one another.
 */
export const TOPPINGS =
  /^(?:egg|eggs|onions?|noodles|cheese|berries|blueberries|raspberries|syrup|sauce|herbs|chopsticks|candles?|meatballs?)$/;
/** "Une maison en pierre" */
export const MATERIAL = /^(?:rock|wood|stone|marble|brick)$/;
/** What no animal here is made of. */
export const MADE = /\b(?:robot|robotic|mechanical|zombie|skeleton|ghost|cyborg|clockwork)\s+\w/i;
/** Whatever is served stands in it. */
export const SERVING = set('vase plate breadtray cutlery');
/**
 * Membership goes by the exact, unspaced name, so "icecream" is found but the two words "ice
 * cream" are not; wording from a prompt has to be turned into such a name first. The set isn't
 * exclusive: "cake" is in DISHES as well, so code that tests both sets gets two hits for it, and
 * the order of those tests decides which one takes effect. The set can be changed by whoever
 * imports it, and a change would be seen by all its users, so treat it as read-only.
 */
export const FLAVOURED = set('icecream cake cupcake milkshake donut juice');
/**
 * The names are compared as they stand, so "pancakes" is a member and "pancake" is not. "bowl" is
 * the one entry that names a vessel instead of a food, which lets a bowl count as a dish whatever
 * is in it. The seen-from-above variant "bowlabove" is no member itself and gets in only after
 * nameOf has turned it into "bowl", so it matters whether a name is mapped before the lookup. No
 * name here is in SERVING too, so a thing can't be a dish and serving ware at once; keep the two
 * sets apart when adding names.
 */
export const DISHES = set('bowl pizza pancakes cake salad pasta burger waffle toast');

/** Of a picture, and of how well it is to be done. */
export const PICTURES =
  /^(?:style|photo|photograph|landscape|scenery|panorama|picture|cartoon|anime|manga|title|text|mood|atmosphere|colou?rs?|background|foreground|detail|details|detailed|dramatic|simple|close|shot|view|look|scene|quality|logo|icon|sticker|poster|mural|light|lights|lighting|shadows?|noir|kawaii|lofi|lo-fi|composition|art|painting|drawing|illustration|design|\d.*)$/;
/** Nobody sees these, and nobody misses them. */
export const UNSEEN =
  /^(?:seen|viewed|race|chase|secret|stor(?:y|ies)|jokes?|lies?|truth|question|answer|idea|time|day|year|moment|way|kind|sort|life|love|world|something|anything|nothing|everything|nobody|everybody|gravity|math|maths|words?|name|best|fun|air|ground|floor|side|back|middle|distance|others?|ones?|first|last|lot|part|half|place|somewhere|home|work|help|turn|vapou?r|silence|gravity|deep|\w+sel(?:f|ves)|friends?|party|goodbye|sky|mean|top|example|sense|turn)$/;
/** Though they are said of many pictures, they are things, too. */
export const SOLID =
  /^(?:dinner|lunch|supper|flour|wheat|yarn|syrup|cream|puddle|needle|smoke|steam|mud|dirt|ash|ashes|curtain|wall|roof|headlights?|footprints?)$/;

/**
 * A match only says that the word can mean a part of a body, not that it does so in the prompt.
 * "hands" also belongs to the clock in FITTINGS, "chest" is a key in TWINS that leads to
 * "treasure", and "back" matches UNSEEN, too. Where several of these tables are consulted, the
 * order of the checks therefore decides how such a word is taken. Some words pass in one form
 * only: "locks" matches as hair, while "lock" doesn't, which leaves the lock of a treasure chest
 * to FITTINGS. Compounds such as "eyebrow" fail because the whole word has to match.
 */
export const BODY =
  /^(?:hair|skin|eyes?|eyed|beard|mou?stache|locks|curls|ponytail|pigtails|braids?|tails?|buns?|topknot|updo|freckles?|face|cheeks?|lips?|nose|teeth|tusks?|fangs?|hands?|arms?|legs?|feet|shoulders?|lap|ears?|heads?|back|mane|wings?|horns?|fur|smile|grin|belly|chest|neck|knees?|shell|mouth|ankles?|wrists?|elbows?|toes?|chin|forehead|fingers?|claws?|talons?|paws?)$/;

/** They say how somebody is there, and nothing else: whoever stands in a picture stands. */
export const STILL =
  /^(?:be|dangl|stand|pos|glow|gleam|sparkl|shimmer|pretend|hold|wear|hav|look|watch|star|gaz|fac|show|featur|wait|us|try|tak|com|go|get|liv|rais|surround|cover|dress|see|set|locat|keep|carry|point|flow|block|stretch|rid|driv|sail|orbit|land|hover|float|shar|erupt|guard|protect|haunt|park|shin|launch|follow|say|match|meet|greet|visit|discover|find|encounter|notic|admir|pass|perform|ring|tick|beep|buzz|humm|chim)(?:ing|s|es|ed|en)?$|^(?:made|built|seen|being|holds|lit|stuck|filled|full|dressed|covered|surrounded|lost|driving|riding|overgrown)$/;
