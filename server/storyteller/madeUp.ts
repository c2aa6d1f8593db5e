import { sentencesOf } from '../language/sentences';
import { createChance } from './chance';
import { storyOfTalk } from './knowing';
import { calledName, genderOf, namesOf } from './names';
import type { Page } from './page';
import { allMeanings, isBeing } from './reading';
import { LIKELY, meantAmong, SURE } from './sense';
import { textOf } from './turn';
import { wayIn } from './ways';
import { type Answered, type Answers, answersFor, questionsLike, type Wonder, wonderIn } from './wondering';
import { type About, smallTruths } from './words/smallTruths';

type Role = Page['who'];

/**
 * What nobody wrote, and somebody asks all the same. First comes what the story, its scenes and its people have an answer
 * to (`answers`, see `wondering`), and then something small that is true of whoever answers. The same question gets the
 * same answer for as long as the story lasts: it hangs on who was asked what, and not on the turn.
 */

/** The question as it was put, without "I ask him". */
const questionOf = ({ part, reading }: Page): string => {
  const text = part?.text ?? reading.text;
  const told = /^(?:i )?ask (?:\S+ ){0,3}?(?=(?:who|whose|what|where|when|why|how|which|if|whether|about)\b)(.+)$/.exec(
    text,
  )?.[1];
  if (!told)
    return (reading.question ?? text).length < text.length && part?.isQuestion ? text : (reading.question ?? text);
  return told.replace(/\b(?:he|she|they)\b(?:'s|'re)?/, 'you').replace(/\b(?:his|her|their)\b/, 'your');
};

/** Whoever a question speaks of by name, or as "he" or "she"; that may be whoever is asked. */
export function spokenOf({ here, who, memory, about }: Page, text: string): Role | undefined {
  const words = text.split(/[^\p{L}]+/u);
  const others = here.filter(role => role !== who);
  const named = others.find(role => namesOf(role).some(name => words.includes(name)));
  if (named) return named;
  // "Why is the boy wet?"
  const [, called] = /\b(?:the|that|this) (?:\p{L}+ )?(\p{L}+)\b/u.exec(text) ?? [];
  const described = called && here.find(role => role.alias?.split('|').includes(called));
  if (described) return described;
  const gender = /\b(?:he|him|his)\b/.test(text) ? 'him' : /\b(?:she|hers?)\b/.test(text) ? 'her' : undefined;
  if (!gender) return undefined;
  if (about && [gender, undefined].includes(genderOf(about))) return about;
  const meant = others.filter(role => genderOf(role) === gender);
  const place = (role: Role) => memory.newest.lastIndexOf(calledName(role));
  return meant.sort((a, b) => place(b) - place(a))[0];
}

const speaking = /” (?:says|asks|whispers|calls|murmurs|shouts|yells|reads|mutters) ([^.,:;“”]{2,40})/;

/** Whoever says a line: nobody, where the place itself answers; `null`, where they aren't here to say it. */
export function speakerOf(
  { here, telling: { roles, tale } }: Pick<Page, 'here' | 'telling'>,
  line: string,
): Role | undefined | null {
  const name = speaking.exec(line)?.[1];
  if (!name) return undefined;
  // "The Duke" is the Duke of Ard.
  const isThey = (role: Pick<Role, 'name' | 'called'>) =>
    name.startsWith(calledName(role)) || calledName(role).startsWith(`${name} `);
  const speaker = here.find(isThey);
  if (speaker) return speaker;
  const scenes = [tale, ...tale.acts.flat()];
  const others = scenes
    .flatMap(({ others = [] }) => others)
    .concat(tale.acts.flat().flatMap(({ guest }) => guest ?? []));
  return [...roles, ...others].some(isThey) ? null : undefined;
}

const waysToDefer = ['leaves that to {them}.', 'makes room for {them}.', 'lets {them} say it.'];

