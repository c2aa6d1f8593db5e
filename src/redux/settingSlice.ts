/*
 * Holds the user's preferences as one Redux slice, with the chat preferences nested under `chat`.
 * Most reducers come from small factories that take a field's key while the slice is being created
 * and return the reducer that runs on dispatch; some store the payload as it is, others turn it
 * into a strict boolean, a position or null, or a list without duplicates. Reducers write to Immer
 * drafts, so assignments here don't change the previous state. Ids of hero videos and hidden
 * storylines are kept in step with a map of titles and covers.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { AutoGenMode } from '@/types/chatSettings';
import { createStateFieldSetterFactory } from './setters';

interface Position {
  x: number;
  y: number;
}

interface RecordSnapshot {
  _id: string;
  title: string;
  coverUrl: string;
}

/** These preferences are stored on the device, and survive a restart and signing out. */
export interface SettingSliceState {
  /**
   * Whether mature content is shown. It follows the user's settings on the server, and is false for guests and after
   * signing out.
   */
  nsfw: boolean;
  agreedTerms: boolean;
  askedForReview: boolean;
  reviewLaterTimestamp: number | null;
  askedForDownload: boolean;
  pushPromptAnswered: boolean;
  installBadgeDismissed: boolean;
  /**
   * True if the user has begun a story. The home page then reserves space for the "continue" card before that story has
   * loaded.
   */
  hasStoryUnderWay: boolean;
  /** With low-data mode, animated pictures and videos load only when the user taps them. */
  lowDataMode: boolean;
  lowDataModeAutoSet: boolean;
  lowDataModeAutoSetVersion: number;
  watchedVisualNovels: string[];
  /**
   * The reducers keep each id once, in the order of adding, and give it an entry in
   * `watchedHeroVideoSnapshots`; the two fields must change together.
   */
  watchedHeroVideos: string[];
  watchedHeroVideoSnapshots: Record<string, RecordSnapshot>;
  hiddenStorylineIds: string[];
  hiddenStorylineSnapshots: Record<string, RecordSnapshot>;
  hiddenTags: string[];
  hiddenCategories: string[];
  /** Null means no filter. */
  targetAudienceFilter: string[] | null;
  currencyNoteDismissed: boolean;
  sidebarCollapsed: boolean;
  /** From 0 to 1. */
  musicVolume: number;
  musicBallDisabled: boolean;
  musicBallPosition: Position | null;
  musicBarMinimized: boolean;
  musicBarDesktopPosition: Position | null;
  chatTutorialSeen: boolean;
  chat: ChatPreferences;
}

/**
 * The optional fields have no entry in `initialSettings`, so they are undefined until an action or
 * restored settings supply them. A reader has to count undefined as not set.
 */
interface ChatPreferences {
  disableLocalStreaming: boolean;
  fontSize: number;
  backgroundOpacity: number;
  /** Speed at which new text appears, in words per minute. */
  streamingSpeed: number;
  disableHidePreviousMessages: boolean;
  sendOnEnter: boolean;
  settingsHeaderCollapsed: boolean;
  /** Null means yes. */
  autoScrollToBottom: boolean | null;
  /** Null means yes. */
  alwaysShowSettings: boolean | null;
  showCachingInfo: boolean;
  enableHaptics: boolean;
  mangaWarningAccepted: boolean;
  ttsWarningAccepted: boolean;
  lightNovelWarningAccepted: boolean;
  videoSceneWarningAccepted: boolean;
  visualNovelWarningAccepted: boolean;
  autoGenWarningAccepted: boolean;
  stopChargeWarningAccepted: boolean;
  stopDirectDiscard: boolean;
  disabledAutoGenModes: AutoGenMode[];
  hideInputShortcuts: boolean;
  showThinkingPreview: boolean;
  /**
   * Resetting one colour through `setChatTextColor` removes its key instead of storing an empty
   * text.
   */
  textColors: Record<string, string>;
  backgroundColor: string | null;
  musicWarningAccepted?: boolean;
  /** True if the user doesn't want to pay for illustrations that the storyteller requests. */
  commissionsRefused?: boolean;
  videoAutoGenWarningAccepted?: boolean;
  disableParallax?: boolean;
  hideChooseDestiny?: boolean;
  autoExpandThinking?: boolean;
  showToolCallsDebug?: boolean;
  autoExpandToolCalls?: boolean;
}

