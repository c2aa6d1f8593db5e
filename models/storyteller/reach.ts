import type { StorylineSnapshot } from '@/types/storyline';

/** The longest text that anybody writes has fewer sentences, and so has the longest story with its people and its codex. */
const [MAX_OF_ONE, MAX_OF_ALL] = [4000, 12_000];

/** A story as far as it can be taken apart in good time: others wait for whoever reads a hundred thousand sentences. */
export function withinReach(storyline: StorylineSnapshot): StorylineSnapshot {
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
