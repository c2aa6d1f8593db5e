/*
 * Finds out which deed a clause such as "grab the lamp" stands for, from its first word and, for
 * idioms, the words after it. The lists of verbs are turned into a map once, when the module
 * loads; baseOf brings a written form back to a verb in that map or among the verbs of saying.
 * verbOf puts these together: it turns down abuse, then tries the idioms, then the single verb.
 * Clauses are expected in small letters and without the "I" in front.
 */
import type { Done, Moment } from '../../world/story';

/** What people write that they do, in the simple form of the verb. The first list that has a verb counts. */
const deeds: Partial<Record<Done, string>> = {
  go: 'go walk run step enter cross ride swim head return descend march hurry sprint move approach follow sail row drive wander crawl tiptoe stumble',
  leave: 'leave quit flee escape exit',
  look: 'look peek peep gaze squint spy watch search examine inspect study read stare peer check scan glance observe smell sniff count explore investigate notice',
  listen: 'listen eavesdrop',
  take: 'take grab pick snatch catch lift collect keep borrow get fetch gather carry',
  steal: 'steal pocket rob pinch nick swipe',
  give: 'give hand offer pass lend pay show bring feed return',
  open: 'open unlock push pull unwrap uncover lift',
  break: 'break smash destroy tear rip cut snap crush shatter wreck chop',
  burn: 'burn ignite torch light',
  climb: 'climb scale clamber',
  jump: 'jump leap dive swing hop vault',
  hide: 'hide sneak creep duck crouch slip dodge',
  throw: 'throw toss drop hurl chuck fling spill splash',
  fight:
    'fight attack hit punch stab shoot kick strike kill slash tackle slap shove strangle choke murder bite headbutt beat slay behead stomp',
  touch: 'touch stroke pat poke tickle lick feel rub press',
  embrace: 'hug kiss embrace cuddle hold',
  help: 'help comfort heal save rescue support bandage forgive protect free untie',
  make: 'make build cook bake mend fix repair sew knit brew invent craft',
  write: 'write draw sign scribble sketch paint',
  eat: 'eat taste swallow chew nibble devour',
  drink: 'drink sip pour gulp',
  rest: 'sleep nap rest doze',
  sit: 'sit stand kneel lean',
  wait: 'wait pause stay breathe freeze',
  perform: 'dance sing play whistle hum juggle twerk moonwalk',
  laugh: 'laugh giggle chuckle grin smile smirk snort',
  cry: 'cry weep sob',
  gesture: 'nod shrug wink wave bow sigh frown point curtsey blush salute shake blink yawn clap',
  think: 'think remember wonder consider imagine ponder',
  pretend: 'pretend lie bluff cheat fake',
  phone: 'phone text google dial tweet',
  magic: 'teleport transform summon levitate vanish respawn disappear',
  stop: 'unplug disconnect silence mute deactivate extinguish',
  shout: 'shout scream yell howl roar bark call',
  do: 'clean wash sweep plant dig bury put use turn set start stop try tie close shut lock knock ring wear aim spin bend order knit order hang switch fill empty shake reach find meet join win lose change begin finish wrap bribe trade buy sell pray meditate spit dress shave drag hammer tap measure weigh',
};

/**
 * From each verb to its one deed. A verb may stand in several lists and the first keeps it: "lift"
 * is under both take and open, and counts as take. Moving a list therefore changes what its shared
 * verbs mean.
 */
const doing = new Map<string, Done>();
for (const [deed, verbs] of Object.entries(deeds) as [Done, string][])
  for (const verb of verbs.split(' ')) if (!doing.has(verb)) doing.set(verb, deed);

/**
 * A moment is a deed when it has a list of verbs above, so a new deed needs a list before it is
 * recognised here.
 */
export const isDeed = (moment: Moment): moment is Done => moment in deeds;

