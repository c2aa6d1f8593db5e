// Prints the parse result of a text: people, things, events and descriptions.
//   npx tsx scripts/told.ts "A text"
//   npx tsx scripts/told.ts --file TEXTS.txt [FROM TO]      (one text per line)

import { readFileSync } from 'node:fs';
import { parseEnglishText } from '../models/language/grammar';
import { formatParseResult } from '../models/language/grammar/formatParseResult';

const [first = '', file = '', from = '0', to] = process.argv.slice(2);
const texts =
  first === '--file'
    ? readFileSync(file, 'utf8')
        .split('\n')
        .filter(Boolean)
        .slice(Number(from), to ? Number(to) : undefined)
    : process.argv.slice(2);
for (const text of texts) {
  const start = performance.now();
  const told = parseEnglishText(text);
  const took = performance.now() - start;
  console.log(`\n${text}${took > 20 ? ` (${Math.round(took)} ms)` : ''}`);
  for (const line of formatParseResult(told)) console.log(`  ${line}`);
}
