import type { ServiceNotice } from '@/features/commonJourneys/bulletins/bulletinRules';
import { ServiceBulletin } from '@/features/commonJourneys/bulletins/ServiceBulletin';
import { Facilities } from '@/features/commonJourneys/Facilities';
import type { ServiceOutlook } from '@/features/commonJourneys/useServiceOutlook';
import { calculateFacilities, getServiceToilets, getTsa } from '@/model/live/facilities';
import { icons } from '@/theme/icons/icons';
import { styled } from '@/theme/styled';
import { Seating } from './Seating';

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

interface LiveExtrasProps {
  bulletin?: ServiceNotice | null;
  outlook?: ServiceOutlook;
}

/** A train's bulletin, facilities and usual seating. */
export const LiveExtras = ({ bulletin, outlook = {} }: LiveExtrasProps) => {
  const { toiletIcon, infoKey, statusAlert } = getToilets(outlook);
  const Icon = toiletIcon && icons[toiletIcon];
  return (
    <>
      <ServiceBulletin bulletin={bulletin} />
      {getTsa(outlook.avgLoading).tsaIcon && (
        <Badge>
          <Seating trainLoad={outlook.avgLoading} showDescription />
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