/**
 * The slice starts from these values, and the store also passes them to `mergeStoredPreferences`
 * when it restores saved settings. A new required field needs a default here.
 */
export const initialSettings: SettingSliceState = {
  nsfw: false,
  agreedTerms: false,
  askedForReview: false,
  reviewLaterTimestamp: null,
  askedForDownload: false,
  pushPromptAnswered: false,
  installBadgeDismissed: false,
  hasStoryUnderWay: false,
  lowDataMode: false,
  lowDataModeAutoSet: false,
  lowDataModeAutoSetVersion: 0,
  watchedVisualNovels: [],
  watchedHeroVideos: [],
  watchedHeroVideoSnapshots: {},
  hiddenStorylineIds: [],
  hiddenStorylineSnapshots: {},
  hiddenTags: [],
  hiddenCategories: [],
  targetAudienceFilter: null,
  currencyNoteDismissed: false,
  sidebarCollapsed: false,
  musicVolume: 1,
  musicBallDisabled: false,
  musicBallPosition: null,
  musicBarMinimized: false,
  musicBarDesktopPosition: null,
  chatTutorialSeen: false,
  chat: {
    fontSize: TEXT_SIZES[18].fontSize,
    disableLocalStreaming: false,
    backgroundOpacity: 1,
    streamingSpeed: 800,
    disableHidePreviousMessages: false,
    sendOnEnter: false,
    settingsHeaderCollapsed: false,
    autoScrollToBottom: null,
    alwaysShowSettings: null,
    showCachingInfo: false,
    enableHaptics: false,
    mangaWarningAccepted: false,
    ttsWarningAccepted: false,
    lightNovelWarningAccepted: false,
    videoSceneWarningAccepted: false,
    visualNovelWarningAccepted: false,
    autoGenWarningAccepted: false,
    stopChargeWarningAccepted: false,
    stopDirectDiscard: false,
    disabledAutoGenModes: [],
    hideInputShortcuts: false,
    showThinkingPreview: false,
    textColors: {},
    backgroundColor: null,
  },
};

/**
 * Collects the keys whose field can hold the given type. For boolean that includes `boolean |
 * null` and optional fields, such as `autoScrollToBottom` and `commissionsRefused`, but not
 * `fontSize`. The `-?` keeps undefined out of the resulting union of keys.
 */
type KeyOf<State, Type> = { [Key in keyof State]-?: Type extends State[Key] ? Key : never }[keyof State];
/**
 * The payload may be left out, which the flag reducers store as false. To set a flag, true has to
 * be passed.
 */
type Flag = PayloadAction<boolean | undefined>;

const set = createStateFieldSetterFactory<SettingSliceState>();
const flag =
  (key: KeyOf<SettingSliceState, boolean>) =>
  (state: SettingSliceState, { payload }: Flag) => {
    state[key] = Boolean(payload);
  };
const position =
  (key: 'musicBallPosition' | 'musicBarDesktopPosition') =>
  (state: SettingSliceState, { payload }: PayloadAction<Position | null | undefined>) => {
    // Tests the object, not its coordinates, so `{ x: 0, y: 0 }` is kept and just a missing
    // position becomes null.
    state[key] = payload || null;
  };
const setChat =
  <Key extends keyof ChatPreferences>(key: Key) =>
  (state: SettingSliceState, { payload }: PayloadAction<ChatPreferences[Key]>) => {
    state.chat[key] = payload;
  };
const flagChat =
  (key: KeyOf<ChatPreferences, boolean>) =>
  (state: SettingSliceState, { payload }: Flag) => {
    state.chat[key] = Boolean(payload);
  };

/**
 * Lists of bare strings. The lists with snapshots are left out, so that the compiler stops `addTo`
 * and `removeFrom` from changing them without their snapshots.
 */