/** Verbs that mean something else with the words after them. */
const idioms: [RegExp, Done][] = [
  [
    /^(?:go|run|walk|drive|sail|swim|head|get) (?:home|away|off|back home|out of here|back to (?:bed|sleep))\b/,
    'leave',
  ],
  [/^(?:walk|storm|run|go|get|back) out\b|^give up\b|^turn (?:back|around and (?:leave|go))/, 'leave'],
  [
    /^(?:go|get) to (?:sleep|bed)\b|^(?:fall asleep|lie down|lay down|close my eyes|take a (?:nap|rest|break))\b/,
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
    /^(?:take|pull|get|check|use|look for|look at|grab) (?:out )?my (?:cell ?|mobile )?phone\b|^(?:call|ring) (?:the (?:police|cops|army|fire brigade|doctor)|my (?:mum|mom|mother|dad|lawyer|boss|wife|husband|sister|brother)|911|999|112|an ambulance|a (?:taxi|cab|lawyer)|for an ambulance)\b|^take a (?:selfie|photo|picture)\b/,
    'phone',
  ],
  [/^(?:take|hold|grab|squeeze) (?:\w+ )?(?:hands?)\b/, 'embrace'],
  [
    /^(?:turn|change|transform) (?:myself )?into\b|^become a\b|^cast\b|^wake up\b|^use my (?:\w+ )?(?:powers?|magic|force)\b|^snap my fingers\b|^fly\b|^grow wings\b|^travel (?:back )?(?:in|through) time\b|^(?:stop|freeze) time\b|^win the\b/,
    'magic',
  ],
  [/^set (?:.* )?(?:fire|alight)\b|^light (?:.* )?on fire\b/, 'burn'],
  [/^(?:turn|switch|shut|blow|put|power|cut) (?:[\w' ]{0,30} )?(?:off|out)\b/, 'stop'],
  [
    /^leave (?:an?|the|some|my|him|her|them|it) (?!(?:room|house|building|place|town|city|party|table|boat|train|car|shop|others?|door)\b)\p{L}/u,
    'give',
  ],
  [
    /^(?:put|pour|tip|empty|throw|spit) .{0,40}\b(?:on|over|down|at|in) (?:his|her|your|their|\p{L}+'s) (?:neck|head|face|lap|back|shirt|feet|foot|hair)\b/u,
    'fight',
  ],
  [/^hold (?:it|this|that|the|on to)\b/, 'take'],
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

/** Saying is no deed: what is said is read by itself. */
const saying = new Set(
  'say tell ask answer reply murmur mutter whisper explain promise swear agree refuse admit demand add insist suggest beg thank apologise apologize compliment insult flirt joke greet argue complain confess'.split(
    ' ',
  ),
);
/** After "I" these tell how somebody is, not what they do. */
const being =
  /^(?:live|work|come|came|seem|meant|thought|knew|felt|wanted|hoped|liked|loved|hated|heard|saw|forgot|am|was|were|be|been|have|had|has|can|could|would|should|may|might|must|did|do|does|don|know|feel|need|hope|guess|mean|like|love|hate|believe|trust|understand|see|hear|want|wish|prefer|suppose|care|never|always|also|really|not|no|will|ll|won|just|still|only|used|got)$/;

/**
 * True for verbs of saying as well, since neither kind is something that is done. It looks at the
 * word as written, without baseOf.
 */
export const isState = (verb: string) => being.test(verb) || saying.has(verb);

/** Said or thought, and no deed, whatever their first word is. */
const abuse =
  /^(?:(?:go|carry|move|get) on$|save (?:the |my )?(?:game|progress)|(?:think|remember|wonder|imagine) (?:i|we|you|he|she|it|they|that|this|there|so|if|what)\b|shut up|piss off|fuck|get lost|go (?:away|to hell)|bite me|kiss my|eat (?:shit|my shorts)|drop dead|(?:get|got) (?:here|there|it|lost|ready|bored|married|hurt))\b/;

/**
 * Forms that no cutting of endings would bring back. Each value must itself be a verb known as a
 * deed or as saying, or baseOf passes over it. An entry also lets a word through in verbOf
 * although it is listed as a state, as with "got".
 */
const irregular: Record<string, string> = {
  went: 'go',
  ran: 'run',
  took: 'take',
  gave: 'give',
  sat: 'sit',
  stood: 'stand',
  held: 'hold',
  threw: 'throw',
  drew: 'draw',
  left: 'leave',
  got: 'get',
  found: 'find',
  kept: 'keep',
  made: 'make',
  told: 'tell',
  said: 'say',
  shook: 'shake',
  broke: 'break',
  rode: 'ride',
  swam: 'swim',
  hid: 'hide',
  crept: 'creep',
  bent: 'bend',
  brought: 'bring',
  caught: 'catch',
  lay: 'rest',
  stole: 'steal',
  struck: 'strike',
  wrote: 'write',
  began: 'begin',
  ate: 'eat',
  drank: 'drink',
  slept: 'sleep',
  sang: 'sing',
  lying: 'lie',
};

/**
 * Verbs of saying count too, so that "told" can be brought back to "tell" although it has no deed.
 */
const isKnown = (verb: string) => doing.has(verb) || saying.has(verb);

/** Players also write "walks over" and "walked over". */
export function baseOf(verb: string): string {
  // A known verb is returned before any ending is cut, so "press" and "toss" keep their "s".
  if (isKnown(verb)) return verb;
  // The first candidate that is a known verb wins. "pushes" fails as "pushe" and succeeds as
  // "push"; "grabbed" fails as "grabb" and "grabbe", and the last rule, which undoes the doubled
  // letter, finds "grab".
  const bases = [
    irregular[verb],
    verb.replace(/ie[sd]$/, 'y'),
    verb.replace(/s$/, ''),
    verb.replace(/es$/, ''),
    verb.replace(/ed$/, ''),
    verb.replace(/d$/, ''),
    verb.replace(/(.)\1ed$/, '$1'),
  ];
  // A word that leads to nothing known comes back unchanged. A result equal to the input therefore
  // means a known plain form or an unknown word, and callers that compare the two can't tell
  // which.
  return bases.find(base => base && base !== verb && isKnown(base)) ?? verb;
}

export interface Verb {
  /**
   * The plain form, as baseOf gives it, not the word that was written.
   */
  verb: string;
  /**
   * Left out for a verb of saying that has no idiom; isSaying is then true, as verbOf returns
   * nothing when both are lacking.
   */
  deed?: Done;
  /**
   * May be true beside a deed: "say nothing" is an idiom for wait, and "say" is still a verb of
   * saying.
   */
  isSaying: boolean;
}

/** What "grab the lamp" does. Nothing, when its first word is no verb that is surely understood. */
export function verbOf(clause: string): Verb | undefined {
  const [first = '', ...rest] = clause.split(' ');
  // Tested on the words as written, before the verb is brought to its plain form. So "go away"
  // gives nothing, while "went away" passes and is read as leave.
  if (abuse.test(clause)) return undefined;
  const verb = baseOf(first);
  // The idioms are written with plain forms, so "took a seat" has to become "take a seat" before
  // it can be found as sit.
  const whole = [verb, ...rest].join(' ');
  // Idioms come before the single verb, or "take a nap" would be read as take instead of rest.
  const idiom = idioms.find(([words]) => words.test(whole))?.[1];
  // A word that tells of a state is no deed by itself, but an idiom overrules that: "have a seat"
  // is sit although "have" is such a word. "got the lamp" goes on as "get", which is take.
  if (!idiom && being.test(first) && !irregular[first]) return undefined;
  const deed = idiom ?? doing.get(verb);
  const isSaying = saying.has(verb);
  // A first word that is neither a deed nor saying gives undefined, so callers can tell "not
  // understood" from a clause that was read.
  return deed || isSaying ? { verb, deed, isSaying } : undefined;
}
