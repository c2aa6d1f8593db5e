/*
 * Shows a voice with its picture, description, price and a preview button, and can cover itself
 * with a progress overlay while the voice is being generated. Which preview is playing is kept
 * outside React in `VoicePreviewManager`; each card subscribes to it and compares the current id
 * with its own. The two generation props decide between three appearances: a plain card, an
 * overlay with a spinner, and a finished overlay that can be pressed. `onPress` moves with them,
 * from the body of the card to the finished overlay.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { VoicePreviewManager } from '@/services/sound/voicePreview';
import type { TtsVoice } from '@/types/voice';
import { voiceAgeLabel, voiceGenderLabel, voiceLanguageNames, voicePricePerMillionBytes } from './voiceTexts';

interface Props {
  item: TtsVoice;
  /**
   * Width of the picture area, not of the whole card, which takes the space its parent gives it.
   */
  width?: number;
  /** Called for presses on the card, but not on its play button. */
  onPress?: () => void;
  /**
   * Without this handler the card has no menu button.
   */
  onMenuPress?: (event: GestureResponderEvent) => void;
  hidePrice?: boolean;
  hideDescription?: boolean;
  /** Index of the speech model whose price is shown. */
  ttsModelIndex?: number;
  /**
   * Shows the spinner overlay. Once it is false, a message that is still set keeps the overlay,
   * now in its finished form.
   */
  isGenerating?: boolean;
  /** Progress message; after generation, the action that a press on the card starts. */
  generatingMessage?: string;
}

/**
 * With no optional props this is a plain card that can be previewed but not pressed, showing the
 * price for the first speech model.
 */
export function VoiceCard({
  item,
  width = 92,
  onPress,
  onMenuPress,
  hidePrice = false,
  hideDescription = false,
  ttsModelIndex = 0,
  isGenerating = false,
  generatingMessage = '',
}: Props) {
  const { t } = useTranslation();
  const { _id, name, description, imageUrl, nsfw } = item;
  const { current } = VoicePreviewManager;
  // Starting a preview on one card also resets the icon of the card that played before, because
  // both read the same store. `get` is passed a second time as the server snapshot, which React
  // requires when it renders on a server. The functions are called without their object, so they
  // must not rely on `this`.
  const isHeard = useSyncExternalStore(current.subscribe, current.get, current.get) === _id;
  // The cleanup runs when the card unmounts and when it is given another voice. It then passes the
  // old id, so the manager is told about the voice that is going away.
  useEffect(() => () => VoicePreviewManager.leave(_id), [_id]);

  // `look` supplies the gradient and the icon colour, while the label is a translation key that
  // still has to go through `t`.
  const { look, label: gender } = voiceGenderLabel(item);
  // Joined with gender and age below, where empty parts are dropped: without an age the line reads
  // `Female | English`, with no stray separator.
  const languages = voiceLanguageNames(item);
  // A message alone is enough: `isGenerating` false with a text means finished, not idle. Only
  // false together with an empty message gives the plain card. The texts are left out and the
  // preview is disabled while the card is covered.
  const isCovered = isGenerating || Boolean(generatingMessage);
  // A plain `View` is used if there is nothing to press or the overlay lies on top, so the hidden
  // body is no second button for the same action. Changing between the two types makes React mount
  // the picture and texts anew.
  const Body = onPress && !isCovered ? PressableElement : View;
  return (
    <View style={styles.card}>
      <Body onPress={onPress} style={styles.body}>
        <LinearGradient colors={look.providerGradientColors} style={[styles.cover, { width }]}>
          {imageUrl ? (
            <Picture source={imageUrl} contentFit="cover" style={StyleSheet.absoluteFill} />
          ) : (
            <Ionicons aria-hidden name="person" size={34} color={look.borderColor} />
          )}
          {nsfw && <Text style={styles.adult}>18+</Text>}
        </LinearGradient>
        {!isCovered && (
          <View style={styles.words}>
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
            {!hideDescription && Boolean(description) && (
              <StyledText numberOfLines={2} size="note">
                {description}
              </StyledText>
            )}
            <Text numberOfLines={2} style={styles.kind}>
              {[t(gender), voiceAgeLabel(item, t), languages].filter(Boolean).join(' | ')}
            </Text>
            {!hidePrice && (
              <View style={styles.price}>
                <CreditCoins coins={['free']} />
                <Text style={styles.kind}>
                  {voicePricePerMillionBytes(item, ttsModelIndex)} {t('voice.manaCost')}
                </Text>
              </View>
            )}
          </View>
        )}
      </Body>
      <View style={styles.buttons}>
        <PressableElement
          label={`${t(isHeard ? 'voice.stopPreview' : 'voice.playPreview')}, ${name}`}
          disabled={!item.samples?.length || isCovered}
          onPress={() => VoicePreviewManager.toggle(item)}
          style={[styles.play, !item.samples?.length && styles.mute]}
        >
          <Ionicons name={isHeard ? 'stop' : 'play'} size={20} color={palette.white} />
        </PressableElement>
        {onMenuPress && (
          <PressableElement label={t('common.moreOptions')} onPress={onMenuPress} style={styles.more}>
            <Ionicons name="ellipsis-horizontal" size={18} color={palette.white} />
          </PressableElement>
        )}
      </View>
      {isCovered && (
        <VoiceProgressOverlay name={name} isDone={!isGenerating} message={generatingMessage} onPress={onPress} />
      )}
    </View>
  );
}

