import type { FareOrder } from '@/model/order/FareOrder';
import { ArrowShort } from '@/theme/icons/controls';
import { useTheme } from '@/theme/ThemeProvider';

const getTestId = (fare: FareOrder) => {
  if (fare.isReturn()) {
    return 'RETURN_NEW_ICON';
  }
  return fare.isSeason() ? 'SEASON_NEW_ICON' : 'SINGLE_NEW_ICON';
};

/** Stands between the stations of a fare. */
export const FareIcon = ({ fare }: { fare: FareOrder }) => (
  <ArrowShort
    width={18}
    height={18}
    color={useTheme().colors.textSubtitle}
    testID={getTestId(fare)}
  />
);
