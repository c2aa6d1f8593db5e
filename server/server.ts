/*
 * Assembles the server: it opens the store, deals with work that an earlier run left unfinished,
 * creates the services, and registers hooks and routes on a Fastify application. The services are
 * gathered in one object that is handed to the routes and background jobs, so they all share the
 * same store and files. JSON requests have media URLs turned into references before parsing, and
 * responses go the opposite way before they are compressed. Closing the application stops the
 * services first and the database last.
 */
import fastify, { type FastifyError, type FastifyInstance, type FastifyRequest } from 'fastify';
import { warmTokenizer } from '@/helpers/text/tokens';
import { type CallHandlingSteps, registerArea, type ServerServices } from '../kit/area';
import { compressAnswer } from '../kit/compress';
import { registerTestControlRoutes } from '../kit/control';
import { allowLocalPages } from '../kit/cors';
import { answerAfterDiskWrite } from '../kit/durableAnswers';
import { ApiError, clientDisconnectedError } from '../kit/errors';
import { FairQueue } from '../kit/fairQueue';
import { forbidFrames } from '../kit/frameProtection';
import { readJson } from '../kit/json';
import { createMailService } from '../kit/mail';
import {
  hasClientDisconnected,
  registerRequestContext,
  runInRequestContext,
  setClientOfRequest,
} from '../kit/requestContext';
import { createSimulatedDelays } from '../kit/simulatedDelays';
import { translateErrorBody } from '../kit/translations';
import { yieldToOtherTasks } from '../kit/yieldToOtherTasks';
import { type Artist, createArtist } from '../models/artist/artist';
import { type ComicArtist, createComicArtist } from '../models/artist/comics/comicArtist';
import { createPromptNoteEncryption } from '../models/artist/promptNotes';
import { type Composer, createComposer } from '../models/composer/composer';
import { createRemoteImageModel } from '../models/remote/pictures';
import type { RemoteModelServiceSettings } from '../models/remote/service';
import { createRemoteVideoModel } from '../models/remote/videos';
import { createRemoteSpeechModel } from '../models/remote/voices';
import { createStoryteller, type ModelEndpointSettings, type StorytellerService } from '../models/storyteller';
import { createBuiltInVideoModel } from '../models/video/builtInVideo';
import type { VideoModel } from '../models/video/videoModel';
import { createSpeechSynthesizer, type SpeechSynthesizer } from '../models/voices/speech';
import { apiAreas } from './areas';
import { finishInterruptedArchiving } from './chats/archive';
import { finishInterruptedReplies } from './chats/interruptedReplies';
import { createReplyGenerator, type ReplyGenerator } from './chats/replies';
import { openStore, type Store } from './collections';
import { importOldRecordFiles, runSlowMigrations } from './dataMigrations';
import { createLiveDocumentStore, type Documents } from './documents/documents';
import { serveLiveDocuments } from './documents/serveLiveDocuments';
import { removeSecretsForReader } from './feeds/secrets';
import { authenticateRequest, identifyRequestClient } from './identity/authentication';
import { createIdentityService, type IdentityService } from './identity/identity';
import { serveIdentitySdkCalls } from './identity/identitySdk';
import { deleteInactiveGuests } from './identity/inactiveGuests';
import { serveSampleSignInPopup } from './identity/samplePopup';
import { signSampleCredential } from './identity/sampleProviders';
import { createTokenService } from './identity/tokens';
import type { DeviceSignIn } from './identity/types';
import { createMediaFileStorage, type MediaFileStorage } from './media/files';
import { replaceMediaRefsByUrls, replaceMediaUrlsByRefs } from './media/mediaUrls';
import { serveMedia } from './media/serveMedia';
import { createUnusedFileCleaner } from './media/unusedFiles';
import { createSampleSongRecorder, type SampleSongRecorder } from './music/sampleSongs';
import { completePendingPayouts } from './payouts/payouts';
import { createTextAnalysisPool, type TextAnalysisPool } from './reading/textAnalysis';
import { servePartnerPages } from './rewards/partnerPage';
import { payPendingTasks } from './rewards/tasks';
import { countPromptTokensOfSampleWorks, loadSampleRecords } from './seed';
import { finishInterruptedImports } from './sister/imports';
import { registerTestRecordRoutes } from './testRecords';
import { createStorageLimits, diskFullError, type StorageLimits } from './users/storageLimits';
import type { User } from './users/types';
import { refundOldDrafts } from './video/oldDrafts';
import { resumeInterruptedVideoJobs } from './video/resuming';
import { completePendingOrders } from './wallet/orders';
import { servePayPage } from './wallet/payPage';
import { serveWebApplication } from './web/serveWebApplication';
import { createTokenCounter, type TokenCounter } from './writing/counter';
import { finishInterruptedReviews } from './writing/review';

