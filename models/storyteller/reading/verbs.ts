/*
 * Works out what kind of action a clause such as "kicked over the bucket" describes, and answers
 * smaller questions about single words. At load time the table of verbs per action kind is turned
 * round into a map from verb to kind. findActionVerb first throws out sayings and opinions, then
 * reduces the first word to its base form, tries the idioms on the rebuilt clause and only then
 * falls back on that map. Verbs of speech are kept in a set of their own, because they count as
 * known verbs without having an action kind. Matching is case-sensitive and expects lowercase text
 * without a leading "i".
 */
import type { PlayerActionKind, PlayerMessageKind } from '../../../world/story';
import { baseFormsOfIrregularVerbs } from '../../language/inflect';

/** The first list that contains a verb counts. */
const verbsByActionKind: Record<PlayerActionKind, string> = {
  go: 'go walk run step enter cross ride head return descend march hurry sprint charge move approach sail row drive wander crawl tiptoe stumble limp stroll',
  follow: 'follow chase hunt track pursue stalk',
  swim: 'swim paddle bathe',
  leave: 'leave quit flee escape exit desert abandon',
  look: 'look peek peep gaze squint spy watch search examine inspect study read stare peer check scan glance observe explore investigate notice admire',
  count: 'count measure weigh compare sort estimate calculate',
  smell: 'smell sniff inhale',
  listen: 'listen eavesdrop',
  take: 'take grab pick snatch catch collect keep borrow get fetch gather lift pluck pocket retrieve scoop',
  move: 'shake push pull drag roll shift carry haul tug tip tilt rock raise lower slide shove',
  steal: 'steal rob nick swipe pickpocket smuggle kidnap',
  give: 'give hand offer pass lend show bring return present donate deliver send',
  feed: 'feed',
  trade: 'pay buy sell trade bribe bet swap haggle exchange rent hire gamble order',
  open: 'open unlock unwrap uncover unzip pry',
  close: 'close shut lock bolt seal',
  put: 'put sprinkle scatter spread smear stuff place lay set hang balance stack pile arrange park position install',
  tie: 'tie bind glue nail fasten chain pin tape stick attach handcuff cuff hook buckle strap staple knot tether connect plug zip',
  loosen: 'untie unhook loosen release unbutton unpin unscrew undo unbuckle detach',
  cover: 'cover wrap tuck',
  fill: 'fill pour load empty pack unpack drain',
  wear: 'wear don dress',
  clean: 'clean wash wipe dry dust sweep polish scrub iron tidy mop rinse brush comb shave trim prune weed rake mow',
  wet: 'spill splash water dip soak spray drench',
  warm: 'warm heat toast melt defrost',
  blow: 'blow fan inflate',
  plant: 'plant sow bury',
  break: 'break smash destroy tear rip cut snap crush shatter wreck chop pop squash slice crack burst saw drill split',
  burn: 'burn ignite torch light',
  climb: 'climb scale clamber',
  jump: 'jump leap dive swing hop vault bounce skip',
  stunt: 'spin twirl somersault cartwheel flip loop skate surf ski float',
  hide: 'hide sneak creep duck crouch slip dodge',
  drop: 'drop',
  hold: 'hold',
  throw: 'throw toss hurl chuck fling launch lob dump',
  fight:
    'fight attack hit punch stab shoot kick strike kill slash tackle slap strangle choke murder bite headbutt beat slay behead stomp whack smack wrestle poison bonk duel',
  touch: 'touch stroke pat feel rub press pet caress scratch',
  tease: 'tickle poke prod pinch nudge tug flick squeeze',
  embrace: 'hug kiss embrace cuddle',
  help: 'help comfort heal save rescue support bandage protect free massage reassure console calm soothe wake cure',
  make: 'make fold build cook bake mend fix repair sew knit brew invent craft boil fry assemble weave patch stir mix whittle prepare decorate',
  paint: 'repaint varnish whitewash dye',
  write: 'write draw sign scribble sketch paint carve doodle scrawl tattoo colour color',
  taste: 'taste lick',
  eat: 'eat swallow chew nibble devour munch gobble',
  drink: 'drink sip gulp slurp',
  rest: 'sleep nap rest doze',
  sit: 'sit stand kneel lean squat perch',
  wait: 'wait pause stay breathe freeze linger',
  music: 'strum',
  perform: 'dance sing whistle hum juggle twerk moonwalk perform recite yodel rap waltz tango beatbox breakdance',
  play: 'play race tag challenge',
  laugh: 'laugh giggle chuckle grin smile smirk snort cackle snigger',
  cry: 'cry weep sob',
  gesture: 'nod shrug wink wave bow frown point curtsey curtsy blush salute clap applaud beckon',
  body: 'sneeze cough burp hiccup sigh yawn blink faint shiver snore sweat stretch gasp spit drool swoon collapse trip stumble',
  think: 'think remember wonder consider imagine ponder pray meditate dream',
  pretend: 'pretend lie bluff cheat fake imitate mimic impersonate copy mock',
  phone: 'phone text google dial tweet photograph film',
  magic: 'teleport transform summon levitate vanish respawn disappear enchant bless curse conjure hypnotise hypnotize',
  stop: 'unplug disconnect silence mute deactivate extinguish stop',
  shout:
    'shout scream yell howl roar bark call meow moo growl honk hiss purr whimper groan moan snarl squeal squeak shriek hoot bleat',
  knock: 'knock ring tap bang drum hammer',
  work: 'use start operate crank wind tune type aim steer switch activate adjust',
  christen: 'name christen nickname',
  teach: 'teach train',
  ignore: 'ignore avoid skip',
  address:
    'thank forgive compliment apologise apologize insult flirt greet scold warn blame congratulate interview accuse encourage praise chat talk speak pester argue serenade introduce threaten',
  do: 'turn reach find meet join win lose change begin finish wrap become invite marry adopt choose vote test try visit share',
};