type ListKey = 'watchedVisualNovels' | 'hiddenTags' | 'hiddenCategories';
const addTo =
  (key: ListKey) =>
  (state: SettingSliceState, { payload }: PayloadAction<string>) => {
    if (payload) state[key] = withEntry(state[key], payload);
  };
const removeFrom =
  (key: ListKey) =>
  (state: SettingSliceState, { payload }: PayloadAction<string>) => {
    state[key] = without(state[key], payload);
  };

type RecordPayload = PayloadAction<string | { _id: string; title?: string; coverUrl?: string }>;
/**
 * Makes the two reducers for a list of ids and its snapshot map. Both fields are changed within
 * the same action, so subscribers don't see one changed without the other. A bare id and a full
 * record end in the same stored form.
 */
const recordList = (list: 'watchedHeroVideos' | 'hiddenStorylineIds', snapshots: SnapshotKey) => ({
  add: (state: SettingSliceState, { payload }: RecordPayload) => {
    const record = typeof payload === 'string' ? { _id: payload } : payload;
    // Optional chaining covers a null payload, which passes through the line above because its
    // type is 'object'. An empty id is skipped too.
    if (!record?._id) return;
    // An id that arrives as a number is stored as text; `remove` converts in the same way, so that
    // both find the same entry.
    const _id = String(record._id);
    state[list] = withEntry(state[list], _id);
    // Replaces the whole snapshot, even if the id was listed before, so the last add decides the
    // title and cover. Adding 'a' and then `{ _id: 'a', title: 'A' }` leaves one id with title 'A'
    // and an empty cover.
    state[snapshots][_id] = { _id, title: record.title || '', coverUrl: record.coverUrl || '' };
  },
  remove: (state: SettingSliceState, { payload }: PayloadAction<string>) => {
    state[list] = without(state[list], String(payload));
    delete state[snapshots][String(payload)];
  },
});
type SnapshotKey = 'watchedHeroVideoSnapshots' | 'hiddenStorylineSnapshots';

/**
 * Returns the very same list when the entry is present, so a repeated add causes no change;
 * otherwise a copy with the entry at the end.
 */
const withEntry = <T>(list: T[], entry: T) => (list.includes(entry) ? list : [...list, entry]);
const without = <T>(list: T[], entry: T) => list.filter(other => other !== entry);

/**
 * The types would accept a list with the other list's snapshot map, so the right pairing rests on
 * these two calls.
 */
const heroVideos = recordList('watchedHeroVideos', 'watchedHeroVideoSnapshots');
const hiddenStorylines = recordList('hiddenStorylineIds', 'hiddenStorylineSnapshots');

/**
 * True while the user refuses commissions and hasn't accepted the light novel warning.
 * `commissionsRefused` may be undefined, which counts as not refused, so with the defaults the
 * result is false. Takes the root state, or any object with a suitable `setting` member.
 */
export const needsIllustrationPriceConsent = ({ setting: { chat } }: { setting: SettingSliceState }) =>
  Boolean(chat.commissionsRefused) && !chat.lightNovelWarningAccepted;

/**
 * Each reducer's name becomes part of its action type, such as 'setting/setLowDataMode'. Code that
 * dispatches the type as text, as the store test does, breaks if a reducer is renamed.
 */