export interface ServerSettings {
  /** Folder for all data; null keeps it in memory only. */
  dataDir: string | null;
  /**
   * Folder of the web application; without it, the server doesn't serve one.
   */
  webDir?: string;
  /** Enables the calls by which tests control the server. */
  test?: boolean;
  /** The language model that tells the stories; default: the built-in storyteller. */
  storyteller?: ModelEndpointSettings;
  /** External model for images; without it, the built-in one is used. */
  pictures?: RemoteModelServiceSettings;
  /**
   * External model for videos. The built-in one is created in any case and is handed to the
   * external one.
   */
  videos?: RemoteModelServiceSettings;
  /**
   * External model for speech; without it, the synthesizer is created with no remote model.
   */
  voices?: RemoteModelServiceSettings;
  /**
   * Open unless this is explicitly false; the value is passed on to the services unchanged.
   */
  isPublishingOpen?: boolean;
  /**
   * Network addresses of trusted proxies, separated by commas. Only their information about the client's address is
   * used.
   */
  trustedProxies?: string;
  /** How long a request may take to arrive, in milliseconds. */
  timeoutMs?: number;
  /** Prints log messages and e-mails. */
  print?: (line: string) => void;
}

/**
 * Adds this server's own services to the interface of the kit, so the kit needn't import them. A
 * service declared here must also be set in `createServer`, or the code doesn't compile.
 */
declare module '../kit/area' {
  interface ServerServices {
    store: Store;
    identity: IdentityService;
    files: MediaFileStorage;
    songs: SampleSongRecorder;
    composer: Composer;
    speech: SpeechSynthesizer;
    artist: Artist;
    inker: ComicArtist;
    video: VideoModel;
    reading: TextAnalysisPool;
    counter: TokenCounter;
    documents: Documents;
    teller: StorytellerService;
    replies: ReplyGenerator;
    room: StorageLimits;
    isPublishingOpen: boolean;
  }
  // What is known about a signed-in caller. The handling steps in `createServer` read `user` from
  // it, and must allow for its absence where no sign-in is needed.
  interface SignedInUserData {
    user: User;
    signIn: DeviceSignIn;
  }
}

/**
 * Created with the module, so all servers in the same process share it.
 */
const compressing = new FairQueue(4);

/**
 * Fastify answers 413 to a larger body, unless a route sets a limit of its own.
 */
const MAX_BODY_BYTES = 4 * 1024 * 1024;
/** Before bodies or responses that are larger than this (in bytes or characters) are processed, other work may run. */
const LARGE = 100_000;
/** Maximum number of open connections: each needs a file descriptor, and the server needs some for other purposes. */
const MAX_CONNECTIONS = 5000;
const DAY_MS = 24 * 3600_000;
/**
 * Error codes that mean the client has gone away. The error handler doesn't log them, because they
 * are no failure of the server.
 */
const HUNG_UP = ['ECONNRESET', 'ERR_STREAM_PREMATURE_CLOSE'];
/** Time for receiving a complete request, enough for a video over a slow connection. */
const TIMEOUT_MS = 5 * 60_000;

