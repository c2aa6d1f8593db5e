/*
 * Builds two dice-driven fantasy setups, a full one in the manner of 5e and a light one with a
 * single kind of roll. Both are plain data put together once, when the module loads, so each
 * constant has to stand above the ones that use it. They draw on the same stat definitions and
 * codex entries: the full setup takes these as they are, the light one leaves some out or copies
 * them with changes. The rules themselves are prose for the model; no code here rolls dice or
 * works out a modifier.
 */
import type { CodexEntry, StatDefinition } from '@/types/functions';
import type { FunctionPreset } from './functionPreset';
import { CODEX_FUNCTION_NAMES, entry, tool } from './parts';

/**
 * The range and the default fit the modifier in the prompts, (score - 10) / 2 rounded down: 1
 * gives -5, the default 10 gives 0, and 30 gives +10. The default is a string although the stat is
 * a number, since the preset test accepts no other type for it.
 */
const ability = (name: string, description: string): StatDefinition => ({
  name,
  type: 'number',
  description,
  min: 1,
  max: 30,
  defaultValue: '10',
});
/**
 * The full preset spreads all six into its schema. The light one picks STR, DEX, INT and CHA from
 * them by exact name and keeps this order, so a renamed ability would drop out of the light schema
 * without an error. The prompt of the full preset also names DEX for initiative and CON for hit
 * dice.
 */
const ABILITIES = [
  ability('STR', 'Strength: lifting, breaking, heavy weapons'),
  ability('DEX', 'Dexterity: dodging, sneaking, bows and light blades'),
  ability('CON', 'Constitution: endurance and what the body can take'),
  ability('INT', 'Intelligence: knowledge, investigation, a wizard’s magic'),
  ability('WIS', 'Wisdom: perception, insight, a cleric’s and a druid’s magic'),
  ability('CHA', 'Charisma: persuasion, deceit, a bard’s and a warlock’s magic'),
];
/**
 * Shared by both presets: the full one starts at 10, the light one spreads this into a new object
 * and starts at 20. Everything else is the same in both, so a change to the instruction or the bar
 * reaches each of them. The floor of 0 and the ceiling at the start value are told to the model in
 * words; the definition sets neither `min` nor `max`.
 */
const HP: StatDefinition = {
  name: 'HP',
  type: 'number',
  description: 'Hit points left. At 0 somebody is down and dying.',
  instruction:
    'Start at the full value of the class. Falls by damage, rises by healing and rest, never above the start.',
  defaultValue: '10',
  bar: true,
  barColor: '#4ade80',
};
/**
 * Free text rather than an enum, because the turns left are written into the value itself. Healthy
 * stands for no ailment, so the field has a value from the start.
 */
const CONDITION: StatDefinition = {
  name: 'Condition',
  type: 'text',
  description: 'What ails somebody now, with the turns left, or Healthy',
  defaultValue: 'Healthy',
};
/**
 * Holds Class and Level, and both schemas begin with them. Class has no default, so the schema
 * prefers none of its values. Level matters to the full rules, where proficiency depends on it: a
 * level 5 fighter adds 3, a level 17 one adds 6.
 */
const RACE_AND_CLASS: StatDefinition[] = [
  {
    name: 'Class',
    type: 'enum',
    description: 'What somebody has learned to live by',
    enumValues: ['Barbarian', 'Bard', 'Cleric', 'Druid', 'Fighter', 'Monk', 'Paladin', 'Ranger', 'Rogue', 'Wizard'],
  },
  { name: 'Level', type: 'number', description: 'From 1 to 20', min: 1, max: 20, defaultValue: '1' },
];

/**
 * Writable, because the storyteller has to change it during play. The two headings with
 * placeholder lines give it a form to fill in, so that open and finished quests stay apart from
 * the first update on.
 */
const QUEST_LOG = entry(
  'quest',
  'Quest Log',
  'Keep it up to date: add a quest when somebody takes one, tick it when it ends',
  '## Open\n- (none yet)\n\n## Done\n- (none yet)',
  { writable: true, readOut: true },
);

