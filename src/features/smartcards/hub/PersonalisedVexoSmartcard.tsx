import { useState } from 'react';
import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { BodyText, BoldText } from '@/components/text/presets';
import { useFontScale } from '@/components/text/useFontScale';
import { Config } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { VexoSmartcard } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import type { CustomerSmartcard } from '../CustomerSmartcard';
import { formatExpiryDate, formatISRN } from './cardTexts';

/** The picture, and where its texts stand on it. */
const card = { width: 582, height: 363 };
const left = 24;
const nameLeft = Config.isHVL ? left : 235;
const tops = { strip: 188, name: 191, number: 224, expiry: 355 };
const stripHeight = 72;
/** Lets the number fit into the strip. */
const fontSize = 29;

const PADDING = 15;

/** The customer's own card. Large text stands below the picture, as there is no room on it. */
export const PersonalisedVexoSmartcard = ({ smartcard }: { smartcard: CustomerSmartcard }) => {
  const formatMessage = useFormatMessage();
  const { firstNames, surname } = useSession();
  const { isLargeFont } = useFontScale();
  const [width, setWidth] = useState(0);
  const scale = width / card.width;
  const place = (x: number, y: number) => ({ left: x * scale, top: y * scale });
  const name = `${firstNames ?? ''} ${surname ?? ''}`;
  const number = formatISRN(smartcard.isrn);
  const expiry = formatMessage('ticketsScreen.smartcard.expiryDate', {
    expiryDate: formatExpiryDate(smartcard.expiryDate) ?? '',
  });
  return (
    <View>
      <Frame onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width - 2 * PADDING)}>
        <VexoSmartcard aria-hidden resizeMode="contain" style={{ width: '100%', height: '100%' }} />
        {width > 0 && !isLargeFont && (
          <>
            <Strip
              style={{ ...place(nameLeft - left / 2, tops.strip), height: stripHeight * scale }}
            />
            <BrandText $size={fontSize * scale} style={place(nameLeft, tops.name)}>
              {name}
            </BrandText>
            <BrandText $size={fontSize * scale} style={place(nameLeft, tops.number)}>
              {number}
            </BrandText>
            <Expiry $size={fontSize * scale} style={place(left, tops.expiry)}>
              {expiry}
            </Expiry>
          </>
        )}
      </Frame>
      {isLargeFont && (
        <LargeTexts>
          <BoldText>{name}</BoldText>
          <BodyText>{number}</BodyText>
          <BodyText>{expiry}</BodyText>
        </LargeTexts>
      )}
    </View>
  );
};

const Frame = styled.View({ aspectRatio: card.width / card.height });

const LargeTexts = styled.View(({ theme }) => ({ paddingTop: theme.paddings.sm }));

/** The brands' colours cannot be read on the picture itself. */
const Strip = styled.View(({ theme }) => ({
  position: 'absolute',
  right: PADDING,
  borderRadius: theme.semantic.radius.xs,
  backgroundColor: theme.semantic.background.component,
}));

const CardText = styled(BaseText).attrs(() => ({ allowFontScaling: false, numberOfLines: 1 }))<{
  $size: number;
}>(({ $size }) => ({ position: 'absolute', fontSize: $size, fontWeight: 700 }));

const BrandText = styled(CardText)(({ theme }) => ({ color: theme.semantic.text.brand }));

const Expiry = styled(CardText)(({ theme }) => ({ color: theme.semantic.text.primary }));
