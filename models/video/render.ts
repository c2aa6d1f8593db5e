import sharp from 'sharp';
import { encodeWebm, FRAMES_PER_SECOND } from '../artist/comics/webm';
import type { MainArea } from '../artist/looking/mainArea';
import { clampedEaseInOut, thereAndBack } from './easing';
import { findFocalPoint } from './focalPoint';
import { cropToMovingParts } from './framing';
import { createLampDarkener } from './lamps';
import { drawLayerIntoFrame, type VideoPictureLayer } from './lens';
import { createPictureLighting } from './pictureLighting';
import { drawTitleOverPicture } from './titles';
import type { CameraMovement, VideoEffects } from './videoEffects';
import { computeVisibleArea, MIRRORED_MARGIN } from './views';
import { createParticleDrawer } from './weather';

export interface VideoShot extends Omit<VideoEffects, 'camera' | 'isShaky'> {
  file: string | Uint8Array;
  /** Where the main figures are, if the artist drew the picture. */
  focus?: MainArea;
  /** The picture appears suddenly, without a transition. */
  isCut?: boolean;
  /** Drawings of the moving picture; `at` contains the index of the drawing for each frame. */
  moments?: { files: readonly (string | Uint8Array)[]; at: readonly number[] };
}

export interface VideoRenderRequest {
  width: number;
  height: number;
  seconds: number;
  shots: readonly VideoShot[];
  /** The camera movement is the same for the whole video, so that nothing jumps when the picture changes. */
  camera: CameraMovement;
  isShaky: boolean;
  /** Text that is visible at the end of the video. */
  title?: string;
  /** The first frame must show the whole first picture, because the user supplied it. */
  beginsWhole: boolean;
  /** When pictures are cropped, their moving parts must stay visible. */
  isCutToMoves?: boolean;
  isLoop: boolean;
  /** The lights in the first picture are switched off one by one. */
  areLampsOut?: boolean;
  /** The last frame must be exactly the last picture. */
  endsOnLast: boolean;
  seed: number;
  sound?: Int16Array;
}

export interface RenderedVideo {
  content: Uint8Array;
  poster: Uint8Array;
  /** Small version of the video for story cards; only loops have one. */
  card?: Uint8Array;
}

const DISSOLVE_S = 0.7;
const CARD_WIDTH = 270;

/**
 * Renders all frames, with three bytes per pixel. The first frame is the first picture itself, and a loop ends as it
 * begins.
 */
async function framesOf(scenes: VideoRenderRequest) {
  const { width, height, seconds, shots, isLoop, endsOnLast, seed } = scenes;
  const count = Math.max(2, Math.round(seconds * FRAMES_PER_SECOND));
  const layerOf = cropPictures(scenes);
  const layers: VideoPictureLayer[] = [];
  for (const { file } of shots) layers.push(await layerOf(file));
  const withLight = scenes.areLampsOut ? createLampDarkener(layers.at(-1)!) : undefined;
  const length = count / shots.length;
  const { x, y } = findFocalPoint(layers[0]!);
  const areas = shots.map(({ focus }) => focus ?? { left: x, right: x, top: y, low: y });
  const lamps = shots.map(({ lamp }, i) =>
    scenes.beginsWhole ? undefined : createPictureLighting(layers[i]!, areas[i]!, lamp),
  );
  const dissolve = Math.min(Math.round(DISSOLVE_S * FRAMES_PER_SECOND), Math.floor(length / 2));
  const air = shots.map(shot => createParticleDrawer(shot.air, seed));
  // The last frame of a loop is left out, because it is the same as the first.
  const whole = isLoop ? count : count - 1;
  const total = whole / FRAMES_PER_SECOND;
  /** For each shot, the drawing that was decoded last, because several frames can show the same one. */
  const shown: { index: number; layer: VideoPictureLayer }[] = [];

  async function layerAt(i: number, frame: number) {
    const { moments } = shots[i]!;
    const index = moments?.at[Math.min(moments.at.length - 1, Math.max(0, Math.round(frame - i * length)))] ?? 0;
    if (!moments?.files[index]) return layers[i]!;
    if (shown[i]?.index !== index) shown[i] = { index, layer: await layerOf(moments.files[index]) };
    return shown[i]!.layer;
  }

  async function draw(i: number, frame: number) {
    const { stirs, light } = shots[i]!;
    const part = Math.min(1, frame / whole);
    const time = frame / FRAMES_PER_SECOND;
    // In a loop, or if the last picture is given, the camera returns to its start.
    const way = isLoop || endsOnLast ? thereAndBack(part) : part;
    const picture = Buffer.alloc(width * height * 3);
    const layer = await layerAt(i, frame);
    drawLayerIntoFrame(picture, width, height, withLight?.(layer, 1 - part) ?? layer, {
      ...computeVisibleArea(scenes, way, time, areas[i]!),
      lighting: lamps[i],
      stirs,
      light: light && { name: light, part: light === 'lightning' ? (frame - i * length) / length : way },
      time,
      total,
    });
    // Visibility of the weather. It fades in if the first frame must be the unchanged picture.
    const seen =
      isLoop || !scenes.beginsWhole
        ? 1
        : Math.min(clampedEaseInOut(part * 6), endsOnLast ? clampedEaseInOut((1 - part) * 6) : 1);
    air[i]?.(picture, width, height, part, total, seen);
    return picture;
  }

  const written = scenes.title ? await drawTitleOverPicture(scenes.title, width, height) : undefined;
  return {
    count,
    async frameAt(frame: number) {
      const i = Math.min(shots.length - 1, Math.floor(frame / length));
      const picture = await draw(i, frame);
      const left = Math.ceil((i + 1) * length) - frame;
      if (i < shots.length - 1 && !shots[i + 1]!.isCut && left <= dissolve)
        mix(picture, await draw(i + 1, frame), clampedEaseInOut(1 - left / (dissolve + 1)));
      written?.(picture, Math.min(1, frame / whole));
      return picture;
    },
  };
}

