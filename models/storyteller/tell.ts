/*
 * Composes one reply to a turn and hands it to `tellBy` for streaming. `compose` first adapts
 * names and typing in the turn, and `repliedTo` then picks one of two ways: told stories go
 * straight to `composeReply`, while users' stories also pass through dice, accusations, codex,
 * voices and sheet. Both ways describe the state of the story through `tellingOf`. The finished
 * steps are mapped back with `outside` before they are checked against the turn as it came in.
 */
import type { StorylineSnapshot } from '@/types/storyline';
import { idOf } from '../../world/ids';
import { toldStoryOf } from '../../world/stories/told';
import type { Story } from '../../world/story';
import { composeReply, type Step, type Telling } from './compose';
import { promptFor } from './context';
import { createMemory } from './memory';
import { namesOf } from './names';
import { roleOf } from './newcomers';
import { partsOf } from './reading';
import { byFirstNames } from './renamed';
import { requireAnother } from './retold';
import { comparing } from './sense';
import { type Composed, tellBy } from './streamReply';
import { type Turn, textOf } from './turn';
import { withoutSlips } from './typing/inTurn';
import { wordsFor } from './words';
import { writtenTale } from './written';
import { asksForDice, withoutDice } from './written/dice';
import { loreOf } from './written/lore';
import { Shelf } from './written/shelf';
import { accusedIn, asItStands } from './written/standing';
import { withSheet } from './written/stats';
import { inVoices } from './written/voices';

/**
 * Collects what the reply needs to know about the story. After an ending the characters stay as they are, and nothing
 * new begins.
 */
export function tellingOf(turn: Turn): Telling {
  const { storylineId, storyline, newcomers = [], messages, player } = turn;
  // A told story brings its own tale and cast, and has neither `concludes` nor an open state. For
  // other stories `asItStands` works these out from the turn and the memory.
  const own = toldStoryOf(storylineId);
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
  // Characters added to the story are present from then on.
  const added = [...(own ? strangersIn(own, storyline) : []), ...newcomers];
  // Somebody without a name, or with the name of a role already in the cast, doesn't join. This
  // keeps a newcomer from doubling an existing character.
  const joined = added.filter(({ name }) => name && !cast.some(role => role.name === name)).map(roleOf);
  const roles = [...cast, ...joined];
  // One told ending is enough. The tale then loses its acts and endings, and `concludes` and
  // `isOpen` are left out, but the roles stay.
  const hasEnded = tale.endings.some(({ text }) => memory.told(text));
  return {
    ...(!hasEnded && { concludes, isOpen }),
    tale: hasEnded ? { ...tale, acts: [], endings: [] } : tale,
    roles,
    joined,
    words,
  };
}

/** Number of messages in which an earlier question is searched for. */
const LATELY = 8;

/** Composes a reply. Stories by users also have codex and sheet effects. */
function repliedTo(turn: Turn): Step[] {
  if (toldStoryOf(turn.storylineId)) return composeReply(turn, tellingOf(turn));
  const written = writtenTale(turn.storyline);
  const { people, directions } = written;
  const shelf = new Shelf(
    turn,
    written.stages.flatMap(({ place }) => place ?? []),
  );
  const newest = turn.messages.at(-1);
  // Outside the normal mode, or if the newest message isn't the player's, this is empty, and
  // neither an accusation nor a changed message can follow from it.
  const typed = newest?.role === 'user' && turn.mode === 'normal' ? textOf(newest) : '';
  const dice = written.dice && { ...written.dice, isAsked: asksForDice(typed) };
  const said = dice?.isAsked ? withoutDice(typed) : typed;
  const accused = typed ? accusedIn(written, said, turn.messages.slice(-LATELY).map(textOf).join('\n')) : undefined;
  // An accusation takes precedence. Otherwise the message counts as changed only if taking out the
  // request for dice altered it; if nothing remains after that, the empty string is falsy and the
  // turn stays as typed.
  const meant = accused ?? (said === typed ? undefined : said);
  // The copy replaces the choices of the last message and leaves `turn` as it is. `newest` exists
  // here, because `meant` can only be filled if the player has typed something.
  const heard = meant
    ? {
        ...turn,
        messages: [...turn.messages.slice(0, -1), { ...newest!, choices: [{ _id: 'named', content: meant }] }],
      }
    : turn;
  const steps = composeReply(heard, { ...tellingOf(heard), ...(dice && { dice }), lore: loreOf(shelf, written) });
  // The sheet and the shelf work with the turn as typed, not with `heard`. In the mode "ooc" the
  // steps skip voices and shelf, but still go through `withSheet`.
  return withSheet(turn, turn.mode === 'ooc' ? steps : shelf.follow(inVoices(steps, people)), directions);
}

/** Removed characters don't appear, unless no others are left. */
function presentOf({ slug, cast }: Story, { characterSnapshots = [] }: StorylineSnapshot) {
  const present = cast.filter(({ key }) =>
    characterSnapshots.some(({ _id }) => _id === idOf('character', `${slug}/${key}`)),
  );
  // Silent roles alone can't carry the story: if only they are left, or the storyline has no
  // snapshots, the whole cast returns.
  return present.some(({ isSilent }) => !isSilent) ? present : cast;
}

/** Characters that are not part of the original story. */
const strangersIn = ({ slug, cast }: Story, { characterSnapshots = [] }: StorylineSnapshot) =>
  characterSnapshots.filter(({ _id }) => !cast.some(({ key }) => idOf('character', `${slug}/${key}`) === _id));

/** Returns the parts of the newest player message. */
function saidIn({ messages, storyline: { characterSnapshots = [] } }: Turn): string[] {
  const newest = messages.at(-1);
  const names = characterSnapshots.flatMap(({ name = '' }) => namesOf({ name }));
  return newest?.role === 'user' ? partsOf(textOf(newest), names).map(({ text }) => text) : [];
}

export async function compose(turn: Turn): Promise<Composed> {
  const { turn: own, outside } = byFirstNames(turn);
  const { tokens, left } = promptFor(turn);
  const told = withoutSlips(own);
  // `outside` has to run before `requireAnother`, which compares the steps with the original turn
  // and not with the adapted one.
  const steps = (await comparing(() => repliedTo(told), saidIn(told))).map(outside);
  requireAnother(steps, turn);
  return { steps, read: tokens, left };
}

export const tellTale = tellBy(compose);
