/** When a film is, as far as that changes what people wear. */
export type Era = keyof typeof WORDS | 'modern';

/**
 * The order of the names matters, because eraOf takes the first whose pattern fits. "1870" fits
 * both western and victorian and becomes western, while "1820" falls through to victorian. The
 * patterns are in lower case, as is the text they are tried on.
 */
const WORDS = {
  future:
    /\b(?:cyber\w*|space(?:ship|craft)?|starship|planet|galaxy|hologram|android|neon city|20[3-9]\d|2[1-9]\d\d|colony ship|spaceport|sci-?fi)\b/,
  western: /\b(?:saloon|wild west|western|gunslingers?|cowboys?|sheriff|prairie|18[5-8]\d)\b/,
  eastern: /\b(?:samurai|ronin|geisha|shogun|feudal japan|tea ceremony|bamboo forest|kimono)\b/,
  ancient:
    /\b(?:ancient|pharaoh\w*|roman|romans|rome|greek|gladiators?|medusa|minotaur|centaurs?|zeus|egypt\w*|temple priests?|toga)\b/,
  wartime:
    /\b(?:19[0-5]\d|trench(?:es)?(?! coat)|world war|the war|twenties|thirties|forties|fifties|speakeasy|steam train|telegram|noir)\b/,
  victorian:
    /\b(?:victorian|regency|gaslit|gaslight\w*|steampunk|gentlem[ae]n|manor|carriage|ballroom|18\d\d|edwardian|governess|hansom|airship)\b/,
  baroque: /\b(?:1[67]\d\d|17th|18th|baroque|rococo|musketeers?|versailles|pirates?)\b/,
  medieval:
    /\b(?:medieval|middle ages|knights?|castles?|kings?|queens?|princess\w*|princes?|dragons?|wizards?|elf|elves|orcs?|dwarf|dwarves|sorcer\w+|tavern|vikings?|throne|kingdom|sword\w*|1[0-5]\d\d|monks?|crusade\w*|druids?|once upon a time)\b/,
} as const;

/** What tells that it is today after all. */
const TODAY =
  /\b(?:phones?|smartphone|cars?|bus|tram|taxi|subway|skyscrapers?|laptop|computer|tv|television|supermarket|airport|hoodie|office|elevator|selfie|school|classroom|gym|parking|modern)\b/;

export function eraOf(text: string): Era {
  const told = text.toLowerCase();
  const found = (Object.keys(WORDS) as (keyof typeof WORDS)[]).find(name => WORDS[name].test(told));
  // A word of today overrules a find from the past, so "a knight at the airport" is modern. The
  // future is exempt, since phones and offices may well stand beside a spaceship. Text that fits
  // no pattern, empty text included, is modern too.
  return !found || (found !== 'future' && TODAY.test(told)) ? 'modern' : found;
}
