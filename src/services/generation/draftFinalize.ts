/*
 * Tells whether a draft can still be finalized and leads the user through doing so. The window is
 * computed on the device from the media record, while the flow relies on a quote from the server
 * for permission and price. The flow asks for the quote, then for the user's consent, and only
 * then submits the render, so nothing is ordered at a price the user hasn't seen.
 */
import { i18n } from '@/config/i18n';
import { MANA_MULTIPLIER } from '@/constants/money';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { showRequestError } from '@/services/requestErrors';
import type { MediaRecord } from '@/types/media';

const DAY = 86_400_000;

/** Whether a low-resolution draft of a video can still be rendered in full quality, and until when. */
export function getDraftWindow(media?: Pick<MediaRecord, 'isDraft' | '_finalMediaId' | 'draftExpiresAt'> | null) {
  const end = new Date(media?.draftExpiresAt ?? '');
  const isValid = !Number.isNaN(end.getTime());
  // Without a valid deadline the time left is infinite: the window stays open, but no days or date
  // are given.
  const left = isValid ? end.getTime() - Date.now() : Number.POSITIVE_INFINITY;
  const draftWindowOpen = left > 0;
  // draftWindowOpen judges the deadline alone and is true even for null media, so draftFinalizable
  // is the one that also requires an unfinished draft. Days are rounded up: 25 hours left give 2.
  return {
    draftWindowOpen,
    draftFinalizable: Boolean(media?.isDraft && !media._finalMediaId && draftWindowOpen),
    draftDaysLeft: isValid ? Math.max(0, Math.ceil(left / DAY)) : null,
    draftDeadlineText: isValid ? end.toLocaleDateString(undefined, { month: 'short', day: 'numeric' }) : '',
  };
}

const REASONS = [
  'draftNotReady',
  'draftNotFound',
  'draftExpired',
  'draftAlreadyFinalized',
  'draftFinalInProgress',
  'draftModelUnavailable',
];

interface Quote {
  canFinalize?: boolean;
  /** Reason why the video can't be rendered in full quality, such as "draftExpired". */
  blocked?: string;
  estimatedCost?: number;
}

interface FinalRender {
  /** Id of the full-quality video, which is being rendered. */
  mediaId: string;
}

/**
 * Reasons outside the list fall back to "unknown", so that a new server reason never leads to a
 * translation key without a text.
 */
export const draftBlockedMessage = (reason?: string) =>
  i18n.t(`videoGeneration.draft.blocked.${REASONS.includes(reason ?? '') ? reason : 'unknown'}`);

export async function fetchDraftFinalizeQuote(mediaId: string): Promise<Quote | null> {
  const answer = await api.get<{ quote?: Quote }>(`video-generation/draft/${mediaId}/finalize-quote`);
  // The quote is accepted at the top level of the answer or inside its data; null means that
  // neither holds one.
  return (answer as { quote?: Quote }).quote ?? answer.data?.quote ?? null;
}

export async function submitDraftFinalize(mediaId: string): Promise<Partial<FinalRender>> {
  const answer = await api.post<Partial<FinalRender>>('video-generation/draft/finalize', { _mediaId: mediaId });
  // The result may still lack a mediaId, so the caller has to check it.
  return answer.data?.mediaId ? answer.data : (answer as Partial<FinalRender>);
}

interface Options {
  mediaId: string;
  onSubmitted?: (render: FinalRender, quote: Quote) => void;
  /** Replaces the confirmation dialog on pages that would cover it. */
  confirm?: typeof askConfirmation;
}

/**
 * Resolves to the new render, or to false if the quote fails, the draft is blocked, the user
 * declines or the submission fails.
 */
export async function runDraftFinalizeFlow({ mediaId, onSubmitted, confirm = askConfirmation }: Options) {
  const { t } = i18n;
  let quote: Quote | null;
  try {
    quote = await fetchDraftFinalizeQuote(mediaId);
  } catch (error) {
    showMessage(asApiError(error).message || t('videoGeneration.draft.quoteFailed'), 'error');
    return false;
  }
  // A missing quote is treated like a refusal without a reason.
  if (!quote?.canFinalize) {
    showMessage(draftBlockedMessage(quote?.blocked), 'warning');
    return false;
  }
  // Rounds away floating-point errors first: 1.1 × 100 must be 110, not 111.
  const cost = Math.ceil(Number(((Number(quote.estimatedCost) || 0) * MANA_MULTIPLIER).toPrecision(12)));
  const isAgreed = await confirm({
    message: t('videoGeneration.draft.confirmFinal', { cost }),
    confirmText: t('videoGeneration.draft.renderFinal'),
    cancelText: t('common.cancel'),
  });
  if (!isAgreed) return false;
  try {
    const { mediaId: finalId } = await submitDraftFinalize(mediaId);
    // Thrown inside the try block, so that an answer without an id is reported like a failed
    // request.
    if (!finalId) throw new Error('No mediaId returned from server');
    const render = { mediaId: finalId };
    showMessage(t('videoGeneration.draft.submitted'));
    onSubmitted?.(render, quote);
    return render;
  } catch (error) {
    showRequestError(error, { otherwise: t('videoGeneration.error.generationFailed') });
    return false;
  }
}
