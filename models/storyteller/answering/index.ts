import { idOf } from '../../../world/ids';
import type { Done } from '../../../world/story';
import { takeUpAbroad } from '../answeringAbroad';
import { answerWritten } from '../answers';
import { storyOfTalk, tellsOf } from '../knowing';
import { portraitFor } from '../media';
import { foreseenIn, moveWritten } from '../moves';
import { calledName, isSpokenOf } from '../names';
import type { Page } from '../page';
import { plainDeed, skipping } from '../plainly';
import { baseOf, bearingIn, isAkin, isNoun, isState, isVerb, newcomerIn, type Part, wordsOf } from '../reading';
import { createCharacter } from '../tools';
import type { Heard } from '../ways';
import { speaks } from '../words';
import { toStranger } from '../words/strangers';
import { asked } from './asking';
import { borne } from './bearing';
import { heardBeside, isMereDeed, isMoreOfIt } from './beside';
import { biddenIn, complied, helping } from './bidding';
import { type Dice, dares, done, isLeaving, left, written } from './doing';
import { correction, gathered, isMore, isSlight, isWording, listenerOf, meaning, spokenOfBefore } from './gathering';
import { isOwnedUp } from './owning';
import { agreed, proposedIn } from './proposing';
import { type Answer, reaction } from './reactions';
import { refused, said } from './saying';

/** As many parts of a message get more than a plain sentence. */
const MAX_ANSWERS = 3;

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
  /** Of what has been told so many lines only say who has been found. */
  let guests = 0;
  let isAway = false;
  /** The sentence in which somebody was told to do something. */
  let bidding = Number.NEGATIVE_INFINITY;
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
  listener = greeted(page, heard) ?? listener;
  page.addressed = listener;
  // "I clear my throat and say good evening" wants to be wished one.
  const count = page.heard.filter(({ part }) => !bearingIn(part.text)).length;
  const taken = gathered(
    page,
    heard.filter(
      (one, i) =>
        !isSlight(one, one.reading.talk === 'greet' ? count : page.heard.length) &&
        !isMore(one, heard[i - 1]) &&
        !isWording(page, one),
    ),
    listener,
  );
  const own = taken.length > 1 ? taken.filter(one => isWritten(page, one, before, listener)) : [];
  for (const [i, one] of taken.entries()) {
    // Whoever gets a true answer to one thing needs no polite noise about the others.
    const isBeside = own.length > 0 && !own.includes(one);
    page.turnTo(one, before, listener);
    // "I'm asking the king. Who are you?" asks him.
    const meant = taken.length > 1 ? meaning.exec(one.part.text)?.[1] : undefined;
    if (meant) page.turnTo({ ...one, part: { ...one.part, to: meant } });
    if (meant || one.part.to || page.isDoneToThem || page.called) before = page.who;
    if (meant) continue;
    // "Move, you're in the way" needs no second answer.
    if (one.part.sentence - bidding < 2 && /^you(?:'re|'ve|'ll|'d)\b/.test(one.part.text) && !own.includes(one))
      continue;
    // Whoever is spoken to first is spoken to until somebody else is called.
    if (!one.reading.deed) listener ??= page.who;
    // Whatever else is said to somebody who isn't there goes unheard too.
    if (isAway && !one.part.to && !one.reading.deed && !isForAnybody(one)) continue;
    // "I take Norris by the collar and put him outside": nor is anything done to them.
    if (isAway && /^(?:him|her|them)$/.test(one.reading.clause?.object?.told ?? '')) continue;
    isAway = page.absent !== undefined && !hiding.test(one.part.text);
    // Whoever comes in with the next scene isn't missed.
    if (isAway && !page.telling.lore && page.follows?.includes(calledName(page.absent!).replace(/^the /, ''))) continue;
    const met = isAway ? page.telling.lore?.meets(page, page.absent!) : undefined;
    if (met) {
      isAway = false;
      guests++;
      told.push(met.text);
      page.join(page.absent!);
      page.turnTo(one, page.who, page.who);
      before = page.who;
      if (met.isAll) continue;
      close();
    }
    if (isAway && (moveWritten(page, one.part) || (isForAnybody(one) && answerWritten(page)))) isAway = false;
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
    const addressed = page.who;
    const given = answer(page, one, answers < MAX_ANSWERS || isLast, roll);
    if (given.isBidden) bidding = one.part.sentence;
    // Whoever was asked goes on being asked, whoever else knew the answer.
    if (((one.part.isQuestion && !one.part.to) || given.isBidden) && !page.who.isSilent)
      listener = given.isBidden ? page.who : addressed;
    const isAsked = one.part.isQuestion;
    const isSameListener = ({ part }: Heard) => part.isQuestion && (!part.to || part.to === one.part.to);
    const isIdle = isAsked
      ? // Whoever has just answered doesn't say next that they don't know, and neither does whoever will.
        given.isVague && (page.isAnsweredNext || (hasTold && isMoreOfIt(one, taken.slice(0, i))))
      : // Nobody says “I see” and then answers.
        (isBeside && (given.isMadeUp || given.isCommon)) ||
        // Whoever has written the story has not written chatter beside an answer.
        (page.telling.lore !== undefined && given.isCommon && told.length + page.paragraphs.length > guests) ||
        (given.isCommon && (common.has(page.who.name) || taken.slice(i + 1).some(isSameListener)));
    if (given.isCommon && !isIdle) common.set(page.who.name, isAsked);
    const result = isIdle ? heardBeside(page, one, told) : given;
    const line = result.text && page.fill(result.text);
    // "You lean out. You put your hands up." is one breath.
    if (result.isSpoken && !(line?.startsWith('You ') && told.every(isMereDeed))) close();
    // Two questions may have the one answer.
    if (line && !page.paragraphs.includes(line)) told.push(line);
    if (result.isSpoken) close();
    if (result.isAnswer) answers++;
    dared ??= result.dared;
  }
  close();
  return dared;
}

