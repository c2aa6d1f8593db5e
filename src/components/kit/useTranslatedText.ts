import { useState } from 'react';
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { errorText } from '@/helpers/net/errorText';
import { showMessage } from '@/services/ask';

interface Answer {
  sameLanguage?: boolean;
  content?: string;
}

interface Written {
  /** Where its translation is asked for. */
  path: string;
  text?: string;
  translations?: Record<string, { content: string }>;
  detectedLang?: string;
}

/** What somebody has written in the reader's language, fetched when it is first asked for. */
export function useTranslatedText({ path, text = '', translations, detectedLang }: Written) {
  const { language } = i18n;
  const [translated, setTranslated] = useState(translations?.[language]?.content ?? null);
  const [isShown, setShown] = useState(translated !== null);
  const [isBusy, setBusy] = useState(false);
  const [isSame, setSame] = useState(detectedLang === language);

  // It was written anew: what is known is about other words.
  const [known, setKnown] = useState(text);
  if (known !== text) {
    setKnown(text);
    setTranslated(null);
    setShown(false);
    setSame(detectedLang === language);
  }

  async function toggle() {
    if (isShown || translated !== null) return setShown(!isShown);
    setBusy(true);
    try {
      const { data } = await api.post<(Answer & { data?: Answer }) | undefined>(path, { lang: language });
      const { sameLanguage, content } = data?.data ?? data ?? {};
      if (sameLanguage) {
        setSame(true);
        showMessage(i18n.t('comments.translationSameLanguage'));
      } else if (content) {
        setTranslated(content);
        setShown(true);
      }
    } catch (error) {
      showMessage(errorText(error) || i18n.t('comments.translationFailed'), 'error');
    }
    setBusy(false);
  }
  const isOffered = !isSame && text.trim() !== '';
  return { text: isShown && translated !== null ? translated : text, isOffered, isShown, isBusy, toggle };
}
