import { hashOf } from '../../drawing/reading';
import type { Told } from '../../language/grammar/told';
import type { Take } from '../takes/take';
import { companyOf } from './cast';
import type { Film } from './film';
import { momentsOf } from './moments';
import { chosen } from './shots';
import { placed, takeOf } from './takes';
import { wheresIn } from './where';

/** Makes the takes of a film out of what a wish tells. */
export function filmed(told: Told, text: string, seconds = 5): Film {
  const wheres = wheresIn(told, text);
  const company = companyOf(told, hashOf(text) % 997);
  const moments = momentsOf(told, company, wheres.of);
  const takes = chosen(moments, seconds).map(moment => takeOf(moment, company, moments));
  const seen = takes.length ? takes : [onlyThere(told, company, wheres.main)];
  return { takes: seen, lacks: [], look: {} };
}

/** Where nothing happens, one looks at the place and at whoever is there. */
const onlyThere = (
  told: Told,
  { cast }: ReturnType<typeof companyOf>,
  where: ReturnType<typeof wheresIn>['main'],
): Take => ({
  ...placed(where),
  cast,
  before: [],
  after: [],
});
