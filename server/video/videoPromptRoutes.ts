/*
 * Describes an image in words that can be used in a video prompt. The text comes from what the
 * user's media record says about the image, or from the brightness of the file if the record says
 * nothing. The route adds a sentence about looping motion that suits the same text, while other
 * code can get the description alone.
 */
import type { DescribingAnswers } from '@/types/answers/videos';
import { type Call, createCompleteResponseBody, defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { shortText } from '../../kit/shape';
import { parseVideoEffects } from '../../models/video/videoEffects';
import { measureImageBrightness } from '../media/imageBrightness';

export const videoPromptRoutes = defineApiArea<DescribingAnswers>(({ post }) => {
  post(
    'tools/video/analyze-frame',
    { body: { imageUrl: shortText, frameType: shortText } },
    async ({ body: { imageUrl }, store, user, files, pace }) => {
      const source = await files.sourceOf(imageUrl);
      if (!source) throw badRequest('This image no longer exists.');
      await pace.wait(1200);
      const text = getPromptOrDescription({ store, user }, imageUrl);
      return createCompleteResponseBody({
        data: null,
        generatedPrompt: `${await describeByTextOrColours(text, source.file)} ${describeLoopingMotion(text)}`,
      });
    },
  );
});

type Looker = Pick<Call, 'store' | 'user' | 'files'>;

/**
 * Only the user's own media are searched. An empty image prompt falls through to the description,
 * which ?? would not do.
 */
function getPromptOrDescription({ store, user }: Omit<Looker, 'files'>, imageUrl: string) {
  const known = store.media.one({ _userId: user._id, url: imageUrl });
  return (known?.imagePrompt || known?.description || '').trim();
}

/** Returns an empty text if the file is missing. */
export async function describePictureForPrompt(call: Looker, imageUrl: string) {
  const source = await call.files.sourceOf(imageUrl);
  return source ? describeByTextOrColours(getPromptOrDescription(call, imageUrl), source.file) : '';
}

async function describeByTextOrColours(text: string, file: string) {
  // Closes the sentence so that another can follow: “A quiet harbour” gets a full stop, “Come
  // home!” stays as it is.
  if (text) return /[.!?]$/.test(text) ? text : `${text}.`;
  const { hour, tone } = await measureImageBrightness(file);
  return `A ${hour} scene in ${tone} light.`;
}

/**
 * Wind is left out when breath is present, since that phrase already has a breeze. The last entry
 * is never empty, so there is always at least one motion. With water alone the result begins “The
 * water rippling, dust drifting in the light.”
 */
function describeLoopingMotion(text: string) {
  const { stirs, air } = parseVideoEffects(text);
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
