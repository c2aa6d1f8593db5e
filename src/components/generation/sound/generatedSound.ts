import type { ReportedContentIds } from '@/services/message/contentReport';

/** A song or speech. During generation it contains the request's settings. */
export interface GeneratedSound {
  url?: string | null;
  title?: string | null;
  subtitle?: string | null;
  description?: string | null;
  lyrics?: string | null;
  coverUrl?: string | null;
  /** Used until the file has loaded. */
  durationSeconds?: number | null;
  /** Ids for reporting the sound; without them it can't be reported. */
  reported?: Pick<ReportedContentIds, 'musicId' | 'mediaId'>;
}

export type SoundKind = keyof typeof SOUND_TRANSLATION_KEYS;

export const SOUND_ICONS = { song: 'music-note', speech: 'microphone' } as const;

export const SOUND_TRANSLATION_KEYS = {
  song: {
    making: 'music.generating',
    progress: 'music.progress.generating',
    preview: 'music.preview',
    untitled: 'music.untitledTrack',
    description: 'music.descriptionLabel',
    downloadFailed: 'music.downloadError',
    emptyTitle: 'music.previewEmptyTitle',
    emptyHint: 'music.previewEmptyHint',
  },
  speech: {
    making: 'audioGen.generating',
    progress: 'audioGen.progress.generating',
    preview: 'audioGen.preview',
    untitled: 'audioGen.untitled',
    description: 'audioGen.scriptLabel',
    downloadFailed: 'audioGen.downloadError',
    emptyTitle: 'audioGen.previewEmptyTitle',
    emptyHint: 'audioGen.previewEmptyHint',
  },
} as const;
