/*
 * Shows the outcome of a picture generation in one of three states: working, finished or empty.
 * Wide layouts get a single pane that holds one picture, while other layouts get a stack of cards,
 * one for each picture that is present. Both read the same props, and isMaking is tested first, so
 * a running job hides pictures that are already there. Background removal is milder: the picture
 * stays visible under a veil, but its action buttons disappear until the removal ends. The only
 * state kept here is a ref that remembers whether a job was running, used for the screen reader
 * announcement.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentProps, type ReactNode, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { createKeyframeAnimationStyle } from '@/components/kit/motion/motion';
import { TransitionView } from '@/components/kit/motion/TransitionView';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { announceToScreenReader } from '@/helpers/device/announce';
import { radialGradientStyle } from '@/helpers/look/gradientStyle';
import { EmptyStudioHint, EmptyStudioResult } from './EmptyStudioResult';
import { EMPTY_RESULT_STYLE } from './emptyResultStyle';

export interface GeneratedPicture {
  mediaId: string;
  url: string;
  /**
   * On cards this selects how the image fits: a cut-out is shown whole with contain, any other
   * picture fills its frame with cover and may be cropped.
   */
  isCutOut?: boolean;
}

export interface PictureAction {
  icon: ComponentProps<typeof Ionicons>['name'];
  /**
   * Doubles as the React key of the button, so labels must be unique within one list of actions.
   */
  label: string;
  onPress: () => void;
}

interface Size {
  width?: number;
  height?: number;
}

interface Props {
  /** The source picture, if its background is being removed. */
  original?: GeneratedPicture | null;
  cutOut?: GeneratedPicture | null;
  isMaking: boolean;
  isRemoving: boolean;
  /** Preview of a picture that is still being generated. */
  draftUrl?: string;
  /**
   * Sets the shape of placeholder and cards, and is printed below the placeholder while a job
   * runs.
   */
  size?: Size | null;
  prompt?: string;
  /**
   * Called during render with the picture being shown, and skipped while its background is being
   * removed.
   */
  actionsOf: (picture: GeneratedPicture) => PictureAction[];
  /**
   * Only the card layout offers a close button; the wide pane does not call this.
   */
  onClose: (picture: GeneratedPicture) => void;
  emptyTitle: string;
  emptyHint: string;
  examples?: ReactNode;
}

/**
 * Falls back to a square when a side is absent or 0, which also avoids dividing by zero. For
 * example, 1024 by 768 gives about 1.33, and an empty size gives 1.
 */
const ratioOf = ({ width, height }: Size = {}) => (width && height ? width / height : 1);

export function PictureResults(props: Props) {
  const { original, cutOut, isMaking, isRemoving, actionsOf, emptyTitle, emptyHint } = props;
  const { t } = useTranslation();
  const { isWideLayout, windowHeight } = useLayoutContext();
  const { prompt = '' } = props;
  // Pictures from an earlier run may still be passed in while a new job runs, so their presence
  // alone does not mean that the job has finished.
  const isMade = !isMaking && Boolean(original ?? cutOut);
  // Holds the value of isMaking from the previous effect run. It is a ref because changing it must
  // not cause another render.
  const wasMaking = useRef(isMaking);
  // Announces only the step from making to made. Pictures that are present at mount stay silent,
  // and a later prompt change does not repeat the announcement because the ref is false by then.
  // The effect stands above the early return for narrow layouts, since hooks must run in the same
  // order on every render.
  useEffect(() => {
    if (wasMaking.current && isMade) announceToScreenReader(`${t('imageGeneration.success.generated')}: ${prompt}`);
    wasMaking.current = isMaking;
  }, [isMade, isMaking, prompt, t]);
  if (!isWideLayout) return <PhoneResults {...props} />;
  // The pane has room for one picture, so the cut-out takes the place of its source as soon as it
  // exists.
  const shown = cutOut ?? original;
  return (
    <View style={styles.pane}>
      {isMaking ? (
        <Working {...props} />
      ) : shown ? (
        <>
          <View style={styles.fill}>
            <Picture
              alt={props.prompt || t('imageGeneration.success.generated')}
              source={{ uri: shown.url }}
              contentFit="contain"
              style={StyleSheet.absoluteFill}
            />
            {isRemoving && <Removing style={StyleSheet.absoluteFill} />}
          </View>
          {!isRemoving && <Actions actions={actionsOf(shown)} />}
        </>
      ) : (
        <EmptyStudioResult icon="image-outline" title={emptyTitle} hint={emptyHint}>
          {windowHeight >= MIN_HEIGHT_FOR_EXAMPLES_PX && props.examples}
        </EmptyStudioResult>
      )}
    </View>
  );
}

/**
 * At a window height of 859 the empty pane shows only icon, title and hint; from 860 the examples
 * join them.
 */
const MIN_HEIGHT_FOR_EXAMPLES_PX = 860;

/**
 * Unlike the wide pane, this can show source and cut-out together, with the cut-out on top. With
 * no pictures it renders the hint around the examples, or nothing at all if there are no examples;
 * emptyTitle is not used here.
 */
