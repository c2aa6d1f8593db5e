/**
 * Checks for an update, downloads it and restarts the application, except on edit and chat pages.
 * A failed check is only logged, while a failed download or restart is also shown.
 */
interface Options {
  updates: {
    isEnabled: boolean;
    isAvailable: () => Promise<boolean>;
    fetch: () => Promise<unknown>;
    restart: () => Promise<void>;
  };
  setInProgress: (inProgress: boolean) => void;
  showFailure: () => void;
}

export async function checkForUpdate(path: string, { updates, setInProgress, showFailure }: Options) {
  if (path.includes('/edit') || path.includes('/chats/')) {
    console.log('⏭️ Skipping update check - user is on edit or chat page');
    return;
  }
  try {
    if (!updates.isEnabled || !(await updates.isAvailable())) return;
  } catch (error) {
    console.error('❌ Updates check failed:', error);
    return;
  }
  setInProgress(true);
  try {
    await updates.fetch();
    // Progress isn't ended after success, because the restart follows.
    await updates.restart();
  } catch (error) {
    console.error('❌ Update failed:', error);
    setInProgress(false);
    showFailure();
  }
}
