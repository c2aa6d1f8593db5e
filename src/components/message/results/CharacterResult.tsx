/*
 * Shows a character that is being created or has joined the story. While `creating` is set, a
 * spinner and a text stand in a row; otherwise the portrait, if there is one, stands above the
 * name. Pressing the card hands the portrait to `onView`, so a card without a portrait is
 * disabled.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { CharacterCard } from '@/services/message/results/resultCards';
import type { NamedPortrait } from './PortraitViewer';

interface Props {
  card: CharacterCard;
  onView: (portrait: NamedPortrait) => void;
}

export function CharacterResult({ card: { name, portrait, creating }, onView }: Props) {
  const { t } = useTranslation();
  // The check of `portrait` inside `onPress` repeats `disabled` so that the type narrows to a
  // string. A missing name is passed on as an empty string, because `NamedPortrait` requires one.
  return (
    <PressableElement
      disabled={!portrait}
      onPress={() => portrait && onView({ uri: portrait, name: name ?? '' })}
      style={[styles.card, creating && styles.creating]}
    >
      {creating ? (
        <>
          <Spinner color={palette.pink[250]} />
          <Text style={styles.name}>
            {name ? t('chat.creatingCharacterNamed', { name }) : t('chat.creatingCharacter')}
          </Text>
        </>
      ) : (
        <>
          {portrait && (
            <Picture source={{ uri: portrait }} contentFit="contain" transition={300} style={styles.portrait} />
          )}
          <View style={styles.line}>
            <Text numberOfLines={1} style={[styles.name, styles.who]}>
              {name}
            </Text>
            <Text style={[styles.name, styles.joined]}> {t('chat.characterJoined')}</Text>
          </View>
        </>
      )}
    </PressableElement>
  );
}

/**
 * `who` may shrink and `joined` may not, so a long name is cut short on its single line while the
 * words after it stay whole.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: 10,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: 'rgba(246,176,232,0.2)',
    backgroundColor: 'rgba(246,176,232,0.08)',
  },
  creating: { flexDirection: 'row' },
  portrait: { width: 150, height: 225, maxWidth: '100%', borderRadius: 8 },
  name: { ...TEXT_SIZES[14], color: palette.white, fontWeight: '600' },
  line: { maxWidth: '100%', flexDirection: 'row' },
  who: { flexShrink: 1 },
  joined: { flexShrink: 0, color: palette.whiteAlpha[70], fontWeight: 'normal' },
});
