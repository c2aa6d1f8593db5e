/** How people tell of a moment that has a plainer name here. */
export const TELLINGS: readonly (readonly [RegExp, string])[] = [
  // Nobody holds out an umbrella who keeps it.
  [
    /\b(?:holds?|holding|reach(?:es|ing)?) out ((?:an?|the|his|her|some) (?:[\w-]{2,12} )?(?!hands?\b|arms?\b)[\w-]{2,14}) (?=to (?:an?|the|his|her|me|him|us) )/gi,
    'gives $1 ',
  ],
  [/\b(crowns?) of (ice|gold|flowers|thorns|bones)\b/gi, '$2 $1'],
  // Whose head it is on comes to the one who takes it.
  [
    /\b(?:lifts?|plucks?|pulls?|snatch(?:es)?|takes?|steals?|grabs?|removes?) (?:the|his|her|a) (?:ice |gold(?:en)? |silver )?crown (?:right |straight )?(?:off|from|of) (?:of )?(?:(his|her) head\b|((?:the|an?) (?:[\w-]{2,12} )?(?:king|queen|prince|princess|emperor))(?:['’]s head)?\b)/gi,
    'uncrowns $1$2',
  ],
  [/\breach(?:es)? for (his|her) crown\b/gi, 'uncrowns $1'],
  [/\buncrowns his\b/gi, 'uncrowns him'],
  [/\bfairy ?lights\b/gi, 'lights'],
  // Of a telephone that has a bell.
  [/\b(pick|lift|put|hang)(s|ing)? (up |down )?the receiver\b( up| down)?/gi, '$1$2 $3the phone$4'],
  [
    /\b(?:press|put|lay|place|rest|hold|lean)(?:s|es|ing)? (?:his|her|one|an?|both) (?:[\w-]{3,6} )?(?:hands?|palms?) (?:flat )?(?:against|on|onto|to) (?=(?:the|an?) (?:[\w-]{2,12} )?(?:walls?|doors?|rocks?|stones?|trees?|glass|mirror|window|clock)\b)/gi,
    'touches ',
  ],
  [
    /\bwrit(es|ing) (?:an?|the|some|his|her|their|all (?:the |their )?) ?(?:[\w-]{2,12} )?(?:names?|words?|numbers?|lines?|sentences?|something) (?:down )?(?:in|into) (?=(?:an?|the|his|her) )/gi,
    'writ$1 in ',
  ],
  [/\bholds? ((?:the|a) (?:[\w-]{2,12} )?(?:door|gate)) open\b(?: for (?:us|me|him|her|them))?/gi, 'opens $1'],
  [/\bwaves (?:us|me|them|him|her) (?:in|inside|over|closer|through)\b/gi, 'waves'],
  [
    /\b((?:the |an? )?(?:[\w-]{2,12} )?clock)( in the \w{3,8})? (?:strikes|chimes|tolls) (?:one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|thirteen|midnight|noon)\b/gi,
    'the clock rings$2',
  ],
  [
    /\b(?:everybody|everyone|they all|they|all of them) (?:pulls?|tugs?|heaves?) (?:together )?(?:at|on) ((?:an?|the) (?:[\w-]{2,12} )?(?:turnip|carrot|root|beet|radish|sword|stump))\b/gi,
    'three people pull $1 out of the ground',
  ],
  [
    /\b((?:an?|the) (?:[\w-]{2,12} )?(?:flower|primrose|rose|daisy|snowdrop|daffodil|sprout|plant|crocus|tree)) (?:slowly )?(?:grows|comes up|sprouts|pushes up) (?:up )?(?:out of|through|from|between) the (?:[\w-]{2,12} )?(?:floor|ice|flagstones|stones)(?: between [\w-]{2,10} (?:stones|flagstones|tiles))?/gi,
    'a flower grows out of the snow in an ice hall',
  ],
  [
    /\b(jump|leap|fl|soar)(s|ies|ing)? over (?:the|an?) (?:[\w-]{2,12} )?gap(?: in| of| on)?(?: the| an?)? (?:[\w-]{2,12} )?bridge\b/gi,
    '$1$2 over a gorge',
  ],
  // Penalties are kicked at a goal.
  [
    /\b(?:shoots?|takes?|scores?|kicks?|hits?|smashes) (?:an?|the|her|his) (?:[\w-]{2,12} ){0,2}?(?:penalty|goal|free ?kick|winner|equali[sz]er|hat-?trick)(?: ever)?\b(?: in the last minute)?/gi,
    'kicks a ball into a soccergoal',
  ],
  [
    /(?=,? and (?:the ball|it) )(?<=soccergoal\b[^.]{0,30}),? and (?:the ball|it) (?:flies|goes|lands|rolls) (?:in|into the (?:net|goal|corner|top corner))\b/gi,
    '',
  ],
  [/\bthe (?:whole )?team (?:carries|carry|lifts?)\b/gi, 'two friends carry'],
  [/\bred[- ]haired (striker|player|girl|woman|boy|man|goalkeeper)\b/gi, 'a $1 with red hair'],
  [
    /\bholds? on (?:tight )?to (?=(?:an?|the) (?:[\w-]{2,12} )?(?:cable|rope|rail|railing|pole|lamp ?post)\b)/gi,
    'holds ',
  ],
  [
    /\bat the (?:tiller|helm|wheel) of (?=(?:an?|the|her|his) (?:[\w-]{2,12} )?(?:canal boat|narrow ?boat|barge))/gi,
    'on ',
  ],
  [/\bwho walks (?:next to|beside|along(?:side)?) it\b/gi, 'who walks beside it'],
  // What people have forgotten is kept behind a counter.
  [
    /\b(?:in|at|inside|from) (?:the|an?) (?:lost and found|lost property)(?: (?:office|room|department|counter))?(?: (?:of|at|in) (?:the|an?) (?:[\w-]{2,12} )?(?:station|railway station|airport|school))?\b/gi,
    'in the lostroom',
  ],
  [
    /\b(?:one |the |an? )(?:[\w-]{2,12} )?(chair|cup|plate|doll|armchair|rocking horse) (?:slowly |suddenly )?(?:moves?|slides?) (?:back|forward|away|a little|a bit|by itself|on its own|across the floor)(?: (?:by itself|on its own))?/gi,
    'a $1 selfmoves',
  ],
  // It is seen above whoever is there.
  [
    /\b(?:(?:the|a corner of the) )?sky (?:is |suddenly |slowly )?(?:cracks?|tears?|rips?|splits?|breaks?|broken|torn|shatters?|opens?)(?: up| open| apart| in two)?(?: like (?:broken )?glass)? (?:above|over) ((?:an?|the) (?:(?!and )[\w-]{2,14} ){0,2}?[\w-]{3,12})(?=$|[.,;]| and )(?:,? and (?:golden |bright |white )?lights? comes? out(?: of it)?)?/gi,
    'a skycrack appears behind $1',
  ],
  [
    /\b(?:(?:the|a corner of the) )?sky (?:is |suddenly |slowly )?(?:cracks?|tears?|rips?|splits?|breaks?|broken|torn|shatters?)(?: up| open| apart| in two)?(?: like (?:broken )?glass)?/gi,
    'a skycrack appears',
  ],
  [
    /(?= (?:straight |up |to |into |towards ))(?<=\bskycrack\b[^.]{0,90}) (?:straight )?(?:up )?(?:to|into|towards) (?:it|the crack)\b/gi,
    ' into the sky',
  ],
  // Whoever sleeps there is asleep already.
  [
    /\b(to|at|up to|towards) the (\w{3,10}) (?:where|on which) (the|a) ((?:[\w-]{2,10} )?[\w-]{3,10}) (?:is|lies|sits) (?:fast )?(?:asleep|sleeping)\b/gi,
    '$1 $3 sleeping $4 on the $2',
  ],
  [/\b(?:all )?the ice (?:all )?around (?:them|him|her|the (?:two|couple))\b/gi, 'ice'],
  [/,? (?:and )?you can (?:tell|see) (?:that )?(?=she|he|they)/gi, ', '],
  [
    /(?<=\bswitchboard),? (?:and )?(?:only )?(?:one|the last one|the ninth)(?: of them)? (?:starts? (?:to )?)?blink(?:s|ing)?\b/gi,
    ' blinks',
  ],
  [/\b(ballroom|hall|palace|castle|throne room) (?:all |completely )?(?:made )?of ice\b/gi, 'ice $1'],
  // An open hand, and whoever it is meant for.
  [
    /\b(?:holds?|holding|reach(?:es|ing)?|stretch(?:es|ing)?) out (?:his|her|a) hand (?:to (?:me|us) )?(?:to ask (her|him|me|(?:the|an?) (?:[\w-]{2,10} )?[\w-]{3,9})|(?:like|as if) (?:he|she) wants?)(?: to (?:a )?dance| for a dance)\b/gi,
    'handoffers $1',
  ],
  [
    /\basks? (her|him|me|(?:the|a) (?:[\w-]{2,10} )?(?:girl|woman|princess|thief|lady|boy|prince)(?: in (?:(?:an?|the) )?[\w-]{3,10}(?: dress)?)?) (?:to dance|for (?:a|this|the next) dance)\b/gi,
    'handoffers $1',
  ],
  [/\bholds? out (?:his|her|a) hand(?: to (?:him|her|me))?(?:,| and)+ (?:he |she )?(?=handoffers)/gi, ''],
  [/\bkiss(?:es)? (her|his) hand\b/gi, 'handkisses $1'],
  [/\bkiss(?:es)? ((?:an?|the) [\w-]{3,10}?)(?:['’]s|s['’]?) hand\b/gi, 'handkisses $1'],
  [/\bhand(kiss|offer)(e?s) his\b/gi, 'hand$1$2 him'],
  // How many they are has no say in what they do.
  [/\bwith (?:their|his|her) backs? (?:turned )?to (?:us|me|the camera)\b/gi, 'seen from behind'],
  [/\beleven (?=[a-z])/gi, 'many '],
  [/\bthe dead (?=come|go|walk|climb|get|step|wait|cross)/gi, 'three people '],
  [/ plays? hide[- ]and[- ]seek(?:,? and|,)(?: (?:she|he))?\b/gi, ''],
  [/\b(hair|eyes|dress|coat|crown|suit|jacket) (?:are )?(?=nearkiss)/gi, '$1, they '],
];