const settingSlice = createSlice({
  name: 'setting',
  initialState: initialSettings,
  reducers: {
    setNSFW: set('nsfw'),
    setAgreedTerms: set('agreedTerms'),
    setAskedForReview: set('askedForReview'),
    setReviewLaterTimestamp: set('reviewLaterTimestamp'),
    setAskedForDownload: set('askedForDownload'),
    setPushPromptAnswered: flag('pushPromptAnswered'),
    setInstallBadgeDismissed: flag('installBadgeDismissed'),
    setHasStoryUnderWay: flag('hasStoryUnderWay'),
    setLowDataMode: set('lowDataMode'),
    setLowDataModeAutoSet: set('lowDataModeAutoSet'),
    setLowDataModeAutoSetVersion: set('lowDataModeAutoSetVersion'),
    setMusicVolume: set('musicVolume'),
    setMusicBallDisabled: flag('musicBallDisabled'),
    setMusicBallPosition: position('musicBallPosition'),
    setMusicBarMinimized: flag('musicBarMinimized'),
    setMusicBarDesktopPosition: position('musicBarDesktopPosition'),
    setSidebarCollapsed: set('sidebarCollapsed'),
    toggleSidebarCollapsed: state => {
      state.sidebarCollapsed = !state.sidebarCollapsed;
    },
    setChatTutorialSeen: flag('chatTutorialSeen'),
    setCurrencyNoteDismissed: set('currencyNoteDismissed'),

    setTargetAudienceFilter: set('targetAudienceFilter'),
    setGenderPreference: (state, { payload }: PayloadAction<string | null | undefined>) => {
      // Replaces the complete filter, including entries added by toggling. No preference gives an
      // empty list and not null, so it can be told from the default.
      state.targetAudienceFilter = payload ? [payload] : [];
    },
    toggleTargetAudienceFilter: (state, { payload }: PayloadAction<string>) => {
      // Null, the default, is treated as an empty list. Toggling 'male' gives `['male']`, and
      // toggling it again gives `[]`, not null. The value 'all' is an ordinary entry that doesn't
      // push out the others.
      const audiences = state.targetAudienceFilter ?? [];
      state.targetAudienceFilter = audiences.includes(payload) ? without(audiences, payload) : [...audiences, payload];
    },

    markVisualNovelWatched: addTo('watchedVisualNovels'),
    markHeroVideoWatched: heroVideos.add,
    unmarkHeroVideoWatched: heroVideos.remove,
    clearAllWatchedHeroVideos: state => {
      state.watchedHeroVideos = [];
      state.watchedHeroVideoSnapshots = {};
    },
    addHiddenStoryline: hiddenStorylines.add,
    removeHiddenStoryline: hiddenStorylines.remove,
    addHiddenTag: addTo('hiddenTags'),
    removeHiddenTag: removeFrom('hiddenTags'),
    addHiddenCategory: addTo('hiddenCategories'),
    removeHiddenCategory: removeFrom('hiddenCategories'),
    // Covers storylines, tags and categories; the audience filter and the watched lists stay.
    clearAllHidden: state => {
      state.hiddenStorylineIds = [];
      state.hiddenStorylineSnapshots = {};
      state.hiddenTags = [];
      state.hiddenCategories = [];
    },

    setDisableLocalStreaming: setChat('disableLocalStreaming'),
    setFontSize: setChat('fontSize'),
    setBackgroundOpacity: setChat('backgroundOpacity'),
    setStreamingSpeed: setChat('streamingSpeed'),
    setEnableHaptics: setChat('enableHaptics'),
    setMangaWarningAccepted: setChat('mangaWarningAccepted'),
    setTtsWarningAccepted: flagChat('ttsWarningAccepted'),
    setMusicWarningAccepted: flagChat('musicWarningAccepted'),
    setCommissionsRefused: flagChat('commissionsRefused'),
    setVideoAutoGenWarningAccepted: flagChat('videoAutoGenWarningAccepted'),
    setLightNovelWarningAccepted: flagChat('lightNovelWarningAccepted'),
    setVideoSceneWarningAccepted: flagChat('videoSceneWarningAccepted'),
    setVisualNovelWarningAccepted: flagChat('visualNovelWarningAccepted'),
    setAutoGenWarningAccepted: flagChat('autoGenWarningAccepted'),
    setStopChargeWarningAccepted: flagChat('stopChargeWarningAccepted'),
    setStopDirectDiscard: flagChat('stopDirectDiscard'),
    setHideInputShortcuts: flagChat('hideInputShortcuts'),
    setShowThinkingPreview: flagChat('showThinkingPreview'),
    setDisableParallax: setChat('disableParallax'),
    setHideChooseDestiny: setChat('hideChooseDestiny'),
    setAlwaysShowSettings: setChat('alwaysShowSettings'),
    setDisableHidePreviousMessages: setChat('disableHidePreviousMessages'),
    setSendOnEnter: setChat('sendOnEnter'),
    setSettingsHeaderCollapsed: setChat('settingsHeaderCollapsed'),
    setAutoScrollToBottom: setChat('autoScrollToBottom'),
    setShowCachingInfo: setChat('showCachingInfo'),
    setAutoExpandThinking: setChat('autoExpandThinking'),
    setShowToolCallsDebug: setChat('showToolCallsDebug'),
    setAutoExpandToolCalls: setChat('autoExpandToolCalls'),
    setChatBackgroundColor: (state, { payload }: PayloadAction<string | null | undefined>) => {
      state.chat.backgroundColor = payload || null;
    },
    setChatTextColors: (state, { payload }: PayloadAction<Record<string, string> | null | undefined>) => {
      // Replaces the whole map. The fallback to an empty object matters because `setChatTextColor`
      // writes into the map without checking that it exists.
      state.chat.textColors = payload || {};
    },
    setChatTextColor: (state, { payload }: PayloadAction<{ key: string; color?: string | null }>) => {
      if (!payload.key) return;
      // A colour that is empty, null or left out resets that key alone; other keys keep their
      // colours.
      if (payload.color) state.chat.textColors[payload.key] = payload.color;
      else delete state.chat.textColors[payload.key];
    },
    // Takes `chat` out of the draft and assigns to a field of it. Assigning to `chat` itself would
    // change just the local variable.
    setAutoGenModeDisabled: ({ chat }, { payload }: PayloadAction<{ mode: AutoGenMode; disabled: boolean }>) => {
      const change = payload.disabled ? withEntry : without;
      chat.disabledAutoGenModes = change(chat.disabledAutoGenModes, payload.mode);
    },
  },
});

