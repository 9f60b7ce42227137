import type { ReactNode } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { useIsCramped } from '@/components/text/useIsCramped';
import { CardText } from '@/components/tickets/cardElements';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ServiceTime } from '@/model/ServiceTime';
import type { Icon } from '@/theme/icons/toStyledIcon';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface TicketSummaryProps {
  /** What a screen reader says in place of all that is shown. */
  label: string;
  Icon: Icon;
  destination?: string;
  badge: ReactNode;
  /** Left out for a ticket that is valid on one day only. */
  validFrom?: ServiceTime;
  validTo?: ServiceTime;
  isFirstClass: boolean;
}

/** The top of a ticket's card: where to and for how long. */
export const TicketSummary = ({
  label,
  Icon,
  destination,
  badge,
  validFrom,
  validTo,
  isFirstClass,
}: TicketSummaryProps) => {
  const formatMessage = useFormatMessage();
  const { primary } = useTheme().semantic.icon;
  const isCramped = useIsCramped();
  return (
    <Group accessible role="group" aria-label={label}>
      <Line aria-hidden>
        <Icon width={24} height={24} color={primary} />
        <Destination>{destination}</Destination>
        {!isCramped && badge}
      </Line>
      {isCramped && <Line aria-hidden>{badge}</Line>}
      <Line aria-hidden>
        <Dates>
          {validFrom && `${validFrom.formatLongDate()}${formatMessage('qorbs.to')}`}
          {validTo?.formatLongDate()}
        </Dates>
        {isFirstClass && (
          <ClassPill>
            <ClassName>{formatMessage('planScreen.results.season.class.1st')}</ClassName>
          </ClassPill>
        )}
      </Line>
    </Group>
  );
};

const Group = styled.View(({ theme }) => ({ gap: theme.margins.xs }));

const Line = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Destination = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.lg,
  fontWeight: 600,
}));

const Dates = styled(CardText)({ flex: 1 });

const ClassPill = styled.View(({ theme }) => ({
  paddingHorizontal: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.banner.info,
}));

const ClassName = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.infoBold,
  fontSize: theme.fontSizes.sm3,
  fontWeight: 600,
}));
