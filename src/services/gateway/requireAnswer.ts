import { isRecord } from '@/model/build';
import type { GatewayResponse } from './apiGateway';

/**
 * For a change whose answer tells nothing but that it was made. Throws if something else has answered in the
 * back end's place, such as a web page: then nobody knows whether the change was made.
 */
export const requireAnswer = ({ data }: GatewayResponse) => {
  if (!isRecord(data) || data.result === undefined) {
    throw new Error('The answer is not the back end’s.');
  }
};
