/*
 * Form for writing a comment, with a text field, a spoiler switch, a GIF picker and buttons to
 * cancel or send. The words, the spoiler flag and the GIF live in the draft passed as `kept`, so
 * the form itself holds only whether it is sending and whether the picker is open. Sending passes
 * the parent's onSubmit through the draft. The parent is told through onDone after a successful
 * send or a cancel.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { COMMENT_MAX_CHARS } from '@/constants/comments';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { announceToScreenReader } from '@/helpers/device/announce';
import type { CommentContent } from '@/services/comments/commentApi';
import { GifPicker } from './GifPicker';
import { GifPreview } from './GifPreview';
import { MentionField } from './MentionField';
import type { useCommentDraft } from './useCommentDraft';

interface Props {
  /**
   * The parent owns the draft, so its contents don't depend on this form staying mounted.
   */
  kept: ReturnType<typeof useCommentDraft>;
  placeholder: string;
  submitLabel: string;
  minHeight: number;
  /** Returns whether the comment was saved; the form keeps its text otherwise. */
  onSubmit: (words: CommentContent) => Promise<boolean>;
  /**
   * Called after both sending and cancelling, so it doesn't tell whether a comment was posted.
   */
  onDone: () => void;
  canMention: boolean;
  autoFocus?: boolean;
}

export function CommentForm({
  kept,
  placeholder,
  submitLabel,
  minHeight,
  onSubmit,
  onDone,
  canMention,
  autoFocus,
}: Props) {
  const { t } = useTranslation();
  const [isPicking, setPicking] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const { content, spoiler, gif } = kept.words;
  // A GIF alone is enough to send. The length counts spaces at the ends too, and a text of exactly
  // the maximum still passes.
  const canSend = (content.trim() !== '' || gif !== null) && content.length <= COMMENT_MAX_CHARS;

  // While this runs, the field and the buttons are disabled, so the draft can't be changed or sent
  // twice from here.
  async function send() {
    setBusy(true);
    // The draft calls onSubmit itself, so it takes part in the sending rather than just supplying
    // the text.
    const isSaid = await kept.send(onSubmit);
    setBusy(false);
    // On failure the form stays open without an announcement, and the user can send again.
    if (!isSaid) return;
    // The form may vanish right after this, so screen reader users need to hear that the comment
    // was posted.
    announceToScreenReader(t('comments.posted'));
    onDone();
  }
  // Cancelling discards the whole draft, including the GIF and the spoiler flag, not just the
  // text.
  const cancel = () => {
    kept.forget();
    Keyboard.dismiss();
    onDone();
  };
  return (
    <View style={styles.box}>
      <MentionField
        value={content}
        onChangeText={text => kept.change({ content: text })}
        placeholder={placeholder}
        minHeight={minHeight}
        editable={!isBusy}
        autoFocus={autoFocus}
        canMention={canMention}
      />
      {gif && <GifPreview gif={gif} disabled={isBusy} onRemove={() => kept.change({ gif: null })} />}
      <View style={styles.tools}>
        <Chip
          label={t('comments.spoilerBadge')}
          color={palette.orange[375]}
          isOn={spoiler}
          disabled={isBusy}
          onPress={() => kept.change({ spoiler: !spoiler })}
          icon={color => <MaterialCommunityIcons name="eye-off-outline" size={18} color={color} />}
        />
        <Chip
          label="GIF"
          color={palette.pink[250]}
          isOn={gif !== null}
          disabled={isBusy}
          onPress={() => setPicking(true)}
          icon={color => <MaterialIcons name="gif" size={24} color={color} />}
        />
        <View style={styles.ways}>
          <PressableElement disabled={isBusy} onPress={cancel} style={styles.cancel}>
            <Text style={styles.cancelText}>{t('common.cancel')}</Text>
          </PressableElement>
          <PillButton height={40} label={submitLabel} disabled={!canSend} busy={isBusy} onPress={send} />
        </View>
      </View>
      <GifPicker
        visible={isPicking}
        onClose={() => setPicking(false)}
        onPick={picked => {
          // Replaces a GIF chosen earlier, since a draft holds at most one.
          kept.change({ gif: picked });
          setPicking(false);
        }}
      />
    </View>
  );
}

interface ChipProps {
  label: string;
  color: string;
  isOn: boolean;
  disabled: boolean;
  onPress: () => void;
  /**
   * Gets the colour from the chip, so the icon follows the chip's state.
   */
  icon: (color: string) => ReactNode;
}

/**
 * The suffix 26 adds an alpha channel to the colour: hexadecimal 26 is 38, and 38 / 255 is about
 * 15% opacity. The colour must therefore be in the form #rrggbb. The label is for screen readers,
 * as the chip draws only its icon.
 */
function Chip({ label, color, isOn, disabled, onPress, icon }: ChipProps) {
  return (
    <PressableElement
      label={label}
      accessibilityState={{ selected: isOn }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.chip, isOn && { borderColor: color, backgroundColor: `${color}26` }]}
    >
      {icon(isOn ? color : palette.whiteAlpha[80])}
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 8,
    paddingBottom: 8,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.navy[650],
  },
  tools: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingHorizontal: 8 },
  chip: {
    width: 44,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
  },
  ways: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  cancel: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 12 },
  cancelText: { ...TEXT_SIZES[15], color: palette.blueGray[200] },
});
