import { AsyncResource } from 'node:async_hooks';
import type { FastifyInstance } from 'fastify';
import { fields, list, number, optional, readInputFields, shortText, uncheckedObject } from '../../kit/shape';
import { yieldToOtherTasks } from '../../kit/yieldToOtherTasks';
import type { Store } from '../collections';
import { isGuestAccount } from '../identity/account';
import type { AuthenticatedCaller, IdentityService } from '../identity/identity';
import type { Documents } from './documents';
import type { LiveDocument } from './types';
import { fromDocumentFields, toDocumentFields } from './values';
import { serveWebChannel, type WebChannelConnection } from './webChannel';

interface Services {
  store: Store;
  documents: Documents;
  identity: IdentityService;
}
type Send = (message: object) => void;
/** Called for every message, because the session may have ended in the meantime. */
type CallerOf = () => Promise<AuthenticatedCaller | null>;

const supportedMessages = {
  addTarget: optional(
    fields<{ targetId: number; documents?: { documents?: string[] } }>({
      targetId: number,
      documents: optional(fields({ documents: optional(list(shortText)) })),
    }),
  ),
  removeTarget: optional(number),
};
const written = {
  writes: optional(
    list(
      fields<{ update?: { name: string; fields?: object }; updateMask?: { fieldPaths?: string[] }; delete?: string }>({
        update: optional(fields({ name: shortText, fields: optional(uncheckedObject()) })),
        updateMask: optional(fields({ fieldPaths: optional(list(shortText)) })),
        delete: optional(shortText),
      }),
    ),
  ),
};

const MAX_LETTERS = 1024 * 1024;
/** Maximum size of a guest's document. It is low because one person can create many guest accounts. */
const MAX_OF_GUEST = 8 * 1024;
/**
 * Maximum number of targets (watch requests) in a connection, and of documents in a target. The application needs two.
 */
const [MAX_TARGETS, MAX_NAMED] = [20, 10];
const TRUSTED_MS = 1000;
class TooLarge extends Error {}

const DENIED = { code: 7, message: 'Missing or insufficient permissions.' };

/**
 * Server side of the document SDK that the application uses in the browser: users read, watch and write their own
 * documents.
 */
export function serveLiveDocuments(app: FastifyInstance, services: Services) {
  const { identity } = services;
  /** Caches the result of checking a token for a short time, because clients can send a thousand messages at once. */
  const user = (token: string | null) => {
    let last: { caller: AuthenticatedCaller | null; until: number } = { caller: null, until: 0 };
    return async () => {
      if (last.until < Date.now()) {
        last = { caller: token ? await identity.callerOfToken(token) : null, until: Date.now() + TRUSTED_MS };
      }
      const { caller } = last;
      return caller && identity.isOpen(caller.signIn) ? caller : null;
    };
  };

  app.register(async routes => {
    routes.removeAllContentTypeParsers();
    routes.addContentTypeParser('*', { parseAs: 'string' }, (_request, body, done) => done(null, body));
    const path = '/google.firestore.v1.Firestore';
    const userOf = async (token: string) => (await identity.callerOfToken(token))?.account._userId;
    serveWebChannel(routes, `${path}/Listen/channel`, userOf, (send, token) => listening(services, send, user(token)));
    serveWebChannel(routes, `${path}/Write/channel`, userOf, (send, token) => writing(services, send, user(token)));
  });
}

/** `projects/{project}/databases/{database}/documents/{path}` */
const pathOf = (name: string) => name.split('/').slice(5).join('/');

interface Watched {
  /** The name used in the first request: a document has only one name in each channel. */
  name: string;
  targetIds: Set<number>;
  end: () => void;
}

