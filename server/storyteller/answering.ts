import { literally } from '@/helpers/text/literally';
import { table } from '../kit/table';
import { idOf } from '../world/ids';
import type { Common, Done, Moment, Roll, Topic } from '../world/story';
import { takeUpAbroad } from './answeringAbroad';
import { createChance } from './chance';
import { isGone, isNeeded } from './facts';
import { knownGift, knownToOthers, rememberedOf, storyOfDeed, storyOfTalk, whoIs } from './knowing';
import { answerWritten, inOrder, madeUp, nameOfOthers, spokenOf } from './madeUp';
import { portraitFor } from './media';
import { moveWritten } from './moves';
import { calledName, genderOf, isSpokenOf, namesOf } from './names';
import { isFragment, type Page } from './page';
import { asDoneBy, asWritten, isDeadly, momentOf, plainDeed } from './plainly';
import { baseOf, isBeing, isProverbial, isVerb, newcomerIn, type Part, type Reading, wordsOf } from './reading';
import { answersTo } from './reading/short';
import { fittingIn, isFeared, keptIn, type Settled, standingIn, toldIn } from './settled';
import { createCharacter } from './tools';
import type { Heard } from './ways';
import { askIn } from './wondering';
import { speaks } from './words';
import { toStranger } from './words/strangers';

/** What the dice decide when somebody dares it, what it is called on their card, and what comes of failing. */
const dares: Partial<Record<Done, [string, string]>> = {
  climb: ['Get up there', 'You get halfway, and come down again faster.'],
  jump: ['Make the jump', 'You land short of it, on your hands and knees.'],
  steal: ['Take it unseen', '{Who} has seen your hand, and looks at it until you take it back.'],
  hide: ['Stay unseen', '{Who} looks straight at you.'],
  fight: ['Land the blow', '{Who} steps aside, and you hit the air.'],
  pretend: ['Be believed', '{Who} does not believe a word of it.'],
};

/** As many parts of a message get more than a plain sentence. */
const MOST_ANSWERS = 3;

type Dice = (roll: Roll) => boolean;

/** Everything that the player did, said or asked is taken up, one after another. True or false where dice decided it. */
export function takeUp(page: Page, heard: readonly Heard[], roll: Dice): boolean | undefined {
  if (page.abroad) explain(page);
  if (page.abroad || page.language !== 'en') {
    takeUpAbroad(page, heard);
    return undefined;
  }
  welcome(page);
  const { whole, words } = page;
  page.think(words.thinks.heard[whole.deed ? 'act' : whole.stance]);
  let dared: boolean | undefined;
  let before = spokenOfBefore(page, heard[0]);
  let answers = 0;
  let isAway = false;
  const told: string[] = [];
  const missing = new Set<string>();
  /** Who has said something that fits anything, and whether it was to a question. */
  const common = new Map<string, boolean>();
  const close = () => {
    if (told.length) page.say(told.splice(0).join(' '));
  };
  const corrected = correction(page, heard);
  if (corrected) return takeUp(page, corrected, roll);
  // Whoever the message calls is spoken to, whichever part of it is told elsewhere.
  let listener = listenerOf(page, page.heard);
  const taken = gathered(
    page,
    heard.filter((one, i) => !isSlight(one, page.heard.length) && !isMore(one, heard[i - 1]) && !isWording(page, one)),
    listener,
  );
  for (const [i, one] of taken.entries()) {
    page.turnTo(one, before, listener);
    // "I'm asking the king. Who are you?" asks him.
    const meant = taken.length > 1 ? meaning.exec(one.part.text)?.[1] : undefined;
    if (meant) page.turnTo({ ...one, part: { ...one.part, to: meant } });
    if (meant || one.part.to || page.isDoneToThem) before = page.who;
    if (meant) continue;
    // Whoever is spoken to first is spoken to until somebody else is called.
    if (!one.reading.deed) listener ??= page.who;
    // Whatever else is said to somebody who isn't there goes unheard too.
    if (isAway && !one.part.to && !one.reading.deed) continue;
    isAway = page.absent !== undefined && !hiding.test(one.part.text);
    // Whoever comes in with the next scene isn't missed.
    if (isAway && page.follows?.includes(calledName(page.absent!))) continue;
    const met = isAway ? page.telling.lore?.meets(page, page.absent!) : undefined;
    if (met) {
      isAway = false;
      told.push(met.text);
      page.join(page.absent!);
      page.turnTo(one, page.who, page.who);
      before = page.who;
      if (met.isAll) continue;
      close();
    }
    if (isAway) {
      if (!missing.has(page.absent!.name)) {
        close();
        page.say(missed(page));
      }
      missing.add(page.absent!.name);
      continue;
    }
    const isLast = i === taken.length - 1;
    // "Who are you? What's your name?" asks once.
    const { topic } = one.reading;
    const last = taken[i - 1];
    if (topic && one.part.isQuestion && last?.part.isQuestion && topic === last.reading.topic && !one.part.to) continue;
    // Dice tell their outcome at once.
    if (one.reading.deed && dares[one.reading.deed]) close();
    const hasTold = page.isAnswered;
    page.about = before;
    const found = answer(page, one, answers < MOST_ANSWERS || isLast, roll);
    // Whoever has answered is who the next question is for.
    if (((one.part.isQuestion && !one.part.to) || found.isBidden) && !page.who.isSilent) listener = page.who;
    // Nobody says “I see” and then answers, or “No” twice.
    const isAsked = one.part.isQuestion;
    const isSameListener = ({ part }: Heard) => part.isQuestion && (!part.to || part.to === one.part.to);
    const isIdle =
      // Whoever has just answered doesn't say next that they don't know.
      (found.isVague && page.isAnsweredNext) ||
      // "There’s nobody up there" needs no “Yes” behind it.
      (found.isCommon && isAsked && hasTold && !one.part.to && taken[i - 1]?.part.isQuestion) ||
      (found.isCommon &&
        (common.get(page.who.name) === isAsked ||
          (!isAsked && (common.has(page.who.name) || taken.slice(i + 1).some(isSameListener)))));
    if (found.isCommon && !isIdle) common.set(page.who.name, isAsked);
    const result = isIdle ? {} : found;
    if (result.isSpoken) close();
    if (result.text) told.push(page.fill(result.text));
    if (result.isSpoken) close();
    if (result.isAnswer) answers++;
    dared ??= result.dared;
  }
  close();
  return dared;
}