function PhoneResults(props: Props) {
  const { original, cutOut, isMaking, isRemoving, size, actionsOf, onClose } = props;
  const { t } = useTranslation();
  if (isMaking) return <Working {...props} />;
  if (!original && !cutOut)
    return props.examples ? <EmptyStudioHint hint={props.emptyHint}>{props.examples}</EmptyStudioHint> : null;
  // Visible captions are needed only to tell two cards apart. A single card still carries its
  // caption in the alt text.
  const isPair = Boolean(original && cutOut);
  // The veil sits in an inner view that wraps just the picture, so it does not cover the caption
  // or the button row.
  const card = (picture: GeneratedPicture, caption: string) => {
    const actions = isRemoving ? [] : actionsOf(picture);
    return (
      <View key={picture.mediaId} style={styles.card}>
        {isPair && <Text style={styles.caption}>{caption}</Text>}
        <View style={styles.frame}>
          <View>
            <Picture
              alt={props.prompt ? `${caption}: ${props.prompt}` : caption}
              source={{ uri: picture.url }}
              contentFit={picture.isCutOut ? 'contain' : 'cover'}
              transition={300}
              style={[styles.picture, { aspectRatio: ratioOf(size ?? {}) }]}
            />
            {isRemoving && <Removing style={StyleSheet.absoluteFill} />}
          </View>
          {!isRemoving && (
            <PressableElement label={t('common.close')} onPress={() => onClose(picture)} style={styles.close}>
              <Ionicons aria-hidden name="close" size={20} color={palette.white} />
            </PressableElement>
          )}
          {actions.length > 0 && <Actions actions={actions} />}
        </View>
      </View>
    );
  };
  return (
    <View style={styles.cards}>
      {cutOut && card(cutOut, t('imageGeneration.backgroundRemoved'))}
      {original && card(original, t('imageGeneration.original'))}
    </View>
  );
}

/**
 * Draws a box in the shape of the coming picture. A draft fills it, slightly blurred, once there
 * is a URL; until then a glowing icon stands in. The size text depends on a truthy width, which is
 * also what makes the non-null assertions on size hold.
 */
function Working({ draftUrl, size }: Pick<Props, 'draftUrl' | 'size'>) {
  const { t } = useTranslation();
  return (
    <View style={styles.working}>
      <View style={[styles.place, { aspectRatio: ratioOf(size ?? {}) }]}>
        {draftUrl ? (
          <Picture
            source={{ uri: draftUrl }}
            blurRadius={2}
            contentFit="cover"
            transition={400}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <>
            <TransitionView style={[styles.glow, RUNNING_JOB_ANIMATION]} />
            <Ionicons aria-hidden name="image-outline" size={56} color={palette.blue[100]} />
          </>
        )}
      </View>
      <View role="status" style={styles.line}>
        <Spinner />
        <Text style={styles.text}>{t('imageGeneration.workingTheMagic')}</Text>
      </View>
      {Boolean(size?.width) && (
        <Text style={styles.size}>
          {size!.width}×{size!.height}
        </Text>
      )}
    </View>
  );
}

/**
 * Built once at module level, so renders share one style object. Working reads it only when
 * rendering, by which time the module has been evaluated.
 */
const RUNNING_JOB_ANIMATION = createKeyframeAnimationStyle({
  frames: { from: { opacity: 0.35 }, to: { opacity: 1 } },
  duration: 1600,
  pulses: true,
});

/**
 * The veil style only centres and darkens. The caller must pass the positioning, such as
 * absoluteFill, for it to lie over the picture.
 */
function Removing({ style }: { style: ComponentProps<typeof View>['style'] }) {
  const { t } = useTranslation();
  return (
    <View role="status" style={[styles.veil, style]}>
      <Spinner size="large" />
      <Text style={styles.text}>{t('imageGeneration.removingBackground')}</Text>
    </View>
  );
}

/**
 * Each button starts at 58 wide and may grow to 72. In a row 300 wide, five fit (5 × 58 = 290) and
 * grow to 60 each, while a sixth wraps to the next line.
 */
const Actions = ({ actions }: { actions: PictureAction[] }) => (
  <View style={styles.actions}>
    {actions.map(({ icon, label, onPress }) => (
      <PressableElement key={label} label={label} onPress={onPress} style={styles.action}>
        <Ionicons aria-hidden name={icon} size={20} color={palette.white} />
        <Text numberOfLines={2} style={styles.word}>
          {label}
        </Text>
      </PressableElement>
    ))}
  </View>
);

/**
 * The glow fades to the frame colour with 00 appended as its alpha, which requires that palette
 * entry to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  pane: { ...EMPTY_RESULT_STYLE, flex: 1, padding: 12 },
  fill: { flex: 1, overflow: 'hidden', borderRadius: 12 },
  size: { ...TEXT_SIZES[14], color: palette.whiteAlpha[60] },
  cards: { alignItems: 'center', gap: 10 },
  card: { width: '100%', maxWidth: 400, gap: 6 },
  caption: { ...TEXT_SIZES[14], color: palette.blue[100], textAlign: 'center' },
  frame: {
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1.5,
    borderColor: palette.blue[375],
    backgroundColor: palette.navy[650],
  },
  picture: { width: '100%', maxHeight: 500 },
  close: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
  veil: { alignItems: 'center', justifyContent: 'center', gap: 12, backgroundColor: palette.blackAlpha[60] },
  working: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 8 },
  place: {
    width: '60%',
    maxWidth: 300,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: palette.blueAlpha[45],
  },
  glow: {
    ...StyleSheet.absoluteFill,
    ...radialGradientStyle('circle at 50% 50%', palette.brandBlueAlpha[50], `${palette.navy[650]}00`),
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { ...TEXT_SIZES[15], color: palette.white },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingVertical: 8 },
  action: {
    flexBasis: 58,
    flexGrow: 1,
    maxWidth: 72,
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  word: { ...TEXT_SIZES[11], color: palette.whiteAlpha[80], textAlign: 'center' },
});
