const suffixes = ['th', 'st', 'nd', 'rd'];

/** 1 gives "1st". The last digit decides, but for 11 to 13. */
export const formatOrdinals = (number: number) => {
  const isTeen = Math.floor(number / 10) % 10 === 1;
  return `${number}${(!isTeen && suffixes[number % 10]) || 'th'}`;
};
