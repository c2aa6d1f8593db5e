/*
 * Switches a text between its original and its translation into the interface language. A
 * translation that came with the text is shown from the start; otherwise the first toggle requests
 * one, and later toggles reuse it. No translation is offered for a blank text or one already in
 * that language.
 */
import { useState } from 'react';
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';

interface Answer {
  sameLanguage?: boolean;
  content?: string;
}

interface Written {
  /** Server path that returns the translation. */
  path: string;
  text?: string;
  translations?: Record<string, { content: string }>;
  detectedLang?: string;
}

export function useTranslatedText({ path, text = '', translations, detectedLang }: Written) {
  const { language } = i18n;
  const [translated, setTranslated] = useState(translations?.[language]?.content ?? null);
  const [isShown, setShown] = useState(translated !== null);
  const [isBusy, setBusy] = useState(false);
  const [isSame, setSame] = useState(detectedLang === language);

  // When the original text changes, its translation is outdated.
  const [known, setKnown] = useState(text);
  // Setting state during the render makes React draw again before the children, so the old
  // translation never appears with the new text.
  if (known !== text) {
    setKnown(text);
    setTranslated(null);
    setShown(false);
    setSame(detectedLang === language);
  }

  async function toggle() {
    // With a translation in hand this only flips the view: the first press shows the original and
    // the second the translation, with no request.
    if (isShown || translated !== null) return setShown(!isShown);
    setBusy(true);
    try {
      const { data } = await api.post<(Answer & { data?: Answer }) | undefined>(path, { lang: language });
      // The answer may be wrapped in a further data object or stand alone, and an empty answer
      // becomes an object without fields.
      const { sameLanguage, content } = data?.data ?? data ?? {};
      if (sameLanguage) {
        setSame(true);
        showMessage(i18n.t('comments.translationSameLanguage'));
      } else if (content) {
        setTranslated(content);
        setShown(true);
      }
    } catch (error) {
      showMessage(userErrorMessage(error) || i18n.t('comments.translationFailed'), 'error');
    }
    setBusy(false);
  }
  const isOffered = !isSame && text.trim() !== '';
  return { text: isShown && translated !== null ? translated : text, isOffered, isShown, isBusy, toggle };
}
