/*
 * Starts from a translation the review already carries, if there is one, and otherwise posts for
 * it on the first toggle; later toggles only switch between the two texts.
 */
import { useState } from 'react';
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { whatFailed } from '@/helpers/net/whatFailed';
import { say } from '@/services/ask';
import type { LlmReview } from '@/types/llm';

interface Answer {
  sameLanguage?: boolean;
  content?: string;
}

/** What a review says in the reader's language, fetched when it is first asked for. */
export function useCommentTranslation({ _id, comment = '', translations, detectedLang }: LlmReview) {
  const { language } = i18n;
  const [translated, setTranslated] = useState(translations?.[language]?.content ?? null);
  const [isShown, setShown] = useState(translated !== null);
  const [isBusy, setBusy] = useState(false);
  const [isSame, setSame] = useState(detectedLang === language);

  async function toggle() {
    // Once a translation is held, no further request is made.
    if (isShown || translated !== null) return setShown(!isShown);
    setBusy(true);
    try {
      const path = `llm-reviews/${_id}/translate`;
      const { data } = await api.post<(Answer & { data?: Answer }) | undefined>(path, { lang: language });
      // Accepts the answer either wrapped in a data field or bare; an empty body becomes {} and
      // changes nothing.
      const { sameLanguage, content } = data?.data ?? data ?? {};
      if (sameLanguage) {
        setSame(true);
        say(i18n.t('comments.translationSameLanguage'));
      } else if (content) {
        setTranslated(content);
        setShown(true);
      }
    } catch (error) {
      say(whatFailed(error) || i18n.t('comments.translationFailed'), 'error');
    }
    setBusy(false);
  }
  // Not offered for a blank comment or once the languages are known to match.
  const isOffered = !isSame && comment.trim() !== '';
  return { text: isShown && translated !== null ? translated : comment, isOffered, isShown, isBusy, toggle };
}