/** "Finn leaves that to Ilse.", where somebody else knows better than whoever was asked. */
export const deferring = (page: Page, to: Role): string => {
  const lines = waysToDefer.map(line => line.replace('{them}', () => calledName(to)));
  return page.fresh(lines) ?? lines[0]!;
};

/** A line that has been told once is said again in short. */
const again = (line: string): string | undefined => {
  const [, said, who] = /^“([^“”]{2,90})” (?:says|asks) ([^.,:;“”]{2,40}?)(?=[.,]| and | from | to )/.exec(line) ?? [];
  if (said) return `“${said}” says ${who} again.`;
  const written = /\*([^*]{3,90})\*,? (?:it|he|she|they) (?:says?|reads?|has|have)\b/.exec(line)?.[1];
  return written && `*${written}*, it says, as it did before.`;
};

/** "What's her name?" asks whoever she is, or has the place give her one. */
export function nameOfOthers(page: Page): string | undefined {
  const text = questionOf(page);
  const owner =
    /\b(?:what(?:'s| is| was)? (his|her|its|their) names?\b|what (?:is|are|was) (he|she|it|they) called\b)/.exec(text);
  if (!owner) return undefined;
  const gender = { his: 'him', he: 'him', her: 'her', she: 'her' }[owner[1] ?? owner[2]!];
  // Nobody asks for a name that has been told.
  const isNew = (role: Role) => calledName(role).startsWith('the ') || !page.memory.all.includes(calledName(role));
  const meant = page.here.find(role => genderOf(role) === gender && isNew(role));
  const line = meant?.asked?.who;
  const { reading } = page;
  page.reading = { ...reading, topic: undefined };
  const own = storyOfTalk(page);
  page.reading = reading;
  if (own) return own;
  if (!meant || !line) return madeUp(page);
  page.who = meant;
  return page.isTold(line) ? `“${meant.name},” says {who}.` : line;
}

const pointing = /\b(?:it|its|he|him|his|she|hers?|they|them|their|that|those|one)\b/;

/** What the message has spoken of before this part of it. */
function toldBefore({ heard, part }: Page): string[] {
  const place = heard.findIndex(one => one.part.text === part?.text);
  return heard.slice(Math.max(0, place - 2), Math.max(0, place)).flatMap(one => [...allMeanings(one.part.text)]);
}

/** Where answers are looked for: what somebody says, what the scenes so far have made one ask, and what the story says itself. */
function answersHere(page: Page, isOfYou: boolean, meant: Role | undefined) {
  const { who, telling, memory, called } = page;
  const scenes = telling.tale.acts
    .flat()
    .filter(scene => scene.answers && memory.told(scene.text))
    .sort((a, b) => memory.place(b.text) - memory.place(a.text));
  return {
    // "What's the sword called?" is asked of whoever has one.
    own: { answers: who.answers, isSurely: isOfYou || called === who },
    // "Dottie, are you scared of him?" wants to know about Dottie.
    ofMeant: meant && !isOfYou ? meant.answers : undefined,
    scenes: scenes.map(({ answers }) => answers),
    opening: scenes.length || page.scene ? undefined : telling.tale.openingAnswers,
    tale: telling.tale.answers,
  };
}

/** What the story has an answer to, just as it was asked. */
export function answerWritten(page: Page, isSaid = false): string | undefined {
  const surely = isSaid ? undefined : answerMeant(page, SURE);
  if (surely !== undefined) return surely;
  const text = questionOf(page);
  const meant = spokenOf(page, text);
  const asked = wonderIn(text);
  // "Is she nice?" speaks of whoever she is, and "Tell him about his wife. What's her name?" of his wife.
  const wonder: Wonder = {
    ...asked,
    ask: isSaid ? 'said' : (asked.ask ?? 'whether'),
    all: new Set([...asked.all, ...(meant ? namesOf(meant) : []), ...(pointing.test(text) ? toldBefore(page) : [])]),
  };
  const ofThem: Wonder = { ...wonder, telling: withoutNames(wonder, meant), isOfYou: true };
  const { own, ofMeant, scenes, opening, tale } = answersHere(page, wonder.isOfYou, meant);
  const found: (Answered & { isNew?: boolean })[] = [
    ...answersFor(wonder, own.answers)
      .filter(({ worth }) => own.isSurely || worth > 2)
      .map(({ answer, worth }) => ({ answer, worth: own.isSurely ? worth : worth - 0.5 })),
    ...answersFor(ofThem, ofMeant),
    ...scenes.flatMap((answers, i) =>
      answersFor(wonder, answers).map(({ answer, worth }) => ({ answer, worth: worth - i / 8, isNew: !i })),
    ),
    ...answersFor(wonder, opening),
    ...ofThemselves(page, wonder, [...scenes, tale]),
    ...askedElsewhere(page),
    ...answersFor(wonder, tale).map(({ answer, worth }) => ({ answer, worth: worth - 0.1 })),
  ];
  const fitting = found.sort((a, b) => b.worth - a.worth).filter(({ worth }) => !isSaid || worth >= 2);
  for (const { answer, isNew } of fitting) {
    const line = answeredBy(page, answer, wonder.isOfYou, isNew);
    if (line !== undefined) return line;
  }
  return undefined;
}

/** "How did you die?" asks the old man "how did the old man die", and nobody else has an answer to that. */
function ofThemselves(page: Page, wonder: Wonder, written: readonly (Answers | undefined)[]): Answered[] {
  const { who } = page;
  if (!wonder.isOfYou || !wonder.telling.size) return [];
  const names = allMeanings(`${who.name} ${who.alias ?? ''}`.toLowerCase().replaceAll('|', ' '));
  const ofThem: Wonder = { ...wonder, isOfYou: false, all: new Set([...wonder.all, ...names]) };
  return written
    .flatMap(answers => answersFor(ofThem, answers))
    .filter(({ answer }) => speakerOf(page, answer) === who);
}

const ofOneself =
  /\b(?:i|me|my|mine|myself|we|us|our|ours|dear|love|darling|honey|sir|majesty|gaffer|brat|clerk|bor|ma’am)\b/i;

/** What somebody else has an answer to can be told by whoever was asked, as far as nobody speaks of themselves in it. */
function saidByAnybody(line: string, asked: Role): string | undefined {
  const [, first = '', after = ''] = /^(“[^“”]+”) (?:says|asks) [^.,:;“”]{2,40}([.,] “[^“”]+”|\.)/.exec(line) ?? [];
  const names = namesOf(asked);
  const isCommon = (text: string) =>
    !ofOneself.test(text) &&
    !names.some(name =>
      text
        .toLowerCase()
        .split(/[^\p{L}]+/u)
        .includes(name),
    );
  // Whatever has a voice of its own is written like this all through.
  if (!first || /^“\*[^*]* [^*]*\*”$/.test(first) || !isCommon(first)) return undefined;
  if (isCommon(after)) return `${first} says {who}${after}`;
  return after.startsWith(',') ? undefined : `${first} says {who}.`;
}

/** An answer as whoever has it gives it: nothing where it has just been given, or where they aren't here. */
function answeredBy(page: Page, answer: string, isOfYou: boolean, isNew = false): string | undefined {
  // "Good morning, Perpetua. Did you sleep?" is asked of her.
  const called = page.called ?? (isOfYou ? page.addressed : undefined);
  // "How does it sound? Is he crying?" may have the one answer.
  if (page.hasWritten(answer)) return '';
  const speaker = speakerOf(page, answer);
  const isOthers = speaker && called && speaker !== called;
  // "Saoirse, who do YOU hate?" wants nobody else's word for it.
  if (isOthers && isOfYou) return undefined;
  const asked = called ?? page.who;
  const isTellable =
    (isOthers || (speaker === null && !isOfYou)) && page.telling.roles.includes(asked) && !asked.isSilent;
  const common = isTellable ? saidByAnybody(answer, asked) : undefined;
  if (common && !page.isTold(common)) {
    page.who = asked;
    return common;
  }
  if (speaker === null && !isNew) return undefined;
  const line = page.isTold(answer) ? again(answer) : answer;
  if (!line) return undefined;
  if (speaker) page.who = speaker;
  return isOthers
    ? `${page.fill(calledName(called)).replace(/^\p{Ll}/u, letter => letter.toUpperCase())} ${deferring(page, speaker)} ${line}`
    : line;
}

/** The answer to a question that was foreseen in quite other words: "what's her job" for "how does she earn her bread". */
export function answerMeant(page: Page, least = LIKELY): string | undefined {
  if (page.language !== 'en') return undefined;
  const text = questionOf(page);
  const { isOfYou } = wonderIn(text);
  const { own, ofMeant, scenes, opening, tale } = answersHere(page, isOfYou, spokenOf(page, text));
  const open = [own.isSurely ? own.answers : undefined, ofMeant, ...scenes, opening, tale].flatMap(answers =>
    questionsLike(text, answers),
  );
  const found = meantAmong(text, open);
  return found && found.surety >= least && !page.hasWritten(found.thing.answer)
    ? answeredBy(page, found.thing.answer, isOfYou)
    : undefined;
}

/** What could have been asked a scene ago, when something else was done, can still be. */
function askedElsewhere({ telling, memory, part, reading }: Page): Answered[] {
  if (!part) return [];
  return telling.tale.acts
    .flat()
    .filter(({ ask, text }) => ask && memory.told(text))
    .sort((a, b) => memory.place(b.text) - memory.place(a.text))
    .slice(0, 2)
    .flatMap(({ ask = [] }) => ask)
    .filter(
      ({ do: way, so, ending, change }) =>
        way.startsWith('Ask ') && so.startsWith('“') && ending === undefined && !change,
    )
    .filter(option => wayIn([option], [{ part, reading }], 2))
    .map(({ so }) => ({ answer: so, worth: 2.5 }));
}

const withoutNames = ({ telling }: Wonder, role: Role | undefined) =>
  new Set([...telling].filter(word => !role || !namesOf(role).includes(word)));

/** Whom or what a question asks about. */
function aboutOf(page: Page, text: string): About {
  // "Why did she leave you?" is about her.
  if (
    /^(?:and |so |but )?(?:why|how|when|where|what) (?:do|does|did|is|are|was|were|has|had|have)(?:n't)? (?:he|she|they)\b/.test(
      text,
    )
  )
    return 'them';
  if (/\b(?:you|your|yours|yourself)\b/.test(text)) return 'you';
  if (
    /\b(?:he|she|him|her|his|hers|they|them|their|somebody|someone|anybody|anyone|everybody|everyone|people|mr|mrs|miss|dr|captain|professor|mother|father|mum|dad)\b/.test(
      text,
    ) ||
    page.named()
  )
    return 'them';
  return /\b(?:am|are|was|were|do|did|can|could|should|shall|will|would|may|must|have) (?:i|we)\b/.test(text)
    ? 'me'
    : 'it';
}

/** The same for the same question to the same person, whenever it is asked. */
export const inOrder = (lines: readonly string[], seed: string): string[] => {
  const chance = createChance(seed);
  return lines
    .map(line => ({ line, place: chance.below(1_000_000) }))
    .sort((a, b) => a.place - b.place)
    .map(({ line }) => line);
};

const grave =
  /\b(?:kill|murder|stab|poison|die|dead|steal|stole|sold|betray|shot|shoot|burn|hurt|attack|lied?|cut|drown)/;

const telling = [
  '“{name},” says {who}. “You didn’t hear it from me.”',
  '“{name},” says {who}, and gets a look for it.',
  '“That was {name},” says {who}. “It generally is.”',
  '“{name}, I’d say,” says {who}. “I was looking the other way on purpose.”',
  '“{name},” says {who}. “Ask nicely.”',
];

/** "Who kicked that ball?" It was somebody here, as long as nothing bad has come of it. */
function whoever(page: Page, text: string): string | undefined {
  const { here, who, turn } = page;
  const isWhich =
    /^which (?:one )?of (?:them|these|those|you|us|this)\b.* \p{L}+est\b|^who(?:'s| is) the (?:\p{L}+est|most|best)\b/u.test(
      text,
    );
  if (
    !isWhich &&
    !/^who (?!is\b|are\b|was\b|were\b|am\b|wants?\b|takes?\b|likes?\b|knows?\b|needs?\b|has\b|lives?\b|works?\b|else\b|do\b|does\b|did\b|can\b|would\b|will\b|else\b)\p{L}/u.test(
      text,
    )
  )
    return undefined;
  const others = here.filter(role => role !== who && !role.isSilent && !calledName(role).startsWith('the '));
  if (!others.length || grave.test(text)) return undefined;
  const chance = createChance(turn.storylineId, who.name, text);
  const line = inOrder(telling, `${turn.storylineId}${text}`).find(one => !page.isTold(one)) ?? telling[0]!;
  return line.replace('{name}', () => calledName(chance.pick(others)));
}

/** "What do you look like?" is told by what stands on somebody's page. */
function lookOf({ who, isTold }: Page, text: string): string | undefined {
  if (!/\bwhat (?:do|does|did) (?:you|he|she|they|it) look like\b|\bwhat are you wearing\b/.test(text))
    return undefined;
  const [looks] = sentencesOf(who.about);
  const line = looks && `{Who} holds still, so that you can see. ${looks}`;
  return line && !isTold(line) ? line : undefined;
}

/** "Whose baby is it?" has an answer that nobody may make up. */
const isOfSomebody = (text: string) => {
  const [, noun = ''] = /\bwhose (?:\p{L}+ (?=\p{L}+ (?:is|was|are|were)\b))?(\p{L}+)/u.exec(text) ?? [];
  return (
    isBeing(noun) || /^(?:\p{L}*prints?|voices?|steps|footsteps|blood|hands?|faces?|graves?|idea|fault)$/u.test(noun)
  );
};

/** Something small that is true of whoever is asked, where nobody has written an answer. */
export function madeUp(page: Page): string | undefined {
  const { who, turn } = page;
  if (who.isSilent) return undefined;
  const text = questionOf(page);
  const about = aboutOf(page, text);
  const looks = lookOf(page, text);
  if (looks) return looks;
  if (/\byour (?:real|full|true|proper|first|last|whole|actual) name\b/.test(text))
    return `“${who.name},” says {who}. “There isn’t another one.”`;
  if (isOfSomebody(text)) return undefined;
  const culprit = about === 'it' ? whoever(page, text) : undefined;
  if (culprit) return culprit;
  const lines = [...smallTruths.any, ...smallTruths[about]].find(([words]) => words.test(text))?.[1];
  if (!lines) return undefined;
  const { telling } = wonderIn(text);
  const ordered = inOrder(lines, [turn.storylineId, who.name, about, ...telling].join('/'));
  const isAskedBefore = turn.messages
    .slice(0, -1)
    .some(message => message.role === 'user' && isSameQuestion(textOf(message), telling));
  const [first = ''] = ordered;
  if (isAskedBefore && page.isTold(first)) return again(page.fill(first)) ?? first;
  return ordered.find(line => !page.isTold(line)) ?? first;
}

const isSameQuestion = (typed: string, telling: ReadonlySet<string>) => {
  const words = allMeanings(typed);
  return telling.size > 0 && [...telling].every(word => words.has(word));
};
