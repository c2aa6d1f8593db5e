/*
 * Compact view of a generated sound, with one card for progress and another for the finished
 * result. SoundResultCard chooses between them, and Ready holds the player, which it shares with
 * SoundControls. A preview during generation has a separate player inside GeneratingSongPreview.
 * The children are rendered below in either case.
 */
import { useIsFocused } from 'expo-router/react-navigation';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { Cover } from '@/components/music/Cover';
import { palette } from '@/constants/palette';
import { GeneratingSongPreview } from './GeneratingSongPreview';
import { type GeneratedSound, SOUND_ICONS, SOUND_TRANSLATION_KEYS, type SoundKind } from './generatedSound';
import { SoundControls } from './SoundControls';
import type { SoundResultProps } from './soundResultProps';
import { usePreloadedSound } from './usePreloadedSound';

/** Shown on phones; wide windows use `SoundResultPane`. */
export function SoundResultCard({ kind, sound, isMaking, message, previewUrl, onClose, children }: SoundResultProps) {
  const { t } = useTranslation();
  const texts = SOUND_TRANSLATION_KEYS[kind];
  // isMaking is checked first, so a sound that already has a URL still shows as in progress during
  // a new generation. When nothing is being made and there is no URL, no card appears, only the
  // children.
  return (
    <>
      {isMaking ? (
        <View style={[styles.card, styles.row]}>
          <View>
            <Cover pictures={[sound?.coverUrl]} icon={SOUND_ICONS[kind]} size={COVER} />
            <View style={styles.over}>
              <Spinner />
            </View>
          </View>
          <View role="status" style={styles.words}>
            <StyledText size="label" numberOfLines={1}>
              {sound?.title || t(texts.making)}
            </StyledText>
            <StyledText size="note" numberOfLines={2}>
              {message || t(texts.progress)}
            </StyledText>
          </View>
          {previewUrl && <GeneratingSongPreview url={previewUrl} />}
        </View>
      ) : (
        sound?.url && <Ready kind={kind} sound={sound} onClose={onClose} />
      )}
      {children}
    </>
  );
}

/**
 * Separate from SoundResultCard so that the player exists only while a finished sound is shown.
 * Its hooks couldn't be called conditionally in the parent. Once generation starts again, this
 * unmounts and usePreloadedSound disposes of the player.
 */
function Ready({ kind, sound, onClose }: { kind: SoundKind; sound: GeneratedSound; onClose?: () => void }) {
  const { t } = useTranslation();
  const heard = usePreloadedSound(sound.url);
  // Taken out of the player so that the effect can depend on the function itself. It is then
  // called without its object, so it must not rely on this.
  const { stop } = heard.player;
  const isFocused = useIsFocused();
  // The preview shown during generation is paused when focus is lost; a finished sound is stopped.
  useEffect(() => {
    if (!isFocused) stop();
  }, [isFocused, stop]);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Cover pictures={[sound.coverUrl]} icon={SOUND_ICONS[kind]} size={COVER} />
        <View style={styles.words}>
          <StyledText size="label" numberOfLines={1}>
            {sound.title || t('music.trackReady')}
          </StyledText>
          <StyledText size="note" numberOfLines={1}>
            {sound.description || t('music.readyToPlay')}
          </StyledText>
        </View>
        {onClose && <IconButton icon="close" label={t('common.close')} onPress={onClose} style={styles.close} />}
      </View>
      <SoundControls kind={kind} sound={sound} heard={heard} />
    </View>
  );
}

/**
 * Shared by both cards, so the cover keeps its size when progress gives way to the result.
 */
const COVER = 72;

/**
 * The negative margin of close moves the button into the card's padding: 12 minus 8 leaves 4
 * between it and the border.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  words: { flex: 1, minWidth: 0, gap: 2 },
  over: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: palette.blackAlpha[50],
  },
  close: { alignSelf: 'flex-start', margin: -8 },
});
