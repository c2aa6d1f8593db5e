/*
 * Draws one ledger entry as a row with an icon, a title, a time and a signed amount, in a larger
 * form for the list and a smaller one for a card. Title, colours and badge come from
 * getLedgerEntryAppearance, while amount, sign and the question of whether there are details come
 * from the entry helpers. The row keeps no state and reports a press by handing its entry to the
 * caller.
 */
import wallet from '@assets/wallet.png';
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatDate } from '@/helpers/text/dates';
import { formatUsd } from '@/helpers/text/format';
import type { Transaction } from '@/types/wallet';
import { getEntryAmountSign, getEntryDetailKind, getEntryDollars } from './earningsEntries';
import {
  getLedgerEntryAppearance,
  type LedgerDisplayMode,
  type LedgerEntryAppearance,
} from './getLedgerEntryAppearance';

interface Props {
  entry: Transaction;
  place: LedgerDisplayMode;
  /**
   * Called only for entries with details, because other rows are disabled.
   */
  onPress: (entry: Transaction) => void;
}

/** Sizes in pixels; `out` is how far the badge extends beyond the icon. */
const SIZES = {
  list: { height: 90, disc: 50, badge: 28, sign: 14, out: 8 },
  card: { height: 64, disc: 40, badge: 20, sign: 10, out: 4 },
} as const;

export function EarningsEntryRow({ entry, place, onPress }: Props) {
  const { t } = useTranslation();
  const look = getLedgerEntryAppearance(entry, place, t);
  const dollars = getEntryDollars(entry);
  // The dollars carry no sign of their own, so it is added in front. A credit of 1.5 reads "+USD
  // 1.5000" on a card; the list leaves the format to formatUsd.
  const amount = getEntryAmountSign(entry) + (place === 'list' ? formatUsd(dollars, 4) : `USD ${dollars.toFixed(4)}`);
  // The time of the last update comes first, and the creation time fills in if there is none.
  const time = formatDate(entry.updatedAt ?? entry.createdAt, 'h:mm A, DD MMM YYYY');
  // The same helper that names the kind of details decides here whether the row can be pressed, so
  // a row does not open a dialog without content.
  const isOpen = getEntryDetailKind(entry) !== null;
  // In the list even a row without details keeps the button role and is announced as disabled,
  // while on a card it is read as plain text. The hint appears only if a press does something.
  return (
    <PressableElement
      accessibilityHint={isOpen ? t('common.tapToViewDetails') : undefined}
      accessibilityRole={isOpen || place === 'list' ? 'button' : 'text'}
      disabled={!isOpen}
      onPress={() => onPress(entry)}
      style={[styles.row, { minHeight: SIZES[place].height }]}
    >
      <Sign look={look} place={place} />
      <View style={styles.words}>
        <StyledText size="label" numberOfLines={2}>
          {look.title}
        </StyledText>
        <StyledText size="small" numberOfLines={1}>
          {time}
        </StyledText>
      </View>
      <View style={styles.amounts}>
        <Text style={[styles.amount, { color: look.color }]}>{amount}</Text>
        {look.label && <Text style={[styles.label, { color: look.color }]}>{look.label}</Text>}
      </View>
    </PressableElement>
  );
}

/**
 * Runs from the top left to the bottom right corner; the disc and the badge share it.
 */
const DIAGONAL = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };

/**
 * Draws the wallet disc with a small badge over its lower right corner. The badge shows the glyph
 * if the appearance has one and the picture otherwise. The whole sign is hidden from screen
 * readers, as the title already names the entry.
 */
function Sign({ look: { glyph, picture, colors }, place }: { look: LedgerEntryAppearance; place: LedgerDisplayMode }) {
  // The badge is moved out by the negative of this distance, and the same distance as right margin
  // keeps the text clear of it. In the list the disc of 50 holds a picture of 30, and the badge of
  // 28 one of 15.4.
  const { disc, badge, sign, out } = SIZES[place];
  const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });
  const inside = (size: number) => ({ width: size, height: size });
  return (
    <View aria-hidden style={{ marginRight: out }}>
      <LinearGradient colors={gradients.deepIndigoToPurple} {...DIAGONAL} style={[styles.disc, round(disc)]}>
        <Picture source={wallet} contentFit="contain" style={inside(disc * 0.6)} />
      </LinearGradient>
      <LinearGradient
        colors={colors}
        {...DIAGONAL}
        style={[styles.disc, styles.badge, round(badge), { right: -out, bottom: -out }]}
      >
        {glyph ? (
          <GlyphIcon glyph={glyph} size={sign} color={palette.white} />
        ) : (
          <Picture source={picture} contentFit="contain" style={inside(badge * 0.55)} />
        )}
      </LinearGradient>
    </View>
  );
}

/**
 * The amounts take at most half of the width, so a long label cannot push out the title, which
 * fills the rest.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: { alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute' },
  words: { flex: 1, gap: 4 },
  amounts: { maxWidth: '50%', alignItems: 'flex-end', gap: 2 },
  amount: { ...TEXT_SIZES[15], fontFamily: 'Roboto-Medium', fontVariant: ['tabular-nums'] },
  label: TEXT_SIZES[12],
});
