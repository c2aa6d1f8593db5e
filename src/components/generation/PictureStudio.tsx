import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { coinsOf, unitOf } from '@/components/kit/credit/unitOf';
import { Card } from '@/components/kit/form/Card';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { askConfirmation, showMessage } from '@/services/ask';
import { isRunning } from '@/services/generation/createJobs';
import { dismissJob, startJob } from '@/services/generation/jobs';
import type { CompositionType, Gallery } from '@/types/media';
import { Banner } from './Banner';
import { Examples } from './Examples';
import { PictureFields } from './PictureFields';
import { PromptField } from './PromptField';
import {
  firstForm,
  formOf,
  maxReferences,
  type PictureForm,
  PROMPT_LIMIT,
  pictureCost,
  problemOf,
  requestOf,
  withReferences,
} from './pictureForm';
import { RecentRuns } from './RecentRuns';
import { ReferencePictures } from './ReferencePictures';
import { type Made, Results } from './Results';
import type { Run } from './runs';
import { Studio } from './Studio';
import { StudioActions } from './StudioActions';
import { StudioGate } from './StudioGate';
import { type StudioLists, useStudioLists } from './studioLists';
import { useMadePictures } from './useMadePictures';
import { usePurpose } from './usePurpose';
import { useRefusal } from './useRefusal';
import { useRuns } from './useRuns';

/** Differences between generating and editing pictures. */
const KINDS = {
  generate: {
    texts: 'imageGeneration',
    failed: 'imageGeneration.error.generationFailed',
    label: 'imageGeneration.generate',
    busy: 'imageGeneration.generating',
    icon: 'sparkles-outline',
    madeFor: 'imageGeneration.generatingFor',
  },
  edit: {
    texts: 'imageEdit',
    failed: 'imageEdit.error.editFailed',
    label: 'imageEdit.edit',
    busy: 'imageEdit.editing',
    icon: 'create-outline',
    madeFor: 'imageEdit.editingFor',
  },
} as const;

type Params = { mediaId?: string; reuseMediaId?: string; compositionType?: CompositionType };

/** Generates pictures from a description, or edits existing ones. */
export function PictureStudio({ kind }: { kind: keyof typeof KINDS }) {
  const { mediaId, reuseMediaId } = useRouteParams<Params>();
  const lists = useStudioLists(kind, kind === 'edit' ? mediaId : undefined, reuseMediaId);
  return (
    <StudioGate {...lists}>
      {value => <Filled key={`${lists.userId} ${mediaId} ${reuseMediaId}`} kind={kind} lists={value} />}
    </StudioGate>
  );
}

