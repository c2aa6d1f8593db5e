/*
 * Renders a native button that moves the focus straight to the page's content.
 */
import { useTranslation } from 'react-i18next';
import { focusPageContent } from '@/components/kit/keyboard/pageContentFocus';

export function SkipLink() {
  const { t } = useTranslation();
  return (
    <button id="skip" type="button" onClick={() => focusPageContent()}>
      {t('common.toContent')}
    </button>
  );
}
