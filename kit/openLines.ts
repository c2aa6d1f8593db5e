import type { IncomingMessage, RequestListener, Server } from 'node:http';
import type { Socket } from 'node:net';
import { letIn } from './breath';
import { createCrumbs } from './crumbs';
import { createGroups } from './groups';

interface Options {
  /** More than a school has open at once. Every line takes one of the files that the server may have open. */
  most?: number;
  /** All places together. */
  mostInAll?: number;
  /** Browsers ask for one thing at a time on a line. */
  ahead?: number;
}

/** What the server has open for itself, whoever calls. */
const OWN_FILES = 300;
/** A line takes one file, and what is sent on it another, for as long as nobody reads it: there have to be some left. */
const filesAllow = () => {
  const { userLimits } = process.report.getReport() as { userLimits?: { open_files?: { soft: unknown } } };
  const files = Number(userLimits?.open_files?.soft);
  return files > 0 ? Math.max(100, Math.floor((files - OWN_FILES) / 2)) : Number.POSITIVE_INFINITY;
};

const LOOKED_AT = 100;
const moved = ({ bytesRead, bytesWritten }: Socket) => bytesRead + bytesWritten;

/** Of the oldest lines, the one on which least has come and gone: nobody loses half a film. */
function leastOfOldest(lines: Iterable<Socket>): Socket {
  let least: Socket | undefined;
  let looked = 0;
  for (const line of lines) {
    if (!least || moved(line) < moved(least)) least = line;
    if (++looked === LOOKED_AT) break;
  }
  return least!;
}

/** What reads the requests of a line: each is handed on, and the answer 2 has nothing read that comes behind it. */
interface Reading extends Socket {
  parser?: { onIncoming: (asked: IncomingMessage, staysOpen: boolean) => number };
}
const NO_MORE = 2;

/**
 * Where one place has too many lines open, an old one ends that has hardly been used: others could open none any more. So it
 * does where all together have too many, at the place that has most of them. A line on which many things are asked for before
 * the first is answered ends, too, and nothing more is read of it: thousands may have come at once, and to read them takes a
 * while.
 */
export function boundLines(server: Server, { most = 2000, mostInAll = filesAllow(), ahead = 10 }: Options = {}) {
  const places = createGroups<Socket>();
  const waiting = new WeakMap<Socket, number>();
  // A proxy sends what everybody does.
  const crumbs = createCrumbs(most < Number.POSITIVE_INFINITY);
  let open = 0;

  function readNoMoreOnceEnded(line: Reading) {
    const { parser } = line;
    if (!parser?.onIncoming) return;
    const own = parser.onIncoming;
    parser.onIncoming = (asked, staysOpen) => {
      crumbs.watch(asked);
      return line.destroyed ? NO_MORE : own(asked, staysOpen);
    };
  }

  server.on('connection', (line: Socket) => {
    letIn();
    readNoMoreOnceEnded(line);
    const { group, leave } = places.join(line.remoteAddress ?? '', line);
    open += 1;
    line.once('close', () => {
      leave();
      open -= 1;
    });
    const isTooMany = group.size > most;
    if (!isTooMany && open <= mostInAll) return;
    const fullest = isTooMany ? group : [...places.all()].reduce((one, other) => (other.size > one.size ? other : one));
    const ended = leastOfOldest(fullest);
    fullest.delete(ended);
    ended.destroy();
  });

  const listeners = server.listeners('request') as RequestListener[];
  server.removeAllListeners('request').on('request', (asked, answer) => {
    const { socket } = asked;
    if (socket.destroyed) return;
    const before = waiting.get(socket) ?? 0;
    if (before === ahead) {
      socket.destroy();
      return;
    }
    waiting.set(socket, before + 1);
    answer.once('close', () => waiting.set(socket, waiting.get(socket)! - 1));
    for (const listener of listeners) listener(asked, answer);
  });
}
