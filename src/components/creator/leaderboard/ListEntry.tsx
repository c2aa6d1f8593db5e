/*
 * Draws one row of the leaderboard as a single pressable card: rank, portrait, name with its
 * details, and the figure at the end. Texts, portraits and the press action arrive ready made,
 * while the entry itself serves for the rank and for the gifts or bonus. The row therefore decides
 * on layout only, and the same props work for creators and stories.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type PortraitSource, RoundPortrait } from '@/components/boards/RoundPortrait';
import { CardLink } from '@/components/feed/CardLink';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getOrdinalSuffix } from '@/helpers/text/format';
import type { LeaderboardEntry, LeaderboardTab } from '@/types/leaderboard';
import { LeaderboardEntryGiftsOrBonus } from './LeaderboardEntryGiftsOrBonus';

interface Props {
  entry: LeaderboardEntry;
  tab: LeaderboardTab;
  name: string;
  /** Author line such as "by Ada", on leaderboards of stories. */
  by?: string;
  /**
   * Already formatted, either an amount or a message count.
   */
  value: string;
  portrait: PortraitSource;
  /**
   * Creator of a story, drawn as a small badge over the corner of the portrait. Left out where the
   * portrait is the creator's own.
   */
  maker?: PortraitSource;
  /** "You", if the entry is the user's own. */
  own?: string;
  /**
   * Describes the whole row to screen readers, so it has to include the rank and figure as well as
   * the name.
   */
  label: string;
  hint: string;
  onPress: () => void;
}

/**
 * Gifts go below the name, where there is more room, and the bonus goes below the figure. The two
 * tab checks choose the place, and the shared component chooses the content.
 */
export function ListEntry({ entry, tab, name, by, value, portrait, maker, own, label, hint, onPress }: Props) {
  const { rank } = entry;
  return (
    <CardLink accessibilityLabel={label} accessibilityHint={hint} onPress={onPress} style={styles.row}>
      <View style={styles.line}>
        <Text style={styles.rank}>
          {rank}
          <Text style={styles.suffix}>{getOrdinalSuffix(rank)}</Text>
        </Text>
        <View>
          <RoundPortrait portrait={portrait} size={44} letterSize={17} />
          {maker && (
            <View style={styles.maker}>
              <RoundPortrait portrait={maker} size={22} letterSize={10} />
            </View>
          )}
        </View>
        <View style={styles.middle}>
          <StyledText size="label" numberOfLines={2} style={own !== undefined && styles.own}>
            {name}
          </StyledText>
          {by && (
            <StyledText size="note" numberOfLines={1}>
              {by}
            </StyledText>
          )}
          {tab === 'donation' && <LeaderboardEntryGiftsOrBonus entry={entry} tab={tab} size={18} />}
          {own !== undefined && <Text style={styles.chip}>{own}</Text>}
        </View>
        <View style={styles.end}>
          <Text style={styles.value}>{value}</Text>
          {tab === 'referral' && <LeaderboardEntryGiftsOrBonus entry={entry} tab={tab} size={18} />}
        </View>
      </View>
    </CardLink>
  );
}

/**
 * The middle column takes the space that is left, which pushes the figure to the edge and makes
 * long names wrap. The negative offsets let the maker's badge stick out of the portrait by 6 and
 * 4.
 */
const styles = StyleSheet.create({
  row: { borderRadius: 12, backgroundColor: palette.whiteAlpha[6] },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 72, padding: 12 },
  rank: { ...TEXT_SIZES[16], minWidth: 38, color: palette.blue[225], fontFamily: 'Poppins-Bold', textAlign: 'center' },
  suffix: TEXT_SIZES[11],
  maker: {
    position: 'absolute',
    right: -6,
    bottom: -4,
    borderWidth: 2,
    borderRadius: 99,
    borderColor: palette.navy[850],
  },
  middle: { flex: 1, gap: 3 },
  own: { color: palette.green[650] },
  chip: {
    ...TEXT_SIZES[11],
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderRadius: 8,
    backgroundColor: palette.whiteAlpha[12],
    color: palette.white,
    fontFamily: 'Roboto-Medium',
  },
  end: { alignItems: 'flex-end', gap: 3 },
  value: { ...TEXT_SIZES[14], color: palette.green[650], fontFamily: 'Poppins-Bold' },
});
