/** By which words one knows a land, and what else of a wish is drawn in it. */

const GROUNDS: readonly (readonly [string, RegExp])[] = [
  ['clouds', /\b(?:above|in|over|through|on) the clouds\b|\bsea of clouds\b|\bcloud (?:city|castle|kingdom)\b/],
  ['beach', /\b(?:beach\w*|seashore|shore|coast|seaside)\b/],
  ['lake', /\b(?:lakes?|ponds?|loch|fjords?|lagoon)\b/],
  ['river', /\b(?:rivers?|streams?|creek|brook)\b/],
  ['sea', /\b(?:seas?|oceans?|waves?|lighthouses?|atlantic|pacific)\b/],
  ['village', /\b(?:villages?|hamlet|small town|little town)\b/],
  ['city', /\b(?:city|cities|skylines?|metropolis|skyscrapers?|downtown|new york|tokyo|manhattan)\b/],
  ['desert', /\b(?:deserts?|dunes?|sahara|canyons?|caravans?|cact(?:us|i))\b/],
  ['forest', /\b(?:forests?|woods|woodlands?|trees in the fog)\b/],
  [
    'field',
    /\bmoors?\b|\b(?:fields?|meadows?|prairie|grassland|countryside|lavender|sunflowers|farmland|hills?|wheat)\b/,
  ],
  [
    'mountains',
    /\b(?:mountains?|alps|peaks?|himalayas?|valleys?|highlands|\w*balloons?|summits?|castles?|palaces?|fortress|trains?|snow\w*)\b/,
  ],
  [
    'field',
    /\b(?:haunted|windmills?|campfires?|bonfires?|mansion|manor|stars|milky way|meteors?|rainbow|sunset|sunrise)\b/,
  ],
  ['forest', /\b(?:cabins?|cottages?|huts?)\b/],
];
export const groundIn = (told: string) => GROUNDS.find(([, words]) => words.test(told))?.[0];

/** What is drawn wherever it is told of: the light, the weather and the ground itself. */
export const SEEN =
  /^(?:sun|sunset|sunrise|sunlight|sunshine|dawn|dusk|moon|moonlight|moonrise|stars?|sky|skies|cloud|milky way|way|galaxy|meteors?|shower|meteor shower|shooting star|comet|rainbow|light|lights|fog|mist|haze|rain|snow|snowflake|storm|thunderstorm|thunder|lightning|wind|breeze|weather|air|horizon|reflection|shadow|water|wave|foam|surf|sand|grass|dune|moor|line|row|sea|ocean|beach|shore|coast|coastline|seaside|lake|pond|river|stream|mountain|hill|peak|summit|valley|alps|village|town|city|skyline|skyscraper|building|house|roof|rooftop|chimney|smoke|window|desert|canyon|cactus|forest|wood|tree|fir|pine|field|meadow|flower|wildflower|lavender|sunflower|poppy|tulip|wheat|countryside|nature|landscape|scenery|view|bird|gull|seagull|crow|raven|geese|goose|swallow|balloon|airballoon|hot air balloon|lighthouse|beam|rock|cliff|palm|palm tree|bend|curve|morning|evening|night|day|afternoon|midnight|noon|winter|summer|spring|autumn|season|silence|peace|calm|film|cover|video|world|place|distance|background)s?$/;

/** What stands or passes there, once; more than that is another film. */
export const STANDS =
  /^(?:castle|palace|fortress|kingdom|cabin|cottage|hut|lodge|mansion|manor|windmill|caravan|camel|bell|bridge|train|locomotive|boat|fishing boat|ship|pirate ship|sailboat|yacht|campfire|bonfire|fire|haunted house)s?$/;
/** These are on the water, or not there at all. */
export const AFLOAT = /^(?:boat|fishing boat|ship|pirate ship|sailboat|yacht)s?$/;
export const isWet = (ground?: string) => /^(?:sea|lake|beach)$/.test(ground ?? '');

/** What lands do by themselves. */
export const STIRS =
  /^(?:rise|set|come|go|climb|sink|fall|blow|roll|crash|break|hit|beat|smash|shine|drift|float|fly|turn|stand|lie|wind|stretch|flow|glow|sparkle|glitter|shimmer|glisten|appear|cross|sway|reflect|hang|be|swirl|pour|cover|light|flash|pass|move|dance|wave|rustle|run|meander|snake|rage|surround|fill|bloom|sleep|twinkle|gleam|shoot|strike|sweep|spin|rotate|circle|touch|disappear|see|watch|show|look|burn|rain|snow|wake|die|switch|fade|flicker|hover|soar|peek|creep|spread|cast|hit|sail|travel|ride|chug|steam|rattle|rock|toss|walk|march|pull)$/;
