import type { Character } from '../character';
import type { Tag } from '../common';
import type { ChatCodexEntry, DmConfig } from '../functions';
import type { Storyline } from '../storyline';
import type { UserProfile } from '../user';

/** Updated numbers of the author's stories, characters and voices, which the profile shows. */
interface Counted {
  userCounts: Partial<UserProfile>;
}

/** Number of stories that the author can still publish for the first time this week. */
export interface PublishQuota {
  remaining: number;
  max: number;
  resetAt: string;
}

export interface QueuePosition {
  inQueue: boolean;
  position: number;
  total: number;
}

export interface ReviewDecision {
  type: 'approved' | 'rejected' | 'appealed';
  at: string;
  message?: string;
}

/** Built-in instructions for the automatic selection of images and music, and models that support it. */
export interface MediaPickerDefaults {
  prompt: string;
  musicPrompt: string;
  illustrationPrompt: string;
  model: string;
  fallbackModel: string;
  models: {
    _id: string;
    group: string;
    name: string;
    iconUrl?: string;
    description?: string;
    mediaPickerDescription?: string;
    mediaPickerDefault?: boolean;
  }[];
}

export interface WritingAnswers {
  /** The request must contain the whole record: null deletes a field, and a missing field stays unchanged. */
  'POST storylines': Storyline & Counted;
  'DELETE storylines/:storylineId': Counted;
  'POST characters': Character & Counted;
  'DELETE characters/:characterId': Counted;

  'GET storylines/queue/count': { count: number };
  'GET storylines/publish-quota': PublishQuota;
  'GET storylines/:storylineId/queue-position': QueuePosition;
  'GET storylines/:storylineId/reviewHistory': {
    history: ReviewDecision[];
    total: number;
    current: { reason?: string };
  };
  'POST storylines/:storylineId/appeal': null;
  'DELETE storylines/:storylineId/revision': null;

  'POST storylines/:storylineId/import-copy': { _id: string };
  'PUT storylines/:storylineId/mirror-visibility': null;
  'PUT characters/:characterId/mirror-visibility': null;

  'GET storylines/tools/storyteller-prompt': { prompt: string };
  'GET storylines/tools/media-picker-prompt': MediaPickerDefaults;
  'POST tools/storylines/generate/tags': Tag[];
  'POST tools/characters/generate/tags': Tag[];

  'GET dm-configs': { dmConfigs: DmConfig[] };
  'GET dm-configs/:masterId': { dmConfig: DmConfig };
  'PUT dm-configs': null;
  'DELETE dm-configs/:masterId': null;

  'GET chats/:chatId/codex': { entries: ChatCodexEntry[] };
  'PUT chats/:chatId/codex/:slug': { tokens: number };
}
