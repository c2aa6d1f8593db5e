// Makes videos from prompts, as the studio does, and saves eight frames of each side by side:
//   npx tsx scripts/video.ts FOLDER "A prompt" ["Another" …]
//   npx tsx scripts/video.ts FOLDER --file PROMPTS.txt [--check] [--of PICTURE]
// The file has one prompt per line; --check only lists rejected prompts, and --of starts with a picture of the sample world.

import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { extractVideoFrames } from '../models/video/testFrames';
import { videoModels } from '../server/seed';
import { startTestServer } from '../server/testing';

const [folder = '.', ...given] = process.argv.slice(2);
const argument = (name: string) => (given.includes(name) ? given[given.indexOf(name) + 1] : undefined);
const [file, picture] = [argument('--file'), argument('--of')];
const prompts = file
  ? readFileSync(file, 'utf8').trim().split('\n')
  : given.filter(one => !one.startsWith('--') && one !== picture);
const isChecking = given.includes('--check');

const [ACROSS, COUNT, WIDTH] = [4, 8, 360];

async function layOut(video: Buffer, sheet: string) {
  const frames = extractVideoFrames(video);
  const shown = Array.from({ length: COUNT }, (_, i) => frames[Math.floor((i * (frames.length - 1)) / (COUNT - 1))]!);
  const tiles = await Promise.all(shown.map(one => sharp(one, { failOn: 'none' }).resize(WIDTH).png().toBuffer()));
  const { height = 0 } = await sharp(tiles[0]).metadata();
  const places = tiles.map((input, i) => ({
    input,
    left: (i % ACROSS) * (WIDTH + 4),
    top: Math.floor(i / ACROSS) * (height + 4),
  }));
  const size = { width: ACROSS * (WIDTH + 4), height: (COUNT / ACROSS) * (height + 4) };
  await sharp({ create: { ...size, channels: 3, background: '#000000' } })
    .composite(places)
    .png({ palette: true })
    .toFile(sheet);
}

async function main() {
  mkdirSync(folder, { recursive: true });
  const server = await startTestServer();
  // At full speed, the server renders videos at a low quality.
  await server.call('/control/speed', { body: { full: false } });
  for (const [i, prompt] of prompts.entries()) {
    const { token } = await server.member(`reader${i}`);
    const started = Date.now();
    const { status, body } = await server.call('video-generation/generate', {
      token,
      body: {
        _videoGenModelId: videoModels[0]!._id,
        prompt,
        aspectRatio: picture ? '3:4' : '16:9',
        resolution: '480p',
        duration: 5,
        mode: 'custom',
        ...(picture && { imageRole: 'first_frame', firstFrameImageUrl: `media://${picture}` }),
      },
    });
    console.log(`\n${i + 1}. ${prompt}`);
    if (status !== 200) {
      console.log(`   refused: ${body.message}`);
      continue;
    }
    while (!isChecking) {
      const { media } = (await server.call(`media/${body.data.mediaId}`, { token })).body.data;
      if (media.missing && !media.streaming) console.log(`   missing: ${media.missing.join(', ')}`);
      if (media.url && !media.streaming) {
        const video = Buffer.from(await (await server.send(new URL(media.url).pathname)).arrayBuffer());
        writeFileSync(join(folder, `${i + 1}.webm`), video);
        await layOut(video, join(folder, `${i + 1}.png`));
      }
      if (!media.streaming) {
        console.log(`   ${media.url ? 'made' : 'failed'} after ${Math.round((Date.now() - started) / 1000)} s`);
        break;
      }
      await new Promise(resolve => setTimeout(resolve, 300));
    }
  }
  await server.close();
}

void main().then(() => process.exit(0));
