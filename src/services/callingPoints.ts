import { CallingPoint } from '@/model/journeyPlan/CallingPoint';
import { apiGateway } from '@/services/gateway/apiGateway';
import { getApiBaseUrl } from '@/services/gateway/baseUrl';

/**
 * The path that a record links to, below the back end's address. The request takes the customer's
 * tokens along, so a link that leads anywhere else is refused.
 */
const toBackEndPath = (link: string) => {
  const base = new URL(`${getApiBaseUrl().replace(/\/+$/, '')}/`).href;
  const belowBase = link.replace(/^\/(?![/\\])/, '');
  const { href } = new URL(belowBase, base);
  const path = href.startsWith(base) ? href.slice(base.length) : '';
  if (!path || path.startsWith('/')) {
    throw new Error('The link does not lead to the back end.');
  }
  return `/${path}`;
};

/** The stops of a journey's trains, from the path in its `callingPoints`. */
export const getCallingPoints = async (link = '') => {
  const { data } = await apiGateway.get(toBackEndPath(link));
  return new CallingPoint(data.result);
};
