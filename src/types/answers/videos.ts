import type { GenerationModel, VideoInputEntry, VideoRole, VideoStart } from '../media';

/** What a film was asked for with, to be asked for again. */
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
  /** `available`: it is still offered. `issues`: what it can't do any more. */
  model: { _id?: string; available: boolean; issues: string[] };
  firstFrame?: VideoInputEntry;
  lastFrame?: VideoInputEntry;
  referenceImages: VideoInputEntry[];
  referenceVideos: VideoInputEntry[];
  referenceAudios: VideoInputEntry[];
  /** What is gone of it. */
  missing: {
    firstFrame: boolean;
    lastFrame: boolean;
    referenceImages: number;
    referenceVideos: number;
    referenceAudios: number;
  };
}

/** What the calls about films answer. */
export interface VideoAnswers {
  'GET video-generation/models': { models: GenerationModel[] };
  'POST video-generation/generate': { mediaId: string };
  /** A sound that films are made with: its length in seconds, where it is known. */
  'POST video-generation/reference-audio': { mediaId: string; duration?: number };
  'GET media/:mediaId/video-generation-input': VideoInput;
}

/** The words for a film stand beside the `data` of their answer. */
export interface DescribingAnswers {
  'POST tools/video/analyze-frame': null;
}
