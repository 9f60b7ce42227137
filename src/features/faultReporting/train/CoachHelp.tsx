import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ResponsiveImage } from '@/components/layout/ResponsiveImage';
import { BodyText } from '@/components/text/presets';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import {
  CoachNumberInside,
  CoachNumberInsideAlt,
  CoachNumberOutside,
  CoachNumberOutsideAlt,
} from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { FaultFormScreen } from '../FaultFormScreen';
import { faultProgress, type ReportFaultParameters } from '../reportFaultParameters';

type CoachHelpProps = NativeStackScreenProps<
  ReportFaultParameters,
  typeof Routes.REPORT_FAULT_COACH_HELP
>;

/** Shows where a coach's number is written. */
export const CoachHelp = ({ route }: CoachHelpProps) => {
  const formatMessage = useFormatMessage();
  return (
    <FaultFormScreen
      title={formatMessage('faultCoachHelpScreen.screenTitle')}
      progress={faultProgress[route.name]}
      hasOwnScroll
    >
      <Page>
        <BodyText>{formatMessage('faultCoachHelpScreen.instruction.inside')}</BodyText>
        <ResponsiveImage imageComponent={CoachNumberInside} />
        <ResponsiveImage imageComponent={CoachNumberInsideAlt} />
        <BodyText>{formatMessage('faultCoachHelpScreen.instruction.outside')}</BodyText>
        <ResponsiveImage imageComponent={CoachNumberOutside} />
        <ResponsiveImage imageComponent={CoachNumberOutsideAlt} />
      </Page>
    </FaultFormScreen>
  );
};

/** Keyboards scroll it, as there is nothing to press. */
const Page = styled.ScrollView.attrs(({ theme }) => ({
  tabIndex: 0,
  contentContainerStyle: {
    gap: theme.margins.md,
    paddingHorizontal: theme.paddings.md,
    paddingBottom: theme.paddings.xxl,
  },
}))({ flex: 1 });