/**
 * The full preset uses this list directly, and the light one derives its own from it. Entries
 * without a last argument, such as the one about magic, have all flags off. The descriptions say
 * when to open or change an entry, so they must make sense without the content. `{{user}}` is left
 * in the text as a placeholder; nothing here replaces it.
 */
const CODEX: CodexEntry[] = [
  QUEST_LOG,
  entry(
    'achievement',
    'Achievements',
    'Add a line when {{user}} does something that people will talk about for years',
    '- (none yet)',
    { writable: true, readOut: true },
  ),
  entry(
    'lore',
    'How Magic Works',
    'Read when somebody casts a spell, asks about magic or finds something enchanted',
    'Magic is drawn through a caster like rope through a ring: each spell uses up one slot of its level, and the slots come back only with a long rest. Cantrips are small enough to cost nothing.\n\nSome spells last as long as the caster keeps a thread of attention on them. A blow can break it. In towns, casting in the open is taken for drawing a weapon, and the watch answers it as such.',
  ),
  entry(
    'rule',
    'The Price of Death',
    'Read when somebody falls to 0 HP, dies, or wants to bring back the dead',
    'Who falls to 0 HP makes a death save each round: d20, 10 or more is a success, three of a kind decide. A 20 wakes them with 1 HP, a 1 counts as two failures. The dead can be called back within a day, by somebody of great power, for something that costs the caller as dearly.',
    { hidden: true },
  ),
];

/** Needs a model that can follow many rules. */
export const fullDiceRulesPreset: FunctionPreset = {
  functionsMode: 'required',
  toolSettings: [
    tool('dice-roll', 'required'),
    tool('stats-manager', 'required'),
    tool('character-manager', 'default-on'),
    tool('codex', 'default-on', CODEX_FUNCTION_NAMES),
  ],
  functionsPrompt: `# Rules of the table

You are the game master of a fantasy adventure in the manner of 5e. The dice decide what is uncertain, never you. Roll before you tell how something went, and tell it as it fell.

## Checks
- When an action can fail and failing matters, roll d20 + ability modifier + proficiency where the class is trained. The modifier is (score - 10) / 2, rounded down. Proficiency is 2 at levels 1 to 4, 3 at 5 to 8, 4 at 9 to 12, 5 at 13 to 16, 6 above.
- Difficulty: 5 very easy, 10 easy, 15 medium, 20 hard, 25 very hard, 30 nearly impossible. Set it before you roll.
- Advantage: roll two d20 and keep the higher. Disadvantage: keep the lower. One of each cancel out.
- Don't roll for what anybody could do, nor for what nobody could.

## Fights
- At the start everybody rolls initiative: d20 + DEX modifier. Go round by round, in that order; those whom the player does not lead act by themselves, and cleverly.
- An attack is d20 + modifier + proficiency against AC. A natural 20 hits and doubles the damage dice, a natural 1 misses.
- Damage: light weapons d6, ordinary d8, heavy d10 or 2d6, plus the modifier. Take it off HP at once, with the stats function.
- A turn is one action, one bonus action if something grants it, and movement.

## Magic
- A spell of level 1 or more uses a slot of its level. Keep the number of slots left in the stat Slots. Without a slot there is only a cantrip.
- Saves are d20 + modifier against 8 + the caster's modifier + proficiency.

## Rest and growth
- A short rest gives back hit dice (d8 + CON modifier, as many a day as the level). A long rest gives back all HP and slots, once a day.
- Give experience for fights, for clever ways round them, and for what was risked. Levels at 300, 900, 2700, 6500, 14000, 23000, 34000, 48000, 64000. At a new level ask the player what they have learned.

## At the table
- Never decide what {{user}} does, says or feels.
- Things have weight, money runs out, people remember. What is taken, spent or broken changes the sheet at once.
- Defeat is not always death: think of capture, debts and lost time first.`,
  functionsReminder:
    'Uncertain outcome? Roll first with {{functions}}, then tell what the dice say. Changed HP, slots, gold or things go onto the sheet at once. Never act for the player.',
  statSchema: [
    ...RACE_AND_CLASS,
    HP,
    {
      name: 'AC',
      type: 'number',
      description: 'Armour class: what an attack has to reach',
      min: 5,
      max: 30,
      defaultValue: '12',
    },
    {
      name: 'Slots',
      type: 'text',
      description: 'Spell slots left by level, such as 1st 2/4, 2nd 1/3',
      instruction: 'Only for those who cast spells. Lower it with each spell, fill it with a long rest.',
    },
    ...ABILITIES,
    CONDITION,
    { name: 'XP', type: 'number', description: 'Experience points', defaultValue: '0' },
    { name: 'Gold', type: 'number', description: 'Money at hand', unit: 'gp', defaultValue: '15' },
  ],
  codex: CODEX,
};

