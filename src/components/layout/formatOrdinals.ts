const suffixes = ['th', 'st', 'nd', 'rd'];

/** 1 becomes "1st". */
export const formatOrdinals = (number: number) => {
  const isTeen = Math.floor(number / 10) % 10 === 1;
  return `${number}${(!isTeen && suffixes[number % 10]) || 'th'}`;
};
