import { calculateFacilities, getServiceToilets, getTsa } from '@/model/live/facilities';
import { icons } from '@/theme/icons/icons';
import { styled } from '@/theme/styled';
import type { ServiceOutlook } from '../useServiceOutlook';
import { Facilities } from './Facilities';
import { SeatingInfoWithDescription } from './SeatingInfo';

const getToilets = ({ coaches }: ServiceOutlook) => {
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

/** What a train is usually like: how full it is, and its toilets. */
export const TrainExtras = ({ outlook = {} }: { outlook?: ServiceOutlook }) => {
  const { toiletIcon, infoKey, statusAlert } = getToilets(outlook);
  const Icon = toiletIcon && icons[toiletIcon];
  return (
    <>
      {getTsa(outlook.avgLoading).tsaIcon && (
        <Badge>
          <SeatingInfoWithDescription trainLoad={outlook.avgLoading} />
        </Badge>
      )}
      {Icon && (
        <Facilities
          icon={<Icon width={100} height={35} />}
          infoKey={infoKey}
          statusAlert={statusAlert}
        />
      )}
    </>
  );
};

const Badge = styled.View(({ theme }) => ({
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.badge.info,
}));
