/*
 * Shows the user's default character as a card with a picture, a name and a button to choose
 * another one. The character is read from the signed-in user in the store, and this component
 * keeps no copy of it. A choice goes from the picker to `changeProfile`, and the card shows the
 * new character once the user in the store carries it. The two layout props come from the parent,
 * while the narrow text sizes depend on the window.
 */
import noPicture from '@assets/ProfileBlueWhite.png';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type Href, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { setLoading } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { pick } from '@/services/pickerNavigation';
import { changeProfile } from '@/services/profile/changeProfile';
import type { Character } from '@/types/character';
import { cardStyles } from './cardStyles';

interface Props {
  /**
   * Lets the card fill the height or width its parent gives it, and swaps the fixed 90 by 120
   * frame for one that grows with the card.
   */
  stretch?: boolean;
  /**
   * Adds the gradient and turns the small sign in the corner into a large, tilted one of size 200
   * that the card's edge cuts off.
   */
  isWide?: boolean;
}

/** The character that the user plays if a story doesn't ask for a persona. */
export function DefaultCharacter({ stretch = false, isWide = false }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const user = useAppSelector(state => state.auth.user);
  // Undefined without a user as well as for a user who has not chosen a character; both cases get
  // the placeholder picture and the guest name.
  const character = user?.defaultCharacter;
  // A window of 359 is narrow, one of 360 is not. Narrow windows get a name in size 18 and a
  // button label in size 13 instead of 14.
  const isNarrow = width < 360;
  // `||` rather than `??`, so that an empty name also falls back to the guest label. The result
  // serves as the picture's alt text too.
  const name = character?.name || t('defaultCharacter.label.guestUser');

  const change = async () => {
    // Waits until the picker gives a result. The loading state is set only afterwards, so it does
    // not cover the time the user spends choosing.
    const chosen = await pick<Character>('/characters/search');
    // Without a choice the profile stays as it is and no request is made.
    if (!chosen) return;
    dispatch(setLoading(true));
    try {
      // Only the id is sent, not the chosen character itself.
      await changeProfile({ _defaultCharacterId: chosen._id });
    } catch (error) {
      // The error stops here: it is logged and the user gets a message. Because it is not thrown
      // again, the code after the `catch` runs on failure too.
      console.error('The default character could not be changed:', error);
      showMessage(t('defaultCharacter.error.failedToSet'), 'error');
    }
    // Reached after success and failure alike; without it the app would stay in its loading state.
    dispatch(setLoading(false));
  };

  // The edit button appears only if the character belongs to this user, since a default character
  // may also be someone else's.
  return (
    <View style={[cardStyles.card, styles.card, stretch && styles.stretched, isWide && styles.wide]}>
      <View style={[styles.frame, !character?.cover?.url && styles.stage, stretch && styles.largeFrame]}>
        {character?.cover?.url ? (
          <Picture
            source={character.cover.url}
            alt={name}
            contentFit="cover"
            contentPosition={CROP_POSITION_FOR_FACES}
            style={styles.fill}
          />
        ) : (
          <Picture
            source={noPicture}
            alt={name}
            contentFit="contain"
            contentPosition="bottom"
            style={styles.noPicture}
          />
        )}
        {character && character._userId === user?._id && (
          <IconButton
            icon="pencil"
            size={16}
            label={t('defaultCharacter.button.editCharacter')}
            onPress={() => router.push(`/characters/${character._id}/edit` as Href)}
            style={styles.edit}
          />
        )}
      </View>
      <View style={styles.words}>
        <Text style={[styles.label, !isWide && styles.besideSign]}>{t('defaultCharacter.label.playingAs')}</Text>
        <Text numberOfLines={1} style={[styles.name, isNarrow && styles.smallName]}>
          {name}
        </Text>
        <PillButton
          label={t('defaultCharacter.button.changeCharacter')}
          onPress={change}
          quiet
          height={44}
          labelStyle={TEXT_SIZES[isNarrow ? 13 : 14]}
        />
      </View>
      <View style={[styles.sign, isWide && styles.largeSign]}>
        <MaterialCommunityIcons
          aria-hidden
          name="gamepad-variant"
          size={isWide ? 200 : 22}
          color={isWide ? palette.blueAlpha[15] : palette.whiteAlpha[50]}
        />
      </View>
    </View>
  );
}

/**
 * The placeholder is deliberately larger than its frame, which clips it. Inside the border the
 * frame is 88 wide, so 125% gives a picture of 110, and the margin of -14% pushes it about 12
 * below the lower edge. The large frame stops at a width of 144, which its 3 to 4 ratio makes 192
 * high. `besideSign` keeps the label clear of the small sign.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 140 },
  stretched: { flex: 1 },
  wide: {
    overflow: 'hidden',
    ...gradientStyle('to right', `${palette.whiteAlpha[5]} 40%`, palette.brandBlueAlpha[35]),
  },
  frame: {
    width: 90,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: gradients.salmonToBlue[1],
    backgroundColor: palette.navy[650],
  },
  largeFrame: { width: '42%', maxWidth: 144, height: 'auto', aspectRatio: 3 / 4 },
  fill: { width: '100%', height: '100%' },
  stage: { justifyContent: 'flex-end', ...gradientStyle('to bottom', palette.blue[675], palette.navy[650]) },
  noPicture: { width: '125%', aspectRatio: 1, marginBottom: '-14%' },
  edit: { position: 'absolute', left: 0, bottom: 0, backgroundColor: palette.blackAlpha[60] },
  words: { flex: 1, maxWidth: 320, gap: 6 },
  besideSign: { marginRight: 28 },
  label: { ...TEXT_SIZES[13], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  name: { ...TEXT_STYLES.heading, marginRight: 24 },
  smallName: TEXT_SIZES[18],
  sign: { position: 'absolute', top: 14, right: 16 },
  largeSign: { top: -34, right: 8, transform: [{ rotate: '-14deg' }] },
});
