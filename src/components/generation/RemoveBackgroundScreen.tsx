/*
 * Runs the page on which the background of one picture is removed: choose a source, a model and a
 * folder, start the job, then view the cut-out. The outer component loads the data and mounts the
 * form only when it is there, so the form can take its first values straight from the lists.
 * Choices live in local state, while jobs come from the shared job hook. Of these, `job` locks the
 * form while it runs, and `shown` supplies what the result area displays.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FolderPickerField } from '@/components/gallery/FolderPickerField';
import { CreditCoins } from '@/components/kit/credit/CreditCoins';
import { getCreditTypesForModel, getCreditUnitTextKey } from '@/components/kit/credit/creditTypes';
import { Card } from '@/components/kit/form/Card';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getModelPrice } from '@/helpers/text/prices';
import { showMessage } from '@/services/dialogs';
import { isRunning } from '@/services/generation/createGenerationJobs';
import { dismissJob, startJob } from '@/services/generation/generationJobs';
import type { Gallery, MediaRecord } from '@/types/media';
import { GenerationPurposeBanner } from './GenerationPurposeBanner';
import { ModelField } from './ModelField';
import { PictureResults } from './PictureResults';
import { findDefaultGallery } from './pictureForm';
import { RecentPictureResults } from './RecentPictureResults';
import { ReferencePictures } from './ReferencePictures';
import { StudioActions } from './StudioActions';
import { StudioLayout } from './StudioLayout';
import { StudioLoader } from './StudioLoader';
import { useGeneratedPictureActions } from './useGeneratedPictureActions';
import { useGenerationPurpose } from './useGenerationPurpose';
import { type PictureStudioData, usePictureStudioData } from './usePictureStudioData';
import { useStudioJobs } from './useStudioJobs';

/**
 * The key joins the user and the picture in the route, so a change of either mounts the form
 * afresh. Without it, the form would keep the earlier picture and folder, because its state reads
 * the lists only on the first render.
 */
export function RemoveBackgroundScreen() {
  const { mediaId } = useRouteParams<{ mediaId?: string }>();
  const lists = usePictureStudioData('remove-background', mediaId);
  return <StudioLoader {...lists}>{value => <Filled key={`${lists.userId} ${mediaId}`} lists={value} />}</StudioLoader>;
}

