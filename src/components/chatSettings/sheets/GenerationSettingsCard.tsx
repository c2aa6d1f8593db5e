/*
 * Draws the collapsible card where the generation settings of a chat, or of new chats, are edited.
 * The card decides which sections apply to the prompt version, the model and the mode, and hands
 * them one shared bundle of props. No setting is held in local state: a section works out the
 * value to show from the settings it receives and sends back a patch with just the keys that
 * change. What is shown can therefore differ from what is stored, as when a free model shows short
 * replies whatever the user chose before. Titles and tooltips come from a small hook whose keys
 * are checked against the English locale.
 */
import { useTranslation } from 'react-i18next';
import type { MainSectionProps } from '@/components/chatSettings/main/mainSettingProps';
import { Card } from '@/components/kit/form/Card';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { EditInput } from '@/components/kit/form/EditInput';
import { formatNumber } from '@/helpers/text/format';
import type texts from '@/locales/en.json';
import { useAppSelector } from '@/redux/store';
import { getActivePersona, listPlayablePersonas } from '@/services/chat/people/personas';
import type { ChatSettings } from '@/types/chatSettings';
import {
  formatReplyTokenLimit,
  formatTemperature,
  hasUnlimitedReplyLength,
  isReasoningEnabled,
  parseTypedTokenLimit,
} from './generationRules';

/**
 * Stands in when the model lists no efforts of its own, or an empty list.
 */
const EFFORTS = ['minimal', 'low', 'medium', 'high'];

/**
 * Carries two models on purpose. Sections that read chatModel drop the model's restrictions while
 * defaults are edited, and those that read model keep them.
 */
type Row = Pick<MainSectionProps, 'settings' | 'model'> & {
  /** The chat's model; missing while the user edits the settings for new chats. */
  chatModel: MainSectionProps['model'];
  /**
   * Takes just the keys that change, so a section must name every setting it wants altered
   * together in one patch.
   */
  onChange: (patch: Partial<ChatSettings>) => void;
};

/**
 * Reasoning needs a reasoning model that is not free. The cache section tests chatModel, so it
 * stays hidden while defaults are edited, and the context limit is left out then too because it
 * belongs to one chat's model.
 */
export function GenerationSettingsCard(props: MainSectionProps) {
  const { t } = useTranslation();
  const { chatInfo, settings, model, defaultsMode, onSettingsUpdate } = props;
  const row: Row = {
    settings,
    model,
    chatModel: defaultsMode ? null : model,
    // The result of the update is discarded, so the controls do not wait for it and the sections
    // see a plain callback.
    onChange: patch => void onSettingsUpdate(patch),
  };
  return (
    <Card
      collapsible
      startsOpen={props.chatSettingsExpandedByDefault ?? false}
      title={t('chatSettings.chatSettings.title')}
      description={t('chatSettings.chatSettings.description')}
    >
      {settings.promptVersion === 2 && <Roles {...row} chatInfo={chatInfo} />}
      <Length {...row} />
      {model?.reasoningModel && !model.free && <Reasoning {...row} />}
      {row.chatModel?.modelProvider === 'anthropic' && <Cache {...row} />}
      <Media {...row} hasMusic={Boolean(chatInfo?.storylineSnapshot?._musicPlaylistIds?.length)} />
      {!defaultsMode && <ContextLimit {...props} onChange={row.onChange} />}
    </Card>
  );
}

/**
 * Taken from the English texts, so a key that is missing there fails to compile.
 */
type Word = keyof typeof texts.chatSettings.chatSettings;
/**
 * Keeps just the keys that also have a text with "Description" added. A key such as "temperature"
 * qualifies through "temperatureDescription"; the others become never and drop out of the union.
 */
type Explained = { [Key in Word]: `${Key}Description` extends Word ? Key : never }[Word];

/**
 * Gives the sections their texts in the shapes the choice buttons take, so that they can be spread
 * straight into the props.
 */
function useWords() {
  const { t } = useTranslation();
  const word = (key: Word) => t(`chatSettings.chatSettings.${key}`);
  // Pairs a key with its title and keeps the key's literal type, so onChange receives 'low' or
  // 'high' and not a bare string. wordOf bridges the two names: 'low' is stored, while its title
  // is looked up under 'temp_low'.
  const named = <Key extends string>(keys: readonly Key[], wordOf: (key: Key) => Word) =>
    keys.map(key => ({ key, title: word(wordOf(key)) }));
  return {
    word,
    named,
    // Accepts Explained keys only, which is what guarantees that the tooltip text exists.
    words: (key: Explained) => ({ title: word(key), tooltip: word(`${key}Description`) }),
    onOff: [
      { key: false, title: word('off') },
      { key: true, title: word('on') },
    ],
  };
}

