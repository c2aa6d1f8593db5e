import { countTokens, warmTokenizer } from '@/helpers/text/tokens';

/** Runs in a worker thread. */
export async function make({ texts }: { texts: string[] }): Promise<number[]> {
  await warmTokenizer();
  return texts.map(countTokens);
}
