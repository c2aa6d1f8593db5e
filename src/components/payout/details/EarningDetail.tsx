/*
 * Renders an earning: the total and commission type on top, then a breakdown of where the money
 * came from. A referral lists the contributing users, any other type lists storylines, and an
 * empty or missing breakdown drops its section. Both lists share one row component, which takes
 * the picture as its children.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { RoundPortrait } from '@/components/boards/RoundPortrait';
import { GlyphIcon } from '@/components/kit/Glyph';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import type { NumberLike } from '@/helpers/text/decimal';
import { getAvatarColor } from '@/helpers/text/markdownToPlainText';
import type { MediaRef } from '@/types/common';
import type { Transaction } from '@/types/wallet';
import { getEntryDollars } from '../ledger/earningsEntries';
import { EntryAmount, EntryBadge, EntryDetailSection, EntrySummaryBox } from './entryDetailParts';
import { formatUpToFourDecimals } from './entryFormat';

/**
 * Diameter of the pictures in both breakdowns, so that portraits and covers line up alike.
 */
const FACE = 40;
const GAIN = palette.green[475];

/** A cover whose URL is empty or consists of spaces is ignored. */
const pictureOf = (cover: MediaRef | null | undefined) => (cover?.url?.trim() ? cover : undefined);

/**
 * The entry must carry an earning: the non-null assertion below only silences the type checker,
 * and destructuring a missing earning would throw.
 */
export function EarningDetail({ entry }: { entry: Transaction }) {
  const { t } = useTranslation();
  const { type, downlineBreakdown = [], storylineBreakdown = [] } = entry.earning!;
  // A type without a name here is shown as a storyline commission, matching the breakdown it gets
  // below.
  const names = {
    referral: t('earningDetail.referralCommission'),
    partner: t('earningDetail.partnerCommission'),
    storyline: t('earningDetail.storylineCommission'),
  };
  // Decides which breakdown may appear, so the two are never shown together. A partner commission
  // falls on the storyline side.
  const isReferral = type === 'referral';
  // Rows tolerate a missing user or storyline by showing an "unknown" name, and they are keyed by
  // index because such a row has no id to use. The portrait letter is the first character of the
  // username in upper case, so "mira" gives M, while an empty or missing username gives "?". A
  // blank cover URL leads to the letter or the book icon instead of a broken picture.
  return (
    <>
      <EntrySummaryBox>
        <EntryAmount unit={t('creation.usd')} value={formatUpToFourDecimals(getEntryDollars(entry))} color={GAIN} />
        <EntryBadge text={names[type] ?? names.storyline} />
      </EntrySummaryBox>
      {isReferral && downlineBreakdown.length > 0 && (
        <EntryDetailSection
          icon={['ion', 'people']}
          title={t('earningDetail.downlineContributors')}
          count={downlineBreakdown.length}
        >
          {downlineBreakdown.map(({ user, amount }, i) => (
            <CommissionPart key={i} name={user?.username || t('earningDetail.unknown')} amount={amount}>
              <RoundPortrait
                portrait={{
                  cover: pictureOf(user?.cover),
                  letter: user?.username?.[0]?.toUpperCase() ?? '?',
                  color: getAvatarColor(user?.username, i),
                }}
                size={FACE}
                letterSize={17}
              />
            </CommissionPart>
          ))}
        </EntryDetailSection>
      )}
      {!isReferral && storylineBreakdown.length > 0 && (
        <EntryDetailSection
          icon={['ion', 'book']}
          title={t('earningDetail.storylinePerformance')}
          count={storylineBreakdown.length}
        >
          {storylineBreakdown.map(({ storyline, amount }, i) => (
            <CommissionPart key={i} name={storyline?.title || t('earningDetail.unknownStoryline')} amount={amount}>
              {pictureOf(storyline?.cover) ? (
                <Picture source={coverCardUrl(storyline?.cover)} contentFit="cover" style={styles.cover} />
              ) : (
                <View style={[styles.cover, styles.missing]}>
                  <GlyphIcon glyph={['ion', 'book']} size={18} color={palette.whiteAlpha[70]} />
                </View>
              )}
            </CommissionPart>
          ))}
        </EntryDetailSection>
      )}
    </>
  );
}

/**
 * One breakdown row: the picture passed as children, then a name of at most two lines, then the
 * amount. The name takes the free width, which keeps the amounts aligned at the right edge.
 */
function CommissionPart({ name, amount, children }: { name: string; amount: NumberLike; children: React.ReactNode }) {
  const { t } = useTranslation();
  return (
    <View style={styles.part}>
      {children}
      <StyledText size="label" numberOfLines={2} style={styles.name}>
        {name}
      </StyledText>
      <View style={styles.amount}>
        <StyledText size="small">{t('creation.usd')}</StyledText>
        <StyledText size="label" style={styles.gain}>
          {formatUpToFourDecimals(amount)}
        </StyledText>
      </View>
    </View>
  );
}

/**
 * Half of FACE as the radius turns the 40 by 40 cover into a circle.
 */
const styles = StyleSheet.create({
  part: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12 },
  cover: { width: FACE, height: FACE, borderRadius: FACE / 2 },
  missing: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.whiteAlpha[12] },
  name: { flex: 1 },
  amount: { alignItems: 'flex-end' },
  gain: { color: GAIN },
});
