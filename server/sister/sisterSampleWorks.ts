/*
 * Puts a sample story of the sister edition, its character and a game master into the store for
 * one user. The texts are constants, and the converters from works give the story and the
 * character their stored shape. The story is not among sisterStorylines, so it isn't offered for
 * import, although the archived chat in the import list has the same title.
 */
import { createSampleId } from '../../world/ids';
import type { Store } from '../collections';
import { type SisterStoryline, sisterCharacterToCharacter, sisterStorylineToStoryline } from './works';

/** A sample story that is written on the sister edition and only shown here. */
const mirrored: SisterStoryline = {
  key: 'tin-parliament',
  title: 'The Tin Parliament',
  category: 'comedy',
  summary:
    'Forty-one retired machines govern a scrapyard, and today they need a speaker who can still blush. That would be you.',
  plot: 'The machines of the Low Yard were switched off years ago and never took it personally. Every noon they hold parliament in the crane’s shadow. {{user}} has come to collect the copper wire, and is elected speaker before the first sentence is over. The yard is to be flattened on Friday. The kettle wants war, the lamp wants a vote on what Friday is, and old Bolt has kept a secret about who sold the land.',
  opening:
    'A loudspeaker coughs. “Order,” it says. “Order! The kettle has the floor.”\n\nForty-one machines turn towards you with a sound like a drawer full of spoons. You still have the wire cutters in your hand. An old cargo walker bows as far as its neck lets it. “Forgive the fuss,” says Bolt. “It’s only that you *breathe*. We’ve been short of that.”',
  picture: 'scenes/old-iron.webp',
  cast: [
    {
      key: 'bolt',
      name: 'Bolt',
      summary: 'A cargo walker with manners, and with a secret.',
      about:
        'Bolt lifts hats, not crates, since the crates are gone. He is courteous to friends, more so to enemies, and most of all when he lies. He signed the paper that sold the yard, and has not slept since, which is hard to notice in a machine.',
      picture: 'faces/old-iron/magpie.webp',
    },
  ],
};

/**
 * The rules are text for a prompt; no code here rolls dice. By these rules a Grip of 5 adds 2
 * (half, rounded down), so a roll of 10 reaches the 12 that takes skill. With Charge at 1, hard
 * work brings it to 0 and a night's rest then to 3. The texts refer to Charge by its name in
 * statSchema, so both have to be renamed together.
 */
const legacyGameMaster = {
  name: 'The Yard’s Own Rules',
  systemPrompt: `## Rules
- Whoever tries something that may fail rolls a d20 and adds half of the stat that helps, rounded down.
- 8 is easy, 12 takes skill, 16 is hard, 20 is what people will talk about.
- A natural 20 succeeds and brings something besides. A natural 1 fails, and something breaks.
- Charge is what keeps machines and people going: hard work costs 1, a night’s rest brings 3 back. At 0 somebody falls asleep where they stand.
- Nobody changes their own stats by saying so.`,
  reminder:
    '- Sleep is not death: at 0 Charge somebody can be carried.\n- Roll for what may fail, never for what is sure.',
  instruction:
    'A game master keeps the rules of this story: dice, stats and belongings. Call it once in a reply whenever an outcome is uncertain, Charge is spent or won, or something changes hands. Don’t decide such things yourself, and tell what it answers as part of the story.',
  guide: '**The yard’s rules**\n\nDice decide what may fail. Watch your Charge: sleep brings it back.',
  statSchema: [
    {
      name: 'Alive',
      type: 'enum' as const,
      enumValues: ['true', 'false'],
      description: 'Set true if alive, set false if dead.',
    },
    { name: 'Charge', type: 'number' as const, description: 'Strength for the day, 0 to 10' },
    { name: 'Grip', type: 'number' as const, description: 'Lifting, holding on, taking things apart' },
    { name: 'Manners', type: 'number' as const, description: 'Speaking in parliament, and getting out of it' },
  ],
};

export function addSisterSampleWorks(store: Store, _userId: string) {
  // The user has to be in the store already, because the username is copied into the works.
  const madeBy = { _userId, creatorUsername: store.users.need(_userId).username, mirroredFrom: 'nuvo' };
  // Spread after the converted work, so that “unlisted” replaces the “private” set by the
  // converters.
  const shared = { ...madeBy, visibility: 'unlisted' as const, editedAt: new Date().toISOString() };
  // The id depends on user and key alone, so a second call for the same user would use the same
  // ids again.
  const idFor = (key: string) => createSampleId('mirrored', `${_userId}/${key}`);
  // Added before the story, which carries the stored characters as its snapshots.
  const characterSnapshots = mirrored.cast.map(person =>
    store.characters.add({ ...sisterCharacterToCharacter(person), ...shared, _id: idFor(person.key) }),
  );
  store.storylines.add({
    ...sisterStorylineToStoryline(mirrored),
    ...shared,
    _id: idFor(mirrored.key),
    characterSnapshots,
  });
  // The master gets its owner but none of the other shared fields, such as the visibility or
  // mirroredFrom.
  store.masters.add({ ...legacyGameMaster, _id: idFor('master'), _userId, version: 1, _recommendedLlmId: null });
}
