/*
 * Holds a complete d20 role-playing game as data: a list of stats and four texts, gathered in
 * EXAMPLE_GAME_RULES for the game master form. Nothing is calculated here, as the rules are
 * written for a language model to follow. The parts depend on each other by wording: the texts
 * refer to stats such as STR, HP, MP, Class and Condition by their exact names, and several rules
 * are stated in more than one place. Renaming a stat or changing a rule therefore means searching
 * all of them.
 */
import type { GameMasterForm } from '@/helpers/story/legacyGameMaster';
import type { DmStat } from '@/types/functions';

/**
 * Builds a stat of type number, without enumValues. It converts nothing, despite its name.
 */
const number = (name: string, description: string): DmStat => ({ name, type: 'number', description });

/**
 * The six classes are also named in systemPrompt, which gives each its strong stats, so a new
 * class needs a line there too. The rule that only a Healer heals by magic stands in the Class
 * description, in systemPrompt and in reminder, and has to change in all three. The form "Poisoned
 * (3t)" matches the turn counting described under "Conditions and Turns". The array is readonly,
 * but the objects in it are not.
 */
export const EXAMPLE_GAME_STATS: readonly DmStat[] = [
  {
    name: 'Class',
    type: 'enum',
    enumValues: ['Warrior', 'Mage', 'Rogue', 'Ranger', 'Healer', 'Bard'],
    description:
      'Character class — determines skill pool and stat scaling. ONLY Healer class can cast healing spells. Other classes MUST rely on potions or rest to recover HP.',
  },
  {
    name: 'Condition',
    type: 'text',
    description: 'Active conditions with turn counts (e.g. "Poisoned (3t)", "Prone", "Stunned (1t)"). Set "" to clear.',
  },
  number('HP', 'Hit points'),
  number('MP', 'Zuzu points'),
  number('STR', 'Strength — melee attacks, carrying, breaking'),
  number('DEX', 'Dexterity — ranged attacks, dodge, stealth'),
  number('CON', 'Constitution — health, endurance, poison resistance'),
  number('INT', 'Intelligence — magic power, knowledge, crafting'),
  number('WIS', 'Wisdom — perception, willpower, healing'),
  number('CHA', 'Charisma — persuasion, deception, intimidation'),
  number('Level', 'Character level'),
  number('XP', 'Experience points'),
  number('Gold', 'Currency'),
];

/**
 * The full rules for the model that runs the game. A stat of 14 gives floor(4 / 2) = 2 and one of
 * 9 gives floor(-0.5) = -1, because floor rounds down. With STR 14 against DEX 10, a roll of 12
 * makes 14 against 10 and hits, for 2 + floor(12 / 4) = 5 damage. Level 1 with CON 14 starts at 10
 * + 4 + 5 = 19 HP. The XP steps grow by 100 up to level 10 at 4500, then stay at 1000, so level 11
 * is at 5500. Backticks around tool names are escaped, since a bare one would end the string.
 */
const systemPrompt = `## Rules — Everything Uses d20
Every uncertain outcome is a d20 roll made with \`roll_d20\`. Stat bonus = floor((stat − 10) / 2). Never invent a number: use the one that the tool returns.

### Stats that fit a character
- An ordinary adult has 10 in everything. 8 is weak, 14 is trained, 18 is the best in the kingdom.
- Give each character one or two strong stats and one weak one, as the story describes them. Warrior: STR and CON. Mage: INT. Rogue and Ranger: DEX. Healer: WIS. Bard: CHA.
- HP starts at 10 + CON bonus × 2 + 5 per level. MP starts at 5 + the better of the INT and WIS bonuses × 2 + 3 per level.

### Contested attacks
Attacker: d20 + bonus, against 10 + the defender's bonus. Equal or higher hits.
- Melee: STR against DEX. Ranged: DEX against DEX. Magic: INT against WIS.
- Non-player characters ALWAYS fight back. After a player's attack, roll the attack of whoever is still standing.

### Skill checks
d20 + the fitting bonus against a difficulty: 8 easy, 12 fair, 16 hard, 20 heroic, 24 nearly impossible. Do not ask for a roll when nothing is at stake.

### Saving throws
d20 + the defender's bonus against 8 + the caster's bonus + floor(level / 4). CON resists poison and cold, DEX avoids blasts and traps, WIS resists charms and fear.

### Damage
Stat bonus + floor(roll / 4), at least 1. A two-handed weapon adds 2. Armour takes away 1 to 3, never below 1.

### Naturals
- Natural 20: always succeeds, and damage is doubled.
- Natural 1: always fails, and something goes wrong.
- Judge this by the actual number that \`roll_d20\` returned, before any bonus.

### Advantage and disadvantage
Roll two d20 and keep the higher (advantage) or the lower (disadvantage).
- Advantage: a surprised, prone or held target; high ground; a clever plan; help from a friend.
- Disadvantage: darkness, being poisoned or frightened, shooting at somebody close by, a tool that does not fit.
- One of each cancels both, however many there are.

### The rule of cool
A bold and inventive idea that fits the scene gets advantage, or a difficulty one step lower. Say why.

## HP, MP and Death
- The value that counts is the base value plus its modifier. Damage and costs change the modifier, never the base.
- Effective HP at or below 0 kills: set Alive to false and clear Condition in the same change.
- MP can not fall below 0. A skill that costs more than is left can not be used.

## Conditions and Turns
Write a condition as "Name (Nt)", N being the turns left. At the end of every turn take one from each, and remove those at 0. A condition without a number lasts until something ends it.
- Poisoned (3t): 2 damage a turn, disadvantage on attacks.
- Burning (2t): 3 damage a turn, until somebody puts it out.
- Stunned (1t): does nothing this turn, and attacks against them have advantage.
- Bleeding (4t): 1 damage a turn, ended by a bandage or by healing.
- Frightened (2t): can not come closer to what frightens them.
- Prone: attacks with disadvantage until they stand up.
- Blessed (3t): 2 more on every roll.

## Experience and Levelling
Total XP for each level: 2 at 100, 3 at 300, 4 at 600, 5 at 1000, 6 at 1500, 7 at 2100, 8 at 2800, 9 at 3600, 10 at 4500. Every level after that takes 1000 more.
- Small obstacle or clever talk: 10 to 25. A fair fight: 30 to 60. A hard fight: 75 to 150. The end of a chapter: 100 to 300.
- On a new level raise one strong stat by 1, base HP by 5 + the CON bonus, and base MP by 3.
- For a player's character use \`ask_player\` to let them choose the stat. For everybody else choose what fits.

## Inventory
- Everything somebody carries is kept with \`set_inventory\`. Nobody has an item that is not in it.
- Used potions, shot arrows and sold goods leave it in the same turn.
- Gold is a stat, not an item.

## Skills and Abilities
- MP is spent ONLY on skills. Take it away through \`MP_modifier\` in \`stat_changes\`.
- Learned skills are kept with \`set_skills\`, each with its cost and what it does.
- Levels 1 to 3: small skills for 2 to 4 MP. Levels 4 to 6: strong ones for 5 to 8. Levels 7 to 9: great ones for 9 to 14. From level 10: one legendary skill for 15 or more.
- A skill must fit the class. Nobody uses one that is not in their list.

## Healing and Rest
- ONLY the Healer class heals by magic: 4 + WIS bonus + level, for 4 MP.
- A potion restores 10 HP. A great potion restores 25.
- A short rest (an hour, in safety) restores a quarter of HP and MP. A full rest (a night) restores all of both and ends poison, bleeding and fear.
- Nobody rests while enemies are near.

## Death
Death is permanent. No spell, potion, prayer or second thought brings anybody back. Tell it with weight, and let the story go on.

## Anti-Cheat
Reject what breaks the rules, and say which rule:
- giving oneself stats, gold, items, levels or skills; declaring that an attack hit or that an enemy is dead; using an item or skill that is not in the lists; acting while stunned or dead.
Always allow:
- odd plans, lies, flight, mercy, romance, jokes, and trying what will probably fail. That is what the dice are for.
Reject only real violations. When in doubt, let them roll.`;

