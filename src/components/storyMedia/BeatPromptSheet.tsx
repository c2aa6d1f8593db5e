import { showMessage } from '@/services/dialogs';
import {
  createSelectedReferencesBody,
  type MaxReferencesByKind,
  type MediaReference,
} from '@/services/message/media/mediaReferences';
import type { BeatVideoRequest } from '@/services/message/media/videoScenes';
import { MediaPromptSheet } from './MediaPromptSheet';

interface Props {
  /** "edit-regen" generates a new video; "edit" changes the existing one. */
  mode: 'edit-regen' | 'edit';
  /** Storage key of the draft for this beat. */
  place: string;
  beatNumber: number;
  prompt?: string;
  references: readonly MediaReference[];
  /** The video has not been generated yet. */
  isPending?: boolean;
  onClose: () => void;
  onSubmit: (request: BeatVideoRequest) => void;
}

const MOST: MaxReferencesByKind = { video: 3, image: 9 };

/** Generates a beat's video again, with another prompt or other references. */
export function BeatPromptSheet({
  mode,
  place,
  beatNumber,
  prompt,
  references,
  isPending = false,
  onClose,
  onSubmit,
}: Props) {
  const isEdit = mode === 'edit';
  const action = isEdit ? 'Edit' : isPending ? 'Generate' : 'Regenerate';
  return (
    <MediaPromptSheet
      place={`${mode}_${place}`}
      title={isEdit ? `Edit Beat ${beatNumber}` : `Edit & ${action} Beat ${beatNumber}`}
      action={action}
      prompt={prompt}
      placeholder="Describe what should change in this beat. Mention shots, dialogue, action."
      references={references}
      referencesTitle={`References (tap to enable / disable — max ${MOST.image} images, ${MOST.video} videos)`}
      nameOf={(n, kind) => `@${kind === 'video' ? 'Video' : 'Image'}${n}`}
      most={MOST}
      noteOn={({ size }) => {
        if (isEdit) {
          return `The current beat is always used as @Video1. Pick up to 2 more clips and ${MOST.image} character images for context.`;
        }
        return size ? undefined : 'No references — beat will regenerate from text alone.';
      }}
      onClose={onClose}
      onSubmit={(text, chosen) => {
        const wanted = isEdit ? text.trim() : text;
        if (isEdit && !wanted) {
          showMessage('Edit prompt is required', 'error');
          return false;
        }
        onSubmit({ prompt: wanted, ...createSelectedReferencesBody(references, chosen) });
      }}
    />
  );
}
