/*
 * Draws the strip that tells passengers to change trains. Being accessible as a whole, it is one
 * stop for screen readers, which read its label instead of the icon and text inside.
 */
import { BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Change } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';

/** Stands between two legs of a journey. */
export const ChangeBanner = () => (
  <Banner accessible aria-label="change">
    <Change width={20} height={20} />
    <BoldText>{useFormatMessage()('commonJourneyDetails.leg.change')}</BoldText>
  </Banner>
);

const Banner = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.banner.info,
}));
