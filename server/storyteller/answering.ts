import { idOf } from '../world/ids';
import type { Asked, Done, Moment, Role, Roll, Said, Stance, Topic } from '../world/story';
import { faceFor } from './media';
import { calledName, isNamed, namesOf } from './names';
import type { Page } from './page';
import { callsFor, newcomerIn, tellingWords, verbOf, wordsOf } from './reading';
import { createCharacter } from './tools';
import { speaks } from './words';
import { toStranger } from './words/strangers';

/** What is said about somebody here is heard before any word that happens to stand in it. */
const personal = new Set<Topic>(['who', 'love', 'fear', 'rest', 'unless', 'truth', 'why', 'age', 'well', 'want', 'me']);

/** A whole phrase, or words that stand together: this was surely meant. */
const SURE = 2;

/** Where people have a manner of their own, they show it before anything that anybody might say. */
const mannered = new Set<Moment>(
  'agree refuse praise thank threat insult crude joke odd fight embrace magic speech'.split(' ') as Moment[],
);

/** What the dice decide when somebody dares it, and what it is called on their card. */
const dares: Partial<Record<Done, string>> = {
  climb: 'Get up there',
  jump: 'Make the jump',
  steal: 'Take it unseen',
  hide: 'Stay unseen',
  fight: 'Land the blow',
  pretend: 'Be believed',
};

/** People react to what the player said or did, within the scene where they stand. True or false where dice decided it. */
export function takeUp(page: Page, roll: (roll: Roll) => boolean): boolean | undefined {
  const { reading, words, turn } = page;
  const { deed, talk, stance, isSaidFirst } = reading;
  if (page.abroad) {
    takeUpAbroad(page, page.abroad);
    return undefined;
  }
  welcome(page);
  page.think(words.thinks.heard[deed ? 'act' : stance]);
  if (page.absent) {
    page.say(page.phrase('absent'));
    return undefined;
  }
  const said = talk ?? (deed ? undefined : 'speech');
  if (said && isSaidFirst) page.say(reply(page, said));
  const dared = deed && act(page, deed, roll);
  if (said && !isSaidFirst) page.say(reply(page, said));
  if (said && turn.mode === 'normal') remind(page);
  return dared;
}

/** What comes of a deed. True or false where the dice have decided it. */
function act(page: Page, deed: Done, roll: (roll: Roll) => boolean): boolean | undefined {
  const here = ofScene(page);
  if (here) {
    page.isAnswered = true;
    page.say(here);
    return undefined;
  }
  const dared = dare(page, deed, roll);
  if (dared === undefined)
    page.say(
      // What is given or shown to somebody is theirs to say something about.
      (deed === 'give' ? known(page) : undefined) ??
        (handles(deed, page.reading.isToSomebody) ? thing(page) : undefined) ??
        (page.reading.talk ? undefined : manner(page, deed)) ??
        (page.leadsOn ? undefined : page.phrase(deed)),
    );
  if (deed === 'look') page.say(page.fresh(page.telling.tale.finds));
  return dared;
}

/** These mean themselves, whatever else is named in them. */
const isPlain = (said: Said | Asked) => /^(?:sum|trivia|sorry|thank|bye|wow|joke|bored|grief)$/.test(said);

/** What somebody here says to it. */
function reply(page: Page, said: Said | Asked): string | undefined {
  const { reading, words, who } = page;
  if (said === 'odd') return manner(page, said) ?? page.phrase(said);
  const isLong = !reading.isQuestion && reading.text.length > 160;
  const own =
    ((said === 'name' || said === 'elsewhere') && reading.slots.said && page.phrase(said)) ||
    (!isPlain(said) && answer(page));
  if (own) page.isAnswered = true;
  // What nobody here can tell, the story may be about to.
  if (!own && page.leadsOn) return reading.isQuestion ? undefined : manner(page, said);
  // Now and then people first say back what they have heard, as people do who listen.
  const isEchoed = /^(?:speech|confide)$/.test(said) && reading.slots.echo && page.chance.likely(0.7);
  return (
    own ||
    (isLong && page.fresh(words.heardOut)) ||
    (isEchoed && page.phrase(said)) ||
    manner(page, said) ||
    (reading.isQuestion && reading.talk === 'question' && page.fresh(who.says?.question)) ||
    page.phrase(said) ||
    page.fresh(who.says?.[reading.stance])
  );
}