function Filled({ lists }: { lists: PictureStudioData }) {
  const { t } = useTranslation();
  const purpose = useGenerationPurpose();
  const { job, runs, shown, show } = useStudioJobs('removeBackground');
  const isBusy = isRunning(job);

  // Copied into state so that a folder created on this page can be added to the choices without
  // loading the lists again.
  const [galleries, setGalleries] = useState(lists.galleries);
  const galleryOf = (picture: MediaRecord | undefined) => galleries.find(({ _id }) => _id === picture?._galleryId);
  // While a job runs, the form shows its source picture.
  const [sources, setSources] = useState(
    () => (isBusy ? job?.references : null) ?? (lists.picture ? [lists.picture] : []),
  );
  // The picture field works with a list, but its limit here is 1, so the first entry is the whole
  // choice; it is undefined when the form is empty.
  const [source] = sources;
  const [model, setModel] = useState(lists.models[0] ?? null);
  // Starts with the folder the source picture lies in, and falls back to the default one if there
  // is no source or its folder isn't among the galleries.
  const [gallery, setGallery] = useState(() => galleryOf(source) ?? findDefaultGallery(galleries));
  const cost = getModelPrice(model, { inputImageCount: 1 });

  // The folder follows the new picture. If the list was emptied, or the picture's folder isn't
  // known, the current folder stays selected.
  function choose(next: MediaRecord[]) {
    setSources(next);
    setGallery(galleryOf(next[0]) ?? gallery);
  }
  // Source and model are checked first, so a missing one ends in a message before any job is
  // dismissed or started. The folder is optional and is sent as null.
  async function remove() {
    if (!source) return showMessage(t('imageEdit.error.noReferenceImages'), 'error');
    if (!model) return showMessage(t('imageEdit.error.noModel'), 'error');
    // The previous job is dismissed only after both checks, so a failed check leaves its result on
    // the page.
    if (job) dismissJob(job.id);
    const { _id: mediaId, description, width = 0, height = 0 } = source;
    const galleryId = gallery?._id ?? null;
    // The body describes the request, while `about` carries what this page reads back from the
    // job, above all `references`, from which the form and the result area restore the source. A
    // description of "Red shoe" is sent as "Red shoe - Background Removed" with the original
    // beside it; without one, the text begins with "Image" and no original is sent.
    const made = await startJob('removeBackground', {
      body: {
        mediaId,
        _imageGenModelId: model._id,
        compositionType: 'foreground',
        description: `${description || 'Image'} - Background Removed`,
        ...(description && { originalDescription: description }),
        galleryId,
      },
      about: {
        modelId: model._id,
        galleryId,
        originalMediaId: mediaId,
        references: [source],
        dimensions: { key: '', label: '', aspectRatio: source.aspectRatio ?? '', width, height },
      },
    });
    // Only a completed job is announced here; with any other outcome this function ends without a
    // message.
    if (made.progress === 'complete') showMessage(t('backgroundRemoval.success'));
  }

  // With no run on show, the empty object leaves these undefined and `references` an empty list,
  // so the lines below need no further checks.
  const { mediaId, resultUrl, progress, references = [] } = shown?.job ?? {};
  // The source of the run on show comes first, because the form may hold a different picture by
  // then.
  const from = references[0] ?? source;
  // Needs completion, an id and an address together; if one is lacking, the result area gets no
  // cut-out.
  const cutOut = progress === 'complete' && mediaId && resultUrl ? { mediaId, url: resultUrl, isCutOut: true } : null;
  // The source picture fills the result area only during a run. Afterwards the cut-out takes its
  // place, or the empty text if there is none.
  const original = from?.url && isBusy ? { mediaId: from._id, url: from.url } : null;
  // A running job is never dismissed here, only taken out of view. This also serves as `onGone`
  // for the picture actions below.
  function close() {
    if (shown && !isBusy) dismissJob(shown.job.id);
    show(null);
  }
  // Size and description come from the source, since the job's result supplies only an id and an
  // address here. Cutting out is switched off because the picture on show is already a cut-out.
  const { actionsOf, dialogs, view } = useGeneratedPictureActions({
    ...purpose,
    about: { compositionType: 'foreground', width: from?.width, height: from?.height, description: from?.description },
    onGone: close,
    canCutOut: false,
  });
  // Prefix of this page's translation keys, not a text in itself.
  const texts = 'backgroundRemoval';
  return (
    <>
      <StudioLayout
        isBusy={isBusy}
        banner={<GenerationPurposeBanner purpose={purpose.purpose} text={`${texts}.removingFor`} />}
        result={
          <PictureResults
            original={original}
            cutOut={cutOut}
            isMaking={false}
            isRemoving={isBusy}
            size={from}
            actionsOf={actionsOf}
            onClose={close}
            emptyTitle={t(`${texts}.empty.title`)}
            emptyHint={t(`${texts}.empty.hint`)}
          />
        }
        recent={
          <RecentPictureResults
            runs={runs}
            models={lists.models}
            activeId={shown?.job.id}
            onSelect={run => show(run.job.id)}
            disabled={isBusy}
          />
        }
        form={
          <Card>
            <ReferencePictures
              title={t(`${texts}.selectImage`)}
              pictures={sources}
              onChange={change => choose(change(sources))}
              most={1}
              galleryId={gallery?._id}
              disabled={isBusy}
              onView={({ _id, url }) => url && view({ mediaId: _id, url })}
            />
            <ModelField
              label={t(`${texts}.selectModel`)}
              description={t(`${texts}.modelTooltip`)}
              models={lists.models}
              model={model}
              priceOf={one => getModelPrice(one, { inputImageCount: 1 })}
              onSelect={setModel}
              disabled={isBusy || !lists.models.length}
            />
            <FolderPickerField
              galleries={galleries}
              gallery={gallery}
              onSelect={setGallery}
              onCreate={(created: Gallery) => setGalleries([...galleries, created])}
              disabled={isBusy}
            />
            <View style={styles.cost}>
              <View style={styles.line}>
                <Text style={styles.text}>{t(`${texts}.estimatedCost`)}:</Text>
                <CreditCoins coins={getCreditTypesForModel(model)} />
                <Text style={styles.text}>
                  {cost} {t(getCreditUnitTextKey(getCreditTypesForModel(model)))}
                </Text>
              </View>
              <Text style={styles.note}>{t(`${texts}.costNote`)}</Text>
            </View>
          </Card>
        }
        actions={
          <StudioActions
            label={t(`${texts}.remove`)}
            busyLabel={t(`${texts}.processing`)}
            icon="cut-outline"
            busy={isBusy}
            onPress={remove}
            onReset={source ? () => choose([]) : undefined}
          />
        }
      />
      {dialogs}
    </>
  );
}

const styles = StyleSheet.create({
  cost: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { ...TEXT_SIZES[15], color: palette.white },
  note: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60] },
});
