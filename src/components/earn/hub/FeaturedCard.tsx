/*
 * Draws a large pressable card with a pitch and a small leaderboard below it. The list of entries
 * selects one of three looks: placeholder rows while it is undefined, ranked rows when it has
 * content, and no board at all when it is empty. The card holds no state and requests nothing, so
 * the parent decides which look applies. Ranked and placeholder rows share one row style, which
 * keeps the layout steady when the data arrives.
 */
import { StyleSheet, View } from 'react-native';
import { RoundPortrait } from '@/components/boards/RoundPortrait';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatUsd } from '@/helpers/text/format';
import { getAvatarColor, getRankColor } from '@/helpers/text/markdownToPlainText';
import type { Glyph } from '@/types/glyph';
import { RewardTag } from '../RewardTag';
import type { TopEarner } from './earnHubRules';

interface Props {
  icon: Glyph;
  title: string;
  /**
   * Short highlight beside the title; without it no pill is drawn.
   */
  badge?: string;
  pitch: string;
  boardTitle: string;
  /** Undefined while loading; an empty list hides the leaderboard. */
  entries: readonly TopEarner[] | undefined;
  onPress: () => void;
}

/**
 * The board is hidden only for a length of exactly 0. With undefined entries the optional chain
 * gives undefined, which differs from 0, so the board appears with three placeholder rows. Places
 * count from 1, and an entry without an id uses its index as the key.
 */
export function FeaturedCard({ icon, title, badge, pitch, boardTitle, entries, onPress }: Props) {
  return (
    <PressableElement onPress={onPress} style={styles.card}>
      <View style={styles.head}>
        <GlyphIcon glyph={icon} size={26} color={palette.pink[250]} />
        <StyledText size="title" numberOfLines={2} style={styles.title}>
          {title}
        </StyledText>
        {badge && <StyledText style={styles.badge}>{badge}</StyledText>}
        <RewardTag credit="paid" text="∞" style={styles.tag} />
      </View>
      <StyledText>{pitch}</StyledText>
      {entries?.length !== 0 && (
        <View style={styles.board}>
          <StyledText size="label">{boardTitle}</StyledText>
          {entries
            ? entries.map((entry, i) => <Entry key={entry.id ?? i} {...entry} place={i + 1} />)
            : [1, 2, 3].map(place => <WaitingEntry key={place} />)}
        </View>
      )}
    </PressableElement>
  );
}

/**
 * Diameter of the portraits, also used as the minimum row height so that placeholder and loaded
 * rows line up.
 */
const FACE = 28;

/**
 * One ranked row. A missing or empty username gives the letter "?" and a dash as the name. The
 * avatar colour takes the zero-based position, so place 1 passes 0.
 */
const Entry = ({ username, cover, value, place }: TopEarner & { place: number }) => (
  <View style={styles.row}>
    <StyledText size="label" style={[styles.place, { color: getRankColor(place) }]}>
      {place}
    </StyledText>
    <RoundPortrait
      portrait={{
        cover,
        letter: username?.charAt(0).toUpperCase() || '?',
        color: getAvatarColor(username, place - 1),
      }}
      size={FACE}
      letterSize={14}
    />
    <StyledText numberOfLines={1} style={styles.name}>
      {username || '—'}
    </StyledText>
    <StyledText size="label">{formatUsd(value)}</StyledText>
  </View>
);

/**
 * Placeholder that mirrors the parts of a ranked row: place, portrait, name and amount. Its outer
 * name box flexes like the real name, which keeps the amount at the right edge.
 */
const WaitingEntry = () => (
  <View style={styles.row}>
    <Skeleton width={16} height={16} />
    <Skeleton variant="circle" width={FACE} />
    <View style={styles.name}>
      <Skeleton width="60%" height={14} />
    </View>
    <Skeleton width={52} height={14} />
  </View>
);

/**
 * The automatic left margin of the tag pushes it to the end of the heading row. The title may
 * shrink while the badge may not, so a long title wraps or is cut before the badge is squeezed.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: 10,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.pinkAlpha[30],
    backgroundColor: palette.navy[650],
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flexShrink: 1 },
  badge: {
    ...TEXT_SIZES[11],
    flexShrink: 0,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: palette.pink[250],
    color: palette.navy[950],
    fontWeight: 'bold',
  },
  tag: { marginLeft: 'auto' },
  board: { gap: 8, marginTop: 4, padding: 12, borderRadius: 12, backgroundColor: palette.whiteAlpha[6] },
  row: { minHeight: FACE, flexDirection: 'row', alignItems: 'center', gap: 10 },
  place: { width: 16, textAlign: 'center' },
  name: { flex: 1, color: palette.white },
});
