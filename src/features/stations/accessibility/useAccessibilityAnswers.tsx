import type { ReactNode } from 'react';
import { StepFree } from '@/components/stations/StepFree';
import { BodyText } from '@/components/text/presets';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getStepFree } from '@/model/live/facilities';
import type { StepFreeAccessCoverage } from '@/model/live/records';
import { removeHtmlTags } from '@/services/gateway/removeHtmlTags';
import { styled } from '@/theme/styled';
import type { StationInformation } from '../information/StationInformation';

interface Answer {
  readonly title: string;
  readonly text?: string;
  readonly content?: ReactNode;
}

const below = (note?: string) => (note ? `\n\n${note}` : '');

/** What the station offers, one answer for each thing that travellers ask. */
export const useAccessibilityAnswers = (
  station: StationInformation['accessibility'],
): readonly Answer[] => {
  const formatMessage = useFormatMessage();
  const say = (id: Ending, values: Record<string, string | boolean> = {}) =>
    formatMessage(`stationDetailsScreen.tab.accessibility.${id}`, values);
  const coverage = station.stepFreeAccessCoverage;
  const { stepFreeKey } = getStepFree(coverage as StepFreeAccessCoverage);
  const { staffHelpAvailable, staffHelpAvailableNote } = station;

  return [
    {
      title: say('stationAssist'),
      text: say('customerHelpPointModal', { meetingPoint: station.meetingPoint }),
    },
    {
      title: say('disabledDropOff'),
      text: say('disabledDropOffPointModal', { available: station.mobilitySetDown }),
    },
    {
      title: say('disabledRadar'),
      text: say('disabledRadarModal', {
        nationalKeyToiletsLocation:
          station.nationalKeyToiletsLocation || say('noDisabledFacilities'),
      }),
    },
    {
      title: say('staffAvailability'),
      text: say('staffAvailabilityModal', {
        staffHelpAvailable,
        staffHelpAvailableNote,
        noData: !staffHelpAvailable && !staffHelpAvailableNote,
      }),
    },
    {
      title: say('wheelchairAccess'),
      text: say('wheelchairAccessModal', {
        accessibleTicketMachinesAvailable: Boolean(station.accessibleTicketMachines),
        accessibleTicketMachinesNote: below(station.accessibleTicketMachinesNote),
        accessibleBookingOfficeAvailable: Boolean(station.accessibleBookingOffice),
        accessibleBookingOfficeNote: below(station.accessibleBookingOfficeNote),
      }),
    },
    {
      title: say('rampForTrainAccess'),
      text: say('rampForTrainAccessAvailableModal', {
        available: station.rampForTrainAccessAvailable,
      }),
    },
    {
      title: say('stepFreeAccess'),
      content: (
        <Row>
          <Coverage>
            {say('stepFreeAccessModal', {
              stepFreeAccessCoverage: formatMessage(`stepFree.${stepFreeKey}.label`),
            })}
          </Coverage>
          <StepFree accessCoverage={coverage} />
        </Row>
      ),
      text: station.stepFreeAccessNote && `\n${removeHtmlTags(station.stepFreeAccessNote)}`,
    },
    {
      title: say('accessibleTaxis'),
      text: say('accessibleTaxisModal', {
        available: Boolean(station.accessibleTaxis),
        accessibleTaxisNote: below(station.accessibleTaxisNote),
      }),
    },
    {
      title: say('accessiblePublicTelephones'),
      text: say('accessiblePublicTelephonesModal', {
        available: station.accessiblePublicTelephones,
        accessiblePublicTelephonesNote: below(station.accessiblePublicTelephonesNote),
      }),
    },
    {
      title: say('wheelchairsAvailable'),
      text: say('wheelchairsAvailableModal', { available: station.wheelchairsAvailable }),
    },
  ];
};

type EndingOf<Id> = Id extends `stationDetailsScreen.tab.accessibility.${infer End}` ? End : never;
type Ending = EndingOf<MessageId>;

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Coverage = styled(BodyText)({ flex: 1 });
