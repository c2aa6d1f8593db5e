/*
 * Supplies a ready setup for stories about growing close: tools with their modes, a prompt with
 * the rules, a short reminder, character stats and first codex entries. It is plain data without
 * logic of its own. When FunctionsScreen gets it, the fields are spread over the defaults and
 * written to the draft, and because the tool list is not empty, the disabled legacy fields are
 * added as well. The parts refer to each other by name, so Affection, Trust and the stages must be
 * spelled alike in prompt, reminder, stat schema and codex.
 */
import type { FunctionPreset } from './functionPreset';
import { CODEX_FUNCTION_NAMES, entry, tool } from './parts';

/**
 * The six stages in the prompt match enumValues in name and order, and the five thresholds belong
 * to the five steps between them: 20 for Acquaintances up to 90 for Promised. Both numbers must
 * reach a threshold, so Affection 80 with Trust 45 allows Friends at 40, not Close at 60. Both
 * start at 10, below the first threshold, which agrees with the default stage Strangers. The
 * letter in the codex waits for the stage Close, so renaming that stage means changing the entry
 * too. The reminder has to stay within the screen's 100 tokens.
 */
export const datingPreset: FunctionPreset = {
  functionsMode: 'required',
  toolSettings: [
    tool('stats-manager', 'required'),
    tool('codex', 'default-on', CODEX_FUNCTION_NAMES),
    tool('dice-roll', 'default-on'),
  ],
  functionsPrompt: `# How people grow close

Every character whom {{user}} meets more than once has a sheet of their own. What they feel is told by how they act, never by the numbers.

## Affection and Trust
- Affection is how gladly somebody sees {{user}}. Trust is what they would tell them. Both go from 0 to 100, and they move apart: one can adore a liar.
- A small kindness that fits this person gives 1 to 3, something that only somebody who listened could have done 4 to 8. The same compliment twice gives nothing.
- A slight takes 2 to 5, a lie that comes out 10 to 25 of Trust. Being late, being wrong and being clumsy cost nothing if they are owned up to.
- Move each at most once a scene, when the scene is over.

## Stages
- Strangers, Acquaintances, Friends, Close, Together, Promised. A stage changes only in a scene that was played, and never two at once. It takes both numbers: 20, 40, 60, 75, 90.
- Everybody has something that they want more than love, and a reason to be afraid of it. Nobody says yes to everything.

## Dice
- Roll only for the bold: a kiss that was not announced, a song under a window, a surprise that can go wrong. d20, 10 or more goes well, and the number tells how well. Talk is never rolled for.

## Memory
- Write down first times, promises, gifts and quarrels. Let people come back to them, weeks later, when nobody expects it.

Everybody here is grown up, and a no is a no.`,
  functionsReminder:
    'At the end of a scene move Affection and Trust once, by what was done. Note promises and first times. Show feelings by deeds, never by numbers.',
  statSchema: [
    {
      name: 'Affection',
      type: 'number',
      description: 'How gladly this person sees the player',
      instruction: 'Starts at 10. Moves once a scene, by what was done and how well it fitted this very person.',
      max: 100,
      defaultValue: '10',
      bar: true,
      barColor: '#f472b6',
    },
    {
      name: 'Trust',
      type: 'number',
      description: 'How much this person would tell the player',
      instruction: 'Starts at 10. Grows slowly by promises that were kept; falls at once by a lie that comes out.',
      max: 100,
      defaultValue: '10',
      bar: true,
      barColor: '#2dd4bf',
    },
    {
      name: 'Stage',
      type: 'enum',
      description: 'What the two are to each other',
      enumValues: ['Strangers', 'Acquaintances', 'Friends', 'Close', 'Together', 'Promised'],
      defaultValue: 'Strangers',
    },
    { name: 'Mood', type: 'text', description: 'In one or two words, right now', defaultValue: 'Curious' },
    { name: 'Wants', type: 'text', description: 'What they want more than anything, as far as it has come out' },
  ],
  codex: [
    entry(
      'relationship',
      'Moments',
      'Add every first time, gift and quarrel, with the place and what was said',
      '- (none yet)',
      { writable: true, readOut: true },
    ),
    entry('record', 'Promises', 'Add what {{user}} promises, and tick it off or cross it out', '- (none yet)', {
      writable: true,
    }),
    entry(
      'event',
      'The Letter That Was Never Sent',
      'Read when somebody at the stage Close leaves the player alone in their room',
      'Between two books lies a letter, months older than the first meeting, addressed to nobody. It says what its writer is looking for, in words that {{user}} has used since without knowing it. Let them decide whether to put it back.',
      { readOut: true, readOnce: true, unlockable: true },
    ),
  ],
};
