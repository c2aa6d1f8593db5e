import type { StorylineSnapshot } from '@/types/storyline';
import type { Role, Tale } from '../../world/story';
import { type Person, personOf } from './people';
import { addressing } from './player';
import { plotOf } from './plot';
import { topicsOf } from './telling';
import { spoken } from './voice';

export interface Written {
  people: Person[];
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
function keepSecrets({ role, short, secrets, unlockedBy, voice }: Person, place: number) {
  for (const [i, secret] of secrets.entries()) {
    const topics = topicsOf(secret.about, [short]);
    const evasion = evasions[(place + i) % evasions.length]!;
    secret.evaded = spoken(voice.isFormal ? evasion.replace('I’d', 'I would') : evasion, short);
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
  const plot = plotOf(storyline.promptPlot || storyline.plot || storyline.plotSummary || '', opening, people);
  for (const { person, keys, told } of plot.known) person.role.knows[keys] ??= told;
  for (const [i, person] of people.entries()) keepSecrets(person, i);
  const tale: Tale = {
    air: [],
    pace: 2,
    acts: plot.scenes,
    endings: plot.endings,
    recap: plot.premise,
    with: people
      .filter(({ role, short }) => opening.includes(short) || !absent.test(role.about))
      .map(({ role }) => role.key),
  };
  return { tale, roles: people.map(({ role }) => role), people };
}
