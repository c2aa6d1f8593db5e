/*
 * Fills the shared MediaPromptSheet with the texts, limits and checks for one beat of a video
 * scene. The mode and isPending together choose the wording, and the chosen references are turned
 * into request fields when the user submits. An edit must have a prompt, while a generation may go
 * without one.
 */
import { useTranslation } from 'react-i18next';
import { showMessage } from '@/services/dialogs';
import {
  createSelectedReferencesRequestBody,
  type MaxReferencesByKind,
  type MediaReference,
} from '@/services/message/media/mediaReferences';
import type { BeatVideoRequest } from '@/services/message/media/videoScenes';
import { MediaPromptSheet } from './MediaPromptSheet';

interface Props {
  /** "edit-regen" generates a new video; "edit" changes the existing one. */
  mode: 'edit-regen' | 'edit';
  /** Storage key of the draft for the prompt. */
  place: string;
  beatNumber: number;
  prompt?: string;
  references: readonly MediaReference[];
  /** The video has not been generated yet. */
  isPending?: boolean;
  onClose: () => void;
  onSubmit: (request: BeatVideoRequest) => void;
}

/**
 * Limits the selection and also supplies the numbers named in the sheet's texts.
 */
const MOST: MaxReferencesByKind = { video: 3, image: 9 };
const ACTIONS = {
  edit: 'creation.edit',
  generate: 'videoGeneration.confirm.generateCta',
  regenerate: 'chat.regenerate',
} as const;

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
  const { t } = useTranslation();
  const isEdit = mode === 'edit';
  // An edit ignores isPending; only a generation distinguishes between a first video and a new
  // one.
  const way = isEdit ? 'edit' : isPending ? 'generate' : 'regenerate';
  // The mode is part of the draft key, so a text begun for an edit doesn't turn up in the sheet
  // for regenerating the same beat.
  return (
    <MediaPromptSheet
      place={`${mode}_${place}`}
      title={t(`videoGeneration.beatSheet.${way}`, { number: beatNumber })}
      action={t(ACTIONS[way])}
      prompt={prompt}
      placeholder={t('videoGeneration.beatSheet.placeholder')}
      references={references}
      referencesTitle={t('videoGeneration.beatSheet.references', { images: MOST.image, videos: MOST.video })}
      nameOf={(n, kind) => `@${kind === 'video' ? 'Video' : 'Image'}${n}`}
      most={MOST}
      noteOn={({ size }) => {
        // An edit shows its note whatever is selected; a generation shows one only while no
        // reference is selected.
        if (isEdit) return t('videoGeneration.beatSheet.editNote', { images: MOST.image });
        return size ? undefined : t('videoGeneration.beatSheet.noReferences');
      }}
      onClose={onClose}
      onSubmit={(text, chosen) => {
        // Only an edit is trimmed, so blanks alone count as empty and are refused with a message
        // before onSubmit is reached. A generation passes its text on unchanged.
        const wanted = isEdit ? text.trim() : text;
        if (isEdit && !wanted) {
          showMessage(t('videoGeneration.beatSheet.promptRequired'), 'error');
          return false;
        }
        onSubmit({ prompt: wanted, ...createSelectedReferencesRequestBody(references, chosen) });
      }}
    />
  );
}
