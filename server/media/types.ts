import type { Row } from '../../kit/row';

/** How many bytes lie here of what somebody has sent or had made; the record has their id. */
export interface Holding extends Row {
  _userId: string;
  bytes: number;
  /** Of those, pictures that they have sent. */
  pictures: number;
}

export interface Held {
  _userId: string;
  size?: number;
  /** By this server, and not sent by anybody. */
  isMade?: boolean;
  /** Of earlier versions: it counts for nobody. */
  isLoose?: boolean;
}

/** A file that somebody sends, or has made: the record has its path. */
export interface Upload extends Row, Held {
  /** Something was made of it: its address takes nothing more, so what was looked at stays what it was. */
  isUsed: boolean;
}
