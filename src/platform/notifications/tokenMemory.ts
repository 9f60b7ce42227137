/** Phones tell their token also when it is merely read. */
export const createTokenMemory = () => {
  let last: string | undefined;
  return {
    remember: (token: string) => {
      last = token;
      return token;
    },
    /** Whether the token is another one than the one remembered last. */
    isNew: (token: string) => {
      const isChanged = last !== undefined && last !== token;
      last = token;
      return isChanged;
    },
  };
};
