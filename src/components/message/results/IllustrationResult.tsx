/*
 * Shows the request for an illustration: whether it continues the previous one, who is in it and
 * what it depicts. Notes in amber follow if no image is available or if characters have no
 * portrait. Pressing the card opens or closes the description.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import type { IllustrationCard } from '@/services/message/results/resultCards';

/**
 * `isRefused` is decided by the caller and isn't part of the card; it only adds the note about the
 * missing image.
 */
export function IllustrationResult({ card, isRefused }: { card: IllustrationCard; isRefused: boolean }) {
  const { t } = useTranslation();
  // Affects the description alone: two lines while closed, full length once open. The names of
  // unknown characters stay limited to two lines either way.
  const [isOpen, setOpen] = useState(false);
  const { characters, unknownCharacters, description, continuePrevious } = card;
  // An empty list of characters joins to an empty string, which is falsy, so the label for an
  // illustration of the surroundings takes its place.
  return (
    <PressableElement accessibilityState={{ expanded: isOpen }} onPress={() => setOpen(!isOpen)} style={styles.card}>
      <View style={styles.head}>
        <Ionicons aria-hidden name="image-outline" size={18} color={palette.pink[250]} />
        <Text numberOfLines={1} style={styles.heading}>
          {t(continuePrevious ? 'chat.illustrationContinued' : 'chat.illustrationCommissioned')}
        </Text>
        <Text numberOfLines={1} style={styles.who}>
          {characters.join(', ') || t('chat.illustrationEnvironmentOnly')}
        </Text>
      </View>
      {Boolean(description) && (
        <Text numberOfLines={isOpen ? undefined : 2} style={styles.description}>
          {description}
        </Text>
      )}
      {isRefused && <Text style={styles.missing}>{t('a11y.noImageAvailable')}</Text>}
      {unknownCharacters.length > 0 && (
        <Text numberOfLines={2} style={styles.missing}>
          {t('chat.illustrationNoPortrait', { names: unknownCharacters.join(', ') })}
        </Text>
      )}
    </PressableElement>
  );
}

/**
 * `heading` doesn't shrink but is held to 65% of the row, so that `who` keeps some room for the
 * names.
 */
const styles = StyleSheet.create({
  card: {
    gap: 6,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'rgba(246,176,232,0.15)',
    backgroundColor: 'rgba(246,176,232,0.08)',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { ...TEXT_SIZES[14], flexShrink: 0, maxWidth: '65%', color: palette.white, fontWeight: '600' },
  who: { ...TEXT_STYLES.note, flex: 1, textAlign: 'right' },
  description: { ...TEXT_STYLES.note, fontStyle: 'italic' },
  missing: { ...TEXT_SIZES[12], color: '#fbbf24' },
});