/**
 * These values double as locale keys, which is why they are passed through named unchanged.
 */
const ACTORS = ['control', 'no-control'] as const;

/**
 * Choosing 'control' for the AI also sets continueBehavior to 'control' in the same patch and
 * locks the second control. Going back to 'no-control' unlocks it but does not restore an earlier
 * choice.
 */
function Roles({ settings, onChange, chatInfo }: Row & Pick<MainSectionProps, 'chatInfo'>) {
  const { word, words, named } = useWords();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // The defaults replace undefined but not null. The perspective has no default, because having
  // none selected is a valid state.
  const { aiControlBehavior = 'no-control', continueBehavior = 'control', perspective } = settings;
  const isControlled = aiControlBehavior === 'control';
  // True when several personas are allowed and the user's active one is not the first playable
  // one. If neither persona is found, both ids are undefined and equal, so the user does not count
  // as a guest.
  const isGuestRole =
    chatInfo?.multiPersona === true &&
    getActivePersona(chatInfo, userId)?._id !== listPlayablePersonas(chatInfo)[0]?._id;
  // A guest sees '3rd' selected with the other two choices disabled, whatever perspective is
  // stored. Picking the perspective that is already stored sends null, which clears it.
  return (
    <>
      <SingleChoiceButtons
        {...words('aiControlBehavior')}
        options={named(ACTORS, key => key)}
        value={aiControlBehavior}
        onChange={next =>
          onChange({ aiControlBehavior: next, ...(next === 'control' && { continueBehavior: 'control' }) })
        }
      />
      <SingleChoiceButtons
        {...words('continueBehavior')}
        options={named(ACTORS, key => key)}
        value={continueBehavior}
        disabled={isControlled}
        onChange={next => onChange({ continueBehavior: next })}
      />
      <SingleChoiceButtons
        {...words('perspective')}
        options={named(['1st', '2nd', '3rd'] as const, key => `perspective_${key}`).map(option => ({
          ...option,
          disabled: isGuestRole && option.key !== '3rd',
        }))}
        value={isGuestRole ? '3rd' : perspective}
        onChange={next => onChange({ perspective: next === perspective ? null : next })}
        note={isGuestRole ? word('perspectiveNonProtagonistNote') : undefined}
      />
    </>
  );
}

/**
 * For a free model the length shows as 'short' and the token limit as 'capped', but neither is
 * written to the settings, so the stored choices reappear once another model is used.
 */
function Length({ settings, chatModel, onChange }: Row) {
  const { t } = useTranslation();
  const { word, words, named } = useWords();
  const { temperature = 'medium', responseLength = 'medium', responseTokenLimit = 'capped' } = settings;
  const isFree = Boolean(chatModel?.free);
  // The free check comes first, so a free model is never treated as open-ended even if the rule
  // would say so.
  const isOpenEnded = !isFree && hasUnlimitedReplyLength(chatModel, settings);
  // For the token limit, free wins over open-ended, and open-ended wins over the stored value.
  // With a stored 'capped' and an open-ended model, the control shows 'max', is locked and carries
  // the warning; with a stored 'high' it carries the warning but stays editable, unless the model
  // is open-ended.
  return (
    <>
      <SingleChoiceButtons
        {...words('temperature')}
        badge={formatTemperature(temperature)}
        options={named(['low', 'medium', 'high', 'max'] as const, key => `temp_${key}`)}
        value={temperature}
        onChange={next => onChange({ temperature: next })}
        note={temperature === 'max' ? word('temperatureMaxWarning') : undefined}
      />
      <SingleChoiceButtons
        {...words('responseLength')}
        options={named(['short', 'medium', 'long'] as const, key => key).map(option => ({
          ...option,
          disabled: isFree && option.key !== 'short',
        }))}
        value={isFree ? 'short' : responseLength}
        onChange={next => !isFree && onChange({ responseLength: next })}
        note={isFree ? word('freeModelShort') : undefined}
      />
      <SingleChoiceButtons
        {...words('responseTokenLimit')}
        badge={`${formatReplyTokenLimit(chatModel, settings)} ${t('chatSettings.main.tokensLabel')}`}
        options={named(['capped', 'high', 'max'] as const, key => `responseTokenLimit_${key}`)}
        value={isFree ? 'capped' : isOpenEnded ? 'max' : responseTokenLimit}
        disabled={isFree || isOpenEnded}
        onChange={next => onChange({ responseTokenLimit: next })}
        note={
          !isFree && (isOpenEnded || responseTokenLimit !== 'capped') ? word('responseTokenLimitMaxWarning') : undefined
        }
      />
    </>
  );
}

