import { OPERATOR_NAMES_TO_CODES } from '@/config/operators';
import { fromText, timeText } from '../clock';
import { fareRecord } from '../fares/offers';
import { validityCodeOf } from '../fares/ticketKinds';
import { stationById } from '../stations';
import { endOfDay, numberFrom } from '../timetable/serviceDay';
import type { OrderedFare, PostedJourney, PostedLeg, Ticket } from './order';

const nameOfOperator = (code: string) =>
  Object.entries(OPERATOR_NAMES_TO_CODES).findLast(([, known]) => known === code)?.[0] ?? code;

const timeOf = (time?: string | null) => (time ? timeText(fromText(time)) : undefined);

/** Reserves adjacent seats on one train and grants all preferences. */
const seatsOf = (
  leg: PostedLeg,
  { reserve, reservationPreferences }: PostedJourney,
  count: number,
) => {
  if (!reserve || !leg.reservable || leg.reservable === 'No') {
    return [];
  }
  const place = numberFrom(`${leg.tuid}${leg.departure}`);
  const attributes = (reservationPreferences ?? []).filter((code) => code !== 'NONE');
  return Array.from({ length: count }, (_, index) => ({
    coach: 'ABCDEF'[place % 6],
    seat: String(1 + (place % 50) + index),
    attributes,
    supplement: null,
  }));
};

const journeyRecord = (
  id: number,
  journey: PostedJourney,
  validity: { from: string; until: string; period: string },
  passengers: number,
) => ({
  id: String(id),
  validFrom: `${validity.from}T00:00:00`,
  validTo: endOfDay(validity.until),
  validityPeriod: validity.period,
  legs: journey.legs.map((leg, index) => ({
    id: String(index + 1),
    mode: leg.mode,
    facilities: leg.facilities,
    reservable: leg.reservable,
    rsid: leg.rsid,
    tuid: leg.tuid,
    origin: stationById(leg.origin),
    destination: stationById(leg.destination),
    departure: timeOf(leg.departure),
    arrival: timeOf(leg.arrival),
    transferTime: leg.transferTime ?? 0,
    toc: leg.toc ? { id: leg.toc, code: leg.toc, name: nameOfOperator(leg.toc) } : null,
    isTemporaryTrain: leg.isTemporaryTrain ?? false,
    seats: seatsOf(leg, journey, passengers),
  })),
});

const ticketRecord = ({
  railcard,
  fullPrice,
  promotionalDiscount = 0,
  lostDiscount,
  isUsed,
  qorb,
  ...ticket
}: Ticket) => ({
  ...ticket,
  discountAmount: fullPrice - ticket.price,
  discountCode: railcard?.code ?? '',
  statusCode: railcard?.code ?? '000',
  amended: false,
  ...(railcard && {
    discount: {
      code: railcard.code,
      name: railcard.name,
      description: railcard.name,
      percentage: Math.round(100 * (1 - (ticket.price + promotionalDiscount) / fullPrice)),
    },
    railcard: {
      id: railcard.code,
      name: railcard.name,
      code: railcard.code,
      minAdults: railcard.minAdults,
      maxAdults: railcard.maxAdults,
      minChildren: railcard.minChildren,
      maxChildren: railcard.maxChildren,
    },
  }),
});

/** A fare in an order or in the ticket wallet. */
export const orderedFareRecord = ({
  id,
  offer,
  tickets,
  outward,
  inward,
  isAssisted = false,
}: OrderedFare) => {
  const { kind, route } = offer;
  const { validityPeriod } = fareRecord(offer);
  const cards = [...new Set(tickets.flatMap(({ railcard }) => railcard ?? []))];
  const passengers = tickets.length;
  return {
    id: String(id),
    fareId: id,
    smartTicketTypeCode: kind.code,
    restrictionCode: offer.restriction,
    assistedTrip: isAssisted,
    crossLondon: false,
    origin: offer.origin,
    destination: offer.destination,
    routeCode: { name: route.description, code: route.code, description: route.description },
    ticketTypeCode: {
      name: kind.name,
      translatedName: kind.name,
      code: kind.code,
      description: kind.name,
      validityCode: validityCodeOf(kind),
      isReturn: kind.isReturn,
      isSeason: kind.isSeason,
      isFlexi: kind.isFlexi,
      isAdvance: kind.isAdvance,
      isPackage: false,
      isCarnet: false,
      isFirstClass: kind.isFirstClass,
      ...(kind.isFlexi && {
        flexiInformation: { numberOfTickets: 8, text: '8 day passes to use within 28 days' },
      }),
    },
    railcards: cards.map(({ code, name, seasonDiscount }) => ({
      code,
      label: name,
      isSeason: kind.isSeason && seasonDiscount > 0,
      quantity: tickets.filter(({ railcard }) => railcard?.code === code).length,
    })),
    outwardJourney: journeyRecord(
      id,
      outward,
      { from: offer.from, until: offer.until, period: validityPeriod },
      passengers,
    ),
    ...(inward &&
      offer.returnUntil && {
        returnJourney: journeyRecord(
          id,
          inward,
          {
            from: offer.from,
            until: offer.returnUntil,
            period: offer.returnUntil === offer.from ? '0001' : '0100',
          },
          passengers,
        ),
      }),
    tickets: tickets.map(ticketRecord),
  };
};