function listening({ documents, identity }: Services, send: Send, user: CallerOf): WebChannelConnection {
  const watched = new Map<string, Watched>();
  const targets = new Map<number, string[]>();
  let isClosed = false;
  let lastTime = 0;
  /** Always newer than before, because the SDK ignores a document that is not newer than its last message. */
  const now = () => {
    lastTime = Math.max(Date.now(), lastTime + 1);
    const readTime = new Date(lastTime).toISOString();
    return { readTime, resumeToken: Buffer.from(readTime).toString('base64') };
  };

  const tell = (path: string, name: string, targetIds: number[]) => {
    const found = documents.get(path);
    const { readTime } = now();
    if (found) send({ documentChange: { document: described(name, found, readTime), targetIds } });
    else send({ documentDelete: { document: name, readTime, removedTargetIds: targetIds } });
  };

  const stop = (targetId: number) => {
    for (const path of targets.get(targetId) ?? []) {
      const { targetIds, end } = watched.get(path)!;
      targetIds.delete(targetId);
      if (targetIds.size) continue;
      end();
      watched.delete(path);
    }
    targets.delete(targetId);
  };
  const refuse = (targetId: number) =>
    send({ targetChange: { targetChangeType: 'REMOVE', targetIds: [targetId], cause: DENIED } });

  /**
   * Sends a document once for each channel and change, even if several targets watch it. Several changes in a short
   * time are sent as one.
   */
  function watch(path: string, name: string, { signIn }: AuthenticatedCaller): Watched {
    const targetIds = new Set<number>();
    let isWaiting = false;
    // Runs in the context of the client that listens, not of the one that made the change.
    const changed = AsyncResource.bind(async () => {
      if (isWaiting) return;
      isWaiting = true;
      await yieldToOtherTasks();
      isWaiting = false;
      if (isClosed || !targetIds.size) return;
      if (identity.isOpen(signIn)) {
        tell(path, name, [...targetIds]);
        send({ targetChange: now() });
      } else
        for (const targetId of [...targetIds]) {
          stop(targetId);
          refuse(targetId);
        }
    });
    return { name, targetIds, end: documents.watch(path, changed) };
  }

  return {
    async receive(message) {
      const { addTarget, removeTarget } = readInputFields(supportedMessages, message);
      if (removeTarget !== undefined) {
        stop(removeTarget);
        send({ targetChange: { targetChangeType: 'REMOVE', targetIds: [removeTarget] } });
      }
      if (!addTarget) return;
      const { targetId } = addTarget;
      const caller = await user();
      if (isClosed) return;
      // The same document can be requested several times in different spellings.
      const byPath = new Map(addTarget.documents?.documents?.map(name => [pathOf(name), name]));
      const mayRead = (path: string) => documents.mayRead(path, caller?.account._id ?? null);
      const isTooMany = byPath.size > MAX_NAMED || (targets.size >= MAX_TARGETS && !targets.has(targetId));
      if (!caller || !byPath.size || isTooMany || ![...byPath.keys()].every(mayRead)) return refuse(targetId);
      stop(targetId);
      send({ targetChange: { targetChangeType: 'ADD', targetIds: [targetId] } });
      for (const [path, asked] of byPath) tell(path, watched.get(path)?.name ?? asked, [targetId]);
      send({ targetChange: { targetChangeType: 'CURRENT', targetIds: [targetId], ...now() } });
      send({ targetChange: now() });
      if (isClosed) return;
      for (const [path, name] of byPath) {
        const known = watched.get(path) ?? watch(path, name, caller);
        known.targetIds.add(targetId);
        watched.set(path, known);
      }
      targets.set(targetId, [...byPath.keys()]);
    },
    close() {
      isClosed = true;
      for (const targetId of [...targets.keys()]) stop(targetId);
    },
  };
}

function writing({ store, documents }: Services, send: Send, user: CallerOf): WebChannelConnection {
  let token = 0;
  const streamToken = () => {
    token += 1;
    return Buffer.from(String(token)).toString('base64');
  };

  return {
    async receive(message) {
      const { writes } = readInputFields(written, message);
      if (!writes) return send({ streamId: '1', streamToken: streamToken() });
      const account = (await user())?.account;
      const uid = account?._id ?? null;
      const max = account && isGuestAccount(account) ? MAX_OF_GUEST : MAX_LETTERS;
      const paths = writes.map(write => pathOf(write.update?.name ?? write.delete ?? ''));
      if (!paths.every(path => documents.mayWrite(path, uid))) {
        return send({ error: { code: 403, status: 'PERMISSION_DENIED', message: DENIED.message } });
      }
      try {
        store.together(() => {
          // Several writes to a document in one message are saved once.
          const written = new Map<string, Record<string, unknown> | null>();
          for (const [index, { update, updateMask }] of writes.entries()) {
            const path = paths[index]!;
            const sent = fromDocumentFields(update?.fields);
            if (!update) written.set(path, null);
            else if (!updateMask) written.set(path, sent);
            else {
              const known = written.has(path) ? written.get(path) : { ...documents.get(path)?.data };
              written.set(path, applyFieldMask(known ?? {}, sent, updateMask.fieldPaths ?? []));
            }
          }
          for (const [path, data] of written) {
            if (!data) documents.remove(path);
            else if (JSON.stringify(data).length <= max) documents.set(path, data);
            else throw new TooLarge();
          }
        });
      } catch (error) {
        if (!(error instanceof TooLarge)) throw error;
        // With any other status, the SDK would send the same message again and again.
        return send({
          error: { code: 400, status: 'INVALID_ARGUMENT', message: `This document has at most ${max / 1024} KiB.` },
        });
      }
      await store.database.settled();
      const commitTime = new Date().toISOString();
      send({ streamToken: streamToken(), commitTime, writeResults: writes.map(() => ({ updateTime: commitTime })) });
    },
    close() {},
  };
}

const described = (name: string, { data, createdAt }: LiveDocument, updateTime: string) => ({
  name,
  fields: toDocumentFields(data),
  createTime: createdAt,
  updateTime,
});

/** Changes only the named fields, and deletes those without a value. */
function applyFieldMask(data: Record<string, unknown>, sent: Record<string, unknown>, names: string[]) {
  for (const name of names) {
    if (Object.hasOwn(sent, name)) data[name] = sent[name];
    else delete data[name];
  }
  return data;
}
