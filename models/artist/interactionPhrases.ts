/**
 * Maps phrases about what figures do, or where they are, to simpler wording, as pairs of a pattern
 * and its replacement. Order matters when the pairs are applied from top to bottom, since later
 * patterns can match earlier results: "coughing fire at a castle" first becomes "breathing fire at
 * a castle", then "breathing fire beside a burning castlebuilding". Passive phrases are turned
 * round, so "a man attacked by a wolf" gives "a wolf attacking a man". Lookaheads and lookbehinds
 * check nearby words without removing them. The patterns are global, so `test` or `exec` would
 * carry a position over between calls, while `replace` starts afresh.
 */
export const INTERACTION_PHRASE_REPLACEMENTS: [RegExp, string][] = [
  [/\bdragon[- ]?riders?\b(?! (?:sitting|standing|with|beside|next))/gi, 'knight riding a dragon'],
  [
    /^(\s*(?:an?|the) (?:[\w-]{2,14} ){0,3}[\w-]{2,14}) and (her|his) ((?:[\w-]{2,12} ){0,2}(?:dog|puppy|cat|kitten|horse|pony|wolf|fox|dragon|unicorn|bear|tiger|lion|panther|deer|goat))(?= *(?:$|[,.]| (?:in|on|at|by|under|near) the ))(?![^.;]{0,80}\b\w{2,12}ing\b)/gi,
    '$1 petting $2 $3',
  ],
  [
    /\b(?:an? |the )?(?:(?:epic|deadly|final|fierce) )?(wizard|knight|samurai|witch|pirate|ninja|robot|gladiator|mage|viking|elf|orc|dwarf|warrior)s?(?:[’']s?)? (?:duel|fight|battle)\b(?! (?:with|against)\b)/gi,
    'a $1 and a $1 fighting',
  ],
  [/\b(?:an? |the )?(?:magic|magical|wizards) (?:duel|battle)\b/gi, 'two wizards fighting'],
  [/\b(?:an? |the )?(?:big |wild )?(tavern|bar|pub|saloon|street) (?:brawl|fight)\b/gi, 'two men fighting in a $1'],
  [
    /\b(?:captain|commander|admiral|lieutenant|first officer)\b(?=[^;]{0,200}\b(?:star ?ship|space ?ship|space ?station|spacecraft)\b)/gi,
    'pilot',
  ],
  [/\b(?:shaved|shaven|hairless) (?:head|scalp)\b/gi, 'bald head'],
  [
    /\bdrunk(?:en)? ((?:[\w-]{2,12} )?(?:dwar(?:f|ves)|pirates?|sailors?|men|man|women|woman|vikings?|knights?|orcs?|elf|elves|wizards?|soldiers?))(?= *(?:$|[,.;]| (?:in|at) ))/gi,
    '$1 drinking beer',
  ],
  [
    /\b(?:holding|holds|carrying|with) (?:an?|the) (?:tiny|miniature|small|little|minute) (?:[\w-]{2,12} )?(?:man|woman|person|human|boy|girl|knight|soldier|people) (?:in|on) (?:the palm of )?(his|her|its|their|the|one) (?:[\w-]{2,12} )?(?:hands?|palms?|fist)\b/gi,
    'holding a manikin in $1 hand',
  ],
  [/\b(?:sneez|cough|spit|burp|belch)(?:e?s|ing) (?:out )?(?:fire|flames)\b/gi, 'breathing fire'],
  [
    /\bbreathing fire (?:down )?(?:on|at|onto|over|towards?|upon) (?:an?|the) (?:[\w-]{2,12} )?(?:castle|fortress|palace|citadel)\b/gi,
    'breathing fire beside a burning castlebuilding',
  ],
  [
    /\bbreathing fire (?:down )?(?:on|at|onto|over|towards?|upon) (?:an?|the) (?:[\w-]{2,12} )?(house|tower|ship|tree|barn|church|cottage|windmill)\b/gi,
    'breathing fire beside a burning $1',
  ],
  [
    /\b(?:market|food|fruit) stalls\b(?<=\b(?:desert|beach|harbou?r|castle|village|city|town|street|snow)\b[^.;]{0,80})/gi,
    'two marketstands',
  ],
  [
    /\b(?:destroying|attacking|smashing|trampling|crushing|terrori[sz]ing|devastating|rampaging through|burning down|wrecking) (?:an?|the|his|her|its|their) (?:[\w-]{2,12} )?(?:city|town|village)\b/gi,
    'walking in a burningvillage',
  ],
  [/\bin (?:an?|the|his|her|its|their) (?:[\w-]{2,12} )?(?:burrow|hobbit hole)\b/gi, 'in a hutroom'],
  [/\bin (?:an?|the|his|her|its|their) (?:[\w-]{2,12} )?(?:den|lair)\b/gi, 'in a cave'],
  [/(?:\b(?:and|then)|,) bows(?= *(?:$|[,.;]|to\b))/gi, 'and bowing'],
  [
    /\b(holding|with|swinging|wielding|raising) (?:an?|the|his|her|its|their) (?:[\w-]{2,12} )?(?:club|cudgel|mace)\b/gi,
    '$1 a warclub',
  ],
  // In "a wolf with her cubs", the cubs are drawn as small wolves.
  [
    /\b(wolf|bear|fox|lion|lioness|tiger|leopard|panda|deer|dog|cat|seal|penguin|dragon|duck|horse|elephant|otter|owl|rabbit|pig|swan|goose|monkey|hedgehog|whale|dolphin|turtle|giraffe|cow|sheep|mouse|raccoon)s? (?:with|and) (?:(?:her|his|its|their|two|three|four) )+(?:little |tiny |newborn )?(?:cubs|pups|babies|young|kits|puppies|kittens|calves|chicks|foals|ducklings|hatchlings|cygnets|goslings|owlets|bunnies|piglets|lambs)\b/gi,
    '$1 and two little $1s',
  ],
  [
    /\b(?:as|while|when) (?:an?|the|his|her|its|their) (?:[\w-]{2,12} )?(?:explodes|blows up|is exploding)\b/gi,
    'beside an explosion',
  ],
  [
    /\bpouring (?:(?:an?|the|some|his|her) )?([\w-]{2,12}) (?:liquid|fluid|potion|elixir|poison)(?: (?:into|from|out of) (?:an?|the|one|his|her|its|their) (?:[\w-]{2,12} )?(?:flask|bottle|cauldron|vial|cup|glass)(?: (?:in)?to (?:another|the other|an?)(?: \w{3,8})?)?)?/gi,
    'brewing a $1 potion',
  ],
  [/\b(?:an? )?tree ?house (?:village|town|city)\b/gi, 'three treehouses in a forest'],
  [/\bon (?:an?|the) (?:desert|sand|sandy|dusty|rocky|barren|desolate) planet\b/gi, 'on mars'],
  [/\bon (?:an?|the) (?:ice|icy|frozen|snow|snowy) planet\b/gi, 'in a snowfield at night'],
  [/\bon (?:an?|the) (?:lava|volcanic|burning|fire) planet\b/gi, 'in an inferno'],
  [
    /\b(?:raising|summoning|commanding|controlling|resurrecting|leading|conjuring) (?:up )?(?:an? )?(?:(?:army|horde|legion) of )?(?:the )?(?:undead|dead|skeletons?|zombies?|(?:undead|dead) (?:army|soldiers|warriors))\b/gi,
    'casting spells, and two skeletons',
  ],
  [
    /\bdrinking (?:[\w-]{2,12} )?blood(?: (?:from|out of) (?:an?|the|his|her|its|their) (?:[\w-]{2,12} )?[\w-]{2,12})?/gi,
    'drinking wine',
  ],
  [
    /\b(?:carrying|serving|balancing|bringing|holding) (?:three|four|five|six|seven|eight|several|many|some) (?:[\w-]{2,12} )?(?:mugs?|beers?|drinks|tankards?|glasses|cups|steins|pints|plates|dishes)(?: (?:full )?of [\w-]{2,12})?/gi,
    'carrying a mugtray',
  ],
  [/\b(?:throne|chair) (?:made |built )?(?:out )?of (?:human |old |white )?(?:skulls|bones)/gi, 'bonethrone'],
  [/\b(?:piles?|heaps?|mounds?|mountains?) of (?:human |old |white )?(?:skulls|bones)/gi, 'skullpile'],
  [
    /\b(?:burning|old|castle|city|town|stone|palace|fortress|open|huge|great|iron|temple) (?:city |castle |stone )?gates?\b(?! ?keeper)/gi,
    'gateway',
  ],
  [/\brocking[- ]chairs?/gi, 'rockingchair'],
  [
    /\b(?:covered|wrapped|draped) (?:in|with|by) (?=(?:spider ?webs|cob ?webs|snow|dust|leaves|flowers|ivy|moss|vines)\b)/gi,
    'with ',
  ],
  [
    /,? ?\b(?:while |as |and |when )?(?:the )?(rain|snow)(?: is)? (?:falls|falling|pours|pouring) (?:down )?outside\b/gi,
    ', $1 outside',
  ],
  [/\b(?:while |as |and |when )?(?:it(?:['’]s| is)? )(rain|snow|storm)(?:s|ing)? outside\b/gi, ', $1 outside'],
  [/\b(?:while|as|when) it(?:['’]s| is)? (rain|snow)(?:s|ing)\b/gi, ', $1'],
  [
    /(?=\b(?:ancient|old|ruined|lost|forgotten|hidden|overgrown|abandoned|stone) )(?<=\b(?:jungle|rainforest)\b[^.;]{0,60})\b(?:(?:ancient|old|ruined|lost|forgotten|hidden|overgrown|abandoned|stone) ){1,3}temple\b/gi,
    'ziggurat',
  ],
  [
    /\b(?:an? |the |some )?(zombie|skeleton|goblin|orc|robot|pirate|soldier|knight|viking|wolf|ghost|troll|demon)s? (?:horde|army|legion|gang|squad|crew|band|mob)s?\b/gi,
    'four $1s',
  ],
  [
    /\b(?:an? |the )?(?:horde|army|legion|gang|band|mob|squad)s? of (?=(?:[\w-]{2,12} )?(?:zombies|skeletons|goblins|orcs|robots|pirates|soldiers|knights|vikings|wolves|ghosts|trolls|demons|bandits|thieves|elves)\b)/gi,
    'four ',
  ],
  [/\b(?:an? |the )?(?:desert|camel|merchant|trade|nomad) caravans?\b/gi, 'three camels in the desert'],
  [/\b(?:an? |the )?caravans?(?=[^.;]{0,50}\b(?:desert|dunes|sahara|camels)\b)/gi, 'three camels'],
  [
    /\b(?:cooking|brewing|boiling|making|preparing) (?:[\w-]{2,12} ){0,3}(?:in|over) (?:an?|the|his|her|its|their) (?:[\w-]{2,12} )?cauldron\b/gi,
    'stirring a cauldron',
  ],
  [/\bthrowing (?:ninja |metal |some )?(?:throwing )?(?:stars|shurikens?)\b/gi, 'throwing a shuriken'],
  [
    /\b(ninja|assassin|thief|archer|sniper)s? ((?:[\w-]{2,12} ){0,4})(?:from|on|off) (?:an?|the) roof\b/gi,
    '$1 $2on a rooftop',
  ],
  [/\bdragon(?:[’']s)? eggs?\b/gi, 'dragonegg'],
  [/\bin (?:an?|the|his|her|its|their) (?:[\w-]{2,12} )?tree ?house\b/gi, 'in a hutroom'],
  [/\b(?:an? |the )?(?:schools?|shoals?) of (?:[\w-]{2,12} )?fish\b/gi, 'five fish'],
  [/\b(?:sunken|sunk) (ship|galleon|boat|wreck)\b/gi, '$1 underwater'],
  [
    /\b(carriage|sleigh|sled|wagon|cart|coach)(?: (?:is |being )?(?:pulled|drawn) by) ((?:an?|two|three|four|six|some) )?((?:[\w-]{2,12} )?(?:horses?|reindeers?|dogs|huskies|wolves|oxen|donkeys?|unicorns?))\b/gi,
    '$1 and $2$3 running',
  ],
  [
    /\b(?:full )?(cave|cavern|vault|lair|dungeon|chamber) (?:full of|filled with|of|full) (?:gold(?:en)?|treasures?|coins|jewels|gold coins)\b/gi,
    '$1 on a goldpile',
  ],
  [
    /\bon the (?:steps|stairs) of (an?|the) (church|cathedral|temple|castle|palace|museum|town hall)\b/gi,
    'in front of $1 $2',
  ],
  [
    /\b(\w{3,14}) (?:is )?(?:turning|transforming|changing|shape-?shifting|morphing) into (?:an?|the) (?:[\w-]{2,12} )?(bear|wolf|cat|raven|crow|owl|fox|frog|lion|tiger|rabbit|pig|goat|dog|mouse)\b/gi,
    '$2folk $1 morphing',
  ],
  [
    /\b(?:[\w-]{2,12} )?(?:over|across|on) (?:his|her|their) shoulders?\b(?<=\b(sack|bag|sword|axe|rifle|guitar|hammer|pickaxe|spear|shovel|scythe|warclub|club|katana|staff|broom|rake) (?:over|across|on) (?:his|her|their) shoulders?)/gi,
    'slung $1',
  ],
  [
    /\b((?:an?|the|two|three) (?:[\w-]{2,12} )?[\w-]{2,12}) (?:is |being |getting )?attacked by ((?:an?|the|two|three) (?:[\w-]{2,12} ){0,2}[\w-]{2,12})(?= *(?:$|[,.;]| (?:in|on|at|near|under|during|by)\b))/gi,
    '$2 attacking $1',
  ],
  [
    /\b((?:an?|the|two|three) (?:[\w-]{2,12} )?[\w-]{2,12}) (?:is |being |getting )?chased by ((?:an?|the|two|three) (?:[\w-]{2,12} ){0,2}[\w-]{2,12})(?= *(?:$|[,.;]| (?:in|on|at|near|through|across|down|up|along)\b))/gi,
    '$2 chasing $1',
  ],
  [/\bbalrogs?\b/gi, 'giant demon'],
  [/\b(?:the |an? )?little mermaid\b/gi, 'a mermaid'],
  [/\b(?:the |an? )?sleeping beauty\b/gi, 'a princess sleeping'],
  [/\b(?:an? |the )?(goblin|orc|elf|dwarf|pirate|witch|troll|wizard)s? market\b/gi, 'three $1s at a market'],
  [/\bon horse ?back\b/gi, 'riding a horse'],
  [
    /\b(?:steering|sailing|navigating|commanding) (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:ship|galleon|vessel|frigate)\b/gi,
    'at a wheel on the shipdeck',
  ],
  [
    /\b(?:opening|creating|conjuring|summoning|casting) (an?|the) ((?:[\w-]{2,12} )?portal)\b/gi,
    'casting spells beside $1 $2',
  ],
  [
    /\b(?:escaping|fleeing|breaking out) (?:from|of|out of) (an?|the|his|her) ((?:[\w-]{2,12} )?(?:dungeon|prison|jail|cell|castle|tower|laboratory|forest|cave|burning village))\b(?![^.;]{0,20}\bropes?\b)/gi,
    'running in $1 $2',
  ],
  [
    /\bwith (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:baby|child|infant|toddler|son|daughter|newborn)(?: (?:sleeping|asleep|crying|lying))? in (?:his|her|their) arms\b/gi,
    'holding a baby',
  ],
];
