/*
 * Saves the order of a collection's tracks through a settings writer that holds the complete list
 * of ids. Failures are shown as a message, and a refusal also goes to the caller. Writers of
 * entered pages share one set, which a single listener flushes when the application is left.
 */
import { onLeaveApplication } from '@/helpers/device/window/watchLeaving';
import { api, sendKeepAlivePutRequest } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { isNoResponseError } from '@/helpers/net/networkError';
import { showMessage } from '@/services/dialogs';
import { createSettingsWriter, type SettingsWriter } from '@/services/settings/settingsWriter';

interface Order {
  ids: string[];
}

interface Options {
  playlistId: string;
  read: () => string[];
  show: (ids: readonly string[]) => void;
  onRefused: () => void;
}

const open = new Set<SettingsWriter<Order>>();
let isWatching = false;
function watch() {
  if (isWatching) return;
  isWatching = true;
  onLeaveApplication(isLast => {
    for (const writer of open) {
      // On the last chance the order goes out as a keep-alive request, which can outlive the page.
      if (isLast) writer.flushLast();
      else void writer.flush();
    }
  });
}

/** Requests run one at a time, and only the latest order is sent. */
export function createTrackOrderWriter({ playlistId, read, show, onRefused }: Options) {
  const path = `music/playlists/${playlistId}/tracks/reorder`;
  const writer = createSettingsWriter<Order>({
    read: () => ({ ids: read() }),
    show: ({ ids }) => show(ids),
    async send({ settings }, signal) {
      await api.put(path, { _musicIds: settings.ids }, { signal });
      return undefined;
    },
    sendLast: ({ settings }) => void sendKeepAlivePutRequest(path, { _musicIds: settings.ids }),
    // Without a response it is unknown whether the order was saved, so that doesn't count as a
    // refusal.
    isRefusal: error => !isNoResponseError(error),
    onFailed(error, isRefused) {
      showMessage(userErrorMessage(error), 'error');
      if (isRefused) onRefused();
    },
  });
  return {
    put: (ids: string[]) => writer.change({ ids }, { immediate: true, undo: true }),
    flush: writer.flush,
    enter() {
      watch();
      open.add(writer);
    },
    /** Call when the page is closed: sends an unsaved order. */
    async leave() {
      // The writer stays in the set until this ends, so leaving the application meanwhile still
      // reaches it.
      await writer.flush();
      open.delete(writer);
    },
  };
}
