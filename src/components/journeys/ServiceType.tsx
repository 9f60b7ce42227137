import { icons } from '@/theme/icons/icons';
import { getServiceIcon } from './serviceIcon';

interface ServiceTypeProps {
  /** The transport mode, as named by the planner or by live services. */
  legMode?: string;
  operatorCode?: string;
  /**
   * The number of legs in the journey, without walks. A replacement bus for the whole journey gets
   * a label.
   */
  numberOfLegs?: number;
  small?: boolean;
}

/** The operator's logo or the icon of the transport mode. */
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