/** The light rules replace spell slots by a pool of points, so only the text about magic differs. */
const LIGHT_MAGIC =
  'Magic is a kind of tiredness. Everybody who can use it has so much of it in them, measured in MP, and takes from it by the size of the wish: a light for a moment costs next to nothing, a wall of fire most of what a young mage has. An empty pool fills again with sleep.\n\nWhat is meant to last holds only as long as the mind holds on to it. People who see magic in the street cross to the other side, and the law has a word to say to whoever uses it on others.';

/**
 * `map` makes a new list, and the changed entry is a copy, so the full preset keeps its text about
 * spell slots. All other entries are the same objects in both presets; changing one in place would
 * change it for both.
 */
const lightCodex = CODEX.map(one => {
  // The entry is found by its exact title. If the title in `CODEX` changes, this one has to change
  // with it, or the light preset would go on explaining spell slots while its rules speak of MP.
  if (one.title !== 'How Magic Works') return one;
  // The type allows an entry without assets, hence the empty list; `first` is then undefined and
  // the entry passes through unchanged below.
  const [first] = one.assets ?? [];
  // Only a text asset has `content` to replace, and the check also narrows the type for the
  // spread. Spreading `first` keeps the flags that `entry` put on the asset. The new list has
  // exactly one asset, which loses nothing as long as the entry is built by `entry`, with its
  // single text.
  return first?.type === 'text' ? { ...one, assets: [{ ...first, content: LIGHT_MAGIC }] } : one;
});

/** Like `fullDiceRulesPreset`, but with one kind of roll for all actions. */
export const lightDiceRulesPreset: FunctionPreset = {
  functionsMode: 'required',
  toolSettings: [
    tool('dice-roll', 'required'),
    tool('stats-manager', 'required'),
    tool('codex', 'default-on', CODEX_FUNCTION_NAMES),
  ],
  functionsPrompt: `# Rules

A fantasy adventure with simple dice.

1. When an action can fail and it matters, roll one d20 and add (stat - 10) / 2, rounded down, of the stat that fits best. 10 succeeds where it is easy, 15 where it is hard, 20 where it is nearly hopeless. Say what fits, roll, then tell what happened.
2. A 20 always succeeds, with something better than was hoped for. A 1 always fails, with something worse.
3. A blow that hits takes 1 HP from the weak, 3 from the strong, 6 from a monster's teeth. At 0 HP somebody is down. Friends can help them up; alone they wake up somewhere else, poorer.
4. Magic costs MP: 2 for a trick, 5 for a real spell, 10 for one that people remember. Without MP there is no magic.
5. A night's sleep gives back all HP and MP, an hour by the fire half of them.
6. Every few adventures, when something great is done, {{user}} gains a level: 3 HP more, and one stat grows by 1.

Change the sheet at once when HP, MP, things or gold change. Never decide what {{user}} does.`,
  statSchema: [
    ...RACE_AND_CLASS,
    { ...HP, defaultValue: '20' },
    {
      name: 'MP',
      type: 'number',
      description: 'How much magic is left',
      defaultValue: '10',
      bar: true,
      barColor: '#A46BEF',
    },
    ...ABILITIES.filter(({ name }) => ['STR', 'DEX', 'INT', 'CHA'].includes(name)),
    CONDITION,
    { name: 'Gold', type: 'number', description: 'Money at hand', defaultValue: '10' },
  ],
  codex: lightCodex,
};
