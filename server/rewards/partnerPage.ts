/*
 * Serves the HTML pages on which a user plays through offers, surveys and the weekly gift. The
 * secret in the URL identifies the user, as these routes read no other credentials. A GET shows
 * the steps with the buttons that fit their state, and a POST moves one step to its next state
 * through the task functions, then redirects back to the page. The states live in the stored
 * reward tasks, which the offer lists and the activity page read as well.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { ServerServices } from '../../kit/area';
import { notFound } from '../../kit/errors';
import { escapeMarkup } from '../../kit/escapeMarkup';
import { createFormButton, sendHtmlPage, serveSimulatedServicePages } from '../../kit/samplePages';
import { table } from '../../kit/table';
import { requireAccount } from '../users/requireAccount';
import { ASSISTANT_REWARD_CREDITS, getWeekKey } from './assistant';
import { findPartnerTask } from './offers';
import { completeTaskStep, completeTaskStepLater, findOrCreateRewardTask, findRewardTask } from './tasks';
import type { RewardTask, RewardTaskStep } from './types';

/**
 * Each key is the last part of the URL that its button posts to. A button applies only when the
 * step is in the state given by from, and a missing from means that the step has no state yet. A
 * paid or pending step therefore has no buttons.
 */
const PARTNER_PAGE_BUTTONS: Readonly<
  Record<string, { label: string; from?: RewardTaskStep['state']; to: RewardTaskStep['state'] }>
> = table({
  done: { label: 'Done', to: 'paid' },
  slow: { label: 'Done, and let the partner take a while', to: 'pending' },
  refused: { label: 'Let the partner turn it down', to: 'rejected' },
  claim: { label: 'Apply for missing reward', from: 'rejected', to: 'pending' },
});

/**
 * Translates the plural folder in the URL to the kind of task. Other folders must find nothing, so
 * that they end in a 404.
 */
const KINDS: Readonly<Record<string, 'offer' | 'survey'>> = table({ offers: 'offer', surveys: 'survey' });

type Place = FastifyRequest<{ Params: Record<'secret' | 'kind' | 'about' | 'step' | 'way', string> }>;

