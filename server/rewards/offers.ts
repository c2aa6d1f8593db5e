/*
 * Combines the catalogue of partner offers and surveys with the reward tasks stored for a user.
 * The two listing functions leave out what the user has finished, findPartnerTask turns a kind and
 * an id into a name and payable steps, and listOfferProgress sums up the offers already begun. The
 * stored tasks are only read here. Their steps are keyed by the position of the step in the
 * offer's list, so that order must stay stable.
 */
import { listRewardOfferSteps, type RewardOfferStep } from '@/helpers/wallet/offerSteps';
import type { Offer, OfferProgress, Survey } from '@/types/earn';
import { offers, surveys } from '../../world/partners';
import type { Store } from '../collections';
import { findRewardTask } from './tasks';
import type { RewardTask, RewardTaskKind } from './types';

type Player = { _id: string };
/**
 * A recorded step counts whatever its state, so pending and rejected steps use up an offer too.
 * Without a task the count is 0, which keeps an offer with at least one step in the list.
 */
const isOver = (task: RewardTask | undefined, steps: number) =>
  Object.values(task?.steps ?? {}).filter(Boolean).length >= steps;

export const listAvailableOffers = (store: Store, { _id: _userId }: Player): Offer[] =>
  offers.filter(
    offer =>
      !isOver(
        findRewardTask(store, { _userId, kind: 'offer', about: offer.offerID }),
        listRewardOfferSteps(offer).length,
      ),
  );

export const listAvailableSurveys = (store: Store, { _id: _userId }: Player): Survey[] =>
  surveys.filter(({ id }) => !isOver(findRewardTask(store, { _userId, kind: 'survey', about: id }), 1));

export function findPartnerTask(
  kind: RewardTaskKind,
  about: string,
): { name: string; steps: RewardOfferStep[] } | undefined {
  if (kind === 'survey') {
    const survey = surveys.find(({ id }) => id === about);
    const name = survey?.minutes ? `${survey.minutes} min survey` : 'Survey';
    return survey && { name, steps: [{ description: 'Answer every question', reward: survey.mana }] };
  }
  const offer = kind === 'offer' && offers.find(({ offerID }) => offerID === about);
  return offer ? { name: offer.name, steps: listRewardOfferSteps(offer) } : undefined;
}

export function listOfferProgress(store: Store, { _id: _userId }: Player): OfferProgress[] {
  const begun = store.tasks.where({ _userId, kind: 'offer' });
  return begun
    .map(task => {
      // An offer that has left the catalogue still appears, with the name kept in its task but no
      // image, no goals and a null percentage.
      const offer = offers.find(({ offerID }) => offerID === task.about);
      const steps = offer ? listRewardOfferSteps(offer) : [];
      const ended = Object.values(task.steps).flatMap(step => (step ? [step] : []));
      const inState = (state: string) => ended.filter(step => step.state === state);
      const sum = (state: string) => inState(state).reduce((total, { reward }) => total + reward, 0);
      const isDone = (_: RewardOfferStep, i: number) => task.steps[i]?.state === 'paid';
      // Optional steps don't affect the percentage: with three needed steps and one paid, it is
      // Math.round(100 / 3), so 33.
      const needed = steps.flatMap((step, i) => (step.isOptional ? [] : [isDone(step, i)]));
      return {
        offerID: task.about,
        offerName: task.name,
        image: offer?.image,
        earnedMana: sum('paid'),
        earnedCount: inState('paid').length,
        pendingMana: sum('pending'),
        rejectedCount: inState('rejected').length,
        percentComplete: needed.length ? Math.round((100 * needed.filter(Boolean).length) / needed.length) : null,
        completedGoalDescriptions: steps.filter(isDone).map(({ description }) => description),
        lastActivityAt: task.updatedAt ?? '',
      };
    })
    .sort((a, b) => b.lastActivityAt.localeCompare(a.lastActivityAt));
}
