import { BulletinsModal } from '@/components/bulletins/BulletinsModal';
import type { ServiceNotice } from '@/components/bulletins/bulletinRules';
import { BannerComponent } from '@/components/status/BannerComponent';
import { BaseText } from '@/components/text/BaseText';
import { BannerState } from '@/config/home';
import { SeatingInfoIcon } from '@/features/commonJourneys/legs/SeatingInfoIcon';
import { getToilets, Toilets } from '@/features/commonJourneys/legs/TrainExtras';
import { ZareDevezeModal } from '@/features/commonJourneys/legs/ZareDevezeModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getTsa } from '@/model/live/facilities';
import { InfoCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

import type { FollowedDeparture } from './followedTrainParameters';

interface CallingPointsFooterProps {
  train: FollowedDeparture;
  /** The percentage of seats usually taken. */
  avgLoading?: number | null;
  bulletin?: ServiceNotice | null;
}

/** What the train is like, and what is known of disruptions. */
export const CallingPointsFooter = ({ train, avgLoading, bulletin }: CallingPointsFooterProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const hasToilets = Boolean(train.length && getToilets(train.coaches).toiletIcon);
  const { tsaInfoKey } = getTsa(avgLoading);
  if (!hasToilets && !tsaInfoKey && !bulletin) {
    return null;
  }
  return (
    <Facts>
      {hasToilets && <Toilets coaches={train.coaches} />}
      {tsaInfoKey && (
        <ZareDevezeModal>
          <Seats>
            <SeatingInfoIcon iconName={tsaInfoKey} allowScale />
            <SeatsText>{formatMessage(`zareDeveze.${tsaInfoKey}.label`)}</SeatsText>
            <InfoCircle width={20} height={20} color={icon.secondary} />
          </Seats>
        </ZareDevezeModal>
      )}
      {bulletin && (
        <BulletinsModal bulletins={[bulletin]}>
          <BannerComponent
            state={BannerState.WARNING}
            title={formatMessage('liveTab.bulletins.warningRoute')}
            isIconCentered
            withIconCaret
            withoutMarginBottom
          />
        </BulletinsModal>
      )}
    </Facts>
  );
};

const Facts = styled.View(({ theme }) => ({
  rowGap: theme.margins.sm,
  paddingTop: theme.paddings.md,
  borderTopWidth: 1,
  borderColor: theme.semantic.line.primary,
}));

const Seats = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.badge.info,
}));

const SeatsText = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
}));
