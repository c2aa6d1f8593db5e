/*
 * Holds the state of the app's dialogs, prompts, messages, notification counts and summary
 * progress. Many reducers just store a field, built by `set` or `visible`; the written-out ones
 * keep related fields in step, for example the sign-in and password dialogs. Progress is started
 * with a `set…` action, changed with `update…` and cleared with `reset…`. A matcher also reacts to
 * the session actions of `authSlice`. Changes are written directly to `state`, which Redux Toolkit
 * turns into a new state through Immer.
 */
import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type {
  ConfirmationRequest,
  ModalRequest,
  SelectionRequest,
  SettingsFocus,
  Snackbar,
  ToastRequest,
} from '@/types/requests';
import { markSessionEndedRemotely, setCurrentUser } from './authSlice';
import { createStateFieldSetterFactory } from './setters';

export interface AppSliceState {
  /**
   * An object means loading as well, with a text to go with it.
   */
  loading: boolean | { message: string };
  modal: ModalRequest | null | false;
  confirmation: ConfirmationRequest | null;
  selection: SelectionRequest | null;
  authModalVisible: boolean;
  /** View of the sign-in dialog; null opens its first view, with the social accounts. */
  authModalMode: AuthModalMode | null;
  /**
   * Shared by the sign-in and password dialogs, so that the address needn't be typed again.
   */
  authModalEmail: string | null;
  forgotPasswordModalVisible: boolean;
  bindAccountModalVisible: boolean;
  /** Checks that the server requires before it accepts more requests; each has its own dialog. */
  demands: Record<RequiredUserCheck, boolean>;
  pushPromptVisible: boolean;
  /** Other prompts wait while this welcome dialog is open. */
  nuvoWelcomeVisible: boolean;
  installGuideVisible: boolean;
  updateInProgress: boolean;
  snackbar: Snackbar;
  toast: ToastRequest | null;
  notifications: NotificationState;
  openNotificationsPanel: boolean;
  summarizationProgress: ChapterSummaryProgress;
  arcProgress: ArcSummaryProgress;
  settingsFocus: SettingsFocus | null;
}

export type AuthModalMode = 'login' | 'register';
export type RequiredUserCheck = 'humanCheck' | 'ageCheck' | 'secondFactor';
export type NotificationCounts = Record<'total' | 'important' | 'social' | 'comment' | 'finance' | 'creation', number>;

interface NotificationState extends NotificationCounts {
  lastUpdated: string | null;
  visible: boolean;
  notificationData: unknown;
}

/**
 * Fields common to both kinds of summary; the two interfaces below add their number and token
 * count.
 */
interface SummaryRun {
  chatId: string | null;
  isRunning: boolean;
  current: number;
  total: number;
  title: string;
  description: string;
  summary: string;
  summaryTokens: number;
  phase: 'starting' | 'generating' | 'stopping' | null;
}
export interface ChapterSummaryProgress extends SummaryRun {
  chapterNumber: number | null;
  messagesTokens: number;
}
export interface ArcSummaryProgress extends SummaryRun {
  arcNumber: number | null;
  chaptersTokens: number;
}

const idleRun: SummaryRun = {
  chatId: null,
  isRunning: false,
  current: 0,
  total: 0,
  title: '',
  description: '',
  summary: '',
  summaryTokens: 0,
  phase: null,
};
/**
 * Serves as the starting value and for resets. It can be shared, since Immer changes a copy and
 * not this object.
 */
const idleSummarization: ChapterSummaryProgress = { ...idleRun, chapterNumber: null, messagesTokens: 0 };
const idleArc: ArcSummaryProgress = { ...idleRun, arcNumber: null, chaptersTokens: 0 };
/**
 * Its keys are also the list of categories that `setNotificationCount` goes through, so a new
 * category must be added here.
 */
const noNotifications: NotificationCounts = {
  total: 0,
  important: 0,
  social: 0,
  comment: 0,
  finance: 0,
  creation: 0,
};

