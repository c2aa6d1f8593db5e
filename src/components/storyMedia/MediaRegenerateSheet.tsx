import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { FieldWords } from '@/components/kit/form/FieldWords';
import { useKeptText } from '@/components/kit/form/useKeptText';
import { Picture } from '@/components/kit/Picture';
import { Press } from '@/components/kit/Press';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { palette } from '@/constants/palette';
import type { MediaSnapshot } from '@/types/message';

interface Props {
  media: MediaSnapshot;
  onClose: () => void;
  /** `images` are the references that were kept, when some were taken out. */
  onRegenerate: (prompt: string, images?: string[]) => void;
}

/** Has a picture drawn anew from a changed prompt, or without some of the pictures it went by. */
export function MediaRegenerateSheet({ media, onClose, onRegenerate }: Props) {
  const { imageGenUsageSnapshot, imagePrompt, description, referenceImages = [] } = media;
  const { text: prompt, setText: setPrompt } = useKeptText(
    `redraw_${media._id}`,
    imageGenUsageSnapshot?.prompt || imagePrompt || description,
  );
  const [removed, setRemoved] = useState<ReadonlySet<number>>(new Set());
  const toggle = (i: number) =>
    setRemoved(set => (set.has(i) ? set.difference(new Set([i])) : set.union(new Set([i]))));
  const kept = referenceImages.filter((_, i) => !removed.has(i));
  return (
    <ReusableModal
      visible
      onClose={onClose}
      title="Edit & Regenerate"
      autoHeight
      showConfirmButton
      confirmButtonText="Regenerate"
      onConfirm={() => onRegenerate(prompt, removed.size ? kept : undefined)}
    >
      <View style={styles.form}>
        <EditInput
          title="Prompt"
          value={prompt}
          onChangeText={setPrompt}
          minHeight={220}
          inputProps={{ multiline: true }}
        />
        {referenceImages.length > 0 && (
          <>
            <FieldWords title="Reference images" />
            <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
              {referenceImages.map((uri, i) => {
                const isKept = !removed.has(i);
                return (
                  <Press
                    key={uri}
                    label={`${ORDINALS[i] ?? `${i + 1}th`} reference image`}
                    accessibilityRole="checkbox"
                    accessibilityState={{ checked: isKept }}
                    onPress={() => toggle(i)}
                    style={styles.reference}
                  >
                    <Picture source={{ uri }} contentFit="cover" style={[styles.thumbnail, !isKept && styles.out]} />
                    <View style={[styles.mark, isKept && styles.keep]}>
                      <Ionicons name={isKept ? 'close' : 'add'} size={14} color={palette.white} />
                    </View>
                    <Text style={[styles.ordinal, !isKept && styles.out]}>{ORDINALS[i] ?? `${i + 1}th`}</Text>
                  </Press>
                );
              })}
            </ScrollView>
          </>
        )}
      </View>
    </ReusableModal>
  );
}

const ORDINALS = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth', 'seventh', 'eighth', 'ninth', 'tenth'];

const styles = StyleSheet.create({
  form: { gap: 10, padding: 16 },
  strip: { gap: 10 },
  reference: { alignItems: 'center', gap: 4 },
  thumbnail: { width: 54, height: 96, borderRadius: 8 },
  out: { opacity: 0.3 },
  mark: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: palette.gray[525],
  },
  keep: { backgroundColor: palette.red[500] },
  ordinal: { color: palette.whiteAlpha[70], fontSize: 11 },
});
