import { idOf } from '../world/ids';
import type { Asked, Done, Moment, Roll, Said, Stance } from '../world/story';
import { storyOfDeed, storyOfTalk } from './knowing';
import { faceFor } from './media';
import type { Page } from './page';
import { newcomerIn } from './reading';
import { createCharacter } from './tools';
import { speaks } from './words';
import { toStranger } from './words/strangers';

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
  const own = storyOfDeed(page);
  if (own) {
    page.isAnswered = true;
    page.say(own);
    return undefined;
  }
  const dared = dare(page, deed, roll);
  if (dared === undefined && !page.leadsOn) page.say(withRemark(page, page.phrase(deed)));
  if (deed === 'look' && !page.reading.noun) page.say(page.fresh(page.telling.tale.finds));
  return dared;
}

/** Where nobody has said anything yet, somebody may. */
function withRemark(page: Page, told: string | undefined): string | undefined {
  const remarks = page.who.temper && page.words.tempers?.[page.who.temper].remark;
  if (!told || told.includes('“') || page.scene?.isQuiet || !page.chance.likely(0.75)) return told;
  const remark = page.fresh(remarks);
  return remark ? `${told} ${remark}` : told;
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
    (!isPlain(said) && storyOfTalk(page));
  if (own) page.isAnswered = true;
  // What nobody here can tell, the story may be about to.
  if (!own && page.leadsOn && said !== 'order') return reading.isQuestion ? undefined : manner(page, said);
  // Now and then people first say back what they have heard, as people do who listen.
  const isEchoed =
    /^(?:speech|confide)$/.test(said) && (reading.slots.echo || reading.slots.heard) && page.chance.likely(0.85);
  return (
    own ||
    (isLong && page.fresh(words.heardOut)) ||
    (isEchoed && page.phrase(said)) ||
    manner(page, said) ||
    (reading.isQuestion &&
      reading.talk === 'question' &&
      !reading.slots.asked &&
      !reading.slots.mine &&
      page.fresh(who.says?.question)) ||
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
  if (!page.memory.mentioned(note)) page.note = note;
}

/** Whoever the player brings along may stay, with a face and a record of their own. */
function welcome(page: Page) {
  const { turn, telling } = page;
  const typed = turn.messages.at(-1)?.choices[0]?.content ?? '';
  const newcomer = page.can('create_character') ? newcomerIn(typed) : undefined;
  const isKnown = newcomer && telling.roles.some(({ name }) => name.includes(newcomer.name));
  if (!newcomer || isKnown || page.memory.mentioned(newcomer.name)) return;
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

/** How this person takes such a thing. */
function manner(page: Page, moment: Moment): string | undefined {
  if (!mannered.has(moment)) return undefined;
  const stance: Stance = page.reading.stance;
  return page.fresh(page.who.says?.[stance]);
}

function remind(page: Page) {
  const { memory, chance } = page;
  if (memory.count < 6 || !chance.likely(0.2)) return;
  const vow = memory.promise();
  if (vow) page.say(page.fresh(page.words.promise)?.replaceAll('{vow}', () => vow));
}

/** What the player did or said moves the story on by itself: there is nothing here to stay for. */
export const goesAlong = ({ reading: { deed, talk } }: Page, hasWays: boolean) =>
  talk === 'bored' || (!hasWays && (deed === 'wait' || talk === 'agree'));