/** Simulates the websites of partners for offers and surveys, and the assistant's page. */
export function servePartnerPages(app: FastifyInstance, server: ServerServices) {
  const { store } = server;
  const playerOf = (secret: string) => {
    const pass = store.passes.one({ secret });
    if (!pass) throw notFound('This page');
    return pass._userId;
  };
  /** Rejects guests. The application doesn't send them here, but they could change the URL of another partner page. */
  const earnerOf = (secret: string) => {
    const user = store.users.need(playerOf(secret));
    requireAccount(user);
    return user._id;
  };
  // Also used by the GET route, so just opening a page creates the task and marks the offer as
  // begun. The guest check and the lookup come first, so that neither a guest nor an unknown id
  // leaves a task behind.
  const read = ({ params: { secret, kind: folder, about } }: Place) => {
    const _userId = earnerOf(secret);
    const kind = KINDS[folder];
    const asked = kind && findPartnerTask(kind, about);
    if (!asked) throw notFound('This offer');
    return { ...asked, task: findOrCreateRewardTask(store, { _userId, kind, about, name: asked.name }) };
  };

  serveSimulatedServicePages(app, routes => {
    routes.get('/partner/:secret/:kind/:about', async (request: Place, reply) => {
      const { task, name, steps } = read(request);
      const rows = steps.map(({ description, reward }, i) => {
        const state = task.steps[i]?.state;
        const open = Object.entries(PARTNER_PAGE_BUTTONS).filter(([, { from }]) => from === state);
        // The query is cut off before the step and the key are appended, otherwise they would end
        // up in the query instead of the path.
        const way = (key: string) => `${request.url.split('?')[0]}/${i}/${key}`;
        return `<h2>${escapeMarkup(description)}${reward ? ` (+${reward})` : ''}</h2>
  ${state ? `<p>${STATES[state]}</p>` : ''}
  ${open.map(([key, { label }]) => createFormButton(way(key), label)).join('\n  ')}`;
      });
      return sendHtmlPage(reply, name, [`<h1>${escapeMarkup(name)}</h1>`, NOTE, ...rows, END].join('\n  '));
    });

    routes.post('/partner/:secret/:kind/:about/:step/:way', async (request: Place, reply) => {
      const { task, steps } = read(request);
      const way = PARTNER_PAGE_BUTTONS[request.params.way];
      const step = Number(request.params.step);
      // Accepts one to three digits, so "-1" and "1e0" are refused, while "00" becomes 0 and means
      // the same step as "0". An index past the end gives undefined. The check below compares with
      // undefined because a reward of 0 is valid.
      const reward = /^\d{1,3}$/.test(request.params.step) ? steps[step]?.reward : undefined;
      if (!way || reward === undefined) throw notFound('This step');
      // Ignores repeated clicks and clicks on an outdated page.
      if (task.steps[step]?.state === way.from) {
        // Nothing is awaited between reading the task and this call, so two requests arriving
        // together can't both see the old state.
        if (way.to === 'pending') completeTaskStepLater(server, task._id, step, reward);
        else completeTaskStep(server, task._id, step, { state: way.to, reward });
      }
      // Removes the step and the key from the path. Status 303 makes the browser load the page
      // with GET, so that reloading it doesn't send the form again.
      return reply.redirect(request.url.split('/').slice(0, -2).join('/'), 303);
    });

    routes.get('/partner/:secret/activity', async (request: Place, reply) => {
      // Guests may see this page, as nothing is paid here.
      const begun = store.tasks.where({ _userId: playerOf(request.params.secret), kind: 'offer' });
      const row = ({ about, name, steps }: RewardTask) =>
        `<p><a href="offers/${escapeMarkup(about)}">${escapeMarkup(name)}</a>: ${
          Object.values(steps)
            .flatMap(step => (step ? [STATES[step.state]] : []))
            .join(' ') || 'Begun.'
        }</p>`;
      return sendHtmlPage(
        reply,
        'My Activity',
        `<h1>My Activity</h1>${NOTE}${begun.map(row).join('\n  ') || '<p>No offers yet.</p>'}`,
      );
    });

    routes.get('/partner/:secret/assistant', async (request: Place, reply) => {
      const _userId = playerOf(request.params.secret);
      // The week is part of the task's identity, so a new week finds no task and the button
      // returns.
      const isClaimed = findRewardTask(store, { _userId, kind: 'assistant', about: getWeekKey() });
      const offered = store.users.need(_userId).isAnonymous
        ? '<p>This is for people with an account of their own.</p>'
        : isClaimed
          ? '<p>You have your credits for this week. Come back in the next.</p>'
          : createFormButton(request.url.split('?')[0]!, `Claim ${ASSISTANT_REWARD_CREDITS} credits`);
      return sendHtmlPage(reply, 'Your assistant', `<h1>Good to see you!</h1>${NOTE}${offered}${END}`);
    });
    routes.post('/partner/:secret/assistant', async (request: Place, reply) => {
      // A second claim in the same week finds the same task, so paying once relies on
      // completeTaskStep ignoring a step that is already paid.
      const which = { _userId: earnerOf(request.params.secret), kind: 'assistant', about: getWeekKey() } as const;
      const { _id } = findOrCreateRewardTask(store, { ...which, name: 'A weekly gift from your assistant' });
      completeTaskStep(server, _id, 0, { state: 'paid', reward: ASSISTANT_REWARD_CREDITS });
      return reply.redirect(request.url, 303);
    });

    routes.get('/partner/privacy', async (_request, reply) =>
      sendHtmlPage(reply, 'Privacy Policy', `<h1>Privacy Policy</h1>${NOTE}<p>It keeps which steps you have done.</p>`),
    );
    routes.get('/partner/terms', async (_request, reply) =>
      sendHtmlPage(reply, 'Terms of Service', `<h1>Terms of Service</h1>${NOTE}<p>Every step is paid once.</p>`),
    );
  });
}

/**
 * Declared after the function that uses it, which works because the handlers run only once the
 * module has loaded.
 */
const STATES: Readonly<Record<RewardTaskStep['state'], string>> = {
  paid: 'Done and paid.',
  pending: 'Done. The partner has yet to confirm it.',
  rejected: 'Turned down by the partner.',
};
const NOTE = '<p>This page is a part of the server on your machine and stands in for a partner’s.</p>';
const END = '<p>You can close this page and go back to your stories.</p>';
