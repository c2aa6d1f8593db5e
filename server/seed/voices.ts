/*
 * Turns the voices of the sample world into public voice records, each with one recording as its
 * sample.
 */
import type { TtsVoice } from '@/types/voice';
import { createMediaRef } from '../../kit/mediaRef';
import { speechModels } from '../../world/generators';
import { createSampleId } from '../../world/ids';
import { voices } from '../../world/voices';
import { userId } from './people';

/**
 * The remaining fields are spread last, so a sample voice can override any default above them.
 * `speaker` is picked out only to keep it off the record.
 */
export const createSampleVoiceRecord = ({
  key,
  by = 'marrowby',
  says,
  languages,
  speaker: _,
  ...voice
}: (typeof voices)[number]): TtsVoice & { _id: string } => ({
  _id: createSampleId('voice', key),
  _userId: userId(by),
  version: 1,
  type: 'design',
  visibility: 'public',
  supportedLanguageCodes: languages ?? ['en'],
  samples: [{ voiceUrl: createMediaRef(`voices/${key}.mp3`), transcription: says }],
  previewText: says,
  ttsModels: speechModels.map(({ outputCostPerMByte, markupPercent }) => ({ outputCostPerMByte, markupPercent })),
  ...voice,
});

export const sampleVoiceRecords = voices.map(createSampleVoiceRecord);
