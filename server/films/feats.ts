import { retold } from '../language/filled';

/** What people say of lights, sports and sudden events, by what is to be seen of it; before things get the names of relatives. */

const WHOSE = '(?:his|her|their|its|the)';

const FEATS: readonly (readonly [RegExp, string])[] = [
  [/\b(?:the )?(?:newly-?weds|newly wed couple|wedding couple)\b/gi, 'a bride and a groom'],
  // Whoever runs through sparklers runs past those who hold them.
  [
    /\b(?:through|between|under|past|along) (?:a (?:row|tunnel|line|sea) of )?(?:(?:burning|lit|glowing) )?sparklers\b/gi,
    'past four friends with sparklers',
  ],
  // "Catches the ball before it hits her": it doesn't.
  [
    /,? (?:just |right |seconds )?before (?:it|the [\p{L}-]{2,14}|they|he|she) (?:hits?|reach(?:es)?|touch(?:es)?|crash(?:es)?|explodes?|falls?|can)\b[^.;,]*/giu,
    '',
  ],
  [/\b(?:do(?:es)?|ha(?:ve|s)|shares?) an? (?:[\p{L}-]{2,8} )?group hug\b/giu, 'hug each other'],
  [/\b(?:our|my) whole family\b/giu, 'the family'],
  [/\binto (?:the|an?|his|her|our) (?:swimming )?pool\b(?! (?:of|table)\b)/giu, 'into the water'],
  [/\bbeats? ((?:an?|the|his|her|my) [\p{L}-]{2,12}|him|her) at (chess|cards|poker)\b/giu, 'plays $2 with $1'],
  [/\b(?:pop|movie|film) star\b/giu, 'singer'],
  [
    /\brais(?:es?|ing) (?:up )?(?:their|our) (?:glass(?:es)?|mugs?|cups?|goblets?|drinks?|beers?)\b(?: high| up| together)?/giu,
    'toasts',
  ],
  // "Hugs his dog when he comes home": he is there by then.
  [
    /,? (?:when|as|because) (?:he|she|they) (?:finally )?(?:comes?|returns?|gets?|arrives?) (?:back )?home\b[^.;,]*$/giu,
    '',
  ],
  // "Shakes my hand"
  [/\bshak(es|e|ing) (?:(my)|(his)|(her)) hands?\b/giu, 'shak$1 hands with $2$3$4'],
  [/\b(?:takes?|holds?|squeezes?) (my|his|her) hand\b(?! (?:to|up|out|over|in)\b)/giu, 'handholds $1'],
  [/(?<=\bhandholds |\bhands with )(?:my|myhim|myher)\b/giu, 'me'],
  [/(?<=\bhandholds |\bhands with )his\b/giu, 'him'],
  // "Pillow fight! Two girls in a bedroom"
  [
    /^(?:an? )?(?:[\w-]+ )?(pillow|sword|fist) ?fight(?:[!.,:;–-]+ ?| (?:between|of|with) )((?:(?!\bfight)[^.,;!]){3,50}?)(?=$|[.,;!]| (?:in|on|at) )/giu,
    '$2 fight with $1s',
  ],
  // "Swords clash": somebody has them.
  [
    /(^|[.;,] ?|\band |\bas )(?:the |their |two )?(?:swords|blades|sabres|katanas) (?:clash|cross|meet|collide)(?:ing)?\b/gi,
    '$1two knights fight with swords',
  ],
  [/\b(clash|cross)(?:es|ing)? (?:their |with (?:their )?)?(?:swords|blades|sabres|katanas)\b/gi, 'fight with swords'],
  [
    /(?<=\b(?:swords|katanas|blades|axes|knights|samurai|warriors|fighters|vikings|gladiators|ninjas)\b[^.;]{0,60}\band )clash(?:es)?\b(?! (?:with|against|into)\b)/gi,
    'fight',
  ],
  // Nobody sees a goal without a ball.
  [
    /\b(?:shoots?|kicks?|heads?|fires?|strikes?|takes (?:the|a) (?:shot|penalty|free kick))(?: (?:the |a )?ball)?(?: (?:hard|low|high))?(?: (?:from|into|at|towards?|past|over|on) [^,.;]{2,34}?)?,? (?:and )?(?:he |she |it )?(?:scores|goes in|hits the net)\b(?: (?:an?|the) [\w-]{2,10}(?: goal)?)?/gi,
    'kicks a ball into a soccergoal',
  ],
  [
    /(?<=\b(?:player|striker|footballer|keeper|goalie|boy|girl|team|kid|messi|ronaldo|he|she) )scores\b(?: (?:an?|the) (?:[\w-]{2,12} )?(?:goal|penalty|header|free kick|hat-?trick))?(?! (?:an?|the) (?:basket|touchdown)\b)/gi,
    'kicks a ball into a soccergoal',
  ],
  [
    /\bscor(?:es|ing) (?:an?|the) (?:winning|last|first|final|decisive|amazing|great) goal\b/gi,
    'kicks a ball into a soccergoal',
  ],
  [
    /\b(?:dunks?|slam[- ]dunks?|scores?) (?:the |an? )?(?:basket ?ball|ball|basket|three[- ]pointer)\b(?: (?:in|into|through) (?:the|an?) (?:hoop|basket|net))?(?=$|[,.;]| (?:and|while|as|in|at|from|with)\b)/gi,
    'throws a basketball into a basketballhoop',
  ],
  [/\b(?:slam )?dunks\b(?= ?(?:$|[,.;]| (?:and|while|on|over|in)\b))/gi, 'throws a basketball into a basketballhoop'],
  // Whoever hangs there is seen as they do.
  [
    /\b(?:los(?:es?|ing)|slips and loses) (?:his|her|their|the) (?:grip|hold|footing)(?: on (?:the|an?) [\w-]{2,12})?,? (?:and |but )?(?:barely |just |now |only |then )*(?:hangs|dangles|holds)(?: on)?(?: (?:with|by|to|from|onto) [^,.;]{2,30})?/gi,
    'hangs from a cliff by one hand',
  ],
  [
    /\b(?:los(?:es?|ing)) (?:his|her|its|their|the) (?:grip|hold|footing|balance)(?: on (?:the|an?) [\w-]{2,12})?,? (?:and |then )?(?=(?:almost |nearly )?(?:falls?|drops?|slips?|tumbles?|crash)\w*\b)/gi,
    '',
  ],
  [/\b(?:los(?:es?|ing)) (?:his|her|their|the) (?:grip|hold)\b/gi, 'hangs from a cliff by one hand'],
  [/\b(?:los(?:es?|ing)) (?:his|her|its|their|the) (?:balance|footing)\b/gi, 'stumbles'],
  [/\bhang(s|ing)? on (?:by|with) (?=one (?:hand|arm|finger)|(?:his|her) fingertips)/gi, 'hang$1 from a cliff by '],
  [/\bskateboarder(s?)\b/gi, 'boy$1 on a skateboard'],
  [
    /(?<=\b(?:butterfl(?:y|ies)|bees?|dragonfl(?:y|ies)|firefl(?:y|ies)|fl(?:y|ies)|insects?|bugs?|moths?|frogs?|ladybugs?) (?:with|in) (?:an?|the|his|her) (?:[\w-]{2,12} )?)net\b/gi,
    'butterflynet',
  ],
  // It does so in there all the time.
  [
    /(?<=\bsnow ?globes?) (?:with|in which|where) (?:the )?snow (?:is )?(?:fall|swirl|danc)(?:s|ing|es)(?: (?:inside|in it|around))?/gi,
    '',
  ],
  // He has a sleigh for it.
  [
    /\b(?:santa(?: claus)?|father christmas) (?:is )?(fl(?:ies|ying)|rid(?:es|ing)|com(?:es|ing)|races|racing)\b([^.;]{0,60}?),? (?:with|in|on|behind|pulled by) (?:his |the |an? )?(?:(?:flying|magic|eight|nine) )?(?:reindeers?|sleigh|sled)(?: (?:and|with|pulled by) (?:his |the |eight |nine )?(?:reindeers?|sleigh))?/gi,
    'a santasleigh flies$2',
  ],
  // Nobody is hurt by that.
  [
    /\b(?:saw|cut|slic|chop)(?:s|es|ing)? (?:an?|the|his|her) (?:[\w-]{2,12} )?(?:wom[ae]n|m[ae]n|girl|boy|lady|assistant|volunteer|person|guy|friend|wife|husband)(?: (?:in|into) (?:two|half|halves|pieces)| apart)(?=[^.;]{0,20}$|[^.;]{0,60}\b(?:magic|trick|stage|show|audience)\b)/gi,
    'cuts a sawbox in half',
  ],
  // That is how they come down, and nothing they bring.
  [
    /(?<=\blands? (?:(?:on|in|onto) (?:the|an?) [\w-]{2,12} )?)(?:with|on) (?:his|her|one) (?:fist|knee|feet|foot)s?(?= |[,.;]|$)/gi,
    '',
  ],
  // What one jumps with is none that one walks up.
  [
    /\b(jump|leap|fl|driv|rid|race|speed)(s|ies|ing|es|ying)? (?:off|over|from|up) (?:an?|the|his|her) (?:[\w-]{2,12} )?ramp\b/gi,
    'jump$2 over a jumpramp',
  ],
  // From outside it is as large as a town, and nobody is in it.
  [
    /\bspace ?station(s?)(?= (?:is |are )?(?:slowly )?(?:rotat|orbit|turn|float|spin|drift|hover|explod|glid|hang|above|over|near|circl|in (?:space|orbit))\w*\b)/gi,
    'orbitalstation$1',
  ],
  [/\b(?:gas|ice) giants?\b/gi, 'planet'],
  [/\b(?:small |little |tiny )?ships (?=fl(?:y|ying)\b)/gi, 'spaceships '],
  // Lamps that are out aren't seen.
  [/,? with (?:its|his|her|their|the|all) (?:head)?lights (?:turned |switched )?off\b/gi, ''],
  [
    /,? (?:and |with )?(?:its |the |both |all )?(?:propellers?|rotors?|rotor blades) (?:are |is )?(?:slowly )?(?:turning|spinning|whirring|rotating)\b/gi,
    '',
  ],
  // Chambers in which people sleep until they get there.
  [
    /\b(?:the |all |some )?(?:cryo(?:genic)?|stasis|sleep(?:ing)?|hibernation)[- ]?(?:pods|chambers|capsules|tubes)\b/gi,
    'four cryopods',
  ],
  [/\b(?:cryo(?:genic)?|stasis|sleep(?:ing)?|hibernation)[- ]?(?:pod|chamber|capsule|tube)\b/gi, 'cryopod'],
  [/(\bcryopods\b[^.]{0,60}[.;,]) *(?:and |but )?(?:only )?the last (?:one|pod)? ?(?:is|was) empty\b/gi, '$1'],
  // Out of the paper on which somebody has drawn them.
  [
    /\b(?:his|her|their|the|some) (?:drawings|sketches|doodles|paintings|pictures) (?:all |slowly |suddenly |magically )*(?:come|coming|spring|jump|are brought) (?:alive|to life|off the page|out of the paper)\b/gi,
    'three little birds fly out of a book',
  ],
  [
    /\b(an?|the|his|her) (?:[\w-]{2,12} )?(?:painting|portrait|picture) (?:slowly |suddenly |magically )*(?:comes?|coming) (?:alive|to life)\b/gi,
    'a woman in a ballgown steps out of $1 painting',
  ],
  // Up in the air, and nobody has them in their hands.
  [
    new RegExp(
      `\\b(throw|fling|toss|put|rais|lift|stretch)(?:s|es|ing)? (?:up )?(?:both |my |${WHOSE} )+(?:arms|hands|fists)(?: up| high)*(?: (?:in|into|to) the (?:air|sky))?(?=$|[,.;!]| (?:and|while|as|then|in|at|on|when|with|before|after)\\b)`,
      'gi',
    ),
    'cheers',
  ],
  [/\bgiv(?:es|ing) (?:an?|the|two) thumbs[- ]?up\b|\bthumbs up\b/gi, 'waves'],
  [/\btr(?:ies|ying) on (?=(?:an?|the|his|her|some) )/gi, 'puts on '],
  [/\b(?:vanish|disappear)(es|s|ing)? in a (?:bright |blinding )?flash\b(?: of light)?/gi, 'vanish$1'],
  [/\bin a (?:bright |blinding |white )?flash(?: of light)?\b/gi, 'in the lightning'],
  // Corks and kernels do that, and no fathers.
  [/\b(?:(?:an?|the) )?(?:champagne |wine )?(?:bottle|cork)s? pops?(?: open)?\b/gi, 'a bottle of champagne opens'],
  [/\bpopcorn pops\b/gi, 'popcorn explodes'],
  [
    /\b(?:cross(?:es|ing)?|reach(?:es|ing)?|runs? (?:through|over)) the finish(?:ing)? (?:line|tape)\b/gi,
    'runs past a finishline',
  ],
  [
    /\bplay(s|ing)? (?:an? |the |his |her |some )?(?:video ?|computer ?|console )?games?\b(?! of\b)/gi,
    'play$1 with a gamepad',
  ],
  // "And her team cheers"
  [
    /\b(?:his|her|their|the) (?:whole |entire )?team(?:mates)?(?= (?:cheer|celebrat|jump|run|hug|clap|scream|go|lift|laugh|danc)\w{0,4}\b)/gi,
    'three players',
  ],
  // A part of whoever it belongs to: its eyes.
  [
    /\b(its|his|her|their) eyes (?:suddenly |slowly )?(?:light up|start to glow|begin to glow|start glowing|turn|go|flash|flare up|glow)(?: (?:up )?(?:in )?(?:a )?(?:bright |deep |dark )?(red|blue|green|yellow|white|purple|pink|orange|black|gold(?:en)?))\b/gi,
    '$1 eyes glow $2',
  ],
  [
    /\b(its|his|her|their) eyes (?:suddenly |slowly )?(?:light up|start to glow|begin to glow|start glowing|flare up)\b/gi,
    '$1 eyes glow',
  ],
];

export const asFeats = (wish: string) => retold(wish, FEATS);
