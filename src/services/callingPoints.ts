import { CallingPoint } from '@/model/journeyPlan/CallingPoint';
import { apiGateway } from '@/services/gateway/apiGateway';
import { getApiBaseUrl } from '@/services/gateway/baseUrl';

/**
 * Turns a record's link into a path of the back end. Any other link is refused, as the request
 * carries the customer's tokens.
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

/** Loads the stops of a journey's trains from the link in its `callingPoints`. */
export const getCallingPoints = async (link = '') => {
  const { data } = await apiGateway.get(toBackEndPath(link));
  return new CallingPoint(data.result);
};
