import { createHash } from 'node:crypto';
import type { StorylineSnapshot } from '@/types/storyline';
import type { Role, Tale } from '../../world/story';
import { compileAbroad, isTakenApart } from './abroad';
import { endOf, guessing } from './ending';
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

/** Who answers in a story without anybody else in it. */
const silence: Role = {
  key: 'silence',
  name: 'The silence',
  isSilent: true,
  summary: '',
  about: '',
  does: ['Nobody answers.', 'It stays quiet.', 'Your own voice sounds strange here.', 'There is only you.'],
  knows: {},
};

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

/** As many stories are kept ready at once. */
const MOST_KEPT = 200;
const kept = new Map<string, Written>();

/** Everything that a tale is made from. */
const textsOf = ({ characterSnapshots = [], ...story }: StorylineSnapshot) => [
  story.languageCode,
  story.promptPlot || story.plot || story.plotSummary,
  story.firstMessages,
  story.statSchema,
  story.toolSettings,
  story.codex?.map(({ title, category }) => [title, category]),
  characterSnapshots.map(({ _id, name, descriptionSummary, description, promptDescription, exampleDialogue }) => [
    _id,
    name,
    descriptionSummary,
    description,
    promptDescription,
    exampleDialogue,
  ]),
];

/**
 * The tale of a story that somebody has written: its scenes, people and endings, made from its texts alone. It is made once,
 * and anew when they change.
 */
export function writtenTale(storyline: StorylineSnapshot): Written {
  const key = createHash('sha256')
    .update(JSON.stringify(textsOf(storyline)))
    .digest('base64');
  const known = kept.get(key);
  const written = known ?? compile(storyline);
  // Whatever was told last is kept longest.
  kept.delete(key);
  kept.set(key, written);
  if (kept.size > MOST_KEPT) kept.delete(kept.keys().next().value!);
  return written;
}

function compile(storyline: StorylineSnapshot): Written {
  if (!isTakenApart(storyline.languageCode)) {
    const { tale, roles } = compileAbroad(storyline);
    return { tale, roles: roles.length ? roles : [silence], people: [], directions: [] };
  }
  const cast = storyline.characterSnapshots ?? [];
  const names = cast.map(({ name = '' }) => name);
  const address = addressing([], false);
  const people = cast.map(one => personOf(one, address, names));
  const opening = [storyline.firstMessages ?? []].flat().join('\n');
  const written = storyline.promptPlot || storyline.plot || storyline.plotSummary || '';
  const plot = readPlot(
    written.replaceAll('{{char}}', () => people[0]?.short ?? ''),
    opening,
    people,
  );
  const { scenes, truths } = stage(plot.beats, people, storyline);
  // Who did it is not told before the player has said so.
  const isGuessed = plot.ways.some(way => guessing.test(way.do));
  const end = endOf({ ...plot, people, after: isGuessed ? truths.map(({ text }) => text) : [] });
  // What is so all the time, and what the plan is, everybody knows.
  const [lead] = people;
  for (const { kind, text } of plot.beats) {
    if (!lead || /\byour?\b/i.test(text) || (kind !== 'known' && !/\bplan\b/i.test(text))) continue;
    lead.role.knows[
      [...topicsOf(text, names), ...(/\bplan\b/i.test(text) ? ['what is the plan', 'plan'] : [])].join('|')
    ] ??= spoken(lead.voice.isLoud ? text.toUpperCase() : text, lead.short);
  }
  const others = scenes.flatMap(scene => scene.others ?? []);
  if (others.length) end.scene.others = others;
  if (isGuessed)
    for (const person of people)
      person.secrets = person.secrets.filter(({ told }) => !truths.some(one => one.text === told));
  for (const [i, person] of people.entries()) keepSecrets(person, i);
  const acts = [...scenes, ...(isGuessed ? [] : truths), end.scene];
  if (!people.length) for (const scene of acts) scene.others = [...(scene.others ?? []), silence];
  const tale: Tale = {
    ...(!people.length && { others: [silence] }),
    air: [],
    pace: 2,
    acts: acts.map(scene => [scene]),
    endings: [...end.endings, ...limitsIn(plot.directions, storyline.statSchema ?? []).map(({ ending }) => ending)],
    recap: plot.premise,
    with: people
      .filter(({ role, short }) => opening.includes(short) || !absent.test(role.about))
      .map(({ role }) => role.key),
  };
  return {
    tale,
    roles: people.length ? people.map(({ role }) => role) : [silence],
    people,
    directions: plot.directions,
  };
}
