import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BaseText } from '@/components/text/BaseText';
import { API_FORMAT } from '@/config/dates';
import { DRC_STATE, DRC_TYPE } from '@/config/digitalRailcards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import type { DeviceInfo } from '@/services/useDeviceInfo';
import { HeartFilled, HeartOutline } from '@/theme/icons/controls';
import { DrcInfo } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { InfoModal } from '../InfoModal';
import { type CustomerDRC, isOnDevice } from '../railcardRecords';
import { getHolderName } from '../railcardTexts';
import { CustomerDRCOptionButton } from './CustomerDRCOptionButton';
import { DRCPreviewValueContainer } from './DRCPreviewValueContainer';

const { ACTIVE, EXPIRED, BLOCKED } = DRC_STATE;

interface DRCPreviewProps {
  railcard: CustomerDRC;
  deviceInfo: DeviceInfo;
  isFavoriteLoading: boolean;
  isRenewLoading: boolean;
  isShowLoading: boolean;
  onFavoritePress: () => void;
  onRenewPress: () => void;
  onContactUsPress: () => void;
  onShowPress: () => void;
}

/** Season tickets bought with a 16-17 Saver outlive it, and are valid only with it. */
const isSeasonStillValid = ({ railcardCode, seasonTicketValidUntil }: CustomerDRC) =>
  railcardCode === DRC_TYPE.TSU &&
  Boolean(seasonTicketValidUntil) &&
  new ServiceTime(seasonTicketValidUntil, API_FORMAT) >= ServiceTime.now();

const useColours = ({ state, titleBgColor, titleFontColor }: CustomerDRC) => {
  const { digitalRailCards, semantic, colors } = useTheme();
  const { blocked, blockedState, expired, expiredState } = digitalRailCards;
  return {
    card: state === BLOCKED ? blocked : state === EXPIRED ? expired : titleBgColor,
    state: state === BLOCKED ? blockedState : state === EXPIRED ? expiredState : colors.black,
    text: state === BLOCKED ? semantic.text.white : (titleFontColor ?? semantic.text.white),
  };
};

/** One of the customer's railcards, with what its state allows. */
export const DRCPreview = ({ railcard, deviceInfo, ...given }: DRCPreviewProps) => {
  const formatMessage = useFormatMessage();
  const colours = useColours(railcard);
  const { state, validUntil, isRenewable, railcardNumber } = railcard;
  const isViewable = state === ACTIVE || isSeasonStillValid(railcard);
  const isHere = isOnDevice(railcard, deviceInfo.id);
  const canRenew = isRenewable && (state === EXPIRED || (state === ACTIVE && isHere));
  const show = isViewable ? given.onShowPress : undefined;

  return (
    // The buttons inside do the same for screen readers.
    <Card
      accessible={false}
      focusable={false}
      onPress={show}
      style={{ backgroundColor: colours.card }}
      testID={`DRC_PREVIEW_${railcard.id}`}
    >
      <Header>
        <Side>
          {state === ACTIVE && (
            <Favourite
              isFavourite={railcard.isFavourite ?? false}
              isLoading={given.isFavoriteLoading}
              colour={colours.text}
              onPress={given.onFavoritePress}
            />
          )}
        </Side>
        <Name role="heading" $color={colours.text}>
          {railcard.railcardName}
        </Name>
        <Side>
          <InfoModal railcard={railcard}>
            <DrcInfo width={36} height={36} color={colours.text} />
          </InfoModal>
        </Side>
      </Header>
      <DRCPreviewValueContainer
        title={formatMessage('drc.customersRailcard.issuedTo')}
        value={getHolderName(railcard.primaryFirstName, railcard.primaryLastName)}
        color={colours.text}
      />
      {validUntil && (
        <DRCPreviewValueContainer
          title={formatMessage('drc.customersRailcard.validUntil')}
          value={new ServiceTime(validUntil, API_FORMAT).format('dd MMM y')}
          color={colours.text}
        />
      )}
      {(state === BLOCKED || state === EXPIRED) && (
        <DRCPreviewValueContainer
          title={formatMessage('drc.customersRailcard.cardStatus')}
          value={formatMessage(
            state === BLOCKED
              ? 'drc.customersRailcard.state.blocked'
              : 'drc.customersRailcard.state.expired',
          )}
          color={colours.text}
          valueColor={colours.state}
        />
      )}
      <RailcardNumber $color={colours.text}>
        {formatMessage('drc.presentation.railcardNumber', { railcardNumber })}
      </RailcardNumber>
      {canRenew && (
        <CustomerDRCOptionButton
          title={formatMessage('drc.customersRailcard.renew')}
          color={colours.text}
          isLoading={given.isRenewLoading}
          onPress={given.onRenewPress}
          testId="RENEW_BUTTON"
        />
      )}
      {isViewable && (
        <CustomerDRCOptionButton
          title={formatMessage('drc.customersRailcard.viewRailcard')}
          color={colours.text}
          isLoading={given.isShowLoading}
          onPress={given.onShowPress}
          testId="VIEW_RAILCARD_BUTTON"
        />
      )}
      {state === BLOCKED && (
        <CustomerDRCOptionButton
          title={formatMessage('drc.customersRailcard.contactUs')}
          color={colours.text}
          onPress={given.onContactUsPress}
          testId="CONTUCT_US_BUTTON"
        />
      )}
    </Card>
  );
};

interface FavouriteProps {
  isFavourite: boolean;
  isLoading: boolean;
  colour: string;
  onPress: () => void;
}

const Favourite = ({ isFavourite, isLoading, colour, onPress }: FavouriteProps): ReactNode => {
  const formatMessage = useFormatMessage();
  const Heart = isFavourite ? HeartFilled : HeartOutline;
  return isLoading ? (
    <LoadingIndicator showMargin={false} />
  ) : (
    <Pressable
      role="checkbox"
      aria-checked={isFavourite}
      aria-label={formatMessage('drc.customersRailcard.favourite.sr')}
      hitSlop={15}
      onPress={onPress}
    >
      <Heart width={24} height={24} color={colour} />
    </Pressable>
  );
};

const Card = styled.Pressable(({ theme }) => ({
  gap: theme.margins.sm,
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
}));

const Header = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

/** Equally wide on both sides, so that the name is in the middle. */
const Side = styled.View({ width: 36, alignItems: 'center' });

const Name = styled(BaseText)<{ $color: string }>(({ theme, $color }) => ({
  flex: 1,
  color: $color,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
  textAlign: 'center',
}));

const RailcardNumber = styled(BaseText)<{ $color: string }>(({ theme, $color }) => ({
  color: $color,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));