/**
 * Resolves once all routes are ready, but doesn't listen yet; that is up to the caller, who must
 * also close the application to release workers, files and the database.
 */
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
}: ServerSettings): Promise<FastifyInstance> {
  const store = openStore(dataDir);
  loadSampleRecords(store);
  importOldRecordFiles(store, dataDir);
  // This and the next steps run before any route exists, so no request can interfere with the
  // recovery.
  finishInterruptedArchiving(store);
  finishInterruptedReplies(store);
  completePendingOrders(store);
  finishInterruptedImports(store);
  const mail = createMailService(print);
  const pace = createSimulatedDelays();
  // Without a data folder, the storyteller is told that it is alone.
  const teller = createStoryteller({ endpoint: storyteller, log: print, isAlone: !dataDir });
  // Files and storage limits need each other. The callback reads `server` only when it is called,
  // so it must not be called before that object has been created below; until then, the access
  // would throw.
  const files = createMediaFileStorage(dataDir, store, bytes => server.room.forMade(bytes));
  const tokens = createTokenService(dataDir);
  const documents = createLiveDocumentStore(store);
  const speech = createSpeechSynthesizer(voices && createRemoteSpeechModel(voices, print));
  const artist = createArtist(files, tokens.key, pictures && createRemoteImageModel(pictures, print));
  const reading = createTextAnalysisPool();
  // Stores a picture as a draft file and returns its source. The final assertion relies on a file
  // that has just been saved having one.
  const keepPicture = async (picture: Uint8Array) =>
    (await files.sourceOf(await files.save('drafts', 'webp', picture)))!;
  const builtInVideo = createBuiltInVideoModel({ artist, speech, pace, keepPicture, read: reading.videos });
  // Later code reads the services from this object, also inside callbacks, so it is the one place
  // where an implementation is chosen.
  const server: ServerServices = {
    store,
    identity: createIdentityService({ store, mail, tokens }),
    mail,
    pace,
    files,
    songs: createSampleSongRecorder(files.root),
    composer: createComposer(),
    speech,
    artist,
    inker: createComicArtist(files, pace),
    video: videos ? createRemoteVideoModel(videos, print, builtInVideo) : builtInVideo,
    reading,
    counter: createTokenCounter(),
    documents,
    teller,
    replies: createReplyGenerator({ store, pace, teller }),
    room: createStorageLimits({ store, files }),
    isPublishingOpen,
  };

  resumeInterruptedVideoJobs(server);
  // Not awaited, so a long list of reviews doesn't delay the start.
  void finishInterruptedReviews(server);
  // Taken before the slow migrations begin. Requests may already have created new drafts by the
  // time the migrations end, and the refund step needs the earlier moment.
  const startedAt = new Date().toISOString();
  void runSlowMigrations(store, files, createPromptNoteEncryption(tokens.key)).then(() =>
    refundOldDrafts(server, startedAt),
  );
  payPendingTasks(server);
  completePendingPayouts(server);
  // Shared by the test route that sweeps on demand and by the closing hook.
  const sweeper = createUnusedFileCleaner({ store, files });

  // The other limits follow from the timeout. With the default of five minutes, headers must
  // arrive within 30 seconds and connections are checked every 5 seconds; with 600 ms in a test,
  // these become 60 ms and 10 ms.
  const app = fastify({
    bodyLimit: MAX_BODY_BYTES,
    trustProxy: trustedProxies,
    requestTimeout: timeoutMs,
    http: { headersTimeout: timeoutMs / 10, connectionsCheckingInterval: timeoutMs / 60 },
    forceCloseConnections: true,
    routerOptions: { maxParamLength: 500 },
  });
  // Node drops further connections once this number is open.
  app.server.maxConnections = MAX_CONNECTIONS;
  // Must precede the hooks below, which read or set the context of the current request.
  registerRequestContext(app, request => identifyRequestClient(server, request));
  allowLocalPages(app);
  forbidFrames(app);
  answerAfterDiskWrite(app, store.database);
  if (test) {
    // Test data doesn't count towards any user's limits.
    app.addHook('preHandler', async ({ url }) => void (url.startsWith('/control/') && setClientOfRequest('')));
    // These routes exist only with the `test` setting; otherwise their paths are never registered.
    registerTestControlRoutes(app, server);
    registerTestRecordRoutes(app, server);
    app.get<{ Querystring: { sub: string; email: string } }>('/control/proof', async ({ query }) => ({
      proof: signSampleCredential(server.identity.safe, query.sub, query.email),
    }));
    app.post('/control/sweep', async () => ({ removed: await sweeper.sweep() }));
  }
  // A request without a Content-Length gives NaN here, and the comparison is then false, so it is
  // never skipped. The order matters too: the client may disconnect during the pause, and the
  // check comes after it.
  app.addHook('preHandler', async ({ headers }) => {
    // If one client sends many requests at once, those of others run in between.
    await yieldToOtherTasks();
    // Skips large requests whose client has disconnected, because it will send them again.
    if (Number(headers['content-length']) > LARGE && hasClientDisconnected()) throw clientDisconnectedError();
  });
  // Replaces the JSON parser before the routes are registered, so that they all use the new one.
  speakJson(app);
  // Turns every error into a JSON answer. An `ApiError` brings its own status and a body that can
  // be translated. Other errors below 500, such as Fastify's 413 for a large body, keep their
  // message. The rest become a general 500, and the details go to the log instead of the client.
  app.setErrorHandler<FastifyError | ApiError>((error, request, reply) => {
    // A full disk surfaces as a database error on any write, so it is recognized here once rather
    // than in each route.
    const known = (error as { code?: string }).code === 'SQLITE_FULL' ? diskFullError() : error;
    if (known instanceof ApiError) return reply.code(known.status).send(translateErrorBody(request, known.body));
    const { statusCode: status = 500, message } = known;
    if (status < 500) return reply.code(status).send({ message });
    if (!HUNG_UP.includes((error as FastifyError).code)) console.error(error);
    return reply.code(500).send(translateErrorBody(request, { message: 'Something went wrong on the server.' }));
  });

  serveIdentitySdkCalls(app, server);
  serveSampleSignInPopup(app);
  serveMedia(app, server);
  serveLiveDocuments(app, server);
  servePayPage(app, server);
  servePartnerPages(app, server);
  // The steps that every API area shares: admitting the caller, running changes together, waiting
  // for the database and preparing the answer for its reader.
  const reception: CallHandlingSteps = {
    admit: (request, access) => authenticateRequest(server.identity, request, access),
    together: store.together,
    settled: () => store.database.settled(),
    // Callers who aren't signed in are told apart by their network address, which depends on the
    // proxy setting above.
    idOf: ({ user }, request) => user?._id ?? request.ip,
    // The answer depends on the reader, so the same record may be sent with different fields to
    // different users.
    shownTo: ({ user }, answer) => removeSecretsForReader(user, answer),
    withAddresses: replaceMediaRefsByUrls,
  };
  // Areas are registered after the hooks, parser and error handler, all of which apply to their
  // calls.
  for (const define of apiAreas) registerArea(app, server, reception, define);
  // Answers only what no area handles, because the router prefers more specific routes to a
  // wildcard. The query is cut off, so "/api/nothing?x=1" is reported as "/api/nothing".
  app.all('/api/*', (request, reply) =>
    reply.code(404).send({ message: `This server does not answer ${request.method} ${request.url.split('?')[0]}.` }),
  );
  if (webDir) serveWebApplication(app, store, webDir);
  // The order matters: the cleaner works with store and files, so it ends first. The services are
  // closed together, then the files, and the database last, since the others may still need it
  // while they finish. Services without a `close` method are skipped.
  app.addHook('onClose', async () => {
    await sweeper.close();
    const { songs, composer, speech, artist, inker, video, reading, counter } = server;
    await Promise.all(
      [songs, composer, speech, artist, inker, video, reading, counter, teller].map(one => one.close?.()),
    );
    await server.files.close();
    store.database.close();
  });
  // Fastify accepts no more routes or hooks after this.
  await app.ready();
  // Runs in the background; a failure is only printed, and the server starts anyway.
  store.overview.readAhead().catch(error => print(`The stories could not be loaded: ${error.message}`));
  // Starts the workers early, so that the first user needn't wait. Not in tests.
  if (dataDir) {
    // Not every storyteller has something to wake, hence the optional call.
    teller.wake?.();
    server.reading.wake();
    warmTokenizer().catch(error => print(`The tokenizer could not be loaded: ${error.message}`));
  }
  // Upkeep for servers with lasting data. Servers under test skip it, so that nothing changes
  // records or uses processor time unasked.
  if (dataDir && !test) {
    const forget = () =>
      deleteInactiveGuests(store).catch(error =>
        print(`Inactive guest accounts could not be deleted: ${error.message}`),
      );
    // Runs later, so that it doesn't slow down the start.
    setTimeout(forget, DAY_MS / 24).unref();
    // The first run comes after one hour (a day / 24), the later ones at full days after the
    // start. Neither timer keeps the process alive, because both are unreferenced.
    setInterval(forget, DAY_MS).unref();
    server.songs.practise().catch(error => print(`The sample songs could not be recorded: ${error.message}`));
    // The callback tells the count whether the database is still open, since the server may be
    // closed in the meantime.
    countPromptTokensOfSampleWorks(store, () => store.database.isOpen).catch(error =>
      print(`The tokens of the sample stories could not be counted: ${error.message}`),
    );
  }
  return app;
}

