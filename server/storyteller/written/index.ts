import type { StorylineSnapshot } from '@/types/storyline';
import type { Role, Tale } from '../../world/story';
import { endOf } from './ending';
import { type Person, personOf } from './people';
import { addressing } from './player';
import { readPlot } from './plot';
import { stage } from './scenes';
import { limitsIn } from './stats';
import { topicsOf } from './telling';
import { spoken } from './voice';

export interface Written {
  people: Person[];
  /** What their author says to whoever tells the story. */
  directions: string[];
  tale: Tale;
  roles: Role[];
}

/** Whoever is not there when the story begins. */
const absent = /\b(?:missing|disappeared|vanished|is dead|died|arrives|appears later|lives (?:far|abroad))\b/i;

/** What people say who would rather not. */
const evasions = [
  'I’d rather not talk about that.',
  'Ask me something else.',
  'Not now.',
  'Why do you want to know that?',
];

/** Whoever keeps something says once that they would rather not talk about it, as long as the story has not come there. */
function keepSecrets({ role, short, secrets, unlockedBy, voice, evasions: own }: Person, place: number) {
  for (const [i, secret] of secrets.entries()) {
    const topics = topicsOf(secret.about, [short]);
    const evasion = evasions[(place + i) % evasions.length]!;
    secret.evaded = own[i] ?? spoken(voice.isFormal ? evasion.replace('I’d', 'I would') : evasion, short);
    role.until = { ...role.until, truth: { ...role.until?.truth, [topics.join('|')]: secret.evaded } };
    role.knows[(unlockedBy.length ? unlockedBy : topics).join('|')] = secret.told;
  }
}

/** The tale of a story that somebody has written: its scenes, people and endings, made from its texts alone. */
export function compile(storyline: StorylineSnapshot): Written {
  const cast = storyline.characterSnapshots ?? [];
  const names = cast.map(({ name = '' }) => name);
  const address = addressing([], false);
  const people = cast.map(one => personOf(one, address, names));
  const opening = [storyline.firstMessages ?? []].flat().join('\n');
  const plot = readPlot(storyline.promptPlot || storyline.plot || storyline.plotSummary || '', opening, people);
  const { scenes, truths } = stage(plot.beats, people, storyline);
  const keysOf = (text: string) => topicsOf(text, [...names, 'you']).join('|');
  const end = endOf({ ...plot, people, keysOf });
  const others = scenes.flatMap(scene => scene.others ?? []);
  if (others.length) end.scene.others = others;
  for (const [i, person] of people.entries()) keepSecrets(person, i);
  const tale: Tale = {
    air: [],
    pace: 2,
    acts: [...scenes, ...truths, end.scene].map(scene => [scene]),
    endings: [...end.endings, ...limitsIn(plot.directions, storyline.statSchema ?? []).map(({ ending }) => ending)],
    recap: plot.premise,
    with: people
      .filter(({ role, short }) => opening.includes(short) || !absent.test(role.about))
      .map(({ role }) => role.key),
  };
  return { tale, roles: people.map(({ role }) => role), people, directions: plot.directions };
}
