/*
 * Draws the selected picture of a chat character with its controls laid over it, and a description
 * that turns into an editor when pressed. Actions on the picture are passed up through callback
 * props; local state covers just which overlay is open and whether the description is being
 * written. A description goes from the editor through onDescribe, whose boolean decides whether
 * the editor closes. Without a url the panel still appears for the kind 'story', offering to
 * generate an image.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionPill } from '@/components/kit/ActionPill';
import { EditInput } from '@/components/kit/form/EditInput';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { IconButton } from '@/components/kit/IconButton';
import { InfoModal } from '@/components/kit/modal/InfoModal';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { copyTextAndShowResult } from '@/services/copyTextAndShowResult';
import type { ChatCharacter } from '@/types/chat';
import type { MediaEntry } from '@/types/media';

interface Props {
  picture: MediaEntry | undefined;
  character: ChatCharacter;
  /**
   * Only 'story' is told apart here: it allows a panel without an image and shows the character's
   * earlier names.
   */
  kind: string;
  /**
   * Decides which cover pill appears: true gives a badge at the top that opens an explanation,
   * false gives the button at the bottom that calls onCover.
   */
  isCover: boolean;
  onCover: () => void;
  /** Changes the character's appearance to the selected one; missing if that isn't possible. */
  onWear?: () => void;
  onRemove: () => void;
  onEdit: () => void;
  /**
   * Reachable only from the empty 'story' panel, when there is no url to show.
   */
  onDraw: () => void;
  /** Returns whether the description was saved. */
  onDescribe: (description: string) => Promise<boolean>;
}

/**
 * Given to the field as maxLength, so it limits the text before save() trims it.
 */
const MAX_LETTERS = 500;
/**
 * Splits on runs of whitespace, underscores and hyphens and raises the first letter of each word:
 * 'young_adult' gives 'Young Adult'. The other letters stay as they are, so 'oLD' gives 'OLD'.
 * Undefined turns into an empty string, which the filter on `known` drops.
 */
const inStartCase = (text = '') =>
  text
    .split(/[\s_-]+/)
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

