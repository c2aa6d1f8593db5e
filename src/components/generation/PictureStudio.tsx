/*
 * Runs the screen for generating or editing a picture, with one component serving both kinds.
 * Loaded data passes through a loader into Filled, which seeds the form and prompt from it once
 * and then owns them. Pressing the main button validates the form, dismisses the previous jobs and
 * starts a new one; the jobs hook then supplies the running job, the background removal and the
 * run to show. The shown run is turned into pictures for the result pane, minus those the user has
 * closed. Choosing a recent run copies its prompt and settings back into the form.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { getCreditTypesForModel, getCreditUnitTextKey } from '@/components/kit/credit/creditTypes';
import { Card } from '@/components/kit/form/Card';
import { usePersistedText } from '@/components/kit/form/usePersistedText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { isRunning } from '@/services/generation/createGenerationJobs';
import { dismissJob, startJob } from '@/services/generation/generationJobs';
import type { CompositionType, Gallery } from '@/types/media';
import { GenerationExamples } from './GenerationExamples';
import { GenerationPurposeBanner } from './GenerationPurposeBanner';
import { PictureFields } from './PictureFields';
import { type GeneratedPicture, PictureResults } from './PictureResults';
import { PromptField } from './PromptField';
import {
  buildPictureRequest,
  changeReferencePictures,
  computePictureCost,
  createInitialPictureForm,
  findPictureFormProblem,
  getMaxReferencePictures,
  MAX_PICTURE_PROMPT_CHARACTERS,
  type PictureForm,
  restorePictureForm,
} from './pictureForm';
import type { PictureGenerationResult } from './pictureGenerationResults';
import { RecentPictureResults } from './RecentPictureResults';
import { ReferencePictures } from './ReferencePictures';
import { StudioActions } from './StudioActions';
import { StudioLayout } from './StudioLayout';
import { StudioLoader } from './StudioLoader';
import { useGeneratedPictureActions } from './useGeneratedPictureActions';
import { useGenerationPurpose } from './useGenerationPurpose';
import { type PictureStudioData, usePictureStudioData } from './usePictureStudioData';
import { usePromptRefusal } from './usePromptRefusal';
import { useStudioJobs } from './useStudioJobs';

/**
 * Text keys and icons that differ between the two kinds. The literal types kept by "as const" let
 * KINDS also define the allowed values of the kind prop.
 */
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

/**
 * Filled reads its data into state only on mount, so the key combines user, mediaId and
 * reuseMediaId: a change in one of them remounts it with fresh state instead of leaving the old
 * form in place.
 */
export function PictureStudio({ kind }: { kind: keyof typeof KINDS }) {
  const { mediaId, reuseMediaId } = useRouteParams<Params>();
  // The picture from the route is loaded only for editing. A run to reuse is passed on for both
  // kinds.
  const lists = usePictureStudioData(kind, kind === 'edit' ? mediaId : undefined, reuseMediaId);
  return (
    <StudioLoader {...lists}>
      {value => <Filled key={`${lists.userId} ${mediaId} ${reuseMediaId}`} kind={kind} lists={value} />}
    </StudioLoader>
  );
}

