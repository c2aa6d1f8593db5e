/** Whatever can make a sound for longer than a moment. */
interface PlayerHandle {
  pause(): unknown;
  seekTo(seconds: number): unknown;
}

/** Under this name the music owns the sound of the device. */
export const GLOBAL_PLAYER_ID = '__global_music_player__';

type Listener = (trackId: string | null) => void;

/** The one before must have fallen silent before the next begins. */
const SILENCE_MS = 50;

/** Lets one thing play at a time: whoever wants to play asks here first, and pauses when somebody else has come. */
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

  /** Answers false while another claim is on its way: the caller then does not play. */
  async setCurrentPlayer(player: PlayerHandle, trackId: string): Promise<boolean> {
    if (this.isTransitioning) return false;
    this.isTransitioning = true;
    try {
      if (this.currentPlayer && this.currentPlayer !== player) {
        try {
          await this.currentPlayer.pause();
          await new Promise(resolve => setTimeout(resolve, SILENCE_MS));
        } catch {
          // It has nothing to fall silent with.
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
      // It is let go of all the same.
    }
    // Somebody may have begun to play while the one before was falling silent.
    if (this.currentPlayer !== player) return;
    this.currentPlayer = null;
    this.currentTrackId = null;
    this._notify();
  },
};
