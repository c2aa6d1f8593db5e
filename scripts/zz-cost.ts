/*
 * Measures what making a video costs the machine. It starts a test server, asks for four clips of
 * different resolution and length one after another, and prints for each the CPU seconds, the wall
 * seconds and whether a url came out.
 */
import { execSync } from 'node:child_process';
import { startTestServer } from '/work/wt/guard/server/testing';
import { videoModels } from '/work/wt/guard/server/world';
/**
 * Sums the CPU seconds of this process's direct children that run studio.mjs. The sum grows over
 * the whole run, hence the reading taken before each clip.
 */
const cpu = () => {
  const out = execSync(`ps -o pid,cputimes,args --ppid ${process.pid}`).toString();
  return out.split('\n').filter(l => l.includes('studio.mjs')).reduce((s, l) => s + Number(l.trim().split(/\s+/)[1]), 0);
};
async function main() {
  const server = await startTestServer();
  await server.call('/control/speed', { body: { full: false } });
  const { token } = await server.member(`costs`);
  for (const [resolution, duration] of [['480p', 5], ['720p', 5], ['1080p', 5], ['720p', 12]] as const) {
    const before = cpu(), t = Date.now();
    const { body } = await server.call('video-generation/generate', { token, body: { _videoGenModelId: videoModels[0]!._id, prompt: 'A wolf runs through a forest at night and howls', aspectRatio: '16:9', resolution, duration, mode: 'custom' } });
    for (;;) {
      const { media } = (await server.call(`media/${body.data.mediaId}`, { token })).body.data;
      if (!media.streaming) { console.log(resolution, duration, 'cpu', cpu() - before, 'wall', (Date.now() - t) / 1000, media.url ? 'ok' : 'failed'); break; }
      await new Promise(r => setTimeout(r, 500));
    }
  }
  await server.close();
}
main().then(() => process.exit(0));
