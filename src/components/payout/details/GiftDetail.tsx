import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/kit/Avatar';
import { GlyphIcon } from '@/components/kit/Glyph';
import { Picture } from '@/components/kit/Picture';
import { Press } from '@/components/kit/Press';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { numberOf, toCredits } from '@/helpers/text/decimal';
import { localised } from '@/helpers/text/localised';
import type { SentGifts, Transaction } from '@/types/wallet';
import { giftsIn, singleGift } from '../ledger/entries';
import { dateOf, inFull } from './figures';
import { Badge, Figure, Info, Row, Section, Summary } from './pieces';

type Gift = NonNullable<SentGifts['tips']>[number]['_tipId'];

export function GiftDetail({ entry, onClose }: { entry: Transaction; onClose: () => void }) {
  const { t } = useTranslation();
  const { tip, sender, storyline, character, metadata = {}, createdAt } = entry;
  const single = metadata.isBatch === true ? undefined : singleGift(tip)?.gift;
  const credit = String(Math.round(toCredits(numberOf(tip?.totalAmount) || 0)));
  const open = (path: string, id: string | null | undefined) => {
    if (!id) return;
    onClose();
    router.push(`/${path}/${id}` as Href);
  };
  return (
    <>
      {single ? (
        <Summary>
          <GiftPicture gift={single} size={72} />
          <StyledText size="title">{single.name || t('withdrawal.tip.genericGift')}</StyledText>
          <Figure unit={t('withdrawal.tip.arcane')} value={credit} />
        </Summary>
      ) : (
        <Summary>
          <Badge
            icon={['community', 'package-variant-closed']}
            text={t('withdrawal.tip.batchOfGifts', { count: giftsIn(tip) })}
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
          <Figure unit={t('withdrawal.tip.totalArcane')} value={credit} />
        </Summary>
      )}
      <Section icon={['community', 'information-outline']} title={t('withdrawal.tip.details')}>
        <Row caption={t('withdrawal.tip.from')}>
          {metadata.anonymous === true ? (
            <Badge text={t('withdrawal.tip.anonymousLabel')} />
          ) : (
            <Press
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
            </Press>
          )}
        </Row>
        {metadata.contextType === 'storyline' && storyline && (
          <Row caption={t('withdrawal.tip.storyline')}>
            <Press accessibilityRole="link" onPress={() => open('storylines', storyline._id)} style={styles.link}>
              <StyledText size="label" style={[styles.linked, styles.underlined]}>
                {localised(storyline, 'title')}
              </StyledText>
            </Press>
          </Row>
        )}
        {metadata.contextType === 'character' && character && (
          <Row caption={t('withdrawal.tip.character')}>
            <Press accessibilityRole="link" onPress={() => open('characters', character._id)} style={styles.link}>
              <StyledText size="label" style={[styles.linked, styles.underlined]}>
                {localised(character, 'name')}
              </StyledText>
            </Press>
          </Row>
        )}
        <Row caption={t('withdrawal.tip.yourEarnings')}>
          <StyledText size="label" style={styles.gain}>
            {`${t('withdrawal.tip.usd')} +${inFull(tip?.creatorAmount)}`}
          </StyledText>
        </Row>
        <Row caption={t('common.date')} value={dateOf(createdAt)} />
      </Section>
      <Info text={t('withdrawal.tip.revenueNote')} />
    </>
  );
}

const GiftPicture = ({ gift, size }: { gift: Gift; size: number }) =>
  gift?.imageUrl ? (
    <Picture source={{ uri: gift.imageUrl }} contentFit="contain" style={{ width: size, height: size }} />
  ) : (
    <GlyphIcon glyph={['community', 'gift-outline']} size={size} color={palette.white} />
  );

const styles = StyleSheet.create({
  gift: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  link: { minHeight: 32, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  linked: { color: palette.blue[100] },
  underlined: { textDecorationLine: 'underline' },
  gain: { color: palette.green[475] },
});
