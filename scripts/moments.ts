// Lists moments, phrases and outcomes that the stories lack, and errors in existing ones:
//   npx tsx scripts/moments.ts [STORY]

import { completeSampleStories as stories } from '../world/stories/completeStories';
import { findReactionFaults, findSceneAndChoiceFaults } from '../world/storyChecks';

const [, , slug] = process.argv;
const chosen = stories.filter(story => !slug || story.slug === slug);
if (!chosen.length) console.log(`There is no story "${slug}".`);
for (const story of chosen) {
  const faults = [...findReactionFaults(story, stories), ...findSceneAndChoiceFaults(story)];
  console.log(faults.length ? faults.map(fault => `${story.slug}: ${fault}`).join('\n') : `${story.slug}: complete`);
}
