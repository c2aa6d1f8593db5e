import fastify, { type FastifyError, type FastifyInstance, type FastifyRequest } from 'fastify';
import { warmTokenizer } from '@/helpers/text/tokens';
import { type Reception, registerArea, type Server } from '../kit/area';
import { compressAnswer } from '../kit/compress';
import { openControl } from '../kit/control';
import { allowLocalPages } from '../kit/cors';
import { ApiError, nobodyWaits } from '../kit/errors';
import { FairQueue } from '../kit/fairQueue';
import { forbidFrames } from '../kit/framing';
import { readJson } from '../kit/json';
import { createMail } from '../kit/mail';
import { createPace } from '../kit/pace';
import { hasHungUp, identifyClient, keepRequestContext, runForRequest } from '../kit/requestContext';
import { settleFirst } from '../kit/settling';
import { translated } from '../kit/texts';
import { yieldToOthers } from '../kit/yieldToOthers';
import { type Artist, createArtist } from '../models/artist/artist';
import { createInker, type Inker } from '../models/artist/comics/inker';
import { createNotes } from '../models/artist/drawnFrom';
import { type Composer, createComposer } from '../models/composer/composer';
import { createPainter } from '../models/remote/pictures';
import type { ServiceSettings } from '../models/remote/service';
import { createRemoteVideo } from '../models/remote/videos';
import { createReader } from '../models/remote/voices';
import { createTeller, type RemoteSettings, type Teller } from '../models/storyteller';
import { createBuiltInVideo } from '../models/video/builtInVideo';
import type { VideoModel } from '../models/video/videoModel';
import { createSpeech, type Speech } from '../models/voices/speech';
import { areas } from './areas';
import { finishMoves } from './chats/archive';
import { finishInterrupted } from './chats/interrupted';
import { createReplies, type Replies } from './chats/replies';
import { openStore, type Store } from './collections';
import { createDocuments, type Documents } from './documents/documents';
import { serveDocuments } from './documents/serveDocuments';
import { withoutSecrets } from './feeds/secrets';
import { admit, clientOf } from './identity/admission';
import { forgetVisitors } from './identity/guests';
import { createIdentity, type Identity } from './identity/identity';
import { serveSamplePopup } from './identity/samplePopup';
import { proofFor } from './identity/sampleProviders';
import { createTokens } from './identity/tokens';
import { serveToolkit } from './identity/toolkit';
import type { SignIn } from './identity/types';
import { withAddresses, withoutAddresses } from './media/addresses';
import { createFiles, type Files } from './media/files';
import { serveMedia } from './media/serveMedia';
import { createSweep } from './media/sweep';
import { createSongs, type Songs } from './music/songs';
import { settlePayouts } from './payouts/payouts';
import { createReadingRoom, type ReadingRoom } from './reading/room';
import { servePartnerPages } from './rewards/partnerPage';
import { payPendingTasks } from './rewards/tasks';
import { beginWorld, countWorld } from './seed';
import { finishImports } from './sister/imports';
import { bringUpToDate, takeOver } from './takeOver';
import { openTestRecords } from './testRecords';
import { createRoom, diskFull, type Room } from './users/room';
import type { User } from './users/types';
import { refundOldDrafts } from './video/oldDrafts';
import { resumeVideos } from './video/resuming';
import { settleOrders } from './wallet/orders';
import { servePayPage } from './wallet/payPage';
import { serveWeb } from './web/serveWeb';
import { type Counter, createCounter } from './writing/counter';
import { finishReviews } from './writing/review';

export interface Settings {
  /** Where records are kept; null keeps them in memory only. */
  dataDir: string | null;
  /** The exported web application, served beside the calls. */
  webDir?: string;
  /** Opens the control route by which tests reach the server's faults. */
  test?: boolean;
  /** The model that tells the stories; without one, this server does. */
  storyteller?: RemoteSettings;
  /** Models that draw, make videos and read aloud in this server's place. */
  pictures?: ServiceSettings;
  videos?: ServiceSettings;
  voices?: ServiceSettings;
  /** Whether people can make their stories public: not every edition has that. */
  isPublishingOpen?: boolean;
  /** The addresses of proxies that say truly whom they ask for, with commas between; nobody else is believed. */
  trustedProxies?: string;
  /** How long a request may take to arrive, in milliseconds. */
  timeoutMs?: number;
  /** The server's log: what its storyteller complains of, and the e-mails that would have been sent. */
  print?: (line: string) => void;
}

