import { calculateFacilities, getServiceToilets, getTsa } from '@/model/live/facilities';
import type { LiveCoach } from '@/model/live/records';
import { icons } from '@/theme/icons/icons';
import { styled } from '@/theme/styled';
import type { ServiceOutlook } from '../useServiceOutlook';
import { Facilities } from './Facilities';
import { SeatingInfoWithDescription } from './SeatingInfo';

type Coaches = readonly LiveCoach[] | null;

export const getToilets = (coaches?: Coaches) => {
  const toilets = getServiceToilets(coaches);
  return calculateFacilities(
    toilets.standard,
    toilets.standardInService,
    toilets.standardNotInService,
    toilets.accessible,
    toilets.accessibleInService,
    toilets.accessibleNotInService,
  );
};

export const Toilets = ({ coaches }: { coaches?: Coaches }) => {
  const { toiletIcon, infoKey, statusAlert } = getToilets(coaches);
  const Icon = toiletIcon && icons[toiletIcon];
  return Icon ? (
    <Facilities
      icon={<Icon width={100} height={35} />}
      infoKey={infoKey}
      statusAlert={statusAlert}
    />
  ) : null;
};

/** What a train is usually like: how full it is, and its toilets. */
export const TrainExtras = ({ outlook = {} }: { outlook?: ServiceOutlook }) => (
  <>
    {getTsa(outlook.avgLoading).tsaIcon && (
      <Badge>
        <SeatingInfoWithDescription trainLoad={outlook.avgLoading} />
      </Badge>
    )}
    <Toilets coaches={outlook.coaches} />
  </>
);

const Badge = styled.View(({ theme }) => ({
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.badge.info,
}));
