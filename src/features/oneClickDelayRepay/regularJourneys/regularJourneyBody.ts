import type { DayOfWeekType, DaysOfWeek } from '@/config/dates';
import { TransitModes } from '@/config/journeys';
import type { FoundJourney } from '@/features/journeyAlerts/trains/getPassengerAssistServices';
import { getClock, getDeparture } from '@/features/journeyAlerts/trains/journeyTimes';
import type { LegStop } from '@/model/journeyPlan/Leg';
import { ServiceTime } from '@/model/ServiceTime';
import type { StationRecord } from '@/model/Station';
import type { OCDRForm } from '../oneClickParameters';
import type { OCDRFavoriteJourney } from './requests';

const lower = <Text extends string>(text: Text) => text.toLowerCase() as Lowercase<Text>;

const toUtc = (stop?: LegStop) =>
  `${new ServiceTime(stop?.time?.scheduledTime).toUTC("y-LL-dd'T'HH:mm:ss")}.000Z`;

const getLeg = ({
  origin,
  destination,
  serviceDetails = {},
  transferTime,
}: FoundJourney['legs'][number]) => ({
  destination: destination[0]?.station?.nlc,
  facilities: '',
  isTemporaryTrain: serviceDetails.isTemporaryTrain,
  mode: serviceDetails.mode,
  origin: origin[0]?.station?.nlc,
  seats: [],
  toc: serviceDetails.toc?.id ?? null,
  transferTime: transferTime ?? 0,
  ...(serviceDetails.mode === TransitModes.TRAIN && {
    arrival: toUtc(destination[0]),
    departure: toUtc(origin[0]),
    reservable: serviceDetails.reservable,
    tuid: serviceDetails.trainUid,
  }),
});

export interface RegularJourneyBody {
  readonly daysOfWeek: readonly Lowercase<DaysOfWeek>[];
  /** NLC codes, like the origin. */
  readonly destination: string;
  readonly destinationCRS: string;
  readonly journeyId: OCDRFavoriteJourney['journeyId'] | null;
  readonly journeyType: Lowercase<DayOfWeekType>;
  readonly origin: string;
  readonly originCRS: string;
  readonly routeCode: '00000';
  readonly services: readonly {
    readonly legs: readonly ReturnType<typeof getLeg>[];
    readonly time: string;
  }[];
}

interface Answers {
  readonly form: OCDRForm;
  readonly from?: StationRecord;
  readonly to?: StationRecord;
  readonly selected: readonly FoundJourney[];
  readonly journeyToEdit?: OCDRFavoriteJourney;
}

/** A regular journey as the back end takes it. */
export const getRegularJourneyBody = ({
  form,
  from,
  to,
  selected,
  journeyToEdit,
}: Answers): RegularJourneyBody => ({
  daysOfWeek: form.daysOfWeek.map(lower),
  destination: to?.nlc ?? '',
  destinationCRS: to?.crs ?? '',
  journeyId: journeyToEdit?.journeyId ?? null,
  journeyType: lower(form.journeyType),
  origin: from?.nlc ?? '',
  originCRS: from?.crs ?? '',
  routeCode: '00000',
  services: selected.map((service) => ({
    legs: service.legs.map(getLeg),
    time: getClock(getDeparture(service)),
  })),
});
