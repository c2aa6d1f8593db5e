import { countTokens, warmTokenizer } from '@/helpers/text/tokens';

/** Runs in a thread of its own: what each of these texts takes of a model's memory. */
export async function make({ texts }: { texts: string[] }): Promise<number[]> {
  await warmTokenizer();
  return texts.map(countTokens);
}
