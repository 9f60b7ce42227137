import { useState } from 'react';
import { BaseText } from '@/components/text/BaseText';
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
const tops = { strip: 188, name: 197, number: 225, expiry: 355 };
const stripHeight = 72;

const PADDING = 15;
const NARROW = 330;

/** The customer's own card. */
export const PersonalisedVexoSmartcard = ({ smartcard }: { smartcard: CustomerSmartcard }) => {
  const formatMessage = useFormatMessage();
  const { firstNames, surname } = useSession();
  const [width, setWidth] = useState(0);
  const name = `${firstNames ?? ''} ${surname ?? ''}`;
  const place = (x: number, y: number) => ({
    left: (x / card.width) * width,
    top: (y / card.height) * (width / (card.width / card.height)),
  });
  return (
    <Frame onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width - 2 * PADDING)}>
      <VexoSmartcard aria-hidden resizeMode="contain" style={{ width: '100%', height: '100%' }} />
      {width > 0 && (
        <>
          <Strip
            style={{
              ...place(nameLeft - left / 2, tops.strip),
              height: (stripHeight / card.width) * width,
            }}
          />
          <BrandText style={place(nameLeft, tops.name)}>{name}</BrandText>
          <CardNumber $isNarrow={width < NARROW} style={place(nameLeft, tops.number)}>
            {formatISRN(smartcard.isrn)}
          </CardNumber>
          <Expiry style={place(left, tops.expiry)}>
            {formatMessage('ticketsScreen.smartcard.expiryDate', {
              expiryDate: formatExpiryDate(smartcard.expiryDate) ?? '',
            })}
          </Expiry>
        </>
      )}
    </Frame>
  );
};

const Frame = styled.View({ aspectRatio: card.width / card.height });

/** The brands' colours cannot be read on the picture itself. */
const Strip = styled.View(({ theme }) => ({
  position: 'absolute',
  right: PADDING,
  borderRadius: theme.semantic.radius.xs,
  backgroundColor: theme.semantic.background.component,
}));

const Text = styled(BaseText).attrs(() => ({ maxFontSizeMultiplier: 1, numberOfLines: 1 }))(
  ({ theme }) => ({ position: 'absolute', fontSize: theme.fontSizes.md, fontWeight: 700 }),
);

const BrandText = styled(Text)(({ theme }) => ({ color: theme.semantic.text.brand }));

const CardNumber = styled(BrandText)<{ $isNarrow: boolean }>(({ theme, $isNarrow }) => ({
  fontSize: $isNarrow ? theme.fontSizes.sm5 : theme.fontSizes.md,
  letterSpacing: $isNarrow ? -1.5 : -1,
}));

const Expiry = styled(Text)(({ theme }) => ({ color: theme.semantic.text.primary }));