export function SelectedCharacterPicture({ picture, character, kind, isCover, onWear, ...props }: Props) {
  const { t } = useTranslation();
  const [isWriting, setWriting] = useState(false);
  // One value for both overlays, so the picture info and the cover explanation can't be open at
  // once.
  const [open, setOpen] = useState<'picture' | 'cover' | null>(null);
  // The info, remove, edit, cover and description controls depend on the _id and not on the url. A
  // picture with a url but no _id is therefore shown without them, and only the onWear pill can
  // still appear.
  const hasId = Boolean(picture?._id);
  const { previousNames = [], ageGroup, gender } = character;
  // Has to stay below the hooks: React expects the same hooks on every render, and returning above
  // them would change their number when a url appears or goes away.
  if (!picture?.url && kind !== 'story') return null;
  // With the earlier names 'Fox' and 'Crow', the age group 'young_adult' and the gender 'female',
  // the line reads 'alias Fox, Crow | Young Adult | Female'. The alias part is a non-empty string
  // even without names, so the filter can't drop it; the check of previousNames.length in the
  // markup hides the line instead.
  const known = [`alias ${previousNames.join(', ')}`, inStartCase(ageGroup), inStartCase(gender)].filter(Boolean);

  // Later siblings are painted over earlier ones. The picture fills the whole panel, so it has to
  // come first or it would cover the buttons and the text.
  return (
    <View style={styles.panel}>
      {picture?.url ? (
        <Picture
          alt={picture.description || t('storyMedia.image')}
          source={{ uri: picture.url }}
          contentFit="contain"
          transition={150}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        kind === 'story' && (
          <View style={styles.none}>
            <Ionicons aria-hidden name="image-outline" size={44} color={palette.whiteAlpha[40]} />
            <PillButton label={t('editCharacter.generateImage')} onPress={props.onDraw} />
          </View>
        )
      )}
      {hasId && (
        <View style={styles.top}>
          <IconButton
            icon="information-circle-outline"
            label={t('editCharacter.imageInfo')}
            onPress={() => {
              // Takes the editor away before the info opens. This bypasses the editor's own
              // close(), so forget() isn't called and the unsaved text isn't discarded by this
              // step.
              setWriting(false);
              setOpen('picture');
            }}
            style={styles.round}
          />
          {isCover && (
            <ActionPill
              label={t('editCharacter.cover')}
              icon={['ion', 'star']}
              iconColor={palette.goldenrod}
              onPress={() => setOpen('cover')}
              style={styles.pill}
            />
          )}
          <View style={styles.space} />
          <IconButton
            icon="trash-outline"
            color={palette.red[275]}
            label={t('editCharacter.removeImage')}
            onPress={props.onRemove}
            style={styles.round}
          />
          <IconButton
            icon="create-outline"
            label={t('editCharacter.editImage')}
            onPress={props.onEdit}
            style={styles.round}
          />
        </View>
      )}
      <LinearGradient colors={[palette.transparent, palette.blackAlpha[80]]} style={styles.foot}>
        <View style={styles.ways}>
          {hasId && !isCover && (
            <ActionPill
              label={t('editCharacter.setAsCover')}
              icon={['ion', 'star-outline']}
              iconColor={palette.goldenrod}
              onPress={props.onCover}
              style={styles.pill}
            />
          )}
          {onWear && (
            <ActionPill
              label={t('editCharacter.setAsCurrent')}
              icon={['ion', 'checkmark-circle']}
              iconColor={palette.green[300]}
              onPress={onWear}
              style={styles.pill}
            />
          )}
        </View>
        {kind === 'story' && previousNames.length > 0 && <Text style={styles.alias}>{known.join(' | ')}</Text>}
        {hasId &&
          (isWriting ? (
            <DescriptionEditor picture={picture!} onDescribe={props.onDescribe} onClose={() => setWriting(false)} />
          ) : (
            <PressableElement
              label={`${t('common.edit')}: ${picture?.description || t('editCharacter.imageDescription')}`}
              onPress={() => setWriting(true)}
              style={styles.told}
            >
              <Text numberOfLines={4} style={[styles.text, !picture?.description && styles.open]}>
                {picture?.description || t('editCharacter.addImageDescription2')}
              </Text>
              <Ionicons aria-hidden name="pencil" size={15} color={palette.whiteAlpha[80]} />
            </PressableElement>
          ))}
      </LinearGradient>
      <InfoModal
        visible={open === 'cover'}
        title={t('editCharacter.coverTitle')}
        icon={<Ionicons aria-hidden name="star" size={26} color={palette.goldenrod} />}
        description={t('editCharacter.coverHint')}
        onClose={() => setOpen(null)}
      />
      {open === 'picture' && picture && <About picture={picture} onClose={() => setOpen(null)} />}
    </View>
  );
}

interface DescribeProps extends Pick<Props, 'onDescribe'> {
  /**
   * Required here, unlike in Props, because the parent renders the editor only for a picture with
   * an _id.
   */
  picture: MediaEntry;
  onClose: () => void;
}

/**
 * Replaces the description text while it is being edited. Cancelling and a successful save both
 * leave through close(); a save that returns false keeps the editor open with its text.
 */
