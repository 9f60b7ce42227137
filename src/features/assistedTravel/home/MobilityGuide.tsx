import type { ComponentType } from 'react';
import { Screen } from '@/components/layout/Screen';
import { BodyText, BoldText } from '@/components/text/presets';
import { getWidthWithScaleFactor } from '@/components/text/screenScale';
import { useConfig } from '@/config/Config';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import {
  ScooterDimensionsFront,
  ScooterDimensionsSide,
  WheelchairDimensionsFront,
  WheelchairDimensionsSide,
} from '@/theme/pictures/pictures';
import type { PictureProps } from '@/theme/ThemeImage';

/** Which wheelchairs and scooters have room on the trains. */
export const MobilityGuide = () => {
  const formatMessage = useFormatMessage();
  const { passengerAssistHelplineNumber: helpline, customerServicePhoneNumber: phone } =
    useConfig();
  const renderBold = (id: MessageId) => <BoldText>{formatMessage(id)}</BoldText>;
  // The arrows in the pictures say no more than the text.
  const renderPicture = (Picture: ComponentType<PictureProps>) => (
    <Picture
      aria-hidden
      resizeMode="contain"
      style={{ width: '100%', height: getWidthWithScaleFactor(400) }}
    />
  );

  return (
    <Screen title={formatMessage('mobilityGuideScreen.screenTitle')} isText>
      <BodyText>{formatMessage('mobilityGuideScreen.wheelchairSpaces')}</BodyText>
      <BodyText>
        {formatMessage('mobilityGuideScreen.sizes', {
          length: renderBold('mobilityGuideScreen.sizes.length'),
          width: renderBold('mobilityGuideScreen.sizes.width'),
        })}
      </BodyText>
      <BodyText>
        {formatMessage('mobilityGuideScreen.weightRestiction', {
          restriction: renderBold('mobilityGuideScreen.weightRestiction.weight'),
        })}
      </BodyText>
      <BodyText>{formatMessage('mobilityGuideScreen.helpline', { helpline, phone })}</BodyText>
      <BoldText role="heading">{formatMessage('mobilityGuideScreen.wheelchairHeading')}</BoldText>
      {renderPicture(WheelchairDimensionsSide)}
      {renderPicture(WheelchairDimensionsFront)}
      <BoldText role="heading">{formatMessage('mobilityGuideScreen.scooterHeading')}</BoldText>
      {renderPicture(ScooterDimensionsSide)}
      {renderPicture(ScooterDimensionsFront)}
    </Screen>
  );
};
