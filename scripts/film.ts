// Films wishes, each as somebody who types it into the studio gets it, and lays eight moments of each side by side:
//   npx tsx scripts/film.ts FOLDER "A wish" ["Another" …]
//   npx tsx scripts/film.ts FOLDER --file WISHES.txt [--judge]    (a wish a line; --judge only says which would be refused)

import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { videoModels } from '../server/seed';
import { startTestServer } from '../server/testing';

const [folder = '.', ...given] = process.argv.slice(2);
const isJudging = given.includes('--judge');
const at = given.indexOf('--file');
const wishes =
  at < 0
    ? given.filter(one => !one.startsWith('--'))
    : readFileSync(given[at + 1]!, 'utf8')
        .trim()
        .split('\n');

/** Eight moments of a film, from its beginning to its end. */
function layOut(clip: string, seconds: number) {
  const sheet = clip.replace(/webm$/, 'jpg');
  const moments = `fps=${8 / seconds},scale=480:-2,tile=4x2:padding=6`;
  execFileSync('ffmpeg', ['-y', '-loglevel', 'error', '-i', clip, '-vf', moments, '-frames:v', '1', sheet]);
  return sheet;
}

async function main() {
  mkdirSync(folder, { recursive: true });
  const server = await startTestServer();
  // At full speed films are only sketched.
  if (!isJudging) await server.call('/control/speed', { body: { full: false } });
  const counts = { filmed: 0, refused: 0 };
  const duration = 5;
  for (const [i, prompt] of wishes.entries()) {
    const { token } = await server.member(`reader${i}`);
    const order = { _videoGenModelId: videoModels[0]!._id, prompt, aspectRatio: '16:9', resolution: '480p', duration };
    const { status, body } = await server.call('video-generation/generate', {
      token,
      body: { ...order, mode: 'custom' },
    });
    console.log(`\n${i + 1}. ${prompt}`);
    if (status !== 200) {
      counts.refused++;
      console.log(`   refused: ${body.message}`);
      continue;
    }
    counts.filmed++;
    if (isJudging) continue;
    for (;;) {
      const { media } = (await server.call(`media/${body.data.mediaId}`, { token })).body.data;
      if (media.streaming) {
        await new Promise(resolve => setTimeout(resolve, 300));
        continue;
      }
      const [, left] = (media.description ?? '').split('\n\nNot in the film: ');
      if (!media.url) console.log('   failed');
      else {
        const file = join(folder, `${i + 1}.webm`);
        writeFileSync(file, Buffer.from(await (await server.send(new URL(media.url).pathname)).arrayBuffer()));
        console.log(`   ${layOut(file, duration)}${left ? `, without: ${left}` : ''}`);
      }
      break;
    }
  }
  console.log(`\n${counts.filmed} filmed, ${counts.refused} refused`);
  await server.close();
}

void main().then(() => process.exit(0));
