interface PlayerHandle {
  pause(): unknown;
  seekTo(seconds: number): unknown;
}

export const GLOBAL_PLAYER_ID = '__global_music_player__';

type Listener = (trackId: string | null) => void;

const PAUSE_BETWEEN_PLAYERS_MS = 50;

/**
 * Allows only one player at a time: each must call `setCurrentPlayer` before it plays, and is paused when another one
 * starts.
 */
export const AudioManager = {
  currentPlayer: null as PlayerHandle | null,
  currentTrackId: null as string | null,
  isTransitioning: false,
  _listeners: new Set<Listener>(),

  subscribe(listener: Listener) {
    this._listeners.add(listener);
    return () => {
      this._listeners.delete(listener);
    };
  },

  _notify() {
    for (const listener of [...this._listeners]) listener(this.currentTrackId);
  },

  /** Resolves to false while another player is taking over; the caller must not play then. */
  async setCurrentPlayer(player: PlayerHandle, trackId: string): Promise<boolean> {
    if (this.isTransitioning) return false;
    this.isTransitioning = true;
    try {
      if (this.currentPlayer && this.currentPlayer !== player) {
        try {
          await this.currentPlayer.pause();
          await new Promise(resolve => setTimeout(resolve, PAUSE_BETWEEN_PLAYERS_MS));
        } catch {
          // The previous player was already removed, so it can't be paused.
        }
      }
      this.currentPlayer = player;
      this.currentTrackId = trackId;
      this._notify();
      return true;
    } finally {
      this.isTransitioning = false;
    }
  },

  clearCurrentPlayer(trackId: string) {
    if (this.currentTrackId !== trackId) return;
    this.currentPlayer = null;
    this.currentTrackId = null;
    this._notify();
  },

  isCurrentlyPlaying(trackId: string) {
    return this.currentTrackId === trackId;
  },

  async stopAll() {
    const player = this.currentPlayer;
    if (!player) return;
    try {
      await player.pause();
      await player.seekTo(0);
    } catch {
      // Even if the player can't be paused, it is no longer the current one.
    }
    // Another player may have started while the previous one was stopping.
    if (this.currentPlayer !== player) return;
    this.currentPlayer = null;
    this.currentTrackId = null;
    this._notify();
  },
};
