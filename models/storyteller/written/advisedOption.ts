import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { StoryOption } from '../../../world/story';
import { splitSentencesKeepingMarkup } from '../../language/sentences';

const letting = /^Let (.{1,40}?) (\p{Ll}+)(?: .*)?\.$/u;

/**
 * Returns the option that the player's advice means. "But you should go" lets a character go, "don’t go" lets them
 * stay.
 */
export function findAdvisedOption(ways: readonly StoryOption[], typed: string): StoryOption | undefined {
  const open = ways.flatMap(way => {
    const [, who = '', does = ''] = letting.exec(way.do) ?? [];
    return does ? { way, who, does } : [];
  });
  // Advice is only possible with two options for the same character.
  if (open.length !== 2 || open[0]!.who !== open[1]!.who) return undefined;
  const all = splitSentencesKeepingMarkup(typed).filter(sentence => !sentence.includes('?'));
  for (const sentence of all.toReversed()) {
    const text = sentence.toLowerCase().replaceAll('’', "'");
    const found = open.find(({ does }) =>
      new RegExp(
        `(?:\\b(?:you|she|he|they)(?:'d)? (?:really |better |just )?(?:should|have to|must|can|need to|ought to|better|may)(?:n't| not)? (?:\\p{L}+ )?|\\bwant you to |^(?:(?:yes|no|then|please|so|but|just|honestly|do)[,.]? )*(?:(?:do not|don't|never) )?)${escapeRegExp(does)}\\b`,
        'u',
      ).test(text),
    );
    if (!found) continue;
    const isDenied = /\b(?:not|never)\b|n't\b/.test(
      text
        .slice(0, text.lastIndexOf(found.does))
        .split(/[,;]|\bbut\b/)
        .at(-1)!,
    );
    return isDenied ? open.find(one => one !== found)?.way : found.way;
  }
  return undefined;
}