function Filled({ kind, lists }: { kind: keyof typeof KINDS; lists: StudioLists }) {
  const { t } = useTranslation();
  const isEdit = kind === 'edit';
  const texts = KINDS[kind];
  const { mediaId, reuseMediaId, compositionType } = useRouteParams<Params>();
  const purpose = usePurpose();
  const { job, removal, runs, shown, show } = useRuns(kind);
  const isMaking = isRunning(job);
  const isRemoving = isRunning(removal);
  const cutOutId = removal?.progress === 'complete' ? removal.id : null;
  useEffect(() => {
    if (cutOutId) showMessage(t('backgroundRemoval.success'));
  }, [cutOutId]);

  const [galleries, setGalleries] = useState(lists.galleries);
  const offered = { ...lists, galleries };
  const [start] = useState(() => startOf(offered, isEdit, compositionType));
  const [form, setForm] = useState<PictureForm>(() => (job && isMaking ? formOf(job, start, lists, isEdit) : start));
  const change = (changes: Partial<PictureForm>) => setForm(now => ({ ...now, ...changes }));
  // Drafts are kept separately for each character or story.
  const { contextName = '', recordId = contextName } = purpose.params;
  const place = `picture_${kind}_${reuseMediaId ?? mediaId ?? recordId}`;
  const described = isEdit ? undefined : purpose.description?.slice(0, PROMPT_LIMIT);
  const prompt = usePersistedText(place, job && isMaking ? job.prompt : (lists.settings?.prompt ?? described));
  const { refusal, listenFor } = useRefusal(prompt.text);

  async function make(wish = prompt.text) {
    const problem = problemOf(form, wish, isEdit);
    if (problem) {
      const [key, values] = problem;
      // Only edits start from other pictures, so these errors have separate texts.
      const isOfEdits = key === 'noReferenceImages' || key === 'tooManyReferenceImages';
      return showMessage(t(isOfEdits ? `imageEdit.error.${key}` : `${texts.texts}.error.${key}`, values), 'error');
    }
    const cost = pictureCost(form, isEdit);
    if (job) dismissJob(job.id);
    if (removal) dismissJob(removal.id);
    const made = await startJob(kind, { ...requestOf(form, wish, isEdit), onRefused: listenFor(wish) });
    if (made.progress !== 'complete' || !made.removeBackgroundModelId) return;
    showMessage(
      t(isEdit ? 'imageEdit.success.edited' : 'imageGeneration.success.generated', {
        cost,
        unit: t(unitOf(coinsOf(form.model))),
      }),
    );
  }

  function take(offer: string) {
    prompt.setText(offer);
    void make(offer);
  }

  async function reset() {
    if (!(await askConfirmation({ message: t(`${texts.texts}.confirmReset`), confirmText: t('common.reset') }))) return;
    prompt.setText('');
    prompt.forget();
    setForm({ ...start, composition: isEdit ? start.composition : form.composition });
    if (!isEdit) showMessage(t('imageGeneration.success.reset'));
  }

  const picture = madeBy(shown);
  const [closed, setClosed] = useState<readonly string[]>([]);
  const seen = (made: Made | null) => (made && !closed.includes(made.mediaId) ? made : null);
  const original = seen(picture.original);
  const cutOut = seen(picture.cutOut);
  function close(made: Made) {
    setClosed([...closed, made.mediaId]);
    if (original && cutOut) return;
    show(null);
    if (shown) dismissJob(shown.job.id);
    prompt.setText('');
    prompt.forget();
  }
  function goBackTo({ job }: Run) {
    show(job.id);
    setClosed([]);
    prompt.setText(job.prompt ?? '');
    setForm({ ...formOf(job, form, offered, isEdit), cutsOut: false });
  }

  const { actionsOf, dialogs, view } = useMadePictures({
    ...purpose,
    about: {
      description: shown?.job.prompt,
      imagePrompt: shown?.job.prompt,
      compositionType: shown?.job.compositionType,
      width: shown?.job.dimensions?.width,
      height: shown?.job.dimensions?.height,
    },
    onGone: close,
    replaces: isEdit,
  });
  const addGallery = (gallery: Gallery) => setGalleries([...galleries, gallery]);
  return (
    <>
      <Studio
        isBusy={isMaking}
        banner={<Banner purpose={purpose.purpose} text={texts.madeFor} />}
        result={
          <Results
            original={original}
            cutOut={cutOut}
            isMaking={isMaking}
            isRemoving={isRemoving}
            draftUrl={job?.draftUrl}
            size={isMaking ? job.dimensions : (shown?.job.dimensions ?? form.size)}
            prompt={shown?.job.prompt}
            actionsOf={actionsOf}
            onClose={close}
            emptyTitle={t(`${texts.texts}.empty.title`)}
            emptyHint={t(`${texts.texts}.empty.hint`)}
            // Examples are only for users who have generated nothing yet.
            examples={!isEdit && !runs.length && <Examples />}
          />
        }
        recent={
          <RecentRuns
            runs={runs}
            models={lists.models}
            activeId={shown?.job.id}
            onSelect={goBackTo}
            disabled={isMaking}
          />
        }
        form={
          <>
            <Card>
              {isEdit && (
                <ReferencePictures
                  title={t('imageEdit.referenceImages')}
                  pictures={form.references}
                  onChange={next => setForm(now => withReferences(now, next(now.references)))}
                  most={maxReferences(form.model)}
                  galleryId={form.gallery?._id}
                  disabled={isMaking}
                  onView={({ _id, url }) => url && view({ mediaId: _id, url })}
                />
              )}
              <PromptField
                texts={texts.texts}
                prompt={prompt.text}
                onChange={prompt.setText}
                disabled={isMaking}
                refusal={refusal}
                onTake={take}
              />
            </Card>
            <PictureFields
              texts={texts.texts}
              isEdit={isEdit}
              form={form}
              lists={offered}
              disabled={isMaking}
              onChange={change}
              setForm={setForm}
              onCreateGallery={addGallery}
            />
          </>
        }
        actions={
          <StudioActions
            label={t(texts.label)}
            busyLabel={t(isRemoving ? 'imageGeneration.removingBackground' : texts.busy)}
            icon={texts.icon}
            busy={isMaking || isRemoving}
            disabled={prompt.text.length > PROMPT_LIMIT}
            onPress={() => make()}
            onReset={prompt.text.trim() || (isEdit && form.references.length) ? reset : undefined}
          />
        }
      />
      {dialogs}
    </>
  );
}

/** Initial form. Edits start with their picture and its folder. */
function startOf(lists: StudioLists, isEdit: boolean, composition?: CompositionType) {
  const form = firstForm(lists, isEdit, composition);
  const { picture, settings } = lists;
  if (settings) return formOf(settings, form, lists, isEdit);
  if (!picture) return form;
  const gallery = lists.galleries.find(({ _id }) => _id === picture._galleryId) ?? form.gallery;
  return {
    ...withReferences({ ...form, gallery }, [picture]),
    composition: picture.compositionType ?? form.composition,
  };
}

function madeBy(run: Run | undefined): { original: Made | null; cutOut: Made | null } {
  const made = (job: Run['removal'], isCutOut: boolean) =>
    job?.progress === 'complete' && job.mediaId && job.resultUrl
      ? { mediaId: job.mediaId, url: job.resultUrl, isCutOut }
      : null;
  return { original: made(run?.job, false), cutOut: made(run?.removal, true) };
}
