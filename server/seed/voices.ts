import type { TtsVoice } from '@/types/voice';
import { mediaRef } from '../../kit/mediaRef';
import { speechModels } from '../../world/generators';
import { sampleIdOf } from '../../world/ids';
import { voices } from '../../world/voices';
import { userId } from './people';

export const voiceRecord = ({
  key,
  by = 'marrowby',
  says,
  languages,
  speaker: _,
  ...voice
}: (typeof voices)[number]): TtsVoice & { _id: string } => ({
  _id: sampleIdOf('voice', key),
  _userId: userId(by),
  version: 1,
  type: 'design',
  visibility: 'public',
  supportedLanguageCodes: languages ?? ['en'],
  samples: [{ voiceUrl: mediaRef(`voices/${key}.mp3`), transcription: says }],
  previewText: says,
  ttsModels: speechModels.map(({ outputCostPerMByte, markupPercent }) => ({ outputCostPerMByte, markupPercent })),
  ...voice,
});

export const voiceRecords = voices.map(voiceRecord);