/**
 * Reads model and not chatModel, so a model's reasoning limits also hold while defaults are
 * edited.
 */
function Reasoning({ settings, model, onChange }: Row) {
  const { t } = useTranslation();
  const { word, words, onOff } = useWords();
  // Without reasoningOptions all four are undefined: the switch is locked and the note says so,
  // but the token note stays away because it requires an explicit false.
  const { toggleable, maxTokenAdjustable, effortAdjustable, efforts } = model?.reasoningOptions ?? {};
  // Asks the shared rule instead of reading settings.reasoning, since the model has a say in
  // whether reasoning is on.
  const isOn = isReasoningEnabled(model, settings);
  // Entries that do not apply are false and are filtered out before joining, so both notes can
  // appear together, separated by a space.
  const notes = [
    !toggleable && word('reasoningNotToggleable'),
    isOn && maxTokenAdjustable === false && word('reasoningMaxTokenNotSupported'),
  ];
  // The effort's own key is the fallback title, so an effort that a model lists but the locale
  // lacks still shows a readable label.
  return (
    <>
      <SingleChoiceButtons
        {...words('reasoning')}
        options={onOff}
        value={isOn}
        disabled={!toggleable}
        onChange={reasoning => onChange({ reasoning })}
        note={notes.filter(Boolean).join(' ')}
      />
      {isOn && (
        <SingleChoiceButtons
          {...words('reasoningEffort')}
          options={(efforts?.length ? efforts : EFFORTS).map(key => ({
            key,
            title: t(`chatSettings.chatSettings.reasoningEffort_${key}`, key),
          }))}
          value={settings.reasoningEffort}
          disabled={!effortAdjustable}
          onChange={reasoningEffort => onChange({ reasoningEffort })}
          note={effortAdjustable ? undefined : word('modelNotSupported')}
        />
      )}
    </>
  );
}

/**
 * An unset expiry shows as '5min'; the extra note appears just for '1hr'.
 */
function Cache({ settings: { cacheExpiryTime = '5min' }, onChange }: Row) {
  const { word, words, named } = useWords();
  return (
    <SingleChoiceButtons
      {...words('cacheExpiryTime')}
      options={named(['5min', '1hr'] as const, key => key)}
      value={cacheExpiryTime}
      onChange={next => onChange({ cacheExpiryTime: next })}
      note={cacheExpiryTime === '1hr' ? word('cacheExpiry1hrNote') : undefined}
    />
  );
}

/** If the storyteller picks the pictures, it also picks the music. */
function Media({ settings, onChange, hasMusic }: Row & { hasMusic: boolean }) {
  const { word, words, onOff } = useWords();
  // The settings store the negative, so a missing flag means the picker is on. Both switches here
  // invert the value when reading it and again when writing it.
  const picks = !settings.disableMediaPicker;
  // With the picker off, music shows as off and is locked, but disableStoryMusic is left
  // untouched. Turning the picker on again therefore brings back the earlier music choice.
  return (
    <>
      <SingleChoiceButtons
        {...words('aiMediaPicker')}
        options={onOff}
        value={picks}
        onChange={isOn => onChange({ disableMediaPicker: !isOn })}
      />
      {hasMusic && (
        <SingleChoiceButtons
          title={word('storyMusic')}
          tooltip={word(picks ? 'storyMusicDescription' : 'storyMusicNeedsPicker')}
          options={onOff}
          value={picks && !settings.disableStoryMusic}
          disabled={!picks}
          onChange={isOn => onChange({ disableStoryMusic: !isOn })}
        />
      )}
    </>
  );
}

/** The limit is saved with every digit, because it would be lost if the user closed the settings while typing. */
function ContextLimit({ model, limitText, onLimitText, onChange }: MainSectionProps & Pick<Row, 'onChange'>) {
  const { word, words } = useWords();
  // Falls to 0 when the model or its limit is unknown, and that 0 is then also what the badge
  // shows.
  const max = model?.contextLimit ?? 0;
  // A null from the parser rejects the keystroke: neither the visible text nor the setting
  // changes. Otherwise both are updated together, so "8000" is shown as typed and saved as 8000,
  // while a cleared field saves null and so removes the override.
  const type = (text: string) => {
    const digits = parseTypedTokenLimit(text, max);
    if (digits === null) return;
    onLimitText(digits);
    onChange({ contextLimitOverride: digits ? Number(digits) : null });
  };
  const limit = `${word('maxLimit')}: ${formatNumber(max)}`;
  return (
    <EditInput
      {...words('contextLimitOverride')}
      badge={limit}
      value={limitText}
      onChangeText={type}
      inputProps={{ inputMode: 'numeric', placeholder: limit }}
    />
  );
}
