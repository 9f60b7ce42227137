import { format } from 'date-fns';
import type { ReactNode, Ref } from 'react';
import type { View } from 'react-native';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { JP_SEASON_TICKET_DATE_FORMAT } from '@/config/journeyPlanner';
import { BasketButton } from '@/features/planner/BasketButton';
import { getJourneyPlanner } from '@/features/planner/journeyPlannerSelectors';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSelector } from '@/store/hooks';
import { Edit } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { Pill, PillText, SeasonRow, Text } from './seasonElements';

interface SeasonResultsHeaderProps {
  /** The minimum height; large text makes the header higher. */
  height: number;
  focusRef: Ref<View>;
  onGoBackPressed: () => void;
  onEditPress: () => void;
  /** The content of the last row. */
  children?: ReactNode;
}

export const SeasonResultsHeader = ({
  height,
  focusRef,
  onGoBackPressed,
  onEditPress,
  children,
}: SeasonResultsHeaderProps) => {
  const formatMessage = useFormatMessage();
  const { background } = useTheme().semantic;
  const { stations, seasonFlexiTicket } = useSelector(getJourneyPlanner);
  const { startDate, demographic } = seasonFlexiTicket;
  const from = stations.from?.name;
  const to = stations.to?.name;

  return (
    <Block $height={height}>
      <NavigationHeader
        multiLine
        focusRef={focusRef}
        title={formatMessage('planScreen.results.season.title')}
        titleSRLabel={formatMessage('planScreen.results.season.sr.title')}
        onGoBackPressed={onGoBackPressed}
        rightSection={<BasketButton />}
        style={{ minHeight: 60, paddingVertical: 0 }}
      />
      <Rows>
        <Search>
          <Stations
            accessible
            role="group"
            aria-label={formatMessage('stationDetailsScreen.planSection.fromTo', { from, to })}
          >
            <Text>
              {formatMessage('stationDetailsScreen.planSection.from')} <Text $isStrong>{from}</Text>
            </Text>
            <Text>
              {formatMessage('stationDetailsScreen.planSection.to')} <Text $isStrong>{to}</Text>
            </Text>
          </Stations>
          <EditControl role="button" hitSlop={15} onPress={onEditPress}>
            <Text $isStrong>{formatMessage('editableCard.editButton.label')}</Text>
            <Edit width={20} height={20} />
          </EditControl>
        </Search>
        <SeasonRow>
          <Text>
            {formatMessage('planScreen.widget.startDateRow.label')}{' '}
            <Text $isStrong>{format(startDate.selectedDate, JP_SEASON_TICKET_DATE_FORMAT)}</Text>
          </Text>
          <Pill $color={background.badge.info}>
            <PillText>{demographic}</PillText>
          </Pill>
        </SeasonRow>
        {children}
      </Rows>
    </Block>
  );
};

const Block = styled.View<{ $height: number }>(({ theme, $height }) => ({
  minHeight: $height,
  backgroundColor: theme.semantic.background.component,
  borderBottomWidth: 1,
  borderColor: theme.semantic.line.primary,
}));

const Rows = styled.View(({ theme }) => ({
  gap: theme.margins.xs3,
  paddingHorizontal: theme.paddings.md,
  paddingBottom: theme.paddings.sm,
}));

const Search = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.md,
}));

const Stations = styled.View({ flexShrink: 1 });

const EditControl = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
}));
