import type { StorylineSnapshot } from '@/types/storyline';

/** Maximum number of sentences in one text, and in a whole story with characters and codex. */
const [MAX_OF_ONE, MAX_OF_ALL] = [4000, 12_000];

/** Shortens very long stories: analysing a hundred thousand sentences would make other users wait. */
export function shortenVeryLongStory(storyline: StorylineSnapshot): StorylineSnapshot {
  let left = MAX_OF_ALL;
  const cut = <Text extends string | null | undefined>(text: Text) => {
    const max = Math.min(left, MAX_OF_ONE);
    let seen = 0;
    for (const { index } of text?.matchAll(/[.!?…。！？\n]/g) ?? []) {
      if (seen === max) return text!.slice(0, index) as Text;
      seen++;
      left--;
    }
    return text;
  };
  const { plot, promptPlot, characterSnapshots, codex } = storyline;
  return {
    ...storyline,
    plot: cut(plot),
    promptPlot: cut(promptPlot),
    characterSnapshots: characterSnapshots?.map(one => ({
      ...one,
      description: cut(one.description),
      promptDescription: cut(one.promptDescription),
      exampleDialogue: cut(one.exampleDialogue),
    })),
    codex: codex?.map(entry => ({
      ...entry,
      assets: entry.assets?.map(asset => (asset.type === 'text' ? { ...asset, content: cut(asset.content) } : asset)),
    })),
  };
}