/** "Good evening, Malachar. I need your help." is said to him, who has to be found first. */
function greeted(page: Page, heard: readonly Heard[]): Page['who'] | undefined {
  const { lore } = page.telling;
  const one = lore && heard.find(({ part }, i) => part.to && !part.isQuestion && isSlight(heard[i]!, heard.length));
  if (!one) return undefined;
  page.turnTo(one);
  if (page.called) return page.called;
  const { absent } = page;
  const met = absent && lore!.meets(page, absent);
  if (!met) return undefined;
  page.join(absent);
  page.say(`${met.text} “Yes?” says {who}.`);
  return page.who;
}

/** Whether the story itself has something to say to a part of the message. */
function isWritten(page: Page, one: Heard, before?: Page['who'], listener?: Page['who']): boolean {
  page.turnTo(one, before, listener);
  return Boolean(
    moveWritten(page, one.part) ?? (one.part.isQuestion ? answerWritten(page) : undefined) ?? storyOfTalk(page),
  );
}

/** What becomes of words for somebody who isn't there: whoever is there has heard them. */
function missed(page: Page): string {
  const { who, absent, memory, words } = page;
  const hasMet = absent !== undefined && isSpokenOf(absent, memory.all);
  if (page.reading.deed && hasMet) return page.fresh(words.away) ?? '{Absent} is not here.';
  // Nobody learns a name from somebody's absence: "follow the monk".
  const alias = hasMet ? undefined : absent?.alias?.split('|').find(one => page.reading.text.includes(`the ${one}`));
  if (alias) return `The ${alias} is not here.`;
  return (hasMet && !who.isSilent ? page.fresh(words.gone) : undefined) ?? '{Absent} is not here.';
}