const initialState: AppSliceState = {
  loading: false,
  modal: null,
  confirmation: null,
  selection: null,
  authModalVisible: false,
  authModalMode: null,
  authModalEmail: null,
  forgotPasswordModalVisible: false,
  bindAccountModalVisible: false,
  demands: { humanCheck: false, ageCheck: false, secondFactor: false },
  pushPromptVisible: false,
  nuvoWelcomeVisible: false,
  installGuideVisible: false,
  updateInProgress: false,
  snackbar: { visible: false, message: '', severity: 'success', duration: 5000 },
  toast: null,
  notifications: { ...noNotifications, lastUpdated: null, visible: false, notificationData: null },
  openNotificationsPanel: false,
  summarizationProgress: idleSummarization,
  arcProgress: idleArc,
  settingsFocus: null,
};

const set = createStateFieldSetterFactory<AppSliceState>();

/**
 * Only plain boolean fields that need no other change along with them belong here.
 */
type VisibilityKey =
  'forgotPasswordModalVisible' | 'bindAccountModalVisible' | 'pushPromptVisible' | 'installGuideVisible';
/**
 * Returns a finished reducer with a fixed value, so the payload of the action plays no role.
 */
const visible = (key: VisibilityKey, value: boolean) => (state: AppSliceState) => {
  state[key] = value;
};

const appSlice = createSlice({
  name: 'app',
  initialState,
  reducers: {
    setLoading: set('loading'),
    setModal: set('modal'),
    setConfirmation: set('confirmation'),
    setSelection: set('selection'),
    showAuthModal: (
      state,
      { payload }: PayloadAction<true | { mode?: AuthModalMode | null; email?: string | null } | undefined>,
    ) => {
      // `true` and a missing payload both open the first view without an address.
      const { mode, email } = typeof payload === 'object' ? payload : {};
      state.authModalVisible = true;
      // The sign-in and password dialogs replace each other, so opening one closes the other.
      state.forgotPasswordModalVisible = false;
      state.authModalMode = mode || null;
      state.authModalEmail = email || null;
    },
    hideAuthModal: state => {
      state.authModalVisible = false;
      state.authModalMode = null;
      state.authModalEmail = null;
    },
    /** The payload is the e-mail address that the user has already typed. */
    showForgotPasswordModal: (state, { payload }: PayloadAction<string | undefined>) => {
      state.authModalVisible = false;
      // Overwrites the earlier address even if none is given. Hiding the password dialog leaves it
      // in place until the sign-in dialog is opened or hidden.
      state.authModalEmail = payload || null;
      state.forgotPasswordModalVisible = true;
    },
    hideForgotPasswordModal: visible('forgotPasswordModalVisible', false),
    showBindAccountModal: visible('bindAccountModalVisible', true),
    hideBindAccountModal: visible('bindAccountModalVisible', false),
    setDemand: (state, { payload }: PayloadAction<Partial<Record<RequiredUserCheck, boolean>>>) => {
      // Checks that the payload doesn't mention keep their value: { ageCheck: true } leaves
      // `humanCheck` as it is.
      Object.assign(state.demands, payload);
    },
    showPushPrompt: visible('pushPromptVisible', true),
    hidePushPrompt: visible('pushPromptVisible', false),
    showInstallGuide: visible('installGuideVisible', true),
    hideInstallGuide: visible('installGuideVisible', false),
    setNuvoWelcomeVisible: (state, { payload }: PayloadAction<boolean | undefined>) => {
      // A call without a payload hides the dialog.
      state.nuvoWelcomeVisible = Boolean(payload);
    },
    setUpdateInProgress: set('updateInProgress'),
    showSnackbar: (state, { payload }: PayloadAction<Partial<Omit<Snackbar, 'visible'>> & { message: string }>) => {
      // The defaults apply to each message anew, so an error with a long duration doesn't affect
      // the next one.
      const { message, severity = 'success', duration = 5000 } = payload;
      state.snackbar = { visible: true, message, severity, duration };
    },
    /** The text stays, so that the snackbar still shows it while it fades out. */
    hideSnackbar: state => {
      state.snackbar.visible = false;
    },
    setToast: set('toast'),
    showNotification: (state, { payload }: PayloadAction<{ notificationData: unknown }>) => {
      state.notifications.visible = true;
      state.notifications.notificationData = payload.notificationData;
    },
    hideNotification: state => {
      state.notifications.visible = false;
      // The data goes at once with the notification, unlike the text of the snackbar.
      state.notifications.notificationData = null;
    },
    setNotificationCount: (state, { payload }: PayloadAction<Partial<NotificationCounts>>) => {
      // Sets each category, and one that is left out becomes 0: { total: 3 } clears `social` too.
      // `total` is stored as given and isn't added up from the others. Going through the known
      // keys keeps other fields of the payload out of the state.
      for (const category of Object.keys(noNotifications) as (keyof NotificationCounts)[]) {
        state.notifications[category] = payload[category] || 0;
      }
      state.notifications.lastUpdated = new Date().toISOString();
    },
    setOpenNotificationsPanel: set('openNotificationsPanel'),

    setSummarizationProgress: (state, { payload }: PayloadAction<Partial<ChapterSummaryProgress>>) => {
      // Starts from the idle values, so nothing is left of an earlier run. After { total: 5 },
      // `current` is 0 again.
      state.summarizationProgress = { ...idleSummarization, ...payload };
    },
    updateSummarizationProgress: (state, { payload }: PayloadAction<Partial<ChapterSummaryProgress>>) => {
      // Changes only the given fields: { current: 3 } keeps the total and the title. It doesn't
      // compare `chatId`, so the caller must make sure that the update belongs to the current run.
      Object.assign(state.summarizationProgress, payload);
    },
    resetSummarizationProgress: state => {
      state.summarizationProgress = idleSummarization;
    },
    setArcProgress: (state, { payload }: PayloadAction<Partial<ArcSummaryProgress>>) => {
      // Works like the chapter progress, but in a separate field, so both can be stored at the
      // same time.
      state.arcProgress = { ...idleArc, ...payload };
    },
    updateArcProgress: (state, { payload }: PayloadAction<Partial<ArcSummaryProgress>>) => {
      Object.assign(state.arcProgress, payload);
    },
    resetArcProgress: state => {
      state.arcProgress = idleArc;
    },
    setSettingsFocus: (state, { payload }: PayloadAction<Omit<SettingsFocus, 'nonce'> | null | undefined>) => {
      // The time makes a repeated request for the same setting a new value, and
      // `isSettingsFocusFresh` measures the age from it.
      state.settingsFocus = payload ? { ...payload, nonce: Date.now() } : null;
    },
  },
  extraReducers: builder => {
    // The server's checks belong to a session, so they are cleared when the session ends.
    builder.addMatcher(isAnyOf(markSessionEndedRemotely, setCurrentUser), (state, { payload }) => {
      // An action with a payload, such as `setCurrentUser` with a user, changes nothing here.
      // Otherwise just the demand for the second factor is withdrawn; the other two keep their
      // values.
      if (!payload) state.demands.secondFactor = false;
    });
  },
});

