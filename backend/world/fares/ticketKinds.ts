/** A ticket type. Day tickets are sold for short distances, period tickets for long ones. */
export type TicketKind = {
  code: string;
  name: string;
  reach: 'day' | 'period' | 'any' | 'season';
  /** The price as a percentage of the standard anytime single. */
  rate: number;
  isReturn: boolean;
  isFirstClass: boolean;
  isOffPeak: boolean;
  isAdvance: boolean;
  isSeason: boolean;
  isFlexi: boolean;
};

const kind = (
  code: string,
  name: string,
  reach: TicketKind['reach'],
  rate: number,
): TicketKind => ({
  code,
  name,
  reach,
  rate,
  isReturn: name.endsWith('Return'),
  isFirstClass: name.startsWith('First'),
  isOffPeak: name.includes('Off-Peak'),
  isAdvance: name.includes('Advance'),
  isSeason: reach === 'season',
  isFlexi: name.includes('Flexi'),
});

export const ticketKinds: readonly TicketKind[] = [
  kind('SDS', 'Anytime Day Single', 'day', 100),
  kind('CDS', 'Off-Peak Day Single', 'day', 74),
  kind('SDR', 'Anytime Day Return', 'day', 184),
  kind('CDR', 'Off-Peak Day Return', 'day', 112),
  kind('FDS', 'First Anytime Day Single', 'day', 165),
  kind('FDR', 'First Anytime Day Return', 'day', 300),
  kind('FCR', 'First Off-Peak Day Return', 'day', 190),
  kind('SOS', 'Anytime Single', 'period', 100),
  kind('SVS', 'Off-Peak Single', 'period', 70),
  kind('SOR', 'Anytime Return', 'period', 190),
  kind('SVR', 'Off-Peak Return', 'period', 108),
  kind('FOS', 'First Anytime Single', 'period', 170),
  kind('FOR', 'First Anytime Return', 'period', 320),
  kind('FSR', 'First Off-Peak Return', 'period', 195),
  kind('AVS', 'Advance Single', 'any', 42),
  kind('AVF', 'First Advance Single', 'any', 75),
  kind('7DS', 'Season Ticket', 'season', 100),
  kind('PSS', 'Season Ticket', 'season', 100),
  kind('FL1', 'Flexi Season', 'season', 100),
  kind('7DF', 'First Class Season Ticket', 'season', 160),
  kind('PSF', 'First Class Season Ticket', 'season', 160),
];

const byCode = new Map(ticketKinds.map((one) => [one.code, one]));

export const ticketKindByCode = (code: string) => byCode.get(code);

export const requireTicketKind = (code: string) => {
  const found = byCode.get(code);
  if (!found) {
    throw new Error(`There is no ticket type "${code}".`);
  }
  return found;
};

/** How long a ticket is valid, as a code of the fares system. */
export const validityCodeOf = ({ reach, isReturn, isAdvance }: TicketKind) =>
  isAdvance ? '01' : reach === 'period' && isReturn ? '27' : reach === 'season' ? '00' : '01';
