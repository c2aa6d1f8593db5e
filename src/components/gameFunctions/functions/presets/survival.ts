/*
 * Builds a survival setup in which the sheet, not the story, decides what somebody has left. The
 * schema holds Health, four needs that run down, the clock and the weather; the codex holds a log
 * and a map to be written during play, and one event to be found. No code here lowers a need or
 * moves the clock: the prompt, the reminder and the instruction of each stat tell the model to do
 * so. The numbers stand in several of these texts, so a changed rate, such as 5 for Hunger, has to
 * be changed in the prompt and in the stat alike.
 */
import type { StatDefinition } from '@/types/functions';
import type { FunctionPreset } from './functionPreset';
import { CODEX_FUNCTION_NAMES, entry, tool } from './parts';

/**
 * A need starts at 80 of 100, which leaves some time before it hurts. Thirst falls by 10 with each
 * of the four parts of a day: after five parts it is at 30, which is not yet below the line for
 * penalties, after six at 20, and after eight, two full days, at 0, where it begins to take
 * Health.
 */
const need = (name: string, description: string, instruction: string, barColor: string): StatDefinition => ({
  name,
  type: 'number',
  description,
  instruction,
  max: 100,
  defaultValue: '80',
  bar: true,
  barColor,
});

/**
 * All three tools are required, the codex among them, since the log and the map have to be kept
 * during play. The values of the stat Time must match the four parts of the day in the prompt,
 * because the needs fall by these steps. The last codex entry is hidden and marked to be read
 * once, and unlike the log and the map it is not writable.
 */
export const survivalPreset: FunctionPreset = {
  functionsMode: 'required',
  toolSettings: [
    tool('stats-manager', 'required'),
    tool('dice-roll', 'required'),
    tool('codex', 'required', CODEX_FUNCTION_NAMES),
  ],
  functionsPrompt: `# Out here

Nobody is coming. What {{user}} carries, eats and burns stands on the sheet, and nowhere else. What is not there does not exist.

## Time
- Every scene takes time: say how much, and move the clock. Four parts a day: morning, midday, evening, night.
- With each part Hunger falls by 5, Thirst by 10, Energy by 8. Warmth falls by 5 to 20 without fire or shelter, by the weather. Hard work costs double.
- Below 30 a need is felt in everything: rolls are made with 2 less for each. At 0 it takes 10 Health with each part of the day.

## Doing things
- Hunting, climbing, finding water, weathering a storm: d20, and 8, 12 or 16 to reach, by how hard it is. The right tool gives 3, knowing the place 2.
- Success has a yield that can be counted: three fish, two days of wood. Failure costs time, and a 1 costs something that was needed.
- Making something takes what it is made of off the sheet. Tools wear out: after a 1 they break.

## The world
- Weather comes in turns that can be read in the sky the part before. Let the player see it, and choose.
- Animals, rivers and other people want something, too. Not everybody who comes to the fire is a danger, and not everybody who smiles is none.
- Keep the camp log: one line a day. Keep the map: what lies where, and how far.

Give hope in small pieces, and let it be earned.`,
  functionsReminder:
    'Move the clock and lower the needs with each scene. Take what is used off the sheet. Roll for hunt, storm and climb. One line a day into the camp log.',
  statSchema: [
    {
      name: 'Health',
      type: 'number',
      description: 'At 0 the story ends',
      max: 100,
      defaultValue: '100',
      bar: true,
      barColor: '#4ade80',
    },
    need(
      'Hunger',
      'How well fed: 100 is full',
      'Falls by 5 with each part of the day. A meal gives 20 to 40.',
      '#fb923c',
    ),
    need(
      'Thirst',
      'How well watered: 100 is full',
      'Falls by 10 with each part of the day. Clean water gives 40.',
      '#2dd4bf',
    ),
    need(
      'Energy',
      'How rested',
      'Falls by 8 with each part of the day awake, by 15 at hard work. A night gives 70.',
      '#fbbf24',
    ),
    need(
      'Warmth',
      'How warm',
      'Falls by the weather without fire or shelter; an hour by the fire gives 40.',
      '#f87171',
    ),
    { name: 'Day', type: 'number', description: 'Since it began', min: 1, defaultValue: '1' },
    {
      name: 'Time',
      type: 'enum',
      description: 'Which part of the day',
      enumValues: ['Morning', 'Midday', 'Evening', 'Night'],
      defaultValue: 'Morning',
    },
    { name: 'Weather', type: 'text', description: 'Now, and what the sky says of later', defaultValue: 'Clear' },
  ],
  codex: [
    entry('record', 'Camp Log', 'Add one line at the end of each day', 'Day 1: arrived.', {
      writable: true,
      readOut: true,
    }),
    entry(
      'location',
      'Expedition Map',
      'Add each place when it is found: what is there, and how far from camp',
      '- Camp',
      {
        writable: true,
        readOut: true,
      },
    ),
    entry(
      'event',
      'The Other Fire',
      'Read on the third night, or when somebody climbs high enough to see far',
      'Far off, where nobody should be, burns a fire. It is banked at night by somebody who knows how. In the morning there is no smoke. Whoever goes there finds warm ash, a cup with a name on it, and tracks that lead towards the camp of {{user}}.',
      { readOnce: true, hidden: true },
    ),
  ],
};
