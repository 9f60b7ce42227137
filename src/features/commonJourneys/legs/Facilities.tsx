/*
 * Shows a line of text about a station's facilities with an icon after it. The text is found by
 * putting infoKey into a message id, and statusAlert turns it to the negative colour.
 */
import type { ReactElement } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { calculateFacilities } from '@/model/live/facilities';
import { styled } from '@/theme/styled';

interface FacilitiesProps {
  icon: ReactElement;
  /**
   * Taken from the result of calculateFacilities without its empty case, so callers must check for
   * a missing key before rendering this.
   */
  infoKey: NonNullable<ReturnType<typeof calculateFacilities>['infoKey']>;
  statusAlert?: boolean;
}

export const Facilities = ({ icon, infoKey, statusAlert = false }: FacilitiesProps) => (
  <Row>
    <Text $isAlert={statusAlert}>
      {useFormatMessage()(`commonJourneyDetails.leg.station.${infoKey}.info`)}
    </Text>
    {icon}
  </Row>
);

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Text = styled(BaseText)<{ $isAlert: boolean }>(({ theme, $isAlert }) => ({
  flex: 1,
  color: $isAlert ? theme.semantic.text.negative : theme.semantic.text.primary,
  fontSize: theme.fontSizes.sm4,
}));
