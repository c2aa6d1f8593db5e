/*
 * Draws an offer as a pressable row that ends in a reward tag. Name and description are cut after
 * two lines each, which limits the height of the row; the offer sheet shows the description in
 * full.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import type { Offer } from '@/types/earn';
import { RewardTag } from '../RewardTag';
import { DeviceIcons, OfferPicture } from './OfferPicture';
import { offerRowStyles } from './offerRowStyles';
import { formatOfferReward } from './offerRules';

export function OfferRow({ offer, onPress }: { offer: Offer; onPress: () => void }) {
  const { t } = useTranslation();
  // A falsy result means there is no amount to show, and the tag then reads `variable`; otherwise
  // "5" becomes "+5".
  const reward = formatOfferReward(offer.reward);
  return (
    <PressableElement onPress={onPress} style={offerRowStyles.row}>
      <OfferPicture image={offer.image} />
      <View style={offerRowStyles.words}>
        <StyledText size="label" numberOfLines={2}>
          {offer.name}
        </StyledText>
        <DeviceIcons offer={offer} />
        <StyledText size="note" numberOfLines={2}>
          {offer.description}
        </StyledText>
      </View>
      <RewardTag text={reward ? `+${reward}` : t('offers.variable')} />
    </PressableElement>
  );
}
