/*
 * Shows the words of one scene above the lower edge: a sound error, an optional picture
 * description, the speaker's name and the text itself. Everything is derived from the scene on
 * each render, and a part without text is left out. Whether the scene is spoken or narrated
 * decides the name plate, the border colour and the text colour together.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { hasDialogueQuotationMarks } from '@/components/kit/richText/dialogue';
import { useChatTextColors } from '@/components/kit/richText/useChatTextColors';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import type { VisualNovelScene } from '@/types/message';

interface Props {
  scene: VisualNovelScene;
  showDescriptions: boolean;
  /**
   * Distance in px from the lower edge, without the system inset, which is added when the block is
   * placed.
   */
  bottom: number;
}

export function SceneDialogue({ scene, showDescriptions, bottom }: Props) {
  const insets = useSafeAreaInsets();
  const colours = useChatTextColors(true);
  const { speaker, characterName, content, ttsError, foregroundMediaDescription, backgroundMediaDescription } = scene;
  // Any speaker other than 'narrator' counts as spoken, including a missing one. The name plate
  // needs a characterName as well.
  const isSpoken = speaker !== 'narrator';
  // Only one description is shown. An empty foreground description falls through to that of the
  // background.
  const description = foregroundMediaDescription || backgroundMediaDescription;
  // Plate and box share this border colour, so the overlapping pair reads as one frame.
  const rim = { borderColor: isSpoken ? palette.orange[600] : palette.whiteAlpha[80] };
  // The Boolean calls matter because an empty string would otherwise be left as a bare child of
  // the View, and React Native accepts text only inside Text. The check on content also justifies
  // the non-null assertion further down.
  return (
    <View style={[styles.place, { bottom: bottom + insets.bottom }]}>
      {Boolean(ttsError) && <Text style={styles.failure}>Audio Error: {ttsError}</Text>}
      {showDescriptions && Boolean(description) && <Text style={styles.description}>{description}</Text>}
      {isSpoken && Boolean(characterName) && (
        <View style={[styles.plate, rim]}>
          <Text numberOfLines={1} style={styles.name}>
            {characterName}
          </Text>
        </View>
      )}
      {Boolean(content) && (
        <View style={[styles.box, rim]}>
          <TransitionView style={appear}>
            <CustomMarkdown
              fontSize={18}
              noShadow
              applyTextColors
              // If the text contains quotation marks, only the text inside them is dialogue. The rest has the colour of
              // narration.
              textColor={isSpoken && !hasDialogueQuotationMarks(content!) ? colours.dialogue : colours.narration}
            >
              {content}
            </CustomMarkdown>
          </TransitionView>
        </View>
      )}
    </View>
  );
}

/**
 * Built once for the module, so each render passes the same style object. The text rises by 6 px
 * while it fades in.
 */
const appear = createKeyframeAnimationStyle({
  frames: {
    from: { opacity: 0, transform: [{ translateY: 6 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
  duration: 260,
});

/**
 * The plate's marginBottom of -15 pulls the box up beneath it, zIndex 1 keeps the plate on top,
 * and the box's paddingTop of 22 holds the text clear of the overlap. With pointerEvents 'none' on
 * place, taps on the words reach whatever lies below them.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 15, right: 15, zIndex: 3, pointerEvents: 'none' },
  failure: {
    ...TEXT_SIZES[12],
    alignSelf: 'flex-end',
    marginBottom: 8,
    paddingHorizontal: 10,
    paddingVertical: 5,
    overflow: 'hidden',
    borderRadius: 8,
    color: palette.white,
    backgroundColor: 'rgba(96,12,20,0.9)',
  },
  description: {
    ...TEXT_STYLES.text,
    marginBottom: 8,
    padding: 12,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: palette.blackAlpha[70],
  },
  plate: {
    zIndex: 1,
    alignSelf: 'flex-start',
    maxWidth: '80%',
    marginLeft: 14,
    marginBottom: -15,
    paddingHorizontal: 16,
    paddingVertical: 3,
    borderRadius: 99,
    borderWidth: 1.5,
    backgroundColor: '#1A1020',
  },
  name: { ...TEXT_SIZES[20], color: palette.white, fontWeight: '600' },
  box: {
    minHeight: 92,
    paddingTop: 22,
    paddingBottom: 16,
    paddingHorizontal: 18,
    borderRadius: 16,
    borderWidth: 1.5,
    backgroundColor: palette.blackAlpha[80],
  },
});
