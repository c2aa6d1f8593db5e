import type { GenerationModel, VideoInputEntry, VideoRole, VideoStart } from '../media';

export interface VideoInput {
  version: 1;
  prompt: string;
  inputMode: VideoStart;
  imageRole?: VideoRole;
  aspectRatio?: string;
  resolution?: string;
  duration?: number;
  cameraFixed: boolean;
  generateAudio: boolean;
  draft: boolean;
  /** `available`: the model is still offered. `issues`: settings that it no longer supports. */
  model: { _id?: string; available: boolean; issues: string[] };
  firstFrame?: VideoInputEntry;
  lastFrame?: VideoInputEntry;
  referenceImages: VideoInputEntry[];
  referenceVideos: VideoInputEntry[];
  referenceAudios: VideoInputEntry[];
  /** Input files of the earlier video that no longer exist. */
  missing: {
    firstFrame: boolean;
    lastFrame: boolean;
    referenceImages: number;
    referenceVideos: number;
    referenceAudios: number;
  };
}

export interface VideoAnswers {
  'GET video-generation/models': { models: GenerationModel[] };
  'POST video-generation/generate': { mediaId: string };
  /** `duration` is in seconds. */
  'POST video-generation/reference-audio': { mediaId: string; duration?: number };
  'GET media/:mediaId/video-generation-input': VideoInput;
}

/** These responses contain the generated prompt beside `data`, not inside it. */
export interface DescribingAnswers {
  'POST tools/video/analyze-frame': null;
}
