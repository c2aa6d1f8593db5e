/*
 * Shows a modal in which the user writes a prompt and picks the references that go with it. The
 * text goes through usePersistedText under the key `place`, while the selection is component state
 * that feeds the tiles, the note and `onSubmit`. A tap on a tile makes a new selection through
 * toggleMediaReference, and the next render orders and names the tiles from it. On confirmation
 * the parent's return value decides whether the draft is forgotten.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { FieldLabel } from '@/components/kit/form/FieldLabel';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import {
  getInitiallySelectedReferences,
  type MaxReferencesByKind,
  type MediaReference,
  type SelectedReferenceKeys,
  sortMediaReferences,
  toggleMediaReference,
} from '@/services/message/media/mediaReferences';
import { ReferenceTile } from './ReferenceTile';

interface Props {
  /** Storage key of the draft. */
  place: string;
  title: string;
  action: string;
  prompt?: string;
  promptTitle?: string;
  placeholder?: string;
  references: readonly MediaReference[];
  referencesTitle?: string;
  /** Name that the prompt uses for the n-th selected picture or video. */
  nameOf: (n: number, kind: MediaReference['kind']) => string;
  /** The references' names depend on their position in the list, not on the selection. */
  isInPlace?: boolean;
  most?: MaxReferencesByKind;
  /** Optional note about the selected references. */
  noteOn?: (chosen: SelectedReferenceKeys) => string | undefined;
  onClose: () => void;
  /** Returning false keeps the sheet open. */
  onSubmit: (prompt: string, chosen: SelectedReferenceKeys) => unknown;
}

/**
 * Used as the input's `minHeight`, so it is a height in layout units and not a count of lines.
 */
const FEWEST_LINES = 200;

export function MediaPromptSheet({
  place,
  title,
  action,
  prompt,
  promptTitle,
  placeholder,
  references,
  referencesTitle,
  nameOf,
  isInPlace = false,
  most: max,
  noteOn,
  onClose,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  const { text, setText, forget } = usePersistedText(place, prompt);
  // The initializer runs on mount alone, so a later change of `references` leaves the selection as
  // it is.
  const [chosen, setChosen] = useState(() => getInitiallySelectedReferences(references));
  // Made anew in each render, so numbering restarts at 1, and kept apart by kind: a selected
  // image, video and image get nameOf(1, 'image'), nameOf(1, 'video') and nameOf(2, 'image').
  const counts = { image: 0, video: 0 };
  const note = noteOn?.(chosen);
  const submit = () => {
    // The strict comparison lets a callback that returns nothing count as accepted; only a literal
    // false keeps the draft for another try.
    if (onSubmit(text, chosen) !== false) forget();
  };
  return (
    <ReusableModal
      visible
      onClose={onClose}
      title={title}
      autoHeight
      showConfirmButton
      confirmButtonText={action}
      onConfirm={submit}
    >
      <View style={styles.form}>
        <EditInput
          title={promptTitle ?? t('chatSettings.playMode.prompt')}
          value={text}
          onChangeText={setText}
          minHeight={FEWEST_LINES}
          inputProps={{ multiline: true, placeholder }}
        />
        {references.length > 0 && (
          <>
            <FieldLabel title={referencesTitle} />
            <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
              {(isInPlace ? references : sortMediaReferences(references, chosen)).map(one => {
                const isOn = chosen.has(one.key);
                // The increment has to run in display order, once per named tile. With
                // `isInPlace`, unselected tiles count too: deselecting the second of three images
                // leaves the third as number 3. Otherwise the two that remain are numbered 1 and
                // 2.
                const name = isOn || isInPlace ? nameOf(++counts[one.kind], one.kind) : undefined;
                return (
                  <ReferenceTile
                    key={one.key}
                    reference={one}
                    isOn={isOn}
                    name={name}
                    onToggle={() => setChosen(now => toggleMediaReference(references, now, one.key, max))}
                  />
                );
              })}
            </ScrollView>
            {Boolean(note) && <StyledText size="note">{note}</StyledText>}
          </>
        )}
      </View>
    </ReusableModal>
  );
}

const styles = StyleSheet.create({
  form: { gap: 10, padding: 16 },
  strip: { gap: 12, paddingTop: 8, paddingRight: 8 },
});