/** Somebody who writes in another language is answered in it, and told once how far that goes. */
function takeUpAbroad(page: Page, language: string) {
  const { reading, words } = page;
  const knows = speaks(language);
  if (knows) page.say(page.phrase(reading.deed ?? reading.talk ?? 'speech'));
  else page.say(page.fresh(page.who.does));
  const note = knows ? words.outside.abroad : toStranger(language);
  if (!page.isTold(note)) page.note = note;
}

/** Whoever the player brings along may stay, with a face and a record of their own. */
function welcome(page: Page) {
  const { turn, telling } = page;
  const typed = turn.messages.at(-1)?.choices[0]?.content ?? '';
  const newcomer = page.can('create_character') ? newcomerIn(typed) : undefined;
  const isKnown = newcomer && telling.roles.some(({ name }) => name.includes(newcomer.name));
  if (!newcomer || isKnown || page.isTold(newcomer.name)) return;
  const { name, description } = newcomer;
  const image = faceFor(name);
  page.call(createCharacter(page.id(), name, description, image));
  const person = { _id: idOf('character', `${turn.chatId}/${name}`), name, description, cover: { url: image } };
  page.steps.push({ fields: { newStoryCharacters: [person] } });
  page.say(`${name} is here now, and looks at everything as if it might be asked about later.`);
}

/** Something dared succeeds or fails, where dice are thrown; what has failed once in a scene is closed. */
function dare(page: Page, deed: Done, roll: (roll: Roll) => boolean): boolean | undefined {
  const label = dares[deed];
  const isAimed = deed !== 'fight' || page.reading.isToSomebody;
  if (!label || !isAimed || !page.can('roll_dice')) return undefined;
  if (hasFailed(page, label)) {
    page.say(page.phrase('again'));
    return false;
  }
  const win = (deed === 'fight' && page.fresh(page.who.says?.threat)) || page.phrase(deed) || '';
  const lose = page.phrase('failed') ?? '';
  return roll({ for: label, dc: 11, win, lose });
}

const hasFailed = ({ turn }: Page, label: string) =>
  turn.messages
    .slice(-6)
    .flatMap(({ choices, choiceIndex = 0 }) => choices[choiceIndex]?.toolCalls ?? [])
    .some(
      ({ name, result = '' }) =>
        name === 'roll_dice' && result.includes(`"${label}"`) && result.includes('"success":false'),
    );

/** What is done with things; the rest is between people, or in somebody's head. */
const handles = (deed: Done, isToSomebody: boolean) =>
  !isToSomebody && !/^(?:magic|embrace|gesture|think|laugh|cry|pretend|leave|help)$/.test(deed);

/** What the scene itself has to say to it: that is what players speak of first. */
function ofScene({ reading, scene, here, isTold }: Page): string | undefined {
  // "Thanks, Rook. What is that?" asks nothing about Rook.
  const names = reading.isQuestion ? here.flatMap(role => namesOf(role)) : [];
  const telling = [...tellingWords(reading.words)].filter(word => !names.includes(word));
  const words = new Set([...telling, ...(reading.verb ? [reading.verb] : [])]);
  return Object.entries(scene?.things ?? {})
    .map(([keys, text]) => ({ text, worth: callsFor(keys, words, reading.text) }))
    .filter(({ text, worth }) => worth > 0 && !isTold(text))
    .sort((a, b) => b.worth - a.worth)[0]?.text;
}

/** What a thing of this place answers, once. Whoever names a thing means that one, whatever is done to it. */
function thing(page: Page): string | undefined {
  const { telling, reading } = page;
  const words = reading.noun ? new Set([reading.noun]) : tellingWords(reading.words);
  return Object.entries(telling.tale.things ?? {})
    .map(([keys, text]) => ({ text, worth: callsFor(keys, words, reading.text) }))
    .filter(({ text, worth }) => worth > 0 && !page.isTold(text) && fitsDeed(text, reading.deed))
    .sort((a, b) => b.worth - a.worth)[0]?.text;
}

/** Small things that anybody might do besides. */
const slight = new Set<Done>(['look', 'listen', 'touch', 'think', 'gesture', 'do']);

