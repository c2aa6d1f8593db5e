import type { Reported } from '@/services/message/report';

/** A song or speech, as far as it is known: while it is made, what it was asked for. */
export interface Sound {
  url?: string | null;
  title?: string | null;
  /** Who speaks, or what has made it; where there is room. */
  subtitle?: string | null;
  /** What it was asked for with. */
  description?: string | null;
  lyrics?: string | null;
  coverUrl?: string | null;
  /** Until its file is here. */
  durationSeconds?: number | null;
  /** What a report names; without an id there is none to make. */
  reported?: Pick<Reported, 'musicId' | 'mediaId'>;
}

export type SoundKind = keyof typeof SOUND_TEXTS;

/** In place of a cover. */
export const SOUND_ICONS = { song: 'music-note', speech: 'microphone' } as const;

/** The same things are said of both in words of their own. */
export const SOUND_TEXTS = {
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