export async function render(scenes: VideoRenderRequest): Promise<RenderedVideo> {
  const { width, height, isLoop, sound } = scenes;
  const { count, frameAt } = await framesOf(scenes);
  const size = { width, height, channels: 3 as const };
  let poster: Buffer | undefined;
  const cards: Buffer[] = [];
  const cardSize = { width: CARD_WIDTH, height: Math.round((CARD_WIDTH * height) / width / 2) * 2 };
  async function* frames() {
    for (let frame = 0; frame < count; frame++) {
      const picture = sharp(await frameAt(frame), { raw: size });
      poster ??= await picture.clone().webp({ quality: 82 }).toBuffer();
      if (isLoop) cards.push(await picture.clone().resize(cardSize).webp({ quality: 60, effort: 1 }).toBuffer());
      yield picture.webp({ quality: 72, effort: 1 }).toBuffer();
    }
  }
  const content = await encodeWebm({ width, height }, frames(), sound);
  const card = isLoop ? await encodeWebm(cardSize, eachOf(cards)) : undefined;
  return { content, poster: poster!, card };
}

async function* eachOf(frames: readonly Buffer[]) {
  yield* frames;
}

function mix(picture: Buffer, next: Buffer, share: number) {
  for (let i = 0; i < picture.length; i++) picture[i] = picture[i]! + (next[i]! - picture[i]!) * share;
}

const MAX_CROPPED_SHARE = 0.28;

async function showWithBlurredMargins(file: string | Uint8Array, width: number, height: number) {
  const picture = await sharp(file)
    .rotate()
    .flatten({ background: '#0A0613' })
    .png()
    .toBuffer({ resolveWithObject: true });
  const ratio = picture.info.width / picture.info.height / (width / height);
  if (Math.min(ratio, 1 / ratio) >= 1 - MAX_CROPPED_SHARE) return picture.data;
  const input = await sharp(picture.data).resize(width, height, { fit: 'inside' }).toBuffer();
  return sharp(picture.data)
    .resize(width, height, { fit: 'cover' })
    .blur(Math.max(4, width / 36))
    .modulate({ brightness: 0.6 })
    .composite([{ input }])
    .png()
    .toBuffer();
}

function cropPictures({ shots, camera, beginsWhole, isCutToMoves, width, height }: VideoRenderRequest) {
  const beyond = camera === 'out' && beginsWhole ? MIRRORED_MARGIN : 0;
  const [across, down] = [Math.round(width * beyond), Math.round(height * beyond)];
  let cut: { whole: string; left: number; top: number } | undefined;
  return async (file: string | Uint8Array): Promise<VideoPictureLayer> => {
    const covering = await sharp(await showWithBlurredMargins(file, width, height))
      .resize(width, height, { fit: 'outside' })
      .toColourspace('srgb')
      .png({ compressionLevel: 1 })
      .toBuffer({ resolveWithObject: true });
    const match = `${covering.info.width}×${covering.info.height}`;
    const moving = isCutToMoves ? shots.find(one => one.moments)?.moments?.files : undefined;
    if (cut?.whole !== match && moving)
      cut = { whole: match, ...(await cropToMovingParts(moving, covering.info, { width, height })) };
    if (cut?.whole !== match) {
      const { info } = await sharp(covering.data)
        .resize(width, height, { fit: 'cover', position: 'attention' })
        .toBuffer({ resolveWithObject: true });
      cut = { whole: match, left: Math.abs(info.cropOffsetLeft ?? 0), top: Math.abs(info.cropOffsetTop ?? 0) };
    }
    const { left, top } = cut;
    const fitted = await sharp(covering.data).extract({ left, top, width, height }).removeAlpha().png().toBuffer();
    const { data, info } = await sharp(fitted)
      .extend({ left: across, right: across, top: down, bottom: down, extendWith: 'mirror' })
      .raw()
      .toBuffer({ resolveWithObject: true });
    return { data, width: info.width, height: info.height, left: across, top: down };
  };
}
