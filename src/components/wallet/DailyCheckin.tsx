/*
 * Draws the daily check-in card: a header with a countdown and the streak, then a tile for each
 * day with its reward. `useDailyCheckin` supplies the week, the streak, the claim status and the
 * press handler, while the card itself keeps only the state of the install dialog. A press on a
 * tile passes its day number to that handler or, when `IS_APP_ONLY` is set, opens the dialog
 * instead. Until the week arrives, seven skeleton tiles of the same size hold the layout.
 */
import crystal from '@assets/vesk/blueCrystal45.png';
import night from '@assets/vesk/dailycheckin.png';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useDailyCheckin } from '@/components/kit/credit/useDailyCheckin';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Skeleton } from '@/components/kit/Skeleton';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { SITE } from '@/config/platform';
import { gradients, palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { TEXT_SIZES } from '@/constants/textSizes';
import { fontSizeToFitWords } from '@/helpers/look/fontSizeToFit';
import { type CheckInDay, formatCountdown } from '@/helpers/wallet/checkInWeek';
import { useAppSelector } from '@/redux/store';
import { DownloadAppModal } from './DownloadAppModal';
import { WalletCard } from './WalletCard';

/** In editions with a mobile application, the reward can only be claimed there. */
const IS_APP_ONLY = IS_WEB && SITE.appDownloads;
/**
 * A percentage of the row's width. The tile width and `columnGap` both use it and must agree, or
 * the intended number of tiles won't fit in a row.
 */
const GAP = 2;

/** `columns` is the number of days that are shown side by side. */
export function DailyCheckin({ columns = 7 }: { columns?: number }) {
  const { t } = useTranslation();
  const { week, streak, isClaiming, leftMs, press } = useDailyCheckin();
  // The strict comparison treats an unset flag as false. When the flag is true, a dash replaces
  // the streak.
  const isMissed = useAppSelector(({ auth }) => auth.isEndedElsewhere === true);
  // An undefined streak shows an ellipsis, while 0 is a real value and gets counted. `count` picks
  // the plural form of the noun, which is then combined with the number.
  const days =
    streak === undefined
      ? '…'
      : t('common.counted', { number: streak, noun: t('profile.streakDays', { count: streak }) });
  const [isAskedToInstall, setAskedToInstall] = useState(false);
  // Fewer columns make each tile wider, so tiles then use a flatter shape and larger reward text.
  const isCompact = columns < 7;
  // Seven columns give (100 - 14) / 7, about 12.29%, so seven tiles and six gaps take 86 + 12 =
  // 98% of the row. Four columns give 23% each, again 98% with three gaps, and seven days wrap
  // into rows of 4 and 3. The spare 2% keeps rounding from pushing the last tile onto the next
  // row.
  const tile = { width: `${(100 - GAP * columns) / columns}%` } as const;
  return (
    <WalletCard>
      <Picture source={night} style={styles.night} />
      <View style={styles.head}>
        <View style={styles.words}>
          <StyledText accessibilityRole="header" size="title">
            {t('profile.dailyCheckIn')}
          </StyledText>
          <Text style={styles.note}>
            {leftMs > 0
              ? t('profile.nextCheckinIn', { time: formatCountdown(leftMs) })
              : t('profile.dailyCheckinReset')}
          </Text>
        </View>
        <View style={styles.streak}>
          <Text style={styles.note}>{t('profile.totalStreak')}</Text>
          <LinearGradientText
            text={isMissed ? '–' : days}
            fontSize={24}
            fontWeight="bold"
            colors={gradients.blueToSalmon}
            segments={10}
          />
        </View>
      </View>
      <View style={styles.week}>
        {week
          ? week.map(day => (
              <View key={day.day} style={tile}>
                <DayItem
                  {...day}
                  isCompact={isCompact}
                  isClaiming={isClaiming}
                  onPress={() => (IS_APP_ONLY ? setAskedToInstall(true) : void press(day.day))}
                />
              </View>
            ))
          : Array.from({ length: 7 }, (_, i) => (
              <View key={i} style={tile}>
                <View style={isCompact ? styles.wide : styles.high}>
                  <Skeleton width="100%" height="100%" borderRadius={12} />
                </View>
                <DayName day={i + 1} />
              </View>
            ))}
      </View>
      <DownloadAppModal
        visible={isAskedToInstall}
        onClose={() => setAskedToInstall(false)}
        title={t('downloadModal.dailyCheckinTitle')}
        description={t('downloadModal.dailyCheckinDescription')}
      />
    </WalletCard>
  );
}

interface DayProps extends CheckInDay {
  /**
   * Selects the `wide` shape instead of `high`.
   */
  isCompact: boolean;
  /**
   * True while a claim is running for the card as a whole, not for this day in particular.
   */
  isClaiming: boolean;
  onPress: () => void;
}

/**
 * Only claimed days and a running claim disable a tile. Other days, past or future, still call
 * `onPress`, so its handler has to cope with them.
 */
function DayItem({ day, reward, claimed, isToday, isCompact, isClaiming, onPress }: DayProps) {
  const { t } = useTranslation();
  // Claimed is tested before today, so today's tile is announced as claimed once its reward has
  // been taken. The content below follows the same order.
  const name = claimed ? 'dayClaimedAccessibility' : isToday ? 'dayTodayAccessibility' : 'dayAccessibility';
  // During a claim all tiles are disabled, but only today's reports itself as busy and, if
  // unclaimed, shows the spinner. Later styles win, so a claimed tile for today keeps today's
  // background.
  return (
    <>
      <PressableElement
        label={t(`profile.${name}`, { day, reward })}
        disabled={claimed || isClaiming}
        accessibilityState={{ busy: isToday && isClaiming }}
        onPress={onPress}
        style={[styles.tile, isCompact ? styles.wide : styles.high, claimed && styles.claimed, isToday && styles.today]}
      >
        {claimed ? (
          <View style={styles.badge}>
            <Ionicons aria-hidden name="checkmark" size={16} color={palette.blue[475]} />
          </View>
        ) : isToday && isClaiming ? (
          <Spinner />
        ) : (
          <>
            <Picture source={crystal} contentFit="contain" style={styles.crystal} />
            <Text style={[styles.reward, isCompact && styles.largeReward]}>x{reward}</Text>
          </>
        )}
      </PressableElement>
      <DayName day={day} />
    </>
  );
}

/**
 * Hidden from screen readers because the tile's own label is already given the day. The font size
 * is computed from the translated name, whose length varies by language.
 */
function DayName({ day }: { day: number }) {
  const { t } = useTranslation();
  const name = t('profile.day', { day });
  return (
    <Text aria-hidden numberOfLines={2} style={[styles.name, { fontSize: fontSizeToFitWords(name, 7, 11.5) }]}>
      {name}
    </Text>
  );
}

/**
 * The aspect ratios are width over height: at a width of 60, `high` is 60 * 1.6 = 96 tall and
 * `wide` is 60 * 0.9 = 54. The height limits take effect from widths of about 69 and 91. The
 * transparent border on `tile` reserves space, so the coloured border of `today` doesn't change
 * the inner size.
 */
const styles = StyleSheet.create({
  night: { ...StyleSheet.absoluteFill, opacity: 0.55 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  words: { flex: 1, gap: 2 },
  note: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80] },
  streak: { alignItems: 'flex-end' },
  week: {
    flexGrow: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignContent: 'center',
    columnGap: `${GAP}%`,
    rowGap: 8,
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.transparent,
    backgroundColor: palette.whiteAlpha[12],
  },
  high: { width: '100%', aspectRatio: 1 / 1.6, maxHeight: 110 },
  wide: { width: '100%', aspectRatio: 1 / 0.9, maxHeight: 82 },
  claimed: { backgroundColor: palette.whiteAlpha[6] },
  today: { borderColor: palette.blue[100], backgroundColor: palette.blue[475] },
  badge: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.white,
  },
  crystal: { width: '70%', height: '56%' },
  reward: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Bold', fontWeight: 'bold' },
  largeReward: TEXT_SIZES[18],
  name: { marginTop: 4, color: palette.whiteAlpha[80], textAlign: 'center' },
});
