import type { Asked, Done, Moment, Said, Stance, Topic } from '../../world/story';
import { momentAbroad } from './abroad';
import { isBeing, type Thing, thingIn } from './nouns';
import { plainText } from './plain';
import { isQuestion, type Question, questionIn } from './questions';
import { isNoise, remarkIn } from './remarks';
import { echoOf } from './short';
import { topicOf } from './topics';
import { isDeed, isState, verbOf } from './verbs';
import { wordsOf } from './words';

export { languageOf } from './language';
export { newcomerIn } from './newcomer';
export { plainText } from './plain';
export { verbOf } from './verbs';
export { callsFor, isAkin, tellingWords, wordsOf } from './words';

/** What a player's message does, as far as the storyteller can tell. */
export interface Reading {
  /** The message in plain signs and small letters. */
  text: string;
  /** The words that carry its meaning. */
  words: Set<string>;
  deed?: Done;
  /** The verb of the deed: "climb". */
  verb?: string;
  /** Whether the deed is done to a person: "I push her". */
  isToSomebody: boolean;
  isSaidFirst: boolean;
  /** Whether the message calls somebody here by name first: "Ilse, who is that?" */
  isAddressed: boolean;
  /** What is said, or asked. */
  talk?: Said | Asked;
  isQuestion: boolean;
  /** The question by itself: "Why did I wake up?" in "No toast. Why did I wake up?" */
  question?: string;
  /** What every player asks or says sooner or later. */
  topic?: Topic;
  stance: Stance;
  /** The first thing that is named, if it is surely one. */
  noun?: string;
  /** Words that an answer may take up, where they were surely understood. */
  slots: Partial<Record<Slot, string>>;
}

/** What a question begins with; "Hello, Ilse, who is that?" asks the same as "Who is that?" */
const asking =
  "(?:who|whose|what|where|when|why|how|which|is|are|was|were|do|does|did|can|could|will|would|should|have|has|isn't|aren't|don't|didn't)";

/** {thing}, {said}, {more}, {less}, {yes}, {no}, {echo} and {did} in a phrase. */
export type Slot = 'thing' | 'said' | 'more' | 'less' | 'yes' | 'no' | 'echo' | 'did';

const stances: Partial<Record<Moment, Stance>> = {
  fight: 'threat',
  threat: 'threat',
  insult: 'threat',
  burn: 'threat',
  break: 'threat',
  embrace: 'kind',
  help: 'kind',
  give: 'kind',
  thank: 'kind',
  sorry: 'kind',
  praise: 'kind',
  agree: 'agree',
  refuse: 'refuse',
  leave: 'refuse',
  doubt: 'refuse',
  odd: 'odd',
  joke: 'odd',
  crude: 'odd',
  magic: 'odd',
};