function DescriptionEditor({ picture: { _id, description }, onDescribe, onClose }: DescribeProps) {
  const { t } = useTranslation();
  // The _id in the key keeps the unsaved texts of different pictures apart.
  const { text, setText, forget } = usePersistedText(`describe_${_id}`, description);
  const [isSaving, setSaving] = useState(false);
  // Drops the persisted text before the editor goes. Without forget(), a cancelled or already
  // saved text could turn up again the next time this picture's description is edited.
  const close = () => {
    forget();
    onClose();
  };
  async function save() {
    setSaving(true);
    // Blank input isn't refused, so clearing the field passes an empty string to onDescribe. The
    // persisted text is given up only after a true result.
    if (await onDescribe(text.trim())) close();
    else setSaving(false);
  }
  return (
    <View style={styles.form}>
      <EditInput
        value={text}
        onChangeText={setText}
        minHeight={72}
        inputProps={{
          autoFocus: true,
          multiline: true,
          editable: !isSaving,
          maxLength: MAX_LETTERS,
          placeholder: t('editCharacter.imageDescriptionPlaceholder'),
          accessibilityLabel: t('editCharacter.imageDescription'),
        }}
        inputStyles={styles.field}
      />
      <View style={styles.ways}>
        <PillButton
          quiet
          height={44}
          label={t('editCharacter.cancel')}
          disabled={isSaving}
          onPress={close}
          style={styles.button}
        />
        <PillButton height={44} label={t('editCharacter.save')} busy={isSaving} onPress={save} style={styles.button} />
      </View>
    </View>
  );
}

/**
 * Read-only view of the description and the prompt. Each section is left out when its value is
 * missing or empty, and the note about missing info appears only when both are. The whole prompt
 * section acts as the copy button.
 */
function About({ picture: { description, imagePrompt }, onClose }: { picture: MediaEntry; onClose: () => void }) {
  const { t } = useTranslation();
  // The check keeps a missing prompt from reaching the copy call, although the button that runs
  // this is rendered only when there is a prompt.
  const copy = () => imagePrompt && copyTextAndShowResult(imagePrompt, t('editCharacter.imagePromptCopied'));
  return (
    <ReusableModal visible autoHeight title={t('editCharacter.imageInfo')} maxWidth={480} onClose={onClose}>
      <View style={styles.about}>
        {!description && !imagePrompt && <Text style={styles.text}>{t('editCharacter.noImageInfo')}</Text>}
        {Boolean(description) && (
          <View style={styles.part}>
            <Text style={styles.heading}>{t('editCharacter.imageDescription')}</Text>
            <Text style={styles.text}>{description}</Text>
          </View>
        )}
        {Boolean(imagePrompt) && (
          <PressableElement label={t('editCharacter.tapToCopy')} onPress={copy} style={styles.part}>
            <Text style={styles.heading}>{t('editCharacter.imagePrompt')}</Text>
            <Text style={styles.text}>{imagePrompt}</Text>
            <StyledText size="small">{t('editCharacter.tapToCopy')}</StyledText>
          </PressableElement>
        )}
      </View>
    </ReusableModal>
  );
}

/**
 * `top` and `foot` are positioned absolutely, so they lie over the picture and take no room in the
 * 3:4 panel. `space` grows to push the remove and edit buttons to the right edge. The large
 * paddingTop of `foot` lets its gradient begin well above the first line of text.
 */
const styles = StyleSheet.create({
  panel: { width: '100%', aspectRatio: 3 / 4, overflow: 'hidden', backgroundColor: palette.blackAlpha[40] },
  none: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  top: { position: 'absolute', top: 10, left: 10, right: 10, flexDirection: 'row', alignItems: 'center', gap: 8 },
  space: { flex: 1 },
  round: { backgroundColor: palette.blackAlpha[60] },
  pill: { backgroundColor: palette.blackAlpha[60] },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, gap: 8, padding: 14, paddingTop: 44 },
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  alias: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80] },
  told: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { ...TEXT_SIZES[15], flexShrink: 1, color: palette.white },
  open: { color: palette.whiteAlpha[80], fontStyle: 'italic' },
  form: { gap: 8 },
  field: { backgroundColor: palette.blackAlpha[80] },
  button: { flex: 1 },
  about: { gap: 18, padding: 16 },
  part: { gap: 6 },
  heading: { ...TEXT_SIZES[15], color: palette.blue[100], fontFamily: 'Poppins-Medium' },
});
