/*
 * Renders a received gift entry, either as one large gift or as a batch with a row for each kind
 * of gift. Below that come the sender, the storyline or character the gift was given on, the
 * creator's share and the date. Links to those pages go through one helper that closes the dialog
 * before it navigates.
 */
import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/kit/Avatar';
import { GlyphIcon } from '@/components/kit/Glyph';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { baseUnitsToCredits, parseAmount } from '@/helpers/text/decimal';
import { getLocalisedField } from '@/helpers/text/localised';
import type { SentGifts, Transaction } from '@/types/wallet';
import { countSentGifts, findSingleGift } from '../ledger/earningsEntries';
import {
  EntryAmount,
  EntryBadge,
  EntryDetailRow,
  EntryDetailSection,
  EntryInfoNote,
  EntrySummaryBox,
} from './entryDetailParts';
import { formatEntryDate, formatExactFourDecimals } from './entryFormat';

/**
 * The gift as nested in a sent-gift row. It may be absent there, which is why its name and picture
 * have fallbacks.
 */
type Gift = NonNullable<SentGifts['tips']>[number]['_tipId'];

export function GiftDetail({ entry, onClose }: { entry: Transaction; onClose: () => void }) {
  const { t } = useTranslation();
  // Defaulting metadata to an empty object lets the checks below read its flags directly. They
  // compare with true strictly, so only a real boolean marks an entry as a batch or as anonymous.
  const { tip, sender, storyline, character, metadata = {}, createdAt } = entry;
  // An entry flagged as a batch uses the list view even if it holds just one gift. Without the
  // flag, the list is still used when findSingleGift finds none.
  const single = metadata.isBatch === true ? undefined : findSingleGift(tip)?.gift;
  // The total is shown in whole credits. A missing or unparsable amount becomes 0 before the
  // conversion, so the text never reads "NaN".
  const credit = String(Math.round(baseUnitsToCredits(parseAmount(tip?.totalAmount) || 0)));
  // Does nothing without an id, so a press can't lead to a path ending in "undefined". The dialog
  // closes first so that it isn't left lying over the page being opened.
  const open = (path: string, id: string | null | undefined) => {
    if (!id) return;
    onClose();
    router.push(`/${path}/${id}` as Href);
  };
  // An anonymous gift shows a badge in place of the sender, with neither name nor link. A named
  // sender without an id appears as plain, disabled text. The storyline or character row needs
  // both the matching contextType and the loaded object, so at most one of them appears. The
  // earnings row shows creatorAmount, the creator's own share, which is separate from the
  // totalAmount shown above.
  return (
    <>
      {single ? (
        <EntrySummaryBox>
          <GiftPicture gift={single} size={72} />
          <StyledText size="title">{single.name || t('withdrawal.tip.genericGift')}</StyledText>
          <EntryAmount unit={t('withdrawal.tip.arcane')} value={credit} />
        </EntrySummaryBox>
      ) : (
        <EntrySummaryBox>
          <EntryBadge
            icon={['community', 'package-variant-closed']}
            text={t('withdrawal.tip.batchOfGifts', { count: countSentGifts(tip) })}
          />
          {tip?.tips?.map(({ _tipId: gift, quantity }, i) => (
            <View key={i} style={styles.gift}>
              <GiftPicture gift={gift} size={32} />
              <StyledText size="label" style={styles.name}>
                {gift?.name || t('withdrawal.tip.genericGift')}
              </StyledText>
              <StyledText size="label">{`x${quantity}`}</StyledText>
            </View>
          ))}
          <EntryAmount unit={t('withdrawal.tip.totalArcane')} value={credit} />
        </EntrySummaryBox>
      )}
      <EntryDetailSection icon={['community', 'information-outline']} title={t('withdrawal.tip.details')}>
        <EntryDetailRow caption={t('withdrawal.tip.from')}>
          {metadata.anonymous === true ? (
            <EntryBadge text={t('withdrawal.tip.anonymousLabel')} />
          ) : (
            <PressableElement
              accessibilityRole="link"
              disabled={!sender?._id}
              onPress={() => open('creator', sender?._id)}
              style={styles.link}
            >
              {sender?.cover?.url && <Avatar cover={sender.cover} size={24} />}
              <StyledText
                size="label"
                style={styles.linked}
              >{`@${sender?.username || t('common.unknown')}`}</StyledText>
            </PressableElement>
          )}
        </EntryDetailRow>
        {metadata.contextType === 'storyline' && storyline && (
          <EntryDetailRow caption={t('withdrawal.tip.storyline')}>
            <PressableElement
              accessibilityRole="link"
              onPress={() => open('storylines', storyline._id)}
              style={styles.link}
            >
              <StyledText size="label" style={[styles.linked, styles.underlined]}>
                {getLocalisedField(storyline, 'title')}
              </StyledText>
            </PressableElement>
          </EntryDetailRow>
        )}
        {metadata.contextType === 'character' && character && (
          <EntryDetailRow caption={t('withdrawal.tip.character')}>
            <PressableElement
              accessibilityRole="link"
              onPress={() => open('characters', character._id)}
              style={styles.link}
            >
              <StyledText size="label" style={[styles.linked, styles.underlined]}>
                {getLocalisedField(character, 'name')}
              </StyledText>
            </PressableElement>
          </EntryDetailRow>
        )}
        <EntryDetailRow caption={t('withdrawal.tip.yourEarnings')}>
          <StyledText size="label" style={styles.gain}>
            {`${t('withdrawal.tip.usd')} +${formatExactFourDecimals(tip?.creatorAmount)}`}
          </StyledText>
        </EntryDetailRow>
        <EntryDetailRow caption={t('common.date')} value={formatEntryDate(createdAt)} />
      </EntryDetailSection>
      <EntryInfoNote text={t('withdrawal.tip.revenueNote')} />
    </>
  );
}

/**
 * Falls back to a gift outline of the same size when the gift or its image URL is missing, so rows
 * keep their alignment.
 */
const GiftPicture = ({ gift, size }: { gift: Gift; size: number }) =>
  gift?.imageUrl ? (
    <Picture source={{ uri: gift.imageUrl }} contentFit="contain" style={{ width: size, height: size }} />
  ) : (
    <GlyphIcon glyph={['community', 'gift-outline']} size={size} color={palette.white} />
  );

/**
 * The gift row stretches to the full width of the summary box, and its name takes the free space,
 * which pushes the quantity to the right edge.
 */
const styles = StyleSheet.create({
  gift: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  link: { minHeight: 32, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  linked: { color: palette.blue[100] },
  underlined: { textDecorationLine: 'underline' },
  gain: { color: palette.green[475] },
});
