import { CarParkAvailabilityCost, CarParkAvailabilityName } from '@/config/stations';
import { formatCarParkHours, type OpeningHours } from './openingHours';

export type Charges = Readonly<Partial<Record<CarParkAvailabilityCost, string | null>>>;

export interface CarPark extends Charges {
  readonly name?: string;
  /** The company's name. */
  readonly operator?: string;
  readonly spaces?: number | string;
  readonly telephoneNumber?: string;
  /** HTML. */
  readonly contactDetailsNote?: string;
  readonly availability?: OpeningHours | null;
}

export const isCarParkingNotEmpty = (carPark: CarPark) =>
  Boolean(carPark.name || carPark.operator || Number(carPark.spaces)) ||
  Object.values(CarParkAvailabilityName).some((day) => carPark.availability?.[day]?.length) ||
  Object.values(CarParkAvailabilityCost).some((charge) => carPark[charge]?.trim());

export const formatCarParking = (carPark: CarPark): CarPark => ({
  ...carPark,
  availability: formatCarParkHours(carPark.availability),
});
