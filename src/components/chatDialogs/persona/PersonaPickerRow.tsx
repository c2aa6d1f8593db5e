/*
 * Draws the horizontal strip of portrait cards from which the player picks a persona, ending with
 * a card for creating a new one. It keeps no choice of its own: a press calls `pick` or
 * `createNew` from `setup`, and the next render marks the card whose id matches `setup.persona`.
 * The scroll view reports its scrolling, content size and layout to `useScrollArrows`, which
 * supplies the two arrow elements and moves the list back through the ref. While `isStarting` is
 * set, the cards are disabled so that the choice can't change under a running start request.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useScrollArrows } from '@/components/kit/lists/useScrollArrows';
import {
  CROP_POSITION_FOR_FACES,
  createCardNameGradient,
  PICTURE_ABOVE_CARD_NAME_STYLE,
} from '@/components/kit/look/facePosition';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { DEFAULT_PROFILE_PHOTO } from '@/constants/links';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getLocalisedField } from '@/helpers/text/localised';
import type { PersonaSetupState } from './usePersonaSetup';

/**
 * Three wide cards with their gaps take 3 × (84 + 10) = 282, so a step of 300 goes slightly past
 * three cards.
 */
const SCROLL_STEP = 300;
/**
 * Width divided by height: a card 84 wide becomes 84 / 0.75 = 112 high, and one 72 wide becomes 96
 * high.
 */
const ASPECT = 0.75;

export function PersonaPickerRow({ setup, isWide }: { setup: PersonaSetupState; isWide: boolean }) {
  const { t } = useTranslation();
  // Null until the scroll view is mounted, hence the optional call in the scroll callback below.
  const list = useRef<ScrollView>(null);
  const arrows = useScrollArrows(x => list.current?.scrollTo({ x, animated: true }), SCROLL_STEP);
  const { candidates, persona, isStarting, pick, createNew } = setup;
  // The card for a new persona adds 2 to this, so it is 86 or 74 wide at the same height as the
  // others.
  const width = isWide ? 84 : 72;
  return (
    <View style={styles.strip}>
      {candidates.length > 0 && <Text style={styles.title}>{t('personaSetup.recommendedCharacters')}</Text>}
      <View role="radiogroup" aria-label={t('personaSetup.title')}>
        <ScrollView
          ref={list}
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={32}
          onScroll={arrows.onListScroll}
          onContentSizeChange={arrows.onListContentSizeChange}
          onLayout={arrows.onListLayout}
          style={styles.list}
          contentContainerStyle={styles.row}
        >
          {candidates.map(character => {
            // Compared by id, not by object, because picking may load a fuller record of the same
            // character. With nothing picked the persona's id is empty, and no card with a real id
            // is checked.
            const isChosen = character._id === persona._id;
            const name = getLocalisedField(character, 'name') ?? '';
            return (
              <PressableElement
                key={character._id}
                label={name}
                accessibilityRole="radio"
                accessibilityState={{ checked: isChosen }}
                disabled={isStarting}
                onPress={() => pick(character)}
                style={[styles.card, { width, height: width / ASPECT }, isChosen && styles.chosen]}
              >
                <Picture
                  source={character.cover?.url ?? DEFAULT_PROFILE_PHOTO}
                  contentFit="cover"
                  contentPosition={CROP_POSITION_FOR_FACES}
                  style={[PICTURE_ABOVE_CARD_NAME_STYLE, !isChosen && styles.faint]}
                />
                <View style={[StyleSheet.absoluteFill, createCardNameGradient(character.cover?.tone)]} />
                <Text numberOfLines={2} style={[styles.name, styles.foot]}>
                  {name}
                </Text>
              </PressableElement>
            );
          })}
          <PressableElement
            label={t('personaSetup.createNew')}
            disabled={isStarting}
            onPress={createNew}
            style={[styles.card, styles.fresh, { width: width + 2, height: width / ASPECT }]}
          >
            <Ionicons name="person-add-outline" size={24} color={palette.pink[200]} />
            <Text numberOfLines={2} style={[styles.name, styles.freshName]}>
              {t('personaSetup.createNewShort')}
            </Text>
          </PressableElement>
        </ScrollView>
        {arrows.ArrowLeft}
        {arrows.ArrowRight}
      </View>
    </View>
  );
}

/**
 * The list's margin of -12 and the row's padding of 14 leave the cards 2 inside the strip, yet
 * give the chosen card's 12px glow room within the scroll view, which would otherwise clip it.
 * `card` has its border of 2 in both states, so choosing one changes colours without shifting its
 * neighbours.
 */
const styles = StyleSheet.create({
  strip: { gap: 10 },
  title: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80], fontWeight: '600' },
  list: { margin: -12 },
  row: { gap: 10, padding: 14 },
  card: { overflow: 'hidden', borderRadius: 12, borderWidth: 2, borderColor: palette.whiteAlpha[12] },
  chosen: { borderColor: palette.pink[250], boxShadow: `0 0 12px ${palette.pinkAlpha[50]}` },
  faint: { opacity: 0.75 },
  foot: { position: 'absolute', left: 4, right: 4, bottom: 4 },
  name: { ...TEXT_SIZES[11], color: palette.white, fontWeight: '600', textAlign: 'center' },
  fresh: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: 4,
    borderStyle: 'dashed',
    borderColor: palette.whiteAlpha[40],
    backgroundColor: palette.whiteAlpha[6],
  },
  freshName: { fontWeight: '500' },
});
