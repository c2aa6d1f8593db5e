import { useTranslation } from 'react-i18next';
import { focusPageContent } from '@/components/kit/keyboard/pageContentFocus';

/**
 * Link that skips the navigation. It is the first focusable element of each page, and visible only while it has the
 * focus.
 */
export function SkipLink() {
  const { t } = useTranslation();
  return (
    <button id="skip" type="button" onClick={() => focusPageContent()}>
      {t('common.toContent')}
    </button>
  );
}
