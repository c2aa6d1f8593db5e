import type { Stance, Topic } from '../world/story';
import { topicOf } from './topics';

/** What a player's message does, as far as the storyteller can tell. */
export interface Reading {
  text: string;
  stance: Stance | 'act';
  /** What kind of doing it is, when something is done. */
  deed?: Deed;
  /** The player's own sentence, turned to "you": "climb over the rail". */
  clause?: string;
  /** What it is done to: "the lamp". */
  thing?: string;
  spoken?: string;
  /** What every player asks or says sooner or later. */
  topic?: Topic;
  words: Set<string>;
}

export type Deed = 'go' | 'look' | 'take' | 'open' | 'fight' | 'hide' | 'kind' | 'wait' | 'feel' | 'do';

const deeds: Record<Exclude<Deed, 'do'>, string> = {
  go: 'go walk run step climb jump leave follow enter cross ride swim head return descend crawl march hurry sprint move approach back',
  look: 'look watch search examine inspect study read listen stare peer check scan glance observe feel smell count',
  take: 'take grab pick steal pocket snatch catch lift collect keep hold carry accept borrow',
  open: 'open unlock break push pull force kick pry press untie smash ring knock',
  fight: 'attack hit punch stab shoot fight strike kill slash tackle throw charge threaten slap shove draw swing',
  hide: 'hide sneak creep duck crouch wait slip dodge avoid',
  kind: 'hug kiss comfort thank help heal feed hand give offer bow forgive embrace wave pat',
  wait: 'wait sit stand rest sleep breathe pause stay lie kneel',
  feel: 'laugh cry smile sigh shrug nod wink blush shiver grin weep sob giggle frown scream groan tremble',
};

const deedOf = new Map<string, Deed>();
for (const [deed, verbs] of Object.entries(deeds) as [Deed, string][])
  for (const verb of verbs.split(' ')) if (!deedOf.has(verb)) deedOf.set(verb, deed);

const otherVerbs = new Set(
  'say tell ask call shout whisper try start begin make put set use play sing dance write draw paint cook eat drink pour tie drop let bring show point shake decide think remember pretend lie answer reply explain promise swear refuse agree slam accuse lean reach touch brush wipe close shut lock unlock hang wear wrap build fix repair spin bend slow stop keep find meet join order bake flirt curtsey joke knit drive steer fly pilot aim kick pass score dive'.split(
    ' ',
  ),
);

const common = new Set(
  'the and you your with for from that this what who where when why how are was will would could should have has had not but about into out over then them they him her his its just like want some any can all there here does did one been more than very him she our we us it is am be do to of in on at as so if or an a i my me no yes came come only'.split(
    ' ',
  ),
);

