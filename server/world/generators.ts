import type { GenerationModel, SizePreset } from '@/types/media';
import { mediaRef } from '../media/addresses';
import { idOf } from './ids';

type Sketch = Omit<GenerationModel, '_id' | 'iconUrl'> & { key: string; icon: string };

const finished = (kind: string, sketches: Sketch[]): GenerationModel[] =>
  sketches.map(({ key, icon, ...model }) => ({
    _id: idOf(`${kind}-model`, key),
    model: key,
    iconUrl: mediaRef(`icons/${icon}.webp`),
    ...model,
  }));

const size = (
  key: string,
  label: string,
  width: number,
  height: number,
  aspectRatio: string,
  order: number,
): SizePreset => ({
  key,
  label,
  width,
  height,
  aspectRatio,
  order,
  orientation: width === height ? 'square' : width > height ? 'landscape' : 'portrait',
});

const pictureSizes = [
  size('portrait', 'Portrait', 896, 1152, '3:4', 1),
  size('tall', 'Tall', 768, 1344, '9:16', 2),
  size('square', 'Square', 1024, 1024, '1:1', 3),
  size('wide', 'Wide', 1344, 768, '16:9', 4),
  size('landscape', 'Landscape', 1152, 896, '4:3', 5),
];

/** Prices of generations are in base units of credit. */
export const imageModels = finished('image', [
  {
    key: 'inkwash',
    icon: 'wayfarer',
    name: 'Inkwash',
    description: 'Quick, clean lines and strong light. Draws and edits.',
    actions: ['generate', 'edit'],
    costPerImage: 0.02,
    costPerInputImage: 0.005,
    markupPercent: 20,
    costWithMarkup: 0.024,
    sizeConfig: {
      presets: pictureSizes,
      customDimensions: {
        enabled: true,
        minWidth: 512,
        maxWidth: 1536,
        minHeight: 512,
        maxHeight: 1536,
        multiplier: 64,
      },
    },
    referenceImageConfig: { enabled: true, maxReferenceImages: 4 },
    visualNovelReady: true,
    visualNovelDefault: true,
    mangaReady: true,
    mangaDefault: true,
    lightNovelReady: true,
    lightNovelDefault: true,
  },
  {
    key: 'gouache',
    icon: 'moons',
    name: 'Gouache Grand',
    description: 'Painted covers with depth and texture, in three qualities.',
    premium: true,
    actions: ['generate', 'edit'],
    costPerImage: 0.05,
    costPerInputImage: 0.01,
    markupPercent: 20,
    markupDiscountPercent: 10,
    costWithMarkup: 0.06,
    quality: 'medium',
    qualityConfig: {
      enabled: true,
      default: 'medium',
      options: [
        { key: 'low', costPerImage: 0.03 },
        { key: 'medium', costPerImage: 0.05 },
        { key: 'high', costPerImage: 0.12, costPerInputImage: 0.02 },
      ],
    },
    sizeConfig: { presets: pictureSizes },
    referenceImageConfig: { enabled: true, maxReferenceImages: 8 },
    visualNovelReady: true,
    mangaReady: true,
    lightNovelReady: true,
  },
  {
    key: 'cutout',
    icon: 'magpie',
    name: 'Cutout',
    description: 'Takes people out of their background.',
    actions: ['remove-background'],
    costPerImage: 0.004,
    markupPercent: 20,
    costWithMarkup: 0.0048,
  },
]);

const filmSizes = [
  size('3:4', '3:4', 624, 832, '3:4', 1),
  size('9:16', '9:16', 576, 1024, '9:16', 2),
  size('16:9', '16:9', 1024, 576, '16:9', 3),
  size('1:1', '1:1', 720, 720, '1:1', 4),
];

export const videoModels = finished('video', [
  {
    key: 'flicker',
    icon: 'candle',
    name: 'Flicker',
    description: 'Short clips and seamless loops from one picture.',
    apiProvider: 'byteplus',
    default: true,
    videoSceneReady: true,
    videoSceneDefault: true,
    costPerMillionTokens: 2.4,
    costPerMillionTokensWithVideoInput: 1.5,
    markupPercent: 20,
    framerate: 24,
    resolutionOptions: ['480p', '720p', '1080p'],
    resolution: '720p',
    minDuration: 2,
    maxDuration: 12,
    supportsTextToVideo: true,
    supportsImageToVideo: true,
    supportedFrameTypes: ['first_frame', 'last_frame', 'reference_image'],
    supportsLoop: true,
    maxReferenceImages: 4,
    maxReferenceVideos: 3,
    supportsVideoInput: true,
    maxInputVideoDurationSeconds: 15,
    supportsReferenceDuration: true,
    supportsDraft: true,
    hasAudio: true,
    sizeConfig: { presets: filmSizes },
  },
  {
    key: 'matinee',
    icon: 'bell',
    name: 'Matinée',
    description: 'Longer takes with sound.',
    apiProvider: 'minimax',
    premium: true,
    videoSceneReady: true,
    costPerSecond: 0.08,
    pricingByResolution: { '768p': { costPerSecond: 0.08 }, '1080p': { costPerSecond: 0.14 } },
    markupPercent: 20,
    resolutionOptions: ['768p', '1080p'],
    resolution: '768p',
    minDuration: 4,
    maxDuration: 15,
    supportsTextToVideo: true,
    supportsImageToVideo: true,
    supportedFrameTypes: ['first_frame'],
    supportsLoop: false,
    supportsAudioInput: true,
    maxReferenceAudios: 1,
    hasAudio: true,
    sizeConfig: { presets: filmSizes },
  },
]);

export const musicModels = finished('music', [
  {
    key: 'barrel-organ',
    icon: 'tallow',
    name: 'Barrel Organ',
    description: 'Songs with words or without, in any genre.',
    apiProvider: 'suno',
    default: true,
    costPerTrack: 0.08,
    markupPercent: 20,
    costWithMarkup: 0.096,
    supportsInstrumental: true,
    supportsLyrics: true,
    lyricsOptional: true,
  },
  {
    key: 'chamber',
    icon: 'moons',
    name: 'Chamber',
    description: 'Instrumental pieces from a picture or a mood.',
    apiProvider: 'minimax',
    premium: true,
    costPerTrack: 0.15,
    markupPercent: 20,
    costWithMarkup: 0.18,
    supportsInstrumental: true,
    supportsImageReference: true,
  },
]);

export const speechModels = finished('speech', [
  {
    key: 'fireside',
    icon: 'candle',
    name: 'Fireside',
    description: 'Reads a text with one voice.',
    default: true,
    apiProvider: 'inworld',
    outputCostPerMByte: 10,
    markupPercent: 20,
  },
  {
    key: 'playhouse',
    icon: 'cartographer',
    name: 'Playhouse',
    description: 'Several voices, moods and a room around them.',
    apiProvider: 'byteplus',
    audioBookReady: true,
    premium: true,
    outputCostPerSecond: 0.0012,
    outputCostPerMByte: 24,
    markupPercent: 20,
  },
]);
