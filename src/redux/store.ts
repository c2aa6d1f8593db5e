import AsyncStorage from '@react-native-async-storage/async-storage';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import {
  getStoredState,
  type PersistConfig,
  type PersistorOptions,
  persistReducer,
  persistStore,
  REHYDRATE,
} from 'redux-persist';
import { setUserUtmReader } from '@/helpers/device/campaign/userUtm';
import { onLeaveApplication } from '@/helpers/device/window/watchLeaving';
import { watchStorageKey } from '@/helpers/device/window/watchStorageKey';
import agent from './agentSlice';
import app from './appSlice';
import auth from './authSlice';
import chat from './chatSlice';
import edit from './editSlice';
import image from './imageSlice';
import player from './playerSlice';
import { mergeStoredPreferences } from './restorePreferences';
import setting, { initialSettings } from './settingSlice';
import tips from './tipsSlice';
import tutorial from './tutorialSlice';

const rootReducer = combineReducers({ app, auth, chat, edit, setting, image, tips, player, tutorial, agent });

export type RootState = ReturnType<typeof rootReducer>;

const kept: PersistConfig<RootState> = {
  key: 'root',
  version: 1,
  storage: AsyncStorage,
  whitelist: ['setting'],
  stateReconciler: (stored, _before, state) => ({
    ...state,
    setting: mergeStoredPreferences(initialSettings, (stored as Partial<RootState> | undefined)?.setting),
  }),
};
const persistedReducer = persistReducer(kept, rootReducer);

export const store = configureStore({
  reducer: persistedReducer,
  // Redux warns about functions in state and actions. This application uses them, so the check is turned off.
  middleware: getDefault => getDefault({ serializableCheck: false }),
});

/** Doesn't read or write the device's storage until the application calls `persist()`. */
export const persistor = persistStore(store, { manualPersist: true } as PersistorOptions);

export const storeRestoredPromise = new Promise<void>(resolve => {
  const stop = persistor.subscribe(() => {
    if (!persistor.getState().bootstrapped) return;
    stop();
    resolve();
  });
});

// Writes are delayed, so the latest changes must be saved at once when the user leaves the page.
void storeRestoredPromise.then(() => onLeaveApplication(() => void persistor.flush()));

// Takes over changes from other tabs; otherwise the next change in this tab would overwrite them.
void storeRestoredPromise.then(() =>
  watchStorageKey(`persist:${kept.key}`, async () => {
    const payload = await getStoredState(kept).catch(() => undefined);
    if (payload) store.dispatch({ type: REHYDRATE, key: kept.key, payload });
  }),
);

setUserUtmReader(() => store.getState().auth.user?.utm);

export type AppDispatch = typeof store.dispatch;
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
