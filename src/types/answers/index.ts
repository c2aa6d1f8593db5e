import type { AudioGenerationAnswers } from './audioGenerations';
import type { DeveloperAnswers } from './developer';
import type { EarnAnswers, RedemptionAnswers } from './earn';
import type { LedgerAnswers } from './ledger';
import type { ModelReviewAnswers } from './modelReviews';
import type { PayoutAnswers } from './payout';
import type { ReferralAnswers } from './referral';
import type { SongAnswers } from './songs';
import type { StatisticsAnswers } from './statistics';
import type { VideoAnswers } from './videos';
import type { VoiceAnswers } from './voices';
import type { WritingAnswers } from './writing';

/** What the server answers to each call, by its method and path, from every area that says so. */
interface Answers
  extends DeveloperAnswers,
    EarnAnswers,
    VideoAnswers,
    LedgerAnswers,
    ModelReviewAnswers,
    PayoutAnswers,
    AudioGenerationAnswers,
    RedemptionAnswers,
    ReferralAnswers,
    SongAnswers,
    StatisticsAnswers,
    VoiceAnswers,
    WritingAnswers {}

/** The path as the application asks for it: `notes/:noteId/likes` is `notes/${string}/likes`. */
type Filled<Path> = Path extends `${infer First}/${infer Rest}`
  ? `${Filled<First>}/${Filled<Rest>}`
  : Path extends `:${string}`
    ? string
    : Path;

type NameOf<Call> = {
  [Name in keyof Answers]: [Filled<Name>, Call] extends [Call, Filled<Name>] ? Name : never;
}[keyof Answers];

/** What is answered to a call such as `GET notes/${string}`; unknown where no area says it. */
export type AnswerTo<Call extends string> = [NameOf<Call>] extends [never] ? unknown : Answers[NameOf<Call>];