/**
 * `setCommissionsRefused` is exported as `setIllustrationsRefused`; its action type remains
 * 'setting/setCommissionsRefused'.
 */
export const {
  setNSFW,
  setAgreedTerms,
  setAskedForReview,
  setReviewLaterTimestamp,
  setAskedForDownload,
  setPushPromptAnswered,
  setInstallBadgeDismissed,
  setHasStoryUnderWay,
  setLowDataMode,
  setLowDataModeAutoSet,
  setLowDataModeAutoSetVersion,
  setMusicVolume,
  setMusicBallDisabled,
  setMusicBallPosition,
  setMusicBarMinimized,
  setMusicBarDesktopPosition,
  setSidebarCollapsed,
  toggleSidebarCollapsed,
  setChatTutorialSeen,
  setCurrencyNoteDismissed,
  setTargetAudienceFilter,
  setGenderPreference,
  toggleTargetAudienceFilter,
  markVisualNovelWatched,
  markHeroVideoWatched,
  unmarkHeroVideoWatched,
  clearAllWatchedHeroVideos,
  addHiddenStoryline,
  removeHiddenStoryline,
  addHiddenTag,
  removeHiddenTag,
  addHiddenCategory,
  removeHiddenCategory,
  clearAllHidden,
  setDisableLocalStreaming,
  setFontSize,
  setBackgroundOpacity,
  setStreamingSpeed,
  setEnableHaptics,
  setMangaWarningAccepted,
  setTtsWarningAccepted,
  setMusicWarningAccepted,
  setCommissionsRefused: setIllustrationsRefused,
  setVideoAutoGenWarningAccepted,
  setLightNovelWarningAccepted,
  setVideoSceneWarningAccepted,
  setVisualNovelWarningAccepted,
  setAutoGenWarningAccepted,
  setStopChargeWarningAccepted,
  setStopDirectDiscard,
  setHideInputShortcuts,
  setShowThinkingPreview,
  setDisableParallax,
  setHideChooseDestiny,
  setAlwaysShowSettings,
  setDisableHidePreviousMessages,
  setSendOnEnter,
  setSettingsHeaderCollapsed,
  setAutoScrollToBottom,
  setShowCachingInfo,
  setAutoExpandThinking,
  setShowToolCallsDebug,
  setAutoExpandToolCalls,
  setChatBackgroundColor,
  setChatTextColors,
  setChatTextColor,
  setAutoGenModeDisabled,
} = settingSlice.actions;
export default settingSlice.reducer;