/** What becomes of words for somebody who isn't there: whoever is there has heard them. */
function missed(page: Page): string {
  const { who, absent, memory, words } = page;
  const hasMet = absent !== undefined && isSpokenOf(absent, memory.all);
  if (page.reading.deed && hasMet) return page.fresh(words.away) ?? '{Absent} is not here.';
  return (hasMet && !who.isSilent ? page.fresh(words.gone) : undefined) ?? '{Absent} is not here.';
}

/** Somebody who writes in another language than the story's is told once how far that is understood. */
function explain(page: Page) {
  const note = speaks(page.language) ? page.words.outside.abroad : toStranger(page.language);
  if (!page.memory.mentioned(note)) page.note = note;
}

/** "I meant the king", and nothing else: what was said before is said to him. */
function correction(page: Page, heard: readonly Heard[]): Heard[] | undefined {
  const name = heard.map(({ part }) => meaning.exec(part.text)?.[1] ?? (part.text ? undefined : part.to)).find(Boolean);
  if (!name || heard.some(({ part }) => part.text && !meaning.test(part.text))) return undefined;
  const before = page.before();
  return before.length ? before.map(({ part, reading }) => ({ reading, part: { ...part, to: name } })) : undefined;
}

const meaning =
  /^(?:no )?i (?:mean|meant|said|ask(?:ed)?|(?:talk|speak) to|was talking to|am talking to|'m talking to) (?:to )?((?:the |mr |mrs )?\p{L}+(?: \p{L}+)?)$/u;

/** How the player frames what they say: "I say back". */
const framing =
  /^(?:i )?(?:say|ask|reply|answer|whisper|shout|call|mutter|tell (?:him|her|them))(?: (?:back|out|softly|quietly|loudly|again|to (?:him|her|them)|him|her|them))?$/;
/** "You sank her boat, didn't you?" asks one thing. */
const tagged =
  /^(?:isn't|aren't|wasn't|weren't|don't|doesn't|didn't|haven't|hasn't|can't|won't|wouldn't) (?:it|you|he|she|they|we|i)$/;
const slight =
  /^(?:and|also|wait|no wait|no thanks|no thank you|yes please|honestly|here|now|you know|please|look|shh|hello|hi|hey|excuse me|ow|ouch|sir|ok so)$/;

/** "Did you love him? The old prince" only says who was meant. */
const isMore = ({ part }: Heard, before: Heard | undefined) =>
  // "Who did it, you or them?"
  (before?.part.isQuestion === true && /^(?:you|me|him|her|them|us) or \p{L}+$/u.test(part.text)) ||
  (before?.part.isQuestion === true &&
    !part.isQuestion &&
    !part.isQuoted &&
    /^(?:the|my|your|his|her|their) /.test(part.text) &&
    isFragment(part.text.replace(/^(the|my|your|his|her|their) \p{L}+ (?=\p{L}+$)/u, '$1 ')));

/** "Yes", "ok" and "hello" go with whatever else was said. */
const isSlight = ({ part, reading }: Heard, count: number) =>
  count > 1 &&
  (slight.test(part.text) ||
    /^(?:come on|hang on|hold on|wait)(?: a (?:sec|second|minute|moment))?$/.test(part.text) ||
    // "A one, a two"
    /^(?:and )?(?:a )?one(?:,? (?:a |and )?(?:two|three|four))*$/.test(part.text) ||
    (part.isQuestion && tagged.test(part.text)) ||
    (part.isQuestion && /^(?:sorry|ok|okay|right|yes|no|please|huh|eh)$/.test(part.text)) ||
    /^(?:i )?(?:see|find out|watch) (?:what|if|whether|how)\b/.test(part.text) ||
    framing.test(part.text) ||
    (!part.isQuestion &&
      /^(?:agree|greet|joke|odd|bored|refuse)$/.test(reading.talk ?? '') &&
      part.text.split(' ').length < 3));

/** "Write back: who are you?" asks nobody aloud. */
const isWording = ({ heard }: Page, one: Heard) => {
  const place = heard.indexOf(one);
  const written = heard.slice(0, place).findLast(({ part }) => part.isWording);
  if (!written?.reading.deed) return false;
  // Whatever is asked after that is written too.
  return written.part.sentence === one.part.sentence || (one.part.isQuestion && !one.part.to);
};

const isSaying = ({ part, reading }: Heard) => !part.isQuestion && !part.isRefused && (part.isQuoted || !reading.deed);

/** How much a remark says: news and feelings come last. */
const weightOf = ({ reading: { talk, topic } }: Heard) =>
  (talk && /^(?:speech|claim|wow|greet|agree)$/.test(talk) ? 0 : 1) + (topic ? 1 : 0);

/** Whoever the whole message is said to, where it calls one person and nobody else. */
function listenerOf(page: Page, heard: readonly Heard[]): Page['who'] | undefined {
  const called = new Set<Page['who']>();
  for (const one of heard) {
    if (!one.part.to) continue;
    page.turnTo(one);
    if (page.called) called.add(page.called);
  }
  return called.size === 1 ? [...called][0] : undefined;
}

/** Whoever the message has turned to in what is told elsewhere: "Sit the old man down. What's your name?" */
function spokenOfBefore(page: Page, first: Heard | undefined): Page['who'] | undefined {
  let before: Page['who'] | undefined;
  for (const one of page.heard.slice(0, Math.max(0, first ? page.heard.indexOf(first) : 0))) {
    page.turnTo(one, before);
    if (one.part.to || page.isDoneToThem) before = page.who;
  }
  return before;
}

/** Whether the story itself has something to say to it: that is what it was waiting for. */
function isAwaited(page: Page, one: Heard, listener: Page['who'] | undefined): boolean {
  page.turnTo(one, undefined, listener);
  return storyOfTalk(page) !== undefined || moveWritten(page, one.part) !== undefined;
}

/** Of several things said in a row one is answered, as people do who have listened to the end. */
function gathered(page: Page, heard: readonly Heard[], listener: Page['who'] | undefined): Heard[] {
  const rows: Heard[][] = [];
  for (const one of heard) {
    const row = rows.at(-1);
    if (row && isSaying(one) && isSaying(row[0]!) && (!one.part.to || one.part.to === row[0]!.part.to)) row.push(one);
    else rows.push([one]);
  }
  return rows.map(row => {
    const worth = (one: Heard) => weightOf(one) + (row.length > 1 && isAwaited(page, one, listener) ? 4 : 0);
    const [{ one: best } = { one: row[0]! }] = row
      .map(one => ({ one, worth: worth(one) }))
      .sort((a, b) => b.worth - a.worth);
    return best.part.to ? best : { ...best, part: { ...best.part, to: row[0]!.part.to } };
  });
}

interface Answer {
  text?: string;
  /** Whether somebody speaks, who needs a paragraph of their own. */
  isSpoken?: boolean;
  isAnswer?: boolean;
  /** Whether it would answer anything of its kind. */
  isCommon?: boolean;
  /** Whether it only says that there is no answer. */
  isVague?: boolean;
  /** Whether somebody did as they were told, who is then spoken to. */
  isBidden?: boolean;
  dared?: boolean;
}

/** What can be said in a few words without the story's own goes unsaid where whoever is meant has no words. */
function answer(page: Page, one: Heard, isFull: boolean, roll: Dice): Answer {
  const given = answered(page, one, isFull, roll);
  const isWordless = page.who.isSilent && /“[^“”]*” says \{who\}/i.test(given.text ?? '');
  return isWordless
    ? {
        ...given,
        text: page.fresh(page.who.does) ?? (page.who.name === 'It' ? 'It does not answer.' : '{Who} looks at you.'),
      }
    : given;
}

/** "Come out, whoever you are!" */
const hiding = /^(?:please )?(?:come out\b(?! with\b| for\b)|show yourself\b)/;

/** "I shout hello at the dark" */
const greeting = /^(?:hello|hi|hey)(?: back| out)? (to|at|into) (it|the \p{L}+)$/u;

function answered(page: Page, { part, reading }: Heard, isFull: boolean, roll: Dice): Answer {
  const [, towards, what] = greeting.exec(part.text) ?? [];
  if (what && !page.called && !page.isDoneToThem)
    return { text: `You ${towards === 'to' ? 'say' : 'call'} hello ${towards} ${what}.`, isAnswer: true };
  const moved = part.isQuestion ? undefined : moveWritten(page, part);
  if (moved) {
    page.isAnswered = true;
    return { text: page.use(moved), isSpoken: true, isAnswer: true };
  }
  if (part.isQuoted && !part.isQuestion) return said(page);
  // "Give him back!" is asked of whoever has him.
  if (/^give (?:him|her|it|them) back$/.test(part.text)) return said(page);
  // "Help me get him into the wardrobe" is done by both.
  const shared =
    /^(?:(?:can|could|will) you )?(?:please )?help (?:me |us )(?:to )?(?!with\b|out\b|understand|find out|think|decide)(\p{L}+ .+)$/u.exec(
      part.text,
    )?.[1];
  const together = shared && plainDeed(page.read(`i ${shared}`));
  if (together) return { text: `${together} ${page.fresh(helping) ?? helping[0]}`, isSpoken: true, isAnswer: true };
  const bidden = biddenIn(page, part);
  // Whoever is hidden is called out, and not whoever stands beside the player.
  if (hiding.test(part.text) && !page.called && !page.isDoneToThem)
    return { text: storyOfTalk(page) ?? 'Nobody comes out.', isSpoken: true, isAnswer: true };
  if (/^(?:you (?:go )?first|after you|your turn)$/.test(part.text))
    return { text: '{Who} goes first.', isSpoken: true, isAnswer: true };
  if (bidden) return { ...complied(page, bidden), isBidden: true };
  const wanted = /^(?:i )?(?:ask|order) (?:\p{L}+ )?for ((?:an?|another|some|more) \p{L}.*)$/u.exec(part.text)?.[1];
  const allowed = wanted ? `have ${wanted}` : part.isQuestion ? permittedIn(part.text) : undefined;
  if (allowed) {
    // "Can I have a plum?" takes one.
    const wish = page.read(
      `i ${allowed
        .replace(/^have (?=(?:an?|some|one|the|another|half|your)\b)/, 'take ')
        .replace(/^see (?=\p{L})/u, 'look at ')
        .replace(/^go (?:back )?to (?:sleep|bed)\b/, 'sleep')}`,
    );
    if (isLeaving(wish)) return left(page, wish);
    const granted = moveWritten(page, { ...part, text: `i ${allowed}` });
    if (granted) return { text: page.use(granted), isSpoken: true, isAnswer: true };
    // What the story has to say to it comes before anybody's leave.
    const own = storyOfTalk(page);
    if (own) {
      page.isAnswered = true;
      return { text: page.use(own), isSpoken: true, isAnswer: true };
    }
    const told = wish.deed && grantable.has(wish.deed) ? plainDeed(wish, true) : undefined;
    if (told) return { text: `“Yes,” says {who}. ${told}`, isSpoken: true, isAnswer: true };
  }
  if (part.isQuestion || /^(?:i )?ask\b/.test(part.text)) return asked(page);
  if (part.isRefused) return { text: refused(page), isSpoken: true, isAnswer: true };
  if (reading.deed && isOwnDeed(page, part) && !promised.test(part.text) && !remembered.test(part.text))
    return done(page, reading.deed, isFull, roll);
  const plain = reading.talk === 'speech' ? written(page) : undefined;
  if (!plain) return said(page);
  return {
    text: [plain, isFull && !page.leadsOn && reaction(page, 'played')].filter(Boolean).join(' '),
    isAnswer: true,
  };
}

/** "Minimum wage, free baps" does nothing: a deed has an "I" or begins its sentence, or goes on with another. */
function isOwnDeed({ heard }: Page, part: Part): boolean {
  if (/^(?:i|i'm|i'll|we|we'll|let's|let me) /.test(part.text) || part.isFirst || part.to) return true;
  const before = heard[heard.findIndex(one => one.part === part) - 1];
  return (
    before === undefined ||
    before.reading.deed !== undefined ||
    before.part.isQuoted ||
    before.part.isQuestion ||
    before.part.text.split(' ').length < 3
  );
}

/** A deed that is told in the player's own words, for want of surer ones. */
const written = ({ part, spelled }: Page): string | undefined =>
  part && !part.to && !part.isQuoted ? asWritten(part.text, spelled) : undefined;

/** What somebody can be allowed to do: nobody wins by being let. */
const grantable = new Set<Done>(
  'go look smell listen take hold touch wear open close sit rest taste eat drink give put write play music perform climb embrace help clean warm swim knock'.split(
    ' ',
  ) as Done[],
);

const isLeaving = ({ deed, clause, text }: Reading) =>
  deed !== undefined && momentOf(deed, false, Boolean(clause?.object) && !/\bhome\b/.test(text)) === 'left';

/** Whoever goes home is told how they come back: the story isn't over. */
const left = (page: Page, reading: Reading): Answer => {
  const plain = /\bhome\b/.test(reading.text) ? 'You go home.' : (plainDeed(reading) ?? 'You go.');
  return { text: `${plain} ${page.moment('left')}`, isAnswer: true, isSpoken: true };
};

/** "I dropped it the day after the funeral" drops nothing now. */
const remembered =
  /^i \p{L}+(?:ed|t|ke|ve|w|d)\b.*\b(?:yesterday|ago|last (?:night|week|year)|the (?:day|night|week|month|year|morning|summer|winter) (?:after|before|that|it|he|she|they|we|i)|when (?:he|she|they|it) (?:died|left|went)|when i was|once$|one time$|years? before)\b/u;

/** What is only promised isn't done yet. */
const promised =
  /^(?:we|i)(?:'ll| will) (?:find|save|win|bring|make sure|always|never|come back|be|get (?:you|him|her|them))\b/;

const permittedIn = (text: string) =>
  /^(?:(?:can|could|may|shall|should) (?:i|we)|(?:do you want|would you like) me to) (?:please |just )?(?!ask|know|see if|have a (?:go|try|turn)\b|get (?:my|it|them|out|home|back|paid|a (?:refund|discount|job|lift))\b)(.+?)(?: please)?$/.exec(
    text,
  )?.[1];

const towards = /(?<!\bof )\b(?:me|us)\b/;
/** What is written, and what is done with one's own, is asked of nobody; why it is done asks nothing either. */
const ownDeed = /^(?:(?:write|scribble|scrawl|paint|carve|scratch|type) |\p{L}+ my )/u;
const reason = / (?:because|since|so that|so|that|who|and see) .*/;
const asking =
  /^(?:can|could|will|would) you (?:please )?(?!like|mind|rather|prefer|want|care|have\b|ever\b|really\b)(.+)$|^(?:i want you to|i need you to|you should|you have to|you (?=(?:go|come|drive|stay|sit|stand|take|wait|help|ring|phone|hold|fetch|carry|push|pull|watch|read|steer|row)\b)) ?(.+)$/;

/** "Ask him to sing" has him sing. */
const asksOf =
  /^(?:i )?(?:ask|tell|beg|order|command|invite|urge|get) (?!me\b|us\b)(?:(?!what|who|where|when|why|how|which|if|whether)[\p{L}'-]+ ){1,3}?to (?=\p{L}{2,}(?: |$))(?!the\b|an?\b|my\b|his\b|her\b|him\b|them\b)(.+)$/u;
/** "Make him laugh" has him laugh. */
const causedIn = (text: string): string | undefined => {
  const wish = /^(?:i )?make (?:him|her|them|everyone|everybody|\p{L}+) (\p{L}+(?: .*)?)$/u.exec(text)?.[1];
  const [verb = ''] = wish?.split(' ') ?? [];
  return /^(?:laugh|smile|stop|dance|sing|sit|wait|cry|eat|drink|leave|go|sleep|jump|listen|look|blush|run|talk|help|apologise)$/.test(
    verb,
  )
    ? wish
    : undefined;
};
const keepingOff =
  /^(?:get|stay|keep|stand|back|step) (?:away|off|back|out|down) (?:from |of )?(?:me|him|her|them|it|us|that|those|there|my|the way)\b/;

/** What somebody is asked or told to do: "come with me". */
function biddenIn(page: Page, { text, isQuestion, isFirst, to, sentence }: Part): string | undefined {
  const [, request, order] = asking.exec(text) ?? [];
  const wish = (request ?? order ?? asksOf.exec(text)?.[1] ?? causedIn(text))?.replace(/ please$/, '');
  if (/^(?:hold|take|squeeze) my hands?$/.test(text)) return text;
  // "Can you swim?" only wants to know.
  if (request && isQuestion && !wish?.includes(' ')) return undefined;
  if (wish) return /^(?:tell|explain|say|remember|see|hear|feel|be|imagine)\b/.test(wish) ? undefined : wish;
  if (isQuestion || isProverbial(text)) return undefined;
  const inviting =
    /^(?:i )?(?:ask|invite|call|let|wave) (?!me\b|us\b)(?:[\p{L}'-]+ ){1,3}(in|inside|over|up|out|back|closer)$/u.exec(
      text,
    )?.[1];
  if (inviting && !/^(?:i )?\p{L}+ it\b/u.test(text)) return `come ${inviting}`;
  const bare = text.replace(/^please |,? please$/g, '');
  if (staying.test(bare)) return undefined;
  if (forbidding.test(bare) || (to !== undefined && uttering.test(bare))) return bare;
  if (
    /^(?:i|i'm|i'll|we|let's|let me|take my|have my|hold my|wear my)\b/.test(bare) ||
    (to === undefined && ownDeed.test(bare)) ||
    // "Sorry Finn, and take over from him" is no order to him.
    (page.called &&
      new RegExp(`\\b(?:from|for|with|beside) ${literally(genderOf(page.called) ?? 'them')}\\b`).test(bare)) ||
    // "Take Ilse with me" is what the player does.
    (to === undefined && /^(?:take|bring|drag|carry|lead|pull) .+ with me$/.test(bare)) ||
    /^tell me (?:about|what|why|who|how|where)/.test(bare)
  )
    return undefined;
  const [verb = ''] = bare.split(' ');
  if (!isVerb(verb) || baseOf(verb) !== verb) return undefined;
  const reading = page.read(`i ${bare}`);
  // Whoever bids first and then says "I" means others: "Sit down, I get a towel". After "I" it is the player's own deed.
  const place = page.heard.findIndex(({ part }) => part.text === text);
  const own = page.heard.findIndex(
    ({ part, reading: { deed } }) => deed && part.sentence === sentence && /^i\b/.test(part.text),
  );
  const isOthers = isFirst && place < own;
  // "Get up, your poor knee": whoever the rest is about.
  const isPosture =
    /^(?:get up|stand up|sit down|calm down|wake up|lie down|slow down|hurry up|cheer up|go on|stay|wait)$/.test(
      bare,
    ) &&
    (page.heard.some(({ part }) => /\byour?\b/.test(part.text)) || /^(?:calm|hurry|cheer|slow)/.test(bare));
  const isOrder =
    isOthers ||
    (/(?:^please | please$)/.test(text) && !/^i\b/.test(bare)) ||
    /^stop \p{L}+ing\b/u.test(bare) ||
    // "Show her your teeth"
    /^(?:show|use|put on|drop|raise|lift|keep|mind|watch|open|close|shut|hold out|give (?:him|her|them|me)) (?:(?:him|her|them|me) )?your\b/.test(
      bare,
    ) ||
    isPosture ||
    /^leave .* alone$/.test(bare) ||
    keepingOff.test(bare) ||
    page.reading.talk === 'order' ||
    (to !== undefined && !/^(?:thank|love|yes|no|look at)\b/.test(bare)) ||
    isMoreToThem(page, place, bare) ||
    towards.test(bare.replace(reason, ''));
  return (reading.verb && reading.deed && isOrder) || coming.test(bare) ? bare : undefined;
}

/** "I stay with her, hand on her arm" is what the player does. */
const staying = /^(?:stay|wait|sit|remain|keep) (?:here )?(?:with|by|beside|next to|near) (?!me\b|us\b)/;

/** "Tilly, come here. Look at the ball" tells her both. */
function isMoreToThem({ heard }: Page, place: number, bare: string): boolean {
  const before = heard[place - 1]?.part;
  return (
    before?.to !== undefined &&
    !before.isQuestion &&
    /^(?:come|go|get|sit|stand|stop|wait|listen|look|give|hold|put|take|don't)\b/.test(before.text) &&
    /^(?:sit|stand|stay|wait|listen|look|breathe|run|jump|pretend|imagine|think|try|push|pull|hold|keep|go|get)\b/.test(
      bare,
    ) &&
    !/\b(?:my|him|her|them)\b/.test(bare)
  );
}

/** "Don't go" is said to somebody; "don't know" isn't. */
const forbidding =
  /^no \p{L}+ing\b|^(?:nobody|no one) (?:move|touch|leave|go|speak|eat|drink|open|sit|breathe|panic|look|laugh|shoot|run)\b|^(?:don't|do not|never) (?!be\b|worry|cry|panic|know|care|think|want|like|need|feel|mind|understand|remember|believe|trust|get it|have|even|really|see)\p{L}+/u;

/** "Come" is what others do: the player goes. */
const coming =
  /^come ((?:on )?(?:here|back|in|inside|down|up|out|over|closer|along|home|on|on in|back here|over here|back over here|back in|with (?:me|us)|to me|(?:and )?sit (?:by|with|next to|beside|down with) me|and help(?: me)?|help(?: me)?))$/;

/** "Say hello" has somebody say it. */
const uttering = /^say (hello|hi|sorry|thank you|thanks|goodbye|good night|good morning|please|cheese|yes|no)\b/;

const helping = [
  '{Who} takes the other end.',
  '{Who} helps, and does the awkward bit.',
  '“On three,” says {who}, and means it.',
];

const attempts = [
  '“I can try,” says {who}.',
  '“Not by myself,” says {who}. “We might.”',
  '“I’ll need a hand,” says {who}, and looks at yours.',
];

/** Whoever is asked for something harmless does it. */
function complied(page: Page, wish: string): Answer {
  page.who = page.called ?? page.who;
  const [, way] = coming.exec(wish.replace(/,? please$/, '')) ?? [];
  if (way) {
    const there = way
      .replace(/\bme\b/, 'you')
      .replace(/^(?:back )?(?:over )?here$/, 'over to you')
      .replace(/^on$/, 'along')
      .replace(/^(?:and )?help(?: you)?$/, 'to help');
    return { text: `{Who} comes ${there.replace(/^(?:and )?sit /, 'and sits ')}.`, isSpoken: true, isAnswer: true };
  }
  const word = uttering.exec(wish)?.[1];
  if (word)
    return {
      text: `“${word.replace(/^\p{Ll}/u, letter => letter.toUpperCase())},” says {who}.`,
      isSpoken: true,
      isAnswer: true,
    };
  if (/^(?:nobody|no one)\b/.test(wish)) return { text: 'Nobody does.', isSpoken: true, isAnswer: true };
  if (/^(?:don't|do not|never|no)\b/.test(wish))
    return { text: '“I won’t,” says {who}.', isSpoken: true, isAnswer: true };
  if (/^stop\b/.test(wish) || keepingOff.test(wish))
    return { text: page.moment('bidden'), isSpoken: true, isAnswer: true };
  const told = storyOfTalk(page);
  if (told) return { text: told, isSpoken: true, isAnswer: true };
  // What the whole story is about isn't done in passing.
  if (/^(?:fix|mend|repair|heal|cure|save|stop|win|undo|solve) /.test(wish))
    return { text: page.fresh(attempts) ?? attempts[0], isSpoken: true, isAnswer: true };
  const plain = plainDeed(page.read(`i ${wish}`));
  // Nobody takes themselves along.
  const isTheirs = plain && !/\{who\}/.test(plain) && !plain.includes(calledName(page.who));
  const isForAll =
    /\b(?:everyone|everybody|all of (?:you|them)|you all|you lot|guys|girls|boys|ladies|both of you|you two)\b/.test(
      `${page.part?.to} ${page.part?.text}`,
    );
  const isTold = isTheirs && (isForAll || page.chance.likely(0.7));
  return {
    text: !isTold
      ? page.moment('bidden')
      : wish === 'dance' && !isForAll
        ? '{Who} dances with you.'
        : asDoneBy(plain, isForAll ? 'Everybody' : '{Who}'),
    isSpoken: true,
    isAnswer: true,
    isCommon: !isTold,
  };
}

const stanceOf: Partial<Record<Common, 'kind' | 'threat' | 'refuse' | 'speech'>> = {
  held: 'kind',
  hurt: 'threat',
  kind: 'kind',
  rude: 'threat',
  refused: 'refuse',
  told: 'speech',
};

/** The story's line for a moment, or that of whoever it concerns. */
function reaction(page: Page, moment: Common): string | undefined {
  const stance = stanceOf[moment];
  const own = () => (stance ? page.fresh(page.who.says?.[stance]) : undefined);
  const isTheirs = page.chance.likely(0.5);
  // What is done to somebody is answered by them, and not by the weather.
  const isByThem = (line: string) => !page.isDoneToThem || /\{who\}/i.test(line);
  return (
    (isTheirs ? own() : undefined) ??
    page.lineFor(moment, isByThem) ??
    own() ??
    page.moment(moment, isByThem) ??
    page.moment(moment)
  );
}

const capital = (text: string) => text.replace(/^\p{Ll}/u, letter => letter.toUpperCase());

/** What comes of a deed: told plainly, and then what it does here. */
function done(page: Page, deed: Done, isFull: boolean, roll: Dice): Answer {
  const { clause } = page.reading;
  const sure = plainDeed(page.reading, true);
  const asTyped = sure ? undefined : written(page);
  const plain = sure ?? asTyped ?? plainDeed(page.reading);
  // "Take my coat" is for whoever is spoken to.
  if (deed === 'give' && !clause?.to) page.isDoneToThem = true;
  const thing = clause?.object;
  // "There is mud on it" is not said of people.
  const isOfOthers = thing?.isSomebody && !page.isDoneToThem;
  const made = isOfOthers ? undefined : momentOf(deed, page.isDoneToThem, Boolean(thing));
  // "Drop to my knees" drops nothing, and leaves no pieces.
  const moment = asTyped && made && /^(?:made|taken|broken|eaten)$/.test(made) ? 'played' : made;
  // Nobody admires washed feet.
  const isOwn =
    moment === 'made' &&
    /^your (?:\p{L}+ )?(?:hands?|face|feet|foot|hair|nose|eyes?|teeth|shoes|boots|mouth)$/u.test(thing?.told ?? '');
  if (thing && isGone(page, thing))
    return {
      text: `{Thing} ${thing.isMany ? 'are' : 'is'} gone.`.replace('{Thing}', () => capital(thing.told)),
      isAnswer: true,
    };
  // What a plot that somebody has written needs again, nobody can tell.
  if (
    !page.telling.lore &&
    plain &&
    moment &&
    /^(?:broken|given|eaten)$/.test(moment) &&
    deed !== 'taste' &&
    isNeeded(page, thing)
  )
    return { text: `${plain.replace('You ', 'You try to ')} ${page.moment('needed')}`, isAnswer: true };
  const own = (moment === 'given' ? knownGift(page) : undefined) ?? storyOfDeed(page);
  if (!own && isLeaving(page.reading)) return left(page, page.reading);
  if (own) {
    page.use(own);
    page.isAnswered = true;
    const isWhole = !plain || own.startsWith('You ');
    return { text: isWhole ? own : `${plain} ${own}`, isAnswer: true, isSpoken: own.includes('“') };
  }
  // What can't be told was no deed, or none that was understood.
  if (!plain) return said(page);
  if (page.isDoneToThem && !page.who.isSilent && isDeadly(page.reading))
    return {
      text: `${plain.replace('You ', 'You try to ')} ${reaction(page, 'hurt')}`,
      isAnswer: true,
      isSpoken: true,
    };
  const dared = dare(page, deed, plain, roll);
  if (dared !== undefined) return { dared, isAnswer: true };
  const line = isFull && !page.leadsOn && moment && !isOwn ? reaction(page, moment) : undefined;
  const isAround = deed === 'look' && !page.reading.noun && !thing && !clause?.place && !clause?.to;
  const find = isAround ? page.fresh(page.telling.tale.finds) : undefined;
  return {
    text: [plain, find ?? line].filter(Boolean).join(' '),
    isAnswer: Boolean(line),
    isSpoken: Boolean(line?.includes('“')),
  };
}

/** Something dared succeeds or fails, where dice are thrown; what has failed once in a scene is closed. */
function dare(page: Page, deed: Done, plain: string, roll: Dice): boolean | undefined {
  const [label, lose] = dares[deed] ?? [];
  const isAimed = deed !== 'fight' || page.isDoneToThem;
  if (!label || !lose || !isAimed || !page.can('roll_dice')) return undefined;
  const moment = momentOf(deed, page.isDoneToThem, Boolean(page.reading.clause?.object));
  const win = [plain, moment && reaction(page, moment)].filter(Boolean).join(' ');
  return roll({ for: label, dc: 8, win, lose });
}

const refused = (page: Page) => reaction(page, 'refused');

/** What was said, by what it does to whoever hears it. */
const heardAs: Partial<Record<Moment, Common>> = {
  thank: 'kind',
  sorry: 'kind',
  praise: 'kind',
  wow: 'kind',
  insult: 'rude',
  crude: 'rude',
  threat: 'rude',
  refuse: 'refused',
  doubt: 'refused',
};

const personal = new Set<Topic>(['love', 'fear', 'rest']);

/** "I panic": whatever it is, it was done. */
const alone =
  /^i ((?!am|was|know|agree|promise|think|guess|see|understand|feel|mean|quit|do|did|can|will|have)\p{Ll}{3,}(?<!ed|ing|ly))(?: (?:a bit|a little|so much|again))?$/u;

/** Nobody says thank you for an apology. */
const pardoning = [
  '“It’s all right,” says {who}.',
  '“Don’t be,” says {who}. “I’d have done the same.”',
  '“What for?” says {who}, who knows what for, and has let it go.',
  '“That’s all right,” says {who}. “It’s been that sort of day.”',
  '“You’ve said it now,” says {who}. “It’s gone.”',
  '“No harm done,” says {who}, and looks, to be sure.',
  '“I’ve forgotten it,” says {who}. “What was it?”',
  '“So am I,” says {who}. “I don’t know what about. One catches it.”',
  '“It happens,” says {who}. “It happens chiefly to *me*.”',
  '“Never mind,” says {who}, and means it.',
  '“That’s more than most people manage,” says {who}.',
];

function said(page: Page): Answer {
  const { reading, who } = page;
  const verb = alone.exec(page.part?.text ?? '')?.[1];
  if (verb && !page.part?.isQuoted) return { text: `You ${verb}.` };
  const { talk, topic } = reading;
  const spoken = (text: string | undefined): Answer => ({ text, isSpoken: true, isAnswer: true });
  // Whoever has a name already needs no second one to say hello.
  const isNew = calledName(who).startsWith('the ') || !page.memory.all.includes(calledName(who));
  const answers = topic && (personal.has(topic) || (talk === 'greet' && isNew)) ? who.asked?.[topic] : undefined;
  if (answers && !page.isTold(answers)) return spoken(answers);
  if (talk === 'name' && reading.slots.said) return spoken(`“${reading.slots.said},” says {who}. “Hello.”`);
  const hour = /\bgood (morning|evening|afternoon)\b/.exec(reading.text)?.[1];
  if (talk === 'greet') return spoken(hour ? `“Good ${hour},” says {who}.` : '“Hello,” says {who}.');
  if (talk === 'bye') return spoken('“Goodbye,” says {who}.');
  const here = talk === 'confused' ? who.asked?.here : undefined;
  if (here && !page.isTold(here)) return spoken(page.use(here));
  if (talk === 'confused') return { text: recap(page), isAnswer: true };
  const moment = (talk && heardAs[talk]) ?? 'told';
  if (talk === 'sorry' && !storyOfTalk(page))
    return spoken(inOrder(pardoning, page.turn.storylineId).find(line => !page.isTold(line)) ?? pardoning[0]);
  // "You're lying" may be what opens somebody's mouth.
  const isPressing = page.telling.lore !== undefined && talk === 'doubt';
  const own =
    moment === 'told' || moment === 'kind' || isPressing ? (storyOfTalk(page) ?? answerWritten(page, true)) : undefined;
  if (own) {
    page.isAnswered = true;
    return spoken(page.use(own));
  }
  const heard = reaction(page, moment);
  // Whoever has nothing else to say to it has at least listened: "Is she?"
  return {
    ...spoken(heard ?? (reading.slots.echo ? '“{Echo}?” says {who}.' : undefined)),
    isCommon: moment === 'told',
  };
}

/** Where the story stands, for whoever has lost the thread. */
const recap = ({ scene, telling }: Page): string | undefined => scene?.recap ?? telling.tale.recap;

/** What people ask who have not followed. */
const lost =
  /^(?:what(?:'s| is| was)? (?:that|this|happening|going on|wrong)|what (?:just )?happened|what do you mean(?! again)|what did (?:he|she|they|you) (?:just )?say|what are we (?:doing|looking at)|huh|pardon)(?: again| now| here)?$/u;

/** "Flat??" asks somebody who has just said so. */
const doubting =
  /^(?!(?:who|what|where|when|why|how|which|really|seriously|and|so|then|ok|me|you)\b)(?:an? )?(\p{L}{3,}(?: \p{L}{3,})?)$/u;

function echoed({ part, memory }: Page): string | undefined {
  const word = doubting.exec(part?.text ?? '')?.[1];
  const said = (memory.newest.match(/“[^“”]*”/g) ?? []).join(' ').toLowerCase();
  return word && said.split(/[^\p{L} ’-]+/u).some(piece => ` ${piece} `.includes(` ${word} `)) ? word : undefined;
}

const asTold = [
  '“The very same,” says {who}.',
  '“That’s the one,” says {who}. “I had to look twice myself.”',
  '“You heard,” says {who}, not unkindly.',
  '“Yes,” says {who}. “It’s no better the second time.”',
];

/** "The glove?" wants to hear that it heard right. */
function pointedAt(page: Page): string | undefined {
  const text = page.part?.text ?? '';
  const lately = page.memory.all.slice(-LATELY);
  const isTold = isFragment(text) && text.split(' ').some(word => word.length > 3 && lately.includes(word));
  return isTold ? page.fresh(asTold) : undefined;
}

/** As many letters of the story people still have in their ears. */
const LATELY = 4000;

const ofAnother = /\bwho(?:'s| is) (?:he|she|him|her|that (?:\p{L}+ )?(?:man|guy|bloke|boy|woman|lady|girl))[?.! ]*$/u;

function asked(page: Page): Answer {
  const { reading, who } = page;
  const spoken = (text: string | undefined): Answer => ({ text, isSpoken: true, isAnswer: true });
  // "Paid?? With what?" asks the second.
  const echo = page.heard.some(({ part }) => part.isQuestion && part !== page.part) ? undefined : echoed(page);
  if (echo) return spoken(page.fresh(asTold) ?? asTold[0]);
  const written = answerWritten(page) ?? pointedAt(page);
  if (written === '') return {};
  if (written) {
    page.isAnswered = true;
    return spoken(page.use(written));
  }
  const other = ofAnother.test(reading.question ?? reading.text) ? whoIs(page) : undefined;
  if (other) return spoken(page.use(other));
  const name = nameOfOthers(page);
  if (name) return spoken(page.use(name));
  const stands = standingIn(page);
  if (stands) return spoken(settledLine(page, stands));
  const theirs = askedOfThem(page);
  if (theirs) return spoken(page.use(theirs));
  const own = storyOfTalk(page) ?? ofThing(page);
  if (own) {
    page.use(own);
    page.isAnswered = true;
    return spoken(own);
  }
  const story = reading.topic === 'here' || reading.talk === 'confused' || lost.test(reading.text) ? recap(page) : '';
  if (story && !page.memory.newest.includes(page.told(story))) return { text: story, isAnswer: true };
  if (reading.topic === 'who') return spoken(`“${who.name},” says {who}.`);
  if (reading.talk === 'sum' && reading.slots.said) return spoken(`“${reading.slots.said},” says {who}.`);
  const sought = /^where(?:'s| is| has| did)\b/.test(reading.text) ? page.named() : undefined;
  if (sought) {
    const isHere = page.here.some(role => role.name === sought.name);
    if (isHere) page.who = sought;
    return spoken(isHere ? '“I’m here,” says {who}.' : '“Not here,” says {who}.');
  }
  const named = askedOfPresent(page);
  if (named) return spoken(page.use(named));
  const others = (/\byou(?:r|'re|'ve)?\b/.test(reading.text) ? undefined : knownToOthers(page)) ?? rememberedOf(page);
  if (others) return spoken(page.use(others));
  const isOffer =
    isOffered(reading.text) ||
    reading.talk === 'offer' ||
    /^you want\b|^(?:want|fancy) |\bi have a (?:go|try|turn)\b/.test(reading.text);
  if (isOffer) return spoken(page.moment('whether', line => /^“Yes/.test(line)));
  // "Ask him why he plays" wants to know what "why do you play" does.
  const isOpen = reading.talk === 'tellMe' || !['whether', undefined].includes(askIn(reading.question ?? reading.text));
  // “No” is no answer to "What kind of sandwich is it?"
  const isKept = (line: string) => !/“(?:Yes|No)[,.!]/.test(line);
  const chosen = reading.talk === 'either' ? oneOf(page) : undefined;
  if (chosen) return spoken(`“${chosen.replace(/^\p{Ll}/u, letter => letter.toUpperCase())},” says {who}.`);
  if (isOpen || reading.talk === 'either') {
    const made = isOpen && !page.telling.lore?.concerns(page) ? madeUp(page) : undefined;
    if (made) return spoken(page.use(made));
    return {
      ...spoken(page.fresh(who.says?.question) ?? page.moment('asked', isKept)),
      isCommon: true,
      isVague: true,
    };
  }
  return spoken(settledLine(page, keptIn(page) ?? toldIn(page) ?? fittingIn(page)));
}

/** "Coffee?" */
const isOffered = (text: string) => {
  const noun = /^(?:(?:some|more|another|an?) )?(\p{L}+)(?: or \p{L}+| then| anyone| anybody)?[?. ]*$/u.exec(text)?.[1];
  return (
    noun !== undefined &&
    /^(?:drinks?|biscuits?|sandwich|dinner|lunch|supper|breakfast|tea|coffee|cake|soup|water|wine|beer|brandy|toast|chocolate|sweets?|apple|plum|hug|dance|blanket|umbrella)$/.test(
      noun,
    )
  );
};

/** "I look at the crown. Does it come off?" asks about the crown. */
function ofThing(page: Page): string | undefined {
  const { reading, heard, part } = page;
  const text = reading.question ?? reading.text;
  const place = heard.findIndex(one => one.part.text === part?.text);
  const noun = /\bit\b/.test(text)
    ? heard.slice(0, Math.max(0, place)).findLast(one => one.reading.noun)?.reading.noun
    : undefined;
  if (!noun) return undefined;
  page.reading = page.read(text.replace(/\bit\b/, () => `the ${noun}`));
  const own = storyOfTalk(page);
  page.reading = reading;
  return own;
}

/** "Is she nice or evil?" is answered with one of the two. */
function oneOf({ reading, who, turn }: Page): string | undefined {
  const text = (reading.question ?? reading.text).replace(/(?<![?!., ])[?!., ]+$/, '');
  // "My knee or yours?"
  const owner = /\b(my|your) \p{L}+ or (?:yours|mine)$/u.exec(text)?.[1];
  if (owner) return createChance(turn.storylineId, who.name, text).pick(['mine', 'yours']);
  // "A sad tune or a happy one?"
  const [, sad, happy] = /\ban? (\p{L}+) \p{L}+,? or an? (\p{L}+) one$/u.exec(text) ?? [];
  if (sad && happy) {
    const word = createChance(turn.storylineId, who.name, sad, happy).pick([sad, happy]);
    return `${/^[aeiou]/.test(word) ? 'an' : 'a'} ${word} one`;
  }
  const [, first = '', second = ''] =
    /(?<![\p{L}'-])([\p{L}'-]+),? or ((?:(?:an?|the|my|your|just|more|in|to) )*[\p{L}'-]+)$/u.exec(text) ?? [];
  const words = [first, second].map(word => mirrored[word] ?? word);
  if (words.some(word => !word || /^(?:it|that|this|one|so|not|what|else|something|is|are|do)$/.test(word)))
    return undefined;
  // "Are you her husband or the critic?" may be neither.
  if (/\bare you\b/.test(text) && words.every(isBeing)) {
    const known = [...wordsOf(`${who.summary} ${who.about}`)];
    return words.find(word => known.includes(word)) ?? 'neither';
  }
  const hopeful = words.filter(word => !isFeared(word));
  const chance = createChance(turn.storylineId, who.name, first, second);
  return chance.pick(hopeful.length ? hopeful : words);
}

const mirrored: Record<string, string> = table({ you: 'me', me: 'you', i: 'you', yours: 'mine', mine: 'yours' });

/** "Help the old man in. Is he dead?" is best answered by him. */
function askedOfThem(page: Page): string | undefined {
  const { reading, who } = page;
  const text = reading.question ?? reading.text;
  const meant = /\b(?:he|she)\b/.test(text) ? spokenOf(page, text) : undefined;
  if (!meant || meant !== page.about || meant.isSilent) return undefined;
  const asked = text
    .replace(/\b(is|does|has|was|did)(n't)? (?:he|she)\b/, (_, verb: string) => `${asYou[verb]} you`)
    .replace(/\b(?:he|she)'s\b/, 'you are')
    .replace(/\b(?:his|her)\b/, 'your');
  page.who = meant;
  page.reading = page.read(asked);
  const own = storyOfTalk(page);
  if (own) return own;
  page.who = who;
  page.reading = reading;
  return undefined;
}

const asYou: Record<string, string> = table({ is: 'are', does: 'do', has: 'have', was: 'were', did: 'did' });

/** "What does Finn want?" is best answered by Finn, where he is there. */
function askedOfPresent(page: Page): string | undefined {
  const { reading, here } = page;
  const text = reading.question ?? reading.text;
  for (const role of here) {
    const names = [...namesOf(role), ...(role.alias?.split('|') ?? [])].map(literally).join('|');
    const asked = text.replace(
      new RegExp(`\\b(is|does|has|was|did) (?:the |mr |mrs |old )?(?:${names || '(?!)'})\\b`, 'u'),
      (_, verb: string) => `${asYou[verb]} you`,
    );
    const { topic } = asked === text ? {} : page.read(asked);
    const own = topic && role.asked?.[topic];
    if (!own || page.isTold(own)) continue;
    page.who = role;
    return own;
  }
  return undefined;
}

function settledLine(page: Page, settled: Settled): string | undefined {
  if (settled === 'not yet') return '“Not yet,” says {who}.';
  const opening = { yes: /^“Yes\b/, no: /^“No\b/ }[settled];
  const own = page.lineFor('whether', line => opening.test(line));
  if (own) return own;
  // “She is,” says Finn: whoever has no more to say to it has at least heard what was asked.
  const short = answersTo(page.reading.question ?? page.reading.text)?.[settled];
  return short
    ? `“${short.replace(/^\p{Ll}/u, letter => letter.toUpperCase())},” says {who}.`
    : page.moment('whether', line => opening.test(line));
}

/** Whoever the player brings along may stay, with a face and a record of their own. */
function welcome(page: Page) {
  const { turn, telling } = page;
  const typed = turn.messages.at(-1)?.choices[0]?.content ?? '';
  const newcomer = page.can('create_character') ? newcomerIn(typed) : undefined;
  const isKnown = newcomer && telling.roles.some(({ name }) => name.includes(newcomer.name));
  if (!newcomer || isKnown || page.memory.mentioned(newcomer.name)) return;
  const { name, description } = newcomer;
  const image = portraitFor(turn, name);
  page.call(createCharacter(page.id(), name, description, image));
  const person = {
    _id: idOf('character', `${turn.chatId}/${name}`),
    name,
    description,
    ...(image && { cover: { url: image } }),
  };
  page.steps.push({ fields: { newStoryCharacters: [person] } });
  page.say(`${name} is here now, and looks at everything as if it might be asked about later.`);
}

/** What the player did or said moves the story on by itself: there is nothing here to stay for. */
export const goesAlong = ({ whole: { deed, talk } }: Page, hasWays: boolean) =>
  talk === 'bored' || (!hasWays && (deed === 'wait' || talk === 'agree'));
