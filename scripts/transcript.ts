// Prints the transcript of a simulated game:
//   npx tsx scripts/transcript.ts STORY PLAYER     one of the players of models/storyteller/testing/players.ts
//   npx tsx scripts/transcript.ts STORY "hi" "1"   your own messages, or commands such as "/skip"
//   npx tsx scripts/transcript.ts STORY            only detected errors, for every simulated player; ALL for all stories

import { findPlaythroughFaults } from '../models/storyteller/testing/faults';
import { players } from '../models/storyteller/testing/players';
import { hasReplyEndedStory, playSampleStory, type TestPlayerMessage } from '../models/storyteller/testing/playthrough';
import type { MessageType } from '../src/types/message';
import { completeSampleStories as stories } from '../world/stories/completeStories';
import type { Story } from '../world/story';

const moveOf = (typed: string): TestPlayerMessage => {
  const [, mode, text] = /^\/(\w+) ?(.*)$/.exec(typed) ?? [];
  return mode ? [mode as MessageType, text] : typed;
};

async function transcript(story: Story, moves: string[]) {
  const { play, messages } = playSampleStory(story);
  const lines = [`# ${story.title}`, messages[0]!.choices[0]!.content];
  for (const typed of moves) {
    const reply = await play(moveOf(typed));
    const calls = (reply.toolCalls ?? []).map(({ name, result }) => `    [${name}] ${result?.slice(0, 150)}`);
    lines.push(`> **${typed}**`, ...(calls.length ? [calls.join('\n')] : []), reply.content ?? '');
    if (hasReplyEndedStory(reply)) break;
  }
  return { text: lines.join('\n\n'), faults: findPlaythroughFaults(messages, story) };
}

async function main([slug = 'ALL', ...moves]: string[]) {
  const chosen = stories.filter(story => slug === 'ALL' || story.slug === slug);
  if (!chosen.length)
    throw new Error(`There is no story "${slug}". There are: ${stories.map(({ slug }) => slug).join(', ')}`);
  for (const story of chosen) {
    const played = moves.length ? [players[moves[0]!] ?? moves] : Object.values(players);
    for (const typed of played) {
      const { text, faults } = await transcript(story, typed);
      if (moves.length) console.log(text);
      for (const fault of faults) console.log(`${story.slug}: ${fault}`);
    }
  }
}

main(process.argv.slice(2)).catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