/** "I want to go", "I'll go", "let me go" and "I go" are the same to whoever stands by. */
const willing =
  /^(?:i |we )?(?:(?:'ll|will|'m going to|am going to|'m gonna|gonna|want to|wanna|would like to|'d like to|try to|attempt to|decide to|begin to|start to|have to|need to|must|can|let me|let's|let us|quickly|slowly|carefully|quietly|gently|just|then|simply|suddenly|immediately|now|finally) )+/;

interface Ear {
  /** The language of the message, where it is not English. */
  language?: string;
  isOfStory?: (word: string) => boolean;
  /** Names of the people here, in small letters. */
  people?: readonly string[];
}

/** As people type in a hurry. */
const hasty: Record<string, string> = {
  im: "i'm",
  ive: "i've",
  dont: "don't",
  cant: "can't",
  wont: "won't",
  whats: "what's",
  wheres: "where's",
  hows: "how's",
  thats: "that's",
  youre: "you're",
  u: 'you',
  ur: 'your',
  r: 'are',
  pls: 'please',
  plz: 'please',
  wanna: 'want to',
  gonna: 'going to',
};

export function readMessage(typed: string, { language = 'en', ...ear }: Ear = {}): Reading {
  const text = plainText(typed)
    .toLowerCase()
    .replace(/[a-z]+(?!['a-z])/g, word => (language === 'en' && hasty[word]) || word);
  const quoted = [...text.matchAll(/"([^"]+)"/g)].map(([, inside]) => inside!.trim()).join(' ');
  const calling = new RegExp(
    String.raw`^(?:(?:hi|hello|hey|good (?:morning|evening|afternoon|day))\b[^,.!?]{0,24}[,.!] +|(?:hey |so |ok )?(?:${(ear.people ?? []).join('|') || '-'}) )(?=${asking}\b)`,
  );
  const told = (quoted ? text.replace(/"[^"]*"?/g, ' . ') : text.replaceAll('"', ''))
    .replace(/[*_()[\]]/g, ' . ')
    .trim()
    .replace(calling, '');
  const isAddressed = (ear.people ?? []).some(name => new RegExp(`^(?:hey |so |ok |and )?${name}\\b`).test(text));
  const base = { text, isAddressed, isToSomebody: false, isSaidFirst: false, isQuestion: false, slots: {} };
  if (isNoise(text)) return { ...base, words: new Set(), talk: 'odd', stance: 'odd' };
  if (!/[\p{L}\d?]/u.test(text) || /^(?:i (?:do|say) )?nothing[.! ]*$/.test(text))
    return { ...base, words: new Set(), deed: 'wait', stance: 'wait' };

  const abroad = momentAbroad(language, text);
  if (abroad) return { ...base, ...heardAbroad(abroad), words: wordsOf(text), topic: topicOf(text) };

  const isAboutThemselves = !quoted && ['name', 'elsewhere'].includes(remarkIn(trimmed(told)) ?? '');
  const act = isAboutThemselves ? undefined : deedIn(told, Boolean(quoted), ear);
  const reported = quoted ? undefined : /\b(ask|asks|tell|tells|explain to|say to)\b (?!me\b|us\b)(.+)/.exec(told);
  const isAsked = /^ask/.test(reported?.[1] ?? '');
  const speech = quoted || (act ? besides(told, act) : (reported?.[2] ?? trimmed(told)));
  const talk = speech ? talkIn(speech, isAsked) : undefined;
  const thing = act?.thing ?? (speech ? thingIn(tokens(speech), ear.isOfStory) : undefined);
  const { kind, ...asked }: Partial<Talk> = talk ?? {};
  const moment = kind && kind !== 'speech' ? kind : (act?.deed ?? kind ?? 'speech');
  const isQuestionAsked = Boolean(asked.isQuestion);
  return {
    ...base,
    words: wordsOf(text),
    deed: act?.deed,
    verb: act?.verb,
    isToSomebody: act?.isToSomebody ?? false,
    isSaidFirst: Boolean(act && speech && text.indexOf(speech) < text.indexOf(act.source)),
    talk: kind,
    isQuestion: isQuestionAsked,
    question: isQuestionAsked && speech ? askedIn(speech) : undefined,
    topic: speech ? topicOf(speech) : undefined,
    stance: isQuestionAsked ? 'question' : (stances[moment] ?? (act ? 'wait' : 'speech')),
    noun: thing?.noun,
    slots: {
      thing: thing?.thing,
      did: act?.did,
      said: asked.said ?? thing?.said,
      more: asked.more,
      less: asked.less,
      yes: asked.yes,
      no: asked.no,
      echo: speech && !isQuestionAsked ? echoOf(speech) : undefined,
    },
  };
}

function heardAbroad(moment: Moment): Pick<Reading, 'deed' | 'talk' | 'isQuestion' | 'stance'> {
  const isQuestion = moment === 'question';
  const stance = isQuestion ? 'question' : (stances[moment] ?? (isDeed(moment) ? 'wait' : 'speech'));
  return isDeed(moment) ? { deed: moment, isQuestion, stance } : { talk: moment as Said | Asked, isQuestion, stance };
}

interface Talk extends Omit<Question, 'kind'> {
  kind: Said | Asked;
  isQuestion?: true;
}

/** "Ow. What was that for?" is a question, and so is "What was that for? Ow." */
const askedIn = (speech: string) =>
  speech
    .split(/(?<=[.!?]) +/)
    .filter(sentence => isQuestion(sentence) && (sentence.includes(' ') || /^(?:wh|how)/.test(sentence)))
    .at(-1) ?? speech;

function talkIn(said: string, isAsked: boolean): Talk {
  const speech = askedIn(said);
  const remark = remarkIn(speech);
  if (isAsked || (isQuestion(speech) && (!remark || remark === 'refuse' || remark === 'confide' || remark === 'agree')))
    return { ...questionIn(speech), isQuestion: true };
  const name = remark === 'name' ? /\b(?:is|me|called|name's) (\p{L}+)/u.exec(speech)?.[1] : undefined;
  return { kind: remark ?? 'speech', ...(name && { said: name[0]!.toUpperCase() + name.slice(1) }) };
}

const trimmed = (text: string) => text.replace(/^[\s.,;:]+|[\s.,;:]+$/g, '');

/** What somebody says without quotes, before or after something done: "I sit down. Who are you?" */
function besides(told: string, { source }: Deed): string {
  const rest = trimmed(told.replace(source, ''));
  const remark = remarkIn(rest);
  return isQuestion(rest) || (remark && !/^(?:confide|bored|greet)$/.test(remark)) ? rest : '';
}

/** "I unzip it": with "I" before it and a thing or a direction after it, any word is a deed. */
function anyVerb(clause: string) {
  const [, verb] =
    /^([a-z]{3,}) (?:(?:up|down|out|off|on|in|into|over|at|around|away|back) ?)?(?:the|an?|my|his|her|it|this|that|some)?\b/.exec(
      clause,
    ) ?? [];
  return verb && !isState(verb) && !verbOf(verb) ? { verb, deed: 'do' as const, isSaying: false } : undefined;
}

/** People are not broken or thrown, and things are not fought. */
function directed(deed: Done, isToSomebody: boolean, thing?: Thing): Done {
  if (deed === 'fight' && thing && !isToSomebody) return 'break';
  return isToSomebody && (deed === 'throw' || deed === 'break' || deed === 'burn') ? 'fight' : deed;
}

interface Deed {
  /** The clause that tells it. */
  source: string;
  verb: string;
  deed: Done;
  thing?: Thing;
  isToSomebody: boolean;
  /** "unplug the lamp", where the message says no less and no more. */
  did?: string;
}

/** These reach their thing over another word: "look at the map", "hide behind the door". */
const reaching = new Set<Done>(
  'look listen go leave sit rest hide climb jump wait open perform do'.split(' ') as Done[],
);

/** "I throw it out of the window" does nothing to the window. */
const isMeantBy = (deed: Done, { noun }: Thing, clause: string) =>
  reaching.has(deed) ||
  !new RegExp(
    String.raw`\b(?:in|into|out|at|on|onto|with|from|under|behind|over|through|to|off|of) (?:an?|the|my|this|that|his|her|your|their) (?:\p{L}+ )?${noun}\b`,
    'u',
  ).test(clause);

const tokens = (text: string) => text.match(/[\p{L}\p{N}'-]+/gu) ?? [];

/** The first thing that the message does, as far from speaking as it may stand. */
function deedIn(told: string, isQuoted: boolean, { isOfStory, people = [] }: Omit<Ear, 'language'>): Deed | undefined {
  // "Ilse, sit down" and "You look tired. Sit down." are asked of somebody.
  const isAsked = /^you\b/.test(told) || people.some(name => told.startsWith(`${name},`));
  for (const clause of told.split(/[.!?;:]+|, *|\s-+\s|\s(?=and (?:i |then )?[a-z]+ |(?:so|but|then) i )/)) {
    const bare = clause.trim().replace(/^(?:(?:and|then|so|but|well|ok|okay) )+/, '');
    // "Can we wake him?" wakes nobody.
    if (/^(?:can|could|will|would|should|shall|may|must|do|did|am|are|have) (?:i|we|you|they)\b|^want to\b/.test(bare))
      continue;
    const isI = /^(?:i|we|let's|let me)\b/.test(bare);
    const plain = bare
      .replace(/^(i|we)'(ll|m|d)\b/, "$1 '$2")
      .replace(willing, '')
      .replace(/^(?:i|we) /, '')
      .replace(/^(?:\w+ly )+/, '');
    const isOffer = !isI && /^(?:here )?(?:take|have|borrow|wear|hold) my (?!hand|arm|word)/.test(plain);
    if (isOffer) {
      const thing = thingIn(tokens(plain).slice(1), isOfStory);
      return { source: clause.trim(), verb: 'give', deed: 'give', thing, isToSomebody: false };
    }
    const found = verbOf(plain) ?? (/^(?:i|we) /.test(bare) ? anyVerb(plain) : undefined);
    if (isAsked && !isI) continue;
    if (!found?.deed) {
      // "I tell her that I jump" is told, not done.
      if (found?.isSaying && !isQuoted) return undefined;
      continue;
    }
    const rest = tokens(plain).slice(1);
    // "Give me the key" is asked of somebody; so are "help me" and "show yourself".
    if (!isI && /^(?:me|us|yourself|yourselves)\b/.test(rest.join(' '))) continue;
    if (/'(?:ll|m|d)\b/.test(bare.slice(0, 6)) && rest.includes('you') && found.deed !== 'give') continue;
    const named = thingIn(rest, isOfStory);
    const thing = named && isMeantBy(found.deed, named, plain) ? named : undefined;
    const isToSomebody =
      /^(?:at )?(?:you|him|her|them|everybody|everyone|(?!it |this |that |some)\w+ in the )\b/.test(rest.join(' ')) ||
      people.includes(rest[0] ?? '') ||
      /\b(?:on|at|over) (?:him|her|them|you|everybody|everyone)\b/.test(rest.join(' ')) ||
      rest.some((word, i) => /^(?:on|at|over)$/.test(word) && people.includes(rest[i + 1]?.replace(/'s$/, '') ?? '')) ||
      Boolean(thing && isBeing(thing.noun));
    const deed = directed(found.deed, isToSomebody, thing);
    const [, first, particle = ''] =
      /^(\p{L}+)( (?:up|down|off|on|out|over|away|open))? (?:an?|the|my|this|that|some)\b/u.exec(plain) ?? [];
    const isPlain = isI && thing && first === found.verb && plain.includes(`${first}${particle} ${thing.said}`);
    const did = isPlain ? `${first}${particle} ${thing.thing}` : undefined;
    return { source: clause.trim(), verb: found.verb, deed, thing, isToSomebody, did };
  }
  return undefined;
}
