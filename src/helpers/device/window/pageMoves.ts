export interface PageMove {
  /** Made by a person, with the browser's own buttons. */
  isOwn: boolean;
  isBack: boolean;
  /** Makes the move after all, once nothing holds the page any more. */
  goOn: () => void;
}
/** Whether the page stays as it was. */
export type PageHold = (move: PageMove) => boolean;

/** Only a browser has buttons that lead away without asking. */
export const holdPage = (_hold: PageHold) => () => {};
export const layFloor = () => {};
