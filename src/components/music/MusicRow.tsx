/*
 * Draws one song or collection as a row, and the column titles that can stand above such rows. A
 * row is made of optional parts, and leaving out a property usually removes its part. The layout
 * width decides where the play count goes: a column of its own when wide, the line under the title
 * when narrow. Rows and titles share the `columns` styles and the maximum width, so a change to
 * one side's spacing has to be repeated on the other.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { formatNumber, formatPlaybackTime } from '@/helpers/text/format';
import { ContentWarningBadges } from './badges';

interface Props {
  title?: string;
  /**
   * Takes the line under the title; in a narrow layout it also displaces the play count.
   */
  subtitle?: string;
  cover?: ReactNode;
  /** Position in a numbered list, starting at 1. */
  place?: number;
  isCurrent?: boolean;
  /**
   * May be the state of the whole player, as it counts only together with `isCurrent`. Lists can
   * pass the same value to each row.
   */
  isPlaying?: boolean;
  nsfw?: boolean;
  explicit?: boolean;
  plays?: number;
  /** In seconds; null if unknown. */
  duration?: number | string | null;
  isCompact?: boolean;
  href?: string;
  /**
   * Runs for presses on the row itself, not on the buttons in `children`.
   */
  onPress?: () => void;
  children?: ReactNode;
}

export function MusicRow({
  title,
  subtitle,
  cover,
  place,
  isCurrent = false,
  isPlaying = false,
  nsfw,
  explicit,
  plays,
  duration,
  isCompact = false,
  href,
  onPress,
  children,
}: Props) {
  const { t } = useTranslation();
  // Built once but placed in one of two spots: beside the facts if there are some, otherwise
  // beside the title.
  const warnings = <ContentWarningBadges nsfw={nsfw} explicit={explicit} />;
  const isHeard = isCurrent && isPlaying;
  const { isWideLayout } = useLayoutContext();
  const hasPlays = plays !== undefined && isWideLayout;
  // An empty subtitle counts as missing. With 950 plays and no subtitle, a narrow layout shows the
  // count here after a "▶", while a wide one leaves this empty and uses the column. Zero plays are
  // still shown, because only undefined means no count.
  const facts = subtitle || (plays !== undefined && !isWideLayout ? `▶ ${formatNumber(plays)}` : '');
  // An undefined duration removes the time column, while null, 0 or an empty string keeps it and
  // passes null with the `--:--` placeholder, so the columns stay aligned. A string such as "215"
  // is converted to a number first. `children` sit outside the pressable area so that their
  // buttons don't trigger the row.
  return (
    <View style={[styles.row, !children && styles.alone, isCurrent && styles.current]}>
      <PressableElement
        href={href}
        onPress={onPress}
        aria-current={isCurrent || undefined}
        style={[styles.press, isCompact && styles.compact]}
      >
        {place !== undefined && (
          <View style={styles.place}>
            {isHeard ? (
              <Ionicons aria-hidden name="volume-high" size={16} color={palette.blue[100]} />
            ) : (
              <Text style={[styles.number, isCurrent && styles.accent]}>{place}</Text>
            )}
          </View>
        )}
        {cover}
        <View style={styles.words}>
          <View style={styles.line}>
            {!facts && warnings}
            <Text numberOfLines={isWideLayout ? 1 : 2} style={[styles.title, isCurrent && styles.accent]}>
              {title || t('music.untitled')}
            </Text>
          </View>
          {facts !== '' && (
            <View style={styles.line}>
              {warnings}
              <Text numberOfLines={1} style={styles.subtitle}>
                {facts}
              </Text>
            </View>
          )}
        </View>
        {hasPlays && <Text style={[styles.number, columns.plays]}>{formatNumber(plays)}</Text>}
        {duration !== undefined && (
          <Text style={[styles.number, columns.time]}>
            {formatPlaybackTime(duration ? Number(duration) : null, '--:--')}
          </Text>
        )}
        {href && <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />}
      </PressableElement>
      {children}
    </View>
  );
}

/** `end` is the width in pixels of the buttons at the end of a row. */
export function ColumnTitles({ end = 44 }: { end?: number }) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  // The right padding repeats what a row has there: 8 of its own plus the width of its buttons, so
  // 52 by default. The left padding of 16 and the gap of 12 equal those of `press`, which keeps
  // the titles above their columns.
  return (
    <View style={[styles.titles, { paddingRight: 8 + end }]}>
      <Text style={[styles.head, styles.place]}>#</Text>
      <Text style={[styles.head, styles.words]}>{t('music.playlist.columnTitle')}</Text>
      {isWideLayout && <Text style={[styles.head, columns.plays]}>{t('music.playlist.columnPlays')}</Text>}
      <View style={[columns.time, styles.clock]}>
        <Ionicons aria-hidden name="time-outline" size={14} color={palette.blueGray[200]} />
      </View>
    </View>
  );
}

/**
 * `plays` can grow beyond 50 for long numbers, whereas `time` is fixed.
 */
const columns = StyleSheet.create({
  plays: { minWidth: 50, textAlign: 'right' },
  time: { width: 40, textAlign: 'right' },
});

/** Maximum width in pixels, because the columns would be too far apart in very wide windows. */
export const MAX_SONG_LIST_WIDTH = 1680;

/**
 * `alone` makes up for missing end buttons by widening the right padding from 8 to 16, so it must
 * come after `row` in the style array. Tabular figures in `number` give digits equal widths, which
 * keeps counts and times in line from row to row.
 */
const styles = StyleSheet.create({
  row: { maxWidth: MAX_SONG_LIST_WIDTH, flexDirection: 'row', alignItems: 'center', paddingRight: 8, borderRadius: 12 },
  alone: { paddingRight: 16 },
  current: { backgroundColor: palette.blueAlpha[8] },
  press: {
    flex: 1,
    minWidth: 0,
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingLeft: 16,
  },
  compact: { minHeight: 44, paddingVertical: 4 },
  place: { width: 22, alignItems: 'center', textAlign: 'center' },
  words: { flex: 1, minWidth: 0, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { ...TEXT_STYLES.label, flexShrink: 1 },
  subtitle: { ...TEXT_SIZES[13], flexShrink: 1, color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
  accent: { color: palette.blue[100] },
  number: {
    ...TEXT_SIZES[13],
    color: palette.blueGray[200],
    fontFamily: 'Roboto-Regular',
    fontVariant: ['tabular-nums'],
  },
  titles: {
    maxWidth: MAX_SONG_LIST_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingLeft: 16,
    borderBottomWidth: 1,
    borderBottomColor: palette.whiteAlpha[8],
  },
  head: { ...TEXT_SIZES[12], color: palette.blueGray[200], fontFamily: 'Roboto-Medium' },
  clock: { alignItems: 'flex-end' },
});