export const SETTINGS_FOCUS_TTL_MS = 8000;

/** Requests to scroll to a setting expire, so that an old one doesn't move the page later. */
export function isSettingsFocusFresh(focus: SettingsFocus | null): boolean {
  // Without a request or its time, the result is false and the age isn't calculated. A request is
  // fresh at 7999 ms and expired at 8000 ms.
  return Boolean(focus?.nonce) && Date.now() - focus!.nonce < SETTINGS_FOCUS_TTL_MS;
}

/**
 * `setDemand` is exported under the name `setRequiredChecks`, but its action type remains
 * "app/setDemand".
 */
export const {
  setLoading,
  setModal,
  setConfirmation,
  setSelection,
  showAuthModal,
  hideAuthModal,
  showForgotPasswordModal,
  hideForgotPasswordModal,
  showBindAccountModal,
  hideBindAccountModal,
  setDemand: setRequiredChecks,
  showPushPrompt,
  hidePushPrompt,
  showInstallGuide,
  hideInstallGuide,
  setNuvoWelcomeVisible,
  setUpdateInProgress,
  showSnackbar,
  hideSnackbar,
  setToast,
  showNotification,
  hideNotification,
  setNotificationCount,
  setOpenNotificationsPanel,
  setSummarizationProgress,
  updateSummarizationProgress,
  resetSummarizationProgress,
  setArcProgress,
  updateArcProgress,
  resetArcProgress,
  setSettingsFocus,
} = appSlice.actions;
export default appSlice.reducer;
