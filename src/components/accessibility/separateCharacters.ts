/** Makes screen readers read a number or code character by character: "123" becomes "1 2 3". */
export const separateCharacters = (value?: string | number | null) =>
  [...`${value ?? ''}`].join(' ');