/**
 * The table above turned round, for lookup by verb. It is filled once by the loop below and only
 * read afterwards.
 */
const actionKindsByVerb = new Map<string, PlayerActionKind>();
// The has check makes the first list win when a verb stands in several: "skip" is listed under
// jump and ignore and stays jump, "stumble" under go and body and stays go. Without it the last
// list would win. This relies on Object.entries returning the keys in the order they are written,
// so reordering the kinds can change the result for shared verbs. The cast is needed because
// Object.entries types its keys as plain strings.
for (const [actionKind, verbs] of Object.entries(verbsByActionKind) as [PlayerActionKind, string][])
  for (const verb of verbs.split(' ')) if (!actionKindsByVerb.has(verb)) actionKindsByVerb.set(verb, actionKind);

/**
 * The keys of the verb table serve as the list of action kinds at run time. Since the Record type
 * demands an entry for every PlayerActionKind, a newly added kind is recognised here as soon as
 * the table compiles.
 */
export const isPlayerActionKind = (messageKind: PlayerMessageKind): messageKind is PlayerActionKind =>
  messageKind in verbsByActionKind;

/**
 * Tried in order on a clause whose first word is already in its base form, so the patterns need no
 * past tenses. The first match wins and also overrides the verb table: "light a candle" is work,
 * though "light" alone is burn. Order matters where patterns overlap: "tell me a story" fits both
 * the perform and the address entry and gets perform, while "tell her a secret" fits only address.
 * Negative lookaheads hand cases back to the table: "put my hat on" is wear, but "put the kettle
 * on" matches nothing here and stays put. Patterns with \p{L} need the u flag.
 */
