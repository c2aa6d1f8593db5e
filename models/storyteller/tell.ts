import type { StorylineSnapshot } from '@/types/storyline';
import { idOf } from '../../world/ids';
import type { Story } from '../../world/story';
import { taleOf } from '../../world/tales';
import { changesBy } from './codex';
import { composeReply, type Step, type Telling } from './compose';
import { type Prompt, promptFor } from './context';
import { createMemory } from './memory';
import { namesOf } from './names';
import { roleOf } from './newcomers';
import { partsOf } from './reading';
import { byFirstNames } from './renamed';
import { requireAnother } from './retold';
import { comparing } from './sense';
import { calling } from './tools';
import { type Storyteller, type Turn, textOf } from './turn';
import { withoutSlips } from './typing/inTurn';
import { usageOf } from './usage';
import { wordsFor } from './words';
import { writtenTale } from './written';
import { asksForDice, withoutDice } from './written/dice';
import { loreOf } from './written/lore';
import { Shelf } from './written/shelf';
import { accusedIn, asItStands } from './written/standing';
import { withSheet } from './written/stats';
import { inVoices } from './written/voices';

/** Where a story has reached its ending, the people stay as it left them, and nothing new begins. */
export function tellingOf(turn: Turn): Telling {
  const { storylineId, storyline, newcomers = [], messages, player } = turn;
  const own = taleOf(storylineId);
  const words = wordsFor(storyline.languageCode);
  const memory = createMemory(messages, player.name);
  const {
    tale,
    roles: cast,
    concludes,
    isOpen,
  } = own
    ? { tale: own.tale, roles: presentOf(own, storyline), concludes: undefined, isOpen: false }
    : asItStands(writtenTale(storyline), turn, memory);
  // Whoever was added to the story has come along from there on.
  const added = [...(own ? strangersIn(own, storyline) : []), ...newcomers];
  const joined = added.filter(({ name }) => name && !cast.some(role => role.name === name)).map(roleOf);
  const roles = [...cast, ...joined];
  const hasEnded = tale.endings.some(({ text }) => memory.told(text));
  return {
    ...(!hasEnded && { concludes, isOpen }),
    tale: hasEnded ? { ...tale, acts: [], endings: [] } : tale,
    roles,
    joined,
    words,
  };
}

/** As many messages ago somebody may have been asked who it was. */
const LATELY = 8;

/** A reply of the tale, with what the codex and the sheet of a written story have to do with it. */
function repliedTo(turn: Turn): Step[] {
  if (taleOf(turn.storylineId)) return composeReply(turn, tellingOf(turn));
  const written = writtenTale(turn.storyline);
  const { people, directions } = written;
  const shelf = new Shelf(
    turn,
    written.stages.flatMap(({ place }) => place ?? []),
  );
  const newest = turn.messages.at(-1);
  const typed = newest?.role === 'user' && turn.mode === 'normal' ? textOf(newest) : '';
  const dice = written.dice && { ...written.dice, isAsked: asksForDice(typed) };
  const said = dice?.isAsked ? withoutDice(typed) : typed;
  const accused = typed ? accusedIn(written, said, turn.messages.slice(-LATELY).map(textOf).join('\n')) : undefined;
  const meant = accused ?? (said === typed ? undefined : said);
  const heard = meant
    ? {
        ...turn,
        messages: [...turn.messages.slice(0, -1), { ...newest!, choices: [{ _id: 'named', content: meant }] }],
      }
    : turn;
  const steps = composeReply(heard, { ...tellingOf(heard), ...(dice && { dice }), lore: loreOf(shelf, written) });
  return withSheet(turn, turn.mode === 'ooc' ? steps : shelf.follow(inVoices(steps, people)), directions);
}

/** Whoever was taken out of the story is silent, as long as there is somebody left to talk to. */
function presentOf({ slug, cast }: Story, { characterSnapshots = [] }: StorylineSnapshot) {
  const present = cast.filter(({ key }) =>
    characterSnapshots.some(({ _id }) => _id === idOf('character', `${slug}/${key}`)),
  );
  return present.some(({ isSilent }) => !isSilent) ? present : cast;
}

/** Whoever the story's author has not written. */
const strangersIn = ({ slug, cast }: Story, { characterSnapshots = [] }: StorylineSnapshot) =>
  characterSnapshots.filter(({ _id }) => !cast.some(({ key }) => idOf('character', `${slug}/${key}`) === _id));

/** Pieces of a few words each, as a model sends them. */
function pieces(text: string, words: number) {
  const all = text.match(/^\s+|\S+\s*/g) ?? [];
  const count = Math.ceil(all.length / words);
  return Array.from({ length: count }, (_, i) => all.slice(i * words, (i + 1) * words).join(''));
}

/** All of a reply, how much was read for it, and what of the story no longer fits into the memory of its model. */
export interface Composed {
  steps: Step[];
  read: number;
  left: Prompt['left'];
}

/** The parts of the message that is answered. */
function saidIn({ messages, storyline: { characterSnapshots = [] } }: Turn): string[] {
  const newest = messages.at(-1);
  const names = characterSnapshots.flatMap(({ name = '' }) => namesOf({ name }));
  return newest?.role === 'user' ? partsOf(textOf(newest), names).map(({ text }) => text) : [];
}

export async function compose(turn: Turn): Promise<Composed> {
  const { turn: own, outside } = byFirstNames(turn);
  const { tokens, left } = promptFor(turn);
  const told = withoutSlips(own);
  const steps = (await comparing(() => repliedTo(told), saidIn(told))).map(outside);
  requireAnother(steps, turn);
  return { steps, read: tokens, left };
}

/**
 * The storyteller of this house: no model, no network, and the same tale for the same moves. Composing takes its time with
 * long stories: the server has it done elsewhere.
 */
export const tellBy = (composed: (turn: Turn) => Composed | Promise<Composed>): Storyteller =>
  async function* (turn, { wait, signal }) {
    const { steps, read, left } = await composed(turn);
    const { model, settings } = turn;
    const thinks = settings.reasoning || (model?.reasoningModel && !model.reasoningOptions?.toggleable);
    let thought = '';
    let told = '';
    await wait(350);
    for (const step of steps) {
      if ('think' in step) {
        if (!thinks) continue;
        thought += step.think;
        for (const text of pieces(step.think, 4)) {
          if (signal?.aborted) return;
          yield { type: 'reasoning', text };
          await wait(70);
        }
        await wait(300);
      } else if ('say' in step) {
        for (const text of pieces(step.say, 3)) {
          if (signal?.aborted) return;
          told += text;
          yield { type: 'content', text };
          await wait(/[.!?…]["”’*]?\s*$/.test(text) ? 140 : 75);
        }
      } else if ('call' in step) {
        yield { type: 'tool', call: calling(step.call) };
        await wait(700);
        const codex = changesBy(step.call);
        if (codex) yield { type: 'kept', kept: { codex } };
        yield { type: 'tool', call: step.call };
        yield { type: 'round' };
      } else if ('fields' in step) yield { type: 'fields', fields: step.fields };
    }
    yield { type: 'usage', usage: { ...usageOf(turn, told, thought, { input: read }), ...left } };
    yield { type: 'finish', reason: 'stop' };
  };

export const tellTale = tellBy(compose);