declare module '../kit/area' {
  interface Server {
    store: Store;
    identity: Identity;
    files: Files;
    songs: Songs;
    composer: Composer;
    speech: Speech;
    artist: Artist;
    inker: Inker;
    video: VideoModel;
    reading: ReadingRoom;
    counter: Counter;
    documents: Documents;
    teller: Teller;
    replies: Replies;
    room: Room;
    isPublishingOpen: boolean;
  }
  interface SignedIn {
    user: User;
    /** How and when the caller signed in. */
    signIn: SignIn;
  }
}

const compressing = new FairQueue(4);

/** Of a call; files are uploaded in their own way. */
const MAX_BODY_BYTES = 4 * 1024 * 1024;
/** Bytes, or letters: others have their turn before something as large is read, and within its answering. */
const LARGE = 100_000;
/** Each takes a file of the operating system, and the server needs some for itself. */
const MAX_CONNECTIONS = 5000;
const DAY_MS = 24 * 3600_000;
const HUNG_UP = ['ECONNRESET', 'ERR_STREAM_PREMATURE_CLOSE'];
/** Whoever has not sent a whole request by then never will: long enough for a film on a slow line. */
const TIMEOUT_MS = 5 * 60_000;

export async function createServer({
  dataDir,
  webDir,
  test,
  storyteller,
  pictures,
  videos,
  voices,
  print = console.log,
  timeoutMs = TIMEOUT_MS,
  trustedProxies,
  isPublishingOpen = true,
}: Settings): Promise<FastifyInstance> {
  const store = openStore(dataDir);
  beginWorld(store);
  takeOver(store, dataDir);
  finishMoves(store);
  finishInterrupted(store);
  settleOrders(store);
  finishImports(store);
  const mail = createMail(print);
  const pace = createPace();
  const teller = createTeller({ endpoint: storyteller, log: print, isAlone: !dataDir });
  const files = createFiles(dataDir, store, bytes => server.room.forMade(bytes));
  const tokens = createTokens(dataDir);
  const documents = createDocuments(store);
  const speech = createSpeech(voices && createReader(voices, print));
  const artist = createArtist(files, tokens.key, pictures && createPainter(pictures, print));
  const reading = createReadingRoom();
  const keepPicture = async (picture: Uint8Array) =>
    (await files.sourceOf(await files.save('drafts', 'webp', picture)))!;
  const builtInVideo = createBuiltInVideo({ artist, speech, pace, keepPicture, read: reading.videos });
  const server: Server = {
    store,
    identity: createIdentity({ store, mail, tokens }),
    mail,
    pace,
    files,
    songs: createSongs(files.root),
    composer: createComposer(),
    speech,
    artist,
    inker: createInker(files, pace),
    video: videos ? createRemoteVideo(videos, print, builtInVideo) : builtInVideo,
    reading,
    counter: createCounter(),
    documents,
    teller,
    replies: createReplies({ store, pace, teller }),
    room: createRoom({ store, files }),
    isPublishingOpen,
  };

  resumeVideos(server);
  void finishReviews(server);
  const startedAt = new Date().toISOString();
  void bringUpToDate(store, files, createNotes(tokens.key)).then(() => refundOldDrafts(server, startedAt));
  payPendingTasks(server);
  settlePayouts(server);
  const sweeper = createSweep({ store, files });

  const app = fastify({
    bodyLimit: MAX_BODY_BYTES,
    trustProxy: trustedProxies,
    requestTimeout: timeoutMs,
    http: { headersTimeout: timeoutMs / 10, connectionsCheckingInterval: timeoutMs / 60 },
    forceCloseConnections: true,
    routerOptions: { maxParamLength: 500 },
  });
  app.server.maxConnections = MAX_CONNECTIONS;
  keepRequestContext(app, request => clientOf(server, request));
  allowLocalPages(app);
  forbidFrames(app);
  settleFirst(app, store.database);
  if (test) {
    // What tests put into the records is nobody's.
    app.addHook('preHandler', async ({ url }) => void (url.startsWith('/control/') && identifyClient('')));
    openControl(app, server);
    openTestRecords(app, server);
    app.get<{ Querystring: { sub: string; email: string } }>('/control/proof', async ({ query }) => ({
      proof: proofFor(server.identity.safe, query.sub, query.email),
    }));
    app.post('/control/sweep', async () => ({ removed: await sweeper.sweep() }));
  }
  app.addHook('preHandler', async ({ headers }) => {
    // Of a hundred requests that one client sends at once, others wait for one.
    await yieldToOthers();
    // Large ones are sent again by whoever has hung up.
    if (Number(headers['content-length']) > LARGE && hasHungUp()) throw nobodyWaits();
  });
  speakJson(app);
  app.setErrorHandler<FastifyError | ApiError>((error, request, reply) => {
    const known = (error as { code?: string }).code === 'SQLITE_FULL' ? diskFull() : error;
    if (known instanceof ApiError) return reply.code(known.status).send(translated(request, known.body));
    const { statusCode: status = 500, message } = known;
    if (status < 500) return reply.code(status).send({ message });
    // Whoever hangs up in the middle of a file has made no mistake of ours.
    if (!HUNG_UP.includes((error as FastifyError).code)) console.error(error);
    return reply.code(500).send(translated(request, { message: 'Something went wrong on the server.' }));
  });

  serveToolkit(app, server);
  serveSamplePopup(app);
  serveMedia(app, server);
  serveDocuments(app, server);
  servePayPage(app, server);
  servePartnerPages(app, server);
  const reception: Reception = {
    admit: (request, access) => admit(server.identity, request, access),
    together: store.together,
    settled: () => store.database.settled(),
    idOf: ({ user }, request) => user?._id ?? request.ip,
    shownTo: ({ user }, answer) => withoutSecrets(user, answer),
    withAddresses,
  };
  for (const define of areas) registerArea(app, server, reception, define);
  app.all('/api/*', (request, reply) =>
    reply.code(404).send({ message: `This server does not answer ${request.method} ${request.url.split('?')[0]}.` }),
  );
  if (webDir) serveWeb(app, store, webDir);
  app.addHook('onClose', async () => {
    await sweeper.close();
    const { songs, composer, speech, artist, inker, video, reading, counter } = server;
    await Promise.all(
      [songs, composer, speech, artist, inker, video, reading, counter, teller].map(one => one.close?.()),
    );
    await server.files.close();
    store.database.close();
  });
  await app.ready();
  store.overview.readAhead().catch(error => print(`Not all stories can be read: ${error.message}`));
  // The first player of a server that people use does not wait for its teller to wake. Tests hear a piece when they ask for it.
  if (dataDir) {
    teller.wake?.();
    server.reading.wake();
    warmTokenizer().catch(error => print(`Nothing can be counted in tokens: ${error.message}`));
  }
  if (dataDir && !test) {
    const forget = () => forgetVisitors(store).catch(error => print(`Old guests are still there: ${error.message}`));
    // Whoever starts a server wants to play first.
    setTimeout(forget, DAY_MS / 24).unref();
    setInterval(forget, DAY_MS).unref();
    server.songs.practise().catch(error => print(`The music is not ready: ${error.message}`));
    countWorld(store, () => store.database.isOpen).catch(error => print(`Nothing can be counted: ${error.message}`));
  }
  return app;
}

