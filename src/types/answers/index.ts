/*
 * Joins the response maps of all areas and looks up the response type of a call. `Filled` turns a
 * key into a pattern, `NameOf` finds the key with that pattern, and `AnswerTo` reads its type.
 */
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

/**
 * Two maps that declare the same key with different types cause a compile error here.
 */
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

/** Replaces path parameters: `notes/:noteId/likes` becomes `notes/${string}/likes`. */
type Filled<Path> = Path extends `${infer First}/${infer Rest}`
  ? `${Filled<First>}/${Filled<Rest>}`
  : Path extends `:${string}`
    ? string
    : Path;

/**
 * Compares in both directions, so only an identical pattern matches: `GET
 * payout-account/${string}` finds its key, but the literal `GET payout-account/5` finds none.
 */
type NameOf<Call> = {
  [Name in keyof Answers]: [Filled<Name>, Call] extends [Call, Filled<Name>] ? Name : never;
}[keyof Answers];

/** Response type of a call such as `GET notes/${string}`; unknown if it isn't defined. */
export type AnswerTo<Call extends string> = [NameOf<Call>] extends [never] ? unknown : Answers[NameOf<Call>];