/** The words that carry the message's meaning, in lower case. */
export function wordsOf(text: string): Set<string> {
  const found = text.toLowerCase().match(/[\p{L}\p{N}']{3,}/gu) ?? [];
  return new Set(found.filter(word => !common.has(word)));
}

/** "love" and "loves", "lamp" and "lamps". */
export function isAkin(one: string, other: string): boolean {
  const [long, short] = one.length >= other.length ? [one, other] : [other, one];
  return long === short || (short.length >= 4 && long.startsWith(short) && long.length - short.length <= 3);
}

/** How many entries of a list such as "lamp|who are you" a message calls for: words by their beginnings, phrases whole. */
export function callsFor(keys: string | undefined, words: Set<string>, text = ''): number {
  let hits = 0;
  for (const key of keys?.toLowerCase().split('|') ?? []) {
    // Some languages write no spaces between words.
    if (key.includes(' ') || /[\u3040-\u9fff]/.test(key)) {
      if (text.toLowerCase().includes(key)) hits += 2;
      continue;
    }
    for (const word of words) if (isAkin(word, key)) hits++;
  }
  return hits;
}

export function readMessage(text: string): Reading {
  const spoken =
    [...text.matchAll(/["“«„]([^"”»“]+)["”»“]/g)].map(([, inside]) => inside!.trim()).join(' ') || undefined;
  const reported = spoken ? undefined : /\b(asks?|tells?|demands?)\b (.{8,})/i.exec(text);
  const isAsked = reported && !/^tell/i.test(reported[1]!);
  const reading: Reading = {
    text,
    spoken: spoken ?? reported?.[2],
    stance: 'speech',
    topic: topicOf(spoken ?? text),
    words: wordsOf(spoken ?? text),
  };
  if (isOdd(text)) return { ...reading, stance: 'odd' };

  // Shouting is for the people in the story, not for its prose.
  const told = (text === text.toUpperCase() ? text.toLowerCase() : text)
    .replaceAll('’', "'")
    .replace(/["“«„][^"”»“]*["”»“]?/g, ' ')
    .replace(/[*_()]/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();
  const act = actIn(told);
  const stance = stanceOf(spoken ?? (act ? told.replace(act.source, '').replace(/^[\s.,;!]+/, '') : text));
  if (!act) return { ...reading, stance: isAsked && stance === 'speech' ? 'question' : stance };
  const { source: _, ...deed } = act;
  const done = deed.deed === 'fight' ? 'threat' : deed.deed === 'kind' ? 'kind' : deed.deed === 'wait' ? 'wait' : 'act';
  return { ...reading, ...deed, stance: stance === 'speech' || stance === 'wait' ? done : stance };
}

function stanceOf(text: string): Stance {
  const plain = text
    .toLowerCase()
    .replaceAll('’', "'")
    .replace(/^[¿¡\s]+/, '')
    // "You know that?" and "So what?" want no answer.
    .replace(/(?:[,.] *)(?:you know(?: that)?|right|okay?|so what|huh|eh|isn't it|don't you think)\?\s*$/, '')
    .trim();
  if (!plain || /^(\.+|…)$|\b(say|do) nothing\b|\b(stay|keep|remain) (silent|quiet)\b/.test(plain)) return 'wait';
  if (
    /[?？]\s*$|か。?\s*$/.test(plain) ||
    /^(tell me|who|what|where|when|why|how|is|are|do|does|did|can|could|will|would|should)\b/.test(plain)
  )
    return 'question';
  if (/^いいえ|^いや|^(nein|nunca|no|nope|never|nah|i won't|i refuse|i can't|don't|not)\b/.test(plain)) return 'refuse';
  if (/\b(kill|hurt|die|destroy|shut up|i hate|threaten|or else)\b/.test(plain)) return 'threat';
  if (
    /^はい|^うん|^sí|^(claro|vale|ja|gut|yes|yeah|yep|ok|okay|sure|fine|of course|deal|agreed|alright|all right|let's|i will|i'll)\b/.test(
      plain,
    )
  )
    return 'agree';
  if (/\b(?:don't|never|can't) (?:trust|believe|like)\b/.test(plain)) return 'refuse';
  if (/\b(thank|thanks|sorry|love|trust|beautiful|brave|proud|are you all right|are you okay)\b/.test(plain))
    return 'kind';
  return 'speech';
}

/** Keyboard noise, laughter and symbols: people in a story need something to say to that too. */
function isOdd(text: string): boolean {
  const letters = text.match(/\p{L}+/gu) ?? [];
  if (!letters.length) return !/^\s*[.…?!\d]*\s*$/.test(text);
  if (/^\s*(lol|lmao|rofl|haha+|hehe+|xd|uwu|owo|bruh|meow|test(ing)?)\b[\s.!]*$/i.test(text)) return true;
  if (!/^[\p{Script=Latin}]+$/u.test(letters.join(''))) return false;
  const noise = letters.filter(
    word => word.length > 3 && (/[^aeiouyáéíóúäöüàèâêôî]{5,}/i.test(word) || /(.)\1{3,}/.test(word)),
  );
  return noise.length > letters.length / 2;
}

const turned: Record<string, string> = {
  "i'm": "you're",
  "i've": "you've",
  "i'll": "you'll",
  "i'd": "you'd",
  i: 'you',
  my: 'your',
  mine: 'yours',
  me: 'you',
  myself: 'yourself',
  am: 'are',
};

/** "I", "my" and "me" as the story says them to the player. */
export const toYou = (text: string) =>
  text.replace(/\b(i'm|i've|i'll|i'd|i|my|mine|myself|me|am)\b/gi, word => turned[word.toLowerCase()]!);

type Act = Pick<Reading, 'clause' | 'thing'> & { deed: Deed; source: string };

const speaking =
  /^(say|tell|ask|call|shout|whisper|answer|reply|murmur|mutter|explain|promise|swear|think|know|feel|want|need|hope|guess|mean|like|love|hate|am|was|have|had|can|could|would|should|did|do|don|remember|agree|refuse)$/;

/** The first thing that the message does, as far from speaking as it may stand in its sentence. */
function actIn(told: string): Act | undefined {
  for (const source of told.split(/[.!?;\n]+|,\s*|\s-+\s|\s(?=and (?:i |then )?[a-z]+ |(?:so|but|then) i )/i)) {
    const act = actOf(source.trim());
    if (act) return act;
  }
  return undefined;
}

function actOf(source: string): Act | undefined {
  const match =
    /^(?:(?:and|then|so|but) )*(i |we )?(?:try to |decide to |begin to |start to |slowly |quickly |quietly |carefully |gently |just |then )*([a-z']+)\b(.*)$/i.exec(
      source,
    );
  if (!match) return undefined;
  const [, subject, said, tail] = match as unknown as [string, string | undefined, string, string];
  // "Let's go" and "haven't eaten" are no deeds.
  if (said.includes("'")) return undefined;
  const verb = baseOf(said.toLowerCase());
  const deed =
    idiomOf(verb, tail) ??
    deedOf.get(verb) ??
    (otherVerbs.has(verb) || (subject && /^[a-z]+$/.test(verb)) ? 'do' : undefined);
  if (verb === said.toLowerCase() && /ed$/.test(verb)) return undefined;
  // "I will help you" is something said to somebody here, not something done.
  if (!deed || speaking.test(verb) || /^(will|ll|won|may|might|must|never|always|also|really)$/.test(verb))
    return undefined;
  if (/\b(you|your)\b/i.test(tail)) return undefined;
  const rest = tail.trim();
  const clause = toYou(`${verb} ${rest}`.trim()).replaceAll("'", '’');
  const thing =
    /\b((?:the|a|an|my|his|her|their|this|that) (?:[a-z-]+ )?[a-z-]+?)(?=$| (?:and|with|to|from|in|on|at|into|out|over|under|off|for|before|behind|until|while|so|then|as|by|near|next)\b)/i.exec(
      rest,
    );
  return {
    deed,
    source,
    clause: clause.split(' ').length <= 13 ? clause : undefined,
    thing:
      thing && !/^(?:my|his|her|their)\b|\b(?:one|person|way|time|hand)$/i.test(thing[1]!)
        ? thing[1]!.toLowerCase()
        : undefined,
  };
}

/** Taking a step, a seat or out a phone is not taking something. */
function idiomOf(verb: string, tail: string): Deed | undefined {
  if (!/^(?:take|hold|keep|lift|pick|give|carry)$/.test(verb)) return undefined;
  if (/^ .*\block/.test(tail)) return 'open';
  if (/^ (?:a|another|one|two|some|my)? ?(?:\w+ )?steps?\b/.test(tail)) return 'go';
  if (/^ (?:a |one )?(?:\w+ )?(?:look|glance)\b/.test(tail)) return 'look';
  if (/^ (?:a |my )?(?:\w+ )?(?:breath|seat|nap|break|moment)\b/.test(tail)) return 'wait';
  return /^ (?:out|off|back|still|on|quiet)\b|^ (?:up|out) (?:my|a|one) (?:hand|finger|arm)/.test(tail)
    ? 'do'
    : undefined;
}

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
  came: 'come',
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
  lay: 'lie',
  stole: 'steal',
  struck: 'strike',
  wrote: 'write',
  began: 'begin',
  thought: 'think',
  knew: 'know',
  felt: 'feel',
};

/** Players also write "walks over" and "walked over": the verb as the story tells it. */
function baseOf(verb: string) {
  const known = (word: string) => deedOf.has(word) || otherVerbs.has(word) || speaking.test(word);
  if (known(verb)) return verb;
  const bases = [
    irregular[verb],
    verb.replace(/ie[sd]$/, 'y'),
    verb.replace(/e?s$/, ''),
    verb.replace(/s$/, ''),
    verb.replace(/ed$/, ''),
    verb.replace(/d$/, ''),
    verb.replace(/(.)\1ed$/, '$1'),
  ];
  return bases.find(base => base && base !== verb && known(base)) ?? verb;
}

const COMPANY =
  'friend|brother|sister|cousin|uncle|aunt|mother|father|neighbour|neighbor|teacher|captain|doctor|guide|stranger|girl|boy|man|woman';

/** Whom the player brings into the story: "my old friend Tomas", "a girl called Wren". */
export function newcomerIn(text: string): { name: string; description: string } | undefined {
  const found = new RegExp(
    `\\b((?:my|an?|the)(?: [a-z]+)? (?:${COMPANY}))(?:,? (?:called|named))?,? (\\p{Lu}\\p{Ll}+)`,
    'u',
  ).exec(text);
  return found ? { name: found[2]!, description: `${found[1]!.replace(/^my/, 'The player’s')}.` } : undefined;
}
