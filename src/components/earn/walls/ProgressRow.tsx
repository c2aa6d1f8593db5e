import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { Press } from '@/components/kit/Press';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import type { Offer, OfferProgress } from '@/types/earn';
import { OfferPicture } from './OfferPicture';
import { progressLines } from './offerRules';
import { rowLook } from './rowLook';

interface Props {
  progress: OfferProgress;
  /** Missing if the offer is no longer available. */
  offer?: Offer;
  onPress: () => void;
}

export function ProgressRow({ progress, offer, onPress }: Props) {
  const { t } = useTranslation();
  const isGone = !offer && !progress.link;
  return (
    <Press disabled={isGone} onPress={onPress} style={[rowLook.row, isGone && rowLook.off]}>
      <OfferPicture image={offer?.image ?? progress.image} />
      <View style={rowLook.words}>
        <StyledText size="label" numberOfLines={2}>
          {offer?.name ?? progress.offerName}
        </StyledText>
        <ProgressLines progress={progress} />
        {isGone && <StyledText size="note">{t('offers.noLongerAvailable')}</StyledText>}
      </View>
      {!isGone && <Ionicons aria-hidden name="chevron-forward" size={20} color={palette.whiteAlpha[60]} />}
    </Press>
  );
}

export function ProgressLines({ progress }: { progress: Partial<OfferProgress> }) {
  const { t } = useTranslation();
  return progressLines(progress, t).map(({ icon, color, text }) => (
    <View key={icon[1]} style={rowLook.line}>
      <GlyphIcon glyph={icon} size={16} color={color} />
      <StyledText size="note" style={{ color }}>
        {text}
      </StyledText>
    </View>
  ));
}
