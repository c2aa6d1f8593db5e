/*
 * Pairs a switch for an automatic picture step with the image model that the step uses and its
 * price. The general switch reads and writes whichever setting key it is given, and passes the
 * adapter on to the model field below it. A second component builds on it: it looks up the keys
 * and default for a medium and renders the two character switches from them.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { GlyphIcon } from '@/components/kit/Glyph';
import { palette } from '@/constants/palette';
import type { AdaptationModelKey } from '@/helpers/story/adaptationModels';
import { getIllustrationPrice } from '@/helpers/story/adaptationPrices';
import type { ChatSettings } from '@/types/chatSettings';
import type { Glyph } from '@/types/glyph';
import type { AdaptationSectionProps } from './adaptationSettingsContext';
import { ModelField } from './ModelField';

interface Props extends AdaptationSectionProps {
  /** Last part of the translation keys. */
  name: `${'Create' | 'Edit'}${'Background' | 'Characters'}` | 'CreateAppearances';
  /**
   * Key of the boolean that the switch reads and writes. The read casts the value, so the type
   * doesn't stop a key with another kind of value from being passed.
   */
  setting: keyof ChatSettings & string;
  /**
   * Selects both the model choice shown under the switch and the price calculated for it, so the
   * two always concern the same step.
   */
  adapter: AdaptationModelKey;
  per: 'perImage' | 'perEdit' | 'perImageEdit';
  isRecommended: boolean;
  icon?: Glyph;
  /** Default until the player changes the switch. */
  usually?: boolean;
}

export function AutoPictureSwitch({
  desk: context,
  name,
  setting,
  adapter,
  per,
  isRecommended,
  icon,
  usually = false,
}: Props) {
  const { t } = useTranslation();
  // A stored false wins over a default of true, because ?? falls back only on null or undefined.
  // With usually true, an unset value gives on and a stored false gives off.
  const isOn = ((context.settings[setting] as boolean | undefined) ?? usually) === true;
  return (
    <View style={styles.row}>
      <EditSwitch
        icon={icon && <GlyphIcon glyph={icon} size={22} color={palette.blue[100]} />}
        title={t(`chatSettings.playMode.auto${name}`)}
        badge={t(`chatSettings.playMode.${isRecommended ? 'recommended' : 'optional'}`)}
        tooltip={t(`chatSettings.playMode.auto${name}Description`)}
        value={isOn}
        onValueChange={value => context.change({ [setting]: value })}
      />
      <ModelField
        desk={context}
        kind="image"
        adapter={adapter}
        price={() => getIllustrationPrice(context.lists.image.models, adapter, context.settings)}
        per={t(`chatSettings.playMode.${per}`)}
      />
    </View>
  );
}

/**
 * Each medium has its own pair of switch settings and one default for both. The edit key belongs
 * to the switch that is named CreateAppearances.
 */
const CAST = {
  manga: { create: 'mangaAutoCreateCharacter', edit: 'mangaAutoEditCharacter', usually: true },
  lightNovel: { create: 'lightNovelAutoCreateCharacter', edit: 'lightNovelAutoEditCharacter', usually: false },
  video: { create: 'videoAutoCreateCharacter', edit: 'videoAutoEditCharacter', usually: true },
} as const;

/**
 * The adapters are the same for each medium, so the switches are stored per medium but a model
 * picked here applies to the other media too.
 */
export function CharacterPictureSwitches({
  desk: context,
  medium,
}: AdaptationSectionProps & { medium: keyof typeof CAST }) {
  const { create, edit, usually } = CAST[medium];
  // One flag drives both the default and the badge: manga starts on and is marked recommended,
  // while lightNovel starts off and is marked optional.
  const shared = { desk: context, usually, isRecommended: usually };
  return (
    <>
      <AutoPictureSwitch
        {...shared}
        name="CreateCharacters"
        icon={['community', 'account-plus']}
        setting={create}
        adapter="newCharacter"
        per="perImage"
      />
      <AutoPictureSwitch
        {...shared}
        name="CreateAppearances"
        icon={['community', 'account-edit']}
        setting={edit}
        adapter="otherLook"
        per="perImageEdit"
      />
    </>
  );
}

const styles = StyleSheet.create({ row: { gap: 12 } });
