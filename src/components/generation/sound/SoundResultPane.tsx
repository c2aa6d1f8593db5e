/*
 * Large view of a generated sound, which shows a finished result, progress or an empty state.
 * SoundResultPane makes that choice from isMaking and the sound's URL, and puts everything but the
 * finished result into a centred scroll area. Result creates the player, hands it to SoundControls
 * and lists the description and lyrics beneath. The heading above the box and the children below
 * it stay in every state.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { Cover } from '@/components/music/Cover';
import { gradients } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { ExcitedAssistantPicture } from '../EmptyStudioResult';
import { EMPTY_RESULT_STYLE } from '../emptyResultStyle';
import { GeneratingSongPreview } from './GeneratingSongPreview';
import { type GeneratedSound, SOUND_ICONS, SOUND_TRANSLATION_KEYS, type SoundKind } from './generatedSound';
import { SoundControls } from './SoundControls';
import type { SoundResultProps } from './soundResultProps';
import { usePreloadedSound } from './usePreloadedSound';

/**
 * isMaking comes first: during a new generation, a sound that already has a URL is still shown as
 * in progress, with its title and cover. previewUrl is used in that state only. With nothing being
 * made and no URL, the assistant's picture and the hints appear. onClose isn't read here, so
 * passing it has no effect in the pane.
 */
export function SoundResultPane({ kind, sound, isMaking, message, previewUrl, children }: SoundResultProps) {
  const { t } = useTranslation();
  const texts = SOUND_TRANSLATION_KEYS[kind];
  return (
    <View style={styles.pane}>
      <StyledText size="small" accessibilityRole="header" style={styles.head}>
        {t(texts.preview)}
      </StyledText>
      <View style={styles.box}>
        {!isMaking && sound?.url ? (
          <Result kind={kind} sound={sound} />
        ) : (
          <ScrollView contentContainerStyle={styles.centred}>
            <View style={styles.cover}>
              {!isMaking && <ExcitedAssistantPicture />}
              <Cover pictures={[sound?.coverUrl]} icon={SOUND_ICONS[kind]} size={200} />
            </View>
            {isMaking ? (
              <>
                <StyledText size="title" style={styles.middle}>
                  {sound?.title || t(texts.making)}
                </StyledText>
                <View role="status" style={styles.line}>
                  <Spinner />
                  <StyledText>{message || t(texts.progress)}</StyledText>
                  {previewUrl && <GeneratingSongPreview url={previewUrl} />}
                </View>
              </>
            ) : (
              <>
                <StyledText size="title">{t(texts.emptyTitle)}</StyledText>
                <StyledText size="note" style={styles.middle}>
                  {t(texts.emptyHint)}
                </StyledText>
              </>
            )}
          </ScrollView>
        )}
      </View>
      {children}
    </View>
  );
}

/**
 * A component of its own, so that a player exists only while a finished sound is shown. When
 * generation starts again it unmounts, and usePreloadedSound disposes of the player.
 */
function Result({ kind, sound }: { kind: SoundKind; sound: GeneratedSound }) {
  const { t } = useTranslation();
  // If another finished sound is selected, this component stays mounted: the same player remains
  // and prepares the new URL.
  const heard = usePreloadedSound(sound.url);
  const { title, subtitle, coverUrl, description, lyrics } = sound;
  // The cover, names and controls stay in place while only the texts scroll. Subtitle, description
  // and lyrics are each left out when empty, with their headings, so an instrumental song has no
  // lyrics section.
  return (
    <>
      <View style={styles.about}>
        <Cover pictures={[coverUrl]} icon={SOUND_ICONS[kind]} size={120} />
        <View style={styles.names}>
          <StyledText size="heading" numberOfLines={3}>
            {title || t(SOUND_TRANSLATION_KEYS[kind].untitled)}
          </StyledText>
          {Boolean(subtitle) && <StyledText size="note">{subtitle}</StyledText>}
        </View>
      </View>
      <SoundControls kind={kind} sound={sound} heard={heard} />
      <ScrollView style={styles.texts} contentContainerStyle={styles.text}>
        {Boolean(description) && (
          <View style={styles.part}>
            <StyledText size="small" accessibilityRole="header" style={styles.head}>
              {t(SOUND_TRANSLATION_KEYS[kind].description)}
            </StyledText>
            <StyledText selectable>{description}</StyledText>
          </View>
        )}
        {Boolean(lyrics) && (
          <View style={styles.part}>
            <StyledText size="small" accessibilityRole="header" style={styles.head}>
              {t('music.lyrics')}
            </StyledText>
            <View style={styles.verses}>
              <View style={styles.bar} />
              <StyledText selectable style={styles.lyrics}>
                {lyrics}
              </StyledText>
            </View>
          </View>
        )}
      </ScrollView>
    </>
  );
}

/**
 * The box has minHeight 0 so that it can shrink below the height of its content, which leaves long
 * lyrics to the inner scroll area. centred uses flexGrow instead of a fixed height: short content
 * sits in the middle, longer content can still scroll. line is at least 44 high, the height of the
 * preview button, so the row doesn't jump when a preview arrives. bar has no height, because the
 * row stretches it to that of the lyrics.
 */
const styles = StyleSheet.create({
  pane: { flex: 1, gap: 12 },
  head: { fontFamily: 'Roboto-Medium', letterSpacing: 1, textTransform: 'uppercase' },
  box: { ...EMPTY_RESULT_STYLE, flex: 1, minHeight: 0, gap: 14, padding: 18 },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 14 },
  cover: { alignItems: 'center' },
  middle: { maxWidth: 320, textAlign: 'center' },
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  about: { flexDirection: 'row', alignItems: 'center', gap: 18 },
  names: { flex: 1, minWidth: 0, gap: 6 },
  texts: { flex: 1 },
  text: { gap: 20, paddingBottom: 8 },
  part: { gap: 8 },
  verses: { flexDirection: 'row', gap: 14 },
  bar: { width: 3, borderRadius: 99, ...gradientStyle('180deg', ...gradients.salmonToBlue) },
  lyrics: { flex: 1, lineHeight: 23 },
});
