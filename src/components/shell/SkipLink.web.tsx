import { useTranslation } from 'react-i18next';
import { enterContent } from '@/components/kit/keyboard/enterContent';

/** The first stop of every page, seen by whoever comes by it: past the navigation. */
export function SkipLink() {
  const { t } = useTranslation();
  return (
    <button id="skip" type="button" onClick={() => enterContent()}>
      {t('common.toContent')}
    </button>
  );
}
