/*
 * Builds the translated line with the dates and version of a record.
 */
import type { TFunction } from 'i18next';
import { keepDateLeftToRight } from '@/helpers/text/dates';
import type { DetailKind, DetailRecord } from '@/types/detailPage';

type Dated = Pick<DetailRecord, 'publishedAt' | 'createdAt' | 'editedAt' | 'version'>;

export function formatRecordDates(
  { publishedAt, createdAt, editedAt, version }: Dated,
  kind: DetailKind,
  t: TFunction,
) {
  const day = (date: string | undefined) => formatDetailDate(date, t);
  // The edit date is passed even if the record has none, in which case it reads as unknown.
  const rest = { updatedDate: day(editedAt), version };
  // The publication date takes precedence, and the creation date stands in for unpublished
  // records.
  return publishedAt
    ? t(`${kind}s.dateInfo`, { publishedDate: day(publishedAt), ...rest })
    : t(`${kind}s.dateInfoCreated`, { createdDate: day(createdAt), ...rest });
}

function formatDetailDate(date: string | undefined, t: TFunction) {
  if (!date) return t('common.dateUnknown');
  // An unreadable date gives NaN and gets its own text. The format is the same in every app
  // language, such as "05 Mar 2024".
  const read = new Date(date);
  if (Number.isNaN(read.getTime())) return t('common.dateInvalid');
  return keepDateLeftToRight(read.toLocaleDateString('en-GB', { day: '2-digit', month: 'short', year: 'numeric' }));
}
