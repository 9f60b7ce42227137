/** Web pages about travelling without a ticket. */
export const PayAsYouGoUrls = {
  CONTACTLESS: 'https://www.nationalrail.co.uk/times_fares/ticket_types/contactless.aspx',
  OYSTER: 'https://www.nationalrail.co.uk/times_fares/ticket_types/46575.aspx',
} as const;
