/*
 * Draws the small visuals that the offer row and the offer sheet have in common: the offer's
 * picture and the icons of its devices.
 */
import { View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { Picture } from '@/components/kit/Picture';
import { palette } from '@/constants/palette';
import type { Offer } from '@/types/earn';
import { offerRowStyles } from './offerRowStyles';
import { listOfferDeviceIcons } from './offerRules';

/**
 * A missing or empty image gives a gamepad icon in the same tile.
 */
export const OfferPicture = ({ image }: { image?: string }) => (
  <View style={offerRowStyles.tile}>
    {image ? (
      <Picture source={image} contentFit="cover" style={offerRowStyles.picture} />
    ) : (
      <GlyphIcon glyph={['community', 'gamepad-variant-outline']} size={28} color={palette.blue[100]} />
    )}
  </View>
);

/**
 * Icon names are the React keys, so the list must not hold the same name twice.
 */
export const DeviceIcons = ({ offer }: { offer: Offer }) => (
  <View style={offerRowStyles.line}>
    {listOfferDeviceIcons(offer).map(glyph => (
      <GlyphIcon key={glyph[1]} glyph={glyph} size={15} color={palette.whiteAlpha[70]} />
    ))}
  </View>
);
