// Draws a prompt and lists what the picture lacks:
//   npx tsx scripts/picture.ts PICTURE.webp "an owl on a book"

import { writeFileSync } from 'node:fs';
import type { PromptVerdict } from '../models/artist/judging';
import { make } from '../models/artist/studio';

async function main([file = 'picture.webp', prompt = '']: string[]) {
  const wish = { prompt, sources: [], composition: 'illustration' as const };
  const { refusal, leftOut } = (await make({ task: 'judge', ...wish })) as PromptVerdict;
  if (refusal) throw new Error(refusal);
  if (leftOut.length) console.log(`Missing: ${leftOut.join(', ')}`);
  writeFileSync(file, (await make({ task: 'draw', ...wish, width: 768, height: 1024, take: '' })) as Uint8Array);
}

void main(process.argv.slice(2));