const idioms: [RegExp, PlayerActionKind][] = [
  [
    /^put (?:the|my|his|her|an?|some) (?!(?:kettle|light|lights|lamp|radio|music|record|tv|telly|fire|heating|oven|brakes?|song|show|film|tape) )(?:\p{L}+ )?\p{L}+ on$/u,
    'wear',
  ],
  [/^do up (?:the|my|his|her|your|their)\b/, 'tie'],
  // "I draw my sword" is not about a picture.
  [
    /^draw (?:my|the|his|her) (?:\p{L}+ )?(?:sword|knife|gun|pistol|dagger|blade|weapon|wand|bow|carrot|turnip|spoon|stick|umbrella|curtains?|water|bath)\b/u,
    'do',
  ],
  [
    /^water (?:the |my |some |our )?(?:\p{L}+ )?(?:plants?|flowers?|tomato(?:es)?|garden|seeds?|seedlings?|trees?|roses?|geraniums?|vegetables?|herbs?|lettuce|beans|cactus|fern|turnips?)\b/u,
    'plant',
  ],
  [
    /^light (?:up )?(?:\p{L}+ ){1,3}?(?:lamps?|lanterns?|candles?|fire|stove|match|matches|torch|lights?|pipe|cigarette)\b/u,
    'work',
  ],
  [/^(?:knock|push|tip|kick) (?:over|down)\b|^(?:knock|push|tip|kick) .{2,30} (?:over|down)$/, 'drop'],
  [
    /^(?:tell|read|recite|say) (?:(?:him|her|them|it|you|the \p{L}+|\p{L}+) )?(?:an?|the|my|some) (?:\p{L}+ )?(?:joke|story|poem|riddle|tale|rhyme)\b/u,
    'perform',
  ],
  [/^lie (?:there|here|down|back|still|on|in|under|beside|next to|with)\b/, 'rest'],
  [/^(?:slip|skid|fall|trip) (?:on|over|off|down)\b|^(?:slip|skid|fall|trip)$/, 'body'],
  [/^play (?:with (?:my|one)|louder|softly|faster|slower|again|on)\b/, 'perform'],
  [/^bite (?:into|on|off) /, 'eat'],
  [/^blow my nose\b/, 'body'],
  [/^fill (?:in|out) (?:the|an?|my|his|her)\b/, 'write'],
  [/^crouch(?: down)?(?: (?:beside|next to|by|to|in front of)\b.*)?$/, 'sit'],
  [/^run (?:my|a|one) (?:hands?|thumbs?|fingers?)\b/, 'touch'],
  [/^go through .*\b(?:pockets?|drawers?|papers|files|bags?|things|letters|desk|luggage|coats?)$/, 'look'],
  [/^(?:whisper|murmur|mutter|mumble) (?!to\b|that\b|about\b|back\b|an?\b|the\b|my\b|some)\p{L}+/u, 'do'],
  [/^(?:tap|break|belly|line|clog|square) dance\b/, 'perform'],
  [/^(?:step|stand|stamp|tread) on (?:his|her|your|their|my|\p{L}+'s)\b/u, 'do'],
  [/^turn .{2,30} (?:red|pink|blue|green|yellow|black|white|purple|orange|gold|brown|grey)$/, 'paint'],
  [/^feel (?:my way|around|about|along)\b/, 'do'],
  [/^give (?:\S+ ){1,2}(?:an?|my) (?:\p{L}+ )?(?:clap|wave|nod|wink|smile|look|thumbs up|salute|bow)\b/u, 'gesture'],
  [/^swap .* (?:around|round|over)$|^swap (?:the|our|his|her|their|\p{L}+'s)\b/u, 'do'],
  [/^(?:scratch|cut|burn|carve) .{1,30} into (?:the|my|his|her|this|that)\b/, 'write'],
  [
    /^(?:play|blow|toot) (?:it\b|that\b|(?:the|an?|my|his|her|some|into|on) )(?!kiss|bubble|game|trick|joke|prank|candle|match|fire|lamp|nose|soup)/,
    'music',
  ],
  [/^(?:put|press|hold|lay) my ears? (?:to|on|against)\b/, 'listen'],
  [/^blow (?:\p{L}+ )?(?:an?|some) kiss(?:es)?\b/u, 'gesture'],
  [/^(?:paint|colour|color|dye) (?:the|my|his|her|it|all|every|their|\p{L}+'s)\b/u, 'paint'],
  [
    /^(?:stick|poke|put|pop|lean) my (?:head|hands?|arms?|foot|feet|legs?|tongue|fingers?|thumb|nose|face|toes?|ears?) (?:out|in|into|through|under|round|around|over)\b/u,
    'do',
  ],
  [/^roll (?:up )?(?:my|the) sleeves?\b/, 'do'],
  [/^(?:rub|cross|scratch|scribble) out\b|^erase\b|^dig\b/, 'do'],
  [/^pick (?:the|his|her|a) (?:\p{L}+ )?lock/u, 'open'],
  [
    /^(?:fold|stack|pile|arrange|turn|carve|shape|melt|sew|cut|make|twist|bend|build) .{2,40} (?:into|out of) (?:an?|some)\b/,
    'make',
  ],
  [
    /^(?:whisper|murmur|mutter|tell|say|read|recite) (?:(?:him|her|them|it|you|the \p{L}+|\p{L}+) )?(?:an?|the|my|some) (?:\p{L}+ )?(?:secret|joke|story|lie|poem|prayer|riddle|name|truth|word|tale|compliment|bedtime story|rhyme|blessing)\b/u,
    'address',
  ],
  [/^do (?:the |my |some )(?:\p{L}+ )?(?:dishes|washing|washing-up|laundry|ironing|hoovering|cleaning)\b/u, 'clean'],
  [
    /^(?:put|try|pull) on (?:the|an?|my|his|her|some|all|both|\p{L}+'s) |^(?:put|try) (?:it|them|this) on\b|^dress (?:up )?(?:as|in)\b/u,
    'wear',
  ],
  [
    /^(?:switch|turn|start|plug|power) (?:[\w' ]{0,30} )?(?:on|up|in)\b(?! (?:him|her|me|them|you)\b)|^pull (?:the|a|that) (?:\w+ )?(?:lever|cord|chain|handle|trigger)\b/,
    'work',
  ],
  [
    /^(?:shake|hold|take) (?:his|her|their|your|\p{L}+'s) hands?\b|^shake hands\b|^put (?:my|an) (?:hand|arm) (?:on|round|around)\b|^high[- ]five/u,
    'embrace',
  ],
  [/^(?:teach|show|train) (?:\w+ ){1,3}(?:how )?to\b/, 'teach'],
  [/^(?:look|search|hunt|dig|rummage|feel) (?:around |round |through .{1,30} )?for\b/, 'look'],
  [
    /^(?:do|turn|perform) (?:an?|some|the) (?:\w+ )?(?:loop|cartwheel|somersault|backflip|flip|handstand|headstand|pirouette|wheelie|barrel roll|roll)\b|^(?:loop the loop|do a loop de loop|stand on my (?:head|hands))/,
    'stunt',
  ],
  [/^do (?:an?|the|my|some) (?:\w+ ){0,2}(?:dance|jig|trick|impression|song|magic)\b/, 'perform'],
  [/^do (?!it\b|that\b|this\b|nothing\b|you\b|so\b|not\b|the same\b|what\b|as\b|my best\b)\p{L}+/u, 'do'],
  [/^(?:tell|write|text) (?:my|the) (?:diary|journal)\b/, 'write'],
  [/^call (?:him|her|it|them|the|this|that) (?!(?:over|back|out|to|for|names)\b)\p{L}+/u, 'christen'],
  [/^give (?:\S+ ){1,2}(?:an?|my) (?:big |little |quick )?(?:hug|kiss|cuddle)\b/, 'embrace'],
  [
    /^give (?:\S+ ){1,2}(?:an?|my) (?:big |little |quick |gentle )?(?:pat|stroke|scratch|rub|squeeze|massage|back rub)\b/,
    'touch',
  ],
  [/^give (?:\S+ ){1,2}(?:an?|my) (?:big |little |quick |gentle )?(?:poke|nudge|tickle|pinch|prod)\b/, 'tease'],
  [
    /^give (?:\S+ ){1,2}(?:an?|my) (?:big |little |quick |good |gentle )?(?:push|shove|shake|polish|wipe|clean|wash|kick|tap|knock)\b/,
    'do',
  ],
  [/^hold (?!.*\b(?:hands?|arms?)\b)(?:\S+ ){0,4}out (?:\S+ ){0,4}to\b/, 'give'],
  [/^make (?:friends|peace|love) with\b/, 'embrace'],
  [/^(?:go|run|walk|drive|sail|swim|head|get) (?:home|away|off|back home|out of here)\b/, 'leave'],
  [
    /^(?:walk|storm|run|go|get|back) out\b(?! (?:on|onto|to|into|in|with|there|and|of (?!here))\b)|^give up\b|^turn (?:back|around and (?:leave|go))/,
    'leave',
  ],
  [
    /^(?:go|get|try to go) (?:back )?to (?:sleep|bed)\b|^(?:fall asleep|lie down|lay down|close my eyes|take a (?:nap|rest|break))\b/,
    'rest',
  ],
  [/^(?:take|have) a seat\b|^(?:get|stand) up\b/, 'sit'],
  [
    /^(?:take|have|catch) (?:a |one |another |my )?(?:\w+ )?breath\b|^(?:do|say) nothing\b|^(?:stay|keep|remain) (?:silent|quiet|still)\b|^hold (?:still|on)\b/,
    'wait',
  ],
  [/^take (?:a|another|one|two|some|three) (?:\w+ )?steps?\b|^take the (?:stairs|lift|bus|train|path|road)\b/, 'go'],
  [/^(?:take|have) (?:a|another|one) (?:\w+ )?look\b|^turn (?:around|round)\b/, 'look'],
  [
    /^(?:take|have|grab) (?:a|another|one) (?:\w+ )?(?:bite|snack)\b|^have (?:\w+ )?(?:lunch|dinner|breakfast|supper)\b/,
    'eat',
  ],
  [/^(?:take|have) (?:a|another|one) (?:\w+ )?(?:sip|drink|swig)\b/, 'drink'],
  [
    /^(?:take|pull|get|check|use|look for|look at|grab) (?:out )?my (?:cell ?|mobile )?phone\b|^(?:call|ring) (?:the (?:police|cops|army|fire brigade|doctor)|my (?:mum|mom|mother|dad|lawyer|boss|wife|husband|sister|brother|neighbours?|neighbors?|friend|gran|nan|aunt|uncle|cousin|landlord|landlady|bank|office)|911|999|112|an ambulance|a (?:taxi|cab|lawyer)|for an ambulance)\b|^take a (?:selfie|photo|picture)\b/,
    'phone',
  ],
  [
    /^(?:take|hold|grab|squeeze) (?:(?:my |the |his |her |that |little |old )*(?:\w+|\p{L}+'s) )?(?:hands?)\b/u,
    'embrace',
  ],
  [
    /^(?:turn|change|transform) (?:myself )?into\b|^become a\b|^cast\b|^wake up\b|^use my (?:\w+ )?(?:powers?|magic|force)\b|^snap my fingers\b|^fly\b|^grow wings\b|^travel (?:back )?(?:in|through) time\b|^(?:stop|freeze) time\b|^win the\b/,
    'magic',
  ],
  [/^set (?:fire to|.{1,40} (?:on fire|alight))\b|^light (?:.* )?on fire\b/, 'burn'],
  [/^set off (?:the|an?)\b|^press .{1,20}(?:button|switch|key|pedal|bell)s?\b/, 'work'],
  [/^take an? (?:\p{L}+ )?bow\b/u, 'gesture'],
  [/^slide (?:down|across|along|under|on|over|off)\b/, 'stunt'],
  [/^(?:turn|switch|shut|blow|put|power|cut) (?:[\w' ]{0,30} )?(?:off|out)\b/, 'stop'],
  [
    /^leave (?:an?|the|some|my|him|her|them|it) (?!(?:room|house|building|place|town|city|party|table|boat|train|car|shop|others?|door)\b)\p{L}/u,
    'give',
  ],
  [
    /^(?:put|pour|tip|empty|throw|spit) .{0,40}\b(?:on|over|down|at|in) (?:his|her|your|their|\p{L}+'s) (?:neck|head|face|lap|back|shirt|feet|foot|hair)\b/u,
    'fight',
  ],
  [/^hold (?:you|him|her|them)\b/, 'embrace'],
  [/^(?:play dead|make (?:something|it) up)\b/, 'pretend'],
  [
    /^(?:make|pull) a face\b|^roll my eyes\b|^(?:shake|nod|raise|lift|hold up|put up) (?:my|a|one|both) (?:head|hands?|finger|arms?|eyebrow)\b/,
    'gesture',
  ],
  [/^(?:burst out|start) laughing\b/, 'laugh'],
  [/^(?:burst into tears|start crying)\b/, 'cry'],
  [/^get (?:on|in|into|onto|off|out|down|closer|back|inside)\b/, 'go'],
  [/^(?:put|wrap) my arms? (?:around|round)\b/, 'embrace'],
  [/^(?:wave|smile|nod|point|bow|wink) (?:at|to)\b|^look (?:at )?(?:him|her|them|you|away|down)\b/, 'gesture'],
];

/**
 * None of these verbs is in the table of action kinds, so on their own they give a result with
 * isSaying set and no kind. An idiom can still add one.
 */
const verbsOfSpeech = new Set(
  'say tell ask answer reply murmur mutter whisper explain promise swear agree refuse admit demand add insist suggest beg joke complain confess'.split(
    ' ',
  ),
);
/** After "I" these verbs describe a state, not an action. */
const stateVerbs =
  /^(?:live|work|come|came|seem|meant|thought|knew|felt|wanted|hoped|liked|loved|hated|heard|saw|forgot|am|was|were|be|been|have|had|has|can|could|would|should|may|might|must|did|do|does|don|know|feel|need|hope|guess|mean|like|love|hate|believe|trust|understand|see|hear|want|wish|prefer|suppose|care|never|always|also|really|not|no|will|ll|won|just|still|only|used|got)$/;

/**
 * Compares the word exactly as given. The state list spells out some past forms, such as "knew"
 * and "felt", but the speech verbs are stored in base form only, so "say" counts here and "says"
 * doesn't.
 */
export const isStateOrSpeechVerb = (verb: string) => stateVerbs.test(verb) || verbsOfSpeech.has(verb);

/** Phrases that are no actions, though they begin with a verb. */
const phrasesWithoutAction =
  /^(?:leave \p{L}[^.]{0,30} out of (?:it|this)|(?:go|carry|move) on$|keep going$|left(?:$| and\b| a bit$| turn$)|save (?:the |my )?(?:game|progress)|(?:think|remember|wonder|imagine) (?:i|we|you|he|she|it|they|that|this|there|so|if|what)\b|hands up\b|shut up|piss off|fuck|get lost|go (?:away|to hell)|bite me|kiss my|eat (?:shit|my shorts)|drop dead|(?:get|got) (?:you|ya|it|that)$|get to (?:know|see|meet)\b|(?:get|got) (?:here|there|it(?! \p{L})|lost|ready|bored|married|hurt)|free \p{L}+s$)\b/u;

/**
 * Sayings that would otherwise pass for actions, with or without a leading "i ". Only the start is
 * anchored, so whatever follows is ignored unless an entry has its own $: "watch it" is a saying,
 * "watch it burn" isn't. The lookahead after "stuff" separates "stuff it" from a real action such
 * as "stuff it in the bag", which goes on to the verb table.
 */
const proverbial =
  /^(?:i )?(?:cut (?:the crap|it out|me some slack)|break a leg|shake a leg|(?:touch|knock on) wood|hit me(?: with it| up)?$|pull (?:yourself|yourselves|it) together|pull the other one|eat your heart out|hold your horses|hang in there|spill the beans|get a (?:grip|room|life|move on)|get over (?:it|yourself)|take (?:a hike|it easy|five$)|give (?:me|us) a break|give (?:over|it a rest)|keep (?:your hair on|calm|your shirt on)|chill(?: out)?$|kill me now|shoot me(?: now)?$|beat it$|bring it on|call it a day|cross my (?:heart|fingers)|drop the act|hit the road|kick the bucket|mind (?:your own business|the gap|the step|your head|you$)|make my day|read my lips|roll with it|save (?:your breath|it$)|sleep tight|suck it up|sue me|throw me a bone|twist my arm|watch (?:it$|your (?:mouth|language|step))|wake up and smell|zip it|bless (?:you|him|her|them|your)|burn in hell|swear to god|stuff (?:the|this|that|it)\b(?! (?:\p{L}+ )?(?:in|into|under|behind|up|down|inside)\b)|free \p{L}+s$|shave and a haircut|point of order|carry on(?:$| then)|speak of the devil|long live|back to)/u;
export const isIdiomWithoutAction = (text: string) => proverbial.test(text);

/**
 * Known means usable by findActionVerb. Verbs that are listed only in the question set below don't
 * count.
 */
const isKnown = (verb: string) => actionKindsByVerb.has(verb) || verbsOfSpeech.has(verb);

/**
 * Consulted by isVerb alone. A verb that stands only here, such as "deserve", is recognised as a
 * verb but gives no action in findActionVerb. Repeated entries collapse in the Set.
 */
const verbsMostlyInQuestions = new Set(
  'be have do like love hate know need want feel live work happen mean believe trust understand hear fear care belong seem sound matter end sleep die bite grow smell own miss hope prefer deserve wish lose matter cost hurt bleed exist agree mind expect snore fly melt glow come see say speak talk look stop win taste remind worry wonder grow change keep make call belong cry laugh get let die last fall tumble surrender rush dash explode shrink propose arrest punish reward promote crash haunt banish drown sink hike glare peel refill braid travel'.split(
    ' ',
  ),
);
/**
 * Tells whether a word can be a verb, not whether it is one in its sentence: "plants" passes
 * because stripping the s gives "plant". Every key of the irregular verbs counts, even if its base
 * form is in none of the lists here. The undefined check is for regular verbs, which have no entry
 * in that map.
 */
export const isVerb = (word: string) =>
  baseFormsOfIrregularVerbs.has(word) ||
  listPossibleBaseForms(word).some(base => base !== undefined && (isKnown(base) || verbsMostlyInQuestions.has(base)));

/**
 * Guesses, not results: callers must check each candidate against the known verbs. A rule that
 * doesn't apply returns the word unchanged, so repeats are normal. "carried" becomes "carry",
 * "washes" gives "washe" and then "wash", "danced" gives "danc" and then "dance", and "stopped"
 * reaches "stop" through the rule for doubled consonants. "tied" first yields "ty" and "ti", which
 * are no known verbs, and then "tie". There is no rule for -ing. The order matters, because
 * baseFormOf takes the first known candidate.
 */
const listPossibleBaseForms = (verb: string) => [
  verb,
  baseFormsOfIrregularVerbs.get(verb),
  verb.replace(/ie[sd]$/, 'y'),
  verb.replace(/s$/, ''),
  verb.replace(/es$/, ''),
  verb.replace(/ed$/, ''),
  verb.replace(/ed$/, 'e'),
  verb.replace(/(.)\1ed$/, '$1'),
];

/**
 * The word itself is the first candidate, so a verb that is already in its base form is left
 * alone.
 */
export function baseFormOf(verb: string): string {
  // The truthiness check drops the undefined of a regular verb and the empty string that a lone
  // "s" leaves. If nothing is known, the word comes back as it was: "deserved" stays "deserved",
  // since "deserve" is only in the question set.
  return listPossibleBaseForms(verb).find(base => base && isKnown(base)) ?? verb;
}

interface Verb {
  /**
   * The base form of the clause's first word, not the word as written.
   */
  verb: string;
  /**
   * Missing for a verb of speech that no idiom matched, as in "ask the guard". In that case
   * isSaying is true.
   */
  actionKind?: PlayerActionKind;
  isSaying: boolean;
}

/** Returns undefined if the first word isn't a known verb. */
export function findActionVerb(clause: string): Verb | undefined {
  // The verb must come first. Splitting at spaces leaves punctuation attached, so "run!" isn't
  // recognised as "run". An empty clause gives an empty first word, which no list contains, and
  // ends in undefined.
  const [first = '', ...rest] = clause.split(' ');
  // "I think Rook is a spy" is an opinion.
  if (
    phrasesWithoutAction.test(clause) ||
    isIdiomWithoutAction(clause) ||
    /^(?:think|imagine|remember|wonder)s? .*\b(?:is|are|was|were|has|should|will|can|might|must)\b/.test(clause)
  )
    return undefined;
  // Comes after the phrase checks because those list forms as written, such as "left" and "got
  // it".
  const verb = baseFormOf(first);
  // Only the first word is replaced: "kicked over the bucket" becomes "kick over the bucket" and
  // matches the idiom for drop, where "kick" alone would be fight.
  const fullClause = [verb, ...rest].join(' ');
  const idiom = idioms.find(([words]) => words.test(fullClause))?.[1];
  // Tests the word as written, since some state verbs are also in the verb table: "saw a ghost"
  // would otherwise be break, because of the tool. An idiom is stronger than this check, so "feel
  // for the switch" is look while "feel sad" is no action. "got" is exempt and goes on to the
  // lookup below.
  if (!idiom && stateVerbs.test(first) && first !== 'got') return undefined;
  const actionKind = idiom ?? actionKindsByVerb.get(verb);
  // Independent of the action kind: "tell me a story" is perform and saying at once.
  const isSaying = verbsOfSpeech.has(verb);
  // A returned verb has an action kind, is a verb of speech, or both, so callers needn't handle a
  // result with neither.
  return actionKind || isSaying ? { verb, actionKind, isSaying } : undefined;
}
