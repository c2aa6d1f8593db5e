// Shows which prepared reply matches each input of a player, and inputs without one:
//   npx tsx scripts/moves.ts STORY SCENE "i give the kid my jacket" "right, stand behind me"
// SCENE is the name of a scene, "opening", "last", or "tale" for replies that fit any scene.

import { getNamePartsAndAliases } from '../models/storyteller/names';
import { findPrewrittenLines } from '../models/storyteller/prewrittenLines';
import { splitMessage } from '../models/storyteller/reading';
import { completeSampleStories as stories } from '../world/stories/completeStories';
import { prewrittenReactions } from '../world/stories/moves';

const [slug = '', scene = 'tale', ...typed] = process.argv.slice(2);
const story = stories.find(one => one.slug === slug);
const own = prewrittenReactions[slug];
if (!story || !own) {
  console.error(`No story of this name has moves: ${Object.keys(prewrittenReactions).join(', ')}`);
  process.exitCode = 1;
} else {
  const names = story.cast.flatMap(getNamePartsAndAliases);
  for (const message of typed) {
    console.log(`> ${message}`);
    for (const { text, to, isQuestion, isRefused } of splitMessage(message, names)) {
      const called = story.cast.filter(role => to && getNamePartsAndAliases(role).includes(to));
      const found = [own.scenes[scene], own.tale].flatMap((one, i) =>
        findPrewrittenLines(one, text, story.cast, called, isRefused).map(({ text, score }) => ({
          text,
          worth: score - i / 4,
        })),
      );
      const [best] = found.sort((a, b) => b.worth - a.worth);
      console.log(`    ${text}: ${isQuestion ? '(a question) ' : ''}${best?.text.slice(0, 110) ?? 'NOTHING'}`);
    }
  }
}
