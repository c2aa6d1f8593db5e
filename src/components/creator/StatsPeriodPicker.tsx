/*
 * Offers two dropdowns, one for the kind of figures and one for the period, with the dates of the
 * period written below the first. It holds no state: both choices come in as props and go back
 * through onKind and onPeriod.
 */
import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { DropdownButton } from '@/components/kit/menu/DropdownButton';
import type { DropdownOption } from '@/components/kit/menu/OptionDropdown';
import { StyledText } from '@/components/kit/StyledText';
import { PERIOD_OPTIONS } from '@/constants/statistics';
import { keepDateLeftToRight } from '@/helpers/text/dates';

/**
 * Taken from the options themselves, so a new period there extends this type as well.
 */
export type StatsPeriod = (typeof PERIOD_OPTIONS)[number]['value'];

/**
 * Kind is generic, so the caller's own options decide which values onKind can deliver.
 */
interface Props<Kind> {
  kinds: readonly (DropdownOption<Kind> & { translationKey: string })[];
  kind: Kind;
  onKind: (kind: Kind) => void;
  period: StatsPeriod;
  onPeriod: (period: StatsPeriod) => void;
}

/** The last `days` days as a range, such as "12.18 – 12.24". */
export function formatRecentDays(days: number, today = dayjs()) {
  // Has no year, so a range across New Year reads like "12.29 – 01.04".
  const name = (day: dayjs.Dayjs) => day.format('MM.DD');
  // Today counts as one of the days, hence days - 1: seven days up to 12.24 begin six days
  // earlier, on 12.18.
  return keepDateLeftToRight(`${name(today.subtract(days - 1, 'day'))} – ${name(today)}`);
}

export function StatsPeriodPicker<Kind>({ kinds, kind, onKind, period, onPeriod }: Props<Kind>) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.kind}>
        <DropdownButton label={t('earnings.filter.label')} options={kinds} value={kind} onSelect={onKind} />
        <StyledText size="note">{formatRecentDays(period)}</StyledText>
      </View>
      <DropdownButton label={t('earnings.period.label')} options={PERIOD_OPTIONS} value={period} onSelect={onPeriod} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8 },
  kind: { flexShrink: 1, alignItems: 'flex-start', gap: 6 },
});