function Filled({ kind, lists }: { kind: keyof typeof KINDS; lists: PictureStudioData }) {
  const { t } = useTranslation();
  const isEdit = kind === 'edit';
  const texts = KINDS[kind];
  const { mediaId, reuseMediaId, compositionType } = useRouteParams<Params>();
  const purpose = useGenerationPurpose();
  // job and removal are the current work, while shown is the run on display, which may be an older
  // one picked from runs.
  const { job, removal, runs, shown, show } = useStudioJobs(kind);
  const isMaking = isRunning(job);
  const isRemoving = isRunning(removal);
  // Null until the removal completes. As the id is the effect's only dependency, the success
  // message is not repeated by later renders or by a language change.
  const cutOutId = removal?.progress === 'complete' ? removal.id : null;
  useEffect(() => {
    if (cutOutId) showMessage(t('backgroundRemoval.success'));
  }, [cutOutId]);

  // A local copy, so that a gallery created from the form can be offered at once without reloading
  // the lists.
  const [galleries, setGalleries] = useState(lists.galleries);
  const offered = { ...lists, galleries };
  // Computed on the first render and then kept unchanged, because reset needs the original
  // starting form.
  const [start] = useState(() => buildInitialForm(offered, isEdit, compositionType));
  // If a job is already running when the screen mounts, the form shows that job's settings instead
  // of the starting ones.
  const [form, setForm] = useState<PictureForm>(() =>
    job && isMaking ? restorePictureForm(job, start, lists, isEdit) : start,
  );
  // Merges into the latest state, so two changes made in the same event do not overwrite each
  // other.
  const change = (changes: Partial<PictureForm>) => setForm(now => ({ ...now, ...changes }));
  // Drafts are kept separately for each character or story.
  const { contextName = '', recordId = contextName } = purpose.params;
  // The reused run comes first, then the route's picture, then the record, with contextName
  // standing in for an absent recordId. Editing picture m1 gives "picture_edit_m1".
  const place = `picture_${kind}_${reuseMediaId ?? mediaId ?? recordId}`;
  // Cut to the prompt limit, since a longer text would disable the generate button. Edits get no
  // description, because their prompt states a change.
  const described = isEdit ? undefined : purpose.description?.slice(0, MAX_PICTURE_PROMPT_CHARACTERS);
  // The suggested text follows the same priority as the form: a running job, then loaded settings,
  // then the description.
  const prompt = usePersistedText(place, job && isMaking ? job.prompt : (lists.settings?.prompt ?? described));
  const { refusal, listenFor } = usePromptRefusal(prompt.text);

  // The prompt can be passed in, because a caller that has just set the text would still see the
  // old prompt.text in this render's closure. The closing message appears only for a completed job
  // that has a removeBackgroundModelId; other outcomes return before it.
  async function make(wish = prompt.text) {
    const problem = findPictureFormProblem(form, wish, isEdit);
    if (problem) {
      const [key, values] = problem;
      // These two problems have their texts under imageEdit only, so they are looked up there even
      // when the screen generates: tooManyReferenceImages becomes
      // "imageEdit.error.tooManyReferenceImages".
      const isOfEdits = key === 'noReferenceImages' || key === 'tooManyReferenceImages';
      return showMessage(t(isOfEdits ? `imageEdit.error.${key}` : `${texts.texts}.error.${key}`, values), 'error');
    }
    const cost = computePictureCost(form, isEdit);
    // The previous picture job and its removal are dismissed only after validation, so a rejected
    // form leaves the current result on display.
    if (job) dismissJob(job.id);
    if (removal) dismissJob(removal.id);
    const made = await startJob(kind, { ...buildPictureRequest(form, wish, isEdit), onRefused: listenFor(wish) });
    if (made.progress !== 'complete' || !made.removeBackgroundModelId) return;
    showMessage(
      t(isEdit ? 'imageEdit.success.edited' : 'imageGeneration.success.generated', {
        cost,
        unit: t(getCreditUnitTextKey(getCreditTypesForModel(form.model))),
      }),
    );
  }

  // Passes the offer directly to make, as setText changes prompt.text only from the next render
  // on.
  function take(offer: string) {
    prompt.setText(offer);
    void make(offer);
  }

  // Nothing changes unless the user confirms. When generating, the current composition survives
  // the reset; when editing, it returns to its starting value. Results and recent runs are left
  // alone.
  async function reset() {
    if (!(await askConfirmation({ message: t(`${texts.texts}.confirmReset`), confirmText: t('common.reset') }))) return;
    prompt.setText('');
    prompt.forget();
    setForm({ ...start, composition: isEdit ? start.composition : form.composition });
    if (!isEdit) showMessage(t('imageGeneration.success.reset'));
  }

  const picture = madeBy(shown);
  // Ids of pictures hidden on this screen. Closing one only filters it out here.
  const [closed, setClosed] = useState<readonly string[]>([]);
  const seen = (made: GeneratedPicture | null) => (made && !closed.includes(made.mediaId) ? made : null);
  const original = seen(picture.original);
  const cutOut = seen(picture.cutOut);
  // Also runs as onGone of the picture actions. With source and cut-out both visible, the first
  // close hides one and returns. original and cutOut still hold the values from before the click,
  // so the next close finds only one left and then deselects the run, dismisses its job and clears
  // the prompt.
  function close(made: GeneratedPicture) {
    setClosed([...closed, made.mediaId]);
    if (original && cutOut) return;
    show(null);
    if (shown) dismissJob(shown.job.id);
    prompt.setText('');
    prompt.forget();
  }
  // Empties the closed list so that pictures hidden earlier reappear. The restored form always has
  // cutsOut switched off, and offered is used so that newly created galleries can be found.
  function goBackTo({ job }: PictureGenerationResult) {
    show(job.id);
    setClosed([]);
    prompt.setText(job.prompt ?? '');
    setForm({ ...restorePictureForm(job, form, offered, isEdit), cutsOut: false });
  }

  // The actions describe the run on display, not the form, which may have been edited since that
  // picture was made.
  const { actionsOf, dialogs, view } = useGeneratedPictureActions({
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
  // The size comes from the running job, then the shown run, then the form. Examples appear only
  // when generating with no runs yet. An empty prompt does not disable the main button, as make
  // checks the form itself; reset is offered only when there is text or, in edits, a reference
  // picture.
  return (
    <>
      <StudioLayout
        isBusy={isMaking}
        banner={<GenerationPurposeBanner purpose={purpose.purpose} text={texts.madeFor} />}
        result={
          <PictureResults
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
            examples={!isEdit && !runs.length && <GenerationExamples />}
          />
        }
        recent={
          <RecentPictureResults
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
                  onChange={next => setForm(now => changeReferencePictures(now, next(now.references)))}
                  most={getMaxReferencePictures(form.model)}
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
            disabled={prompt.text.length > MAX_PICTURE_PROMPT_CHARACTERS}
            onPress={() => make()}
            onReset={prompt.text.trim() || (isEdit && form.references.length) ? reset : undefined}
          />
        }
      />
      {dialogs}
    </>
  );
}

/**
 * Reused settings win over a picture, and a picture over the plain form. A picture brings its own
 * gallery if that is in the list, otherwise the form's gallery stays; it also becomes the sole
 * reference and supplies the composition if it has one.
 */
function buildInitialForm(lists: PictureStudioData, isEdit: boolean, composition?: CompositionType) {
  const form = createInitialPictureForm(lists, isEdit, composition);
  const { picture, settings } = lists;
  if (settings) return restorePictureForm(settings, form, lists, isEdit);
  if (!picture) return form;
  const gallery = lists.galleries.find(({ _id }) => _id === picture._galleryId) ?? form.gallery;
  return {
    ...changeReferencePictures({ ...form, gallery }, [picture]),
    composition: picture.compositionType ?? form.composition,
  };
}

/**
 * Without a run both results are null. While a removal is still running, the source is already
 * returned and cutOut stays null.
 */
function madeBy(run: PictureGenerationResult | undefined): {
  original: GeneratedPicture | null;
  cutOut: GeneratedPicture | null;
} {
  // Completion alone is not enough: the id and the URL are both required, since closing, actions
  // and display depend on them.
  const made = (job: PictureGenerationResult['removal'], isCutOut: boolean) =>
    job?.progress === 'complete' && job.mediaId && job.resultUrl
      ? { mediaId: job.mediaId, url: job.resultUrl, isCutOut }
      : null;
  return { original: made(run?.job, false), cutOut: made(run?.removal, true) };
}