/** "You take the broom" is no answer to "I step over the leaves". */
function fitsDeed(text: string, deed?: Done): boolean {
  const told = /^You (\w+ [^.]*)/.exec(text)?.[1];
  const done = told && !/^\w+ your (?:hand|finger|thumb)/.test(told) ? verbOf(told)?.deed : undefined;
  return !deed || !done || done === deed || slight.has(done) || slight.has(deed);
}

/** How this person takes such a thing. */
function manner(page: Page, moment: Moment): string | undefined {
  if (!mannered.has(moment)) return undefined;
  const stance: Stance = page.reading.stance;
  return page.fresh(page.who.says?.[stance]);
}

function answer(page: Page): string | undefined {
  const { reading } = page;
  const isAboutThem = reading.topic !== undefined && personal.has(reading.topic);
  const surely = known(page, SURE) || (isAboutThem && common(page)) || ofScene(page);
  // Praise and insults are for whoever gets them, whatever else is named on the way.
  if (surely || /^(?:praise|insult|crude|threat)$/.test(reading.talk ?? '')) return surely || undefined;
  return known(page) || common(page) || thing(page) || whoIs(page) || undefined;
}

/** What somebody here knows about what was asked, or else about anything in the message. */
function known(page: Page, least = 1): string | undefined {
  const { question, text, words } = page.reading;
  return (question && knownAbout(page, question, wordsOf(question), least)) || knownAbout(page, text, words, least);
}

/** The one spoken to tells first, then whoever knows best. */
function knownAbout(page: Page, text: string, said: Set<string>, least: number): string | undefined {
  const { reading, here, who } = page;
  const others = here.filter(role => role !== who);
  // "Do you love her?" is meant for one person, unless it is just what somebody else can tell about.
  const isForOne = /\byou\b(?! (?:all|both|two|people|guys)\b)/.test(reading.text) || reading.isAddressed;
  const leastOfOthers = isForOne ? SURE : least;
  const words = tellingWords(said);
  const found = [who, ...others].flatMap((role, place) =>
    Object.entries(role.knows).map(([keys, answer]) => ({
      role,
      answer,
      hits: callsFor(keys, words, text),
      place,
    })),
  );
  const worth = ({ hits, place }: { hits: number; place: number }) => hits * 2 - (place ? 1 : 0);
  const [best] = found
    .filter(({ answer, hits, place }) => hits >= (place ? leastOfOthers : least) && !page.isTold(answer))
    .sort((a, b) => worth(b) - worth(a));
  if (best) page.who = best.role;
  return best?.answer;
}

/** What every player asks sooner or later is asked of everybody, and everybody has their own answer. */
function common(page: Page): string | undefined {
  const { reading } = page;
  const { topic } = reading;
  if (!topic) return undefined;
  const isNew = (role: Role) => !role.asked?.[topic] || !page.isTold(role.asked[topic]);
  // Whoever has said their name leaves the next "Who are you?" to the others.
  if (topic === 'who') {
    const next = page.present().find(role => isNew(role) && !page.isTold(`“${role.name}`));
    if (!next) return page.fresh(page.words.again);
    page.who = next;
  }
  const own = page.who.asked?.[topic];
  if (own && isNew(page.who)) return own;
  return page.fresh(page.words.asked[topic]);
}

/** "Who is Pym?" People tell of each other what stands on the story's page. */
function whoIs(page: Page): string | undefined {
  const { reading, telling, here } = page;
  if (!reading.isQuestion || reading.talk !== 'whoIs') return undefined;
  const meant = telling.roles.find(role => isNamed(role, reading));
  const teller = here.find(role => role !== meant);
  if (!meant || !teller || page.isTold(meant.summary)) return undefined;
  page.who = teller;
  const name = calledName(meant);
  return `“${name[0]!.toUpperCase()}${name.slice(1)}?” says {who}. “${meant.summary}”`;
}

function remind(page: Page) {
  const { memory, chance } = page;
  if (memory.count < 6 || !chance.likely(0.2)) return;
  const vow = memory.promise();
  if (vow) page.say(page.fresh(page.words.promise)?.replaceAll('{vow}', vow));
}

/** What the player did or said moves the story on by itself: there is nothing here to stay for. */
export const goesAlong = ({ reading: { deed, talk } }: Page, hasWays: boolean) =>
  talk === 'bored' || (!hasWays && (deed === 'wait' || talk === 'agree'));
