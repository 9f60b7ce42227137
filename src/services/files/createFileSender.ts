import type { FormFile } from '@/platform/formFile';

/**
 * Returns a function that sends a file and remembers the answer. After a failure the form can simply
 * send all its files again: only those that the back end has not taken yet go out.
 */
export const createFileSender = <Answer>(send: (file: FormFile) => Promise<Answer>) => {
  const answers = new Map<string, Promise<Answer>>();

  return (file: FormFile): Promise<Answer> => {
    const earlier = answers.get(file.uri);
    if (earlier) {
      return earlier;
    }
    const own = send(file);
    answers.set(file.uri, own);
    own.catch(() => answers.delete(file.uri));
    return own;
  };
};