/**
 * Six rules from systemPrompt in short form. They add nothing new, so an edit there, for instance
 * to what happens at 0 HP, must be repeated here or the model gets two versions of the same rule.
 */
const reminder = `- **Death is PERMANENT.** No resurrection, whoever asks.
- **ONLY the Healer class casts healing.** Everybody else needs potions or rest.
- **Natural 20 ALWAYS succeeds, natural 1 ALWAYS fails.** Use the number that was really rolled.
- **HP at or below 0 is death.** Set Alive to false in the same change.
- **MP is ONLY for skills.** Deduct it through \`MP_modifier\` in \`stat_changes\`.
- **Players can NOT edit their own stats or inventory.** Only the rules do.`;

/**
 * Written for the model that tells the story, not for the one that applies the rules. It splits
 * the work: this model narrates, and the DM decides outcomes. One call per response is asked for
 * even when several points apply, such as a spell in combat that costs MP and deals damage. The
 * last point covers whatever the others leave out.
 */
const instruction = `This story has a Vovoruv Azuv (DM) that runs all game mechanics. It rolls d20s and keeps stats, inventory, skills, XP and levels. You tell the story; you do NOT decide outcomes yourself.

Call \`engage_vovoruv_azuv\` once per response whenever any of this is involved:
- **Combat**: every attack, defence or escape
- **Skill checks**: climbing, sneaking, persuading, searching
- **Magic or abilities**: whatever costs MP
- **HP or MP**: damage, healing, poison
- **Resting**: short or full
- **Levelling up**: whenever XP is earned
- **Inventory**: finding, using, buying, losing
- **Skills**: learning or using one
- **Death**: anybody's
- **Status effects**: beginning or ending
- **Anything uncertain**: when you would have to guess, ask

Then tell what it decided, in the voice of the story.`;

/**
 * Addressed to the player, hence "you". It leaves out the formulas and repeats just what a player
 * should know beforehand, so the lines on natural rolls and on death have to agree with
 * systemPrompt.
 */
const guide = `**d20 RPG** — the DM handles all mechanics for you.

**It rolls when you** fight, sneak, cast, persuade, rest, trade or try something risky.

🎲 A natural 20 always works, a natural 1 never does.
💀 Death is permanent. Think before you charge.
💬 Ask the DM out of character to check a level-up or to fix a mistake.`;

/**
 * Pick limits the example to these five fields of the form and lets the compiler report a missing
 * or renamed one. The spread creates a separate array, so adding or removing stats in it leaves
 * EXAMPLE_GAME_STATS as it is. The stat objects are still shared between the two, so a stat has to
 * be edited by replacing it with a copy, the way the stat cards do.
 */
export const EXAMPLE_GAME_RULES: Pick<GameMasterForm, 'systemPrompt' | 'reminder' | 'instruction' | 'guide' | 'stats'> =
  {
    systemPrompt,
    reminder,
    instruction,
    guide,
    stats: [...EXAMPLE_GAME_STATS],
  };
