import { toId } from '@/model/build';

/**
 * Writes an id into the path of a request. Ids from links may try to name another path: "." and ".."
 * would, even encoded.
 */
export const toPathSegment = (id: string | number) => {
  const segment = encodeURIComponent(toId(id));
  if (segment === '' || segment === '.' || segment === '..') {
    throw new Error(`"${id}" is no id.`);
  }
  return segment;
};