/**
 * Props of the overlay, derived from the card: `isDone` is the opposite of the card's
 * `isGenerating`.
 */
interface MakingProps {
  name: string | undefined;
  isDone: boolean;
  /**
   * May be empty, in which case the overlay shows a general text.
   */
  message: string;
  /**
   * Used only in the finished state; a running generation ignores it.
   */
  onPress?: () => void;
}

/**
 * Lies over the whole card, including the preview and menu buttons, because it is positioned
 * absolutely and rendered last. Both states share the same content and differ in the first icon
 * and in the wrapper.
 */
function VoiceProgressOverlay({ name, isDone, message, onPress }: MakingProps) {
  const { t } = useTranslation();
  const text = message || t('voice.creating');
  const words = (
    <>
      {isDone ? <Ionicons aria-hidden name="checkmark-circle" size={24} color={palette.green[300]} /> : <Spinner />}
      <Ionicons aria-hidden name="mic" size={20} color={palette.white} />
      <View style={styles.news}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <StyledText numberOfLines={1} size="label">
          {text}
        </StyledText>
      </View>
    </>
  );
  // While the work is running the wrapper is a status region, which lets screen readers announce a
  // new message, and it takes no presses.
  if (!isDone) {
    return (
      <View role="status" style={styles.making}>
        {words}
      </View>
    );
  }
  // Now the whole overlay is the button, and its text tells what a press will do.
  return (
    <PressableElement onPress={onPress} style={styles.making}>
      {words}
    </PressableElement>
  );
}

/**
 * `overflow: 'hidden'` on the card clips both the picture and the overlay to the rounded corners.
 * The overlay's text may shrink, so a long name is cut off while the icons keep their size.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 100,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.navy[425],
  },
  body: { flex: 1, flexDirection: 'row' },
  cover: { alignItems: 'center', justifyContent: 'center' },
  adult: {
    ...TEXT_SIZES[11],
    position: 'absolute',
    top: 6,
    left: 6,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: palette.red[500],
    color: palette.white,
  },
  words: { flex: 1, justifyContent: 'center', gap: 3, paddingVertical: 10, paddingHorizontal: 12 },
  name: { ...TEXT_SIZES[15], color: palette.white, fontFamily: 'Poppins-Medium' },
  kind: { ...TEXT_SIZES[13], color: palette.blue[100] },
  price: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  buttons: { justifyContent: 'center', gap: 4, paddingRight: 10 },
  play: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[12],
  },
  mute: { opacity: 0.4 },
  more: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
  making: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 16,
    backgroundColor: palette.blackAlpha[75],
  },
  news: { flexShrink: 1 },
});
