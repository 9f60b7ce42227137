import { type ComponentProps, createContext, useContext } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { generateCustomScaleObject } from '@/components/text/screenScale';
import { ticketFont } from '@/platform/ticketFont';
import { styled } from '@/theme/styled';

/** Tickets fill the screen without scrolling, so their widths follow its height, too. */
export const { getHeightWithScaleFactor: scaled } = generateCustomScaleObject(390, 854);

/** Whether the texts of a ticket grow with the phone's font size; by default they keep their place. */
export const TextsGrow = createContext(false);

const Text = styled(BaseText)<{ $size?: number }>(({ theme, $size = 14 }) => ({
  color: theme.colors.black,
  fontFamily: ticketFont,
  fontSize: scaled($size),
  fontWeight: 700,
}));

/** What is printed on a ticket. `$size` is the design's. */
export const TicketText = (props: ComponentProps<typeof Text>) => (
  <Text allowFontScaling={useContext(TextsGrow)} {...props} />
);

export const TicketRow = styled.View({
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  columnGap: scaled(8),
});
