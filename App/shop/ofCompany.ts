import type { RequestDefinition } from '@/http/define';
import { joinAddress, roots } from '@/http/send';

/** The same request to a sister company, which has a path of its own. */
export const ofCompany = <Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  path: 'orv' | 'domvela',
): RequestDefinition<Values, Answer> => ({
  ...definition,
  root: joinAddress(definition.root ?? roots[definition.service ?? 'api'], path),
});