/**
 * Reads and writes JSON. Clients send a JSON header even for requests without a body. Media URLs are converted to
 * references in requests, and back in responses.
 */
function speakJson(app: FastifyInstance) {
  // Fastify's own parser rejects an empty body that has a JSON header, so it is replaced.
  app.removeContentTypeParser('application/json');
  app.addContentTypeParser('application/json', { parseAs: 'buffer' }, async (request: FastifyRequest, body: Buffer) => {
    // Handlers get an empty object in this case and needn't check for a missing body.
    if (!body.length) return {};
    if (body.length > LARGE) await runInRequestContext(request, yieldToOtherTasks);
    // The URLs are replaced in the raw text before parsing, so this works at any depth and in any
    // field.
    return readJson(replaceMediaUrlsByRefs(request, body.toString()));
  });
  app.addHook('onSend', async (request, reply, payload) => {
    // Buffers and streams, such as media, pass through unchanged and uncompressed.
    if (typeof payload !== 'string') return payload;
    // Gives way only for large texts; for small ones, it returns at once.
    const turn = () => (payload.length > LARGE ? yieldToOtherTasks() : undefined);
    await turn();
    // Must happen before compression, because references can't be found in packed data.
    const text = replaceMediaRefsByUrls(request, payload);
    await turn();
    // Looks at the connection when the work starts, not when it is queued, so a client that left
    // while waiting costs no compression.
    const pack = async () => (reply.raw.destroyed ? null : compressAnswer(request.headers['accept-encoding'], text));
    // Compressing a large response needs much memory, so only a few are compressed at the same time.
    const packed = await (text.length > LARGE ? compressing.run(pack) : pack());
    // Nothing was packed, so the plain text is sent without any encoding header.
    if (!packed) return text;
    // Keeps an earlier value: "Origin" becomes "Origin, Accept-Encoding". Caches need both to
    // avoid giving a client an encoding it can't read.
    const vary = [reply.getHeader('Vary'), 'Accept-Encoding'].filter(Boolean).join(', ');
    // A length set earlier would describe the uncompressed text, and clients would wait for bytes
    // that never come. Fastify sets the new length itself.
    reply.removeHeader('Content-Length');
    reply.headers({ 'Content-Encoding': packed.encoding, Vary: vary });
    return packed.data;
  });
}