/**
 * Calls and answers are JSON. A POST or DELETE without a body still says that it sends some. Media addresses are turned
 * into the references that records keep on their way in, and back on their way out.
 */
function speakJson(app: FastifyInstance) {
  app.removeContentTypeParser('application/json');
  app.addContentTypeParser('application/json', { parseAs: 'buffer' }, async (request: FastifyRequest, body: Buffer) => {
    if (!body.length) return {};
    if (body.length > LARGE) await runForRequest(request, yieldToOthers);
    return readJson(withoutAddresses(request, body.toString()));
  });
  app.addHook('onSend', async (request, reply, payload) => {
    if (typeof payload !== 'string') return payload;
    const turn = () => (payload.length > LARGE ? yieldToOthers() : undefined);
    await turn();
    const text = withAddresses(request, payload);
    await turn();
    const pack = async () => (reply.raw.destroyed ? null : compressAnswer(request.headers['accept-encoding'], text));
    // Each holds its text, its bytes and the packer's own tables while it waits; a small one waits for none of them.
    const packed = await (text.length > LARGE ? compressing.run(pack) : pack());
    if (!packed) return text;
    const vary = [reply.getHeader('Vary'), 'Accept-Encoding'].filter(Boolean).join(', ');
    reply.removeHeader('Content-Length');
    reply.headers({ 'Content-Encoding': packed.encoding, Vary: vary });
    return packed.data;
  });
}
