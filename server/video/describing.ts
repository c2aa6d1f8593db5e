import type { DescribingAnswers } from '@/types/answers/videos';
import { answer, area, type Call } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { line } from '../../kit/shape';
import { movesIn } from '../../models/video/moves';
import { lightIn } from '../media/light';

/** Words for a film, from the picture that it begins with. */
export const describing = area<DescribingAnswers>(({ post }) => {
  post(
    'tools/video/analyze-frame',
    { body: { imageUrl: line, frameType: line } },
    async ({ body: { imageUrl }, store, user, files, pace }) => {
      const source = await files.sourceOf(imageUrl);
      if (!source) throw badRequest('This picture is not there any more.');
      await pace.wait(1200);
      const told = toldOf({ store, user }, imageUrl);
      return answer({ data: null, generatedPrompt: `${await shown(told, source.file)} ${motion(told)}` });
    },
  );
});

type Looker = Pick<Call, 'store' | 'user' | 'files'>;

/** What its owner has said of a picture. */
function toldOf({ store, user }: Omit<Looker, 'files'>, imageUrl: string) {
  const known = store.media.one({ _userId: user._id, url: imageUrl });
  return (known?.imagePrompt || known?.description || '').trim();
}

/** What a picture shows, in words; none where it is gone. */
export async function lookedAt(call: Looker, imageUrl: string) {
  const source = await call.files.sourceOf(imageUrl);
  return source ? shown(toldOf(call, imageUrl), source.file) : '';
}

/** What is to be seen: as it was described, or else by its light. */
async function shown(told: string, file: string) {
  if (told) return /[.!?]$/.test(told) ? told : `${told}.`;
  const { hour, tone } = await lightIn(file);
  return `A ${hour} scene in ${tone} light.`;
}

/** How it may move, so that it comes back to where it began. */
function motion(told: string) {
  const { stirs, air } = movesIn(told);
  const moves = [
    stirs.includes('breath') && 'breathing calmly, hair stirring in a light breeze',
    stirs.includes('water') && 'the water rippling',
    stirs.includes('fire') && 'the light flickering',
    stirs.includes('wind') && !stirs.includes('breath') && 'leaves swaying in the wind',
    air ? `${air} in the air` : 'dust drifting in the light',
  ].filter(Boolean);
  const list = moves.join(', ');
  return `${list.charAt(0).toUpperCase()}${list.slice(1)}. The camera slowly moves in and back again, in a seamless loop.`;
}
