/*
 * Adds to a leg the bulletin, the usual load and the toilets of its train, each shown only if
 * there is something to show. The load and the toilets come from the same outlook: its average
 * loading goes to the seating badge, and its coaches are counted and turned into an icon, a
 * message key and an alert.
 */
import { calculateFacilities, getServiceToilets } from '@/model/live/facilities';
import { icons } from '@/theme/icons/icons';
import { styled } from '@/theme/styled';
import { Seating } from '../../cards/Seating';
import type { ServiceNotice } from '../bulletins/bulletinRules';
import { ServiceBulletin } from '../bulletins/ServiceBulletin';
import { Facilities } from './Facilities';
import type { ServiceOutlook } from './useServiceOutlook';

/**
 * The counts go in by position, standard toilets before accessible ones and, within each, total,
 * in service, not in service.
 */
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

interface LiveExtrasInputs {
  bulletin?: ServiceNotice | null;
  /**
   * Without an outlook an empty object stands in, so the bulletin can still be shown.
   */
  outlook?: ServiceOutlook;
}

/** What is known of a leg's train beyond its times. */
export const LiveExtras = ({ bulletin, outlook = {} }: LiveExtrasInputs) => {
  const { toiletIcon, infoKey, statusAlert } = getToilets(outlook);
  const Icon = toiletIcon && icons[toiletIcon];
  // A loading of 0 hides the badge just as a missing one does; `!!` keeps the number itself from
  // being rendered.
  return (
    <>
      <ServiceBulletin bulletin={bulletin} />
      {!!outlook.avgLoading && (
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
