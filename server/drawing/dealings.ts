const ONE = '(?:an?|the|his|her|its|their)';
const said = (words: string) => new RegExp(`\\b${words}`, 'gi');

/** What is said in several words of who has, calls or drinks something, and what things are made of. */
export const DEALINGS: [RegExp, string][] = [
  // A fight needs those who fight.
  [
    said(
      "(?:an? |the )?(?:(?:epic|deadly|final|fierce) )?(wizard|knight|samurai|witch|pirate|ninja|robot|gladiator|mage|viking|elf|orc|dwarf|warrior)s?(?:[’']s?)? (?:duel|fight|battle)\\b(?! (?:with|against)\\b)",
    ),
    'a $1 and a $1 fighting',
  ],
  [said('(?:an? |the )?(?:magic|magical|wizards) (?:duel|battle)\\b'), 'two wizards fighting'],
  [said('(?:an? |the )?(?:big |wild )?(tavern|bar|pub|saloon|street) (?:brawl|fight)\\b'), 'two men fighting in a $1'],
  // Whatever destroys a town stands in its flames.
  [
    said(
      `(?:destroying|attacking|smashing|trampling|crushing|terrori[sz]ing|devastating|rampaging through|burning down|wrecking) ${ONE} (?:[\\w-]{2,12} )?(?:city|town|village)\\b`,
    ),
    'walking in a burningvillage',
  ],
  [said(`in ${ONE} (?:[\\w-]{2,12} )?(?:burrow|hobbit hole)\\b`), 'in a hutroom'],
  [said(`in ${ONE} (?:[\\w-]{2,12} )?(?:den|lair)\\b`), 'in a cave'],
  [said(`(holding|with|swinging|wielding|raising) ${ONE} (?:[\\w-]{2,12} )?(?:club|cudgel|mace)\\b`), '$1 a warclub'],
  // "A wolf with her cubs": they are of her kind.
  [
    said(
      '(wolf|bear|fox|lion|lioness|tiger|leopard|panda|deer|dog|cat|seal|penguin|dragon|duck|horse|elephant|otter)s? (?:with|and) (?:(?:her|his|its|their|two|three|four) )+(?:little |tiny |newborn )?(?:cubs|pups|babies|young|kits|puppies|kittens|calves|chicks|foals|ducklings|hatchlings)\\b',
    ),
    '$1 and two little $1s',
  ],
  [said(`(?:as|while|when) ${ONE} (?:[\\w-]{2,12} )?(?:explodes|blows up|is exploding)\\b`), 'beside an explosion'],
  [
    said(
      `pouring (?:an?|the|some|his|her) ([\\w-]{2,12}) (?:liquid|fluid|potion|elixir|poison)(?: into ${ONE} (?:[\\w-]{2,12} )?(?:flask|bottle|cauldron|vial|cup|glass))?`,
    ),
    'brewing a $1 potion',
  ],
  // Whoever is too large to be wound around a tower lies on it.
  [
    said(
      `(?:curled|coiled|wrapped|draped) (?:up )?(?:a?round) (?=${ONE} (?:[\\w-]{2,12} ){0,2}(?:tower|castle|rock|mountain|chest|egg)\\b)`,
    ),
    'sitting on ',
  ],
  [said('(?:an? )?tree ?house (?:village|town|city)\\b'), 'three treehouses in a forest'],
  [said('on (?:an?|the) (?:desert|sand|sandy|dusty|rocky|barren|desolate) planet\\b'), 'on mars'],
  [said('on (?:an?|the) (?:ice|icy|frozen|snow|snowy) planet\\b'), 'in a snowfield at night'],
  [said('on (?:an?|the) (?:lava|volcanic|burning|fire) planet\\b'), 'in an inferno'],
  // Whoever raises the dead does that by magic, and they stand there.
  [
    said(
      `(?:raising|summoning|commanding|controlling|resurrecting|leading|conjuring) (?:up )?(?:an? )?(?:(?:army|horde|legion) of )?(?:the )?(?:undead|dead|skeletons?|zombies?|(?:undead|dead) (?:army|soldiers|warriors))\\b`,
    ),
    'casting spells, and two skeletons',
  ],
  [
    said(`drinking (?:[\\w-]{2,12} )?blood(?: (?:from|out of) ${ONE} (?:[\\w-]{2,12} )?[\\w-]{2,12})?`),
    'drinking wine',
  ],
  // More than two hands hold are on a tray.
  [
    said(
      `(?:carrying|serving|balancing|bringing|holding) (?:three|four|five|six|seven|eight|several|many|some) (?:[\\w-]{2,12} )?(?:mugs?|beers?|drinks|tankards?|glasses|cups|steins|pints|plates|dishes)(?: (?:full )?of [\\w-]{2,12})?`,
    ),
    'carrying a mugtray',
  ],
  [said('(?:throne|chair) (?:made |built )?(?:out )?of (?:human |old |white )?(?:skulls|bones)'), 'bonethrone'],
  [said('(?:piles?|heaps?|mounds?|mountains?) of (?:human |old |white )?(?:skulls|bones)'), 'skullpile'],
  [
    said(
      '(?:burning|old|castle|city|town|stone|palace|fortress|open|huge|great|iron|temple) (?:city |castle |stone )?gates?\\b(?! ?keeper)',
    ),
    'gateway',
  ],
  [said('rocking[- ]chairs?'), 'rockingchair'],
  [
    said(
      '(?:covered|wrapped|draped) (?:in|with|by) (?=(?:spider ?webs|cob ?webs|snow|dust|leaves|flowers|ivy|moss|vines)\\b)',
    ),
    'with ',
  ],
  [said("(?:while |as |and |when )?(?:it(?:['’]s| is)? )(rain|snow|storm)(?:s|ing)? outside\\b"), ', $1 outside'],
  [
    /(?<=\b(?:jungle|rainforest)\b[^.;]{0,60})\b(?:(?:ancient|old|ruined|lost|forgotten|hidden|overgrown|abandoned|stone) ){1,3}temple\b/gi,
    'ziggurat',
  ],
  [
    said(
      '(?:an? |the |some )?(zombie|skeleton|goblin|orc|robot|pirate|soldier|knight|viking|wolf|ghost|troll|demon)s? (?:horde|army|legion|gang|squad|crew|band|mob)s?\\b',
    ),
    'four $1s',
  ],
  [
    said(
      '(?:an? |the )?(?:horde|army|legion|gang|band|mob|squad)s? of (?=(?:[\\w-]{2,12} )?(?:zombies|skeletons|goblins|orcs|robots|pirates|soldiers|knights|vikings|wolves|ghosts|trolls|demons|bandits|thieves|elves)\\b)',
    ),
    'four ',
  ],
  [said('(?:an? |the )?(?:desert|camel|merchant|trade|nomad) caravans?\\b'), 'three camels in the desert'],
  [said('(?:an? |the )?caravans?(?=[^.;]{0,50}\\b(?:desert|dunes|sahara|camels)\\b)'), 'three camels'],
  [
    said(
      '(?:an? |the )?(?:elven|elvish|elf|fairy|wood elf) (?:city|town|village|kingdom)\\b(?: in the (?:trees|forest|woods))?',
    ),
    'three treehouses in a forest',
  ],
  [
    said(
      `(?:cooking|brewing|boiling|making|preparing) (?:[\\w-]{2,12} ){0,3}(?:in|over) ${ONE} (?:[\\w-]{2,12} )?cauldron\\b`,
    ),
    'stirring a cauldron',
  ],
  [said('throwing (?:ninja |metal |some )?(?:throwing )?(?:stars|shurikens?)\\b'), 'throwing a shuriken'],
  [
    said('(ninja|assassin|thief|archer|sniper)s? ((?:[\\w-]{2,12} ){0,4})(?:from|on|off) (?:an?|the) roof\\b'),
    '$1 $2on a rooftop',
  ],
  [said("dragon(?:[’']s)? eggs?\\b"), 'dragonegg'],
  [said(`in ${ONE} (?:[\\w-]{2,12} )?tree ?house\\b`), 'in a hutroom'],
  [said('(?:an? |the )?(?:schools?|shoals?) of (?:[\\w-]{2,12} )?fish\\b'), 'five fish'],
  [said('(?:sunken|sunk) (ship|galleon|boat|wreck)\\b'), '$1 underwater'],
];
