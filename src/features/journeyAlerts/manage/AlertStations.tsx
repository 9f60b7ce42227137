import type { ComponentType } from 'react';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export interface AlertStationsProps {
  Icon: ComponentType<{ width?: number; height?: number; color?: string }>;
  origin?: string;
  destination?: string;
}

/** The journey that an alert is about. */
export const AlertStations = ({ Icon, origin, destination }: AlertStationsProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  return (
    <Row>
      <Icon width={28} height={28} color={icon.primary} />
      <Texts>
        <Station>{origin}</Station>
        <BodyText>
          {formatMessage('manageAlert.to')} <Station>{destination}</Station>
        </BodyText>
      </Texts>
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Texts = styled.View({ flex: 1 });

const Station = styled(BodyText)({ fontWeight: 700 });