/** Somebody who writes in another language than the story's is told once how far that is understood. */
function explain(page: Page) {
  const note = speaks(page.language) ? page.words.outside.abroad : toStranger(page.language);
  if (!page.memory.mentioned(note)) page.note = note;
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

/** "Porter! Which door is it?" can be told by whoever is there. */
const isForAnybody = ({ part }: Heard) => part.isQuestion && !/\byou(?:r|'\p{L}+)?\b/u.test(part.text);

/** "Come out, whoever you are!" */
const hiding = /^(?:please )?(?:come out\b(?! with\b| for\b)|show yourself\b)/;

/** "I shout hello at the dark" */
const greeting = /^(?:hello|hi|hey)(?: back| out)? (to|at|into) (it|the \p{L}+)$/u;

/** "I ask Keziah why she wore the coat" puts none on. */
const reported = /^(?:i )?ask (?:[\p{L}'-]+ ){0,3}?(?:who|whose|what|where|when|why|how|which|if|whether)\b/u;

/** "I shout giddy up" has somebody do it. */
const shouted =
  /^(?:giddy up|(?:get|stand|wake|hurry|speed) up|(?:sit|get|calm|slow|come) down|come (?:here|back|in|out)|stop|wait|run|go|jump|duck|hide|freeze|faster|slower|let go|look out|fly)(?: now| please)?$/;

/** These begin like questions, and ask nothing. */
const doing =
  /^(?:do (?:up|an?|the|my|some)|have (?:some|an?|my)|can't|cannot|want to|wanna|shall we|fancy|let's|how could you|tell (?:me|him|her|them))\b/;

function answered(page: Page, { part, reading }: Heard, isFull: boolean, roll: Dice): Answer {
  // "Skip to the end" is said to nobody here.
  if (skipping.test(part.text)) return {};
  const [, towards, what] = greeting.exec(part.text) ?? [];
  if (what && !page.called && !page.isDoneToThem)
    return { text: `You ${towards === 'to' ? 'say' : 'call'} hello ${towards} ${what}.`, isAnswer: true };
  const isToldNext =
    page.ahead !== undefined &&
    tellsOf(page.ahead, reading) &&
    [...wordsOf(page.ahead.text)].some(word => isAkin(word, reading.verb ?? ''));
  const isAsked = (part.isQuestion && !doing.test(part.text)) || reported.test(part.text);
  const moved = isAsked || isToldNext ? undefined : moveWritten(page, part);
  // "Mr Daulat, please read it out" has him read, and "ask them to sit down" seats nobody else.
  const ordered = /^(?:i )?(?:ask|tell|order|beg) (?!me\b)[\p{L}' ]{2,30}? to (\p{L}+)/u.exec(part.text)?.[1];
  const isTheirs =
    (ordered && moved?.startsWith(`You ${ordered} `) && biddenIn(page, part)) ||
    (reading.verb &&
      moved?.startsWith('You ') &&
      // What was foreseen in just these words may tell of something else that the player does.
      (moved.startsWith(`You ${reading.verb}`) || foreseenIn(page, part)?.text !== moved) &&
      biddenIn(page, part));
  if (moved && !isTheirs) {
    page.isAnswered = page.ahead === undefined;
    page.foreseen = moved;
    return { text: page.use(moved), isSpoken: true, isAnswer: true };
  }
  const seen = isAsked ? undefined : borne(page, isFull);
  if (seen) return seen;
  if (part.isQuoted && !part.isQuestion)
    return shouted.test(part.text) && !storyOfTalk(page)
      ? { ...complied(page, part.text), isBidden: true }
      : said(page);
  // "Give him back!" is asked of whoever has him.
  if (/^give (?:him|her|it|them) back$/.test(part.text)) return said(page);
  // "Help me get him into the wardrobe" is done by both.
  const shared =
    /^(?:(?:can|could|will) you )?(?:please )?help (?:me |us )(?:to )?(?!with\b|out\b|understand|find out|think|decide)(\p{L}+ .+)$/u.exec(
      part.text,
    )?.[1];
  const together = shared && plainDeed(page.read(`i ${shared}`));
  if (together) return { text: `${together} ${page.fresh(helping) ?? helping[0]}`, isSpoken: true, isAnswer: true };
  // "Dax, look out!" wants nobody to look at anything.
  if (/^(?:look|watch|mind) out$/.test(part.text)) return said(page);
  const bidden = biddenIn(page, part);
  // Whoever is hidden is called out, and not whoever stands beside the player.
  if (hiding.test(part.text) && !part.to && !page.called && !page.isDoneToThem)
    return { text: storyOfTalk(page) ?? 'Nobody comes out.', isSpoken: true, isAnswer: true };
  if (/^(?:you (?:go )?first|after you|your turn)$/.test(part.text))
    return { text: '{Who} goes first.', isSpoken: true, isAnswer: true };
  // "Can you swim with that?" may be something that the story has an answer to.
  const foreseen =
    bidden && part.isQuestion && !part.text.startsWith("why don't you")
      ? answerWritten(page) || moveWritten(page, part)
      : undefined;
  if (foreseen) {
    page.isAnswered = true;
    return { text: page.use(foreseen), isSpoken: true, isAnswer: true };
  }
  if (bidden) return { ...complied(page, bidden), isBidden: true };
  const wish = page.telling.lore || page.who.isSilent || part.isRefused ? undefined : proposedIn(part, reading.deed);
  if (wish && !(part.isQuestion ? answerWritten(page) : storyOfTalk(page))) return agreed(page, part, wish);
  const wanted =
    /^(?:i )?(?:ask|order) (?:\p{L}+ )?for (?!.*\b(?:opinion|hint|clue|chance|favou?r|minute|moment|lift|word|hand|discount|rise|day off|reason|sign|way|explanation)$)((?:an?|another|some|more) \p{L}.*)$/u.exec(
      part.text,
    )?.[1];
  // "I ask for a story" has one told.
  if (wanted && /\b(?:story|tale|song|tune|joke|poem|secret)$/.test(wanted))
    return { ...complied(page, `${/\b(?:song|tune)$/.test(wanted) ? 'sing' : 'tell'} ${wanted}`), isBidden: true };
  const granting = wanted
    ? `have ${wanted}`
    : part.isQuestion
      ? permittedIn(part.text)
      : // "I ask to see his papers" asks for leave.
        /^(?:i )?ask (?:to|(?:(?:him|her|them) )?if (?:i|we) (?:can|could|may)) (?=\p{L}{3})(.+)$/u.exec(
          part.text,
        )?.[1];
  // "Can we cure you?" asks for no leave.
  const allowed = page.telling.lore && /\byou$/.test(granting ?? '') ? undefined : granting;
  if (allowed) {
    // "Can I have a plum?" takes one.
    const wish = page.read(
      `i ${allowed
        .replace(/^have (?=(?:an?|some|one|the|another|half|your)\b)/, 'take ')
        .replace(/^see (?=\p{L})/u, 'look at ')
        .replace(/^go (?:back )?to (?:sleep|bed)\b/, 'sleep')}`,
    );
    if (isLeaving(wish)) return left(page, wish);
    // "Can I see the body?" may have an answer, before anybody is let.
    const known = part.isQuestion && !page.telling.lore ? answerWritten(page) : undefined;
    if (known) {
      page.isAnswered = true;
      return { text: page.use(known), isSpoken: true, isAnswer: true };
    }
    const granted = moveWritten(page, { ...part, text: `i ${allowed}` });
    if (granted) return { text: page.use(granted), isSpoken: true, isAnswer: true };
    // What the story has to say to it comes before anybody's leave.
    const own = storyOfTalk(page);
    if (own) {
      page.isAnswered = true;
      return { text: page.use(own), isSpoken: true, isAnswer: true };
    }
    // What is to be taken to somebody else has not got there yet.
    const isErrand =
      /^(?:take|bring|carry|send|give)$/.test(wish.verb ?? '') && elsewhere.test(wish.clause?.to?.told ?? '');
    if (isErrand && offered.test(part.text))
      return { text: page.fresh(errands) ?? errands[0], isSpoken: true, isAnswer: true };
    const told = wish.deed && grantable.has(wish.deed) ? plainDeed(wish, true) : undefined;
    if (told) return { text: `“Yes,” says {who}. ${told}`, isSpoken: true, isAnswer: true };
  }
  // "Ask Wren for the quickest way out" asks for no leave.
  if (askingFor.test(part.text) && !answerWritten(page) && !storyOfTalk(page))
    return { text: page.fresh(sought) ?? sought[0], isSpoken: true, isAnswer: true };
  if (part.isQuestion || /^(?:i )?ask\b/.test(part.text)) return asked(page);
  // "I won’t let anything happen to you" refuses nothing.
  const isPromised =
    page.telling.lore !== undefined &&
    /\b(?:won't|will not|will never|would never) (?:let|leave|tell|hurt|harm|forget|allow|give up|abandon)\b/.test(
      part.text,
    );
  // "I don’t trust Pip" refuses nobody anything.
  if (part.isRefused && !isPromised && feeling.test(part.text)) return said(page);
  if (part.isRefused && !isPromised) return { text: refused(page), isSpoken: true, isAnswer: true };
  if (reading.deed && isOwnDeed(page, part) && !promised.test(part.text) && !remembered.test(part.text))
    return done(page, reading.deed, isFull, roll);
  // "I live with my mum" says how things are, and does nothing.
  const isToldOf = isState(/^i (\p{L}+)/u.exec(part.text)?.[1] ?? '');
  const plain = reading.talk === 'speech' && !isToldOf ? written(page) : undefined;
  if (!plain) return said(page);
  return {
    text: [plain, isFull && !page.leadsOn && reaction(page, 'played')].filter(Boolean).join(' '),
    isAnswer: true,
  };
}

const feeling =
  /^(?:i|we) (?:really |still |just )?(?:don't|do not|can't|never) (?:really |even |quite )?(?:trust|like|know|understand|believe|think|remember|mind|feel|see|mean|love|have (?:an?|any|the|my|time|much)|own|hear|recognise|recognize|care)\b(?! (?:to|it|that|this)$)/;

/** Whoever says these has done nothing yet. */
const idle =
  /^(?:i )?(?:spit it out|get on with it|admit|confess|answer me|owe|bet|swear|forget|forgot|mind|mean|lose track|win|(?:(?:really|just|only) )?(?:want|hope|need|long) to (?:win|live|survive|succeed|know|understand|learn|be|matter)|try to keep up|(?:make|made) (?:an?|some|the) (?:\p{L}{1,12} )?(?:mistakes?|mess|error))\b(?! the\b)/u;
/** What stands after a word that is done, where it might be a thing as well. */
const beside =
  /^(?:the|an?|my|your|his|her|their|its|it|him|them|me|this|that|these|those|some|all|every|each|in|on|at|to|up|down|out|off|over|with|for|from|into|back|away|around|past|\p{L}+ly|)$/u;

/** "Minimum wage, free baps" does nothing: a deed has an "I" or begins its sentence, or goes on with another. */
function isOwnDeed(page: Page, part: Part): boolean {
  const { heard } = page;
  if (idle.test(part.text) || isOwnedUp(page, part)) return false;
  const [verb = '', next = ''] = part.text.split(' ');
  // "Means Thursday" and "water tanks first" are no deeds.
  if (isVerb(verb) && (baseOf(verb) !== verb || (!part.isFirst && isNoun(verb) && !beside.test(next)))) return false;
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

/** What somebody can be allowed to do: nobody wins by being let. */
const grantable = new Set<Done>(
  'go look smell listen take hold touch wear open close sit rest taste eat drink give put write play music perform climb embrace help clean warm swim knock'.split(
    ' ',
  ) as Done[],
);

/** "I dropped it the day after the funeral" drops nothing now. */
const remembered =
  /^i \p{L}+(?:ed|t|ke|ve|w|d)\b.*\b(?:yesterday|ago|last (?:night|week|year)|the (?:day|night|week|month|year|morning|summer|winter) (?:after|before|that|it|he|she|they|we|i)|when (?:he|she|they|it) (?:died|left|went)|when i was|once$|one time$|too$|years? before)\b/u;

/** What is only promised isn't done yet. */
const promised =
  /^(?:we|i)(?:'ll| will) (?:find|save|win|bring|make sure|always|never|come back|be|get (?:you|him|her|them))\b/;

const askingFor = /^(?:i )?ask (?:[\p{L}'-]+ ){0,3}?for (?!permission\b|leave\b)/u;
const sought = [
  '“I’ll see what I can do,” says {who}.',
  '“Give me a moment,” says {who}.',
  '“I’d have to think,” says {who}, and does.',
];

const offered = /^(?:(?:shall|should) (?:i|we)|(?:do you want|would you like) me to)\b/;
const elsewhere = /^(?:him|her|them|(?:your|his|her|their|\{who\}’s) \p{L}+)$/u;
const errands = [
  '“Yes,” says {who}. “Would you?”',
  '“If you would,” says {who}.',
  '“Please,” says {who}. “When there’s time.”',
];

const permittedIn = (text: string) =>
  /^(?:(?:can|could|may|shall|should) (?:i|we)|(?:do you want|would you like) me to) (?:please |just )?(?!ask|know|see if|have a (?:go|try|turn)\b|get (?:my|it|them|out|home|back|paid|a (?:refund|discount|job|lift))\b)(.+?)(?: please)?$/.exec(
    text,
  )?.[1];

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
export const goesAlong = ({ whole: { deed, talk, text } }: Page, hasWays: boolean) =>
  talk === 'bored' || (!hasWays && skipping.test(text)) || (!hasWays && (deed === 'wait' || talk === 'agree'));
