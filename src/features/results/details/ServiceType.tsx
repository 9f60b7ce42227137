import { icons } from '@/theme/icons/icons';
import { getServiceIcon } from './serviceIcon';

interface ServiceTypeProps {
  /** As planned or as live journeys write it. */
  legMode?: string;
  operatorCode?: string;
  /** Of the whole journey, walks aside: a bus that replaces all of it gets a label. */
  numberOfLegs?: number;
  small?: boolean;
}

/** Who or what carries the passenger on a leg. */
export const ServiceType = ({
  legMode,
  operatorCode,
  numberOfLegs,
  small = false,
}: ServiceTypeProps) => {
  const name = getServiceIcon(legMode, operatorCode, numberOfLegs);
  const Icon = icons[name];
  const width = small ? 21 : 25;
  return <Icon width={name === 'BusReplacement' ? 123 : width} height={24} />;
};
